/*
 * Tests the rules of the sphere board in UnitBoardManager without opening a page: which cells can
 * be opened, what they cost, what they give and how they are counted. Set fills the tables and the
 * player's goods, With builds a unit with the given cells opened, and the results of the manager
 * are compared directly. The tables are shared by all tests here, so a board added to them also
 * changes the totals of the rank test.
 */
namespace Tomoshibi.Tests;

public class UnitBoardManagerTests
{
    const int Piece = 90;

    /// <summary>
    /// Names three cells as predecessors, but 41 belongs to group 81 while this cell is in group
    /// 80, on another panel. Only requireTypeBoards differs between the cells built here.
    /// </summary>
    static MstSphereBoard.Param Behind(int id, int requireType) =>
        new() { id = id, groupId = 80, requireBoardId1 = 1, requireBoardId2 = 2, requireBoardId3 = 41, requireTypeBoards = requireType };

    /// <summary>
    /// The defaults meet the price of cell 2 exactly: 10 zec, 3 wood and 1 soul piece, so lowering
    /// one argument makes just that one fall short. Cell 2 asks for item 11, whose param2 leads to
    /// item 12, the number under which the player holds the wood.
    /// </summary>
    static void Set(int zec = 10, int wood = 3, int pieces = 1) => TestRules.Set(new()
    {
        mst_units =
        [
            new() { id = 1, unitSeriesId = 50, sphereBoardGroupId = 8 },
            new() { id = 2, unitSeriesId = 51, sphereBoardGroupId = 8 },
        ],
        mst_unit_texts = [new() { id = 50, weapon1SkillNameA = "火矢" }],
        mst_sphere_board_panels =
        [
            new() { id = 1, groupId = 8, panelIndex = 1, rootId = 80, panelType = SpherePanelType.Normal },
            new() { id = 2, groupId = 8, panelIndex = 2, rootId = 81, panelType = SpherePanelType.Normal },
            new() { id = 3, groupId = 8, panelIndex = 3, rootId = 82, panelType = SpherePanelType.Awake },
        ],
        mst_sphere_boards =
        [
            new() { id = 1, groupId = 80, addAttack = 5, addHp = 100, addSkillLevelA = 1 },
            new()
            {
                id = 2, groupId = 80, requireElec = 10, requireUnitLevel = 5, requireUnitFavoriteLevel = 1, requireSoulpiece = 1,
                requireItemId1 = 10, requireItemAmount1 = 0, requireItemId2 = 11, requireItemAmount2 = 3,
            },
            Behind(10, 0), Behind(11, 1), Behind(12, 2), Behind(13, 3),
            new() { id = 14, groupId = 80, requireBoardId1 = 41, requireTypeBoards = 2 }, // behind a cell of another panel only
            .. Enumerable.Range(41, 23).Select(id => new MstSphereBoard.Param { id = id, groupId = 81 }),
            .. Enumerable.Range(81, 5).Select(id => new MstSphereBoard.Param { id = id, groupId = 82 }),
        ],
        // A shop sells the wood under a number of its own.
        mst_items =
        [
            new() { id = 11, type = ItemType.Shop, param2 = 12 },
            new() { id = 12 },
            new() { id = Piece, subType = ItemSubType.SoulPiece, param = 50 },
        ],
    }, new()
    {
        users = new() { zec = zec },
        items = [new() { id = 1, mst_item_id = 12, amount = wood }, new() { id = 2, mst_item_id = Piece, amount = pieces }],
    });

    /// <summary>
    /// The opened ids sit in the second entry, behind one that names none. Code that reads only the
    /// first panel, or cannot bear one without ids, fails.
    /// </summary>
    static Unit With(params int[] opened) =>
        new() { mst_id = 1, level = 5, favorite_level = 1, sphere_panels = [new(), new() { mst_sphere_board_ids = opened }] };

    /// <summary>
    /// The three results are for no cell open, cell 2 open, and cells 1 and 2 open. Cell 11 is
    /// content with one of them, 12 wants both, and 13 stays shut even then. Cell 14 waits for
    /// nothing, since its only predecessor is on another panel.
    /// </summary>
    [Theory]
    [InlineData(10, true, true, true)]
    [InlineData(11, false, true, true)]
    [InlineData(12, false, false, true)]
    [InlineData(13, false, false, false)]
    [InlineData(14, true, true, true)]
    public void ACellWaitsForThoseBeforeIt(int cell, bool atFirst, bool afterOne, bool afterBoth)
    {
        Set();
        var board = MstSphereBoard.instance.Search(cell)!;

        Assert.Equal((atFirst, afterOne, afterBoth), (
            UnitBoardManager.GetRequireOpen(With(), board),
            UnitBoardManager.GetRequireOpen(With(2), board),
            UnitBoardManager.GetRequireOpen(With(1, 2), board)));
    }

    [Fact]
    public void ThePriceListsItemsFirstAndTheSoulPiecesLast()
    {
        Set(wood: 2);

        // Each entry holds item, amount needed and amount owned. The wood is listed as 12 and not
        // as 11, and item 10 is left out because its amount is 0.
        Assert.Equal([new(12, 3, 2), new(Piece, 1, 1)], UnitBoardManager.GetBoardMaterialList(With(), 2));
        Assert.False(UnitBoardManager.IsEnoughMaterial(With(), 2));
        Assert.Empty(UnitBoardManager.GetBoardMaterialList(With(), 1));
        // A cell that does not exist has no price, so nothing is missing for it.
        Assert.True(UnitBoardManager.IsEnoughMaterial(With(), 999));
    }

    [Fact]
    public void EachBonusHasALine()
    {
        Set();

        Assert.Equal(["ATK +5", "HP +100", "「火矢」Lv +1"], UnitBoardManager.GetParamUpTexts(MstSphereBoard.instance.Search(1)!, 50));
        // Series 51 has no text row and thus no skill name, so the line for the skill is dropped
        // although the board raises it.
        Assert.Equal(["ATK +5", "HP +100"], UnitBoardManager.GetParamUpTexts(MstSphereBoard.instance.Search(1)!, 51));
    }

    [Fact]
    public void TenCellsMakeARankAndTheAwakeningNone()
    {
        Set();
        var unit = With(1, 41, 42, 81);

        // Seven boards in group 80 and 23 in group 81 make 30, which is three ranks of ten. Cell
        // 81 of the awakening counts neither among the 30 nor among the opened, leaving 1, 41 and
        // 42.
        Assert.Equal((30, 3, 3), (UnitBoardManager.GetMaxSphereBoardsAmount(unit),
            UnitBoardManager.GetMaxSphereBoardLevel(unit), UnitBoardManager.GetOpenSphereBoardsAmount(unit)));
        Assert.Equal(0, UnitBoardManager.GetMaxSphereBoardsAmount(new() { mst_id = 99 }));
        Assert.Equal(43, UnitBoardManager.GetSphereBoardFromPanelIndex(UnitBoardManager.GetSphereBoardPanelMstFromUnit(1, 2), 2)!.id);
        // There is no fourth panel, so the first call finds nothing and the second has to pass
        // that on as null.
        Assert.Null(UnitBoardManager.GetSphereBoardFromPanelIndex(UnitBoardManager.GetSphereBoardPanelMstFromUnit(1, 4), 0));
        Assert.False(UnitBoardManager.IsAbleToEnter(unit)); // without its constant the board is closed
    }

    /// <summary>
    /// The first row meets each condition exactly at its limit; the others change one value each,
    /// which shows that every condition can refuse alone.
    /// </summary>
    [Theory]
    [InlineData(1, 5, 1, 10, 1, true)]
    [InlineData(1, 4, 1, 10, 1, false)]
    [InlineData(1, 5, 0, 10, 1, false)]
    [InlineData(1, 5, 1, 9, 1, false)]
    [InlineData(1, 5, 1, 10, 0, false)]
    [InlineData(2, 5, 1, 10, 1, false)] // a series without soul pieces
    public void ACellOpensForThoseWhoMeetEveryCondition(int unit, int level, int bond, int zec, int pieces, bool expected)
    {
        Set(zec, wood: 3, pieces);
        // Gives three of item 11 itself beside the three of item 12, so wood is at hand under both
        // numbers and cannot be what decides.
        Player.ReceivePlayerCommon(new() { update_data = new() { items = [new() { id = 3, mst_item_id = 11, amount = 3 }] } });
        var (shown, cell) = (With(), MstSphereBoard.instance.Search(2)!);
        (shown.mst_id, shown.level, shown.favorite_level) = (unit, level, bond);

        Assert.Equal(expected, UnitBoardManager.GetOpenable(shown, cell));
        // Everything is still paid for as before, but a cell that is already open must not be
        // offered again.
        shown.sphere_panels![1].mst_sphere_board_ids = [2];
        Assert.False(UnitBoardManager.GetOpenable(shown, cell));
    }
}
