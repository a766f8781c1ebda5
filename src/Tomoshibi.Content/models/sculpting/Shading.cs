namespace Tomoshibi.Content.Models;

/// <summary>
/// Darkens what little light reaches: under chins, hems and locks, between legs. It looks at the resting figure from all sides,
/// and asks of each point from how many of them it can be seen.
/// </summary>
static class Shading
{
    const int Sides = 56;
    const int Size = 144;

    // As parts of the figure's height.
    const float Nudge = 0.010f, Tolerance = 0.0117f;

    /// <summary>Darkens a sculpture, and drops its triangles that can't be seen from anywhere.</summary>
    /// <param name="around">What else stands in the light.</param>
    public static void Shade(Sculpture sculpture, params IReadOnlyList<Sculpture> around)
    {
        var vertices = sculpture.Vertices.ToArray().ToList();
        var corners = CornersOf(sculpture, 0);
        foreach (var other in around)
        {
            corners.AddRange(CornersOf(other, vertices.Count));
            vertices.AddRange(other.Vertices);
        }

        var (light, seen) = Look([.. vertices], [.. corners]);
        Soften(light, corners);
        Soften(light, corners);
        for (var i = 0; i < sculpture.Vertices.Length; i++) Darken(ref sculpture.Vertices[i], light[i]);
        var next = 0;
        sculpture.KeepTriangles(triangle => triangle.Look.IsAir || seen[next++]);
    }

    static List<int> CornersOf(Sculpture sculpture, int first) =>
    [
        .. sculpture.Triangles.Where(triangle => !triangle.Look.IsAir)
            .SelectMany(triangle => triangle.Corners).Select(corner => first + corner),
    ];

    /// <summary>Figures sink into the night below: feet are darker and bluer.</summary>
    /// <param name="height">Where the night ends.</param>
    public static void Dusk(Sculpture sculpture, float height = 500)
    {
        foreach (ref var vertex in sculpture.Vertices)
            if (vertex.Look.Sphere is not (Sphere.Light or Sphere.Fire))
                vertex.Tint *= Vector3.Lerp(new(0.74f, 0.74f, 0.92f), Vector3.One, Spline.Smooth(0, height, vertex.Position.Y));
    }

    /// <summary>A lantern warms what is near it. Steel and white cloth, which have much light already, get less.</summary>
    public static void Warm(Sculpture sculpture, Vector3 lantern, float reach = 118)
    {
        foreach (ref var vertex in sculpture.Vertices)
        {
            if (vertex.Look.Sphere == Sphere.Light) continue;

            var way = lantern - vertex.Position;
            var facing = Math.Clamp(0.35f + Vector3.Dot(vertex.Hull, Vector3.Normalize(way)), 0, 1);
            var light = MathF.Exp(-way.LengthSquared() / (reach * reach)) * facing;
            vertex.Tint = vertex.Tint * (Vector3.One + new Vector3(0.75f, 0.4f, 0.04f) * light)
                + new Vector3(0.24f, 0.11f, 0.015f) * (light * (1.25f - Math.Min(vertex.Tint.Y, 1.25f)));
        }
    }

    static void Darken(ref Sculpture.Vertex vertex, float light)
    {
        var shade = vertex.Look.Sphere switch
        {
            Sphere.Light or Sphere.Fire => Vector3.One,
            Sphere.Hair => new(0.60f, 0.47f, 0.56f),
            Sphere.Skin => new(0.90f, 0.73f, 0.71f),
            _ => new Vector3(0.50f, 0.40f, 0.58f),
        };
        vertex.Tint *= Vector3.Lerp(shade, Vector3.One, Spline.Smooth(0.12f, 0.74f, light));
    }

    /// <summary>How much light reaches each vertex, and which triangles can be seen at all.</summary>
    static (float[] Light, bool[] Seen) Look(Sculpture.Vertex[] vertices, int[] corners)
    {
        var (low, high) = (vertices[0].Position, vertices[0].Position);
        foreach (ref readonly var vertex in vertices.AsSpan())
            (low, high) = (Vector3.Min(low, vertex.Position), Vector3.Max(high, vertex.Position));
        var view = new View((low + high) / 2, (high - low).Length() / 2, high.Y - low.Y);

        var (free, all, seen) = (new float[vertices.Length], new float[vertices.Length], new bool[corners.Length / 3]);
        Parallel.For(0, Sides, () => new Picture(vertices.Length), (side, _, picture) =>
        {
            picture.Draw(vertices, corners, view, DirectionOf(side), seen);
            return picture;
        }, picture =>
        {
            lock (free)
            {
                for (var i = 0; i < free.Length; i++)
                {
                    free[i] += picture.Free[i];
                    all[i] += picture.All[i];
                }
            }
        });

        float[] light = [.. free.Zip(all, (part, whole) => whole > 0 ? part / whole : 1)];
        // Tips may be too thin for any pixel of these pictures.
        var pixel = view.Radius * 4 / Size;
        for (var i = 0; i < corners.Length; i += 3)
        {
            var (a, b, c) = (corners[i], corners[i + 1], corners[i + 2]);
            var sum = light[a] + light[b] + light[c];
            seen[i / 3] |= sum > 0.6f || sum > 0 && IsThin(vertices[a].Position, vertices[b].Position, vertices[c].Position, pixel);
        }

        return (light, seen);
    }

    static bool IsThin(Vector3 a, Vector3 b, Vector3 c, float width)
    {
        var longest = Math.Max(Vector3.Distance(a, b), Math.Max(Vector3.Distance(b, c), Vector3.Distance(c, a)));
        return Vector3.Cross(b - a, c - a).Length() < width * longest;
    }

    // Evenly over the ball, along a spiral.
    static Vector3 DirectionOf(int side)
    {
        var y = 1 - (side + 0.5f) * 2 / Sides;
        var (sin, cos) = MathF.SinCos(side * 2.3999632f);
        return new Vector3(sin, 0, cos) * MathF.Sqrt(1 - y * y) + Vector3.UnitY * y;
    }

    static void Soften(float[] light, List<int> corners)
    {
        var (sums, counts) = ((float[])light.Clone(), new int[light.Length]);
        Array.Fill(counts, 1);
        for (var i = 0; i < corners.Count; i += 3)
        {
            var (a, b, c) = (corners[i], corners[i + 1], corners[i + 2]);
            sums[a] += light[b] + light[c];
            sums[b] += light[a] + light[c];
            sums[c] += light[a] + light[b];
            counts[a] += 2;
            counts[b] += 2;
            counts[c] += 2;
        }

        for (var i = 0; i < light.Length; i++) light[i] = sums[i] / counts[i];
    }

    readonly record struct View(Vector3 Middle, float Radius, float Height);

    /// <summary>The figure's depths as seen from one side after the other.</summary>
    sealed class Picture(int vertexCount)
    {
        readonly float[] _depths = new float[Size * Size];
        readonly int[] _triangles = new int[Size * Size];
        readonly Vector3[] _points = new Vector3[vertexCount];

        public float[] Free { get; } = new float[vertexCount];

        public float[] All { get; } = new float[vertexCount];

        public void Draw(Sculpture.Vertex[] vertices, int[] corners, View view, Vector3 direction, bool[] seen)
        {
            Array.Fill(_depths, float.NegativeInfinity);
            Array.Fill(_triangles, -1);
            var right = Vector3.Normalize(Vector3.Cross(MathF.Abs(direction.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY, direction));
            var up = Vector3.Cross(direction, right);
            for (var i = 0; i < vertices.Length; i++) _points[i] = Project(vertices[i].Position);
            for (var i = 0; i < corners.Length; i += 3) Fill(_points[corners[i]], _points[corners[i + 1]], _points[corners[i + 2]], i / 3);
            foreach (var triangle in _triangles)
                if (triangle >= 0) seen[triangle] = true;
            // Light from below the ground counts for nothing.
            if (direction.Y < -0.55f) return;

            for (var i = 0; i < vertices.Length; i++)
            {
                var weight = Vector3.Dot(vertices[i].Hull, direction) + 0.15f;
                if (weight <= 0) continue;

                All[i] += weight;
                var point = Project(vertices[i].Position + vertices[i].Hull * (view.Height * Nudge));
                var depth = _depths[Math.Clamp((int)point.Y, 0, Size - 1) * Size + Math.Clamp((int)point.X, 0, Size - 1)];
                if (depth <= point.Z + view.Height * Tolerance) Free[i] += weight;
            }

            Vector3 Project(Vector3 point)
            {
                var from = point - view.Middle;
                var scale = Size / 2 / (view.Radius * 1.02f);
                return new(
                    Vector3.Dot(from, right) * scale + Size / 2, Vector3.Dot(from, up) * scale + Size / 2, Vector3.Dot(from, direction));
            }
        }

        void Fill(Vector3 a, Vector3 b, Vector3 c, int triangle)
        {
            var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
            if (MathF.Abs(area) < 1e-4f) return;

            var (left, right) = ((int)Math.Min(a.X, Math.Min(b.X, c.X)), (int)Math.Max(a.X, Math.Max(b.X, c.X)));
            var (low, high) = ((int)Math.Min(a.Y, Math.Min(b.Y, c.Y)), (int)Math.Max(a.Y, Math.Max(b.Y, c.Y)));
            for (var y = Math.Max(low, 0); y <= Math.Min(high, Size - 1); y++)
            {
                for (var x = Math.Max(left, 0); x <= Math.Min(right, Size - 1); x++)
                {
                    var (px, py) = (x + 0.5f, y + 0.5f);
                    var ofB = ((px - a.X) * (c.Y - a.Y) - (py - a.Y) * (c.X - a.X)) / area;
                    var ofC = ((b.X - a.X) * (py - a.Y) - (b.Y - a.Y) * (px - a.X)) / area;
                    if (ofB < 0 || ofC < 0 || ofB + ofC > 1) continue;

                    var depth = a.Z + (b.Z - a.Z) * ofB + (c.Z - a.Z) * ofC;
                    var pixel = y * Size + x;
                    if (depth <= _depths[pixel]) continue;

                    _depths[pixel] = depth;
                    _triangles[pixel] = triangle;
                }
            }
        }
    }
}
