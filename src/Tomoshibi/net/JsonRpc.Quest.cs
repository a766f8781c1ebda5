/*
 * Reads the quest map and carries a quest run through start, continue and finish. QuestStart
 * returns a quest_code, which the caller keeps and passes to the later calls of that run, since
 * nothing is stored here. The other calls list worlds, sections and past stages, count worlds or
 * open one. Call methods write their arguments through a lambda given to Send, and the packet
 * forwards the typed response to onSuccess.
 */
namespace Tomoshibi;

/// <summary>The quest map, and one quest run from its start to its report.</summary>
public partial class JsonRpc
{
    public delegate void OnQuest(QuestRes response);

    public class QuestRes : SessionResponse
    {
        public UserSection[]? sections;
    }

    public class QuestPacket(string url, bool auth, bool https, OnQuest? onSuccess, OnErrorCallback? onError)
        : MethodPacket<QuestRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Names one world by two numbers, its type and its id, and gets the sections back.
    /// QuestWorld_list needs the type alone and returns worlds instead.
    /// </summary>
    public JsonRpcPacket Quest(
        int world_type, int world_id, OnQuest? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new QuestPacket(DomainName + "quest", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("world_type", world_type);
            body.WriteNumber("world_id", world_id);
        });

    public delegate void OnQuestListbytype(QuestListbytypeRes response);

    public class QuestListbytypeRes : SessionResponse
    {
        public QuestWorld[]? worlds;
    }

    public class QuestListbytypePacket(string url, bool auth, bool https, OnQuestListbytype? onSuccess, OnErrorCallback? onError)
        : MethodPacket<QuestListbytypeRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Takes several world types in one request, where QuestWorld_list takes a single one. The
    /// element types of the answers differ too, QuestWorld here and MstWorldToDefaultData there.
    /// </summary>
    public JsonRpcPacket QuestListbytype(
        int[]? world_types, OnQuestListbytype? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new QuestListbytypePacket(DomainName + "quest/listByType", true, false, onSuccess, onError), retry_type, body =>
        {
            // Null leaves the key out, so the body gets no filter from here; an empty array is
            // still written. QuestCount and QuestHistory treat world_types in the same way.
            if (world_types != null) body.WriteArray("world_types", world_types);
        });

    public delegate void OnQuestCount(QuestCountRes response);

    public class QuestCountRes : SessionResponse
    {
        /// <summary>
        /// A single number for the whole request: with world_types 1 and 3 the answer has one
        /// open_world, not one for each type.
        /// </summary>
        public int open_world;
    }

    public class QuestCountPacket(string url, bool auth, bool https, OnQuestCount? onSuccess, OnErrorCallback? onError)
        : MethodPacket<QuestCountRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket QuestCount(
        int[]? world_types, OnQuestCount? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new QuestCountPacket(DomainName + "quest/count", true, false, onSuccess, onError), retry_type, body =>
        {
            if (world_types != null) body.WriteArray("world_types", world_types);
        });

    public delegate void OnQuestOpen(QuestOpenRes response);

    public class QuestOpenRes : SessionResponse
    {
        /// <summary>
        /// Both times arrive as text and are not parsed here, so a caller that compares them with a
        /// clock must convert them first and allow for null.
        /// </summary>
        public string? opened_at;
        public string? close_at;
    }

    public class QuestOpenPacket(string url, bool auth, bool https, OnQuestOpen? onSuccess, OnErrorCallback? onError)
        : MethodPacket<QuestOpenRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Takes the world id without a world type, unlike Quest.
    /// </summary>
    public JsonRpcPacket QuestOpen(int world_id, OnQuestOpen? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new QuestOpenPacket(DomainName + "quest/open", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("world_id", world_id));

    public delegate void OnQuestStart(QuestStartRes response);

    public class QuestStartRes : SessionResponse
    {
        public UserParty? party;
        public SupportCandidate? support;
        /// <summary>
        /// Identifies the run in the later calls. QuestContinue and QuestSavestate_activate take it
        /// as an int, but QuestFinish takes a string, so the caller converts it there, for example
        /// 1234 to "1234".
        /// </summary>
        public int quest_code;
    }

    public class QuestStartPacket(string url, bool auth, bool https, OnQuestStart? onSuccess, OnErrorCallback? onError)
        : MethodPacket<QuestStartRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The first call of a run. The response brings the party and the support as well as the
    /// quest_code, so a caller has to wait for it before it can send any of the calls that need the
    /// code.
    /// </summary>
    public JsonRpcPacket QuestStart(
        int difficulty, int stage_id, long[]? unit_ids, QuestFriendData? support_data, int party_number,
        OnQuestStart? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new QuestStartPacket(DomainName + "quest/start", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("difficulty", difficulty);
            body.WriteNumber("stage_id", stage_id);
            // Left out when null. The support data on the next line has no such test and is passed
            // to WriteRecord as it is.
            if (unit_ids != null) body.WriteArray("unit_ids", unit_ids);
            body.WriteRecord("support_data", support_data);
            body.WriteNumber("party_number", party_number);
        });

    public delegate void OnQuestFinish(QuestFinishRes response);

    /// <summary>
    /// Rewards come in several separate places: four arrays and two single records, besides exp and
    /// gold. A result screen has to read them one by one, and the arrays and records may be null.
    /// </summary>
    public class QuestFinishRes : SessionResponse
    {
        public UserUnittoDefaultData[]? units;
        public RewardData[]? rewards;
        public RewardData[]? first_rewards;
        public RewardData[]? dayfirst_rewards;
        public FriendshipRewardData[]? friendship_rewards;
        public RewardData? lap_reward;
        public RewardData? chapter_reward;
        public int exp;
        public int gold;
    }

    public class QuestFinishPacket(string url, bool auth, bool https, OnQuestFinish? onSuccess, OnErrorCallback? onError)
        : MethodPacket<QuestFinishRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Reports the end of a run with the quest_code from QuestStart. The outcome is the number
    /// cleared, so this call serves for more than one outcome.
    /// </summary>
    public JsonRpcPacket QuestFinish(
        int[]? option, int cleared, string? quest_code, int[]? enemy_ids, QuestUnit?[]? units, BattleReport? battle_report, TutorialState? tutorial,
        OnQuestFinish? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new QuestFinishPacket(DomainName + "quest/finish", true, false, onSuccess, onError), retry_type, body =>
        {
            // Of the arguments, option, enemy_ids and units are left out when null. The scalar
            // values, quest_code, battle_report and tutorial are written without a test, so a null
            // there reaches the writer.
            if (option != null) body.WriteArray("option", option);
            body.WriteNumber("cleared", cleared);
            body.WriteString("quest_code", quest_code);
            if (enemy_ids != null) body.WriteArray("enemy_ids", enemy_ids);
            // The array may contain null entries, as its type says; they are handed to
            // WriteRecords in their places and not filtered out, so positions are kept up to that
            // point.
            if (units != null) body.WriteRecords("units", units);
            body.WriteRecord("battle_report", battle_report);
            body.WriteRecord("tutorial", tutorial);
        });

    public delegate void OnQuestWorld_list(QuestWorld_listRes response);

    public class QuestWorld_listRes : SessionResponse
    {
        public MstWorldToDefaultData[]? world_list;
    }

    public class QuestWorld_listPacket(string url, bool auth, bool https, OnQuestWorld_list? onSuccess, OnErrorCallback? onError)
        : MethodPacket<QuestWorld_listRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The response field is world_list, not worlds as in QuestListbytype, so the two handlers are
    /// not interchangeable.
    /// </summary>
    public JsonRpcPacket QuestWorld_list(
        int world_type, OnQuestWorld_list? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new QuestWorld_listPacket(DomainName + "quest/world_list", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("world_type", world_type));

    public delegate void OnQuestContinue(QuestContinueRes response);

    public class QuestContinueRes : SessionResponse;

    public class QuestContinuePacket(string url, bool auth, bool https, OnQuestContinue? onSuccess, OnErrorCallback? onError)
        : MethodPacket<QuestContinueRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Sends the code of the run with a save_hash that the caller supplies; no response class in
    /// this group returns a field of that name. The answer has no fields of its own.
    /// </summary>
    public JsonRpcPacket QuestContinue(
        int quest_code, string? save_hash, OnQuestContinue? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new QuestContinuePacket(DomainName + "quest/continue", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("quest_code", quest_code);
            body.WriteString("save_hash", save_hash);
        });

    public delegate void OnQuestSavestate_activate(QuestSavestate_activateRes response);

    public class QuestSavestate_activateRes : SessionResponse;

    public class QuestSavestate_activatePacket(string url, bool auth, bool https, OnQuestSavestate_activate? onSuccess, OnErrorCallback? onError)
        : MethodPacket<QuestSavestate_activateRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Writes the same two keys as QuestContinue and differs in its path and types. A change to the
    /// keys of one does not reach the other, because the lambdas are separate.
    /// </summary>
    public JsonRpcPacket QuestSavestate_activate(
        int quest_code, string? save_hash,
        OnQuestSavestate_activate? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new QuestSavestate_activatePacket(DomainName + "quest/savestate_activate", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("quest_code", quest_code);
            body.WriteString("save_hash", save_hash);
        });

    public delegate void OnQuestHistory(QuestHistoryRes response);

    public class QuestHistoryRes : SessionResponse
    {
        /// <summary>
        /// Plain stage ids without further data; a caller has to look up the stages itself.
        /// </summary>
        public int[]? mst_stage_ids;
    }

    public class QuestHistoryPacket(string url, bool auth, bool https, OnQuestHistory? onSuccess, OnErrorCallback? onError)
        : MethodPacket<QuestHistoryRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket QuestHistory(
        int[]? world_types, OnQuestHistory? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new QuestHistoryPacket(DomainName + "quest/history", true, false, onSuccess, onError), retry_type, body =>
        {
            // As in QuestCount, null writes no key at all, which leaves the request without
            // arguments from here.
            if (world_types != null) body.WriteArray("world_types", world_types);
        });
}
