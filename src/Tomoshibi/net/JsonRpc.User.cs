namespace Tomoshibi;

/// <summary>The player's own account: profile, name, transfer code, recovery, tutorial progress and unlocked features.</summary>
public partial class JsonRpc
{
    public delegate void OnUser(UserRes response);

    public class UserRes : SessionResponse
    {
        public bool change_name_flag; // the next change of name is free
        public string? limited_shop_remaining_time; // end of the limited shop
    }

    public class UserPacket(string url, bool auth, bool https, OnUser? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UserRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket User(OnUser? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UserPacket(DomainName + "user", true, false, onSuccess, onError), retry_type);

    public delegate void OnUserTarget_user_info(UserTarget_user_infoRes response);

    public class UserTarget_user_infoRes : SessionResponse
    {
        public User? user;
        public UserArena? arena;
    }

    public class UserTarget_user_infoPacket(string url, bool auth, bool https, OnUserTarget_user_info? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UserTarget_user_infoRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket UserTarget_user_info(
        long target_user_id, OnUserTarget_user_info? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UserTarget_user_infoPacket(DomainName + "user/target_user_info", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("target_user_id", target_user_id));

    public delegate void OnUserGet_transfer_code(UserGet_transfer_codeRes response);

    public class UserGet_transfer_codeRes : SessionResponse
    {
        public UserTransferDefaultData? transfer;
    }

    public class UserGet_transfer_codePacket(string url, bool auth, bool https, OnUserGet_transfer_code? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UserGet_transfer_codeRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket UserGet_transfer_code(
        OnUserGet_transfer_code? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UserGet_transfer_codePacket(DomainName + "user/get_transfer_code", true, false, onSuccess, onError), retry_type);

    public delegate void OnUserSet_transfer_pass(UserSet_transfer_passRes response);

    public class UserSet_transfer_passRes : SessionResponse
    {
        public UserTransferDefaultData? transfer;
    }

    public class UserSet_transfer_passPacket(string url, bool auth, bool https, OnUserSet_transfer_pass? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UserSet_transfer_passRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket UserSet_transfer_pass(
        string? code, string? pass, OnUserSet_transfer_pass? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UserSet_transfer_passPacket(DomainName + "user/set_transfer_pass", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteString("code", code);
            body.WriteString("pass", pass);
        });

    public delegate void OnUserRecovery(UserRecoveryRes response);

    public class UserRecoveryRes : SessionResponse
    {
        public User? user;
        public Item[]? items;
        public int recovery; // points restored
    }

    /// <summary>A thing that a recovery used up.</summary>
    public class Item : WireRecord
    {
        public string? part_no;
        public string? descrip;
        public decimal price;
        public int quantity;
    }

    public class UserRecoveryPacket(string url, bool auth, bool https, OnUserRecovery? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UserRecoveryRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket UserRecovery(
        int type, int use, int mst_id, int amount,
        OnUserRecovery? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UserRecoveryPacket(DomainName + "user/recovery", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("type", type);
            body.WriteNumber("use", use);
            body.WriteNumber("mst_id", mst_id);
            body.WriteNumber("amount", amount);
        });

    public delegate void OnUserChange_icon(UserChange_iconRes response);

    public class UserChange_iconRes : SessionResponse;

    public class UserChange_iconPacket(string url, bool auth, bool https, OnUserChange_icon? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UserChange_iconRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket UserChange_icon(
        int icon_id, OnUserChange_icon? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UserChange_iconPacket(DomainName + "user/change_icon", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("icon_id", icon_id));

    public delegate void OnUserEquip_extension(UserEquip_extensionRes response);

    public class UserEquip_extensionRes : SessionResponse
    {
        public User? user;
    }

    public class UserEquip_extensionPacket(string url, bool auth, bool https, OnUserEquip_extension? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UserEquip_extensionRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket UserEquip_extension(
        OnUserEquip_extension? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UserEquip_extensionPacket(DomainName + "user/equip_extension", true, false, onSuccess, onError), retry_type);

    public delegate void OnChange_textUser_name(Change_textUser_nameRes response);

    public class Change_textUser_nameRes : SessionResponse
    {
        public User? user;
    }

    public class Change_textUser_namePacket(string url, bool auth, bool https, OnChange_textUser_name? onSuccess, OnErrorCallback? onError)
        : MethodPacket<Change_textUser_nameRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket Change_textUser_name(
        string? name, TutorialState? tutorial,
        OnChange_textUser_name? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new Change_textUser_namePacket(DomainName + "change_text/user_name", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteString("name", name);
            body.WriteRecord("tutorial", tutorial);
        });

    public delegate void OnChange_textUser_comment(Change_textUser_commentRes response);

    public class Change_textUser_commentRes : SessionResponse
    {
        public User? user;
    }

    public class Change_textUser_commentPacket(string url, bool auth, bool https, OnChange_textUser_comment? onSuccess, OnErrorCallback? onError)
        : MethodPacket<Change_textUser_commentRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket Change_textUser_comment(
        string? comment, OnChange_textUser_comment? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new Change_textUser_commentPacket(DomainName + "change_text/user_comment", true, false, onSuccess, onError), retry_type,
            body => body.WriteString("comment", comment));

    public delegate void OnTutorialProgress(TutorialProgressRes response);

    public class TutorialProgressRes : SessionResponse;

    public class TutorialProgressPacket(string url, bool auth, bool https, OnTutorialProgress? onSuccess, OnErrorCallback? onError)
        : MethodPacket<TutorialProgressRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket TutorialProgress(
        TutorialState? tutorial, OnTutorialProgress? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new TutorialProgressPacket(DomainName + "tutorial/progress", true, false, onSuccess, onError), retry_type,
            body => body.WriteRecord("tutorial", tutorial));

    public delegate void OnUnlockInfo(UnlockInfoRes response);

    public class UnlockInfoRes : SessionResponse
    {
        public int[]? mst_unlock_ids;
    }

    public class UnlockInfoPacket(string url, bool auth, bool https, OnUnlockInfo? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UnlockInfoRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket UnlockInfo(OnUnlockInfo? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UnlockInfoPacket(DomainName + "unlock/info", true, false, onSuccess, onError), retry_type);

    public delegate void OnDebugPrepare_user_for_debug(DebugPrepare_user_for_debugRes response);

    public class DebugPrepare_user_for_debugRes : SessionResponse;

    public class DebugPrepare_user_for_debugPacket(
        string url, bool auth, bool https, OnDebugPrepare_user_for_debug? onSuccess, OnErrorCallback? onError)
        : MethodPacket<DebugPrepare_user_for_debugRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket DebugPrepare_user_for_debug(
        int type, OnDebugPrepare_user_for_debug? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new DebugPrepare_user_for_debugPacket(DomainName + "debug/prepare_user_for_debug", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("type", type));
}
