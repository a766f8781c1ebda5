using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The places where scenes play, by the names that the scenes call them.</summary>
static class StoryPlaces
{
    const float Width = 1400;
    const float Height = 720;

    public static IReadOnlyDictionary<string, (string File, Action<SKCanvas> Paint)> All { get; } = new Dictionary<string, (string, Action<SKCanvas>)>
    {
        ["炉端"] = ("place_hearth", Hearth.Paint),
        ["里の門"] = ("place_village", VillageGate.Open),
        ["里の門・閉"] = ("place_village_shut", VillageGate.Shut),
        ["里の門・外"] = ("place_village_outside", VillageGate.Outside),
        ["辻"] = ("place_crossroads", Crossroads.Paint),
        ["港"] = ("place_harbour", new Harbour(isTowerLit: true, areHousesLit: true).Paint),
        ["港・灯台なし"] = ("place_harbour_blind", new Harbour(isTowerLit: false, areHousesLit: true).Paint),
        ["港・灯なし"] = ("place_harbour_dark", new Harbour(isTowerLit: false, areHousesLit: false).Paint),
        ["森"] = ("place_forest", EatersWood.Paint),
        ["森・起"] = ("place_forest_awake", EatersWood.PaintAwake),
        ["丘"] = ("place_hill", Hill.Evening),
        ["丘・寝"] = ("place_hill_asleep", Hill.Asleep),
        ["窯"] = ("place_kiln", SleepingKiln.Resting),
        ["窯・寝"] = ("place_kiln_asleep", SleepingKiln.Asleep),
        ["窯・起"] = ("place_kiln_awake", SleepingKiln.Awake),
        ["窯・焼"] = ("place_kiln_done", SleepingKiln.Done),
        ["石段・下"] = ("place_steps", StoneStair.Empty),
        ["石段"] = ("place_stairs", FrozenStair.Quiet),
        ["石段・花火"] = ("place_stairs_fireworks", FrozenStair.Fireworks),
        ["関所"] = ("place_checkpoint", Checkpoint.Shut),
        ["関所・小窓"] = ("place_checkpoint_watched", Checkpoint.Watched),
        ["関所・中"] = ("place_guardroom", Guardroom.Barred),
        ["関所・中・開"] = ("place_guardroom_open", Guardroom.Open),
        ["水鏡"] = ("place_mirror", WaterMirror.Paint),
        ["大門"] = ("place_gate", canvas => SewnGate.Paint(canvas, isOpen: false)),
        ["大門・光"] = ("place_gate_open", canvas => SewnGate.Paint(canvas, isOpen: true)),
        ["野営地"] = ("place_camp", RainyCamp.United),
        ["野営地・国境"] = ("place_camp_divided", RainyCamp.Divided),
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
}
