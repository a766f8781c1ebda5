using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The memories on the cards of the 翠環録, by series.</summary>
static class MemoriaPictures
{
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

    public static Action<SKCanvas> Firework => LastFirework.Watched;

    /// <summary>Nobody watches it yet.</summary>
    public static Action<SKCanvas> FireworkSky => LastFirework.Unwatched;

    /// <summary>Without those whose memory it is.</summary>
    public static Action<SKCanvas> StoneLanterns => StoneStair.Empty;

    public static Action<SKCanvas> PalaceWindow => PaintedSun.WithPainter;

    public static Action<SKCanvas> FallenStar => StarCrater.Found;

    public static Action<SKCanvas> FirstMorning => Art.FirstMorning.Paint;

    /// <summary>The first morning's land, with nobody in it.</summary>
    public static Action<SKCanvas> Daybreak => Art.FirstMorning.Empty;
}
