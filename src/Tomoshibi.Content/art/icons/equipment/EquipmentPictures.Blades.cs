/*
 * Paints weapons as layered vector drawings around the point 0,0, with y growing downwards. Each
 * weapon's method paints from back to front on the canvas it is given, so the order of calls
 * decides what covers what; Steel and Grip do the parts that several weapons share. Where a weapon
 * takes a light colour, it tints gems, inlays or glows, and isFine picks the shapes and colours of
 * the finer make. Pair, Claws and Tongs return with the canvas still turned or moved, so whatever
 * is painted on it next moves along unless the caller saves and restores it.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What cuts, thrusts and strikes. Each kind comes in two makes; the finer one is from a master's hand.</summary>
static partial class EquipmentPictures
{
    /// <summary>Ground on both sides of its ridge, so that one half mirrors the lantern and the other the night.</summary>
    static void Steel(SKCanvas canvas, string whole, string shaded, SKColor steel)
    {
        using var blade = Brush.Path(whole);
        canvas.Shadow(blade, 8, 8, 140);
        canvas.Fill(blade, Brush.Down(blade.Bounds, SKColors.White, steel.Lighter(0.6f), steel.Lighter(0.1f), steel.Lighter(0.55f), steel));
        canvas.Save();
        // The shaded outline may be drawn carelessly wide, because the clip cuts it to the blade:
        // the fine sword's reaches x = 40, where the blade itself ends at 32. Of the white stroke,
        // 13 wide and centred on the edge, only the inner 6.5 remain as a bevel.
        canvas.ClipPath(blade, antialias: true);
        using (var dark = Brush.Path(shaded)) canvas.Fill(dark, Brush.Down(dark.Bounds, steel.Lighter(0.2f), steel.Shaded(0.35f), steel.Shaded(0.1f), steel.Shaded(0.5f)));
        canvas.Stroke(blade, 13, SKColors.White.WithAlpha(150));
        canvas.Restore();
        // Drawn after the clip is lifted, or the outer half of this outline would be cut away.
        canvas.Stroke(blade, 5, steel.Shaded(0.84f));
    }

    /// <summary>
    /// The half width applies at the top; at the low end the grip has narrowed to 86 percent of it.
    /// </summary>
    static void Grip(SKCanvas canvas, float top, float low, float half, SKColor silk)
    {
        canvas.Solid($"M{-half} {top} H{half} L{half * 0.86f} {low} H{-half * 0.86f} Z", silk.Shaded(0.3f));
        // Each round ties one cross, 12 high, and the next begins 17 lower. From 98 to 158,
        // crosses start at 108, 125 and 142; the next would be at 159, past the limit of 152.
        for (var y = top + 10; y < low - 6; y += 17)
            Line(canvas, $"M{-half + 3} {y} L{half - 3} {y + 12} M{half - 3} {y} L{-half + 3} {y + 12}", 4, silk.Lighter(0.45f));
    }

    /// <summary>
    /// Both makes end their guard near y = 100 and their grip near 157, so the pommel, its gem and
    /// the glint after the branches fit either. Whoever moves one grip has to look at the other
    /// make too.
    /// </summary>
    static void Sword(SKCanvas canvas, SKColor light, bool isFine)
    {
        if (isFine)
        {
            Steel(canvas, "M0 -190 L30 -140 L24 -20 L32 64 H-32 L-24 -20 L-30 -140 Z", "M0 -190 L40 -140 V70 H0 Z", s_steel);
            // Goes under the gold strip, which narrows from 18 to 12 towards the guard, so that
            // this line, 17 wide, shows on both sides of it there.
            Line(canvas, "M0 -146 V52", 17, light, 6);
            canvas.Metal("M0 -156 L9 -120 L6 54 H-6 L-9 -120 Z", Matter.Gold, 3);
            canvas.Metal("M-18 60 C-50 66 -76 44 -112 14 C-112 70 -76 104 -20 96 H20 C76 104 112 70 112 14 C76 44 50 66 18 60 Z", Matter.Gold);
            Line(canvas, "M-96 42 C-76 72 -50 82 -26 82 M96 42 C76 72 50 82 26 82", 5, Matter.Gold.Shaded(0.6f));
            Grip(canvas, 98, 158, 13, new(0xd0, 0x38, 0x48));
            // The sun reaches down to y = 120 and the grip begins at 98, so it has to be painted
            // after the grip to lie over its upper end.
            using (var sun = Brush.Star(0, 76, 44, 31, 12)) canvas.Metal(sun, Matter.Gold, 4);
            Gem(canvas, 0, 76, 21, light);
        }
        else
        {
            Steel(canvas, "M0 -182 L26 -132 L22 66 H-22 L-26 -132 Z", "M0 -182 L40 -132 V70 H0 Z", s_steel);
            canvas.Glow(0, -10, 110, light, 0.8f);
            Line(canvas, "M0 -120 C-8 -80 8 -50 0 -10 C-7 20 5 30 0 54", 13, light, 4);
            Line(canvas, "M0 -120 C-8 -80 8 -50 0 -10 C-7 20 5 30 0 54", 5, Palette.FlameHeart);
            canvas.Metal("M-20 60 C-50 68 -70 50 -84 60 C-100 74 -86 98 -66 92 C-50 88 -40 96 0 96 C40 96 50 88 66 92 C86 98 100 74 84 60 C70 50 50 68 20 60 Z", Matter.Gold);
            Grip(canvas, 96, 156, 13, s_grip);
            Gem(canvas, 0, 78, 14, light);
        }

        using var pommel = Brush.Circle(0, 170, 19);
        canvas.Metal(pommel, Matter.Gold);
        Gem(canvas, 0, 170, 10, light);
        canvas.Glint(-12, -122, 30);
    }

    /// <summary>A gate's bolt with an edge, or the gate itself.</summary>
    static void BigSword(SKCanvas canvas, SKColor light, bool isFine)
    {
        Steel(canvas, "M-8 -192 L46 -146 L54 -60 L46 64 H-46 L-54 -60 L-46 -130 Z", "M-8 -192 L70 -146 V70 H4 Z", isFine ? s_steel : new(0x88, 0x94, 0xb4));
        if (isFine)
        {
            canvas.Solid("M0 -148 L24 -116 L22 54 H-22 L-24 -116 Z", Matter.Lacquer, 4);
            // Five rows of two, at y = -100, -64, -28, 8 and 44. The last row still fits on the
            // lacquer, which ends at 54.
            for (var y = -100; y < 50; y += 36)
                foreach (var x in (ReadOnlySpan<float>)[-9, 10]) Rivet(canvas, x, y, 7);
            canvas.Glow(0, -60, 90, light, 0.5f);
        }
        else
        {
            foreach (var y in (ReadOnlySpan<float>)[-116, -44, 24])
            {
                // As wide as the blade at its widest, 54 to each side at y = -60. Elsewhere the
                // blade is narrower, so the bands stand out a little and seem to clasp it.
                canvas.Metal($"M-54 {y} H54 V{y + 20} H-54 Z", new(0x68, 0x70, 0x94), 4);
                foreach (var x in (ReadOnlySpan<float>)[-36, 0, 36]) Rivet(canvas, x, y + 10, 6);
            }
        }

        canvas.Metal("M-92 58 L-70 48 H70 L92 58 L84 98 L60 90 H-60 L-84 98 Z", isFine ? Matter.Gold : new(0xb8, 0x80, 0x48));
        Grip(canvas, 92, 160, 15, isFine ? new(0xd0, 0x38, 0x48) : s_grip);
        using (var ring = Brush.Circle(0, 176, 17))
        {
            // The same ring is stroked twice: the dark stroke of 14 leaves an outline of 3.5 on
            // either side of the bright one of 7.
            canvas.Stroke(ring, 14, Matter.Gold.Shaded(0.84f));
            canvas.Stroke(ring, 7, Matter.Gold.Lighter(0.2f));
        }

        Gem(canvas, 0, 70, isFine ? 22 : 15, light);
        canvas.Glint(-30, -126, 32);
    }

    static void Rivet(SKCanvas canvas, float x, float y, float size)
    {
        using var head = Brush.Circle(x, y, size);
        // The bright centre sits up and to the left by 0.4 of the size, which makes the head look
        // domed. The gradient's radius of 1.5 sizes lets the darkest tone arrive just about at the
        // opposite rim.
        canvas.Fill(head, SKShader.CreateRadialGradient(new(x - size * 0.4f, y - size * 0.4f), size * 1.5f, [SKColors.White, Matter.Gold, Matter.Gold.Shaded(0.7f)], [0, 0.4f, 1], SKShaderTileMode.Clamp));
        canvas.Stroke(head, 2.5f, Matter.Gold.Shaded(0.84f));
    }

    /// <summary>Their blades are crescents; where they meet, the moon is young or full.</summary>
    static void Pair(SKCanvas canvas, SKColor light, bool isFine)
    {
        // The blade turned by -78 degrees comes first, so the upright one lies over it. Both turn
        // around 0,0, which is where they cross.
        foreach (var turn in new[] { -78f, 0 })
        {
            canvas.Save();
            canvas.RotateDegrees(turn);
            Steel(canvas, "M-24 -186 C44 -150 64 -50 22 44 H-18 C6 -30 6 -110 -24 -186 Z", "M-24 -186 C24 -130 30 -40 4 44 H80 V-186 Z", s_steel);
            Line(canvas, "M2 -134 C26 -84 28 -30 10 30", 8, light, 3);
            Line(canvas, "M2 -134 C26 -84 28 -30 10 30", 3, light.Lighter(0.7f));
            canvas.Metal("M-46 34 C-20 46 20 46 46 34 L40 62 C14 70 -14 70 -40 62 Z", isFine ? Matter.Gold : Matter.Silver);
            Grip(canvas, 64, 134, 13, light.Shaded(0.3f));
            Gem(canvas, 0, 146, 14, light);
            canvas.Restore();
        }

        // Half of -78, so the y axis now runs midway between the two blades and the moon at 0,44
        // sits evenly between their guards. Both makes return with the canvas turned like this.
        canvas.RotateDegrees(-39);
        if (!isFine) return;

        using var moon = Brush.Circle(0, 44, 40);
        canvas.Glow(0, 44, 90, Palette.FlameHeart, 0.8f);
        canvas.Solid(moon, new(0xff, 0xec, 0xb0));
        foreach (var (x, y, size) in new[] { (-12f, 32f, 8f), (12, 54, 10), (14, 26, 5) })
        {
            using var sea = Brush.Circle(x, y, size);
            canvas.Fill(sea, new SKColor(0xd0, 0xa8, 0x70, 0xa0));
        }
    }

    /// <summary>A lantern hangs below its point: a black flame or a white one.</summary>
    static void Spear(SKCanvas canvas, SKColor light, bool isFine)
    {
        // The shaft starts at -70, above the blade's foot at -50, so that blade and socket cover
        // its end and no gap shows.
        canvas.Wood("M-9 -70 H9 V198 H-9 Z", isFine ? new SKColor(0xe8, 0xe0, 0xf0) : new(0x58, 0x38, 0x58));
        foreach (var y in (ReadOnlySpan<float>)[20, 60, 170]) canvas.Metal($"M-13 {y} H13 V{y + 12} H-13 Z", Matter.Gold, 3.5f);
        var steel = isFine ? s_steel : new SKColor(0x58, 0x50, 0x88);
        canvas.Solid("M20 -96 C60 -116 84 -92 84 -50 C62 -70 36 -66 14 -50 Z M-20 -96 C-60 -116 -84 -92 -84 -50 C-62 -70 -36 -66 -14 -50 Z", isFine ? Matter.Gold : steel.Lighter(0.15f));
        Steel(canvas, "M0 -196 L38 -108 C28 -84 18 -72 14 -50 H-14 C-18 -72 -28 -84 -38 -108 Z", "M0 -196 L50 -108 V-40 H0 Z", steel);
        Line(canvas, "M0 -164 V-76", 12, light, 4);
        Line(canvas, "M0 -164 V-76", 5, light.Lighter(0.7f));
        canvas.Metal("M-19 -54 H19 V-34 H-19 Z", Matter.Gold, 4);
        canvas.Save();
        canvas.Translate(14, -40);
        // It hangs straight down, although the spear leans.
        canvas.RotateDegrees(-40);
        canvas.Silk("M0 0 C10 14 12 20 12 34", 5, Matter.Gold);
        // Counted from the cord's upper end. The cord ends at x = 12, and body, caps and flame are
        // all centred there; move them together.
        canvas.Solid("M-20 40 H44 C56 62 56 94 44 112 H-20 C-32 94 -32 62 -20 40 Z", isFine ? new SKColor(0xf8, 0xf8, 0xff) : new(0x4c, 0x40, 0x70));
        canvas.Metal("M-16 32 H40 V44 H-16 Z M-16 108 H40 V120 H-16 Z", Matter.Gold, 3.5f);
        canvas.Fire(12, 106, 60, isFine ? Palette.Flame : light.Lighter(0.2f));
        canvas.Restore();
    }

    static void Hammer(SKCanvas canvas, SKColor light, bool isFine)
    {
        canvas.Wood("M-13 -60 H13 V196 H-13 Z", s_wood);
        Grip(canvas, 112, 178, 15, new(0xc8, 0x38, 0x48));
        canvas.Metal("M-17 178 H17 V198 H-17 Z M-18 -46 H18 V-26 H-18 Z", Matter.Gold, 4);
        if (isFine)
        {
            // Five rays at -52, -26, 0, 26 and 52 degrees around the head's middle. Their roots,
            // 44 from that point, vanish behind the head, which is painted afterwards; only the
            // tips stand out.
            for (var i = -2; i <= 2; i++)
            {
                canvas.Save();
                canvas.Translate(0, -104);
                canvas.RotateDegrees(i * 26);
                canvas.Metal("M-13 -44 L0 -96 L13 -44 Z", Matter.Gold, 4);
                canvas.Restore();
            }
        }

        canvas.Metal("M-96 -150 H96 V-52 H-96 Z", isFine ? new SKColor(0xf0, 0xe4, 0xf4) : Matter.Gold, 6);
        // The caps begin at 92 while the block reaches 96, so they overlap and leave no seam.
        canvas.Metal("M-132 -160 H-92 V-42 H-132 L-142 -62 V-140 Z M132 -160 H92 V-42 H132 L142 -62 V-140 Z", isFine ? Matter.Gold : new(0xd0, 0x58, 0x48), 6);
        using var disc = Brush.Circle(0, -101, 42);
        canvas.Solid(disc, light.Shaded(0.3f));
        using var sun = Brush.Star(0, -101, 39, 24, 12);
        canvas.Fill(sun, Brush.Down(sun.Bounds, SKColors.White, Palette.Flame));
        // The glow goes over the sun to make it shine, and the heart comes after it to keep a
        // clear edge.
        canvas.Glow(0, -101, 96, light.Lighter(0.3f), 0.9f);
        using var heart = Brush.Circle(0, -101, 16);
        canvas.Solid(heart, Palette.Flame, 3);
        canvas.Glint(-112, -138, 30);
    }

    /// <summary>What the things of the night have.</summary>
    static void Claws(SKCanvas canvas)
    {
        canvas.Translate(0, 24);
        canvas.Solid("M-150 96 L-128 60 L-112 84 L-92 40 L-66 70 L-40 30 L-10 62 L18 28 L44 62 L74 36 L96 76 L122 54 L128 90 L156 100 L140 126 L170 230 H-170 L-140 128 Z", new(0x50, 0x40, 0x78), 6);
        Line(canvas, "M-100 90 l-8 30 M-60 84 l-4 34 M-16 82 v36 M30 82 l4 36 M78 88 l8 30", 6, new(0x90, 0x80, 0xc8, 0xa0));
        // Root and turn of each claw: the outer ones sit lower and spread wider. They are turned
        // but not mirrored, so all four bend to the right.
        foreach (var (x, y, turn) in new[] { (-96f, 60f, -16f), (-34, 42, -5), (32, 42, 5), (96, 60, 16) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn);
            canvas.Solid("M-26 34 C-34 -40 -26 -130 34 -206 C18 -130 28 -40 26 34 C14 48 -14 48 -26 34 Z", new(0xf4, 0xe4, 0xd8));
            Line(canvas, "M-12 20 C-16 -40 -8 -96 10 -140", 6, SKColors.White.WithAlpha(230), 1);
            canvas.Restore();
        }
    }

    /// <summary>Tongs from the hearth, which still hold a coal.</summary>
    static void Tongs(SKCanvas canvas)
    {
        canvas.RotateDegrees(32);
        var iron = new SKColor(0x8c, 0x98, 0xb8);
        canvas.Metal("M-16 -160 L-2 -156 C-30 -60 -44 40 -12 112 L-24 124 C-70 40 -50 -60 -16 -160 Z M16 -160 L2 -156 C30 -60 44 40 12 112 L24 124 C70 40 50 -60 16 -160 Z", iron);
        using (var ring = Brush.Circle(0, -166, 18))
        {
            canvas.Stroke(ring, 15, iron.Shaded(0.84f));
            canvas.Stroke(ring, 8, iron.Lighter(0.3f));
        }

        canvas.Save();
        canvas.Translate(0, 122);
        // Takes back the lean of 32 degrees, so that the flame rises straight up. The move comes
        // first, so the turn is around the coal and not around the middle of the picture.
        canvas.RotateDegrees(-32);
        canvas.Fire(0, 24, 150, Palette.FlameEdge.Lighter(0.1f));
        canvas.Restore();
        // Painted after the flame to cover its foot, and after the restore, so that the coal leans
        // with the tongs that hold it.
        canvas.Solid("M-34 116 L-18 92 L16 90 L38 112 L28 150 L-8 160 L-34 144 Z", new(0x60, 0x28, 0x30));
        Line(canvas, "M-20 110 L0 124 L-4 150 M0 124 L26 116", 6, Palette.FlameHeart, 1);
        canvas.Glow(0, 124, 70, Palette.FlameEdge, 0.9f);
    }
}
