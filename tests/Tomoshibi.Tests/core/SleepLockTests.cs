using System.Runtime.CompilerServices;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public class SleepLockTests
{
    [Fact]
    public void The_screen_stays_on_until_the_last_lock_is_released()
    {
        var (first, second) = (new SleepLock(), new SleepLock());
        first.Dispose();
        first.Dispose();
        Assert.True(Device.KeepAwake);

        second.Dispose();
        Assert.False(Device.KeepAwake);
    }

    [Fact]
    public void A_forgotten_lock_is_released_on_the_main_thread()
    {
        Forget();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        Assert.True(Device.KeepAwake);

        ScreenCenter.FlashCounter();
        Assert.False(Device.KeepAwake);

        [MethodImpl(MethodImplOptions.NoInlining)]
        static void Forget() => _ = new SleepLock();
    }
}
