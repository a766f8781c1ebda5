/*
 * Lays a debug panel over a battle and keeps its skill buttons in step with the waves. BuildFor
 * makes the panel for one GameController: Build creates that controller's debug texts and ties the
 * row of buttons to its debug methods. During the battle OnFrame waits until a new wave is under
 * way, then hands each skill button its unit and skill. The cool times and the list of enemies are
 * components of their own, which read the battlefield themselves.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>What developers see and do in a battle. Players' builds don't have it.</summary>
public sealed class BattleDebugPanel : Component
{
    /// <summary>
    /// Places that get a pair of skill buttons. Init hides a button whose place has no unit or
    /// whose unit lacks the skill, so a smaller party needs no other layout.
    /// </summary>
    const int Members = 5;

    // All of it, and what can be folded away.
    public Node m_TestArea = null!;
    public Node m_TestAreaPlate = null!;

    /// <summary>The template that each press copies.</summary>
    public Node _Picture = null!;

    public SkillButtonTest[] _SkillButtons = [];

    int _wave = -1;

    public static IEnumerable<Component> BuildFor(GameController battle) => ServerAddress.noDebug ? [] : [Build(battle)];

    public void OnSwitchDebugPlate() => m_TestAreaPlate.Active = !m_TestAreaPlate.Active;

    /// <summary>
    /// The copy brings its own CutInTestType0 and LeavesBySelf, so each press looks up the attacker
    /// of that moment and clears itself away.
    /// </summary>
    public void ShowPicture() => _Picture.Copy(m_TestArea).Active = true;

    protected override void OnStarted()
    {
        m_TestArea.Active = !StageLoader.NoDebugBattleInfo;
        FPSViewGUI.Create();
    }

    protected override void OnFrame()
    {
        // Units are looked up once per wave, and not before INWAVE; _wave starts at -1, so the
        // first wave counts as new.
        if (Battlefield.instance is not { } field || field.GetGameStatus() != Battlefield.GAMESTATUS.INWAVE || field.waveIndex == _wave) return;

        _wave = field.waveIndex;
        // Buttons run in pairs, two skills to a unit: index 7 is unit 3 and skill 1, the second
        // one.
        foreach (var (index, button) in _SkillButtons.Index()) button.Init(index / 2, index % 2);
    }

    static Component Build(GameController battle)
    {
        var panel = new BattleDebugPanel { _SkillButtons = [.. Enumerable.Range(0, Members * 2).Select(Skill)] };
        battle.m_DebugSpeed = Line(150);
        (battle.m_StepText, battle.m_TurnText, battle.m_SideText) = (Line(40), Line(40), Line(40));
        battle.m_DebugText = Line(420).Sized(420, 190);
        var enemies = new DebugSkillInfo { m_Text = Line(150).Sized(150, 120) };
        enemies.m_Text.Node.Add(enemies);
        var plate = new UINode("Plate").Add(new CanvasGroup()).Sized(460, 470).At(Point.TopLeft, 0, -34).With(
            battle.m_DebugSpeed.At(Point.TopLeft, 4), battle.m_StepText.At(Point.TopLeft, 170), battle.m_TurnText.At(Point.TopLeft, 210), battle.m_SideText.At(Point.TopLeft, 250),
            Press("速さ", battle.DebugSpeed, 0), Press("復活", battle.DebugResurrection, 1), Press("追撃", battle.DebugAddAttack, 2),
            Press("ログ", battle.DebugLogDisable, 3), Press("絵", panel.ShowPicture, 4), Press("出る", battle.DebugExit, 5),
            CoolTime(isPlayerSide: true).At(Point.TopLeft, 412), CoolTime(isPlayerSide: false).At(Point.TopLeft, 436),
            enemies.m_Text.At(Point.TopLeft, 310, -76), battle.m_DebugText.At(Point.TopLeft, 4, -200));
        battle.m_DebugText.Node.Active = false;
        // Same pairing as in OnFrame, a column for each unit and a row for each skill: button 7
        // lands at x = 4 + 3 * 60 = 184 and y = -76 - 56 = -132.
        for (var i = 0; i < panel._SkillButtons.Length; i++) plate.With(panel._SkillButtons[i].At(Point.TopLeft, 4 + i / 2 * 60, -76 - i % 2 * 56));
        panel._Picture = Templates.Build(Picture);
        // Stands beside the plate and not in it, so it is still there to open the plate again.
        var fold = Theme.Button("開発", panel.OnSwitchDebugPlate, ButtonLook.Night).Sized(64, 30).At(Point.TopLeft);
        var area = new UINode("Developers").Add(new CanvasGroup()).Sized(460, 504).At(Point.TopLeft, 8, -60).With(fold, plate);
        (panel.m_TestArea, panel.m_TestAreaPlate) = (area.Node, plate.Node);
        return new UINode("Debug").Add(panel).Filling().With(area);
    }

    static TeamCoolTimeText CoolTime(bool isPlayerSide)
    {
        var text = Line(30).Sized(30, 44);
        return text.Node.Add(new TeamCoolTimeText { m_Text = text, m_PlayerSide = isPlayerSide });
    }

    static Node Picture()
    {
        var icon = IconTemplate.Picture(490, 290).At(Point.TopLeft, 470);
        icon.Node.Add(new LeavesBySelf { Seconds = 2 });
        return icon.Node.Add(new CutInTestType0 { m_Icon = icon }).Node;
    }

    static Text Line(float width) => Theme.Caption("", 15, Theme.Cream, Alignment.TopLeft).Sized(width, 24);

    static ButtonSA Press(string name, Action pressed, int place) =>
        Theme.Button(name, pressed, ButtonLook.Night).Sized(64, 40).At(Point.TopLeft, place * 68, -28);

    static SkillButtonTest Skill(int index)
    {
        var skill = new SkillButtonTest { m_Text = Theme.Caption("", 13).Filling(), m_Button = Theme.Pressable<ButtonSA>("PanelInset").Filling() };
        skill.m_Button.Clicked.Bind(skill.RequestSkill);
        return new UINode("Skill").Add(skill).Sized(56, 50).With(skill.m_Button.With(skill.m_Text));
    }
}
