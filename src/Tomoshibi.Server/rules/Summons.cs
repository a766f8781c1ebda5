using System.Net;
using System.Text;

namespace Tomoshibi.Server;

/// <summary>What can be summoned, for how much, and how likely each thing is.</summary>
static class Summons
{
    public const int TutorialDraw = 9;

    // Who is featured for a while comes that much more often.
    const int Featured = 2;
    const int CardsForOnePerson = 3; // of the same rarity
    const int LimitedPerDay = 1;
    const string TenthIsRare = "10回召喚の最後のひとつは、必ず★4以上です。";

    /// <summary>The summons that a player is offered. The first one comes alone: nothing is to be paid before it.</summary>
    public static GachaGroup[] For(PlayerState player)
    {
        GachaGroup[] groups = player.has_first_summons
            ? [.. All().Where(group => group.gacha_type != GachaType.Tutorial)]
            : [All().First(group => group.gacha_type == GachaType.Tutorial)];
        foreach (var button in groups.SelectMany(group => group.list!).Where(button => button.btn_type == SummonsButtonType.Limited))
        {
            button.remain = LimitedPerDay - player.draws_today.GetValueOrDefault(button.id);
            button.is_draw = button.remain > 0;
        }

        return groups;
    }

    public static (GachaGroup Group, GachaDetail Button)? Find(int button) =>
        All().SelectMany(group => group.list!.Select(option => (group, option))).Where(found => found.option.id == button)
            .Select(found => ((GachaGroup, GachaDetail)?)found).FirstOrDefault();

    public static bool IsUsedUp(PlayerState player, GachaDetail button) =>
        button.btn_type == SummonsButtonType.Limited && player.draws_today.GetValueOrDefault(button.id) >= LimitedPerDay;

    public static (RewardType Type, int Id)[] Draw(GachaGroup group, int count)
    {
        var drawn = new (RewardType Type, int Id)[count];
        for (var i = 0; i < count; i++)
        {
            var pool = PoolOf(group, i + 1);
            // All that a new player gets is different. Where everything is equally likely, that changes no chance.
            if (group.gacha_type == GachaType.Tutorial) pool = [.. pool.Where(thing => !drawn.Contains((thing.Type, thing.Id)))];
            var lot = Random.Shared.Next(pool.Sum(thing => thing.Weight));
            var (type, id, _, _) = pool[pool.TakeWhile(thing => (lot -= thing.Weight) >= 0).Count()];
            drawn[i] = (type, id);
        }

        return drawn;
    }

    /// <summary>How likely each thing is in a single draw. Where only ten come at once, it is their average.</summary>
    public static (RewardType Type, int Id, int Rarity, float Chance)[] ChancesOf(GachaGroup summons)
    {
        var count = summons.list!.Min(button => button.number_of_times);
        return
        [
            .. from number in Enumerable.Range(1, count)
               let pool = PoolOf(summons, number)
               let sum = (float)count * pool.Sum(thing => thing.Weight)
               from thing in pool
               group thing.Weight / sum by (thing.Type, thing.Id, thing.Rarity) into same
               select (same.Key.Type, same.Key.Id, same.Key.Rarity, same.Sum()),
        ];
    }

    /// <summary>The page that tells all chances of a summons.</summary>
    public static IResult ShowChances(int group)
    {
        if (All().FirstOrDefault(one => one.group_id == group) is not { } summons) return Results.NotFound();

        var page = new StringBuilder($"""
            <!DOCTYPE html>
            <html lang="ja">
            <head><meta charset="utf-8"><title>{summons.name}　提供割合</title><link rel="stylesheet" href="../style.css"></head>
            <body>
            <h1>{summons.name}　提供割合</h1>
            <p>{summons.discription}すでに旅団にいる仲間が呼ばれたときは、その仲間の魂魄の欠片をお渡しします。</p>

            """);
        foreach (var rarity in ChancesOf(summons).GroupBy(thing => thing.Rarity).OrderByDescending(rarity => rarity.Key))
        {
            page.Append($"<h2>{new string('★', rarity.Key)}　{Percent(rarity.Sum(thing => thing.Chance))}</h2>\n<ul>\n");
            foreach (var (type, id, _, chance) in rarity)
                page.Append($"<li>{WebUtility.HtmlEncode(Goods.NameOf(type, id))}　{Percent(chance)}</li>\n");
            page.Append("</ul>\n");
        }

        return Results.Content(page.Append("</body>\n</html>\n").ToString(), "text/html; charset=utf-8");

        static string Percent(float chance) => $"{100 * chance:0.00}%";
    }

    /// <summary>
    /// What the first, second … of the things drawn at once can be: people in their first form, and cards in any, material cards only for
    /// points. Each step of rarity halves the chance. The tutorial has each card once, as another form of it has the same picture.
    /// </summary>
    static (RewardType Type, int Id, int Rarity, int Weight)[] PoolOf(GachaGroup summons, int number)
    {
        var isForPoints = summons.gacha_type == GachaType.Respect;
        var people = from row in MstUnit.instance.list.Where(row => !isForPoints && row.id <= NewPlayer.LastPlayerUnit)
                         .OrderBy(row => row.grade).ThenBy(row => row.id).DistinctBy(row => row.unitSeriesId)
                     let isFeatured = summons.gacha_type == GachaType.Event && summons.pickup_list!.Any(thing => thing.mst_id == row.id)
                     select (Type: RewardType.Unit, row.id, Rarity: row.rarity, WeightOf(row.rarity) * (isFeatured ? Featured : 1));
        var isFirst = summons.gacha_type == GachaType.Tutorial;
        var cards = from row in MstEquipment.instance.list.DistinctBy(row => isFirst ? row.equipmentSeriesId : row.id)
                    where isForPoints || row.equipmentType is not (EquipmentType.StrengthOnly or EquipmentType.EvolveOnly)
                    select (Type: RewardType.Memoria, row.id, Rarity: row.rarity, isFirst ? 1 : WeightOf(row.rarity) * CardsForOnePerson);
        return [.. people.Concat(cards).Where(thing => CanCome(summons.gacha_type, number, thing.Type, thing.Rarity))];
    }

    // The tenth is always rare. The tutorial's draw brings three people and seven cards, however often it is repeated.
    static bool CanCome(GachaType summons, int number, RewardType type, int rarity) => (summons, number) switch
    {
        (GachaType.Tutorial, 10) => type == RewardType.Unit && rarity == 4,
        (GachaType.Tutorial, 8 or 9) => type == RewardType.Unit && rarity == 3,
        (GachaType.Tutorial, _) => type == RewardType.Memoria,
        (_, 10) => rarity >= 4,
        _ => true,
    };

    static int WeightOf(int rarity) => 64 >> Math.Clamp(rarity, 1, 6);

    // Made anew each time, as what a player has drawn is written into them.
    static GachaGroup[] All() =>
    [
        Group(5, GachaType.Event, "星の降る夜", $"星歌、ひなた、鈴が、いつもより応えやすくなっています。{TenthIsRare}", People(101201, 101101, 100701),
            Button(10, GachaUseType.Vel, 50, 1, SummonsButtonType.OneTime, "1回召喚"),
            Button(11, GachaUseType.Vel, 500, 10, SummonsButtonType.TenTimes, "10回召喚")),
        Group(1, GachaType.Premium, "灯火召喚", $"旅団に加わる仲間と翠環録を、灯りで呼び寄せます。{TenthIsRare}", People(100101, 100401, 101001),
            Button(1, GachaUseType.Vel, 50, 1, SummonsButtonType.OneTime, "1回召喚"),
            Button(2, GachaUseType.Vel, 500, 10, SummonsButtonType.TenTimes, "10回召喚"),
            Button(6, GachaUseType.ChargeVel, 25, 1, SummonsButtonType.Limited, "有償1回")),
        Group(3, GachaType.Respect, "翠環録召喚", $"雲嶺ポイントで、翠環録を呼び寄せます。{TenthIsRare}",
            [.. new[] { 101001, 100901, 100801 }.Select(id => new PickUp { type = GachaItemType.MstMemoria, mst_id = id })],
            Button(4, GachaUseType.FriendPoint, 500, 1, SummonsButtonType.OneTime, "1回召喚"),
            Button(5, GachaUseType.FriendPoint, 5000, 10, SummonsButtonType.TenTimes, "10回召喚")),
        Group(2, GachaType.Premium, "灯札召喚", "灯札1枚で1回召喚できます。", People(100301),
            // On the larger button, as there is no other.
            Button(3, GachaUseType.Ticket, 1, 1, SummonsButtonType.TenTimes, "1回召喚", (int)ItemManager.MstItemID.SummonsTicket)),
        Group(4, GachaType.Tutorial, "はじまりの召喚", "仲間が三人と、翠環録が七枚来ます。納得のいくまで、何度でも引き直せます。", People(101101, 101201, 101001),
            Button(TutorialDraw, GachaUseType.None, 0, 10, SummonsButtonType.TenTimes, "召喚する")),
    ];

    static PickUp[] People(params int[] ids) => [.. ids.Select(id => new PickUp { type = GachaItemType.MstUnit, mst_id = id })];

    static GachaGroup Group(int id, GachaType type, string name, string text, PickUp[] featured, params GachaDetail[] buttons) => new()
    {
        group_id = id,
        gacha_type = type,
        name = name,
        discription = text,
        start_at = "2025-01-01 00:00:00",
        end_at = "2099-12-31 23:59:59",
        rate_url = $"pages/summons/{id}",
        pickup_list = featured,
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
