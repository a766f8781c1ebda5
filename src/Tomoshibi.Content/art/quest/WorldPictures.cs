/*
 * Builds the world pictures from the landscapes, the master data and s_scenes, which maps a
 * section's id to its scene. Strip makes a section's strip with its name, Chapter yields an open
 * and a closed card, and PaintCard paints either of them. Story and Tall turn a place's name into
 * something that paints it. The list reads MstSection and MstWorld while it is enumerated, so both
 * have to be loaded by then.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The pictures of worlds: their landscapes, a card for each chapter, and a strip for each section.</summary>
static class WorldPictures
{
    /// <summary>
    /// The card's dusk and hero use these sizes too, but the heights of its gradient and words are
    /// fixed numbers made to fit them.
    /// </summary>
    const float CardWidth = 376;
    const float CardHeight = 392;

    // The scene behind a section.
    static readonly Dictionary<int, Action<SKCanvas>> s_scenes = new()
    {
        [10100] = Story("里の門"), [10200] = Tall("港"), [10300] = Story("森"),
        [20100] = Story("石段"), [20200] = Story("関所"), [20300] = Tall("大門"),
        [2010100] = Tall("辻"), [2020100] = Story("石段・下"), [3010100] = Story("野営地"),
        [5010100] = Story("窯"), [5020100] = Story("水鏡"), [6010100] = Story("丘"), [7010200] = Story("関所・中"), [7020100] = FrogPond.Paint,
    };

    /// <summary>
    /// A section without a scene gets no strip. A training ground's backdrop looks its scene up
    /// while painting, and there a missing id would throw, so each such section needs an entry in
    /// s_scenes.
    /// </summary>
    public static IEnumerable<IconPicture> All =>
    [
        .. Landscapes.All.Select(static land => new IconPicture(
            new(ResourceNames.WorldImage($"World{land.World:0000}_bk"), 1600, 960, 0, (canvas, _) => Landscapes.Paint(canvas, land.Name, land.Paint)) { Scale = 0.75f },
            UIIconData.TYPE.RAWIMAGE)),
        .. MstSection.instance.list.Where(static section => s_scenes.ContainsKey(section.id)).Select(Strip),
        .. MstSection.instance.list.Where(IsTrainingGround).Select(static section => new IconPicture(
            new(ResourceNames.WorldImage($"World{section.worldId:0000}_bk"), 1600, 960, 0, (canvas, _) => canvas.At(880, 620, 1.8f, s_scenes[section.id])) { Scale = 0.75f },
            UIIconData.TYPE.RAWIMAGE)),
        .. Chapter(1, "第一章", "消えない種火", "里の門", Cast.Akari),
        .. Chapter(2, "第二章", "雲嶺の門", "石段", Cast.Gen),
        .. Chapter(21, "幕間", "灯守たちの休日", "野営地", Cast.Shifu),
        .. Chapter(999, "第三章", "近日開門", "大門", null),
    ];

    /// <param name="place">As the story calls it.</param>
    static Action<SKCanvas> Story(string place) => StoryPlaces.All[place].Paint;

    /// <summary>With the top of what towers there.</summary>
    static Action<SKCanvas> Tall(string place) => Views.Moved(Story(place), 0, 20, 0.85f);

    /// <summary>Sections of the special quests, which have no story.</summary>
    static bool IsTrainingGround(MstSection.Param section) => SPQuestCommon.IsWorldTypeSPQuest(MstWorld.instance.Search(section.worldId)!.worldType);

    /// <summary>A section's name is part of its picture; to the right of it the scene is free.</summary>
    static IconPicture Strip(MstSection.Param section)
    {
        // Counts from 1 among the sections of the same world, in the order of the list. The third
        // one is titled 第3話, while NameOf gets 2. Reordering the list thus changes both the title
        // and the picture's name.
        var index = MstSection.instance.list.Where(other => other.worldId == section.worldId).ToList().IndexOf(section) + 1;
        return new(new(WorldImageIcon.NameOf(section.worldId, index - 1), 304, 116, 0, (canvas, area) =>
        {
            var isEpisode = !IsTrainingGround(section);
            // Pushes the scene to the right, further for an episode; a guest appears only on
            // training grounds.
            Billboard.Paint(canvas, area, Views.Moved(s_scenes[section.id], isEpisode ? 222 : 180, 58, 0.42f), isEpisode ? null : QuestBanners.GuestOf(section.worldId), Palette.Flame, hasBrass: false);
            // "灯珠の修練場・表": the side stands below the name.
            var words = section.name.Split('・');
            // The length is that of the whole name: "灯珠の修練場・表" has 8 characters, so its first part
            // is written at 22, and at height 46 to leave room for the side at 78. A short name
            // without a side gets 26 and 58.
            var (size, y) = (section.name.Length > 5 && !isEpisode ? 22 : 26, isEpisode ? 72 : words.Length > 1 ? 46 : 58);
            if (isEpisode) Writing.Write(canvas, $"第{index}話", 20, 38, 18, Palette.Gold, Palette.NightTop, SKTextAlign.Left);
            if (words.Length > 1) Writing.Write(canvas, words[1], 20, 78, 22, Palette.Gold, Palette.NightTop, SKTextAlign.Left);
            Writing.Write(canvas, words[0], 20, y, size, Palette.Cream, Palette.NightTop, SKTextAlign.Left);
        }), UIIconData.TYPE.RAWIMAGE);
    }

    /// <summary>The chapter's card, lit and still dark.</summary>
    static IEnumerable<IconPicture> Chapter(int world, string number, string name, string place, Character? hero)
    {
        // Both cards come from the same arguments, so they differ only in what PaintCard does with
        // isOpen.
        foreach (var isOpen in new[] { true, false })
            yield return new(new(QuestBannerIcon.NameOfCard(world, isOpen), CardWidth, CardHeight, 0, (canvas, area) =>
                PaintCard(canvas, area, number, name, place, hero, isOpen)), UIIconData.TYPE.RAWIMAGE);
    }

    static void PaintCard(SKCanvas canvas, SKRect area, string number, string name, string place, Character? hero, bool isOpen)
    {
        using var shape = Brush.Box(SKRect.Inflate(area, -3, -3), 20);
        // The outer Save holds the clip for everything inside the card; the inner one holds only
        // the scene's move and scale.
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        canvas.Save();
        // Whoever the chapter is about stands at the right.
        canvas.Translate(area.MidX - (hero is null ? 0 : 100), 160);
        canvas.Scale(0.94f);
        Story(place)(canvas);
        canvas.Restore();
        // The hero's box ends at 390, beyond the card's 376, and the clip cuts off what stands
        // over.
        if (hero is not null) Visitor.Draw(canvas, new(106, 18, 390, CardHeight), hero, Crop.Card with { IsAlone = false }, Palette.Flame);

        using (var dusk = new SKPaint { Shader = Brush.Down(new(0, 218, 0, 316), Palette.NightTop.WithAlpha(0), Palette.NightTop.WithAlpha(240)) })
            canvas.DrawRect(0, 218, CardWidth, CardHeight, dusk);
        // Dims scene and hero alike. It comes before the edge and the words, which therefore stay
        // clear on a closed card.
        if (!isOpen) canvas.DrawColor(Palette.NightTop.WithAlpha(150), SKBlendMode.SrcOver);
        canvas.Restore();
        canvas.BrassEdge(shape, 3.4f);
        Writing.Write(canvas, number, 26, 292, 22, Palette.Gold, Palette.NightTop, SKTextAlign.Left);
        Writing.Write(canvas, name, 26, 328, 34, isOpen ? Palette.Cream : new(0xa8, 0xae, 0xd0), Palette.NightTop, SKTextAlign.Left);
        if (isOpen) return;

        // Only closed cards get this far. The lock is 48 wide and starts 76 from the right, which
        // leaves a margin of 28. First throws if no symbol is named "Lock".
        using var padlock = Symbols.All.First(static symbol => symbol.Name == "Lock").Shape(SKRect.Create(area.Right - 76, area.Top + 22, 48, 48));
        canvas.Shadow(padlock, 5, 2);
        canvas.Fill(padlock, new SKColor(0xa8, 0xae, 0xd0));
    }
}
