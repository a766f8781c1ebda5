namespace Tomoshibi.Engine;

/// <summary>A row of clips of one kind, which act together through a mixer.</summary>
[Saved]
public abstract class TimelineTrack
{
    public TimelineClip[] Clips = [];

    /// <summary>The plain mixer does nothing: for tracks whose clips act each for itself.</summary>
    public virtual TrackMixer CreateMixer(Director director) => new();
}
