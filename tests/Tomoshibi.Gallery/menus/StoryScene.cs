namespace Tomoshibi.Gallery;

/// <summary>Every scene of the story, to be read as players read it.</summary>
static class StoryScene
{
    const string ChapterEnd = ".chapter.asset";

    [Scene("Story")]
    static IEnumerable<Node> Build() =>
    [
        new Node("Events") { Components = { new EventSystem() } },
        .. Page.Of(new(290, 64), [
            ListScene.MakeButton("← " + ListScene.Name, () => Scenes.Load(ListScene.Name)),
            .. Names.Select(name => ListScene.MakeButton(name, () => Play(name))),
        ]),
    ];

    static IEnumerable<string> Names =>
        from file in AssetBundleDB.ScenarioAssetBundleManifest?.BundleNames ?? []
        where file.EndsWith(ChapterEnd, StringComparison.Ordinal)
        select file[..^ChapterEnd.Length];

    static void Play(string name)
    {
        (ScenarioController.IsScenarioTest, ScenarioController.TestScenarioName) = (true, name);
        Scenes.Load(ScenarioController.SceneName);
    }
}
