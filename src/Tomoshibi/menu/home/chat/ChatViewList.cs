using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The chat: three channels, their last messages, and a line to write the next one.</summary>
public sealed class ChatViewList : DialogBase
{
    public enum ChatChannel { ALL, Guild, PrivateChat }

    public const string PrefabName = "PrefabChatViewList";

    // A call has to name a time, but the server answers with all messages.
    const string RequestTime = "2016/12/12:00:00";

    const int LongestMessage = 60;

    public ScrollListManager _ScrollParent = null!;
    public InputFieldSA _InputField = null!;

    /// <summary>Stands where nobody has written yet.</summary>
    public Text _Empty = null!;

    /// <summary>One for each channel.</summary>
    public SwitchUI[] _Tabs = [];

    ChatChannel _NowChatMode;
    ChatChannel _wanted;
    JsonRpcPacket? _request;

    public void OnTap_All() => PostChatGet(ChatChannel.ALL);

    public void OnTap_Guild() => PostChatGet(ChatChannel.Guild);

    public void OnTap_Private() => PostChatGet(ChatChannel.PrivateChat);

    public void OnTap_Send()
    {
        if (_InputField.Value.Length == 0)
        {
            Log.Info("チャットコメントが入力されていません");
            return;
        }

        // Another channel may have been tapped, whose messages are still on their way.
        var channel = _NowChatMode;
        InputLock.Lock(MenuNetworkManager.Post_ChatWrite((int)channel, _InputField.Value, RequestTime, _ =>
        {
            if (!this.Alive()) return;

            Show(channel);
            _InputField.Value = "";
        }));
    }

    public override void OnButton_Close()
    {
        base.OnButton_Close();
        // Without a connection the player would still be asked about it after closing.
        _request?.isDone = true;
        if (MenuGameData.Instance is { } cache) cache.ChatListData = null;
    }

    protected override void OnStarted() => OnTap_All();

    void PostChatGet(ChatChannel channel)
    {
        _wanted = channel;
        // Without a connection, each tap would leave a call behind that all others wait for.
        if (_request is not { isDone: false }) Ask();
    }

    void Ask()
    {
        var channel = _wanted;
        _request = MenuNetworkManager.Post_ChatGet((int)channel, RequestTime, _ =>
        {
            if (!this.Alive() || IsClosing) return;

            Show(channel);
            if (channel != _wanted) Ask();
        });
    }

    /// <summary>The messages that have just come, with the tab that they belong to.</summary>
    void Show(ChatChannel channel)
    {
        _NowChatMode = channel;
        for (var i = 0; i < _Tabs.Length; i++) _Tabs[i].SetSwitchOn(i == (int)channel);
        var count = MenuGameData.Instance?.ChatListData?.logs?.Length ?? 0;
        _Empty.Value = count > 0 ? "" : channel == ChatChannel.PrivateChat
            ? "ここに書いたことは、誰にも見えません。\n旅の覚え書きに、どうぞ。" : "まだ、誰も話していません。\n最初のひとことを、どうぞ。";
        _ScrollParent._LimitedController.RefreshAll(count);
        _ScrollParent._ScrollRect.VerticalPosition = 0;
    }

    [Template("Prefabs/Common/" + PrefabName)]
    static Node Build()
    {
        var chat = new ChatViewList
        {
            _ScrollParent = ListTemplate.Vertical(ChatViewItem.Build(), 880, 400).At(Point.Top, 0, -94),
            _Empty = Theme.Label("", color: Theme.FaintInk).Sized(700, 80).At(Point.Center),
        };
        DialogTemplate.Title(out var plate).Value = "談話";
        chat._Tabs =
        [
            TabTemplate.OnPaper("みんな", 160, chat.OnTap_All),
            TabTemplate.OnPaper("旅団", 160, chat.OnTap_Guild),
            TabTemplate.OnPaper("ひとりごと", 160, chat.OnTap_Private),
        ];
        var tabs = TabTemplate.Row(chat._Tabs, 168).At(Point.TopLeft, 48, -44);

        chat._InputField = Theme.Field("ここに書く", LongestMessage).Sized(640, 52).At(Point.BottomLeft, 48, 34);
        return DialogTemplate.Popup(PrefabName, chat, DialogTemplate.Paper(
            980, 600, plate, tabs, chat._ScrollParent, chat._Empty, chat._InputField,
            Theme.Button("送る", chat.OnTap_Send).Sized(200, 60).At(Point.BottomRight, -48, 30),
            Theme.RoundButton("Close", chat.OnButton_Close).Sized(56, 56).At(Point.TopRight, 14, 14).OnBackKey()));
    }
}
