/*
 * Builds the launcher's nodes in code and ties its controls to the menu, the stage set and the
 * unit rows. Build is registered under the name that BattleTestScene opens; it takes one page from
 * Party and one from Stage, and both stack their rows with Rows and Unit. Each component is
 * created before the controls that call it, and its fields are filled here, before the tree is
 * handed over.
 */
namespace Tomoshibi;

/// <summary>Lays the battle test launcher out.</summary>
static class BattleTestTemplate
{
    public const string Name = "BattleTestTool";

    /// <summary>Above the battle's overlay, below the dialogs.</summary>
    const int SortingOrder = 60;

    /// <summary>
    /// Places in front only; Party adds a fifth row for the friend.
    /// </summary>
    const int Members = 4;
    const int Enemies = 5;
    /// <summary>
    /// From the top of one row to the top of the next. Unit makes its box 10 lower than this, which
    /// leaves the gap.
    /// </summary>
    const float RowPitch = 70;

    [Template("Prefabs/Test/" + Name)]
    static Node Build()
    {
        var menu = new BattleTestMenu { _Party = Party(), _StageAndEnemy = Stage() };
        menu._PartySwitch = TabTemplate.OnPaper("味方", 180, menu.OnClickParty);
        menu._EnemySwitch = TabTemplate.OnPaper("場所と敵", 180, menu.OnClickStage);
        var paper = Theme.Panel(1120, 590).At(Point.Top, 0, -20).With(
            TabTemplate.Area(menu._PartySwitch).At(Point.TopLeft, 40, -26), TabTemplate.Area(menu._EnemySwitch).At(Point.TopLeft, 230, -26), menu._Party, menu._StageAndEnemy,
            Theme.Button("テストメニュー", menu.OnClickBack, ButtonLook.Night).Sized(190, 44).At(Point.TopRight, -40, -24));
        var start = Theme.Button("戦闘開始", menu.OnClickBattleStart).At(Point.Bottom, 0, 24);
        var again = Theme.Button("やり直す", menu.OnRestartBattle, ButtonLook.Night).Sized(150, 46).At(Point.Top, 130, -8);
        menu._DispActive = Theme.CheckBox("設定を見る", 200).At(Point.Left, 12);
        menu._DispActive.Changed.Bind(menu.OnChangeDisp);
        var info = Theme.Frame("PanelRow").Sized(220, 52).At(Point.Top, -70, -6).With(menu._DispActive);
        (menu._MenuRoot, menu._BattleStartRoot, menu._ReStartRoot, menu._DispRoot) = (paper.Node, start.Node, again.Node, info.Node);
        // The menu sits on the root, above the four parts that it shows and hides, so hiding all
        // of them does not switch off the menu itself.
        return new UINode(Name) { Components = { new Canvas { SortingOrder = SortingOrder }, menu }, Children = { paper, start, again, info } };
    }

    static BattleTestPartySet Party()
    {
        // The friend's row stands last. GetTeam numbers those in front from 0 to 3, and GetSupport
        // gives the friend 4.
        var party = new BattleTestPartySet
        {
            _PartyUnits = [.. Enumerable.Range(1, Members).Select(static number => Unit($"{number}人目", isParty: true)), Unit("控え", isParty: true, isFriend: true)],
        };
        // The component goes on the node that holds the rows, so ShowTab hides the whole page
        // through _Party.Node.
        return Rows("Party", party._PartyUnits).At(Point.Top, 0, -90).Node.Add(party);
    }

    static BattleTestStageSet Stage()
    {
        var stage = new BattleTestStageSet
        {
            _StageMstId = DropdownTemplate.Build(220),
            _StageDifficulty = DropdownTemplate.Build(180),
            _Manual = Theme.CheckBox("敵を手で選ぶ", 240).At(Point.TopRight, -20),
            _EnemyUnitsWave1 = Wave(),
            _EnemyUnitsWave2 = Wave(),
            _EnemyUnitsWave3 = Wave(),
        };
        stage._Manual.Changed.Bind(stage.OnManualChange);
        // The three pages lie in the same spot, and ShowWave keeps one of them active. Their order
        // here decides which root, and so which WAVE button, each belongs to.
        Component[] waves = [.. new[] { stage._EnemyUnitsWave1, stage._EnemyUnitsWave2, stage._EnemyUnitsWave3 }.Select(static wave => Rows("Wave", wave).At(Point.Top, 0, -50))];
        (stage._RootWave1, stage._RootWave2, stage._RootWave3) = (waves[0].Node, waves[1].Node, waves[2].Node);
        var byHand = Group("By hand").With(
            Theme.Button("WAVE1", stage.OnClickWave1, ButtonLook.Paper).Sized(130, 44).At(Point.TopLeft, 20),
            Theme.Button("WAVE2", stage.OnClickWave2, ButtonLook.Paper).Sized(130, 44).At(Point.TopLeft, 160),
            Theme.Button("WAVE3", stage.OnClickWave3, ButtonLook.Paper).Sized(130, 44).At(Point.TopLeft, 300)).With(waves);
        // The stage list and the manual switch belong to neither group, so they stay in sight
        // whichever group OnManualChange shows.
        var own = Group("Stage's own").With(
            Theme.Label("難しさ", alignment: Alignment.Left).Sized(100, 52).At(Point.TopLeft, 20), stage._StageDifficulty.At(Point.TopLeft, 130));
        (stage._RootManual, stage._RootAuto) = (byHand.Node, own.Node);
        return new UINode("Stage").Add(stage).Sized(1060, 490).At(Point.Top, 0, -80).With(
            byHand, own, Theme.Label("ステージ", alignment: Alignment.Left).Sized(110, 52).At(Point.TopLeft, 20), stage._StageMstId.At(Point.TopLeft, 130), stage._Manual);
    }

    /// <summary>
    /// The top 62 are left free for the line with the stage list, which both groups share.
    /// </summary>
    static CanvasGroup Group(string name) => new UINode(name).Add(new CanvasGroup()).Filling(top: 62);

    static BattleTestUnitSet[] Wave() => [.. Enumerable.Range(1, Enemies).Select(static number => Unit($"敵{number}", isParty: false))];

    static Component Rows(string name, BattleTestUnitSet[] units)
    {
        // As high as its rows together: five make 350, and the third starts 140 below the top.
        var rows = new UINode(name).Add(new CanvasGroup()).Sized(1060, RowPitch * units.Length);
        for (var i = 0; i < units.Length; i++) rows.With(units[i].At(Point.Top, 0, -RowPitch * i));
        return rows;
    }

    static BattleTestUnitSet Unit(string name, bool isParty, bool isFriend = false)
    {
        var unit = new BattleTestUnitSet
        {
            _PlayerSide = isParty,
            _IsFriend = isFriend,
            _Active = Theme.CheckBox(name, 170).At(Point.Left, 20),
            _MstId = DropdownTemplate.Build(330).At(Point.Left),
            _Lv = DropdownTemplate.Build(110).At(Point.Left, 390),
            _SkillLvA = DropdownTemplate.Build(90).At(Point.Left, 565),
            _SkillLvB = DropdownTemplate.Build(90).At(Point.Left, 735),
        };
        unit._Active.Changed.Bind(unit.OnActiveChange);
        // The tick box ends at 20 + 170 = 190, so the choices start clear of it at 200.
        // OnActiveChange hides this node; with the box inside it, a unit that was left out could
        // not be ticked again.
        var choices = new UINode("Choices").Add(new CanvasGroup()).Filling(left: 200).With(
            unit._MstId, Small("Lv", 345), unit._Lv, Small("技1", 510), unit._SkillLvA, Small("技2", 680), unit._SkillLvB);
        unit._DisactiveRoot = choices.Node;
        return new UINode("Unit").Add(unit).Sized(1060, RowPitch - 10).With(unit._Active, choices);
    }

    static Text Small(string text, float x) => Theme.Label(text, Theme.SmallText, Theme.FaintInk).Sized(50, 40).At(Point.Left, x);
}
