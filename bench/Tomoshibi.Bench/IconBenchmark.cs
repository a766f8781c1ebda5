using BenchmarkDotNet.Attributes;
using Tomoshibi.Content;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>A long list opens: 200 icons come out of the cache.</summary>
public class IconBenchmark
{
    const int Count = 200;

    readonly string _folder = Directory.CreateTempSubdirectory("tomoshibi-").FullName;

    [GlobalSetup]
    public void MakeIcons()
    {
        (Files.Cache, Files.Shipped) = (Path.Combine(_folder, "cache"), _folder);
        ContentTypes.RegisterFrom(typeof(UIIconData).Assembly);
        var bundles = Directory.CreateDirectory(Path.Combine(_folder, "assetbundles", "android")).FullName;
        Parallel.For(0, Count, i =>
        {
            var person = Cast.Company[i % Cast.Company.Count];
            var picture = new Picture($"Icon{i}", 128, 128, 0, (canvas, area) => Portraits.Draw(canvas, area, person, Crop.Icon));
            File.WriteAllBytes(Path.Combine(bundles, $"icon{i}"), IconBundle.Make(new(picture, UIIconData.TYPE.UNIT)));
        });
        Catalogue.WriteMain(bundles, []);
        Catalogue.WriteScenario(Path.Combine(_folder, "Android"), []);
        ServerAddress.AssetServerAddress = ServerAddress.ScenarioAssetServerAddress = new Uri(_folder + "/").AbsoluteUri;
        LoadAll();
    }

    [GlobalCleanup]
    public void Clean() => Directory.Delete(_folder, recursive: true);

    /// <summary>From the request to the last picture, without waiting for the screen between frames.</summary>
    [Benchmark]
    public void LoadAll()
    {
        Runtime.Start();
        var left = Count;
        AssetBundleController.instance.StartRoutine(AssetBundleDB.Init(_ =>
        {
            for (var i = 0; i < Count; i++) Request(i);
        }));
        while (left > 0) Runtime.Step(1 / 60.0);
        Runtime.Stop();

        // A second request with the same callback replaces the first, so each icon has a callback of its own.
        void Request(int number) => IconManager.LoadIcon($"Icon{number}", icon =>
        {
            if (icon is null) throw new InvalidDataException($"Icon {number} is missing.");
            left--;
        });
    }
}
