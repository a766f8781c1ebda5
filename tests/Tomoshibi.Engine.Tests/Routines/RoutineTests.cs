/*
 * Checks how routines, iterators run by a component, start, wait, nest, stop and fail. The
 * constructor puts a Host on a new node; the tests start iterators on it, move the engine on with
 * Step and then look at IsDone or at the words the iterators left in _steps. Code placed before
 * the first Step sees what happens inside the StartRoutine call itself. The small iterators at the
 * end serve several tests.
 */
using System.Collections;

namespace Tomoshibi.Engine.Tests;

public class RoutineTests : EngineTest
{
    readonly List<string> _steps = [];
    readonly Host _host;

    public RoutineTests() => _host = new Node().Add<Host>();

    [Fact]
    public void TheFirstPartRunsInsideTheStartCallAndNullWaitsForTheNextFrame()
    {
        // Starting from OnFrame matters: the null wait begins in the middle of a frame, and that
        // same frame must not end it. So the first Step leaves only "1".
        _host.Begin(() => _host.StartRoutine(Steps()));
        Step();
        Assert.Equal(["1"], _steps);
        Step();
        Assert.Equal(["1", "2"], _steps);

        IEnumerator Steps()
        {
            _steps.Add("1");
            yield return null;
            _steps.Add("2");
        }
    }

    [Fact]
    public void ANestedRoutineStartsAtOnceAndItsCallerGoesOnInTheFrameInWhichItEnds()
    {
        _host.StartRoutine(Outer());
        Assert.Equal(["outer", "inner"], _steps);
        // One Step is enough for both: the inner null wait ends, the inner routine finishes, and
        // the outer one is resumed in the same frame instead of one later.
        Step();
        Assert.Equal(["outer", "inner", "inner end", "outer end"], _steps);

        IEnumerator Outer()
        {
            _steps.Add("outer");
            yield return _host.StartRoutine(Inner());
            _steps.Add("outer end");
        }

        IEnumerator Inner()
        {
            _steps.Add("inner");
            yield return null;
            _steps.Add("inner end");
        }
    }

    [Fact]
    public void WaitsThatAreOverCostNoFrame()
    {
        // Nothing ends at its first move, so this routine is already done when Steps waits for it
        // below.
        var ended = _host.StartRoutine(Nothing());
        var routine = _host.StartRoutine(Steps());
        // No Step comes before this line, so all five waits must have been passed inside the
        // StartRoutine call.
        Assert.True(routine.IsDone);

        IEnumerator Steps()
        {
            yield return Wait.Until(() => true);
            yield return Wait.Seconds(0);
            yield return Task.CompletedTask;
            yield return ended;
            yield return Nothing();
        }
    }

    [Fact]
    public void GameSecondsFollowTheTimeScaleAndRealSecondsDoNot()
    {
        Time.Scale = 2; // from now on the game's clock is ahead
        // Five steps of 0.021 put the game's clock at 0.21 and the real one at 0.105, so a wait
        // that mixed up the two clocks would end at the wrong time.
        Step(5, 0.021);
        Time.Scale = 0.5f;
        var game = _host.StartRoutine(One(Wait.Seconds(0.1f)));
        var real = _host.StartRoutine(One(Wait.RealSeconds(0.1f)));
        // Real time gains 0.105, just over the 0.1 waited for, while at half scale the game gains
        // only 0.0525. The next five steps bring the game to 0.105 as well.
        Step(5, 0.021);
        Assert.Equal((false, true), (game.IsDone, real.IsDone));
        Step(5, 0.021);
        Assert.True(game.IsDone);
    }

    [Fact]
    public void StoppingRunsTheFinallyBlocksOfNestedIteratorsAndFreesWhoWaits()
    {
        var stopped = _host.StartRoutine(Outer());
        var waiting = _host.StartRoutine(One(stopped));
        stopped.Stop();
        // Checked before any Step: Stop itself runs the finally blocks, the innermost first. The
        // routine that waits goes on by the next frame.
        Assert.Equal(["inner", "outer"], _steps);
        Assert.True(stopped.IsDone);
        Step();
        Assert.True(waiting.IsDone);

        IEnumerator Outer()
        {
            try
            {
                yield return Inner();
            }
            finally
            {
                _steps.Add("outer");
            }
        }

        IEnumerator Inner()
        {
            try
            {
                yield return null;
            }
            finally
            {
                _steps.Add("inner");
            }
        }
    }

    [Fact]
    public void ARoutineThatStopsItselfEndsAtItsNextWait()
    {
        Routine? self = null;
        self = _host.StartRoutine(Steps());
        Step(3);
        Assert.Equal(["stop", "cleaned"], _steps);
        Assert.True(self.IsDone);

        IEnumerator Steps()
        {
            try
            {
                // This wait lets StartRoutine return and fill self. The first part runs inside
                // that call, when self is still null.
                yield return null;
                _steps.Add("stop");
                self!.Stop();
                // Stop can't cut off an iterator that is running, so the code goes on to this
                // yield. Here the routine ends and its finally block runs, without reaching
                // "never".
                yield return null;
                _steps.Add("never");
            }
            finally
            {
                _steps.Add("cleaned");
            }
        }
    }

    [Fact]
    public void AFailedRoutineIsLoggedAndWhoWaitsGoesOn()
    {
        var failing = _host.StartRoutine(Fail());
        var waiting = _host.StartRoutine(One(failing));
        Step(2);
        Assert.True(waiting.IsDone);
        Assert.Equal(1, Errors);

        static IEnumerator Fail()
        {
            // The wait moves the exception out of the StartRoutine call and into a later frame,
            // when the other routine is already waiting for this one.
            yield return null;
            throw new InvalidOperationException("broken");
        }
    }

    [Fact]
    public void ARoutineThatNeverWaitsLetsTheFrameGoOn()
    {
        var turns = 0;
        var routine = _host.StartRoutine(Restless());
        Step(3);
        Assert.False(routine.IsDone);
        // The turns of the start call and of three frames are counted together. The loop has to be
        // broken off somewhere, yet the routine stays alive and the error is logged once, not once
        // a frame.
        Assert.InRange(turns, 1000, 100_000);
        Assert.Equal(1, Errors);

        IEnumerator Restless()
        {
            for (; ; turns++) yield return Wait.Seconds(0);
        }
    }

    [Fact]
    public void RoutinesEndWhenTheirNodeIsSwitchedOff()
    {
        var routine = _host.StartRoutine(One(Wait.Seconds(1)));
        _host.Node.Active = false;
        Assert.True(routine.IsDone);
        // On a node that is switched off a routine is done as soon as it is started, even though
        // One(null) would otherwise wait a frame.
        Assert.True(_host.StartRoutine(One(null)).IsDone);
    }

    [Fact]
    public void ARoutineMayDestroyItsOwnNodeAndFinishWhatItSays()
    {
        _host.StartRoutine(Steps());
        Step();
        Assert.Equal(["after"], _steps);

        IEnumerator Steps()
        {
            yield return null;
            // Destroying the node doesn't break off the part that is running, so the line after it
            // still adds its word.
            _host.Node.Destroy();
            _steps.Add("after");
        }
    }

    [Fact]
    public void FixedStepsAndTheEndOfTheFrameHaveTheirOwnPlace()
    {
        _host.Begin(() => _steps.Add("frame"));
        _host.StartRoutine(After(Wait.FixedStep, "fixed"));
        _host.StartRoutine(After(Wait.EndOfFrame, "end"));
        // Started last but expected before "end": the order comes from the kind of wait, not from
        // the order of the starts. A null wait goes on after OnFrame.
        _host.StartRoutine(After(null, "next"));
        Step();
        Assert.Equal(["fixed", "frame", "next", "end"], _steps);
    }

    static IEnumerator Nothing()
    {
        yield break;
    }

    /// <summary>
    /// Ends right after its single wait, so IsDone on its routine tells whether that wait is over.
    /// </summary>
    static IEnumerator One(object? wait)
    {
        yield return wait;
    }

    IEnumerator After(object? wait, string step)
    {
        yield return wait;
        _steps.Add(step);
    }

    sealed class Host : Component
    {
        Action? _next;

        public void Begin(Action next) => _next = next;

        protected override void OnFrame()
        {
            _next?.Invoke();
            // Cleared after the call, so an action runs in one frame only. A Begin made from
            // within the action would be wiped here.
            _next = null;
        }
    }
}
