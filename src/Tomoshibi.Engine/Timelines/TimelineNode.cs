namespace Tomoshibi.Engine;

/// <summary>
/// What acts while a timeline plays. Its hooks run inside the director's calls; one that throws is logged and ends that call
/// only.
/// </summary>
public abstract class TimelineNode
{
    /// <summary>The director begins to play: all clips and mixers are there.</summary>
    protected internal virtual void OnGraphStart()
    {
    }

    /// <summary>The last call. References are still bound.</summary>
    protected internal virtual void OnGraphStop()
    {
    }

    /// <summary>Before anything of this evaluation is processed.</summary>
    protected internal virtual void OnPrepare(FrameInfo frame)
    {
    }

    protected internal virtual void OnProcess(FrameInfo frame)
    {
    }
}

/// <summary>A clip that is being played. It is prepared and processed while the playhead is on it.</summary>
public abstract class ClipBehaviour : TimelineNode
{
    /// <summary>Seconds into the clip's content.</summary>
    public double Time { get; internal set; }

    public double Duration { get; internal set; }

    /// <summary>The part of the clip that has gone by.</summary>
    public float Progress => (float)(Time / Math.Max(Duration, 0.0001));

    /// <summary>How much the clip counts; 0 while the playhead is elsewhere.</summary>
    public float Weight { get; internal set; }

    /// <summary>The playhead has come to the clip.</summary>
    protected internal virtual void OnPlay(FrameInfo frame)
    {
    }

    /// <summary>The playhead has left the clip, or the director stops on it.</summary>
    protected internal virtual void OnPause(FrameInfo frame)
    {
    }
}

/// <summary>Acts for all clips of a track together, in every evaluation, also where there is no clip.</summary>
public class TrackMixer : TimelineNode
{
    ClipBehaviour[] _inputs = [];

    /// <summary>The clips, in the order of the track.</summary>
    public ReadOnlySpan<ClipBehaviour> Inputs => _inputs;

    internal void Connect(ClipBehaviour[] inputs) => _inputs = inputs;
}
