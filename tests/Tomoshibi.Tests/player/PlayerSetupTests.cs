/*
 * Checks what a fresh player store contains, when setting it up again leaves it alone, and how the
 * offline setup replaces it. The single test loads the tables first, because the store is built
 * from them.
 */
namespace Tomoshibi.Tests;

public class PlayerSetupTests
{
    [Fact]
    public void ANewStoreHoldsTheReserveOfTheMasterTablesUntilItIsCleared()
    {
        Load(new MstUnit().list, new() { id = 1, unitSeriesId = 1 },
            new() { id = 9000001, jobId1 = 3, weaponType2 = WeaponType.Bow, weaponId2 = 9000007 });
        Load(new MstJob().list, new MstJob.Param { id = 3, weaponType = WeaponType.Bow });
        Load(new MstWeapon().list, new() { id = 5 }, new() { id = 9000007 });
        Load(new MstAvatar().list, new() { id = 9000011 }, new() { id = 9000012 });
        Load(new MstDefaultAvatar().list, new MstDefaultAvatar.Param { id = 9000001, upper = 9000012 });
        Player.DebugClear();

        Player.Debug_OnlineSetup();

        // Row 1 is left out of the online store. The weapon is found through weaponId2, and the
        // cloth is 9000012 because the default avatar names it, although 9000011 comes first. The
        // unit's id, 4294967297, is 2^32 + 1 and needs a long.
        var unit = Assert.Single(Player.units!);
        Assert.Equal((4294967297, 9000001, 50), (unit.id, unit.mst_id, unit.level));
        Assert.Equal(9000007, Player.SearchWeapon(unit.weapon)!.mst_id);
        Assert.Equal(9000012, Player.SearchCloth(Assert.Single(unit.cloths!))!.mst_id);
        Assert.Equal([1, 2, 3, 4, 5, 6, 7], Player.TeamData!.Select(party => party.seq));

        Player.ReceivePlayerCommon(new PlayerCommon
        {
            update_data = new() { users = new User { name = "灯" }, mission_list = [new()], present_list = [new()] },
        });
        // A second online setup must not rebuild a live store, or the name just received would be
        // lost.
        Player.Debug_OnlineSetup();
        Assert.Equal("灯", Player.GetUser()!.name);

        // The offline setup does rebuild it: both unit rows are now held, and the mission and
        // present lists are gone.
        Player.Debug_OfflineSetupForBattleTest();
        Assert.Equal([1, 9000001], Player.units!.Select(held => held.mst_id));
        Assert.Equal((null, null), (Player.MissionList, Player.PresentList));
        Player.DebugClear();
        Assert.False(Player.initialized);
    }

    static void Load<TRow>(List<TRow> table, params TRow[] rows) => table.AddRange(rows);
}
