using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The places where scenes play, by the names that the scenes call them.</summary>
static class StoryPlaces
{
    const float Width = 1400;
    const float Height = 720;

    static readonly SKColor s_frost = new(0xc8, 0xe0, 0xff);

    public static IReadOnlyDictionary<string, (string File, Action<SKCanvas> Paint)> All { get; } = new Dictionary<string, (string, Action<SKCanvas>)>
    {
        ["炉端"] = ("place_hearth", Hearth.Paint),
        ["里の門"] = ("place_village", VillageGate.Open),
        ["里の門・閉"] = ("place_village_shut", VillageGate.Shut),
        ["辻"] = ("place_crossroads", Crossroads.Paint),
        ["港"] = ("place_harbour", new Harbour(isTowerLit: true, areHousesLit: true).Paint),
        ["港・灯台なし"] = ("place_harbour_blind", new Harbour(isTowerLit: false, areHousesLit: true).Paint),
        ["港・灯なし"] = ("place_harbour_dark", new Harbour(isTowerLit: false, areHousesLit: false).Paint),
        ["森"] = ("place_forest", EatersWood.Paint),
        ["丘"] = ("place_hill", Hill.Paint),
        ["窯"] = ("place_kiln", SleepingKiln.Paint),
        ["石段・下"] = ("place_steps", MemoriaPictures.StoneLanterns),
        ["石段"] = ("place_stairs", Stairs),
        ["関所"] = ("place_checkpoint", Checkpoint),
        ["関所・中"] = ("place_guardroom", Guardroom),
        ["水鏡"] = ("place_mirror", WaterMirror.Paint),
        ["大門"] = ("place_gate", canvas => SewnGate.Paint(canvas, isOpen: false)),
        ["大門・光"] = ("place_gate_open", canvas => SewnGate.Paint(canvas, isOpen: true)),
        ["野営地"] = ("place_camp", Camp),
    };

    public static IEnumerable<Picture> Pictures => All.Values.Select(place =>
        new Picture(place.File, Width, Height, 0, (canvas, _) => Scenery.Paint(canvas, new(0, 0, Width, Height), place.Paint)) { Scale = 1 });

    public static void StoneLamp(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        canvas.Glow(0, -50, 46, Palette.Flame, 0.5f);
        Shape(canvas, "M-24 0 H24 V-8 H-24 Z M-8 -8 H8 V-34 H-8 Z M-20 -34 H20 V-40 H-20 Z M-15 -40 H15 V-62 H-15 Z M-30 -62 H30 L14 -76 H-14 Z", new(0x9c, 0x98, 0xac), new(0x44, 0x44, 0x62), 2);
        Shape(canvas, "M-8 -44 H8 V-58 H-8 Z", Palette.FlameHeart, Palette.Flame, 0);
        canvas.Restore();
    }

    static void Stairs(SKCanvas canvas)
    {
        MemoriaPictures.StoneLanterns(canvas);
        Frost(canvas, 61);
    }

    static void Checkpoint(SKCanvas canvas)
    {
        MemoriaPictures.ClosedGate(canvas);
        Frost(canvas, 67);
    }

    // Cold light from above, and ice that grows from the edges.
    static void Frost(SKCanvas canvas, int seed)
    {
        using (var cold = new SKPaint { Shader = Brush.Down(new(0, -210, 0, 260), s_frost.WithAlpha(50), s_frost.WithAlpha(16)) }) canvas.DrawRect(-620, -320, 1240, 640, cold);
        var random = new Random(seed);
        for (var i = 0; i < 130; i++)
        {
            using var flake = Brush.Circle((random.NextSingle() - 0.5f) * 800, (random.NextSingle() - 0.5f) * 420, 0.8f + random.NextSingle() * 1.8f);
            canvas.Fill(flake, SKColors.White.WithAlpha((byte)random.Next(70, 220)));
        }

        for (var i = 0; i < 44; i++)
        {
            var (x, length) = (i * 18.5f - 400, 10 + random.NextSingle() * 34);
            Shape(canvas, FormattableString.Invariant($"M{x - 5} -204 H{x + 5} L{x} {-204 + length} Z"), SKColors.White.WithAlpha(200), s_frost.WithAlpha(120), 0);
        }
    }

    static void Guardroom(SKCanvas canvas)
    {
        Sky(canvas, new(0x16, 0x16, 0x28), new(0x3c, 0x36, 0x4c), new(0x28, 0x22, 0x34));
        for (var row = 0; row < 8; row++)
            for (var x = -620f + row % 2 * 44; x < 620; x += 88)
            {
                using var stone = Brush.Box(new(x + 2, -210 + row * 38, x + 86, -174 + row * 38), 4);
                canvas.Fill(stone, Brush.Down(stone.Bounds, new(0x5c, 0x56, 0x6c), new(0x34, 0x30, 0x48)));
            }

        canvas.Glow(0, -30, 300, Palette.Flame, 0.45f);
        Shape(canvas, "M-92 -150 H-2 V100 H-92 Z M2 -150 H92 V100 H2 Z", new(0x6c, 0x48, 0x3c), new(0x30, 0x1e, 0x24), 4);
        Shape(canvas, "M-116 -26 H-84 V6 H-116 Z M84 -26 H116 V6 H84 Z", new(0x7c, 0x7c, 0x90), new(0x34, 0x34, 0x4c), 3);
        Shape(canvas, "M-620 100 H620 V330 H-620 Z", new(0x54, 0x4c, 0x5c), new(0x1c, 0x18, 0x2a), 3);
        for (var i = 0; i < 6; i++)
        {
            var x = 150 + i * 62f;
            Armour(canvas, x, 128 + i * 6);
            Armour(canvas, -x, 128 + i * 6);
        }

        CampScenery.Lantern(canvas, -128, -130, 1.2f);
        CampScenery.Lantern(canvas, 128, -130, 1.2f);
    }

    // Empty, and with every dent bandaged.
    static void Armour(SKCanvas canvas, float x, float y)
    {
        canvas.Save();
        canvas.Translate(x, y);
        Shape(canvas, "M-20 0 L-24 -66 C-30 -92 30 -92 24 -66 L20 0 Z M-15 -92 C-18 -124 18 -124 15 -92 Z", new(0x9c, 0x64, 0x50), new(0x40, 0x26, 0x30), 2.4f);
        Line(canvas, "M-22 -56 L22 -44 M-22 -44 L22 -54", 5, Palette.Paper.WithAlpha(220));
        Line(canvas, "M-6 -50 L-14 -58 M6 -50 L14 -58", 3, Palette.Paper);
        canvas.Restore();
    }

    /// <summary>What the great crow has lost.</summary>
    /// <param name="rarity">How much fewer the large ones are.</param>
    public static void Feathers(SKCanvas canvas, int seed, int count, float smallest, float rarity)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            canvas.Save();
            canvas.Translate((random.NextSingle() - 0.5f) * 800, (random.NextSingle() - 0.5f) * 400);
            canvas.RotateDegrees(random.Next(360));
            canvas.Scale(smallest + MathF.Pow(random.NextSingle(), rarity) * 0.9f);
            Feather(canvas);
            canvas.Restore();
        }
    }

    /// <summary>50 long, its quill at the left.</summary>
    public static void Feather(SKCanvas canvas)
    {
        Shape(canvas, "M-21 1 C-15 -6 -2 -10 10 -7 C17 -5 22 -2 25 2 C19 5 15 5 11 6 L6 3 L7 7 C1 9 -6 9 -11 7 L-13 3 L-13 7 C-18 6 -20 4 -21 1 Z", new(0x24, 0x24, 0x48), new(0x0a, 0x08, 0x1a), 0);
        Line(canvas, "M-16 -2 C-8 -7 4 -9 14 -5", 1.1f, new(0x54, 0x60, 0xa4, 0xa0));
        Line(canvas, "M-30 4 C-18 1 2 -2 22 1", 1.2f, new(0x80, 0x8c, 0xc4, 0xc0));
    }

    static void Camp(SKCanvas canvas)
    {
        FirstEvening.Camp(canvas);
        var random = new Random(83);
        for (var i = 0; i < 240; i++)
        {
            var (x, y, length) = ((random.NextSingle() - 0.5f) * 860, (random.NextSingle() - 0.5f) * 440, 12 + random.NextSingle() * 26);
            Line(canvas, FormattableString.Invariant($"M{x} {y} l{-length * 0.16f} {length}"), 1.1f, new(0xb8, 0xc8, 0xf0, (byte)random.Next(30, 100)));
        }
    }

    static void Trees(SKCanvas canvas, int count, float baseline, float size, SKColor color)
    {
        var random = new Random(count);
        for (var i = 0; i < count; i++)
        {
            var (x, height) = ((i + random.NextSingle()) / count * 1240 - 620, (70 + random.Next(60)) * size);
            Shape(canvas, FormattableString.Invariant($"M{x} {baseline - height} L{x + height * 0.24f} {baseline} H{x - height * 0.24f} Z"), color.Lighter(0.08f), color, 0);
        }
    }
}
