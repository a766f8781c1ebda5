using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// A ring of the 翠環録, upright round the origin. Jade keeps what is written into it: the letters glow, and the day that they tell
/// of shines out of the middle.
/// </summary>
static class JadeRing
{
    public const float Outer = 118;
    public const float Inner = 66;

    /// <summary>How large the ring is on every card.</summary>
    public const float Size = 1.08f;

    /// <summary>Where the ring stands on every card: high enough to leave room for the icon's stars.</summary>
    public static readonly SKPoint Place = new(8, -22);

    /// <summary>A line of 綴's own book.</summary>
    public const string Text = "朝は雲嶺の門のむこうにある";

    const float Middle = (Outer + Inner) / 2;

    static readonly SKColor s_edge = new(0x06, 0x20, 0x24);
    static readonly SKColor s_wood = new(0x9c, 0x60, 0x54);
    static readonly SKColor s_gleam = new(0xd8, 0xff, 0xe0);

    /// <summary>Paints the ring, or something on it, where it stands.</summary>
    public static void Stood(SKCanvas canvas, Action<SKCanvas> ring) => canvas.At(Place.X, Place.Y, Size, ring);

    /// <summary>Two carved clouds hold the ring.</summary>
    public static void Stand(SKCanvas canvas)
    {
        Shade(canvas, 8, 122, 120, s_edge);
        Shape(canvas, "M-62 124 C-84 124 -84 100 -64 102 C-62 90 -44 88 -40 98 C-20 112 36 112 56 98 C60 88 78 90 80 102 C100 100 100 124 78 124 Z", s_wood.Darker(0.1f), s_wood.Darker(0.6f), 2.6f);
        Line(canvas, "M-64 114 C-74 112 -70 104 -62 108 M80 114 C90 112 86 104 78 108 M-40 116 C-10 120 26 120 56 116", 1.8f, s_wood.Lighter(0.3f));
    }

    static SKPath Stone()
    {
        using var ring = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        ring.AddCircle(0, 0, Outer);
        ring.AddCircle(0, 0, Inner);
        return ring.Detach();
    }

    /// <param name="jade">From almost white to deep green.</param>
    public static void Paint(SKCanvas canvas, SKColor jade)
    {
        using var stone = Stone();
        canvas.Save();
        canvas.Translate(5, 4);
        canvas.Stroke(stone, 4, s_edge);
        canvas.Fill(stone, Brush.Down(stone.Bounds, jade.Darker(0.35f), jade.Darker(0.7f)));
        canvas.Restore();
        canvas.Stroke(stone, 4, s_edge);
        canvas.Fill(stone, SKShader.CreateRadialGradient(
            default, Outer,
            [jade.Darker(0.55f), jade.Darker(0.1f), jade.Lighter(0.28f), jade.Lighter(0.12f), jade.Darker(0.1f), jade.Darker(0.5f)],
            [Inner / Outer, 0.62f, 0.72f, 0.84f, 0.93f, 1], SKShaderTileMode.Clamp));
        canvas.Within(stone, inside =>
        {
            Veins(inside, jade);
            // Light falls in from above and gathers where it leaves the stone.
            inside.Glow(66, 70, 110, s_gleam, 0.6f);
            inside.Glow(-84, -74, 80, SKColors.White, 0.4f);
        });
        Carve(canvas, jade);
        Gleam(canvas);
    }

    /// <summary>Clouds in the stone.</summary>
    static void Veins(SKCanvas canvas, SKColor jade)
    {
        var random = new Random(12);
        for (var i = 0; i < 26; i++)
        {
            var (from, sweep, radius) = (random.Next(360), 24 + random.Next(60), Inner + 6 + random.Next(44));
            using var vein = new SKPathBuilder();
            for (var t = 0; t <= 12; t++)
            {
                var (sin, cos) = MathF.SinCos((from + sweep * t / 12f) * MathF.PI / 180);
                var away = radius + 7 * MathF.Sin(t * 0.7f + i);
                if (t == 0) vein.MoveTo(cos * away, sin * away);
                else vein.LineTo(cos * away, sin * away);
            }

            using var line = vein.Detach();
            canvas.Stroke(line, 2 + random.Next(9), (i % 3 == 0 ? jade.Darker(0.5f) : jade.Lighter(0.6f)).WithAlpha((byte)random.Next(30, 80)), 2.4f);
        }
    }

    /// <summary>Grooves hold the letters, and beads run round them.</summary>
    static void Carve(SKCanvas canvas, SKColor jade)
    {
        foreach (var radius in new[] { Inner + 9, Outer - 11 })
        {
            using var groove = Brush.Circle(0, 0, radius);
            canvas.Stroke(groove, 2, jade.Darker(0.62f));
            using var lip = Brush.Circle(0.9f, 1.1f, radius);
            canvas.Stroke(lip, 1, jade.Lighter(0.7f).WithAlpha(200));
        }

        for (var i = 0; i < 56; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 56);
            using var bead = Brush.Circle(cos * (Outer - 5), sin * (Outer - 5), 4);
            canvas.Fill(bead, SKShader.CreateRadialGradient(new(bead.Bounds.MidX - 1.4f, bead.Bounds.MidY - 1.6f), 5, [jade.Lighter(0.7f), jade, jade.Darker(0.6f)], SKShaderTileMode.Clamp));
        }
    }

    static void Gleam(SKCanvas canvas)
    {
        foreach (var (radius, from, sweep, width) in new[] { (Outer - 17f, 196f, 58f, 6f), (Outer - 17, 262, 8, 6), (Inner + 5, 30, 70, 3), (Outer - 15, 20, 34, 3) })
        {
            using var arc = new SKPathBuilder();
            arc.AddArc(new(-radius, -radius, radius, radius), from, sweep);
            using var line = arc.Detach();
            canvas.Stroke(line, width, SKColors.White.WithAlpha(190), 0.8f);
        }
    }

    /// <summary>Letters of light that run along the ring.</summary>
    /// <param name="places">How many letters the ring has room for.</param>
    public static void Write(SKCanvas canvas, int count, int places, float size)
    {
        using var font = new SKFont(Writing.Face, size) { Embolden = true };
        using var text = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var letter = Text[i % Text.Length].ToString();
            using var glyph = font.GetTextPath(letter, new SKPoint(-font.MeasureText(letter) / 2, size * 0.36f));
            text.AddPath(glyph, SKMatrix.CreateTranslation(0, -Middle).PostConcat(SKMatrix.CreateRotationDegrees(360f * i / places)));
        }

        using var letters = text.Detach();
        canvas.Stroke(letters, 6, new(0x08, 0x50, 0x48, 0xc0), 1.6f);
        canvas.Stroke(letters, 2.4f, Palette.Flame);
        canvas.Fill(letters, Palette.FlameHeart);
    }
}
