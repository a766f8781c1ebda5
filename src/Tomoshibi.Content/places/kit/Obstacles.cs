using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>Tells what stands between two points: boxes in boxes, with a few triangles in the smallest.</summary>
sealed class Obstacles
{
    const int Few = 4;

    readonly Corners[] _triangles;
    readonly List<Box> _boxes = [];

    public Obstacles(Sculpture sculpture)
    {
        var vertices = sculpture.Vertices.ToArray();
        _triangles = [.. sculpture.Triangles.Where(triangle => triangle.Look.Sphere != Sphere.Light).Select(triangle =>
            new Corners(vertices[triangle.A].Position / 1000, vertices[triangle.B].Position / 1000, vertices[triangle.C].Position / 1000))];
        Divide(0, _triangles.Length);
    }

    /// <summary>How far one can go from a point, up to a length: 1 for all the way.</summary>
    public float FreeWay(Vector3 from, Vector3 way) => FreeWay(from, way, isAnyEnough: false);

    /// <summary>Whether nothing stands in the way. Takes less time than to ask how far it is free.</summary>
    public bool IsFree(Vector3 from, Vector3 way) => FreeWay(from, way, isAnyEnough: true) == 1;

    float FreeWay(Vector3 from, Vector3 way, bool isAnyEnough)
    {
        var free = 1f;
        var inverse = Vector3.One / way;
        Span<int> open = stackalloc int[64];
        var count = 0;
        open[count++] = 0;
        while (count > 0)
        {
            ref readonly var box = ref System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_boxes)[open[--count]];
            if (!IsMet(box, from, inverse, free)) continue;

            if (box.Count == 0)
            {
                // The nearer half first: what is met there hides much of the other.
                var isForward = way[box.Axis] > 0;
                open[count++] = isForward ? box.Second : box.First;
                open[count++] = isForward ? box.First : box.Second;
                continue;
            }

            for (var i = box.First; i < box.First + box.Count; i++) free = Math.Min(free, _triangles[i].Meet(from, way));
            if (isAnyEnough && free < 1) return free;
        }

        return free;
    }

    int Divide(int start, int count)
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (var i = start; i < start + count; i++)
        {
            ref readonly var triangle = ref _triangles[i];
            low = Vector3.Min(low, Vector3.Min(triangle.A, Vector3.Min(triangle.B, triangle.C)));
            high = Vector3.Max(high, Vector3.Max(triangle.A, Vector3.Max(triangle.B, triangle.C)));
        }

        var number = _boxes.Count;
        _boxes.Add(new(low, high, start, 0, count, 0));
        if (count <= Few) return number;

        var size = high - low;
        var axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
        _triangles.AsSpan(start, count).Sort((a, b) => (a.A[axis] + a.B[axis] + a.C[axis]).CompareTo(b.A[axis] + b.B[axis] + b.C[axis]));
        var (first, second) = (Divide(start, count / 2), Divide(start + count / 2, count - count / 2));
        _boxes[number] = new(low, high, first, second, 0, axis);
        return number;
    }

    static bool IsMet(in Box box, Vector3 from, Vector3 inverse, float length)
    {
        var (a, b) = ((box.Low - from) * inverse, (box.High - from) * inverse);
        var (near, far) = (Vector3.Min(a, b), Vector3.Max(a, b));
        var start = Math.Max(Math.Max(near.X, near.Y), Math.Max(near.Z, 0));
        return start <= Math.Min(Math.Min(far.X, far.Y), Math.Min(far.Z, length));
    }

    /// <param name="First">The first half's box, or the first triangle.</param>
    /// <param name="Axis">What the halves lie along, the first one lower.</param>
    readonly record struct Box(Vector3 Low, Vector3 High, int First, int Second, int Count, int Axis);

    readonly record struct Corners(Vector3 A, Vector3 B, Vector3 C)
    {
        /// <summary>Where on the way the triangle lies, from 0 to 1; 1 also for nowhere.</summary>
        public float Meet(Vector3 from, Vector3 way)
        {
            var (ab, ac) = (B - A, C - A);
            var side = Vector3.Cross(way, ac);
            var area = Vector3.Dot(ab, side);
            if (MathF.Abs(area) < 1e-9f) return 1;

            var start = from - A;
            var u = Vector3.Dot(start, side) / area;
            var up = Vector3.Cross(start, ab);
            var v = Vector3.Dot(way, up) / area;
            if (u < 0 || v < 0 || u + v > 1) return 1;

            var t = Vector3.Dot(ac, up) / area;
            return t is > 0 and < 1 ? t : 1;
        }
    }
}
