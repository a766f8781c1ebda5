/*
 * Swings the camera's place around the marked focus and hands each view to CameraController, which
 * eases there; a reset puts it at the unswung mark at once. The shot ends when its unit is gone or
 * when GoesOn says so.
 */
namespace Tomoshibi;

/// <summary>Looks from one marked point at another, and swings slowly to and fro.</summary>
public sealed class CFFixedPointCamera : UnitShot
{
    public PathCameraAnchor m_Anchor = null!;
    public PathCameraFocus m_Focus = null!;

    /// <summary>Seconds there and back.</summary>
    public float m_SwingSpeed = 45;

    /// <summary>Degrees to each side.</summary>
    public float m_SwingDeg = 10;

    float _time;

    private protected override float RestSeconds => 0.6f;

    CameraView Marked => new(m_Anchor.Node.Position, m_Focus.Node.Position, m_Anchor.Node.Up, m_Focus.m_FOV);

    public override void ResetCamera() => CameraController.instance?.ResetCameraPos(Marked);

    public override bool CameraUpdate()
    {
        if (!m_Unit.Alive()) return false;

        var view = Marked;
        // With 45 seconds and 10 degrees: 0 at the start, 10 after 11.25 seconds, -10 after 33.75.
        var swing = Maths.FromEuler(new(0, m_SwingDeg * MathF.Sin(MathF.Tau * _time / m_SwingSpeed), 0));
        _time += GameTime.deltaTime;
        CameraController.instance?.SetCameraPos(view with { Anchor = view.Focus - Vector3.Transform(view.Direction, swing) });
        // A unit that is neither idle nor dead keeps refilling the countdown.
        if (m_Unit.state is not (UnitControllerBase.State.Idle or UnitControllerBase.State.Dead)) m_Countdown = RestSeconds;
        return GoesOn();
    }

    public override void DirectCamera(in Matrix4x4 mtr, Node cp, Camera cm, bool fPlayerSide, float t) => Place(cp, cm, Marked, mtr);
}
