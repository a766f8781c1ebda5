/*
 * Sends the requests about the player's account, and the lookup of another user, through Send.
 * Methods with arguments add a callback that writes the body; the others pass only the route,
 * callbacks and retry type. Several replies bring a whole User record, while those to
 * UserChange_icon and TutorialProgress add no field, so their callers learn only that the call
 * succeeded. Tutorial progress can be sent alone or along with a new name. No method here stores
 * what comes back; that is left to onSuccess.
 */
namespace Tomoshibi;

/// <summary>The player's own account: profile, name, transfer code, recovery, tutorial progress and unlocked features.</summary>
public partial class JsonRpc
{
    public class UserRes : SessionResponse
    {
        public bool change_name_flag; // the next change of name is free
        /// <summary>
        /// Text and nullable, so it has to be tested and parsed before it can be compared with a
        /// time.
        /// </summary>
        public string? limited_shop_remaining_time; // end of the limited shop
    }

    /// <summary>
    /// Shares its name with the User type of the response fields. They don't clash, because C#
    /// considers only types where a type is expected.
    /// </summary>
    public JsonRpcPacket User(Action<UserRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("user", onSuccess, onError, retry_type);

    public class UserTarget_user_infoRes : SessionResponse
    {
        public User? user;
        /// <summary>
        /// Nullable apart from user, so a handler should not take the arena record as present
        /// because the user is.
        /// </summary>
        public UserArena? arena;
    }

    public JsonRpcPacket UserTarget_user_info(
        long target_user_id,
        Action<UserTarget_user_infoRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("user/target_user_info", onSuccess, onError, retry_type,
            body => body.WriteNumber("target_user_id", target_user_id));

    public class UserGet_transfer_codeRes : SessionResponse
    {
        public UserTransferDefaultData? transfer;
    }

    public JsonRpcPacket UserGet_transfer_code(
        Action<UserGet_transfer_codeRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("user/get_transfer_code", onSuccess, onError, retry_type);

    public class UserSet_transfer_passRes : SessionResponse
    {
        public UserTransferDefaultData? transfer;
    }

    /// <summary>
    /// Code and pass travel in one request. The reply holds the same record type as
    /// UserGet_transfer_code, so one routine can show either result.
    /// </summary>
    public JsonRpcPacket UserSet_transfer_pass(
        string? code, string? pass,
        Action<UserSet_transfer_passRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("user/set_transfer_pass", onSuccess, onError, retry_type, body =>
        {
            body.WriteString("code", code);
            body.WriteString("pass", pass);
        });

    public class UserRecoveryRes : SessionResponse
    {
        public User? user;
        /// <summary>
        /// Item is the class nested just below. Inside JsonRpc, in all its partial declarations,
        /// the plain name means that class, even if the namespace has an Item too.
        /// </summary>
        public Item[]? items;
        public int recovery; // points restored
    }

    /// <summary>A thing that a recovery used up.</summary>
    public class Item : WireRecord
    {
        public string? part_no;
        public string? descrip;
        /// <summary>
        /// Decimal holds a price such as 0.10 exactly, which float and double can't.
        /// </summary>
        public decimal price;
        public int quantity;
    }

    public JsonRpcPacket UserRecovery(
        int type, int use, int mst_id, int amount,
        Action<UserRecoveryRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("user/recovery", onSuccess, onError, retry_type, body =>
        {
            // Four ints in a row, so the compiler won't notice swapped arguments; named ones help.
            // All four are written in each call, zeros included.
            body.WriteNumber("type", type);
            body.WriteNumber("use", use);
            body.WriteNumber("mst_id", mst_id);
            body.WriteNumber("amount", amount);
        });

    /// <summary>
    /// Has no User field, unlike the replies to changes of name and comment, so a handler that
    /// needs the new icon must keep the icon_id it sent.
    /// </summary>
    public class UserChange_iconRes : SessionResponse;

    public JsonRpcPacket UserChange_icon(
        int icon_id, Action<UserChange_iconRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("user/change_icon", onSuccess, onError, retry_type, body => body.WriteNumber("icon_id", icon_id));

    public class UserEquip_extensionRes : SessionResponse
    {
        public User? user;
    }

    /// <summary>
    /// Sends no amount or target; the result is read from the user in the reply.
    /// </summary>
    public JsonRpcPacket UserEquip_extension(
        Action<UserEquip_extensionRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("user/equip_extension", onSuccess, onError, retry_type);

    public class Change_textUser_nameRes : SessionResponse
    {
        public User? user;
    }

    public JsonRpcPacket Change_textUser_name(
        string? name, TutorialState? tutorial,
        Action<Change_textUser_nameRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("change_text/user_name", onSuccess, onError, retry_type, body =>
        {
            // The name and the tutorial state go out in one packet, so a step that ends with
            // naming needs no separate TutorialProgress call to send its state. That call writes
            // the same "tutorial" key by itself.
            body.WriteString("name", name);
            body.WriteRecord("tutorial", tutorial);
        });

    public class Change_textUser_commentRes : SessionResponse
    {
        public User? user;
    }

    public JsonRpcPacket Change_textUser_comment(
        string? comment,
        Action<Change_textUser_commentRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("change_text/user_comment", onSuccess, onError, retry_type, body => body.WriteString("comment", comment));

    public class TutorialProgressRes : SessionResponse;

    public JsonRpcPacket TutorialProgress(
        TutorialState? tutorial,
        Action<TutorialProgressRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("tutorial/progress", onSuccess, onError, retry_type, body => body.WriteRecord("tutorial", tutorial));

    public class UnlockInfoRes : SessionResponse
    {
        /// <summary>
        /// May be null as well as empty, so test it before looping over the ids.
        /// </summary>
        public int[]? mst_unlock_ids;
    }

    public JsonRpcPacket UnlockInfo(
        Action<UnlockInfoRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("unlock/info", onSuccess, onError, retry_type);

    public class DebugPrepare_user_for_debugRes : SessionResponse;

    public JsonRpcPacket DebugPrepare_user_for_debug(
        int type,
        Action<DebugPrepare_user_for_debugRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("debug/prepare_user_for_debug", onSuccess, onError, retry_type, body => body.WriteNumber("type", type));
}
