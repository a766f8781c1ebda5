/*
 * Sends the requests for the player's own account, from loading it to renaming, recovery, transfer
 * and the periodic call. The shared state is s_user, and the order around the merge matters: User
 * clears everything before it, the comment and extension calls replace s_user before it, and
 * UserRecovery looks at s_user only after it. PeriodicConnect stands apart, as it drops errors and
 * lets the caller pick the retry type where the others use Retry.
 */
namespace Tomoshibi;

// The player's own account.
public static partial class Player
{
    /// <summary>Loads the player anew: what the answer does not carry, the player does not have.</summary>
    public static JsonRpcPacket? User(JsonRpc.OnUser onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UserRes>(onSuccess.Invoke, onError,
            (success, error) => Server.User(success.Invoke, error, Retry),
            beforeMerge: _ => Clear(),
            afterMerge: response =>
            {
                // Runs after the merge because Clear has emptied the player by then and the answer
                // has filled it again; whatever Initialize reads from Player is the newly loaded
                // state.
                NewItemInfoManager.instance.Initialize();
                // Set from the answer at each load and lowered by Change_textUser_name after a
                // rename.
                IsUserNameChangeFirst = response.change_name_flag;
                LimitedShopRemainingTime = response.limited_shop_remaining_time;
            });

    public static JsonRpcPacket? Change_textUser_name(
        string userName, JsonRpc.OnChange_textUser_name onSuccess, JsonRpc.OnErrorCode onError)
    {
        // One reading serves both the request and TellTutorial, as in TeamEntry.
        // IsUserNameChangeFirst falls only in the step that receives an answer, so sending the
        // request alone does not lower it.
        var sent = GetTutorialState();
        return Call<JsonRpc.Change_textUser_nameRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Change_textUser_name(userName, sent, success.Invoke, error, Retry),
            beforeMerge: _ => IsUserNameChangeFirst = false,
            whenDone: () => TellTutorial(sent, tutorial => tutorial.PostFinished_UserName = true));
    }

    /// <summary>
    /// Takes the whole user record from the answer instead of patching the comment. This happens
    /// before the merge, so a user record brought by the merge comes later and wins.
    /// </summary>
    public static JsonRpcPacket? Change_textUser_comment(
        string comment, JsonRpc.OnChange_textUser_comment onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.Change_textUser_commentRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Change_textUser_comment(comment, success.Invoke, error, Retry),
            beforeMerge: response => s_user = response.user);

    /// <summary>
    /// The request names no amount; the new size arrives with the user record.
    /// UserManager.GetMaxEquipmentPossession adds the user's additional_equipment to the default,
    /// so a default of 100 with 10 additional gives 110, for memoria cards as well.
    /// </summary>
    public static JsonRpcPacket? UserEquip_extension(JsonRpc.OnUserEquip_extension onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UserEquip_extensionRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UserEquip_extension(success.Invoke, error, Retry),
            beforeMerge: response => s_user = response.user);

    public static JsonRpcPacket? UserTarget_user_info(
        long targetUserId, JsonRpc.OnUserTarget_user_info onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UserTarget_user_infoRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UserTarget_user_info(targetUserId, success.Invoke, error, Retry));

    public static JsonRpcPacket? UserGet_transfer_code(JsonRpc.OnUserGet_transfer_code onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UserGet_transfer_codeRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UserGet_transfer_code(success.Invoke, error, Retry));

    /// <summary>
    /// The caller supplies the code; nothing here keeps the one that UserGet_transfer_code brings.
    /// </summary>
    public static JsonRpcPacket? UserSet_transfer_pass(
        string code, string pass, JsonRpc.OnUserSet_transfer_pass onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UserSet_transfer_passRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UserSet_transfer_pass(code, pass, success.Invoke, error, Retry));

    /// <summary>
    /// The type travels as its number, so renumbering UserRecoveryType would change what the server
    /// is asked for.
    /// </summary>
    public static JsonRpcPacket? UserRecovery(
        UserRecoveryType type, int use, int mst_id, int amount, JsonRpc.OnUserRecovery onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UserRecoveryRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UserRecovery((int)type, use, mst_id, amount, success.Invoke, error, Retry),
            afterMerge: response =>
            {
                // When the answer carries update_data, the merge has the last word and
                // response.user is ignored. Only when playercommon or its update_data is null does
                // the user record come from response.user.
                if (response.playercommon?.update_data is null) s_user = response.user;
            });

    public static JsonRpcPacket? UserChangeIcon(int icon_id, JsonRpc.OnUserChange_icon onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UserChange_iconRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UserChange_icon(icon_id, success.Invoke, error, Retry));

    /// <summary>
    /// Reads the tutorial state inside the lambda, so it is the state at the time Call sends the
    /// request.
    /// </summary>
    public static JsonRpcPacket? TutorialProgress(JsonRpc.OnTutorialProgress onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.TutorialProgressRes>(onSuccess.Invoke, onError,
            (success, error) => Server.TutorialProgress(GetTutorialState(), success.Invoke, error, Retry));

    public static JsonRpcPacket? UnlockInfo(JsonRpc.OnUnlockInfo onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UnlockInfoRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UnlockInfo(success.Invoke, error, Retry));

    public static JsonRpcPacket? GetLoginBonusInfo(JsonRpc.OnLogin_bonus onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.Login_bonusRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Login_bonus(success.Invoke, error, Retry));

    /// <summary>A failure is nobody's concern: the next call comes soon.</summary>
    public static JsonRpcPacket? PeriodicConnect(
        PeriodicConnectType type, JsonRpc.OnPeriodic_connect onSuccess, JsonRpcPacket.RetryType retryType) =>
        Call<JsonRpc.Periodic_connectRes>(onSuccess.Invoke, _ => { },
            (success, error) => Server.Periodic_connect(type, success.Invoke, error, retryType));
}
