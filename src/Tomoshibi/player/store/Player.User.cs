/*
 * Loads the player and changes the account through the server: name, comment, icon, transfer,
 * recovery and tutorial progress. The calls share s_user: some replace it with the user from the
 * answer, and TutorialProgress changes a field of it. The order around the merge matters, since a
 * beforeMerge step still works on the old state and an afterMerge step on the new one.
 */
namespace Tomoshibi;

// The player's own account.
public static partial class Player
{
    /// <summary>Loads the player anew: what the answer does not carry, the player does not have.</summary>
    public static JsonRpcPacket? User(Action<JsonRpc.UserRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.User(success, error, Retry),
            beforeMerge: _ => Clear(),
            afterMerge: response =>
            {
                NewItemInfoManager.instance.Initialize();
                // This and the next value are set after the merge because Clear runs before it;
                // set any earlier, they could be wiped again.
                IsUserNameChangeFirst = response.change_name_flag;
                LimitedShopRemainingTime = response.limited_shop_remaining_time;
            });

    public static JsonRpcPacket? Change_textUser_name(
        string userName, Action<JsonRpc.Change_textUser_nameRes> onSuccess, JsonRpc.OnErrorCode onError)
    {
        // One snapshot serves both the request and the later report to the tutorial, even if
        // s_user changes in between.
        var sent = GetTutorialState();
        // An answer uses up the free change whatever it contains, so the flag falls without a look
        // at the response. It is not lowered when the request is sent, so that a refused name does
        // not cost the player the free change.
        return Call(onSuccess, onError,
            (success, error) => Server.Change_textUser_name(userName, sent, success, error, Retry),
            beforeMerge: _ => IsUserNameChangeFirst = false,
            whenDone: () => TellTutorial(sent, tutorial => tutorial.PostFinished_UserName = true));
    }

    /// <summary>
    /// Puts the whole user from the answer in place of s_user; an object fetched earlier through
    /// GetUser is no longer the current one.
    /// </summary>
    public static JsonRpcPacket? Change_textUser_comment(
        string comment, Action<JsonRpc.Change_textUser_commentRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.Change_textUser_comment(comment, success, error, Retry),
            beforeMerge: response => s_user = response.user);

    public static JsonRpcPacket? UserEquip_extension(
        Action<JsonRpc.UserEquip_extensionRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UserEquip_extension(success, error, Retry),
            beforeMerge: response => s_user = response.user);

    public static JsonRpcPacket? UserTarget_user_info(
        long targetUserId, Action<JsonRpc.UserTarget_user_infoRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UserTarget_user_info(targetUserId, success, error, Retry));

    public static JsonRpcPacket? UserGet_transfer_code(
        Action<JsonRpc.UserGet_transfer_codeRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UserGet_transfer_code(success, error, Retry));

    public static JsonRpcPacket? UserSet_transfer_pass(
        string code, string pass, Action<JsonRpc.UserSet_transfer_passRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UserSet_transfer_pass(code, pass, success, error, Retry));

    public static JsonRpcPacket? UserRecovery(
        UserRecoveryType type, int use, int mst_id, int amount,
        Action<JsonRpc.UserRecoveryRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.UserRecovery((int)type, use, mst_id, amount, success, error, Retry),
            afterMerge: response =>
            {
                // When the answer carries update_data, the user that stands after the merge is
                // kept, and response.user must not overwrite it. Only if playercommon or its
                // update_data is null does response.user become the user.
                if (response.playercommon?.update_data is null) s_user = response.user;
            });

    public static JsonRpcPacket? UserChangeIcon(
        int icon_id, Action<JsonRpc.UserChange_iconRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UserChange_icon(icon_id, success, error, Retry));

    /// <param name="isEnd">The player is through. That counts here once the server has taken it: an error leads back to the title.</param>
    public static JsonRpcPacket? TutorialProgress(bool isEnd, Action<JsonRpc.TutorialProgressRes> onSuccess, JsonRpc.OnErrorCode onError)
    {
        // GetTutorialState makes a new object each time, or gives null without a user, so marking
        // it as finished changes the request only. With is_tutorial_end 0, progress 4 and isEnd
        // true, the server gets is_finish 1 and progress 4 while s_user still says 0.
        var state = GetTutorialState();
        if (isEnd && state is not null) state.is_finish = 1;
        return Call(
            onSuccess, onError, (success, error) => Server.TutorialProgress(state, success, error, Retry),
            afterMerge: _ =>
            {
                // From here on IsTutorial is false. s_user is checked at this point and not before
                // sending, because it may have been replaced since.
                if (isEnd && s_user is not null) s_user.is_tutorial_end = 1;
            });
    }

    public static JsonRpcPacket? UnlockInfo(Action<JsonRpc.UnlockInfoRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UnlockInfo(success, error, Retry));

    public static JsonRpcPacket? GetLoginBonusInfo(Action<JsonRpc.Login_bonusRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.Login_bonus(success, error, Retry));

    /// <summary>A failure isn't reported: the next call comes soon.</summary>
    public static JsonRpcPacket? PeriodicConnect(
        PeriodicConnectType type, Action<JsonRpc.Periodic_connectRes> onSuccess, JsonRpcPacket.RetryType retryType) =>
        Call(onSuccess, _ => { },
            (success, error) => Server.Periodic_connect(type, success, error, retryType));
}
