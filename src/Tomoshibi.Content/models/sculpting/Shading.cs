/*
 * Finds how open each point lies by drawing the figure's depths from many directions, and darkens
 * tints by the result. Look spreads the directions over threads, each with its own Picture, and
 * adds up their sums; Shade then softens the light between neighbouring points, tints them and
 * drops unseen triangles. Dusk and Warm change tints without any pictures. Shade and Warm read the
 * hulls, so FindNormals has to run before them. All three start from the tints they find, so a
 * second call adds to the first.
 */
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

    /// <summary>Darkens a sculpture, and drops its triangles that can't be seen from anywhere, unless they may be later.</summary>
    /// <param name="around">What else stands in the light.</param>
    public static void Shade(Sculpture sculpture, params IReadOnlyList<Sculpture> around)
    {
        Vector3[] hulls = [.. sculpture.Vertices.ToArray().Select(vertex => vertex.Hull)];
        var points = new List<Vector3>();
        var corners = new List<int>();
        foreach (var shape in around.Prepend(sculpture))
        {
            // The sculpture comes first, so its points and triangles keep their own numbers in the
            // joint lists; light, hulls and seen rely on that. Later shapes only cast shade.
            var first = points.Count;
            foreach (var triangle in shape.Triangles)
                if (!triangle.Look.IsAir) corners.AddRange([first + triangle.A, first + triangle.B, first + triangle.C]);
            foreach (ref readonly var vertex in shape.Vertices) points.Add(vertex.Position);
        }

        var (light, seen) = Look([.. points], hulls, [.. corners]);
        // Each pass reaches one triangle further. The seen flags are settled already, so softened
        // light saves no hidden triangle.
        Soften(light, corners);
        Soften(light, corners);
        for (var i = 0; i < sculpture.Vertices.Length; i++)
            if (!sculpture.Vertices[i].Look.IsAir) Darken(ref sculpture.Vertices[i], light[i]);
        // Counts only triangles that aren't air, as only those went into corners. Asking IsWhole
        // before seen would skip a count and shift all later answers.
        var next = 0;
        sculpture.KeepTriangles(triangle => triangle.Look.IsAir || seen[next++] || triangle.Look.IsWhole);
    }

    /// <summary>Figures sink into the night below: feet are darker and bluer.</summary>
    /// <param name="height">Where the night ends.</param>
    public static void Dusk(Sculpture sculpture, float height = 500)
    {
        // At half the height the factor lies midway: 0.87, 0.87, 0.96. From the full height on,
        // nothing changes.
        foreach (ref var vertex in sculpture.Vertices)
            if (vertex.Look.Sphere is not (Sphere.Light or Sphere.Fire))
                vertex.Tint *= Vector3.Lerp(new(0.74f, 0.74f, 0.92f), Vector3.One, Spline.Smooth(0, height, vertex.Position.Y));
    }

    /// <summary>A lantern warms what is near it. Steel and white cloth, which have much light already, get less.</summary>
    public static void Warm(Sculpture sculpture, Vector3 lantern, float reach = 118)
    {
        foreach (ref var vertex in sculpture.Vertices)
        {
            // Hands are seldom where they rest. Raised to the face, they would be yellow beside it.
            if (vertex.Look.Sphere == Sphere.Light || vertex.Look.Surface is "hands" or "arms") continue;

            var way = lantern - vertex.Position;
            // Points turned a little away still get some warmth; it ends where the dot product
            // falls to -0.35.
            var facing = Math.Clamp(0.35f + Vector3.Dot(vertex.Hull, Vector3.Normalize(way)), 0, 1);
            var light = MathF.Exp(-way.LengthSquared() / (reach * reach)) * facing;
            // The added glow fades with the green of the tint: 0.25 gets all of it, 1 gets a
            // quarter, 1.25 and more none.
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
        // Light up to 0.12 gives the full shade, from 0.74 on none. At 0.43 it is half: cloth is
        // multiplied by 0.75, 0.70, 0.79.
        vertex.Tint *= Vector3.Lerp(shade, Vector3.One, Spline.Smooth(0.12f, 0.74f, light));
    }

    /// <summary>How much light reaches each point that has a hull, and which triangles can be seen at all.</summary>
    static (float[] Light, bool[] Seen) Look(Vector3[] points, Vector3[] hulls, int[] corners)
    {
        var (low, high) = (points[0], points[0]);
        foreach (var point in points) (low, high) = (Vector3.Min(low, point), Vector3.Max(high, point));
        // Half the box's diagonal, so the figure fits the picture from any side. Needs at least
        // one point.
        var view = new View((low + high) / 2, (high - low).Length() / 2, high.Y - low.Y);

        var (free, all, seen) = (new float[points.Length], new float[points.Length], new bool[corners.Length / 3]);
        // All threads share seen without a lock, as they only ever set it to true. Free and All
        // are summed per thread and joined under the lock.
        Parallel.For(0, Sides, () => new Picture(points.Length), (side, _, picture) =>
        {
            picture.Draw(points, hulls, corners, view, DirectionOf(side), seen);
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

        // Points without a hull, those of the shapes around, gather no weight and count as fully
        // lit.
        float[] light = [.. free.Zip(all, (part, whole) => whole > 0 ? part / whole : 1)];
        // Tips may be too thin for any pixel of these pictures.
        var pixel = view.Radius * 4 / Size;
        for (var i = 0; i < corners.Length; i += 3)
        {
            var (a, b, c) = (corners[i], corners[i + 1], corners[i + 2]);
            var sum = light[a] + light[b] + light[c];
            // Saves triangles that no pixel caught: a mean light above 0.2 is enough, and thin
            // ones need only some light. The width is about two pixels.
            seen[i / 3] |= sum > 0.6f || sum > 0 && IsThin(points[a], points[b], points[c], pixel);
        }

        return (light, seen);
    }

    static bool IsThin(Vector3 a, Vector3 b, Vector3 c, float width)
    {
        // The cross product is the longest side times the height over it, so this compares that
        // height with the width.
        var longest = Math.Max(Vector3.Distance(a, b), Math.Max(Vector3.Distance(b, c), Vector3.Distance(c, a)));
        return Vector3.Cross(b - a, c - a).Length() < width * longest;
    }

    // Evenly over the ball, along a spiral.
    static Vector3 DirectionOf(int side)
    {
        // Equal steps in height cut the ball into bands of equal area, so no direction counts for
        // more than its share.
        var y = 1 - (side + 0.5f) * 2 / Sides;
        var (sin, cos) = MathF.SinCos(side * 2.3999632f);
        return new Vector3(sin, 0, cos) * MathF.Sqrt(1 - y * y) + Vector3.UnitY * y;
    }

    static void Soften(float[] light, List<int> corners)
    {
        // Sums go into a copy, so the order of triangles doesn't matter. A point of 0.2 in one
        // triangle with 0.8 and 0.5 becomes 0.5; one in no triangle stays.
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

        /// <summary>
        /// Grows over all sides that this picture draws; Draw clears only depths and triangles.
        /// </summary>
        public float[] Free { get; } = new float[vertexCount];

        public float[] All { get; } = new float[vertexCount];

        public void Draw(Vector3[] points, Vector3[] hulls, int[] corners, View view, Vector3 direction, bool[] seen)
        {
            // Greater depths are nearer to the eye, so an empty pixel hides nothing.
            Array.Fill(_depths, float.NegativeInfinity);
            Array.Fill(_triangles, -1);
            // Looking nearly straight up or down, the cross product with y would all but vanish.
            var right = Vector3.Normalize(Vector3.Cross(MathF.Abs(direction.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY, direction));
            var up = Vector3.Cross(direction, right);
            for (var i = 0; i < points.Length; i++) _points[i] = Project(points[i]);
            for (var i = 0; i < corners.Length; i += 3) Fill(_points[corners[i]], _points[corners[i + 1]], _points[corners[i + 2]], i / 3);
            foreach (var triangle in _triangles)
                if (triangle >= 0) seen[triangle] = true;
            // Light from below the ground counts for nothing.
            if (direction.Y < -0.55f) return;

            for (var i = 0; i < hulls.Length; i++)
            {
                // Sides seen at a slant count less, and those slightly behind the surface still a
                // little.
                var weight = Vector3.Dot(hulls[i], direction) + 0.15f;
                if (weight <= 0) continue;

                All[i] += weight;
                // Lifted off its own sheet, or the point would shade itself. What hides it must
                // also be nearer by more than the tolerance.
                var point = Project(points[i] + hulls[i] * (view.Height * Nudge));
                var depth = _depths[Math.Clamp((int)point.Y, 0, Size - 1) * Size + Math.Clamp((int)point.X, 0, Size - 1)];
                if (depth <= point.Z + view.Height * Tolerance) Free[i] += weight;
            }

            Vector3 Project(Vector3 point)
            {
                var from = point - view.Middle;
                // The margin of 2 % has room for the nudge, as the height is at most twice the
                // radius. Depth stays in millimetres.
                var scale = Size / 2 / (view.Radius * 1.02f);
                return new(
                    Vector3.Dot(from, right) * scale + Size / 2, Vector3.Dot(from, up) * scale + Size / 2, Vector3.Dot(from, direction));
            }
        }

        void Fill(Vector3 a, Vector3 b, Vector3 c, int triangle)
        {
            // The sign tells which way the triangle is wound. Dividing by it below makes both
            // faces cover pixels, and edge-on triangles are left out.
            var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
            if (MathF.Abs(area) < 1e-4f) return;

            var (left, right) = Range(a.X, b.X, c.X);
            var (low, high) = Range(a.Y, b.Y, c.Y);
            var (acrossB, acrossC, downB, downC) = ((c.Y - a.Y) / area, (a.Y - b.Y) / area, (a.X - c.X) / area, (b.X - a.X) / area);
            for (var y = low; y <= high; y++)
            {
                for (var x = left; x <= right; x++)
                {
                    // Only pixel centres are tested, so a small triangle can fall between them and
                    // leave no trace.
                    var (px, py) = (x + 0.5f - a.X, y + 0.5f - a.Y);
                    var (ofB, ofC) = (px * acrossB + py * downB, px * acrossC + py * downC);
                    if (ofB < 0 || ofC < 0 || ofB + ofC > 1) continue;

                    var depth = a.Z + (b.Z - a.Z) * ofB + (c.Z - a.Z) * ofC;
                    var pixel = y * Size + x;
                    // At equal depth the earlier triangle stays, so the sculpture's own win over
                    // those around it.
                    if (depth <= _depths[pixel]) continue;

                    _depths[pixel] = depth;
                    _triangles[pixel] = triangle;
                }
            }
        }

        static (int From, int To) Range(float a, float b, float c) =>
            (Math.Max((int)Math.Min(a, Math.Min(b, c)), 0), Math.Min((int)Math.Max(a, Math.Max(b, c)), Size - 1));
    }
}
