/*
 * Checks how screen filters fade, in which order they call back and what they do with requests
 * made during a fade. Add gives a filter its image and puts it on a node; the callbacks write to
 * _calls, which the tests compare.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class ScreenFilterTests : IDisposable
{
    readonly List<string> _calls = [];

    public ScreenFilterTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void AMaskCoversFullyBeforeItClearsAndLeaves()
    {
        var mask = Add(new ScreenMask());
        // No frame has run yet: being added is enough to register the mask and hide its node.
        Assert.Equal((mask, false), (ScreenMask.instance, mask.Node.Active));

        mask.FadeOut(() => _calls.Add($"covered {mask._BackScreen.Color.A}"));
        mask.FadeOut(() => _calls.Add("ignored"));
        Frames.Run(0.05);
        // Asked while the cover is still fading in, this must wait until alpha has reached 1.
        mask.FadeIn(() => _calls.Add($"clear {mask._BackScreen.Color.A}"));
        Frames.Run(1);
        Assert.Equal(["covered 1", "clear 0"], _calls);
        Assert.False(mask.Node.Active);
    }

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void WhileAFadeRunsAMaskKeepsAllRequestsOtherFiltersTheNewest(bool isMask, int fadesOut)
    {
        ScreenImageFilter filter = isMask ? Add(new ScreenMask()) : Add(new ScreenImageFilter());
        filter.StartMask();
        filter.FadeIn(ScreenFilter.FadeColor.Black, null);
        filter.FadeOut(ScreenFilter.FadeColor.Black, null);
        filter.FadeOut(ScreenFilter.FadeColor.Black, () => _calls.Add("covered"));

        var framesOut = 0;
        for (var i = 0; i < 40; i++)
        {
            Runtime.Step(0.03);
            if (filter.State == ScreenFilter.Fade.Out) framesOut++;
        }

        Assert.Equal(["covered"], _calls);
        Assert.Equal(Color.Black, filter._BackScreen.Color);
        // A fade lasts about four frames of 0.03 seconds. Rounding allows for a frame more or
        // less: 3 to 5 frames count as one fade, 6 to 10 as two.
        Assert.Equal(fadesOut, (int)Math.Round(framesOut / 4.0));
    }

    [Fact]
    public void AFadeRunsInAPausedGameAndALongFrameDoesNotSwallowIt()
    {
        Time.Scale = 0;
        var filter = Add(new FadeFilter());
        filter.FadeOut(() => _calls.Add("dark"), 0.1f);
        Runtime.Step(0.5);
        // One frame of 0.5 seconds moves a fade of 0.1 only a third of the way, so long frames are
        // cut short for it.
        Assert.Equal(0.33f, filter._Filter.Color.A, 0.001f);

        // The new request replaces the unfinished one, whose callback is never made, and a length
        // of 0 ends on the next step.
        filter.FadeOut(() => _calls.Add("dark at once"), 0);
        Runtime.Step(0.01);
        Assert.Equal(["dark at once"], _calls);
        Assert.Equal(1, filter._Filter.Color.A);
    }

    static T Add<T>(T filter) where T : Component
    {
        // The image is assigned before the filter joins its node, so it is there from the filter's
        // first moment.
        var image = new Image { Color = Color.Clear };
        if (filter is ScreenImageFilter cover) cover._BackScreen = image;
        if (filter is FadeFilter fade) fade._Filter = image;
        return new UINode("Filter") { Components = { image } }.Add(filter);
    }
}
