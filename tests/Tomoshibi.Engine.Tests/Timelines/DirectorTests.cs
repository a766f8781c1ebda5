/*
 * Checks which calls a Director makes to the clips and mixers of a timeline, in which order and
 * with which times and weights. Play builds a timeline with one track for each array of clips and
 * starts it; At moves the playhead and evaluates. Note and Recorder stand in for real clips and
 * mixers and write each call into _calls, which they find through the director's reference
 * "calls". Told returns what was written and empties the list, so a comparison covers only the
 * calls since the last one.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class DirectorTests : EngineTest
{
    readonly List<string> _calls = [];
    readonly Director _director;

    public DirectorTests()
    {
        _director = new Node().Add<Director>();
        // Must be set before a timeline plays, because Note and Recorder cast this reference to a
        // list at their first call.
        _director.SetReference("calls", _calls);
    }

    [Fact]
    public void EverythingIsToldInOrder()
    {
        Play([Clip("a", 0, 1), Clip("b", 1, 1)], [Clip("c", 0.5, 1.5)]);
        // Starting goes track by track, the clips first and then their mixer. Clips that are not
        // yet due are started too.
        Assert.Equal("start a, start b, start mixer, start c, start mixer", Told());

        At(0.75);
        // Preparing and processing differ in order: all mixers are prepared before the clips, but
        // each mixer is processed after the clips of its own track. Times are local to the clip: c
        // began at 0.5, so 0.75 is 0.25 for it.
        Assert.Equal("play a, play c, prepare mixer, prepare mixer, prepare a, prepare c, "
            + "process a 0.75, process mixer a, process c 0.25, process mixer c", Told());
        At(1);
        // At 1, a is over and b has begun: a clip holds its start but not its end. That keeps
        // clips that touch from playing together.
        Assert.Equal("pause a, play b, prepare mixer, prepare mixer, prepare b, prepare c, "
            + "process b 0, process mixer b, process c 0.5, process mixer c", Told());
        _director.Stop();
        Assert.Equal("pause b, pause c, stop a, stop b, stop mixer, stop c, stop mixer", Told());
        Assert.False(_director.IsPlaying);
    }

    [Fact]
    public void TheLastMomentIsSeenAndWhatALongFrameSkipsIsNot()
    {
        Play([Clip("a", 0, 1), Clip("skipped", 1, 0.5), Clip("last", 2, 1)]);
        At(0.5);
        // Throws away the calls made so far, so that the next comparison begins at the jump.
        Told();
        At(3);
        Assert.Equal(3, _director.Duration);
        // The playhead jumps from 0.5 to 3 and passes over the clip at 1 to 1.5, which hears
        // nothing. The end of the timeline is the exception to the rule that a clip's end is
        // outside it: last still plays at 3, with local time 1.
        Assert.Equal("pause a, play last, prepare mixer, prepare last, process last 1, process mixer last", Told());
        At(3);
        Assert.Equal("prepare mixer, prepare last, process last 1, process mixer last", Told());
        // Between clips only the mixer acts.
        At(1.75);
        Assert.Equal("pause last, prepare mixer, process mixer", Told());
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0.25, 0.5, 0)]
    [InlineData(1, 1, 0)]
    [InlineData(1.5, 0.75, 0.25)]
    [InlineData(2.5, 0.25, 0.75)]
    [InlineData(3, 0, 1)]
    [InlineData(4.5, 0, 0.5)]
    public void ClipsRiseFallAndBlend(double time, float first, float second)
    {
        // Clip a lies at 0 to 3 and b at 1 to 5, so they blend from 1 to 3. At 1.5 a quarter of
        // that is over, giving 0.75 and 0.25. Outside the overlap the eases count: at 0.25 a has
        // risen half of its 0.5 seconds, and at 4.5 b is halfway through its last second.
        Play([Clip("a", 0, 3, easeIn: 0.5), Clip("b", 1, 4, easeOut: 1)]);
        At(time);
        Assert.Equal((first, second), (Weight("a"), Weight("b")));
        // Weights are read from the notes of the mixer that was processed last, which is the right
        // one here because the timeline has one track.
        float Weight(string name) => Recorder.Last!.Inputs.ToArray().Cast<Note>().First(note => note.Name == name).Weight;
    }

    [Fact]
    public void FramesHaveNumbersOfTheirOwnAndTellTheWayOfThePlayhead()
    {
        Play([Clip("a", 0, 9)]);
        var frames = new List<FrameInfo>();
        // The second 2 evaluates without moving, which gives a delta of 0 but still a new frame
        // number. The step back to 0.5 gives -1.5.
        foreach (var time in new[] { 2, 2, 0.5 })
        {
            At(time);
            frames.Add(Recorder.Last!.Frame);
        }

        Assert.Equal([2, 0, -1.5f], frames.Select(frame => frame.Delta));
        Assert.Equal(3, frames.Select(frame => frame.FrameId).Distinct().Count());
    }

    [Fact]
    public void AClipMayStopItsDirectorOrPlayAnother()
    {
        var other = new Node().Add<Director>();
        // Both directors write into one list, so the calls of the inner timeline show up exactly
        // where they interrupt the outer one.
        other.SetReference("calls", _calls);
        other.Asset = new Timeline { Tracks = [new Track { Clips = [Clip("inner", 0, 1)] }] };
        Play([Clip("outer", 0, 1)], [Clip("late", 0, 1)]);
        // Note.Tell looks up this name after recording the call and runs the action, so all of
        // this happens in the middle of the outer evaluation.
        _director.SetReference("process outer", () =>
        {
            other.Play();
            other.Evaluate();
            _director.Stop();
        });
        Told();
        At(0);
        // Once Stop is called the outer evaluation is given up: late is never processed, nor are
        // the two outer mixers, but what was played is still paused and stopped. The inner
        // timeline runs through in full.
        Assert.Equal("play outer, play late, prepare mixer, prepare mixer, prepare outer, prepare late, process outer 0, "
            + "start inner, start mixer, play inner, prepare mixer, prepare inner, process inner 0, process mixer inner, "
            + "pause outer, pause late, stop outer, stop mixer, stop late, stop mixer", Told());
        Assert.True(other.IsPlaying);
        other.Node.Destroy();
        Step();
        Assert.Equal("pause inner, stop inner, stop mixer", Told());
    }

    [Fact]
    public void AClipThatFailsStopsNothingElse()
    {
        Play([Clip("a", 0, 1)]);
        Told();
        // Tell records the call before it runs this action, so "play a" is still in the list.
        // Prepare and process must follow as if nothing had failed.
        _director.SetReference("play a", new Action(static () => throw new InvalidOperationException()));
        At(0);
        Assert.Equal("play a, prepare mixer, prepare a, process a 0, process mixer a", Told());
        Assert.Equal(1, Errors);
    }

    static TimelineClip Clip(string name, double start, double duration, double easeIn = 0, double easeOut = 0) =>
        new() { Start = start, Duration = duration, EaseIn = easeIn, EaseOut = easeOut, Asset = new NoteAsset { Name = name } };

    void Play(params TimelineClip[][] tracks)
    {
        _director.Asset = new Timeline { Tracks = Array.ConvertAll(tracks, clips => new Track { Clips = clips }) };
        _director.Play();
    }

    void At(double time)
    {
        _director.Time = time;
        _director.Evaluate();
    }

    string Told()
    {
        var told = string.Join(", ", _calls);
        _calls.Clear();
        return told;
    }

    sealed class Track : TimelineTrack
    {
        public override TrackMixer CreateMixer(Director director) => new Recorder(director);
    }

    sealed class NoteAsset : ClipAsset
    {
        public string Name = "";

        public override ClipBehaviour Create(Director director) => new Note(director, Name);
    }

    sealed class Note(Director director, string name) : ClipBehaviour
    {
        public string Name => name;

        protected internal override void OnGraphStart() => Tell("start");

        protected internal override void OnGraphStop() => Tell("stop");

        protected internal override void OnPlay(FrameInfo frame) => Tell("play");

        protected internal override void OnPause(FrameInfo frame) => Tell("pause");

        protected internal override void OnPrepare(FrameInfo frame) => Tell("prepare");

        protected internal override void OnProcess(FrameInfo frame) => Tell("process", $" {Time}");

        /// <summary>
        /// Writes the call, then runs the action a test may have set under the same words. The key
        /// leaves out the extra text: it is "process outer", not "process outer 0".
        /// </summary>
        void Tell(string what, string more = "")
        {
            ((List<string>)director.GetReference("calls")!).Add($"{what} {name}{more}");
            (director.GetReference($"{what} {name}") as Action)?.Invoke();
        }
    }

    sealed class Recorder(Director director) : TrackMixer
    {
        /// <summary>
        /// Static, since a test has no other way to the mixer that the track creates. With several
        /// tracks it holds the one processed last.
        /// </summary>
        public static Recorder? Last { get; private set; }

        public FrameInfo Frame { get; private set; }

        protected internal override void OnGraphStart() => Tell("start mixer");

        protected internal override void OnGraphStop() => Tell("stop mixer");

        protected internal override void OnPrepare(FrameInfo frame) => Tell("prepare mixer");

        protected internal override void OnProcess(FrameInfo frame)
        {
            (Last, Frame) = (this, frame);
            // Inputs without weight are left out, so a mixer between clips writes a bare "process
            // mixer".
            var active = Inputs.ToArray().Cast<Note>().Where(note => note.Weight > 0);
            Tell(string.Join(" ", active.Select(note => note.Name).Prepend("process mixer")));
        }

        void Tell(string what) => ((List<string>)director.GetReference("calls")!).Add(what);
    }
}
