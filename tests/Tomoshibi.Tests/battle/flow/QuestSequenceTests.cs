/*
 * Walks through a quest with a stand-alone server double and checks which scenes the sequence
 * opens and when a saved state is dropped. The constructor registers scenes that hold nothing and
 * only note their name in _visited, so a test reads the route from that list. SetOut prepares the
 * stage, the game info and the menu's quest data, and must come before the sequence scene is
 * loaded. After that the tests run frames until a visit or an error dialog appears, and answer the
 * dialog if the path needs it.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The way through a quest, from scene to scene.</summary>
public sealed class QuestSequenceTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();
    readonly List<string> _visited = [];

    public QuestSequenceTests()
    {
        // Tests change these tables in place, through SetOut or by clearing the stage list. xUnit
        // runs this constructor before each test, so the tables are set up again every time.
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Player.DebugClear();
        Player.Debug_OnlineSetup();
        foreach (var scene in new[] { "HomeMenu", "Scenario", BattleStartManager.BattleScene })
            Scenes.Register(scene, () =>
            {
                _visited.Add(scene);
                return [];
            });
    }

    public void Dispose()
    {
        StageLoader.Clear();
        _server.Dispose();
        _folders.Dispose();
    }

    /// <summary>Every scene of a quest leads back to the sequence.</summary>
    [Theory]
    [InlineData(MapType.Normal, true, "Scenario BattleMode2 Scenario HomeMenu")]
    [InlineData(MapType.Normal, false, "BattleMode2 HomeMenu")]
    [InlineData(MapType.Movie, true, "Scenario Scenario HomeMenu")]
    public void AQuestHasTheStepsOfItsStage(MapType type, bool hasStory, string scenes)
    {
        _server.Answer = _ => _server.Session("""{"res":0}""");
        SetOut(type, hasStory);
        // Saved so that the last assertion can tell who removes it. The battle scene here is
        // empty, so nothing in it ends the save of a Normal stage.
        GameStateSave.SaveState("account", "", "1", "", StageLoader.gameInfo!, out _);

        // The registered scenes never go on by themselves, so each round loads the sequence again,
        // as a finished scene would. With a story on a Normal map that takes four rounds, the last
        // of which reaches HomeMenu.
        for (var step = 1; _visited.LastOrDefault() != "HomeMenu"; step++)
        {
            Scenes.Load(QuestSequenceController.SceneName);
            // The fade must be over too, or the next load would fall into a change of scene that
            // is still running.
            Frames.Until(() => _visited.Count == step && ScreenFade.Instance is not { IsWorking: true });
        }

        Assert.Equal(scenes, string.Join(' ', _visited));
        Assert.Equal(type == MapType.Movie ? 1 : 0, _server.Requests.Count(static request => request.Path.EndsWith("quest/finish", StringComparison.Ordinal)));
        // A story is over now, and the title doesn't offer it again. Battles see to that themselves.
        Assert.Equal(type == MapType.Movie, GameStateSave.LoadState("account", "", "1") is null);
    }

    [Fact]
    public void AStoryWhoseEndTheServerDoesNotHearOfLeadsHomeAllTheSame()
    {
        SetOut(MapType.Movie, hasStory: false);
        Scenes.Load(QuestSequenceController.SceneName);

        // The game says that it waits for the server.
        Frames.Until(static () => InputLock.IsLock);
        Frames.Until(static () => ShownError.Message?.Contains("再度通信を試みますか？") == true);
        // Declining the retry brings a second message, about the lost result. Only after that one
        // is answered does the way lead home.
        ShownError.Answer(yes: false);
        Frames.Until(static () => ShownError.Message?.Contains("クエストの結果を届けられませんでした。") == true);
        ShownError.Answer(yes: true);

        Frames.Until(() => _visited.Count > 0);
        Assert.Equal(["HomeMenu"], _visited);
    }

    /// <summary>The title offers to resume the story. At home it would seem to be over.</summary>
    [Fact]
    public void AStoryThatEndsTogetherWithTheSessionDoesNotLeadHome()
    {
        _server.Client.DefDuplicateLogin = _server.Client.Node.Add<ForceDisconnection>();
        _server.Answer = _ => GameServerDouble.Error(400, "8");
        SetOut(MapType.Movie, hasStory: false);
        Scenes.Load(QuestSequenceController.SceneName);

        Frames.Until(static () => ShownError.Message?.Contains("タイトル画面に戻ります。") == true);
        // Time goes on behind the open dialog, so that a wrong trip home would show up in _visited
        // before the check.
        Frames.Run(2);
        Assert.Empty(_visited);

        ShownError.Answer(yes: true);
        Frames.Until(static () => Scenes.Active.Name == SplashController.SceneName);
    }

    [Fact]
    public void AnInterruptedQuestWhoseStageIsGoneIsNotOfferedAgain()
    {
        SetOut(MapType.Normal, hasStory: false);
        // The state is saved while the stage still exists, because SetOut has to find it in the
        // table. Clearing the list afterwards leaves a save that points to nothing.
        GameStateSave.SaveState("account", "", "1", "", StageLoader.gameInfo!, out _);
        MstStage.instance.list.Clear();
        Scenes.Load(QuestSequenceController.SceneName);

        Frames.Until(static () => ShownError.Message?.Contains("出発するクエストが見つかりません。") == true);
        Assert.Null(GameStateSave.LoadState("account", "", "1"));
    }

    /// <summary>
    /// Sets both story parts of stage 10110 and the type of its map, then lets InitGameStart fill
    /// StageLoader.gameInfo, which the tests save. Stage and map are changed in the shared tables.
    /// </summary>
    static void SetOut(MapType type, bool hasStory)
    {
        var stage = MstStage.instance.Search(10110)!;
        stage.prologueScenario = stage.epilogueScenario = hasStory ? 1 : 0;
        MstMap.instance.Search(stage.mapId)!.mapType = type;
        BattleStartManager.InitGameStart(new() { mst_id = stage.id }, null, null, 5, 0);
        // The node is persistent because the quest data has to outlive the scene changes.
        // ScenarioBefore makes the sequence start at its first step.
        new Node("Menu") { Persistent = true }.Add<MenuGameData>().QuestData = new()
        {
            Sequence = QuestSequenceData.QuestSequence.ScenarioBefore, QuestCode = 5, BattleStageMstId = stage.id,
        };
    }
}
