/*
 * Passes requests about units, memoria cards and equipment to the server through Call. Two of them
 * also write to the store before the merge: UnitSet_support replaces the SupportUnit array, while
 * EquipmentProtect changes a flag on the held weapon or cloth in place. The others add no step of
 * their own and leave the answer to Call and the caller's onSuccess.
 */
namespace Tomoshibi;

// Units, memoria cards, equipment and the dictionary of both.
public static partial class Player
{
    /// <summary>
    /// The held unit is not touched here, so a refused request leaves nothing to take back.
    /// </summary>
    public static JsonRpcPacket? UnitSet_favorite(
        long unit_id, bool is_favorite, Action<JsonRpc.UnitSet_favoriteRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UnitSet_favorite(unit_id, is_favorite, success, error, Retry));

    public static JsonRpcPacket? UnitSupport_list(
        long user_id, Action<JsonRpc.UnitSupport_listRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UnitSupport_list(user_id, success, error, Retry));

    /// <summary>
    /// The support slots are taken from the answer, not from the argument, and empty entries are
    /// dropped. SupportUnit is assigned anew, so a screen that holds the earlier array has to read
    /// it again.
    /// </summary>
    public static JsonRpcPacket? UnitSet_support(
        TeamSupportUnitSlot[] slots, Action<JsonRpc.UnitSet_supportRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UnitSet_support(slots, success, error, Retry),
            beforeMerge: response => SupportUnit = WithoutHoles(response.support_slots));

    public static JsonRpcPacket? UnitSearch_support(
        int battle_type, int stage_mst_id, Action<JsonRpc.UnitSearch_supportRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.UnitSearch_support(battle_type, stage_mst_id, success, error, Retry));

    /// <summary>
    /// unit_id is the id of one held unit, while mst_id_list holds master ids, which name kinds and
    /// not records; the two must not be mixed.
    /// </summary>
    public static JsonRpcPacket? UnitFusion(
        long unit_id, int[] mst_id_list, Action<JsonRpc.UnitFusionRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UnitFusion(unit_id, mst_id_list, success, error, Retry));

    public static JsonRpcPacket? Fusion_unitStart(
        long unitID, Action<JsonRpc.Fusion_unitStartRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.Fusion_unitStart(3, unitID, success, error, Retry));

    public static JsonRpcPacket? UnitOpen_sphereboard(
        long unitID, int board_id, int panel_index,
        Action<JsonRpc.UnitOpen_sphereboardRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.UnitOpen_sphereboard(unitID, board_id, panel_index, success, error, Retry));

    public static JsonRpcPacket? UnitLock(
        long id, bool isProtect, Action<JsonRpc.UnitLockRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UnitLock(id, isProtect, success, error, Retry));

    public static JsonRpcPacket? MemoriaLock(
        long id, bool isProtect, Action<JsonRpc.MemoriaLockRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.MemoriaLock(id, isProtect, success, error, Retry));

    public static JsonRpcPacket? UnitSummonSoulpiece(
        int soulpiece_id, Action<JsonRpc.UnitSummon_soulpieceRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.UnitSummon_soulpiece(soulpiece_id, success, error, Retry));

    /// <summary>
    /// Takes the same three arguments as Fusion_MemoriaStart, so a caller can check a fusion and
    /// then start exactly that one.
    /// </summary>
    public static JsonRpcPacket? Fusion_MemoriaCheck(
        int type, long base_id, long[] fusion_ids,
        Action<JsonRpc.Fusion_memoriaCheckRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.Fusion_memoriaCheck(type, base_id, fusion_ids, success, error, Retry));

    /// <summary>
    /// Takes no card out of memorias itself; ConsumeFusionMemorias does that for a caller that has
    /// the ids.
    /// </summary>
    public static JsonRpcPacket? Fusion_MemoriaStart(
        int type, long base_id, long[] fusion_ids,
        Action<JsonRpc.Fusion_memoriaStartRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.Fusion_memoriaStart(type, base_id, fusion_ids, success, error, Retry));

    public static JsonRpcPacket? EquipmentProtect(
        long equipment_id, int is_protect, Action<JsonRpc.EquipmentProtectRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.EquipmentProtect(equipment_id, is_protect, success, error, Retry),
            beforeMerge: response =>
            {
                // Weapons are searched first and cloths only when no weapon matches. If id 12 is
                // held only as a cloth, SearchWeapon gives null and the cloth gets the flag; if
                // neither list has it, nothing changes. The flag is set on the held object itself,
                // so whoever holds that object sees it at once, and its value is the server's, not
                // the is_protect that was sent.
                if (SearchWeapon(response.id) is { } weapon) weapon.protect = response.protect;
                else if (SearchCloth(response.id) is { } cloth) cloth.protect = response.protect;
            });

    public static JsonRpcPacket? CollectionUnit(Action<JsonRpc.CollectionUnitRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.CollectionUnit(success, error, Retry));

    public static JsonRpcPacket? CollectionMemoria(Action<JsonRpc.CollectionMemoriaRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.CollectionMemoria(success, error, Retry));
}
