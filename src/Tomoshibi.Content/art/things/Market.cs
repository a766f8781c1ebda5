/*
 * Paints a market stall from its number: Stall takes cloth, goods and ornaments from remainders of
 * the number and seeds its random mix of goods with it, so a stall offers the same each time it is
 * drawn. It works from back to front, because later shapes cover earlier ones: the flag goes
 * first, then the wall, glow, shelves, counter, posts, roof and sign. The helpers share the
 * stall's coordinates, with x = 0 in its middle.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The stalls of all markets.</summary>
static class Market
{
    public static readonly SKColor[] Cloths = [new(0xb4, 0x3c, 0x3c), new(0x34, 0x58, 0xa0), new(0xc4, 0x7c, 0x2c), new(0x3c, 0x7c, 0x64)];

    static readonly SKColor s_wood = new(0x8a, 0x54, 0x3a);
    static readonly SKColor s_cream = new(0xee, 0xdc, 0xbc);

    // What a stall sells, and what is written on its roof.
    static readonly (Action<SKCanvas> Good, string Name)[] s_trades =
        [(ItemPictures.Peach, "仙桃"), (ItemPictures.GoldfishPrize, "金魚"), (ItemPictures.RiceBall, "結び"), (ItemPictures.FlossPrize, "綿飴"), (ItemPictures.BottlePrize, "甘露")];

    /// <summary>A counter under a roof of cloth, lit from within. No two neighbours sell the same.</summary>
    /// <param name="isNamed">Only where the whole roof is seen: half a word looks like a fault.</param>
    public static void Stall(SKCanvas canvas, int number, bool isNamed)
    {
        const float Half = 130;
        // Cloth, goods and ornament repeat together only after 60 numbers. Number 7 gets cloth 3,
        // the rice balls and, as 7 % 3 is 1, a sign. The number must not be negative, since a
        // negative remainder is no index.
        var (random, cloth, (good, name)) = (new Random(number), Cloths[number % Cloths.Length], s_trades[number % s_trades.Length]);
        // Two further on, so that the odd piece differs from this stall's goods and from those of
        // the numbers just before and after.
        var other = s_trades[(number + 2) % s_trades.Length].Good;
        if (number % 3 == 0) Flag(canvas, -Half - 26, cloth);
        Shape(canvas, $"M{-Half} -40 H{Half} V120 H{-Half} Z", new(0x6c, 0x40, 0x34), new(0x30, 0x1c, 0x28), 0);
        canvas.Glow(0, 6, 150, Palette.Flame, 0.75f);
        for (var shelf = 0; shelf < 2; shelf++)
        {
            var y = 20 + shelf * 46f;
            // Eight places, from −108 to 109. The goods come before their board, which covers what
            // reaches below its upper edge.
            for (var place = 22 - Half; place < Half - 16; place += 31) canvas.At(place, y - 14, 0.09f, random.Next(4) == 0 ? other : good);
            Shape(canvas, $"M{-Half} {y} H{Half} V{y + 6} H{-Half} Z", s_wood, s_wood.Darker(0.5f), 1);
        }

        Shape(canvas, $"M{-Half - 8} 86 H{Half + 8} V132 H{-Half - 8} Z", s_wood.Lighter(0.1f), s_wood.Darker(0.6f), 2);
        foreach (var post in new[] { -Half - 4, Half - 4 }) Shape(canvas, $"M{post} -60 h8 V130 h-8 Z", s_wood, s_wood.Darker(0.6f), 1);
        if (isNamed) Named(canvas, cloth, name);
        else Stripes(canvas, cloth);
        if (number % 3 == 1) Sign(canvas, good);
    }

    static void Stripes(SKCanvas canvas, SKColor cloth)
    {
        for (var stripe = 0; stripe < 8; stripe++)
        {
            // Eight stripes of 36.5 reach from −146 to 146. At the top each x is scaled by 0.82,
            // so neighbours still share an edge while the roof narrows.
            var (left, color) = (stripe * 36.5f - 146, stripe % 2 == 0 ? cloth : s_cream);
            Shape(canvas, $"M{left * 0.82f} -98 h{36.5f * 0.82f} L{left + 36.5f} -44 q-18 20 -36.5 0 Z", color, color.Darker(0.35f), 1);
        }
    }

    /// <summary>A roof of one colour that says what lies below it.</summary>
    static void Named(SKCanvas canvas, SKColor cloth, string name)
    {
        Shape(canvas, "M-112 -104 H112 L146 -46 V-26 H-146 V-46 Z", cloth.Lighter(0.06f), cloth.Darker(0.35f), 1.4f);
        Shape(canvas, "M-146 -46 H146 V-26 q-12 12 -24.3 0 t-24.3 0 t-24.3 0 t-24.3 0 t-24.3 0 t-24.3 0 t-24.3 0 t-24.3 0 t-24.3 0 t-24.3 0 t-24.3 0 t-24.7 0 Z", s_cream, s_cream.Darker(0.3f), 1);
        // Two letters stand at −46 and 46. A third would come to 138, beyond the roof's upper
        // edge.
        foreach (var (i, letter) in name.Index()) Writing.Write(canvas, letter.ToString(), i * 92 - 46, -75, 48, s_cream, cloth.Darker(0.5f));
    }

    /// <summary>What it sells, once more and as large as a wheel.</summary>
    static void Sign(SKCanvas canvas, Action<SKCanvas> good)
    {
        canvas.Glow(0, -132, 70, Palette.Flame, 0.6f);
        using var disc = Brush.Circle(0, -132, 36);
        // Stroked before it is filled, so that the fill covers the rim's inner half.
        canvas.Stroke(disc, 9, s_wood.Darker(0.5f));
        canvas.Fill(disc, Brush.Down(disc.Bounds, new(0xff, 0xf0, 0xc8), new(0xf0, 0xb8, 0x78)));
        canvas.At(0, -132, 0.2f, good);
    }

    /// <summary>A long one on a pole.</summary>
    static void Flag(SKCanvas canvas, float x, SKColor cloth)
    {
        Line(canvas, $"M{x} 130 V-190 M{x - 4} -182 h50", 5, s_wood.Darker(0.4f));
        Shape(canvas, $"M{x + 4} -178 h38 V-30 q-10 10 -19 0 t-19 0 Z", cloth.Lighter(0.1f), cloth.Darker(0.25f), 1.4f);
        foreach (var y in new[] { -150, -112, -74 })
        {
            using var dot = Brush.Circle(x + 23, y, 12);
            canvas.Fill(dot, s_cream);
        }
    }
}
