namespace Tomoshibi.Engine;

/// <summary>A row of clips of one kind, which act together through a mixer.</summary>
[Saved]
public abstract class TimelineTrack
{
    public TimelineClip[] Clips = [];

    /// <summary>Tracks whose clips act each for itself leave it at that.</summary>
    public virtual TrackMixer CreateMixer(Director director) => new();
}
