using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// How somebody is built and stands. Clothes are painted on an upright body of average shape, see <see cref="Body"/>, and bent
/// with it afterwards: so everything follows that lies on them, patterns and folds as well.
/// </summary>
/// <param name="Shoulders">How far they slope down to the right, in degrees.</param>
/// <param name="Hips">The same for the hips. They are higher over the leg that carries.</param>
/// <param name="Sway">How far the hips are pushed to the side; the feet come back below the head.</param>
/// <param name="Turn">How much further the chest is turned to the left than the usual 25°.</param>
sealed record Posture(float Shoulders = 0, float Hips = 0, float Sway = 0, float Turn = 0)
{
    const int Cell = 40;

    static readonly SKRectI s_field = new(-360, -160, 360, 840);
    static readonly ushort[] s_corners = Corners();

    /// <summary>How broad they are, 1 being usual.</summary>
    public (float Chest, float Waist, float Hips) Build { get; init; } = (1, 1, 1);

    public void Paint(SKCanvas canvas, Action<SKCanvas> paint)
    {
        var scale = canvas.TotalMatrix.MapVector(0, 1).Length;
        using var surface = SKSurface.Create(new SKImageInfo((int)(s_field.Width * scale), (int)(s_field.Height * scale)));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-s_field.Left, -s_field.Top);
        paint(surface.Canvas);
        using var upright = surface.Snapshot();

        var points = Grid().ToArray();
        using var bent = SKVertices.CreateCopy(SKVertexMode.Triangles, [.. points.Select(Bend)],
            [.. points.Select(point => new SKPoint((point.X - s_field.Left) * scale, (point.Y - s_field.Top) * scale))], null, s_corners);
        using var cloth = new SKPaint { Shader = upright.ToShader(SKShaderTileMode.Decal, SKShaderTileMode.Decal, new SKSamplingOptions(SKFilterMode.Linear)) };
        canvas.DrawVertices(bent, SKBlendMode.SrcOver, cloth);
    }

    /// <summary>Where a point of the upright body comes to lie.</summary>
    public SKPoint Bend(SKPoint point)
    {
        // The neck stays below its head.
        var below = Rise(0, 90, point.Y);
        var (waist, hips) = (Rise(130, 310, point.Y), Rise(320, 450, point.Y));
        var width = Build.Chest + (Build.Waist - Build.Chest) * waist + (Build.Hips - Build.Waist) * hips;
        var x = point.X - Body.Middle;
        x *= 1 + (width - 1) * below;
        var inside = (point.X - 10) / 140;
        x -= Turn * below * Math.Max(0, 1 - inside * inside);
        var slope = Shoulders + (Hips - Shoulders) * Rise(120, 400, point.Y) - 0.6f * Hips * Rise(440, 840, point.Y);
        return new(
            Body.Middle + x + Sway * (Rise(60, 430, point.Y) - 0.7f * Rise(430, 900, point.Y)),
            point.Y + x * below * MathF.Tan(slope * MathF.PI / 180));
    }

    static float Rise(float from, float to, float value)
    {
        var part = Math.Clamp((value - from) / (to - from), 0, 1);
        return part * part * (3 - 2 * part);
    }

    static IEnumerable<SKPoint> Grid()
    {
        for (var y = s_field.Top; y <= s_field.Bottom; y += Cell)
            for (var x = s_field.Left; x <= s_field.Right; x += Cell)
                yield return new(x, y);
    }

    // Two triangles for each cell of the grid.
    static ushort[] Corners()
    {
        var (columns, rows) = (s_field.Width / Cell, s_field.Height / Cell);
        return [.. from row in Enumerable.Range(0, rows)
                   from column in Enumerable.Range(0, columns)
                   let first = row * (columns + 1) + column
                   from corner in (int[])[first, first + 1, first + columns + 1, first + 1, first + columns + 1, first + columns + 2]
                   select (ushort)corner];
    }
}
