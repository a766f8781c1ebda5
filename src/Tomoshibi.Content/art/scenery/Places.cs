using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Places of the world that stand behind people and on the opening's pages.</summary>
static class Places
{
    public static void Rooftops(SKCanvas canvas)
    {
        Sky(canvas, new(0x0a, 0x0e, 0x2c), new(0x24, 0x24, 0x5c), new(0x6c, 0x4c, 0x84));
        Stars(canvas, 17, 60);
        TitleScenery.Moon(canvas, 110, -170, 44);
        var random = new Random(13);
        for (var row = 0; row < 4; row++)
            for (var x = -620f; x < 620; x += 62 + row * 16)
                TitleScenery.House(canvas, random, x + random.Next(20), 30 + row * 62, 2.2f + row * 0.9f);
    }

    public static void Library(SKCanvas canvas)
    {
        Sky(canvas, new(0x24, 0x1c, 0x2c), new(0x4c, 0x34, 0x3c), new(0x24, 0x18, 0x24));
        canvas.Glow(0, -30, 330, Palette.Flame, 0.5f);
        SKColor[] covers = [new(0xa8, 0x4c, 0x44), new(0x44, 0x64, 0x94), new(0x58, 0x84, 0x5c), new(0xc0, 0x94, 0x54), new(0x74, 0x54, 0x8c)];
        var random = new Random(2);
        for (var shelf = 0; shelf < 7; shelf++)
        {
            var y = -250 + shelf * 92f;
            for (var x = -600f; x < 600;)
            {
                var (width, height) = (10 + random.Next(16), 52 + random.Next(26));
                using var book = Brush.Box(new(x, y - height, x + width, y), 2);
                var cover = covers[random.Next(covers.Length)];
                canvas.Fill(book, Brush.Down(book.Bounds, cover.Lighter(0.1f), cover.Darker(0.45f)));
                canvas.Stroke(book, 1.2f, cover.Darker(0.7f));
                x += width + (random.Next(9) == 0 ? 26 : 1);
            }

            Shape(canvas, FormattableString.Invariant($"M-600 {y} H600 V{y + 11} H-600 Z"), new(0x84, 0x54, 0x3c), new(0x3c, 0x24, 0x20), 2);
        }
    }

    /// <summary>The town whose lights are being eaten.</summary>
    public static void SwallowedTown(SKCanvas canvas)
    {
        Sky(canvas, new(0x08, 0x08, 0x1c), new(0x1c, 0x18, 0x3c), new(0x48, 0x30, 0x58));
        Stars(canvas, 25, -40);
        canvas.Save();
        canvas.Translate(0, -44);
        canvas.Scale(0.92f);
        Creatures.LightEater(canvas);
        canvas.Restore();
        var random = new Random(7);
        for (var row = 0; row < 2; row++)
            for (var x = -640f; x < 640; x += 50 + row * 14)
                TitleScenery.House(canvas, random, x + random.Next(14), 150 + row * 44, 1.8f + row * 0.7f);
    }
}
