/*
 * Checks that Device.KeepAwake stays set while a SleepLock is held, and that a lock lost to the
 * garbage collector is released too, though only once the main thread gets to it.
 */
using System.Runtime.CompilerServices;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public class SleepLockTests
{
    [Fact]
    public void TheScreenStaysOnUntilTheLastLockIsReleased()
    {
        var (first, second) = (new SleepLock(), new SleepLock());
        first.Dispose();
        // Disposing twice must count once, or the hold of the second lock would be lost.
        first.Dispose();
        Assert.True(Device.KeepAwake);

        second.Dispose();
        Assert.False(Device.KeepAwake);
    }

    [Fact]
    public void AForgottenLockIsReleasedOnTheMainThread()
    {
        Forget();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        Assert.True(Device.KeepAwake);

        // Finalizers run on their own thread, so the flag changes only with this call.
        ScreenCenter.FlashCounter();
        Assert.False(Device.KeepAwake);

        // Without inlining no reference stays in the caller's frame, where it could keep the lock
        // alive through the collection.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static void Forget() => _ = new SleepLock();
    }
}
