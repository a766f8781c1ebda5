using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The stalls of all markets.</summary>
static class Market
{
    public static readonly SKColor[] Cloths = [new(0xb4, 0x3c, 0x3c), new(0x34, 0x58, 0xa0), new(0xc4, 0x7c, 0x2c), new(0x3c, 0x7c, 0x64)];

    static readonly SKColor s_wood = new(0x8a, 0x54, 0x3a);
    static readonly Action<SKCanvas>[] s_goods = [ItemPictures.Peach, ItemPictures.BottlePrize, ItemPictures.FlossPrize, ItemPictures.RiceBall, ItemPictures.GoldfishPrize];

    /// <summary>A counter under a striped roof of cloth, lit from within.</summary>
    public static void Stall(SKCanvas canvas, Random random, float x, SKColor cloth)
    {
        const float half = 130;
        Shape(canvas, $"M{x - half} -40 H{x + half} V120 H{x - half} Z", new(0x6c, 0x40, 0x34), new(0x30, 0x1c, 0x28), 0);
        canvas.Glow(x, 6, 150, Palette.Flame, 0.75f);
        for (var shelf = 0; shelf < 2; shelf++)
        {
            var y = 20 + shelf * 46f;
            for (var place = x - half + 22; place < x + half - 16; place += 31) canvas.At(place, y - 14, 0.09f, s_goods[random.Next(s_goods.Length)]);
            Shape(canvas, $"M{x - half} {y} H{x + half} V{y + 6} H{x - half} Z", s_wood, s_wood.Darker(0.5f), 1);
        }

        Shape(canvas, $"M{x - half - 8} 86 H{x + half + 8} V132 H{x - half - 8} Z", s_wood.Lighter(0.1f), s_wood.Darker(0.6f), 2);
        foreach (var post in new[] { x - half - 4, x + half - 4 })
            Shape(canvas, $"M{post} -60 h8 V130 h-8 Z", s_wood, s_wood.Darker(0.6f), 1);
        for (var stripe = 0; stripe < 8; stripe++)
        {
            var (left, color) = (x - half - 16 + stripe * 36.5f, stripe % 2 == 0 ? cloth : new(0xee, 0xdc, 0xbc));
            Shape(canvas, $"M{x + (left - x) * 0.82f} -98 h{36.5f * 0.82f} L{left + 36.5f} -44 q-18 20 -36.5 0 Z", color, color.Darker(0.35f), 1);
        }
    }
}
