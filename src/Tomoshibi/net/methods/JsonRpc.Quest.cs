/*
 * Sends the requests for the quest map and for playing a quest through the shared Send. A run
 * begins with QuestStart, whose answer holds the quest_code that QuestContinue,
 * QuestSavestate_activate and QuestFinish take. Nothing here stores that code, so the caller must
 * keep it for the length of the run. The remaining requests ask by world or world type and need no
 * code.
 */
namespace Tomoshibi;

/// <summary>The quest map, and one quest run from its start to its report.</summary>
public partial class JsonRpc
{
    public class QuestRes : SessionResponse
    {
        public UserSection[]? sections;
    }

    /// <summary>
    /// Asks by one type and one id together, whereas QuestListbytype takes an array of types and no
    /// id.
    /// </summary>
    public JsonRpcPacket Quest(
        int world_type, int world_id,
        Action<QuestRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("quest", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("world_type", world_type);
            body.WriteNumber("world_id", world_id);
        });

    public class QuestListbytypeRes : SessionResponse
    {
        public QuestWorld[]? worlds;
    }

    /// <summary>
    /// The request name has capitals inside, listByType, which the C# name doesn't show; when
    /// searching logs or matching URLs, go by the string.
    /// </summary>
    public JsonRpcPacket QuestListbytype(
        int[]? world_types,
        Action<QuestListbytypeRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("quest/listByType", onSuccess, onError, retry_type,
            body => body.WriteList("world_types", world_types));

    public class QuestCountRes : SessionResponse
    {
        public int open_world;
    }

    public JsonRpcPacket QuestCount(
        int[]? world_types, Action<QuestCountRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("quest/count", onSuccess, onError, retry_type,
            body => body.WriteList("world_types", world_types));

    public class QuestOpenRes : SessionResponse
    {
        /// <summary>
        /// Both times are plain strings, so they must be parsed before they can be compared with a
        /// clock.
        /// </summary>
        public string? opened_at;
        public string? close_at;
    }

    public JsonRpcPacket QuestOpen(
        int world_id, Action<QuestOpenRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("quest/open", onSuccess, onError, retry_type, body => body.WriteNumber("world_id", world_id));

    public class QuestStartRes : SessionResponse
    {
        public UserParty? party;
        public SupportCandidate? support;
        /// <summary>
        /// An int here and in QuestContinue and QuestSavestate_activate, but a string in
        /// QuestFinish: a code of 1234 goes to the first two as it is and must be turned into
        /// "1234" for the last.
        /// </summary>
        public int quest_code;
    }

    /// <summary>
    /// Both unit_ids and party_number go out, and nothing here checks that they agree, so the
    /// caller must take them from the same party.
    /// </summary>
    public JsonRpcPacket QuestStart(
        int difficulty, int stage_id, long[]? unit_ids, QuestFriendData? support_data, int party_number,
        Action<QuestStartRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("quest/start", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("difficulty", difficulty);
            body.WriteNumber("stage_id", stage_id);
            body.WriteList("unit_ids", unit_ids);
            body.WriteRecord("support_data", support_data);
            body.WriteNumber("party_number", party_number);
        });

    public class QuestFinishRes : SessionResponse
    {
        public UserUnittoDefaultData[]? units;
        public RewardData[]? rewards;
        public RewardData[]? first_rewards;
        public RewardData[]? dayfirst_rewards;
        public FriendshipRewardData[]? friendship_rewards;
        /// <summary>
        /// This and chapter_reward are single objects, unlike the reward arrays above, so test them
        /// for null, not for a length.
        /// </summary>
        public RewardData? lap_reward;
        public RewardData? chapter_reward;
        public int exp;
        public int gold;
    }

    /// <summary>
    /// The result of the run is an int, cleared, written as a number; a caller that holds a bool
    /// must convert it. The arrays and records may be null by their types and are handed on without
    /// a check.
    /// </summary>
    public JsonRpcPacket QuestFinish(
        int[]? option, int cleared, string? quest_code, long[]? enemy_ids, QuestUnit?[]? units, BattleReport? battle_report,
        TutorialState? tutorial,
        Action<QuestFinishRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("quest/finish", onSuccess, onError, retry_type, body =>
        {
            body.WriteList("option", option);
            body.WriteNumber("cleared", cleared);
            body.WriteString("quest_code", quest_code);
            body.WriteList("enemy_ids", enemy_ids);
            body.WriteList("units", units);
            body.WriteRecord("battle_report", battle_report);
            body.WriteRecord("tutorial", tutorial);
        });

    public class QuestWorld_listRes : SessionResponse
    {
        public MstWorldToDefaultData[]? world_list;
    }

    public JsonRpcPacket QuestWorld_list(
        int world_type, Action<QuestWorld_listRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("quest/world_list", onSuccess, onError, retry_type, body => body.WriteNumber("world_type", world_type));

    public class QuestContinueRes : SessionResponse;

    /// <summary>
    /// QuestStartRes declares a quest_code but no save_hash, so the hash has to reach the caller by
    /// another way.
    /// </summary>
    public JsonRpcPacket QuestContinue(
        int quest_code, string? save_hash,
        Action<QuestContinueRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("quest/continue", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("quest_code", quest_code);
            body.WriteString("save_hash", save_hash);
        });

    public class QuestSavestate_activateRes : SessionResponse;

    /// <summary>
    /// Takes the same arguments as QuestContinue and differs only in request name and answer type,
    /// so calling the wrong one of the two still compiles when the callback is a lambda or null.
    /// </summary>
    public JsonRpcPacket QuestSavestate_activate(
        int quest_code, string? save_hash,
        Action<QuestSavestate_activateRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("quest/savestate_activate", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("quest_code", quest_code);
            body.WriteString("save_hash", save_hash);
        });

    public class QuestHistoryRes : SessionResponse
    {
        public int[]? mst_stage_ids;
    }

    /// <summary>
    /// Answers with bare stage ids, of the same int type that QuestStart takes as stage_id; the
    /// answer type declares nothing about difficulty.
    /// </summary>
    public JsonRpcPacket QuestHistory(
        int[]? world_types, Action<QuestHistoryRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("quest/history", onSuccess, onError, retry_type,
            body => body.WriteList("world_types", world_types));
}
