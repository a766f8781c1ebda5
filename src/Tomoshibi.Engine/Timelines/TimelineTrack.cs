namespace Tomoshibi.Engine;

/// <summary>A row of clips of one kind, which act together through a mixer.</summary>
[Saved]
public abstract class TimelineTrack
{
    public TimelineClip[] Clips = [];

    public abstract TrackMixer CreateMixer(Director director);
}
