namespace Tomoshibi.Engine;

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
