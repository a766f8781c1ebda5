/*
 * Sends spoilt JSON bodies to a running server and judges the player that it saves, not only the
 * answer. For each honest call, a rich player is made and written to the database, and the honest
 * body is sent once to learn how much it may bring. Spoilt then derives the hostile bodies, and
 * the same starting player is saved again before each one. A refused call must leave the saved
 * player exactly as it was, and an accepted one must keep to the rules of Faults and below the
 * limits of WealthOf.
 */
using System.Text.Json.Nodes;
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

/// <summary>
/// A signed-in player sends every method whatever it should not get, in the place of every value. Nothing may come of
/// it that an honest call would not have brought, and the player must stay sound.
/// </summary>
public sealed class HostileCallTests : IClassFixture<RunningServer>, IDisposable
{
    /// <summary>
    /// The same number stands in the quest and arena bodies of Calls, so the two have to change
    /// together.
    /// </summary>
    const int Code = 77;

    /// <summary>
    /// Each entry is JSON text that With parses: numbers at and beyond the limits of int and long,
    /// values of the wrong kind, empty ones, and ones that are far too long. HALF is a marker that
    /// With exchanges after the body is written out.
    /// </summary>
    static readonly string[] s_hostile =
    [
        "-1", "0", "2147483647", "-2147483648", "9223372036854775807", "1e300", "true", "null", "\"\"", "\"77\"",
        "\"HALF\"", "[]", "{}", "[null]",
        $"\"{new string('長', 3000)}\"", $"[{string.Join(',', Enumerable.Repeat(1, 1001))}]",
    ];

    readonly RunningServer _server;
    /// <summary>
    /// Opens the database of the running server, so that a test can set and read a player without
    /// going through a call.
    /// </summary>
    readonly Store _store;

    public HostileCallTests(RunningServer server)
    {
        _server = server;
        _store = new Store(server.Database);
        // The server has its own process. The tables are needed here as well, because MakePlayer
        // and FirstCellOf look things up in them.
        MasterDecoder.SetupMaster(ShippedTables.Read());
    }

    public void Dispose() => _store.Dispose();

    /// <summary>Honest calls of the player that <see cref="MakePlayer"/> makes.</summary>
    public static TheoryData<string, string> Calls => new()
    {
        { "arena/start", """{"arena_id":SEASON}""" },
        { "arena/finish", """{"option":[],"cleared":1,"quest_code":"77","enemy_ids":[1],"units":[{"id":1}],"battle_report":null}""" },
        { "change_text/user_name", """{"name":"ヨル","tutorial":{"is_finish":1,"progress":3}}""" },
        { "change_text/user_comment", """{"comment":"こんばんは"}""" },
        { "chat/get", """{"channel":0,"request_time":""}""" },
        { "chat/write", """{"channel":0,"type":1,"text":"はい","request_time":""}""" },
        { "exchangeshop/check_purchase", """{"list_id":401}""" },
        { "exchangeshop/purchase_itemshop", """{"list_id":311,"amount":5}""" },
        { "exchangeshop/purchase_itemshop", """{"list_id":104,"amount":1}""" },
        { "exchangeshop/sell_item", """{"sale_item_orders":[{"id":0,"mst_id":1001,"reward_type":1,"amount":50,"is_new":0}]}""" },
        { "exchangeshop/sell_item", """{"sale_item_orders":[{"id":8,"mst_id":1,"reward_type":7,"amount":1,"is_new":0}]}""" },
        { "expedition/start", """{"mst_expedition_id":1,"team_data":{"seq":7,"slot1":{"unit_id":1,"memoria_id1":6,"memoria_id2":0},"support_index":5,"support_char_id":0}}""" },
        { "friend/search", """{"search_type":0,"inputarea":"あ"}""" },
        { "friend/offer", """{"offer_user_id":1000003}""" },
        { "friend/cancel", """{"cancel_user_id":1000002}""" },
        { "friend/accept", """{"accept_user_id":1000004}""" },
        { "friend/reject", """{"reject_user_id":1000004}""" },
        { "friend/discord", """{"discord_user_id":1000001}""" },
        { "friend/gift_friend_ponint", """{"friend_id_list":[1000001]}""" },
        { "fusion_memoria/check", """{"type":0,"base_id":7,"fusion_ids":[6]}""" },
        { "fusion_memoria/start", """{"type":0,"base_id":7,"fusion_ids":[6]}""" },
        { "fusion_unit/check", """{"type":3,"base_id":1}""" },
        { "fusion_unit/start", """{"type":3,"base_id":1}""" },
        { "gacha/detail", """{"gacha_id":1}""" },
        { "gacha/draw", """{"gacha_id":4,"count":1,"tutorial":null}""" },
        { "gacha/redraw", """{"gacha_id":9,"count":10}""" },
        { "gacha/redraw_confirm", """{"gacha_id":9,"count":10,"tutorial":null,"temporary_rewards":[{"id":0,"mst_id":11,"reward_type":2,"amount":1,"is_new":1}],"hash":"hash"}""" },
        { "memoria/lock", """{"id":6,"is_protect":true}""" },
        { "message/get", """{"target_user_id":1000001,"request_time":""}""" },
        { "message/write", """{"target_user_id":1000001,"type":1,"text":"はい","request_time":""}""" },
        { "mission/receive", """{"target_mst_ids":[201],"tutorial":null}""" },
        { "periodic_connect", """{"type":0}""" },
        { "present/receive", """{"present_id_list":[PRESENT]}""" },
        { "quest", """{"world_type":1,"world_id":1}""" },
        { "quest/continue", """{"quest_code":77,"save_hash":"hash"}""" },
        { "quest/count", """{"world_types":[1]}""" },
        { "quest/finish", """{"option":[],"cleared":1,"quest_code":"77","enemy_ids":[1],"units":[{"id":1}],"battle_report":null,"tutorial":null}""" },
        { "quest/history", """{"world_types":[1,3,4]}""" },
        { "quest/listByType", """{"world_types":[4,5,6,7,8]}""" },
        { "quest/open", """{"world_id":51}""" },
        { "quest/savestate_activate", """{"quest_code":77,"save_hash":"hash"}""" },
        { "quest/start", """{"difficulty":0,"stage_id":1010100,"unit_ids":[1,2,3,0,0,0],"support_data":{"id":1000001,"seq":1,"npc_id":0},"party_number":1}""" },
        { "quest/world_list", """{"world_type":1}""" },
        { "receipt/verify_android", """{"mst_product_id":1,"signed_data":"{}","signature":"RECEIPT"}""" },
        { "team/entry_all", """{"slot_quest1":{"seq":1,"slot1":{"unit_id":1,"memoria_id1":6,"memoria_id2":7},"slot2":{"unit_id":2,"memoria_id1":0,"memoria_id2":0},"slot3":null,"slot4":null,"slot5":null,"slot6":null,"support_index":5,"support_char_id":0},"slot_quest2":null,"slot_quest3":null,"slot_quest4":null,"slot_quest5":null,"slot_arena":null,"tutorial":null}""" },
        { "tutorial/progress", """{"tutorial":{"is_finish":0,"progress":4}}""" },
        { "unit/fusion", """{"user_unit_id":1,"mst_item_id_list":[1001,1001,1001,1001,1001,1001,1001,1001,1001,1001]}""" },
        { "unit/lock", """{"id":1,"is_protect":true}""" },
        { "unit/open_sphereboard", """{"unit_id":1,"sphereboard_id":CELL,"sphereboard_index":1}""" },
        { "unit/search_support", """{"battle_type":1,"stage_mst_id":10100}""" },
        { "unit/set_favorite", """{"unit_id":2,"is_favorite":true}""" },
        { "unit/set_support", """{"support_slots":[{"seq":1,"unit":{"id":1,"level":99},"memoria1":{"id":6},"memoria2":null,"npcSkillLvA":9,"npcSkillLvB":9}]}""" },
        { "unit/summon_soulpiece", """{"soulpiece_id":4010}""" },
        { "unit/support_list", """{"user_id":1000001}""" },
        { "user/change_icon", """{"icon_id":2}""" },
        { "user/recovery", """{"type":1,"use":1,"mst_id":11,"amount":1}""" },
        { "user/recovery", """{"type":2,"use":2,"mst_id":1,"amount":50}""" },
        { "user/set_transfer_pass", """{"code":"TRANSFER","pass":"lantern1"}""" },
        { "user/target_user_info", """{"target_user_id":1000001}""" },
    };

    /// <summary>
    /// One case for each entry of Calls, and each opens a session and a player of its own, so the
    /// cases don't disturb each other.
    /// </summary>
    [Theory]
    [MemberData(nameof(Calls))]
    public async Task NothingIsGainedByAHostileValue(string method, string body)
    {
        using var session = await RawSession.Open(_server.Process);
        var account = _store.FindAccount(session.Account.Aid)!.Id;
        var player = MakePlayer(account);
        // Send puts only the player back, so the transfer code and the purchase below are stored
        // once for the whole case. Both carry the account's number, since all cases share one
        // database.
        _store.SetTransfer(account, $"LANTERN{account}", null);
        // Kept as text, so that a later comparison covers every field that is saved.
        var before = ServerJson.Write(player);
        _store.AddPurchase(new Purchase($"receipt{account}", "tomoshibi.stone1", "{}", null));
        // Filled in only now, because the present, the cell and the account are known once the
        // player is made. Markers without quotes turn into numbers, those within quotes into text.
        body = body.Replace("PRESENT", $"{player.present_list[0].id}").Replace("SEASON", $"{ArenaSeason.At(DateTime.Now)}")
            .Replace("TRANSFER", $"LANTERN{account}").Replace("RECEIPT", $"receipt{account}")
            .Replace("CELL", $"{FirstCellOf(player.units[0])}");

        // Saves the untouched starting player before the call, so that effects never add up from
        // one body to the next, and reads the result back from the database.
        async Task<(int Result, PlayerState After)> Send(string values)
        {
            _store.SavePlayer(account, player);
            var result = await session.Call(method, values);
            return (result, ServerJson.Read<PlayerState>(_store.LoadPlayer(account)));
        }

        var honest = await Send(body);
        // An honest call that fails would make the rest worthless: every spoilt body might be
        // refused for the same reason.
        Assert.True(honest.Result == 0, $"{method} {body}: {honest.Result}");
        Assert.Empty(Faults(honest.After));
        // Takes the larger of before and after for each kind of wealth. Buying five of entry 311
        // costs 7,500 gold, so the limit holds the old gold together with the new number of items.
        // A refused call, which spends nothing, stays within it too.
        var most = WealthOf(player).Zip(WealthOf(honest.After), Math.Max).ToArray();
        foreach (var values in Spoilt(body))
        {
            var (result, after) = await Send(values);
            // Cut to 300 characters, because some of the values alone are thousands long.
            var told = $"{method} {values[..Math.Min(values.Length, 300)]}: {result}";
            // Only a refusal must change nothing. A spoilt body may well be accepted, such as one
            // with a smaller amount, and then the two checks below decide.
            if (result != 0) Assert.True(before == ServerJson.Write(after), told);
            Assert.True(Faults(after) is [], $"{told} {string.Join(", ", Faults(after))}");
            // Compared kind by kind, not as a sum: more of one thing is not excused by less of
            // another.
            Assert.True(WealthOf(after).Zip(most).All(pair => pair.First <= pair.Second),
                $"{told} {string.Join(' ', WealthOf(after))} instead of {string.Join(' ', most)}");
        }
    }

    [Fact]
    public async Task NobodyPaysForWhatTheyCantCarry()
    {
        using var session = await RawSession.Open(_server.Process);
        var account = _store.FindAccount(session.Account.Aid)!.Id;
        var player = MakePlayer(account);
        // With each item at its limit there is no room even for one more, so the purchase must be
        // refused before any gold is taken.
        foreach (var item in player.items) item.amount = MstItem.instance.Search(item.mst_item_id)!.maxPossession;
        var before = ServerJson.Write(player);
        _store.SavePlayer(account, player);

        Assert.NotEqual(0, await session.Call("exchangeshop/purchase_itemshop", """{"list_id":311,"amount":1}"""));
        Assert.Equal(before, ServerJson.Write(ServerJson.Read<PlayerState>(_store.LoadPlayer(account))));
    }

    /// <summary>Someone with a bit of everything, in the middle of a quest and of an arena match.</summary>
    PlayerState MakePlayer(long account)
    {
        // Starts from what the server saved for the new account. The bodies in Calls name units 1
        // to 3 and cards 6 to 8 directly, so they depend on the numbering that a new account gets.
        var player = ServerJson.Read<PlayerState>(_store.LoadPlayer(account));
        var now = DateTime.Now;
        foreach (var item in MstItem.instance.list.Where(item => item.id > 10)) Goods.Give(player, RewardType.Item, item.id, 50, now);
        foreach (var unit in player.units) unit.level = 10;
        (player.user.vel, player.user.valuablevel) = (5000, 1000);
        player.team_data[0].slot1!.memoria_id1 = player.memorias[^1].id;
        // Each call about friends needs its own relation: 1000001 is a friend, 1000002 has been
        // sent an offer, and 1000004 has sent one. The player has no tie to 1000003, who can
        // therefore be offered friendship.
        player.friend_list.Add(Neighbours.Find(player, 1_000_001, now));
        player.friend_offers.Add(1_000_002);
        player.friend_applicants.Add(1_000_004);
        // A stage where nothing is left to chance.
        (player.quest, player.user.save_hash) = (new QuestRun { code = Code, stage = 9130010, units = [1, 2] }, "hash");
        player.runs_today[51] = 3; // so that only a key opens it
        // The deed has to be there before Missions.Update counts it, or the honest mission/receive
        // would find nothing to take.
        Deeds.Add(player, MissionType.LoginTime);
        Missions.Update(player, now);
        player.arena_code = Code;
        player.user.battle_point = 2;
        (player.proposed_units, player.proposal_hash) = ([MstUnit.instance.list[0].id], "hash");
        return player;
    }

    /// <summary>
    /// Looks in panel 1, the same index that the body of unit/open_sphereboard sends along with the
    /// cell.
    /// </summary>
    static int FirstCellOf(Unit unit) =>
        UnitBoardManager.GetSphereBoardsFromPanel(UnitBoardManager.GetSphereBoardPanelMstFromUnit(unit.mst_id, 1)!)[0].id;

    /// <summary>The body with each of its values in turn replaced by each hostile one, left out, or sent three times over.</summary>
    static IEnumerable<string> Spoilt(string body)
    {
        // The root is left out, as it has no parent in which it could be replaced. Each other path
        // gives 18 bodies: 16 hostile values, one tripled and one left out. A body with a single
        // value, such as that of arena/start, is thus sent 18 times.
        foreach (var path in PathsOf(JsonNode.Parse(body)!).Where(path => path != "$"))
        {
            foreach (var value in s_hostile) yield return With(body, path, _ => JsonNode.Parse(value));
            // Only a list can be tripled. Any other value comes back as it was, so that body is
            // simply the honest one again.
            yield return With(body, path, old => old is JsonArray list ? Thrice(list) : old);
            yield return With(body, path, null);
        }
    }

    /// <summary>
    /// Names each container before its contents: {"units":[{"id":1}]} gives $, $.units, $.units[0]
    /// and $.units[0].id. Of a list only the first element is followed, and fields that are null
    /// are passed over, so they stay null in each body. The first element itself must not be null.
    /// </summary>
    static IEnumerable<string> PathsOf(JsonNode node) => node switch
    {
        JsonObject values => values.Where(pair => pair.Value is not null).SelectMany(pair => PathsOf(pair.Value!)).Prepend(node.GetPath()),
        JsonArray list => list.Take(1).SelectMany(element => PathsOf(element!)).Prepend(node.GetPath()),
        _ => [node.GetPath()],
    };

    /// <summary>
    /// Parses the body anew each time, so one change never shows in the next body. Without a change
    /// the value is left out: a field is removed by its name, an element by its index.
    /// </summary>
    static string With(string body, string path, Func<JsonNode?, JsonNode?>? change)
    {
        var root = JsonNode.Parse(body)!;
        var node = Find(root, path)!;
        switch (node.Parent)
        {
            case JsonObject values when change is null: values.Remove(node.GetPropertyName()); break;
            case JsonArray list when change is null: list.RemoveAt(node.GetElementIndex()); break;
            // The change gets a copy, because a node that still has a parent can't be put in
            // again. This is how a list or value may be handed back as it is.
            default: node.ReplaceWith(change!(node.DeepClone())); break;
        }
        return root.ToJsonString().Replace("HALF", @"\ud800"); // half a character, which the node itself refuses
    }

    /// <summary>
    /// Turns [6] into [6,6,6], which offers the same card three times in one request. Each element
    /// is cloned for each round, since a node can belong to one parent only.
    /// </summary>
    static JsonArray Thrice(JsonArray list) =>
        new([.. Enumerable.Repeat(list, 3).SelectMany(copy => copy.Select(element => element?.DeepClone()))]);

    /// <summary>
    /// Searches depth first for the node whose own path is the wanted one. Null fields have no node
    /// and can't be found, which agrees with PathsOf never naming them.
    /// </summary>
    static JsonNode? Find(JsonNode node, string path) =>
        node.GetPath() == path ? node : node switch
        {
            JsonObject values =>
                values.Select(pair => pair.Value is null ? null : Find(pair.Value, path)).FirstOrDefault(found => found is not null),
            JsonArray list =>
                list.Select(element => element is null ? null : Find(element, path)).FirstOrDefault(found => found is not null),
            _ => null,
        };

    /// <summary>Everything that a player could want more of.</summary>
    static long[] WealthOf(PlayerState player) =>
    [
        player.user.vel, player.user.valuablevel, player.user.zec, player.user.friend_point, player.user.exp,
        player.user.action_point, player.user.battle_point, player.user.additional_equipment, player.arena_point,
        player.items.Sum(item => (long)item.amount) + player.units.Count * 10, // a unit drawn twice leaves ten pieces
        player.units.Sum(unit => (long)unit.exp),
        player.memorias.Count, player.memorias.Sum(card => (long)card.exp), player.present_list.Count,
    ];

    /// <summary>What is wrong with the player, whatever happened before.</summary>
    static string[] Faults(PlayerState player)
    {
        // Paid stones are counted within all stones, so valuablevel may never be above vel.
        var user = player.user;
        var parties = player.team_data;
        // An id of 0 means an empty place and is fine; any other must belong to something that the
        // player still has. This catches a sold or used card that is left behind in a party or
        // among the lent units.
        bool Holds(long unit) => unit == 0 || player.units.Exists(held => held.id == unit);
        bool HoldsCard(long card) => card == 0 || player.memorias.Exists(held => held.id == card);
        (string Rule, bool Holds)[] rules =
        [
            ("no debts", Math.Min(user.vel, Math.Min(user.zec, user.friend_point)) >= 0
                && user.valuablevel >= 0 && user.valuablevel <= user.vel),
            ("points", user.action_point >= 0 && user.battle_point >= 0 && user.battle_point <= user.max_battle_point),
            ("items", player.items.All(item => item.amount >= 0 && item.amount <= item.max)
                && player.items.DistinctBy(item => item.mst_item_id).Count() == player.items.Count),
            ("ids", new[] { Ids(player.units), Ids(player.memorias), Ids(player.items), Ids(player.present_list), Ids(player.support_chars) }
                .All(ids => ids.Order().Distinct().SequenceEqual(ids) && ids.All(id => id > 0 && id <= player.last_id))),
            ("levels", player.units.All(unit => unit is { level: > 0, exp: >= 0 })
                && player.memorias.All(card => card is { level: > 0, exp: >= 0 })),
            ("parties", parties.Select(party => party.seq).SequenceEqual(Enumerable.Range(1, 7))),
            ("places", parties.SelectMany(party => party.Slots)
                .All(slot => Holds(slot!.unit_id) && HoldsCard(slot.memoria_id1) && HoldsCard(slot.memoria_id2))),
            ("party support",
                parties.All(party => party.support_index is >= 0 and <= 6
                    && (party.support_char_id == 0 || player.support_chars.Exists(held => held.id == party.support_char_id)))),
            ("lent units", player.support_unit.All(slot => Holds(slot.unit?.id ?? 0)
                && HoldsCard(slot.memoria1?.id ?? 0) && HoldsCard(slot.memoria2?.id ?? 0) && slot.seq is >= 1 and <= 6)),
            ("leader", player.units.Exists(unit => unit.id == user.leader_unit_id)),
            ("texts", user is { name.Length: > 0 and <= 10, comment.Length: <= 200, save_hash.Length: <= 64 }),
        ];
        // Gives the names of all broken rules, not just the first; an empty result means a sound
        // player.
        return [.. rules.Where(rule => !rule.Holds).Select(rule => rule.Rule)];

        // Keeps the order of the list, which the rule needs: ids must rise without repeats. Both
        // [3,1] and [1,3,3] differ from their sorted, distinct form and so break it.
        static long[] Ids<T>(List<T> records) where T : IdRecord<T>, new() => [.. records.Select(record => record.id)];
    }
}
