/*
 * Builds the help pictures from a table of records, where an entry joins a tips topic, a drawing
 * method, a spot and the words beneath. All turns the entries into raw image icons when it is
 * enumerated, and the drawing waits until a picture is rendered. Paint then sets clip and scale,
 * lets the entry's method sketch its page in units of 1280 by 720, and lays the ring and the words
 * over it. Since the ring comes from the table and not from the sketch, a spot and the coordinates
 * in its drawing method have to be changed together.
 */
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
    /// <summary>
    /// In page units. The evolution page's spot ends at 420 + 110 = 530, so its sketch is cut off
    /// here and shown larger; the arena's ends at 600 + 96 = 696 and needs the page down to 720.
    /// </summary>
    const float ActionBand = 566;

    static readonly string[] s_people = [.. new[] { Cast.Akari, Cast.Gen, Cast.Sota, Cast.Mio, Cast.Ken }.Select(who => ResourceNames.UnitIcon(who.Series))];

    // The first is the one that grows. The last is for making stars.
    static readonly string[] s_cards = [.. new[] { 100100, 109001, 109002, 100400, 100700, 100900, 109102 }.Select(ResourceNames.MemoriaIcon)];

    /// <summary>
    /// The spots repeat numbers from the drawing methods: (232, 146, 192, 386), for one, is the
    /// second person of Party, at 24 + 1 × 208.
    /// </summary>
    static readonly Help[] s_helps =
    [
        new(TipsType.Arena, Arena, (960, 600, 296, 96), "闘気をひとつ使って、よその旅団と勝負します。\n勝つと50pt、負けても5pt。"),
        new(TipsType.Expedition, Expedition, (128, 576, 744, 120), "ゲームを閉じているあいだも、旅は続きます。\n遠征中の仲間も、戦いには加われます。"),
        new(TipsType.UnitEvolution, Evolution, (726, 420, 348, 110), "灯珠と灯籠をそろえると、★と後光の火が増え、\n育てられるレベルも上がります。"),
        new(TipsType.UnitAwake, Awakening, (882, 308, 368, 84), "魂魄の欠片で、\n仲間の奥にある力を一段ずつ起こします。"),
        new(TipsType.UnitBoard, Board, (790, 222, 120, 120), "種を使って、つながった灯りをともします。\n大きな灯りには、スキルのレベルや翠環録の枠も。"),
        new(TipsType.MemoriaEnhance, CardGrowth, (512, 228, 722, 134), "別の札を重ねて、札を育てます。\n重ねた札は戻りません。大事な札はロックを。"),
        new(TipsType.MemoriaEvolution, CardEvolution, (512, 228, 292, 134), "同じ札か、進化の札を重ねると、\n★がひとつ増え、効果も強くなります。"),
        new(TipsType.Formation, Party, (232, 146, 192, 386), "絵姿を横へ引くと、並びが替わります。\n触れると入れ替え、長く押すとくわしく見られます。"),
    ];

    /// <summary>
    /// The topic's number, padded to two digits, goes into the picture's name, so changing the
    /// enum's values renames the pictures.
    /// </summary>
    public static IEnumerable<IconPicture> All => s_helps.Select(static help => new IconPicture(
        new(ResourceNames.DLImage($"Tips{(int)help.Topic:00}_01"), Width, Height, 0, (canvas, _) => Paint(canvas, help)) { Scale = 1.5f }, UIIconData.TYPE.RAWIMAGE));

    static void Paint(SKCanvas canvas, Help help)
    {
        SKRect area = new(6, 6, Width - 6, Height - 6);
        using var frame = Brush.Ticket(area, 20);
        var spot = SKRect.Create(help.Spot.X, help.Spot.Y, help.Spot.Width, help.Spot.Height);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        // A second state inside the first: the page's clip and scale must be gone before the band
        // is painted in picture units, while the ticket's outline has to go on cutting the band's
        // corners.
        canvas.Save();
        // The page down to its action band; or the whole page, smaller, if the words speak of that band.
        var (wide, bottom) = spot.Bottom < ActionBand ? (PageWidth, ActionBand) : (PageSketch.PlaceWidth, PageHeight);
        // For the cropped page this is 788 / 1280 ≈ 0.616, so the 334 units between the frame's
        // top and PictureEnd show some 543 units of page, from about 23 to 566.
        var scale = area.Width / wide;
        canvas.ClipRect(area with { Bottom = PictureEnd });
        canvas.Translate(area.Left, PictureEnd);
        canvas.Scale(scale);
        // Takes effect first on what is drawn: it puts the page's lower limit at zero and centres
        // its 1280 units in the wider place. The scale and the shift to PictureEnd follow, so
        // whatever doesn't fit is lost at the top and not at the bottom.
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
        .Part("Glass", 24, 138, 400, 300).Part("ArenaGrade1", 44, 158, 136, 136).Word("蛍火", 190, 200, 46, isGold: true).Word("10,000pt", 190, 262, 28)
        .Part("ArenaGrade2", 44, 326, 88, 88).Word("灯心", 146, 350, 28).Word("10,150pt", 146, 390, 24).Word("あと 150", 290, 370, 28, isGold: true)
        .Person(Cast.Akari, 520, 150, 260, 420).Button("ランキング", 968, 430, 288, 64).Button("報酬一覧", 968, 514, 288, 64).Button("戦闘準備", 960, 600, 296, 96, isFlame: true);

    static void Expedition(PageSketch page) => page.Place("PlaceRoad", "遠征").View(VillageGate.Open, 440, 138, 816, 414)
        .Part("WayOut", 24, 138, 400, 414).Word("遠征先を選択", 48, 200, 32)
        .Part("Glass", 128, 576, 744, 120).Icons(150, 590, 92, s_people).Button("遠征先をえらぶ", 960, 600, 296, 96, isFlame: true);

    static void Evolution(PageSketch page) => page.Place("PlaceKiln", "進化").Person(Cast.Hinata, 100, 150, 330, 430)
        .Part("Glass", 544, 138, 712, 250).Icons(570, 170, 180, ResourceNames.UnitIcon(Cast.Hinata.Series))
        .Values(800, 178, 420, 34, ("Lv.", "24/40 → 24/50"), ("HP", "3980 → 4620"), ("ATK", "742 → 861"), ("DEF", "311 → 360"))
        .Part("Glass", 544, 400, 712, 150).Icons(738, 425, 100, ResourceNames.ItemIcon(2001), ResourceNames.ItemIcon(2011), ResourceNames.ItemIcon(2020));

    /// <summary>Two steps are taken, and the third is next.</summary>
    static void Awakening(PageSketch page)
    {
        var piece = ResourceNames.SoulPieceIcon(Cast.Jin.Series);
        page.Place("PlaceStars", "覚醒").Person(Cast.Jin, 390, 150, 380, 430)
            .Part("Glass", 24, 138, 296, 400).Icons(107, 160, 130, ResourceNames.UnitIcon(Cast.Jin.Series)).Values(48, 330, 248, 28, ("HP", "6240"), ("ATK", "1510"), ("DEF", "620"))
            .Icons(48, 452, 72, piece).Word("64", 140, 488, 34);
        foreach (var (i, (x, cost)) in new[] { (838, 10), (870, 20), (882, 30), (870, 50), (838, 80) }.Index())
        {
            // The steps climb from the bottom by 94 units, so the third, i = 2, lies at 496 - 188
            // = 308, where the table has its ring.
            var y = 496 - i * 94;
            page.Part("ButtonNight", x, y, 368, 84).Word("ATK +30", x + 106, y + 28, 26).Word("HP +200", x + 106, y + 60, 22, isGold: true);
            if (i < 2) page.Part("BoardAwakeLock", x + 10, y + 2, 80, 80);
            else page.Icons(x + 14, y + 6, 72, piece).Word($"×{cost}", x + 280, y + 42, 30);
        }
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
            // Odd columns hang 30 units lower. For i = 7, column 1 and row 1 give x = 382 and y =
            // 320, and (21 + 1) % 4 = 2 picks Green.
            page.Part($"Board{cells[(i * 3 + row) % cells.Length]}{(i is 0 or 1 or 6 or 7 or 8 or 12 ? "" : "Closed")}", 242 + column * 140, 172 + row * 118 + column % 2 * 30, 96, 96);
        }

        page.Part("BoardWhite", 790, 222, 120, 120);
    }

    static void CardGrowth(PageSketch page) => CardBench(page, "翠環録の強化").Icons(520, 230, 130, s_cards[1..6])
        .Values(520, 474, 300, 34, ("Lv.", "8 → 15"), ("HP", "110 → 172")).Values(900, 474, 320, 34, ("ATK", "43 → 66"), ("DEF", "12 → 18"));

    static void CardEvolution(PageSketch page) => CardBench(page, "翠環録の進化").Icons(520, 230, 130, s_cards[0], s_cards[^1]).Word("★★ → ★★★", 850, 295, 52, isGold: true)
        .Values(520, 474, 300, 34, ("効果", "4% → 6%"), ("HP", "49 → 77")).Values(900, 474, 320, 34, ("ATK", "21 → 33"), ("DEF", "6 → 9"));

    static PageSketch CardBench(PageSketch page, string title) => page.Place("PlaceLibrary", title)
        .Icons(90, 170, 340, s_cards[0]).Part("Glass", 490, 160, 766, 240).Word("重ねる札", 520, 194, 28, isGold: true).Part("Glass", 490, 420, 766, 136);

    static void Party(PageSketch page)
    {
        page.Place("PlaceTent", "部隊編成");
        foreach (var (i, person) in new[] { Cast.Seika, Cast.Ken, Cast.Mio, Cast.Sota, Cast.Gen, Cast.Akari }.Index()) page.Person(person, 24 + i * 208, 146, 192, 386);
        page.Tabs(420, 78, 96, "第1隊", "第2隊", "第3隊");
    }

    /// <param name="Spot">What the words speak of, in the page's units.</param>
    sealed record Help(TipsType Topic, Action<PageSketch> Draw, (float X, float Y, float Width, float Height) Spot, string Text);
}
