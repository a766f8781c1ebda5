/*
 * Checks what the catalogue writer, the workshop's shelf and the recorder of called code leave
 * behind, with real files on the disk. xunit makes a new instance for each test, so each works in
 * a temporary folder of its own, which Dispose deletes with all that lies in it. The constructor
 * registers the content types before any test can read a bundle back through Read. The workshop
 * tests keep their shelves inside that folder too, so nothing made in one run can be found by the
 * next.
 */
using System.Runtime.CompilerServices;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Tests;

public sealed class CatalogueTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tomoshibi-").FullName;

    public CatalogueTests() => ContentTypes.RegisterFrom(typeof(AssetBundleSign).Assembly);

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// The bundle is a file's name and the asset a name inside it; the two may differ in case, as
    /// in "assetbundlesign" and "AssetBundleSign".
    /// </summary>
    T Read<T>(string bundle, string asset) where T : class => Bundle.ReadOne<T>(asset, File.ReadAllBytes(Path.Combine(_folder, bundle)))!;

    [Fact]
    public void ACatalogueListsWhatLiesInItsFolder()
    {
        // In ordinal order, which is not the one of any language.
        string[] names = ["Zebra", "a_b", "ab"];
        // Each file holds its own name, so its size in bytes is the length of that name: 5 for
        // "Zebra", 3 for "a_b".
        foreach (var name in names) File.WriteAllText(Path.Combine(_folder, name), name);
        Catalogue.WriteMain(_folder, ["ab"]);
        // By now the folder holds what the first call wrote. The lists below must still name the
        // log and the sign once each, and not "Android", the manifest itself.
        Catalogue.WriteMain(_folder, ["ab", "Zebra"], new Dictionary<string, string[]> { ["ab"] = ["Zebra"] });

        var manifest = Read<BundleManifest>("Android", "AssetBundleManifest");
        Assert.Equal([.. names, "assetbundlelog", "assetbundlesign"], manifest.BundleNames.Order(StringComparer.Ordinal));
        Assert.All(manifest.BundleNames, name => Assert.Equal(Catalogue.HashOf(Path.Combine(_folder, name)), manifest.HashOf(name)));
        // Names are told apart by case: "Zebra" has a hash, "zebra" has none.
        Assert.Null(manifest.HashOf("zebra"));
        Assert.Equal(["Zebra"], manifest.DependenciesOf("ab"));
        Assert.Empty(manifest.DependenciesOf("a_b"));

        var sizes = Read<AssetBundleSign>("assetbundlesign", "AssetBundleSign");
        Assert.Equal((5, 3, 0), (sizes.SearchAssetSizes("Zebra"), sizes.SearchAssetSizes("a_b"), sizes.SearchAssetSizes("b")));
        Assert.Equal(["ab", "Zebra"], Read<AssetBundleLog>("assetbundlelog", "AssetBundleLog").m_MainAssets);
    }

    [Fact]
    public void WhatIsUnchangedIsNotMadeAgain()
    {
        // In the test's own folder: on the common shelf, the next run would find what this one has made.
        var shelf = Path.Combine(_folder, "shelf");
        var made = 0;
        // The content is the number of the call, so a file tells which call made it and an
        // unchanged counter tells that the shelf was used.
        byte[] Make() => [(byte)++made];
        var (first, second) = (Path.Combine(_folder, "a", "thing"), Path.Combine(_folder, "b", "thing"));

        new Workshop(shelf, "Tomoshibi.Content/delivery").Deliver(first, Make);
        new Workshop(shelf, "Tomoshibi.Content/delivery").Deliver(second, Make);
        Assert.Equal((1, 1), (File.ReadAllBytes(second)[0], made));

        new Workshop(shelf, "Tomoshibi.Content/art").Deliver(second, Make);
        Assert.Equal((2, 2), (File.ReadAllBytes(second)[0], made));

        // Another row of a table.
        new Workshop(shelf, [1], "Tomoshibi.Content/art").Deliver(second, Make);
        // The bytes 1 and 2 stand for different rows, so each makes the thing anew: the calls 3
        // and 4.
        new Workshop(shelf, [2], "Tomoshibi.Content/art").Deliver(second, Make);
        Assert.Equal(4, made);
    }

    [Fact]
    public void ManyChangesInADayLeaveRoomOnTheDisk()
    {
        var room = Path.Combine(_folder, "room");
        // Nothing is delivered here, so it is the constructor that has to clear old shelves away:
        // five sources, three folders left.
        foreach (var source in new[] { "delivery", "masterdata", "sound", "story", "tables" }) _ = new Workshop(room, $"Tomoshibi.Content/{source}");
        Assert.Equal(3, Directory.GetDirectories(room).Length);
    }

    [Fact]
    public void AWorkshopMustNameTheCodeOfAllThatItsBundlesHold()
    {
        var bundle = new BundleWriter();
        bundle.Add("bell", new Node("bell") { Components = { new EventSEAudio() } });
        var thing = Path.Combine(_folder, "bell");

        var fault = Assert.Throws<InvalidOperationException>(
            () => new Workshop(Path.Combine(_folder, "one"), "Tomoshibi.Engine").Deliver(thing, bundle.ToArray));
        Assert.Contains("EventSEAudio.cs", fault.Message);
        // The added folder covers the component's code, so the same bundle is now accepted.
        new Workshop(Path.Combine(_folder, "other"), "Tomoshibi.Engine", "Tomoshibi/core/sound").Deliver(thing, bundle.ToArray);
        Assert.True(File.Exists(thing));
    }

    /// <summary>Painting and composing leave no types in a bundle, but a change of their code changes it, too.</summary>
    [Fact]
    public void CodeThatIsCalledIsKnownByItsFile()
    {
        using var code = new CalledCode();
        Probe.Call();
        Assert.Contains(typeof(Probe).FullName!, code.Types);

        var workshop = new Workshop(Path.Combine(_folder, "called"), "Tomoshibi.Content/sound");
        Assert.Null(workshop.Misses("Tomoshibi.Content.Sounds.Song+<Phrases>d__42"));
        Assert.Null(workshop.Misses("System.Threading.Lock"));
        Assert.EndsWith("Lock.cs", workshop.Misses("Tomoshibi.Content.Art.Lock"));
    }

    static class Probe
    {
        /// <summary>
        /// Inlined, the empty method would leave no call to record.
        /// </summary>
        [MethodImpl(MethodImplOptions.NoInlining)]
        public static void Call()
        {
        }
    }
}
