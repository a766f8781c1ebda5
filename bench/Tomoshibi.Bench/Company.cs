/*
 * Writes a small installation of the game into a temporary folder, starts the runtime on it and
 * loads people from its bundles. The constructor does everything in order: content, runtime,
 * bundle catalogue, unit factory, figures, places. Loading goes on over frames, so it steps the
 * runtime until each result is there. Whoever creates a company steps the runtime afterwards, and
 * disposes it to stop the runtime and remove the folder.
 */
using Tomoshibi.Content.Delivery;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>The company's people, dressed, armed and on the move, out of bundles as in the game.</summary>
sealed class Company : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tomoshibi-").FullName;
    readonly List<UnitControllerPose> _figures = [];

    /// <summary>Starts the game with them.</summary>
    /// <param name="placeOf">Where each of them stands, and the way they look.</param>
    public Company(GameWindow? window, int count, Func<int, (Vector3 Place, float Turn)> placeOf)
    {
        MakeContent();
        Runtime.Start(new RuntimeOptions { Graphics = window?.Graphics });
        // The factory is made only in the callback of Init, so the loop below steps until it has
        // appeared.
        AssetBundleController.instance.StartRoutine(AssetBundleDB.Init(_ => new Node("Factory").Add(UnitTemplates.CreateFactory())));
        while (UnitFactory.instance is null) Runtime.Step(1 / 60.0);

        // Takes one unit of each series. There must be at least as many series as people wanted,
        // because the next loop ends only when that many figures have arrived.
        foreach (var unit in MstUnit.instance.list.DistinctBy(static unit => unit.unitSeriesId).Take(count)) Invite(unit);
        while (_figures.Count < count) Runtime.Step(1 / 60.0);
        // Figures stand in the order in which their callbacks came, which needn't be the order of
        // the table.
        for (var i = 0; i < count; i++)
        {
            var (place, turn) = placeOf(i);
            (_figures[i].Node.Position, _figures[i].Node.Rotation) = (place, Maths.FromEuler(new(0, turn, 0)));
        }

        // One second of frames, so that loading and the first steps of the motions lie behind when
        // the caller begins to measure.
        for (var i = 0; i < 60; i++) Runtime.Step(1 / 60.0);
    }

    public void Dispose()
    {
        // Stops the runtime before the folder goes from which it reads its bundles.
        Runtime.Stop();
        Directory.Delete(_folder, recursive: true);
    }

    void MakeContent()
    {
        (Files.Cache, Files.Shipped) = (Path.Combine(_folder, "cache"), _folder);
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
        var bundles = Directory.CreateDirectory(Path.Combine(_folder, "assetbundles", "android")).FullName;
        var models = ModelBundles.All.Concat(MotionBundles.All).Concat(VisualBundles.All).ToList();
        // Each bundle goes to a file of its own, so the threads share nothing that they write.
        Parallel.ForEach(models, model => File.WriteAllBytes(Path.Combine(bundles, model.Name.ToLowerInvariant()), model.Make()));
        // Every bundle but these two is listed as depending on both; the two themselves are left
        // out of the list.
        string[] shared = [ModelBundles.Common.ToLowerInvariant(), VisualBundles.Common.ToLowerInvariant()];
        Catalogue.WriteMain(bundles, [], models.Select(model => model.Name.ToLowerInvariant()).Except(shared).ToDictionary(name => name, _ => shared));
        Catalogue.WriteScenario(Path.Combine(_folder, "Android"), []);
        // The address is that of the local folder, so bundles are read from disk.
        ServerAddress.AssetServerAddress = ServerAddress.ScenarioAssetServerAddress = new Uri(_folder + "/").AbsoluteUri;
    }

    void Invite(MstUnit.Param unit)
    {
        // Units without a default outfit or a weapon get an empty record instead. The clothes then
        // still have one entry, 0 if no avatar is found, whereas the list for the head stays
        // empty.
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
            figure.FaceFromAnim(true);
            figure.PlayIdle(0);
            figure.PlayRun();
            _figures.Add(figure);
        });
    }
}
