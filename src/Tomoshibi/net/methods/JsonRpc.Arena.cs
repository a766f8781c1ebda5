/*
 * Turns the arena calls of the game server into methods of the shared client. Each one gives Send
 * a path, the callbacks, the retry type and, if the call has parameters, a lambda that writes
 * them; the answer reaches onSuccess as the matching Res class. Field names and written keys are
 * wire names, so renaming one breaks the match with the server. Nothing is stored here: callers
 * carry values from one call to the next.
 */
namespace Tomoshibi;

/// <summary>The arena: standing, matches, rewards and ranking.</summary>
public partial class JsonRpc
{
    public class ArenaRes : SessionResponse
    {
        public int arena_id;
        public int my_rank;
        public int my_last_rank;
        public int arena_point;
        public int count_battle;
        public int count_win;
        public int keep_win;
        /// <summary>
        /// Three wins in four matches arrive as 0.75, so a percentage needs a factor of 100.
        /// </summary>
        public float average; // share of matches won, 0 to 1
        public int arena_last_point;
        public int arena_last_ranking;
        /// <summary>
        /// Kept as text because all zeros is no valid date: check for it before parsing.
        /// </summary>
        public string? arena_end_at; // all zeros between two periods
        public string? arena_next_start_at;
    }

    public JsonRpcPacket Arena(Action<ArenaRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("arena", onSuccess, onError, retry_type);

    public class ArenaStartRes : SessionResponse
    {
        public TeamUnitSlot[]? units;
        public EnemyUserData? enemy_user;
        public TeamSupportUnitSlot[]? enemy_team;
        public int quest_code;
        public int battle_point;
        public string? last_arena_start_at;
    }

    public JsonRpcPacket ArenaStart(
        int arena_id, Action<ArenaStartRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("arena/start", onSuccess, onError, retry_type, body => body.WriteNumber("arena_id", arena_id));

    public class ArenaFinishRes : SessionResponse
    {
        /// <summary>
        /// Replaces the earlier ArenaRes.arena_point instead of being added to it: 120 before and
        /// 150 here means a gain of 30.
        /// </summary>
        public int arena_point; // the new total
    }

    /// <summary>
    /// quest_code is text here but an int in ArenaStartRes, so it needs converting in between.
    /// Entries of units may be null.
    /// </summary>
    public JsonRpcPacket ArenaFinish(
        int[]? option, int cleared, string? quest_code, long[]? enemy_ids, QuestUnit?[]? units, BattleReport? battle_report,
        Action<ArenaFinishRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("arena/finish", onSuccess, onError, retry_type, body =>
        {
            body.WriteList("option", option);
            body.WriteNumber("cleared", cleared);
            body.WriteString("quest_code", quest_code);
            body.WriteList("enemy_ids", enemy_ids);
            body.WriteList("units", units);
            body.WriteRecord("battle_report", battle_report);
        });

    /// <summary>
    /// Adds no fields, but gives the callback its own type; res, errmsg, playercommon and
    /// last_activity are inherited.
    /// </summary>
    public class ArenaReceive_rewardRes : SessionResponse;

    public JsonRpcPacket ArenaReceive_reward(
        Action<ArenaReceive_rewardRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("arena/receive_reward", onSuccess, onError, retry_type);

    public class ArenaRankingRes : SessionResponse
    {
        public UserArenaRanking? arena_ranking_data;
    }

    public JsonRpcPacket ArenaRanking(
        Action<ArenaRankingRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("arena/ranking", onSuccess, onError, retry_type);
}
