using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Everybody who can stand in a battle, near and far: the company, its companions and the things of the night.</summary>
static class UnitPictures
{
    /// <summary>Whoever the tables don't know.</summary>
    const int UnknownIcon = 999999;

    // Speakers of the battle chat: the company's people by number, companions from 101 on, masters of the night from 201 on.
    static readonly (int Icon, int Series)[] s_speakers = [(101, 3010100), (102, 3010200), (103, 3010300), (104, 3010400), (201, 3001000), (202, 3001100), (203, 3000500)];

    // X: how far the place is moved aside, so that what matters there is seen beside the person.
    static readonly Dictionary<int, (Action<SKCanvas> Place, float X)> s_homes = new()
    {
        [100100] = (FirstEvening.Camp, -110),
        [100200] = (Checkpoint.Shut, 0),
        [100300] = (Crossroads.Paint, 30),
        [100400] = (MoonBasin.Empty, -124),
        [100500] = (LastBell.Empty, 0),
        [100600] = (RoofTown.Paint, 0),
        [100700] = (LastFirework.Unwatched, 0),
        [100800] = (NightLibrary.Paint, 0),
        [100900] = (Hill.Evening, 0),
        [101000] = (EatersWood.Paint, -90),
        [101100] = (PaintedSun.Alone, -110),
        [101200] = (StarCrater.Empty, 0),
        [3010100] = (FirstEvening.Camp, -70),
        [3010200] = (Views.Moved(Hearth.Paint, 0, -66), 0),
        [3010300] = (StarCrater.Empty, 0),
        [3010400] = (Hill.Evening, 0),
    };

    // By kind and not by person: so those who paint at the same time don't wait for the same portrait.
    public static IEnumerable<IconPicture> All =>
    [
        .. Portraits.All.Select(series => new IconPicture(Near(ResourceNames.UnitIcon(series), series), UIIconData.TYPE.UNIT)),
        .. Portraits.All.Select(series => new IconPicture(Near(ResourceNames.EnemyIcon(series), series), UIIconData.TYPE.UNIT)),
        .. Portraits.All.Select(series => new IconPicture(Tall(series), UIIconData.TYPE.UNIT_LARGE)),
        .. Portraits.All.Select(series => new IconPicture(Picture(ResourceNames.UnitUpperBody(series), 480, 640, 1.5f, (canvas, area) => Portraits.Draw(canvas, area, series, Crop.UpperBody)), UIIconData.TYPE.RAWIMAGE)),
        .. Portraits.Company.SelectMany((series, index) => Comrade(series, index + 1)),
        new(Unknown(ResourceNames.UnitIcon(UnknownIcon), hasRim: false), UIIconData.TYPE.UNIT),
        new(Unknown(ResourceNames.EnemyIcon(UnknownIcon), hasRim: false), UIIconData.TYPE.UNIT),
        new(Unknown(ResourceNames.UnitLargeIcon(UnknownIcon), hasRim: false, 300, 400), UIIconData.TYPE.UNIT_LARGE),
        new(Unknown(ResourceNames.SupportCharIcon(UnknownIcon), hasRim: true), UIIconData.TYPE.SUPPORTCHAR),
        new(Backdrop.StarPlate(ResourceNames.UnitIcon(0)), UIIconData.TYPE.UNIT),
        .. s_speakers.Select(speaker => new IconPicture(Round(ResourceNames.TalkUnitIcon(speaker.Icon), speaker.Series), UIIconData.TYPE.TALK_ICON)),
        .. MstSupportchar.instance.list.SelectMany(Companion),
        .. MstUserIcon.instance.list.Select((icon, index) => new IconPicture(
            // The first is the companion that everybody starts with.
            Round(ResourceNames.PlayerIcon(icon.id), index == 0 ? 3010100 : Portraits.Company[index - 1]), UIIconData.TYPE.PLAYER)),
    ];

    static IEnumerable<IconPicture> Comrade(int series, int number) =>
    [
        new(Near(ResourceNames.SoulPieceIcon(series), series), UIIconData.TYPE.SOULPIECE),
        new(Round(ResourceNames.TalkUnitIcon(number), series), UIIconData.TYPE.TALK_ICON),
        new(Picture(ResourceNames.UnitFull(series), 540, 720, 1.5f, (canvas, area) => AtHome(canvas, area, series)), UIIconData.TYPE.RAWIMAGE),
        new(Picture(ResourceNames.UnitShape(series), 640, 640, 1.5f, (canvas, area) => AgainstLight(canvas, area, series)), UIIconData.TYPE.RAWIMAGE),
        new(BattlePortraits.Draw(series), UIIconData.TYPE.SKILL) { Extra = () => SkillBands.Of(series) },
    ];

    static IEnumerable<IconPicture> Companion(MstSupportchar.Param character)
    {
        var series = MstUnit.instance.Search(character.charUnitId)!.unitSeriesId;
        return
        [
            new(Companion(ResourceNames.SupportCharIcon(character.charImageId), 128, 128, 2, (canvas, area) => Lit(canvas, area, series, Crop.Face)), UIIconData.TYPE.SUPPORTCHAR),
            new(Companion(ResourceNames.SupportCharFull(character.charImageId), 360, 480, 1.5f, (canvas, area) => Visiting(canvas, area, series)), UIIconData.TYPE.SUPPORTCHAR),
        ];
    }

    // Each battle class has a light of its own.
    static SKColor GlowOf(int series) =>
        Palette.Classes[(int)(MstUnit.instance.list.Find(unit => unit.unitSeriesId == series)?.battleType ?? UnitElementType.None)];

    static Picture Picture(string name, float width, float height, float scale, Action<SKCanvas, SKRect> draw) =>
        new(name, width, height, 0, (canvas, _) => draw(canvas, new(0, 0, width, height))) { Scale = scale };

    /// <summary>With round corners that fit under the frames.</summary>
    static Picture Near(string name, int series) => Picture(name, 128, 128, 2, (canvas, area) => Cut(canvas, area, () => Lit(canvas, area, series, Crop.Icon)));

    static void Cut(SKCanvas canvas, SKRect area, Action draw)
    {
        using var shape = Brush.Box(SKRect.Inflate(area, -5, -5), 10);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        draw();
        canvas.Restore();
    }

    static Picture Unknown(string name, bool hasRim, float width = 128, float height = 128) => Picture(name, width, height, width > 200 ? 1.5f : 2, (canvas, area) =>
    {
        Cut(canvas, area, () =>
        {
            Backdrop.Night(canvas, area, Palette.NightLow);
            Paint(canvas, area, Stranger);
        });
        if (hasRim) Rim(canvas, area);
    });

    static void Stranger(SKCanvas canvas)
    {
        Shape(canvas, "M0 -110 C60 -110 84 -70 80 -24 C76 24 46 56 0 56 C-46 56 -76 24 -80 -24 C-84 -70 -60 -110 0 -110 Z M-150 240 C-146 120 -90 76 0 76 C90 76 146 120 150 240 Z",
            new(0x2c, 0x34, 0x68), new(0x12, 0x16, 0x38), 4);
        Writing.Write(canvas, "？", 0, -24, 110, Palette.FlameHeart, Palette.Night);
    }

    static Picture Tall(int series) => Picture(ResourceNames.UnitLargeIcon(series), 300, 400, 1.5f, (canvas, area) => Lit(canvas, area, series, Crop.Card));

    /// <summary>Before the night, with a light of their own behind them.</summary>
    static void Lit(SKCanvas canvas, SKRect area, int series, Crop crop)
    {
        Backdrop.Night(canvas, area, GlowOf(series));
        Portraits.Draw(canvas, area, series, crop);
    }

    static Picture Companion(string name, float width, float height, float scale, Action<SKCanvas, SKRect> draw) => Picture(name, width, height, scale, (canvas, area) =>
    {
        Cut(canvas, area, () => draw(canvas, area));
        Rim(canvas, area);
    });

    static void Visiting(SKCanvas canvas, SKRect area, int series)
    {
        var (place, x) = s_homes[series];
        Paint(canvas, area, Views.Moved(place, x, 0));
        Visitor.Draw(canvas, area, series, Crop.Card, Palette.Flame);
    }

    // Companions wear no frames, so theirs is part of the picture.
    static void Rim(SKCanvas canvas, SKRect area)
    {
        using var rim = Brush.Box(SKRect.Inflate(area, -5, -5), 10);
        canvas.BrassEdge(rim, 6);
    }

    /// <summary>A face in a brass ring.</summary>
    static Picture Round(string name, int series) => Picture(name, 112, 112, 2, (canvas, area) =>
    {
        using var disc = Brush.Circle(area.MidX, area.MidY, 51);
        canvas.Save();
        canvas.ClipPath(disc, antialias: true);
        Lit(canvas, area, series, Crop.Face);
        canvas.Restore();
        canvas.BrassEdge(disc, 6);
    });

    /// <summary>The person before the place that belongs to them.</summary>
    static void AtHome(SKCanvas canvas, SKRect area, int series)
    {
        var (place, x) = s_homes[series];
        PaintBehind(canvas, area, Views.Moved(place, x, 0));
        using (var ground = new SKPaint { Shader = Brush.Down(new(0, area.Height * 0.75f, 0, area.Height), new(0x0a, 0x0e, 0x28, 0), new(0x0a, 0x0e, 0x28, 0x90)) }) canvas.DrawRect(area, ground);
        canvas.Glow(area.MidX, area.Height * 0.55f, area.Width * 0.62f, GlowOf(series).Lighter(0.3f), 0.35f);
        SceneLight.Draw(canvas, area, series);
    }

    /// <summary>Nearly black. What glows is left out: darkened, it would look like soot.</summary>
    static void AgainstLight(SKCanvas canvas, SKRect area, int series)
    {
        using var dark = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([0.1f, 0, 0, 0, 0, 0, 0.05f, 0, 0, 0, 0, 0, 0.17f, 0, 0, 0, 0, 0, 4, -1]) };
        canvas.SaveLayer(dark);
        Portraits.Draw(canvas, area, series, Crop.Shape);
        canvas.Restore();
    }
}
