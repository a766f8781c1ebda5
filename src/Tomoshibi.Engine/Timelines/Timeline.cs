namespace Tomoshibi.Engine;

/// <summary>A sequence of clips on tracks, which a <see cref="Director"/> plays.</summary>
public sealed class Timeline : EngineObject, ICheckedAsset
{
    [Saved] double _duration;

    public TimelineTrack[] Tracks = [];

    /// <summary>Seconds: up to the end of the last clip unless set.</summary>
    public double Duration
    {
        get
        {
            if (_duration > 0) return _duration;

            var end = 0.0;
            foreach (var track in Tracks)
                foreach (var clip in track.Clips) end = Math.Max(end, clip.End);
            return end;
        }
        set => _duration = value;
    }

    void ICheckedAsset.Check()
    {
        foreach (var track in Tracks)
        {
            ICheckedAsset.Demand(track is not null, "A track of an unknown kind.");
            foreach (var clip in track!.Clips)
                ICheckedAsset.Demand(double.IsFinite(clip.Start + clip.Duration + clip.ClipIn), "A clip without a time.");
        }
    }
}
