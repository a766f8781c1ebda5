/*
 * Checks how StageManager judges sections, enemies, parties, events and rewards by calling its
 * static methods directly. xUnit builds the class anew for each test case, so the constructor
 * installs the same master tables and owned units before each one. The player's progress is not in
 * those tables: the section test hands it in as s_sections. Rewards live in static members of
 * StageManager, and the last test empties them again.
 */
namespace Tomoshibi.Tests;

public class StageManagerTests
{
    const int Women = 21;
    const int Monks = 22;

    /// <summary>
    /// Stage 9 is the filler, marked by dummyDecision in the master table. Apart from it the first
    /// section is finished, the second half done and the third untouched.
    /// </summary>
    static readonly UserSection[] s_sections =
    [
        Section(100, Stage(1, cleared: true), Stage(2, cleared: true), Stage(9, cleared: false)),
        Section(200, Stage(3, cleared: true), Stage(4, cleared: false)),
        Section(300, Stage(5, cleared: false)),
    ];

    /// <summary>
    /// The ids form chains. Sections open in the order 100, 200, 300 through requireSections. Owned
    /// unit 1 is master unit 10, whose unitTagId 1 leads to Women; owned unit 2 is master unit 11
    /// and leads to Monks. Group 90 holds only Women and is the group the party limit asks for.
    /// </summary>
    public StageManagerTests() => TestRules.Set(new()
    {
        mst_worlds =
        [
            new() { id = 1, name = "第一章" },
            new() { id = 11, worldType = WorldType.FreeQuest, requireWorlds = 1 },
            new() { id = 31, worldType = WorldType.SPEvent, displayStartAt = "2026-01-02 00:00:00", displayEndAt = "2026-01-03 00:00:00" },
        ],
        mst_sections =
        [
            new() { id = 100, worldId = 1, name = "種火", worldCountText = "第一章", sectionCountText = "第1話" },
            new() { id = 200, worldId = 1, requireSections = 100 },
            new() { id = 300, worldId = 1, requireSections = 200 },
        ],
        mst_stages =
        [
            new() { id = 1, mstSectionId = 100, mapId = 1, levelOffset = 2, hardLevelOffset = 10 },
            new() { id = 2, mstSectionId = 100, mapId = 2 },
            new() { id = 3, mstSectionId = 200 }, new() { id = 4, mstSectionId = 200 }, new() { id = 5, mstSectionId = 300 },
            new() { id = 9, mstSectionId = 100, dummyDecision = 1 },
        ],
        mst_maps = [new() { id = 1 }, new() { id = 2, mapType = MapType.Movie }],
        mst_map_enemies =
        [
            new() { id = 1, mapId = 1, unitId = 50, level = 3, displayEnemiesFlag = 1 },
            new() { id = 2, mapId = 1, unitId = 51 },
            new() { id = 3, mapId = 2, unitId = 50, displayEnemiesFlag = 1 },
        ],
        mst_units =
        [
            new() { id = 10, unitTagId = 1 }, new() { id = 11, unitTagId = 2 },
            new() { id = 50, name = "煤鼠", tag5 = UnitTag.Fire }, new() { id = 51, name = "影狼" },
        ],
        mst_unit_tag_groups =
        [
            new() { id = 1, groupId = 1, tagId = Women },
            new() { id = 2, groupId = 2, tagId = Monks },
            new() { id = 3, groupId = 90, tagId = Women },
        ],
        mst_messages = [new() { id = 10601, message = "#{Name} #{Name} #{Name}" }],
    }, new() { units = [new() { id = 1, mst_id = 10 }, new() { id = 2, mst_id = 11 }] });

    /// <summary>
    /// Counts the cleared stages up to the first open one, so the three sections get the steps 2, 1
    /// and 0.
    /// </summary>
    static UserSection Section(int id, params UserStage[] stages) =>
        new() { mst_section_id = id, stages = stages, normal_loop_step = stages.TakeWhile(static stage => stage.cleared).Count() };

    static UserStage Stage(int id, bool cleared) => new() { mst_id = id, cleared = cleared };

    [Fact]
    public void ASectionOpensWhenTheOneBeforeIsCleared()
    {
        Assert.Equal([true, true, false], s_sections.Select(section => StageManager.GetSectionOpen(section, 0, s_sections)));
        // The filler at the end of the first one counts for nothing.
        Assert.Equal([true, false, false], s_sections.Select(StageManager.GetSectionClear));
        Assert.Equal(2, StageManager.GetStageNumFromSection(s_sections[0], 0));
        Assert.Equal(1, StageManager.GetStageProgressFromSectionExceptDummy(s_sections[0], 0));
        // Stage 3 is cleared, so 4 is the one to play. A section without stages gives null instead
        // of failing.
        Assert.Equal(4, StageManager.GetStage(s_sections[1], 0)!.id);
        Assert.Null(StageManager.GetStage(Section(300), 0));
    }

    [Fact]
    public void EnemiesAreToldWithLevelAndWeakness()
    {
        // Unit 51 stands on the same map without displayEnemiesFlag, so a single entry proves that
        // the flag filters.
        var enemy = Assert.Single(StageManager.GetMapEnemies(1));
        Assert.Equal("煤鼠 Lv.3", StageManager.GetStageEnemyGuide(enemy));
        // The last argument picks hardLevelOffset: 3 + 10 = 13. Without a stage the level stays 3.
        Assert.Equal("煤鼠 Lv.13", StageManager.GetStageEnemyGuide(enemy, MstStage.instance.Search(1), 1));
        Assert.Equal("弱点: " + UnitManager.UnitTagToString(UnitTag.Fire), StageManager.GetStageEnemyDetail(enemy));
        // This list ignores the display flag, so the hidden unit 51 is in it too.
        Assert.Equal(["煤鼠", "影狼"], StageManager.GetStageEnemies(1).Select(static unit => unit.name));
        // A story has no enemies, but may show some.
        Assert.Equal((0, 1), (StageManager.GetStageEnemies(2).Count, StageManager.GetMapEnemies(2).Count));
    }

    /// <summary>
    /// Failing turns the condition round. For a woman and a monk, Allunit is not met, so Passing
    /// refuses them and Failing admits them; AnyUnit is met, so the answers swap.
    /// </summary>
    [Theory]
    [InlineData(UnitConditionsType.Allunit, LimitType.Passing, true, false)]
    [InlineData(UnitConditionsType.AnyUnit, LimitType.Passing, true, true)]
    [InlineData(UnitConditionsType.Allunit, LimitType.Failing, false, true)]
    [InlineData(UnitConditionsType.AnyUnit, LimitType.Failing, false, false)]
    public void PartiesAreMeasuredByTheirMembers(UnitConditionsType units, LimitType type, bool woman, bool both)
    {
        var limit = new MstStageLimit.Param
        {
            mstUnitTagGroupsId = 90, tagConditionsType = TagConditionsType.OneOrMore, unitConditionsType = units, limitType = type,
        };
        // Zeros are empty slots and must not count as members, or Allunit would refuse a lone
        // woman.
        Assert.Equal(woman, StageManager.GetIsPartyAbleToEntry(limit, [1, 0, 0], null));
        Assert.Equal(both, StageManager.GetIsPartyAbleToEntry(limit, [1, 2, 0], null));
        // The last argument joins the party as one more member, so the monk changes the answer
        // just as he does in a slot.
        Assert.Equal(both, StageManager.GetIsPartyAbleToEntry(limit, [1, 0, 0], MstUnit.instance.Search(11)));

        // None refuses a unit that bears a tag of the group. Group 91 has no tags, so the same
        // unit may enter. Both answers hold in all four rows, whatever the limit type.
        limit.tagConditionsType = TagConditionsType.None;
        Assert.False(StageManager.GetIsUnitAbleToEntry(limit, MstUnit.instance.Search(10)!));
        limit.mstUnitTagGroupsId = 91;
        Assert.True(StageManager.GetIsUnitAbleToEntry(limit, MstUnit.instance.Search(10)!));
    }

    /// <summary>
    /// Both ends of the window belong to it; one second outside, the answer is 0 for no event.
    /// </summary>
    [Theory]
    [InlineData("2026-01-01 23:59:59", 0)]
    [InlineData("2026-01-02 00:00:00", 31)]
    [InlineData("2026-01-03 00:00:00", 31)]
    [InlineData("2026-01-03 00:00:01", 0)]
    public void AnEventIsAnnouncedFromItsFirstToItsLastSecond(string now, int expected) =>
        Assert.Equal(expected, StageManager.GetVisibleEventWorldID(DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture)));

    [Fact]
    public void RewardsWaitUntilBothHaveBeenShown()
    {
        // Stage 1 leads to section 100, whose worldCountText, sectionCountText and name are joined
        // into the episode's name.
        StageManager.SetRewards(new RewardData { amount = 1 }, new RewardData { amount = 2 }, 1);
        Assert.Equal(("第一章 第1話 種火", "第一章"), (StageManager.GetRewardEpisodeName(), StageManager.GetRewardChapterName()));
        StageManager.LapReward = null;
        // The stage id has to outlast the first reward, because the second still needs it; it
        // falls to 0 when both are gone.
        Assert.Equal(1, StageManager.RewardMstStageId);
        StageManager.ChapterReward = null;
        Assert.Equal(0, StageManager.RewardMstStageId);
    }
}
