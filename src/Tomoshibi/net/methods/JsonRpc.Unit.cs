/*
 * Turns operations on units into requests: each method hands Send a route, the callbacks, the
 * retry type and, if it has arguments, a callback that writes them under literal keys. Results
 * arrive through onSuccess, in the response class declared above the method, while the return
 * value is only the packet. The methods themselves change no unit held locally, so a caller
 * applies the reply. Fusion_unitCheck and Fusion_unitStart share their arguments;
 * Fusion_unitEvolution has none of its own.
 */
namespace Tomoshibi;

/// <summary>Units: enhancement, evolution, sphere board, locks and the units lent to other players.</summary>
public partial class JsonRpc
{
    public class UnitSet_favoriteRes : SessionResponse
    {
        /// <summary>
        /// The reply has its own flag, separate from the argument sent, so a handler can show this
        /// value and need not remember what it asked for.
        /// </summary>
        public bool is_favorite;
    }

    public JsonRpcPacket UnitSet_favorite(
        long unit_id, bool is_favorite,
        Action<UnitSet_favoriteRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("unit/set_favorite", onSuccess, onError, retry_type, body =>
        {
            // Keys are literals, so renaming a C# parameter leaves the request as it was. The key
            // for a unit also differs by route: unit_id here, user_unit_id in UnitFusion, base_id
            // in the fusion_unit calls and id in UnitLock. Don't unify them.
            body.WriteNumber("unit_id", unit_id);
            body.WriteBoolean("is_favorite", is_favorite);
        });

    public class UnitFusionRes : SessionResponse
    {
        public int success_type;
    }

    public JsonRpcPacket UnitFusion(
        long user_unit_id, int[]? mst_item_id_list,
        Action<UnitFusionRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("unit/fusion", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("user_unit_id", user_unit_id);
            // Only ids are sent, with no counts beside them.
            body.WriteList("mst_item_id_list", mst_item_id_list);
        });

    /// <summary>
    /// Describes a fusion through a unit, an amount and items. The unit and the item list may be
    /// null, so a handler tests each before use.
    /// </summary>
    public class Fusion_unitCheckRes : SessionResponse
    {
        public Unit? unit;
        public int use_zec;
        public UserItem[]? item_list;
    }

    public JsonRpcPacket Fusion_unitCheck(
        int type, long base_id,
        Action<Fusion_unitCheckRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("fusion_unit/check", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("type", type);
            body.WriteNumber("base_id", base_id);
        });

    public class Fusion_unitStartRes : SessionResponse
    {
        public GachaReward? reward_list;
    }

    public JsonRpcPacket Fusion_unitStart(
        int type, long base_id,
        Action<Fusion_unitStartRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("fusion_unit/start", onSuccess, onError, retry_type, body =>
        {
            // The same two values as in Fusion_unitCheck. Nothing from the reply to that check is
            // passed on, so the caller must keep type and base_id if it makes both calls.
            body.WriteNumber("type", type);
            body.WriteNumber("base_id", base_id);
        });

    public class Fusion_unitEvolutionRes : SessionResponse
    {
        public long[]? unit_ids;
    }

    /// <summary>
    /// The request names no unit; the ids appear only in the reply, as an array that may be null.
    /// </summary>
    public JsonRpcPacket Fusion_unitEvolution(
        Action<Fusion_unitEvolutionRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("fusion_unit/evolution", onSuccess, onError, retry_type);

    public class UnitSupport_listRes : SessionResponse
    {
        public TeamSupportUnitSlot[]? support_slots;
    }

    public JsonRpcPacket UnitSupport_list(
        long user_id, Action<UnitSupport_listRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("unit/support_list", onSuccess, onError, retry_type, body => body.WriteNumber("user_id", user_id));

    public class UnitSet_supportRes : SessionResponse
    {
        public TeamSupportUnitSlot[]? support_slots;
    }

    /// <summary>
    /// Both the array and its elements may be null, and the array goes to WriteList as given. A
    /// caller can thus leave a gap: in [a, null, b] the last slot is still at index 2. The reply
    /// declares its elements as not null.
    /// </summary>
    public JsonRpcPacket UnitSet_support(
        TeamSupportUnitSlot?[]? support_slots,
        Action<UnitSet_supportRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("unit/set_support", onSuccess, onError, retry_type,
            body => body.WriteList("support_slots", support_slots));

    public class UnitSearch_supportRes : SessionResponse
    {
        public SupportCandidate[]? support_candidate_list;
    }

    public JsonRpcPacket UnitSearch_support(
        int battle_type, int stage_mst_id,
        Action<UnitSearch_supportRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("unit/search_support", onSuccess, onError, retry_type, body =>
        {
            // Both arguments are ints, so swapping them in a call still compiles; the keys follow
            // the parameter order.
            body.WriteNumber("battle_type", battle_type);
            body.WriteNumber("stage_mst_id", stage_mst_id);
        });

    public class UnitOpen_sphereboardRes : SessionResponse
    {
        /// <summary>
        /// Panel and rank rewards come as two separate lists, either of which may be null, so a
        /// handler that shows all gains has to read both.
        /// </summary>
        public RewardData[]? rewards_panel;
        public RewardData[]? rewards_rank;
    }

    public JsonRpcPacket UnitOpen_sphereboard(
        long unit_id, int sphereboard_id, int sphereboard_index,
        Action<UnitOpen_sphereboardRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("unit/open_sphereboard", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("unit_id", unit_id);
            // The board and the place on it are separate ints next to each other; named arguments
            // keep a call from mixing them up.
            body.WriteNumber("sphereboard_id", sphereboard_id);
            body.WriteNumber("sphereboard_index", sphereboard_index);
        });

    public class UnitLockRes : SessionResponse
    {
        public bool is_protect;
    }

    public JsonRpcPacket UnitLock(
        long id, bool is_protect, Action<UnitLockRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("unit/lock", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("id", id);
            body.WriteBoolean("is_protect", is_protect);
        });

    public class UnitSummon_soulpieceRes : SessionResponse;

    /// <summary>
    /// The reply declares no field for the unit summoned, so a handler can't read it from
    /// UnitSummon_soulpieceRes itself.
    /// </summary>
    public JsonRpcPacket UnitSummon_soulpiece(
        int soulpiece_id,
        Action<UnitSummon_soulpieceRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("unit/summon_soulpiece", onSuccess, onError, retry_type, body => body.WriteNumber("soulpiece_id", soulpiece_id));
}
