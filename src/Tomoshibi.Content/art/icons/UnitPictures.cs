using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The company's people, near and far.</summary>
static class UnitPictures
{
    public static IEnumerable<IconPicture> All =>
        from person in People.Units
        from picture in Of(person.Key, person.Value)
        select picture;

    static IEnumerable<IconPicture> Of(int series, Portrait person)
    {
        var glow = GlowOf(series);
        return
        [
            new(new(ResourceNames.UnitIcon(series), 128, 128, 0, (canvas, _) => Face(canvas, person, glow)), UIIconData.TYPE.UNIT),
        ];
    }

    // Each battle class has a light of its own.
    static SKColor GlowOf(int series) =>
        MstUnit.instance.list.Find(unit => unit.unitSeriesId == series) is { } unit ? Palette.Classes[(int)unit.battleType] : Palette.Flame;

    static void Face(SKCanvas canvas, Portrait person, SKColor glow)
    {
        Backdrop.Night(canvas, new(0, 0, 128, 128), glow);
        canvas.Scale(128 / 330f);
        canvas.Translate(-91, -66);
        PortraitPainter.Paint(canvas, person);
    }
}
