/*
 * Answers questions about a box in its node's space, where the sides lie along the axes however
 * the node is turned.
 */
namespace Tomoshibi.Engine;

public sealed class BoxCollider : Collider
{
    public Vector3 Size = Vector3.One;

    /// <summary>The point of the box nearest to another, which is itself where it lies inside.</summary>
    internal Vector3 Nearest(Vector3 point)
    {
        var half = Vector3.Abs(Size) / 2;
        return Node.ToWorld(Vector3.Clamp(Node.ToLocal(point), Center - half, Center + half));
    }

    internal override float? PartUntilHit(Vector3 from, Vector3 way)
    {
        var start = Node.ToLocal(from) - Center;
        var localWay = Node.ToLocal(from + way) - Center - start;
        // The way is inside the box while it is between both sides on all three axes: from the
        // latest entry to the earliest exit. With half 0.5, start -2 and way 4, one axis gives
        // 0.375 to 0.625.
        var (enter, leave) = (float.NegativeInfinity, float.PositiveInfinity);
        for (var axis = 0; axis < 3; axis++)
        {
            var half = MathF.Abs(Size[axis]) / 2;
            if (localWay[axis] == 0)
            {
                if (MathF.Abs(start[axis]) > half) return null;
                continue;
            }

            var (near, far) = ((-half - start[axis]) / localWay[axis], (half - start[axis]) / localWay[axis]);
            enter = MathF.Max(enter, MathF.Min(near, far));
            leave = MathF.Min(leave, MathF.Max(near, far));
        }

        // A start inside makes enter negative, so it doesn't count as a hit.
        return enter <= leave && enter is >= 0 and <= 1 ? enter : null;
    }
}
