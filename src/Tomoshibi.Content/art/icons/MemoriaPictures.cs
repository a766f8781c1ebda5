using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The memories on the cards of the 翠環録, by series.</summary>
static class MemoriaPictures
{
    static readonly SKColor s_night = new(0x0a, 0x10, 0x2e);

    static readonly Dictionary<int, Action<SKCanvas>> s_scenes = new()
    {
        [100100] = Campfire,
        [100200] = ClosedGate.Paint,
        [100300] = Letter,
        [100400] = MoonBasin.Held,
        [100500] = BrokenBell,
        [100600] = Firework,
        [100700] = StoneStair.Climbed,
        [100800] = PalaceWindow,
        [100900] = FallenStar,
        [101000] = FirstMorning,
        [109001] = WritingDesk.Blank,
        [109002] = WritingDesk.Half,
        [109003] = WritingDesk.Full,
        [109102] = SewingBox.Two,
        [109103] = SewingBox.Three,
        [109104] = SewingBox.Four,
        [109105] = SewingBox.Finished,
    };

    // The plate lies under stars that cards and units have alike; cards' own pictures end above them.
    public static IEnumerable<IconPicture> All => Cards.Append(new(Backdrop.StarPlate(ResourceNames.MemoriaIcon(0)), UIIconData.TYPE.UNIT));

    static IEnumerable<IconPicture> Cards =>
        from scene in s_scenes
        from icon in new IconPicture[]
        {
            new(Card(ResourceNames.MemoriaIcon(scene.Key), 128, 128, 2, scene.Value), UIIconData.TYPE.MEMORIA),
            new(Card(ResourceNames.MemoriaLargeIcon(scene.Key), 300, 400, 1.5f, scene.Value), UIIconData.TYPE.MEMORIA_LARGE),
            new(Card(ResourceNames.MemoriaFull(scene.Key), 540, 720, 1.5f, scene.Value), UIIconData.TYPE.RAWIMAGE),
        }
        select icon;

    static Picture Card(string name, float width, float height, float scale, Action<SKCanvas> scene) =>
        new(name, width, height, 0, (canvas, _) => Paint(canvas, new(0, 0, width, height), scene)) { Scale = scale };

    public static Action<SKCanvas> Campfire => FirstEvening.Paint;

    public static Action<SKCanvas> Letter => LostLetter.Paint;

    /// <summary>Without her whose basin it is.</summary>
    public static Action<SKCanvas> WaterMoon => MoonBasin.Empty;

    public static Action<SKCanvas> BrokenBell => LastBell.Rung;

    public static void Firework(SKCanvas canvas)
    {
        FireworkSky(canvas);
        TitleScenery.Walker(canvas, -60, 158, 0.9f, lantern: false, staff: false);
        TitleScenery.Walker(canvas, 74, 160, 0.66f, lantern: true, staff: false);
    }

    /// <summary>Nobody watches it yet.</summary>
    public static void FireworkSky(SKCanvas canvas)
    {
        Sky(canvas, new(0x06, 0x0a, 0x22), new(0x16, 0x1c, 0x48), new(0x34, 0x30, 0x60));
        Stars(canvas, 12, 80);
        canvas.Glow(0, -70, 250, new(0xff, 0x9c, 0x5c), 0.5f);
        SKColor[] colors = [Palette.FlameHeart, new(0xff, 0x88, 0x4c), new(0xff, 0x5c, 0x84)];
        for (var ring = 0; ring < 3; ring++)
        {
            var (radius, count) = (50f + ring * 46, 16 + ring * 8);
            for (var i = 0; i < count; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * (i + ring * 0.5f) / count);
                var (x, y) = (cos * radius, -70 + sin * radius);
                Line(canvas, FormattableString.Invariant($"M{cos * radius * 0.72f} {-70 + sin * radius * 0.72f} L{x} {y}"), 2.4f, colors[ring].WithAlpha(170));
                using var spark = Brush.Circle(x, y, 3.4f);
                canvas.Fill(spark, colors[ring].Lighter(0.4f));
                canvas.Glow(x, y, 11, colors[ring], 0.6f);
            }
        }

        Line(canvas, "M0 -70 C6 0 -8 60 2 150", 2, Palette.Flame.WithAlpha(120), 1);
        Ground(canvas, 150, 10, 5, new(0x18, 0x1a, 0x3c), new(0x06, 0x08, 0x1a));
    }

    /// <summary>Without those whose memory it is.</summary>
    public static Action<SKCanvas> StoneLanterns => StoneStair.Empty;

    public static Action<SKCanvas> PalaceWindow => PaintedSun.WithPainter;

    public static Action<SKCanvas> FallenStar => StarCrater.Found;

    public static void FirstMorning(SKCanvas canvas)
    {
        Daybreak(canvas);
        foreach (var (x, size, lantern) in new[] { (-118f, 0.95f, false), (-58, 0.74f, true), (0, 1, true), (60, 0.8f, false), (116, 1.05f, false) })
            TitleScenery.Walker(canvas, x, 166, size, lantern, staff: !lantern && size > 1);
    }

    /// <summary>The first morning's land, with nobody in it.</summary>
    public static void Daybreak(SKCanvas canvas)
    {
        Sky(canvas, new(0x3c, 0x5c, 0xac), new(0x8c, 0x98, 0xcc), new(0xff, 0xc4, 0x94), new(0xff, 0xe8, 0xb0));
        canvas.Glow(0, 44, 420, new(0xff, 0xd8, 0x80), 0.9f);
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(-MathF.PI * i / 17);
            var (sin2, cos2) = MathF.SinCos(-MathF.PI * (i + 0.45f) / 17);
            using var ray = Brush.Polygon(new(0, 44), new(cos * 900, 44 + sin * 900), new(cos2 * 900, 44 + sin2 * 900));
            canvas.Fill(ray, new SKColor(0xff, 0xf4, 0xc8, 0x3c));
        }

        using (var sun = Brush.Circle(0, 44, 58)) canvas.Fill(sun, Brush.Down(sun.Bounds, SKColors.White, new(0xff, 0xe0, 0x80)));
        Ground(canvas, 50, 14, 6, new(0x9c, 0x84, 0xac), new(0x5c, 0x54, 0x8c));
        Ground(canvas, 98, 10, 9, new(0x60, 0x8c, 0x74), new(0x2c, 0x4c, 0x50));
        Ground(canvas, 158, 7, 2, new(0x3c, 0x60, 0x54), new(0x14, 0x28, 0x30));
        foreach (var (x, y) in new[] { (-150f, -120f), (-120, -134), (96, -150), (130, -138), (160, -150) }) Line(canvas, $"M{x - 12} {y - 6} Q{x - 4} {y - 9} {x} {y} Q{x + 4} {y - 9} {x + 12} {y - 6}", 2.4f, new(0x40, 0x48, 0x80));
    }
}
