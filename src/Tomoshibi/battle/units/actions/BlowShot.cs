namespace Tomoshibi;

/// <summary>Films a plain blow from nearby. What flies is seen off by the attacker, and awaited at the target.</summary>
public sealed class BlowShot : CFPathCamera
{
    /// <summary>Only a blow that the target falls by is filmed. Any other is over before it is seen.</summary>
    public bool m_OnlyFinishing;

    /// <summary>The seconds of the path that lie at the attacker; the rest lies at the target. 0 for all.</summary>
    public float m_SecondsAtAttacker;

    UnitController? _attacker;

    // The damage is decided right after the shot has been opened, and before it films.
    bool Films => !m_OnlyFinishing || _attacker.OrNull() is { IsFinishing: true };

    public override void ForcusUnit(UnitControllerBase focusUnit, UnitControllerBase traceUnit) => _attacker = traceUnit as UnitController;

    /// <summary>Shots are made for people: of somebody taller they must stand further away.</summary>
    public static void MakeRoom(CameraShot shot, float height) =>
        shot.Node.LocalScale = Vector3.Max(shot.Node.LocalScale, Vector3.One * Math.Min(height / 1.25f, 2));

    public override void ResetCamera()
    {
        if (!Films) return;

        if (m_SecondsAtAttacker == 0) MakeRoom();
        base.ResetCamera();
    }

    void MakeRoom()
    {
        if (_attacker.OrNull()?.MainTarget.OrNull() is { } target) MakeRoom(this, target.modelSize);
    }

    public override bool CameraUpdate()
    {
        if (!Films) return false;

        if (m_SecondsAtAttacker > 0 && m_T > m_SecondsAtAttacker && _attacker.OrNull()?.MainTarget.OrNull() is { } target)
        {
            (Node.Position, Node.Rotation) = (target.Node.Position, target.Node.Rotation);
            MakeRoom();
        }

        return base.CameraUpdate();
    }

    // What is never seen leaves the camera where it is.
    public override bool GetKillPositionResetFlag() => Films && base.GetKillPositionResetFlag();
}
