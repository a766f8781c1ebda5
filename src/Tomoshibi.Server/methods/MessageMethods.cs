/*
 * Keeps the letters a player writes to others, in one list per addressee under that addressee's
 * user id. Writing appends to the end, so the lists run oldest first; reading turns them round for
 * the client. Reading and writing both find the addressee from the request, and writing answers
 * with the whole exchange.
 */
namespace Tomoshibi.Server;

/// <summary>Letters to single people. The company's regulars keep them, and write none themselves.</summary>
static class MessageMethods
{
    const int LongestLetter = 200;
    const int KeptLetters = 50;

    /// <summary>The latest of all.</summary>
    [Method("message/list")]
    static Response Latest(Call call) => new JsonRpc.MessageListRes
    {
        message_list = call.Player.letters.Values.Select(static letters => letters[^1]).MaxBy(static letter => letter.created_at, StringComparer.Ordinal),
    };

    [Method("message/get")]
    static Response Read(Call call) => new JsonRpc.MessageGetRes { message_data = LettersTo(Addressee(call), call) };

    [Method("message/write")]
    static Response Write(Call call)
    {
        var (user, friend) = (call.Player.user, Addressee(call));
        var text = call.Text("text", LongestLetter);
        // Trim serves the check alone: the text is stored with its outer spaces.
        Call.Require(text.Trim() != "", "メッセージを入力してください。");
        // A new list gets its first letter right below. Latest relies on that, as letters[^1]
        // would throw on an empty list.
        if (!call.Player.letters.TryGetValue(friend.user!.id, out var letters)) call.Player.letters.Add(friend.user.id, letters = []);
        // Names and styles are written into the letter as they are now. Without a leader unit the
        // style is 0. Any type but 2 is stored as 1.
        letters.Add(new Message
        {
            sender_user_id = (int)user.id,
            sender_name = user.name,
            sender_style_id = user.leader_unit?.mst_id ?? 0,
            target_user_id = (int)friend.user.id,
            target_name = friend.user.name,
            target_style_id = friend.leader_unit?.mst_id ?? 0,
            type = call.Int("type") == 2 ? 2 : 1,
            text = text,
            created_at = call.Now.ToStamp(),
        });
        // One letter came in, so dropping the oldest one is enough: the 51st pushes out the first.
        if (letters.Count > KeptLetters) letters.RemoveAt(0);
        return new JsonRpc.MessageWriteRes { message_data = LettersTo(friend, call) };
    }

    static Friend Addressee(Call call) => Neighbours.Find(call.Player, call.Int("target_user_id"), call.Now);

    // Newest first, as in the chat.
    static MessageData LettersTo(Friend friend, Call call) => new()
    {
        logs = [.. call.Player.letters.GetValueOrDefault(friend.user!.id, []).AsEnumerable().Reverse()],
        request_time = call.Now.ToStamp(),
    };
}
