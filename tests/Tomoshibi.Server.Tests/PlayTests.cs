/*
 * Plays the real game client against a running server process and checks that both agree after
 * restarts, lost answers, expired sessions and logins elsewhere. Most tests sign up through _game,
 * make calls with Player and read the client's own state afterwards. Those that need exact
 * requests or the stored state use RawSession and server.Read or server.Change instead. Server
 * commands such as "drop", "expire" and "maintenance on" cause the trouble, and Frames.Until runs
 * the client until it has noticed. The server is shared by the tests of the class, while the
 * client is new for each.
 */
using System.Text.Json;
using Tomoshibi.Engine;
using Tomoshibi.Tests;

namespace Tomoshibi.Server.Tests;

public sealed class PlayTests(RunningServer server) : IClassFixture<RunningServer>, IDisposable
{
    const int OneDraw = 1;
    const int TenDraws = 2;
    const int PriceOfOneDraw = 50;

    /// <summary>
    /// The client gets a folder from the server fixture, and Restart keeps using the same client
    /// object with a new process.
    /// </summary>
    readonly GameClient _game = new(server.Process, server.ClientFolder());

    public void Dispose()
    {
        // The server outlives the test. If one failed between switching maintenance on and off,
        // the following tests would otherwise find it closed.
        server.Process.Command("maintenance off");
        _game.Dispose();
    }

    [Fact]
    public void ANewPlayerIsStillThereAfterBothSidesRestarted()
    {
        // Errors are collected as well as completion, so a failed call can be reported rather than
        // merely waited for.
        _game.Do(done => LoginController.Nologin(done, error => _game.Errors.Add(error)));
        _game.SignUp("トモ");
        _game.LogIn();

        var user = Player.GetUser()!;
        Assert.Equal("トモ", user.name);
        Assert.NotEmpty(Player.Items!);
        Assert.Equal(Enumerable.Range(1, 7), Player.TeamData!.Select(party => party.seq));
        // The first party must refer to a unit that the client really holds, not just to some
        // number.
        Assert.NotNull(Player.SearchUnit(Player.TeamData![0].slot1!.unit_id));
        // A draw makes the player differ from a fresh one, so that a server which made a new
        // player after the restart would be noticed.
        Draw();
        var units = Player.units!.Select(unit => unit.id).ToArray();

        server.Restart();
        // The client is pointed at server.Process again, as the restart may have put another
        // process there.
        _game.Restart(server.Process);
        _game.LogIn();

        Assert.Equal(user.id, Player.GetUser()!.id);
        Assert.Equal(units, Player.units!.Select(unit => unit.id));
    }

    [Theory]
    [InlineData(UnitElementType.Powerful)]
    [InlineData(UnitElementType.Positive)]
    public void HelpersOfAnElementLendSomebodyOfThatElement(UnitElementType element)
    {
        Enter();
        var answer = _game.Call<JsonRpc.UnitSearch_supportRes>((success, error) => Player.UnitSearch_support((int)element, 10100, success.Invoke, error));

        Assert.NotEmpty(answer.support_candidate_list!);
        Assert.All(answer.support_candidate_list!, helper => Assert.Equal(element, MstUnit.instance.Search(helper.support_unit!.unit!.mst_id)!.battleType));

        // A helper's unit must not share an id with one of the player's own, or a search by id
        // would find the wrong one.
        Assert.All(answer.support_candidate_list!, helper => Assert.Null(Player.SearchUnit(helper.support_unit!.unit!.id)));
        Assert.All(answer.support_candidate_list!, helper => Assert.InRange(helper.support_unit!.unit!.level, 2, 15)); // too weak to win a stage alone

        var company = Assert.Single(answer.support_candidate_list!, helper => helper.support_user!.is_npc == 1);
        // The board is opened first, since the skill levels below are read from it. Slot levels
        // count from one above the board's: a board that yields 0 goes with a slot level of 1.
        SupportCandidates.OpenBoard(company);
        var (slot, unit) = (company.support_unit!, company.support_unit!.unit);
        Assert.Equal((slot.npcSkillLvA, slot.npcSkillLvB), (UnitManager.GetBoardSkillLevelA(unit) + 1, UnitManager.GetBoardSkillLevelB(unit) + 1));
    }

    /// <summary>Step 3 was kept by earlier versions, 28 by a change of name before the first summons.</summary>
    [Theory]
    [InlineData(0, false, 0)]
    [InlineData(3, false, 6)]
    [InlineData(28, false, 6)]
    [InlineData(3, true, 28)]
    public async Task TheTutorialGoesOnBehindWhatThePlayerHasHad(int kept, bool hasSummoned, int next)
    {
        var account = await RawSession.SignUp(server.Process);
        // The progress is written between sign-up and the opening of the session, so that opening
        // it has to move the player on. Step 3, for example, becomes 6 without a first summons and
        // 28 with one.
        server.Change(account.Aid, player => (player.user.tutorial_progress, player.has_first_summons) = (kept, hasSummoned));
        using var session = await RawSession.Open(server.Process, account);
        Assert.Equal(next, server.Read(account.Aid).user.tutorial_progress);
    }

    [Fact]
    public async Task TheFirstTenDrawsCountOnceHoweverOftenTheyAreRepeated()
    {
        using var session = await RawSession.Open(server.Process);
        var button = $"\"gacha_id\":{Summons.TutorialDraw},\"count\":10";
        // The first ten are thrown away for a second ten, and only the hash of the second is
        // confirmed. The deeds must then say 10, not 20 or 30.
        await session.Ask("gacha/redraw", $"{{{button}}}");
        var hash = (await session.Ask("gacha/redraw", $"{{{button}}}")).GetProperty("hash");
        await session.Ask("gacha/redraw_confirm", $"{{{button},\"hash\":\"{hash}\",\"tutorial\":null}}");
        Assert.Equal(10, server.Read(session.Account.Aid).deeds.GetValueOrDefault(MissionType.GachaPlay));
    }

    [Fact]
    public async Task TenDrawsAtOnceCountAsTen()
    {
        using var session = await RawSession.Open(server.Process);
        // The stones are set to exactly the price of ten draws, 500, so the call can be paid for
        // once.
        server.Change(session.Account.Aid, static player => player.user.vel = 10 * PriceOfOneDraw);
        await session.Ask("gacha/draw", $"{{\"gacha_id\":{TenDraws},\"count\":10}}");
        Assert.Equal(10, server.Read(session.Account.Aid).deeds.GetValueOrDefault(MissionType.GachaPlay));
    }

    [Fact]
    public void ADrawWhoseAnswerIsLostHappensOnce()
    {
        Enter();
        // Belongings counts what a draw can leave behind. A new unit or memoria adds 1, and a
        // repeated one adds ten soul pieces, which also make 1 after the division by ten. So draws
        // + 1 holds whatever comes out.
        var (stones, draws) = Belongings();

        // One answer gets lost, which the client makes up for by asking again without troubling
        // the player. The server must recognise the repeated call and not draw again.
        server.Process.Command("drop");
        Draw();

        Assert.Equal((stones - PriceOfOneDraw, draws + 1), Belongings());
    }

    [Fact]
    public void ADrawHappensOnceEvenWhenTheSessionRunsOutBeforeItsAnswerArrives()
    {
        Enter();
        var (stones, draws) = Belongings();

        server.Process.Command("drop");
        // The session ends after the draw is stored and before it is repeated, so the repetition
        // has to be recognised across two sessions.
        DrawWhile(() => server.Process.Command("expire"));
        // A further call gives the server the chance to send whatever the client may still lack
        // before the two sides are compared.
        _game.Call<JsonRpc.UnlockInfoRes>((success, error) => Player.UnlockInfo(success.Invoke, error));

        Assert.Equal((stones - PriceOfOneDraw, draws + 1), Belongings());
    }

    [Fact]
    public void ADrawHappensOnceEvenWhenTheServerIsKilledBeforeItsAnswerArrives()
    {
        Enter();
        var (stones, draws) = Belongings();

        server.Process.Command("drop");
        DrawWhile(() =>
        {
            server.Process.Kill();
            // The client has to notice that the server is gone before it comes back. Only then
            // does answering true make it try again, against a server that knows of the draw just
            // from its database.
            Frames.Until(() => ShownError.Message is not null);
            server.Restart();
            ShownError.Answer(true);
        });

        Assert.Equal((stones - PriceOfOneDraw, draws + 1), Belongings());
    }

    [Fact]
    public void WhatAGivenUpDrawBroughtComesWithTheNextAnswer()
    {
        Enter();
        var (stones, draws) = Belongings();

        GiveUp(static onError => Player.GachaDraw(OneDraw, 1, _ => { }, onError));
        // The client has heard nothing yet, so its own numbers are still the old ones although the
        // server has drawn.
        Assert.Equal((stones, draws), Belongings());

        // This call has nothing to do with the draw. Its answer must carry the changes that were
        // missed.
        _game.Call<JsonRpc.UnlockInfoRes>((success, error) => Player.UnlockInfo(success.Invoke, error));
        Assert.Equal((stones - PriceOfOneDraw, draws + 1), Belongings());
    }

    [Fact]
    public void WhatAGivenUpSaleTookIsGoneWithTheNextAnswer()
    {
        Enter();
        var card = Player.memorias![0];
        var sale = new[] { new RewardData { id = card.id, mst_id = card.mst_id, reward_type = RewardType.Memoria, amount = 1 } };
        GiveUp(onError => Player.ExchangeshopSell_item(sale, _ => { }, onError));
        // Things that vanish need the same care as things that arrive: the card is still shown
        // until an answer tells the client to remove it.
        Assert.NotNull(Player.SearchMemoria(card.id));

        _game.Call<JsonRpc.UnlockInfoRes>((success, error) => Player.UnlockInfo(success.Invoke, error));
        Assert.Null(Player.SearchMemoria(card.id));
    }

    [Fact]
    public void ARewardThatWasHandedOutWithoutAnAnswerIsNotOfferedAfterTheNext()
    {
        const int SummonOnce = 20103;
        Enter();
        Draw();
        // The list is fetched first, so that the client knows the mission as achieved and has
        // something outdated to correct.
        _game.Call<JsonRpc.MissionRes>((success, error) => Player.Mission(success.Invoke, error));
        GiveUp(static onError => Player.MissionReceive([SummonOnce], _ => { }, onError));
        Assert.Equal(MissionStatus.Achived, Status());

        _game.Call<JsonRpc.UnlockInfoRes>((success, error) => Player.UnlockInfo(success.Invoke, error));
        Assert.Equal(MissionStatus.Completed, Status());

        static MissionStatus Status() => Player.MissionList!.Single(static mission => mission.mst_mission_id == SummonOnce).status;
    }

    [Fact]
    public void APartySavedWithoutAnAnswerIsThereWithTheNext()
    {
        Enter();
        // Copies are changed, not the client's own parties. Otherwise the swap would already be
        // visible in TeamData and the last check would pass without any answer from the server.
        UserParty[] parties = [.. Player.TeamData!.Take((int)PartyType.Arena).Select(static party => party.Copy())];
        (parties[0].slot1!.unit_id, parties[0].slot2!.unit_id) = (parties[0].slot2!.unit_id, parties[0].slot1!.unit_id);
        GiveUp(onError => Player.TeamEntry(parties[0], parties[1], parties[2], parties[3], parties[4], parties[5], _ => { }, onError));

        _game.Call<JsonRpc.UnlockInfoRes>((success, error) => Player.UnlockInfo(success.Invoke, error));
        Assert.Equal(parties[0].slot1!.unit_id, Player.TeamData![0].slot1!.unit_id);
    }

    [Fact]
    public void AMatchThatTheGameNeverHeardOfCostsNothing()
    {
        Enter();
        var (season, points) = (ArenaSeason.At(DateTime.Now), Player.GetUser()!.battle_point);
        // The first start is taken by the server but unknown to the client. Starting again must
        // lead to one match and one point in all, not two.
        GiveUp(onError => Player.ArenaStart(season, _ => { }, onError));
        _game.Call<JsonRpc.ArenaStartRes>((success, error) => Player.ArenaStart(season, success.Invoke, error));
        Assert.Equal(points - 1, Player.GetUser()!.battle_point);

        // A match that has begun counts as fought when the player leaves it.
        _game.Restart(server.Process);
        _game.LogIn();
        _game.Call<JsonRpc.ArenaRes>((success, error) => Player.ArenaInfo(success.Invoke, error));
        Assert.Equal(points - 1, Player.GetUser()!.battle_point);
    }

    [Fact]
    public void AQuestThatTheGameNeverHeardOfIsPaidForOnce()
    {
        Enter();
        var points = Player.GetUser()!.action_point;
        var code = SetOut();
        // The first run may have begun on the server without the client knowing. Setting out again
        // must not charge the stage's cost a second time.
        GiveUp(onError => Player.QuestSavestateActivate(code, "hash", _ => { }, onError));
        SetOut();
        Assert.Equal(points - MstStage.instance.Search(10100)!.cost, Player.GetUser()!.action_point);

        // The request names a stage by its record, which is StageRecords plus the id, and fills
        // the three empty places of the party with 0.
        int SetOut() => _game.Call<JsonRpc.QuestStartRes>((success, error) =>
            Player.QuestStart(0, QuestMap.StageRecords + 10100, [1, 2, 3, 0, 0, 0], null, 1, success.Invoke, error)).quest_code;
    }

    [Theory]
    [InlineData(null)]
    [InlineData("a mark that only the buyer's device knows")]
    public async Task AStorePurchaseBringsItsStonesOnceAndOnlyToOnePlayer(string? formerMark)
    {
        using var buyer = await RawSession.Open(server.Process);
        using var thief = await RawSession.Open(server.Process);
        var files = (await RawSession.Read(buyer.Client.Post("boot/check", """{"aid":""}""")))
            .GetProperty("current_assets_url").GetString()!;
        // The store is reached beside the game's files, so its address is made from the one that
        // boot/check returns.
        var store = files.Replace("files/", "store/");
        // The mark travels with the purchase as its payload. It is either made from the buyer's
        // user id or, in the second case, a text that does not contain that id.
        var mark = formerMark ?? ReceiptNetworkManager.MarkOf(server.Read(buyer.Account.Aid).user.id);
        var receipt = await RawSession.Read(buyer.Client.PostTo(store + "buy/tomoshibi.stone2", ("payload", mark)));
        // The receipt's text and signature are passed on just as the store returned them, since a
        // signature fits only the exact text it was made for.
        var values = JsonSerializer.Serialize(
            new { mst_product_id = 2, signed_data = receipt.GetProperty("json"), signature = receipt.GetProperty("signature") });
        // When the mark is made from the user id, another player is refused even before the buyer
        // has claimed the purchase.
        if (formerMark is null) Assert.Equal((int)RefusalCode.NotPossible, await thief.Call("receipt/verify_android", values));

        var user = (await buyer.Ask("receipt/verify_android", values))
            .GetProperty("playercommon").GetProperty("update_data").GetProperty("users");
        Assert.Equal((240, 560), (user.GetProperty("valuablevel").GetInt32(), user.GetProperty("vel").GetInt32()));

        // Sending the receipt again is answered as a success, so that a client which missed the
        // first answer can finish. No user data comes with it, because the stones have not
        // changed.
        var again = await buyer.Ask("receipt/verify_android", values);
        Assert.Equal(0, again.GetProperty("res").GetInt32());
        Assert.False(again.GetProperty("playercommon").GetProperty("update_data").TryGetProperty("users", out _));
        // Once the buyer has claimed the purchase, the other player is refused with either kind of
        // mark.
        Assert.Equal((int)RefusalCode.NotPossible, await thief.Call("receipt/verify_android", values));

        // The game hears of it again until it has confirmed it.
        Assert.Equal(1, await CountPending());
        Assert.Equal(0, await CountPending(receipt.GetProperty("signature").GetString()!));

        // Confirms the given signature and then counts what the store still lists under this mark.
        // The purchase must stay listed until its own signature was sent.
        async Task<int> CountPending(string confirmed = "")
        {
            await buyer.Client.PostTo(store + "confirm", ("signature", confirmed));
            return (await RawSession.Read(buyer.Client.PostTo(store + "pending", ("payload", mark)))).GetArrayLength();
        }
    }

    [Theory]
    [InlineData("present", "present_list")]
    [InlineData("mission", "mission_list")]
    public async Task AListThatTheGameForgetsWhenItEndsComesWholeEachTime(string method, string list)
    {
        using var session = await RawSession.Open(server.Process);
        // Nothing happens between the two requests. If the server sent just the changes, the
        // second list would be missing or empty, and a restarted game would have nothing to show.
        for (var i = 0; i < 2; i++)
        {
            var answer = await session.Ask(method, """{"_":0}""");
            Assert.NotEqual(0, answer.GetProperty("playercommon").GetProperty("update_data").GetProperty(list).GetArrayLength());
        }
    }

    [Fact]
    public async Task EachPlayerGetsTheInlineMasterDataUnderTheirOwnNumber()
    {
        using var first = await RawSession.Open(server.Process);
        using var second = await RawSession.Open(server.Process);
        // The first player downloads before the second one asks, so that anything kept for all
        // players together would show in the second answer.
        await first.Call("periodic_connect", """{"type":0}""");
        await first.Call("master/download", """{"_":0}""");

        var answer = await second.Ask("master/download", """{"_":0}""");
        // The count starts at 1 for the second player whatever the first one did, and the tables
        // come in full.
        Assert.Equal(1, answer.GetProperty("last_activity").GetInt32());
        Assert.NotEqual(0, answer.GetProperty("mst_units").GetArrayLength());
    }

    [Fact]
    public void MaintenanceSendsThePlayerToTheTitleAndEnds()
    {
        Enter();
        // The client needs the component that handles maintenance, which is taken from its own
        // node, before the server starts to refuse calls.
        _game.Rpc.Maintenance = _game.Rpc.Node.Get<ForceDisconnection>();
        server.Process.Command("maintenance on");
        var packet = Player.UnlockInfo(_ => { }, _ => { })!;
        Frames.Until(() => ShownError.Message is not null);
        Assert.StartsWith("メンテナンス中です。", ShownError.Message);
        ShownError.Answer(true);
        // The call must be finished after the message is answered, so that nothing goes on waiting
        // for it.
        Assert.True(packet.isDone);

        server.Process.Command("maintenance off");
        _game.LogIn();
    }

    [Fact]
    public async Task ALoginElsewhereEndsThisOne()
    {
        Enter();
        using var other = new RawClient(server.Process);
        // The same account logs in through a second connection, which takes the place of the
        // client's session. The client learns of it at its next call.
        await other.Post("auth/login", $$"""{"aid":"{{LoginController.authid}}","session_token":null}""");

        Player.UnlockInfo(_ => { }, _ => { });
        Frames.Until(() => ShownError.Message is not null);
        Assert.StartsWith("通信に失敗しました。(8)", ShownError.Message);
        ShownError.Answer(true);
    }

    void Enter()
    {
        _game.SignUp("トモ");
        _game.LogIn();
    }

    // Whoever is drawn a second time leaves ten soul pieces.
    (int Stones, int Draws) Belongings() =>
        (Player.GetUser()!.vel, Player.units!.Length + Player.memorias!.Length + ItemManager.GetMySoulPieces().Sum(pieces => pieces.amount) / 10);

    /// <summary>
    /// Waits for the answer, so Player already shows the result when this returns.
    /// </summary>
    void Draw() => _game.Call<JsonRpc.GachaDrawRes>((success, error) => Player.GachaDraw(OneDraw, 1, success.Invoke, error));

    /// <summary>Makes a call that the server takes and whose answer is lost each time, until the player has had enough.</summary>
    void GiveUp(Action<JsonRpc.OnErrorCode> call)
    {
        // One lost answer would be made up for silently. Three are dropped so that the client's
        // own repetitions fail too and it asks the player, who then declines.
        for (var i = 0; i < 3; i++) server.Process.Command("drop");
        int? error = null;
        call(code => error = code);
        Frames.Until(() => ShownError.Message is not null);
        ShownError.Answer(false);
        // The error callback comes after the player's answer. Waiting for it makes sure that the
        // client has let go of the call before the test continues.
        Frames.Until(() => error is not null);
    }

    /// <summary>Draws, and lets something happen after the server has taken the call but before the client tries again.</summary>
    void DrawWhile(Action happening) => _game.Do(done =>
    {
        using var store = new Store(server.Database);
        var player = Player.GetUser()!.id;
        // The stored state is read before the call, as its change is the sign that the server has
        // taken the draw.
        var before = store.LoadPlayer(player);
        Player.GachaDraw(OneDraw, 1, _ => done(), code => _game.Errors.Add($"{code}"));
        // One short step sends the call. After it no frames run while the store is watched, so the
        // client cannot repeat the call before the happening.
        Runtime.Step(0.01);
        Assert.True(SpinWait.SpinUntil(() => store.LoadPlayer(player) != before, TimeSpan.FromMinutes(2)));
        happening();
    });
}
