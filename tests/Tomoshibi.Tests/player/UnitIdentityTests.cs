/*
 * Checks the lookups in UnitManager that turn a unit's id into names, icons, skills, tags and
 * party places. The constructor sets up four unit rows in three series and two owned units, and
 * the tests ask about these and about unit 9, which has no row. Many lookups go from the unit to
 * its series and from there to another table, so several units can share one row. An id that leads
 * nowhere gives a fixed fallback, not an exception.
 */
namespace Tomoshibi.Tests;

public class UnitIdentityTests
{
    // Unit 2 is the evolution of unit 1; both are of series 50. The player owns unit 2.
    public UnitIdentityTests() => TestRules.Set(new()
    {
        mst_units =
        [
            new()
            {
                // From here the job leads to attack set 7 and its attacks 20 and 21, and the tag
                // group 6 leads to the tags 61 and 63.
                id = 1, unitSeriesId = 50, name = "灯", rarity = 3, grade = 1, battleType = UnitElementType.Tricky,
                jobId1 = 4, unitTagId = 6,
            },
            new() { id = 2, unitSeriesId = 50, name = "灯・改", rarity = 4, grade = 3 },
            new() { id = 3, unitSeriesId = 51, rarity = 2, grade = 2 },
            new() { id = 4, unitSeriesId = 52, rarity = 5, grade = 4 },
        ],
        mst_unit_texts = [new() { id = 50, name = "灯火", fullname = "灯火の守り手", ruby = "ともしび", voice = "声" }],
        mst_jobs = [new() { id = 4, unitAttackId1 = 7 }],
        mst_unit_attack_sets = [new() { id = 7, skill1Atk = 20, skill2Atk = 21 }, new() { id = 50, skill1Atk = 30, skill2Atk = 31 }],
        mst_unit_attacks = [new() { id = 30, iconId = 300 }],
        mst_attacks = [new() { id = 20 }, new() { id = 21, weakPoint = UnitTag.Stab }],
        mst_unit_tag_groups =
        [
            new() { id = 1, groupId = 6, tagId = 61 },
            new() { id = 2, groupId = 7, tagId = 62 },
            new() { id = 3, groupId = 6, tagId = 63 },
        ],
        mst_equipments =
        [
            new() { id = 1, equipmentSeriesId = 10 },
            new() { id = 2, equipmentSeriesId = 11 },
            new() { id = 3, equipmentSeriesId = 12 },
        ],
        mst_equipment_limits =
        [
            new() { id = 1, equipmentSeriesId = 11, tagsId = 62 },
            new() { id = 2, equipmentSeriesId = 12, tagsId = 63 },
        ],
    }, new()
    {
        units = [new() { id = 5_000_000_000, mst_id = 2 }, new() { id = 5_000_000_001, mst_id = 4, is_favorite = true }],
    });

    [Fact]
    public void TheTextsOfASeriesServeAllItsUnits()
    {
        // The name comes from the unit's own row, while title, full name and ruby come from text
        // row 50, which is found by the series. The comment is the unit's name followed by Lv.
        Assert.Equal(("灯・改", "灯火", "灯火の守り手", "ともしび", "灯・改 Lv"),
            (UnitManager.GetName(2), UnitManager.GetTitleName(2), UnitManager.GetFullName(2), UnitManager.GetRuby(2),
                UnitManager.GetUnitComment(2)));
        // Unit 3 exists but its series 51 has no text row, so its full name falls back just as the
        // name of the unknown unit 9 does. Names and voice become noname; ruby, flavor text and
        // comment become empty.
        Assert.Equal(("noname", "noname", "noname", "", "", ""),
            (UnitManager.GetName(9), UnitManager.GetFullName(3), UnitManager.GetVoiceActor(9), UnitManager.GetRuby(9),
                UnitManager.GetFlavorText(9), UnitManager.GetUnitComment(9)));
    }

    /// <summary>
    /// The frame depends on rarity and grade together: rarity 3 at grade 1 gives 3, rarity 2 at
    /// grade 2 gives 6, and rarity 4 at grade 3 gives 11, which is the rarity plus 0, 4 and 7. An
    /// unknown unit counts as series 1000 with rarity 1.
    /// </summary>
    [Theory]
    [InlineData(1, 50, 3, 5, 3)]
    [InlineData(2, 50, 4, 5, 11)]
    [InlineData(3, 51, 2, 5, 6)]
    [InlineData(4, 52, 5, 5, 0)] // units have no frame for grade 4
    [InlineData(9, 1000, 1, 0, 1)]
    public void AnIconShowsSeriesRarityAndGrade(int unit, int series, int rarity, int maxRarity, int frame) =>
        Assert.Equal((series, rarity, maxRarity, frame),
            (UnitManager.GetSeriesID(unit), UnitManager.GetRarity(unit), UnitManager.GetMaxRarity(unit),
                UnitManager.GetRarityGradeIndex(unit)));

    [Fact]
    public void SkillsHaveIconsAndAnAttribute()
    {
        // Icons come from the attack set whose id is the series: set 50 names skill 30, which has
        // icon 300. Its second skill, 31, has no row, and unit 4's series has no set, so both give
        // 0.
        Assert.Equal((300, 0, 0), (UnitManager.GetSkillIconID1(1), UnitManager.GetSkillIconID2(1), UnitManager.GetSkillIconID1(4)));
        // The attribute comes by another way, through the unit's job to set 7, where attack 21
        // carries Stab.
        Assert.Equal((UnitTag.Stab, "突"), (UnitManager.GetSkillAttribute(1), UnitManager.GetSkillAttributeText(1)));
        Assert.Equal("無", UnitManager.GetSkillAttributeText(9));
        Assert.Equal(("UnitIcon000050", "UnitIcon999999", "UnitIcon999999"),
            (UnitManager.GetIconResourceName(1), UnitManager.GetIconResourceName(9), UnitManager.GetIconResourceName(null)));
    }

    [Fact]
    public void OwnedUnitsAreFoundByTheirOwnIdAndBySeries()
    {
        // The owned ids lie beyond the range of int, so they must be handled as long throughout.
        Assert.Equal((2, 50), (UnitManager.GetMstUnitID(5_000_000_000), UnitManager.GetSeriesID(5_000_000_000)));
        // The suffix in 1L picks the overload for owned ids. No owned unit has id 1, hence 1000; a
        // plain 1 would be read as a master id and give series 50.
        Assert.Equal((0, 1000), (UnitManager.GetMstUnitID(1), UnitManager.GetSeriesID(1L)));
        Assert.Equal(5_000_000_000, UnitManager.GetUnitFromSeriesID(50)!.id);
        Assert.Null(UnitManager.GetUnitFromSeriesID(51));
        // With one favorite the random pick is certain. It returns the master id, 4, not the owned
        // id.
        Assert.Equal((1, 4), (UnitManager.GetFavoriteUnitNum(), UnitManager.GetFavoriteUnitRandom()));
    }

    /// <summary>
    /// A card is limited when its series has a row in mst_equipment_limits. Card 1 has none. Card 2
    /// asks for tag 62, which belongs to group 7, and card 3 asks for tag 63, which unit 1 has
    /// through its group 6.
    /// </summary>
    [Theory]
    [InlineData(1, 1, true)] // fits everyone
    [InlineData(1, 2, false)] // another group's tag
    [InlineData(1, 3, true)]
    [InlineData(2, 3, false)] // a unit without tags
    [InlineData(2, 1, true)]
    public void SomeCardsNeedATag(int unit, int card, bool fits) =>
        Assert.Equal(fits, UnitManager.CheckAbleToEquipMemoria(new() { mst_id = unit }, new() { mst_id = card }));

    [Fact]
    public void AnExpeditionTakesSixUnits()
    {
        // The seventh unit is dropped. A shorter list still fills six slots, with unit_id 0 in the
        // empty ones, so the slots are not null.
        var party = UnitManager.GetUserPartyFromUnitList([.. Enumerable.Range(1, 7).Select(id => new Unit { id = id })]);
        Assert.Equal((7, "1 2 3 4 5 6"), (party.seq, string.Join(" ", party.Slots.Select(slot => slot!.unit_id))));
        Assert.Equal([9, 0, 0, 0, 0, 0], UnitManager.GetUserPartyFromUnitList([new() { id = 9 }]).Slots.Select(slot => slot!.unit_id));
    }

    [Fact]
    public void APartyListsTheUnitsThatAreStillOwned()
    {
        Player.ReceivePlayerCommon(new()
        {
            update_data = new()
            {
                team_data =
                [
                    new()
                    {
                        // Slots 1, 4 and 5 are left out and unit 77 is not owned, so the list
                        // closes up to the units of slots 2 and 6, in slot order.
                        seq = 2,
                        slot2 = new() { unit_id = 5_000_000_001 },
                        slot3 = new() { unit_id = 77 },
                        slot6 = new() { unit_id = 5_000_000_000 },
                    },
                    new()
                    {
                        seq = 3, slot1 = new() { unit_id = 5 }, slot2 = new() { unit_id = 5 },
                        slot3 = new() { unit_id = 5 }, slot4 = new() { unit_id = 5 }, slot5 = new() { unit_id = 5 },
                    },
                ],
            },
        });

        Assert.Equal([4, 2], UnitManager.GetUnitTeamList(PartyType.Quest_2).Select(unit => unit.mst_id));
        Assert.Empty(UnitManager.GetUnitTeamList(PartyType.None));
        // A hundred draws make the check dependable: if the empty sixth place were equally likely,
        // the chance of missing it each time would be about one in eighty million.
        Assert.All(Enumerable.Range(0, 100), _ => Assert.Equal(5, UnitManager.GetRandomTeamUnitId(3))); // never the sixth place
        Assert.Equal((0, 0), (UnitManager.GetRandomTeamUnitId(8), UnitManager.GetRandomTeamMstUnitId(0)));
    }

    /// <summary>
    /// An id of 0 marks a unit that is not held, and created_at then tells the two marks apart:
    /// dummy means undiscovered, a date means seen but not owned. With id 7 the unit is held, and
    /// dummy has no effect.
    /// </summary>
    [Theory]
    [InlineData(0, "dummy", true, false)]
    [InlineData(0, "2026-01-01 00:00:00", false, true)]
    [InlineData(7, "dummy", false, false)]
    public void TheDictionaryMarksWhatIsMissing(long id, string createdAt, bool undiscovered, bool notOwned)
    {
        var unit = new Unit { id = id, created_at = createdAt };

        Assert.Equal((undiscovered, notOwned), (UnitManager.IsDictionaryUndiscovered(unit), UnitManager.IsDictionaryNotPossession(unit)));
    }

    /// <summary>
    /// Level 50, board 5 and awakening 5 are needed together. Three cases fall one short in a
    /// single value, and the last has full values but no master row.
    /// </summary>
    [Theory]
    [InlineData(1, 50, 5, 5, true)]
    [InlineData(1, 49, 5, 5, false)]
    [InlineData(1, 50, 4, 5, false)]
    [InlineData(1, 50, 5, 4, false)]
    [InlineData(9, 50, 5, 5, false)]
    public void ACompleteUnitHasEveryLevel(int unit, int level, int board, int awake, bool complete) =>
        Assert.Equal(complete, UnitManager.GetCompleted(new()
        {
            mst_id = unit,
            level = level,
            sphere_board_level = board,
            awake_level = awake,
        }));
}
