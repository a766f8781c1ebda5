/*
 * Sends the friend and chat requests, each through Call with its server method and the shared
 * Retry setting. The friend list is the one answer stored directly; the others reach the store
 * through the delta that Call merges, if it carries anything, and the caller gets the response in
 * onSuccess. Offline, onSuccess runs with null before the method returns null, so handlers must
 * cope with a null response.
 */
namespace Tomoshibi;

// Friends and chat.
public static partial class Player
{
    /// <summary>
    /// Replaces FriendList whole before the merge, so that friend entries in the same answer's
    /// delta still win. Done after the merge, the list would overwrite them. Null entries are
    /// dropped here already.
    /// </summary>
    public static JsonRpcPacket? FriendFriend_list(Action<JsonRpc.FriendFriend_listRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.FriendFriend_list(success, error, Retry),
            beforeMerge: response => FriendList = WithoutHoles(response.list));

    public static JsonRpcPacket? FriendApply_list(Action<JsonRpc.FriendApply_listRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.FriendApply_list(success, error, Retry));

    public static JsonRpcPacket? FriendOffer_list(Action<JsonRpc.FriendOffer_listRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.FriendOffer_list(success, error, Retry));

    public static JsonRpcPacket? FriendSearch(
        int searchType, string inputdata, Action<JsonRpc.FriendSearchRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.FriendSearch(searchType, inputdata, success, error, Retry));

    public static JsonRpcPacket? FriendOffer(
        long user_id, Action<JsonRpc.FriendOfferRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.FriendOffer(user_id, success, error, Retry));

    public static JsonRpcPacket? FriendCancel(
        long user_id, Action<JsonRpc.FriendCancelRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.FriendCancel(user_id, success, error, Retry));

    /// <summary>
    /// Adds nobody to FriendList itself: a new friend shows there once a delta or the next
    /// FriendFriend_list brings the record.
    /// </summary>
    public static JsonRpcPacket? FriendAccept(
        long user_id, Action<JsonRpc.FriendAcceptRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.FriendAccept(user_id, success, error, Retry));

    public static JsonRpcPacket? FriendReject(
        long user_id, Action<JsonRpc.FriendRejectRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.FriendReject(user_id, success, error, Retry));

    /// <summary>
    /// The friend leaves FriendList when a delta's remove_data names the user's id, or when the
    /// list is fetched again.
    /// </summary>
    public static JsonRpcPacket? FriendDiscord(
        long user_id, Action<JsonRpc.FriendDiscordRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.FriendDiscord(user_id, success, error, Retry));

    public static JsonRpcPacket? FriendGift_friend_ponint(
        long[] user_ids, Action<JsonRpc.FriendGift_friend_ponintRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.FriendGift_friend_ponint(user_ids, success, error, Retry));

    public static JsonRpcPacket? ChatGet(
        int channel, string request_time, Action<JsonRpc.ChatGetRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.ChatGet(channel, request_time, success, error, Retry));

    /// <summary>
    /// The 1 after channel is the same for every message; callers can't set it.
    /// </summary>
    public static JsonRpcPacket? ChatWrite(
        int channel, string text, string request_time, Action<JsonRpc.ChatWriteRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.ChatWrite(channel, 1, text, request_time, success, error, Retry));
}
