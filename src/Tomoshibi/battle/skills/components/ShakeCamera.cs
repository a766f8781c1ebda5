namespace Tomoshibi;

/// <summary>Shakes the camera while a skill plays: in battle by the time of the battle, in previews by that of its clip.</summary>
public sealed class ShakeCamera : Component, ITLEffect
{
    // How far to the right and up, by seconds.
    public Curve m_XCurve = new();
    public Curve m_YCurve = new();

    float m_T;

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu)
    {
        var t = (float)clip.Time;
        TimelineBridge.AddCameraShakeOffset(frame.FrameId, m_XCurve.Evaluate(t), m_YCurve.Evaluate(t));
    }

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        TimelineBridge.AddCameraShakeOffset(frame.FrameId, 0, 0);

    protected override void OnFrame()
    {
        if (!TimelineBridge.GetInGame()) return;

        m_T += GameTime.deltaTime;
        EffectController.instance?.AddCameraShakeOffset(m_XCurve.Evaluate(m_T), m_YCurve.Evaluate(m_T));
    }
}
