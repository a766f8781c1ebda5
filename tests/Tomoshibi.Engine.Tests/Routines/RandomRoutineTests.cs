/*
 * Starts a routine on one of ten random hosts in each of 500 frames, switching hosts on and off in
 * between, and then steps until none is left. _open counts the bodies of Run that have been
 * entered but not left: Run adds one at its start and takes it off in its finally, so finishing,
 * stopping and throwing must all lead back to zero.
 */
using System.Collections;

namespace Tomoshibi.Engine.Tests;

/// <summary>Routines that nest, wait for and stop each other at random: each cleans up exactly once, and none waits for ever.</summary>
public class RandomRoutineTests : EngineTest
{
    /// <summary>
    /// Holds the routines begun through Start; a Run nested by yielding it directly is counted in
    /// _open alone.
    /// </summary>
    readonly List<Routine> _routines = [];
    readonly List<Host> _hosts = [];
    Random _random = new();
    int _open;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AllCleanUpAndNoneIsForgotten(int seed)
    {
        _random = new Random(seed);
        for (var i = 0; i < 10; i++) _hosts.Add(new Node().Add<Host>());
        for (var frame = 0; frame < 500; frame++)
        {
            Start();
            if (_random.Next(20) == 0) Pick(_hosts).Node.Active ^= true;
            Step();
        }

        // Tasks take real time.
        for (var i = 0; i < 20_000 && _open > 0; i++, Thread.Sleep(1)) Step();
        // The loop above gives up after 20,000 steps, so a routine that waits for ever fails here
        // and does not hang the test. Hosts may still be switched off, and their routines must
        // have ended as well.
        Assert.Equal(0, _open);
        Assert.All(_routines, routine => Assert.True(routine.IsDone));
        // The throws in Run are the only errors that may be logged.
        Assert.DoesNotContain(Logged, line => line.Level >= LogLevel.Error && !line.Text.Contains("on purpose"));
    }

    Routine? Start()
    {
        var host = Pick(_hosts);
        // A switched-off host starts nothing. The null then makes "yield return Start()" a wait of
        // one frame.
        if (!host.Node.Active) return null;

        var routine = host.StartRoutine(Run(_random.Next(6)));
        _routines.Add(routine);
        return routine;
    }

    IEnumerator Run(int steps)
    {
        // Runs when the routine is first advanced, not when Run is called, so one stopped before
        // that is never counted.
        _open++;
        try
        {
            for (; steps > 0; steps--)
            {
                switch (_random.Next(12))
                {
                    case 0: yield return Wait.Seconds(_random.Next(5) / 50f); break;
                    case 1: yield return Wait.FixedStep; break;
                    case 2: yield return Wait.EndOfFrame; break;
                    // One step fewer each time, so the nesting comes to an end.
                    case 3: yield return Run(steps - 1); break;
                    case 4: yield return Start(); break;
                    case 5 when _routines.Count > 0: yield return WaitFor(_routines[^1]); break;
                    // May pick the routine that is running right now, so stopping oneself is
                    // tested too. The same goes for case 9.
                    case 6 when _routines.Count > 0: Pick(_routines).Stop(); break;
                    case 7: yield return Task.Delay(1); break;
                    // Thrown inside the try, so the finally still has to run.
                    case 8 when _random.Next(4) == 0: throw new InvalidOperationException("on purpose");
                    case 9: Pick(_hosts).StopAllRoutines(); break;
                    default: yield return null; break;
                }
            }
        }
        finally
        {
            _open--;
        }
    }

    // Two that wait for each other would rightly wait for ever.
    static IEnumerator WaitFor(Routine other)
    {
        // Gives up after one second, long enough for most waits and short enough to break a
        // circle.
        var end = Time.Now + 1;
        yield return Wait.Until(() => other.IsDone || Time.Now > end);
    }

    T Pick<T>(List<T> list) => list[_random.Next(list.Count)];

    sealed class Host : Component;
}
