namespace Tomoshibi;

/// <summary>
/// A component in an effect template that acts with the clip which shows the copy. What it changes outside of the copy it
/// undoes when the clip ends.
/// </summary>
public interface ITLEffect
{
    /// <summary>Once, when the copy has been made.</summary>
    /// <param name="runInStoppedTime">The effect goes on while the skill stops the battle.</param>
    void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime)
    {
    }

    /// <summary>At every evaluation, the first included.</summary>
    void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu)
    {
    }

    /// <summary>The clip ends, or is cut off. The copy still exists.</summary>
    void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu)
    {
    }
}
