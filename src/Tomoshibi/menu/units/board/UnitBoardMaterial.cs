/*
 * Opens a dialog that lists the coin and seed items of the item table with the amounts held. Build
 * makes the window with a fixed set of icons, and OnStarted then fills these from the table. The
 * name in PrefabName joins the two ends, as both Open and the template path use it.
 */
namespace Tomoshibi;

/// <summary>All seeds and coins that boards take, also those of which the player has none.</summary>
public sealed class UnitBoardMaterial : DialogBase
{
    const string PrefabName = "PrefabUnitBoardMaterialWindow";
    /// <summary>
    /// With six columns this makes three rows. They take 3 × 114 + 2 × 8 = 358 of the grid's height
    /// of 370, so a fourth row would not fit without a new layout.
    /// </summary>
    const int Places = 18;

    public Text _NowElec = null!;
    public GrowthMaterial[] _Icons = [];

    public static void Open() => Open<UnitBoardMaterial>(PrefabName, PrefabController.DirType.Dialog);

    protected override void OnStarted()
    {
        _NowElec.Value = $"{UserManager.Format_Zec:N0}";
        // Taken from the table and not from what the player holds, so items with an amount of zero
        // are listed too.
        var items = MstItem.instance.list.FindAll(static item => item is { type: ItemType.Other, subType: ItemSubType.Coin or ItemSubType.Seed });
        _Icons.ShowEach(items, static (icon, item) => icon.ShowHeld(item.id));
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new UnitBoardMaterial
        {
            _NowElec = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(220, 40).At(Point.BottomLeft, 92, 42),
            _Icons = [.. Enumerable.Range(0, Places).Select(static _ => GrowthMaterial.Build(84, isOnPaper: true))],
        };
        dialog._NowElec.Bold = true;
        DialogTemplate.Title(out var plate).Value = "素材の一覧";
        var grid = new UINode("Items").Add(new GridLayout { CellSize = new(84, 114), Spacing = new(40, 8), Columns = 6, ChildAlignment = Alignment.Top })
            .Sized(800, 370).At(Point.Top, 0, -56).With(dialog._Icons);
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            880, 540, plate, grid, Theme.Picture("CurrencyGold").Sized(40, 40).At(Point.BottomLeft, 44, 42), dialog._NowElec,
            Theme.Button("閉じる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, 0, 30).OnBackKey()));
    }
}
