/*
 * Runs the real menu scene frame by frame against a server double and checks both what is shown
 * and what was asked. The field _won is the single source of progress: Answer and Section turn it
 * into replies at the moment of each request. A test therefore sets _won, calls Open, and walks on
 * with Go or EnterFirstWorld. To show a later victory it raises _won, makes the cache forget its
 * lists and enters again. Page changes and replies take frames, so checks come after Frames.Run or
 * Frames.Until.
 */
using System.Text.Json.Nodes;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The road from the story's page to a quest, and what the stage page shows of a quest that was won.</summary>
public sealed class StagePageTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    // How many stages the server knows as won.
    int _won;

    /// <summary>
    /// World 1 holds section 100 with the fights 1 and 2, then section 200 with stage 3. That stage
    /// lies on a Movie map, so it is a story without a fight. World 11 holds the free quests that
    /// open with world 1. The player owns one unit, alone in the first slot of the only team.
    /// </summary>
    public StagePageTests()
    {
        TestRules.Set(
            new()
            {
                mst_worlds =
                [
                    new() { id = 1, name = "第一章", worldType = WorldType.Normal }, new() { id = 2, worldType = WorldType.Normal },
                    new() { id = 11, worldType = WorldType.FreeQuest, requireWorlds = 1 },
                ],
                mst_sections = [new() { id = 100, worldId = 1, name = "種火" }, new() { id = 200, worldId = 1, requireSections = 100, name = "港" }],
                mst_stages =
                [
                    new() { id = 1, mstSectionId = 100, mapId = 1, title = "門", cost = 5 }, new() { id = 2, mstSectionId = 100, mapId = 1, title = "辻", cost = 6 },
                    new() { id = 3, mstSectionId = 200, mapId = 2 },
                ],
                mst_maps = [new() { id = 1, waveNum = 3 }, new() { id = 2, mapType = MapType.Movie }],
                mst_units = [new() { id = 10, name = "トウカ" }],
            },
            new()
            {
                users = new() { id = 7, name = "ルカ", level = 1, is_tutorial_end = 1 },
                units = [new() { id = 70, mst_id = 10 }],
                team_data = [new() { seq = 1, slot1 = new() { unit_id = 70 }, slot2 = new(), slot3 = new(), slot4 = new(), slot5 = new(), slot6 = new() }],
            });
        // The lambda reads _won when a request comes in, so a test can change the progress after
        // this.
        _server.Answer = request => _server.Session(Answer(request));
        // These are static and outlive a test; left as they were, they could bring another test's
        // reward or section into this one.
        StageManager.SetRewards(null, null, 0);
        StageSelectView.PrevPlaySection = null;
    }

    static MenuGameData Cache => MenuGameData.Instance!;

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void TheWorldsAreAskedForOnceAndLeadToTheirStages()
    {
        Open();
        Go(MainMenuController.Instance!.ChangeMenu_QuestStoryMain);
        Frames.Until(static () => Cache.IsWorldListDownloaded);
        // One request goes out for each world type, in this order. The last gets an empty list.
        Assert.Equal([1, 9, 3], Asked("quest/world_list").Select(static body => (int)body["world_type"]!));
        // The second chapter is still closed, but listed.
        Assert.Equal([1, 2], Cache.WorldList.Select(static world => world.id));

        // World 2 is not open in the server's answer, so its tap must lead nowhere. The half
        // second gives a page change the time to happen, without which the check would prove
        // nothing.
        var cells = Node.FindComponents<ScenarioWorldListItem>();
        cells.Find(static cell => cell.WorldData?.id == 2)!.OnTap();
        Frames.Run(0.5);
        Assert.Null(StageSelectView.instance);

        EnterFirstWorld();
        var panel = Node.FindComponent<StageDescriptionPanel>()!;
        // Nothing is won yet, so stage 1 is chosen, and its map has waveNum 3.
        Assert.Equal(("種火", "1話", "WAVE3"), (panel._StageName.Value, panel._StageNo.Value, panel._ChapterDetail._WaveNum!.Value));
        Assert.Equal([100, 200], Cache.SectionList.Select(static section => section.mst_section_id));

        // The second round has to live on the cached lists: the counts stay at three world lists
        // and one section list.
        Go(MainMenuController.Instance.ChangeMenu_QuestStoryMain);
        EnterFirstWorld();
        Assert.Equal((3, 1), (Asked("quest/world_list").Length, Asked("quest").Length));
    }

    [Fact]
    public void TheWonSectionIsCelebratedAndTheNextOneChosen()
    {
        // With stage 1 won, stage 2 is the next in section 100.
        _won = 1;
        Open();
        EnterFirstWorld();
        Assert.Equal(2, Cache.SelectStage.mst_id);

        // As after a quest: the selection is kept, everything else is asked for anew.
        _won = 2;
        Cache.ForgetQuestLists();
        Go(MainMenuController.Instance!.ChangeMenu_HomeMain);
        EnterFirstWorld();
        Assert.NotNull(Node.FindComponent<ClearBanner>());
        // Input stays banned while the banner shows, so that no tap changes the selection beneath
        // it.
        Assert.True(StageSelectView.instance!._InputBan.Active);
        // Six seconds outlast the celebration. Only then does the choice move to stage 3, the
        // first of section 200, and the ban end.
        Frames.Run(6);
        Assert.Null(Node.FindComponent<ClearBanner>());
        Assert.Equal((3, false), (Cache.SelectStage.mst_id, StageSelectView.instance._InputBan.Active));
        // Stage 3 is on a Movie map, so the panel shows its story side.
        Assert.True(Node.FindComponent<StageDescriptionPanel>()!._StoryStageRoot.Active);
    }

    /// <summary>The shelf lies above the celebrations: of a stage, of a section, and of a chapter just before its end.</summary>
    [Theory]
    [InlineData(0, 1, 2)]
    [InlineData(1, 1, 3)]
    [InlineData(2, 4.85, 3)]
    public void WhoLeavesACelebrationIsNeitherCalledBackNorShownItAgain(int won, double seconds, int next)
    {
        // One more victory follows below. From 0 to 1 a stage is won and 2 comes next; from 1 to 2
        // section 100 is finished and 3 comes next; from 2 to 3 the chapter is finished and the
        // choice stays on 3.
        _won = won;
        Open();
        EnterFirstWorld();
        _won++;
        Cache.ForgetQuestLists();
        Go(MainMenuController.Instance!.ChangeMenu_HomeMain);
        // Called without Go, whose extra second would run into the celebration. The time is
        // counted from the moment the input ban begins.
        MainMenuController.Instance.ChangeMenu_StageSelect();
        Frames.Until(static () => StageSelectView.instance is { _InputBan.Active: true });
        Frames.Run(seconds);
        Go(MainMenuController.Instance.ChangeMenu_OtherMain);
        // Together with the second inside Go this gives a callback left over from the celebration
        // time to fire. It must not pull the player back from the other page.
        Frames.Run(1);
        Assert.Equal(MenuPage.Other.Main, MainMenuController.Instance.m_MainHost.CurrentMoniker());

        EnterFirstWorld();
        Assert.Equal((null, next), (Node.FindComponent<ClearBanner>(), Cache.SelectStage.mst_id));
    }

    [Fact]
    public void AChapterThatWasFinishedInAResumedQuestHasItsFreeQuestsAndTheyLeadBack()
    {
        // With three victories the server reports advance 2 for world 1, the sign that the chapter
        // is finished.
        _won = 3;
        Open();
        // The world is found from stage 3 alone, without a visit to the story page that would have
        // loaded the world lists. The stage page has to fetch them itself before it can offer the
        // free quests.
        Cache.SelectWorldOf(3);
        Go(MainMenuController.Instance!.ChangeMenu_StageSelect);
        Frames.Until(static () => StageSelectView.instance!._FreeOpen.Active && !InputLock.IsLock);
        StageSelectView.instance!.OnButtonFreeQuest();
        // World 11 is the one whose requireWorlds names world 1, and the way back must find world
        // 1 again.
        Assert.Equal(11, Cache.SelectWorld.id);
        Frames.Run(0.5);
        StageSelectView.instance.OnButtonMainQuest();
        Assert.Equal(1, Cache.SelectWorld.id);
    }

    [Fact]
    public void AChapterThatWasChosenAmongAllHasItsFreeQuests()
    {
        _won = 3;
        Open();
        // This way leads past the story page too, but the world comes from a tapped list entry
        // instead of a stage.
        Go(MainMenuController.Instance!.ChangeMenu_ChapterSelect);
        Frames.Until(static () => Cache.WorldList.Count > 0);
        Node.FindComponents<ScenarioWorldListItem>().Find(static cell => cell.WorldData?.id == 1)!.OnTap();
        Frames.Until(static () => StageSelectView.instance is not null && Cache.SectionList.Count > 0 && !InputLock.IsLock);
        StageSelectView.instance!.OnButtonFreeQuest();
        Assert.Equal(11, Cache.SelectWorld.id);
    }

    [Fact]
    public void WhatAQuestHasBroughtIsTakenOnce()
    {
        Open();
        // Two rewards wait, and each of the two pages below shows one of them on the first visit.
        StageManager.SetRewards(new() { reward_type = RewardType.Unit, mst_id = 10 }, new() { reward_type = RewardType.Unit, mst_id = 10 }, 1);
        for (var visit = 1; visit <= 2; visit++)
        {
            // The order matters: the story page comes first and takes one reward, the stage page
            // takes the other. On the second visit both pages must stay silent.
            foreach (var page in new[] { MainMenuController.Instance!.ChangeMenu_QuestStoryMain, EnterFirstWorld })
            {
                Go(page);
                Frames.Until(static () => !InputLock.IsLock);
                var shown = Node.FindComponents<StageClearRewardDialog>();
                Assert.Equal(visit == 1 ? 1 : 0, shown.Count);
                shown.ForEach(static dialog => dialog.OnButton_Close());
                Frames.Run(1);
            }
        }
    }

    [Fact]
    public void TheStampOfAWonSectionLiesBesideItsLastPlace()
    {
        _won = 3;
        Open();
        EnterFirstWorld();
        // The second section is finished as well, and snapping to index 1 brings it into view.
        StageSelectView.instance!._SnapScroll.ToSnap(1);
        Frames.Until(static () => Cache.SelectStage.mst_id == 3);
        // Section 200 has a single stage, so its last place is the first of the road, and the
        // stamp lies aside from there.
        Assert.Equal(StageRoad.Places[0].X + StageMode.StampAside, Node.FindComponent<StageMode>()!._ClearStamp.AnchoredPosition.X);
    }

    [Fact]
    public void TheLendersAreAskedForEachStage()
    {
        Open();
        EnterFirstWorld();
        // The number of requests has to grow with each visit. A cached list would leave it at 1,
        // and the second wait would not be met.
        for (var visits = 1; visits <= 2; visits++)
        {
            StageSelectView.instance!.OnStageSelectNormal();
            Frames.Until(() => Asked("unit/search_support").Length == visits && !InputLock.IsLock);
            SupportSelectView.Instance!.OnBackMenu();
            Frames.Until(static () => StageSelectView.instance is not null && !InputLock.IsLock);
        }
    }

    [Fact]
    public void LendersAreSortedByWhatThePlayerPicks()
    {
        // Only the search for lenders gets its own answer; the rest still goes to the usual one.
        // The levels 5, 3 and 4 are out of order on purpose, so that sorting shows.
        var answer = _server.Answer;
        _server.Answer = request => !request.Path.EndsWith("unit/search_support") ? answer(request) : _server.Session(
            """
            {"res":0,"support_candidate_list":[
                {"support_user":{"id":1,"name":"<b>ルカ"},"support_unit":{"unit":{"id":1,"mst_id":10,"level":5}}},
                {"support_user":{"id":2,"name":"トモ"},"support_unit":{"unit":{"id":2,"mst_id":10,"level":3}}},
                {"support_user":{"id":3,"name":"灯","is_npc":1},"support_unit":{"unit":{"id":3,"mst_id":10,"level":4}}}]}
            """);
        Open();
        EnterFirstWorld();
        StageSelectView.instance!.OnStageSelectNormal();
        // The page may exist before its list has arrived, so the wait is for the list.
        Frames.Until(static () => Cache.CommonSupportLists[5] is not null && !InputLock.IsLock);
        var page = SupportSelectView.Instance!;
        page.OnButton_SortChange();
        Frames.Run(1);
        // Entry 1 sorts by level, rising: 3, 4, 5.
        Node.FindComponent<GeneralPurposeList>()!.Select(1);

        Assert.Equal("Lv順", page._SortTypeText.Value);
        var shown = Node.FindComponents<SupportSelectDetail>().Where(static card => card.Node.ActiveInHierarchy).ToArray();
        Assert.Equal(["トモ", "灯", "<b>ルカ"], shown.Select(static card => card._PlayerName.Value));
        // The third card bears the name with a tag in it. Its label must be literal, or the tag
        // would be read as markup.
        Assert.True(shown[2]._PlayerName.Literal);
        // Those whom the game itself lends can't become friends, whoever was shown in their place before.
        Assert.Equal([false, true, false], shown.Select(static card => card._SupportSkill.Value.Length == 0));
    }

    /// <summary>
    /// Follows the whole way from the stage page over the lenders and the party to the requests
    /// that start a quest.
    /// </summary>
    [Fact]
    public void AQuestBeginsWithThePartyThatWasLastChosen()
    {
        Open();
        EnterFirstWorld();
        StageSelectView.instance!.OnStageSelectNormal();
        Frames.Until(static () => Cache.CommonSupportLists[5] is not null && !InputLock.IsLock);
        SupportSelectView.Instance!.OnDummyNextScene();
        Frames.Run(1);
        Node.FindComponent<FormationPartyView>()!.OnButtonQuestStart();
        // The save state is activated after the start has been answered, so both requests can be
        // read from here on.
        Frames.Until(() => Asked("quest/savestate_activate").Length > 0);

        var start = Asked("quest/start").Single();
        // The server is told its own stage id, 1000 plus the master id as Section builds it, while
        // the cache below keeps the master id 1.
        Assert.Equal((1001, 1), ((int)start["stage_id"]!, (int)start["party_number"]!));
        // All six slots are sent, empty ones as 0.
        Assert.Equal([70, 0, 0, 0, 0, 0], start["unit_ids"]!.AsArray().Select(static id => (int)id!));
        Assert.Equal((77, 1), (Cache.QuestData.QuestCode, Cache.QuestData.BattleStageMstId));
        // The code 77 comes from the answer to the start and has to return in the activation,
        // together with the hash of the save.
        Assert.Equal((77, StageLoader.saveHash), ((int)Asked("quest/savestate_activate")[0]["quest_code"]!, (string)Asked("quest/savestate_activate")[0]["save_hash"]!));
        // A begun quest makes the cached lists stale, so they count as not downloaded.
        Assert.False(Cache.IsWorldListDownloaded);
    }

    [Theory]
    [InlineData("""{"res":20011}""", false)]
    // Without an answer nobody knows whether it has begun.
    [InlineData(null, true)]
    public void WhoeverCannotSetOutIsInNoQuestNorOfferedToGoOnWithOneThatWasRefused(string? refusal, bool isOffered)
    {
        // The start itself succeeds and only the activation fails, by a refusal with a result code
        // or by a server error.
        var answer = _server.Answer;
        _server.Answer = request => !request.Path.EndsWith("quest/savestate_activate") ? answer(request)
            : refusal is null ? GameServerDouble.Error(500) : _server.Session(refusal);
        Open();
        EnterFirstWorld();
        QuestDeparture.Start(Player.TeamData![0], null, new());
        Frames.Until(static () => ErrorDialog.Registered is not null);
        // In both cases the quest is over for the menu. Only the saved state differs: it is
        // dropped after a refusal and kept after an error, so that the player can be asked to
        // continue.
        Assert.Equal(QuestSequenceData.QuestSequence.None, Cache.QuestData.Sequence);
        Assert.Equal(isOffered, GameStateSave.LoadState(LoginController.authid, "", $"{ServerAddress.ContinueID}") is not null);
    }

    [Fact]
    public void AStoryIsToldAgainAtOnceButAFightIsPreparedForAndNamesItsPrice()
    {
        _won = 2;
        Open();
        EnterFirstWorld();
        // Section 100 is won, so the page opens on 200 and has to be turned back. The choice there
        // is its last stage, 2, whose cost is 6.
        StageSelectView.instance!._SnapScroll.ToSnap(0);
        Frames.Until(static () => Cache.SelectStage.mst_id == 2);
        var panel = Node.FindComponent<StageDescriptionPanel>()!;
        Assert.Equal((true, "6"), (panel._SectionClearButton.Active, panel._AgainCostAp.Value));
        // Stage 2 is a fight, so the same button leads to the lenders and no start may have been
        // sent.
        StageSelectView.instance.OnStageSelectStory();
        Frames.Until(static () => SupportSelectView.Instance is not null && !InputLock.IsLock);
        Assert.Empty(Asked("quest/start"));

        Go(MainMenuController.Instance!.ChangeMenu_HomeMain);
        EnterFirstWorld();
        // Stage 3 is a story; here the button sends the start without a stop at the lenders.
        StageSelectView.instance!._SnapScroll.ToSnap(1);
        Frames.Until(static () => Cache.SelectStage.mst_id == 3);
        StageSelectView.instance.OnStageSelectStory();
        Frames.Until(() => Asked("quest/start").Length == 1);
    }

    /// <summary>
    /// Replies by method name, after the common prefix is cut off. World lists are told apart by
    /// the type in the body, and the arm without a condition catches the remaining type. Methods
    /// not listed get a bare success.
    /// </summary>
    string Answer(GameServerDouble.Request request) => request.Path["/index.php/".Length..] switch
    {
        "quest/world_list" when request.Body.Contains("\"world_type\":1") =>
            $$"""{"res":0,"world_list":[{"id":1,"world_type":1,"advance":{{(_won < 3 ? 1 : 2)}},"is_open":true},{"id":2,"world_type":1,"advance":0,"is_open":false}]}""",
        "quest/world_list" when request.Body.Contains("\"world_type\":9") => """{"res":0,"world_list":[{"id":11,"world_type":9,"is_open":true}]}""",
        "quest/world_list" => """{"res":0,"world_list":[]}""",
        "quest" => $$"""{"res":0,"sections":[{{Section(100, 1, 2)}},{{Section(200, 3)}}]}""",
        "quest/start" => """{"res":0,"quest_code":77,"party":{"seq":1,"slot1":{"unit_id":70}}}""",
        "team/info" => """{"res":0,"team_list":[{"seq":1,"slot1":{"unit_id":70}}]}""",
        "unlock/info" => """{"res":0,"mst_unlock_ids":[]}""",
        _ => """{"res":0}""",
    };

    /// <summary>
    /// A stage counts as cleared when its id is at most _won. With _won at 2, section 100 has the
    /// step 2 and section 200 the step 0.
    /// </summary>
    string Section(int id, params int[] stages)
    {
        var done = stages.Count(stage => stage <= _won);
        var list = string.Join(',', stages.Select(stage => $$"""{"id":{{1000 + stage}},"mst_id":{{stage}},"cleared":{{(stage <= _won ? "true" : "false")}}}"""));
        return $$"""{"mst_section_id":{{id}},"normal_loop_step":{{done}},"stages":[{{list}}]}""";
    }

    /// <summary>
    /// The path must match in full, or "quest" would also count the starts. Parameters are read
    /// from "params" where a body has it, otherwise from the body itself.
    /// </summary>
    JsonNode[] Asked(string method) =>
    [
        .. _server.Requests.Where(request => request.Path == "/index.php/" + method).Select(static request => JsonNode.Parse(request.Body)!)
            .Select(static body => body["params"] ?? body),
    ];

    /// <summary>
    /// The mask hides the menu while it loads, so a test may go on only when it is gone.
    /// </summary>
    static void Open()
    {
        Scenes.Load(MainMenuController.SceneName);
        Frames.Until(static () => ScreenMask.instance is { Node.Active: false });
        Frames.Run(0.5);
    }

    /// <summary>
    /// Picks world 1 directly instead of tapping it, so the world list need not be loaded. If the
    /// sections are still cached, the wait ends at once.
    /// </summary>
    static void EnterFirstWorld()
    {
        (Cache.QuestMode, Cache.SelectWorld) = (QuestType.Story, new() { id = 1, world_type = WorldType.Normal, advance = 1, is_open = true });
        Go(MainMenuController.Instance!.ChangeMenu_StageSelect);
        Frames.Until(static () => Cache.SectionList.Count > 0);
        Frames.Run(0.3);
    }

    static void Go(Action change)
    {
        change();
        Frames.Run(1);
    }
}
