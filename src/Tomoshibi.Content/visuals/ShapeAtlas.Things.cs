/*
 * Paints the cells for things, from a shard to a leaf, and for simple signs such as arrow and
 * cross. Most are a few closed paths given to Shaped, which lays halo, body and heart, with
 * details drawn over them afterwards. That order matters, since the fill in Shaped is solid and
 * would hide details drawn first. Coordinates are pixels within the cell that Paint has moved to
 * and clipped, so a path must fit the size that s_shapes gives its shape.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Visuals;

/// <summary>Things that one could hold, and their signs.</summary>
static partial class ShapeAtlas
{
    static void Shard(SKCanvas canvas)
    {
        using var body = Brush.Path("M32 3 L52 66 L44 156 H20 L11 72 Z");
        using var left = Brush.Path("M32 3 L30 156 H20 L11 72 Z");
        using var ridge = Brush.Path("M32 6 L30 154");
        Shaped(canvas, body, null, 4);
        // The lit half covers the seam and part of the edge that Shaped has drawn; the ridge and
        // the last thin outline bring both back.
        canvas.Fill(left, Hot(0.6f));
        canvas.Stroke(ridge, 2.4f, Hot(1));
        canvas.Stroke(body, 1.6f, Hot(0.8f));
    }

    static void Feather(SKCanvas canvas)
    {
        using var body = Brush.Path("M40 4 C62 50 66 130 54 190 C50 214 44 236 36 252 C26 232 14 196 12 160 C8 110 20 44 40 4 Z");
        using var heart = Brush.Path("M40 24 C50 70 50 140 42 200 C34 160 30 80 40 24 Z");
        Shaped(canvas, body, heart, 6);
        for (var i = 0; i < 7; i++)
        {
            // Seven barbs 24 apart, each rising 18 from the middle, by turns to the left at x 8
            // and to the right at x 66.
            using var notch = Brush.Path($"M38 {70 + i * 24} L{(i % 2 == 0 ? 8 : 66)} {52 + i * 24}");
            canvas.Stroke(notch, 1.6f, Hot(0.5f, 0.8f));
        }
    }

    static void Moon(SKCanvas canvas)
    {
        using var body = Brush.Path("M88 12 C40 4 8 36 10 72 C12 108 52 128 88 114 C112 104 122 84 120 70 C104 90 72 88 62 62 C54 40 66 20 88 12 Z");
        using var heart = Brush.Path("M66 20 C36 26 20 50 24 74 C28 98 54 112 80 106 C50 98 40 50 66 20 Z");
        Shaped(canvas, body, heart, 5);
    }

    static void Page(SKCanvas canvas)
    {
        using var body = Brush.Path("M10 8 L52 4 L58 74 L14 80 Z");
        Shaped(canvas, body, null, 3);
        for (var i = 0; i < 6; i++)
        {
            // Lines of writing follow the tilt of the sheet: each rises by 3 over its length and
            // starts 0.6 further right than the one above.
            using var line = Brush.Path($"M{18 + i * 0.6f} {20 + i * 9} L{48 + i * 0.6f} {17 + i * 9}");
            canvas.Stroke(line, 2, Hot(0.5f, 0.8f));
        }
    }

    static void Arrow(SKCanvas canvas)
    {
        using var head = Brush.Path("M32 4 L60 36 H44 V52 H20 V36 H4 Z");
        // One path with two closed bars, so that a single call to Shaped gives both their halo.
        using var foot = Brush.Path("M20 58 H44 V64 H20 Z M20 70 H44 V75 H20 Z");
        using var heart = Brush.Path("M32 14 L48 32 H38 V46 H26 V32 H16 Z");
        Shaped(canvas, head, heart, 3);
        Shaped(canvas, foot, null, 2);
    }

    /// <summary>
    /// Does without Shaped, as the body has to stay see-through at an alpha of 0.55; the small
    /// light at the upper left is solid.
    /// </summary>
    static void Drop(SKCanvas canvas)
    {
        using var body = Brush.Circle(32, 32, 26);
        using var light = Brush.Circle(23, 22, 6);
        canvas.Fill(body, Hot(0.05f, 0.55f));
        canvas.Stroke(body, 3.4f, Hot(0.6f));
        canvas.Fill(light, Hot(1));
    }

    static void Cross(SKCanvas canvas)
    {
        using var body = Brush.Path("M22 4 H42 V22 H60 V42 H42 V60 H22 V42 H4 V22 H22 Z");
        using var heart = Brush.Path("M27 10 H37 V27 H54 V37 H37 V54 H27 V37 H10 V27 H27 Z");
        Shaped(canvas, body, heart, 3);
    }

    static void Paw(SKCanvas canvas)
    {
        using var pad = Brush.Path("M32 30 C44 30 54 46 48 54 C42 60 38 54 32 54 C26 54 22 60 16 54 C10 46 20 30 32 30 Z");
        Shaped(canvas, pad, null, 3);
        // The toes are mirrored about x 32, the middle of the pad, and each gets a thinner halo
        // than the pad.
        foreach (var (x, y) in new[] { (10f, 30f), (23, 16), (41, 16), (54, 30) })
        {
            using var toe = Brush.Circle(x, y, 7);
            Shaped(canvas, toe, null, 2);
        }
    }

    static void Eyes(SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            // Only one eye is drawn, to the right of an axis at x 64, and a scale of -1 mirrors
            // it: its x 8 to 56 becomes 72 to 120 on the right and 56 to 8 on the left. Save and
            // Restore keep the second move from adding to the first.
            canvas.Translate(64, 0);
            canvas.Scale(side, 1);
            using var eye = Brush.Path("M8 20 C24 18 44 26 56 10 C58 34 44 52 28 50 C16 48 8 36 8 20 Z");
            using var pupil = Brush.Path("M26 22 C32 28 32 40 27 48 C22 40 22 28 26 22 Z");
            Shaped(canvas, eye, null, 4);
            canvas.Fill(pupil, Hot(1));
            canvas.Restore();
        }
    }

    /// <summary>An arrow, feathers and all.</summary>
    static void Shaft(SKCanvas canvas)
    {
        using var stick = Brush.Path("M14 24 H18 V186 H14 Z");
        using var head = Brush.Path("M16 2 L24 30 L16 25 L8 30 Z");
        using var feathers = Brush.Path("M14 136 L4 150 V188 L14 176 Z M18 136 L28 150 V188 L18 176 Z");
        // The feathers come first, so that the stick has a clean edge over their roots at x 14 and
        // 18.
        Shaped(canvas, feathers, null, 2);
        canvas.Fill(stick, Hot(0.25f));
        // The head is its own heart, so it is hot all over and only its halo stays cool.
        Shaped(canvas, head, head, 3);
    }

    static void Blade(SKCanvas canvas)
    {
        using var blade = Brush.Path("M20 3 C30 26 31 54 27 78 H13 C9 54 10 26 20 3 Z");
        // Only the half to the right of the middle line at x 20 is hot, as the side that is
        // ground.
        using var edge = Brush.Path("M20 8 C27 28 28 54 25 76 H20 Z");
        using var grip = Brush.Path("M8 78 H32 V86 H24 V122 H16 V86 H8 Z");
        Shaped(canvas, blade, edge, 3);
        // Filled last, so that the guard covers the halo at the foot of the blade.
        canvas.Fill(grip, Hot(0.1f));
    }

    static void Shield(SKCanvas canvas)
    {
        using var body = Brush.Path("M40 5 C52 14 64 17 74 17 C75 52 66 78 40 92 C14 78 5 52 6 17 C16 17 28 14 40 5 Z");
        using var half = Brush.Path("M40 5 C52 14 64 17 74 17 C75 52 66 78 40 92 Z");
        using var sign = Brush.Path("M40 28 C50 40 56 48 52 60 C49 69 31 69 28 60 C24 48 38 44 40 28 Z");
        Shaped(canvas, body, null, 4);
        canvas.Fill(half, Hot(0.3f));
        // Drawn again because the lighter right half has covered the inner edge there.
        canvas.Stroke(body, 4, Hot(0.75f));
        canvas.Fill(sign, Hot(1));
    }

    /// <summary>One leaf of a gate: planks, iron bands and a ring to knock with.</summary>
    static void Door(SKCanvas canvas)
    {
        using var leaf = Brush.Path("M6 8 H106 V186 H6 Z");
        Shaped(canvas, leaf, null, 4);
        for (var plank = 1; plank < 5; plank++)
        {
            // The leaf is 100 wide, so five planks of 20 need four gaps, at x 26, 46, 66 and 86.
            using var gap = Brush.Path($"M{6 + plank * 20} 10 V184");
            canvas.Stroke(gap, 1.6f, Hot(0.5f));
        }

        foreach (var y in new[] { 34, 150 })
        {
            using var band = Brush.Path($"M6 {y} H106 V{y + 14} H6 Z");
            // The bands follow the gaps and hide them, as iron nailed over the wood.
            canvas.Fill(band, Hot(0.55f));
            for (var stud = 0; stud < 5; stud++)
            {
                // Studs sit in the middle of the planks, at x 16 to 96, and half way down the
                // band, which is 14 high.
                using var head = Brush.Circle(16 + stud * 20, y + 7, 3);
                canvas.Fill(head, Hot(1));
            }
        }

        using var knocker = Brush.Circle(56, 98, 13);
        canvas.Stroke(knocker, 4, Hot(0.9f));
    }

    static void Leaf(SKCanvas canvas)
    {
        using var body = Brush.Path("M4 26 C26 4 66 2 92 22 C68 44 28 46 4 26 Z");
        using var vein = Brush.Path("M8 26 C34 22 62 20 88 22");
        // The vein has to follow, or the solid body would cover it.
        Shaped(canvas, body, null, 3);
        canvas.Stroke(vein, 2.4f, Hot(0.8f));
    }
}
