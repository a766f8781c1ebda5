/*
 * Paints the inside of a tent with two lights: a fire beyond the cloth, which colours the wall and
 * casts shadows on it, and a lamp inside, which lights floor and belongings. Paint goes from the
 * wall forwards and puts floor and belongings into a layer, which Lamplight then multiplies by the
 * lamp's colours. The lamp itself follows outside that layer and keeps its full brightness. Above
 * leads lines up the wall and SizeAt leads them over the floor, so both surfaces agree with one
 * point of view. Wall and firs use fixed seeds, so the picture comes out the same each time.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Inside the company's tent, late. Its fire burns outside and throws everybody's shadow on the cloth; who went to bed first
/// lies in the middle.
/// </summary>
static class CompanyTent
{
    const float Width = 1600;

    // Where the cloth meets the ground, and the eyes of whoever sits here.
    const float Hem = 742, Horizon = 596;
    /// <summary>
    /// The wall is brightest here, the flames stand here, and people to the left of it have their
    /// shadows mirrored.
    /// </summary>
    const float FireX = 1250;
    /// <summary>
    /// The table, the lamp and the middle of its light are all placed from this x, so they move
    /// together. The lamp hangs 92 to the left of it.
    /// </summary>
    const float LampX = 1130, LampY = 838;

    static readonly SKColor s_edge = new(0x24, 0x12, 0x24);
    static readonly SKColor s_cloth = new(0xe8, 0x90, 0x58);
    static readonly SKColor s_dusk = new(0x5c, 0x38, 0x60);

    /// <summary>Over the whole field of a menu's place.</summary>
    public static void Paint(SKCanvas canvas)
    {
        Cloth(canvas);
        Shadows(canvas);
        Seams(canvas);
        Door(canvas);
        Ridge(canvas);
        // The lamp's light is a multiplication over the whole field. Kept in this layer it darkens
        // the floor and the belongings, but not the glowing cloth already drawn.
        canvas.SaveLayer();
        Floor(canvas);
        Belongings(canvas);
        Lamplight(canvas);
        canvas.Restore();
        Lamp(canvas);
    }

    static void Cloth(SKCanvas canvas)
    {
        // The wall reaches 20 below the hem so that no gap shows; the floor covers the rest.
        using var wall = Brush.Box(new(0, 0, Width, Hem + 20), 0);
        // A circle of radius 1 is stretched to 820 by 620 and only then moved to the fire. In the
        // other order the stretching would shift its centre too. At (430, 732), just 820 to the
        // left, the last and darkest colour is reached.
        canvas.Fill(wall, SKShader.CreateRadialGradient(
            new(0, 0), 1, [new(0xff, 0xd0, 0x84), new(0xf4, 0x9c, 0x58), new(0xb8, 0x64, 0x50), s_dusk, new(0x30, 0x24, 0x50)], [0, 0.2f, 0.5f, 0.8f, 1], SKShaderTileMode.Clamp,
            SKMatrix.CreateScale(820, 620).PostConcat(SKMatrix.CreateTranslation(FireX, Hem - 10))));
        // It hangs from the ridge, and no two folds are alike.
        var random = new Random(7);
        // The step lies between 46 and 105, so the folds come at uneven distances.
        for (var x = -60f; x < Width + 60; x += 46 + random.Next(60))
        {
            var (top, low, wide) = (Above(x), x + random.Next(-12, 12), 8 + random.Next(22));
            Shape(canvas, $"M{top} 0 C{top + 4} 300 {low - 12} 560 {low} {Hem + 10} h{wide} C{low - 4} 520 {top + 10} 300 {top + 5} 0 Z", s_dusk.WithAlpha(26), s_dusk.WithAlpha((byte)random.Next(40, 110)), 0);
        }
    }

    /// <summary>The ridge is farther away than the hem.</summary>
    static float Above(float x) => 800 + (x - 800) * 0.86f;

    static void Shadows(SKCanvas canvas)
    {
        // SrcIn keeps only the outline of a figure and fills it with this one colour, which turns
        // a full portrait into a shadow.
        using var dark = SKColorFilter.CreateBlendMode(new(0x74, 0x4c, 0x70), SKBlendMode.SrcIn);
        using var soft = SKImageFilter.CreateBlur(3, 3);
        using var paint = new SKPaint { ColorFilter = dark, ImageFilter = soft, BlendMode = SKBlendMode.Multiply };
        // All figures share one layer, which is blurred and multiplied onto the cloth as a whole.
        // Where two overlap the cloth is not darkened twice.
        canvas.SaveLayer(new(0, 300, Width, Hem + 10), paint);
        foreach (var (who, x, size) in new[] { (Cast.Sota, 330f, 0.32f), (Cast.Mio, 500, 0.32f), (Cast.Momoka, 660, 0.29f), (Cast.Gen, 850, 0.37f), (Cast.Akari, 1020, 0.31f), (Cast.Ken, 1400, 0.32f) })
        {
            canvas.Save();
            // The feet are 20 below the hem, where the floor later hides them.
            canvas.Translate(x, Hem + 20);
            // A negative width mirrors those to the left of the fire, so the two sides face
            // opposite ways.
            canvas.Scale(x < FireX ? -size : size, size);
            SKRect area = new(-450, -1250, 450, 0);
            Portraits.Draw(canvas, area, who, Crop.Full);
            canvas.Restore();
        }

        canvas.Restore();
        // The flames come after the shadows' layer, since inside it they would turn into shadows
        // too. The large dim one goes first and the small bright one on top.
        foreach (var (size, color) in new[] { (2.3f, new SKColor(0xff, 0xd8, 0x90, 0x90)), (1.5f, new(0xff, 0xf0, 0xc0, 0xa0)) })
        {
            using var blur = SKImageFilter.CreateBlur(9, 9);
            using var light = new SKPaint { ImageFilter = blur };
            canvas.SaveLayer(light);
            Camping.Flame(canvas, FireX, Hem, size, [color, color]);
            canvas.Restore();
        }
    }

    static void Seams(SKCanvas canvas)
    {
        foreach (var x in new[] { 90, 410, 770, 1130, 1480 })
        {
            var seam = $"M{Above(x)} 0 C{Above(x)} 300 {x} 560 {x} {Hem}";
            Line(canvas, seam, 5, s_edge.WithAlpha(120));
            Line(canvas, seam, 1.6f, new(0xff, 0xc8, 0x90, 0x70));
        }
    }

    /// <summary>Outside it is cold, so it is open only as far as the cat needs.</summary>
    static void Door(SKCanvas canvas)
    {
        // The same outline is filled, used as a clip and stroked, so night sky, firs and border
        // fit each other.
        using var gap = Brush.Path("M1462 300 C1456 460 1440 620 1420 744 H1530 C1520 600 1490 440 1462 300 Z");
        canvas.Fill(gap, Brush.Down(gap.Bounds, new(0x10, 0x18, 0x4c), new(0x2c, 0x3c, 0x8c), new(0x60, 0x60, 0xa8)));
        canvas.Save();
        canvas.ClipPath(gap, antialias: true);
        Foliage.Firs(canvas, new(3), 5, 752, 0.9f, new(0x1c, 0x28, 0x60), 1400, 1560);
        canvas.Restore();
        // The cat comes after the clip is lifted, so the opening does not cut it off, and before
        // the border and the loose flap, which may lie over it.
        canvas.At(1474, 742, 1.9f, static cat => TitleHarbour.Cat(cat, 0, 0));
        canvas.Stroke(gap, 6, s_edge);
        Shape(canvas, "M1462 296 C1476 440 1520 600 1530 744 H1590 C1570 700 1540 640 1536 600 C1520 500 1490 400 1462 296 Z", s_cloth, s_dusk, 5);
        Rod(canvas, "M1520 622 C1536 634 1556 632 1572 616", 7, new(0xe8, 0xc0, 0x88), s_edge);
    }

    /// <summary>How long a metre is on the ground.</summary>
    static float SizeAt(float y) => (y - Horizon) / 0.9f;

    /// <summary>Mats of straw with a border of cloth.</summary>
    static void Floor(SKCanvas canvas)
    {
        using var floor = Brush.Box(new(0, Hem, Width, 960), 0);
        canvas.Fill(floor, Brush.Down(floor.Bounds, new(0xe8, 0xa8, 0x70), new(0xa8, 0x74, 0x60), new(0x70, 0x50, 0x5c)));
        var straw = "";
        // The gap widens with the distance from the hem, from about 2 to about 8, as the floor
        // comes nearer. It is never below 2, so the loop ends.
        for (var y = Hem + 4; y < 960; y += 2 + (y - Hem) * 0.03f) straw += $"M0 {y} H{Width} ";
        Line(canvas, straw, 1.4f, s_edge.WithAlpha(50));
        for (var i = -5; i < 6; i++)
        {
            // Borders lie 1.6 metres apart at both depths, so they all run towards (800, 596). For
            // i = 1 that is about 1060 at the hem and 1447 at 960.
            var (far, near) = (800 + i * 1.6f * SizeAt(Hem), 800 + i * 1.6f * SizeAt(960));
            var (wide, wider) = (0.05f * SizeAt(Hem), 0.05f * SizeAt(960));
            Shape(canvas, $"M{far - wide} {Hem} H{far + wide} L{near + wider} 960 H{near - wider} Z", new(0x70, 0x78, 0x98), new(0x48, 0x48, 0x78), 2);
        }

        // Light comes in below the cloth.
        FlatGlow(canvas, FireX, Hem + 6, 620, 0.1f, new(0xff, 0xc0, 0x70), 0.9f);
        Line(canvas, $"M0 {Hem} H{Width}", 7, s_edge);
    }

    /// <summary>What has to dry, or must not be trodden on.</summary>
    static void Ridge(SKCanvas canvas)
    {
        // The rod is drawn first so that what follows hangs in front of it. This all stays out of
        // the lamp's layer and is not darkened by it.
        Rod(canvas, "M-10 312 C400 300 1200 300 1610 312", 15, new(0xb0, 0x78, 0x58), s_edge);
        foreach (var (x, count) in new[] { (452, 3), (478, 4), (1250, 4) }) canvas.At(x, 310, 1.1f, line => Household.Persimmons(line, count));
        foreach (var (x, tone) in new[] { (700, new SKColor(0xd0, 0x68, 0x58)), (736, new(0xd0, 0x68, 0x58)), (800, new(0x60, 0x80, 0xb8)) })
            Shape(canvas, $"M{x} 306 h19 v34 q13 4 13 15 h-26 q-8 -8 -6 -20 Z", tone, tone.Darker(0.3f), 3);
        Wayside.Lantern(canvas, 1065, 316, 1.3f);
    }

    static void Belongings(SKCanvas canvas)
    {
        canvas.At(80, 850, 1.5f, Household.Luggage);
        Shoes(canvas);
        canvas.At(654, 950, 1.2f, Sleeper);
        canvas.At(LampX, 904, 2.3f, Table);
    }

    /// <summary>Everybody left theirs at the door.</summary>
    static void Shoes(SKCanvas canvas)
    {
        foreach (var (i, size) in new[] { 1.1f, 1.6f, 0.9f, 1.2f, 0.8f, 1.15f }.Index())
            foreach (var x in new[] { 0, 15 })
                canvas.At(1186 + i * 44 + x * size, 808 + i * 5 % 7, size, shoe =>
                {
                    // There are four cloths for six pairs, so the fifth pair has the colour of the
                    // first. Both shoes of a pair share i and match.
                    var tone = Market.Cloths[i % 4];
                    Shape(shoe, "M-6 0 C-8 -10 -7 -24 -5 -26 H5 C7 -20 7 -10 6 0 C4 4 -4 4 -6 0 Z", tone.Lighter(0.2f), tone.Darker(0.4f), 2);
                    Shape(shoe, "M-4 -24 H4 L3 -15 H-3 Z", s_edge, s_edge, 0);
                });
    }

    /// <summary>シフ, who has carried everything all day and went to bed first.</summary>
    static void Sleeper(SKCanvas canvas)
    {
        // All that follows is mirrored: the blanket, written with negative x, lies to the right
        // and the head to its left.
        canvas.Scale(-1, 1);
        Line(canvas, "M-276 2 H24", 22, s_edge.WithAlpha(150), 8);
        Shape(canvas, "M-104 -6 C-114 -38 -94 -50 -60 -46 C-20 -50 34 -48 38 -26 C42 -4 10 2 -40 2 C-70 4 -96 6 -104 -6 Z", Household.Paper, new(0xb0, 0x98, 0xb0), 4);
        canvas.Save();
        // The upright portrait is shrunk, turned by 76 degrees and then moved onto the pillow. The
        // mask is drawn before Restore, in the same turned space, and so stays on the face.
        canvas.Translate(-46, -50);
        canvas.RotateDegrees(76);
        canvas.Scale(0.3f);
        SKRect area = new(-200, -240, 200, 216);
        Portraits.Draw(canvas, area, Cast.Shifu, new(area.Width, -area.Top, 0), pose: Pose.InStories);
        // A mask over his eyes, against the lamp.
        Shape(canvas, "M-92 50 C-60 34 40 34 76 46 L78 96 C50 108 8 100 -6 88 C-24 104 -66 108 -92 96 Z", new(0x58, 0x70, 0xc8), new(0x34, 0x44, 0x90), 7);
        Line(canvas, "M-66 72 q14 12 28 0 M14 72 q14 12 28 0", 6, Household.Paper);
        canvas.Restore();
        // Back in the sleeper's own space, the blanket comes after the portrait and covers its
        // lower end.
        using var blanket = Brush.Path("M-298 0 C-300 -34 -280 -60 -256 -66 C-226 -76 -196 -72 -170 -76 C-142 -82 -114 -80 -104 -62 C-96 -40 -100 -14 -108 2 C-166 8 -246 8 -298 0 Z");
        SKColor red = new(0xd0, 0x60, 0x50);
        canvas.Fill(blanket, Brush.Down(blanket.Bounds, red.Lighter(0.2f), red, red.Darker(0.5f)));
        canvas.Within(blanket, _ =>
        {
            // The stripes are longer than the blanket. Within holds them to its outline, which is
            // stroked last to cover their ends.
            foreach (var x in new[] { -266, -222, -178, -134 }) Line(canvas, $"M{x} -84 C{x - 10} -54 {x - 8} -24 {x - 14} 8", 9, Household.Paper.WithAlpha(70));
            foreach (var y in new[] { -54, -20 }) Line(canvas, $"M-306 {y + 6} C-246 {y - 6} -166 {y + 2} -106 {y - 8}", 9, Household.Paper.WithAlpha(80));
        });
        canvas.Stroke(blanket, 4.4f, s_edge);
    }

    /// <summary>With a map of tomorrow's way, and a figure for each who walks it.</summary>
    static void Table(SKCanvas canvas)
    {
        Line(canvas, "M-52 8 H52", 12, s_edge.WithAlpha(150), 4);
        Shape(canvas, "M-46 -24 H-38 L-40 4 H-46 Z M46 -24 H38 L40 4 H46 Z", Household.Wood, Household.Wood.Darker(0.5f), 1.6f);
        Shape(canvas, "M-64 -30 a64 13 0 1 1 128 0 v5 a64 13 0 1 1 -128 0 Z", Household.Wood.Darker(0.2f), Household.Wood.Darker(0.5f), 1.8f);
        Shape(canvas, "M-64 -30 a64 13 0 1 1 128 0 a64 13 0 1 1 -128 0 Z", Household.Wood.Lighter(0.3f), Household.Wood, 1.2f);
        Shape(canvas, "M-48 -32 L36 -40 L50 -25 L-38 -19 Z", Household.Paper, Household.Paper.Darker(0.1f), 1);
        Line(canvas, "M-38 -25 C-24 -34 -12 -20 2 -29 S28 -29 38 -33", 1.6f, new(0xd8, 0x58, 0x48));
        for (var i = 0; i < 6; i++)
        {
            // Figures stand in a zigzag: the first at (-24, -23), the second at (-9, -32), the
            // last at (43, -32). Colours are taken from 1 to 6, so the palette needs at least
            // seven entries.
            var (x, y, color) = (-24 + i * 13 + i % 2 * 2, -23 - i % 2 * 9, Palette.Classes[i + 1]);
            Shape(canvas, $"M{x - 4} {y} L{x - 2} {y - 9} H{x + 2} L{x + 4} {y} Z M{x - 3.4f} {y - 11} a3.4 3.4 0 1 1 6.8 0 a3.4 3.4 0 1 1 -6.8 0 Z", color.Lighter(0.2f), color.Darker(0.3f), 1);
        }
    }

    /// <summary>The farther from the lamp, the darker and bluer everything is.</summary>
    static void Lamplight(SKCanvas canvas)
    {
        // The gradient is a circle stretched to 960 by 360 round (940, 858), flat like the floor
        // it falls on. White would leave the layer unchanged, and the outer violet takes more from
        // red than from blue.
        using var light = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateRadialGradient(
                new(0, 0), 1, [new(0xff, 0xf0, 0xd0), new(0xf0, 0xc0, 0x98), new(0xa0, 0x78, 0x88), new(0x54, 0x44, 0x74)], [0, 0.25f, 0.6f, 1], SKShaderTileMode.Clamp,
                SKMatrix.CreateScale(960, 360).PostConcat(SKMatrix.CreateTranslation(LampX - 190, LampY + 20))),
        };
        canvas.DrawRect(0, 0, Width, 960, light);
    }

    static void Lamp(SKCanvas canvas)
    {
        // The glow goes behind the lantern. Both use the same x, so they must be moved together.
        canvas.Glow(LampX - 92, LampY - 20, 260, new(0xff, 0x9c, 0x50), 0.6f);
        Wayside.Lantern(canvas, LampX - 92, LampY - 66, 1.15f);
    }
}
