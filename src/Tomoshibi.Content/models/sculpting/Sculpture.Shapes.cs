namespace Tomoshibi.Content.Models;

/// <summary>What most things are made of.</summary>
sealed partial class Sculpture
{
    /// <summary>
    /// A surface over level sections, from the first to the last: bodies, skirts, sleeves, collars, turned things. It begins at
    /// the front and goes round to the figure's right.
    /// </summary>
    /// <param name="open">How far it stays open in front, to each side.</param>
    /// <param name="swell">By angle and way down: how much wider the surface is there. Valleys of folds are darker.</param>
    /// <param name="core">As for sheets.</param>
    public void Wrap(
        int columns, int rows, Look look, Section[] sections, Opening open = default, Func<float, float, float>? swell = null, Cut cut = default,
        Vector3? core = null) =>
        Sheet(Spline.Even(columns), Spline.AtBends(rows, v => ProfileOf(sections, v)), (u, v) =>
        {
            var angle = open.Angle(u, v);
            var fold = swell?.Invoke(angle, v) ?? 0;
            var edge = Section.At(sections, v).Edge(angle);
            return new(cut.Hang(new(edge.X * (1 + fold), edge.Y, edge.Z * (1 + fold)), u, v), FoldShade(fold));
        }, look, core);

    /// <summary>A round surface along a curve: limbs, ropes, tails.</summary>
    /// <param name="flat">Its thickness upwards as a part of its width.</param>
    public void Tube(int columns, int rows, Look look, Vector3[] path, float[] radii, float flat = 1, Vector3? up = null)
    {
        var start = up ?? (MathF.Abs(Vector3.Normalize(path[^1] - path[0]).Z) > 0.7f ? Vector3.UnitY : Vector3.UnitZ);
        Sheet(Spline.Even(columns), Spline.AtBends(rows, v => Spline.At(path, v)), (u, v) =>
        {
            var along = Spline.At(path, Math.Min(v + 0.01f, 1)) - Spline.At(path, Math.Max(v - 0.01f, 0));
            var side = Vector3.Normalize(Vector3.Cross(start, along));
            var top = Vector3.Normalize(Vector3.Cross(along, side));
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            return Spline.At(path, v) + (side * sin + top * (cos * flat)) * Math.Max(Spline.At(radii, v), 0);
        }, look);
    }

    public void Ball(int columns, int rows, Look look, Vector3 middle, Vector3 radii) =>
        Sheet(Spline.Even(columns), Spline.Even(rows), (u, v) =>
        {
            var ((sin, cos), (across, up)) = (MathF.SinCos(u * MathF.Tau), MathF.SinCos(v * MathF.PI));
            return middle + new Vector3(sin * across, up, cos * across) * radii;
        }, look);

    /// <summary>
    /// A flat thing with an outline in x and y, sharpened towards both faces: blades, buckles, signs. Its picture lies on it as
    /// it is seen from the front. All of the outline has to be visible from the middle.
    /// </summary>
    /// <param name="bevel">How far the faces stay inside the outline, from 0 to 1 of the way to the middle.</param>
    public void Plate(Look look, Vector2[] outline, float thickness, float bevel = 0.3f, Vector2 middle = default)
    {
        var low = outline.Aggregate(Vector2.Min);
        var size = outline.Aggregate(Vector2.Max) - low;
        look = look with { IsAngular = !_isOne };
        Vector2[] edge = [.. outline, outline[0]];
        foreach (var depth in (ReadOnlySpan<float>)[thickness / 2, -thickness / 2])
        {
            Sheet(Spline.Even(outline.Length), [0, 1],
                (u, v) => v == 0 ? Inner((int)MathF.Round(u * outline.Length), depth) : On(middle, depth), look, new(middle, 0));
            for (var i = 0; i < outline.Length; i++)
            {
                var start = i;
                Sheet([0, 1], [0, 1], (u, v) => v == 0 ? On(edge[start + (int)u], 0) : Inner(start + (int)u, depth), look, new(middle, 0));
            }
        }

        Spot Inner(int corner, float depth) => On(Vector2.Lerp(edge[corner], middle, bevel), depth);

        Spot On(Vector2 point, float depth) =>
            new(new(point, depth), Vector3.One, (point - low) / size * new Vector2(1, -1) + Vector2.UnitY);
    }

    /// <summary>Turns the lower edge of a garment inwards: that alone makes cloth look thick.</summary>
    public void Hem(int columns, Look look, Section edge, Opening open = default, Func<float, float>? swell = null, float depth = 7, Cut cut = default) =>
        Sheet(Spline.Even(columns), [0, 1], (u, v) =>
        {
            var angle = open.Angle(u, 1);
            var fold = swell?.Invoke(angle) ?? 0;
            var point = cut.Hang(edge.Edge(angle) * new Vector3(1 + fold, 1, 1 + fold), u, 1);
            return new(point - Vector3.Normalize(point with { Y = 0 }) * (v * depth) + Vector3.UnitY * v, 0.8f);
        }, look, new(0, edge.Y + 1000, 0));

    // Valleys turn violet, ridges catch a little light.
    static Vector3 FoldShade(float fold) =>
        fold < 0 ? Vector3.One + new Vector3(2.9f, 3.3f, 2.0f) * Math.Max(fold, -0.13f) : new(1 + Math.Min(fold, 0.07f));

    static Vector3 ProfileOf(ReadOnlySpan<Section> sections, float t)
    {
        var section = Section.At(sections, t);
        return new(section.Width, section.Y, (section.Front + section.Back) / 2);
    }
}
