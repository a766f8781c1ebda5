/*
 * Puts together the arena's menu page in code. Build makes one ArenaMenuView and passes it through
 * the helpers, which each make one section and store in the view's fields the parts that the view
 * has to reach later. The captions made with empty text are such parts, while fixed labels are
 * only added to their panel. The sections then go to PageTemplate.Page together with the view, and
 * the buttons call the view's own handlers.
 */
namespace Tomoshibi;

/// <summary>The layout of the arena's page: the standing on the left, the party's leader in the middle, and the ways on at the right.</summary>
static class ArenaPageTemplate
{
    const float Edge = 24;
    const float Panel = 400;

    /// <summary>
    /// The key is MenuPage.Folder followed by "Arena". As nameof supplies the second part, renaming
    /// the enum member changes the key as well.
    /// </summary>
    [Template(MenuPage.Folder + nameof(MenuPage.Arena))]
    static Node Build()
    {
        // Made before the sections, since they write to its fields and bind its handlers.
        var page = new ArenaMenuView();
        // C# evaluates the arguments first, so the fields that the helpers set are filled by the
        // time Page runs.
        return PageTemplate.Page(page, "PlaceArena", Leader(page), Standing(page), Record(page), Season(page), Ways(page));
    }

    static Component Leader(ArenaMenuView page)
    {
        var picture = new UINode("Leader").Add(new RawImage { RaycastTarget = false }).Sized(480, 650).At(Point.Bottom, 100, 40);
        page._Leader = picture.Node.Add(new FigurePicture { _Picture = picture, _HasStand = true });
        return picture;
    }

    static Component Standing(ArenaMenuView page)
    {
        // Texts start 16 to the right of their icon: 20 + 136 + 16 = 172 here, and 20 + 72 + 16 =
        // 108 for the next grade.
        page._GradeIconData = ArenaIcon.Build(136).At(Point.TopLeft, 20, -20);
        page._GradeText = Theme.Caption("", Theme.HeroText, Theme.Gold, Alignment.Left).Sized(210, 60).At(Point.TopLeft, 172, -28);
        page._PointText = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(210, 40).At(Point.TopLeft, 172, -92);
        page._NextGradeIconData = ArenaIcon.Build(72).At(Point.TopLeft, 20, -212);
        page._NextGradeText = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(130, 40).At(Point.TopLeft, 108, -212);
        page._NextGradeMinPt = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(130, 28).At(Point.TopLeft, 108, -252);
        page._NextGradePt = Theme.Caption("", Theme.LargeText, Theme.Flame, Alignment.Right).Sized(150, 40).At(Point.TopRight, -20, -240);
        page._GradeText.Bold = page._PointText.Bold = page._NextGradePt.Bold = true;
        // Lies across the rows of the next grade (-228 against their -212 and -252), so only one
        // of the two can be read at a time. The view gets the node to switch it.
        var top = Theme.Caption("最高の段位です", Theme.ButtonText, Theme.Gold).Sized(Panel - 40, 40).At(Point.TopLeft, 20, -228);
        page._MaxRankPanel = top.Node;
        return Theme.Frame("Glass").Sized(Panel, 306).At(Point.BottomLeft, Edge, 262).With(
            page._GradeIconData, page._GradeText, page._PointText,
            Theme.Caption("次の段位", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(160, 28).At(Point.TopLeft, 20, -178),
            Theme.Caption("あと", Theme.SmallText, Theme.Moonlight, Alignment.Right).Sized(120, 28).At(Point.TopRight, -20, -212),
            page._NextGradeIconData, page._NextGradeText, page._NextGradeMinPt, page._NextGradePt, top);
    }

    static Component Record(ArenaMenuView page)
    {
        var glass = Theme.Frame("Glass").Sized(Panel, 128).At(Point.BottomLeft, 128, Edge);
        page._Rank = Number(glass, "順位", 0);
        page._BattleCount = Number(glass, "対戦", 1);
        page._WinCount = Number(glass, "勝利", 2);
        page._Percentage = Number(glass, "勝率 ％", 3);
        return glass;
    }

    static Text Number(Component glass, string name, int column)
    {
        // Columns 0 to 2 start at 16, 100 and 184 and are 80 wide. The last starts at 268 and
        // takes 400 - 32 - 252 = 116, which ends at 384 and leaves 16 on the right as on the left.
        // Another column would need a new pitch.
        const float Pitch = 84;

        // The last column has the most digits.
        var (left, width) = (16 + column * Pitch, column == 3 ? Panel - 32 - 3 * Pitch : Pitch - 4);
        var number = Theme.Caption("", Theme.NormalText).Sized(width, 36).At(Point.Left, left, -16);
        (number.Bold, number.BestFit) = (true, true);
        glass.With(Theme.Caption(name, Theme.SmallText, Theme.Moonlight).Sized(width, 28).At(Point.Left, left, 24), number);
        return number;
    }

    static Component Season(ArenaMenuView page)
    {
        page._RemainingTimeText = Theme.Caption("", Theme.NormalText).Filling(8, 2, 8, 0);
        page._RemainingTimeText.Bold = true;
        var plate = Theme.Frame("PlatePlain").Sized(296, 44).At(Point.TopRight, -Edge, -78);
        (page._TimelimitPanel, plate.RaycastTarget) = (plate, false);
        // Swings the plate's alpha between 0.55 and 1, 0.8 seconds each way. The view holds the
        // tween apart from the plate, so it can control the blinking by itself.
        page._TimelimitBlink = plate.Node.Add(new TweenAlpha { From = 0.55f, To = 1, Duration = 0.8f, Repeat = TweenRepeat.PingPong });
        return plate.With(page._RemainingTimeText);
    }

    static Component Ways(ArenaMenuView page)
    {
        // Offsets share the column's height of 400. Counted from the bottom, the battle button
        // takes 0 to 96, the reward list 120 to 192, the ranking 200 to 272, the totaling notice
        // 282 to 310 and this button 328 to 400. Changing one height means moving its neighbours.
        var receive = Theme.Button("報酬を受け取る", page.OnButton_ReceiveReward, ButtonLook.Paper).Sized(296, 72).At(Point.TopRight, 0, 0);
        var ranking = Theme.Button("ランキング", page.OnButton_Ranking, ButtonLook.Night).Sized(296, 72).At(Point.BottomRight, 0, 200);
        var rewards = Theme.Button("報酬一覧", page.OnButton_RewardInfo, ButtonLook.Night).Sized(296, 72).At(Point.BottomRight, 0, 120);
        var prepare = Theme.GoButton("戦闘準備", page.OnButton_PrepareBattle).Sized(296, 96).At(Point.BottomRight);
        var totaling = Theme.Caption("結果を集計しています", Theme.SmallText, Theme.Gold).Sized(296, 28).At(Point.BottomRight, 0, 282);
        (page._ButtonReceiveReward, page._ButtonRanking, page._ButtonPrepareBattle, page._TotalingPanel) = (receive, ranking, prepare, totaling.Node);
        return new UINode("Ways").Add(new CanvasGroup()).Sized(296, 400).At(Point.BottomRight, -Edge, Edge).With(receive, totaling, ranking, rewards, prepare);
    }
}
