namespace Tomoshibi;

/// <summary>A walk along the corners of a path: it gathers speed, and slows down and turns to its goal at the end.</summary>
sealed class PathWalk
{
    const float DegreesPerSecond = 180;
    const float SlowestSpeed = 0.5f;

    int _next;

    /// <summary>Fill in the corners, then call <see cref="Begin"/>.</summary>
    public List<Vector3> Path { get; } = [];

    /// <summary>Metres a second at present.</summary>
    public float Speed { get; private set; }

    public float MaxSpeed { get; set; } = 5;

    public float Acceleration { get; set; } = 6;

    /// <summary>How near to the end the slow part begins.</summary>
    public float NearLength { get; set; } = 2.1f;

    /// <summary>Walks the present path from its first corner, without stopping before.</summary>
    public void Begin() => _next = 0;

    /// <summary>Goes on for a time.</summary>
    /// <returns>Whether the end is reached. Without a path it is where the walker stands.</returns>
    public bool Step(ref Vector3 position, ref Quaternion rotation, Quaternion goalRotation, float seconds)
    {
        var faster = Math.Min(MaxSpeed, Speed + Acceleration * seconds);
        while (_next < Path.Count - 1 && Vector3.Distance(Path[_next], position) < faster * seconds) _next++;
        var (corner, end) = Path.Count > 0 ? (Path[_next], Path[^1]) : (position, position);
        var rest = Vector3.Distance(end, position);

        var isFar = rest > NearLength;
        Speed = isFar ? faster : Math.Max(Speed - Acceleration * seconds, SlowestSpeed);
        var aim = isFar ? Along(corner - position, rotation) : goalRotation;
        rotation = Maths.RotateTowards(rotation, aim, DegreesPerSecond * seconds);

        var hasArrived = rest < Speed * seconds;
        position = hasArrived ? end : Maths.MoveTowards(position, corner, Speed * seconds);
        if (hasArrived) rotation = goalRotation;
        return hasArrived;
    }

    public void Stop() => Speed = 0;

    // Feet stay flat on steep ways, and keep their direction on upright ones.
    static Quaternion Along(Vector3 way, Quaternion old)
    {
        way.Y = 0;
        return Maths.LookRotation(way, Vector3.UnitY, old);
    }
}
