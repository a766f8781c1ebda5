using SkiaSharp;
using static System.FormattableString;

namespace Tomoshibi.Content.Art;

/// <summary>The company's camp at the edge of the forest: what the player comes home to.</summary>
static class CampScenery
{
    const float Width = 1400;
    const float Height = 720;
    const float Ground = 520;
    const float FireX = 760;

    public static void Paint(SKCanvas canvas)
    {
        var random = new Random(5);
        Heaven(canvas, random);
        foreach (var (count, baseline, size, color) in new[] { (54, 486f, 0.56f, new SKColor(0x58, 0x4c, 0x94)), (46, 500, 0.78f, new(0x3c, 0x3c, 0x80)), (34, 530, 1.08f, new(0x22, 0x28, 0x5c)) })
        {
            Trees(canvas, random, count, baseline, size, color, -120, Width + 120);
            // Smoke and light hang between them.
            Scenery.FlatGlow(canvas, 720, baseline - 14, 900, 0.09f, new(0xff, 0xa0, 0x78), 0.26f);
        }

        Floor(canvas);
        Wagon(canvas, 1090, 512);
        Tent(canvas, 250, 520, 1.15f);
        Tent(canvas, 545, 500, 0.72f);
        Tent(canvas, 880, 494, 0.56f);
        Fire(canvas, FireX, 590);
        Belongings(canvas);
        Sparks(canvas, random);
        Lights(canvas);
        Trees(canvas, random, 7, 780, 2.6f, new(0x0c, 0x10, 0x2c), -130, 110);
        Trees(canvas, random, 6, 780, 2.7f, new(0x0c, 0x10, 0x2c), 1300, 1540);
    }

    static void Heaven(SKCanvas canvas, Random random)
    {
        using var sky = Brush.Box(new(-200, -300, Width + 200, Height), 0);
        canvas.Fill(sky, Brush.Down(new(0, -300, 0, 500), new(0x06, 0x0a, 0x24), new(0x12, 0x1a, 0x4c), new(0x3c, 0x38, 0x84), new(0x94, 0x5c, 0x90), new(0xe0, 0x90, 0x88)));
        canvas.Save();
        canvas.RotateDegrees(-20, 700, 120);
        Scenery.FlatGlow(canvas, 700, 120, 1000, 0.18f, new(0x7c, 0x84, 0xe0), 0.34f);
        canvas.Restore();
        for (var i = 0; i < 360; i++)
        {
            using var star = Brush.Circle(random.NextSingle() * (Width + 300) - 150, random.NextSingle() * 590 - 260, 0.4f + random.NextSingle() * 0.9f);
            canvas.Fill(star, new SKColor(0xe0, 0xe8, 0xff, (byte)(70 + random.Next(160))));
        }
    }

    public static void Trees(SKCanvas canvas, Random random, int count, float baseline, float size, SKColor color, float from = 0, float to = Width)
    {
        for (var i = 0; i < count; i++)
        {
            var x = from + (to - from) * (i + random.NextSingle()) / count;
            var height = (150 + random.Next(130)) * size;
            using var path = new SKPathBuilder();
            path.MoveTo(x, baseline - height);
            const int Tiers = 6;
            for (var tier = 1; tier <= Tiers; tier++)
            {
                var (y, half) = (baseline - height + height * tier / Tiers, (9 + tier * 8) * size);
                path.LineTo(x + half, y + 5 * size);
                path.LineTo(x + half * 0.55f, y - 2 * size);
            }

            for (var tier = Tiers; tier >= 1; tier--)
            {
                var (y, half) = (baseline - height + height * tier / Tiers, (9 + tier * 8) * size);
                path.LineTo(x - half * 0.55f, y - 2 * size);
                path.LineTo(x - half, y + 5 * size);
            }

            path.Close();
            using var tree = path.Detach();
            canvas.Fill(tree, Brush.Down(tree.Bounds, color.Lighter(0.09f), color));
        }
    }

    static void Floor(SKCanvas canvas)
    {
        using var floor = SKPath.ParseSvgPathData($"M-200 {Ground - 8} C200 {Ground - 34} 520 {Ground - 4} 760 {Ground - 12} C1000 {Ground - 20} 1200 {Ground - 30} {Width + 200} {Ground - 8} V{Height} H-200 Z");
        canvas.Fill(floor, Brush.Down(floor.Bounds, new(0x4c, 0x40, 0x70), new(0x28, 0x24, 0x4c), new(0x10, 0x10, 0x28)));
        canvas.Save();
        canvas.ClipPath(floor, antialias: true);
        Scenery.FlatGlow(canvas, FireX, 606, 560, 0.3f, new(0xff, 0x92, 0x3c), 0.72f);
        Scenery.FlatGlow(canvas, FireX, 606, 240, 0.3f, Palette.Flame, 0.6f);
        canvas.Restore();
        var random = new Random(3);
        for (var i = 0; i < 420; i++)
        {
            var near = random.NextSingle();
            var (x, y, tall) = (random.NextSingle() * (Width + 300) - 150, 524 + near * 190, 6 + near * 15);
            var light = Math.Clamp(1.05f - new Vector2((x - FireX) / 520, (y - 606) / 160).Length(), 0, 1);
            // Nobody lets grass grow round a fire.
            if (light > 0.8f) continue;

            Scenery.Line(canvas, Invariant($"M{x - 4} {y} q0 {-tall * 0.5f} {-tall * 0.3f} {-tall * 0.8f} M{x} {y} q1 {-tall * 0.6f} {tall * 0.1f} {-tall * 1.2f} M{x + 4} {y} q0 {-tall * 0.5f} {tall * 0.36f} {-tall * 0.9f}"), 1 + near, Palette.Mix(new(0x44, 0x40, 0x74), new(0xf0, 0xa0, 0x60), light));
        }
    }

    /// <summary>What a company on the road owns.</summary>
    static void Belongings(SKCanvas canvas)
    {
        SKColor wood = new(0xa4, 0x68, 0x48), dark = new(0x44, 0x28, 0x34);
        foreach (var (x, y, size) in new[] { (420f, 536f, 54f), (468, 540, 42), (438, 492, 38), (980, 540, 46) })
        {
            Scenery.Shape(canvas, Invariant($"M{x - size / 2} {y} v{-size * 0.84f} h{size} v{size * 0.84f} Z"), wood, dark, 2.6f);
            Scenery.Line(canvas, Invariant($"M{x - size / 2} {y - size * 0.28f} h{size} M{x - size / 2} {y - size * 0.56f} h{size} M{x - size * 0.4f} {y - 3} L{x + size * 0.4f} {y - size * 0.8f}"), 2.4f, dark);
        }

        // Logs to sit on.
        foreach (var (x, y, half, lean) in new[] { (600f, 604f, 66f, 10f), (914, 606, 70, -10) })
        {
            Scenery.Line(canvas, Invariant($"M{x - half} {y - lean + 12} L{x + half} {y + lean + 12}"), 30, new(0x14, 0x0c, 0x24, 0x90), 7);
            Scenery.Line(canvas, Invariant($"M{x - half} {y - lean} L{x + half} {y + lean}"), 33, dark.Darker(0.4f));
            Scenery.Line(canvas, Invariant($"M{x - half} {y - lean} L{x + half} {y + lean}"), 27, wood.Darker(0.25f));
            Scenery.Line(canvas, Invariant($"M{x - half} {y - lean - 7} L{x + half} {y + lean - 7}"), 7, new(0xf0, 0xa8, 0x70, 0x90));
        }

        TitleHarbour.Cat(canvas, 968, 594);
        Scenery.Line(canvas, "M694 620 L754 420 M826 620 L766 420 M760 430 V472", 6, dark.Darker(0.3f));
        Scenery.Shape(canvas, "M738 474 H782 C790 498 780 512 770 514 H750 C740 512 730 498 738 474 Z", new(0x64, 0x58, 0x78), new(0x2c, 0x20, 0x34), 3);
        Scenery.Line(canvas, "M740 476 C746 456 774 456 780 476", 3, new(0x1c, 0x18, 0x30));
    }

    static void Sparks(SKCanvas canvas, Random random)
    {
        for (var i = 0; i < 70; i++)
        {
            var rise = random.NextSingle();
            var (x, y) = (FireX + (random.NextSingle() - 0.5f) * (30 + rise * 320), 500 - rise * 420);
            canvas.Glow(x, y, 12 - rise * 6, new(0xff, 0x92, 0x3c), 0.8f);
            using var spark = Brush.Circle(x, y, 2.4f - rise * 1.3f);
            canvas.Fill(spark, Palette.FlameHeart);
        }
    }

    public static void Tent(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        canvas.Glow(0, -60, 240, Palette.Flame, 0.3f);
        using var cloth = SKPath.ParseSvgPathData("M0 -178 C18 -120 70 -50 150 0 C100 14 -100 14 -150 0 C-70 -50 -18 -120 0 -178 Z");
        canvas.Fill(cloth, SKShader.CreateRadialGradient(
            new(0, -30), 170, [new(0xff, 0xd6, 0x8c), new(0xe0, 0x8a, 0x48), new(0x8a, 0x4c, 0x50), new(0x4c, 0x34, 0x58)], [0, 0.35f, 0.72f, 1], SKShaderTileMode.Clamp));
        foreach (var seam in new[] { "M0 -178 C-14 -110 -58 -40 -86 8", "M0 -178 C14 -110 58 -40 86 8" })
        {
            using var line = SKPath.ParseSvgPathData(seam);
            canvas.Stroke(line, 2, new(0x6a, 0x38, 0x40, 0xa0));
        }

        using var door = SKPath.ParseSvgPathData("M0 -112 C8 -70 24 -20 38 9 C20 11 -20 11 -38 9 C-24 -20 -8 -70 0 -112 Z");
        canvas.Fill(door, Brush.Down(door.Bounds, Palette.Flame, Palette.FlameHeart));
        canvas.Stroke(cloth, 3, new(0x30, 0x20, 0x3c));
        canvas.Stroke(door, 2.5f, new(0x6a, 0x38, 0x30));
        using var flag = SKPath.ParseSvgPathData("M0 -178 V-216 M0 -214 C14 -220 22 -206 38 -212 C34 -204 34 -200 38 -194 C22 -190 14 -202 0 -196 Z");
        canvas.Stroke(flag, 3, new(0x30, 0x20, 0x3c));
        canvas.Fill(flag, new SKColor(0xd8, 0x4c, 0x40));
        canvas.Restore();
    }

    public static void Wagon(SKCanvas canvas, float x, float y)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Glow(-40, -70, 210, Palette.Flame, 0.35f);
        using var cover = SKPath.ParseSvgPathData("M-126 -58 C-132 -176 -92 -188 0 -188 C92 -188 132 -176 126 -58 Z");
        canvas.Fill(cover, Brush.Across(cover.Bounds, new(0xf2, 0xd8, 0xa4), new(0xb8, 0x94, 0x8c), new(0x5c, 0x54, 0x7c)));
        foreach (var rib in new[] { -66f, 0, 66 })
        {
            using var line = SKPath.ParseSvgPathData($"M{rib} -58 C{rib * 1.05f} -140 {rib * 0.95f} -180 {rib * 0.9f} -187");
            canvas.Stroke(line, 2.5f, new(0x6a, 0x50, 0x50, 0x90));
        }

        canvas.Stroke(cover, 3, new(0x30, 0x20, 0x3c));
        using var body = Brush.Box(new(-140, -62, 140, -18), 6);
        canvas.Fill(body, Brush.Down(body.Bounds, new(0x9c, 0x62, 0x3c), new(0x52, 0x30, 0x2c)));
        canvas.Stroke(body, 3, new(0x30, 0x1c, 0x28));
        Wheel(canvas, -84, -4, 36);
        Wheel(canvas, 84, -4, 36);
        Lantern(canvas, -150, -120, 1.2f);
        canvas.Restore();
    }

    static void Wheel(SKCanvas canvas, float x, float y, float radius)
    {
        using var rim = Brush.Circle(x, y, radius);
        canvas.Stroke(rim, 9, new(0x30, 0x1c, 0x28));
        canvas.Stroke(rim, 5, new(0x8a, 0x56, 0x38));
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 4 + 0.2f);
            using var spoke = SKPath.ParseSvgPathData(Invariant($"M{x - cos * radius} {y - sin * radius} L{x + cos * radius} {y + sin * radius}"));
            canvas.Stroke(spoke, 4.5f, new(0x7a, 0x4a, 0x34));
        }

        using var hub = Brush.Circle(x, y, 8);
        canvas.Fill(hub, Palette.Brass);
    }

    public static void Fire(SKCanvas canvas, float x, float y)
    {
        canvas.Glow(x, y - 20, 260, new(0xff, 0x8a, 0x30), 0.5f);
        foreach (var log in new[] { "M-46 8 L40 -8", "M-40 -8 L46 8", "M-30 14 L34 12" })
        {
            canvas.Save();
            canvas.Translate(x, y);
            using var line = SKPath.ParseSvgPathData(log);
            canvas.Stroke(line, 13, new(0x2a, 0x18, 0x1c));
            canvas.Stroke(line, 8, new(0x6a, 0x3a, 0x28));
            canvas.Restore();
        }

        Flame(canvas, x, y + 2, 1, [Palette.FlameEdge, Palette.Flame]);
        Flame(canvas, x - 3, y + 2, 0.66f, [Palette.Flame, Palette.FlameHeart]);
        Flame(canvas, x + 2, y + 2, 0.36f, [Palette.FlameHeart, SKColors.White]);
    }

    public static void Flame(SKCanvas canvas, float x, float y, float size, SKColor[] colors)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        using var shape = SKPath.ParseSvgPathData("M0 -92 C10 -66 34 -50 32 -20 C31 2 16 8 0 8 C-16 8 -31 2 -32 -20 C-33 -36 -22 -46 -18 -60 C-12 -50 -10 -46 -8 -40 C-10 -60 -6 -78 0 -92 Z");
        canvas.Fill(shape, Brush.Down(shape.Bounds, colors));
        canvas.Restore();
    }

    /// <summary>A string of lanterns between the trees.</summary>
    static void Lights(SKCanvas canvas)
    {
        using var rope = SKPath.ParseSvgPathData("M-130 36 C200 126 420 126 700 50 C960 126 1200 126 1530 32");
        canvas.Stroke(rope, 3, new(0x14, 0x10, 0x24));
        using var measure = new SKPathMeasure(rope);
        for (var i = 1; i < 14; i++)
        {
            var point = measure.GetPosition(measure.Length * i / 14);
            Lantern(canvas, point.X, point.Y, 0.86f + i * 37 % 5 * 0.08f);
        }
    }

    public static void Lantern(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        canvas.Glow(0, 28, 92, Palette.Flame, 0.5f);
        using var paper = SKPath.ParseSvgPathData("M-11 8 H11 C22 18 22 38 11 48 H-11 C-22 38 -22 18 -11 8 Z");
        canvas.Fill(paper, SKShader.CreateRadialGradient(new(0, 30), 26, [Palette.FlameHeart, Palette.Flame, Palette.FlameEdge], [0, 0.6f, 1], SKShaderTileMode.Clamp));
        using var ribs = SKPath.ParseSvgPathData("M-17 18 H17 M-19.5 28 H19.5 M-17 38 H17");
        canvas.Stroke(ribs, 1, Palette.FlameEdge.WithAlpha(150));
        using var caps = SKPath.ParseSvgPathData("M-10 3 H10 V9 H-10 Z M-10 47 H10 V52 H-10 Z M-1 0 H1 V4 H-1 Z M-1 52 H1 V66 H-1 Z");
        canvas.Fill(caps, new SKColor(0x2a, 0x1a, 0x24));
        canvas.Restore();
    }
}
