/*
 * Makes painters for cloth, creased parts, steel and laced plates. Each public method only returns
 * a function, and the drawing happens when that is called with a canvas and an area. The painter
 * then moves the origin to the area's corner, lays a ground and draws its details over it, later
 * layers covering earlier ones. It leaves the canvas moved, and in some cases scaled, so whoever
 * calls it has to save and restore the canvas.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Paints cloth in real colours: warm light above, violet below, folds that rise from the hem.</summary>
static class ClothPainter
{
    /// <summary>
    /// The violet in the shadows of plain and creased cloth. Steel and laced plates get their
    /// shadows from their own colour alone.
    /// </summary>
    static readonly SKColor s_dusk = new(0x2c, 0x1c, 0x58);

    /// <summary>
    /// Paints half a garment, with the middle of the front at the left and the middle of the back
    /// at the right. The order matters: folds run down past the hem, and the bands then cover their
    /// ends.
    /// </summary>
    public static Action<SKCanvas, SKRect> Paint(Fabric cloth) => (canvas, area) =>
    {
        canvas.Translate(area.Left, area.Top);
        var (width, height) = (area.Width, area.Height);
        // Reaches 8 pixels past the area on all sides, so that the ground is as full at the border
        // as in the middle.
        SKRect all = new(-8, -8, width + 8, height + 8);
        var (light, low) = (cloth.Color.Lighter(0.1f), Palette.Mix(cloth.Color.Darker(0.18f), s_dusk, 0.3f));
        using (var ground = new SKPaint { Shader = Brush.Down(new(0, 0, width, height), light, cloth.Color, low), IsDither = true }) canvas.DrawRect(all, ground);
        Folds(canvas, cloth, width, height);

        // The hem is measured from below: with a height of 200 and a Hem of 0.1 the band begins at
        // 180, and the signs are centred at 165. Without a hem they stand 15 above the lower edge.
        var hem = height * (1 - cloth.Hem);
        if (cloth.Sign is { } sign) Signs(canvas, sign, width, hem - 15, 10, SignColor(cloth));
        if (cloth.Edge > 0) Band(canvas, new(-8, -8, width * cloth.Edge, height + 8), cloth.Trim, new(width * cloth.Edge, 0, width * cloth.Edge, height));
        if (cloth.Hem > 0) Band(canvas, new(-8, hem, width + 8, height + 8), cloth.Trim, new(0, hem, width, hem));
        // The centre lies on the right edge, the middle of the back, so this half shows only half
        // the flame. The last argument undoes the narrowing of the cloth at that height: a
        // TopWidth of 0.5 gives 0.5 + 0.5 * 0.42 = 0.71, so the flame is drawn 1.41 times as wide.
        if (cloth.HasFlame) Flame(canvas, width, height * 0.42f, height * 0.13f, 1 / (cloth.TopWidth + (1 - cloth.TopWidth) * 0.42f));
        if (cloth.Details is not { } details) return;

        // Details are given in millimetres, all the rest in pixels, so the scale may change only
        // after everything else is painted.
        canvas.Scale(Tailor.Density);
        details(canvas);
    };

    /// <summary>A part with short creases across: sleeves, trousers.</summary>
    public static Action<SKCanvas, SKRect> Creased(SKColor color, Action<SKCanvas>? details = null) => (canvas, area) =>
    {
        canvas.Translate(area.Left, area.Top);
        var (width, height) = (area.Width, area.Height);
        using (var ground = new SKPaint { Shader = Brush.Down(new(0, 0, width, height), color.Lighter(0.08f), color, Palette.Mix(color.Darker(0.12f), s_dusk, 0.2f)) })
            canvas.DrawRect(-8, -8, width + 16, height + 16, ground);
        // A fixed seed, started anew for each painting, gives the same creases each time. One more
        // or one fewer draw from it shifts all the creases after it.
        var random = new Random(3);
        foreach (var y in new[] { 0.12f, 0.2f, 0.46f, 0.54f, 0.62f, 0.9f })
        {
            // Starting below 0.2 and stepping by 0.34 gives three creases a row, such as 0.1, 0.44
            // and 0.78. They are at most 0.26 long, so they don't touch.
            for (var x = random.NextSingle() * 0.2f; x < 1; x += 0.34f)
            {
                var (left, top, long_) = (x * width, (y + random.NextSingle() * 0.04f) * height, width * (0.16f + random.NextSingle() * 0.1f));
                // Two curves between the same ends. The way back sags deeper, which leaves a
                // sliver that is thickest in the middle.
                using var crease = Brush.Path(
                    $"M{left} {top} Q{left + long_ * 0.5f} {top + height * 0.05f} {left + long_} {top + height * 0.02f} Q{left + long_ * 0.5f} {top + height * 0.075f} {left} {top} Z");
                canvas.Fill(crease, Palette.Mix(color.Darker(0.35f), s_dusk, 0.4f).WithAlpha(110));
            }
        }

        canvas.Scale(Tailor.Density);
        details?.Invoke(canvas);
    };

    /// <summary>A plate: brighter above, a brass rim with studs below, and a few old scratches.</summary>
    public static Action<SKCanvas, SKRect> Steel(SKColor color, SKColor rim) => (canvas, area) =>
    {
        canvas.Translate(area.Left, area.Top);
        var (width, height) = (area.Width, area.Height);
        using (var ground = new SKPaint { Shader = Brush.Down(new(0, 0, width, height), color.Lighter(0.15f), color, color.Darker(0.22f)) })
            canvas.DrawRect(-8, -8, width + 16, height + 16, ground);
        Band(canvas, new(-8, height * 0.88f, width + 8, height + 8), rim, new(0, height * 0.88f, width, height * 0.88f));
        var random = new Random(9);
        for (var i = 0; i < 7; i++)
        {
            // Scratches begin in the upper four fifths, and bright and dark ones take turns.
            var (x, y) = (random.NextSingle() * width, random.NextSingle() * height * 0.8f);
            using var scratch = Brush.Path($"M{x} {y} l{random.Next(-5, 8)} {random.Next(3, 9)}");
            canvas.Stroke(scratch, 0.9f, (i % 2 == 0 ? color.Lighter(0.5f) : color.Darker(0.4f)).WithAlpha(130));
        }

        // Drawn after the scratches, so that none crosses a stud. A width of 40 gets four, at 5,
        // 15, 25 and 35.
        for (var x = 5f; x < width; x += 10)
        {
            using var stud = Brush.Circle(x, height * 0.78f, 1.9f);
            canvas.Stroke(stud, 1.4f, color.Darker(0.5f));
            canvas.Fill(stud, rim.Lighter(0.3f));
        }
    };

    /// <summary>Small dark plates in rows, held together by laces.</summary>
    public static Action<SKCanvas, SKRect> Laced(SKColor color, SKColor lace, int rows) => (canvas, area) =>
    {
        canvas.Translate(area.Left, area.Top);
        var (width, row) = (area.Width, area.Height / rows);
        canvas.DrawColor(color);
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < rows; i++)
        {
            // Each row is split by shares of its height. In a row of 20 the bright upper edge
            // takes 0 to 2.8, the laces 6 to 16, and the dark gap 16 to 20, so laces end where the
            // gap begins.
            var top = i * row;
            paint.Color = color.Lighter(0.3f);
            canvas.DrawRect(-8, top, width + 16, row * 0.14f, paint);
            paint.Color = color.Darker(0.7f);
            canvas.DrawRect(-8, top + row * 0.8f, width + 16, row * 0.2f, paint);
            paint.Color = lace;
            for (var x = 2f; x < width; x += 8) canvas.DrawRect(x, top + row * 0.3f, 3.2f, row * 0.5f, paint);
        }

        paint.Color = Palette.Brass.Lighter(0.2f);
        canvas.DrawRect(-8, area.Height - 3.5f, width + 16, 12, paint);
    };

    /// <summary>
    /// The count of folds is also the seed, so equal fabrics get equal folds. With a count of 0
    /// nothing is drawn.
    /// </summary>
    static void Folds(SKCanvas canvas, Fabric cloth, float width, float height)
    {
        var random = new Random(cloth.Folds);
        var (dark, bright) = (Palette.Mix(cloth.Color.Darker(0.4f), s_dusk, 0.45f), cloth.Color.Lighter(0.25f));
        for (var i = 0; i < cloth.Folds; i++)
        {
            // Each fold strays from the middle of its share by up to 0.15 of that share: the first
            // of five on a width of 100 lies between 7 and 13.
            var x = (i + 0.5f + (random.NextSingle() - 0.5f) * 0.3f) / cloth.Folds * width;
            var top = (cloth.FoldsFrom + random.NextSingle() * 0.25f) * height;
            var half = width / cloth.Folds * 0.3f;
            // A valley starts as a point and widens towards the hem, more to the right than to the
            // left. The bright ridge follows on its left.
            using var valley = Brush.Path($"M{x} {top} C{x + half * 0.3f} {height * 0.6f} {x + half} {height * 0.8f} {x + half} {height + 8} H{x - half * 0.3f} C{x - half * 0.2f} {height * 0.7f} {x} {height * 0.5f} {x} {top} Z");
            using var soft = new SKPaint { IsAntialias = true, Color = dark.WithAlpha(95), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f) };
            canvas.DrawPath(valley, soft);
            using var ridge = Brush.Path($"M{x - 1.5f} {top + height * 0.12f} C{x - 2} {height * 0.6f} {x - half * 0.5f} {height * 0.8f} {x - half * 0.6f} {height + 8}");
            canvas.Stroke(ridge, 2.2f, bright.WithAlpha(80), 1.2f);
        }
    }

    /// <summary>
    /// The line is the side where the band meets the cloth. Its direction tells which band this is:
    /// a level one is a hem and gets shaded downwards, an upright one stays flat.
    /// </summary>
    static void Band(SKCanvas canvas, SKRect band, SKColor trim, SKRect line)
    {
        var isLevel = line.Top == line.Bottom;
        using (var paint = new SKPaint { Shader = isLevel ? Brush.Down(band, trim.Lighter(0.12f), trim, trim.Darker(0.25f)) : SKShader.CreateColor(trim) }) canvas.DrawRect(band, paint);
        using var edge = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3.4f, Color = trim.Darker(0.5f) };
        // Drawn twice, dark and then narrower in brass, which leaves 0.9 of dark on either side.
        canvas.DrawLine(line.Left, line.Top, line.Right, line.Bottom, edge);
        (edge.Color, edge.StrokeWidth) = (Palette.BrassLight, 1.6f);
        canvas.DrawLine(line.Left, line.Top, line.Right, line.Bottom, edge);
    }

    // Pale gold, but on pale cloth nobody would see it.
    static SKColor SignColor(Fabric cloth) =>
        cloth.Color.Green > 200 ? cloth.Trim.Darker(0.1f) : Palette.Mix(cloth.Trim, Palette.BrassLight, 0.5f);

    static void Signs(SKCanvas canvas, string sign, float width, float y, float size, SKColor color)
    {
        using var shape = Brush.Path(sign);
        // Whole signs only, also across the middle of front and back.
        var count = Math.Max((int)(width / (size * 3.2f)), 1);
        // Each sign stands in the middle of an equal share: a width of 200 at size 10 holds six,
        // the first at 16.7.
        for (var i = 0; i < count; i++)
        {
            canvas.Save();
            canvas.Translate((i + 0.5f) / count * width, y);
            canvas.Scale(size / 10);
            canvas.Fill(shape, color);
            canvas.Restore();
        }
    }

    /// <summary>
    /// Drawn in units where the ring has a radius of 14, then scaled to the size, and by the last
    /// argument in width only. The inner flame is the same path at half size, so its shift by 6
    /// counts as 3 of the outer units.
    /// </summary>
    static void Flame(SKCanvas canvas, float x, float y, float size, float wider)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / 14 * wider, size / 14);
        using var ring = Brush.Circle(0, 0, 14);
        canvas.Stroke(ring, 2.4f, Palette.Brass);
        using var flame = Brush.Path(Sign.Flame);
        canvas.Fill(flame, Palette.Flame);
        canvas.Scale(0.5f);
        canvas.Translate(0, 6);
        canvas.Fill(flame, Palette.FlameHeart);
        canvas.Restore();
    }
}
