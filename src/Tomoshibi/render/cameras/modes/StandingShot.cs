namespace Tomoshibi;

/// <summary>Films the place where a unit stood when the shot began.</summary>
public abstract class StandingShot : UnitShot
{
    /// <summary>Multiplies the distance between the camera and the unit.</summary>
    public float m_Scale = 1;

    Vector3 m_BasePos;
    Quaternion m_BaseRot;

    /// <summary>Where the camera is, as the unit sees it.</summary>
    private protected abstract Vector3 Offset { get; }

    private protected override float RestSeconds => 0.5f;

    public override void ForcusUnit(UnitControllerBase focusUnit, UnitControllerBase traceUnit)
    {
        base.ForcusUnit(focusUnit, traceUnit);
        (m_BasePos, m_BaseRot) = (focusUnit.cachedTransform.Position, focusUnit.cachedTransform.Rotation);
    }

    public override bool CameraUpdate()
    {
        if (!m_Unit.Alive()) return false;

        var anchor = m_BasePos + Vector3.Transform(Offset * m_Scale, m_BaseRot);
        CameraController.instance?.SetCameraPos(new(anchor, m_BasePos + Vector3.UnitY, Vector3.UnitY, 60));
        return GoesOn();
    }
}
