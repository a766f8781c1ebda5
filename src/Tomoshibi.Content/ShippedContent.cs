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
/// has. Each workshop names the sources that its products depend on; only where those changed are they made again.
/// </summary>
sealed class ShippedContent
{
    /// <summary>Bundles that come with the game, so that its first minutes need no download.</summary>
    const string LocalFolder = "lab";

    static readonly string[] s_localBundles = ["se_sys_*", "itemicon000002", "itemicon999999"];

    /// <summary>What all bundles depend on, besides what they are made of.</summary>
    static readonly string[] s_format =
    [
        .. In("Tomoshibi.Engine", "Animation", "Content", "Maths", "Scenes/Templates.cs", "UI/Sprite.cs"),
        .. In("Tomoshibi.Engine/Core", "ChildList.cs", "Component.cs", "ComponentList.cs", "EngineObject.cs", "Node.cs", "Node.Placement.cs", "SavedFields.cs", "UINode.cs"),
        .. In("Tomoshibi.Engine/Graphics", "Geometry.cs", "Material.cs", "Shader.cs", "ShaderValues.cs", "Texture.cs"),
        .. In("Tomoshibi", "boot/delivery/ResourceNames.cs", "ui/icons", "ui/SpriteSheet.cs"), "Tomoshibi.Content/delivery",
    ];

    /// <summary>What surfaces in 3D are painted with.</summary>
    static readonly string[] s_paint = [.. In("Tomoshibi.Content/art", "kit/Brush.cs", "kit/Painting.cs", "kit/Palette.cs")];

    /// <summary>The tables whose rows get pictures. Changes of all others leave the pictures as they are.</summary>
    static readonly Type[] s_drawnTables =
    [
        typeof(MstUnit), typeof(MstWeapon), typeof(MstAvatar), typeof(MstSupportchar), typeof(MstItem), typeof(MstUserIcon), typeof(MstProduct),
        typeof(MstWorld), typeof(MstSection), typeof(MstMission), typeof(MstMissionNote), typeof(MstEvent), typeof(MstExpedition),
    ];

    /// <summary>The tables whose rows get models.</summary>
    static readonly Type[] s_modelTables = [typeof(MstUnit), typeof(MstWeapon), typeof(MstAvatar)];

    /// <summary>The tables that say how attacks look and sound.</summary>
    static readonly Type[] s_attackTables =
        [typeof(MstJob), typeof(MstUnitAttackSet), typeof(MstUnitAttack), typeof(MstAttack), typeof(MstUnitVoiceList), typeof(MstUnitVoiceText)];

    /// <summary>The code of sounds and effects, which bundles of motions and effects contain.</summary>
    static readonly string[] s_sounding = [.. In("Tomoshibi", "core/sound", "render/effects")];

    /// <summary>All that is told about everybody.</summary>
    static readonly string[] s_cast = [.. Workshop.FilesIn("Tomoshibi.Content/cast", "*.cs")];

    /// <summary>Without motions and voices: for one word of a skill, no picture is painted again.</summary>
    static readonly string[] s_seen = [.. s_cast.Where(static file => !file.EndsWith(".Moves.cs"))];

    readonly JsonRpc.MasterDownloadRes _tables;
    readonly string _folder;
    readonly string _server;
    readonly string _bundles;
    readonly string _scenes;

    ShippedContent(string folder, JsonRpc.MasterDownloadRes tables)
    {
        _tables = tables;
        (_folder, _server) = (folder, Path.Combine(folder, "server"));
        (_bundles, _scenes) = (Path.Combine(_server, "assetbundles", "android"), Path.Combine(_server, "Android"));
        Directory.CreateDirectory(_bundles);
        Directory.CreateDirectory(_scenes);
    }

    public static void Make(string folder)
    {
        // Pictures have words. A missing font is told at once, instead of after minutes of drawing and composing.
        _ = Font.Rounded;
        GameParts.Register();
        var tables = ShippedTables.Read();
        // Check also makes the tables current. Broken rules are only warnings, so that unfinished tables can be tried.
        foreach (var fault in TableRules.Check(tables)) Console.Error.WriteLine($"Tomoshibi.Content : warning : a broken rule: {fault}");
        var content = new ShippedContent(folder, tables);
        content.MakeProducts();
        content.ShipBundles();
        TableArchive.Save(Path.Combine(content._server, "master.zip"), tables);
        content.WriteText("ClientVersion", "1.0.0");
        // For the title, which has no tables yet.
        content.WriteText("SupportMail", MstUrl.instance.list.Find(static row => row.urlType == UrlType.MailTo)!.url);
    }

    /// <summary>What went wrong, in one line. Of a fault in a static field, only the inner exception tells more than the class's name.</summary>
    public static string WordsOf(Exception fault) =>
        fault is TypeInitializationException { InnerException: { } cause } ? WordsOf(cause) : fault.Message.ReplaceLineEndings(" ");

    void MakeProducts()
    {
        // The long ones come first, and each free thread takes the next one. More than 8 at once would need too much memory.
        Product[] products =
        [
            .. SoundFiles(), .. ModelFiles(), .. MotionFiles(), .. PlaceFiles(), .. FilmFiles(), .. EffectFiles(), .. PictureFiles(), .. StoryFiles(),
        ];
        using var code = new CalledCode();
        using (var progress = new Progress(products.Sum(product => product.Effort)))
        {
            Parallel.ForEach(Partitioner.Create(products.AsEnumerable(), EnumerablePartitionerOptions.NoBuffering),
                new ParallelOptions { MaxDegreeOfParallelism = Math.Min(Environment.ProcessorCount, 8) },
                product =>
                {
                    try
                    {
                        product.Workshop.Deliver(product.Path, product.Make);
                    }
                    catch (Exception exception)
                    {
                        // Names the product that the fault is in.
                        throw new InvalidOperationException($"{Path.GetFileName(product.Path)}: {WordsOf(exception)}", exception);
                    }

                    progress.Add(product.Effort, product.Workshop.Name);
                });
        }

        WarnOfMissingSources(products, code);
        var paths = products.Select(product => product.Path).ToArray();
        foreach (var old in Directory.GetFiles(_bundles).Concat(Directory.GetFiles(_scenes)).Except(paths)) File.Delete(old);
        Catalogue.WriteMain(_bundles, paths.Where(path => Path.GetDirectoryName(path) == _bundles).Select(path => Path.GetFileName(path)),
            BuiltOn(ModelBundles.Common, ModelBundles.All).Concat(BuiltOn(VisualBundles.Common, VisualBundles.All.Concat(MotionBundles.All))).ToDictionary());
        Catalogue.WriteScenario(_scenes, []);
        Console.WriteLine($"{products.Length} files");

        static IEnumerable<KeyValuePair<string, string[]>> BuiltOn(string common, IEnumerable<(string Name, Func<byte[]> Make)> bundles) =>
            bundles.Where(bundle => bundle.Name != common).Select(bundle => KeyValuePair.Create(bundle.Name.ToLowerInvariant(), (string[])[common.ToLowerInvariant()]));
    }

    /// <summary>Whoever forgets to name a source would see old content after a change there. When several kinds were made, one of them has to name it.</summary>
    static void WarnOfMissingSources(Product[] products, CalledCode code)
    {
        Workshop[] busy = [.. products.Select(product => product.Workshop).Distinct().Where(workshop => workshop.HasMade)];
        if (busy.Length == 0) return;

        var names = string.Join(" or ", busy.Select(workshop => $"\"{workshop.Name}\""));
        // This class only hands on what the workshops make.
        var missed = code.Types.Where(type => !type.StartsWith(typeof(ShippedContent).FullName!) && Array.TrueForAll(busy, workshop => workshop.Misses(type) is not null));
        foreach (var file in missed.Select(busy[0].Misses).Distinct()) Console.Error.WriteLine($"Tomoshibi.Content : warning : the sources of {names} lack {file}");
    }

    IEnumerable<Product> SoundFiles()
    {
        string[] sources = [.. s_format, .. In("Tomoshibi.Engine/Audio", "AudioClip.cs", "Pcm.cs", "VorbisDecoder.cs"), "Tomoshibi.Content/sound"];
        var studio = new Workshop("music", sources);
        // Tables say who speaks, and about what.
        var booth = new Workshop("sounds", Rows(typeof(MstUnit), typeof(MstUnitVoiceList), typeof(MstUnitVoiceText), typeof(MstSupportchar)), [.. sources, .. s_cast]);
        return [.. Recordings(studio, SoundBundles.Music, effort: 50), .. Recordings(booth, SoundBundles.ShortSounds(_tables).SelectMany(group => group.Sounds), effort: 1)];

        IEnumerable<Product> Recordings(Workshop workshop, IEnumerable<(string Name, Func<Sound> Make)> sounds, int effort) =>
            Downloads(workshop, sounds.Select(sound => (sound.Name, (Func<byte[]>)(() => SoundBundles.Make(sound.Name, sound.Make)))), effort);
    }

    IEnumerable<Product> ModelFiles() => Downloads(new("models", Rows(s_modelTables),
    [
        .. s_format, .. In("Tomoshibi.Engine", "Graphics/Models", "UI/Text/Font.cs"), "Tomoshibi.Content/models",
        .. In("Tomoshibi", "render/meshes", "battle/skills/effects/EffectPositionTag.cs", "debug/models/ModelImageSetup.cs"),
        // Figures have the faces and clothes of the portraits.
        .. In("Tomoshibi.Content/art", "kit", "people/body/Sleeve.cs", "people/clothes", "people/head"), .. s_seen,
    ]), ModelBundles.All);

    IEnumerable<Product> MotionFiles() => Downloads(new("motions", Rows([.. s_modelTables, .. s_attackTables]),
    [
        .. s_format, .. s_paint,
        .. In("Tomoshibi/battle", "units/motions", "units/projectiles", "units/actions/BlowShot.cs", "units/effects", "skills", "hud/units/SetUnitMasterColor.cs"),
        // Whoever strikes calls the files of their voice by name.
        .. s_sounding, .. In("Tomoshibi", "menu/units/UnitVoiceManager.cs", "render/cameras", "render/picture/RadialBlur.cs", "render/MapShaders.cs", "ui/Theme.cs"),
        .. In("Tomoshibi.Engine", "Graphics/Models", "Particles", "Timelines", "Graphics/UIBatch.cs", "UI"),
        .. In("Tomoshibi.Content", "motions", "visuals", "models", "places/kit", "places/surfaces", "sound/effects/SkillSound.cs", "art/kit/Symbols.cs", "art/people/head"), .. s_cast,
    ]), MotionBundles.All);

    IEnumerable<Product> PlaceFiles() => Downloads(new("places", Rows(typeof(MstExpedition)),
    [
        .. s_format,
        .. In("Tomoshibi.Engine", "Graphics/Models", "Navigation/NavMeshBuilder.cs", "Particles", "Physics/BoxCollider.cs", "Physics/Collider.cs"),
        .. In("Tomoshibi", "battle/flow/map", "menu/arena/expeditions/ExpeditionMap.cs"),
        .. In("Tomoshibi/render", "cameras", "effects", "picture", "LayerSettings.cs", "LightmapInitializer.cs", "MapShaders.cs"),
        .. In("Tomoshibi.Content", "places", "models/sculpting"),
        // Many a place is full of people.
        .. In("Tomoshibi.Content/art", "kit", "icons/items", "people", "scenery/TrainingYard.cs"),
    ]), [.. MapBundles.All, .. ExpeditionMaps.All], effort: 15);

    IEnumerable<Product> FilmFiles() => Downloads(new("films",
        [.. s_format, "Tomoshibi/story/films", "Tomoshibi/render/cameras/paths", "Tomoshibi.Content/story/films", "Tomoshibi.Content/places/BattleMarks.cs"]),
        Films.All);

    IEnumerable<Product> EffectFiles() => Downloads(new("effects",
        [
            .. s_format, .. s_paint, .. s_sounding, .. In("Tomoshibi.Engine", "Graphics/Models", "Particles"), "Tomoshibi.Content/visuals",
            .. In("Tomoshibi", "battle/skills/effects", "battle/units/projectiles", "render/MapShaders.cs"),
        ]),
        VisualBundles.All);

    IEnumerable<Product> PictureFiles()
    {
        var atelier = new Workshop("pictures", Rows(s_drawnTables),
        [
            // How they are packed stands here.
            .. s_format, "Tomoshibi.Engine/UI/Text/Font.cs", .. In("Tomoshibi.Content", "ShippedContent.cs", "art", "story/StoryBundles.cs"), .. s_seen,
            .. In("Tomoshibi/menu", "quest/stage/StageRoad.cs", "shop/summons/presentation", "shop/shops/EventShopBg.cs"),
            .. In("Tomoshibi/battle/hud/cutins", "BandShape.cs", "SkillBandLook.cs"),
        ]);
        // Templates of whole pages contain the game's controls, so they depend on the controls' code, too.
        var pages = new Workshop("pages",
        [
            .. s_format, .. In("Tomoshibi.Content", "art", "sound/voices/KeeperVoices.cs"), .. s_seen,
            .. In("Tomoshibi.Engine", "Core/Signal.cs", "Tweens", "UI"), .. In("Tomoshibi", "core/sound", "ui", "render/stage"),
            .. In("Tomoshibi/menu", "home/navigation/PageTemplate.cs", "memoria/icons", "units/icons", "shop/summons/presentation", "shop/shops/EventShopBg.cs"),
        ]);
        return
        [
            Shipped("Title", () => SheetMaker.Separate(TitleScenery.All)),
            Shipped("TitleStill", () => SheetMaker.Separate([TitleValley.Still])),
            Shipped("TitleValley", () => SheetMaker.Separate(TitleValley.All)),
            Shipped("TitleHarbour", () => SheetMaker.Separate(TitleHarbour.All)),
            Shipped("TitleFestival", () => SheetMaker.Separate(TitleFestival.All)),
            // Each place by itself, as only one is seen at a time.
            .. MenuPlaces.All.Select(place => Shipped(place.Name, () => SheetMaker.Separate([place]))),
            Shipped("Journey", () => SheetMaker.Separate(JourneyPages.All)),
            Shipped("Home", () => SheetMaker.Pack(HomePictures.All)),
            Shipped("Stage", () => SheetMaker.Pack(StagePictures.All)),
            Shipped("Battle", () => SheetMaker.Pack(BattlePictures.All)),
            Shipped("Spoils", () => SheetMaker.Separate([Spoils.Picture])),
            Shipped("Quest", () => SheetMaker.Pack(DoorPictures.Quests, arePaintings: true)),
            Shipped("Cards", () => SheetMaker.Pack(CardPictures.All)),
            Shipped("Lending", () => SheetMaker.Pack(CardPictures.Waiting, arePaintings: true)),
            Shipped("Formation", () => SheetMaker.Pack(DoorPictures.Formation, arePaintings: true)),
            Shipped("Memoria", () => SheetMaker.Pack(DoorPictures.Memoria, arePaintings: true)),
            Shipped("Dictionary", () => SheetMaker.Pack(DoorPictures.Dictionary, arePaintings: true)),
            Shipped("Board", () => SheetMaker.Pack(BoardPictures.All)),
            Shipped("Growth", () => SheetMaker.Separate(SummonsLights.OfGrowth)),
            Shipped("Interface", () => SheetMaker.Pack(InterfacePictures.All)),
            Shipped(UIIconFrameMaster.AssetName, IconFrames.Draw),
            new Product(atelier, Path.Combine(_folder, WindowIcon.Picture.Name + ".png"), WindowIcon.Picture.ToPng),
            .. HomePictures.Banners.Select(banner => new Product(atelier, Path.Combine(_server, "banners", banner.Name + ".png"), banner.ToPng)),
            .. Downloads(pages,
                [(SummonsStage.Name, SummonsStage.Make), (FestivalPlaces.River, FestivalPlaces.MakeRiver), (FestivalPlaces.Stall, FestivalPlaces.MakeStall)]),
            .. Downloads(atelier, IconPictures.All.Select(icon => (icon.Picture.Name, (Func<byte[]>)(() => IconBundle.Make(icon))))),
            .. StoryBundles.Pictures.Select(picture => new Product(atelier, Path.Combine(_scenes, picture.Name), () => StoryBundles.Make(picture))),
        ];

        Product Shipped(string name, Func<object> make) => new(atelier, Path.Combine(_folder, name + ".bundle"), () => Bundles.Of(name, make()));
    }

    IEnumerable<Product> StoryFiles()
    {
        // Scenes name the pictures and sounds that go with them.
        var desk = new Workshop("story", [.. s_format, "Tomoshibi/story/scenario", .. In("Tomoshibi.Content", "story", "sound", "art/story", "art/people"), .. s_seen]);
        return StoryBundles.Chapters.Select(chapter => new Product(desk, Path.Combine(_scenes, chapter.File), chapter.Make));
    }

    /// <summary>Bundles that the game loads from the server.</summary>
    IEnumerable<Product> Downloads(Workshop workshop, IEnumerable<(string Name, Func<byte[]> Make)> bundles, int effort = 1) =>
        bundles.Select(bundle => new Product(workshop, Path.Combine(_bundles, bundle.Name.ToLowerInvariant()), bundle.Make, effort));

    void ShipBundles()
    {
        var files = s_localBundles.SelectMany(pattern => Directory.GetFiles(_bundles, pattern)).ToArray();
        foreach (var file in files) Workshop.Copy(file, Path.Combine(_folder, LocalFolder, Path.GetFileName(file)));
        File.WriteAllText(Path.Combine(_folder, AssetBundleLocal.FileName), new AssetBundleLocal
        {
            assetBundleNames = [.. files.Select(file => Path.GetFileName(file))],
            assetBundleHashes = [.. files.Select(file => $"{Catalogue.HashOf(file):x32}")],
        }.ToJson());
    }

    void WriteText(string name, string text) =>
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(_folder, "texts")).FullName, name + ".txt"), text);

    static IEnumerable<string> In(string folder, params string[] names) => names.Select(name => $"{folder}/{name}");

    /// <summary>
    /// All that stands in some tables, in whichever files, but for what grows with the level: nobody sees or hears that, and
    /// balancing changes it often.
    /// </summary>
    byte[] Rows(params Type[] tables) =>
    [
        .. MasterTables.All.Where(table => tables.Contains(table.TableType))
            .SelectMany(table => TableArchive.Pack(table.GetRows(_tables)!, Array.FindAll(table.Columns, static column => !column.Name.Contains("Lv"))).ToArray()),
    ];

    /// <param name="Effort">How much longer it takes than a small picture.</param>
    sealed record Product(Workshop Workshop, string Path, Func<byte[]> Make, int Effort = 1);
}
