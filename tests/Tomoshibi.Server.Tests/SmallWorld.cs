/*
 * Builds in memory a tiny but connected set of master tables, so that server tests have rows to
 * work on. Tables first gives every table an empty array and then overwrites those that need
 * content. All of these but the items come from Rows, whose ids run from 1, and rows refer to each
 * other by these ids.
 */
namespace Tomoshibi.Server.Tests;

/// <summary>Just enough of the game's rules for every method of the server to have something to do.</summary>
static class SmallWorld
{
    public static JsonRpc.MasterDownloadRes Tables()
    {
        var tables = new JsonRpc.MasterDownloadRes();
        // Tables that get no rows below are left empty instead of null. The loop has to come
        // first, or it would wipe the rows set further down.
        foreach (var table in MasterTables.All) table.SetRows(tables, Array.CreateInstance(table.RowType, 0));

        tables.mst_constants = Rows(50, id => new MstConstant.Param { id = id, value = id switch { 1 => "100", 2 => "200", _ => "5" } });
        // Level 1 stands at 0 exp, level 2 at 100 and level 50 at 4900, while maxActivePoint
        // climbs from 21 to 70.
        tables.mst_user_level_exps = Rows(50, id => new MstUserLevelExp.Param { id = id, level = id, exp = (id - 1) * 100, maxActivePoint = 20 + id });
        tables.mst_unit_level_exps = Rows(50, id => new MstUnitLevelExp.Param { id = id, type = 1, level = id, exp = (id - 1) * 50 });
        // Ids go in hundreds, 100 to 1200, but series are 1 to 12. Rarities run 2, 3, 4, 5, 1 and
        // over again, so all five occur.
        tables.mst_units = Rows(12, id => new MstUnit.Param
        {
            id = id * 100, unitSeriesId = id, name = $"団員{id}", rarity = id % 5 + 1, grade = 1, jobId1 = 1, expTypeId = 1, levelCap = 50,
        });
        tables.mst_equipments = Rows(5, id => new MstEquipment.Param { id = id, name = $"思い出{id}", rarity = id, sellingPriceId = 1 });
        // Id and rarity are the same number here and in the equipments above, so each of their
        // five rarities finds its row.
        tables.mst_equipment_levels = Rows(5, id => new MstEquipmentLevel.Param { id = id, rarity = id, maxLevel = 40, baseExp = 10 });
        tables.mst_items =
        [
            new() { id = 1, type = ItemType.Other, subType = ItemSubType.Vel, name = "石", maxPossession = 999 },
            new() { id = 3, type = ItemType.Recovery, subType = ItemSubType.Action, name = "スープ", param = 10, maxPossession = 999 },
            new() { id = 7, type = ItemType.Other, subType = ItemSubType.Quartz, name = "水晶", param = 100, maxPossession = 999 },
        ];
        tables.mst_sells = Rows(1, id => new MstSell.Param { id = id, gold = 10 });
        tables.mst_supportchars = Rows(1, id => new MstSupportchar.Param { id = id, charName = "案内人" });
        tables.mst_user_icons = Rows(9, id => new MstUserIcon.Param { id = id });
        tables.mst_login_bonuses = Rows(15, id => new MstLoginBonus.Param { id = id, typeId = RewardType.Gold, amount = 100 });
        tables.mst_unlocks = Rows(1, id => new MstUnlock.Param { id = id });
        tables.mst_worlds = Rows(1, id => new MstWorld.Param { id = id, name = "はじまりの夜", worldType = WorldType.Normal });
        tables.mst_sections = Rows(1, id => new MstSection.Param { id = id, worldId = 1 });
        // All three stages belong to section 1, and that to world 1; a changed id would break the
        // chain.
        tables.mst_stages = Rows(3, id => new MstStage.Param { id = id, mstSectionId = 1, cost = 3 });
        tables.mst_itemshop_lists = Rows(1, id => new MstItemshopList.Param { id = id, valid = 1, paymentType = 3, paymentAmount = 100 });
        // The 7 is the id of the quartz among the items above.
        tables.mst_itemshop_items = Rows(1, id => new MstItemshopItem.Param { id = id, mstItemshopListId = 1, type = 1, mstId = 7, amount = 1 });
        tables.mst_missions = Rows(1, id => new MstMission.Param { id = id, missionType = MissionType.LoginTotal, threshold = 1 });
        tables.mst_expeditions = Rows(1, id => new MstExpedition.Param { id = id, rewardZec = 10 });
        return tables;
    }

    static T[] Rows<T>(int count, Func<int, T> make) => [.. Enumerable.Range(1, count).Select(make)];
}
