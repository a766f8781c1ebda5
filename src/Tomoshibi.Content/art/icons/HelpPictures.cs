using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What the question marks of the menus tell: each page in small, with a ring round what one does there.</summary>
static class HelpPictures
{
    const float Width = 800;
    const float Height = 450;
    const float PictureEnd = 340;
    const float PageWidth = 1280;
    const float PageHeight = 720;
    const float ActionBand = 566;

    static readonly string[] s_people = [.. new[] { Cast.Akari, Cast.Gen, Cast.Sota, Cast.Mio, Cast.Ken }.Select(who => ResourceNames.UnitIcon(who.Series))];
    static readonly string[] s_cards = [.. new[] { 100100, 100400, 100700, 100900 }.Select(ResourceNames.MemoriaIcon)];

    static readonly Help[] s_helps =
    [
        new(TipsType.Arena, Arena, (960, 600, 296, 96), "闘気をひとつ使って、よその旅団と勝負します。\n勝つと50pt、負けても5pt。"),
        new(TipsType.Expedition, Expedition, (128, 576, 744, 120), "ゲームを閉じているあいだも、旅は続きます。\n遠征中の仲間も、戦いには加われます。"),
        new(TipsType.UnitEvolution, Evolution, (600, 424, 420, 100), "灯珠と灯籠をそろえると、★と後光の火が増え、\n育てられるレベルも上がります。"),
        new(TipsType.UnitAwake, Awakening, (600, 170, 560, 96), "魂魄の欠片で、\n仲間の奥にある力を一段ずつ起こします。"),
        new(TipsType.UnitBoard, Board, (692, 222, 120, 120), "種を使って、つながった灯りをともします。\n大きな灯りには、スキルのレベルや翠環録の枠も。"),
        new(TipsType.MemoriaEnhance, CardGrowth, (520, 230, 470, 130), "別の札を重ねて、札を育てます。\n重ねた札は戻りません。大事な札はロックを。"),
        new(TipsType.MemoriaEvolution, CardEvolution, (520, 230, 130, 130), "同じ札か、進化の札を重ねると、\n★がひとつ増え、効果も強くなります。"),
        new(TipsType.Formation, Party, (232, 146, 192, 386), "絵姿を横へ引くと、並びが替わります。\n触れると入れ替え、長く押すとくわしく見られます。"),
    ];

    public static IEnumerable<IconPicture> All => s_helps.Select(static help => new IconPicture(
        new(ResourceNames.DLImage($"Tips{(int)help.Topic:00}_01"), Width, Height, 0, (canvas, _) => Paint(canvas, help)) { Scale = 1.5f }, UIIconData.TYPE.RAWIMAGE));

    static void Paint(SKCanvas canvas, Help help)
    {
        SKRect area = new(6, 6, Width - 6, Height - 6);
        using var frame = Brush.Ticket(area, 20);
        var spot = SKRect.Create(help.Spot.X, help.Spot.Y, help.Spot.Width, help.Spot.Height);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        canvas.Save();
        // The page down to its action band; or the whole page, smaller, if the words speak of that band.
        var (wide, bottom) = spot.Bottom < ActionBand ? (PageWidth, ActionBand) : (PageSketch.PlaceWidth, PageHeight);
        var scale = area.Width / wide;
        canvas.ClipRect(area with { Bottom = PictureEnd });
        canvas.Translate(area.Left, PictureEnd);
        canvas.Scale(scale);
        canvas.Translate((wide - PageWidth) / 2, -bottom);
        var page = new PageSketch(canvas);
        help.Draw(page);
        page.Ring(spot);
        canvas.Restore();
        using (var band = Brush.Box(new(0, PictureEnd, Width, Height), 0)) canvas.Fill(band, Palette.Night);
        canvas.Restore();
        canvas.BrassEdge(frame, 6);
        GuidePictures.WriteLines(canvas, help.Text, 376);
    }

    static void Arena(PageSketch page) => page.Place("PlaceArena", "闘技場")
        .Part("Glass", 24, 138, 400, 300).Part("ArenaGrade1", 44, 158, 136, 136).Word("蛍火", 190, 200, 46).Word("10,000pt", 190, 262, 28)
        .Part("ArenaGrade2", 60, 326, 72, 72).Lines(150, 344, 220)
        .Person(Cast.Akari, 520, 150, 260, 420).Button("ランキング", 968, 430, 288, 64).Button("報酬一覧", 968, 514, 288, 64).Button("戦闘準備", 960, 600, 296, 96, isFlame: true);

    static void Expedition(PageSketch page) => page.Place("PlaceRoad", "遠征")
        .Part("Glass", 24, 138, 392, 420).Word("遠征先を選択", 48, 200, 28).Lines(48, 260, 280)
        .Part("Glass", 128, 576, 744, 120).Icons(150, 590, 92, s_people).Button("遠征先をえらぶ", 960, 600, 296, 96, isFlame: true);

    static void Evolution(PageSketch page) => page.Place("PlaceCamp", "進化").Person(Cast.Hinata, 100, 150, 330, 430)
        .Part("Glass", 552, 150, 704, 200).Icons(570, 170, 96, ResourceNames.UnitIcon(Cast.Hinata.Series)).Word("Lv. 24/40　→　24/50", 710, 196, 28).Lines(710, 240, 440, 3)
        .Part("Glass", 552, 358, 704, 200).Icons(600, 424, 100, ResourceNames.ItemIcon(2001), ResourceNames.ItemIcon(2011), ResourceNames.ItemIcon(2020)).Button("進化", 1024, 600, 232, 96, isFlame: true);

    static void Awakening(PageSketch page)
    {
        page.Place("PlaceCamp", "覚醒").Person(Cast.Jin, 100, 150, 330, 430);
        for (var i = 0; i < 4; i++) page.Part("Glass", 600, 170 + i * 108, 560, 96).Icons(616, 182 + i * 108, 72, ResourceNames.SoulPieceIcon(Cast.Jin.Series)).Lines(720, 204 + i * 108, 320);
        page.Button("覚醒", 1024, 600, 232, 96, isFlame: true);
    }

    static void Board(PageSketch page)
    {
        page.Place("PlaceStars", "能力解放").Part("Glass", 200, 150, 880, 400);
        string[] cells = ["Red", "Blue", "Green", "Purple"];
        for (var i = 0; i < 18; i++)
        {
            // A large cell takes the place of two.
            if (i is 4 or 10) continue;

            var (column, row) = (i % 6, i / 6);
            page.Part($"Board{cells[(i * 3 + row) % cells.Length]}{(i is 0 or 1 or 6 or 7 or 8 or 12 ? "" : "Closed")}", 220 + column * 122, 172 + row * 118 + column % 2 * 30, 96, 96);
        }

        page.Part("BoardWhite", 692, 222, 120, 120).Button("解放", 1024, 600, 232, 96, isFlame: true);
    }

    static void CardGrowth(PageSketch page) => CardBench(page, "翠環録の強化").Icons(520, 230, 130, s_cards[1..4]).Button("強化", 1024, 600, 232, 96, isFlame: true);

    static void CardEvolution(PageSketch page) => CardBench(page, "翠環録の進化").Icons(520, 230, 130, s_cards[0]).Button("進化", 1024, 600, 232, 96, isFlame: true);

    static PageSketch CardBench(PageSketch page, string title) => page.Place("PlaceLibrary", title)
        .Icons(90, 170, 330, s_cards[0]).Part("Glass", 490, 170, 766, 250).Word("重ねる札", 520, 200, 22).Part("Glass", 490, 440, 766, 120).Lines(520, 470, 500, 3);

    static void Party(PageSketch page)
    {
        page.Place("PlaceTent", "部隊編成");
        foreach (var (i, person) in new[] { Cast.Seika, Cast.Ken, Cast.Mio, Cast.Sota, Cast.Gen, Cast.Akari }.Index()) page.Person(person, 24 + i * 208, 146, 192, 386);
        page.Tabs(420, 78, 96, "第1隊", "第2隊", "第3隊")
            .Part("Glass", 128, 570, 300, 126).Icons(144, 586, 92, ResourceNames.UnitIcon(Cast.Shifu.Series)).Word("同行の仲間", 256, 616, 22).Lines(256, 650, 130, 1)
            .Button("保存", 960, 600, 296, 96, isFlame: true);
    }

    /// <param name="Spot">What the words speak of, in the page's units.</param>
    sealed record Help(TipsType Topic, Action<PageSketch> Draw, (float X, float Y, float Width, float Height) Spot, string Text);
}
