using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Who greets the player each day, and where: the pictures of the login bonus.</summary>
static class LoginPictures
{
    // The sheet of days lies in the middle. Where nobody is shown beside it, two people stand in the place itself.
    static readonly (string Kind, int Id, string Title, Action<SKCanvas> Place, Character[] Hosts)[] s_sheets =
    [
        ("Beginner", 0, "はじめの七日間", FirstMorning.Empty, [Cast.Akari, Cast.Shifu]),
        ("Nomal", 0, "ログインボーナス", Hearth.Paint, []),
        ("Special", 1, "灯火祭ログインボーナス", Festival.River, [Cast.Momoka, Cast.Suzu]),
    ];

    public static IEnumerable<IconPicture> All =>
    [
        .. s_sheets.Select(sheet => Raw(ResourceNames.LoginBonusBG(sheet.Kind, sheet.Id), 1280, 720, (canvas, area) => Greeting(canvas, area, sheet.Place, sheet.Hosts), scale: 1)),
        .. s_sheets.Select(sheet => Raw(ResourceNames.LoginBonusTitle(sheet.Kind, sheet.Id), 640, 84, (canvas, area) =>
            Writing.Write(canvas, sheet.Title, area.MidX, area.MidY, 54, Palette.FlameHeart, new(0x5c, 0x24, 0x10)))),
        .. Cast.Company.Select(who => Raw(ResourceNames.LoginBonusChara("Nomal", who.Series), 420, 560, (canvas, area) => Portraits.Draw(canvas, area, who, Crop.UpperBody))),
    ];

    static void Greeting(SKCanvas canvas, SKRect area, Action<SKCanvas> place, Character[] hosts)
    {
        Scenery.PaintBehind(canvas, area, place);
        foreach (var (side, who) in hosts.Index())
            Visitor.Draw(canvas, SKRect.Create(side == 0 ? -100 : 880, 150, 500, 570), who, Crop.Full, Palette.Flame, looksRight: side == 0);
    }

    static IconPicture Raw(string name, float width, float height, Action<SKCanvas, SKRect> draw, float scale = 2) =>
        new(new(name, width, height, 0, (canvas, _) => draw(canvas, new(0, 0, width, height))) { Scale = scale }, UIIconData.TYPE.RAWIMAGE);
}
