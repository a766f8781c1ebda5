/*
 * Paints the night market as a picture 1600 wide and 960 high, from the back to the front. Paint
 * lays down sky and hills, calls Lane for the houses, the pavement, the other stalls, the crowd
 * and the rope of lanterns, and then sets the keeper's stall, more goods and four guests over
 * them. Lane hands one seeded Random to the house rows, then to Paving, and then draws its own
 * guests from it, so the order of these calls settles how the crowd stands.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The night market at the foot of the cloud ridge, where everything has its price.</summary>
static class NightMarket
{
    const float Width = 1600, Height = 960;
    const float Street = 660;

    static readonly SKColor s_edge = new(0x1c, 0x10, 0x20);

    /// <summary>Over the whole field of a menu's place.</summary>
    public static void Paint(SKCanvas canvas)
    {
        Night(canvas, new(0x0a, 0x0e, 0x30), new(0x20, 0x24, 0x64), new(0x60, 0x48, 0x90), new(0xc0, 0x78, 0x90));
        Landscapes.Range(canvas, Street + 10, 380, 12, new(0x50, 0x50, 0x98), new(0x98, 0x78, 0xb0), 0.6f);
        Lane(canvas);
        // The keeper holds up a ticket, as he writes them himself.
        var keeper = new ShopkeeperPortrait(Cast.Shopkeeper, new(Mouth.Smile, 0.7f, -0.2f), static slip => slip.At(0, -96, 0.56f, ItemPictures.Ticket));
        KeptStall.Paint(canvas, Market.Cloths[0], keeper,
            KeptStall.Crystals, Pearl(1), ItemPictures.RiceBall, KeptStall.Seeds, Pearl(2), ItemPictures.Key,
            Pearl(3), KeptStall.Crystals, Pearl(4), ItemPictures.Dew, KeptStall.Seeds, Pearl(5));
        // The pile is painted from the bottom up, three peaches, then two, then one, so that the
        // upper ones cover the lower.
        foreach (var (x, y) in new[] { (835, 0), (874, 3), (912, 0), (854, -27), (893, -27), (874, -54) })
            canvas.At(x, KeptStall.Counter - 20 + y, 0.19f, ItemPictures.Peach);
        foreach (var (x, metal) in new[] { (1262, new SKColor(0xb8, 0x6c, 0x44)), (1316, new(0xa8, 0xb8, 0xcc)), (1370, new(0xe0, 0xa0, 0x34)) })
            canvas.At(x, KeptStall.Counter - 36, 0.24f, doll => ItemPictures.Figurine(doll, metal));
        foreach (var (x, y, size, number) in new[] { (560f, 900f, 1.5f, 4), (652, 906, 1.5f, 1), (330, 880, 1.3f, 3), (402, 884, 1.3f, 11) })
            Festival.Guest(canvas, x, y, size, number, light: PlaceLight.Stall, isLitFromRight: true);
    }

    /// <summary>
    /// This only returns a painter; the number is an index into Palette.Classes and must lie within
    /// it.
    /// </summary>
    static Action<SKCanvas> Pearl(int element) => pearl => ItemPictures.Pearl(pearl, Palette.Classes[element]);

    public static void Night(SKCanvas canvas, params SKColor[] colors)
    {
        using var sky = Brush.Box(new(0, 0, Width, Height), 0);
        canvas.Fill(sky, Brush.Down(new(0, 0, Width, Street), colors));
        Landscapes.Stars(canvas, 12);
    }

    /// <summary>The other stalls, and who goes from one to the next.</summary>
    public static void Lane(SKCanvas canvas)
    {
        var random = new Random(5);
        for (var row = 0; row < 3; row++) HouseRow.Paint(canvas, random, -40, Width + 40, Street - 18 + row * 11, 0.66f - row * 0.08f);
        Paving(canvas, random);
        foreach (var (i, x) in new[] { 60, 204, 346, 492, 634, 1500 }.Index()) Festival.Stand(canvas, x, Street + 26 + i % 2 * 6, 0.46f, i);
        for (var i = 0; i < 17; i++)
        {
            // Since 7 leaves 1 when divided by 3, i * 7 % 3 is the same as i % 3: the guests stand
            // in three rows at 702, 716 and 730, with sizes 0.52, 0.59 and 0.66, bigger the nearer
            // they are.
            var (x, y, size) = (16 + i * 43 + random.Next(22), Street + 42 + i * 7 % 3 * 14, 0.52f + i * 7 % 3 * 0.07f);
            if (i % 3 == 1) Festival.GuestFacing(canvas, x, y, size, i * 5, Festival.Glad, PlaceLight.Lanterns, looksRight: i % 2 == 0);
            else Festival.Guest(canvas, x, y, size, i * 5);
        }

        Festival.Stand(canvas, 90, 820, 1.2f, 3);
        const string rope = "M-20 316 C200 400 420 400 640 330 C860 400 1100 400 1330 330 C1440 380 1540 370 1620 330";
        using var line = Brush.Path(rope);
        canvas.Stroke(line, 4, s_edge);
        using var measure = new SKPathMeasure(line);
        // The rope's ends, at −20 and 1620, lie outside the picture, so steps 0 and 15 are left
        // out. Fifteenths of the measured length keep the gaps along the rope even, however it
        // sags.
        for (var i = 1; i < 15; i++)
        {
            var point = measure.GetPosition(measure.Length * i / 15);
            Wayside.Lantern(canvas, point.X, point.Y, 0.9f + i * 37 % 5 * 0.06f);
        }
    }

    /// <summary>Flagstones, warm before each stall.</summary>
    static void Paving(SKCanvas canvas, Random random)
    {
        using (var ground = Brush.Box(new(0, Street, Width, Height), 0)) canvas.Fill(ground, Brush.Down(ground.Bounds, new(0xc4, 0x80, 0x78), new(0x84, 0x58, 0x70), new(0x40, 0x30, 0x54)));
        using SKPathBuilder joints = new(), worn = new();
        for (var row = 0; row < 12; row++)
        {
            var (top, low) = (Down(row), Down(row + 1));
            for (var column = -24; column < 24; column++)
            {
                var aside = column + row % 2 * 0.5f;
                SKPoint[] stone = [new(At(aside, top), top), new(At(aside + 1, top), top), new(At(aside + 1, low), low), new(At(aside, low), low)];
                joints.AddPoly(stone, true);
                // Each of the 12 × 48 stones takes one number, worn or not; with more rows or
                // columns the guests in Lane would stand elsewhere.
                if (random.Next(3) == 0) worn.AddPoly(stone, true);
            }
        }

        using (var stones = worn.Detach()) canvas.Fill(stones, new SKColor(0xff, 0xc8, 0xa8, 0x18));
        using (var lines = joints.Detach()) canvas.Edge(lines, 2, s_edge.WithAlpha(80));
        // The second glow belongs to the big stall that Lane puts at 90, 820, and has to move with
        // it.
        foreach (var (x, y, half) in new[] { (340f, Street + 50, 520f), (90, 850, 300), (1094, 880, 560) }) FlatGlow(canvas, x, y, half, 0.22f, new(0xff, 0xa8, 0x60), 0.6f);

        // Squaring makes the rows deeper towards the viewer: they begin at 666, 668.6 and 676.4,
        // and row 10 runs from 926 to 980.6, past the lower edge at 960.
        static float Down(int row) => Street + 6 + row * row * 2.6f;

        // They all run towards one point.
        static float At(float aside, float y) => 700 + aside * (y - Street + 60) * 0.9f;
    }
}
