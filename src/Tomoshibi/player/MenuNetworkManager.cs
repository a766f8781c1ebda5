/*
 * Gives the menu screens one static method per server request. Each Post_ method first asks
 * CheckOnline; with no session it returns null, otherwise it passes its arguments to Player and
 * returns what Player hands back. Failures come back through Report, which wraps the screen's
 * optional error callback in a handler that logs the code, opens a dialog with the text found by
 * Explain, and then calls the screen. Post_PeriodicConnect has no such handler, and
 * Post_FriendOffer can swap it for the log alone. The class keeps no state of its own; the chat
 * calls store their answer in MenuGameData.
 */
namespace Tomoshibi;

/// <summary>
/// The one door from the menus to the server. A screen finds the player's state current when its callback runs, and an
/// error dialog open when the call failed. Nothing is sent, and nobody called back, while there is no session.
/// </summary>
public static class MenuNetworkManager
{
    /// <summary>
    /// Receives the bare error code after the dialog for it has been opened, so a screen need not
    /// show the failure a second time. The callback is optional wherever it is taken.
    /// </summary>
    public delegate void MenuNetworkErrorCallBack(int errorCode);

    /// <summary>
    /// Worked out from both Player flags on each read, so the answer can change between two calls.
    /// A player who is initialized but offline gives true &amp;&amp; !true, which is false, the
    /// same as one who is not initialized.
    /// </summary>
    public static bool IsOnline => Player.initialized && !Player.offline;

    /// <summary>The same, with a line in the log that says why nothing is sent.</summary>
    public static bool CheckOnline()
    {
        // Writes a line for each refused call, so code that only wants to know the state should
        // read IsOnline instead. The property is read afresh for the result below.
        if (!IsOnline) Log.Info("----- offline -----");
        return IsOnline;
    }

    // The player's account

    public static JsonRpcPacket? Post_User(
        bool isReturnToTitle, Action<JsonRpc.UserRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.User(onSuccess, Report(onError, isReturnToTitle)) : null;

    /// <summary>
    /// A screen that blocks itself while it waits has to test the returned packet for null, because
    /// without a session no callback will come to release it.
    /// </summary>
    public static JsonRpcPacket? Post_Change_textUser_name(
        string userName, Action<JsonRpc.Change_textUser_nameRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.Change_textUser_name(userName, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Neither this text nor the user name above is trimmed, measured or tested for null on its way
    /// to Player.
    /// </summary>
    public static JsonRpcPacket? Post_Change_textUser_Comment(
        string comment, Action<JsonRpc.Change_textUser_commentRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.Change_textUser_comment(comment, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_UserEquip_extension(
        Action<JsonRpc.UserEquip_extensionRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UserEquip_extension(onSuccess, Report(onError)) : null;

    /// <summary>
    /// User ids are long in this class, while the ids with mst in their name are int. Casting a
    /// user id down to int would cut any value above 2,147,483,647.
    /// </summary>
    public static JsonRpcPacket? Post_UserTarget_user_info(
        long targetUserId, Action<JsonRpc.UserTarget_user_infoRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UserTarget_user_info(targetUserId, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_UserGet_transfer_code(
        Action<JsonRpc.UserGet_transfer_codeRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UserGet_transfer_code(onSuccess, Report(onError)) : null;

    /// <summary>
    /// Both arguments are strings, so a call with code and pass swapped still compiles. The order
    /// is code first, then pass.
    /// </summary>
    public static JsonRpcPacket? Post_UserSet_transfer_pass(
        string code, string pass, Action<JsonRpc.UserSet_transfer_passRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UserSet_transfer_pass(code, pass, onSuccess, Report(onError)) : null;

    /// <summary>
    /// The compiler can tell only type apart: use, mst_id and amount are three ints in a row and go
    /// on in exactly this order. Named arguments at the call keep them from being mixed up.
    /// </summary>
    public static JsonRpcPacket? Post_UserRecovery(
        UserRecoveryType type, int use, int mst_id, int amount,
        Action<JsonRpc.UserRecoveryRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UserRecovery(type, use, mst_id, amount, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_UserChangeIcon(
        int icon_id, Action<JsonRpc.UserChange_iconRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UserChangeIcon(icon_id, onSuccess, Report(onError)) : null;

    /// <param name="isEnd">The player is through.</param>
    public static JsonRpcPacket? Post_TutorialProgress(
        bool isEnd, Action<JsonRpc.TutorialProgressRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.TutorialProgress(isEnd, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_UnlockInfo(
        Action<JsonRpc.UnlockInfoRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UnlockInfo(onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_GetLoginBonusInfo(
        Action<JsonRpc.Login_bonusRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.GetLoginBonusInfo(onSuccess, Report(onError)) : null;

    /// <summary>
    /// Takes a RetryType where the other methods take an error callback. Report is not involved, so
    /// this class neither logs a failure of this call nor opens a dialog for it, and the caller
    /// gets no error code.
    /// </summary>
    public static JsonRpcPacket? Post_PeriodicConnect(
        PeriodicConnectType type, Action<JsonRpc.Periodic_connectRes> onSuccess, JsonRpcPacket.RetryType retryType) =>
        CheckOnline() ? Player.PeriodicConnect(type, onSuccess, retryType) : null;

    // Friends and chat

    public static JsonRpcPacket? Post_Friend_list(
        Action<JsonRpc.FriendFriend_listRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.FriendFriend_list(onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_FriendApply_list(
        Action<JsonRpc.FriendApply_listRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.FriendApply_list(onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_FriendOffer_list(
        Action<JsonRpc.FriendOffer_listRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.FriendOffer_list(onSuccess, Report(onError)) : null;

    /// <summary>
    /// searchType and inputdata go on unchanged and belong together. The input is text whatever the
    /// type of search, so a numeric id has to be turned into a string by the caller.
    /// </summary>
    public static JsonRpcPacket? Post_FriendSearch(
        int searchType, string inputdata, Action<JsonRpc.FriendSearchRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.FriendSearch(searchType, inputdata, onSuccess, Report(onError)) : null;

    /// <param name="isErrorDialog">Off: a failure only goes to the log.</param>
    public static JsonRpcPacket? Post_FriendOffer(
        long userID, bool isErrorDialog, Action<JsonRpc.FriendOfferRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.FriendOffer(userID, onSuccess, isErrorDialog ? Report(onError) : LogError) : null;

    public static JsonRpcPacket? Post_FriendCancel(
        long user_id, Action<JsonRpc.FriendCancelRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.FriendCancel(user_id, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_FriendAccept(
        long user_id, Action<JsonRpc.FriendAcceptRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.FriendAccept(user_id, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_FriendReject(
        long user_id, Action<JsonRpc.FriendRejectRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.FriendReject(user_id, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_FriendDiscord(
        long user_id, Action<JsonRpc.FriendDiscordRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.FriendDiscord(user_id, onSuccess, Report(onError)) : null;

    /// <summary>
    /// One request covers the whole array, so a failure is reported once for all of the ids and not
    /// per friend. An empty array is not held back here.
    /// </summary>
    public static JsonRpcPacket? Post_FriendGift_FriendPoint(
        long[] user_ids, Action<JsonRpc.FriendGift_friend_ponintRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.FriendGift_friend_ponint(user_ids, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Wraps the screen's callback so that the answer is stored before the screen hears of it. The
    /// wrapper runs on success only; after a failure the list stored earlier stays in place.
    /// </summary>
    public static JsonRpcPacket? Post_ChatGet(
        int channel, string request_time, Action<JsonRpc.ChatGetRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ChatGet(channel, request_time, response =>
        {
            // Has to stay ahead of onSuccess: a callback that reads MenuGameData.ChatListData
            // would otherwise still find the list from the previous answer.
            KeepChat(response.chat_data);
            onSuccess(response);
        }, Report(onError)) : null;

    /// <summary>
    /// The answer to a write carries chat data too, so sending a line also refreshes the stored
    /// list, and no Post_ChatGet is needed for that.
    /// </summary>
    public static JsonRpcPacket? Post_ChatWrite(
        int channel, string text, string request_time,
        Action<JsonRpc.ChatWriteRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ChatWrite(channel, text, request_time, response =>
        {
            // Stored first for the same reason as in Post_ChatGet: the screen may redraw from the
            // stored list inside its callback.
            KeepChat(response.chat_data);
            onSuccess(response);
        }, Report(onError)) : null;

    // Summons, gift box and shops

    public static JsonRpcPacket? Post_Gacha(Action<JsonRpc.GachaRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.Gacha(onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_GachaDetail(
        int gacha_id, Action<JsonRpc.GachaDetailRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.GachaDetail(gacha_id, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_GachaDraw(
        int gacha_id, int count, Action<JsonRpc.GachaDrawRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.GachaDraw(gacha_id, count, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Player.GachaRedraw turns merging off for this answer, so the player's state does not show
    /// the proposed result. The screen must hold on to what Post_GachaRedrawConfirm asks for: the
    /// gacha_id, the count, the rewards and the hash.
    /// </summary>
    public static JsonRpcPacket? Post_GachaRedraw(
        int gacha_id, int count, Action<JsonRpc.GachaRedrawRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.GachaRedraw(gacha_id, count, onSuccess, Report(onError)) : null;

    /// <summary>
    /// The second half of a redraw. The rewards and the hash are sent as the caller gives them, and
    /// nothing here compares them with the earlier proposal, so they must come from the same
    /// redraw.
    /// </summary>
    public static JsonRpcPacket? Post_GachaRedrawConfirm(
        int gacha_id, int count, RewardData[] temporary_rewards, string hash,
        Action<JsonRpc.GachaRedraw_confirmRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.GachaRedraw_Confirm(gacha_id, count, temporary_rewards, hash, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Goes to the overload of Player.Present that takes two callbacks. Player also has a Present
    /// with a single argument, which FriendFriend_list uses on its list.
    /// </summary>
    public static JsonRpcPacket? Post_GetPresentList(
        Action<JsonRpc.PresentRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.Present(onSuccess, Report(onError)) : null;

    /// <summary>
    /// The ids travel in one request with one answer. A single present is sent as an array of one.
    /// </summary>
    public static JsonRpcPacket? Post_PresentReceive(
        long[] idList, Action<JsonRpc.PresentReceiveRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.PresentReceive(idList, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_Exchangeshop(
        Action<JsonRpc.ExchangeshopRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ExchangeshopList(onSuccess, Report(onError)) : null;

    /// <summary>
    /// Both numbers are ints, so a swapped pair compiles. Entry 3 bought 10 times is (3, 10); (10,
    /// 3) would ask for 3 of entry 10.
    /// </summary>
    public static JsonRpcPacket? Post_ExchangeshopPurchase_itemshop(
        int list_id, int amount,
        Action<JsonRpc.ExchangeshopPurchase_itemshopRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ExchangeshopPurchase_itemshop(list_id, amount, onSuccess, Report(onError)) : null;

    /// <summary>
    /// RewardData describes here what the player sells, although Post_GachaRedrawConfirm uses the
    /// same type for what a summon brings.
    /// </summary>
    public static JsonRpcPacket? Post_ExchangeshopSell_item(
        RewardData[] items, Action<JsonRpc.ExchangeshopSell_itemRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ExchangeshopSell_item(items, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Takes no amount, unlike the purchase itself, so the request cannot tell the server how many
    /// the player means to buy.
    /// </summary>
    public static JsonRpcPacket? Post_ExchangeshopCheck_purchase(
        int list_id, Action<JsonRpc.ExchangeshopCheck_purchaseRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ExchangeshopCheck_purchase(list_id, onSuccess, Report(onError)) : null;

    // Units, memoria cards and equipment

    public static JsonRpcPacket? Post_UnitSet_favorite(
        long unit_id, bool is_favorite,
        Action<JsonRpc.UnitSet_favoriteRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UnitSet_favorite(unit_id, is_favorite, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_UnitSupport_list(
        long user_id, Action<JsonRpc.UnitSupport_listRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UnitSupport_list(user_id, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_UnitSearch_support(
        int battle_type, int stage_mst_id, Action<JsonRpc.UnitSearch_supportRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UnitSearch_support(battle_type, stage_mst_id, onSuccess, Report(onError)) : null;

    /// <summary>
    /// The array is handed on whole, with no check here for empty or repeated slots.
    /// </summary>
    public static JsonRpcPacket? Post_UnitSet_support(
        TeamSupportUnitSlot[] slots, Action<JsonRpc.UnitSet_supportRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UnitSet_support(slots, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Mixes two kinds of id: unit_id is a long, while mst_id_list holds ints. Order and duplicates
    /// in the list are kept, so an id that is listed twice is sent twice.
    /// </summary>
    public static JsonRpcPacket? Post_UnitFusion(
        long unit_id, int[] mst_id_list, Action<JsonRpc.UnitFusionRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UnitFusion(unit_id, mst_id_list, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_Fusion_unitStart(
        long unitID, Action<JsonRpc.Fusion_unitStartRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.Fusion_unitStart(unitID, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Opens one panel per request. Three panels take three calls, each with its own answer and its
    /// own possible failure.
    /// </summary>
    public static JsonRpcPacket? Post_UnitOpen_sphereboard(
        long unitID, int board_id, int panel_index,
        Action<JsonRpc.UnitOpen_sphereboardRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UnitOpen_sphereboard(unitID, board_id, panel_index, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Sends the state that is wanted and not a toggle, so the caller has to pass the opposite of
    /// the current state to flip it.
    /// </summary>
    public static JsonRpcPacket? Post_UnitLock(
        long id, bool isProtect, Action<JsonRpc.UnitLockRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UnitLock(id, isProtect, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_UnitSummonSoulpiece(
        int soulpiece_id, Action<JsonRpc.UnitSummon_soulpieceRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.UnitSummonSoulpiece(soulpiece_id, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_MemoriaLock(
        long id, bool isProtect, Action<JsonRpc.MemoriaLockRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.MemoriaLock(id, isProtect, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Takes the same three arguments as Post_Fusion_memoriaStart, so a screen can ask first and
    /// then start with the very same values.
    /// </summary>
    public static JsonRpcPacket? Post_Fusion_memoriaCheck(
        int type, long base_id, long[] fusion_ids,
        Action<JsonRpc.Fusion_memoriaCheckRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.Fusion_MemoriaCheck(type, base_id, fusion_ids, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Does not run the check by itself; a screen that wants it must call Post_Fusion_memoriaCheck
    /// and wait for its answer. Whether base_id also appears in fusion_ids is not looked at here.
    /// </summary>
    public static JsonRpcPacket? Post_Fusion_memoriaStart(
        int type, long base_id, long[] fusion_ids,
        Action<JsonRpc.Fusion_memoriaStartRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.Fusion_MemoriaStart(type, base_id, fusion_ids, onSuccess, Report(onError)) : null;

    /// <summary>
    /// is_protect is an int here, while Post_UnitLock and Post_MemoriaLock take a bool. C# does not
    /// convert between the two, so the caller has to do it.
    /// </summary>
    public static JsonRpcPacket? Post_EquipmentProtect(
        long equipment_id, int is_protect,
        Action<JsonRpc.EquipmentProtectRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.EquipmentProtect(equipment_id, is_protect, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_CollectionUnit(
        Action<JsonRpc.CollectionUnitRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.CollectionUnit(onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_CollectionMemoria(
        Action<JsonRpc.CollectionMemoriaRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.CollectionMemoria(onSuccess, Report(onError)) : null;

    // Quests

    public static JsonRpcPacket? Post_WorldInfo(
        int world_type, Action<JsonRpc.QuestWorld_listRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.WorldInfo(world_type, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_QuestInfo(
        int world_type, int world_id, Action<JsonRpc.QuestRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.QuestInfo(world_type, world_id, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Asks for several world types in one request, where Post_QuestInfo asks for one type and one
    /// world.
    /// </summary>
    public static JsonRpcPacket? Post_QuestListByType(
        int[] world_types, Action<JsonRpc.QuestListbytypeRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.QuestListByType(world_types, onSuccess, Report(onError)) : null;

    /// <summary>
    /// support may be null and then goes on as null. unit_ids and partyNo are sent side by side
    /// without a check that they describe the same party, so the caller must keep them in step.
    /// </summary>
    public static JsonRpcPacket? Post_QuestStart(
        int difficulty, int stage_id, long[] unit_ids, QuestFriendData? support, int partyNo,
        Action<JsonRpc.QuestStartRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.QuestStart(difficulty, stage_id, unit_ids, support, partyNo, onSuccess, Report(onError)) : null;

    /// <summary>
    /// quest_code is a string here, but an int in Post_QuestContinue and
    /// Post_QuestSavestateActivate, so a screen that uses both has to convert it. cleared is an int
    /// as well, not a bool.
    /// </summary>
    public static JsonRpcPacket? Post_QuestFinish(
        int[] option, int cleared, string quest_code, long[] enemy_ids, QuestUnit[] units, BattleReport report,
        Action<JsonRpc.QuestFinishRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.QuestFinish(option, cleared, quest_code, enemy_ids, units, report, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_QuestOpen(
        int world_id, Action<JsonRpc.QuestOpenRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.QuestOpen(world_id, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_QuestCount(
        int[] world_types, Action<JsonRpc.QuestCountRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.QuestCount(world_types, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_QuestContinue(
        int quest_code, string save_hash, Action<JsonRpc.QuestContinueRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.QuestContinue(quest_code, save_hash, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Takes the same pair as Post_QuestContinue, but it is a request of its own with its own
    /// response type; neither method calls the other.
    /// </summary>
    public static JsonRpcPacket? Post_QuestSavestateActivate(
        int quest_code, string save_hash,
        Action<JsonRpc.QuestSavestate_activateRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.QuestSavestateActivate(quest_code, save_hash, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_QuestHistory(
        int[] world_types, Action<JsonRpc.QuestHistoryRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.QuestHistory(world_types, onSuccess, Report(onError)) : null;

    // Parties, arena, expeditions and missions

    public static JsonRpcPacket? Post_TeamInfo(Action<JsonRpc.TeamInfoRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.TeamInfo(onSuccess, Report(onError)) : null;

    /// <summary>
    /// All six parties go in one request, and none of them is optional. A screen that changed only
    /// one must pass the other five as they stand. The slots share one type, so the compiler will
    /// not notice a mixed order: the quest slots come first, the arena slot last.
    /// </summary>
    public static JsonRpcPacket? Post_TeamEntry(
        UserParty slot_quest1, UserParty slot_quest2, UserParty slot_quest3, UserParty slot_quest4, UserParty slot_quest5,
        UserParty slot_arena,
        Action<JsonRpc.TeamEntry_allRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline()
            ? Player.TeamEntry(slot_quest1, slot_quest2, slot_quest3, slot_quest4, slot_quest5, slot_arena, onSuccess, Report(onError))
            : null;

    public static JsonRpcPacket? Post_ArenaInfo(Action<JsonRpc.ArenaRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ArenaInfo(onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_ArenaStart(
        int arena_id, Action<JsonRpc.ArenaStartRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ArenaStart(arena_id, onSuccess, Report(onError)) : null;

    /// <summary>
    /// The parameters match those of Post_QuestFinish one for one. Only the callback's response
    /// type keeps the compiler from accepting one method in place of the other.
    /// </summary>
    public static JsonRpcPacket? Post_ArenaFinish(
        int[] option, int cleared, string quest_code, long[] enemy_ids, QuestUnit[] units, BattleReport report,
        Action<JsonRpc.ArenaFinishRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ArenaFinish(option, cleared, quest_code, enemy_ids, units, report, onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_ArenaReceiveReward(
        Action<JsonRpc.ArenaReceive_rewardRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ArenaReceiveReward(onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_ArenaRanking(
        Action<JsonRpc.ArenaRankingRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ArenaRanking(onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_ExpeditionStart(
        int mst_expedition_id, UserParty team_data,
        Action<JsonRpc.ExpeditionStartRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ExpeditionStart(mst_expedition_id, team_data, onSuccess, Report(onError)) : null;

    /// <summary>
    /// The request names no expedition and no party, in contrast to Post_ExpeditionStart, so a
    /// screen cannot choose here which one to finish.
    /// </summary>
    public static JsonRpcPacket? Post_ExpeditionFinish(
        Action<JsonRpc.ExpeditionFinishRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.ExpeditionFinish(onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_MissionList(
        Action<JsonRpc.MissionRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.Mission(onSuccess, Report(onError)) : null;

    public static JsonRpcPacket? Post_MissionEventPanel(
        Action<JsonRpc.MissionEventpanelRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.MissionEventPanel(onSuccess, Report(onError)) : null;

    /// <summary>
    /// Several missions can be claimed in one request. The outcome arrives as one answer or one
    /// error code, not one for each id.
    /// </summary>
    public static JsonRpcPacket? Post_MissionReceive(
        int[] target_mst_ids, Action<JsonRpc.MissionReceiveRes> onSuccess, MenuNetworkErrorCallBack? onError = null) =>
        CheckOnline() ? Player.MissionReceive(target_mst_ids, onSuccess, Report(onError)) : null;

    /// <summary>
    /// Builds a new handler for each request, which keeps the screen's callback and the title flag
    /// until an error arrives. Only Post_User passes the flag; for other requests it stays false,
    /// and the tutorial alone can turn it on later.
    /// </summary>
    static JsonRpc.OnErrorCode Report(MenuNetworkErrorCallBack? onError, bool isReturnToTitle = false) => errorCode =>
    {
        // Comes first so that the code is in the log even if looking up the text or opening the
        // dialog throws.
        LogError(errorCode);
        // Runs before the screen's callback, so the dialog has been opened by the time the screen
        // reacts.
        OpenErrorDialog(errorCode, isReturnToTitle);
        // A null callback is simply skipped. The callback also runs when the player is being sent
        // back to the title, so it must not count on the menu staying open.
        onError?.Invoke(errorCode);
    };

    /// <summary>
    /// Has the same shape as the handler that Report returns, which lets Post_FriendOffer pass it
    /// directly. On that path there is no dialog, and the screen's onError is not called.
    /// </summary>
    static void LogError(int errorCode) => Log.Error($"ErrorCode={errorCode}");

    /// <summary>
    /// The flag that comes in is only a lower bound: true stays true, while false becomes true
    /// during the tutorial. With Post_User and true outside the tutorial, the player is led to the
    /// title without the extra sentence in the message.
    /// </summary>
    static void OpenErrorDialog(int errorCode, bool isReturnToTitle)
    {
        // Unpacks the pair into locals, so the sentence added below changes the text of this one
        // dialog and not the stored message.
        var (title, message) = Explain(errorCode);
        if (Player.IsTutorial())
        {
            // The controller must exist whenever Player.IsTutorial() is true. The ! only quiets
            // the compiler and checks nothing at run time; an exception here would end the handler
            // before the dialog opens and before onError is called.
            HomeTutorialController.Instance!.StopUpdate();
            EventSystemController.Unlock(EventSystemController.ControlLevel.Default);
            // Adds a second line that tells the player the game returns to the title. It must go
            // together with the flag set below, or the text would announce something that does not
            // happen.
            message += "\nタイトルへ戻ります。";
            // Overrides the caller's choice: an error during the tutorial leads to the title
            // whichever request failed.
            isReturnToTitle = true;
        }
        ErrorDialog.Open(title, message, null);
        // Asked for only after the dialog has been opened, so the player still gets to see the
        // reason.
        if (isReturnToTitle) ErrorBackToTitleManager.Instance.LeaveOnceRead();
    }

    /// <summary>
    /// Tries MstMessage first, which supplies both title and text, then MstErrorWord, which
    /// supplies the text alone. For a code 1234 found in neither, the result is the fixed title and
    /// the text "エラーコード = 1234", so there is something to show even before the tables are loaded.
    /// </summary>
    static (string Title, string Message) Explain(int errorCode)
    {
        // The pattern fails both when the table has no instance and when the search gives null,
        // and either case moves on to the next source.
        if (MstMessage.instance?.Search(errorCode) is { } message) return (message.title, message.message);

        // A missing table, a missing entry and a null word all end at the text with the number. An
        // empty word is not null and would be shown as it is.
        return ("通信エラー", MstErrorWord.instance?.Search(errorCode)?.word ?? $"エラーコード = {errorCode}");
    }

    /// <summary>
    /// Replaces the stored chat and does not append to it. A null chat is assigned as well, so an
    /// answer without chat data clears what was there.
    /// </summary>
    static void KeepChat(ChatData? chat)
    {
        // Without a MenuGameData instance the chat is dropped quietly, and the screen's callback
        // still gets the full response.
        if (MenuGameData.Instance is { } menu) menu.ChatListData = chat;
    }
}
