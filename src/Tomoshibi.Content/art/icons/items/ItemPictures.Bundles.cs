/*
 * Paints wrapped and packed goods: cloth bundles, a trunk, and peaches in growing amounts. The
 * whole pictures, Bundle, TravelTrunk, FirstBundle and Hoard, start with a glow and then build up
 * from shared pieces such as Crest, Heap and Basket. Depth comes from order: contents are drawn
 * first, and the cloth or basket laid over them hides their lower parts, so they seem to stand
 * inside.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What is packed for a journey, or for the way home from the shop.</summary>
static partial class ItemPictures
{
    static readonly SKColor s_indigo = new(0x44, 0x60, 0xc0);

    /// <summary>Something wrapped in a cloth.</summary>
    static void Bundle(SKCanvas canvas)
    {
        canvas.Glow(0, 20, 180, new(0x80, 0xa0, 0xff), 0.4f);
        Wrap(canvas, s_indigo);
        foreach (var (x, y) in new[] { (-86f, 46f), (70, 30), (2, 100), (-28, 22), (100, 96), (-84, 118) }) Crest(canvas, x, y, 17);
        Knot(canvas, s_indigo);
    }

    /// <summary>
    /// The creases start between y -40 and -34, where the middle of the Knot later lies on them, so
    /// Wrap has to be called before Knot.
    /// </summary>
    static void Wrap(SKCanvas canvas, SKColor cloth)
    {
        canvas.Solid("M0 -58 C92 -66 158 14 148 96 C138 152 62 160 0 160 C-62 160 -138 152 -148 96 C-158 14 -92 -66 0 -58 Z", cloth, 6);
        Line(canvas, "M-16 -40 C-50 0 -84 20 -124 30 M14 -40 C40 0 86 24 126 28 M-6 -36 C-20 20 -16 60 -40 100 M10 -34 C22 10 20 40 40 72", 6, cloth.Shaded(0.55f).WithAlpha(170), 1);
        Line(canvas, "M-24 -36 C-56 -2 -86 12 -118 20 M22 -38 C46 -6 84 14 116 18", 4, cloth.Lighter(0.5f).WithAlpha(150), 1);
    }

    static void Knot(SKCanvas canvas, SKColor cloth)
    {
        canvas.Solid("M-6 -52 C-36 -112 -118 -152 -142 -112 C-136 -68 -66 -34 -6 -52 Z M6 -52 C36 -112 118 -152 142 -112 C136 -68 66 -34 6 -52 Z", cloth.Lighter(0.12f), 6);
        Line(canvas, "M-20 -62 C-50 -86 -84 -104 -118 -106 M20 -62 C50 -86 84 -104 118 -106", 5, cloth.Shaded(0.5f).WithAlpha(180));
        canvas.Solid("M-30 -70 C-14 -84 14 -84 30 -70 C36 -50 30 -34 16 -28 H-16 C-30 -34 -36 -50 -30 -70 Z", cloth.Lighter(0.2f), 6);
    }

    static void Crest(SKCanvas canvas, float x, float y, float size)
    {
        using var star = Brush.Star(x, y, size, size * 0.5f, 5);
        canvas.Fill(star, Palette.FlameHeart.WithAlpha(225));
    }

    /// <summary>A wicker trunk with all that makes companions strong.</summary>
    static void TravelTrunk(SKCanvas canvas)
    {
        canvas.Glow(0, -30, 190, Palette.Flame, 0.6f);
        canvas.At(64, -74, 0.62f, static ticket =>
        {
            ticket.RotateDegrees(22);
            Ticket(ticket);
        });
        canvas.At(-74, -54, 0.6f, static crystals => Crystals(crystals, s_quartz, 2));
        canvas.At(2, -30, 0.5f, static pearl => Pearl(pearl, Palette.Classes[1]));
        // The basket covers whatever of ticket, crystals and pearl reaches below its lip. The
        // straps and their gold plates come after it, or the weave would hide them.
        Basket(canvas, 156, 10, 156);
        canvas.Solid("M-70 6 H-42 V158 H-66 Z M42 6 H70 L66 158 H42 Z", new(0x8c, 0x48, 0x34));
        canvas.Metal("M-78 66 H-34 V98 H-78 Z M34 66 H78 V98 H34 Z", Matter.Gold);
    }

    /// <summary>Peaches and tickets in a cloth for somebody who has just set out.</summary>
    static void FirstBundle(SKCanvas canvas)
    {
        var cloth = new SKColor(0xd8, 0x40, 0x58);
        canvas.Glow(0, -20, 196, new(0xff, 0x90, 0xa8), 0.7f);
        canvas.At(66, -78, 0.6f, static ticket =>
        {
            ticket.RotateDegrees(24);
            Ticket(ticket);
        });
        // The two far corners of the cloth go behind the peaches and its front goes before them,
        // which makes them look wrapped.
        canvas.Solid("M-58 20 C-110 0 -176 -50 -160 -122 C-110 -112 -60 -70 -30 0 Z M58 20 C110 0 176 -50 160 -122 C110 -112 60 -70 30 0 Z", cloth.Shaded(0.2f), 6);
        canvas.At(-68, -50, 0.5f, PaidPeach);
        canvas.At(12, -66, 0.56f, PaidPeach);
        canvas.Solid("M-150 6 C-120 -28 -60 24 0 2 C50 24 116 -26 150 6 C164 90 130 160 0 160 C-130 160 -164 90 -150 6 Z", cloth, 6);
        Line(canvas, "M-132 16 C-100 4 -50 40 0 18 C46 40 100 4 134 16", 7, Matter.Gold.Lighter(0.3f));
        Line(canvas, "M-98 30 C-80 70 -40 90 -10 92 M98 30 C80 70 40 90 10 92", 6, cloth.Shaded(0.5f).WithAlpha(180), 1);
        foreach (var (x, y) in new[] { (-104f, 78f), (104, 78), (-66, 126), (66, 126) }) Crest(canvas, x, y, 16);
        using var seal = Brush.Circle(0, 88, 40);
        canvas.Metal(seal, Matter.Gold);
        using var flame = Symbols.Flame(new(-24, 56, 24, 116));
        canvas.Fill(flame, Brush.Down(flame.Bounds, cloth, cloth.Shaded(0.4f)));
    }

    /// <summary>Peaches by the handful, by the pouch, by the basket, by the cart.</summary>
    static void Hoard(SKCanvas canvas, int size)
    {
        // The glow comes before the scaling and so keeps its size; it only gains strength, from
        // 0.3 for size 0 to 0.78 for size 4.
        canvas.Glow(0, 0, 200, s_peach, 0.3f + size * 0.12f);
        // The higher they are piled, the smaller they have to be.
        if (size is 1 or > 2) canvas.Scale(0.86f, 0.86f, 0, 180);
        // The scaling above is about the point (0, 180), so a shrunken picture still stands on the
        // same ground. Sizes 0 to 3 have their own case; any other number gets the cart.
        switch (size)
        {
            case 0:
                Heap(canvas, 66, 0.56f, 2, 1);
                break;
            case 1:
                Heap(canvas, -52, 0.44f, 2, 1);
                Pouch(canvas);
                break;
            case 2:
                Heap(canvas, 50, 0.42f, 4, 3, 1);
                Basket(canvas, 150, 80, 166);
                break;
            case 3:
                Heap(canvas, -8, 0.4f, 4, 3, 2);
                Basket(canvas, 148, 18, 168);
                canvas.Solid("M-96 16 H-72 L-66 170 H-86 Z M72 16 H96 L86 170 H66 Z", new(0xd0, 0x48, 0x48));
                break;
            default:
                Heap(canvas, 14, 0.36f, 5, 4, 3, 1);
                Basket(canvas, 168, 40, 124);
                canvas.Metal("M-172 34 H172 V52 H-172 Z", Matter.Gold);
                foreach (var x in (ReadOnlySpan<float>)[-96, 96]) Wheel(canvas, x, 124);
                break;
        }
    }

    /// <param name="rows">How many lie side by side, the lowest first.</param>
    static void Heap(SKCanvas canvas, float bottom, float scale, params int[] rows)
    {
        // The top row is drawn first, so that each lower row overlaps the one above it. A row is
        // centred on x 0: a bottom of 66, a scale of 0.56 and rows 2, 1 put one peach at (0,
        // -25.84) and then two at x -53.2 and 53.2 on y 66.
        for (var row = rows.Length - 1; row >= 0; row--)
            for (var i = 0; i < rows[row]; i++)
                canvas.At((i - (rows[row] - 1) / 2f) * scale * 190, bottom - row * scale * 164, scale, Peach);
    }

    static void Pouch(SKCanvas canvas)
    {
        var cloth = new SKColor(0xb8, 0x38, 0x60);
        canvas.Solid("M-92 -44 C-60 -24 60 -24 92 -44 C78 -16 72 0 80 14 C150 56 160 164 90 168 H-90 C-160 164 -150 56 -80 14 C-72 0 -78 -16 -92 -44 Z", cloth, 6);
        Line(canvas, "M-50 24 C-84 60 -96 100 -90 140 M-16 26 C-24 60 -26 90 -20 120 M54 26 C80 50 96 90 92 130", 6, cloth.Shaded(0.5f).WithAlpha(170), 1);
        using var flame = Symbols.Flame(new(-34, 66, 34, 148));
        canvas.Fill(flame, Brush.Down(flame.Bounds, Matter.Gold.Lighter(0.5f), Matter.Gold));
        canvas.Silk("M-78 4 C-40 20 40 20 78 4", 11, Matter.Gold);
        canvas.Tassel(58, 8, 66, Matter.Gold);
    }

    /// <summary>
    /// side is half the width at the lip; the foot narrows to 0.86 of it.
    /// </summary>
    static void Basket(SKCanvas canvas, float side, float top, float bottom)
    {
        var cane = new SKColor(0xc8, 0x8c, 0x50);
        canvas.Solid($"M{-side} {top} H{side} L{side * 0.86f} {bottom} H{side * -0.86f} Z", cane.Shaded(0.45f), 6);
        // Only whole rows of 19 are woven: a basket from 80 to 166 gets 4, and one lower than 19
        // gets none.
        var (rows, columns) = ((int)((bottom - top) / 19), 10);
        for (var row = 0; row < rows; row++)
            for (var i = 0; i < columns; i++)
            {
                // Leaving out every other field, shifted by one from row to row, gives the
                // chequered weave.
                if ((row + i) % 2 == 0) continue;

                var y = top + 14 + row * 19;
                var half = side * float.Lerp(0.97f, 0.84f, (y - top) / (bottom - top));
                // A strand is 1.7 columns long and so runs into the field left out beside it. With
                // half at 100, strand 1 goes from -80 to -46 and strand 3 starts at -40. The Max
                // and Min below hold the outermost strands 5 within the edge; strand 9 would
                // otherwise end at 114.
                var (x, next) = (half * (i * 2f / columns - 1), half * ((i + 1.7f) * 2f / columns - 1));
                Line(canvas, $"M{Math.Max(x, 5 - half)} {y} Q{(x + next) / 2} {y - 5} {Math.Min(next, half - 5)} {y}", 13, cane.Shaded(0.7f));
                Line(canvas, $"M{Math.Max(x, 5 - half)} {y} Q{(x + next) / 2} {y - 5} {Math.Min(next, half - 5)} {y}", 8, cane.Lighter(0.2f - i * 0.045f < 0 ? 0 : 0.2f - i * 0.045f));
            }

        canvas.Solid($"M{-side - 6} {top - 9} H{side + 6} V{top + 9} H{-side - 6} Z", cane);
    }

    static void Wheel(SKCanvas canvas, float x, float y)
    {
        using var rim = Brush.Circle(x, y, 42);
        canvas.Fill(rim, new SKColor(0x38, 0x1c, 0x2c));
        Line(canvas, $"M{x - 40} {y} h80 M{x} {y - 40} v80 M{x - 28} {y - 28} l56 56 M{x + 28} {y - 28} l-56 56", 8, Matter.Oak);
        // The spokes end about 40 from the centre, and the rim, 17 wide on a radius of 42, reaches
        // in to 33.5, so stroking it after them hides their tips.
        canvas.Stroke(rim, 17, new(0x38, 0x1c, 0x2c));
        canvas.Stroke(rim, 10, Matter.Oak.Lighter(0.2f));
        using var hub = Brush.Circle(x, y, 13);
        canvas.Metal(hub, Matter.Gold, 4);
    }
}
