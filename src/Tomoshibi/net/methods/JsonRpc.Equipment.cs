/*
 * Builds the requests that lock equipment and memoria cards and that fuse memoria cards, each
 * passed to the shared Send with a lambda that fills the body. A fusion has two requests with the
 * same arguments, Fusion_memoriaCheck and Fusion_memoriaStart. Nothing here links them, so a
 * caller that checks first must pass the same type, base_id and fusion_ids again to start.
 */
namespace Tomoshibi;

/// <summary>Memoria cards and equipment: fusion and locks.</summary>
public partial class JsonRpc
{
    public class EquipmentProtectRes : SessionResponse
    {
        public long id;
        public int protect;
    }

    /// <summary>
    /// The flag is an int written as a number, while MemoriaLock sends a bool; the two are not
    /// interchangeable in the body.
    /// </summary>
    public JsonRpcPacket EquipmentProtect(
        long equipment_id, int protect,
        Action<EquipmentProtectRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("equipment/protect", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("equipment_id", equipment_id);
            body.WriteNumber("protect", protect);
        });

    public class MemoriaLockRes : SessionResponse
    {
        public bool is_protect;
    }

    public JsonRpcPacket MemoriaLock(
        long id, bool is_protect,
        Action<MemoriaLockRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("memoria/lock", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("id", id);
            body.WriteBoolean("is_protect", is_protect);
        });

    public class Fusion_memoriaCheckRes : SessionResponse
    {
        public Memorial? memoria;
        public int user_zec;
        /// <summary>
        /// These are int while the ids sent are long, so the two arrays can't be assigned to each
        /// other without converting the elements.
        /// </summary>
        public int[]? fusion_ids;
        public int success;
    }

    public JsonRpcPacket Fusion_memoriaCheck(
        int type, long base_id, long[]? fusion_ids,
        Action<Fusion_memoriaCheckRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("fusion_memoria/check", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("type", type);
            body.WriteNumber("base_id", base_id);
            body.WriteList("fusion_ids", fusion_ids);
        });

    public class Fusion_memoriaStartRes : SessionResponse
    {
        public Memorial? memoria;
        public int success;
    }

    /// <summary>
    /// This answer type declares no user_zec or fusion_ids, so a screen that shows them must keep
    /// them from the check.
    /// </summary>
    public JsonRpcPacket Fusion_memoriaStart(
        int type, long base_id, long[]? fusion_ids,
        Action<Fusion_memoriaStartRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("fusion_memoria/start", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("type", type);
            body.WriteNumber("base_id", base_id);
            body.WriteList("fusion_ids", fusion_ids);
        });
}
