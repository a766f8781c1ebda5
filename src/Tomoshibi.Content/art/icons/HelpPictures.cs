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

    static readonly string[] s_people = [.. Portraits.Company.Take(6).Select(ResourceNames.UnitIcon)];
    static readonly string[] s_cards = [.. new[] { 100100, 100400, 100700, 100900, 100200, 101000 }.Select(ResourceNames.MemoriaIcon)];
    static readonly string[] s_crystals = [.. Enumerable.Range(1001, 3).Select(ResourceNames.ItemIcon)];

    static readonly Help[] s_helps =
    [
        new(TipsType.Arena, 1, Arena, (960, 600, 296, 96), "闘気をひとつ使って、よその旅団と勝負します。\n勝つと50pt、負けても5pt。"),
        new(TipsType.Arena, 2, Arena, (968, 516, 288, 60), "シーズンの終わりは、月曜の朝4時。\n順位と段位に応じて、報酬が届きます。"),
        new(TipsType.Expedition, 1, Expedition, (960, 600, 296, 96), "行き先と仲間をえらんで送り出します。\nゲームを閉じているあいだも、旅は続きます。"),
        new(TipsType.Expedition, 2, Expedition, (128, 576, 744, 120), "帰ってきたら「出迎える」。\n遠征中の仲間も、戦いには加われます。"),
        new(TipsType.UnitEnhance, 1, Growth, (566, 424, 330, 100), "練気の水晶をえらんで「強化」。\n大きい水晶ほど、経験も多く入ります。"),
        new(TipsType.UnitEvolution, 1, Evolution, (600, 424, 420, 100), "灯珠と灯籠をそろえると、★と後光の火が増え、\n育てられるレベルも上がります。"),
        new(TipsType.UnitAwake, 1, Awakening, (600, 170, 560, 96), "魂魄の欠片で、\n仲間の奥にある力を一段ずつ起こします。"),
        new(TipsType.UnitBoard, 1, Board, (342, 206, 84, 84), "種を使って、つながった灯りをともします。\nともした数だけ、仲間は強くなります。"),
        new(TipsType.UnitBoard, 2, Board, (692, 222, 120, 120), "大きな灯りには、スキルのレベルや\n翠環録の枠が眠っています。"),
        new(TipsType.MemoriaEnhance, 1, CardGrowth, (520, 230, 470, 130), "別の札を重ねて、札を育てます。\n重ねた札は戻りません。大事な札はロックを。"),
        new(TipsType.MemoriaEvolution, 1, CardEvolution, (520, 230, 130, 130), "同じ札か、進化の札を重ねると、\n★がひとつ増え、効果も強くなります。"),
        new(TipsType.Formation, 1, Party, (232, 146, 192, 386), "絵姿を横へ引くと、並びが替わります。\n触れると入れ替え、長く押すとくわしく見られます。"),
        new(TipsType.Arena_Formation, 1, ArenaParty, (960, 600, 296, 96), "闘技場へは4人で挑みます。\n並べ終えたら、保存してから「対戦」へ。"),
        new(TipsType.SupportChar, 1, Party, (128, 570, 300, 126), "部隊には、同行の仲間がひとり付きます。\n戦いのとき、横から手を貸してくれます。"),
        new(TipsType.SupportSetting, 1, Lending, (24, 146, 192, 386), "ここに置いた仲間は、\nよその旅団の助っ人に出かけます。"),
        new(TipsType.Support, 1, Helpers, (20, 146, 596, 182), "よその旅団から、助っ人をひとり借ります。\nフレンドなら、雲嶺ポイントが倍になります。"),
        new(TipsType.Exercise, 1, Grounds, (334, 290, 896, 124), "育てる素材は、修練場で手に入ります。\n閉まっている日も、鍵があれば開きます。"),
        new(TipsType.MainStory, 1, Chapters, (28, 206, 368, 386), "章をえらんで、灯りの道を進みます。\n進むほど、できることも増えていきます。"),
        new(TipsType.SubStory, 1, Chapters, (170, 140, 132, 38), "旅の合間の、仲間たちの話。\n急ぎません。お茶でもどうぞ。"),
        new(TipsType.UnitList, 1, Comrades, (952, 620, 300, 72), "仲間をえらんで、強化や進化へ。\n長く押すと、くわしい姿が見られます。"),
        new(TipsType.MemoriaList, 1, Cards, (42, 156, 118, 118), "集めた翠環録が並んでいます。\n長く押すと、札の物語が読めます。"),
        new(TipsType.Shop, 1, Stall, (40, 300, 262, 46), "集めた素材やポイントを、\n品物と取り替えられます。"),
        new(TipsType.Mission, 1, Missions, (186, 100, 264, 42), "毎日の任務は朝4時、毎週の任務は\n月曜の朝4時に新しくなります。"),
        new(TipsType.Summons, 1, Summons, (1112, 354, 142, 40), "灯札に火をともして、仲間や翠環録を呼びます。\n出会いの割合は「提供割合」で見られます。"),
        new(TipsType.ItemList, 1, Bag, (44, 156, 110, 110), "旅の荷物ッス。押すと、使いみちが\n読めるッス。"),
        new(TipsType.PlayerInfo, 1, Profile, (226, 124, 828, 50), "名前とひとことは、ここで変えられます。\n名前は、はじめの1回だけ無料です。"),
        new(TipsType.GameSetting, 1, Options, (40, 184, 576, 56), "音の大きさや画質を変えられます。\n動きが重いときは、画質を下げてみてください。"),
    ];

    public static IEnumerable<IconPicture> All => s_helps.Select(static help => new IconPicture(
        new(ResourceNames.DLImage($"Tips{(int)help.Topic:00}_{help.Page:00}"), Width, Height, 0, (canvas, _) => Paint(canvas, help)) { Scale = 1.5f }, UIIconData.TYPE.RAWIMAGE));

    static void Paint(SKCanvas canvas, Help help)
    {
        SKRect area = new(6, 6, Width - 6, Height - 6);
        using var frame = Brush.Ticket(area, 20);
        var spot = SKRect.Create(help.Spot.X, help.Spot.Y, help.Spot.Width, help.Spot.Height);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        canvas.Save();
        // As wide as the page, above its action band. Where the words speak of that the whole page is seen, smaller and in more of its place.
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

    static void Arena(PageSketch page) => page.Place("PlaceStars", "闘技場")
        .Part("Glass", 24, 138, 400, 300).Word("蛍火", 190, 200, 46).Word("10,000pt", 190, 262, 28).Lines(60, 340, 260)
        .Person(100100, 520, 150, 260, 420).Button("ランキング", 968, 430, 288, 64).Button("報酬一覧", 968, 514, 288, 64).Button("戦闘準備", 960, 600, 296, 96, isFlame: true);

    static void Expedition(PageSketch page) => page.Place("PlaceRoad", "遠征")
        .Part("Glass", 24, 138, 392, 420).Word("遠征先を選択", 48, 200, 28).Lines(48, 260, 280)
        .Part("Glass", 128, 576, 744, 120).Icons(150, 590, 92, s_people[..5]).Button("遠征先をえらぶ", 960, 600, 296, 96, isFlame: true);

    static void Growth(PageSketch page) => Bench(page, "強化", "Lv. 24　→　Lv. 31").Icons(566, 424, 100, s_crystals)
        .Button("すべて戻す", 1090, 364, 150, 36).Button("強化", 1024, 600, 232, 96, isFlame: true);

    static void Evolution(PageSketch page) => Bench(page, "進化", "Lv. 24/40　→　24/50")
        .Icons(600, 424, 100, ResourceNames.ItemIcon(2001), ResourceNames.ItemIcon(2011), ResourceNames.ItemIcon(2020)).Button("進化", 1024, 600, 232, 96, isFlame: true);

    /// <summary>Where people grow: who they are, and below it what it takes.</summary>
    static PageSketch Bench(PageSketch page, string title, string level) => page.Place("PlaceCamp", title)
        .Person(101100, 100, 150, 330, 430).Part("Glass", 552, 150, 704, 200).Icons(570, 170, 96, ResourceNames.UnitIcon(101100)).Word(level, 710, 196, 28).Lines(710, 240, 440, 3)
        .Part("Glass", 552, 358, 704, 200);

    static void Awakening(PageSketch page)
    {
        page.Place("PlaceCamp", "覚醒").Person(101000, 100, 150, 330, 430);
        for (var i = 0; i < 4; i++) page.Part("Glass", 600, 170 + i * 108, 560, 96).Icons(616, 182 + i * 108, 72, ResourceNames.SoulPieceIcon(101000)).Lines(720, 204 + i * 108, 320);
        page.Button("覚醒", 1024, 600, 232, 96, isFlame: true);
    }

    static void Board(PageSketch page)
    {
        page.Place("PlaceStars", "能力解放").Part("Glass", 200, 150, 880, 400);
        for (var i = 0; i < 18; i++)
        {
            // A great one takes the place of two.
            if (i is 4 or 10) continue;

            var (column, row) = (i % 6, i / 6);
            page.Part(i is 1 or 6 or 7 ? "PlusCoin" : "ButtonRound", 220 + column * 122, 176 + row * 118 + column % 2 * 30, 84, 84);
        }

        page.Part("ButtonRound", 692, 222, 120, 120).Part("IconLantern", 722, 250, 60, 60).Button("解放", 1024, 600, 232, 96, isFlame: true);
    }

    static void CardGrowth(PageSketch page) => CardBench(page, "翠環録の強化").Icons(520, 230, 130, s_cards[1..4]).Button("強化", 1024, 600, 232, 96, isFlame: true);

    static void CardEvolution(PageSketch page) => CardBench(page, "翠環録の進化").Icons(520, 230, 130, s_cards[0]).Button("進化", 1024, 600, 232, 96, isFlame: true);

    static PageSketch CardBench(PageSketch page, string title) => page.Place("PlaceLibrary", title)
        .Icons(90, 170, 330, s_cards[0]).Part("Glass", 490, 170, 766, 250).Word("重ねる札", 520, 200, 22).Part("Glass", 490, 440, 766, 120).Lines(520, 470, 500, 3);

    static void Party(PageSketch page) => Line(page, "部隊編成", 101200, 100500, 100400, 100300, 100200, 100100).Tabs(420, 78, 96, "第1隊", "第2隊", "第3隊")
        .Part("Glass", 128, 570, 300, 126).Icons(144, 586, 92, ResourceNames.UnitIcon(3010100)).Word("同行の仲間", 256, 616, 22).Lines(256, 650, 130, 1);

    static void ArenaParty(PageSketch page) => Line(page, "闘技場の部隊", 100400, 100300, 100200, 100100);

    static void Lending(PageSketch page) => Line(page, "助っ人に出す仲間", 100100, 100300, 100800, 101000, 100500, 100400);

    static PageSketch Line(PageSketch page, string title, params ReadOnlySpan<int> people)
    {
        page.Place("PlaceTent", title);
        for (var i = 0; i < people.Length; i++) page.Person(people[i], 648 + (i - people.Length / 2) * 208, 146, 192, 386);
        return page.Button("保存", 960, 600, 296, 96, isFlame: true);
    }

    static void Helpers(PageSketch page)
    {
        page.Place("PlaceCamp", "助っ人");
        for (var i = 0; i < 6; i++)
        {
            var (x, y) = (20 + i % 2 * 616, 146 + i / 2 * 198);
            page.Part("Glass", x, y, 596, 182).Icons(x + 18, y + 14, 94, s_people[i]).Lines(x + 130, y + 30, 240, 3).Lines(x + 18, y + 136, 500, 1);
        }

        page.Button("助っ人なしで進む", 960, 624, 296, 72);
    }

    static void Grounds(PageSketch page)
    {
        page.Place("PlaceRoad", "鍛錬").Tabs(26, 146, 92, "開放中", "すべて");
        foreach (var (y, name) in new[] { (152f, "練気の修練場"), (290, "福蛙の池") }) page.Part("Glass", 334, y, 896, 124).Word(name, 364, y + 60, 28).Lines(660, y + 34, 330);
        page.Part("IconLock", 620, 332, 40, 40).Icons(960, 320, 64, ResourceNames.ItemIcon(5001));
    }

    static void Chapters(PageSketch page)
    {
        page.Place("PlaceRoad", "物語").Tabs(26, 140, 132, "物語", "幕間");
        foreach (var (x, series, number, name) in new[] { (28f, 100100, "第一章", "消えない種火"), (428, 100200, "第二章", "雲嶺の門") })
            page.Person(series, x, 206, 368, 386).Word(number, x + 22, 496, 22).Word(name, x + 22, 534, 34);
    }

    static void Comrades(PageSketch page) => page.Place("PlaceCamp", "仲間")
        .Person(100100, 100, 150, 300, 420).Part("Glass", 552, 138, 704, 450).Rows(3, 576, 190, 98, s_people)
        .Button("覚醒", 552, 620, 160, 72).Button("進化", 732, 620, 200, 72).Button("強化", 952, 620, 300, 72, isFlame: true);

    static void Cards(PageSketch page) => page.Place("PlaceLibrary", "翠環録の一覧")
        .Part("Glass", 24, 138, 1232, 466).Rows(3, 42, 156, 118, [.. s_cards, .. s_cards[..3]])
        .Button("売却", 680, 628, 156, 62).Button("進化", 852, 628, 156, 62).Button("強化", 1026, 624, 230, 72, isFlame: true);

    static void Stall(PageSketch page)
    {
        page.Place("PlaceMarket", "ショップ").Tabs(350, 78, 200, "仙桃石ショップ", "四不象人形ショップ", "各種交換");
        for (var i = 0; i < 4; i++)
            page.Part("Glass", 28 + i * 306, 148, 288, 206).Icons(42 + i * 306, 162, 84, ResourceNames.ItemIcon(i < 3 ? 1001 + i : 3011)).Lines(140 + i * 306, 180, 140)
                .Part("Purse", 40 + i * 306, 300, 262, 44).Part("CurrencyStone", 116 + i * 306, 304, 34, 34).Word("50", 164 + i * 306, 321, 22);
    }

    static void Missions(PageSketch page)
    {
        page.Place("PlaceCamp", "").Part("Panel", 142, 60, 996, 600).Tabs(186, 100, 126, "毎日", "毎週", "旅の歩み", "イベント");
        for (var i = 0; i < 4; i++)
            page.Part("PanelRow", 190, 162 + i * 92, 892, 80).Icons(204, 172 + i * 92, 60, ResourceNames.ItemIcon(1001 + i % 3)).Lines(290, 186 + i * 92, 440, isOnPaper: true)
                .Button("受け取る", 902, 176 + i * 92, 160, 50);
        page.Button("まとめて受け取る", 492, 576, 296, 58, isFlame: true);
    }

    static void Summons(PageSketch page)
    {
        page.Place("PlaceSummons", "召喚").Part("PanelRow", 26, 146, 300, 60).Word("星の降る夜", 48, 175, 28, isOnPaper: true);
        foreach (var (y, name) in new[] { (222f, "灯火召喚"), (298, "翠環録召喚"), (374, "灯札召喚") }) page.Part("Glass", 26, y, 276, 60).Word(name, 48, y + 29, 22);
        page.Person(101200, 400, 140, 400, 440).Part("Glass", 962, 138, 292, 200).Word("天宮 星歌", 1000, 280, 34)
            .Button("くわしく", 962, 354, 140, 40).Button("提供割合", 1112, 354, 142, 40).Button("1回召喚", 650, 610, 292, 82).Button("10回召喚", 962, 602, 292, 90, isFlame: true);
    }

    static void Bag(PageSketch page) => page.Place("PlaceLibrary", "持ち物")
        .Rows(3, 44, 156, 110, [.. s_crystals, ResourceNames.ItemIcon(3011), ResourceNames.ItemIcon(102)])
        .Part("Glass", 760, 150, 496, 410).Icons(790, 180, 130, s_crystals[0]).Word("練気の水晶・小", 944, 210, 28).Lines(944, 256, 260, 3);

    static void Profile(PageSketch page) => page.Place("PlaceCamp", "").Part("Panel", 180, 70, 920, 580)
        .Part("Field", 226, 124, 292, 50).Word("ルカ", 246, 149, 24, isOnPaper: true).Part("Field", 564, 124, 490, 50).Word("よろしくお願いします。", 584, 149, 24, isOnPaper: true)
        .Icons(286, 226, 120, ResourceNames.UnitIcon(100100)).Lines(226, 390, 220, 3, isOnPaper: true).Part("PanelInset", 672, 268, 372, 240).Icons(690, 290, 76, s_people[..4]);

    static void Options(PageSketch page)
    {
        page.Place("PlaceTent", "オプション").Part("Glass", 28, 138, 600, 270).Part("Glass", 28, 424, 600, 150).Part("Glass", 652, 138, 600, 350).Lines(680, 190, 300, 6);
        foreach (var (i, name) in new[] { "音楽", "効果音", "ボイス" }.Index())
            page.Word(name, 60, 212 + i * 70, 26).Part("SliderBack", 220, 204 + i * 70, 320, 16).Part("SliderFill", 220, 204 + i * 70, 220 - i * 40, 16).Part("SliderKnob", 420 - i * 40, 192 + i * 70, 40, 40);
        page.Word("画質", 60, 500, 26).Tabs(310, 480, 80, "低", "中", "高");
    }

    /// <param name="Spot">What the words speak of, in the page's units.</param>
    sealed record Help(TipsType Topic, int Page, Action<PageSketch> Draw, (float X, float Y, float Width, float Height) Spot, string Text);
}
