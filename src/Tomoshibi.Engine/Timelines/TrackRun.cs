/*
 * Builds a track's clips, skipping those without an asset, blends overlapping ones and connects
 * the mixer.
 */
namespace Tomoshibi.Engine;

/// <summary>A track that is being played.</summary>
sealed class TrackRun
{
    public TrackRun(TimelineTrack track, Director director)
    {
        Clips = [.. from clip in track.Clips where clip.Asset is not null select new ClipRun(clip, clip.Asset!.Create(director))];
        // Tries each pair both ways; BlendInto turns down the wrong order and a clip with itself.
        foreach (var clip in Clips)
            foreach (var next in Clips) clip.BlendInto(next);
        Mixer = track.CreateMixer(director);
        Mixer.Connect(Array.ConvertAll(Clips, static clip => clip.Behaviour));
    }

    public ClipRun[] Clips { get; }

    public TrackMixer Mixer { get; }
}
