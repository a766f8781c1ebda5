namespace Tomoshibi.Server;

/// <summary>The company's chat: the regulars have left a few words, the player's own posts join them.</summary>
static class ChatMethods
{
    // The channels; the guild's lies between them.
    const int Everybody = 0;
    const int Private = 2;

    const int LongestPost = 200;
    const int KeptPosts = 50;

    static readonly (int Person, string Text)[] s_talk =
    [
        (0, "おはようございます。今日も灯りを絶やさずに。"),
        (3, "雲嶺の門で珍しいものを見た。"),
        (4, "助っ人、貸してくれた方ありがとう！"),
        (7, "お腹がすいた……"),
        (10, "広場の提灯、全部ともりましたよ。"),
    ];

    [Method("chat/get")]
    static Response Get(Call call) => new JsonRpc.ChatGetRes { chat_data = Logs(call, ChannelOf(call)) };

    [Method("chat/write")]
    static Response Write(Call call)
    {
        var channel = ChannelOf(call);
        var text = call.Text("text", LongestPost);
        Call.Require(text.Trim() != "", "メッセージを入力してください。");
        var player = call.Player;
        if (!player.chat_posts.TryGetValue(channel, out var posts)) player.chat_posts.Add(channel, posts = []);
        posts.Add(new Chat
        {
            user_id = (int)player.user.id,
            name = player.user.name,
            style_id = player.user.leader_unit?.mst_id ?? 0,
            type = call.Int("type") == 2 ? 2 : 1,
            text = text,
            created_at = call.Now.ToStamp(),
            my_flg = true,
        });
        if (posts.Count > KeptPosts) posts.RemoveAt(0);
        return new JsonRpc.ChatWriteRes { chat_data = Logs(call, channel) };
    }

    static int ChannelOf(Call call)
    {
        var channel = call.Int("channel");
        return channel is >= Everybody and <= Private ? channel : throw call.Malformed("channel");
    }

    // Newest first. The regulars only talk where everybody hears them.
    static ChatData Logs(Call call, int channel)
    {
        var people = Neighbours.All(call.Now).ToArray();
        var morning = GameDay.Of(call.Now).ToDateTime(new(GameDay.FirstHour, 0));
        var talk = s_talk.Select((line, index) => new Chat
        {
            user_id = (int)people[line.Person].user!.id,
            name = people[line.Person].user!.name,
            style_id = people[line.Person].leader_unit!.mst_id,
            type = 1,
            text = line.Text,
            created_at = morning.AddMinutes(-index * 137).ToStamp(),
        });
        var posts = call.Player.chat_posts.GetValueOrDefault(channel, []);
        return new ChatData
        {
            logs = [.. (channel == Everybody ? posts.Concat(talk) : posts)
                .OrderByDescending(post => post.created_at, StringComparer.Ordinal)],
            request_time = call.Now.ToStamp(),
        };
    }
}
