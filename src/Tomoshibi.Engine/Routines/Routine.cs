using System.Collections;

namespace Tomoshibi.Engine;

/// <summary>
/// A running iterator method of a component. What it yields says what it waits for: null the next frame, a
/// <see cref="Wait"/>, another routine, a task, or an iterator that runs as part of it. The handle stays valid after the end.
/// </summary>
public sealed class Routine
{
    /// <summary>Steps in one frame without a wait that takes time: more than any real work needs.</summary>
    const int MaxTurns = 10_000;

    readonly Component _owner;
    readonly Stack<IEnumerator> _steps = new();
    List<Routine>? _waiting;
    object? _wait;
    long _waitFrame;
    double _waitEnd;
    bool _isRunning;
    bool _isStopped;
    bool _isRestless;

    internal Routine(Component owner, IEnumerator steps)
    {
        _owner = owner;
        _steps.Push(steps);
    }

    /// <summary>True once it ended, failed or was stopped.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Ends the routine and its nested iterators, so that their finally blocks run.</summary>
    public void Stop()
    {
        if (IsDone || _isStopped) return;

        _isStopped = true;
        if (!_isRunning) End();
    }

    internal void Begin() => Advance();

    /// <summary>Goes on when the wait is over, else waits on.</summary>
    internal void Poll(RoutinePhase phase)
    {
        if (IsDone) return;

        if (IsOver(phase)) Advance();
        else RoutineRunner.Add(this, PhaseOf(_wait));
    }

    void Advance()
    {
        if (_isRunning || IsDone) return;

        _isRunning = true;
        for (var turn = 1; !_isStopped && _steps.TryPeek(out var steps); turn++)
        {
            if (!MoveNext(steps)) continue;
            if (_isStopped || !MustWait(turn < MaxTurns ? steps.Current : Breathe(steps.Current))) continue;

            _isRunning = false;
            return;
        }

        _isRunning = false;
        End();
    }

    /// <summary>A routine that never really waits would hold up the frame for ever.</summary>
    object? Breathe(object? wait)
    {
        if (!_isRestless) Log.Error($"{_owner}: a routine goes on and on without letting a frame pass.");
        _isRestless = true;
        if (wait is IEnumerator nested) _steps.Push(nested);
        return null;
    }

    bool MoveNext(IEnumerator steps)
    {
        try
        {
            if (steps.MoveNext()) return true;
        }
        catch (Exception exception)
        {
            // One fault ends the whole routine: the outer iterators counted on the inner one's result.
            Log.Exception(exception);
            _isStopped = true;
            return false;
        }

        _steps.Pop();
        Dispose(steps);
        return false;
    }

    bool MustWait(object? wait)
    {
        if (wait is IEnumerator nested)
        {
            _steps.Push(nested);
            return false;
        }

        if (wait is not (null or Wait or Task or Routine))
        {
            Log.Error($"{_owner}: a routine can't wait for {wait}.");
            wait = null;
        }

        _wait = wait;
        _waitFrame = Time.FrameCount;
        if (wait is Wait timed) _waitEnd = timed.EndTime;
        if (wait is Routine other)
        {
            if (other.IsDone) return false;

            (other._waiting ??= []).Add(this);
            return true;
        }

        if (IsOver(RoutinePhase.None)) return false;

        RoutineRunner.Add(this, PhaseOf(wait));
        return true;
    }

    bool IsOver(RoutinePhase phase) => _wait switch
    {
        null => Time.FrameCount > _waitFrame,
        Wait wait => wait.IsOver(phase, _waitEnd),
        Task task => task.IsCompleted,
        _ => false,
    };

    static RoutinePhase PhaseOf(object? wait) => wait is Wait known ? known.Phase : RoutinePhase.Frame;

    void End()
    {
        if (IsDone) return;

        IsDone = true;
        while (_steps.TryPop(out var steps)) Dispose(steps);
        _owner.Forget(this);
        if (_waiting is null) return;

        // After a plain end the waiting ones go on in this frame; after a stop they do so with the next routines.
        foreach (var routine in _waiting)
        {
            routine._wait = Task.CompletedTask;
            if (_isStopped) RoutineRunner.Add(routine, RoutinePhase.Frame);
            else routine.Advance();
        }
    }

    static void Dispose(IEnumerator steps)
    {
        try
        {
            (steps as IDisposable)?.Dispose();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
