/*
 * Sends the requests for units, memoria cards, equipment and the collection lists. Most methods
 * only pass their arguments to Server through Call and leave the answer to Call and the caller.
 * Two also change the player's state before the merge: UnitSet_support replaces SupportUnit, and
 * EquipmentProtect updates the weapon or cloth concerned. Both write what the answer says, not
 * what was asked for.
 */
namespace Tomoshibi;

// Units, memoria cards, equipment and the dictionary of both.
public static partial class Player
{
    public static JsonRpcPacket? UnitSet_favorite(
        long unit_id, bool is_favorite, JsonRpc.OnUnitSet_favorite onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UnitSet_favoriteRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UnitSet_favorite(unit_id, is_favorite, success.Invoke, error, Retry));

    /// <summary>
    /// The list goes to the caller only. SupportUnit, which UnitSet_support fills with the player's
    /// own slots, is not touched here.
    /// </summary>
    public static JsonRpcPacket? UnitSupport_list(long user_id, JsonRpc.OnUnitSupport_list onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UnitSupport_listRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UnitSupport_list(user_id, success.Invoke, error, Retry));

    /// <summary>
    /// SupportUnit is set from the answer's support_slots and not from the slots argument, so the
    /// player keeps what the server returned. The Present used here is the single-argument
    /// overload, not the gift box request.
    /// </summary>
    public static JsonRpcPacket? UnitSet_support(
        TeamSupportUnitSlot[] slots, JsonRpc.OnUnitSet_support onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UnitSet_supportRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UnitSet_support(slots, success.Invoke, error, Retry),
            beforeMerge: response => SupportUnit = Present(response.support_slots));

    public static JsonRpcPacket? UnitSearch_support(
        int battle_type, int stage_mst_id, JsonRpc.OnUnitSearch_support onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UnitSearch_supportRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UnitSearch_support(battle_type, stage_mst_id, success.Invoke, error, Retry));

    /// <summary>
    /// unit_id is the long id of a single unit, while mst_id_list holds int master ids, so ids of
    /// the two kinds must not be mixed up.
    /// </summary>
    public static JsonRpcPacket? UnitFusion(long unit_id, int[] mst_id_list, JsonRpc.OnUnitFusion onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UnitFusionRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UnitFusion(unit_id, mst_id_list, success.Invoke, error, Retry));

    /// <summary>
    /// The first argument sent is fixed at 3; callers choose only the unit.
    /// </summary>
    public static JsonRpcPacket? Fusion_unitStart(long unitID, JsonRpc.OnFusion_unitStart onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.Fusion_unitStartRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Fusion_unitStart(3, unitID, success.Invoke, error, Retry));

    /// <summary>
    /// Opens one panel for each call, found by its board and its index on that board.
    /// </summary>
    public static JsonRpcPacket? UnitOpen_sphereboard(
        long unitID, int board_id, int panel_index, JsonRpc.OnUnitOpen_sphereboard onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UnitOpen_sphereboardRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UnitOpen_sphereboard(unitID, board_id, panel_index, success.Invoke, error, Retry));

    /// <summary>
    /// isProtect is the state wanted, not a switch to flip, so sending the same value twice asks
    /// for the same result.
    /// </summary>
    public static JsonRpcPacket? UnitLock(long id, bool isProtect, JsonRpc.OnUnitLock onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UnitLockRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UnitLock(id, isProtect, success.Invoke, error, Retry));

    public static JsonRpcPacket? MemoriaLock(long id, bool isProtect, JsonRpc.OnMemoriaLock onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.MemoriaLockRes>(onSuccess.Invoke, onError,
            (success, error) => Server.MemoriaLock(id, isProtect, success.Invoke, error, Retry));

    public static JsonRpcPacket? UnitSummonSoulpiece(
        int soulpiece_id, JsonRpc.OnUnitSummon_soulpiece onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.UnitSummon_soulpieceRes>(onSuccess.Invoke, onError,
            (success, error) => Server.UnitSummon_soulpiece(soulpiece_id, success.Invoke, error, Retry));

    /// <summary>
    /// Takes the same three arguments as Fusion_MemoriaStart, so a caller can pass one selection to
    /// both. Nothing here makes the start wait for a check; that order is up to the caller.
    /// </summary>
    public static JsonRpcPacket? Fusion_MemoriaCheck(
        int type, long base_id, long[] fusion_ids, JsonRpc.OnFusion_memoriaCheck onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.Fusion_memoriaCheckRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Fusion_memoriaCheck(type, base_id, fusion_ids, success.Invoke, error, Retry));

    public static JsonRpcPacket? Fusion_MemoriaStart(
        int type, long base_id, long[] fusion_ids, JsonRpc.OnFusion_memoriaStart onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.Fusion_memoriaStartRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Fusion_memoriaStart(type, base_id, fusion_ids, success.Invoke, error, Retry));

    /// <summary>
    /// Unlike UnitLock and MemoriaLock, this takes the flag as an int and passes it on unconverted.
    /// </summary>
    public static JsonRpcPacket? EquipmentProtect(
        long equipment_id, int is_protect, JsonRpc.OnEquipmentProtect onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.EquipmentProtectRes>(onSuccess.Invoke, onError,
            (success, error) => Server.EquipmentProtect(equipment_id, is_protect, success.Invoke, error, Retry),
            beforeMerge: response =>
            {
                // The answer gives an id without saying which kind of equipment it belongs to, so
                // weapons are searched first and clothes only when no weapon matches. If neither
                // has the id, nothing changes here. Both id and protect come from the answer, so
                // the stored flag follows the server and not the request.
                if (SearchWeapon(response.id) is { } weapon) weapon.protect = response.protect;
                else if (SearchCloth(response.id) is { } cloth) cloth.protect = response.protect;
            });

    /// <summary>
    /// No step here stores the collection; the caller gets it through onSuccess. The same goes for
    /// CollectionMemoria.
    /// </summary>
    public static JsonRpcPacket? CollectionUnit(JsonRpc.OnCollectionUnit onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.CollectionUnitRes>(onSuccess.Invoke, onError,
            (success, error) => Server.CollectionUnit(success.Invoke, error, Retry));

    public static JsonRpcPacket? CollectionMemoria(JsonRpc.OnCollectionMemoria onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.CollectionMemoriaRes>(onSuccess.Invoke, onError,
            (success, error) => Server.CollectionMemoria(success.Invoke, error, Retry));
}
