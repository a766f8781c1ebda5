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
        var routine = owner.StartRoutine(GetEnumerator());
        _coroutines.Add(routine);
        return routine;
    }

    /// <summary>Ends everything and empties the sequence. The completion action does not run.</summary>
    public void Stop()
    {
        foreach (var routine in _coroutines) routine.Stop();
        foreach (var sequence in _sequences) sequence.Stop();
        _coroutines.Clear();
        _insertedEnumerators.Clear();
        _appendedEnumerators.Clear();
        _sequences.Clear();
    }

    IEnumerator GetEnumerator()
    {
        var left = _insertedEnumerators.Count;
        foreach (var (atPosition, steps) in _insertedEnumerators.ToArray())
            _coroutines.Add(owner.StartRoutine(RunInserted(atPosition, steps, () => left--)));
        while (left > 0) yield return null;

        foreach (var steps in _appendedEnumerators.ToArray()) yield return steps;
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
