/*
 * Checks the reward shown on a chapter's card, and the icon above a road, with real templates but
 * invented rules. The constructor registers the game's parts, sets the rules and creates the
 * MenuGameData that the tests reach through its static Instance. Card then puts a single world
 * into that shared data and binds a list item to it, and a test taps the reward or reads the
 * item's state. A world's advance decides which reward counts: its own, that of the free quests
 * that require it, or none.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class ChapterCardTests : IDisposable
{
    readonly TestFolders _folders = new();

    public ChapterCardTests()
    {
        // MenuGameData.Instance is set only once the component has been added to a node, so
        // QuestMode has to come last.
        GameParts.Register();
        TestRules.Set(new()
        {
            mst_worlds =
            [
                new() { id = 1, worldType = WorldType.Normal, chapterRewardType1 = RewardType.Item, chapterRewardId1 = 1, chapterRewardnum1 = 100 },
                new() { id = 11, worldType = WorldType.FreeQuest, requireWorlds = 1 },
                new() { id = 2, worldType = WorldType.Normal, chapterRewardType1 = RewardType.Item, chapterRewardId1 = 1, chapterRewardnum1 = 100 },
                new() { id = 12, worldType = WorldType.FreeQuest, requireWorlds = 2, chapterRewardType1 = RewardType.Item, chapterRewardId1 = 1, chapterRewardnum1 = 50 },
                new() { id = 21, worldType = WorldType.QuietTalk, chapterRewardType1 = RewardType.Item, chapterRewardId1 = 1, chapterRewardnum1 = 30 },
            ],
            mst_sections =
            [
                new() { id = 100, worldId = 1, lapRewardType1 = RewardType.Item, lapRewardId1 = 1, lapRewardnum1 = 20 },
                new() { id = 200, worldId = 1, lapRewardType1 = RewardType.Item, lapRewardId1 = 1, lapRewardnum1 = 20 },
                new() { id = 300, worldId = 2, lapRewardType1 = RewardType.Item, lapRewardId1 = 1, lapRewardnum1 = 20 },
                new() { id = 2100, worldId = 21 },
            ],
            mst_stages = [new() { id = 101, mstSectionId = 100 }, new() { id = 201, mstSectionId = 200 }],
            mst_items = [new() { id = 1, name = "仙桃石" }],
        });
        new Node("Cache").Add<MenuGameData>();
        MenuGameData.Instance!.QuestMode = QuestType.Story;
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void TheRewardTellsWhichEpisodesAreStillToBeWon()
    {
        // The backup is keyed by world id. Section 100 has its one stage cleared and section 200
        // has not, so the first reward is marked as got and the second isn't. World 1 has no third
        // section, which is why the expert row is hidden.
        MenuGameData.Instance!.SectionListBackup[1] =
            [new() { mst_section_id = 100, stages = [new() { mst_id = 101, cleared = true }] }, new() { mst_section_id = 200, stages = [new() { mst_id = 201 }] }];
        Card(new() { id = 1, is_open = true }).OnReward();

        var dialog = Node.FindComponent<StageRewardDialog>()!;
        Assert.Equal((true, false, false), (dialog._Normal._Got.Active, dialog._Hard._Got.Active, dialog._GotChapterReward.Active));
        Assert.Equal((true, false), (dialog._Hard.Node.Active, dialog._Expert.Node.Active));
        Assert.EndsWith("仙桃石 ×100", dialog._ChapterReward.Value);
    }

    [Fact]
    public void SomebodyWhoJoinsForASectionIsSeenAboveItsRoad()
    {
        TestRules.Set(new() { mst_units = [new() { id = 301, unitSeriesId = 300 }] });
        // The icon is named after the unit's series, 300, not after the unit's own id, 301.
        TestContent.AddIcon("UnitIcon000300");
        TestContent.Publish();
        var road = RoadTemplate.Build();
        new UINode("Canvas") { Components = { new Canvas() } }.Children.Add(road.Node);
        road.UpdateUI_Reward(RewardType.Unit, 301, 1);
        // The picture arrives some frames later, so the test has no assertion but this wait for
        // the icon's data.
        Frames.Until(() => road._RewardIcon.IconDataRef is not null);
    }

    /// <summary>
    /// Section 2100 of world 21 has no lap reward, which leaves the chapter reward alone. World 2
    /// at advance 2 has gone over to world 12, whose 50 are the one reward there. Either way the
    /// small guide dialog opens in place of the list of rewards.
    /// </summary>
    [Theory]
    [InlineData(21, 0)]
    // Its story is told: the reward is that of the free quests.
    [InlineData(2, 2)]
    public void OneRewardAloneOnlySaysWhatItIs(int world, int advance)
    {
        Card(new() { id = world, is_open = true, advance = advance }).OnReward();
        Assert.Null(Node.FindComponent<StageRewardDialog>());
        Assert.Equal("仙桃石", SimpleGuideDialog.Instance!._TitleText.Value);
    }

    [Fact]
    public void WhereNoRewardIsLeftATapChoosesTheChapter()
    {
        Assert.True(Card(new() { id = 1, is_open = true })._RewardButton.Active);
        Assert.False(Card(new() { id = 1, is_open = true, advance = 3 })._RewardButton.Active);
    }

    /// <summary>
    /// Advance 2 means a tick for world 21 but none for world 2, because free quests with a reward
    /// of their own follow world 2. Its tick returns at 3, when that reward is won too.
    /// </summary>
    [Theory]
    [InlineData(21, 1, false)]
    [InlineData(21, 2, true)]
    // Now the reward is that of the free quests.
    [InlineData(2, 2, false)]
    [InlineData(2, 3, true)]
    public void ARewardThatIsWonHasATick(int world, int advance, bool isWon) =>
        Assert.Equal(isWon, Card(new() { id = world, is_open = true, advance = advance })._GotReward.Active);

    /// <summary>The ribbon comes with its picture, and goes with the card's next world.</summary>
    [Fact]
    public void BeginnersSeeWhereTheyBegin()
    {
        // The icon must be published before the card is built, as binding the card starts the
        // loading. Until it has loaded the ribbon stays hidden, and LoadIcon(0) hides it at once,
        // without a frame in between.
        TestContent.AddIcon("QuestBeginnerBannerIcon000001");
        TestContent.Publish();
        var ribbon = Card(new() { id = 1, is_open = true })._BeginnerBanner;
        Assert.False(ribbon.Node.Active);
        Frames.Until(() => ribbon.Node.Active);
        ribbon.LoadIcon(0);
        Assert.False(ribbon.Node.Active);
    }

    static ScenarioWorldListItem Card(MstWorldToDefaultData world)
    {
        // Index 0 below refers to this list, so the world has to be in place before SetItemData.
        // The item is taken from the scroll's prototype, which may be inactive, hence the search
        // that includes inactive nodes.
        MenuGameData.Instance!.WorldList = [world];
        var card = WorldListTemplate.Build()._InfiniteScroll.itemPrototype!.GetInChildren<ScenarioWorldListItem>(includeInactive: true)!;
        card.SetItemData(0);
        return card;
    }
}
