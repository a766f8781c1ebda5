using BenchmarkDotNet.Attributes;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>
/// A whole frame of the company's twelve people, dressed, armed and on the move: without a graphics device, and with one at
/// 1280 × 720.
/// </summary>
[MemoryDiagnoser]
public class FigureBenchmark
{
    const int Count = 12;

    readonly string _folder = Directory.CreateTempSubdirectory("tomoshibi-").FullName;
    readonly List<UnitControllerPose> _figures = [];
    GameWindow? _window;

    [Params(false, true)]
    public bool Drawn { get; set; }

    [GlobalSetup]
    public void Gather()
    {
        MakeContent();
        _window = Drawn ? new GameWindow("Bench", isHidden: true) : null;
        Runtime.Start(new RuntimeOptions { Graphics = _window?.Graphics });
        new Node("Camera") { LocalPosition = new(0, 1.6f, -6) }.Add(new Camera { FieldOfView = 34 });
        AssetBundleController.instance.StartRoutine(AssetBundleDB.Init(_ => new Node("Factory").Add(UnitTemplates.CreateFactory())));
        while (UnitFactory.instance is null) Runtime.Step(1 / 60.0);

        foreach (var unit in MstUnit.instance.list.DistinctBy(static unit => unit.unitSeriesId).Take(Count)) Invite(unit);
        while (_figures.Count < Count) Runtime.Step(1 / 60.0);
        for (var i = 0; i < 60; i++) Runtime.Step(1 / 60.0);
    }

    [GlobalCleanup]
    public void Leave()
    {
        Runtime.Stop();
        _window?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Benchmark]
    public void Frame() => Runtime.Step(1 / 60.0);

    void MakeContent()
    {
        (Files.Cache, Files.Shipped) = (Path.Combine(_folder, "cache"), _folder);
        GameParts.Register();
        MasterDecoder.SetupMaster(SampleTables.Read());
        var bundles = Directory.CreateDirectory(Path.Combine(_folder, "assetbundles", "android")).FullName;
        var models = ModelBundles.All.ToList();
        Parallel.ForEach(models, model => File.WriteAllBytes(Path.Combine(bundles, model.Name.ToLowerInvariant()), model.Make()));
        string[] shared = [ModelBundles.Common.ToLowerInvariant()];
        Catalogue.WriteMain(bundles, [], models.Select(model => model.Name.ToLowerInvariant()).Except(shared).ToDictionary(name => name, _ => shared));
        Catalogue.WriteScenario(Path.Combine(_folder, "Android"), []);
        ServerAddress.AssetServerAddress = ServerAddress.ScenarioAssetServerAddress = new Uri(_folder + "/").AbsoluteUri;
    }

    void Invite(MstUnit.Param unit)
    {
        var outfit = MstDefaultAvatar.instance.Search(unit.id) ?? new();
        var weapon = MstWeapon.instance.Search(unit.weaponId1) ?? new();
        var entry = new EntryUnit
        {
            modelId = unit.modelId,
            weaponType = weapon.weaponType,
            weaponId = weapon.modelId,
            clothIds = [MstAvatar.instance.Search(outfit.upper)?.avatarId ?? 0],
            headIds = MstAvatar.instance.Search(outfit.head) is { } piece ? [piece.avatarId] : [],
        };
        UnitFactory.instance!.CreateUnitPose(isOnlyModel: false, entry, new(), reverse: false, useSubUnit: false, (figure, _) =>
        {
            figure.Node.Position = new Vector3(_figures.Count % 6 - 2.5f, 0, _figures.Count / 6);
            figure.Node.Rotation = Maths.FromEuler(new(0, 180, 0));
            figure.FaceFromAnim(true);
            figure.PlayIdle(0);
            figure.PlayRun();
            _figures.Add(figure);
        });
    }
}
