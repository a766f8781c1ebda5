using System.Collections.Concurrent;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Places;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Content.Stories;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;

namespace Tomoshibi.Content;

/// <summary>
/// Makes all files that the game plays with: what is shipped with it, and in the folder "server" what the stand-in server
/// has.
/// </summary>
static class ShippedContent
{
    /// <summary>Bundles that come with the game, so that its first minutes need no download.</summary>
    const string LocalFolder = "lab";

    static readonly string[] s_localBundles = ["se_sys_*", "itemicon000002", "itemicon999999"];

    /// <summary>The tables whose rows get pictures. Changes of all others leave the pictures as they are.</summary>
    static readonly string[] s_drawnTables = ["MstUnit", "MstWeapon", "MstSupportchar", "MstItem", "MstUserIcon", "MstProduct", "MstWorld", "MstSection"];

    /// <summary>The tables whose rows get models.</summary>
    static readonly string[] s_modelTables = ["MstUnit", "MstWeapon", "MstAvatar"];

    /// <summary>The tables that say how attacks look.</summary>
    static readonly string[] s_attackTables = ["MstJob", "MstUnitAttackSet", "MstUnitAttack", "MstAttack"];

    public static void Make(string folder)
    {
        GameParts.Register();
        var tables = SampleTables.Read();
        MasterDecoder.SetupMaster(tables);
        var server = Path.Combine(folder, "server");
        var bundles = Path.Combine(server, "assetbundles", "android");
        var scenes = Path.Combine(server, "Android");
        Directory.CreateDirectory(bundles);
        Directory.CreateDirectory(scenes);

        // What all bundles depend on, besides what they are made of.
        string[] format =
        [
            .. new[] { "Kinds", "Values", "AssetWriter.cs", "BundleEntry.cs", "BundleWriter.cs", "ByteWriter.cs", "NodeTree.cs" }
                .Select(name => $"Tomoshibi.Engine/Content/{name}"),
            "Tomoshibi/ui/icons", "Tomoshibi/ui/SpriteSheet.cs",
        ];
        var studio = new Workshop("sounds", [.. format, "Tomoshibi.Content/sound"]);
        var atelier = new Workshop("pictures", [.. format, "Tomoshibi.Content/art", "Tomoshibi/menu/quest/stage/StageRoad.cs", "Tomoshibi/menu/shop/summons/presentation", "Tomoshibi/menu/shop/shops/EventShopBg.cs", .. s_drawnTables.Select(name => $"Tomoshibi.Content/tables/{name}.yaml")]);
        var smithy = new Workshop("models",
        [
            .. format, "Tomoshibi.Engine/Graphics/Models", "Tomoshibi/render/meshes", "Tomoshibi.Content/models", "Tomoshibi.Content/art/people/Portrait.cs",
            "Tomoshibi.Content/art/Palette.cs", "Tomoshibi.Content/art/Brush.cs", "Tomoshibi.Content/art/icons/People.cs",
            .. s_modelTables.Select(name => $"Tomoshibi.Content/tables/{name}.yaml"),
        ]);
        (string Name, Func<byte[]> Make)[] models = [.. ModelBundles.All];
        var dojo = new Workshop("motions",
        [
            .. format, "Tomoshibi/battle/units/motions", "Tomoshibi/battle/units/projectiles", "Tomoshibi/battle/skills", "Tomoshibi.Content/motions", "Tomoshibi.Content/models/posing",
            "Tomoshibi.Content/models/ModelTable.cs", "Tomoshibi.Content/models/sculpting/Skeleton.cs",
            .. new[] { "Anatomy.cs", "Cast.cs", "Strand.cs", "CatTail.cs", "hair/Hair.cs" }.Select(file => $"Tomoshibi.Content/models/people/{file}"),
            "Tomoshibi.Content/models/creatures", "Tomoshibi.Content/visuals", "Tomoshibi.Content/art/Brush.cs", "Tomoshibi.Content/art/icons/People.cs",
            .. s_modelTables.Concat(s_attackTables).Append("MstUnitVoiceList").Append("MstUnitVoiceText").Select(name => $"Tomoshibi.Content/tables/{name}.yaml"),
        ]);
        var land = new Workshop("places",
        [
            .. format, "Tomoshibi.Engine/Graphics/Models", "Tomoshibi/battle/flow/map", "Tomoshibi/render/cameras", "Tomoshibi/render/MapShaders.cs",
            "Tomoshibi/menu/arena/expeditions/ExpeditionMap.cs", "Tomoshibi.Content/tables/MstExpedition.yaml",
            "Tomoshibi.Content/places", "Tomoshibi.Content/models/sculpting", "Tomoshibi.Content/art/Brush.cs", "Tomoshibi.Content/art/Palette.cs",
        ]);
        var foundry = new Workshop("effects",
        [
            .. format, "Tomoshibi.Engine/Particles", "Tomoshibi/battle/skills/effects", "Tomoshibi.Content/visuals", "Tomoshibi.Content/art/Brush.cs",
        ]);
        var desk = new Workshop("story", [.. format, "Tomoshibi/story/scenario", "Tomoshibi.Content/story"]);
        var cutter = new Workshop("films",
            [.. format, "Tomoshibi/story/films", "Tomoshibi/render/cameras/paths", "Tomoshibi.Content/story/films", "Tomoshibi.Content/places/BattleMarks.cs"]);
        (Workshop Workshop, string Path, Func<byte[]> Make)[] products =
        [
            .. SoundBundles.Music.Concat(Effects.All).Concat(SummonsEffects.All).Concat(BattleEffects.All).Concat(AttackSounds.All).Concat(Ambience.All).Concat(KeeperVoices.All).Concat(Voices.In(tables)).Concat(SkillScores.Sounds).Select(sound =>
                (studio, BundlePath(sound.Name), (Func<byte[]>)(() => SoundBundles.Make(sound.Name, sound.Make)))),
            .. models.Select(model => (smithy, BundlePath(model.Name), model.Make)),
            .. MotionBundles.All.Select(set => (dojo, BundlePath(set.Name), set.Make)),
            .. MapBundles.All.Select(map => (land, BundlePath(map.Name), map.Make)),
            .. ExpeditionMaps.All.Select(map => (land, BundlePath(map.Name), map.Make)),
            .. Films.All.Select(film => (cutter, BundlePath(film.Name), film.Make)),
            .. VisualBundles.All.Select(effect => (foundry, BundlePath(effect.Name), effect.Make)),
            (atelier, ShippedPath("Title"), () => Bundles.Of("Title", SheetMaker.Separate(TitleScenery.All))),
            // Each place by itself, as only one is seen at a time.
            .. MenuPlaces.All.Select(place => (atelier, ShippedPath(place.Name), (Func<byte[]>)(() => Bundles.Of(place.Name, SheetMaker.Separate([place]))))),
            (atelier, ShippedPath("Journey"), () => Bundles.Of("Journey", SheetMaker.Separate(JourneyPages.All))),
            (atelier, ShippedPath("Home"), () => Bundles.Of("Home", SheetMaker.Pack(HomePictures.All))),
            (atelier, ShippedPath("Stage"), () => Bundles.Of("Stage", SheetMaker.Pack(StagePictures.All))),
            (atelier, ShippedPath("Battle"), () => Bundles.Of("Battle", SheetMaker.Pack(BattlePictures.All))),
            (atelier, ShippedPath("Quest"), () => Bundles.Of("Quest", SheetMaker.Pack(QuestPictures.All))),
            (atelier, ShippedPath("Board"), () => Bundles.Of("Board", SheetMaker.Pack(BoardPictures.All))),
            (atelier, ShippedPath("Growth"), () => Bundles.Of("Growth", SheetMaker.Separate(SummonsLights.OfGrowth))),
            .. HomePictures.Banners.Select(banner => (atelier, Path.Combine(server, "banners", banner.Name + ".png"), (Func<byte[]>)banner.ToPng)),
            (atelier, ShippedPath("Interface"), () => Bundles.Of("Interface", SheetMaker.Pack(InterfacePictures.All))),
            (atelier, ShippedPath(UIIconFrameMaster.AssetName), () => Bundles.Of(UIIconFrameMaster.AssetName, IconFrames.Draw())),
            (atelier, BundlePath(SummonsStage.Name), SummonsStage.Make),
            (atelier, BundlePath(FestivalPlaces.River), FestivalPlaces.MakeRiver),
            (atelier, BundlePath(FestivalPlaces.Stall), FestivalPlaces.MakeStall),
            .. IconPictures.All.Select(icon => (atelier, BundlePath(icon.Picture.Name), (Func<byte[]>)(() => IconBundle.Make(icon)))),
            .. StoryBundles.Chapters.Select(chapter => (desk, Path.Combine(scenes, chapter.File), chapter.Make)),
            .. StoryBundles.Pictures.Select(picture => (atelier, Path.Combine(scenes, picture.Name), (Func<byte[]>)(() => StoryBundles.Make(picture)))),
        ];
        // The long ones first, each by the next who is free, and not more at once than the memory holds.
        Parallel.ForEach(Partitioner.Create(products.AsEnumerable(), EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = Math.Min(Environment.ProcessorCount, 8) },
            product => product.Workshop.Deliver(product.Path, product.Make));

        foreach (var old in Directory.GetFiles(bundles).Concat(Directory.GetFiles(scenes)).Except(products.Select(product => product.Path))) File.Delete(old);
        Catalogue.WriteMain(bundles, products.Where(product => Path.GetDirectoryName(product.Path) == bundles).Select(product => Path.GetFileName(product.Path)),
            BuiltOn(ModelBundles.Common, models).Concat(BuiltOn(VisualBundles.Common, VisualBundles.All.Concat(MotionBundles.All))).ToDictionary());
        Catalogue.WriteScenario(scenes, []);
        ShipBundles(folder, bundles);
        TableArchive.Save(Path.Combine(server, "master.zip"), tables);
        WriteText(folder, "ClientVersion", "1.0.0");
        Console.WriteLine($"{products.Length} files");

        static IEnumerable<KeyValuePair<string, string[]>> BuiltOn(string common, IEnumerable<(string Name, Func<byte[]> Make)> bundles) =>
            bundles.Where(bundle => bundle.Name != common).Select(bundle => KeyValuePair.Create(bundle.Name.ToLowerInvariant(), (string[])[common.ToLowerInvariant()]));

        string BundlePath(string name) => Path.Combine(bundles, name.ToLowerInvariant());
        string ShippedPath(string name) => Path.Combine(folder, name + ".bundle");
    }

    static void WriteText(string folder, string name, string text) =>
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "texts")).FullName, name + ".txt"), text);

    static void ShipBundles(string folder, string bundles)
    {
        var files = s_localBundles.SelectMany(pattern => Directory.GetFiles(bundles, pattern)).ToArray();
        foreach (var file in files) Workshop.Copy(file, Path.Combine(folder, LocalFolder, Path.GetFileName(file)));
        File.WriteAllText(Path.Combine(folder, AssetBundleLocal.FileName), new AssetBundleLocal
        {
            assetBundleNames = [.. files.Select(file => Path.GetFileName(file))],
            assetBundleHashes = [.. files.Select(file => $"{Catalogue.HashOf(file):x32}")],
        }.ToJson());
    }
}
