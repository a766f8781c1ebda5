namespace Tomoshibi;

/// <summary>Keeps the direction in which the camera looked, and slides and zooms to a unit.</summary>
public sealed class CFFocusCamera : UnitShot
{
    // Seconds.
    public float m_SlideSmoothTime = 0.2f;
    public float m_ZoomSmoothTime = 0.2f;
    public float m_MaxDuration = 10;

    /// <summary>From the camera to what it looks at.</summary>
    public float m_Distance = 3;

    public float m_TargetFOV = 60;

    /// <summary>Keeps the height of the view as it was.</summary>
    public bool m_DisableFOV;

    /// <summary>What it looks at, as the unit sees it.</summary>
    public Vector3 m_TargetOffset = new(0, 1.2f, 0);

    CameraView _start;
    Vector3 _way;
    Vector3 m_CrossPos;
    float m_Diff;
    float m_CurrFOV;
    Vector3 m_TrackVelocity;
    float m_fTrackVelocity;
    float m_fTrackFOV;

    private protected override float RestSeconds => m_MaxDuration;

    public override void LinkUpCamera()
    {
        if (CameraController.instance is not { } rig) return;

        _start = rig.GetCameraPos();
        _way = Vector3.Normalize(_start.Direction);
        (m_CrossPos, m_CurrFOV) = (_start.Anchor, _start.Fov);
    }

    public override void ForcusUnit(UnitControllerBase focusUnit, UnitControllerBase traceUnit)
    {
        base.ForcusUnit(focusUnit, traceUnit);
        m_Diff = DistanceOf(FocusPoint(traceUnit));
    }

    public override bool CameraUpdate()
    {
        if (!m_Unit.Alive()) return false;

        var dt = GameTime.deltaTime;
        var focus = FocusPoint(m_Unit);
        var distance = DistanceOf(focus);
        m_CrossPos = Maths.SmoothDamp(m_CrossPos, focus - _way * distance, ref m_TrackVelocity, m_SlideSmoothTime, dt);
        m_Diff = Maths.SmoothDamp(m_Diff, m_Distance, ref m_fTrackVelocity, m_ZoomSmoothTime, dt);
        m_CurrFOV = Maths.SmoothDamp(m_CurrFOV, m_TargetFOV, ref m_fTrackFOV, m_ZoomSmoothTime, dt);

        var anchor = m_CrossPos + _way * (distance - m_Diff);
        CameraController.instance?.SetCameraPos(new(anchor, anchor + _way, _start.Up, m_DisableFOV ? _start.Fov : m_CurrFOV));
        m_Countdown -= dt;
        return m_Countdown > 0 && m_Alive;
    }

    Vector3 FocusPoint(UnitControllerBase unit) =>
        unit.cachedTransform.Position + Vector3.Transform(m_TargetOffset, unit.cachedTransform.Rotation);

    /// <summary>How far a point lies ahead of where the camera was.</summary>
    float DistanceOf(Vector3 point) => Vector3.Dot(point - _start.Anchor, _way);
}
