using BenchmarkDotNet.Attributes;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>What the menu's pages cost the main thread, without the graphics device.</summary>
[MemoryDiagnoser]
public class MenuBenchmark
{
    const double Frame = 1 / 60.0;

    [GlobalSetup]
    public void OpenMenu()
    {
        Log.Write = static (_, _) => { };
        Runtime.Start();
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Player.Debug_OnlineSetup();
        Scenes.Load(MainMenuController.SceneName);
        for (var i = 0; i < 120; i++) Runtime.Step(Frame);
    }

    [GlobalCleanup]
    public void Close() => Runtime.Stop();

    /// <summary>From the options to the page above and back again, in 90 frames.</summary>
    [Benchmark]
    public void TurnThePageAndBack()
    {
        MainMenuController.Instance!.ChangeMenu_OtherMain();
        for (var i = 0; i < 45; i++) Runtime.Step(Frame);
        MainMenuController.Instance.ChangeMenu_OptionMain();
        for (var i = 0; i < 45; i++) Runtime.Step(Frame);
    }

    /// <summary>A frame in which nobody does anything.</summary>
    [Benchmark]
    public void StillPage() => Runtime.Step(Frame);
}
