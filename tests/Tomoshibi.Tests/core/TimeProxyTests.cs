using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class TimeProxyTests : IDisposable
{
    public TimeProxyTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void Frame_times_are_real_capped_and_scaled_by_the_clocks_own_speed()
    {
        Time.Scale = 0;
        TimeProxy.speed = 2;

        Runtime.Step(0.02);
        Assert.Equal(0.04f, TimeProxy.deltaTime, 5);
        Runtime.Step(3);
        Assert.Equal(0.2f, TimeProxy.deltaTime, 5);
        Assert.Equal(0.24f, TimeProxy.stopWatch, 5);
    }

    [Fact]
    public void Time_in_the_background_is_no_frame_time()
    {
        _ = TimeProxy.deltaTime;
        Runtime.Step(0.05);
        Runtime.SetPaused(true);
        Runtime.SetPaused(false);
        Assert.Equal(0, TimeProxy.deltaTime);

        Runtime.Step(0.05);
        Assert.Equal(0, TimeProxy.deltaTime);
        Runtime.Step(0.05);
        Assert.Equal(0.05f, TimeProxy.deltaTime, 5);
    }

    [Fact]
    public void A_second_clock_removes_itself()
    {
        var first = TimeProxy.Spawn();
        var second = TimeProxy.Spawn();

        Assert.Same(first, TimeProxy.GetInstance());
        Assert.False(second.Node.Alive());
        Assert.Same(first.Node, Node.Find("_TimeProxy_"));
    }
}
