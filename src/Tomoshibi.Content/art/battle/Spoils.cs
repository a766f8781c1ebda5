/*
 * Paints the spoils of a battle as a scene in layers. Picture clips to the shelf, hands Paint to
 * Scenery and shades the rim last. Paint works from back to front, through floor, cloth, luggage,
 * cushion and cat, then lays the light and the darkened edges over them, so a new object belongs
 * before the glow.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What a battle has brought is laid out on a wrapping cloth in the tent, and the cat has come to see it.</summary>
static class Spoils
{
    const string Cloth = "M-388 -112 C-200 -120 190 -108 376 -118 C392 -60 420 70 452 150 C230 166 -210 152 -462 162 C-436 70 -404 -50 -388 -112 Z";

    static readonly SKColor s_edge = new(0x24, 0x10, 0x18);
    static readonly SKColor s_red = new(0xcc, 0x50, 0x40);

    public static readonly Picture Picture = new("Spoils", 1004, 382, 0, static (canvas, area) =>
    {
        using var shelf = Brush.Box(area, 10);
        canvas.ClipPath(shelf, antialias: true);
        Scenery.Paint(canvas, area, Paint);
        canvas.InnerShadow(shelf, 9, s_edge);
    }) { Scale = 1.25f };

    static void Paint(SKCanvas canvas)
    {
        Floor(canvas);
        Spread(canvas);
        canvas.At(-452, -22, 0.72f, Household.Luggage);
        canvas.At(462, 34, 1.15f, static cat => Household.Cushion(cat, new(0x50, 0x68, 0xb0)));
        canvas.At(462, 20, 1.15f, static cat => Household.Cat(cat));
        canvas.Glow(0, 10, 560, new(0xff, 0xb0, 0x58), 0.32f);
        DarkEdges(canvas, s_edge, 620);
    }

    static void Floor(SKCanvas canvas)
    {
        // The seed fixes the floor; one random call more or fewer changes the boards after it.
        var random = new Random(12);
        // Rows grow by 16% towards the viewer: 26 high at -204, then 30.16 at -178. y moves by the
        // old height before high grows, so rows meet without gaps.
        for (float y = -204, high = 26; y < 210; y += high, high *= 1.16f)
            for (var x = -560f - random.Next(200); x < 560;)
            {
                var (wide, tone) = (220 + random.Next(240), random.NextSingle() * 0.16f);
                using var board = Brush.Box(SKRect.Create(x, y, wide, high), 2);
                canvas.Fill(board, Brush.Down(board.Bounds, new SKColor(0xa0, 0x6c, 0x4c).Darker(tone), new SKColor(0x7c, 0x4c, 0x3c).Darker(tone)));
                canvas.Stroke(board, 2.2f, s_edge);
                Line(canvas, $"M{x + 12} {y + high * 0.4f} q{wide / 3} {random.Next(-3, 4)} {wide * 0.6f} 0 M{x + 50} {y + high * 0.7f} h{wide / 2}", 1.1f, s_edge.WithAlpha(70));
                x += wide;
            }
    }

    static void Spread(SKCanvas canvas)
    {
        // The cloth painted next hides the inner half of this shadow.
        Line(canvas, Cloth, 16, s_edge.WithAlpha(150), 8);
        using var cloth = Brush.Path(Cloth);
        canvas.Fill(cloth, Brush.Down(cloth.Bounds, s_red.Darker(0.2f), s_red, s_red.Darker(0.12f)));
        canvas.Save();
        canvas.ClipPath(cloth, antialias: true);
        // Waves, one row before the other.
        for (var row = 0; row < 13; row++)
        {
            // Rows spread and waves widen downwards: row 0 lies at -112 with size 20, row 12 at
            // 173.6 with size 34.4.
            var (y, size) = (-112 + row * (13 + row * 0.9f), 20 + row * 1.2f);
            for (var x = -500f + row % 2 * size; x < 500; x += size * 2)
                foreach (var part in new[] { 1, 0.62f, 0.26f })
                    Line(canvas, $"M{x - size * part} {y + 14} A{size * part} {size * part * 0.7f} 0 0 1 {x + size * part} {y + 14}", 1.3f, new(0xff, 0xd8, 0xa8, 0x50));
        }

        // The clip keeps only the inner half of each line: the pale one is 11 wide and the red one
        // covers 7.5 of it, which leaves a pale stripe of 3.5 inside a red hem.
        canvas.Stroke(cloth, 22, new(0xff, 0xe0, 0xac, 0x90));
        canvas.Stroke(cloth, 15, s_red.Darker(0.25f));
        canvas.Restore();
        canvas.Stroke(cloth, 2.6f, s_edge);
    }
}
