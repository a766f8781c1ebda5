using System.Runtime.InteropServices;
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
    const int Across = 72, Down = 40, Columns = 10, Rows = 25;

    // The upright body with all that it can wear, parted into cells.
    static readonly SKRect s_field = SKRect.Create(-360, -160, Across * Columns, Down * Rows);

    /// <summary>How broad they are, 1 being usual.</summary>
    public (float Chest, float Waist, float Hips) Build { get; init; } = (1, 1, 1);

    public void Paint(SKCanvas canvas, Action<SKCanvas> paint)
    {
        var scale = canvas.TotalMatrix.MapVector(0, 1).Length;
        using var upright = new SKBitmap(new SKImageInfo((int)(s_field.Width * scale), (int)(s_field.Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        upright.Erase(SKColors.Transparent);
        using (var body = new SKCanvas(upright))
        {
            body.Scale(scale);
            body.Translate(-s_field.Left, -s_field.Top);
            paint(body);
        }

        var points = Grid().ToArray();
        using var bent = SKVertices.CreateCopy(SKVertexMode.Triangles, [.. points.Select(Bend)],
            [.. points.Select(point => new SKPoint((point.X - s_field.Left) * scale, (point.Y - s_field.Top) * scale))], null, Corners(upright, scale));
        using var cloth = new SKPaint { Shader = upright.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear)) };
        canvas.DrawVertices(bent, SKBlendMode.SrcOver, cloth);
    }

    /// <summary>Where a point of the upright body comes to lie.</summary>
    public SKPoint Bend(SKPoint point)
    {
        // The neck stays below its head.
        var below = Ink.Rise(0, 90, point.Y);
        var (waist, hips) = (Ink.Rise(130, 310, point.Y), Ink.Rise(320, 450, point.Y));
        var width = Build.Chest + (Build.Waist - Build.Chest) * waist + (Build.Hips - Build.Waist) * hips;
        var x = point.X - Body.Middle;
        x *= 1 + (width - 1) * below;
        var inside = (point.X - 10) / 140;
        x -= Turn * below * Math.Max(0, 1 - inside * inside);
        var slope = Shoulders + (Hips - Shoulders) * Ink.Rise(120, 400, point.Y) - 0.6f * Hips * Ink.Rise(440, 840, point.Y);
        return new(
            Body.Middle + x + Sway * (Ink.Rise(60, 430, point.Y) - 0.7f * Ink.Rise(430, 900, point.Y)),
            point.Y + x * below * MathF.Tan(slope * MathF.PI / 180));
    }

    static IEnumerable<SKPoint> Grid() =>
        from row in Enumerable.Range(0, Rows + 1)
        from column in Enumerable.Range(0, Columns + 1)
        select new SKPoint(s_field.Left + column * Across, s_field.Top + row * Down);

    /// <summary>Two triangles for each cell that isn't empty.</summary>
    static ushort[] Corners(SKBitmap upright, float scale) =>
    [
        .. from row in Enumerable.Range(0, Rows)
           from column in Enumerable.Range(0, Columns)
           where HasSomething(upright, SKRectI.Floor(SKRect.Create(column * Across * scale, row * Down * scale, Across * scale + 1, Down * scale + 1)))
           let first = row * (Columns + 1) + column
           from corner in (int[])[first, first + 1, first + Columns + 1, first + 1, first + Columns + 1, first + Columns + 2]
           select (ushort)corner,
    ];

    static bool HasSomething(SKBitmap picture, SKRectI cell)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        for (var y = cell.Top; y < Math.Min(cell.Bottom, picture.Height); y++)
            if (pixels[(y * picture.Width + cell.Left)..(y * picture.Width + Math.Min(cell.Right, picture.Width))].ContainsAnyExcept(0u)) return true;

        return false;
    }
}
