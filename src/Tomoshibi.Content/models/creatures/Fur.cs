namespace Tomoshibi.Content.Models;

/// <summary>
/// Fur and feathers: single locks that grow out of whatever body they are given, larger and smaller, each over the roots of the next.
/// </summary>
/// <param name="Count">How many locks there are.</param>
/// <param name="Length">Of a lock of the middle size.</param>
/// <param name="Way">Where it is combed to.</param>
sealed record Fur(Look Look, int Count, float Length, Vector3 Way)
{
    /// <summary>As a part of a lock's length.</summary>
    public float Width { get; init; } = 0.5f;

    /// <summary>How far the tips stand off, as a part of the length.</summary>
    public float Lift { get; init; } = 0.28f;

    /// <summary>How the tips differ in colour from the rest.</summary>
    public Vector3 Tip { get; init; } = new(1.35f);

    /// <summary>Where a lock is broadest, as a part of its length: feathers have their round end there.</summary>
    public float Broadest { get; init; } = 0.45f;

    /// <summary>How large a lock is at a place; where it is 0 nothing grows.</summary>
    public Func<Vector3, float> Size { get; init; } = _ => 1;

    /// <summary>Lets it grow on triangles of a sculpture, in whose frame the fur's lengths count.</summary>
    /// <param name="scale">From that frame to the triangles.</param>
    public void GrowOn(Sculpture sculpture, IReadOnlyList<Sculpture.Triangle> body, float scale)
    {
        var chance = new Random(Count);
        foreach (var (root, normal, size) in Roots(sculpture, body, scale, chance))
            Lay(sculpture, root, normal, size * (0.65f + 0.7f * chance.NextSingle()), chance);
    }

    /// <summary>Evenly over the body, but closer where the locks are small: of some places the one that is farthest from all others.</summary>
    List<(Vector3 Point, Vector3 Normal, float Size)> Roots(Sculpture sculpture, IReadOnlyList<Sculpture.Triangle> body, float scale, Random chance)
    {
        const int Tries = 10;
        var areas = new float[body.Count];
        var sum = 0f;
        for (var i = 0; i < areas.Length; i++) areas[i] = sum += Across(i).Length();

        var roots = new List<(Vector3 Point, Vector3 Normal, float Size)>(Count);
        while (roots.Count < Count)
        {
            var (best, farthest) = (default((Vector3 Point, Vector3 Normal, float Size)), 0f);
            for (var i = 0; i < Tries; i++)
            {
                var found = Array.BinarySearch(areas, chance.NextSingle() * sum);
                var triangle = Math.Min(found < 0 ? ~found : found, areas.Length - 1);
                var (a, b, c) = Corners(triangle);
                var (u, v) = (MathF.Sqrt(chance.NextSingle()), chance.NextSingle());
                var point = a * (1 - u) + b * (u * (1 - v)) + c * (u * v);
                var size = Size(point);
                if (size <= 0) continue;

                var distance = float.MaxValue;
                foreach (var other in roots) distance = Math.Min(distance, Vector3.DistanceSquared(point, other.Point));
                if ((distance /= size * size) > farthest) (best, farthest) = ((point, Vector3.Normalize(Across(triangle)), size), distance);
            }

            roots.Add(best);
        }

        return roots;

        (Vector3 A, Vector3 B, Vector3 C) Corners(int triangle)
        {
            var (a, b, c, _) = body[triangle];
            return (sculpture.Vertices[a].Position / scale, sculpture.Vertices[b].Position / scale, sculpture.Vertices[c].Position / scale);
        }

        Vector3 Across(int triangle)
        {
            var (a, b, c) = Corners(triangle);
            return Vector3.Cross(b - a, c - a);
        }
    }

    void Lay(Sculpture sculpture, Vector3 root, Vector3 normal, float size, Random chance)
    {
        var (length, half) = (Length * size, Length * size * Width / 2);
        var way = Vector3.Normalize(Way - normal * Vector3.Dot(Way, normal));
        var side = Vector3.Cross(normal, way);
        // No comb is perfect.
        way = Vector3.Normalize(way + side * (0.5f * (chance.NextSingle() - 0.5f)));
        var (shade, bend) = (0.82f + 0.34f * chance.NextSingle(), (chance.NextSingle() - 0.5f) * half);
        var look = Look with { Soften = (_, own) => own + normal * 0.8f };
        // A square that stands on its corner: the root, both sides, and the tip.
        sculpture.Sheet([0, 1], [0, 1], (u, v) =>
        {
            var (along, down, across) = (u + v == 1 ? Broadest : u, u + v == 1 ? 0.45f : u, u - v);
            var raised = Lift * length * (along * along - 0.12f);
            var tint = Vector3.Lerp(new(0.7f), Tip, along * along) * shade;
            return new(root + way * (length * along) + side * (across * half + bend * along * along) + normal * raised, tint, new Vector2(0.5f + across / 2, down));
        }, look, root - normal * 10_000);
    }
}
