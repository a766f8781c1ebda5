namespace Tomoshibi;

/// <summary>
/// Routines in time: the inserted ones run side by side, each from its own second on; when all have ended the appended
/// ones run one after another, and then the completion action.
/// </summary>
public sealed class CoroutineSequence(Component owner)
{
    readonly List<(float AtPosition, IEnumerator Steps)> _insertedEnumerators = [];
    readonly List<IEnumerator> _appendedEnumerators = [];
    readonly List<Routine> _coroutines = [];
    readonly List<CoroutineSequence> _sequences = [];
    Action? _onCompleted;
    int _stops;

    public CoroutineSequence Insert(float atPosition, IEnumerator enumerator)
    {
        _insertedEnumerators.Add((atPosition, enumerator));
        return this;
    }

    public CoroutineSequence Insert(float atPosition, CoroutineSequence sequence)
    {
        _sequences.Add(sequence);
        return Insert(atPosition, sequence.GetEnumerator());
    }

    public CoroutineSequence InsertCallback(float atPosition, Action callback) => Insert(atPosition, GetCallbackEnumerator(callback));

    public CoroutineSequence Append(IEnumerator enumerator)
    {
        _appendedEnumerators.Add(enumerator);
        return this;
    }

    public CoroutineSequence Append(CoroutineSequence sequence)
    {
        _sequences.Add(sequence);
        return Append(sequence.GetEnumerator());
    }

    public CoroutineSequence AppendCallback(Action callback) => Append(GetCallbackEnumerator(callback));

    public CoroutineSequence AppendInterval(float seconds) => Append(GetWaitForSecondsEnumerator(seconds));

    /// <summary>All actions given run, in order.</summary>
    public CoroutineSequence OnCompleted(Action action)
    {
        _onCompleted += action;
        return this;
    }

    public Routine Play()
    {
        return Start(GetEnumerator());
    }

    /// <summary>Ends everything and empties the sequence. The completion action does not run.</summary>
    public void Stop()
    {
        _stops++;
        foreach (var routine in _coroutines) routine.Stop();
        foreach (var sequence in _sequences) sequence.Stop();
        _coroutines.Clear();
        _insertedEnumerators.Clear();
        _appendedEnumerators.Clear();
        _sequences.Clear();
    }

    // The first step runs at once and may call Stop, before the routine is in _coroutines.
    Routine Start(IEnumerator steps)
    {
        var stops = _stops;
        var routine = owner.StartRoutine(steps);
        if (_stops == stops) _coroutines.Add(routine);
        else routine.Stop();
        return routine;
    }

    IEnumerator GetEnumerator()
    {
        var (left, stops) = (_insertedEnumerators.Count, _stops);
        foreach (var (atPosition, steps) in _insertedEnumerators.ToArray())
        {
            Start(RunInserted(atPosition, steps, () => left--));
            if (_stops != stops) yield break;
        }

        while (left > 0) yield return null;

        foreach (var steps in _appendedEnumerators.ToArray())
        {
            yield return steps;
            if (_stops != stops) yield break;
        }

        _onCompleted?.Invoke();
    }

    // One failing item must not hold up the rest, so its end counts however it comes.
    static IEnumerator RunInserted(float atPosition, IEnumerator steps, Action onEnded)
    {
        try
        {
            if (atPosition > 0) yield return Wait.Seconds(atPosition);
            yield return steps;
        }
        finally
        {
            onEnded();
        }
    }

    static IEnumerator GetCallbackEnumerator(Action callback)
    {
        callback();
        yield break;
    }

    static IEnumerator GetWaitForSecondsEnumerator(float seconds)
    {
        yield return Wait.Seconds(seconds);
    }
}
