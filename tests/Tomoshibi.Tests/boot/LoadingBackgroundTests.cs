/*
 * Checks the loading screen's percentage text and how the alphas of its mask and its bar act
 * apart, on a screen built afresh for each test while the engine runs.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class LoadingBackgroundTests : IDisposable
{
    public LoadingBackgroundTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    [Theory]
    [InlineData(0.05f, "05％")]
    [InlineData(0.999f, "99％")]
    [InlineData(1, "100％")]
    public void ItCountsWholeHundredths(float progress, string text)
    {
        var loading = LoadingBackground.Build().Get<LoadingBackground>()!;
        // 0.999 gives 99 and not 100, so the text cuts off where it could round, while the bar
        // keeps the exact fraction.
        loading.LoadingProgress(progress);
        Assert.Equal((progress, text), (loading.m_LoadingBar!.FillAmount, loading.m_LoadingText!.Value));
    }

    [Fact]
    public void TheMaskAndTheBarFadeEachForItself()
    {
        var loading = LoadingBackground.Build().Get<LoadingBackground>()!;
        loading.Node.Active = false;
        // The node was switched off just above and has to be active at the end, so setting the
        // alphas must wake it.
        loading.SetBackMaskAlpha(0);
        loading.SetLoadingAlpha(0.5f);
        Assert.Equal((true, false, true), (loading.Node.Active, loading.m_BackMask!.Node.Active, loading.m_LoadingBar!.Node.Active));
        Assert.Equal(0.5f, loading.m_LoadingText!.Color.A);
    }
}
