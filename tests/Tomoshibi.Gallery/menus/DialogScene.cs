/*
 * Builds a scene with a column of seven buttons, each bound to a method of one Opener that opens a
 * different stock dialog or message, and a round lantern button that opens a guide at its own
 * node. Build creates the Opener first, because the buttons take their actions from it, and fills
 * its Lantern field before handing the scene over, since Explain reads it. Answers come back
 * through lambdas, except in Choose, whose answer arrives by method name at OnChosen.
 */
namespace Tomoshibi.Gallery;

/// <summary>The stock dialogs, each behind a button.</summary>
static class DialogScene
{
    [Scene("Dialogs")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var opener = new Opener();
        (string Text, Action Press, ButtonLook Look)[] buttons =
        [
            ("確認", opener.Ask, ButtonLook.Flame),
            ("お知らせ", opener.Tell, ButtonLook.Flame),
            ("エラー", opener.Fail, ButtonLook.Night),
            ("一覧", opener.Choose, ButtonLook.Night),
            ("物語", opener.Remind, ButtonLook.Paper),
            ("てびき", opener.Teach, ButtonLook.Paper),
            ("通知", opener.Notify, ButtonLook.Paper),
        ];
        // Rows are 76 apart around the middle of the left edge: the first sits at 230 and the
        // seventh at 230 - 6 * 76 = -226.
        var column = buttons.Select(
            (button, row) => Theme.Button(button.Text, button.Press, button.Look).At(Point.Left, 60, 230 - row * 76));
        opener.Lantern = Theme.RoundButton("Lantern", opener.Explain).At(Point.Right, -60, 200);
        return Company.Camp(opener, [.. column, opener.Lantern]);
    }

    sealed class Opener : Component
    {
        static readonly string[] s_orders = ["レベルの高い順", "レア度の高い順", "仲間になった順", "属性ごと", "ジョブごと", "名前の順", "親密度の高い順"];

        public Component Lantern = null!;

        public void Ask() =>
            ConfirmDialog.OpenReply("確認", "この隊員を旅に誘いますか？\n灯石を5個使います。", yes => NotificationMessage.Open(yes ? "旅に誘いました" : "やめました"));

        public void Tell() => ConfirmDialog.Open("お知らせ", "新しい物語「霧の渡し場」が始まりました。", null);

        public void Fail() => ErrorDialog.OpenReply("通信エラー", "通信に失敗しました。再度通信を試みますか？", _ => { });

        public void Choose()
        {
            var dialog = PrefabController.OpenResoucesPrefab(GeneralPurposeList.PrefabName, PrefabController.DirType.Dialog, true)!
                .Get<GeneralPurposeList>()!;
            dialog.SetItemDataList("ならべかえ", s_orders);
            dialog.SetSelectIndex(0);
            // The callback is given as a node and a method name, so OnChosen has to stay on this
            // component's node; nameof keeps the name in step when the method is renamed.
            dialog.SetCallBack(Node, nameof(OnChosen), "");
        }

        public void Remind() => StoryLogViewDialog.Open("これまでの物語を、もう一度読みますか？", "", null, "");

        public void Explain() => SimpleGuideDialog.OpenTapPosition("導きの灯り", "夜道を照らす小さな灯り。三つ集めると、隊員のランタンをひとつ明るくできます。", Lantern.UINode);

        public void Teach() => TutorialMessageDialog.Open(
            "はじめての夜道",
            ["Guide_Shifu", "Guide_Classes", ""],
            ["おいらは荷物持ちのシフッス！<br>わからないことは、なんでも聞くッス！", "剛は巧に、巧は謀に、謀は剛に強いッス。\n陰と陽は、たがいに強いッス。", "それじゃあ団長、灯りを頼むッス！\n夜が明けるまで、どこまでもお供するッス！"],
            () => NotificationMessage.Open("いってらっしゃい"),
            isClosable: false);

        public void Notify() => NotificationMessage.Open("IDをコピーしました");

        /// <summary>
        /// The index counts into s_orders, the same array that filled the dialog, so index 2
        /// announces 仲間になった順.
        /// </summary>
        [Handler] void OnChosen(int index) => NotificationMessage.Open(s_orders[index]);
    }
}
