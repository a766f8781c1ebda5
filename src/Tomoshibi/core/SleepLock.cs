namespace Tomoshibi;

/// <summary>Keeps the screen on while it is held. A lock that is dropped without an end releases itself later.</summary>
public sealed class SleepLock : IDisposable
{
    bool isHeld;

    public SleepLock()
    {
        ScreenCenter.IncSleepLock();
        isHeld = true;
    }

    ~SleepLock()
    {
        if (isHeld) ScreenCenter.RequestDecSleepLock();
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        if (!isHeld) return;

        isHeld = false;
        ScreenCenter.DecSleepLock();
    }
}
