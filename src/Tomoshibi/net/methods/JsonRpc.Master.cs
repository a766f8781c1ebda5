/*
 * Fetches the master data in one of two ways, both without arguments. MasterStartup answers with
 * an address and a key; the file itself then takes a second request, for which DownloadSignleFile
 * hands the finished WebRequest to its callback. MasterDownload instead answers with the rows
 * themselves, one array per table. Since master/startup is among the secret methods, the log
 * leaves out its body and the text of its answer.
 */
namespace Tomoshibi;

/// <summary>Where the game's rules come from: as an archive to download, or all tables in one answer.</summary>
public partial class JsonRpc
{
    public class MasterStartupRes : SessionResponse
    {
        public string? data_dl_url;
        /// <summary>
        /// Text, not bytes: Convert.FromBase64String turns it into the key's bytes, and throws on
        /// null and on malformed text.
        /// </summary>
        public string? data_dl_key; // Base64
    }

    /// <summary>
    /// SecretMethods matches this name against the end of the URL, so a change to the string here
    /// needs the same change there; otherwise the answer with its key could be written to the log
    /// while outputJson is on.
    /// </summary>
    public JsonRpcPacket MasterStartup(
        Action<MasterStartupRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("master/startup", onSuccess, onError, retry_type);

    /// <summary>
    /// With outputJson on and auth set on the packet, a JSON answer is cut to 12288 characters in
    /// the log, while a debug build hands the whole of it to KeepAnswer.
    /// </summary>
    public JsonRpcPacket MasterDownload(
        Action<MasterDownloadRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("master/download", onSuccess, onError, retry_type);

    /// <summary>The rows of every master table; null where the server sent none.</summary>
    public class MasterDownloadRes : SessionResponse
    {
        /// <summary>
        /// The row type is the Param nested in the table's own class, so a new table needs such a
        /// class and one field here. Test a field for null before reading its Length; null and an
        /// empty array are different answers.
        /// </summary>
        public MstUnit.Param[]? mst_units;
        public MstAvatar.Param[]? mst_avatars;
        public MstWeapon.Param[]? mst_weapons;
        public MstDefaultAvatar.Param[]? mst_default_avatars;
        public MstJob.Param[]? mst_jobs;
        public MstMap.Param[]? mst_maps;
        public MstMapEnemy.Param[]? mst_map_enemies;
        public MstStage.Param[]? mst_stages;
        public MstAttack.Param[]? mst_attacks;
        public MstUnitAttack.Param[]? mst_unit_attacks;
        public MstArenaRankList.Param[]? mst_arena_rank_lists;
        public MstArenaRankReward.Param[]? mst_arena_rank_rewards;
        public MstBuff.Param[]? mst_buffs;
        public MstUnitAttackSet.Param[]? mst_unit_attack_sets;
        public MstUnitLevelExp.Param[]? mst_unit_level_exps;
        public MstUserLevelExp.Param[]? mst_user_level_exps;
        public MstItem.Param[]? mst_items;
        public MstItemshopItem.Param[]? mst_itemshop_items;
        public MstItemshopList.Param[]? mst_itemshop_lists;
        public MstUnitLevel.Param[]? mst_unit_levels;
        public MstErrorWord.Param[]? mst_error_words;
        public MstSell.Param[]? mst_sells;
        public MstTargetRule.Param[]? mst_target_rules;
        public MstUnitText.Param[]? mst_unit_texts;
        public MstConstant.Param[]? mst_constants;
        public MstAntibody.Param[]? mst_antibodies;
        public MstFormation.Param[]? mst_formations;
        public MstStamp.Param[]? mst_stamps;
        public MstEquipmentLevel.Param[]? mst_equipment_levels;
        public MstEquipmentSpecialExp.Param[]? mst_equipment_special_exps;
        public MstEquipmentLevelExp.Param[]? mst_equipment_level_exps;
        public MstUnitEvolution.Param[]? mst_unit_evolutions;
        public MstDialogSetting.Param[]? mst_dialog_settings;
        public MstSphereBoard.Param[]? mst_sphere_boards;
        public MstSphereBoardPanel.Param[]? mst_sphere_board_panels;
        public MstSphereReward.Param[]? mst_sphere_rewards;
        public MstJobText.Param[]? mst_job_texts;
        public MstUnitFriendshipLevelExp.Param[]? mst_unit_friendship_level_exps;
        public MstMessage.Param[]? mst_messages;
        public MstSection.Param[]? mst_sections;
        public MstWorld.Param[]? mst_worlds;
        public MstExpedition.Param[]? mst_expeditions;
        public MstEquipment.Param[]? mst_equipments;
        public MstTag.Param[]? mst_tags;
        public MstAttackTagGroup.Param[]? mst_attack_tag_groups;
        public MstUnitTagGroup.Param[]? mst_unit_tag_groups;
        /// <summary>
        /// The class name is already plural, so nothing is added for the field. Field names can't
        /// be derived from class names by adding an s, as mst_map_enemies for MstMapEnemy also
        /// shows.
        /// </summary>
        public MstEquipmentLimits.Param[]? mst_equipment_limits;
        public MstSupportchar.Param[]? mst_supportchars;
        public MstSupportcharLevelExp.Param[]? mst_supportchar_level_exps;
        public MstSupportcharSkill.Param[]? mst_supportchar_skills;
        /// <summary>
        /// Singular, although mst_itemshop_lists is plural; code that looks fields up by name must
        /// use this spelling.
        /// </summary>
        public MstUnitVoiceList.Param[]? mst_unit_voice_list;
        public MstUnitVoiceText.Param[]? mst_unit_voice_texts;
        public MstSoulpieceSummon.Param[]? mst_soulpiece_summons;
        public MstMission.Param[]? mst_missions;
        public MstUserIcon.Param[]? mst_user_icons;
        public MstPassiveSkill.Param[]? mst_passive_skills;
        public MstStageLimit.Param[]? mst_stage_limits;
        public MstBattleTutorial.Param[]? mst_battle_tutorials;
        public MstHomeTutorial.Param[]? mst_home_tutorials;
        public MstUrl.Param[]? mst_urls;
        public MstMissionNote.Param[]? mst_mission_notes;
        /// <summary>
        /// Five login tables start here, and the special bonuses are spread over the last three of
        /// them.
        /// </summary>
        public MstLoginBonus.Param[]? mst_login_bonuses;
        public MstLoginBeginnerBonus.Param[]? mst_login_beginner_bonuses;
        public MstLoginSpecialBonus.Param[]? mst_login_special_bonuses;
        public MstLoginSpecialBonusList.Param[]? mst_login_special_bonus_lists;
        public MstLoginSpecialBonusReward.Param[]? mst_login_special_bonus_rewards;
        public MstUnlock.Param[]? mst_unlocks;
        public MstWorldInterval.Param[]? mst_world_intervals;
        public MstBattleStageChat.Param[]? mst_battle_stage_chats;
        public MstBattleChatAction.Param[]? mst_battle_chat_actions;
        public MstProduct.Param[]? mst_products;
        public MstLocalnotification.Param[]? mst_localnotifications;
        public MstEvent.Param[]? mst_events;
        public MstEventPanel.Param[]? mst_event_panels;
    }
}
