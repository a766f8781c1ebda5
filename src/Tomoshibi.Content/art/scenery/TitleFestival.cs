/*
 * Supplies the festival night as four layers, listed from the far sky to the near bridge, and a
 * separate small picture of white sparks. The layers share one coordinate system, in which Middle
 * is the river's axis and Source the height where it begins, so banks, stalls, houses and guests
 * can be placed by the same sums. Within a layer, far things are drawn before near ones. Where
 * things are scattered, the random numbers come from a fixed seed, so a repaint gives the same
 * picture, but an added or removed draw shifts what follows it.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The title's third living picture: the night on which a thousand lanterns float up the river.</summary>
static class TitleFestival
{
    /// <summary>
    /// Several paths in River and Bridge carry 1400 and 720 as plain numbers, so they do not follow
    /// a change of these sizes.
    /// </summary>
    const float Width = TitleScenery.Width;
    const float Height = TitleScenery.Height;
    const float Middle = Width / 2;

    /// <summary>Where the river comes out of the hills.</summary>
    const float Source = 436;

    /// <summary>
    /// The list is built anew on each read.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        TitleScenery.Layer("FestivalSky", Sky), TitleScenery.Layer("FestivalHills", Hills), TitleScenery.Layer("FestivalRiver", River), TitleScenery.Layer("FestivalBridge", Bridge),
        new("FireworkSparks", 256, 256, 0, Sparks) { Scale = 1.5f },
    ];

    static void Sky(SKCanvas canvas)
    {
        using var all = Brush.Box(new(0, 0, Width, Height), 0);
        // The gradient ends at y 560 and keeps its last colour below that. Source, at 436, falls
        // on the fourth stop, since 436 / 560 is about 0.78. Colours and stops must stay equal in
        // number.
        canvas.Fill(all, SKShader.CreateLinearGradient(
            default, new(0, 560),
            [new(0x0a, 0x08, 0x24), new(0x1c, 0x14, 0x48), new(0x40, 0x26, 0x68), new(0x88, 0x48, 0x74), new(0xe0, 0x8c, 0x64)],
            [0, 0.3f, 0.55f, 0.78f, 1], SKShaderTileMode.Clamp));
        TitleScenery.Veil(canvas, new(0.005f, 0.008f), 14, new(0xd8, 0x8c, 0xd0), 0.4f);
        TitleScenery.Stars(canvas, 37);
        // Smoke of the last fireworks still holds their colours.
        foreach (var (x, y, radius, color) in new[]
                 {
                     (250f, 200f, 170f, new SKColor(0xff, 0x80, 0x90)), (430, 130, 120, new(0xff, 0xc0, 0x70)), (1060, 150, 180, new(0x80, 0xb8, 0xff)), (1240, 260, 130, new(0xb8, 0x90, 0xff)),
                 }) canvas.Glow(x, y, radius, color, 0.22f);
    }

    static void Hills(SKCanvas canvas)
    {
        Landscapes.Range(canvas, 480, 100, 15, new(0x54, 0x38, 0x78), new(0xb0, 0x6c, 0x84), snow: 0);
        TitleScenery.Mist(canvas, 470, 60, new(0xff, 0xb0, 0x8c), 0.4f);
        TitleScenery.Range(canvas, 500, 84, 27, new(0x34, 0x26, 0x5c), new(0x70, 0x44, 0x68));
        // Comes before the houses, whose rows then cover the foot of this hill.
        Steps(canvas, 1014, 380);
        var random = new Random(9);
        // Rows go from far to near: the last argument falls from 1.7 to 1.0 while y grows from 434
        // to 479. They draw on one Random, so no row starts the sequence again.
        for (var row = 0; row < 6; row++) HouseRow.Paint(canvas, random, 0, Width, 434 + row * 9, 1.7f - row * 0.14f);
    }

    /// <summary>A tower on its hill, with a row of lanterns that leads up to it.</summary>
    static void Steps(SKCanvas canvas, float x, float y)
    {
        Shape(canvas, $"M{x - 150} {y + 130} C{x - 90} {y + 60} {x - 60} {y + 4} {x - 30} {y} H{x + 30} C{x + 60} {y + 4} {x + 100} {y + 70} {x + 170} {y + 130} Z", new(0x40, 0x2c, 0x64), new(0x3c, 0x28, 0x54), 0);
        Foliage.Firs(canvas, new(5), 16, y + 26, 0.16f, new(0x34, 0x24, 0x58), x - 70, x + 76);
        canvas.At(x, y + 12, 0.7f, LanternTown.Pagoda);
        // The lanterns swing from side to side in a sine whose reach grows from 8 to about 49,
        // while their radius grows from 4 to 12.4. That makes the path seem to wind down towards
        // the viewer.
        for (var i = 0; i < 13; i++) canvas.Glow(x + MathF.Sin(i * 0.62f) * (8 + i * 3.4f), y + 16 + i * 9, 4 + i * 0.7f, Palette.FlameHeart, 0.95f);
    }

    static void River(SKCanvas canvas)
    {
        Shape(canvas, $"M0 {Source + 40} C300 {Source + 26} 560 {Source + 6} {Middle} {Source} C840 {Source + 6} 1100 {Source + 26} {Width} {Source + 40} V720 H0 Z", new(0x54, 0x38, 0x60), new(0x1c, 0x14, 0x34), 0);
        // The water is 28 wide at Source and 900 wide at the lower edge. The plain numbers, such
        // as 250 and 1150, mirror each other about 700.
        using (var water = Brush.Path($"M{Middle - 14} {Source} C{Middle - 60} {Source + 60} 420 540 250 720 H1150 C980 540 {Middle + 60} {Source + 60} {Middle + 14} {Source} Z"))
        {
            canvas.Fill(water, Brush.Down(water.Bounds, new(0xd8, 0x90, 0x88), new(0x5c, 0x50, 0x94), new(0x24, 0x2c, 0x68), new(0x10, 0x14, 0x3c)));
            canvas.Save();
            // Ripples are scattered up to 940 wide, a little more than the water, and the clip
            // cuts off what would lie on the banks.
            canvas.ClipPath(water, antialias: true);
            var random = new Random(16);
            for (var i = 0; i < 620; i++)
            {
                // The power crowds the ripples towards the distance: a draw of 0.5 becomes 0.38,
                // which puts the ripple at y 544 instead of 578.
                var near = MathF.Pow(random.NextSingle(), 1.4f);
                var (x, y) = (Middle + (random.NextSingle() - 0.5f) * (40 + near * 900), Source + near * 284);
                var half = 2 + near * 24 * random.NextSingle();
                // The stalls' light reaches far out from both banks.
                var bank = MathF.Abs(x - Middle) / (20 + near * 450);
                // The divisor of bank is half the width of the scatter, so bank runs from 0 in the
                // middle to 1 at the side. Times 1.3 and clamped, the colour is full flame from
                // about 0.77 outwards.
                Line(canvas, $"M{x - half} {y} H{x + half}", 0.8f + near * 1.6f,
                    Palette.Mix(new(0x98, 0xa8, 0xf0), Palette.Flame, Math.Clamp(bank * 1.3f, 0, 1)).WithAlpha((byte)random.Next(24, 120)));
            }

            canvas.Restore();
            // Drawn after the clip is gone, which would cut away the outer half of this line.
            canvas.Stroke(water, 3, new(0xff, 0xc8, 0x90, 0x60), 1.4f);
        }

        Streets(canvas);
        // Far stalls first, so that near ones cover them. The power 1.6 sets them close together
        // in the distance: near is about 0.06 for the first pair and 1 for the last, and the size
        // goes from 0.18 to 0.76.
        for (var i = 0; i < 6; i++)
        {
            var near = MathF.Pow((i + 1) / 6f, 1.6f);
            foreach (var side in new[] { -1, 1 })
            {
                var (x, y) = (Middle + side * (96 + near * 560), Source + 14 + near * 150);
                var size = 0.14f + near * 0.62f;
                // The last argument is i on the left and i + 2 on the right, so two facing stalls
                // never get the same number.
                Festival.Stand(canvas, x, y + 132 * size, size, i + side + 1);
            }
        }

        Crowd(canvas);
        canvas.Glow(120, 600, 320, Palette.Flame, 0.28f);
        canvas.Glow(1280, 600, 320, Palette.Flame, 0.28f);
        TitleScenery.Dusk(canvas, Middle);
    }

    /// <summary>The town comes down to the backs of the stalls.</summary>
    static void Streets(SKCanvas canvas)
    {
        var random = new Random(31);
        for (var row = 0; row < 10; row++)
        {
            var (down, away) = (24 + row * 13f, 0.96f - row * 0.06f);
            // Follows the line of the stalls, which move 560 outwards for 150 downwards, a ratio
            // of 3.73, but starts at 130 instead of 96 to stay 34 behind them. Change it together
            // with the loop in River. The first row keeps 167 clear on either side of the middle,
            // the last 604.
            var aside = 130 + (down - 14) * 3.73f;
            HouseRow.Paint(canvas, random, 0, Middle - aside, Source + down, away);
            HouseRow.Paint(canvas, random, Middle + aside, Width, Source + down, away);
        }
    }

    static void Crowd(SKCanvas canvas)
    {
        var random = new Random(40);
        // Even numbers go to the left bank and odd ones to the right. The greater of two depths
        // counts: the one that fits the guest's nearness, or the one that keeps him before the
        // stalls, whose anchor points fall by about 0.41 for each step outwards.
        var guests = Enumerable.Range(0, 46).Select(i =>
        {
            var near = 0.12f + 0.88f * i / 46;
            var aside = 70 + near * (400 + random.NextSingle() * 250);
            // Nobody stands on a counter.
            var down = Math.Max(near * 182, (aside - 96) * 0.42f + 6);
            // Both guests of a pair have the same remainder by 3, as 0 and 3 or 5 and 8 do, so
            // every third pair is drawn by GuestFacing below.
            return (X: Middle + (i % 2 == 0 ? -aside : aside), Down: down, Number: i / 2 * 5 + i % 2 * 3);
        }).ToArray();
        // Sorted by depth, so that nearer guests cover those behind them; the random width means
        // that i alone does not give this order.
        foreach (var (x, down, number) in guests.OrderBy(static guest => guest.Down))
        {
            // Everybody has a stall at the side that looks away from the river.
            var (y, size, isRight) = (Source + 34 + down, 0.14f + down * 0.0025f, x > Middle);
            if (number % 3 == 0) Festival.GuestFacing(canvas, x, y, size, number, Festival.Glad, PlaceLight.Stall, isRight);
            else Festival.Guest(canvas, x, y, size, number, light: PlaceLight.Stall, isLitFromRight: isRight);
        }
    }

    static void Bridge(SKCanvas canvas)
    {
        var (red, deep) = (new SKColor(0xb0, 0x3c, 0x3c), new SKColor(0x3c, 0x14, 0x2c));
        Shape(canvas, "M0 706 C300 640 1100 640 1400 706 V720 H0 Z", new(0x7c, 0x30, 0x38), new(0x20, 0x0e, 0x20), 0);

        // The company is drawn before the rail and its posts, which then stand in front of them.
        FromBehind.Draw(canvas, Cast.Tsuzuri, 722, 764, 1.36f, TitleScenery.Lanterns, Reach.Before, Reach.Before, -5);
        // 星歌 sits on 厳's shoulder.
        FromBehind.Draw(canvas, Cast.Seika, 328, 634, 1.5f, TitleScenery.Lanterns, Reach.Up, Reach.Up, isCarried: true);
        FromBehind.Draw(canvas, Cast.Gen, 366, 776, 1.5f, TitleScenery.Lanterns, Reach.Up, Reach.Down);
        TitleScenery.Companion(canvas, Cast.Hinata, 486, 772, 1.74f, -4, looksRight: false, Expression.Laugh);
        TitleScenery.Companion(canvas, Cast.Suzu, 602, 776, 1.8f, 2, looksRight: true, Expression.Smile);
        canvas.Glow(672, 556, 120, Palette.Flame, 0.7f);

        Rail(canvas, 0, 7, red);
        Rail(canvas, 30, 5, deep.Lighter(0.2f));
        // Thirteen posts, from x 20 to 1364, drawn over both rails to hide where they cross.
        for (var x = 20; x < 1400; x += 112)
        {
            var y = RailAt(x);
            Shape(canvas, $"M{x - 7} {y - 12} H{x + 7} V{y + 60} H{x - 7} Z", red, deep, 1);
            Shape(canvas, $"M{x - 9} {y - 12} C{x - 10} {y - 22} {x - 2} {y - 23} {x} {y - 30} C{x + 2} {y - 23} {x + 10} {y - 22} {x + 9} {y - 12} Z", Palette.BrassLight, Palette.BrassDark, 1);
        }

        // The second garland mirrors the first about x 700: rope and lantern places add up to
        // 1400, as 52 and 1348 do.
        Garland(canvas, "M-20 20 C120 110 250 90 380 -10", (52, 66), (150, 92), (256, 68));
        Garland(canvas, "M1420 20 C1280 110 1150 90 1020 -10", (1348, 66), (1250, 92), (1144, 68));
    }

    /// <summary>
    /// The lanterns' places are given by hand and not worked out from the rope, so a new curve
    /// needs new places.
    /// </summary>
    static void Garland(SKCanvas canvas, string rope, params (float X, float Y)[] lanterns)
    {
        Line(canvas, rope, 2.4f, new(0x18, 0x10, 0x28));
        foreach (var (x, y) in lanterns) Wayside.Lantern(canvas, x, y - 12, 1.15f);
    }

    /// <summary>
    /// Two strokes make the rail look round: a dark one at full width, and a light one of 0.4 of
    /// that width, 2 higher.
    /// </summary>
    static void Rail(SKCanvas canvas, float down, float width, SKColor color)
    {
        var line = $"M0 {672 + down} C300 {606 + down} 1100 {606 + down} 1400 {672 + down}";
        Line(canvas, line, width, color.Darker(0.3f));
        Line(canvas, $"M0 {670 + down} C300 {604 + down} 1100 {604 + down} 1400 {670 + down}", width * 0.4f, color.Lighter(0.3f));
    }

    // On the curve of the rail, whose ends and middle are all that matter.
    static float RailAt(float x)
    {
        var way = x / Width;
        // With ends at 672 and both control points at 606, the height of the curve is 672 - 3 * 66
        // * t * (1 - t), which gives 198. The middle is at 622.5. Keep it in step with Rail.
        return 672 - 198 * way * (1 - way);
    }

    /// <summary>White, so that each firework can have a colour of its own.</summary>
    static void Sparks(SKCanvas canvas, SKRect area)
    {
        canvas.Glow(128, 128, 122, SKColors.White, 0.35f);
        for (var ring = 0; ring < 3; ring++)
        {
            // The rings hold 14, 22 and 30 sparks and end at 44, 80 and 116 from the centre, so
            // the outermost heads stay within the 128 that the picture allows.
            var (count, outer) = (14 + ring * 8, 44f + ring * 36);
            for (var i = 0; i < count; i++)
            {
                // Half a step of turn sets the middle ring's sparks off from an even start.
                var (sin, cos) = MathF.SinCos(MathF.Tau * (i + ring * 0.5f) / count);
                var inner = outer - 24 - ring * 4;
                // The gradient below runs between the same two points, so a trail is clear at its
                // inner end and white at its head. As it depends on the direction, each trail
                // needs its own shader.
                using var trail = Brush.Path($"M{128 + cos * inner} {128 + sin * inner} L{128 + cos * outer} {128 + sin * outer}");
                using var paint = new SKPaint
                {
                    IsAntialias = true,
                    Style = SKPaintStyle.Stroke,
                    StrokeWidth = 2.2f,
                    StrokeCap = SKStrokeCap.Round,
                    Shader = SKShader.CreateLinearGradient(
                        new(128 + cos * inner, 128 + sin * inner), new(128 + cos * outer, 128 + sin * outer), [SKColors.White.WithAlpha(0), SKColors.White], SKShaderTileMode.Clamp),
                };
                canvas.DrawPath(trail, paint);
                using var head = Brush.Circle(128 + cos * outer, 128 + sin * outer, 2.8f);
                canvas.Fill(head, SKColors.White);
            }
        }
    }
}
