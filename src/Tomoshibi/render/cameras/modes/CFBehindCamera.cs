namespace Tomoshibi;

/// <summary>Looks over the shoulder of a unit, from where it stood when the shot began.</summary>
public sealed class CFBehindCamera : StandingShot
{
    private protected override Vector3 Offset => new(1, 3, -3);
}
