/*
 * Supplies the harbour night as four layers, listed from the far sky to the near pier, and a
 * separate picture of the lighthouse's beam. The layers share one coordinate system: Horizon joins
 * sky and sea, MoonAt puts the moon above its own glitter, and s_lamp places the tower. Waves,
 * clouds, isles and planks are scattered from fixed seeds, so a repaint gives the same picture.
 * The tower in the town layer comes from Harbour, while the Lighthouse methods here draw another
 * one for callers who want it at a place of their own; Ship, Cat, Gull and WaterLantern are open
 * to them too.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The title's second living picture: the town of the lighthouse, a ship that comes home, the company on the pier.</summary>
static class TitleHarbour
{
    const float Width = TitleScenery.Width;
    const float Height = TitleScenery.Height;
    const float Horizon = 428;

    /// <summary>
    /// Used for the moon in Sky and for its light in Sea; with two numbers the glitter could drift
    /// away from under the moon.
    /// </summary>
    const float MoonAt = 330;

    /// <summary>
    /// Town measures the tower's place from this point, and Lighthouse uses it as the fixed point
    /// for moving and scaling.
    /// </summary>
    static readonly SKPoint s_lamp = new(1012, 268);
    static readonly SKColor s_edge = new(0x0a, 0x0a, 0x20);

    /// <summary>The town as it is in the story.</summary>
    static readonly Harbour s_town = new(isTowerLit: true, areHousesLit: true);

    public static IEnumerable<Picture> All =>
    [
        TitleScenery.Layer("HarbourSky", Sky), TitleScenery.Layer("HarbourSea", Sea), TitleScenery.Layer("HarbourTown", Town), TitleScenery.Layer("HarbourPier", Pier),
        new("LighthouseBeam", 700, 150, 0, Beam) { Scale = 1 },
    ];

    static void Sky(SKCanvas canvas)
    {
        using var all = Brush.Box(new(0, 0, Width, Height), 0);
        // Ends 30 below the horizon, so the last, warm colour is not quite reached where the sea
        // begins.
        canvas.Fill(all, SKShader.CreateLinearGradient(
            default, new(0, Horizon + 30),
            [new(0x05, 0x0c, 0x24), new(0x0c, 0x1e, 0x48), new(0x1c, 0x3c, 0x70), new(0x4c, 0x6c, 0x98), new(0xc8, 0xa4, 0x9c)],
            [0, 0.32f, 0.6f, 0.84f, 1], SKShaderTileMode.Clamp));
        TitleScenery.Veil(canvas, new(0.003f, 0.012f), 9, new(0x78, 0xc0, 0xe8), 0.42f);
        TitleScenery.Stars(canvas, 23);
        Moon(canvas, MoonAt, 236, 62);
        // Clouds lie before the moon's light, bright along their upper edges.
        var random = new Random(6);
        // Four draws make a cloud, in the order x, y, half width, height. The clouds lie between y
        // 322 and 406, at most 190 to either side and 14 high.
        for (var i = 0; i < 22; i++)
        {
            var (x, y, half, high) = (random.NextSingle() * Width, 322 + random.NextSingle() * 84, 60 + random.NextSingle() * 130, 5 + random.NextSingle() * 9);
            using var cloud = Brush.Path(
                $"M{x - half} {y} C{x - half * 0.5f} {y - high * 0.6f} {x - half * 0.3f} {y - high * 1.6f} {x} {y - high} C{x + half * 0.3f} {y - high * 1.8f} {x + half * 0.6f} {y - high * 0.4f} {x + half} {y} Q{x} {y + high * 0.8f} {x - half} {y} Z");
            // The gradient is measured on the cloud's own bounds, so each one is brightest at its
            // top, whatever its height; the blur takes away the cut edge.
            using var paint = new SKPaint
            {
                IsAntialias = true,
                Shader = Brush.Down(cloud.Bounds, new(0xe8, 0xc8, 0xc0, 0x90), new(0x5c, 0x70, 0x9c, 0x50)),
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.6f),
            };
            canvas.DrawPath(cloud, paint);
        }
    }

    static void Sea(SKCanvas canvas)
    {
        // The isles reach 2 below the horizon and come before the sea, which covers their feet and
        // leaves a straight waterline.
        Isle(canvas, 470, 190, 34, 3);
        Isle(canvas, 640, 110, 20, 5);
        using var sea = Brush.Box(new(0, Horizon, Width, Height), 0);
        canvas.Fill(sea, Brush.Down(new(0, Horizon, 0, Height), new(0x9c, 0x98, 0xa8), new(0x38, 0x58, 0x88), new(0x14, 0x2c, 0x5c), new(0x08, 0x12, 0x30)));
        canvas.Save();
        // Keeps the upper half of the moon's glow out of the sky, since its centre lies right on
        // the horizon.
        canvas.ClipRect(new(0, Horizon, Width, Height));
        canvas.Save();
        // The inner save holds the squeeze alone: the round glow of 290 becomes about 122 to
        // either side. After it the waves are drawn unsqueezed, but still within the clip.
        canvas.Translate(MoonAt, Horizon);
        canvas.Scale(0.42f, 1);
        canvas.Glow(0, 0, 290, new(0xff, 0xe8, 0xc0), 0.75f);
        canvas.Restore();
        // Waves are longer and further apart the nearer they are; under the moon they glitter.
        var random = new Random(12);
        for (var i = 0; i < 1500; i++)
        {
            // The power crowds the waves towards the horizon: a draw of 0.5 becomes 0.31 and lands
            // at y 518, where an even spread would give 573.
            var near = MathF.Pow(random.NextSingle(), 1.7f);
            var (x, y) = (random.NextSingle() * Width, Horizon + 2 + near * 286);
            var half = 2 + near * 30 * (0.4f + random.NextSingle());
            // Is 1 straight under the moon and falls to 0 at a distance of 46 by the horizon and
            // 176 in front, so the glittering path widens towards the viewer.
            var moon = MathF.Max(0, 1 - MathF.Abs(x - MoonAt) / (46 + near * 130));
            var color = Palette.Mix(new(0x7c, 0xa4, 0xd8), new(0xff, 0xf0, 0xcc), moon);
            // The alpha is at most 59 + 150 = 209, which fits into the byte.
            Line(canvas, $"M{x - half} {y} Q{x} {y - 1 - near * 3} {x + half} {y}", 0.7f + near * 1.5f, color.WithAlpha((byte)(random.Next(14, 60) + moon * 150)));
        }

        canvas.Restore();
        // Mist lies on both sides of the horizon, so it must wait until the clip is lifted.
        TitleScenery.Mist(canvas, Horizon, 26, new(0xe0, 0xc4, 0xb8), 0.34f);
    }

    static void Isle(SKCanvas canvas, float x, float half, float height, int seed)
    {
        var random = new Random(seed);
        Shape(canvas, $"M{x - half} {Horizon + 2} C{x - half * 0.6f} {Horizon - height * 0.4f} {x - half * 0.4f} {Horizon - height} {x} {Horizon - height * 0.9f} C{x + half * 0.3f} {Horizon - height * 1.1f} {x + half * 0.6f} {Horizon - height * 0.3f} {x + half} {Horizon + 2} Z",
            new(0x4c, 0x60, 0x90), new(0x64, 0x70, 0x98), 0);
        // Lights keep to the middle half of the isle and to the lowest third of its height, where
        // the outline is sure to have land behind them.
        for (var i = 0; i < 6; i++) canvas.Glow(x + (random.NextSingle() - 0.5f) * half, Horizon - 3 - random.NextSingle() * height * 0.3f, 5, Palette.FlameHeart, 0.9f);
    }

    static void Town(SKCanvas canvas)
    {
        canvas.At(760, 400, 2, static shore =>
        {
            s_town.Shore(shore, 1);
            foreach (var (x, y, size) in new[] { (176f, 58f, 0.5f), (226, 74, 0.7f), (300, 104, 1.1f) }) s_town.Boat(shore, x, y, size);
        });
        // Placed by its distance from s_lamp, so the tower moves with that point.
        canvas.At(s_lamp.X - 73, s_lamp.Y + 152, 1.1f, s_town.Tower);
        canvas.At(836, 524, 0.8f, static ship => Ship(ship, 0, 0));
    }

    /// <param name="x">Where its lamp is.</param>
    public static void Lighthouse(SKCanvas canvas, float x, float y, float size, bool isLit = true)
    {
        // Read the transforms from the last to the first: the lamp is brought to the origin,
        // scaled there, and then carried to (x, y). So the lamp lands on the given place at any
        // size; at 0.5 the foot is 89 below it instead of 178.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        canvas.Translate(-s_lamp.X, -s_lamp.Y);
        Lighthouse(canvas, isLit);
        canvas.Restore();
    }

    /// <summary>
    /// Draws at s_lamp in the picture's own coordinates. The foot is fixed at y 446, so a change of
    /// the lamp's height would stretch or shorten the tower.
    /// </summary>
    static void Lighthouse(SKCanvas canvas, bool isLit = true)
    {
        var (x, y) = (s_lamp.X, s_lamp.Y);
        // This wide glow goes behind the tower; the small one at the end lies over the glass and
        // makes it dazzle.
        if (isLit) canvas.Glow(x, y, 260, Palette.Flame, 0.7f);
        Shape(canvas, $"M{x - 22} {y + 22} H{x + 22} L{x + 36} 446 H{x - 36} Z", new(0xf4, 0xec, 0xe4), new(0x88, 0x84, 0xa8), 2);
        // The same outline as the shape just drawn, here as a clip; both must change together.
        using (var tower = Brush.Path($"M{x - 22} {y + 22} H{x + 22} L{x + 36} 446 H{x - 36} Z"))
        {
            canvas.Save();
            canvas.ClipPath(tower, antialias: true);
            // The bands are 24 high, 52 apart and wider than the tower, so the clip gives them its
            // slanting sides. They bow downwards by the curve in the middle, which makes the wall
            // look round.
            for (var band = 0; band < 3; band++)
                Shape(canvas, $"M{x - 50} {y + 46 + band * 52} Q{x} {y + 56 + band * 52} {x + 50} {y + 46 + band * 52} V{y + 70 + band * 52} Q{x} {y + 80 + band * 52} {x - 50} {y + 70 + band * 52} Z", new(0xc8, 0x50, 0x44), new(0x98, 0x38, 0x40), 0);
            // Comes after the bands, so that wall and bands are shaded alike: dark on the left,
            // clear in the middle, a little dark on the right.
            using var shade = new SKPaint { Shader = Brush.Across(new(x - 36, 0, x + 36, 1), new(0x10, 0x14, 0x38, 0x90), new(0x10, 0x14, 0x38, 0), new(0x10, 0x14, 0x38, 0x30)) };
            canvas.DrawRect(x - 50, y, 100, 200, shade);
            canvas.Restore();
        }

        Shape(canvas, $"M{x - 32} {y + 16} H{x + 32} L{x + 28} {y + 26} H{x - 28} Z", new(0x54, 0x48, 0x64), new(0x24, 0x20, 0x3c), 1.4f);
        Shape(canvas, $"M{x - 17} {y - 16} H{x + 17} V{y + 16} H{x - 17} Z", isLit ? SKColors.White : new(0x2c, 0x34, 0x5c), isLit ? Palette.Flame : new(0x18, 0x1c, 0x3c), 1.4f);
        Line(canvas, $"M{x - 6} {y - 16} V{y + 16} M{x + 6} {y - 16} V{y + 16} M{x - 31} {y + 16} V{y + 5} H{x + 31} V{y + 16}", 1.6f, new(0x2c, 0x24, 0x40));
        Shape(canvas, $"M{x - 24} {y - 14} Q{x} {y - 50} {x + 24} {y - 14} Z", new(0xb8, 0x48, 0x44), new(0x64, 0x28, 0x3c), 1.6f);
        Line(canvas, $"M{x} {y - 34} V{y - 48}", 2, new(0x64, 0x28, 0x3c));
        if (isLit) canvas.Glow(x, y, 66, Palette.FlameHeart, 1);
    }

    // With lanterns in its rigging.
    public static void Ship(SKCanvas canvas, float x, float y)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // The light on the water is a round glow pressed to a fifth of its height, 150 wide to
        // either side but only 30 high. It is drawn first, so that the hull stands before it.
        canvas.Save();
        canvas.Translate(0, 10);
        canvas.Scale(1, 0.2f);
        canvas.Glow(0, 0, 150, Palette.Flame, 0.7f);
        canvas.Restore();
        // Masts, sails and hull follow in this order, as the hull has to hide the lower ends of
        // the masts.
        Line(canvas, "M-34 -14 L-30 -132 M34 -12 L36 -112", 4, new(0x28, 0x1e, 0x34));
        Shape(canvas, "M-28 -124 C2 -108 6 -66 -22 -34 L-62 -30 C-50 -64 -48 -98 -28 -124 Z", new(0xf0, 0xdc, 0xc4), new(0x88, 0x74, 0x8c), 1.6f);
        Shape(canvas, "M38 -106 C62 -92 64 -58 42 -32 L10 -30 C20 -58 22 -84 38 -106 Z", new(0xe4, 0xcc, 0xb8), new(0x78, 0x68, 0x88), 1.6f);
        Line(canvas, "M-45 -82 C-34 -76 -20 -74 -6 -78 M-54 -54 C-40 -50 -26 -50 -10 -56 M24 -72 C36 -66 46 -66 58 -70", 1, new(0x70, 0x60, 0x80, 0x90));
        Shape(canvas, "M-84 -22 C-50 -14 40 -14 86 -28 C78 0 58 12 40 14 H-46 C-66 10 -78 -4 -84 -22 Z", new(0x7c, 0x50, 0x44), new(0x2c, 0x1c, 0x30), 2);
        Line(canvas, "M-80 -14 C-50 -6 40 -6 82 -20", 2, new(0xe0, 0xa0, 0x60));
        for (var i = 0; i < 5; i++)
        {
            using var port = Brush.Circle(-44 + i * 22, 1 - i % 2, 3);
            canvas.Fill(port, Palette.FlameHeart);
        }

        // Two of the lamps hang 4 above the mast tops, at -136 over -132 and at -116 over -112;
        // move them with the masts.
        foreach (var (lampX, lampY) in new[] { (-78f, -34f), (-31f, -136f), (36f, -116f), (84f, -40f), (2f, -34f) })
        {
            canvas.Glow(lampX, lampY, 28, Palette.Flame, 0.9f);
            using var light = Brush.Circle(lampX, lampY, 3.6f);
            canvas.Fill(light, Palette.FlameHeart);
        }

        canvas.Restore();
    }

    static void Pier(SKCanvas canvas)
    {
        var random = new Random(4);
        Shape(canvas, "M0 700 H768 L760 720 H0 Z", new(0x2c, 0x20, 0x38), s_edge, 0);
        // The loop has no step of its own, as planks differ in width: x grows at the end by the
        // width just drawn, which is 24 to 37. It starts left of the picture, so that the slant
        // leaves no gap there.
        for (var x = -20f; x < 784;)
        {
            var (width, wood) = (24 + random.Next(14), new SKColor(0x8c, 0x64, 0x60).Darker(random.NextSingle() * 0.25f));
            // The top edge is 1 shorter than the step to the next plank, which leaves a thin
            // joint; the lower edge is shifted 14 to the left for the slant.
            Shape(canvas, $"M{x} 644 h{width - 1} l-14 60 h{-width} Z", wood, wood.Darker(0.4f), 1.6f);
            x += width;
        }

        // The light on the planks and the dusk further down are both centred on 644, close to the
        // fire at 635. Whoever moves the fire must move these two.
        FlatGlow(canvas, 644, 680, 300, 0.2f, Palette.Flame, 0.7f);
        // The tops of the posts are at y 626, where the cat and the first gull are placed, and the
        // rope between them hangs from the same two x.
        foreach (var x in new[] { 744, 794 })
        {
            Shape(canvas, $"M{x - 9} 672 V634 H{x + 9} V672 Z M{x - 13} 637 V626 H{x + 13} V637 Z", new(0x98, 0x6c, 0x60), new(0x3c, 0x28, 0x40), 1.6f);
            Line(canvas, $"M{x - 9} 648 C{x - 4} 652 {x + 4} 652 {x + 9} 648 M{x - 9} 654 C{x - 4} 658 {x + 4} 658 {x + 9} 654", 2.6f, new(0xd0, 0xb0, 0x88));
        }

        Line(canvas, "M744 650 C760 672 778 672 794 650", 3, new(0xa0, 0x84, 0x70));
        Cat(canvas, 794, 626);
        s_town.Gull(canvas, 744, 626, -1.4f);

        // 拳 still calls the ship, which is here already.
        FromBehind.Draw(canvas, Cast.Ken, 700, 678, 1.2f, TitleScenery.Lanterns, Reach.Mouth, Reach.Mouth);
        FromBehind.Draw(canvas, Cast.Akari, 588, 698, 1.46f, TitleScenery.Lanterns, Reach.Hip, Reach.Up);
        canvas.At(635, 511, 1, TitleScenery.Fire);
        TitleScenery.Companion(canvas, Cast.Momoka, 488, 778, 1.8f, -4, looksRight: false, Expression.Laugh);
        TitleScenery.Companion(canvas, Cast.Sota, 346, 764, 1.86f, 0, looksRight: true, Expression.Smile);
        // Comes after the company and before the gulls in the air, which therefore keep their own
        // brightness.
        TitleScenery.Dusk(canvas, 644);
        Gull(canvas, 640, 330, 1);
        Gull(canvas, 700, 352, 0.7f);
        Gull(canvas, 468, 300, 0.6f);
    }

    // It waits for the fish.
    public static void Cat(SKCanvas canvas, float x, float y)
    {
        // The origin is where the cat sits. Its tail reaches 17 below that and so hangs down over
        // the post.
        canvas.Save();
        canvas.Translate(x, y);
        Shape(canvas, "M-8 0 C-12 -12 -6 -20 -3 -22 L-5 -31 L0 -27 L5 -27 L9 -32 L9 -22 C10 -18 8 -15 6 -13 C11 -8 10 -2 8 0 Z", new(0x20, 0x1a, 0x34), new(0x0a, 0x0b, 0x1e), 0);
        Line(canvas, "M-7 -2 C-20 0 -20 12 -14 17", 3, new(0x10, 0x0e, 0x24));
        canvas.Restore();
    }

    /// <summary>
    /// Two curves meet at (x, y), the body, and the wings span 36 times the size. The stroke scales
    /// too, so that small gulls look far away and not clumsy.
    /// </summary>
    public static void Gull(SKCanvas canvas, float x, float y, float size) =>
        Line(canvas, $"M{x - 18 * size} {y + 5 * size} Q{x - 9 * size} {y - 7 * size} {x} {y} Q{x + 9 * size} {y - 7 * size} {x + 18 * size} {y + 5 * size}", 2.2f * size, new(0xe8, 0xe4, 0xf4, 0xb0));

    /// <summary>A paper lantern on a little raft, and its light in the water.</summary>
    public static void WaterLantern(SKCanvas canvas, SKRect area)
    {
        // The glow lies behind the raft and the paper, which are drawn after it. The drawing has
        // fixed coordinates about the middle line x 32.
        canvas.Glow(32, 38, 31, Palette.Flame, 0.8f);
        for (var i = 0; i < 7; i++)
        {
            // The streaks grow shorter downwards, but odd ones are 3 longer to either side: 15,
            // 16.3, 11.6, 12.9 and so on. This ragged edge looks like moving water, and the alpha
            // falls from 190 to 40.
            var half = 15 - i * 1.7f + i % 2 * 3;
            Line(canvas, $"M{32 - half} {64 + i * 6} H{32 + half}", 2.6f, Palette.Mix(Palette.FlameHeart, Palette.FlameEdge, i / 7f).WithAlpha((byte)(190 - i * 25)), 1);
        }

        Shape(canvas, "M12 54 H52 L47 61 H17 Z", new(0x8c, 0x58, 0x3c), new(0x3c, 0x24, 0x2c), 1);
        using var paper = Brush.Path("M19 54 L17 22 L32 17 L47 22 L45 54 Z");
        canvas.Fill(paper, Brush.Down(paper.Bounds, Palette.Flame, Palette.FlameHeart, Palette.FlameHeart));
        canvas.Stroke(paper, 1.2f, Palette.BrassDark.WithAlpha(170));
        Line(canvas, "M32 17 V54", 1, Palette.FlameEdge.WithAlpha(110));
    }

    /// <summary>Points to the right; its lamp is in the middle of the left edge.</summary>
    static void Beam(SKCanvas canvas, SKRect area)
    {
        // The narrow end runs from 68 to 82 and the wide one from 6 to 144, both about y 75, half
        // of the picture's height. The 6 left above and below give the blur some room.
        using var cone = Brush.Polygon(new(0, 68), new(700, 6), new(700, 144), new(0, 82));
        // The light is fully clear at x 690, before the cone ends at 700, so no edge shows at the
        // far end.
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = Brush.Across(new(0, 0, 690, 1), Palette.FlameHeart.WithAlpha(190), Palette.FlameHeart.WithAlpha(60), SKColors.Transparent),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7),
        };
        canvas.DrawPath(cone, paint);
    }
}
