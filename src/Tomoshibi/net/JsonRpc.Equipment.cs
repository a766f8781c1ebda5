/*
 * Sets the lock on equipment and memoria cards, and checks or starts a memoria fusion. A call
 * method passes Send a packet and a lambda that writes the arguments into the request body; the
 * packet then forwards the typed response to onSuccess, if there is one. The two fusion calls take
 * the same type, base_id and fusion_ids, so a caller can check a choice and start it with
 * unchanged arguments.
 */
namespace Tomoshibi;

/// <summary>Memoria cards and equipment: fusion and locks.</summary>
public partial class JsonRpc
{
    public delegate void OnEquipmentProtect(EquipmentProtectRes response);

    public class EquipmentProtectRes : SessionResponse
    {
        public long id;
        public int protect;
    }

    public class EquipmentProtectPacket(string url, bool auth, bool https, OnEquipmentProtect? onSuccess, OnErrorCallback? onError)
        : MethodPacket<EquipmentProtectRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The lock state is a number here but a boolean in MemoriaLock, in the request as well as in
    /// the response, so code that serves both has to convert it.
    /// </summary>
    public JsonRpcPacket EquipmentProtect(
        long equipment_id, int protect, OnEquipmentProtect? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new EquipmentProtectPacket(DomainName + "equipment/protect", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("equipment_id", equipment_id);
            body.WriteNumber("protect", protect);
        });

    public delegate void OnMemoriaLock(MemoriaLockRes response);

    public class MemoriaLockRes : SessionResponse
    {
        public bool is_protect;
    }

    public class MemoriaLockPacket(string url, bool auth, bool https, OnMemoriaLock? onSuccess, OnErrorCallback? onError)
        : MethodPacket<MemoriaLockRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket MemoriaLock(
        long id, bool is_protect, OnMemoriaLock? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new MemoriaLockPacket(DomainName + "memoria/lock", true, false, onSuccess, onError), retry_type, body =>
        {
            // The key is plain "id", where EquipmentProtect writes "equipment_id". These strings
            // are what the request carries, so renaming a C# parameter leaves them as they are.
            body.WriteNumber("id", id);
            body.WriteBoolean("is_protect", is_protect);
        });

    public delegate void OnFusion_memoriaCheck(Fusion_memoriaCheckRes response);

    public class Fusion_memoriaCheckRes : SessionResponse
    {
        public Memorial? memoria;
        public int user_zec;
        /// <summary>
        /// These are int values, while the request takes fusion_ids as long[]; C# does not convert
        /// one array type to the other, so the elements must be widened one by one.
        /// </summary>
        public int[]? fusion_ids;
        public int success;
    }

    public class Fusion_memoriaCheckPacket(string url, bool auth, bool https, OnFusion_memoriaCheck? onSuccess, OnErrorCallback? onError)
        : MethodPacket<Fusion_memoriaCheckRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket Fusion_memoriaCheck(
        int type, long base_id, long[]? fusion_ids,
        OnFusion_memoriaCheck? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new Fusion_memoriaCheckPacket(DomainName + "fusion_memoria/check", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("type", type);
            body.WriteNumber("base_id", base_id);
            // A null list leaves the key out of the body, so just type and base_id are written; an
            // empty array is still passed to WriteArray.
            if (fusion_ids != null) body.WriteArray("fusion_ids", fusion_ids);
        });

    public delegate void OnFusion_memoriaStart(Fusion_memoriaStartRes response);

    /// <summary>
    /// Holds less than the check's response: user_zec and fusion_ids are missing, so a caller that
    /// needs them must keep them from the check.
    /// </summary>
    public class Fusion_memoriaStartRes : SessionResponse
    {
        public Memorial? memoria;
        public int success;
    }

    public class Fusion_memoriaStartPacket(string url, bool auth, bool https, OnFusion_memoriaStart? onSuccess, OnErrorCallback? onError)
        : MethodPacket<Fusion_memoriaStartRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket Fusion_memoriaStart(
        int type, long base_id, long[]? fusion_ids,
        OnFusion_memoriaStart? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new Fusion_memoriaStartPacket(DomainName + "fusion_memoria/start", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("type", type);
            body.WriteNumber("base_id", base_id);
            // Follows the same null rule as the check, which keeps the two bodies alike for the
            // same arguments.
            if (fusion_ids != null) body.WriteArray("fusion_ids", fusion_ids);
        });
}
