/*
 * Plays coroutine sequences on a runtime that the tests step by hand, and records what happened in
 * _events. Insert places an item at a time counted from the start, while Append queues it behind
 * what is there. Work and Note write a name and the current time, so a test can build a sequence,
 * call Play, advance with Run and then compare the order of events. The constructor starts the
 * runtime before it creates the owner node, and Dispose stops it.
 */
using System.Collections;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class CoroutineSequenceTests : IDisposable
{
    sealed class Owner : Component;

    readonly Owner _owner;
    readonly List<string> _events = [];

    public CoroutineSequenceTests()
    {
        Runtime.Start();
        _owner = new Node().Add<Owner>();
    }

    public void Dispose() => Runtime.Stop();

    /// <summary>
    /// The entry is written after the wait, so an item that is stopped while waiting leaves no
    /// trace.
    /// </summary>
    IEnumerator Work(string name, float seconds)
    {
        yield return Wait.Seconds(seconds);
        _events.Add($"{name} {Time.Now:F1}");
    }

    /// <summary>
    /// Yields once before it throws, so the failure comes from a later step and not from the start
    /// of the routine.
    /// </summary>
    IEnumerator Fail()
    {
        yield return null;
        throw new InvalidOperationException("a model is missing");
    }

    void Note(string name) => _events.Add($"{name} {Time.Now:F1}");

    /// <summary>
    /// Advances in steps of 0.1 seconds: Run(2) makes 20 steps.
    /// </summary>
    static void Run(double seconds)
    {
        for (var i = 0; i < seconds * 10; i++) Runtime.Step(0.1);
    }

    [Fact]
    public void InsertedItemsRunSideBySideThenAppendedOnesInOrder()
    {
        // The nested sequence is not played here; the outer one runs it as an item. "late" starts
        // at 1.5 and works for 1 second, hence 2.5, and the callback at -1 runs at 0.0. The
        // appended items wait for "late", the longest inserted one.
        var nested = new CoroutineSequence(_owner).Append(Work("nested", 1));
        new CoroutineSequence(_owner)
            .Insert(1.5f, Work("late", 1)).Insert(0, Work("early", 1)).InsertCallback(-1, () => Note("at once"))
            .AppendInterval(0.5f).Append(nested).AppendCallback(() => Note("last"))
            .OnCompleted(() => Note("done")).OnCompleted(() => Note("really"))
            .Play();
        Run(6);

        Assert.Equal("at once 0.0|early 1.0|late 2.5", string.Join('|', _events.Take(3)));
        Assert.Equal(["nested", "last", "done", "really"], _events.Skip(3).Select(e => e.Split(' ')[0]));
    }

    [Fact]
    public void AFailingItemDoesNotHoldUpTheRest()
    {
        new CoroutineSequence(_owner).Insert(0, Fail()).Insert(0, Work("other", 1)).OnCompleted(() => Note("done")).Play();
        Run(2);

        Assert.Equal(["other", "done"], _events.Select(e => e.Split(' ')[0]));
    }

    [Fact]
    public void AStoppedSequenceIsEmptyAndDoesNotComplete()
    {
        var sequence = new CoroutineSequence(_owner).Insert(0, Work("a", 1)).Append(Work("b", 1)).OnCompleted(() => Note("done"));
        sequence.Play();
        Run(0.5);
        sequence.Stop();
        Run(3);
        Assert.Empty(_events);

        // Stop has dropped both items but not the completion callback. Playing the empty sequence
        // completes it inside Play, without a step, which gives the single event.
        sequence.Play();
        Assert.Single(_events);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnItemCanStopTheSequenceThatItBelongsTo(bool isInserted)
    {
        var sequence = new CoroutineSequence(_owner);
        if (isInserted) sequence.Insert(0, StopAndWork()).Insert(0, Work("other", 1));
        else sequence.Append(StopAndWork());
        // StopAndWork runs when the sequence reaches it, so Stop is called from inside a running
        // item. Its own "late", its neighbour "other", the appended "next" and the completion must
        // then all stay away.
        sequence.Append(Work("next", 1)).OnCompleted(() => Note("done")).Play();
        Run(4);
        Assert.Empty(_events);

        IEnumerator StopAndWork()
        {
            sequence.Stop();
            yield return Work("late", 1);
        }
    }

    [Fact]
    public void ASafeRoutineEndsWithOneLogEntryAndItsCallerGoesOn()
    {
        // The exception ends the wrapped routine only. The caller resumes after its yield and
        // notes "on", the one event expected.
        _owner.StartRoutine(Caller());
        Run(1);
        Assert.Single(_events);

        IEnumerator Caller()
        {
            yield return new SafeEnumerator(Fail());
            Note("on");
        }
    }
}
