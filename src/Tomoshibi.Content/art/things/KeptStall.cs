/*
 * Paints a market stall at a fixed place on the canvas, unlike things that are drawn around their
 * own origin. Paint goes from the back to the front: the lit back wall with its shelves and goods,
 * the keeper, the table that hides the keeper's lower part, and at last the roof, which covers the
 * upper ends of the posts. The constants tie these layers together, so moving Left, Right, Counter
 * or Eaves moves what depends on them.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// A stall as one stands before it. Its keeper looks out between the offers of a shop's page, and what is sold stands behind
/// them.
/// </summary>
static class KeptStall
{
    /// <summary>
    /// The upper edge of the table top. Keeper, posts and cloths are measured from it.
    /// </summary>
    public const float Counter = 838;

    const float Left = 776, Right = 1412, Middle = (Left + Right) / 2;
    /// <summary>
    /// The lowest point of the scalloped roof edge, from which the lanterns hang.
    /// </summary>
    const float Eaves = 604;

    static readonly SKColor s_edge = new(0x1c, 0x10, 0x20);
    static readonly SKColor s_wood = new(0xb4, 0x70, 0x50);
    static readonly SKColor s_cream = new(0xf0, 0xdc, 0xc0);

    /// <summary>
    /// In the form that Paint takes its goods in.
    /// </summary>
    public static Action<SKCanvas> Crystals { get; } = static crystals => ItemPictures.Crystals(crystals, new(0x78, 0xe0, 0xd0), 3);

    public static Action<SKCanvas> Seeds { get; } = static seeds => ItemPictures.Seeds(seeds, 0, 3);

    /// <param name="goods">On two shelves of six, from the left to the right.</param>
    public static void Paint(SKCanvas canvas, SKColor cloth, ShopkeeperPortrait keeper, params Action<SKCanvas>[] goods)
    {
        Shelves(canvas, goods);
        // The point (450, 740) of the portrait lands on the middle of the counter. What is below
        // it disappears behind the table, which is painted next.
        const float Size = 0.42f;
        using (var portrait = keeper.Paint(keeper.Face))
            canvas.DrawImage(portrait, SKRect.Create(Middle - 450 * Size, Counter - 740 * Size, Portrait.Width * Size, Portrait.Height * Size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        Table(canvas, cloth);
        Roof(canvas, cloth);
    }

    static void Shelves(SKCanvas canvas, Action<SKCanvas>[] goods)
    {
        canvas.Glow(Middle, 720, 620, Palette.Flame, 0.4f);
        Shape(canvas, $"M{Left} 560 H{Right} V{Counter + 20} H{Left} Z", new(0x9c, 0x58, 0x48), new(0x5c, 0x30, 0x38), 0);
        canvas.Glow(Middle, 690, 380, Palette.Flame, 0.7f);
        foreach (var (i, motif) in goods.Index())
        {
            // Three places on either side, 62 apart and from 152 to 276 away from the middle, so
            // that the keeper isn't in front of them. The eighth thing, i = 7, is second on the
            // lower shelf. Beyond twelve they would sink behind the counter.
            var (shelf, place) = (i / 6, i % 6);
            var x = Middle + (place < 3 ? -276 + place * 62 : 152 + (place - 3) * 62);
            canvas.At(x, 678 + shelf * 86, 0.2f, motif);
        }

        // Two boards per shelf, each 206 wide, with a gap of 224 for the keeper.
        foreach (var y in new[] { 708, 794 })
            foreach (var x in new[] { Left, Middle + 112 })
                Shape(canvas, $"M{x} {y} h{Right - Middle - 112} v9 h{Middle + 112 - Right} Z", s_wood.Lighter(0.2f), s_wood.Darker(0.4f), 2.4f);
    }

    static void Table(SKCanvas canvas, SKColor cloth)
    {
        Line(canvas, $"M{Left} 944 H{Right}", 26, s_edge.WithAlpha(150), 9);
        foreach (var post in new[] { Left - 4, Right - 12 }) Shape(canvas, $"M{post} 560 h16 V{Counter} h-16 Z", s_wood.Lighter(0.1f), s_wood.Darker(0.5f), 3);
        Shape(canvas, $"M{Left - 6} {Counter + 16} H{Right + 6} V944 H{Left - 6} Z", s_wood, s_wood.Darker(0.6f), 4);
        for (var i = 0; i < 4; i++)
        {
            // Four cloths of 152 with gaps of 6: the last ends 6 before Right.
            var x = Left + 4 + i * 158f;
            Shape(canvas, $"M{x} {Counter + 14} h152 v62 q-76 8 -152 0 Z", cloth, cloth.Darker(0.45f), 3);
            using var flame = Symbols.Flame(SKRect.Create(x + 58, Counter + 22, 36, 46));
            canvas.Fill(flame, s_cream);
        }

        // Painted last, to cover the upper edges of the cloths.
        Shape(canvas, $"M{Left - 24} {Counter} H{Right + 24} V{Counter + 18} H{Left - 24} Z", s_wood.Lighter(0.4f), s_wood.Darker(0.2f), 4);
    }

    static void Roof(SKCanvas canvas, SKColor cloth)
    {
        const int Stripes = 12;
        // The roof juts out 36 on both sides, which makes a stripe 59 wide.
        const float Wide = (Right - Left + 72) / Stripes;
        for (var i = 0; i < Stripes; i++)
        {
            var (left, tone) = (Left - 36 + i * Wide, i % 2 == 0 ? cloth : s_cream);
            // The upper end is drawn in towards the middle by 0.86, so that the roof leans back. A
            // control point 40 lower makes the scallop sag by 20, just down to Eaves.
            Shape(canvas, $"M{Middle + (left - Middle) * 0.86f} 430 h{Wide * 0.86f} L{left + Wide} {Eaves - 20} q{-Wide / 2} 40 {-Wide} 0 Z", tone, tone.Darker(0.3f), 3);
        }

        foreach (var x in new[] { Left - 14, Right + 14 }) Wayside.Lantern(canvas, x, Eaves, 1.1f);
    }
}
