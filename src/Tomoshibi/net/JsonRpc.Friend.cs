/*
 * Carries the friend calls: three lists, a search, the steps of a friend request, and the gift of
 * friend points. The list calls send no arguments, while the others write theirs through a lambda
 * given to Send. A packet forwards its typed response to onSuccess and leaves out the call when
 * that is null. Most of the calls that change something answer with a Friend array, so a caller
 * can take the list from the response. No list is kept here; holding and refreshing it is up to
 * the caller.
 */
namespace Tomoshibi;

/// <summary>Friends: the list, requests sent and received, search and friend points.</summary>
public partial class JsonRpc
{
    public delegate void OnFriendFriend_list(FriendFriend_listRes response);

    public class FriendFriend_listRes : SessionResponse
    {
        public Friend[]? list;
    }

    public class FriendFriend_listPacket(string url, bool auth, bool https, OnFriendFriend_list? onSuccess, OnErrorCallback? onError)
        : MethodPacket<FriendFriend_listRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The three list calls differ in path and response type but return the same Friend element
    /// type, so one display routine can serve them if it is given the array and not the response.
    /// </summary>
    public JsonRpcPacket FriendFriend_list(OnFriendFriend_list? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new FriendFriend_listPacket(DomainName + "friend/friend_list", true, false, onSuccess, onError), retry_type);

    public delegate void OnFriendApply_list(FriendApply_listRes response);

    public class FriendApply_listRes : SessionResponse
    {
        public Friend[]? list; // who asked the player
    }

    /// <summary>
    /// A separate packet type from FriendOffer_listPacket although the responses have the same
    /// shape: the type argument of MethodPacket and the delegate keep the two directions from being
    /// mixed up at compile time.
    /// </summary>
    public class FriendApply_listPacket(string url, bool auth, bool https, OnFriendApply_list? onSuccess, OnErrorCallback? onError)
        : MethodPacket<FriendApply_listRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket FriendApply_list(OnFriendApply_list? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new FriendApply_listPacket(DomainName + "friend/apply_list", true, false, onSuccess, onError), retry_type);

    public delegate void OnFriendOffer_list(FriendOffer_listRes response);

    public class FriendOffer_listRes : SessionResponse
    {
        public Friend[]? list; // whom the player asked
    }

    public class FriendOffer_listPacket(string url, bool auth, bool https, OnFriendOffer_list? onSuccess, OnErrorCallback? onError)
        : MethodPacket<FriendOffer_listRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket FriendOffer_list(OnFriendOffer_list? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new FriendOffer_listPacket(DomainName + "friend/offer_list", true, false, onSuccess, onError), retry_type);

    public delegate void OnFriendSearch(FriendSearchRes response);

    public class FriendSearchRes : SessionResponse
    {
        public Friend[]? list;
    }

    public class FriendSearchPacket(string url, bool auth, bool https, OnFriendSearch? onSuccess, OnErrorCallback? onError)
        : MethodPacket<FriendSearchRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The text and the number that selects the kind of search travel together; neither is checked
    /// here, so a caller that wants to refuse empty input must do so before this call.
    /// </summary>
    public JsonRpcPacket FriendSearch(
        int search_type, string? inputarea, OnFriendSearch? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new FriendSearchPacket(DomainName + "friend/search", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("search_type", search_type);
            // Passed on without a null check, unlike the arrays in this class, which are left out
            // when null.
            body.WriteString("inputarea", inputarea);
        });

    public delegate void OnFriendOffer(FriendOfferRes response);

    /// <summary>
    /// Adds no field of its own, unlike the responses to cancel, accept, reject and discord. After
    /// an offer the new state of the sent requests has to come from FriendOffer_list.
    /// </summary>
    public class FriendOfferRes : SessionResponse;

    public class FriendOfferPacket(string url, bool auth, bool https, OnFriendOffer? onSuccess, OnErrorCallback? onError)
        : MethodPacket<FriendOfferRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Takes the user id of the other player as a long. The key in the body is offer_user_id, and
    /// the four calls below use their own key names, so a copied method needs a new key as well as
    /// a new path.
    /// </summary>
    public JsonRpcPacket FriendOffer(
        long offer_user_id, OnFriendOffer? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new FriendOfferPacket(DomainName + "friend/offer", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("offer_user_id", offer_user_id));

    public delegate void OnFriendCancel(FriendCancelRes response);

    public class FriendCancelRes : SessionResponse
    {
        /// <summary>
        /// May be null, so a caller must test it before it replaces the list it holds.
        /// </summary>
        public Friend[]? list;
    }

    public class FriendCancelPacket(string url, bool auth, bool https, OnFriendCancel? onSuccess, OnErrorCallback? onError)
        : MethodPacket<FriendCancelRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Acts on one user per call; to cancel three requests, a caller makes three calls and gets
    /// three responses, each with its own list.
    /// </summary>
    public JsonRpcPacket FriendCancel(
        long cancel_user_id, OnFriendCancel? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new FriendCancelPacket(DomainName + "friend/cancel", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("cancel_user_id", cancel_user_id));

    public delegate void OnFriendAccept(FriendAcceptRes response);

    public class FriendAcceptRes : SessionResponse
    {
        public Friend[]? list;
    }

    public class FriendAcceptPacket(string url, bool auth, bool https, OnFriendAccept? onSuccess, OnErrorCallback? onError)
        : MethodPacket<FriendAcceptRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Accept and reject have the same form but different keys, accept_user_id and reject_user_id.
    /// A mix-up of the two would still compile, because both are long values written by
    /// WriteNumber.
    /// </summary>
    public JsonRpcPacket FriendAccept(
        long accept_user_id, OnFriendAccept? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new FriendAcceptPacket(DomainName + "friend/accept", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("accept_user_id", accept_user_id));

    public delegate void OnFriendReject(FriendRejectRes response);

    public class FriendRejectRes : SessionResponse
    {
        public Friend[]? list;
    }

    public class FriendRejectPacket(string url, bool auth, bool https, OnFriendReject? onSuccess, OnErrorCallback? onError)
        : MethodPacket<FriendRejectRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The counterpart of FriendAccept, with its own response class, so the handler of one cannot
    /// be passed to the other by mistake.
    /// </summary>
    public JsonRpcPacket FriendReject(
        long reject_user_id, OnFriendReject? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new FriendRejectPacket(DomainName + "friend/reject", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("reject_user_id", reject_user_id));

    public delegate void OnFriendDiscord(FriendDiscordRes response);

    public class FriendDiscordRes : SessionResponse
    {
        public Friend[]? list;
    }

    public class FriendDiscordPacket(string url, bool auth, bool https, OnFriendDiscord? onSuccess, OnErrorCallback? onError)
        : MethodPacket<FriendDiscordRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Writes one id under discord_user_id and answers with a Friend array, in the same way as
    /// FriendCancel.
    /// </summary>
    public JsonRpcPacket FriendDiscord(
        long discord_user_id, OnFriendDiscord? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new FriendDiscordPacket(DomainName + "friend/discord", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("discord_user_id", discord_user_id));

    /// <summary>
    /// The spelling "ponint" also stands in the request path below. The path is what goes to the
    /// server, so renaming the C# members must not touch that string.
    /// </summary>
    public delegate void OnFriendGift_friend_ponint(FriendGift_friend_ponintRes response);

    public class FriendGift_friend_ponintRes : SessionResponse
    {
        public Friend[]? list;
        /// <summary>
        /// Comes with the list in one response, so a caller can update the player and the friends
        /// together.
        /// </summary>
        public User? user;
        public int get_friend_point;
    }

    public class FriendGift_friend_ponintPacket(string url, bool auth, bool https, OnFriendGift_friend_ponint? onSuccess, OnErrorCallback? onError)
        : MethodPacket<FriendGift_friend_ponintRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The one call here that takes several friends at once: the ids 12 and 34 go out as one array
    /// in one request, not as two requests.
    /// </summary>
    public JsonRpcPacket FriendGift_friend_ponint(
        long[]? friend_id_list, OnFriendGift_friend_ponint? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new FriendGift_friend_ponintPacket(DomainName + "friend/gift_friend_ponint", true, false, onSuccess, onError), retry_type, body =>
        {
            // With a null list the lambda writes nothing at all. An empty array is not treated as
            // null and still goes to WriteArray.
            if (friend_id_list != null) body.WriteArray("friend_id_list", friend_id_list);
        });
}
