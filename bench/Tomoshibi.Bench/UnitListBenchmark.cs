using BenchmarkDotNet.Attributes;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>What a company of 500 costs the main thread, without the graphics device.</summary>
[MemoryDiagnoser]
public class UnitListBenchmark
{
    const int Count = 500;
    const double Frame = 1 / 60.0;

    readonly UnitFilterList _list = new() { Index = UnitSort.Type.HP };

    [GlobalSetup]
    public void OpenMenu()
    {
        Log.Write = static (_, _) => { };
        Runtime.Start();
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Player.Debug_OnlineSetup();
        Player.ReceivePlayerCommon(new PlayerCommon { update_data = new() { units = [.. Enumerable.Range(0, Count).Select(MakeUnit)] } });
        Scenes.Load(MainMenuController.SceneName);
        Play(120);
    }

    [GlobalCleanup]
    public void Close() => Runtime.Stop();

    /// <summary>From another page to the list and back again, in 90 frames.</summary>
    [Benchmark]
    public void OpenTheListAndGoBack()
    {
        MainMenuController.Instance!.ChangeMenu_UnitList();
        Play(45);
        MainMenuController.Instance.ChangeMenu_OtherMain();
        Play(45);
    }

    /// <summary>By the dearest of all orders, which adds up everybody's strength.</summary>
    [Benchmark]
    public int FilterAndSort()
    {
        _list.Filter ^= UnitFilterType.Ten;
        _list.Filtering();
        return _list.Sorting().Count;
    }

    static Unit MakeUnit(int place)
    {
        var unit = UnitManager.MakeDummyUnit(MstUnit.instance.list[place % MstUnit.instance.list.Count].id)!;
        (unit.id, unit.level) = (place + 1, place % 50 + 1);
        return unit;
    }

    static void Play(int frames)
    {
        for (var i = 0; i < frames; i++) Runtime.Step(Frame);
    }
}
