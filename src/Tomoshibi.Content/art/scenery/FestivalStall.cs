/*
 * Paints a market stall at night from back to front: sky, fireworks, lane, the stall with its
 * keeper, then the guests and props before it. Paint is the way in; the private methods draw
 * single props around an origin of their own, and the caller gives them place and size. Nothing is
 * sorted here, so the order of the calls alone decides what covers what.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The stall on the river, on the night of the lanterns. Everything here can be won.</summary>
static class FestivalStall
{
    static readonly SKColor s_edge = new(0x1c, 0x10, 0x20);

    /// <summary>Over the whole field of a menu's place.</summary>
    public static void Paint(SKCanvas canvas)
    {
        NightMarket.Night(canvas, new(0x10, 0x0c, 0x30), new(0x34, 0x20, 0x64), new(0x84, 0x44, 0x7c), new(0xe8, 0x90, 0x70));
        foreach (var (x, y, size, color) in new[] { (520f, 400f, 130f, new SKColor(0xff, 0x7c, 0x8c)), (760, 330, 100, Palette.Flame), (1180, 340, 120, new(0x7c, 0xc8, 0xff)), (180, 460, 110, new(0xc8, 0x90, 0xff)) })
            Festival.Firework(canvas, x, y, size, color);
        NightMarket.Lane(canvas);
        KeptStall.Paint(canvas, Market.Cloths[1], new ShopkeeperPortrait(Cast.StallGirl, new(Mouth.Joy, 1, -0.2f) { Up = 4 }, Goldfish),
            KeptStall.Crystals, ItemPictures.Dew, ItemPictures.Sparkler, ItemPictures.Ticket, KeptStall.Seeds, ItemPictures.Dew,
            ItemPictures.Dew, KeptStall.Crystals, ItemPictures.Ticket, ItemPictures.Sparkler, ItemPictures.Dew, KeptStall.Seeds);
        foreach (var (x, y, size, number) in new[] { (330f, 880f, 1.3f, 6), (520, 896, 1.5f, 11) }) Festival.Guest(canvas, x, y, size, number, light: PlaceLight.Stall, isLitFromRight: true);
        canvas.At(549, 779, 0.72f, CottonCandy);
        canvas.At(690, 926, 1, Pool);
        // Comes after the pool, with its foot lower (944 against 926), so that this guest stands
        // in front of the basin.
        Festival.Guest(canvas, 618, 944, 1.5f, 7, light: PlaceLight.Stall, isLitFromRight: true);
    }

    /// <summary>In a bag full of water.</summary>
    static void Goldfish(SKCanvas canvas)
    {
        Line(canvas, "M0 0 V30", 5, new(0xf0, 0x60, 0x60));
        // The bag is half transparent and hides the lower end of its cord. The fish is painted
        // after it, as under the bag's blue it would lose its colour.
        Shape(canvas, "M-7 24 H7 C36 44 50 76 42 106 C34 132 -34 132 -42 106 C-50 76 -36 44 -7 24 Z", new(0xe0, 0xf4, 0xff, 0xb0), new(0x60, 0xa8, 0xf0, 0xe0), 5);
        Shape(canvas, "M-28 92 C-16 74 6 76 16 88 L34 76 C30 90 31 98 36 108 L16 100 C4 112 -18 110 -28 92 Z", new(0xff, 0x90, 0x50), new(0xe0, 0x38, 0x38), 4);
    }

    /// <summary>Whoever catches one with a paper spoon may keep it.</summary>
    static void Pool(SKCanvas canvas)
    {
        Line(canvas, "M-112 6 H112", 18, s_edge.WithAlpha(150), 7);
        Shape(canvas, "M-116 -34 H116 L104 8 H-104 Z", new(0x60, 0xa0, 0xe0), new(0x2c, 0x50, 0x90), 3);
        Shape(canvas, "M-116 -34 L-96 -62 H96 L116 -34 Z", new(0xc0, 0xec, 0xff), new(0x58, 0xa8, 0xe0), 3);
        // The surface runs from −62 at the back to −34 in front, and a fish is smaller the farther
        // back it swims: 0.4 at −54, but 0.55 at −44.
        foreach (var (x, y, size) in new[] { (-76, -46, 0.5f), (-40, -54, 0.4f), (-6, -44, 0.55f), (34, -53, 0.42f), (70, -45, 0.5f) })
            canvas.At(x, y, size, static fish => Shape(fish, "M-20 0 C-12 -9 6 -9 14 -1 L28 -9 C25 0 25 2 28 9 L14 2 C6 9 -12 9 -20 0 Z", new(0xff, 0x80, 0x50), new(0xe0, 0x38, 0x38), 2));
        Line(canvas, "M-100 -26 C-60 -20 -40 -20 0 -26 S70 -20 100 -26", 3, SKColors.White.WithAlpha(90));
    }

    /// <summary>In the shape of a star.</summary>
    static void CottonCandy(SKCanvas canvas)
    {
        Line(canvas, "M0 0 V64", 5, new(0xf0, 0xdc, 0xc0));
        using var star = Brush.Star(0, 0, 34, 22);
        // Both strokes are centred on the outline, so they reach 9 and 6.5 beyond it and leave a
        // darker rim 2.5 wide. The fill then covers their inner halves.
        canvas.Stroke(star, 18, new(0xf0, 0x90, 0xb8));
        canvas.Stroke(star, 13, new(0xf0, 0xa8, 0xc8));
        canvas.Fill(star, new SKColor(0xf8, 0xc0, 0xd8));
    }
}
