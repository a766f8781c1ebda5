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
