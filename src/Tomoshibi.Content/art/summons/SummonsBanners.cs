/*
 * Makes the pictures of five summons groups: a banner for the group, and after it a strip for each
 * featured person or a card for each featured memoria. People and Cards choose what is painted,
 * Banner adds the frame and the writing, and Loaded turns the result into an IconPicture of the
 * type RAWIMAGE. Building the list paints nothing by itself, as the painting is handed on in
 * delegates. The order in which people or cards are given counts, because it makes the number in
 * the resource name and, for people, the place in the banner.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The banners of the summons, and a strip or a card for each whom they feature, by the groups' ids.</summary>
static class SummonsBanners
{
    const float Width = 296;
    const float Height = 200;

    /// <summary>
    /// Each read builds a new list. The first number is the group, so People(1, …) with three
    /// comrades gives the panel banner of group 1 and its pickup banners 1, 2 and 3.
    /// </summary>
    public static IEnumerable<IconPicture> All =>
    [
        .. People(1, "灯火召喚", "遠くの誰かへ、灯りを送る", Views.Moved(StoryPlaces.All["港"].Paint, -60, 60), new(0xff, 0xd0, 0x80), Cast.Akari, Cast.Mio, Cast.Jin),
        .. People(2, "灯札召喚", "灯札1枚で、召喚1回", Views.Moved(SendingFires.Unwatched, -20, 40), new(0xa0, 0xb8, 0xff), Cast.Sota),
        .. Cards(3, "翠環録召喚", "誰かの思い出を、写し取る", Views.Moved(DoorPictures.FoundCards, 0, 10, 0.92f),
            ("最初の朝の約束", FirstMorning.Paint), ("星の落ちた丘", StarCrater.Found), ("暁宮の窓", PaintedSun.WithPainter)),
        .. People(4, "はじまりの召喚", "納得がいくまで、引き直せる", Views.Moved(FirstEvening.Camp, 0, -20), new(0xff, 0xa0, 0x50), Cast.Hinata, Cast.Seika, Cast.Jin),
        .. People(5, "星の降る夜", "星歌　出現率アップ", Views.Moved(StarCrater.Empty, 0, 30), new(0x90, 0xe8, 0xff), Cast.Seika, Cast.Hinata, Cast.Suzu),
    ];

    static IEnumerable<IconPicture> People(int group, string name, string line, Action<SKCanvas> place, SKColor light, params Comrade[] people) =>
    [
        Banner(group, name, line, canvas =>
        {
            Scenery.Paint(canvas, new(0, 0, Width, Height), place);
            Group(canvas, light, people);
        }),
        .. people.Select((person, index) => Loaded(ResourceNames.SummonsPickupBanner(group, index + 1), Width, 104, (canvas, area) => Strip(canvas, area, person))),
    ];

    static IEnumerable<IconPicture> Cards(int group, string name, string line, Action<SKCanvas> scene, params (string Name, Action<SKCanvas> Scene)[] cards) =>
    [
        Banner(group, name, line, canvas => Scenery.Paint(canvas, new(0, 0, Width, Height), scene)),
        .. cards.Select((card, index) => Loaded(ResourceNames.SummonsPickupBanner(group, index + 1), 520, 420, (canvas, area) => Card(canvas, area, card.Name, card.Scene))),
    ];

    static IconPicture Loaded(string name, float width, float height, Action<SKCanvas, SKRect> draw) =>
        new(new(name, width, height, 0, draw), UIIconData.TYPE.RAWIMAGE);

    /// <summary>
    /// The scene and the dusk are clipped to a box one unit inside the area, here 294 by 198. The
    /// brass edge comes after Restore, or the clip would cut off what reaches beyond that box. The
    /// dusk darkens from 118 to 162, so that both lines of writing, at 156 and 183, stand on dark
    /// ground whatever the scene is.
    /// </summary>
    static IconPicture Banner(int group, string name, string line, Action<SKCanvas> paint) => Loaded(ResourceNames.SummonsPanelBanner(group), Width, Height, (canvas, area) =>
    {
        using var shape = Brush.Box(SKRect.Inflate(area, -1, -1), 12);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        paint(canvas);
        using (var dusk = new SKPaint { Shader = Brush.Down(new(0, 118, 0, 162), Palette.NightTop.WithAlpha(0), Palette.NightTop.WithAlpha(225)) }) canvas.DrawRect(area, dusk);
        canvas.Restore();
        canvas.BrassEdge(shape, 2.4f);
        Writing.Write(canvas, name, 16, 156, 30, Palette.FlameHeart, Palette.NightTop, SKTextAlign.Left);
        Writing.Write(canvas, line, 17, 183, 16, Palette.Cream, Palette.NightTop, SKTextAlign.Left);
    });

    /// <summary>The first stands in front, the others look over their shoulders.</summary>
    static void Group(SKCanvas canvas, SKColor light, Comrade[] people)
    {
        // Matches exactly three people. With any other number just the first is drawn, as for
        // group 2, which has one. Those behind must be drawn before the first, who would otherwise
        // be covered.
        if (people is [_, var left, var right])
        {
            Visitor.Draw(canvas, SKRect.Create(-98, 0, 290, 200), left, Crop.Tip, light, looksRight: true);
            Visitor.Draw(canvas, SKRect.Create(106, 0, 290, 200), right, Crop.Tip, light);
        }

        // No blade and no hand lies across those behind.
        Visitor.Draw(canvas, SKRect.Create(-6, 4, 304, 196), people[0], Crop.Tip, light, pose: Pose.Low, expression: Expression.Smile);
    }

    /// <summary>What the name of somebody stands on: their light, fading to the right.</summary>
    static void Strip(SKCanvas canvas, SKRect area, Comrade who)
    {
        // The type of the series' first unit gives the colour. First throws when no unit has this
        // series, so the master list must be loaded before a strip is drawn.
        var unit = MstUnit.instance.list.First(unit => unit.unitSeriesId == who.Series);
        using var whole = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new(0, 0), new(area.Right, 0), [Palette.NightTop.WithAlpha(200), Palette.Classes[(int)unit.battleType].Darker(0.55f).WithAlpha(130), SKColors.Transparent], [0, 0.5f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRoundRect(area, 12, 12, whole);
        using var line = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(area.Right, 0), [Palette.Gold, Palette.Gold.WithAlpha(0)], SKShaderTileMode.Clamp),
        };
        // Two units high and two above the lower edge: from 100 to 102 in a strip of 104.
        canvas.DrawRect(0, area.Bottom - 4, area.Right, 2, line);
    }

    /// <summary>A memoria that lies there in its own light, with its name below.</summary>
    static void Card(SKCanvas canvas, SKRect area, string name, Action<SKCanvas> scene)
    {
        canvas.Glow(area.MidX, 190, 250, new(0x7f, 0xe0, 0xc0), 0.5f);
        canvas.Save();
        // Turns about the middle of the card, as 180 lies halfway between 12 and 348. The outer
        // Save keeps this turn for the edge after the inner clip is gone, and its Restore comes
        // before the name, which stays level.
        canvas.RotateDegrees(-4, area.MidX, 180);
        using var card = Brush.Box(new(area.MidX - 130, 12, area.MidX + 130, 348), 16);
        canvas.Shadow(card, 14, 10);
        canvas.Save();
        canvas.ClipPath(card, antialias: true);
        Scenery.Paint(canvas, card.Bounds, scene);
        canvas.Restore();
        canvas.BrassEdge(card, 7);
        canvas.Restore();
        Writing.Write(canvas, name, area.MidX, 386, 34, Palette.Cream, Palette.NightTop);
    }
}
