namespace Tomoshibi.Engine;

/// <summary>A standing tube with round ends; where it is no higher than wide, a ball.</summary>
public sealed class CapsuleCollider : Collider
{
    public float Radius = 0.5f;

    /// <summary>The round ends included.</summary>
    public float Height = 2;

    /// <summary>The middles of the round ends, and their radius, in the world.</summary>
    internal (Vector3 Bottom, Vector3 Top, float Radius) Shape
    {
        get
        {
            var up = Vector3.TransformNormal(Vector3.UnitY, Node.WorldMatrix);
            var width = MathF.Max(
                Vector3.TransformNormal(Vector3.UnitX, Node.WorldMatrix).Length(),
                Vector3.TransformNormal(Vector3.UnitZ, Node.WorldMatrix).Length());
            var (radius, height) = (Radius * width, Height * up.Length());
            var middle = Node.ToWorld(Center);
            var toTop = up == Vector3.Zero ? up : Vector3.Normalize(up) * MathF.Max(height / 2 - radius, 0);
            return (middle - toTop, middle + toTop, radius);
        }
    }

    internal override float? PartUntilHit(Vector3 from, Vector3 way)
    {
        var (bottom, top, radius) = Shape;
        if (Vector3.Distance(from, Maths.NearestOnLine(from, bottom, top)) < radius) return null;

        return Earlier(PartUntilTube(from, way, bottom, top, radius),
            Earlier(PartUntilBall(from, way, bottom, radius), PartUntilBall(from, way, top, radius)));
    }

    static float? PartUntilBall(Vector3 from, Vector3 way, Vector3 middle, float radius) =>
        Root(way.LengthSquared(), Vector3.Dot(way, from - middle), (from - middle).LengthSquared() - radius * radius);

    static float? PartUntilTube(Vector3 from, Vector3 way, Vector3 bottom, Vector3 top, float radius)
    {
        var axis = top - bottom;
        if (axis == Vector3.Zero) return null;

        // Seen along the axis the tube is a circle.
        var length = axis.Length();
        axis /= length;
        var flatWay = way - axis * Vector3.Dot(way, axis);
        var flatFrom = from - bottom - axis * Vector3.Dot(from - bottom, axis);
        var part = Root(flatWay.LengthSquared(), Vector3.Dot(flatWay, flatFrom), flatFrom.LengthSquared() - radius * radius);
        return part is { } known && Vector3.Dot(from + way * known - bottom, axis) is var height && height >= 0 && height <= length
            ? part : null;
    }

    /// <summary>The smaller solution of a·t² + 2b·t + c = 0 that lies on the way.</summary>
    static float? Root(float a, float b, float c)
    {
        var inside = b * b - a * c;
        if (a == 0 || inside < 0) return null;

        var part = (-b - MathF.Sqrt(inside)) / a;
        return part is >= 0 and <= 1 ? part : null;
    }

    static float? Earlier(float? left, float? right) => left is null || right < left ? right : left;
}
