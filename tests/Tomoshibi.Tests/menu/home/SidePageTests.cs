/*
 * Tests the pages beside the main road: history, help, options and chat. No scene is loaded; Open
 * and OpenChat build one page or list from its template, and the tests call its handlers directly
 * and run frames until the server double has answered. Results are read from the page, from the
 * recorded requests and from static settings, and Dispose puts changed statics back. What a page
 * needs from MenuGameData has to be there before it is opened.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class SidePageTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public SidePageTests()
    {
        // Stage 3 has neither prologue nor epilogue, and section 11 is listed before 12 while
        // holding the higher stage ids. The history test needs both.
        TestRules.Set(
            new()
            {
                mst_worlds = [new() { id = 1, name = "第一章" }, new() { id = 2, name = "第二章" }],
                mst_sections = [new() { id = 11, worldId = 1, worldCountText = "第一章", name = "里" }, new() { id = 12, worldId = 1 }, new() { id = 21, worldId = 2 }],
                mst_stages =
                [
                    Stage(1, 12, prologue: "a"), Stage(2, 11, prologue: "b", epilogue: "c"), Stage(3, 11), Stage(4, 21, epilogue: "d"),
                ],
                mst_urls = [Help(1), Help(2, isActive: false), Help(3, end: "2020-01-01 00:00:00"), Help(4, start: "2020-01-01 00:00:00", end: "2099-01-01 00:00:00")],
            },
            new() { users = new() { id = 7, name = "ルカ", is_tutorial_end = 1 } });
        _server.Answer = _ => _server.Session("""{"res":0}""");
        // Without the home scene nobody else makes this cache, and the history pages read it
        // through its Instance.
        new Node("Cache").Add<MenuGameData>();
    }

    /// <summary>
    /// Read-back names and frame rates are static, so a test that changes them would reach into the
    /// next one.
    /// </summary>
    public void Dispose()
    {
        (StageLoader.ScenarioReadback, ScenarioReadbackController.ScenarioNames) = (false, null);
        (Config.DEFAULTFRAMERATE, Config.GAMEFRAMERATE) = (Config.DEFAULTFRAMERATE_MIDDLE, Config.GAMEFRAMERATE_MIDDLE);
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void TheHistoryKeepsStagesWithAStoryByWorld()
    {
        // The ids come unsorted. 99 is not in the rules and 3 has no story, so both drop out.
        // Stage 2 stands before 1, for its section 11 comes before 12; neither the id nor the
        // order of asking decides.
        var worlds = HistoryMenuView.GetQuestHistoryList([4, 1, 3, 99, 2]);
        Assert.Equal(["1:2 1", "2:4"], worlds.Select(static world =>
            $"{world.mst_world_param!.id}:{string.Join(" ", world.GetMstStageParamList.Select(static stage => stage.id))}"));
    }

    [Fact]
    public void AnEmptyHistoryIsAskedForAgainAndAFullOneIsNot()
    {
        Open<HistoryMenuView>(nameof(MenuPage.History));
        // This first answer carries no stage ids, so the list stays empty and the next visit must
        // ask again.
        Frames.Until(() => _server.Requests.Count == 1);
        _server.Answer = _ => _server.Session("""{"res":0,"mst_stage_ids":[2]}""");
        var page = Open<HistoryMenuView>(nameof(MenuPage.History));
        Frames.Until(() => MenuGameData.Instance!.IsQuestHistoryListDownloaded);
        Assert.False(page._Empty.Active);
        Open<HistoryMenuView>(nameof(MenuPage.History));
        // Gives a third request time to appear. The count of two below then shows that a filled
        // history is not asked for anew.
        Frames.Run(0.5);
        Assert.Equal(2, _server.Requests.Count);
    }

    [Fact]
    public void AStageOfTheHistoryPlaysBothItsScenes()
    {
        // The detail page shows the world that was selected, so it has to be chosen before the
        // page opens.
        MenuGameData.Instance!.SelectQuestHistory = HistoryMenuView.GetQuestHistoryList([2])[0];
        Open<HistoryDetailView>(nameof(MenuPage.HistoryDetail));
        Frames.Run(0.2);
        var row = Node.FindComponents<HistoryDetailListItem>()[0];
        Assert.Equal("第一章 里", row._SectionTitle.Value);
        row.OnButton_ListItem();
        // Stage 2 is the one with both scenes, prologue "b" and epilogue "c", and they are queued
        // in that order.
        Assert.Equal(["b", "c"], ScenarioReadbackController.ScenarioNames!);
        Assert.True(StageLoader.ScenarioReadback);
    }

    /// <summary>
    /// Page 1 has no start and an end of zeros, which sets no limit. Page 2 is switched off, page 3
    /// ended in 2020, and page 4 lies inside its term, which runs until 2099.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void HelpOpensInItsTerm(int page, bool isOpen)
    {
        var help = new UINode("Help").Add(new HelpButton { _UrlType = UrlType.Help, _RootView = (ViewType)page });
        help.OnButton_OpenView();
        Assert.Equal(isOpen, WebViewController.GetInstance() is not null);
    }

    [Fact]
    public void OptionsActAtOnceAndAreKeptWhenThePageIsLeft()
    {
        var page = Open<OptionMenuView>(nameof(MenuPage.Option));
        Frames.Run(0.1);
        // The controls are picked by their order on the page: the first slider is the BGM volume,
        // where step 3 means 30, and the second switch mutes the SE.
        Node.FindComponents<OptionSlider>()[0].Move(3);
        Node.FindComponents<OptionSwitch>()[1].Flip();
        Node.FindComponents<OptionLevels>()[0].OnHigh();
        Assert.Equal((30, true, 30, 60), (GameOptionManager.VolumeBGM, GameOptionManager.MuteSE, GameOptionManager.DefaultFrameRate, GameOptionManager.GameFrameRate));
        Assert.Equal(30, Time.TargetFrameRate);
        // Settings work at once but are not yet written. The file appears with BeginPageOut,
        // called by hand here because no host drives the page.
        Assert.False(File.Exists(GameOptionManager.GetOptionDataFilePath()));
        page.BeginPageOut(MenuPage.Option.Main, MenuPage.Other.Main);
        Assert.True(File.Exists(GameOptionManager.GetOptionDataFilePath()));
    }

    [Fact]
    public void TheChatShowsTheNewestMessageLastAndAsItWasTyped()
    {
        // The server sends the newest message first, and the list turns this round. The tags in
        // the name and the text are there to see that they are not obeyed.
        _server.Answer = _ => _server.Session(
            """{"res":0,"chat_data":{"logs":[{"name":"<b>ルカ","text":"<size=99>あ","my_flg":true},{"name":"灯","text":"い"}]}}""");
        var chat = OpenChat();
        // What is tapped while an answer is awaited is asked for after it, and only the last of it.
        chat.OnTap_Guild();
        chat.OnTap_Private();
        chat.OnTap_All();
        Frames.Until(() => chat._Tabs[0].IsON);
        Frames.Run(0.2);
        var rows = Node.FindComponents<ChatViewItem>();
        // A row holds two layouts, one for the player's own messages and one for others'; the
        // switch tells which of them is filled.
        Assert.Equal(["い", "<size=99>あ"], rows.Select(static row => (row._CommentPos.IsON ? row._My : row._Other)._Comment.Value));
        Assert.True(rows[1]._My._Comment.Literal);

        // The field is empty, so nothing is sent. The two requests so far are the one made on
        // opening and the one for the last tab tapped.
        chat.OnTap_Send();
        Assert.Equal(2, _server.Requests.Count);
        chat._InputField.Value = "う";
        chat.OnTap_Send();
        // The field is emptied once the message has been dealt with, which makes it the sign to
        // wait for.
        Frames.Until(() => chat._InputField.Value.Length == 0);
        Assert.Contains("\"text\":\"う\"", _server.Requests[^1].Body);
    }

    [Fact]
    public void AMessageIsShownInTheChannelThatItWasWrittenIn()
    {
        // With three dollar signs a value needs three braces, so the braces of the JSON can stand
        // as they are. The text in the answer tells which channel was asked for.
        _server.Answer = request => _server.Session(
            $$$"""{"res":0,"chat_data":{"logs":[{"text":"{{{(request.Body.Contains("\"channel\":1") ? "旅団" : "みんな")}}}"}]}}""");
        var chat = OpenChat();
        Frames.Until(() => chat._Tabs[0].IsON);

        chat.OnTap_Guild();
        // The guild's channel was tapped but has not been answered yet, so the message still
        // belongs to the channel on show. The chat must end there, on its first tab.
        chat._InputField.Value = "う";
        chat.OnTap_Send();
        Frames.Until(() => chat._InputField.Value.Length == 0);
        Frames.Run(0.2);
        Assert.Equal([true, false, false], chat._Tabs.Select(static tab => tab.IsON));
        Assert.Equal("みんな", Node.FindComponent<ChatViewItem>()!._Other._Comment.Value);
    }

    [Fact]
    public void WhoeverClosesTheChatIsNotAskedAboutItsConnection()
    {
        var answer = _server.Answer;
        _server.Answer = static _ => throw new HttpRequestException("No server");
        var chat = OpenChat();
        Frames.Until(() => _server.Requests.Count == 1);
        chat.OnButton_Close();
        Frames.Until(() => !chat.Alive());
        // Ten seconds leave room for a late failure to raise its dialog after the chat has gone.
        Frames.Run(10);
        Assert.Null(ErrorDialog.Registered);

        _server.Answer = answer;
        // The failed connection of the closed chat must not stand in the way of a new one.
        chat = OpenChat();
        Frames.Until(() => chat._Tabs[0].IsON);
    }

    static ChatViewList OpenChat() =>
        PrefabController.OpenResoucesPrefab(ChatViewList.PrefabName, PrefabController.DirType.Common, isActive: true)!.Get<ChatViewList>()!;

    /// <summary>
    /// The length of the file name serves as the scenario number, so a stage without a name gets 0
    /// and counts as having no story.
    /// </summary>
    static MstStage.Param Stage(int id, int section, string prologue = "", string epilogue = "") => new()
    {
        id = id, mstSectionId = section,
        prologueScenario = prologue.Length, prologueScenarioFileName = prologue, epilogueScenario = epilogue.Length, epilogueScenarioFileName = epilogue,
    };

    static MstUrl.Param Help(int page, bool isActive = true, string start = "", string end = "0000-00-00 00:00:00") =>
        new() { id = page, urlType = UrlType.Help, viewType = (ViewType)page, url = "pages/help.html", isActive = isActive, startAt = start, endAt = end };

    static T Open<T>(string page) where T : SubPageContent
    {
        // Takes away the canvas of the page opened before, so that searches by component find the
        // new one.
        Node.Find("Canvas")?.Destroy();
        var canvas = new UINode("Canvas") { Components = { new Canvas() } };
        return Templates.Instantiate(MenuPage.Folder + page, canvas)!.Get<T>()!;
    }
}
