namespace Tomoshibi.Content.Models;

/// <summary>Smooth ways through given points.</summary>
static class Spline
{
    /// <summary>The point at t of a curve that runs through all points in equal steps from 0 to 1.</summary>
    public static Vector3 At(ReadOnlySpan<Vector3> points, float t)
    {
        var place = Math.Clamp(t, 0, 1) * (points.Length - 1);
        var i = Math.Min((int)place, points.Length - 2);
        if (i < 0) return points[0];

        var (from, to) = (points[i], points[i + 1]);
        var before = i > 0 ? points[i - 1] : from * 2 - to;
        var after = i + 2 < points.Length ? points[i + 2] : to * 2 - from;
        return CatmullRom(before, from, to, after, place - i);
    }

    /// <summary>The way that the curve runs at t.</summary>
    public static Vector3 Along(ReadOnlySpan<Vector3> points, float t) =>
        Vector3.Normalize(At(points, Math.Min(t + 0.02f, 1)) - At(points, Math.Max(t - 0.02f, 0)));

    public static float At(ReadOnlySpan<float> values, float t)
    {
        Span<Vector3> points = stackalloc Vector3[values.Length];
        for (var i = 0; i < values.Length; i++) points[i].X = values[i];
        return At(points, t).X;
    }

    /// <summary>0 up to the first edge, 1 from the second on, and a soft way between.</summary>
    public static float Smooth(float from, float to, float value)
    {
        var t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    public static float[] Even(int steps, float from = 0, float to = 1) =>
        [.. Enumerable.Range(0, steps + 1).Select(i => from + (to - from) * i / steps)];

    /// <summary>
    /// Cuts a curve so that the cuts lie close where it bends: half the triangles for the same outline.
    /// </summary>
    /// <param name="straight">How much length counts beside the bends.</param>
    public static float[] AtBends(int steps, Func<float, Vector3> curve, float straight = 1.6f)
    {
        const int Samples = 60;
        var points = Enumerable.Range(0, Samples + 1).Select(i => curve(i / (float)Samples)).ToArray();
        var length = Enumerable.Range(0, Samples).Sum(i => Vector3.Distance(points[i], points[i + 1]));
        var sums = new float[Samples + 1];
        for (var i = 0; i < Samples; i++)
        {
            var step = points[i + 1] - points[i];
            var bend = i == 0 ? 0 : AngleBetween(points[i] - points[i - 1], step);
            sums[i + 1] = sums[i] + bend + straight * step.Length() / length;
        }

        var cuts = new float[steps + 1];
        for (var (cut, i) = (1, 0); cut < steps; cut++)
        {
            var goal = sums[Samples] * cut / steps;
            while (sums[i + 1] < goal) i++;
            cuts[cut] = (i + (goal - sums[i]) / (sums[i + 1] - sums[i])) / Samples;
        }

        cuts[steps] = 1;
        return cuts;
    }

    static float AngleBetween(Vector3 a, Vector3 b)
    {
        var lengths = a.Length() * b.Length();
        return lengths == 0 ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1));
    }

    static Vector3 CatmullRom(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float t)
    {
        var (t2, t3) = (t * t, t * t * t);
        return 0.5f * (2 * from + (to - before) * t
            + (2 * before - 5 * from + 4 * to - after) * t2 + (3 * from - before - 3 * to + after) * t3);
    }
}
