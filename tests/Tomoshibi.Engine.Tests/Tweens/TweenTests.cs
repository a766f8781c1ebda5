/*
 * Checks tweens, components that move a value from one end to the other over time. Make adds a
 * tween to the shared node and counts its Finished calls in _finished; Run then plays frames of a
 * thirtieth of a second, and the test compares the value and the count. Calls to Runtime.Step are
 * used instead where the length of a single frame matters. Plain tweens, groups, repeats, delays,
 * hidden nodes and changes made from a Finished handler are covered.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class TweenTests : EngineTest
{
    const double Frame = 1 / 30.0;

    readonly Node _node;
    int _finished;

    public TweenTests() => _node = new Node();

    [Fact]
    public void BothEndsAreMetExactlyWhateverTheEaseAndEachSaysSoOnce()
    {
        // Numbers that floats hold badly, with sizes far apart. An end worked out by interpolation
        // could miss them by rounding, but the comparisons below demand the exact values.
        var (from, to) = (new Vector3(0.1f, -3.3333333f, 7e-9f), new Vector3(1 / 3f, 1e9f, 0.7f));
        foreach (var ease in Enum.GetValues<Ease>())
        {
            var tween = Make(new TweenPosition { From = from, To = to, Duration = 0.3f, Ease = ease });
            tween.PlayForward();
            Run(0.4);
            Assert.Equal((to, 1, false), (_node.LocalPosition, _finished, tween.IsPlaying));
            tween.PlayBackward();
            Run(0.4);
            Assert.Equal((from, 2, false), (_node.LocalPosition, _finished, tween.IsPlaying));
            // More time after the end must not report it again.
            Run(0.1);
            Assert.Equal(2, _finished);
        }
    }

    [Fact]
    public void EasesBeginAndEndAtTheEndsAndNeverLeap()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            // The curve alone may be off by 0.002 at its ends; that a tween meets its ends exactly
            // is checked separately above.
            Assert.Equal(0, Easing.At(ease, 0), 0.002f);
            Assert.Equal(1, Easing.At(ease, 1), 0.002f);
            // A thousandth of the way may change the result by 0.02 at most, which allows steep
            // eases but no jumps.
            for (var t = 0f; t < 1; t += 0.001f) Assert.Equal(Easing.At(ease, t), Easing.At(ease, t + 0.001f), 0.02f);
        }
    }

    [Fact]
    public void ADialogThatIsClosedWhileItOpensTurnsBackFromWhereItIs()
    {
        _node.LocalScale = new Vector3(0.2f);
        var tween = Make(new TweenScale { Duration = 0.3f });
        // Takes the present scale, 0.2, as the start, which is where the way back must end.
        tween.StartHere();
        tween.PlayForward();
        Run(0.15);
        var halfOpen = _node.LocalScale;
        Assert.InRange(halfOpen.X, 0.3f, 0.99f);

        tween.Stop();
        // Makes the half open scale the new end. Without it, playing backward would begin from the
        // full size, and the dialog would leap before it closes.
        tween.EndHere();
        tween.PlayBackward();
        Runtime.Step(0.001);
        Assert.Equal(halfOpen.X, _node.LocalScale.X, 0.01f);
        Run(0.4);
        Assert.Equal(new Vector3(0.2f), _node.LocalScale);
        // Only the way back reached an end; the opening was stopped and doesn't count.
        Assert.Equal(1, _finished);
    }

    [Fact]
    public void DelayAndSpeedCountInRealTimeOrInTheGames()
    {
        Time.Scale = 0;
        // Speed shortens the delay as well: 0.5 at speed 2 takes 0.25 seconds, and the tween
        // itself takes another 0.5. The two runs below are cut to fit.
        var real = Make(new TweenValue { Duration = 1, Delay = 0.5f, Speed = 2 });
        var game = Make(new TweenValue { Duration = 1, UsesGameTime = true });
        real.PlayForward();
        game.PlayForward();
        Run(0.25);
        Assert.Equal(0, real.Value, 0.001f);
        Run(0.5);
        Assert.Equal(1, real.Value);
        Assert.Equal(0, game.Value);
        Time.Scale = 1;
        Run(0.5);
        // Half the time gives three quarters of the way, because the default ease is fast at
        // first.
        Assert.Equal(0.75f, game.Value, 0.001f);
    }

    [Fact]
    public void AHiddenTweenWaitsAndOneThatPlaysWhenShownStartsOver()
    {
        var waiting = Make(new TweenValue { Duration = 0.2f, Ease = Ease.Linear });
        var eager = Make(new TweenValue { Duration = 0.2f, Ease = Ease.Linear, PlaysWhenShown = true });
        // A second tap doesn't make it faster.
        waiting.PlayForward();
        waiting.PlayForward();
        Run(0.1);
        _node.Active = false;
        Run(0.5);
        Assert.Equal(0.5f, waiting.Value, 0.001f);
        _node.Active = true;
        // Read before any frame has run: showing the node already puts the eager tween back to its
        // start, while the other one keeps its 0.5.
        Assert.Equal(0, eager.Value);
        Run(0.1);
        Assert.Equal((1, 0.5f), (waiting.Value, MathF.Round(eager.Value, 3)));
    }

    [Fact]
    public void AfterAHitchTheRestOfTheWayIsStillSeen()
    {
        var group = _node.Add(new CanvasGroup());
        Make(new TweenAlpha { Duration = 0.2f, Ease = Ease.Linear }).PlayForward();
        Runtime.Step(3);
        // A frame of three seconds moves the tween by only 0.1 of its 0.2 seconds. Counted in
        // full, the frame would have ended it unseen.
        Assert.Equal(0.5f, group.Alpha, 0.001f);
    }

    [Fact]
    public void RepeatingTweensGoOnUntilStopped()
    {
        var pulse = Make(new TweenValue { Duration = 0.1f, Ease = Ease.Linear, Repeat = TweenRepeat.PingPong });
        var wheel = Make(new TweenValue { Duration = 0.1f, Ease = Ease.Linear, Repeat = TweenRepeat.Loop });
        pulse.PlayForward();
        wheel.PlayForward();
        var seen = new List<(float, float)>();
        for (var i = 0; i < 5; i++)
        {
            Runtime.Step(0.05);
            seen.Add((pulse.Value, wheel.Value));
        }

        // At the end of its way the loop is already back at 0 and never shows 1, while the pulse
        // shows 1 and then turns around.
        Assert.Equal([(0.5f, 0.5f), (1, 0), (0.5f, 0.5f), (0, 0), (0.5f, 0.5f)], seen);
        pulse.Stop();
        Runtime.Step(0.05);
        Assert.Equal((0.5f, 0), (pulse.Value, _finished));
    }

    [Fact]
    public void TheEndOfATweenMayPlayTheNextOrDestroyItAll()
    {
        var tween = Make(new TweenValue { Duration = 0.1f });
        tween.Finished.Add(() =>
        {
            // The first end is at 1 and turns the tween around; the second is at 0 and destroys
            // the node from within the tween's own call.
            if (tween.Value == 1) tween.PlayBackward();
            else _node.Destroy();
        });
        // Added without Make, so its end isn't counted. It has to reach 1 although the other tween
        // turns around and vanishes during the same run.
        var bystander = new Node().Add(new TweenValue { Duration = 0.15f });
        tween.PlayForward();
        bystander.PlayForward();
        Run(0.4);
        Assert.Equal((2, true, 1), (_finished, tween.IsDestroyed, bystander.Value));
    }

    [Fact]
    public void MovingAllocatesNothing()
    {
        for (var i = 0; i < 100; i++) Make(new TweenScale { Duration = 100 }).PlayForward();
        // Lets first-time work happen before the measuring. The tweens last 100 seconds, so none
        // of them ends meanwhile.
        Run(0.5);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(1);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void AGroupIsFinishedWithItsLastTween()
    {
        var group = _node.Add(new TweenGroup
        {
            Tweens = [Make(new TweenScale { Duration = 0.1f }), Make(new TweenValue { Duration = 0.3f })],
        });
        group.Finished.Add(() => _finished += 100);
        group.PlayForward();
        Run(0.2);
        Assert.Equal(1, _finished);
        Run(0.2);
        // Each tween adds 1 and the group adds 100, so 102 means that both tweens and the group
        // have finished, the group once.
        Assert.Equal(102, _finished);
    }

    T Make<T>(T tween) where T : Tween
    {
        // Begins the count anew, also for tweens made earlier, since they share the counter.
        _finished = 0;
        tween.Finished.Add(() => _finished++);
        return _node.Add(tween);
    }

    static void Run(double seconds)
    {
        // The last frame is cut to what is left, so 0.15 seconds are four full frames and half a
        // one. The small margin keeps rounding from adding a tiny extra frame.
        for (var time = 0.0; time < seconds - 1e-6; time += Frame) Runtime.Step(Math.Min(Frame, seconds - time));
    }
}
