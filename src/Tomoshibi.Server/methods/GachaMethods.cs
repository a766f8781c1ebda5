using System.Security.Cryptography;

namespace Tomoshibi.Server;

/// <summary>The summons. Everything is drawn here; the client only shows it.</summary>
static class GachaMethods
{
    const int TutorialDraw = 9;

    static readonly GachaGroup[] s_groups =
    [
        Group(1, GachaType.Premium, "灯火召喚", "旅団に加わる仲間を、灯りで呼び寄せます。",
            Button(1, GachaUseType.Vel, 50, 1, SummonsButtonType.OneTime, "1回召喚"),
            Button(2, GachaUseType.Vel, 500, 10, SummonsButtonType.TenTimes, "10回召喚")),
        Group(2, GachaType.Premium, "灯札召喚", "灯札1枚で1回召喚できます。",
            Button(3, GachaUseType.Ticket, 1, 1, SummonsButtonType.OneTime, "1回召喚", (int)ItemManager.MstItemID.SummonsTicket)),
        Group(3, GachaType.Respect, "翠環録召喚", "雲嶺ポイントで、翠環録を呼び寄せます。",
            Button(4, GachaUseType.FriendPoint, 2000, 1, SummonsButtonType.OneTime, "1回召喚"),
            Button(5, GachaUseType.FriendPoint, 20_000, 10, SummonsButtonType.TenTimes, "10回召喚")),
        Group(4, GachaType.Tutorial, "はじまりの召喚", "納得のいくまで、何度でも引き直せます。",
            Button(TutorialDraw, GachaUseType.None, 0, 10, SummonsButtonType.TenTimes, "召喚する")),
    ];

    [Method("gacha")]
    static Response List(Call call) => new JsonRpc.GachaRes { gacha_list = GroupsFor(call.Player) };

    [Method("gacha/draw")]
    static Response Draw(Call call)
    {
        var button = ButtonOf(call);
        Call.Require(button.id != TutorialDraw, "この召喚は利用できません。");
        Pay(call.Player, button);
        Deeds.Add(call.Player, MissionType.GachaPlay);
        var rewards = button.use_type == GachaUseType.FriendPoint
            ? DrawCards(call.Player, button.number_of_times, call.Now)
            : GiveUnits(call.Player, DrawUnits(button.number_of_times), call.Now);
        return new JsonRpc.GachaDrawRes { gacha_list = GroupsFor(call.Player), rewards = rewards };
    }

    /// <summary>Proposes a first set of companions. Nothing is given before the player agrees.</summary>
    [Method("gacha/redraw")]
    static Response Redraw(Call call)
    {
        var (button, player) = (TutorialButtonOf(call), call.Player);
        player.proposed_units = DrawUnits(button.number_of_times);
        player.proposal_hash = RandomNumberGenerator.GetHexString(32, lowercase: true);
        // Shown as it would turn out: of characters who come twice, one leaves soul pieces.
        var trial = ServerJson.Read<PlayerState>(ServerJson.Write(player));
        var rewards = GiveUnits(trial, player.proposed_units, call.Now);
        return new JsonRpc.GachaRedrawRes { temporary_rewards = rewards, hash = player.proposal_hash };
    }

    /// <summary>Gives what was last proposed; what the client says it was is not read.</summary>
    [Method("gacha/redraw_confirm")]
    static Response Confirm(Call call)
    {
        TutorialButtonOf(call);
        var player = call.Player;
        Call.Require(player.proposal_hash is not null && player.proposal_hash == call.Text("hash", 64), "この召喚は確定できません。");
        Tutorial.Take(call);
        var rewards = GiveUnits(player, player.proposed_units, call.Now);
        (player.proposed_units, player.proposal_hash, player.has_first_summons) = ([], null, true);
        return new JsonRpc.GachaRedraw_confirmRes { rewards = rewards };
    }

    [Method("gacha/detail")]
    static Response Detail(Call call) => new JsonRpc.GachaDetailRes { rare = [], item = [] };

    static GachaGroup[] GroupsFor(PlayerState player) =>
        [.. s_groups.Where(group => group.gacha_type != GachaType.Tutorial || !player.has_first_summons)];

    static GachaDetail TutorialButtonOf(Call call)
    {
        var button = ButtonOf(call);
        Call.Require(button.id == TutorialDraw && !call.Player.has_first_summons, "この召喚は利用できません。");
        return button;
    }

    static GachaDetail ButtonOf(Call call)
    {
        var id = call.Int("gacha_id");
        var button = s_groups.SelectMany(group => group.list!).FirstOrDefault(button => button.id == id);
        return button?.number_of_times == call.Int("count") ? button : throw call.Malformed("gacha_id");
    }

    static void Pay(PlayerState player, GachaDetail button)
    {
        switch (button.use_type)
        {
            case GachaUseType.Vel: Goods.TakeStones(player, button.use_count); break;
            case GachaUseType.Ticket: Goods.TakeItem(player, button.use_item_id, button.use_count); break;
            case GachaUseType.FriendPoint: Goods.TakeGold(player, button.use_count); break; // as the client shows it
        }
    }

    static int[] DrawUnits(int count) => Draw(count, MstUnit.instance.list.Where(row => row.id <= NewPlayer.LastPlayerUnit)
        .OrderBy(row => row.grade).ThenBy(row => row.id).DistinctBy(row => row.unitSeriesId).Select(row => (row.id, row.rarity)));

    static RewardData[] GiveUnits(PlayerState player, int[] ids, DateTime now) =>
        Goods.GiveAll(player, ids.Select(id => (RewardType.Unit, id, 1)), now);

    static RewardData[] DrawCards(PlayerState player, int count, DateTime now)
    {
        Call.Require(Goods.Fits(player, RewardType.Memoria, 0, count), "翠環録の所持数が上限に達しています。");
        var ids = Draw(count, MstEquipment.instance.list.Select(row => (row.id, row.rarity)));
        return Goods.GiveAll(player, ids.Select(id => (RewardType.Memoria, id, 1)), now);
    }

    // The higher the rarity, the rarer: each step halves the chance.
    static int[] Draw(int count, IEnumerable<(int Id, int Rarity)> rows)
    {
        var pool = rows.ToArray();
        var weights = pool.Select(row => 64 >> Math.Clamp(row.Rarity, 1, 6)).ToArray();
        return [.. Enumerable.Range(0, count).Select(_ =>
        {
            var lot = Random.Shared.Next(weights.Sum());
            return pool[weights.TakeWhile(weight => (lot -= weight) >= 0).Count()].Id;
        })];
    }

    static GachaGroup Group(int id, GachaType type, string name, string text, params GachaDetail[] buttons) => new()
    {
        group_id = id,
        gacha_type = type,
        name = name,
        discription = text,
        start_at = "2025-01-01 00:00:00",
        end_at = "2099-12-31 23:59:59",
        pickup_list = [],
        list = buttons,
    };

    static GachaDetail Button(int id, GachaUseType use, int price, int times, SummonsButtonType type, string text, int item = 0) => new()
    {
        id = id,
        use_type = use,
        use_item_id = item,
        use_count = price,
        number_of_times = times,
        is_draw = true,
        btn_type = type,
        btn_text = text,
        remain = -1,
    };
}
