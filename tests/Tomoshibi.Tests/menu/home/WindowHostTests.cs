/*
 * Tests the order in which WindowHost lets pages leave and arrive. Three pages, A, B and C, write
 * each call they get into one shared list, and each needs two steps to go or to come. The tests
 * ask for pages with Ask, advance an exact number of frames with Frame, and compare the list and
 * the host's current and next monikers. A plain change takes three frames, because the last step
 * of the old page and the first of the new one share a frame.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class WindowHostTests : IDisposable
{
    readonly List<string> _calls = [];
    readonly WindowHost _host;

    public WindowHostTests()
    {
        var root = Templates.Build(() => new Node("Host")
        {
            Components = { new WindowHost() },
            Children = { Page("A"), Page("B"), Page("C") },
        });
        new Node("Scene").Children.Add(root);
        _host = root.Get<WindowHost>()!;
    }

    /// <summary>Pages leave and arrive in two frames each.</summary>
    sealed class Steps(List<string> calls, string name) : WindowControl
    {
        /// <summary>
        /// Counts the steps of the movement under way, in or out. Call sets it back to 0, so each
        /// movement begins anew.
        /// </summary>
        int _steps;

        /// <summary>
        /// Handed out by isNeedToPageOut: if true, the page finishes its arrival before it may
        /// leave.
        /// </summary>
        public bool ArrivesFirst;
        public bool FailsToOpen;

        /// <summary>What it does as soon as it is there.</summary>
        public Action? Arrived;

        public override bool isNeedToPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => ArrivesFirst;

        public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
        {
            // Written down before the failure, so that the list shows how often the page was
            // begun.
            Call("in", prevMoniker);
            if (FailsToOpen) throw new InvalidOperationException("It can't open.");
        }

        /// <summary>
        /// True at the second step. A skipped transition ends at once and doesn't count.
        /// </summary>
        public override bool PageIn(float dt, WinMoniker thisMoniker, bool skipTransition) => skipTransition || ++_steps == 2;

        public override void EndPageIn(WinMoniker thisMoniker)
        {
            Call("there");
            Arrived?.Invoke();
        }

        public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => Call("out", nextMoniker);
        public override bool PageOut(float dt, WinMoniker thisMoniker, bool skipTransition) => skipTransition || ++_steps == 2;
        public override void EndPageOut(WinMoniker thisMoniker) => Call("gone");
        public override void OnRefresh() => Call("refresh");

        void Call(string what, WinMoniker? other = null)
        {
            _steps = 0;
            // Gives "B in A" with a neighbour and "A gone" without one, where Trim removes the
            // space left at the end.
            calls.Add($"{name} {what} {other?.Address}".Trim());
        }
    }

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void TheFirstPageIsThereAtOnceAndTheNextWaitsUntilItHasGone()
    {
        // With no page to leave, the first one becomes current without a single call. Asking for
        // it again does nothing either.
        Ask("A");
        Assert.Equal("A", _host.CurrentMoniker()!.Address);
        Ask("A");
        Frame(3);
        Assert.Empty(_calls);

        Ask("C");
        // Comes before the next frame, so it replaces C, which is never begun.
        Ask("B");
        Assert.Equal(("A", "B"), (_host.CurrentMoniker()!.Address, _host.NextMoniker()!.Address));
        Frame(1);
        Assert.Equal(["A out B"], _calls);
        Frame(1);
        Assert.Equal(["A out B", "A gone", "B in A"], _calls);
        // B has begun to come in but isn't there yet, so A is still current and gets the refresh.
        _host.OnRefresh();
        Assert.Equal("A refresh", _calls[^1]);
        Frame(1);
        Assert.Equal("B there", _calls[^1]);
        Assert.Equal(("B", null), (_host.CurrentMoniker()!.Address, _host.NextMoniker()));
    }

    /// <summary>
    /// Both rows give the same calls, but not in the same time. If B needn't arrive first, it is
    /// called there and sent out again in the frame in which it began; otherwise it makes its
    /// second step first, which costs the fifth frame.
    /// </summary>
    [Theory]
    [InlineData(false, "A out B, A gone, B in A, B there, B out A, B gone, A in B, A there", 4)]
    [InlineData(true, "A out B, A gone, B in A, B there, B out A, B gone, A in B, A there", 5)]
    public void APageThatIsNoLongerWantedTurnsRound(bool arrivesFirst, string expected, int frames)
    {
        Node.FindComponents<Steps>()[1].ArrivesFirst = arrivesFirst;
        Ask("A");
        Ask("B");
        Frame(1);
        Ask("A");
        Frame(frames - 1);
        // One frame before the end the change must still be under way, which pins the number of
        // frames exactly.
        Assert.NotNull(_host.NextMoniker());
        Frame(1);
        Assert.Equal(expected, string.Join(", ", _calls));
        Assert.Equal(("A", null), (_host.CurrentMoniker()!.Address, _host.NextMoniker()));
    }

    [Fact]
    public void APageThatFailsToOpenIsBegunOnceAndCanBeLeft()
    {
        Node.FindComponents<Steps>()[1].FailsToOpen = true;
        Ask("A");
        Ask("B");
        // Twice the time of a plain change, enough for a second "B in A" to show if the host began
        // the page again.
        Frame(6);
        Assert.Equal("A out B, A gone, B in A, B there", string.Join(", ", _calls));
        Ask("A");
        Frame(4);
        Assert.Equal(("A", null), (_host.CurrentMoniker()!.Address, _host.NextMoniker()));
    }

    [Fact]
    public void APageMayAskForAnotherAsSoonAsItIsThere()
    {
        // Runs inside the host's own call of EndPageIn, so the new wish arrives while the host is
        // still ending the old change.
        Node.FindComponents<Steps>()[1].Arrived = () => Ask("C");
        Ask("A");
        Ask("B");
        Frame(6);
        Assert.Equal("A out B, A gone, B in A, B there, B out C, B gone, C in B, C there", string.Join(", ", _calls));
    }

    [Fact]
    public void WithoutMovementThePagesChangeInOneFrame()
    {
        Ask("A");
        // The skip holds for the way out and the way in, so one frame is enough for both.
        _host.NextWindow(new("B", MonikerIndex.Home), skipTransition: true);
        Frame(1);
        Assert.Equal("B", _host.CurrentMoniker()!.Address);
    }

    [Fact]
    public void AnUnknownPageIsRefused()
    {
        Ask("A");
        // No page has this address, so the request leaves neither the current nor the next moniker
        // changed.
        Ask("D");
        Assert.Equal(("A", null), (_host.CurrentMoniker()!.Address, _host.NextMoniker()));
    }

    /// <summary>
    /// The entry node ties the address to the control; the name serves as both address and mark in
    /// the list of calls.
    /// </summary>
    Node Page(string name)
    {
        var control = new Steps(_calls, name);
        return new Node(name)
        {
            Components = { control },
            Children = { new Node("Entry") { Components = { new StaticWindowMoniker { m_Moniker = new(name, MonikerIndex.Home), m_Control = control } } } },
        };
    }

    void Ask(string address) => _host.NextWindow(new(address, MonikerIndex.Home));

    static void Frame(int count) => Frames.Run(count * Frames.Length);
}
