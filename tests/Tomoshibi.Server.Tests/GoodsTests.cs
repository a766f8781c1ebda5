/*
 * Checks what calls cost, bring and refuse, by preparing a player in memory and then sending JSON
 * bodies. Each test but the one about action points starts its own ClockedServer at the same fixed
 * time, changes game.Player directly, and reads that same object again after game.Ask. A refused
 * call comes out of Ask as a RefusalException, so a bare Ask also checks that the call was
 * accepted. The state must be set before the call that is tested, and amounts to compare with must
 * be read in between.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

/// <summary>What payments take and bring, to the last stone.</summary>
public sealed class GoodsTests(RunningServer server) : IClassFixture<RunningServer>
{
    /// <summary>
    /// The last day of April, so a single turn of the day also begins a new month.
    /// </summary>
    const string Now = "2026-04-30 12:00:00";
    const int GoldCoin = 6;
    const int Quartz = 1001;
    const int Ticket = 102;
    const int Seed = 3011;

    /// <summary>
    /// The numbers after the body are changes, not totals: all stones, the paid ones among them,
    /// gold, and the amount of one item. A row that names no item still checks that the quartz
    /// stays untouched.
    /// </summary>
    [Theory]
    [InlineData("gacha/draw", """{"gacha_id":1,"count":1}""", -50, -40, 0)] // the ten free stones go first
    [InlineData("gacha/draw", """{"gacha_id":6,"count":1}""", -25, -25, 0)] // for paid ones only
    [InlineData("gacha/draw", """{"gacha_id":4,"count":1}""", 0, 0, -500)]
    [InlineData("exchangeshop/purchase_itemshop", """{"list_id":104,"amount":1}""", -300, -300, 0, Ticket, 3)]
    [InlineData("exchangeshop/purchase_itemshop", """{"list_id":311,"amount":5}""", 0, 0, -7500, Seed, 5)]
    [InlineData("exchangeshop/sell_item", """{"sale_item_orders":[{"mst_id":1001,"reward_type":1,"amount":3}]}""", 0, 0, 150, Quartz, -3)]
    public async Task APriceIsPaidInFullForAllThatItIsFor(string method, string values, int stones, int paid, int gold, int item = Quartz, int amount = 0)
    {
        await using var game = await ClockedServer.Start(server, Now);
        var (player, user) = (game.Player, game.Player.user);
        (user.vel, user.valuablevel, user.zec) = (1000, 990, 10_000);
        Goods.Give(player, RewardType.Item, Quartz, 5, default);
        // Read after the five quartz are given, so that selling three of them shows as -3.
        var held = Held();
        game.Ask<Response>(method, values);
        // Of 1000 stones 990 are paid. A draw for 50 takes the 10 free ones and 40 paid ones,
        // which leaves 950 in both counts.
        Assert.Equal((1000 + stones, 990 + paid, 10_000 + gold, held + amount), (user.vel, user.valuablevel, user.zec, Held()));

        int Held() => player.items.Find(thing => thing.mst_item_id == item)?.amount ?? 0;
    }

    /// <summary>Also when the client asks for it all the same.</summary>
    [Theory]
    [InlineData("user/recovery", """{"type":2,"use":2}""", nameof(RefusalCode.NotPossible))] // nothing is missing
    [InlineData("gacha/draw", """{"gacha_id":6,"count":1}""", nameof(RefusalCode.NotPossible))] // was drawn today
    [InlineData("exchangeshop/purchase_itemshop", """{"list_id":241,"amount":11}""", nameof(RefusalCode.NotPossible))] // ten are left
    [InlineData("exchangeshop/sell_item", """{"sale_item_orders":[{"mst_id":1001,"reward_type":1,"amount":1000}]}""", nameof(RefusalCode.NotEnough))]
    [InlineData("exchangeshop/sell_item", """{"sale_item_orders":[{"id":LOCKED,"reward_type":7,"amount":1}]}""", nameof(RefusalCode.NotPossible))]
    [InlineData("fusion_memoria/start", """{"type":0,"base_id":OTHER,"fusion_ids":[LOCKED]}""", nameof(RefusalCode.NotPossible))]
    public async Task WhatWouldHarmThePlayerIsRefused(string method, string values, string reason)
    {
        await using var game = await ClockedServer.Start(server, Now);
        var player = game.Player;
        (player.user.vel, player.user.valuablevel, player.user.zec) = (1000, 1000, 10_000);
        Goods.Give(player, RewardType.Item, GoldCoin, 200, default);
        // These two calls use up twenty of the shop entry and the day's draw, so that eleven more
        // or a second draw go too far. They stand outside Assert.Throws: a refusal here fails the
        // test instead of passing for the expected one.
        game.Ask<Response>("exchangeshop/purchase_itemshop", """{"list_id":241,"amount":20}""");
        game.Ask<Response>("gacha/draw", """{"gacha_id":6,"count":1}""");
        player.memorias[0].protect = 1;
        // The ids exist only once the player does. The placeholders stand without quotes in the
        // rows, so the bodies become valid JSON only here.
        values = values.Replace("LOCKED", $"{player.memorias[0].id}").Replace("OTHER", $"{player.memorias[1].id}");
        Assert.Equal(reason, $"{Assert.Throws<RefusalException>(() => game.Ask<Response>(method, values)).Code}");
    }

    [Fact]
    public async Task WhatComesOnceADayComesAgainTheNextDay()
    {
        const long Friend = 1_000_001;
        await using var game = await ClockedServer.Start(server, Now);
        var (player, today) = (game.Player, Stamps.Parse(Now));
        (player.user.vel, player.user.valuablevel, player.player_info.month_paid_amount) = (100, 100, 5000);
        player.friend_list.Add(Neighbours.Find(player, Friend, today));
        for (var day = 0; day < 2; day++)
        {
            GameDay.Turn(player, today.AddDays(day));
            game.Ask<Response>("gacha/draw", """{"gacha_id":6,"count":1}""");
            // Operands run from left to right: the first call of each pair gets the reward, the
            // second finds it already taken.
            Assert.Equal((1, 0), (Win(), Win()));
            Assert.Equal((50, 0), (Greet(), Greet()));
        }

        Assert.Equal(0, player.player_info.month_paid_amount); // a new month, too

        // Passes the first day's time on both days, so the second day's reward depends on
        // GameDay.Turn and not on a later time.
        int Win() => QuestRewards.Give(player, new QuestRun { stage = 10100 }, [1], today).dayfirst_rewards!.Length;
        int Greet() => game.Ask<JsonRpc.FriendGift_friend_ponintRes>("friend/gift_friend_ponint", $$"""{"friend_id_list":[{{Friend}}]}""").get_friend_point;
    }

    /// <summary>The missions were opened before four in the morning, and all of their rewards are taken after.</summary>
    [Fact]
    public async Task MissionsThatHaveBegunAnewDontKeepThePlayerFromTheOtherRewards()
    {
        const int Login = 201;
        const int ArenaLoop = 151; // ten wins, again and again
        var both = $$"""{"target_mst_ids":[{{Login}},{{ArenaLoop}}],"tutorial":null}""";
        await using var game = await ClockedServer.Start(server, Now);
        var (player, today) = (game.Player, Stamps.Parse(Now));
        Deeds.Add(player, MissionType.LoginTime);
        // Ten wins fill the repeating mission exactly once, so its count of received rewards can
        // only become 1.
        Deeds.Add(player, MissionType.ArenaWins, 10);
        Missions.Update(player, today);
        GameDay.Turn(player, today.AddDays(1));
        // Counted after the day has turned, so that whatever the turn itself may put in the box is
        // not taken for a reward.
        var gifts = player.present_list.Count;

        game.Ask<Response>("mission/receive", both);
        Assert.Equal((1, MissionStatus.Incompleted), (player.loops_received[ArenaLoop], player.mission_list.Find(static mission => mission.mst_mission_id == Login)!.status));
        // The repeating reward is gone by now and only the renewed mission is left, so the same
        // request is refused as a whole.
        Assert.Equal(RefusalCode.MissionRenewed, Assert.Throws<RefusalException>(() => game.Ask<Response>("mission/receive", both)).Code);
        Assert.Equal((1, gifts), (player.loops_received[ArenaLoop], player.present_list.Count));
    }

    [Fact]
    public void ActionPointsComeBackInTimeHoweverOftenTheyAreCounted()
    {
        // No server is started here, so the test loads the tables itself.
        MasterDecoder.SetupMaster(ShippedTables.Read());
        var user = NewPlayer.Make(1, "トモ", Stamps.Parse(Now)).user;
        var now = Stamps.Parse(Now).AddDays(1);
        Points.TakeAction(user, 5, now); // the first one starts to come back now, not when the player was last seen
        // Giving 0 points only counts those that came back. Four steps of half an interval make
        // two points: 5 spent less 2 is 3 missing. If a count threw away the half that had passed,
        // no point would ever return.
        for (var i = 0; i < 4; i++) Points.GiveAction(user, 0, now = now.AddSeconds(user.action_point_recover_interval / 2));
        Assert.Equal(user.max_action_point - 3, user.action_point);
    }

    [Fact]
    public async Task ANewNameIsPaidForOnceAlsoWhenItsAnswerIsLost()
    {
        await using var game = await ClockedServer.Start(server, Now);
        game.Player.user.vel = 100;
        // The first name is free, the second costs 50, and sending the second again costs nothing
        // because the player already bears it: 100 - 50 = 50.
        foreach (var name in new[] { "ヨル", "アサ", "アサ" }) game.Ask<Response>("change_text/user_name", $$"""{"name":"{{name}}","tutorial":null}""");
        Assert.Equal(50, game.Player.user.vel); // the first change is free
    }

    [Fact]
    public async Task AGiftThatThereIsNoRoomForStaysInTheBox()
    {
        await using var game = await ClockedServer.Start(server, Now);
        var player = game.Player;
        Goods.Give(player, RewardType.Item, Quartz, 1, default);
        var held = player.items.Find(static thing => thing.mst_item_id == Quartz)!;
        // The one quartz given above makes sure that there is a record to fill up to its limit.
        held.amount = held.max;
        Presents.Add(player, RewardType.Item, Quartz, 1, "", Stamps.Parse(Now), isKept: true);
        var gift = player.present_list[^1];
        game.Ask<Response>("present/receive", $$"""{"present_id_list":[{{gift.id}}]}""");
        Assert.Same(gift, player.present_list[^1]);
    }
}
