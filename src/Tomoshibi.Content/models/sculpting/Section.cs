namespace Tomoshibi.Content.Models;

/// <summary>
/// A level cut through a body: half its width, how far it reaches to the front and to the back, and how square it is (2 is an
/// ellipse, 6 nearly a box).
/// </summary>
readonly record struct Section(float Y, float Width, float Front, float Back, float Squareness = 2)
{
    /// <summary>A round one.</summary>
    public Section(float y, float radius) : this(y, radius, radius, radius)
    {
    }

    /// <summary>The section at t of a body that runs smoothly through all of them.</summary>
    public static Section At(ReadOnlySpan<Section> sections, float t)
    {
        Span<Vector3> sizes = stackalloc Vector3[sections.Length];
        Span<Vector3> heights = stackalloc Vector3[sections.Length];
        for (var i = 0; i < sections.Length; i++)
        {
            sizes[i] = new(sections[i].Width, sections[i].Front, sections[i].Back);
            heights[i] = new(sections[i].Y, sections[i].Squareness, 0);
        }

        var (size, height) = (Vector3.Max(Spline.At(sizes, t), default), Spline.At(heights, t));
        return new(height.X, size.X, size.Y, size.Z, height.Y);
    }

    /// <summary>The point of the outline in a direction, in degrees from the front to the figure's right.</summary>
    public Vector3 Edge(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new(Width * Bulge(sin), Y, (cos > 0 ? Front : Back) * Bulge(cos));
    }

    float Bulge(float part) => MathF.CopySign(MathF.Pow(MathF.Abs(part), 2 / Squareness), part);
}
