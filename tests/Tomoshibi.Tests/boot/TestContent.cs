using System.Net;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>A content server in a folder: the game reads it as it would read one on the network.</summary>
static class TestContent
{
    static string Folder => Path.Combine(Files.Shipped, "server");

    public static string MainFolder => Directory.CreateDirectory(Path.Combine(Folder, "assetbundles", "android")).FullName;

    public static string ScenarioFolder => Directory.CreateDirectory(Path.Combine(Folder, "Android")).FullName;

    /// <summary>Puts an asset on the server, in a bundle named like it. The game knows it after <see cref="Publish"/>.</summary>
    public static void Add(string name, object asset)
    {
        ContentTypes.RegisterFrom(typeof(AssetBundleController).Assembly);
        var bundle = new BundleWriter();
        bundle.Add(name, asset);
        File.WriteAllBytes(Path.Combine(MainFolder, name.ToLowerInvariant()), bundle.ToArray());
    }

    public static void AddIcon(string name) =>
        Add(name, new UINode(name) { Components = { new UIIconData { TextureRGB = new Texture(4, 4) } } });

    /// <summary>Puts a sheet with one picture beside the game.</summary>
    public static void ShipSheet(string name, string picture)
    {
        var bundle = new BundleWriter();
        bundle.Add(name, new SpriteSheet { Names = [picture], Sprites = [new Sprite(new Texture(4, 4))], AlphaSprites = [null] });
        Directory.CreateDirectory(Files.Shipped);
        File.WriteAllBytes(Path.Combine(Files.Shipped, name + ".bundle"), bundle.ToArray());
    }

    /// <summary>Lists what is there.</summary>
    public static void WriteCatalogue(params string[] first)
    {
        ContentTypes.RegisterFrom(typeof(AssetBundleController).Assembly);
        Catalogue.WriteMain(MainFolder, first);
        Catalogue.WriteScenario(ScenarioFolder, []);
    }

    /// <summary>Lists what is there, and lets the game load the list.</summary>
    public static void Publish(params string[] first)
    {
        WriteCatalogue(first);
        Assert.True(LoadCatalogue(new Uri(Folder + "/").AbsoluteUri));
    }

    /// <summary>What the server says to a request for a file.</summary>
    public static HttpResponseMessage Answer(string path)
    {
        var file = Path.Combine(Folder, path.TrimStart('/'));
        return File.Exists(file) ? new() { Content = new ByteArrayContent(File.ReadAllBytes(file)) } : new(HttpStatusCode.NotFound);
    }

    public static bool LoadCatalogue(string server)
    {
        ServerAddress.AssetServerAddress = ServerAddress.ScenarioAssetServerAddress = server;
        bool? isLoaded = null;
        AssetBundleController.instance.StartRoutine(AssetBundleDB.Init(success => isLoaded = success));
        Frames.Until(() => isLoaded is not null);
        return isLoaded == true;
    }
}
