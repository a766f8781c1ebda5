namespace Tomoshibi.Engine;

/// <summary>Acts for all clips of a track together, in every evaluation, also where there is no clip.</summary>
public class TrackMixer : TimelineNode
{
    ClipBehaviour[] _inputs = [];

    /// <summary>The clips, in the order of the track.</summary>
    public ReadOnlySpan<ClipBehaviour> Inputs => _inputs;

    internal void Connect(ClipBehaviour[] inputs) => _inputs = inputs;
}
