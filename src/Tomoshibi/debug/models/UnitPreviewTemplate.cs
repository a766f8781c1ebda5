using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Lays the unit preview tool out: choices on the left, motions on the right, the model between them.</summary>
static class UnitPreviewTemplate
{
    const float RowPitch = 58;

    [Scene(UnitPreviewSetup.SceneName)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        var tool = new UnitPreviewSetup
        {
            m_CharTest = new CharTest { m_Camera = new() },
            m_ReverseToggle = Theme.CheckBox("敵の側に立つ", 250),
            m_MotionDropdown = DropdownTemplate.Build(250),
            m_SkillDropdown = DropdownTemplate.Build(250),
            m_SkillPreview = SkillPreview.Build(),
        };
        tool.m_SkillDropdown.Caption!.BestFit = true;
        tool.m_ReverseToggle.Changed.Bind(tool.OnChangeReverseToggle);
        (string Name, DropdownSA List)[] parts =
        [
            ("体", tool.m_UnitDropdown = Part(tool)), ("服1", tool.m_Avatar1Dropdown = Part(tool)), ("服2", tool.m_Avatar2Dropdown = Part(tool)),
            ("頭", tool.m_HeadDropdown = Part(tool)), ("飾り1", tool.m_Acc1Dropdown = Part(tool)), ("飾り2", tool.m_Acc2Dropdown = Part(tool)),
            ("盾", tool.m_ShieldDropdown = Part(tool)), ("武器", tool.m_WeaponDropdown = Part(tool)),
        ];
        var choices = Theme.Panel(330, 570).At(Point.TopLeft, 16, -84);
        // Drop-downs open over those that come later in the tree: the lowest row comes first.
        for (var i = parts.Length - 1; i >= 0; i--)
            choices.With(
                Theme.Label(parts[i].Name, Theme.SmallText, alignment: Alignment.Left).Sized(70, 52).At(Point.TopLeft, 28, -28 - i * RowPitch),
                parts[i].List.At(Point.TopLeft, 92, -28 - i * RowPitch));
        choices.With(tool.m_ReverseToggle.At(Point.BottomLeft, 28, 26));

        var motions = Theme.Panel(310, 560).At(Point.TopRight, -16, -84).With(
            Look("表情", 5, tool.OnFaceChange, -320), Look("透け", 1, tool.OnSheerChange, -390), Look("切り口", 2, tool.OnClipChange, -460),
            Theme.Button("技を見る", tool.PlaySkill, ButtonLook.Paper).Sized(250, 56).At(Point.Top, 0, -230), tool.m_SkillDropdown.At(Point.Top, 0, -170),
            Theme.Button("動きを見る", tool.PlayMotion, ButtonLook.Paper).Sized(250, 56).At(Point.Top, 0, -90), tool.m_MotionDropdown.At(Point.Top, 0, -30));
        tool.m_Panels = [choices.Node, motions.Node];
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            BattleView.Build(isPreview: true),
            tool.m_SkillPreview.Node,
            CharTest.MakeCamera(tool.m_CharTest),
            .. SceneFrame.Around(tool, CharTest.Pad(tool.m_CharTest), ToolTemplate.WayBack(), choices, motions),
        ];
    }

    static DropdownSA Part(UnitPreviewSetup tool)
    {
        var list = DropdownTemplate.Build(212);
        list.Changed.Bind(tool.ChangeUnit);
        return list;
    }

    static Component Look(string name, int max, Action<float> changed, float y)
    {
        var slider = Theme.Slider(170, max);
        slider.WholeNumbers = false;
        slider.Changed.Bind(changed);
        return new UINode(name).Add(new CanvasGroup()).Sized(250, 60).At(Point.Top, 0, y).With(
            Theme.Label(name, Theme.SmallText, alignment: Alignment.Left).Sized(70, 40).At(Point.Left), slider.At(Point.Right));
    }
}
