/*
 * Paints a letter held up close to the viewer, with three readers bent over it, a crossroads
 * behind and a fourth face below. Paint lays the layers from back to front, and then puts the
 * night, the lantern's glow and the dark edges over all of them. Held draws in coordinates round
 * the middle of the envelope: first the hands, then the paper, then the thumbs that grip it.
 * Mirrored lets what is drawn for the right side serve for the left as well.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// 颯太's last letter, at the crossroads where everybody had to try it. All bend over it as over a child that has lost its way; whoever
/// remembers it held it longest.
/// </summary>
static class LostLetter
{
    static readonly SKColor s_edge = new(0x14, 0x0c, 0x28);
    static readonly SKColor s_ink = new(0x50, 0x48, 0x80);
    /// <summary>
    /// The centre of both the light in the night and the glow, so that the two move together.
    /// </summary>
    static readonly SKPoint s_lantern = new(-40, -66);

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        Place(canvas);
        Readers(canvas);
        // Between the readers and the taster: it swallows the lower part of the readers, while the
        // taster and the letter stay clear of it.
        Dusk(canvas);
        Taster(canvas);
        canvas.At(0, 37, 1, Held);
        Nightfall(canvas, s_lantern, new(620, 400), new(0xff, 0xf4, 0xe0), new(0xc4, 0xac, 0xd4), new(0x68, 0x60, 0xa8));
        canvas.Glow(s_lantern.X, s_lantern.Y, 170, Palette.Flame, 0.5f);
        DarkEdges(canvas, s_edge, 560);
    });

    /// <summary>Blurred, as it is far behind the letter.</summary>
    static void Place(SKCanvas canvas)
    {
        // One pixel for each unit, 1000 by 580. When the canvas is enlarged, the linear filter
        // stretches these few pixels, and that is the blur.
        SKRect seen = new(-500, -290, 500, 290);
        using var surface = SKSurface.Create(new SKImageInfo((int)seen.Width, (int)seen.Height));
        // Moves (-500, -290) to the first pixel, so that the scene can be drawn in the picture's
        // own coordinates.
        surface.Canvas.Translate(-seen.Left, -seen.Top);
        surface.Canvas.At(-50, -78, 1, Crossroads.Paint);
        surface.Canvas.DrawColor(s_edge.WithAlpha(80), SKBlendMode.SrcOver);
        // Only now, because a snapshot holds what has been drawn up to this moment.
        using var image = surface.Snapshot();
        canvas.DrawImage(image, seen, new SKSamplingOptions(SKFilterMode.Linear));
    }

    static void Readers(SKCanvas canvas)
    {
        var gen = Portraits.Of(Cast.Gen, Pose.AtRest);
        // The changed face is a copy, so the portrait keeps its own. A positive second number in
        // Gaze looks down at the letter; the taster below has a negative one and looks up.
        CloseUp.Draw(canvas, gen, gen.Face with { Gaze = (5, 10), Open = 0.46f, Anger = 0.3f }, 22, -132, 0.31f, Lit(700));
        var sota = new SotaHoping();
        CloseUp.Draw(canvas, sota, sota.Face, 128, -84, 0.34f, Lit(300));
        var akari = new AkariReading();
        CloseUp.Draw(canvas, akari, akari.Face, -126, -86, 0.34f, Lit(300), 6, looksRight: true);

        // The readers share one centre of light, and only the radius differs: 700 for a reach of
        // 300, 1100 for 700. The middle colour sits at 0.4 of it, so at 280 or 440.
        static SKShader Lit(float reach) => SKShader.CreateRadialGradient(new(200, 560), reach + 400, [new(0xff, 0xf4, 0xd8), new(0xff, 0xe0, 0xc4), new(0x90, 0x78, 0xb0)], [0, 0.4f, 1], SKShaderTileMode.Clamp);
    }

    /// <summary>What the lantern doesn't reach.</summary>
    static void Dusk(SKCanvas canvas)
    {
        // The rectangle begins at y 100, where the gradient is still transparent, so its upper
        // edge can't be seen. At 180 it is nearly opaque.
        using var dark = new SKPaint { Shader = Brush.Down(new(0, 100, 0, 180), s_edge.WithAlpha(0), s_edge.WithAlpha(235)) };
        canvas.DrawRect(-600, 100, 1200, 500, dark);
    }

    /// <summary>シフ with a napkin: he reads letters by eating them.</summary>
    static void Taster(SKCanvas canvas)
    {
        var shifu = Portraits.Of(Cast.Shifu, Pose.InStories);
        CloseUp.Draw(canvas, shifu, shifu.Face with { Gaze = (0, -17) }, 4, 172, 0.31f, SKShader.CreateColor(new(0xf4, 0xdc, 0xd8)));
        canvas.At(4, 233, 1, static napkin =>
        {
            Shape(napkin, "M10 -21 C14 -14 15 -8 11 -7 C6 -7 7 -14 10 -21 Z", SKColors.White, new(0x90, 0xc8, 0xf0), 1);
            using var cloth = Brush.Path("M-26 -8 C-10 2 12 2 28 -8 L40 54 H-38 Z");
            napkin.Fill(cloth, Brush.Down(cloth.Bounds, SKColors.White, new(0xc8, 0xb8, 0xd8)));
            // The lines are longer than the cloth and get clipped to it. The outline follows, so
            // that they don't run over it.
            napkin.Within(cloth, static checks => Line(checks, "M-22 -20 V60 M-6 -20 V60 M10 -20 V60 M26 -20 V60 M-50 8 H50 M-50 24 H50", 4, new(0xe0, 0x60, 0x60, 0x80)));
            napkin.Stroke(cloth, 2, s_edge);
        });
    }

    /// <summary>The letter, in the hands of whoever looks at the picture.</summary>
    static void Held(SKCanvas canvas)
    {
        // Tilts hands and letter together. Nothing here undoes it, so call this through At, as
        // Paint does.
        canvas.RotateDegrees(-4);
        var skin = CloseUp.OwnSkin;
        foreach (var side in new[] { -1, 1 })
            Mirrored(canvas, side, hand =>
            {
                hand.Form("M84 30 C100 22 122 28 126 44 C130 66 122 92 108 104 L74 92 Z", skin, 6, 3);
                hand.At(6, 10, 1, CloseUp.OwnSleeve);
            });
        Envelope(canvas);
        // A second round over the sides, because the thumbs must lie on the paper and the other
        // parts of the hands under it.
        foreach (var side in new[] { -1, 1 })
            Mirrored(canvas, side, hand =>
            {
                using var thumb = Ribbon.Limb(new(104, 72), 12, new(78, 46), 8.6f);
                hand.Form(thumb, skin, 5, 3);
                Shape(hand, "M72 44 C70 38 78 34 83 39 L88 46 C84 52 78 54 75 50 Z", new(0xff, 0xf0, 0xe4), new(0xf8, 0xc8, 0xb8), 0);
            });
    }

    /// <summary>
    /// A side of 1 paints things as they are, -1 flips them, so x 84 becomes -84. The canvas is
    /// restored, so the next call starts unflipped.
    /// </summary>
    static void Mirrored(SKCanvas canvas, int side, Action<SKCanvas> paint)
    {
        canvas.Save();
        canvas.Scale(side, 1);
        paint(canvas);
        canvas.Restore();
    }

    /// <summary>200 wide round (0, 0).</summary>
    static void Envelope(SKCanvas canvas)
    {
        // One path for shadow, fill, clip and outline, so they can't drift apart. The folds below
        // repeat its corners as plain numbers and have to be changed with it.
        using var paper = Brush.Box(new(-104, -66, 104, 68), 3);
        canvas.Shadow(paper, 10, 8, 190);
        canvas.Fill(paper, Brush.Down(paper.Bounds, Palette.Paper.Lighter(0.5f), Palette.Paper, Palette.PaperShade));
        canvas.Within(paper, Age);
        canvas.Stroke(paper, 2.4f, s_edge);
        // The same flap twice: a wide, faint stroke for its shadow, then a thin line for the edge.
        Line(canvas, "M-104 -66 L-8 16 Q0 22 8 16 L104 -66", 5, Palette.BrassDark.WithAlpha(70), 2);
        Line(canvas, "M-104 -66 L-8 16 Q0 22 8 16 L104 -66 M-104 67 L-24 8 M104 67 L24 8", 1.4f, Palette.BrassDark.WithAlpha(110));
        Stamp(canvas);
        // The left half is the mirror image of the right, and the stroke after it fills the
        // middle, from -13 to 14.
        foreach (var side in new[] { -1, 1 }) Mirrored(canvas, side, Word);
        Line(canvas, "M-13 52 C-8 44 -2 44 2 49 C6 54 11 51 14 45", 3.4f, s_ink, 0.4f);
        // Centred on the flap's tip, which the curve rounds off at about y 19, and drawn after the
        // folds and the writing so that it seals them.
        using (var wax = Brush.Star(0, 18, 20, 17.4f, 11))
        {
            canvas.Shadow(wax, 2, 2);
            canvas.Fill(wax, Brush.Across(wax.Bounds, new(0xf0, 0x68, 0x50), new(0xa0, 0x24, 0x2c)));
            canvas.Stroke(wax, 1.4f, new(0x60, 0x10, 0x1c));
        }

        using var mark = Symbols.Flame(new(-10, 7, 10, 28));
        canvas.Fill(mark, new SKColor(0xff, 0xb0, 0x80));
    }

    static void Age(SKCanvas canvas)
    {
        // The first stain reaches x -112, beyond the paper's edge at -104. Envelope clips the
        // stains to the paper, so they look soaked in.
        foreach (var (x, y, radius) in new[] { (-92f, -10f, 20f), (92, 8, 15), (-60, -58, 12), (20, -40, 9) })
        {
            using var drop = Brush.Circle(x, y, radius);
            canvas.Fill(drop, new SKColor(0xd8, 0xb8, 0x80, 0x30));
        }

        Line(canvas, "M-104 -20 L-88 -26 L-70 -20 M104 40 L92 30 L96 12 M-40 68 L-36 58", 1.2f, Palette.BrassDark.WithAlpha(80));
    }

    /// <summary>Blank: its picture has faded on the long way.</summary>
    static void Stamp(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Place(76, -42, 5);
        // Dashes of 0.1 with round caps become dots 3.6 wide, one every 4.5: the teeth of the
        // stamp.
        using (var edge = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3.6f, StrokeCap = SKStrokeCap.Round, Color = Palette.Paper.Lighter(0.4f), PathEffect = SKPathEffect.CreateDash([0.1f, 4.4f], 0) })
        {
            Shape(canvas, "M-13 -16 H13 V16 H-13 Z", new(0xc8, 0xd8, 0xe8), new(0xb0, 0xb8, 0xd8), 0);
            canvas.DrawRect(-13, -16, 26, 32, edge);
        }

        // The waves begin left of the stamp and run across it to x 14. They are half transparent,
        // so the stamp shows through the postmark.
        Line(canvas, "M-34 2 q6 -5 12 0 t12 0 t12 0 t12 0 M-34 9 q6 -5 12 0 t12 0 t12 0 t12 0 M-34 -5 q6 -5 12 0 t12 0 t12 0 t12 0", 1.5f, s_ink.WithAlpha(120));
        canvas.Restore();
    }

    /// <summary>A word that the rain has washed out.</summary>
    static void Word(SKCanvas canvas)
    {
        Line(canvas, "M46 32 v16 q2 7 -1 12 M56 32 q3 8 0 18 M38 30 q-2 6 0 11", 4.6f, s_ink.WithAlpha(130), 0.7f);
        // A dark core to half the radius, a quick drop by 0.6, then a pale ring that fades to
        // nothing at the rim, so the circle itself has no edge.
        using (var wet = new SKPaint { Shader = SKShader.CreateRadialGradient(new(48, 24), 22, [s_ink.Darker(0.3f), s_ink.Darker(0.2f), s_ink.WithAlpha(100), s_ink.WithAlpha(60), s_ink.WithAlpha(0)], [0, 0.5f, 0.6f, 0.9f, 1], SKShaderTileMode.Clamp) })
            canvas.DrawCircle(48, 24, 22, wet);
        using (var dry = Brush.Circle(51, 19, 4)) canvas.Fill(dry, Palette.Paper);
        foreach (var (stroke, width) in new[] { ("M32 1 C42 1 54 5 66 13", 5f), ("M50 -9 C51 -6 53 -2 55 3", 4.6f), ("M36 11 C35 19 32 27 27 33", 4.2f), ("M58 31 C61 34 65 36 70 37", 5), ("M60 18 C64 20 68 20 72 18", 3.6f) })
        {
            // The sine swells and thins the stroke like a brush: a width of 5 starts at 4.0, is
            // full at t = 0.43 and ends at 3.3.
            using var brush = Ribbon.Along(stroke, t => width * (0.5f + 0.5f * MathF.Sin(MathF.PI * (0.2f + 0.7f * t))));
            canvas.Fill(brush, s_ink.WithAlpha(180));
        }
    }
}
