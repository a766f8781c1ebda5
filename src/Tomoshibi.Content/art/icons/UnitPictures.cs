using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The place that belongs to somebody.</summary>
/// <param name="Aside">How far it is moved aside, so that what matters there is seen beside the person.</param>
sealed record OwnPlace(Action<SKCanvas> Place, float Aside = 0);

/// <summary>Everybody who can stand in a battle, near and far: the company, its companions and the things of the night.</summary>
static class UnitPictures
{
    /// <summary>Whoever the tables don't know.</summary>
    const int UnknownIcon = 999999;

    // By kind and not by person: so those who paint at the same time don't wait for the same portrait.
    public static IEnumerable<IconPicture> All =>
    [
        .. Portraits.All.Select(who => new IconPicture(Near(ResourceNames.UnitIcon(who.Series), who), UIIconData.TYPE.UNIT)),
        .. Portraits.All.Select(who => new IconPicture(Near(ResourceNames.EnemyIcon(who.Series), who), UIIconData.TYPE.UNIT)),
        .. Portraits.All.Select(who => new IconPicture(Tall(who), UIIconData.TYPE.UNIT_LARGE)),
        .. Portraits.All.Select(who => new IconPicture(Picture(ResourceNames.UnitUpperBody(who.Series), 480, 640, 1.5f, (canvas, area) => Portraits.Draw(canvas, area, who, Crop.UpperBody)), UIIconData.TYPE.RAWIMAGE)),
        .. Portraits.All.Select(who => new IconPicture(Round(ResourceNames.TalkUnitIcon(who.Series), who), UIIconData.TYPE.TALK_ICON)),
        .. Cast.Company.SelectMany(Of),
        new(Unknown(ResourceNames.UnitIcon(UnknownIcon), hasRim: false), UIIconData.TYPE.UNIT),
        new(Unknown(ResourceNames.EnemyIcon(UnknownIcon), hasRim: false), UIIconData.TYPE.UNIT),
        new(Unknown(ResourceNames.UnitLargeIcon(UnknownIcon), hasRim: false, 300, 400), UIIconData.TYPE.UNIT_LARGE),
        new(Unknown(ResourceNames.SupportCharIcon(UnknownIcon), hasRim: true), UIIconData.TYPE.SUPPORTCHAR),
        new(Backdrop.StarPlate(ResourceNames.UnitIcon(0)), UIIconData.TYPE.UNIT),
        .. MstSupportchar.instance.list.SelectMany(Companion),
        .. MstUserIcon.instance.list.Select(icon => new IconPicture(Round(ResourceNames.PlayerIcon(icon.id), Cast.Called(icon.name)), UIIconData.TYPE.PLAYER)),
    ];

    static IEnumerable<IconPicture> Of(Comrade who) =>
    [
        new(Near(ResourceNames.SoulPieceIcon(who.Series), who), UIIconData.TYPE.SOULPIECE),
        new(Picture(ResourceNames.UnitFull(who.Series), 540, 720, 1.5f, (canvas, area) => AtHome(canvas, area, who)), UIIconData.TYPE.RAWIMAGE),
        new(Picture(ResourceNames.UnitShape(who.Series), 640, 640, 1.5f, (canvas, area) => AgainstLight(canvas, area, who)), UIIconData.TYPE.RAWIMAGE),
        new(InBattle(who), UIIconData.TYPE.SKILL) { Extra = () => SkillBands.Of(who) },
    ];

    static IEnumerable<IconPicture> Companion(MstSupportchar.Param character)
    {
        var who = Cast.Find(MstUnit.instance.Search(character.charUnitId)!.unitSeriesId)!;
        return
        [
            new(Companion(ResourceNames.SupportCharIcon(character.charImageId), 128, 128, 2, (canvas, area) => Lit(canvas, area, who, Crop.Face)), UIIconData.TYPE.SUPPORTCHAR),
            new(Companion(ResourceNames.SupportCharFull(character.charImageId), 360, 480, 1.5f, (canvas, area) => Visiting(canvas, area, who)), UIIconData.TYPE.SUPPORTCHAR),
        ];
    }

    // Each battle class has a light of its own.
    static SKColor GlowOf(Character who) =>
        Palette.Classes[(int)(MstUnit.instance.list.Find(unit => unit.unitSeriesId == who.Series)?.battleType ?? UnitElementType.None)];

    static Picture Picture(string name, float width, float height, float scale, Action<SKCanvas, SKRect> draw) =>
        new(name, width, height, 0, (canvas, _) => draw(canvas, new(0, 0, width, height))) { Scale = scale };

    /// <summary>With round corners that fit under the frames.</summary>
    static Picture Near(string name, Character who) => Picture(name, 128, 128, 2, (canvas, area) => Cut(canvas, area, () => Lit(canvas, area, who, Crop.Icon)));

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

    static Picture Tall(Character who) => Picture(ResourceNames.UnitLargeIcon(who.Series), 300, 400, 1.5f, (canvas, area) => Lit(canvas, area, who, Crop.Card));

    static Picture InBattle(Comrade who) => Picture(ResourceNames.UnitIllust(who.Series), PersonInBattle.Width, PersonInBattle.Height, 1.5f, (canvas, area) =>
    {
        using var person = who.InBattle.Paint(1.5f);
        canvas.DrawImage(person, area, SKSamplingOptions.Default);
    });

    /// <summary>Before the night, with a light of their own behind them.</summary>
    static void Lit(SKCanvas canvas, SKRect area, Character who, Crop crop)
    {
        Backdrop.Night(canvas, area, GlowOf(who));
        // Of a raised hand, a picture of the face alone would show but a piece. In stories, hands are low.
        Portraits.Draw(canvas, area, who, crop, pose: crop == Crop.Face ? Pose.InStories : Pose.AtRest);
    }

    static Picture Companion(string name, float width, float height, float scale, Action<SKCanvas, SKRect> draw) => Picture(name, width, height, scale, (canvas, area) =>
    {
        Cut(canvas, area, () => draw(canvas, area));
        Rim(canvas, area);
    });

    static void Visiting(SKCanvas canvas, SKRect area, Character who)
    {
        var (place, x) = who.Home!;
        Paint(canvas, area, Views.Moved(place, x, 0));
        Visitor.Draw(canvas, area, who, Crop.Card, Palette.Flame);
    }

    // Companions wear no frames, so theirs is part of the picture.
    static void Rim(SKCanvas canvas, SKRect area)
    {
        using var rim = Brush.Box(SKRect.Inflate(area, -5, -5), 10);
        canvas.BrassEdge(rim, 6);
    }

    /// <summary>A face in a brass ring.</summary>
    static Picture Round(string name, Character who) => Picture(name, 112, 112, 2, (canvas, area) =>
    {
        using var disc = Brush.Circle(area.MidX, area.MidY, 51);
        canvas.Save();
        canvas.ClipPath(disc, antialias: true);
        Lit(canvas, area, who, Crop.Face);
        canvas.Restore();
        canvas.BrassEdge(disc, 6);
    });

    /// <summary>The person before the place that belongs to them.</summary>
    static void AtHome(SKCanvas canvas, SKRect area, Comrade who)
    {
        var (place, x) = who.Home!;
        PaintBehind(canvas, area, Views.Moved(place, x, 0));
        using (var ground = new SKPaint { Shader = Brush.Down(new(0, area.Height * 0.75f, 0, area.Height), new(0x0a, 0x0e, 0x28, 0), new(0x0a, 0x0e, 0x28, 0x90)) }) canvas.DrawRect(area, ground);
        canvas.Glow(area.MidX, area.Height * 0.55f, area.Width * 0.62f, GlowOf(who).Lighter(0.3f), 0.35f);
        SceneLight.Draw(canvas, area, who);
    }

    /// <summary>Nearly black. What glows is left out: darkened, it would look like soot.</summary>
    static void AgainstLight(SKCanvas canvas, SKRect area, Character who)
    {
        using var dark = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([0.1f, 0, 0, 0, 0, 0, 0.05f, 0, 0, 0, 0, 0, 0.17f, 0, 0, 0, 0, 0, 4, -1]) };
        canvas.SaveLayer(dark);
        Portraits.Draw(canvas, area, who, Crop.Shape);
        canvas.Restore();
    }
}
