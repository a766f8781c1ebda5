namespace Tomoshibi;

/// <summary>Tints everything.</summary>
public sealed class TLGlobalColor : Component, ITLEffect
{
    /// <summary>Its alpha doesn't count.</summary>
    public Color m_TargetColor = Color.Black;

    /// <summary>How strong the tint is, over the clip from 0 to 1.</summary>
    public Curve m_Power = new();

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        TimelineBridge.GlobalColor(frame.FrameId, m_TargetColor.WithAlpha(m_Power.Evaluate(clip.Progress)));

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        TimelineBridge.GlobalColor(frame.FrameId, Color.Clear);
}
