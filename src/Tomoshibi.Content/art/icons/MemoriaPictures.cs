using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The memories on the cards of the 翠環録, by series.</summary>
static class MemoriaPictures
{
    static readonly Dictionary<int, Action<SKCanvas>> s_scenes = new()
    {
        [100100] = FirstEvening.Paint,
        [100200] = ClosedGate.Paint,
        [100300] = LostLetter.Paint,
        [100400] = MoonBasin.Held,
        [100500] = LastBell.Rung,
        [100600] = LastFirework.Watched,
        [100700] = StoneStair.Climbed,
        [100800] = PaintedSun.WithPainter,
        [100900] = StarCrater.Found,
        [101000] = FirstMorning.Paint,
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
}
