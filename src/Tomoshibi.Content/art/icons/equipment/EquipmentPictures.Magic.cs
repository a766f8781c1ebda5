/*
 * Paints the icons of wands, books and gauntlets and of two weapon materials, as vector shapes
 * round the origin of a canvas that Draw hands over. For the three weapons a bool chooses the
 * make, false for the lowest model of its type and true for later ones, while the light colour
 * tints glows, gems and cracks. Shapes go down from back to front, so the order of calls is the
 * order of layers. Turns made at the top of a method are not undone in it.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Wands, books and gauntlets, and what weapons are improved with.</summary>
static partial class EquipmentPictures
{
    /// <summary>A mirror of water, or the moon at nightfall.</summary>
    static void Wand(SKCanvas canvas, SKColor light, bool isNight)
    {
        canvas.Wood("M-10 -60 H10 L8 196 H-8 Z", isNight ? new SKColor(0x60, 0x50, 0x88) : new(0xa0, 0x68, 0x48));
        canvas.Metal("M-15 -66 H15 L12 -42 H-12 Z M-13 120 H13 V134 H-13 Z", Matter.Gold, 4);
        canvas.Silk("M12 -50 C60 -20 24 30 48 70", 6, light.Lighter(0.2f));
        // Laid down before the head of the wand, so that the head covers the middle of the glow
        // and only its surroundings shine.
        canvas.Glow(0, -122, 120, light, 0.9f);
        using var ring = Brush.Circle(0, -122, 58);
        // The night wand ends at the return below, so the water, the gold rim and the side gems
        // after it belong to the mirror alone.
        if (isNight)
        {
            canvas.Metal("M26 -186 C-40 -196 -84 -142 -64 -92 C-46 -48 22 -44 52 -84 C16 -76 -22 -92 -24 -128 C-24 -156 0 -176 26 -186 Z", Matter.Silver);
            using var orb = Brush.Circle(20, -126, 30);
            canvas.CutStone(orb, new(0x68, 0x50, 0xc8), 9, 0.55f, 5);
            canvas.Glint(50, -170, 24);
            canvas.Glint(62, -96, 15);
            return;
        }

        canvas.Fill(ring, Brush.Down(ring.Bounds, new(0xc8, 0xf0, 0xff), new(0x58, 0xb0, 0xe8), new(0x20, 0x58, 0xa8)));
        Line(canvas, "M-32 -104 C-14 -94 14 -94 32 -104 M-18 -116 C-8 -110 8 -110 18 -116 M-42 -90 C-18 -76 18 -76 42 -90", 4, SKColors.White.WithAlpha(200));
        canvas.Stroke(ring, 21, Matter.Gold.Shaded(0.84f));
        canvas.BrassEdge(ring, 13);
        canvas.Solid("M0 -154 C8 -138 18 -130 18 -120 C18 -108 8 -104 0 -104 C-8 -104 -18 -108 -18 -120 C-18 -130 -8 -138 0 -154 Z", new(0xd8, 0xf4, 0xff), 4);
        // The cast gives the bracketed list a type, which foreach could not find by itself. At 62
        // to either side, the gems sit on the rim, whose radius is 58.
        foreach (var x in (ReadOnlySpan<float>)[-62, 62]) Gem(canvas, x, -122, 12, light);
        canvas.Glint(-34, -156, 28);
    }

    /// <summary>One is full of records; in the other, all is still to be written.</summary>
    static void Book(SKCanvas canvas, SKColor light, bool isBlank)
    {
        canvas.RotateDegrees(-8);
        // One arm has to name SKColor, so that var and the bare new in the other arm have a type
        // to take.
        var cover = isBlank ? new SKColor(0xc8, 0x40, 0x50) : new(0x40, 0x58, 0xa8);
        canvas.Solid("M-160 -92 C-104 -118 -40 -112 0 -86 C40 -112 104 -118 160 -92 V122 C104 100 40 106 0 132 C-40 106 -104 100 -160 122 Z", cover, 6);
        canvas.Metal("M-160 -92 L-118 -106 L-160 -58 Z M160 -92 L118 -106 L160 -58 Z M-160 122 L-118 108 L-160 80 Z M160 122 L118 108 L160 80 Z", Matter.Gold, 4);
        Shape(canvas, "M-142 -84 C-94 -104 -36 -100 0 -76 V112 C-36 90 -94 88 -142 104 Z", new(0xff, 0xfc, 0xf0), new(0xe8, 0xcc, 0x98), 4);
        // This is the left page with the sign of x turned round, so a new outline for one page
        // must be mirrored in the other.
        Shape(canvas, "M142 -84 C94 -104 36 -100 0 -76 V112 C36 90 94 88 142 104 Z", new(0xff, 0xf8, 0xe4), new(0xd8, 0xb0, 0x80), 4);
        Line(canvas, "M-138 96 C-94 80 -36 82 -4 102 M138 96 C94 80 36 82 4 102", 3, new(0xa0, 0x78, 0x58));
        Line(canvas, "M-14 -78 C-8 -40 -8 60 -14 98 M14 -78 C8 -40 8 60 14 98", 11, new(0x90, 0x60, 0x48, 0x80), 5);
        canvas.Solid("M-9 -84 H9 V156 L0 144 L-9 156 Z", isBlank ? Matter.Gold : new(0xe0, 0x38, 0x48), 4);
        if (isBlank)
        {
            canvas.Glow(0, -30, 150, light.Lighter(0.4f), 0.9f);
            // The brush is drawn along its own upright axis, then turned and moved. Its tip at (0,
            // 18) turns by 36 degrees to about (-11, 15) and lands near (51, 39), on the right
            // page.
            canvas.Save();
            canvas.Translate(62, 24);
            canvas.RotateDegrees(36);
            // The brush waits for a first word.
            canvas.Wood("M-10 -190 H10 V-44 H-10 Z", new(0xe0, 0x98, 0x50));
            canvas.Metal("M-13 -66 H13 V-44 H-13 Z M-12 -194 H12 V-180 H-12 Z", Matter.Gold, 4);
            canvas.Solid("M-13 -44 H13 C18 -20 8 -4 0 18 C-8 -4 -18 -20 -13 -44 Z", new(0x38, 0x34, 0x58), 4);
            // Drops the move and turn of the brush, so the glints are placed in the book's own
            // coordinates again, still with its tilt of -8 degrees.
            canvas.Restore();
            canvas.Glint(86, -50, 26);
            canvas.Glint(-80, 0, 20);
        }
        else
        {
            // Writes six lines on the left page, at y = -60, -38, -16, 6, 28 and 50; the next, 72,
            // ends the loop. The right page is left free for the seal.
            for (var y = -60; y < 70; y += 22) Line(canvas, $"M-122 {y} C-90 {y - 10} -54 {y - 8} -26 {y + 6}", 6, new(0x60, 0x48, 0x58, 0xc0));
            canvas.Glow(72, 0, 100, light, 0.9f);
            using var seal = Brush.Circle(72, 4, 46);
            canvas.Stroke(seal, 5, light.Shaded(0.2f));
            // Shares its centre with the seal. Its points reach 42, just inside the stroke, whose
            // inner edge is at 46 - 2.5 = 43.5.
            using var sign = Brush.Star(72, 4, 42, 18, 6);
            canvas.Fill(sign, Brush.Down(sign.Bounds, light.Lighter(0.3f), light.Shaded(0.2f)));
        }

    }

    /// <summary>It rings where it strikes.</summary>
    static void Gauntlet(SKCanvas canvas, SKColor light, bool isFine)
    {
        var plate = isFine ? Matter.Gold : Matter.Silver;
        canvas.Solid("M-66 44 H66 L98 170 C60 186 -60 186 -98 170 Z", Matter.Lacquer, 6);
        canvas.Metal("M-70 36 H70 L76 64 H-76 Z M-92 138 C-40 152 40 152 92 138 L100 170 C60 186 -60 186 -100 170 Z", plate);
        canvas.Solid("M-90 -84 C-90 -104 90 -104 90 -84 L84 24 C80 48 -80 48 -84 24 Z", new(0x78, 0x48, 0x48), 6);
        // Each pair is the middle and the top of a finger. For (-66, -124) the finger runs from x
        // -88 to -44 and from y -84 to 0, and the knuckle above it from y -124 to -58. Fingers are
        // 44 wide and 44 apart, so they just touch. The f in the first pair makes the whole array
        // float.
        foreach (var (x, top) in new[] { (-66f, -124f), (-22, -140), (22, -138), (66, -120) })
        {
            using var finger = Brush.Box(new(x - 22, top + 40, x + 22, 0), 17);
            canvas.Solid(finger, new(0xa8, 0x68, 0x58));
            using var knuckle = Brush.Box(new(x - 23, top, x + 23, top + 66), 19);
            canvas.Metal(knuckle, plate);
            Rivet(canvas, x, top + 22, 7);
        }

        // Goes over the lower ends of the fingers, so it must stay after the loop.
        canvas.Solid("M-100 -30 C-116 -8 -104 36 -66 40 L26 34 C48 30 46 -4 22 -8 L-40 -10 C-50 -36 -84 -48 -100 -30 Z", new(0xb8, 0x78, 0x64), 6);
        canvas.Metal("M-34 -12 L24 -10 C46 -4 46 28 26 34 L-30 38 C-14 22 -16 2 -34 -12 Z", plate);
        canvas.Metal("M-22 126 C-26 92 -16 78 0 78 C16 78 26 92 22 126 L30 134 H-30 Z", Matter.Gold, 4);
        canvas.Glow(0, 104, 60, light, 0.8f);
        Gem(canvas, 60, 12, isFine ? 17 : 12, light);
        if (isFine) Line(canvas, "M-124 -120 C-144 -96 -146 -66 -136 -44 M124 -120 C144 -96 146 -66 136 -44 M-150 -132 C-176 -98 -178 -60 -164 -30 M150 -132 C176 -98 178 -60 164 -30", 7, light.Lighter(0.5f).WithAlpha(200), 1);
        canvas.Glint(-76, -116, 28);
    }

    static void Whetstone(SKCanvas canvas, SKColor light)
    {
        // Weapon has already turned this type by 40 degrees, so -40 brings the stone level again.
        // The two angles have to change together.
        canvas.RotateDegrees(-40);
        canvas.Wood("M-160 66 H160 L144 112 H-144 Z", new(0xa8, 0x6c, 0x48), 6);
        canvas.Solid("M-140 -10 L-104 -62 H136 L146 -10 V70 H-140 Z", new(0x74, 0x84, 0xb0), 6);
        // Shares its upper edges with the block just drawn and stops at y = -10, which leaves the
        // darker block showing below as the front face.
        Shape(canvas, "M-140 -10 L-104 -62 H136 L146 -10 Z", new(0xe8, 0xf4, 0xff), new(0x98, 0xb4, 0xe0), 5);
        Line(canvas, "M-84 -36 L30 -40 M-30 -50 L96 -50 M-60 -22 L100 -24", 5, SKColors.White, 1);
        Line(canvas, "M-118 12 H120 M-120 40 H100", 4, new(0x48, 0x54, 0x88, 0x90));
        foreach (var (x, y, size) in new[] { (-60f, 20f, 1f), (70, 8, 1.2f), (112, 36, 0.8f) })
            canvas.At(x, y, size, static drop => drop.Solid("M0 -20 C6 -8 13 -2 13 8 C13 17 7 21 0 21 C-7 21 -13 17 -13 8 C-13 -2 -6 -8 0 -20 Z", new(0xa0, 0xe0, 0xff), 3));
        canvas.Glow(90, -60, 70, light, 0.6f);
        canvas.Glint(104, -62, 38);
    }

    /// <summary>It fell from the sky, and hasn't gone out.</summary>
    static void StarIron(SKCanvas canvas, SKColor light)
    {
        using var iron = Brush.Path("M-130 104 L-154 10 L-76 -94 L30 -126 L132 -56 L152 60 L62 126 Z");
        canvas.CutStone(iron, new(0x54, 0x58, 0x90), 9, 0.62f, 6);
        const string Cracks = "M-130 40 L-84 22 L-50 44 L-12 6 L34 22 L62 -14 L120 -20 M-12 6 L-30 -54 L-8 -104 M34 22 L40 74 L28 112 M-50 44 L-58 92";
        // The same path is drawn twice, wide in the light's colour and then narrow and hot, so the
        // constant keeps the core inside its halo.
        Line(canvas, Cracks, 18, light, 6);
        Line(canvas, Cracks, 6, Palette.FlameHeart);
        canvas.Glow(-10, 8, 110, light.Lighter(0.2f), 0.9f);
        // Centred on (-12, 6), the point where the long crack and the upper branch meet.
        using var star = Brush.Star(-12, 6, 58, 17, 4);
        canvas.Fill(star, SKColors.White);
        canvas.Glint(92, -60, 24);
    }
}
