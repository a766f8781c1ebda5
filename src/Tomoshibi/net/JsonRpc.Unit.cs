/*
 * Builds the requests that enhance, evolve, lock and summon units, open their sphere boards and
 * manage the units lent to others. Each method wraps its callbacks in a packet of its own type and
 * passes it to Send, with a lambda for the body where there are parameters. The key strings in
 * those lambdas form the request, so renaming a C# parameter changes nothing for the server, while
 * changing a string does. No unit data is stored or updated here; callers apply what the response
 * brings.
 */
namespace Tomoshibi;

/// <summary>Units: enhancement, evolution, sphere board, locks and the units lent to other players.</summary>
public partial class JsonRpc
{
    public delegate void OnUnitSet_favorite(UnitSet_favoriteRes response);

    public class UnitSet_favoriteRes : SessionResponse
    {
        /// <summary>
        /// Set by the answer, not copied from the request; it stays false when the answer leaves it
        /// out.
        /// </summary>
        public bool is_favorite;
    }

    public class UnitSet_favoritePacket(string url, bool auth, bool https, OnUnitSet_favorite? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UnitSet_favoriteRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Sends the wanted state instead of a toggle. The queue may send a packet again after a failed
    /// connection, and asking for true twice still means true, where a toggle would flip back.
    /// </summary>
    public JsonRpcPacket UnitSet_favorite(
        long unit_id, bool is_favorite, OnUnitSet_favorite? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UnitSet_favoritePacket(DomainName + "unit/set_favorite", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("unit_id", unit_id);
            body.WriteBoolean("is_favorite", is_favorite);
        });

    public delegate void OnUnitFusion(UnitFusionRes response);

    public class UnitFusionRes : SessionResponse
    {
        /// <summary>
        /// Zero until the answer sets it, so a zero cannot be told from a value left out.
        /// </summary>
        public int success_type;
    }

    public class UnitFusionPacket(string url, bool auth, bool https, OnUnitFusion? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UnitFusionRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The unit is named by a long, the items by int ids. The item list is not sorted or freed of
    /// duplicates here: [5, 5, 8] is handed on with both fives.
    /// </summary>
    public JsonRpcPacket UnitFusion(
        long user_unit_id, int[]? mst_item_id_list,
        OnUnitFusion? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UnitFusionPacket(DomainName + "unit/fusion", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("user_unit_id", user_unit_id);
            // Only null omits the key; an empty list is still passed to the writer.
            if (mst_item_id_list != null) body.WriteArray("mst_item_id_list", mst_item_id_list);
        });

    /// <summary>
    /// Mind the word order: UnitFusion goes to unit/fusion, while this request and the two after it
    /// go to fusion_unit/ paths.
    /// </summary>
    public delegate void OnFusion_unitCheck(Fusion_unitCheckRes response);

    public class Fusion_unitCheckRes : SessionResponse
    {
        public Unit? unit;
        public int use_zec;
        public UserItem[]? item_list;
    }

    public class Fusion_unitCheckPacket(string url, bool auth, bool https, OnFusion_unitCheck? onSuccess, OnErrorCallback? onError)
        : MethodPacket<Fusion_unitCheckRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Takes the same arguments as Fusion_unitStart but has its own path and answer. An int
    /// converts to long by itself, so swapping type and base_id compiles whenever both are held as
    /// int.
    /// </summary>
    public JsonRpcPacket Fusion_unitCheck(
        int type, long base_id, OnFusion_unitCheck? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new Fusion_unitCheckPacket(DomainName + "fusion_unit/check", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("type", type);
            body.WriteNumber("base_id", base_id);
        });

    public delegate void OnFusion_unitStart(Fusion_unitStartRes response);

    public class Fusion_unitStartRes : SessionResponse
    {
        public GachaReward? reward_list;
    }

    public class Fusion_unitStartPacket(string url, bool auth, bool https, OnFusion_unitStart? onSuccess, OnErrorCallback? onError)
        : MethodPacket<Fusion_unitStartRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Nothing carries over from Fusion_unitCheck: both values are sent again, so the caller must
    /// repeat the same pair to start what it has checked.
    /// </summary>
    public JsonRpcPacket Fusion_unitStart(
        int type, long base_id, OnFusion_unitStart? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new Fusion_unitStartPacket(DomainName + "fusion_unit/start", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("type", type);
            body.WriteNumber("base_id", base_id);
        });

    public delegate void OnFusion_unitEvolution(Fusion_unitEvolutionRes response);

    public class Fusion_unitEvolutionRes : SessionResponse
    {
        /// <summary>
        /// Ids only, without unit data, and null unless the answer fills it.
        /// </summary>
        public long[]? unit_ids;
    }

    public class Fusion_unitEvolutionPacket(string url, bool auth, bool https, OnFusion_unitEvolution? onSuccess, OnErrorCallback? onError)
        : MethodPacket<Fusion_unitEvolutionRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Unlike the check and the start, it writes neither type nor base_id, so the caller cannot
    /// name a unit.
    /// </summary>
    public JsonRpcPacket Fusion_unitEvolution(
        OnFusion_unitEvolution? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new Fusion_unitEvolutionPacket(DomainName + "fusion_unit/evolution", true, false, onSuccess, onError), retry_type);

    public delegate void OnUnitSupport_list(UnitSupport_listRes response);

    public class UnitSupport_listRes : SessionResponse
    {
        public TeamSupportUnitSlot[]? support_slots;
    }

    public class UnitSupport_listPacket(string url, bool auth, bool https, OnUnitSupport_list? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UnitSupport_listRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The user is always named by the caller; there is no fallback to the player who is logged in.
    /// </summary>
    public JsonRpcPacket UnitSupport_list(
        long user_id, OnUnitSupport_list? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UnitSupport_listPacket(DomainName + "unit/support_list", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("user_id", user_id));

    public delegate void OnUnitSet_support(UnitSet_supportRes response);

    /// <summary>
    /// Has the same field as UnitSupport_listRes but is a type of its own, so a field added to one
    /// does not appear in the other.
    /// </summary>
    public class UnitSet_supportRes : SessionResponse
    {
        public TeamSupportUnitSlot[]? support_slots;
    }

    public class UnitSet_supportPacket(string url, bool auth, bool https, OnUnitSet_support? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UnitSet_supportRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The request allows null entries in the array, whereas the response type declares none. A
    /// caller that sends back a received list can pass it directly.
    /// </summary>
    public JsonRpcPacket UnitSet_support(
        TeamSupportUnitSlot?[]? support_slots,
        OnUnitSet_support? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UnitSet_supportPacket(DomainName + "unit/set_support", true, false, onSuccess, onError), retry_type, body =>
        {
            // A null array leaves the key out. An empty array, or one with null entries, does
            // reach WriteRecords, so "no change given" and "no slots" stay different.
            if (support_slots != null) body.WriteRecords("support_slots", support_slots);
        });

    public delegate void OnUnitSearch_support(UnitSearch_supportRes response);

    public class UnitSearch_supportRes : SessionResponse
    {
        public SupportCandidate[]? support_candidate_list;
    }

    public class UnitSearch_supportPacket(string url, bool auth, bool https, OnUnitSearch_support? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UnitSearch_supportRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Two neighbouring int values: (2, 40) writes battle_type 2 and stage_mst_id 40, and the
    /// reverse order compiles just as well.
    /// </summary>
    public JsonRpcPacket UnitSearch_support(
        int battle_type, int stage_mst_id, OnUnitSearch_support? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UnitSearch_supportPacket(DomainName + "unit/search_support", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("battle_type", battle_type);
            body.WriteNumber("stage_mst_id", stage_mst_id);
        });

    public delegate void OnUnitOpen_sphereboard(UnitOpen_sphereboardRes response);

    public class UnitOpen_sphereboardRes : SessionResponse
    {
        /// <summary>
        /// Kept apart from rewards_rank. Either may be null on its own, so code that joins the two
        /// lists has to check both.
        /// </summary>
        public RewardData[]? rewards_panel;
        public RewardData[]? rewards_rank;
    }

    public class UnitOpen_sphereboardPacket(string url, bool auth, bool https, OnUnitOpen_sphereboard? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UnitOpen_sphereboardRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The board and the index on it are both int and stand side by side, so a swap goes unnoticed
    /// by the compiler. Neither is checked against a range before it is written.
    /// </summary>
    public JsonRpcPacket UnitOpen_sphereboard(
        long unit_id, int sphereboard_id, int sphereboard_index,
        OnUnitOpen_sphereboard? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UnitOpen_sphereboardPacket(DomainName + "unit/open_sphereboard", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("unit_id", unit_id);
            body.WriteNumber("sphereboard_id", sphereboard_id);
            body.WriteNumber("sphereboard_index", sphereboard_index);
        });

    public delegate void OnUnitLock(UnitLockRes response);

    public class UnitLockRes : SessionResponse
    {
        public bool is_protect;
    }

    public class UnitLockPacket(string url, bool auth, bool https, OnUnitLock? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UnitLockRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The key is id here, not unit_id as in UnitSet_favorite. As there, the wanted state is sent,
    /// so a repeated request does not undo the first.
    /// </summary>
    public JsonRpcPacket UnitLock(
        long id, bool is_protect, OnUnitLock? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UnitLockPacket(DomainName + "unit/lock", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("id", id);
            body.WriteBoolean("is_protect", is_protect);
        });

    public delegate void OnUnitSummon_soulpiece(UnitSummon_soulpieceRes response);

    /// <summary>
    /// Declares no unit: a callback that wants to show the result can rely only on what
    /// SessionResponse holds.
    /// </summary>
    public class UnitSummon_soulpieceRes : SessionResponse;

    public class UnitSummon_soulpiecePacket(string url, bool auth, bool https, OnUnitSummon_soulpiece? onSuccess, OnErrorCallback? onError)
        : MethodPacket<UnitSummon_soulpieceRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The id is an int, unlike the long ids that name units in the other requests.
    /// </summary>
    public JsonRpcPacket UnitSummon_soulpiece(
        int soulpiece_id, OnUnitSummon_soulpiece? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new UnitSummon_soulpiecePacket(DomainName + "unit/summon_soulpiece", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("soulpiece_id", soulpiece_id));
}
