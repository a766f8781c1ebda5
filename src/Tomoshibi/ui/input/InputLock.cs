namespace Tomoshibi;

/// <summary>Keeps the player's hands off while requests run, and for at least a second.</summary>
public sealed class InputLock : Component
{
    const double MinLockTime = 1;

    static InputLock? s_Instance;
    static double s_LockStartTime;

    readonly List<JsonRpcPacket> lockObjects = [];

    public static bool IsLock => s_Instance.Alive();

    /// <summary>Locks input until this request and all others given before are done.</summary>
    public static void Lock(JsonRpcPacket? jrp)
    {
        if (jrp is null) return;

        if (!s_Instance.Alive()) s_Instance = new Node("InputLock") { Persistent = true }.Add<InputLock>();
        s_LockStartTime = Time.RealNow;
        EventSystemController.Lock(EventSystemController.ControlLevel.Default);
        s_Instance.lockObjects.Add(jrp);
    }

    protected override void OnLateFrame()
    {
        lockObjects.RemoveAll(static packet => packet.isDone);
        if (lockObjects.Count > 0 || Time.RealNow < s_LockStartTime + MinLockTime) return;

        EventSystemController.Unlock(EventSystemController.ControlLevel.Default);
        Node.Destroy();
    }
}
