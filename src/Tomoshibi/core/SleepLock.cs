namespace Tomoshibi;

/// <summary>Keeps the screen on while it is held. A lock that is dropped without an end releases itself later.</summary>
public sealed class SleepLock : IDisposable
{
    bool f;

    public SleepLock()
    {
        ScreenCenter.IncSleepLock();
        f = true;
    }

    ~SleepLock()
    {
        if (f) ScreenCenter.RequestDecSleepLock();
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        if (!f) return;

        f = false;
        ScreenCenter.DecSleepLock();
    }
}
