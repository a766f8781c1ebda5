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

    static readonly Dictionary<int, Action<SKCanvas>> s_figures = People.Units.Concat(People.Companions)
        .Select(person => KeyValuePair.Create(person.Key, (Action<SKCanvas>)(canvas => PortraitPainter.PaintCentered(canvas, person.Value))))
        .Concat(Creatures.All)
        .ToDictionary();

    static readonly Dictionary<int, Action<SKCanvas>> s_homes = new()
    {
        [100100] = MemoriaPictures.Campfire,
        [100200] = MemoriaPictures.ClosedGate,
        [100300] = MemoriaPictures.StoneLanterns,
        [100400] = MemoriaPictures.WaterMoon,
        [100500] = MemoriaPictures.BrokenBell,
        [100600] = Places.Rooftops,
        [100700] = MemoriaPictures.Firework,
        [100800] = Places.Library,
        [100900] = Places.Rooftops,
        [101000] = MemoriaPictures.StoneLanterns,
        [101100] = MemoriaPictures.PalaceWindow,
        [101200] = MemoriaPictures.FallenStar,
    };

    public static IEnumerable<IconPicture> All =>
    [
        .. s_figures.Keys.SelectMany(Fighter),
        .. People.Units.Keys.SelectMany((series, index) => Comrade(series, index + 1)),
        new(Unknown(ResourceNames.UnitIcon(UnknownIcon), hasRim: false), UIIconData.TYPE.UNIT),
        new(Unknown(ResourceNames.SupportCharIcon(UnknownIcon), hasRim: true), UIIconData.TYPE.SUPPORTCHAR),
        .. s_speakers.Select(speaker => new IconPicture(Round(ResourceNames.TalkUnitIcon(speaker.Icon), speaker.Series), UIIconData.TYPE.TALK_ICON)),
        .. MstSupportchar.instance.list.SelectMany(Companion),
        .. MstUserIcon.instance.list.Select((icon, index) => new IconPicture(
            // The first is the companion that everybody starts with.
            Round(ResourceNames.PlayerIcon(icon.id), index == 0 ? 3010100 : People.Units.Keys.ElementAt(index - 1)), UIIconData.TYPE.PLAYER)),
    ];

    static IEnumerable<IconPicture> Fighter(int series) =>
    [
        new(Near(ResourceNames.UnitIcon(series), series), UIIconData.TYPE.UNIT),
        new(Near(ResourceNames.EnemyIcon(series), series), UIIconData.TYPE.UNIT),
        new(Picture(ResourceNames.UnitLargeIcon(series), 300, 400, 1.5f, (canvas, area) =>
        {
            Backdrop.Night(canvas, area, GlowOf(series));
            UpperBody(canvas, area, series);
        }), UIIconData.TYPE.UNIT_LARGE),
        new(Picture(ResourceNames.UnitUpperBody(series), 480, 640, 1.5f, (canvas, area) => Lit(canvas, area, figure => UpperBody(figure, area, series))), UIIconData.TYPE.RAWIMAGE),
    ];

    static IEnumerable<IconPicture> Comrade(int series, int number) =>
    [
        new(Near(ResourceNames.SoulPieceIcon(series), series), UIIconData.TYPE.SOULPIECE),
        new(Round(ResourceNames.TalkUnitIcon(number), series), UIIconData.TYPE.TALK_ICON),
        new(Picture(ResourceNames.UnitFull(series), 540, 720, 1.5f, (canvas, area) => Portrayed(canvas, area, series)), UIIconData.TYPE.RAWIMAGE),
        new(BattlePortraits.Draw(series), UIIconData.TYPE.SKILL),
    ];

    static IEnumerable<IconPicture> Companion(MstSupportchar.Param character)
    {
        var series = MstUnit.instance.Search(character.charUnitId)!.unitSeriesId;
        return
        [
            new(Companion(ResourceNames.SupportCharIcon(character.charImageId), series, 128, 128), UIIconData.TYPE.SUPPORTCHAR),
            new(Companion(ResourceNames.SupportCharFull(character.charImageId), series, 360, 480), UIIconData.TYPE.SUPPORTCHAR),
        ];
    }

    /// <summary>The face alone, round the middle of a field of 400 by 400.</summary>
    public static void Face(SKCanvas canvas, int series) => s_figures[series](canvas);

    /// <summary>People belong to their places by the light, which comes from the right: a bright rim there, night on the other side.</summary>
    static void Lit(SKCanvas canvas, SKRect area, Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(area));
        using var figure = recorder.EndRecording();

        using var rim = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(new(0xff, 0xd0, 0x88), SKBlendMode.SrcIn) };
        canvas.SaveLayer(rim);
        canvas.DrawPicture(figure, 3, -1);
        canvas.Restore();
        canvas.DrawPicture(figure);

        using var night = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix([0.5f, 0, 0, 0, 0, 0, 0.54f, 0, 0, 0, 0, 0, 0.86f, 0, 0, 0, 0, 0, 1, 0]),
        };
        canvas.SaveLayer(night);
        canvas.DrawPicture(figure);
        using var side = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(
                new(area.Left, 0), new(area.MidX, 0), [SKColors.White.WithAlpha(153), SKColors.Transparent], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(area, side);
        canvas.Restore();

        // What reaches beyond the picture, such as a long blade, fades out instead of being cut off.
        using var edges = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(
                new(area.Left, 0), new(area.Right, 0),
                [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.1f, 0.9f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(area, edges);
    }

    // Each battle class has a light of its own.
    static SKColor GlowOf(int series) =>
        Palette.Classes[(int)(MstUnit.instance.list.Find(unit => unit.unitSeriesId == series)?.battleType ?? UnitElementType.None)];

    static Picture Picture(string name, float width, float height, float scale, Action<SKCanvas, SKRect> draw) =>
        new(name, width, height, 0, (canvas, _) => draw(canvas, new(0, 0, width, height))) { Scale = scale };

    /// <summary>With round corners that fit under the frames.</summary>
    static Picture Near(string name, int series) => Picture(name, 128, 128, 2, (canvas, area) => Cut(canvas, area, () =>
    {
        Backdrop.Night(canvas, area, GlowOf(series));
        Paint(canvas, area, s_figures[series]);
    }));

    static void Cut(SKCanvas canvas, SKRect area, Action draw)
    {
        using var shape = Brush.Box(SKRect.Inflate(area, -5, -5), 10);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        draw();
        canvas.Restore();
    }

    static Picture Unknown(string name, bool hasRim) => Picture(name, 128, 128, 2, (canvas, area) =>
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

    static Picture Companion(string name, int series, float width, float height) => Picture(name, width, height, width > 200 ? 1.5f : 2, (canvas, area) =>
    {
        Cut(canvas, area, () =>
        {
            Backdrop.Night(canvas, area, GlowOf(series));
            Standing(canvas, area, series);
        });
        Rim(canvas, area);
    });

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
        Backdrop.Night(canvas, area, GlowOf(series));
        Paint(canvas, area, s_figures[series]);
        canvas.Restore();
        canvas.BrassEdge(disc, 6);
    });

    // Tall pictures show people from the lower edge up, so that nobody is cut off in the air.
    static void Standing(SKCanvas canvas, SKRect area, int series)
    {
        canvas.Save();
        canvas.Translate(0, (area.Height - area.Width) / 2);
        Paint(canvas, new(area.Left, area.Top - area.Height, area.Right, area.Bottom + area.Height), field =>
        {
            field.Scale(area.Height > area.Width ? 1.12f : 1);
            field.Translate(0, area.Height > area.Width ? -20 : 0);
            s_figures[series](field);
        });
        canvas.Restore();
    }

    /// <summary>The person from head to foot, before what they come from.</summary>
    static void Portrayed(SKCanvas canvas, SKRect area, int series)
    {
        var glow = GlowOf(series);
        Paint(canvas, area, s_homes[series]);
        using (var dusk = new SKPaint { Shader = Brush.Down(area, new(0x0a, 0x0e, 0x28, 0x30), new(0x0a, 0x0e, 0x28, 0xa0)) }) canvas.DrawRect(area, dusk);
        canvas.Glow(area.MidX, area.Height * 0.55f, area.Width * 0.62f, glow.Lighter(0.3f), 0.6f);
        using (var shade = Brush.Circle(0, 0, 1))
        {
            canvas.Save();
            canvas.Translate(area.MidX, 690);
            canvas.Scale(130, 15);
            canvas.Fill(shade, new SKColor(0x05, 0x07, 0x18, 0x90));
            canvas.Restore();
        }

        canvas.Translate(area.MidX, 12);
        canvas.Scale(0.635f);
        canvas.Translate(-256, 0);
        Figure(canvas, series);
    }

    public static void UpperBody(SKCanvas canvas, SKRect area, int series)
    {
        if (!People.Units.ContainsKey(series))
        {
            Standing(canvas, area, series);
            return;
        }

        canvas.Translate(area.MidX, 0);
        canvas.Scale(area.Width / 500);
        canvas.Translate(-256, -24);
        Figure(canvas, series);
    }

    static void Figure(SKCanvas canvas, int series)
    {
        var unit = MstUnit.instance.list.Find(unit => unit.unitSeriesId == series)!;
        PortraitPainter.PaintFigure(canvas, People.Units[series], unit.weaponType1, GlowOf(series));
    }
}
