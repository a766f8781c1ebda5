namespace Tomoshibi;

/// <summary>Looks back at a unit from in front of where it stood.</summary>
public sealed class CFFrontCamera : StandingShot
{
    private protected override Vector3 Offset => new(-1, 5, 12);
}
