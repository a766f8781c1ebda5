using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The memories on the cards of the 翠環録, by series.</summary>
static class MemoriaPictures
{
    static readonly Dictionary<int, Action<SKCanvas>> s_scenes = new()
    {
        [100100] = FirstEvening.Paint, // 焚き火のまわり
        [100200] = ClosedGate.Paint, // 閉じた関所
        [100300] = LostLetter.Paint, // 宛名のない手紙
        [100400] = MoonBasin.Held, // 水鏡の月
        [100500] = LastBell.Rung, // 割れた鐘
        [100600] = LastFirework.Watched, // 夜空に一発
        [100700] = StoneStair.Climbed, // 千の石灯籠
        [100800] = PaintedSun.WithPainter, // 暁宮の窓
        [100900] = StarCrater.Found, // 星の落ちた丘
        [101000] = FirstMorning.Paint, // 最初の朝の約束
        [109001] = WritingDesk.Blank, // 白紙の翠環
        [109002] = WritingDesk.Half, // 書きかけの翠環
        [109003] = WritingDesk.Full, // 満ちた翠環
        [109102] = SewingBox.Two, // 綴じ糸の環・二
        [109103] = SewingBox.Three, // 綴じ糸の環・三
        [109104] = SewingBox.Four, // 綴じ糸の環・四
        [109105] = SewingBox.Finished, // 綴じ終えた翠環
    };

    // The plate is shown as a unit's picture: those of cards are made smaller to fit into their frames, and would end above the stars.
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
