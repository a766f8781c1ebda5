/*
 * Sends the friend and chat requests through the shared Call helper. Each method gives Call the
 * caller's two callbacks and a lambda that does the sending; the lambda receives the callbacks
 * that Call wants the server to use and passes them to Server together with Retry. The friend list
 * is the one request here that adds a step of its own, which refreshes FriendList.
 */
namespace Tomoshibi;

// Friends and chat.
public static partial class Player
{
    /// <summary>
    /// The beforeMerge step replaces the whole of FriendList with what the one-argument Present
    /// makes of the response's list. Code that held on to the former list does not see the new one.
    /// </summary>
    public static JsonRpcPacket? FriendFriend_list(JsonRpc.OnFriendFriend_list onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.FriendFriend_listRes>(onSuccess.Invoke, onError,
            (success, error) => Server.FriendFriend_list(success.Invoke, error, Retry),
            beforeMerge: response => FriendList = Present(response.list));

    public static JsonRpcPacket? FriendApply_list(JsonRpc.OnFriendApply_list onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.FriendApply_listRes>(onSuccess.Invoke, onError,
            (success, error) => Server.FriendApply_list(success.Invoke, error, Retry));

    public static JsonRpcPacket? FriendOffer_list(JsonRpc.OnFriendOffer_list onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.FriendOffer_listRes>(onSuccess.Invoke, onError,
            (success, error) => Server.FriendOffer_list(success.Invoke, error, Retry));

    /// <summary>
    /// onSuccess must not be null, here and in the methods around it: onSuccess.Invoke is turned
    /// into a delegate before Call starts, so a null would throw at once and nothing would be sent.
    /// </summary>
    public static JsonRpcPacket? FriendSearch(
        int searchType, string inputdata, JsonRpc.OnFriendSearch onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.FriendSearchRes>(onSuccess.Invoke, onError,
            (success, error) => Server.FriendSearch(searchType, inputdata, success.Invoke, error, Retry));

    /// <summary>
    /// Does not know whether a dialog is wanted. MenuNetworkManager decides that by the handler it
    /// passes as onError.
    /// </summary>
    public static JsonRpcPacket? FriendOffer(long user_id, JsonRpc.OnFriendOffer onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.FriendOfferRes>(onSuccess.Invoke, onError,
            (success, error) => Server.FriendOffer(user_id, success.Invoke, error, Retry));

    public static JsonRpcPacket? FriendCancel(long user_id, JsonRpc.OnFriendCancel onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.FriendCancelRes>(onSuccess.Invoke, onError,
            (success, error) => Server.FriendCancel(user_id, success.Invoke, error, Retry));

    public static JsonRpcPacket? FriendAccept(long user_id, JsonRpc.OnFriendAccept onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.FriendAcceptRes>(onSuccess.Invoke, onError,
            (success, error) => Server.FriendAccept(user_id, success.Invoke, error, Retry));

    public static JsonRpcPacket? FriendReject(long user_id, JsonRpc.OnFriendReject onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.FriendRejectRes>(onSuccess.Invoke, onError,
            (success, error) => Server.FriendReject(user_id, success.Invoke, error, Retry));

    public static JsonRpcPacket? FriendDiscord(long user_id, JsonRpc.OnFriendDiscord onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.FriendDiscordRes>(onSuccess.Invoke, onError,
            (success, error) => Server.FriendDiscord(user_id, success.Invoke, error, Retry));

    /// <summary>
    /// The spelling ponint is shared by the response type, the delegate and the Server method, so
    /// it cannot be changed in this place alone.
    /// </summary>
    public static JsonRpcPacket? FriendGift_friend_ponint(
        long[] user_ids, JsonRpc.OnFriendGift_friend_ponint onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.FriendGift_friend_ponintRes>(onSuccess.Invoke, onError,
            (success, error) => Server.FriendGift_friend_ponint(user_ids, success.Invoke, error, Retry));

    /// <summary>
    /// Only fetches. Storing the chat for the menus is done by the wrapper in
    /// MenuNetworkManager.Post_ChatGet, so a direct call to this method leaves
    /// MenuGameData.ChatListData as it was.
    /// </summary>
    public static JsonRpcPacket? ChatGet(int channel, string request_time, JsonRpc.OnChatGet onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ChatGetRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ChatGet(channel, request_time, success.Invoke, error, Retry));

    /// <summary>
    /// Server.ChatWrite takes one more argument than this method offers: a fixed 1 goes between
    /// channel and text, and callers cannot change it.
    /// </summary>
    public static JsonRpcPacket? ChatWrite(
        int channel, string text, string request_time, JsonRpc.OnChatWrite onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.ChatWriteRes>(onSuccess.Invoke, onError,
            (success, error) => Server.ChatWrite(channel, 1, text, request_time, success.Invoke, error, Retry));
}
