/*
 * Checks the clock behind TimeProxy, which follows real frame time at its own speed, leaves out
 * time spent paused and exists only once. The runtime is started and stopped around each test, and
 * time passes only through Runtime.Step.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class TimeProxyTests : IDisposable
{
    public TimeProxyTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void FrameTimesAreRealCappedAndScaledByTheClocksOwnSpeed()
    {
        Time.Scale = 0;
        TimeProxy.speed = 2;

        Runtime.Step(0.02);
        // Time.Scale is 0 and has no effect: 0.02 * 2 = 0.04. The 3 second step is cut to 0.2, and
        // the stopwatch adds up the cut values, 0.04 + 0.2 = 0.24.
        Assert.Equal(0.04f, TimeProxy.deltaTime, 5);
        Runtime.Step(3);
        Assert.Equal(0.2f, TimeProxy.deltaTime, 5);
        Assert.Equal(0.24f, TimeProxy.stopWatch, 5);
    }

    [Fact]
    public void TimeInTheBackgroundIsNoFrameTime()
    {
        _ = TimeProxy.deltaTime;
        Runtime.Step(0.05);
        Runtime.SetPaused(true);
        Runtime.SetPaused(false);
        Assert.Equal(0, TimeProxy.deltaTime);

        // The first frame after the pause counts as 0 too; only the next one is measured again.
        Runtime.Step(0.05);
        Assert.Equal(0, TimeProxy.deltaTime);
        Runtime.Step(0.05);
        Assert.Equal(0.05f, TimeProxy.deltaTime, 5);
    }

    [Fact]
    public void ASecondClockRemovesItself()
    {
        var first = TimeProxy.Spawn();
        var second = TimeProxy.Spawn();

        Assert.Same(first, TimeProxy.GetInstance());
        // The later clock gives way, so references to the first stay valid.
        Assert.False(second.Node.Alive());
        Assert.Same(first.Node, Node.Find("_TimeProxy_"));
    }
}
