namespace Tomoshibi;

/// <summary>Keeps the player's hands off while requests run, and for at least a second. A slow server is told of.</summary>
public sealed class InputLock : Component
{
    const double MinLockTime = 1;

    static InputLock? s_Instance;
    static double s_LockStartTime;

    readonly List<Func<bool>> lockObjects = [];
    Node? _sign;

    public static bool IsLock => s_Instance.Alive();

    /// <summary>Locks input until this request and all others given before are done.</summary>
    public static void Lock(JsonRpcPacket? jrp)
    {
        if (jrp is not null) Lock(() => jrp.isDone);
    }

    /// <summary>The same for what isn't asked of the game server, such as a payment at the store.</summary>
    public static void Lock(Func<bool> isDone)
    {
        if (!s_Instance.Alive()) s_Instance = new Node("InputLock") { Persistent = true }.Add<InputLock>();
        s_LockStartTime = Time.RealNow;
        EventSystemController.Lock(EventSystemController.ControlLevel.Default);
        s_Instance.lockObjects.Add(isDone);
    }

    protected override void OnLateFrame()
    {
        lockObjects.RemoveAll(static isDone => isDone());
        var isYoung = Time.RealNow < s_LockStartTime + MinLockTime;
        ShowSign(isYoung);
        if (lockObjects.Count > 0 || isYoung) return;

        EventSystemController.Unlock(EventSystemController.ControlLevel.Default);
        Node.Destroy();
    }

    // Most answers come so soon that the sign would only flicker. While a dialog asks the player something, it isn't shown either.
    void ShowSign(bool isYoung)
    {
        var isWaiting = lockObjects.Count > 0 && EventSystemController.IsLocked();
        if (isWaiting && !isYoung && _sign is null)
        {
            _sign = BuildSign();
            _sign.SetParent(Node);
        }

        if (_sign is not null) _sign.Active = isWaiting;
    }

    // Between the points and the purses of the header it covers neither them, nor dialogs, nor the buttons and last lines of pages.
    static UINode BuildSign()
    {
        var strip = Theme.Frame("Glass").Sized(76, 28).At(Point.TopRight, -432, -18).With(Theme.Caption("通信中", Theme.SmallText).Filling());
        strip.RaycastTarget = false;
        return new UINode("Sign")
        {
            Components =
            {
                new Canvas { SortingOrder = DialogTemplate.NoticeOrder },
                new CanvasGroup(),
                new TweenAlpha { From = 0, To = 1, PlaysWhenShown = true },
            },
            Children = { strip },
        };
    }
}
