/*
 * Checks how the unit list and the list of lent support units are filtered, ordered and
 * remembered. The constructor loads four unit rows and a player with five units, which the sorting
 * test reads through UnitFilterList. That test calls Filtering before Sorting, so Sorting hands
 * back what the filter let through. The settings test saves from one list object and loads into
 * another, while the support test fills Items by hand and needs no filter.
 */
namespace Tomoshibi.Tests;

public class MenuListTests
{
    public MenuListTests()
    {
        // Row 1 has HP and the other rows leave it at zero, which puts unit 11 first in the HP
        // case. Row 4 has no battle type, so unit 15 does not pass even DefaultALL and is missing
        // from the expected lists.
        new MstUnit().list.AddRange([
            new() { id = 1, rarity = 3, battleType = UnitElementType.Tricky, hpLv1 = 99, hpLv50 = 99 },
            new() { id = 2, rarity = 5, battleType = UnitElementType.Ten },
            new() { id = 3, rarity = 5, battleType = UnitElementType.Powerful },
            new() { id = 4, rarity = 4 },
        ]);
        Player.DebugClear();
        Player.Debug_OnlineSetup();
        Player.ReceivePlayerCommon(new PlayerCommon
        {
            update_data = new()
            {
                units =
                [
                    new() { id = 11, mst_id = 1, level = 9, created_at = "2026-01-03 00:00:00" },
                    new() { id = 12, mst_id = 2, level = 1, created_at = "2026-01-01 00:00:00" },
                    new() { id = 13, mst_id = 3, level = 1, created_at = "2026-01-02 00:00:00" },
                    new() { id = 14, mst_id = 3, level = 9, created_at = "2026-01-02 00:00:00" },
                    new() { id = 15, mst_id = 4, level = 5 },
                ],
            },
        });
    }

    /// <summary>
    /// Units 12, 13 and 14 share rarity 5, so they stand as 14 13 12 under DESC and ASC alike, and
    /// just unit 11 with rarity 3 changes ends. Type.Max leaves the units in the order in which
    /// they were received.
    /// </summary>
    [Theory]
    [InlineData(UnitSort.Type.Rarity, GameSort.OrderType.DESC, UnitFilterType.DefaultALL, "14 13 12 11")]
    [InlineData(UnitSort.Type.Rarity, GameSort.OrderType.ASC, UnitFilterType.DefaultALL, "11 14 13 12")]
    [InlineData(UnitSort.Type.Level, GameSort.OrderType.DESC, UnitFilterType.DefaultALL, "14 11 13 12")]
    [InlineData(UnitSort.Type.New, GameSort.OrderType.ASC, UnitFilterType.DefaultALL, "12 13 14 11")]
    [InlineData(UnitSort.Type.HP, GameSort.OrderType.DESC, UnitFilterType.DefaultALL, "11 13 14 12")]
    [InlineData(UnitSort.Type.Max, GameSort.OrderType.DESC, UnitFilterType.DefaultALL, "11 12 13 14")]
    [InlineData(UnitSort.Type.Level, GameSort.OrderType.ASC, UnitFilterType.Powerful | UnitFilterType.Tricky, "13 14 11")]
    [InlineData(UnitSort.Type.Level, GameSort.OrderType.ASC, UnitFilterType.None, "")]
    public void OnlyTheFirstKeyTurnsWithTheDirection(UnitSort.Type index, GameSort.OrderType order, UnitFilterType filter, string expected)
    {
        var list = new UnitFilterList { Index = index, Order = order, Filter = filter };

        list.Filtering();

        Assert.Equal(expected, string.Join(" ", list.Sorting().Select(unit => unit.id)));
    }

    [Fact]
    public void APageKeepsItsElements()
    {
        using var folders = new TestFolders();
        // The second and sixth flags stand for Tricky and Ten. SetFilter must store Index along
        // with them under the page name, because the list that loads them below is a new object.
        new UnitFilterList { Index = UnitSort.Type.HP }.SetFilter(false, true, false, false, false, true, "UnitList");
        TestFolders.Restart();

        var list = new UnitFilterList();
        list.LoadUserSetting("UnitList");

        Assert.Equal((UnitFilterType.Tricky | UnitFilterType.Ten, "HP順", ""),
            (list.Filter, UnitSort.ToTypeText(list.Index), UnitSort.ToTypeText(UnitSort.Type.Max)));
    }

    [Fact]
    public void FriendsLeadTheLentUnitsInBothDirections()
    {
        SupportCandidate Lent(long id, int isFriend, string login) =>
            new()
            {
                support_user = new() { is_friend = isFriend, logged_in_at = login },
                support_unit = new() { unit = new() { id = id } },
            };
        var list = new SupportFilterList
        {
            Items = [Lent(1, 0, "2026/01/09 00:00:00"), Lent(2, 1, "2026/01/01 00:00:00"), Lent(3, 1, "2026/01/02 00:00:00")],
        };

        // Candidate 1 has the latest login but is no friend, so it stays last both times while the
        // login time orders 2 and 3. This first call relies on ascending being the default Order.
        Assert.Equal([2, 3, 1], list.Sorting().Select(candidate => candidate.support_unit!.unit!.id));
        list.Order = GameSort.OrderType.DESC;
        Assert.Equal([3, 2, 1], list.Sorting().Select(candidate => candidate.support_unit!.unit!.id));
    }
}
