/*
 * Lays four buttons over the camp pictures and wires each to a method of one Opener, which opens a
 * dialog or a notice with fixed texts. The Opener is also the controller handed to the scene
 * frame.
 */
namespace Tomoshibi.Gallery;

/// <summary>The stock dialogs, each behind a button.</summary>
static class DialogScene
{
    [Scene("Dialogs")]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        Artwork.Open("Home");
        var opener = new Opener();
        return SceneFrame.Around(
            opener,
            Theme.Picture("HomeCamp"),
            Theme.Picture("HomeLights"),
            Theme.Button("確認", opener.Ask).At(Point.Left, 60, 120),
            Theme.Button("お知らせ", opener.Tell).At(Point.Left, 60, 40),
            Theme.Button("エラー", opener.Fail, ButtonLook.Night).At(Point.Left, 60, -40),
            Theme.Button("通知", opener.Notify, ButtonLook.Paper).At(Point.Left, 60, -120));
    }

    sealed class Opener : Component
    {
        /// <summary>
        /// The answer comes back through the callback, which picks one of two notices by it.
        /// </summary>
        public void Ask() => ConfirmDialog.OpenReply("確認", "この隊員を旅に誘いますか？\n灯石を5個使います。", yes => NotificationMessage.Open(yes ? "旅に誘いました" : "やめました"));

        public void Tell() => ConfirmDialog.Open("お知らせ", "新しい物語「霧の渡し場」が始まりました。", null);

        /// <summary>
        /// The reply is dropped, so either answer has no further effect here.
        /// </summary>
        public void Fail() => ErrorDialog.OpenReply("通信エラー", "通信に失敗しました。再度通信を試みますか？", _ => { });

        public void Notify() => NotificationMessage.Open("IDをコピーしました");
    }
}
