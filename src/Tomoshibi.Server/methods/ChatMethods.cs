/*
 * Stores the player's chat posts by channel and mixes them with the scripted talk of the regulars.
 * Get and Write both check the channel with ChannelOf and answer with Logs, so a new post comes
 * back in the list that Write returns. Only the posts are kept, in chat_posts on the player; the
 * talk is built anew for each answer from s_talk, by the weekday.
 */
namespace Tomoshibi.Server;

/// <summary>The company's chat: the regulars have left a few words, the player's own posts join them.</summary>
static class ChatMethods
{
    // The channels; the guild's lies between them.
    const int Everybody = 0;
    const int Private = 2;

    const int LongestPost = 200;
    /// <summary>
    /// Counted for each channel by itself, since every channel has its own list.
    /// </summary>
    const int KeptPosts = 50;

    // A day each, from Monday on.
    static readonly (int Person, string Text)[][] s_talk =
    [
        [
            (10, "広場の提灯、全部ともりましたよ。"),
            (7, "お腹がすいた……"),
            (4, "助っ人、貸してくれた方ありがとう！"),
            (3, "雲嶺の門で珍しいものを見た。"),
            (0, "おはようございます。今日も灯りを絶やさずに。"),
        ],
        [
            (1, "提灯の骨を、一本おまけしといたよ。どこの骨かは、聞かないでくれ。"),
            (7, "部隊のみんなが、よく育ちました。お米が、もうありません。"),
            (4, "お米、送りました！　炊くのは、そちらでお願いします！"),
            (11, "炊くまえに洗え。わしは三十年、知らなかった。"),
            (0, "おはようございます。灯籠は九十九基でした。台帳では、百基です。"),
        ],
        [
            (5, "鐘が鳴ったら、帰る時間だ。……鳴らす者は、いつ帰ればいい。"),
            (2, "これから出発します。きのうも、そう言いました。"),
            (6, "闘技場で会いましょう。もう、来ています。"),
            (3, "知っている。うしろの席だ。静かで、いい。"),
            (0, "おはようございます。台帳を九十九に直しました。灯籠は、百基ありました。"),
        ],
        [
            (8, "同じ札が四枚きました。一枚だけ、こちらを見ています。"),
            (9, "雲嶺の門、越えました。忘れものをしたので、戻ります。"),
            (10, "小さな灯りでも、遠くまで届きます。まぶしい、と返事がきました。"),
            (11, "若いの、無理はするなよ。わしの荷は、そのへんに置いてくれ。"),
            (0, "おはようございます。ヨナスさんにも数えてもらいました。百一基だそうです。"),
        ],
        [
            (7, "今夜の献立で迷っています。そばか、大盛りのそばか。"),
            (4, "貸した助っ人が、丸くなって帰ってきました！　ありがとう！"),
            (5, "いま、鐘が鳴ったな。……おれは、そば屋にいるんだが。"),
            (2, "出発しました。門のところで、ひと休みしています。"),
            (0, "おはようございます。灯籠に番号を書きました。七番が、ふたつあります。"),
        ],
        [
            (9, "雲嶺の門、また越えました。忘れたのは、別のものでした。"),
            (3, "鍋を抱えて走る人とすれちがった。夜の道も、にぎやかになった。"),
            (1, "そりゃ鍋じゃない。うちでいちばん大きい提灯だ。"),
            (8, "七番の灯籠に、お菓子を供えました。食べてくれました。"),
            (0, "おはようございます。七番のかたほうが、歩いて帰りました。"),
        ],
        [
            (11, "灯籠のあいだで休んでいたら、背中に番号を書かれた。菓子は、うまかった。"),
            (2, "まだ門にいます。いい門です。"),
            (6, "闘技場で、カイさんに勝ちました。静かでした。"),
            (4, "お米のお礼に、おそばが届きました！　四十人前です！"),
            (0, "おはようございます。灯籠は百基、台帳も百基です。……もう一度、数えてきます。"),
        ],
    ];

    [Method("chat/get")]
    static Response Get(Call call) => new JsonRpc.ChatGetRes { chat_data = Logs(call, ChannelOf(call)) };

    [Method("chat/write")]
    static Response Write(Call call)
    {
        var channel = ChannelOf(call);
        var text = call.Text("text", LongestPost);
        // Text of nothing but spaces is refused, but an accepted post is stored untrimmed.
        Call.Require(text.Trim() != "", "メッセージを入力してください。");
        var player = call.Player;
        // The first post in a channel creates its list and puts it into the dictionary in the same
        // step, so the Add below reaches the stored list.
        if (!player.chat_posts.TryGetValue(channel, out var posts)) player.chat_posts.Add(channel, posts = []);
        // Without a leader unit the style is 0, and a type other than 2 is stored as 1.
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
        // Each call adds one post, so dropping the oldest one is enough to hold the limit: the
        // 51st post pushes out the first.
        if (posts.Count > KeptPosts) posts.RemoveAt(0);
        return new JsonRpc.ChatWriteRes { chat_data = Logs(call, channel) };
    }

    static int ChannelOf(Call call)
    {
        var channel = call.Int("channel");
        // Channels 0, 1 and 2 pass; a value such as -1 or 3 is refused as malformed before posts
        // are read or written.
        return channel is >= Everybody and <= Private ? channel : throw call.Malformed("channel");
    }

    // Newest first. The regulars only talk where everybody hears them.
    static ChatData Logs(Call call, int channel)
    {
        // An array, because the talk picks its speakers by position. The numbers in s_talk go up
        // to 11, so at least twelve people are needed, and changing their order would put the
        // lines into other mouths.
        var people = Neighbours.All(call.Player, call.Now).ToArray();
        var today = GameDay.Of(call.Now);
        var morning = today.ToDateTime(new(GameDay.FirstHour, 0));
        // Day number 0 of DateOnly was a Monday, so with seven entries the remainder is 0 on
        // Mondays and 6 on Sundays. Adding or removing an entry would break the tie to the
        // weekday.
        var lines = s_talk[today.DayNumber % s_talk.Length];
        // The lines lie 137 minutes apart and end at the first hour of the game day. Of five
        // lines, the first gets (1 - 5) * 137 = -548 minutes and the last gets 0, so none is later
        // than that morning.
        var talk = lines.Select((line, index) => new Chat
        {
            user_id = (int)people[line.Person].user!.id,
            name = people[line.Person].user!.name,
            style_id = people[line.Person].leader_unit!.mst_id,
            type = 1,
            text = line.Text,
            created_at = morning.AddMinutes((index + 1 - lines.Length) * 137).ToStamp(),
        });
        // A channel without posts reads as empty here, and no list is stored for it.
        var posts = call.Player.chat_posts.GetValueOrDefault(channel, []);
        // Stamps are compared as text, so their format has to sort in order of time. For equal
        // stamps the order before sorting stays, with the player's posts ahead of the talk.
        return new ChatData
        {
            logs = [.. (channel == Everybody ? posts.Concat(talk) : posts)
                .OrderByDescending(post => post.created_at, StringComparer.Ordinal)],
            request_time = call.Now.ToStamp(),
        };
    }
}
