/*
 * Builds the stage page's description panel as a tree of nodes and hands the parts that change
 * later to the fields of StageDescriptionPanel. Build lays an Active and a Locked layer over the
 * same glass; Active holds the section picture with the battle and story layers, which Section,
 * Battle and Story fill. Texts start out empty, and presses go to handlers of the panel or of the
 * page. The road's _AP text must exist before Build is called, because Battle hangs it on its
 * departure button.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The glass at the bottom of the stage page, with the flame that sets out.</summary>
static class StagePanelTemplate
{
    const float Width = 920;
    const float Height = 128;

    /// <summary>Icons of the enemies and things of a stage: their size, and how many are shown.</summary>
    public const float IconSize = 58;
    /// <summary>
    /// Four icons with gaps of 4 take 4 × 58 + 3 × 4 = 244 units, which just fits the row of 250
    /// made by Icons; a fifth needs a wider row.
    /// </summary>
    public const int Places = 4;

    public static StageDescriptionPanel Build(StageSelectView page, StageMode road)
    {
        // The road is set first because Battle reads _AP through this field.
        var panel = new StageDescriptionPanel { _StageButton = road };
        var glass = Theme.Frame("Glass").Sized(Width, Height);
        var (active, locked) = (Whole("Active"), Whole("Locked"));
        var (battle, story) = (Whole("Battle"), Whole("Story"));
        (panel._ActiveRoot, panel._LockedRoot, panel._BattleStageRoot, panel._StoryStageRoot) = (active.Node, locked.Node, battle.Node, story.Node);
        panel._LockedText = Theme.Caption("", Theme.LargeText, Color.FromHex("#a8aed0")).Sized(600, 40).At(Point.Center, 30);
        locked.With(Theme.Picture("IconLock", Color.FromHex("#a8aed0")).Sized(40, 40).At(Point.Center, -190), panel._LockedText);
        // The arguments run before Add, so Section, Battle and Story have filled the panel's
        // fields by the time it joins the glass node.
        return glass.With(active.With(Section(panel), Battle(page, panel, battle), Story(page, panel, story)), locked).Node.Add(panel);
    }

    /// <summary>
    /// Fills its parent, so layers made here cover one another and are told apart by which of them
    /// is active.
    /// </summary>
    static Component Whole(string name) => new UINode(name).Add(new CanvasGroup()).Filling();

    static Component Section(StageDescriptionPanel panel)
    {
        // Of the section's picture only the part without its name.
        var picture = IconTemplate.Picture(304, 116).At(Point.Right);
        panel._DLImageIcon = picture.Node.Add(new WorldImageIcon { _Icon = picture });
        // The mask shows 128 of the picture's 304 units. The picture is held at the right, so the
        // 176 on its left are cut off.
        var window = new UINode("Window").Add(new RectMask()).Sized(128, 100).At(Point.Left, 14).With(picture);
        var summary = Theme.Frame("Glass").Filling().With(Theme.Label("あらすじ", Theme.SmallText, Theme.Cream).Filling(top: -2));
        var button = Theme.TapArea(panel.OnButtonSummary, summary.UINode).Sized(100, 32).At(Point.BottomLeft, 28, 18).With(summary);
        panel._SummaryButton = button.Node;
        // The button comes after the window because it overlaps the picture's lower part and must
        // be drawn over it.
        return Whole("Section").With(window, button);
    }

    static Component Battle(StageSelectView page, StageDescriptionPanel panel, Component battle)
    {
        // The window ends at 14 + 128 = 142, so texts that start at 158 keep 16 units clear of it.
        panel._StageNo = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(80, 26).At(Point.TopLeft, 158, -14);
        panel._StageName = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(240, 36).At(Point.TopLeft, 158, -40);
        panel._StageName.Bold = true;
        panel._ChapterDetail = ChapterDetail.Build().At(Point.TopLeft, 158, -84);

        panel._SwitchEnemy = Tab("敵", 44, panel.OnTab_Enemy);
        panel._SwitchDropItem = Tab("手に入るもの", 128, panel.OnTab_DropItem);
        var (enemies, drops) = (Icons("Enemies"), Icons("Drops"));
        // Each place gets an icon of its own, and Fill returns the empty signs in the same order,
        // so one index serves both arrays.
        panel._EnemyIcons = [.. Enumerable.Range(0, Places).Select(static _ => EnemyIcon.Build(IconSize))];
        panel._DropIcons = [.. Enumerable.Range(0, Places).Select(static _ => DropIcon.Build(IconSize))];
        panel._EnemyIconEmptys = Fill(enemies, panel._EnemyIcons);
        panel._DropIconEmptys = Fill(drops, panel._DropIcons);

        var line = new UINode("Line").Add(new Image { Color = Theme.Moonlight.WithAlpha(0.25f), RaycastTarget = false }).Sized(1, 96).At(Point.Left, 412);
        var tabs = new UINode("Tabs").Add(new CanvasGroup()).Sized(250, 32).At(Point.TopLeft, 428, -12);
        // The first tab is 44 wide, so the second, at 54, leaves a gap of 10.
        tabs.With(TabTemplate.Area(panel._SwitchEnemy).At(Point.Left), TabTemplate.Area(panel._SwitchDropItem).At(Point.Left, 54));

        var detail = Theme.RoundButton("Sort", page.OnButtonStageInfo).Sized(34, 34).At(Point.TopRight, -250, -11);
        // The amount on this button is the road's own text, so StageMode.SetCost changes the
        // number shown here.
        return battle.With(
            panel._StageNo, panel._StageName, panel._ChapterDetail, line, tabs, detail, enemies, drops,
            Theme.GoButton("出発", page.OnStageSelectNormal, Cost(panel._StageButton._AP)).At(Point.Right, -14));
    }

    static Component Story(StageSelectView page, StageDescriptionPanel panel, Component story)
    {
        panel._SummaryTitle = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(510, 26).At(Point.TopLeft, 158, -12);
        panel._SummaryText = Theme.Label("", Theme.SmallText, Theme.Cream, Alignment.TopLeft).Sized(510, 80).At(Point.TopLeft, 158, -40);
        panel._CostAp = Theme.Caption("", alignment: Alignment.Left);
        // Kept in a variable because its node becomes _ConsumeRoot, which covers the cost on the
        // first button but not on the second.
        var cost = Cost(panel._CostAp);
        var tell = Theme.GoButton("物語を読む", page.OnStageSelectStory, cost).At(Point.Right, -14);
        panel._AgainCostAp = Theme.Caption("", alignment: Alignment.Left);
        // Lies exactly where the other button does, so only one of them should be visible at a
        // time. Both call OnStageSelectStory, which departs directly for a Movie stage and
        // otherwise goes on as for a battle.
        var again = Theme.GoButton("もう一度", page.OnStageSelectStory, Cost(panel._AgainCostAp), ButtonLook.Night).At(Point.Right, -14);
        (panel._StoryButton, panel._SectionClearButton, panel._ConsumeRoot) = (tell.Node, again.Node, cost.Node);
        return story.With(panel._SummaryTitle, panel._SummaryText, tell, again);
    }

    /// <summary>The action points that a quest costs, to stand on the button that sets out.</summary>
    static Component Cost(Text amount)
    {
        amount.Bold = true;
        // The captions have width 0 because the layout controls their widths, which lets the
        // amount grow by a digit without being placed anew.
        return new UINode("Cost").Add(new HorizontalLayout { Spacing = 8, ControlsWidth = true, ChildAlignment = Alignment.Center })
            .Sized(120, 28).With(Theme.Caption("霊気", Theme.SmallText, Theme.Cream).Sized(0, 28), amount.Sized(0, 28));
    }

    /// <summary>
    /// Enemies and drops share this spot, so their rows would overlap if both were shown.
    /// </summary>
    static Component Icons(string name) => new UINode(name).Add(new CanvasGroup()).Sized(250, IconSize).At(Point.BottomLeft, 428, 14);

    /// <summary>Puts icons in a row, each over the sign that its place is empty.</summary>
    public static Node[] Fill(Component row, IconBase[] icons)
    {
        var empty = new Node[icons.Length];
        for (var i = 0; i < icons.Length; i++)
        {
            // The plate is 6 smaller than the icon and moved in by 3, which centres it: for i = 1
            // the icon spans 62 to 120 and the plate 65 to 117.
            var place = Theme.Frame("PlatePlain").Sized(IconSize - 6, IconSize - 6).At(Point.Left, i * (IconSize + 4) + 3);
            (place.Color, place.RaycastTarget, empty[i]) = (Theme.Moonlight.WithAlpha(0.12f), false, place.Node);
            // The plate is added before its icon, so the icon covers it whenever it is shown.
            row.With(place, icons[i].At(Point.Left, i * (IconSize + 4)));
        }

        return empty;
    }

    /// <summary>A word with a line of light under it while it is on.</summary>
    static SwitchUI Tab(string text, float width, Action pressed)
    {
        var word = Theme.Caption(text, Theme.ButtonText, Theme.Cream).Filling();
        word.Bold = true;
        var line = new UINode("Line").Add(new Image { Color = Theme.Flame, RaycastTarget = false }).Sized(width, 3).At(Point.Bottom);
        var (on, off) = (Whole("On").With(word, line), Theme.Caption(text, Theme.ButtonText, Theme.Moonlight).Filling());
        var look = new UINode("Look").Add(new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node }).Filling().With(on, off);
        // The tap area becomes the parent of the look. Only the switch is returned, so Battle
        // places the tab through TabTemplate.Area.
        Theme.TapArea(pressed, look.UINode).Sized(width, 32).With(look);
        return look;
    }
}
