using BenchmarkDotNet.Attributes;
using Tomoshibi.Content;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>
/// A frame of a battle in full swing, with everything that a player sees of it: without a graphics device, and with one at
/// 1280 × 720. Nobody falls, so that it goes on as long as it is measured.
/// </summary>
[MemoryDiagnoser]
[MinColumn]
public class BattleFrameBenchmark
{
    // More than all blows of a frame take.
    const int HitPoints = 10_000_000;

    readonly string _folder = Directory.CreateTempSubdirectory("tomoshibi-").FullName;
    readonly List<UnitController> _fighters = [];
    GameWindow? _window;

    [Params(false, true)]
    public bool Drawn { get; set; }

    /// <summary>In the town with the lighthouse, and in the camp at the edge of the forest.</summary>
    [Params(10203, 10303)]
    public int Stage { get; set; }

    [GlobalSetup]
    public void Begin()
    {
        Log.Minimum = LogLevel.Error;
        (Files.Cache, Files.Shipped) = (Path.Combine(_folder, "cache"), Path.Combine(_folder, "content"));
        ShippedContent.Make(Files.Shipped);
        _window = Drawn ? new GameWindow("Bench", isHidden: true) : null;
        Runtime.Start(new RuntimeOptions { Graphics = _window?.Graphics, Random = new Random(1) });
        ServerAddress.AssetServerAddress = ServerAddress.ScenarioAssetServerAddress = new Uri(Path.Combine(Files.Shipped, "server") + "/").AbsoluteUri;
        Player.Debug_OfflineSetupForBattleTest();
        (StageLoader.NoDebug, StageLoader.DebugStageId, StageLoader.DebugMapId) = (false, Stage, Stage);
        AssetBundleController.instance.StartRoutine(AssetBundleDB.Init(static _ => Scenes.Load(BattleStartManager.BattleScene)));
        while (Battlefield.instance?.GetGameStatus() != Battlefield.GAMESTATUS.INWAVE) Runtime.Step(1 / 60.0);

        var field = Battlefield.instance;
        _fighters.AddRange([.. field.GetPlayers(), .. field.GetEnemies(0)]);
        foreach (var unit in _fighters) unit.maxHP = HitPoints;
        for (var i = 0; i < 600; i++) Frame();
    }

    [GlobalCleanup]
    public void Leave()
    {
        Runtime.Stop();
        _window?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Benchmark]
    public void Frame()
    {
        foreach (var unit in _fighters) unit.hp = HitPoints;
        Runtime.Step(1 / 60.0);
    }
}
