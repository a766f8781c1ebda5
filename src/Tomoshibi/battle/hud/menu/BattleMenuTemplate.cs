/*
 * Builds the node tree of the battle's menu and ties it to BattleMenuDialog and its parts. Build
 * makes the dialog object first, because the tabs and buttons call its methods, then lays out the
 * two windows and puts them on one sheet of paper. Team builds the party's side out of Member,
 * Skill and Figure; Shelf holds a prototype that the dialog copies later. Distances from an upper
 * edge are negative, and the four numbers of Filling are the margins left, below, right and above.
 */
namespace Tomoshibi;

/// <summary>Lays the battle's menu out: the fight on the first tab, the options on the second.</summary>
static class BattleMenuTemplate
{
    const float Width = 1120;
    const float IconSize = 66;
    const float SideWidth = 320;
    /// <summary>
    /// Fits beside the shelves: the width of 1120 less two margins of 36 is 1048, and 320 + 716
    /// leave a gap of 12.
    /// </summary>
    const float TeamWidth = 716;
    /// <summary>
    /// Gives as many icons and labels as places. BattleMenuTeamDetail finds a unit by the icon's
    /// index plus 1, so they cover the places 1 to 6.
    /// </summary>
    const int Places = 6;

    public static Node Build(string name)
    {
        var dialog = new BattleMenuDialog
        {
            _StageTitle = DialogTemplate.Title(out var plate, 560),
            _ChapterDetail = ChapterDetail.Build(onPaper: true),
            _EnemyItemPrototype = EnemyIcon.Build(IconSize),
            _DropItemPrototype = DropIcon.Build(IconSize),
            _TeamWindow = Team(),
        };
        dialog._StageTitle.BestFit = true;
        dialog._TeamTab = TabTemplate.OnPaper("戦いの様子", 180, dialog.OnButton_ChangeDetailTab);
        dialog._OptionTab = TabTemplate.OnPaper("設定", 180, dialog.OnButton_ChangeOptionTab);
        // Two tabs of 180 with 10 between them: the second starts at 190 and ends at 370, within
        // the 380.
        var tabs = new UINode("Tabs").Add(new CanvasGroup()).Sized(380, 44).At(Point.TopLeft, 36, -38)
            .With(TabTemplate.Area(dialog._TeamTab).At(Point.Left), TabTemplate.Area(dialog._OptionTab).At(Point.Left, 190));
        // The margins of 100 below and 96 above leave 472 of the paper's 668, which is just the
        // height Team builds.
        var fight = new UINode("Fight").Add(new CanvasGroup()).Filling(36, 100, 36, 96).With(
            dialog._ChapterDetail.At(Point.TopLeft, 4, -2),
            Shelf("敵", dialog._EnemyItemPrototype, 212).At(Point.TopLeft, 0, -40), Shelf("手に入るもの", dialog._DropItemPrototype, 132).At(Point.TopLeft, 0, -264),
            dialog._TeamWindow.At(Point.TopRight));
        var options = new UINode("Options").Add(new CanvasGroup()).Filling(36, 104, 36, 88).With(
            OptionPanel.Sounds().At(Point.Top), OptionPanel.Build("戦い", OptionPanel.FrameRate(isInBattle: true), OptionPanel.Vibration()).At(Point.Bottom));
        (dialog._Tab, dialog._FightWindow, dialog._OptionWindow) = (tabs.Node, fight.Node, options.Node);
        dialog._ButtonRetire = Theme.Button("撤退する", dialog.OnButtonWithdrawal, ButtonLook.Night).At(Point.Bottom, -250, 24);
        // The back key does the same as the button that returns to the battle, so it closes the
        // menu by the same way.
        return DialogTemplate.Popup(name, dialog, DialogTemplate.Paper(
            Width, 668, plate, tabs, fight, options, dialog._ButtonRetire,
            Theme.Button("バトルヘルプ", dialog.OnButton_BattleTips, ButtonLook.Night).At(Point.Bottom, 0, 24),
            Theme.Button("戦いに戻る", dialog.OnButton_Close).At(Point.Bottom, 250, 24).OnBackKey()));
    }

    /// <summary>A few icons below their name.</summary>
    static Component Shelf(string name, Component prototype, float height)
    {
        // Inside the margins 298 units of width are left, enough for four icons: 4 × 66 + 3 × 8 =
        // 288. A shelf of 212 holds two rows, one of 132 holds a single row. The prototype must
        // lie in this grid, because its copies are put beside it.
        var icons = new UINode("Icons")
            .Add(new GridLayout { CellSize = new(IconSize, IconSize), Spacing = new(8, 8), ChildAlignment = Alignment.TopLeft }).Filling(14, 8, 8, 38);
        return Theme.Frame("PanelInset").Sized(SideWidth, height).With(
            Theme.Label(name, Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(200, 26).At(Point.TopLeft, 14, -8), icons.With(prototype));
    }

    static BattleMenuTeamDetail Team()
    {
        // Made into an array at once, so that the icons, the labels and the row below refer to the
        // same six members.
        var icons = Enumerable.Range(0, Places).Select(static _ => Member()).ToArray();
        var team = new BattleMenuTeamDetail
        {
            _UnitIcons = Array.ConvertAll(icons, static icon => icon.Icon),
            _SupportLabels = Array.ConvertAll(icons, static icon => icon.Label),
            _UnitTitle = Small(Alignment.Left).Sized(150, 24).At(Point.TopLeft, 4, -92),
            _UnitName = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(230, 38).At(Point.TopLeft, 4, -114),
            _UnitRuby = Small(Alignment.Left).Sized(200, 24).At(Point.TopLeft, 160, -92),
            _Level = Theme.Label("", alignment: Alignment.Left).Sized(100, 30).At(Point.TopLeft, 392, -89),
            _NowHp = Theme.Label("", alignment: Alignment.Right).Sized(100, 30).At(Point.TopRight, -84, -89),
            _MaxHp = Small(Alignment.Left).Sized(80, 30).At(Point.TopRight, 0, -90),
            _Skill1 = Skill().At(Point.TopLeft, 0, -158),
            _Skill2 = Skill().At(Point.TopLeft, 0, -254),
            _PassiveSkillName = Theme.Label("", Theme.ButtonText, alignment: Alignment.Left).Sized(220, 28).At(Point.TopLeft, 16, -8),
            _PassiveSkillText = Small(Alignment.TopLeft).Filling(16, 6, 12, 38),
        };
        // The signs of the chosen unit's conditions begin to the right of the party's last icon.
        var hud = BattleOverlayTemplate.Plate().At(Point.TopLeft, 478, -40);
        team._UnitHUD = hud.Get<UnitHUD>()!;
        team._PassiveSkillText.BestFit = true;
        var row = new UINode("Party").Add(new HorizontalLayout { Spacing = 12, ChildAlignment = Alignment.Left }).Sized(TeamWidth, 80).At(Point.TopLeft);
        // Hung in the order of the places, so the row on screen matches the indexes of the arrays.
        foreach (var icon in icons) row.With(icon.Icon);
        // Add hands back the component it was given, so root and team are the same object. The
        // skills and the passive one start at 158, 254 and 350; with heights of 90, 90 and 88
        // there are 6 units between the rows.
        var root = new UINode("Team").Add(team).Sized(TeamWidth, 472).With(
            row, team._UnitTitle, team._UnitName, team._UnitRuby, team._Level, Small(Alignment.Right, "HP").Sized(40, 30).At(Point.TopRight, -182, -90),
            team._NowHp, team._MaxHp, team._Skill1, team._Skill2,
            Theme.Frame("PanelRow").Sized(TeamWidth, 88).At(Point.TopLeft, 0, -350).With(team._PassiveSkillName, team._PassiveSkillText));
        root.Node.Children.Add(hud);
        (team._Atk, team._Def, team._Spd) = (Figure(root, "攻", 0), Figure(root, "防", 1), Figure(root, "速", 2));
        return root;
    }

    static (UnitIcon Icon, Node Label) Member()
    {
        // Negative margins let the frame stand out by 6 on each side. With the row's spacing of
        // 12, the frames of two neighbours would just meet.
        var selected = Theme.Frame("Selection").Filling(-6, -6, -6, -6);
        var label = Theme.Tag("控え", Theme.Night, 58).At(Point.Bottom, 0, -4);
        // Neither may catch the touch meant for the icon's button. Both start hidden: the
        // selection and the unit's entry decide later which of them shows.
        selected.RaycastTarget = selected.Node.Active = label.Node.Active = false;
        var icon = IconTemplate.Icon(76).With(selected, label);
        // Gets its handler in SetIconUnitList, which expects to find a Button on this node.
        icon.Node.Add(new Button { Transition = SelectableTransition.None });
        return (icon.Node.Add(new UnitIcon { _Icon = icon, _Selected = selected.Node }), label.Node);
    }

    static BattleMenuSkill Skill()
    {
        var skill = new BattleMenuSkill
        {
            _Icon = IconTemplate.Icon(66).At(Point.Left, 10),
            _Name = Theme.Label("", Theme.ButtonText, alignment: Alignment.Left).Sized(360, 28).At(Point.TopLeft, 88, -8),
            _Level = Small(Alignment.Right).Sized(80, 28).At(Point.TopRight, -14, -8),
            _Info = Small(Alignment.TopLeft).Filling(88, 6, 12, 38),
        };
        // The box can't grow, so a long description is set smaller instead.
        skill._Info.BestFit = true;
        // The texts start at 88, which is the icon's 10 + 66 and a gap of 12.
        return Theme.Frame("PanelRow").Sized(TeamWidth, 90).With(skill._Icon, skill._Name, skill._Level, skill._Info).Node.Add(skill);
    }

    static Text Figure(Component root, string name, int place)
    {
        // The places 0, 1 and 2 give 392, 504 and 616. The sign takes the first 24 units and the
        // value starts at 26; with its width of 78 it ends 8 before the next sign.
        var x = 392 + place * 112;
        var value = Theme.Label("", alignment: Alignment.Left).Sized(78, 30).At(Point.TopLeft, x + 26, -120);
        root.With(Small(Alignment.Left, name).Sized(24, 30).At(Point.TopLeft, x, -121), value);
        return value;
    }

    static Text Small(Alignment alignment, string text = "") => Theme.Label(text, 17, Theme.FaintInk, alignment);
}
