namespace Tomoshibi;

/// <summary>Flies at a speed of its own: far targets are hit later.</summary>
public sealed class LongRangeBullet : BulletBase
{
    /// <summary>Units a second, seen from above.</summary>
    public float m_Speed = 1;

    private protected override float FlightTime(Vector3 target, Vector3 gunner, bool mainTarget)
    {
        var way = target - gunner;
        return (way with { Y = 0 }).Length() / m_Speed;
    }
}
