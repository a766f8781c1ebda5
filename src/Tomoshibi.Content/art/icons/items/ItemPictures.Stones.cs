/*
 * Paints crystals, a night stone, a glass ball, a lantern and a drop of dew, each round (0, 0) and
 * from back to front. The hollow ones share a scheme: fill the outline, save and clip to it, paint
 * what is inside, restore, and only then draw edges and highlights, which the clip would otherwise
 * cut in half. Nothing is kept between calls; colour, size and sign come from the caller, and each
 * method undoes the clips and turns it sets.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Crystals, and what holds a light.</summary>
static partial class ItemPictures
{
    /// <summary>One on bare rock, three on moss, or a whole crown of them with gold in the rock.</summary>
    public static void Crystals(SKCanvas canvas, SKColor color, int size)
    {
        // The rows run from back to front: the outer crystals come first and the tall middle one
        // last, over their feet. Size 3 shares its row with whatever is neither 1 nor 2.
        canvas.Glow(0, 20, 130 + size * 22, color, 0.8f);
        (float X, float Tilt, float Half, float Height)[] all = size switch
        {
            1 => [(-4, 4, 52, 216)],
            2 => [(-58, -24, 32, 150), (62, 24, 30, 132), (2, 2, 44, 224)],
            _ => [(-70, -40, 28, 158), (74, 40, 28, 150), (-40, -17, 36, 222), (46, 18, 36, 206), (2, 0, 48, 280)],
        };
        foreach (var (x, tilt, half, height) in all)
        {
            canvas.Save();
            // Shifting before turning makes the foot at y 126 the pivot, so crystals lean outwards
            // from the ground.
            canvas.Translate(x, 126);
            canvas.RotateDegrees(tilt);
            canvas.Crystal(half, height, color);
            canvas.Restore();
        }

        // Gives 0.76, 0.9 and 1.04 for sizes 1 to 3. Only the width is scaled, so the rock's half
        // width of 136 becomes about 103, 122 or 141 while its height stays.
        var wide = 0.62f + size * 0.14f;
        canvas.At(0, 0, 1, rock =>
        {
            rock.Scale(wide, 1);
            // Painted after the crystals, as it has to cover their feet.
            rock.Solid("M-136 146 L-118 116 L-74 122 L-44 104 L-8 120 L30 106 L66 122 L108 112 L136 144 C90 172 -90 172 -136 146 Z", new(0x78, 0x74, 0x9c));
            Line(rock, "M-74 122 L-62 150 M-8 120 L4 156 M66 122 L60 150", 4, new(0x38, 0x30, 0x58));
            if (size == 2) Line(rock, "M-112 124 C-90 132 -80 118 -58 128 M36 116 C56 130 80 120 104 126", 13, new(0x5c, 0xb0, 0x68));
            if (size == 3) Line(rock, "M-112 134 L-86 128 L-64 144 L-36 130 M22 140 L46 126 L78 142 L112 130", 7, Matter.Gold.Lighter(0.2f));
        });
        // Size 2 gets its glint at y -92 with 36 for its size, size 3 at y -108 with 44; a single
        // crystal has none.
        if (size > 1) canvas.Glint(-16, -60 - size * 16, 20 + size * 8);
    }

    /// <summary>A piece of the sky at night, with its stars.</summary>
    static void NightCrystal(SKCanvas canvas)
    {
        var color = new SKColor(0x2c, 0x50, 0xd8);
        canvas.Glow(0, 0, 196, new(0x60, 0x88, 0xff), 0.9f);
        using var stone = Brush.Path("M-20 -164 L58 -120 L112 -30 L92 78 L14 164 L-76 112 L-116 10 L-88 -96 Z");
        canvas.CutStone(stone, color, 8, 0.64f, 6);
        canvas.Save();
        canvas.ClipPath(stone, antialias: true);
        // Repeats the eight corners of the stone at about two thirds of their distance from the
        // centre: (112, -30) becomes (74, -18). A change to one outline needs the same change to
        // the other.
        using (var night = Brush.Path("M-14 -108 L36 -80 L74 -18 L58 52 L10 106 L-50 72 L-78 8 L-58 -62 Z"))
        {
            canvas.Fill(night, Brush.Down(night.Bounds, new(0x0c, 0x14, 0x4c), new(0x30, 0x34, 0xa0), new(0x90, 0x60, 0xd0)));
            canvas.Stroke(night, 3, new(0xb0, 0xd0, 0xff, 0xd0));
        }

        // The corners of this line are the first five stars of the list below, so they must be
        // moved together. It is drawn first, and the stars cover its bends.
        Line(canvas, "M-44 -44 L-8 -66 L20 -30 L-4 6 L36 34", 2.5f, new(0xff, 0xf0, 0xb0, 0xa0));
        foreach (var (x, y, size) in new[] { (-44f, -44f, 11f), (-8, -66, 14), (20, -30, 12), (-4, 6, 20), (36, 34, 13), (-42, 34, 8), (8, 70, 9), (48, -8, 7), (-22, 56, 6) })
        {
            // Four points, with the inner corners at 0.36 of the outer: the largest star reaches
            // 20 and narrows to 7.2.
            using var star = Brush.Star(x, y, size, size * 0.36f, 4);
            canvas.Glow(x, y, size * 2, Palette.FlameHeart, 0.7f);
            canvas.Fill(star, Palette.FlameHeart);
        }

        canvas.Restore();
        Line(canvas, "M-66 -92 L-22 -130", 10, SKColors.White.WithAlpha(200), 1);
        canvas.Glint(-84, -70, 34);
    }

    /// <summary>A glass ball with a flame that lives inside.</summary>
    public static void Pearl(SKCanvas canvas, SKColor color)
    {
        canvas.Glow(0, 0, 196, color, 0.9f);
        using var ball = Brush.Circle(0, -6, 112);
        canvas.Shadow(ball, 9, 9, 130);
        // The gradient's centre lies 30 below the ball's, which leaves the top darkest: the top
        // edge is 142 away, past the radius of 134, and clamps to the last colour. The bottom edge
        // is only 82 away, at 0.61 of the gradient.
        canvas.Fill(ball, SKShader.CreateRadialGradient(
            new(0, 24), 134, [color.Shaded(0.2f), color.Shaded(0.36f), color.Shaded(0.12f), color.Shaded(0.55f)], [0, 0.5f, 0.82f, 1], SKShaderTileMode.Clamp));
        canvas.Save();
        canvas.ClipPath(ball, antialias: true);
        canvas.Fire(0, 78, 158, color.Lighter(0.42f));
        // Light gathers where it leaves the glass.
        Line(canvas, "M-34 92 C20 106 78 70 94 14", 12, color.Lighter(0.7f).WithAlpha(190), 4);
        canvas.Restore();
        canvas.LitEdges(ball, 7);
        canvas.Stroke(ball, 6, color.Shaded(0.8f));
        using (var window = Brush.Path("M-86 -34 C-82 -76 -46 -100 -14 -98 C-24 -74 -58 -60 -68 -30 C-72 -22 -84 -24 -86 -34 Z")) canvas.Fill(window, Brush.Across(window.Bounds, SKColors.White.WithAlpha(240), SKColors.White.WithAlpha(90)));
        // The holder comes last, since it has to lie over the ball's lower edge, which ends at y
        // 106.
        canvas.Metal("M-84 76 C-46 110 46 110 84 76 L94 118 C60 154 -60 154 -94 118 Z", Matter.Gold);
    }

    /// <summary>A lantern for the palm of a hand.</summary>
    static void Lamp(SKCanvas canvas, SKColor color, string sign)
    {
        canvas.Glow(0, 6, 200, color.Lighter(0.1f), 1);
        // One path at two widths: the gold of 8 leaves a darker rim of 3.5 on either side.
        Line(canvas, "M-38 -124 C-38 -190 38 -190 38 -124", 15, Matter.Gold.Shaded(0.8f));
        Line(canvas, "M-38 -124 C-38 -190 38 -190 38 -124", 8, Matter.Gold);
        using var paper = Brush.Path("M-66 -104 H66 C150 -60 150 70 66 112 H-66 C-150 70 -150 -60 -66 -104 Z");
        canvas.Shadow(paper, 9, 9, 120);
        canvas.Fill(paper, SKShader.CreateRadialGradient(
            new(0, 22), 150, [new(0xff, 0xfc, 0xe8), color.Lighter(0.62f), color.Lighter(0.06f), color.Shaded(0.5f)], [0, 0.4f, 0.78f, 1], SKShaderTileMode.Clamp));
        canvas.Save();
        canvas.ClipPath(paper, antialias: true);
        for (var y = -74; y <= 84; y += 31)
        {
            Line(canvas, $"M-140 {y - 8} Q0 {y + 12} 140 {y - 8}", 5, color.Shaded(0.5f).WithAlpha(150));
            Line(canvas, $"M-140 {y - 3} Q0 {y + 17} 140 {y - 3}", 3, SKColors.White.WithAlpha(90));
        }

        // Laid over the ribs, so that they pale in the middle, where the flame would be.
        canvas.Glow(0, 36, 120, Palette.FlameHeart, 0.75f);
        canvas.Restore();
        canvas.LitEdges(paper, 7);
        canvas.Stroke(paper, 6, color.Shaded(0.8f));
        // Written after the glow and the edges, which would wash it out.
        Writing.Write(canvas, sign, 0, 6, 112, color.Shaded(0.72f), new(0xff, 0xf8, 0xe0));
        // Both caps are in one path and cover the straight ends of the paper at y -104 and 112.
        canvas.Solid("M-76 -130 H76 L70 -96 H-70 Z M-70 104 H70 L76 138 H-76 Z", new(0x4c, 0x30, 0x50));
        canvas.Metal("M-80 -112 H80 V-100 H-80 Z M-80 108 H80 V120 H-80 Z", Matter.Gold, 3);
        canvas.Tassel(0, 132, 58, color);
    }

    /// <summary>The end of the night, in a drop.</summary>
    public static void Dew(SKCanvas canvas)
    {
        canvas.Glow(0, 20, 196, new(0xff, 0xa8, 0x80), 0.9f);
        using var drop = Brush.Path("M0 -176 C26 -100 116 -30 114 54 C110 122 58 156 0 156 C-58 156 -110 122 -114 54 C-116 -30 -26 -100 0 -176 Z");
        canvas.Shadow(drop, 9, 8, 130);
        // Five colours at even steps: the drop is 332 high, so one passes into the next every 83,
        // from blue at the tip to pale yellow at the bottom.
        canvas.Fill(drop, Brush.Down(drop.Bounds, new(0x50, 0x60, 0xd0), new(0x88, 0x78, 0xe0), new(0xf0, 0x90, 0xb0), new(0xff, 0xc4, 0x80), new(0xff, 0xe8, 0xa8)));
        canvas.Save();
        canvas.ClipPath(drop, antialias: true);
        foreach (var (x, y) in new[] { (0f, -110f), (-26, -62), (30, -50), (8, -78) }) canvas.Glint(x, y, 9);
        canvas.Glow(0, 62, 120, new(0xff, 0xf0, 0xb0));
        // The sun reaches from y 26 to 98. The hills and the ground painted next hide its lower
        // part, which makes it rise; the ground also covers the straight foot of the hills at y
        // 100.
        using (var sun = Brush.Circle(0, 62, 36)) canvas.Fill(sun, Brush.Down(sun.Bounds, SKColors.White, new(0xff, 0xe8, 0x90)));
        Shape(canvas, "M-130 84 L-84 40 L-52 70 L-20 50 L6 78 L44 44 L72 70 L96 52 L130 84 V100 H-130 Z", new(0x90, 0x58, 0xa0), new(0xd0, 0x70, 0x90), 0);
        Shape(canvas, "M-130 92 C-60 80 60 80 130 92 V170 H-130 Z", new(0xff, 0xb0, 0x80), new(0x70, 0x50, 0xb0), 0);
        Line(canvas, "M-26 104 H30 M-44 118 H20 M-12 132 H44", 7, new(0xff, 0xf8, 0xd0, 0xe0));
        canvas.Restore();
        canvas.LitEdges(drop, 9);
        canvas.Stroke(drop, 6, new(0x50, 0x28, 0x68));
        Line(canvas, "M-36 -64 C-70 -24 -90 10 -88 48", 14, SKColors.White.WithAlpha(210), 2);
        canvas.Glint(-84, 74, 22);
        canvas.Glint(52, -66, 30);
    }
}
