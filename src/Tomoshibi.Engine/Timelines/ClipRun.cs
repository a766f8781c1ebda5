namespace Tomoshibi.Engine;

/// <summary>A clip that is being played, and where the playhead is.</summary>
sealed class ClipRun
{
    readonly TimelineClip _clip;
    double _rise;
    double _fall;

    public ClipRun(TimelineClip clip, ClipBehaviour behaviour)
    {
        (_clip, _rise, _fall, Behaviour) = (clip, clip.EaseIn, clip.EaseOut, behaviour);
        behaviour.Duration = clip.Duration;
    }

    public ClipBehaviour Behaviour { get; }

    public bool IsUnderPlayhead { get; private set; }

    /// <summary>Whether the behaviour was told that it plays, and not yet that it ended.</summary>
    public bool IsPlaying { get; set; }

    /// <summary>Where two clips overlap, one falls as the other rises.</summary>
    public void BlendInto(ClipRun next)
    {
        var overlap = _clip.End - next._clip.Start;
        if (overlap <= 0 || next._clip.Start <= _clip.Start || next._clip.End < _clip.End) return;

        _fall = Math.Max(_fall, overlap);
        next._rise = Math.Max(next._rise, overlap);
    }

    /// <summary>A clip ends just before its end, but at the end of the whole timeline its last moment is still seen.</summary>
    public void MoveTo(double time, double timelineEnd)
    {
        IsUnderPlayhead = time >= _clip.Start && (time < _clip.End || time >= timelineEnd && _clip.End >= timelineEnd);
        Behaviour.Time = time - _clip.Start + _clip.ClipIn;
        Behaviour.Weight = IsUnderPlayhead ? Math.Min(Ramp(time - _clip.Start, _rise), Ramp(_clip.End - time, _fall)) : 0;
    }

    static float Ramp(double way, double length) => way < length ? (float)(way / length) : 1;
}
