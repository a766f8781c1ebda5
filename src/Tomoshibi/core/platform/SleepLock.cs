namespace Tomoshibi;

/// <summary>Keeps the screen on while it is held. A lock that is never disposed releases itself when it is collected.</summary>
public sealed class SleepLock : IDisposable
{
    bool _isHeld;

    public SleepLock()
    {
        ScreenCenter.IncSleepLock();
        _isHeld = true;
    }

    ~SleepLock()
    {
        if (_isHeld) ScreenCenter.RequestDecSleepLock();
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        if (!_isHeld) return;

        _isHeld = false;
        ScreenCenter.DecSleepLock();
    }
}
