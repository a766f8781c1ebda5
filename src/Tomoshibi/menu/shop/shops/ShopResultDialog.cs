/*
 * Tells the player what a purchase brought. Open shows the prefab and fills the registered dialog
 * with the name, the rewards and, for a set, a note on where its contents went. Build lays out the
 * same fields beforehand, so Open only has to set their values.
 */
using Tomoshibi.Game.Scene;

namespace Tomoshibi;

/// <summary>What was bought.</summary>
public sealed class ShopResultDialog : GeneralDialogBase<ShopResultDialog>
{
    const string PrefabName = "PrefabShopResultDialog";
    const float IconSize = 96;

    public Text _ResultText = null!;

    /// <summary>Says where the goods of a set are.</summary>
    public Node _SendPostView = null!;

    public RewardIcon _DummyRewardItem = null!;

    public static void Open(string? item_name, RewardData[] rewards, bool isItemSet)
    {
        // If the dialog can't be opened or isn't registered, the purchase passes without this
        // message.
        if (!Open(PrefabName, PrefabController.DirType.Dialog, true) || Registered is not { } dialog) return;

        dialog._ResultText.Value = $"{item_name}を購入しました！";
        dialog._SendPostView.Active = isItemSet;
        // The single icon made in Build serves as the pattern from which the icons for the rewards
        // are copied.
        dialog._DummyRewardItem.CopyFor(rewards);
    }

    public void OnButtonClose() => CloseDialog();

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var note = Theme.Label("詰め合わせの中身は、すべて旅団の荷に加わりました。", Theme.SmallText, Theme.FaintInk).Sized(620, 28).At(Point.Bottom, 0, 112);
        var dialog = new ShopResultDialog
        {
            _ResultText = Theme.Label("").Sized(640, 34).At(Point.Top, 0, -56),
            _SendPostView = note.Node,
            _DummyRewardItem = RewardIcon.Build(IconSize),
        };
        dialog._ResultText.Bold = true;
        // The layout sets the copied icons side by side and centred, however many rewards there
        // are.
        var goods = new UINode("Goods").Add(new HorizontalLayout { Spacing = 16, ChildAlignment = Alignment.Center })
            .Sized(640, IconSize).At(Point.Top, 0, -112).With(dialog._DummyRewardItem);
        DialogTemplate.Title(out var plate).Value = "購入完了";
        dialog.tweenScale = DialogTemplate.Paper(
            700, 370, plate, dialog._ResultText, goods, note, Theme.Button("閉じる", dialog.OnButtonClose).At(Point.Bottom, 0, 34).OnBackKey());
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale);
    }
}
