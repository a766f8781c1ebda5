/*
 * Shows what a step of growth costs and tells its owner when the player agrees. Open picks one of
 * two prefabs by name, registers the owner's handler, then fills the icons and the two amounts.
 * Both template methods go through one Build and differ only in name and wording. The dialog takes
 * nothing from the player itself: paying is left to the handler.
 */
namespace Tomoshibi;

/// <summary>Names what an enhancement or an evolution takes before it is paid.</summary>
public sealed class UnitMaterialDialog : DialogBase
{
    public const string Enhance = "PrefabUnitEnhanceDialog";
    public const string Evolution = "PrefabUnitEvolutionDialog";

    /// <summary>
    /// Sets both how many icons Build makes and how many materials Open lets through, so the two
    /// can't drift apart.
    /// </summary>
    const int MostItems = 4;
    const float IconSize = 96;

    public Text _NowElec = null!;
    public Text _NeedElec = null!;
    public CommonIcon[] _ItemIcons = [];

    /// <param name="prefabName">One of the names above.</param>
    /// <param name="methodEnterCB">Handler of the owner for a player who agrees.</param>
    public static void Open(string prefabName, Node owner, string methodEnterCB, IEnumerable<(int Item, int Amount)> materials, int need)
    {
        // Without a dialog nothing is shown and the owner's handler is never registered, so the
        // caller gets no sign of it.
        if (Open<UnitMaterialDialog>(prefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.SetCallBack(owner, methodEnterCB, "");
        // Materials keep the caller's order; with six of them, the fifth and sixth are dropped
        // without notice.
        dialog.SetItemData([.. materials.Take(MostItems)]);
        (dialog._NowElec.Value, dialog._NeedElec.Value) = ($"{UserManager.Format_Zec:N0}", $"{need:N0}");
    }

    public void OnButton_OK()
    {
        // A second tap while it closes would pay again.
        if (IsClosing) return;

        // The owner hears of the agreement before the dialog starts to close.
        SendMessageEnterCallback(0);
        OnButton_Close();
    }

    void SetItemData((int Item, int Amount)[] materials) => _ItemIcons.ShowEach(materials, static (icon, material) =>
    {
        // The amount is written with a null-forgiving operator, so these icons must be of a kind
        // that has an amount text.
        icon.LoadItemIcon(material.Item);
        icon._Amount!.Value = $"x{material.Amount}";
    });

    [Template("Prefabs/Dialog/" + Enhance)]
    static Node BuildEnhance() => Build(Enhance, "強化", "この水晶で強化しますか？", "強化する");

    [Template("Prefabs/Dialog/" + Evolution)]
    static Node BuildEvolution() => Build(Evolution, "進化", "この品を使って進化させますか？", "進化する");

    static Node Build(string name, string title, string question, string verb)
    {
        // The texts and icons made here are the same objects that are placed in the tree below,
        // which is why Open can write to them through the fields.
        var dialog = new UnitMaterialDialog
        {
            _ItemIcons = [.. Enumerable.Range(0, MostItems).Select(static _ => IconTemplate.Common(IconSize))],
            _NowElec = Amount(),
            _NeedElec = Amount(),
        };
        // Four icons of 96 with three gaps of 24 take 456, which fits the width of 560; a higher
        // MostItems or IconSize needs a wider row.
        var icons = new UINode("Items").Add(new HorizontalLayout { Spacing = 24, ChildAlignment = Alignment.Center }).Sized(560, IconSize).At(Point.Top, 0, -104)
            .With(dialog._ItemIcons);
        // Title returns the text to fill and hands out the plate, which still has to be put on the
        // paper.
        DialogTemplate.Title(out var plate).Value = title;
        return DialogTemplate.Popup(name, dialog, DialogTemplate.Paper(
            640, 440, plate, Theme.Label(question).Sized(560, 34).At(Point.Top, 0, -54), icons,
            Row("所持", dialog._NowElec).At(Point.Top, 0, -220), Row("消費", dialog._NeedElec).At(Point.Top, 0, -272),
            Theme.Button("やめる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 30).OnBackKey(),
            Theme.Button(verb, dialog.OnButton_OK).At(Point.Bottom, 130, 30)));

        static Text Amount()
        {
            var amount = Theme.Label("", Theme.LargeText, alignment: Alignment.Right).Sized(190, 40).At(Point.Right, -24);
            amount.Bold = true;
            return amount;
        }

        // Rows are 46 high and placed 52 apart, which leaves 6 between them.
        static Component Row(string name, Text amount) => Theme.Frame("PanelInset").Sized(400, 46).With(
            Theme.Label(name, Theme.ButtonText, Theme.FaintInk, Alignment.Left).Sized(80, 40).At(Point.Left, 24),
            Theme.Picture("CurrencyGold").Sized(34, 34).At(Point.Left, 130), amount);
    }
}
