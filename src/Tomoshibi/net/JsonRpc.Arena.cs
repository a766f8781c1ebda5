/*
 * Sends the arena's requests and describes their answers. Each call has a delegate for its caller,
 * an answer class, a packet class that ties the two together and a method that builds the packet
 * and passes it to Send. Where the request has parameters, the method also gives Send a function
 * that writes them into the body. The calls here set auth, so BodyOf decrypts their answers with
 * the session's key, and they need an open session.
 */
namespace Tomoshibi;

/// <summary>The arena: standing, matches, rewards and ranking.</summary>
public partial class JsonRpc
{
    public delegate void OnArena(ArenaRes response);

    public class ArenaRes : SessionResponse
    {
        public int arena_id;
        public int my_rank;
        public int my_last_rank;
        public int arena_point;
        public int count_battle;
        public int count_win;
        public int keep_win;
        public float average; // share of matches won, 0 to 1
        public int arena_last_point;
        public int arena_last_ranking;
        public string? arena_end_at; // all zeros between two periods
        public string? arena_next_start_at;
    }

    /// <summary>
    /// The lambda adapts the caller's delegate to the one MethodPacket takes. It also allows a null
    /// onSuccess, in which case the answer is dropped without a call.
    /// </summary>
    public class ArenaPacket(string url, bool auth, bool https, OnArena? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ArenaRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The path is joined to DomainName with no separator, so DomainName has to end in one. No body
    /// function is passed, as the request has no parameters.
    /// </summary>
    public JsonRpcPacket Arena(OnArena? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ArenaPacket(DomainName + "arena", true, false, onSuccess, onError), retry_type);

    public delegate void OnArenaStart(ArenaStartRes response);

    public class ArenaStartRes : SessionResponse
    {
        public TeamUnitSlot[]? units;
        public EnemyUserData? enemy_user;
        public TeamSupportUnitSlot[]? enemy_team;
        /// <summary>
        /// A number here, while ArenaFinish takes its quest_code as a string, so a caller that
        /// passes it on has to convert it.
        /// </summary>
        public int quest_code;
        public int battle_point;
        public string? last_arena_start_at;
    }

    public class ArenaStartPacket(string url, bool auth, bool https, OnArenaStart? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ArenaStartRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Takes an arena_id, which the answer to Arena also carries.
    /// </summary>
    public JsonRpcPacket ArenaStart(int arena_id, OnArenaStart? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ArenaStartPacket(DomainName + "arena/start", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("arena_id", arena_id));

    public delegate void OnArenaFinish(ArenaFinishRes response);

    public class ArenaFinishRes : SessionResponse
    {
        /// <summary>
        /// Replaces the points known so far; adding it to them would count the old ones twice.
        /// </summary>
        public int arena_point; // the new total
    }

    public class ArenaFinishPacket(string url, bool auth, bool https, OnArenaFinish? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ArenaFinishRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Reports the outcome of a match. The optional parts are treated in two ways: option,
    /// enemy_ids and units are left out of the body when null, while quest_code and battle_report
    /// are written whatever they hold.
    /// </summary>
    public JsonRpcPacket ArenaFinish(
        int[]? option, int cleared, string? quest_code, int[]? enemy_ids, QuestUnit?[]? units, BattleReport? battle_report,
        OnArenaFinish? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ArenaFinishPacket(DomainName + "arena/finish", true, false, onSuccess, onError), retry_type, body =>
        {
            // An empty array is still written; only null drops the key.
            if (option != null) body.WriteArray("option", option);
            body.WriteNumber("cleared", cleared);
            body.WriteString("quest_code", quest_code);
            if (enemy_ids != null) body.WriteArray("enemy_ids", enemy_ids);
            // The array's entries may themselves be null, and they are passed on as they are, so
            // WriteRecords sees the gaps.
            if (units != null) body.WriteRecords("units", units);
            body.WriteRecord("battle_report", battle_report);
        });

    public delegate void OnArenaReceive_reward(ArenaReceive_rewardRes response);

    /// <summary>
    /// Adds no fields to SessionResponse, so a caller learns nothing about the reward itself from
    /// this class.
    /// </summary>
    public class ArenaReceive_rewardRes : SessionResponse;

    public class ArenaReceive_rewardPacket(string url, bool auth, bool https, OnArenaReceive_reward? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ArenaReceive_rewardRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Names no reward and no arena in the request, so the choice is not the caller's.
    /// </summary>
    public JsonRpcPacket ArenaReceive_reward(
        OnArenaReceive_reward? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ArenaReceive_rewardPacket(DomainName + "arena/receive_reward", true, false, onSuccess, onError), retry_type);

    public delegate void OnArenaRanking(ArenaRankingRes response);

    public class ArenaRankingRes : SessionResponse
    {
        /// <summary>
        /// Nullable, so check it before use even after a success.
        /// </summary>
        public UserArenaRanking? arena_ranking_data;
    }

    public class ArenaRankingPacket(string url, bool auth, bool https, OnArenaRanking? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ArenaRankingRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Takes no page or range; the caller gets whatever part of the ranking the answer holds.
    /// </summary>
    public JsonRpcPacket ArenaRanking(OnArenaRanking? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ArenaRankingPacket(DomainName + "arena/ranking", true, false, onSuccess, onError), retry_type);
}
