using SkiaSharp;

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
            Foliage.Firs(canvas, random, count, baseline, size, color, -120, Width + 120);
            // Smoke and light hang between them.
            Scenery.FlatGlow(canvas, 720, baseline - 14, 900, 0.09f, new(0xff, 0xa0, 0x78), 0.26f);
        }

        Floor(canvas);
        Camping.Wagon(canvas, 1090, 512);
        Camping.Tent(canvas, 250, 520, 1.15f);
        Camping.Tent(canvas, 545, 500, 0.72f);
        Camping.Tent(canvas, 880, 494, 0.56f);
        Camping.Fire(canvas, FireX, 590);
        Belongings(canvas);
        Sparks(canvas, random);
        Lights(canvas);
        Foliage.Firs(canvas, random, 7, 780, 2.6f, new(0x0c, 0x10, 0x2c), -130, 110);
        Foliage.Firs(canvas, random, 6, 780, 2.7f, new(0x0c, 0x10, 0x2c), 1300, 1540);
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

    static void Floor(SKCanvas canvas)
    {
        using var floor = Brush.Path($"M-200 {Ground - 8} C200 {Ground - 34} 520 {Ground - 4} 760 {Ground - 12} C1000 {Ground - 20} 1200 {Ground - 30} {Width + 200} {Ground - 8} V{Height} H-200 Z");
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

            Scenery.Line(canvas, $"M{x - 4} {y} q0 {-tall * 0.5f} {-tall * 0.3f} {-tall * 0.8f} M{x} {y} q1 {-tall * 0.6f} {tall * 0.1f} {-tall * 1.2f} M{x + 4} {y} q0 {-tall * 0.5f} {tall * 0.36f} {-tall * 0.9f}", 1 + near, Palette.Mix(new(0x44, 0x40, 0x74), new(0xf0, 0xa0, 0x60), light));
        }
    }

    /// <summary>What a company on the road owns.</summary>
    static void Belongings(SKCanvas canvas)
    {
        SKColor wood = new(0xa4, 0x68, 0x48), dark = new(0x44, 0x28, 0x34);
        foreach (var (x, y, size) in new[] { (420f, 536f, 54f), (468, 540, 42), (438, 492, 38), (980, 540, 46) })
        {
            Scenery.Shape(canvas, $"M{x - size / 2} {y} v{-size * 0.84f} h{size} v{size * 0.84f} Z", wood, dark, 2.6f);
            Scenery.Line(canvas, $"M{x - size / 2} {y - size * 0.28f} h{size} M{x - size / 2} {y - size * 0.56f} h{size} M{x - size * 0.4f} {y - 3} L{x + size * 0.4f} {y - size * 0.8f}", 2.4f, dark);
        }

        // Logs to sit on.
        foreach (var (x, y, half, lean) in new[] { (600f, 604f, 66f, 10f), (914, 606, 70, -10) })
        {
            Scenery.Line(canvas, $"M{x - half} {y - lean + 12} L{x + half} {y + lean + 12}", 30, new(0x14, 0x0c, 0x24, 0x90), 7);
            Scenery.Line(canvas, $"M{x - half} {y - lean} L{x + half} {y + lean}", 33, dark.Darker(0.4f));
            Scenery.Line(canvas, $"M{x - half} {y - lean} L{x + half} {y + lean}", 27, wood.Darker(0.25f));
            Scenery.Line(canvas, $"M{x - half} {y - lean - 7} L{x + half} {y + lean - 7}", 7, new(0xf0, 0xa8, 0x70, 0x90));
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

    /// <summary>A string of lanterns between the trees.</summary>
    static void Lights(SKCanvas canvas)
    {
        using var rope = Brush.Path("M-130 36 C200 126 420 126 700 50 C960 126 1200 126 1530 32");
        canvas.Stroke(rope, 3, new(0x14, 0x10, 0x24));
        using var measure = new SKPathMeasure(rope);
        for (var i = 1; i < 14; i++)
        {
            var point = measure.GetPosition(measure.Length * i / 14);
            Wayside.Lantern(canvas, point.X, point.Y, 0.86f + i * 37 % 5 * 0.08f);
        }
    }
}
