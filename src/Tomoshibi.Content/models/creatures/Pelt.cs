namespace Tomoshibi.Content.Models;

/// <summary>
/// Fur and feathers: single locks that grow out of whatever body they are given, larger and smaller, each over the roots of the next.
/// </summary>
/// <param name="Count">How many locks there are; a few less where much of the body is bare.</param>
/// <param name="Length">Of a lock of the middle size.</param>
/// <param name="Way">Where it is combed to.</param>
sealed record Pelt(Look Look, int Count, float Length, Vector3 Way)
{
    /// <summary>As a part of a lock's length.</summary>
    public float Width { get; init; } = 0.5f;

    /// <summary>How far the tips stand off, as a part of the length.</summary>
    public float Lift { get; init; } = 0.28f;

    /// <summary>How the tips differ in colour from the rest.</summary>
    public Vector3 Tip { get; init; } = new(1.35f);

    /// <summary>Where a lock is broadest, as a part of its length.</summary>
    public float Broadest { get; init; } = 0.45f;

    /// <summary>How large a lock is at a place; where it is 0 nothing grows.</summary>
    public Func<Vector3, float> Size { get; init; } = _ => 1;

    /// <summary>Broad ones with a round end.</summary>
    public static Pelt Feathers(Look look, int count, float length, Vector3 way) => new(look, count, length, way) { Width = 0.64f, Broadest = 0.6f };

    /// <summary>Builds a body, and lets the fur grow on it.</summary>
    public void GrowOn(Sculpture sculpture, Action body)
    {
        var (skin, first) = (sculpture.Vertices.Length, sculpture.Triangles.Count);
        body();
        Matrix4x4.Invert(sculpture.Frame, out var home);
        var places = new Vector3[sculpture.Vertices.Length - skin];
        for (var i = 0; i < places.Length; i++)
        {
            ref var vertex = ref sculpture.Vertices[skin + i];
            places[i] = Vector3.Transform(vertex.Position, home);
            // Between the locks it is dark.
            vertex.Tint *= 1 - 0.4f * Math.Min(1, Size(places[i]));
        }

        Facet[] facets = [.. sculpture.Triangles.Skip(first).Select(triangle => new Facet(places[triangle.A - skin], places[triangle.B - skin], places[triangle.C - skin]))];
        var chance = new Random(Count);
        foreach (var root in Roots(facets, chance)) Lay(sculpture, root, chance);
    }

    /// <summary>Evenly over the body, but closer where the locks are small: of some places the one that is farthest from all others.</summary>
    List<Root> Roots(Facet[] facets, Random chance)
    {
        const int Tries = 10;
        var areas = new float[facets.Length];
        var sum = 0f;
        for (var i = 0; i < areas.Length; i++) areas[i] = sum += facets[i].Across.Length();

        var roots = new List<Root>(Count);
        for (var i = 0; i < Count; i++)
        {
            var (best, farthest) = (default(Root), 0f);
            for (var j = 0; j < Tries; j++)
            {
                var found = Array.BinarySearch(areas, chance.NextSingle() * sum);
                var facet = facets[Math.Min(found < 0 ? ~found : found, areas.Length - 1)];
                var place = facet.At(MathF.Sqrt(chance.NextSingle()), chance.NextSingle());
                var size = Size(place);
                if (size <= 0) continue;

                var distance = float.MaxValue;
                foreach (var other in roots) distance = Math.Min(distance, Vector3.DistanceSquared(place, other.Place));
                distance /= size * size;
                if (distance > farthest) (best, farthest) = (new(place, Vector3.Normalize(facet.Across), size), distance);
            }

            if (farthest > 0) roots.Add(best);
        }

        return roots;
    }

    void Lay(Sculpture sculpture, Root root, Random chance)
    {
        var (place, normal, size) = root;
        var length = Length * size * (0.65f + 0.7f * chance.NextSingle());
        var half = length * Width / 2;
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
            return new(place + way * (length * along) + side * (across * half + bend * along * along) + normal * raised, tint, new Vector2(0.5f + across / 2, down));
        }, look, place - normal * 10_000);
    }

    /// <param name="Normal">Points out of the body.</param>
    readonly record struct Root(Vector3 Place, Vector3 Normal, float Size);

    readonly record struct Facet(Vector3 A, Vector3 B, Vector3 C)
    {
        /// <summary>Points out of the body; the larger the facet, the longer.</summary>
        public Vector3 Across => Vector3.Cross(B - A, C - A);

        public Vector3 At(float away, float around) => A * (1 - away) + B * (away * (1 - around)) + C * (away * around);
    }
}
