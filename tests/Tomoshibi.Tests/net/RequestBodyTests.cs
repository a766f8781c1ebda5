/*
 * Checks the JSON text that JsonRpc builds for the server, and how Unit records are ordered. Calls
 * lists a path, an expected body and a call for ACallSendsItsValuesUnderTheServersNames, which
 * compares whole strings, so names, order and the treatment of null all count. Nothing is sent:
 * the tests only read url and json of the packet that a call returns.
 */
namespace Tomoshibi.Tests;

public class RequestBodyTests
{
    const JsonRpcPacket.RetryType Retry = JsonRpcPacket.RetryType.Default;

    /// <summary>
    /// The sign ~ stands for the last_activity entry that ends every body. A null list of friends
    /// or temporary rewards leaves its entry out and an empty list is written as [], while a null
    /// tutorial or hash is written as null. IDs may exceed 32 bits, as 1L &lt;&lt; 33 shows with
    /// 8589934592. The quest code is text in quest/finish but a number in quest/savestate_activate.
    /// </summary>
    public static TheoryData<string, string, Func<JsonRpc, JsonRpcPacket>> Calls => new()
    {
        { "user", """{"_":0,~}""", c => c.User(null, null, Retry) },
        { "friend/gift_friend_ponint", "{~}", c => c.FriendGift_friend_ponint(null, null, null, Retry) },
        { "friend/gift_friend_ponint", """{"friend_id_list":[],~}""", c => c.FriendGift_friend_ponint([], null, null, Retry) },
        { "friend/offer", """{"offer_user_id":8589934592,~}""", c => c.FriendOffer(1L << 33, null, null, Retry) },
        { "change_text/user_name", """{"name":null,"tutorial":null,~}""", c => c.Change_textUser_name(null, null, null, null, Retry) },
        {
            "gacha/redraw_confirm",
            """{"gacha_id":7,"count":10,"tutorial":{"is_finish":0,"progress":12},"temporary_rewards":[{"id":4294967296,"mst_id":1001,"reward_type":2,"amount":1,"is_new":1},null],"hash":"abc",~}""",
            c => c.GachaRedraw_confirm(7, 10, new TutorialState { progress = 12 },
                [new RewardData { id = 1L << 32, mst_id = 1001, reward_type = RewardType.Unit, amount = 1, is_new = 1 }, null],
                "abc", null, null, Retry)
        },
        { "gacha/redraw_confirm", """{"gacha_id":7,"count":10,"tutorial":null,"hash":null,~}""", c => c.GachaRedraw_confirm(7, 10, null, null, null, null, null, Retry) },
        {
            "quest/start", """{"difficulty":1,"stage_id":5,"unit_ids":[1,2,3,0,0,0],"support_data":null,"party_number":2,~}""",
            c => c.QuestStart(1, 5, [1, 2, 3, 0, 0, 0], null, 2, null, null, Retry)
        },
        {
            "quest/finish",
            """{"option":[],"cleared":1,"quest_code":"77","enemy_ids":[3],"units":[{"id":1}],"battle_report":{"total_times":12.5,"players":[{"id":1,"hp":2,"max_hp":3}],"friend":null,"enemies":[]},"tutorial":null,~}""",
            c => c.QuestFinish([], 1, "77", [3], [new QuestUnit { id = 1 }],
                new BattleReport { total_times = 12.5f, players = [new BattleReportUnit { id = 1, hp = 2, max_hp = 3 }] },
                null, null, null, Retry)
        },
        { "quest/savestate_activate", """{"quest_code":77,"save_hash":"h",~}""", c => c.QuestSavestate_activate(77, "h", null, null, Retry) },
        {
            "team/entry_all",
            """{"slot_quest1":{"seq":1,"slot1":{"unit_id":9,"memoria_id1":0,"memoria_id2":0},"slot2":null,"slot3":null,"slot4":null,"slot5":null,"slot6":null,"support_index":5,"support_char_id":0},"slot_quest2":null,"slot_quest3":null,"slot_quest4":null,"slot_quest5":null,"slot_arena":null,"tutorial":null,~}""",
            c => c.TeamEntry_all(new UserParty { seq = 1, slot1 = new TeamUnitSlot { unit_id = 9 }, support_index = 5 },
                null, null, null, null, null, null, null, null, Retry)
        },
    };

    [Theory]
    [MemberData(nameof(Calls))]
    public void ACallSendsItsValuesUnderTheServersNames(string path, string body, Func<JsonRpc, JsonRpcPacket> call)
    {
        // The path is appended directly to DomainName, so the address given here has to end with a
        // slash.
        var packet = call(new JsonRpc { DomainName = "https://localhost/index.php/" });

        Assert.Equal("https://localhost/index.php/" + path, packet.url);
        Assert.Equal(body.Replace("~", "\"last_activity\":\"placeholder\""), packet.json);
    }

    [Fact]
    public void ARecordStartsWithItsIdAndWritesMissingListsAsEmpty()
    {
        // The unit sets nothing but its ID. Lists that were never set must still go out as [],
        // whereas an unset text such as created_at goes out as null.
        var packet = new JsonRpc().UnitSet_support([new TeamSupportUnitSlot { unit = new Unit { id = 3 } }], null, null, Retry);

        // The ID has to come before mst_id and the other fields of the unit, so the start of the
        // record is compared as one piece.
        Assert.Contains("""{"seq":0,"unit":{"id":3,"mst_id":0,""", packet.json);
        Assert.Contains(""","created_at":null,"weapon":0,"cloths":[],"sub_weapons":[],"sub_cloths":[],"is_favorite":false""", packet.json);
    }

    [Fact]
    public void RecordsAreOrderedByTheWholeOfTheirIds()
    {
        // The difference 1 - 4294967296 becomes 1 when cut to 32 bits, which would turn the order
        // round. The IDs must therefore be compared as whole numbers.
        Assert.Equal(-1, Math.Sign(new Unit { id = 1 }.CompareTo(new Unit { id = 1L << 32 })));
        // The array is sorted by ID, as a binary search requires. 1L << 40 has only zeros in its
        // lower 32 bits, so a shortened ID would be searched for as 0 and missed.
        Assert.Equal(1, Array.BinarySearch([new Unit { id = 4 }, new Unit { id = 1L << 40 }], Unit.SearchThunk(1L << 40)));
    }
}
