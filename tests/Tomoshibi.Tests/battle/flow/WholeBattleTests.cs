using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Places;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Battles from the real tables, from the loading screen to their end, without a window.</summary>
public sealed class WholeBattleTests : IDisposable
{
    readonly TestFolders folders = new();
    readonly List<string> errors = [];

    public void Dispose()
    {
        Runtime.Stop();
        folders.Dispose();
    }

    [Theory]
    [InlineData(10100)]
    public void ABattleIsFoughtToItsEnd(int stage)
    {
        Start(seed: 1);
        Open(stage);
        Fight();
        Assert.Equal(Battlefield.GAMESTATUS.VICTORY, Battlefield.instance!.GetGameStatus());
        // The test's folder has no models, which is told and borne.
        Assert.DoesNotContain(errors, static error => !error.Contains("odel"));
    }

    /// <summary>A battle killed in its second wave goes on there, with everybody as they entered it.</summary>
    [Fact]
    public void AnInterruptedBattleGoesOnAtItsLastWave()
    {
        Start(seed: 1);
        Open(10110);
        FightUntil(IsInSecondWave);
        var (info, party) = (StageLoader.gameInfo!, Party());
        Runtime.Stop();

        Start(seed: 2);
        Player.Debug_OfflineSetup();
        (StageLoader.NoDebug, StageLoader.gameInfo, StageLoader.gameUnitInfo) = (true, info, GameUnitStateSave.LoadState(info));
        Scenes.Load(BattleStartManager.BattleScene);
        FightUntil(static () => Battlefield.instance?.GetGameStatus() == Battlefield.GAMESTATUS.INWAVE);
        StageLoader.Clear();

        Assert.Equal(1, Battlefield.instance!.waveIndex);
        Assert.Equal(party, Party());

        static bool IsInSecondWave() =>
            Battlefield.instance is { waveIndex: 1 } field && field.GetGameStatus() == Battlefield.GAMESTATUS.INWAVE;

        static List<(long, int)> Party() => Battlefield.instance!.GetPlayers().ConvertAll(static unit => (unit.entryUnit.id, unit.hp));
    }

    void Start(int seed)
    {
        Runtime.Start(new() { Random = new(seed) });
        GameParts.Register();
        Log.Write = (level, text) =>
        {
            if (level >= LogLevel.Error) errors.Add(text);
        };
        MasterDecoder.SetupMaster(SampleTables.Read());
        foreach (var (name, make) in MapBundles.All) File.WriteAllBytes(Path.Combine(TestContent.MainFolder, name.ToLowerInvariant()), make());
        TestContent.Publish();
    }

    static void Open(int stage)
    {
        Player.Debug_OfflineSetupForBattleTest();
        (StageLoader.DebugStageId, StageLoader.DebugMapId) = (stage, stage);
        Scenes.Load(BattleStartManager.BattleScene);
    }

    void Fight() => FightUntil(static () => Battlefield.instance is { IsOver: true });

    void FightUntil(Func<bool> condition)
    {
        for (var i = 0; !condition(); i++)
        {
            Assert.True(i < 20000 && Battlefield.instance is not { HasFailed: true }, "The battle never ends:\n" + string.Join('\n', errors.Take(40)));
            Runtime.Step(1 / 30.0);
        }
    }
}
