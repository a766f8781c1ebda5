/*
 * Builds the scene in which a unit is put together from parts and its motions and skills are
 * played. The tool component is created first, because the controls bind to its methods, and its
 * fields are filled as the controls are made. The left panel holds two pages over the same area,
 * one for the unit's parts and one for the opponents, and its tabs call ShowLook and ShowEnemies.
 * Part and Look return a control with its handler already bound, while Enemies lays out the second
 * page. After building, the tool reacts through these handlers.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Lays the unit preview tool out: choices on the left, motions on the right, the model between them.</summary>
static class UnitPreviewTemplate
{
    /// <summary>
    /// Distance from the top of one part row to the top of the next. A row is 52 high, so 4 units
    /// stay free between two.
    /// </summary>
    const float RowPitch = 56;

    [Scene(UnitPreviewSetup.SceneName)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        Artwork.Open("Battle");
        var view = BattleView.Build(isPreview: true);
        var tool = new UnitPreviewSetup
        {
            m_CharTest = new CharTest { m_Camera = new() },
            m_ReverseToggle = Theme.CheckBox("敵の側に立つ", 250),
            m_MotionDropdown = DropdownTemplate.Build(250),
            m_SkillDropdown = DropdownTemplate.Build(250),
            m_SkillStage = SkillTimelineSetter.Build(view),
        };
        tool.m_SkillDropdown.Caption!.BestFit = true;
        tool.m_ReverseToggle.Changed.Bind(tool.OnChangeReverseToggle);
        (string Name, DropdownSA List)[] parts =
        [
            ("体", tool.m_UnitDropdown = Part(tool.ChangeBody)), ("服1", tool.m_Avatar1Dropdown = Part(tool.ChangeUnit)), ("服2", tool.m_Avatar2Dropdown = Part(tool.ChangeUnit)),
            ("頭", tool.m_HeadDropdown = Part(tool.ChangeUnit)), ("飾り1", tool.m_Acc1Dropdown = Part(tool.ChangeUnit)), ("飾り2", tool.m_Acc2Dropdown = Part(tool.ChangeUnit)),
            ("盾", tool.m_ShieldDropdown = Part(tool.ChangeUnit)), ("武器", tool.m_WeaponDropdown = Part(tool.ChangeUnit)),
        ];
        var look = new UINode("Look").Add(new CanvasGroup()).Filling();
        // Drop-downs open over those that come later in the tree: the lowest row comes first.
        for (var i = parts.Length - 1; i >= 0; i--)
            look.With(
                Theme.Label(parts[i].Name, Theme.SmallText, alignment: Alignment.Left).Sized(70, 52).At(Point.TopLeft, 28, -74 - i * RowPitch),
                parts[i].List.At(Point.TopLeft, 92, -74 - i * RowPitch));
        // The eighth row starts at -74 - 7 * 56 = -466 and ends at -518, so the foot of the
        // 600-high panel is free for this.
        look.With(tool.m_ReverseToggle.At(Point.BottomLeft, 28, 18));
        var enemies = Enemies(tool);
        (tool.m_LookPage, tool.m_EnemyPage) = (look.Node, enemies.Node);
        (tool.m_LookTab, tool.m_EnemyTab) = (TabTemplate.OnPaper("姿", 130, tool.ShowLook), TabTemplate.OnPaper("相手", 130, tool.ShowEnemies));
        var choices = Theme.Panel(330, 600).At(Point.TopLeft, 16, -84).With(
            look, enemies, TabTemplate.Area(tool.m_LookTab).At(Point.TopLeft, 32, -20), TabTemplate.Area(tool.m_EnemyTab).At(Point.TopLeft, 168, -20));

        // Children are listed from the foot of the panel upwards, so each drop-down comes after
        // the controls beneath it and its open list lies over them.
        var motions = Theme.Panel(310, 560).At(Point.TopRight, -16, -84).With(
            Look("表情", 5, tool.OnFaceChange, -320), Look("透け", 1, tool.OnSheerChange, -390), Look("切り口", 2, tool.OnClipChange, -460),
            Theme.Button("技を見る", tool.PlaySkill, ButtonLook.Paper).Sized(250, 56).At(Point.Top, 0, -230), tool.m_SkillDropdown.At(Point.Top, 0, -170),
            Theme.Button("動きを見る", tool.PlayMotion, ButtonLook.Paper).Sized(250, 56).At(Point.Top, 0, -90), tool.m_MotionDropdown.At(Point.Top, 0, -30));
        tool.m_Panels = [choices.Node, motions.Node];
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            view,
            tool.m_SkillStage.Node,
            CharTest.MakeCamera(tool.m_CharTest),
            .. SceneFrame.Around(tool, CharTest.Pad(tool.m_CharTest), ToolTemplate.WayBack(), choices, motions),
        ];
    }

    /// <summary>Their places as one sees them in a battle: the front row on the left, the near side below.</summary>
    static Component Enemies(UnitPreviewSetup tool)
    {
        const int Rows = 2, Columns = 3;

        var page = new UINode("Enemies").Add(new CanvasGroup()).Filling();
        // The index in m_Parts is the place number, so another order here would make a cell stand
        // for another place.
        tool.m_Parts = [.. Enumerable.Range(0, Rows * Columns).Select(static place =>
        {
            var cell = Theme.Pressable<ButtonSA>("PanelInset").Sized(132, 64).With(Theme.Label("", Theme.SmallText).Filling());
            // Places 0 to 2 make the left column from the bottom up, and 3 to 5 the right one.
            // Place 4 gives x = 30 + 4 / 3 * 140 = 170, by whole-number division, and y = -156 -
            // (2 - 1) * 76 = -232.
            return cell.At(Point.TopLeft, 30 + place / Columns * 140, -156 - (Columns - 1 - place % Columns) * 76);
        })];
        page.With(tool.m_Parts);
        // The drop-down is added last, after the cells and the caption below it, so that its list
        // opens over them.
        return page.With(
            Theme.Label("押すと、技での役が変わります。", Theme.SmallText, Theme.FaintInk).Sized(290, 40).At(Point.Top, 0, -388),
            tool.m_EnemyDropdown = DropdownTemplate.Build(270).At(Point.Top, 0, -80));
    }

    static DropdownSA Part(Action<int> changed)
    {
        var list = DropdownTemplate.Build(212);
        list.Changed.Bind(changed);
        return list;
    }

    static Component Look(string name, int max, Action<float> changed, float y)
    {
        var slider = Theme.Slider(170, max);
        // Fractions are needed: where the range ends at 1, whole steps would leave nothing between
        // the ends.
        slider.WholeNumbers = false;
        slider.Changed.Bind(changed);
        return new UINode(name).Add(new CanvasGroup()).Sized(250, 60).At(Point.Top, 0, y).With(
            Theme.Label(name, Theme.SmallText, alignment: Alignment.Left).Sized(70, 40).At(Point.Left), slider.At(Point.Right));
    }
}
