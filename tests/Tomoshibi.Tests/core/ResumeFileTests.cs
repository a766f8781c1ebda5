/*
 * Checks that a battle and its current wave can be saved to disk and resumed, and that a different
 * account, a different battle or damaged bytes give nothing to resume. The tests build records
 * with MakeBattle and MakeWave, pass them through GameStateSave or GameUnitStateSave and compare
 * the results as JSON text, so equality means equal content rather than the same object. GameFile
 * and WaveFile name the two files on disk for the tests that damage or block them. The folders in
 * _folders are disposed after each test, because the test framework creates a new instance of the
 * class for each one.
 */
namespace Tomoshibi.Tests;

public sealed class ResumeFileTests : IDisposable
{
    readonly TestFolders _folders = new();

    static string GameFile => SaveFileUtility.GetCachePath() + "/game.bin";

    static string WaveFile => SaveFileUtility.GetCachePath() + "/gameunit.bin";

    public void Dispose() => _folders.Dispose();

    /// <summary>
    /// The values are picked to be hard to write and read back: long.MaxValue would lose digits on
    /// a detour through a double, the name holds quotes and non-ASCII letters, and 0.1f has no
    /// exact binary form.
    /// </summary>
    static GameInfo MakeBattle() => new()
    {
        stageId = 1010101,
        stageEndAt = "2024-05-01 12:00:00",
        units = [long.MaxValue],
        support_user = new SupportUser { name = "旅人\"A\"" },
        supportUnitId = -1,
        frontUnits = [new GameEntryUnit { id = 5, uniqueId = 1, weaponType = WeaponType.Bow, cloth_levels = [1, 2], posX = 3 }],
        map = new GameInfo.Map { wcParam1 = 0.1f, waves = [new GameInfo.Wave()] },
    };

    /// <summary>
    /// The null first entries put gaps before the units, so the round trip also covers empty slots.
    /// </summary>
    static GameUnitInfo MakeWave() => new()
    {
        waveIndex = 2,
        gameTimer = 12.3f,
        players = [null, new GameUnitInfo.Unit
        {
            uniqueId = 1,
            position = new(0.1f, 0, -3),
            rotation = new(0, 1, 0, 0.5f),
            buffs = [new GameUnitInfo.Buff { buffFuntion = (BuffFuntion)3, deleteOnLeaveWave = true }],
        }],
        enemies = [null, [new GameUnitInfo.Unit()]],
    };

    static string Text(object? record) => JsonMapper.ToJson(record);

    /// <summary>
    /// Lets the long expected texts be wrapped in the source. Only "\n" is taken out, so the raw
    /// literals rely on LF line ends.
    /// </summary>
    static string OneLine(string text) => text.Replace("\n", "");

    [Fact]
    public void ABattleComesBackWholeWithTheSameStageCode()
    {
        var battle = MakeBattle();
        GameStateSave.SaveState("account", "", "12", null, battle, out var hash);
        // The restart stands between saving and loading so that the battle has to come back from
        // what was saved.
        TestFolders.Restart();

        var loaded = GameStateSave.LoadState("account", "", "12");

        Assert.True(GameStateSave.lastSaveSuccess);
        Assert.Equal(Text(battle), Text(loaded));
        // The code computed from the loaded battle must equal the one handed out on saving, so it
        // may depend only on content that survives the round trip.
        Assert.Equal(hash, GameStateSave.StageCode(loaded));
        Assert.Matches("^[0-9a-f]{32}$", hash);
        Assert.Equal("", GameStateSave.StageCode(null));
    }

    [Fact]
    public void ABattleBelongsToItsAccountAndContinueId()
    {
        GameStateSave.SaveState("account", "", "12", "", MakeBattle(), out _);

        // One key differs at a time. The last load shows that the refused ones left the saved
        // battle usable.
        Assert.Null(GameStateSave.LoadState("account", "", "13"));
        Assert.Null(GameStateSave.LoadState("another", "", "12"));
        Assert.NotNull(GameStateSave.LoadState("account", "", "12"));
    }

    [Fact]
    public void AWaveBelongsToItsBattle()
    {
        var (battle, wave) = (MakeBattle(), MakeWave());
        GameUnitStateSave.SaveState(battle, wave);

        Assert.Equal(Text(wave), Text(GameUnitStateSave.LoadState(battle)));
        // A second MakeBattle fills in the same values and is still refused, so the match rests on
        // something that differs between instances. The pattern in the test of the texts leaves
        // just waveCode1 and waveCode2 open.
        Assert.Null(GameUnitStateSave.LoadState(MakeBattle()));
        Assert.Null(GameUnitStateSave.LoadState(null));
        GameUnitStateSave.DeleteState();
        // Deleting when there is no file left must not throw.
        GameUnitStateSave.DeleteState();
        Assert.Null(GameUnitStateSave.LoadState(battle));
        Assert.Empty(Directory.GetFiles(SaveFileUtility.GetCachePath()));
    }

    [Fact]
    public void TheTextsOfTheRecordsHaveAllKeysInOrder()
    {
        // A pattern is needed here because the two wave codes have no fixed value; the other keys
        // are pinned with their defaults and their order.
        Assert.Matches(OneLine("""
            ^{"gameType":0,"stageId":0,"mapId":0,"stageEndAt":null,"questCode":0,"units":\[\],"posIdx":\[\],"posXs":\[\],
            "posZs":\[\],"memoria1s":\[\],"memoria2s":\[\],"formationId":0,"support_user":null,"support_unit":null,
            "isBuddy":false,"friendPosIdx":0,"friendPosX":0,"friendPosZ":0,"supportUnitId":-1,"leaderIdx":-1,"noContinue":0,
            "waveCode1":\d+,"waveCode2":\d+,"tutorialActive":false,"tutorialProgress":0,"frontUnits":\[\],"friendUnit":null,
            "supportUnit":null,"map":null}$
            """), Text(new GameInfo()));
        Assert.StartsWith(OneLine("""
            {"id":0,"modelId":0,"clothIds":[],"headIds":[],"accessoryIds":[],"shieldId":0,"unitSeriesId":0,"weaponType":0,
            "jobMotionType":0,"weaponId":0,"boss":false,"leader":false,"uniqueId":0,"hp":0,"maxHp":0,"unit_mst_id":0,
            """), Text(new GameEntryUnit()));
        // A null inner list is written as an empty one: [null] becomes [[]].
        Assert.Equal(OneLine("""
            {"waveIndex":0,"gameTimer":0.0,"supporterSwapCooldown":0.0,"servantCost":0,"players":[],"supporter":null,
            "servant":null,"enemies":[[]]}
            """), Text(new GameUnitInfo { enemies = [null] }));
    }

    [Fact]
    public void DamagedFilesAreNothingToResume()
    {
        var battle = MakeBattle();
        GameStateSave.SaveState("account", "", "12", "", battle, out _);
        GameUnitStateSave.SaveState(battle, MakeWave());
        // The intact bytes are read once, so each round damages a good file instead of piling
        // damage on damage.
        var (game, wave) = (File.ReadAllBytes(GameFile), File.ReadAllBytes(WaveFile));
        var random = new Random(3);
        var refused = 0;

        for (var i = 0; i < 500; i++)
        {
            File.WriteAllBytes(GameFile, Mutations.Of(game, random));
            File.WriteAllBytes(WaveFile, Mutations.Of(wave, random));
            if (GameStateSave.LoadState("account", "", "12") is null) refused++;
            if (GameUnitStateSave.LoadState(battle) is null) refused++;
        }

        // 500 rounds with two loads each give 1000 answers, and more than half must be null. Some
        // changes may still leave a readable file, so not all are required to be refused. A load
        // that throws fails the test as well.
        Assert.True(refused > 500, $"{refused}");
    }

    [Fact]
    public void TheRoomTestLeavesNothingBehind()
    {
        GameStateSave.LoadState("account", "", "12");
        GameStateSave.SaveTest();
        Assert.True(GameStateSave.lastSaveSuccess);
        Assert.Empty(Directory.GetFiles(SaveFileUtility.GetCachePath()));

        // A directory under the name of the check file makes it impossible to write there, which
        // must be reported through lastSaveSuccess and not as an exception.
        Directory.CreateDirectory(GameFile + "_check");
        GameStateSave.SaveTest();
        Assert.False(GameStateSave.lastSaveSuccess);
    }
}
