using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Everybody who can stand in a battle, near and far: the company's people and the things of the night.</summary>
static class UnitPictures
{
    public static IEnumerable<IconPicture> All =>
    [
        .. People.Units.SelectMany(person => Of(person.Key, canvas => PortraitPainter.PaintCentered(canvas, person.Value))),
        .. Creatures.All.SelectMany(creature => Of(creature.Key, creature.Value)),
    ];

    static IEnumerable<IconPicture> Of(int series, Action<SKCanvas> draw)
    {
        var glow = GlowOf(series);
        return
        [
            new(Near(ResourceNames.UnitIcon(series), draw, glow), UIIconData.TYPE.UNIT),
            new(Near(ResourceNames.EnemyIcon(series), draw, glow), UIIconData.TYPE.UNIT),
        ];
    }

    // Each battle class has a light of its own.
    static SKColor GlowOf(int series) =>
        MstUnit.instance.list.Find(unit => unit.unitSeriesId == series) is { } unit ? Palette.Classes[(int)unit.battleType] : Palette.Flame;

    static Picture Near(string name, Action<SKCanvas> draw, SKColor glow) => new(name, 128, 128, 0, (canvas, _) =>
    {
        SKRect area = new(0, 0, 128, 128);
        Backdrop.Night(canvas, area, glow);
        Scenery.Paint(canvas, area, draw);
    });
}
