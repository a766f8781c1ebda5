/*
 * Checks what BattleStartManager makes of a party, a friend and a stage, without fighting the
 * battle. Each test calls one of its Init methods and reads the result from StageLoader.gameInfo,
 * which is shared state and is cleared in Dispose. Two further tests look at the JSON of a report
 * and of a set-up. The constructor fixes the seed, reads the tables and sets up an offline player
 * whose units fill the parties.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>From a party to the set-up of its battle.</summary>
public sealed class BattleSetUpTests : IDisposable
{
    const int Stage = 10110;

    public BattleSetUpTests()
    {
        Runtime.Start(new() { Random = new(1) });
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Player.Debug_OfflineSetupForBattleTest();
    }

    public void Dispose()
    {
        StageLoader.Clear();
        Runtime.Stop();
    }

    /// <summary>Places are numbers of the formation, 0 for the substitute.</summary>
    [Theory]
    [InlineData(0, new[] { 1, 2, 3, 4, 0, 6 }, -1, 0)]
    [InlineData(3, new[] { 1, 2, 4, 0, 6 }, 3, 0)]
    [InlineData(5, new[] { 1, 2, 3, 4, 6 }, 0, 0)]
    [InlineData(1, new[] { 2, 3, 4, 0, 6 }, 1, -1)]
    public void ALentUnitTakesThePlaceThatThePartyKeepsForIt(int supportIndex, int[] places, int friendPlace, int leader)
    {
        var party = PartyOf(6);
        // With 0 no place is kept and the friend stays out. With 3 the friend takes place 3 and
        // the party's third unit is missing. With 5 the friend becomes the substitute, as the
        // fifth slot is place 0. With 1 the friend stands where the leader would, so no unit of
        // the party leads.
        party.support_index = supportIndex;
        // Unit 7 is not among the six of the party, so friend and party never share one.
        var friend = new SupportCandidate { support_user = new() { is_friend = 1 }, support_unit = new() { unit = Player.units![7] } };

        BattleStartManager.InitGameStart(new() { mst_id = Stage }, party, friend, 1, 0);

        var info = StageLoader.gameInfo!;
        Assert.Equal(places, info.frontUnits!.Select(static unit => unit!.posIdx));
        Assert.Equal(places.Select(static place => place == 0), info.frontUnits!.Select(static unit => unit!.isSupporter));
        // Here -1 stands for no friend at all, since 0 is already the place of the substitute.
        Assert.Equal((friendPlace, friendPlace == 0), (info.friendUnit?.posIdx ?? -1, info.friendUnit?.isSupporter == true));
        Assert.Equal(leader, Array.FindIndex(info.frontUnits!, static unit => unit!.leader));
    }

    [Theory]
    [InlineData(10399, 102)]
    [InlineData(10400, 103)]
    [InlineData(11999, 106)]
    [InlineData(12000, 101)]
    public void TheArenaHasTheFormationOfThePlayersGradeAndNoSubstitute(int points, int formation)
    {
        // The arena takes the points from this component, so it has to exist before the set-up.
        // The cases lie on both sides of a border: 10399 still gives 102, 10400 already 103.
        new Node("Menu").Add<MenuGameData>().ArenaPoint = points;

        BattleStartManager.InitArenaGameStart(8010100, PartyOf(4), [new() { unit = Player.units![7] }], 1);

        var info = StageLoader.gameInfo!;
        Assert.Equal((formation, 4), (info.formationId, info.frontUnits!.Length));
        Assert.DoesNotContain(info.frontUnits, static unit => unit!.isSupporter);
        // The opponent is made from one of the player's own units, yet has to stand on the other
        // side.
        Assert.False(Assert.Single(info.map!.waves!)!.enemyUnits!.Single()!.isPlayerSide);
    }

    /// <summary>Stages can share a map; how strong its enemies are is the stage's own.</summary>
    [Theory]
    [InlineData(0, 7)]
    [InlineData(1, 20)]
    [InlineData(9, 0)]
    public void EnemiesAreAsStrongAsTheStageWantsThem(int difficulty, int offset)
    {
        // The next stage is given the map of Stage and offsets of its own. Difficulty 0 adds 7 to
        // the level in the map's table, 1 adds 20, and 9, which has no offset, adds nothing.
        var stage = MstStage.instance.list.First(static row => row.id > Stage);
        (stage.mapId, stage.levelOffset, stage.hardLevelOffset) = (MstStage.instance.Search(Stage)!.mapId, 7, 20);

        BattleStartManager.InitGameStart(new() { mst_id = stage.id }, null, null, 1, difficulty);

        var enemy = StageLoader.gameInfo!.map!.waves![0]!.enemyUnits![0]!;
        Assert.Equal(MstMapEnemy.instance.Search((int)enemy.id)!.level + offset, enemy.unit_level);
    }

    [Fact]
    public void LargeIdsReachTheServerWhole()
    {
        // Too large for an int, which ends at 2,147,483,647; cut to 32 bits it would arrive as
        // 705032705.
        const long Id = 5_000_000_001;

        var report = new BattleReport { players = [new() { id = Id, hp = 1, max_hp = 2 }] };
        Assert.Equal("""{"total_times":0.0,"players":[{"id":5000000001,"hp":1,"max_hp":2}],"friend":null,"enemies":[]}""", JsonMapper.ToJson(report));
        Assert.Equal("""{"id":5000000001}""", JsonMapper.ToJson(new QuestUnit { id = Id }));
    }

    /// <summary>The server knows a battle by a digest of this text.</summary>
    [Fact]
    public void ASetUpComesBackFromItsFileAsItWentIn()
    {
        BattleStartManager.InitGameStart(new() { mst_id = Stage }, PartyOf(6), null, 1, 0);
        var text = JsonMapper.ToJson(StageLoader.gameInfo);
        // Texts are compared instead of objects, so a value lost or changed in reading shows up
        // when it is written again.
        Assert.Equal(text, JsonMapper.ToJson(JsonMapper.FromJson<GameInfo>(text)));
    }

    static UserParty PartyOf(int count)
    {
        // There are always six slots, and those beyond count hold the unit id 0 for nobody.
        var slots = Enumerable.Range(0, 6).Select(i => new TeamUnitSlot { unit_id = i < count ? Player.units![i].id : 0 }).ToArray();
        return new() { slot1 = slots[0], slot2 = slots[1], slot3 = slots[2], slot4 = slots[3], slot5 = slots[4], slot6 = slots[5] };
    }
}
