/*
 * Sends the friend requests through the shared Send: the lists take no arguments, the search takes
 * a number and a text, and the actions on one player take that player's id as a long.
 * FriendCancel, FriendAccept, FriendReject and FriendDiscord answer with a Friend array that a
 * caller can show without a further request; FriendOffer declares no such list. The three list
 * answers have the same shape, so it is the request made, not the shape of its answer, that tells
 * which relation the rows stand for.
 */
namespace Tomoshibi;

/// <summary>Friends: the list, requests sent and received, search and friend points.</summary>
public partial class JsonRpc
{
    public class FriendFriend_listRes : SessionResponse
    {
        public Friend[]? list;
    }

    public JsonRpcPacket FriendFriend_list(
        Action<FriendFriend_listRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("friend/friend_list", onSuccess, onError, retry_type);

    public class FriendApply_listRes : SessionResponse
    {
        public Friend[]? list; // who asked the player
    }

    public JsonRpcPacket FriendApply_list(
        Action<FriendApply_listRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("friend/apply_list", onSuccess, onError, retry_type);

    public class FriendOffer_listRes : SessionResponse
    {
        public Friend[]? list; // whom the player asked
    }

    public JsonRpcPacket FriendOffer_list(
        Action<FriendOffer_listRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("friend/offer_list", onSuccess, onError, retry_type);

    public class FriendSearchRes : SessionResponse
    {
        public Friend[]? list;
    }

    /// <summary>
    /// The number and the text belong together, but nothing here checks that the text suits the
    /// search_type. An id typed by the player also travels as a string, 123 as "123".
    /// </summary>
    public JsonRpcPacket FriendSearch(
        int search_type, string? inputarea,
        Action<FriendSearchRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("friend/search", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("search_type", search_type);
            body.WriteString("inputarea", inputarea);
        });

    /// <summary>
    /// Adds no field to SessionResponse, so a caller that shows the sent requests has to call
    /// FriendOffer_list afterwards to get them as a list.
    /// </summary>
    public class FriendOfferRes : SessionResponse;

    public JsonRpcPacket FriendOffer(
        long offer_user_id, Action<FriendOfferRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("friend/offer", onSuccess, onError, retry_type, body => body.WriteNumber("offer_user_id", offer_user_id));

    public class FriendCancelRes : SessionResponse
    {
        public Friend[]? list;
    }

    /// <summary>
    /// The body key differs from action to action (cancel_user_id, accept_user_id, reject_user_id,
    /// discord_user_id), so a method copied from this one needs its key changed along with its
    /// request name.
    /// </summary>
    public JsonRpcPacket FriendCancel(
        long cancel_user_id, Action<FriendCancelRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("friend/cancel", onSuccess, onError, retry_type, body => body.WriteNumber("cancel_user_id", cancel_user_id));

    public class FriendAcceptRes : SessionResponse
    {
        public Friend[]? list;
    }

    public JsonRpcPacket FriendAccept(
        long accept_user_id, Action<FriendAcceptRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("friend/accept", onSuccess, onError, retry_type, body => body.WriteNumber("accept_user_id", accept_user_id));

    public class FriendRejectRes : SessionResponse
    {
        public Friend[]? list;
    }

    public JsonRpcPacket FriendReject(
        long reject_user_id, Action<FriendRejectRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("friend/reject", onSuccess, onError, retry_type, body => body.WriteNumber("reject_user_id", reject_user_id));

    public class FriendDiscordRes : SessionResponse
    {
        public Friend[]? list;
    }

    public JsonRpcPacket FriendDiscord(
        long discord_user_id,
        Action<FriendDiscordRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("friend/discord", onSuccess, onError, retry_type, body => body.WriteNumber("discord_user_id", discord_user_id));

    public class FriendGift_friend_ponintRes : SessionResponse
    {
        public Friend[]? list;
        public User? user;
        public int get_friend_point;
    }

    /// <summary>
    /// Takes several friends in one request; for a single friend, pass an array of one id. The
    /// lambda holds the array itself, not a copy, so leave it unchanged until the body is written.
    /// </summary>
    public JsonRpcPacket FriendGift_friend_ponint(
        long[]? friend_id_list,
        Action<FriendGift_friend_ponintRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("friend/gift_friend_ponint", onSuccess, onError, retry_type,
            body => body.WriteList("friend_id_list", friend_id_list));
}
