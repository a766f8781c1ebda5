/*
 * Draws, logs in and moves accounts on a real server process while answers get lost, sessions
 * compete or the process is killed. RawSession numbers the calls: InTurn writes Counter + 1 into
 * the body, and Counter moves only when an answer has been read, so a call whose answer was lost
 * is repeated under the same number. Tests of draws begin with SignUp, which fills the purse, and
 * end with Check, which compares the stored player with the number of draws. The tests share one
 * server, so each makes its own account.
 */
using System.Net;
using System.Text.Json;

namespace Tomoshibi.Server.Tests;

/// <summary>Calls that cross each other, and a server that dies among them: what was paid was drawn, once.</summary>
public sealed class RoughTimesTests(RunningServer server) : IClassFixture<RunningServer>
{
    const string Draw = """{"gacha_id":1,"count":1,"tutorial":null}""";
    const int Price = 50;
    const int Stones = 1_000_000;

    [Fact]
    public async Task ACallThatArrivesManyTimesAtOnceHappensOnce()
    {
        using var session = await RawSession.Open(server.Process, await SignUp());
        // Built once, so that all twenty posts carry the same number. Each must get a good answer,
        // though only one draw may happen.
        var body = session.InTurn(Draw);
        var answers = await Task.WhenAll(Enumerable.Range(0, 20).Select(_ => session.Post("gacha/draw", body)));

        Assert.All(answers, answer => Assert.Equal(HttpStatusCode.OK, answer.StatusCode));
        Assert.Equal(1, Check(session));
    }

    [Fact]
    public async Task AThousandDrawsWhoseAnswersGetLostAtRandomAreEachPaidOnce()
    {
        using var session = await RawSession.Open(server.Process, await SignUp());
        // A fixed seed, so that the same draws lose their answers in each run.
        var random = new Random(7);
        for (var draws = 0; draws < 1000; draws++)
        {
            // Some get lost again when they are repeated.
            while (random.Next(4) == 0)
            {
                server.Process.Command("drop");
                // The answer never arrives, so Counter stays. With Counter at 12, this sends call
                // 13, and so does the Call below; the server must not draw twice for it.
                await Assert.ThrowsAnyAsync<HttpRequestException>(() => session.Post("gacha/draw", session.InTurn(Draw)));
            }

            Assert.Equal(0, await session.Call("gacha/draw", Draw));
        }

        Assert.Equal(1000, Check(session));
    }

    [Fact]
    public async Task OfTwoSessionsOnlyTheNewerPlays()
    {
        using var old = await RawSession.Open(server.Process, await SignUp());
        // Logging in to the same account again puts the older session out: its calls get protocol
        // error 8, which Call answers as -8.
        using var current = await RawSession.Open(server.Process, old.Account);
        // ToList starts the ten calls now. Without it they would only begin in WhenAll, after the
        // newer session has finished its draws.
        var calls = Enumerable.Range(0, 10).Select(async _ => Assert.Equal(-8, await old.Call("gacha/draw", Draw))).ToList();
        for (var i = 0; i < 5; i++) Assert.Equal(0, await current.Call("gacha/draw", Draw));
        await Task.WhenAll(calls);

        Assert.Equal(5, Check(current));
    }

    [Fact]
    public async Task WhoeverPlaysOnIntoANewDayLogsInAgainWhenTheyComeHome()
    {
        using var old = await RawSession.Open(server.Process);
        // Writes to the database while the server runs, so the test also needs the server to take
        // notice of what changed there.
        server.Change(old.Account.Aid, static player =>
        {
            player.login_bonus_day = player.day.AddDays(-1);
            player.user.logged_in_at = DateTime.Now.AddDays(-1).ToStamp();
        });
        // The field "_" is there for InTurn, which puts a comma before last_activity; an empty
        // object would turn into broken JSON.
        Assert.Equal(0, await old.Call("unlock/info", "{\"_\":0}"));
        Assert.Equal(-(int)ProtocolNumber.SessionTimeout, await old.Call("team/info", "{\"_\":0}"));

        using var current = await RawSession.Open(server.Process, old.Account);
        Assert.Equal(0, await current.Call("team/info", "{\"_\":0}"));
    }

    [Fact]
    public async Task AServerKilledInTheMiddleOfADrawHasKeptAllOfItOrNothing()
    {
        var account = await SignUp();
        for (var (round, draws) = (0, 0); round < 5; round++)
        {
            using var session = await RawSession.Open(server.Process, account);
            // Counts on from the draws of earlier rounds, as the account stays the same. A draw
            // that was stored but not answered is thus part of the next round's start.
            var answered = draws;
            var drawing = Task.Run(async () =>
            {
                // Ends only with an exception, when the server is gone. The count goes up after a
                // good answer, so the call that fails isn't counted.
                for (; ; answered++) Assert.Equal(0, await session.Call("gacha/draw", Draw));
            });
            await Task.Delay(50 + Random.Shared.Next(100));
            server.Process.Kill();
            // Must come before the restart: the new server has the same address, and the loop
            // could go on drawing there.
            await Assert.ThrowsAnyAsync<HttpRequestException>(() => drawing);
            server.Restart();

            draws = Check(session);
            Assert.InRange(draws, answered, answered + 1); // the last one may have lost its answer only
        }
    }

    [Fact]
    public async Task AServerWhoseKeyAPowerCutEmptiedStartsWithANewOne()
    {
        // The file is emptied under the running server and read at the restart. SignUp makes a new
        // client, which compares with the certificate of the new process.
        File.WriteAllBytes(server.Certificate, []);
        server.Restart();
        await RawSession.SignUp(server.Process);
    }

    [Fact]
    public async Task ATransferCodeWorksUntilTheNewDeviceHasCalled()
    {
        using var old = await RawSession.Open(server.Process);
        var code = await CodeOf(old);
        server.Process.Command("drop");
        await Assert.ThrowsAnyAsync<HttpRequestException>(() => TakeOver(old.Client, code));
        // The move took place although its answer was lost, so the old device is out already.
        Assert.Equal(-8, await old.Call("unlock/info", "{\"_\":0}"));

        // The same code works again, even with the new uid that TakeOver makes for each try. Only
        // the call after it uses the code up.
        using var current = await Open(await TakeOver(old.Client, code));
        Assert.Equal(0, await current.Call("unlock/info", "{\"_\":0}"));
        Assert.Equal((int)RefusalCode.WrongTransferCode, (await TakeOver(old.Client, code)).GetProperty("res").GetInt32());

        var login = await RawSession.Read(old.Client.Post("auth/login", $$"""{"aid":"{{old.Account.Aid}}","session_token":null}"""));
        Assert.Equal((int)RefusalCode.UnknownAccount, login.GetProperty("res").GetInt32());
        Assert.Equal(0, await current.Call("unlock/info", "{\"_\":0}"));
    }

    [Fact]
    public async Task AFightThatACompanyLeavesBehindOnTheOldDeviceCostsNothing()
    {
        using var old = await RawSession.Open(server.Process);
        server.Change(old.Account.Aid, static player =>
        {
            (player.user.is_tutorial_end, player.user.action_point) = (1, player.user.max_action_point - 5);
            // The fight's cost is the 5 points missing above: with a maximum of 20, the player has
            // 15 and must be back at 20 after the move.
            player.quest = new QuestRun { stage = 10100, cost = 5, has_begun = true };
        });
        using var current = await Open(await TakeOver(old.Client, await CodeOf(old)));
        Assert.Equal(0, await current.Call("quest", """{"world_type":1,"world_id":1}"""));
        var user = server.Read(current.Account.Aid).user;
        Assert.Equal(user.max_action_point, user.action_point);
    }

    static async Task<string> CodeOf(RawSession session)
    {
        var code = (await session.Ask("user/get_transfer_code", "{\"_\":0}")).GetProperty("transfer").GetProperty("code").GetString()!;
        Assert.Equal(0, await session.Call("user/set_transfer_pass", $$"""{"code":"{{code}}","pass":"lantern1"}"""));
        return code;
    }

    /// <summary>
    /// Takes the answer to a transfer. A refused one has no aid, so GetProperty throws here.
    /// </summary>
    Task<RawSession> Open(JsonElement account) =>
        RawSession.Open(server.Process, (account.GetProperty("aid").GetString()!, account.GetProperty("skey").GetString()!));

    /// <summary>
    /// Sent without a session or encryption. The pass must be the one that CodeOf sets.
    /// </summary>
    static Task<JsonElement> TakeOver(RawClient client, string code) => RawSession.Read(
        client.Post("auth/transfer", $$"""{"uid":"{{JsonRpc.NewGuid()}}","code":"{{code}}","pass":"lantern1"}"""));

    /// <summary>Makes an account that can draw for a long time.</summary>
    async Task<(string Aid, string Skey)> SignUp()
    {
        var account = await RawSession.SignUp(server.Process);
        server.Change(account.Aid, static player => player.user.vel = Stones);
        return account;
    }

    /// <summary>Answers how many draws the player has had, after making sure that each was paid and brought something.</summary>
    int Check(RawSession session)
    {
        // Read from the database, not from answers, so it shows what was really kept.
        var player = server.Read(session.Account.Aid);
        var draws = player.deeds.GetValueOrDefault(MissionType.GachaPlay);
        Assert.Equal((Stones - draws * Price, draws), (player.user.vel, player.player_info.payments));
        var cards = player.memorias.Count + player.present_list.Count(static present => present.type == UserPresentType.Memoria); // there is room for some only
        // A draw brings a person, a card or ten pieces; only the sum of the pieces is divided by
        // 10. Before any draw the sum is 8, so after 1000 draws it must be 1008, with 950,000
        // stones left.
        Assert.Equal(5 + 3 + draws,
            player.units.Count + cards + player.items.Where(item => item.mst_item_id is > 4000 and < 4100).Sum(pieces => pieces.amount) / 10);
        return draws;
    }
}
