/*
 * Plays through the game with the real client code against a running server and fails if a method
 * found by MethodAttribute was never called. The single test runs its sections in a fixed order on
 * one player, and later sections rely on what earlier ones did, such as payments made, cards left
 * and missions achieved. Nearly every call goes through Ask, which notes the method's path in
 * _called, checks the result code and passes the changes on to the player's store. The sections
 * then read Player to see what the client would now show.
 */
using Tomoshibi.Tests;
using static Tomoshibi.JsonRpc;

namespace Tomoshibi.Server.Tests;

/// <summary>One player's day, in which every method that the client sends is called.</summary>
public sealed class EveryMethodTests(RunningServer server) : IClassFixture<RunningServer>, IDisposable
{
    const JsonRpcPacket.RetryType Retry = JsonRpcPacket.RetryType.Default;

    readonly GameClient _game = new(server.Process, server.ClientFolder());
    /// <summary>
    /// Paths counted as called from the start, because boot, sign-up and login go through other
    /// ways than Ask. They are written as Ask records them, without the server's address. A path
    /// that is added again does no harm in a set.
    /// </summary>
    readonly HashSet<string> _called =
    [
        "boot/check", "auth/nologin", "auth/signup", "auth/login", "master/startup", "friend/friend_list", "team/info",
        "user",
    ];

    JsonRpc Rpc => _game.Rpc;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void EveryMethodAnswersAPlayersCall()
    {
        Begin();
        Profile();
        Friends();
        Summons();
        Shops();
        Units();
        Quests();
        Arena();
        Missions();
        MoveToAnotherDevice();

        var answered = MethodAttribute.FindAll().Keys;
        // Except leaves the methods that the server answers but nobody called, so a failure names
        // them. A new method on the server therefore needs a call in one of the sections. The
        // check doesn't work the other way round: a called path that is missing from the server's
        // methods isn't noticed here.
        Assert.Empty(answered.Except(_called));
    }

    void Begin()
    {
        // Uses Do directly, and done is called only after the assertions. The address compared
        // here is the same DomainName whose length Ask later cuts from each url to get the
        // method's path.
        _game.Do(done => Rpc.BootCheck("", response =>
        {
            Assert.Equal(Rpc.DomainName, response.current_api_server);
            Assert.EndsWith("/", response.current_assets_url);
            done();
        }, _game.Errors.Add, Retry));
        _game.SignUp("トモ");
        _game.LogIn();
        Assert.NotEmpty(Ask<MasterDownloadRes>((ok, fail) => Rpc.MasterDownload(ok.Invoke, fail, Retry)).mst_units!);
        // No news comes before the tutorial is finished. The same question after TutorialProgress
        // with is_finish = 1 must bring some, so the order of these calls is part of the test.
        Assert.Null(News());
        Assert.Equal(1, Ask<Login_bonusRes>((ok, fail) => Rpc.Login_bonus(ok.Invoke, fail, Retry)).login_bonus!.daily_bonus!.day);
        Assert.NotEmpty(Ask<UnlockInfoRes>((ok, fail) => Rpc.UnlockInfo(ok.Invoke, fail, Retry)).mst_unlock_ids!);
        Ask<TutorialProgressRes>((ok, fail) => Rpc.TutorialProgress(new TutorialState { progress = 3, is_finish = 1 }, ok.Invoke, fail, Retry));
        Assert.NotEmpty(News()!);

        string[]? News() => Ask<Periodic_connectRes>((ok, fail) => Rpc.Periodic_connect(PeriodicConnectType.News, ok.Invoke, fail, Retry)).news_messages;
    }

    void Profile()
    {
        Assert.Equal("ヨル",
            Ask<Change_textUser_nameRes>((ok, fail) => Rpc.Change_textUser_name("ヨル", null, ok.Invoke, fail, Retry)).user!.name);
        Ask<Change_textUser_commentRes>((ok, fail) => Rpc.Change_textUser_comment("こんばんは", ok.Invoke, fail, Retry));
        Ask<UserChange_iconRes>((ok, fail) => Rpc.UserChange_icon(3, ok.Invoke, fail, Retry));
        Ask<UserEquip_extensionRes>((ok, fail) => Rpc.UserEquip_extension(ok.Invoke, fail, Retry));
        // A refused call counts as called too, since Ask notes the path when it sends. That is how
        // methods that this player can't use successfully are covered.
        Ask<DebugPrepare_user_for_debugRes>((ok, fail) => Rpc.DebugPrepare_user_for_debug(1, ok.Invoke, fail, Retry),
            RefusalCode.NotPossible);
        Ask<UserRecoveryRes>((ok, fail) => Rpc.UserRecovery(1, 2, 1, 50, ok.Invoke, fail, Retry));
        Ask<ChatWriteRes>((ok, fail) => Rpc.ChatWrite(0, 1, "はじめまして", "", ok.Invoke, fail, Retry));
        // The player's own post has to come back marked with my_flg.
        Assert.Contains(Ask<ChatGetRes>((ok, fail) => Rpc.ChatGet(0, "", ok.Invoke, fail, Retry)).chat_data!.logs!, post => post.my_flg);
        // Must come before the first letter is written, as the list is expected to be null only
        // while there is none.
        Assert.Null(Ask<MessageListRes>((ok, fail) => Rpc.MessageList(ok.Invoke, fail, Retry)).message_list);
        Ask<MessageWriteRes>((ok, fail) => Rpc.MessageWrite(1_000_001, 1, "夜道に気をつけて", "", ok.Invoke, fail, Retry));
        Ask<MessageWriteRes>((ok, fail) => Rpc.MessageWrite(1_000_001, 1, "灯りも", "", ok.Invoke, fail, Retry));
        // Letters come newest first, the reverse of the order in which they were written, and the
        // list of conversations shows the text of the latest one.
        Assert.Equal(["灯りも", "夜道に気をつけて"],
            Ask<MessageGetRes>((ok, fail) => Rpc.MessageGet(1_000_001, "", ok.Invoke, fail, Retry)).message_data!.logs!.Select(letter => letter.text));
        Assert.Equal("灯りも", Ask<MessageListRes>((ok, fail) => Rpc.MessageList(ok.Invoke, fail, Retry)).message_list!.text);
        Assert.Equal(2, Ask<CollectionUnitRes>((ok, fail) => Rpc.CollectionUnit(ok.Invoke, fail, Retry)).units![0].category);
        Ask<CollectionMemoriaRes>((ok, fail) => Rpc.CollectionMemoria(ok.Invoke, fail, Retry));
    }

    void Friends()
    {
        var found = Ask<FriendSearchRes>((ok, fail) => Rpc.FriendSearch(0, "", ok.Invoke, fail, Retry)).list!;
        // Two people are needed: ids[0] becomes a friend, while the offer to ids[1] is withdrawn.
        long[] ids = [.. found.Take(2).Select(friend => friend.user!.id)];
        foreach (var id in ids) Ask<FriendOfferRes>((ok, fail) => Rpc.FriendOffer(id, ok.Invoke, fail, Retry));
        Assert.Equal(2, Ask<FriendOffer_listRes>((ok, fail) => Rpc.FriendOffer_list(ok.Invoke, fail, Retry)).list!.Length);
        Ask<FriendCancelRes>((ok, fail) => Rpc.FriendCancel(ids[1], ok.Invoke, fail, Retry));
        // The offer that wasn't cancelled has become a friendship by the time the list is asked
        // for, so exactly ids[0] is in it.
        Assert.Equal(ids[0],
            Assert.Single(Ask<FriendFriend_listRes>((ok, fail) => Rpc.FriendFriend_list(ok.Invoke, fail, Retry)).list!).user!.id);
        // Both ids are sent, but only ids[0] is a friend. One friend brings 50 points, so an
        // answer of 100 would mean that the withdrawn offer was counted too.
        Assert.Equal(50,
            Ask<FriendGift_friend_ponintRes>((ok, fail) => Rpc.FriendGift_friend_ponint(ids, ok.Invoke, fail, Retry)).get_friend_point);
        var friend = Ask<UserTarget_user_infoRes>((ok, fail) => Rpc.UserTarget_user_info(ids[0], ok.Invoke, fail, Retry)).user!;
        // The client works out a level from the experience by itself, so the level that the server
        // sends must agree with that calculation.
        Assert.Equal(friend.level, UserManager.GetLevelAndNextExp(friend.exp).Level);
        Ask<UnitSupport_listRes>((ok, fail) => Rpc.UnitSupport_list(ids[0], ok.Invoke, fail, Retry));
        Assert.Empty(Ask<FriendDiscordRes>((ok, fail) => Rpc.FriendDiscord(ids[0], ok.Invoke, fail, Retry)).list!);
        Ask<FriendApply_listRes>((ok, fail) => Rpc.FriendApply_list(ok.Invoke, fail, Retry));
        // Accepting ids[0] is refused, whereas rejecting the same person just below is answered as
        // a success.
        Ask<FriendAcceptRes>((ok, fail) => Rpc.FriendAccept(ids[0], ok.Invoke, fail, Retry), RefusalCode.NotPossible);
        Ask<FriendRejectRes>((ok, fail) => Rpc.FriendReject(ids[0], ok.Invoke, fail, Retry));
    }

    void Summons()
    {
        var groups = Ask<GachaRes>((ok, fail) => Rpc.Gacha(ok.Invoke, fail, Retry)).gacha_list!;
        // Single throws unless there is exactly one tutorial group. Its first entry is used for
        // the proposal, the confirmation and the refused repeat.
        var first = groups.Single(group => group.gacha_type == GachaType.Tutorial).list![0];
        Assert.Equal(groups.Length, Ask<GachaDrawRes>((ok, fail) => Rpc.GachaDraw(1, 1, null, ok.Invoke, fail, Retry)).gacha_list!.Length);
        Ask<GachaDetailRes>((ok, fail) => Rpc.GachaDetail(1, ok.Invoke, fail, Retry));

        var proposal = Ask<GachaRedrawRes>((ok, fail) => Rpc.GachaRedraw(first.id, first.number_of_times, ok.Invoke, fail, Retry));
        // Rewards that the server never proposed. They are sent along with the valid hash of the
        // proposal, and the confirmation must still give the units that were proposed, in the same
        // order, and not unit 999.
        RewardData[] forged = [new() { mst_id = 999, reward_type = RewardType.Unit, amount = 1 }];
        var given = Ask<GachaRedraw_confirmRes>((ok, fail) =>
            Rpc.GachaRedraw_confirm(first.id, first.number_of_times, null, forged, proposal.hash, ok.Invoke, fail, Retry));
        Assert.Equal(proposal.temporary_rewards!.Select(reward => reward.mst_id), given.rewards!.Select(reward => reward.mst_id));
        // Once a proposal is confirmed, the same summon can't be drawn again.
        Ask<GachaRedrawRes>((ok, fail) => Rpc.GachaRedraw(first.id, first.number_of_times, ok.Invoke, fail, Retry),
            RefusalCode.NotPossible);
    }

    void Shops()
    {
        Ask<PresentRes>((ok, fail) => Rpc.Present(ok.Invoke, fail, Retry));
        // Taken before the present is received, so that its title can be compared with the one
        // that the answer lists under remove_data.
        var gifts = Player.PresentList!;
        Assert.NotEmpty(gifts);
        var received = Ask<PresentReceiveRes>((ok, fail) => Rpc.PresentReceive([gifts[0].id], ok.Invoke, fail, Retry));
        Assert.Equal(gifts[0].title, Assert.Single(received.playercommon!.remove_data!.present_list!).title);

        var offers = Ask<ExchangeshopRes>((ok, fail) => Rpc.Exchangeshop(ok.Invoke, fail, Retry)).shop_itemshop_list!;
        // Picks the cheapest offer of this payment type that the server shows, which keeps the
        // price of buying two low. If there is no such offer, MinBy yields null and the test fails
        // at the purchase.
        var gold = MstItemshopList.instance.list.Where(offer => offer.paymentType == 3 && offers.Any(shown => shown.id == offer.id))
            .MinBy(offer => offer.paymentAmount)!;
        var bought = Ask<ExchangeshopPurchase_itemshopRes>(
            (ok, fail) => Rpc.ExchangeshopPurchase_itemshop(gold.id, 2, ok.Invoke, fail, Retry));
        var goods = bought.playercommon!.results![0];
        // After two have been bought, the same offer must no longer be for sale to this player.
        Assert.False(
            Ask<ExchangeshopCheck_purchaseRes>((ok, fail) => Rpc.ExchangeshopCheck_purchase(gold.id, ok.Invoke, fail, Retry)).enable);
        Assert.Empty(Ask<ExchangeshopUser_itemboxRes>((ok, fail) => Rpc.ExchangeshopUser_itembox(ok.Invoke, fail, Retry)).user_itembox_list!);
        Ask<ExchangeshopPurchase_itemboxRes>((ok, fail) => Rpc.ExchangeshopPurchase_itembox(1, ok.Invoke, fail, Retry), RefusalCode.NotPossible);
        Ask<ExchangeshopOpen_itemboxRes>((ok, fail) => Rpc.ExchangeshopOpen_itembox(1, ok.Invoke, fail, Retry), RefusalCode.NotOwned);
        Ask<ReceiptVerify_iphoneRes>((ok, fail) => Rpc.ReceiptVerify_iphone(1, "{}", "forged", ok.Invoke, fail, Retry), RefusalCode.NotPossible);
        Ask<ReceiptVerify_androidRes>((ok, fail) => Rpc.ReceiptVerify_android(1, "{}", "forged", ok.Invoke, fail, Retry),
            RefusalCode.NotPossible);

        // Sells the last card, because Units later needs the first two: one to strengthen and one
        // to use up. At least two must be left after this sale.
        var card = Player.memorias![^1];
        Ask<ExchangeshopSell_itemRes>((ok, fail) => Rpc.ExchangeshopSell_item(
            [new RewardData { id = card.id, mst_id = card.mst_id, reward_type = RewardType.Memoria, amount = 1 }], ok.Invoke, fail, Retry));
        Assert.Null(Player.SearchMemoria(card.id));
        // The count runs across sections: the recovery was paid in Profile and the draw in
        // Summons. Adding or removing a payment anywhere before this line changes the number. The
        // confirmed tutorial summon isn't among the five.
        Assert.Equal(5, Player.Info!.payments); // a recovery, more room for cards, a draw, a purchase and a sale
    }

    void Units()
    {
        var unit = Player.units![0].id;
        Assert.True(Ask<UnitSet_favoriteRes>((ok, fail) => Rpc.UnitSet_favorite(unit, true, ok.Invoke, fail, Retry)).is_favorite);
        Assert.True(Ask<UnitLockRes>((ok, fail) => Rpc.UnitLock(unit, true, ok.Invoke, fail, Retry)).is_protect);
        // The player must own more than one, as the fusion below spends two of the same item.
        var quartz = MstItem.instance.list.First(item => item.subType == ItemSubType.Quartz && Player.GetItemData(item.id)?.amount > 1).id;
        Ask<UnitFusionRes>((ok, fail) => Rpc.UnitFusion(unit, [quartz, quartz], ok.Invoke, fail, Retry));
        // Reads the store and not the answer, so it also shows that the changed unit came along in
        // playercommon.
        Assert.True(Player.SearchUnit(unit)!.exp > 0);

        Assert.Empty(Ask<Fusion_unitEvolutionRes>((ok, fail) => Rpc.Fusion_unitEvolution(ok.Invoke, fail, Retry)).unit_ids!);
        Assert.NotEmpty(Ask<Fusion_unitCheckRes>((ok, fail) => Rpc.Fusion_unitCheck(3, unit, ok.Invoke, fail, Retry)).item_list!);
        // Uses the id of a unit that the player doesn't have, hence NotOwned. The calls with -1
        // below are refused with NotPossible instead.
        Ask<Fusion_unitStartRes>((ok, fail) => Rpc.Fusion_unitStart(3, 1_000_000, ok.Invoke, fail, Retry), RefusalCode.NotOwned);
        Ask<UnitOpen_sphereboardRes>((ok, fail) => Rpc.UnitOpen_sphereboard(unit, -1, 0, ok.Invoke, fail, Retry), RefusalCode.NotPossible);
        Ask<UnitSummon_soulpieceRes>((ok, fail) => Rpc.UnitSummon_soulpiece(-1, ok.Invoke, fail, Retry), RefusalCode.NotPossible);
        Ask<EquipmentProtectRes>((ok, fail) => Rpc.EquipmentProtect(1, 1, ok.Invoke, fail, Retry), RefusalCode.NotOwned);
        // The level 99 is a claim by the client. The server has to fill the slot with the unit as
        // it knows it, so the store must show another level afterwards.
        Ask<UnitSet_supportRes>((ok, fail) => Rpc.UnitSet_support(
            [new TeamSupportUnitSlot { seq = 1, unit = new Unit { id = unit, level = 99 } }], ok.Invoke, fail, Retry));
        Assert.NotEqual(99, Player.SupportUnit![0].unit!.level);
        Assert.NotEmpty(
            Ask<UnitSearch_supportRes>((ok, fail) => Rpc.UnitSearch_support(6, 1, ok.Invoke, fail, Retry)).support_candidate_list!);

        var cards = Player.memorias!;
        // Locks the card that is strengthened, not the one that is used up. The lock must not
        // prevent the fusion, after which cards[0] is gone from the store.
        Ask<MemoriaLockRes>((ok, fail) => Rpc.MemoriaLock(cards[1].id, true, ok.Invoke, fail, Retry));
        Ask<Fusion_memoriaCheckRes>((ok, fail) => Rpc.Fusion_memoriaCheck(0, cards[1].id, [cards[0].id], ok.Invoke, fail, Retry));
        Ask<Fusion_memoriaStartRes>((ok, fail) => Rpc.Fusion_memoriaStart(0, cards[1].id, [cards[0].id], ok.Invoke, fail, Retry));
        Assert.Null(Player.SearchMemoria(cards[0].id));
    }

    void Quests()
    {
        var parties = Player.TeamData!;
        // Sends back the six parties just as the store holds them.
        Ask<TeamEntry_allRes>((ok, fail) => Rpc.TeamEntry_all(
            parties[0], parties[1], parties[2], parties[3], parties[4], parties[5], null, ok.Invoke, fail, Retry));

        var world = Ask<QuestWorld_listRes>((ok, fail) => Rpc.QuestWorld_list(1, ok.Invoke, fail, Retry)).world_list![0];
        var stage = Ask<QuestRes>((ok, fail) => Rpc.Quest(1, world.id, ok.Invoke, fail, Retry)).sections![0].stages![0];
        Ask<QuestListbytypeRes>((ok, fail) => Rpc.QuestListbytype([4, 5, 6, 7, 8], ok.Invoke, fail, Retry));
        Ask<QuestCountRes>((ok, fail) => Rpc.QuestCount([1], ok.Invoke, fail, Retry));
        Ask<QuestOpenRes>((ok, fail) => Rpc.QuestOpen(-1, ok.Invoke, fail, Retry), RefusalCode.NotPossible);

        // Six places, with 0 for an empty one. The first party must have units in its first two
        // slots, or this line throws.
        long[] members = [parties[0].slot1!.unit_id, parties[0].slot2!.unit_id, 0, 0, 0, 0];
        // The quest code ties the battle's calls together: saving, continuing and finishing all
        // name it, the last one as text.
        var code = Ask<QuestStartRes>((ok, fail) => Rpc.QuestStart(0, stage.id, members, null, 1, ok.Invoke, fail, Retry)).quest_code;
        Ask<QuestSavestate_activateRes>((ok, fail) => Rpc.QuestSavestate_activate(code, "hash", ok.Invoke, fail, Retry));
        // The saved hash must reach the player's store, and continuing the battle then sends the
        // same hash.
        Assert.Equal("hash", Player.GetUser()!.save_hash);
        Ask<QuestContinueRes>((ok, fail) => Rpc.QuestContinue(code, "hash", ok.Invoke, fail, Retry));
        QuestUnit[] units = [new() { id = (int)members[0] }];
        Ask<QuestFinishRes>((ok, fail) => Rpc.QuestFinish([], 1, $"{code}", [], units, new BattleReport(), null, ok.Invoke, fail, Retry));
        // The same code is finished a second time, which must be refused, so that one battle can't
        // be rewarded twice.
        Ask<QuestFinishRes>((ok, fail) => Rpc.QuestFinish([], 1, $"{code}", [], units, null, null, ok.Invoke, fail, Retry),
            RefusalCode.NotPossible);
        // A battle is started with the stage's id, but the history lists its mst_id. Only the one
        // stage just finished may appear.
        Assert.Equal([stage.mst_id],
            Ask<QuestHistoryRes>((ok, fail) => Rpc.QuestHistory([1, 3, 4], ok.Invoke, fail, Retry)).mst_stage_ids!);

        Ask<ExpeditionStartRes>((ok, fail) => Rpc.ExpeditionStart(MstExpedition.instance.list[0].id, parties[0], ok.Invoke, fail, Retry));
        // The expedition was started just before, so there is nothing to finish yet.
        Ask<ExpeditionFinishRes>((ok, fail) => Rpc.ExpeditionFinish(ok.Invoke, fail, Retry), RefusalCode.NotPossible);
    }

    void Arena()
    {
        var arena = Ask<ArenaRes>((ok, fail) => Rpc.Arena(ok.Invoke, fail, Retry));
        var grades = MstArenaRankList.instance.list;
        // A new player starts with points inside the first grade's range.
        Assert.InRange(arena.arena_point, grades[0].minRange, grades[0].maxRange);

        // One less than the current arena_id stands for a season that is over. The match that
        // counts is started with the current id.
        Ask<ArenaStartRes>((ok, fail) => Rpc.ArenaStart(arena.arena_id - 1, ok.Invoke, fail, Retry), RefusalCode.SeasonOver);
        var match = Ask<ArenaStartRes>((ok, fail) => Rpc.ArenaStart(arena.arena_id, ok.Invoke, fail, Retry));
        Assert.NotEmpty(match.enemy_team!);
        var points = Ask<ArenaFinishRes>(
            (ok, fail) => Rpc.ArenaFinish([], 1, $"{match.quest_code}", [], [], null, ok.Invoke, fail, Retry)).arena_point;
        Ask<ArenaFinishRes>((ok, fail) => Rpc.ArenaFinish([], 1, $"{match.quest_code}", [], [], null, ok.Invoke, fail, Retry), RefusalCode.NotPossible);
        // The highest rank in the store must be the grade to which the client's own table assigns
        // the new points.
        Assert.Equal(MstArenaRankList.Of(points)!.id, Player.Arena!.max_arena_user_rank);
        // Takes the gain from this match times ten. With 0 points before and 30 after, for
        // example, ten wins would come to 300, which would have to reach the second grade's lower
        // limit.
        Assert.True(arena.arena_point + 10 * (points - arena.arena_point) >= grades[1].minRange, "ten wins reach the second grade");
        Ask<ArenaReceive_rewardRes>((ok, fail) => Rpc.ArenaReceive_reward(ok.Invoke, fail, Retry), RefusalCode.AlreadyReceived);

        var ranking = Ask<ArenaRankingRes>((ok, fail) => Rpc.ArenaRanking(ok.Invoke, fail, Retry)).arena_ranking_data!.this_week!;
        // FindIndex gives -1 if the player is missing, which the range rejects too. From 1 to
        // Length - 2 means that at least one other entry stands above the player and one below.
        var own = Array.FindIndex(ranking, entry => entry.user_id == Player.GetUser()!.id);
        Assert.InRange(own, 1, ranking.Length - 2);
    }

    void Missions()
    {
        Ask<MissionRes>((ok, fail) => Rpc.Mission(ok.Invoke, fail, Retry));
        Ask<MissionEventpanelRes>((ok, fail) => Rpc.MissionEventpanel(ok.Invoke, fail, Retry));
        // Relies on the earlier sections to have fulfilled a mission; First throws if none is
        // achieved. The same mission is then claimed twice, and the second claim must be refused.
        var done = Player.MissionList!.First(mission => mission.status == MissionStatus.Achived).mst_mission_id;
        Ask<MissionReceiveRes>((ok, fail) => Rpc.MissionReceive([done], null, ok.Invoke, fail, Retry));
        Ask<MissionReceiveRes>((ok, fail) => Rpc.MissionReceive([done], null, ok.Invoke, fail, Retry), RefusalCode.AlreadyReceived);
    }

    void MoveToAnotherDevice()
    {
        // Remembered before the transfer, to show after the new login that it is still the same
        // player.
        var name = Player.GetUser()!.name;
        var code = Ask<UserGet_transfer_codeRes>((ok, fail) => Rpc.UserGet_transfer_code(ok.Invoke, fail, Retry)).transfer!.code!;
        Ask<UserSet_transfer_passRes>((ok, fail) => Rpc.UserSet_transfer_pass(code, "lantern1", ok.Invoke, fail, Retry));

        string? refusal = null;
        // Has an error handler of its own, because this refusal is expected and doesn't belong in
        // _game.Errors. Frames.Until waits for the answer before the right password is tried.
        LoginController.AuthTransfer(code, "wrong", () => { }, error => refusal = error);
        Frames.Until(() => refusal is not null);
        _game.Do(done => LoginController.AuthTransfer(code, "lantern1", done, _game.Errors.Add));
        // AuthTransfer is called without Ask, so its path has to be noted by hand.
        _called.Add("auth/transfer");
        _game.LogIn();
        Assert.Equal(name, Player.GetUser()!.name);
    }

    /// <summary>Calls a method, expects that answer, and lets the player's store take over what changed.</summary>
    T Ask<T>(Func<Action<T>, OnErrorCallback, JsonRpcPacket> send, RefusalCode expected = 0) where T : Response
    {
        // Stays null unless the success callback runs. Refusals by the rules arrive through that
        // callback as well, with a code in res; the error callback only adds to _game.Errors.
        T? answer = null;
        _game.Do(done => _called.Add(send(response => { answer = response; done(); }, _game.Errors.Add).url[Rpc.DomainName.Length..]));
        // Compares code and message together: a success needs res 0 and no errmsg, while an
        // expected refusal needs exactly its code and some errmsg.
        Assert.Equal(((int)expected, expected == 0), (answer!.res, answer.errmsg is null));
        Player.ReceivePlayerCommon(answer.playercommon);
        return answer;
    }
}
