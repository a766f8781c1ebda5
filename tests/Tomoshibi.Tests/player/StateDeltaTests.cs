/*
 * Checks how a delta from the server is merged into the lists of the player store. The constructor
 * starts from a store with units 10, 20 and 30, each test merges JSON through
 * Player.ReceivePlayerCommon, and the outcome is read from Player. Updates are applied before
 * removals, and lists that a delta does not name stay as they are.
 */
namespace Tomoshibi.Tests;

public class StateDeltaTests
{
    public StateDeltaTests()
    {
        _ = new MstUnit(); // an empty table, so that the new store has no units
        Player.DebugClear();
        Player.Debug_OnlineSetup();
        Merge("""{"update_data":{"units":[{"id":10,"level":1,"exp":5},{"id":20,"level":2},{"id":30,"level":3}]}}""");
    }

    static void Merge(string json) => Player.ReceivePlayerCommon(JsonMapper.FromJson<PlayerCommon>(json));

    static string Units() => string.Join(" ", Player.units!.Select(unit => $"{unit.id}:{unit.level}"));

    /// <summary>
    /// New records follow in order of arrival, not of id, as 40 before 35 shows. Of duplicates the
    /// last one wins, in the place of the first. Id 4294967306 is 2^32 + 10 and would be taken for
    /// 10 if it were cut to 32 bits. A record both updated and removed ends up removed, while null
    /// entries and unknown ids are passed over.
    /// </summary>
    [Theory]
    [InlineData("""{"update_data":{"units":[{"id":20,"level":9},{"id":40,"level":4},{"id":35,"level":5}]}}""", "10:1 20:9 30:3 40:4 35:5")]
    [InlineData("""{"update_data":{"units":[{"id":40,"level":4},{"id":40,"level":5},{"id":10,"level":7},{"id":10,"level":8}]}}""", "10:8 20:2 30:3 40:5")]
    [InlineData("""{"update_data":{"units":[{"id":4294967306,"level":4}]},"remove_data":{"units":[{"id":20},{"id":99}]}}""", "10:1 30:3 4294967306:4")]
    [InlineData("""{"update_data":{"units":[{"id":40,"level":4}]},"remove_data":{"units":[{"id":40}]}}""", "10:1 20:2 30:3")]
    [InlineData("""{"update_data":{"units":[null,{"id":40,"level":4}],"friend_list":[null,{"user":null}]},"remove_data":{"units":[null,{"id":10}]}}""", "20:2 30:3 40:4")]
    [InlineData("""{"update_data":{"units":[]},"results":[{"id":1}]}""", "10:1 20:2 30:3")]
    [InlineData("""{}""", "10:1 20:2 30:3")]
    public void UpdatesKeepTheirPlaceNewRecordsFollowAndRemovalsComeLast(string delta, string expected)
    {
        Merge(delta);

        Assert.Equal(expected, Units());
    }

    [Fact]
    public void AnUpdateReplacesTheWholeRecordAndLeavesTheOldListAlone()
    {
        // Holds on to the list from before the merge. The delta has no exp, so the new record
        // reads 0 where a field-by-field merge would keep 5, and the old list must still show 5.
        var before = Player.units!;

        Merge("""{"update_data":{"units":[{"id":10,"level":2}]}}""");

        Assert.Equal(0, Player.SearchUnit(10)!.exp);
        Assert.Equal(5, before[0].exp);
    }

    [Fact]
    public void EachListHasItsOwnKey()
    {
        Merge("""
            {"update_data":{
              "user_notices":[{"id":0,"type":4,"amount":3},{"id":1,"type":0,"amount":1}],
              "items":[{"id":77,"mst_item_id":102,"amount":5}],
              "friend_list":[{"user":{"id":1,"level":1}},{"user":{"id":2,"level":1}}],
              "mission_list":[{"mst_mission_id":5,"score":1},{"mst_mission_id":6,"score":1}],
              "present_list":[{"id":3,"amount":1}],
              "support_unit":[{"seq":1,"npcSkillLvA":1}],
              "team_data":[{"seq":6,"support_index":9}],
              "support_chars":[{"id":4,"level":1}]}}
            """);
        // Repeats some keys with new values. Item 102 comes back under id 78 instead of 77 and
        // must replace the old entry, since items are matched by mst_item_id; friends are matched
        // by the id of the user inside.
        Merge("""
            {"update_data":{
              "user_notices":[{"id":1,"type":4,"amount":9}],
              "items":[{"id":78,"mst_item_id":102,"amount":6}],
              "friend_list":[{"user":{"id":2,"level":8}}],
              "mission_list":[{"mst_mission_id":5,"score":8}],
              "support_unit":[{"seq":1,"npcSkillLvA":8}]},
             "remove_data":{"user_notices":[{"id":0,"type":0},{"id":0,"type":4}],"friend_list":[{"user":{"id":1}}],"mission_list":[{"mst_mission_id":6}],"present_list":[{"id":3}]}}
            """);

        // Notices are matched by id and type together, so the two with id 1 stand side by side.
        // The two with id 0 were not sent by either delta; they belong to the new store.
        Assert.Equal([(0, NoticeType.ArenaReward), (0, NoticeType.MissionClear), (1, NoticeType.Present), (1, NoticeType.FriendApply)],
            Player.Notices!.Select(notice => (notice.id, notice.type)));
        Assert.Equal((78, 6), (Player.GetItemData(102)!.id, Player.GetItemData(102)!.amount));
        Assert.Equal(8, Assert.Single(Player.FriendList!).user!.level);
        Assert.Equal(8, Assert.Single(Player.MissionList!).score);
        Assert.Empty(Player.PresentList!);
        Assert.Equal(8, Assert.Single(Player.SupportUnit!).npcSkillLvA);
        // The party with seq 6 replaces the one the store already had, at index 5.
        Assert.Equal(9, Player.TeamData![5].support_index);
        Assert.Equal(4, Player.SearchSupportChar(4)!.id);
    }
}
