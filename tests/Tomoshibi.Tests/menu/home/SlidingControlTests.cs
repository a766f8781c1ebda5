/*
 * Tests how the controls of the menu slide their parts in and out, and that a page which throws
 * can't hold up a change. The tests play the host themselves: BeginPageIn places the part, PageIn
 * is called with a time step until it returns true, and the way out runs likewise. Most of them
 * need no running engine, since the controls are moved by these calls.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class SlidingControlTests : IDisposable
{
    /// <summary>
    /// One moniker serves as this page and as its neighbour, for the movement doesn't depend on
    /// which it is.
    /// </summary>
    static readonly WinMoniker s_page = new("Page", MonikerIndex.Home);

    sealed class FaultyPage : SubPageContent
    {
        public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => Fail();
        public override void EndPageIn(WinMoniker thisMoniker) => Fail();
        public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => Fail();
        public override void EndPageOut(WinMoniker thisMoniker) => Fail();

        static void Fail() => throw new InvalidOperationException("It can't do anything.");
    }

    public void Dispose() => Runtime.Stop();

    [Theory]
    [InlineData(nameof(MainPageControl), 640)]
    [InlineData(nameof(SideMenuControl), 640)]
    [InlineData(nameof(TopFooterControl), -320)]
    [InlineData(nameof(TopHeaderControl), 200)]
    [InlineData(nameof(TopTitleControl), -640)]
    public void EachKindComesFromItsOwnPlaceAndGoesBackThere(string kind, float away)
    {
        var moved = new Node("Moved");
        // Each kind moves along a single axis and the others stay at 0, so the sum is the distance
        // on whichever axis that is.
        var place = () => moved.LocalPosition.X + moved.LocalPosition.Y + moved.LocalPosition.Z;
        var control = Make(kind, moved);
        control.BeginPageIn(s_page, s_page);
        // BeginPageIn puts the part at its far place at once; without that it would be seen at its
        // goal before it slides.
        Assert.Equal(away, place());
        Assert.InRange(FramesOf(control.PageIn), 10, 40);
        Assert.Equal(0, place());

        control.BeginPageOut(s_page, s_page);
        Assert.InRange(FramesOf(control.PageOut), 5, 40);
        Assert.Equal(away, place());

        control.BeginPageIn(s_page, s_page);
        // With the transition skipped a single call both reports the end and leaves the part at 0.
        Assert.True(control.PageIn(1 / 60f, s_page, true));
        Assert.Equal(0, place());
    }

    [Fact]
    public void APageThatFailsAtEverythingComesAndGoesAllTheSame()
    {
        Templates.Register("Test/FaultyPage", static () => new Node("Page") { Components = { new FaultyPage() } });
        var pivot = new Node("Pivot");
        var control = new Node("Control").Add(new MainPageControl { m_Pivot = pivot, _PagePrefab = "Test/FaultyPage" });
        // The second visit shows that the first one cleared up after itself: the pivot must again
        // hold exactly one page, even though each of the page's methods threw.
        for (var visit = 0; visit < 2; visit++)
        {
            control.BeginPageIn(s_page, s_page);
            Assert.Single(pivot.Children);
            control.EndPageIn(s_page);
            control.BeginPageOut(s_page, s_page);
            control.EndPageOut(s_page);
            Frames.Run(1);
        }
    }

    [Fact]
    public void AMainPageIsThereWithinAThirdOfASecond()
    {
        var pivot = new Node("Pivot");
        var control = Make(nameof(MainPageControl), pivot);
        control.BeginPageIn(s_page, s_page);
        control.PageIn(1 / 60f, s_page, false);
        Assert.Equal(586.667f, pivot.LocalPosition.X, 0.01f);
        // One step was made above and 17 more follow, so the page arrives after 18 / 60 = 0.3
        // seconds.
        Assert.Equal(17, FramesOf(control.PageIn));

        control.BeginPageIn(s_page, s_page);
        // BeginPageIn has set the page back to 640. One step of double length covers 187.5, more
        // than twice the 53.333 of a short one, so the speed is not constant.
        control.PageIn(1 / 30f, s_page, false);
        Assert.Equal(452.5f, pivot.LocalPosition.X);
    }

    [Fact]
    public void APageThatFailsKeepsNobodyInTheDark()
    {
        Runtime.Start();
        var cover = new Image();
        var mask = new UINode("Mask") { Components = { cover } }.Add(new ScreenMask { _BackScreen = cover });
        // Raises the mask as a change of page would. EndPageIn has to lift it although the page's
        // own EndPageIn throws.
        mask.StartMask();
        var control = new Node("Control").Add(new MainPageControl { m_Pivot = new("Pivot"), m_Content = new FaultyPage() });
        control.EndPageIn(s_page);
        Frames.Run(0.5);
        Assert.False(mask.Node.Active);
    }

    /// <summary>
    /// The moved node stands in the field that the kind slides, and a name not listed gets the
    /// title control.
    /// </summary>
    static SlidingControl Make(string kind, Node moved) => new Node("Control").Add<SlidingControl>(kind switch
    {
        nameof(MainPageControl) => new MainPageControl { m_Pivot = moved },
        nameof(SideMenuControl) => new SideMenuControl { m_Root = moved, m_Footer = new("Footer") },
        nameof(TopFooterControl) => new TopFooterControl { m_Root = moved, m_Footer = new("Footer") },
        nameof(TopHeaderControl) => new TopHeaderControl { m_Root = moved },
        _ => new TopTitleControl { m_Root = moved },
    });

    /// <summary>
    /// Counts the calls up to and including the one that returns true. The move must report its end
    /// at some time, for nothing else ends the loop.
    /// </summary>
    static int FramesOf(Func<float, WinMoniker, bool, bool> move)
    {
        var frames = 1;
        while (!move(1 / 60f, s_page, false)) frames++;
        return frames;
    }
}
