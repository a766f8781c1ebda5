namespace Tomoshibi.Engine;

/// <summary>A piece of a <see cref="NavMesh"/>. Seen from above its corners go round against the clock.</summary>
sealed class NavPolygon(Vector3[] corners)
{
    public Vector3[] Corners => corners;

    /// <summary>For each edge, from its corner to the next, the number of the piece beyond it; below 0 where there is none.</summary>
    public int[] Neighbours { get; } = Array.ConvertAll(corners, static _ => -1);

    /// <summary>Seen from above: above 0 where the point lies to the left of who goes from one place to another.</summary>
    public static float Turn(Vector3 from, Vector3 to, Vector3 point) =>
        (to.X - from.X) * (point.Z - from.Z) - (to.Z - from.Z) * (point.X - from.X);

    public Vector3 Nearest(Vector3 point)
    {
        var (nearest, distance) = (point, float.PositiveInfinity);
        for (var i = 2; i < corners.Length; i++)
        {
            var candidate = NearestOnTriangle(point, corners[0], corners[i - 1], corners[i]);
            if (Vector3.DistanceSquared(point, candidate) is var found && found >= distance) continue;

            (nearest, distance) = (candidate, found);
        }

        return nearest;
    }

    static Vector3 NearestOnTriangle(Vector3 point, Vector3 a, Vector3 b, Vector3 c)
    {
        var normal = Vector3.Cross(b - a, c - a);
        if (normal != Vector3.Zero)
        {
            var foot = point - normal * (Vector3.Dot(point - a, normal) / normal.LengthSquared());
            if (IsInside(foot, a, b, normal) && IsInside(foot, b, c, normal) && IsInside(foot, c, a, normal)) return foot;
        }

        var (onAB, onBC, onCA) = (Maths.NearestOnLine(point, a, b), Maths.NearestOnLine(point, b, c), Maths.NearestOnLine(point, c, a));
        var nearest = Vector3.DistanceSquared(point, onAB) <= Vector3.DistanceSquared(point, onBC) ? onAB : onBC;
        return Vector3.DistanceSquared(point, nearest) <= Vector3.DistanceSquared(point, onCA) ? nearest : onCA;
    }

    static bool IsInside(Vector3 point, Vector3 from, Vector3 to, Vector3 normal) =>
        Vector3.Dot(Vector3.Cross(to - from, point - from), normal) >= 0;
}
