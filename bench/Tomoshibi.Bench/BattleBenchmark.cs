/*
 * Measures a battle of one stage from its first step to its last. Setup has to unpack the tables
 * before it can look up the stage, and plays the battle once to print its length.
 */
using BenchmarkDotNet.Attributes;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Trials;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>A battle of three waves with its boss: rules and flow, nothing to be seen.</summary>
public class BattleBenchmark
{
    readonly string _folder = Directory.CreateTempSubdirectory("tomoshibi-").FullName;
    MstStage.Param _stage = null!;

    [GlobalSetup]
    public void ReadTables()
    {
        Files.Cache = _folder;
        Log.Minimum = LogLevel.Error;
        MasterDecoder.SetupMaster(ShippedTables.Read());
        _stage = MstStage.instance.Search(10303)!;
        Console.WriteLine($"The battle takes {Fight():0} s.");
    }

    [GlobalCleanup]
    public void Clean() => Directory.Delete(_folder, recursive: true);

    /// <returns>Seconds of the battle.</returns>
    [Benchmark]
    public double Fight()
    {
        // A battle is used up once Advance returns false, so each call builds its own; the fixed
        // seed keeps the calls comparable.
        using var battle = new TrialBattle(TrialCompany.SetUp(_stage, _stage.normalLevel), seed: 1);
        while (battle.Advance()) { }

        return battle.Seconds;
    }
}
