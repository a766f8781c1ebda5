namespace Tomoshibi;

/// <summary>Counts who needs the screen to stay on.</summary>
public static class ScreenCenter
{
    static int SleepLockCount;
    static int RequestDecSleepLockCount;

    public static void IncSleepLock()
    {
        if (SleepLockCount++ == 0) Device.KeepAwake = true;
    }

    public static void DecSleepLock()
    {
        if (--SleepLockCount == 0) Device.KeepAwake = false;
    }

    /// <summary>For other threads: the release happens with the next <see cref="FlashCounter"/>.</summary>
    public static void RequestDecSleepLock() => Interlocked.Increment(ref RequestDecSleepLockCount);

    public static void FlashCounter()
    {
        for (var left = Interlocked.Exchange(ref RequestDecSleepLockCount, 0); left > 0; left--) DecSleepLock();
    }
}
