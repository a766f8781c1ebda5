/*
 * Shows the price and the gain of one awakening step and asks the player to agree. Build lays out
 * the template; Open gets a dialog from it, notes the owner's handler and has Show fill in the
 * values. The button only reports to the owner and closes, so paying and awakening are left to the
 * owner. A step already taken uses the same layout without its price.
 */
namespace Tomoshibi;

/// <summary>What a step of the awakening takes and gives, before the player decides.</summary>
public sealed class UnitAwakeDialog : DialogBase
{
    const string PrefabName = "PrefabUnitAwakeDialog";

    /// <summary>
    /// Four places are enough: a cell takes at most three kinds of items, and the soul pieces come
    /// last.
    /// </summary>
    public GrowthMaterial[] _ItemIcons = [];
    public Text _NowElec = null!;
    public Text _NeedElec = null!;
    public Text _Message = null!;
    public Text _ParamUpText = null!;
    /// <summary>
    /// Follows CanAsk from GetMessage, so it also works for a unit whose level is still too low.
    /// </summary>
    public Button _ButtonOpen = null!;

    /// <summary>The price, until the step is taken.</summary>
    public Node _NeedItemRoot = null!;

    /// <summary>The step's light, in the place of its price once the step is taken.</summary>
    public Node _OpenedSign = null!;

    public GrowthRow _HP = null!;
    public GrowthRow _ATK = null!;
    public GrowthRow _DEF = null!;

    /// <param name="methodEnterCB">Handler of the owner for a player who agrees.</param>
    public static void Open(Unit unit, MstSphereBoard.Param board, Node owner, string methodEnterCB)
    {
        // Without a dialog nothing is shown, and the owner's handler is not called.
        if (Open<UnitAwakeDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.SetCallBack(owner, methodEnterCB, "");
        dialog.Show(unit, board);
    }

    public void OnButtonOpen()
    {
        // A second tap while it closes would pay again.
        if (IsClosing) return;

        // The owner hears the answer before closing begins.
        SendMessageEnterCallback(0);
        OnButton_Close();
    }

    void Show(Unit unit, MstSphereBoard.Param board)
    {
        var isOpened = UnitBoardManager.IsClearBoard(unit, board.id);
        (_ButtonOpen.Interactable, _Message.Value) = UnitBoardManager.GetMessage(unit, board);
        (_NeedItemRoot.Active, _OpenedSign.Active) = (!isOpened, isOpened);
        GrowthMaterial.ShowAll(_ItemIcons, [.. UnitBoardManager.GetBoardMaterialList(unit, board.id).Select(static line => (line.MstItemID, line.Use))]);
        (_NowElec.Value, _NeedElec.Value) = ($"所持 {UserManager.Format_Zec:N0}", $"{board.requireElec:N0}");
        // Having exactly the price is enough, as in GetMessage. Unlike there, a user must be
        // loaded.
        _NeedElec.Color = Player.GetUser()!.zec < board.requireElec ? Theme.Missing : Theme.Cream;
        _ParamUpText.Value = string.Join("　", UnitBoardManager.GetParamUpTexts(board, UnitManager.GetSeriesID(unit.mst_id)));

        // The unit's values already contain what a taken step gives.
        var gain = isOpened ? new() : board;
        // Each row compares the total now with the total including the gain. The gain goes into
        // the calculation instead of being added to its result; for a taken step both sides are
        // the same.
        _HP.Set(UnitManager.GetTotalHP(unit, 0), UnitManager.GetTotalHP(unit, gain.addHp));
        _ATK.Set(UnitManager.GetTotalAttack(unit, 0), UnitManager.GetTotalAttack(unit, gain.addAttack));
        _DEF.Set(UnitManager.GetTotalDefence(unit, 0), UnitManager.GetTotalDefence(unit, gain.addDefense));
    }

    /// <summary>
    /// The path ends in the same constant that Open asks for, so the two can't drift apart.
    /// </summary>
    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        // Leaves 40 on either side in the panel of 380 that holds the rows.
        const float RowWidth = 300;

        var dialog = new UnitAwakeDialog
        {
            _ItemIcons = [.. Enumerable.Range(0, 4).Select(static _ => GrowthMaterial.Build(84))],
            _NeedElec = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(130, 36),
            _NowElec = Theme.Caption("", Theme.SmallText, Theme.Moonlight).Sized(240, 26),
            _Message = Theme.Label("").Sized(700, 34).At(Point.Top, 0, -312),
            _ParamUpText = Theme.Label("", Theme.NormalText, Theme.Ink).Sized(740, 36).At(Point.Top, 0, -48),
            _HP = GrowthRow.Build("HP", RowWidth).At(Point.Center, 0, 44),
            _ATK = GrowthRow.Build("ATK", RowWidth).At(Point.Center),
            _DEF = GrowthRow.Build("DEF", RowWidth).At(Point.Center, 0, -44),
        };
        dialog._ParamUpText.Bold = dialog._NeedElec.Bold = true;
        DialogTemplate.Title(out var plate).Value = "覚醒";
        var items = new UINode("Items").Add(new HorizontalLayout { Spacing = 8, ChildAlignment = Alignment.Center }).Sized(360, 116).At(Point.Top, 0, -16).With(dialog._ItemIcons);
        // Everything about the price hangs under this node, so Show can hide it with one switch.
        var need = new UINode("Need").Add(new CanvasGroup()).Filling().With(
            items, Theme.Picture("CurrencyGold").Sized(34, 34).At(Point.Bottom, -66, 38), dialog._NeedElec.At(Point.Bottom, 26, 38), dialog._NowElec.At(Point.Bottom, 0, 12));
        Artwork.Open("Board");
        // Shares its panel with the price. Show turns on just one of the two, so they may overlap.
        var sign = Theme.Picture("BoardAwakeLock").Sized(120, 120);
        (dialog._NeedItemRoot, dialog._OpenedSign) = (need.Node, sign.Node);
        dialog._ButtonOpen = Theme.Button("覚醒する", dialog.OnButtonOpen).At(Point.Bottom, 130, 30);
        // The back key is tied to the cancel button and does what a tap on it does.
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            840, 460, plate, dialog._ParamUpText,
            Theme.Frame("PanelNight").Sized(380, 212).At(Point.Top, -196, -92).With(need, sign),
            Theme.Frame("PanelNight").Sized(380, 212).At(Point.Top, 196, -92).With(dialog._HP, dialog._ATK, dialog._DEF),
            dialog._Message, Theme.Button("やめる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 30).OnBackKey(), dialog._ButtonOpen));
    }
}
