/*
 * Paints food: pills in three kinds of serving, and a bitten rice ball. Pills draws the inside of
 * the vessel with Dish, then each pill with Pill, then the vessel's front with DishFront, so that
 * the pills lie in it; the leaf for size 1 needs neither. RiceBall works alone, cutting the bite
 * out of the outline first and using the result for filling, clipping and edging. Flecks and
 * grains come from seeded Random, so they stay put between drawings.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What is eaten.</summary>
static partial class ItemPictures
{
    /// <summary>Two of mugwort on a leaf, four of sesame in a bowl, or six that nobody talks about on a golden tray.</summary>
    public static void Pills(SKCanvas canvas, int size)
    {
        (float X, float Y)[] places = size switch { 1 => [(62, 14), (-48, 8)], 2 => [(0, -34), (-72, 14), (72, 14), (0, 24)], _ => [(0, -104), (-42, -44), (42, -44), (-84, 16), (84, 16), (0, 20)] };
        // size goes from 1 to 3. Places, colour, vessel, radius and flecks are each chosen by it
        // on their own, so a change to one kind means checking them all.
        var color = size switch { 1 => new SKColor(0x6c, 0xac, 0x3c), 2 => new(0x60, 0x54, 0x60), _ => Matter.Gold };
        if (size == 1)
        {
            canvas.Solid("M-174 70 C-110 0 60 0 174 40 C110 126 -60 144 -174 70 Z", new(0x3c, 0x94, 0x58));
            Line(canvas, "M-158 70 C-60 84 60 86 154 46 M-110 74 L-80 104 M-60 80 L-30 112 M-6 84 L24 110 M50 78 L76 96 M-120 74 L-96 48 M104 66 L116 38", 4, new(0xa8, 0xe0, 0x90, 0x90));
        }
        else
        {
            Dish(canvas, size);
        }

        // In the bowl and on the tray the places go from the top down, so that a nearer pill
        // covers the one behind.
        foreach (var (x, y) in places) Pill(canvas, x, y, size == 1 ? 64 : 46, color, size);
        if (size > 1) DishFront(canvas, size);
        if (size < 3) canvas.At(0, size == 1 ? 50 : 20, 1, static steam => Line(steam, "M-30 -116 C-54 -134 -6 -150 -28 -176 M30 -112 C8 -132 54 -146 32 -176", 9, SKColors.White.WithAlpha(110), 4));
        if (size == 3) canvas.Glint(-20, -122, 38);
    }

    static void Pill(SKCanvas canvas, float x, float y, float radius, SKColor color, int kind)
    {
        using var pill = Brush.Circle(x, y, radius);
        canvas.Solid(pill, color, 5);
        canvas.Save();
        canvas.ClipPath(pill, antialias: true);
        // The seed comes from the place, so neighbours get different flecks: (-48, 8) gives 172
        // and (62, 14) gives 948. It may be negative, as at (-84, 16) with -72, which Random
        // accepts.
        var random = new Random((int)(x * 7 + y + 500));
        for (var i = 0; i < 20; i++)
        {
            // The square root spreads the flecks evenly over the disc; without it they would crowd
            // at the middle. The 0.86 starts them inside the edge, and the clip trims what still
            // runs over.
            var (angle, way) = (random.NextSingle() * MathF.Tau, MathF.Sqrt(random.NextSingle()) * radius * 0.86f);
            var (sin, cos) = MathF.SinCos(angle);
            Line(canvas, $"M{x + cos * way} {y + sin * way} l{random.Next(-4, 5)} {random.Next(3, 7)}", kind == 1 ? 4 : 5,
                kind switch { 1 => new(0x2c, 0x60, 0x28, 0xa0), 2 => new(0xf0, 0xdc, 0xb0, 0xd0), _ => new(0xff, 0xf4, 0xc0, 0xe0) });
        }

        canvas.Restore();
        Line(canvas, $"M{x - radius * 0.6f} {y - radius * 0.24f} Q{x - radius * 0.5f} {y - radius * 0.58f} {x - radius * 0.14f} {y - radius * 0.66f}", radius * 0.15f, SKColors.White.WithAlpha(210), 1);
    }

    static SKColor DishColor(int size) => size == 2 ? new(0xe0, 0xe8, 0xf8) : Matter.Lacquer;

    static void Dish(SKCanvas canvas, int size)
    {
        using var inside = Brush.Path("M-150 44 C-150 14 150 14 150 44 C150 74 -150 74 -150 44 Z");
        canvas.Fill(inside, DishColor(size).Shaded(0.55f));
        canvas.Stroke(inside, 8, size == 2 ? new(0x40, 0x60, 0xc0) : Matter.Gold);
    }

    static void DishFront(SKCanvas canvas, int size)
    {
        canvas.Solid("M-56 132 H56 L66 164 H-66 Z", DishColor(size));
        canvas.Solid("M-152 42 C-120 74 120 74 152 42 C148 108 96 146 0 146 C-96 146 -148 108 -152 42 Z", DishColor(size));
        if (size == 2)
        {
            // Waves, as on all bowls of the town.
            Line(canvas, "M-126 92 C-112 70 -92 76 -88 98 C-78 76 -56 80 -52 104 C-42 80 -18 82 -14 108 C-4 82 22 82 28 106 C36 80 58 78 66 100 C74 76 98 70 110 90", 7, new(0x34, 0x58, 0xc0));
            Line(canvas, "M-148 46 C-116 76 116 76 148 46", 7, new(0x34, 0x58, 0xc0));
            return;
        }

        // The dark line is wider and lies 2 lower than the gold one, so more of it shows beneath,
        // as the shadow of the rim.
        Line(canvas, "M-150 46 C-118 78 118 78 150 46", 12, Matter.Gold.Shaded(0.5f));
        Line(canvas, "M-150 44 C-118 76 118 76 150 44", 7, Matter.Gold.Lighter(0.3f));
        using var flame = Symbols.Flame(new(-24, 78, 24, 134));
        canvas.Fill(flame, Brush.Down(flame.Bounds, Matter.Gold.Lighter(0.6f), Matter.Gold));
        Line(canvas, "M-110 96 C-90 82 -70 114 -44 104 M110 96 C90 82 70 114 44 104", 6, Matter.Gold);
    }

    /// <summary>Somebody couldn't wait.</summary>
    public static void RiceBall(SKCanvas canvas)
    {
        canvas.Glow(0, 10, 190, Palette.FlameEdge, 0.7f);
        using var whole = Brush.Path("M-6 -134 C36 -136 56 -104 84 -56 C118 2 150 50 144 88 C138 124 100 130 0 130 C-100 130 -138 124 -144 88 C-150 50 -120 2 -90 -56 C-64 -104 -46 -134 -6 -134 Z");
        using var bite = Brush.Joined([Brush.Circle(112, -70, 52), Brush.Circle(62, -104, 23), Brush.Circle(56, -66, 25), Brush.Circle(80, -30, 25), Brush.Circle(118, -14, 23)]);
        using var rice = whole.Op(bite, SKPathOp.Difference);
        canvas.Solid("M-176 112 C-120 80 110 84 178 104 C120 160 -110 164 -176 112 Z", new(0x3c, 0x94, 0x58));
        canvas.Solid(rice, new(0xf4, 0xf2, 0xf4), 6);
        canvas.Save();
        canvas.ClipPath(rice, antialias: true);
        var random = new Random(3);
        for (var i = 0; i < 190; i++)
        {
            var (x, y, turn) = (random.Next(-140, 140), random.Next(-126, 126), random.Next(-8, 9));
            // The sum x + y grows toward the lower right, the side in shade: at (60, 50) it is
            // 110, so the shadow rises to 150 and the white drops to 120. The shadow lies 3 lower
            // and is 2 wider, which parts a grain from those under it.
            var shade = new SKColor(0xa8, 0xac, 0xd0).WithAlpha((byte)(x + y > 40 ? 150 : 90));
            Line(canvas, $"M{x} {y + 3} l9 {turn}", 9, shade);
            Line(canvas, $"M{x} {y} l9 {turn}", 7, SKColors.White.WithAlpha((byte)(x + y > 90 ? 120 : 230)));
        }

        // Still under the clip, so just the half of the stroke that lies on the rice shows, as a
        // shaded rim 8 wide. The outline waits for Restore, or it would lose its outer half.
        canvas.Stroke(bite, 16, new(0xb0, 0xa8, 0xc8, 0x90), 4);
        canvas.Restore();
        canvas.Stroke(rice, 6, new(0x50, 0x44, 0x70));
        // The plum comes after the clip is gone because it stands out into the bite.
        using (var plum = Brush.Circle(50, -54, 30)) canvas.Solid(plum, new(0xe0, 0x30, 0x44), 5);
        Line(canvas, "M34 -62 Q38 -76 52 -75", 7, SKColors.White.WithAlpha(200), 1);
        canvas.Solid("M-62 26 C-20 34 24 34 64 26 L72 134 C30 142 -28 142 -70 134 Z", new(0x24, 0x50, 0x44));
        Line(canvas, "M-48 50 L-20 42 M-40 84 L16 66 M-54 116 L30 94 M10 126 L58 112", 4, new(0x90, 0xd0, 0xb0, 0x70));
        Line(canvas, "M-74 -106 C-98 -124 -48 -140 -70 -168 M-112 -66 C-134 -84 -88 -100 -108 -126", 8, SKColors.White.WithAlpha(100), 4);
    }
}
