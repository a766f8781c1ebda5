using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>Every scene of the story, to be read as players read it.</summary>
static class StoryScene
{
    public const string Name = "Story";

    const string ChapterEnd = ".chapter.asset";

    public static IEnumerable<string> Names =>
        from file in AssetBundleDB.ScenarioAssetBundleManifest?.BundleNames ?? []
        where file.EndsWith(ChapterEnd, StringComparison.Ordinal)
        let name = file[..^ChapterEnd.Length]
        where name != ScenarioController.CommonChapter
        select name;

    [Scene(Name)]
    static IEnumerable<Node> Build()
    {
        // A scene ends in the test menu, which lists stages and units.
        MasterDecoder.SetupMaster(ShippedTables.Read());
        return
        [
            new Node("Events") { Components = { new EventSystem() } },
            .. Page.Of(new(290, 64), [
                ListScene.MakeButton("← " + ListScene.Name, () => Scenes.Load(ListScene.Name)),
                .. Names.Select(name => ListScene.MakeButton(name, () => Play(name))),
            ]),
        ];
    }

    public static void Play(string name)
    {
        (ScenarioController.IsScenarioTest, ScenarioController.TestScenarioName) = (true, name);
        Scenes.Load(ScenarioController.SceneName);
    }
}
