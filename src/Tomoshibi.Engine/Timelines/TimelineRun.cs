/*
 * Carries one play from Start through any number of Evaluate calls to Stop. Each evaluation places
 * the clips, lets them leave or enter, then prepares and processes them together with the mixers.
 * Hooks may stop or restart the director, which drops its run before it calls Stop; from then on
 * Tell, which asks Runs, falls silent. Leave and Stop go through Guard directly, so the closing
 * hooks still arrive.
 */
namespace Tomoshibi.Engine;

/// <summary>One play of a timeline.</summary>
sealed class TimelineRun
{
    /// <summary>
    /// Counted up before use, so the first evaluation gets 1 and the unset _frame that Start hands
    /// out has 0.
    /// </summary>
    static ulong s_lastFrameId;

    readonly Director _director;
    readonly TrackRun[] _tracks;
    readonly double _duration;
    FrameInfo _frame;
    /// <summary>
    /// The time of the last evaluation: going from 1.5 to 1.25 gives a Delta of -0.25.
    /// </summary>
    double _time;

    public TimelineRun(Timeline timeline, Director director)
    {
        (_director, _duration, _time) = (director, timeline.Duration, director.Time);
        _tracks = Array.ConvertAll(timeline.Tracks, track => new TrackRun(track, director));
    }

    public void Start()
    {
        foreach (var track in _tracks)
        {
            foreach (var clip in track.Clips) Tell(clip.Behaviour, static (clip, _) => clip.OnGraphStart());
            Tell(track.Mixer, static (mixer, _) => mixer.OnGraphStart());
        }
    }

    public void Evaluate(double time)
    {
        _frame = new FrameInfo(++s_lastFrameId, (float)(time - _time), 1);
        _time = time;
        MoveClips();
        Prepare();
        Process();
    }

    /// <summary>Tells all clips and mixers of the end, although <see cref="Director.Runs"/> is false by now.</summary>
    public void Stop()
    {
        // Playing clips on all tracks get OnPause before the first OnGraphStop.
        foreach (var track in _tracks)
            foreach (var clip in track.Clips)
                if (clip.IsPlaying) Leave(clip);
        foreach (var track in _tracks)
        {
            foreach (var clip in track.Clips) Guard(clip.Behaviour, _frame, static (clip, _) => clip.OnGraphStop());
            Guard(track.Mixer, _frame, static (mixer, _) => mixer.OnGraphStop());
        }
    }

    void MoveClips()
    {
        // All clips have their new time and weight before a hook runs, and old ones leave before
        // new ones enter, across tracks.
        foreach (var track in _tracks)
            foreach (var clip in track.Clips) clip.MoveTo(_time, _duration);
        foreach (var track in _tracks)
            foreach (var clip in track.Clips)
                if (clip.IsPlaying && !clip.IsUnderPlayhead) Leave(clip);
        foreach (var track in _tracks)
            foreach (var clip in track.Clips)
                if (!clip.IsPlaying && clip.IsUnderPlayhead) Enter(clip);
    }

    void Prepare()
    {
        foreach (var track in _tracks) Tell(track.Mixer, static (mixer, frame) => mixer.OnPrepare(frame));
        foreach (var track in _tracks)
            foreach (var clip in track.Clips)
                if (clip.IsPlaying) Tell(clip.Behaviour, static (clip, frame) => clip.OnPrepare(frame));
    }

    void Process()
    {
        foreach (var track in _tracks)
        {
            foreach (var clip in track.Clips)
                if (clip.IsPlaying) Tell(clip.Behaviour, static (clip, frame) => clip.OnProcess(frame));
            // After the track's clips, so the mixer can use what they have just processed.
            Tell(track.Mixer, static (mixer, frame) => mixer.OnProcess(frame));
        }
    }

    void Enter(ClipRun clip)
    {
        if (!_director.Runs(this)) return;

        // Set before the hook: if OnPlay stops the director, Stop still finds the clip playing and
        // pauses it.
        clip.IsPlaying = true;
        Tell(clip.Behaviour, static (clip, frame) => clip.OnPlay(frame));
    }

    void Leave(ClipRun clip)
    {
        // Cleared before the hook, so a Stop from within OnPause doesn't pause the clip twice.
        clip.IsPlaying = false;
        Guard(clip.Behaviour, _frame with { Weight = 0 }, static (clip, frame) => clip.OnPause(frame));
    }

    void Tell(ClipBehaviour clip, Action<ClipBehaviour, FrameInfo> hook)
    {
        if (_director.Runs(this)) Guard(clip, _frame with { Weight = clip.Weight }, hook);
    }

    void Tell(TrackMixer mixer, Action<TrackMixer, FrameInfo> hook)
    {
        // A hook before this one may have stopped the director.
        if (_director.Runs(this)) Guard(mixer, _frame, hook);
    }

    static void Guard<T>(T node, FrameInfo frame, Action<T, FrameInfo> hook)
    {
        try
        {
            hook(node, frame);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
