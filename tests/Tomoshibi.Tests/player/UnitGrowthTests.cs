/*
 * Checks the rules that tell whether a unit can evolve, open a cell of its board, awaken or be
 * summoned with soul pieces. Set builds one small world of master rows and belongings, and its
 * parameters vary what the player owns. The tests then put a unit to UnitManager, which compares
 * the costs in the rows with the items and zec in the store. Each call of Set replaces the tables
 * and the player, so a test may call it several times.
 */
namespace Tomoshibi.Tests;

public class UnitGrowthTests
{
    /// <summary>
    /// Id of the soul-piece item. Its param, 50, ties it to the series of units 1 and 2, and the
    /// summon row sets its price at 10.
    /// </summary>
    const int Piece = 90;

    // Unit 1 of series 50 evolves into 2. Its board has cells 1 to 3, with 3 behind 1 or 2, and cell 9 for awakening.
    static void Set(int zec = 100, int wood = 5, int stone = 2, int pieces = 10, Unit[]? units = null) => TestRules.Set(new()
    {
        mst_units =
        [
            new() { id = 1, unitSeriesId = 50, sphereBoardGroupId = 8 },
            new() { id = 2, unitSeriesId = 50 },
            new() { id = 3, unitSeriesId = 51 },
        ],
        mst_unit_evolutions =
        [
            new() { id = 1, newUnitId = 2, mstItemId1 = 10, amount1 = 5, mstItemId3 = 11, amount3 = 2, needZec = 100 },
            new() { id = 2 },
        ],
        mst_constants = [new() { id = 30, value = "10" }],
        mst_sphere_board_panels =
        [
            new() { id = 1, groupId = 8, rootId = 80, panelType = SpherePanelType.Normal, requireValue = 2 },
            new() { id = 2, groupId = 8, rootId = 81, panelType = SpherePanelType.Awake, requireValue = 5 },
        ],
        mst_sphere_boards =
        [
            new() { id = 1, groupId = 80, requireElec = 100, requireItemId1 = 10, requireItemAmount1 = 5 },
            new() { id = 2, groupId = 80, requireElec = 101 },
            new() { id = 3, groupId = 80, requireBoardId1 = 1, requireBoardId2 = 2, requireTypeBoards = 1, requireElec = 1, requireUnitLevel = 11 },
            new() { id = 9, groupId = 81, boardColor = SeedColorType.AwakeLock, requireSoulpiece = 10 },
        ],
        mst_items =
        [
            new() { id = 10 },
            new() { id = 11 },
            new() { id = Piece, name = "灯の欠片", subType = ItemSubType.SoulPiece, param = 50 },
        ],
        mst_soulpiece_summons = [new() { id = 1, soulpieceId = Piece, soulpieceAmount = 10 }],
    }, new()
    {
        users = new() { zec = zec },
        items =
        [
            new() { id = 1, mst_item_id = 10, amount = wood },
            new() { id = 2, mst_item_id = 11, amount = stone },
            new() { id = 3, mst_item_id = Piece, amount = pieces },
        ],
        units = units,
    });

    /// <summary>
    /// Evolution takes 5 wood, 2 stone and 100 zec. The stone sits in the third item slot with the
    /// second left empty, so an empty slot must not end the check. Unit 2 has a row without a
    /// successor and unit 3 has no row; both give -1. The cost check looks at zec alone: 99 is too
    /// little, 100 is enough.
    /// </summary>
    [Theory]
    [InlineData(1, 5, 2, 100, 1, false)]
    [InlineData(1, 4, 2, 100, 0, false)]
    [InlineData(1, 5, 1, 99, 0, true)]
    [InlineData(2, 5, 2, 100, -1, false)] // the end of the line
    [InlineData(3, 5, 2, 100, -1, false)]
    public void AUnitEvolvesWithAllItsItems(int unit, int wood, int stone, int zec, int expected, bool tooDear)
    {
        Set(zec, wood, stone);
        var shown = new Unit { mst_id = unit };

        Assert.Equal((expected, expected < 0), (UnitManager.IsEvolution(shown), UnitManager.IsEvolutionMax(unit)));
        Assert.Equal(tooDear, UnitManager.IsCheckElecCostOver(shown));
    }

    /// <summary>
    /// Cell 1 costs 100 zec and 5 wood, cell 2 costs 101 zec, and cell 3 costs 1 zec but needs
    /// level 11 and one of the cells before it. With 101 zec and 4 wood, cell 1 is out of reach and
    /// cell 2 alone sets the mark. In the last case the ordinary cells are all open, and the
    /// awakening cell does not set the mark although ten pieces are in hand.
    /// </summary>
    [Theory]
    [InlineData(10, 2, 100, 5, "", true)]
    [InlineData(9, 2, 100, 5, "", false)] // too low a level to enter
    [InlineData(10, 1, 100, 5, "", false)] // the panel waits for a closer bond
    [InlineData(10, 2, 99, 5, "", false)]
    [InlineData(10, 2, 100, 4, "", false)]
    [InlineData(10, 2, 101, 4, "", true)] // cell 2 needs no items
    [InlineData(11, 2, 1, 0, "1", true)] // cell 3 is open to those who have one cell before it
    [InlineData(11, 2, 1, 0, "", false)]
    [InlineData(10, 2, 1, 0, "1", false)] // and whose level it asks for
    [InlineData(10, 2, 9999, 99, "1 2 3", false)]
    public void TheBoardIsMarkedWhenACellCanBeOpened(int level, int bond, int zec, int wood, string opened, bool expected)
    {
        Set(zec, wood);
        // An empty text must give no cells; without RemoveEmptyEntries it would yield one empty
        // part, which int.Parse rejects.
        int[] cells = [.. opened.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

        Assert.Equal(expected, UnitManager.GetIsAbleToSphereBoardOpen(
            new()
            {
                mst_id = 1,
                level = level,
                favorite_level = bond,
                sphere_panels = [new() { panel_mst_id = 1, mst_sphere_board_ids = cells }],
            }));
    }

    [Fact]
    public void AwakeningTakesSoulPiecesOnly()
    {
        // Zero zec and a unit with no level or bond still pass, so the ten pieces of cell 9 are
        // what counts.
        Set(zec: 0, pieces: 10);
        Assert.True(UnitManager.GetIsAbleToAwake(new() { mst_id = 1 }));

        Set(pieces: 9);
        Assert.False(UnitManager.GetIsAbleToAwake(new() { mst_id = 1 }));
        Assert.False(UnitManager.GetIsAbleToAwake(new() { mst_id = 2 }));
    }

    [Fact]
    public void RanksCountTheCellsOfTheBoardAndOfTheAwakeningApart()
    {
        Set();
        // The unit has ordinary cells 1 and 2 and awakening cell 9 open. Panel 7 has neither a
        // master row nor a list of cells and must be passed over.
        var unit = new Unit
        {
            mst_id = 1,
            awake_level = -1,
            sphere_board_level = 3,
            sphere_panels =
            [
                new() { panel_mst_id = 1, mst_sphere_board_ids = [1, 2] },
                new() { panel_mst_id = 2, mst_sphere_board_ids = [9] },
                new() { panel_mst_id = 7 },
            ],
        };

        // Two of the three ordinary cells are open; cell 9 is left out of both counts.
        Assert.Equal((2, 3, 0),
            (UnitManager.GetOpenSphereBoardNum(unit), UnitManager.GetMaxOpenSphereBoardNum(unit), UnitManager.GetMaxSphereBoardRank(unit)));
        Assert.Equal((3, 3), (UnitManager.GetBoardCompletionRank(unit), UnitManager.GetMaxBoardCompletionRank(unit)));
        // An awake_level of -1 is shown as rank 0. The highest rank is 1, from the single
        // awakening cell, and a null unit gives 0.
        Assert.Equal((0, 1, 0), (UnitManager.GetAwakeRank(unit), UnitManager.GetMaxAwakeRank(unit), UnitManager.GetMaxAwakeRank(null)));
    }

    [Fact]
    public void SoulPiecesSummonAUnitThatThePlayerDoesNotHave()
    {
        Set(pieces: 10);
        // Unit 2 leads to the piece through its series: series 50 matches the item's param. Item
        // 10 is no soul piece, so it has no name here and its price below is -1, as for an id that
        // does not exist.
        Assert.Equal((Piece, "", 10),
            (UnitManager.GetSoulpieceFromUnitId(2)!.id, UnitManager.GetNameFromSoulpiece(10), UnitManager.GetUnitRequiredSoulpiece(Piece)));
        Assert.Equal((-1, -1), (UnitManager.GetUnitRequiredSoulpiece(10), UnitManager.GetUnitRequiredSoulpiece(12345)));
        Assert.Equal((true, false), (UnitManager.GetEnoughSoulpieceSummon(1), UnitManager.GetEnoughSoulpieceSummon(3)));

        Set(pieces: 9);
        Assert.False(UnitManager.GetEnoughSoulpieceSummon(1));

        // With 99 pieces the price is no obstacle; owning unit 2, of the same series as unit 1, is
        // what rules the summons out.
        Set(pieces: 99, units: [new() { id = 1, mst_id = 2 }]); // its evolution counts as well
        Assert.False(UnitManager.GetEnoughSoulpieceSummon(1));
    }
}
