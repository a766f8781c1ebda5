namespace Tomoshibi;

/// <summary>Turns the heads of the targets to the camera.</summary>
public sealed class TLTargetsLookAtCamera : Component, ITLEffect
{
    /// <summary>How far, over the clip from 0 to 1.</summary>
    public Curve m_Power = new();

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        Turn(tbulu, true, m_Power.Evaluate(clip.Progress));

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) => Turn(tbulu, false, 0);

    static void Turn(TimelineBaseUnitLineUp tbulu, bool isOn, float blend)
    {
        foreach (var target in tbulu.targetUnits)
            if (target.Alive() && target != tbulu.unit) target.LookAtCamera(isOn, blend);
    }
}
