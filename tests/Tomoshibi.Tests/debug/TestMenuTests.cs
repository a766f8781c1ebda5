/*
 * Checks the test menu: the fights it sets up, the records it opens and the way back to it from
 * each tool listed here. The menu hands its choices to a battle through static fields of
 * StageLoader and flags of TestMenu, and a menu opened later reads those fields again. Tests
 * therefore press a button, look at the static fields or build a GameInfo from them, and then open
 * the menu anew. As the fields outlive the engine, Dispose has to reset them.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class TestMenuTests : IDisposable
{
    public TestMenuTests()
    {
        Runtime.Start();
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
        // The menu keeps the player who is there.
        Player.Debug_OfflineSetupForBattleTest();
    }

    public void Dispose()
    {
        // Static fields stay after Runtime.Stop, so a choice made in one test would otherwise turn
        // up in the next test's menu.
        StageLoader.DebugUnitIds = StageLoader.DebugEnemyIds = null;
        StageLoader.DebugUnitPosIdx = StageLoader.DebugUnitPosXs = StageLoader.DebugUnitPosZs = null;
        (StageLoader.DebugStageId, StageLoader.DebugFormationId, StageLoader.DebugMapId) = (0, 0, 0);
        (StageLoader.DebugFriendUnit, StageLoader.DebugSupportCharId) = (null, -1);
        Runtime.Stop();
    }

    [Fact]
    public void AFightIsSetUpFromItsChoicesWhichAreStillThereAfterwards()
    {
        var menu = Open();
        // A value of 0 leaves a place empty. With the first and third emptied, places 2 and 4
        // remain, and the fight gets exactly these two numbers.
        menu.m_UnitDropdowns[0].Value = menu.m_UnitDropdowns[2].Value = 0;
        // The first entry is no stage, so a stage at index n of the table is entry n + 1 of the
        // list.
        menu.m_MapDropdown.Value = MstStage.instance.list.FindIndex(static stage => stage.id == 10105) + 1;
        menu.Button2();

        var formation = MstFormation.instance.list[0];
        Assert.Equal([2, 4], StageLoader.DebugUnitPosIdx!);
        // Each unit keeps the spot of its own place in the formation; the two don't move up to
        // places 1 and 2.
        Assert.Equal([formation.pos2X, formation.pos4X], StageLoader.DebugUnitPosXs!);
        Assert.Equal((10105, 10105, 0L), (StageLoader.DebugStageId, StageLoader.DebugMapId, StageLoader.DebugEnemyIds![4]));

        var again = Open();
        // The new menu puts units 2 and 4 back into their old lists and leaves the gaps between
        // them.
        Assert.Equal([0, 2, 0, 4], again.m_UnitDropdowns.Select(static list => list.Value));
        Assert.Equal(menu.m_MapDropdown.Value, again.m_MapDropdown.Value);
        Assert.Equal("Stage:Normal", again.m_ButtonStageText.Value);
    }

    [Fact]
    public void OwnedUnitsCanBeTheEnemies()
    {
        var menu = Open();
        menu.Button2_SameParty();
        var battle = new GameInfo
        {
            stageId = StageLoader.DebugStageId, mapId = StageLoader.DebugMapId,
            units = [], memoria1s = [], memoria2s = [], posIdx = [], posXs = [], posZs = [],
        };
        battle.BuildGameInfoDebugArena();

        Assert.True(TestMenu.SameCharaBattleFlag);
        // Each wave is made of the player's first four units, compared by master id and in order.
        Assert.All(battle.map!.waves!, wave => Assert.Equal(
            Player.units!.Take(4).Select(static unit => unit.mst_id), wave!.enemyUnits!.Select(static unit => unit!.unit_mst_id)));

        Open();
        // The flag lasts only until the menu opens again, so the next fight is an ordinary one.
        Assert.False(TestMenu.SameCharaBattleFlag);
    }

    [Fact]
    public void TheRecordOfTheStoryCanHoldAllOfIt()
    {
        Open().ButtonWholeHistory();
        // A stage counts once, whether it has a prologue, an epilogue or both.
        var stories = MstStage.instance.list.Count(static stage => stage.prologueScenario + stage.epilogueScenario > 0);
        Assert.Equal(stories, MenuGameData.Instance!.QuestHistories.Sum(static world => world.count_stage));
    }

    [Fact]
    public void ANoticeOnceTouchedKeepsItsMarkWhereverTheListGoes()
    {
        Scenes.Load(ScrollTest.SceneName);
        Frames.Run(1);
        InfomationList.Open();
        Frames.Run(1);
        var row = Node.FindComponents<InfomationItem>().Single(static row => row.m_Index == 3);
        row.TapItem();
        // A second tap neither takes the mark away nor enters the notice twice: the list below
        // holds a single 3.
        row.TapItem();
        Assert.Equal([3], InfomationList.GetInstance!.GetSelectList());
        // The list reuses its rows for other notices. The same row is given notice 40 and then 3
        // again, so its mark has to follow the index and not the row.
        row.CallUpdate(40);
        Assert.False(row._Mark.Active);
        row.CallUpdate(3);
        Assert.True(row._Mark.Active);

        InfomationList.GetInstance.Button_Close();
        Frames.Run(1);
        Assert.Null(InfomationList.GetInstance);
    }

    [Fact]
    public void ThePartyCanFightItself()
    {
        Open().ButtonSameParty();
        // Two units only, so that some waves of the map have more enemies than the party has
        // members.
        long[] party = [Player.units![0].id, Player.units[1].id];
        var battle = new GameInfo { stageId = 10203, mapId = 10203, units = party, memoria1s = [0, 0], memoria2s = [0, 0], posIdx = [1, 2], posXs = [1, 2], posZs = [1, 1] };
        battle.BuildGameInfoDebugSameParty();

        Assert.True(TestMenu.SamePartyFlag);
        var waves = battle.map!.waves!;
        // However many enemies the map has, nobody meets themselves twice.
        Assert.Contains(MstMapEnemy.instance.list.Where(static row => row.mapId == 10203).GroupBy(static row => row.wave), static wave => wave.Count() > 2);
        // A wave with one enemy gets the first unit, and a wave with three or more is cut to the
        // two there are.
        Assert.All(waves, wave => Assert.Equal(party.Take(wave!.enemyUnits!.Length), wave.enemyUnits.Select(static unit => unit!.id)));
        // Makes sure that the check above has met a wave with the whole party.
        Assert.Contains(waves, wave => wave!.enemyUnits!.Length == 2);

        Open();
        Assert.False(TestMenu.SamePartyFlag);
    }

    /// <summary>Every tool comes up without any content, and leads back.</summary>
    [Theory]
    [InlineData(CharTest.SceneName)]
    [InlineData(SysInfo.SceneName)]
    [InlineData(UnitPreviewSetup.SceneName)]
    [InlineData(WebViewSample.SceneName)]
    [InlineData(ScrollTest.SceneName)]
    [InlineData(TestUnitViewer.SceneName)]
    [InlineData(SummonsUnitTestController.SceneName)]
    [InlineData(DressingRoom.SceneName)]
    [InlineData(MemoriaRoom.SceneName)]
    [InlineData(PanelTest.SceneName)]
    [InlineData(CampTest.SceneName)]
    [InlineData(EquipmentPhoto.SceneName)]
    [InlineData(CameraPaths.SceneName)]
    public void EveryToolLeadsBack(string scene)
    {
        Scenes.Load(scene);
        // Loading takes real time, so the name of the active scene is awaited before any frames
        // are counted.
        Frames.Until(() => Scenes.Active.Name == scene);
        Frames.Run(2);
        // The way back is known only by its label, so a tool that words it differently fails here.
        var way = Node.FindComponents<UISA.ButtonSA>().Find(static button => button.Node.GetInChildren<Text>()?.Value == "テストメニュー");
        // The pattern doesn't match null either, so this waits both for a fade to exist and for it
        // to end before the click.
        Frames.Until(static () => ScreenFade.Instance is { IsWorking: false });
        way!.Clicked.Invoke();
        Frames.Until(static () => Scenes.Active.Name == TestMenu.SceneName);
    }

    [Theory]
    [InlineData(100100, WeaponType.HandUnit)]
    [InlineData(60100, WeaponType.BigSword)]
    [InlineData(100, WeaponType.Sword)]
    [InlineData(150000, WeaponType.None)]
    [InlineData(200000, WeaponType.Monster)]
    public void AWeaponsNumberTellsItsKind(int weapon, WeaponType kind) => Assert.Equal(kind, UnitPreviewSetup.WeaponTypeOf(weapon));

    /// <summary>
    /// Loads the scene afresh and runs it for three seconds, which is 60 steps of 0.05, so that the
    /// lists are filled before a test reads them.
    /// </summary>
    static TestMenu Open()
    {
        Scenes.Load(TestMenu.SceneName);
        Frames.Run(3);
        return Node.FindComponent<TestMenu>()!;
    }
}
