/*
 * Draws a tent, a wagon and a campfire on the caller's canvas, from paths in small local
 * coordinates and gradient fills. Tent, Wagon and Flame move the canvas to their place and restore
 * it afterwards; Wheel works in the wagon's coordinates, and Fire lays five flames over its logs.
 * What is painted later covers what came before, so the order of the calls is part of the picture.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What the company sets up for the night.</summary>
static class Camping
{
    public static void Tent(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Scaling after moving leaves x and y in the caller's units, while all that follows, line
        // widths too, grows with the size.
        canvas.Scale(size);
        canvas.Glow(0, -60, 240, Palette.Flame, 0.3f);
        using var cloth = Brush.Path("M0 -178 C18 -120 70 -50 150 0 C100 14 -100 14 -150 0 C-70 -50 -18 -120 0 -178 Z");
        // The light sits low in the middle. The lower corners are about 153 from its centre, which
        // is 0.9 of the radius, so they come close to the darkest colour.
        canvas.Fill(cloth, SKShader.CreateRadialGradient(
            new(0, -30), 170, [new(0xff, 0xd6, 0x8c), new(0xe0, 0x8a, 0x48), new(0x8a, 0x4c, 0x50), new(0x4c, 0x34, 0x58)], [0, 0.35f, 0.72f, 1], SKShaderTileMode.Clamp));
        foreach (var seam in new[] { "M0 -178 C-14 -110 -58 -40 -86 8", "M0 -178 C14 -110 58 -40 86 8" })
        {
            using var line = Brush.Path(seam);
            canvas.Stroke(line, 2, new(0x6a, 0x38, 0x40, 0xa0));
        }

        using var door = Brush.Path("M0 -112 C8 -70 24 -20 38 9 C20 11 -20 11 -38 9 C-24 -20 -8 -70 0 -112 Z");
        canvas.Fill(door, Brush.Down(door.Bounds, Palette.Flame, Palette.FlameHeart));
        canvas.Stroke(cloth, 3, new(0x30, 0x20, 0x3c));
        canvas.Stroke(door, 2.5f, new(0x6a, 0x38, 0x30));
        // Pole and cloth are one path: the stroke draws both, but the fill colours only the cloth,
        // since a straight line has no area.
        using var flag = Brush.Path("M0 -178 V-216 M0 -214 C14 -220 22 -206 38 -212 C34 -204 34 -200 38 -194 C22 -190 14 -202 0 -196 Z");
        canvas.Stroke(flag, 3, new(0x30, 0x20, 0x3c));
        canvas.Fill(flag, new SKColor(0xd8, 0x4c, 0x40));
        canvas.Restore();
    }

    public static void Wagon(SKCanvas canvas, float x, float y)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Glow(-40, -70, 210, Palette.Flame, 0.35f);
        using var cover = Brush.Path("M-126 -58 C-132 -176 -92 -188 0 -188 C92 -188 132 -176 126 -58 Z");
        canvas.Fill(cover, Brush.Across(cover.Bounds, new(0xf2, 0xd8, 0xa4), new(0xb8, 0x94, 0x8c), new(0x5c, 0x54, 0x7c)));
        foreach (var rib in new[] { -66f, 0, 66 })
        {
            // The factors bend the outer ribs: the one at 66 swells towards 69 and ends at 59.4,
            // while the middle one stays straight.
            using var line = Brush.Path($"M{rib} -58 C{rib * 1.05f} -140 {rib * 0.95f} -180 {rib * 0.9f} -187");
            canvas.Stroke(line, 2.5f, new(0x6a, 0x50, 0x50, 0x90));
        }

        canvas.Stroke(cover, 3, new(0x30, 0x20, 0x3c));
        // Its upper edge at −62 lies above the cover's foot at −58, and so hides the lower ends of
        // cover and ribs.
        using var body = Brush.Box(new(-140, -62, 140, -18), 6);
        canvas.Fill(body, Brush.Down(body.Bounds, new(0x9c, 0x62, 0x3c), new(0x52, 0x30, 0x2c)));
        canvas.Stroke(body, 3, new(0x30, 0x1c, 0x28));
        // Wheels come after the body, which they overlap from −40 to −18.
        Wheel(canvas, -84, -4, 36);
        Wheel(canvas, 84, -4, 36);
        Wayside.Lantern(canvas, -150, -120, 1.2f);
        canvas.Restore();
    }

    static void Wheel(SKCanvas canvas, float x, float y, float radius)
    {
        using var rim = Brush.Circle(x, y, radius);
        canvas.Stroke(rim, 9, new(0x30, 0x1c, 0x28));
        // The narrower stroke on the wider one leaves a dark border of 2 on either side.
        canvas.Stroke(rim, 5, new(0x8a, 0x56, 0x38));
        // Four lines right across the wheel, 45 degrees apart, make eight spokes. The 0.2 turns
        // them all by some 11 degrees, so that none stands upright.
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 4 + 0.2f);
            using var spoke = Brush.Path($"M{x - cos * radius} {y - sin * radius} L{x + cos * radius} {y + sin * radius}");
            canvas.Stroke(spoke, 4.5f, new(0x7a, 0x4a, 0x34));
        }

        // Hides the place where the spokes cross.
        using var hub = Brush.Circle(x, y, 8);
        canvas.Fill(hub, Palette.Brass);
    }

    public static void Fire(SKCanvas canvas, float x, float y)
    {
        canvas.Glow(x, y - 20, 260, new(0xff, 0x8a, 0x30), 0.5f);
        foreach (var log in new[] { "M-46 8 L40 -8", "M-40 -8 L46 8", "M-30 14 L34 12" })
        {
            // The logs are written round (0, 0) and need the canvas moved; the flames below get
            // their full position instead, so the canvas has to be restored first.
            canvas.Save();
            canvas.Translate(x, y);
            using var line = Brush.Path(log);
            canvas.Stroke(line, 13, new(0x2a, 0x18, 0x1c));
            canvas.Stroke(line, 8, new(0x6a, 0x3a, 0x28));
            canvas.Restore();
        }

        // From the back to the front: two side flames, the large one, then two smaller ones inside
        // it with hotter colours. At 0.36 the innermost is about 33 high against 92.
        Flame(canvas, x - 24, y + 4, 0.62f, [Palette.FlameEdge, Palette.Flame]);
        Flame(canvas, x + 26, y + 4, 0.5f, [Palette.FlameEdge, Palette.Flame]);
        Flame(canvas, x, y + 2, 1, [Palette.FlameEdge, Palette.Flame]);
        Flame(canvas, x - 3, y + 2, 0.66f, [Palette.Flame, Palette.FlameHeart]);
        Flame(canvas, x + 2, y + 2, 0.36f, [Palette.FlameHeart, new(0xff, 0xf0, 0xb8)]);
    }

    public static void Flame(SKCanvas canvas, float x, float y, float size, SKColor[] colors)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        // Reaches from 92 above the given point to 8 below it, so y is near the foot of the flame,
        // at any size.
        using var shape = Brush.Path("M0 -92 C10 -66 34 -50 32 -20 C31 2 16 8 0 8 C-16 8 -31 2 -32 -20 C-33 -36 -22 -46 -18 -60 C-12 -50 -10 -46 -8 -40 C-10 -60 -6 -78 0 -92 Z");
        canvas.Fill(shape, Brush.Down(shape.Bounds, colors));
        canvas.Restore();
    }
}
