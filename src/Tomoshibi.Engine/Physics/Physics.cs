namespace Tomoshibi.Engine;

/// <summary>Asks what lies in a place. Nothing falls or bounces here.</summary>
public static class Physics
{
    /// <summary>Those that are shown; the destroyed leave at the end of the frame.</summary>
    internal static List<Collider> Colliders { get; } = [];

    /// <summary>The nearest collider on a line. Triggers and shapes that the line starts in don't count.</summary>
    /// <param name="layers">One bit for each layer that counts.</param>
    public static bool Cast(Vector3 from, Vector3 direction, float length, int layers, out RayHit hit)
    {
        var way = direction == Vector3.Zero ? Vector3.Zero : Vector3.Normalize(direction) * length;
        var (nearest, part) = (default(Collider), 1f);
        foreach (var collider in Colliders)
        {
            if (!collider.IsShown || collider.IsTrigger || (layers & 1 << collider.Node.Layer) == 0) continue;
            if (collider.PartUntilHit(from, way) is not { } found || found > part) continue;

            (nearest, part) = (collider, found);
        }

        hit = nearest is null ? default : new RayHit(nearest, from + way * part, length * part);
        return nearest is not null;
    }
}
