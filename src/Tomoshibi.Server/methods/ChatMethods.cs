namespace Tomoshibi.Server;

/// <summary>The company's chat: the regulars have left a few words, the player's own posts join them.</summary>
static class ChatMethods
{
    const int LongestPost = 200;
    const int KeptPosts = 50;

    static readonly (int Person, string Text)[] s_talk =
    [
        (0, "おはようございます。今日も灯りを絶やさずに。"),
        (3, "雲嶺の門で珍しいものを見た。"),
        (4, "サポート、貸してくれた方ありがとう！"),
        (7, "お腹がすいた……"),
        (10, "広場のランタン、全部ともりましたよ。"),
    ];

    [Method("chat/get")]
    static Response Get(Call call)
    {
        CheckChannel(call);
        return new JsonRpc.ChatGetRes { chat_data = Logs(call) };
    }

    [Method("chat/write")]
    static Response Write(Call call)
    {
        CheckChannel(call);
        var text = call.Text("text", LongestPost);
        Call.Require(text.Trim() != "", RefusalCode.NotPossible, "メッセージを入力してください。");
        var player = call.Player;
        player.chat_posts.Add(new Chat
        {
            user_id = (int)player.user.id,
            name = player.user.name,
            style_id = player.user.leader_unit?.mst_id ?? 0,
            type = call.Int("type") == 2 ? 2 : 1,
            text = text,
            created_at = call.Now.ToStamp(),
            my_flg = true,
        });
        if (player.chat_posts.Count > KeptPosts) player.chat_posts.RemoveAt(0);
        return new JsonRpc.ChatWriteRes { chat_data = Logs(call) };
    }

    static void CheckChannel(Call call)
    {
        if (call.Int("channel") is < 0 or > 2) throw call.Malformed("channel");
    }

    // Newest first.
    static ChatData Logs(Call call)
    {
        var people = Neighbours.All(call.Now).ToArray();
        var talk = s_talk.Select((line, index) => new Chat
        {
            user_id = (int)people[line.Person].user!.id,
            name = people[line.Person].user!.name,
            style_id = people[line.Person].leader_unit!.mst_id,
            type = 1,
            text = line.Text,
            created_at = call.Now.Date.AddHours(-index * 2).ToStamp(),
        });
        return new ChatData
        {
            logs = [.. talk.Concat(call.Player.chat_posts).OrderByDescending(post => post.created_at, StringComparer.Ordinal)],
            request_time = call.Now.ToStamp(),
        };
    }
}
