namespace Tomoshibi;

/// <summary>Looks back at a unit from in front of where it stood.</summary>
public sealed class CFFrontCamera : StandingShot
{
    public float m_Scale = 1;

    private protected override Vector3 Offset => new Vector3(-1, 5, 12) * m_Scale;
}
