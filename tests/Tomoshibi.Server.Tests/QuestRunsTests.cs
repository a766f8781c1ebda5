/*
 * Checks the costs of quests, when they are given back, and what a finished run brings. Some tests
 * send requests to the shared server through RawSession and look at the stored player afterwards.
 * Others start a ClockedServer with a fixed time, whose Player they read and change directly
 * between requests, or call QuestRewards.Give without a server. A run goes from quest/start, which
 * pays, through quest/savestate_activate, which makes it count as begun, to quest/finish or
 * quest/continue.
 */
using System.Text.Json;
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

/// <summary>What setting out costs and what coming back brings.</summary>
public sealed class QuestRunsTests : IClassFixture<RunningServer>
{
    const int FirstStage = 10100;
    const int FilmOnly = 10200; // no companion comes along

    readonly RunningServer _server;

    public QuestRunsTests(RunningServer server)
    {
        _server = server;
        // The tests look up rows themselves, so the tables are needed here as well as in the
        // server.
        MasterDecoder.SetupMaster(ShippedTables.Read());
    }

    [Fact]
    public async Task TheCompanionOfThePartyGrowsWithItUpToItsLimit()
    {
        using var session = await RawSession.Open(_server.Process);
        var (before, gained) = (_server.Read(session.Account.Aid).support_chars[0], 0);
        var answer = default(JsonElement);
        // A run may bring less than a level's worth, so it is repeated until 200 points are
        // gathered. The companion must then hold exactly the sum that the answers reported and
        // stand at level 2.
        while (gained < 200)
        {
            answer = await Play(session, FirstStage);
            gained += answer.GetProperty("exp").GetInt32();
        }

        var grown = answer.GetProperty("playercommon").GetProperty("update_data").GetProperty("support_chars")[0];
        Assert.Equal((before.id, gained, 2), (grown.GetProperty("id").GetInt64(), grown.GetProperty("exp").GetInt32(), grown.GetProperty("level").GetInt32()));

        var limit = SupportCharManager._GetTargetExpTable(type: 100, level: 10)!.exp;
        // One point is missing to level 10. The next run brings more than that, but the companion
        // stops at the limit and the rest is lost.
        _server.Change(session.Account.Aid, player => (player.support_chars[0].level, player.support_chars[0].exp) = (9, limit - 1));
        await Play(session, FirstStage);
        Assert.Equal((10, limit), Companion(session));
        _server.Change(session.Account.Aid, player =>
        {
            // With all stages won the film can be entered at once. The companion is set back to
            // the start, so that any experience it got by mistake would be seen.
            player.cleared_stages.AddRange(MstStage.instance.list.Select(stage => stage.id));
            (player.support_chars[0].level, player.support_chars[0].exp) = (1, 0);
        });
        await Play(session, FilmOnly);
        Assert.Equal((1, 0), Companion(session));
    }

    [Fact]
    public void TrainingAlwaysBringsAllThatItShows()
    {
        var today = Stamps.Parse("2027-01-09 12:00:00");
        var player = NewPlayer.Make(1, "トモ", today);
        foreach (var stage in MstStage.instance.list.Where(static stage => SPQuestCommon.IsStageIDSPQuest(stage.id)))
        {
            var found = QuestRewards.Give(player, new QuestRun { stage = stage.id }, [1], today).rewards!.Select(static reward => reward.mst_id);
            int[] shown = [stage.exhibitId1, stage.exhibitId2, stage.exhibitId3, stage.exhibitId4];
            // A place with 0 shows nothing and is left out. Every thing shown must be among the
            // rewards of a single run, which rules out rewards left to chance.
            Assert.Empty(shown.Where(static thing => thing > 0).Except(found));
        }
    }

    [Fact]
    public void ANewLevelFillsTheActionPoints()
    {
        var player = NewPlayer.Make(1, "トモ", DateTime.Now);
        var user = player.user;
        // The first win passes the threshold to level 2 and fills the points.
        user.exp = UserManager.GetLevelAndNextExp(0).NextExp - 1;
        foreach (var isNew in new[] { true, false })
        {
            // The points are emptied before both wins. The second one stays within level 2, so
            // they have to remain at 0.
            user.action_point = 0;
            QuestRewards.Give(player, new QuestRun { stage = FirstStage }, [1], DateTime.Now);
            Assert.Equal((2, isNew ? user.max_action_point : 0), (user.level, user.action_point));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // by a key, whose runs don't count
    public async Task ARunThatNeverBeganComesBackEvenIfItWasTheLastOfTheDay(bool byKey)
    {
        await using var monday = await ClockedServer.Start(_server, "2026-04-06 12:00:00");
        var (player, world) = (monday.Player, MstWorld.instance.Search(51)!);
        // The player is put past the tutorial, where a new start gives the points back even for a
        // fight that has begun.
        player.user.is_tutorial_end = 1;
        var start = StartOf(MstStage.instance.list.Find(stage => QuestMap.WorldOf(stage) == world)!.id);
        // Without a key one of the three runs is left. With a key all three are used, so it is the
        // key that lets the player in.
        player.runs_today[world.id] = byKey ? 3 : 2;
        if (byKey) QuestMap.OpenByKey(player, world, Stamps.Parse("2026-04-06 12:00:00"));
        var points = player.user.action_point;

        monday.Ask<JsonRpc.QuestStartRes>("quest/start", start);
        Assert.True(player.user.action_point < points);
        // Asking for the list shows that the run never began: the points return, and the world is
        // open with 1 run left, or with 0 when the key opened it.
        var shown = monday.Ask<JsonRpc.QuestListbytypeRes>("quest/listByType", """{"world_types":[5]}""").worlds!.Single(shown => shown.id == world.id);
        Assert.Equal((true, byKey ? 0 : 1, points), (shown.is_open, shown.limit_count, player.user.action_point));
        monday.Ask<JsonRpc.QuestStartRes>("quest/start", start);

        // The start before this one was not activated either, so it is given back and does not
        // block another.
        var last = monday.Ask<JsonRpc.QuestStartRes>("quest/start", start);
        // From here on the run counts. Without a key it is the last of the day, and the next start
        // is refused.
        monday.Ask<JsonRpc.QuestSavestate_activateRes>("quest/savestate_activate", $$"""{"quest_code":{{last.quest_code}},"save_hash":"hash"}""");
        if (!byKey) Assert.Equal(RefusalCode.Closed, Assert.Throws<RefusalException>(() => monday.Ask<JsonRpc.QuestStartRes>("quest/start", start)).Code);
        // Without a key the count went from 2 to 3. With one it stays at the 3 it was set to.
        Assert.Equal(3, player.runs_today[world.id]);
    }

    /// <summary>Until it is won, the tutorial leads nowhere else: each new start must give the points of the last one back.</summary>
    [Fact]
    public async Task AFirstFightCanBeGivenUpAsOftenAsOneLikes()
    {
        await using var game = await ClockedServer.Start(_server, "2026-04-06 12:00:00");
        var points = game.Player.user.action_point;
        // Each run is activated, which would normally make its cost final. After twenty rounds
        // just the cost of the latest is missing.
        for (var i = 0; i < 20; i++)
        {
            var code = game.Ask<JsonRpc.QuestStartRes>("quest/start", StartOf(FirstStage)).quest_code;
            game.Ask<JsonRpc.QuestSavestate_activateRes>("quest/savestate_activate", $$"""{"quest_code":{{code}},"save_hash":"hash"}""");
        }

        Assert.Equal(points - game.Player.quest!.cost, game.Player.user.action_point);
    }

    [Fact]
    public async Task OnlyThoseWhoSetOutStandInTheParty()
    {
        using var session = await RawSession.Open(_server.Process);
        var party = (await session.Ask("quest/start", StartOf(FirstStage))).GetProperty("party");
        Assert.Equal([1, 2, 3, 0, 0, 0], Enumerable.Range(1, 6).Select(place => party.GetProperty($"slot{place}").GetProperty("unit_id").GetInt32()));
        // A party of six empty places is refused at the start.
        Assert.Equal((int)RefusalCode.NotPossible, await session.Call("quest/start", StartOf(FirstStage).Replace("1,2,3", "0,0,0")));
    }

    [Fact]
    public async Task APartyWithNobodyOnTheFieldPaysNothing()
    {
        await using var game = await ClockedServer.Start(_server, "2026-04-06 12:00:00");
        var (player, party) = (game.Player, game.Player.team_data[0]);
        var points = (player.user.action_point, player.user.battle_point);
        (party.support_index, party.slot5!.unit_id) = (1, 1);
        // Somebody still stands in the fifth place, so the party is not empty, but the first three
        // places are. The request goes on naming units 1, 2 and 3.
        foreach (var place in new[] { party.slot1, party.slot2, party.slot3 }) place!.unit_id = 0;
        // Parties are kept at their seq minus one. The arena's is replaced by a new one without
        // members.
        player.team_data[(int)PartyType.Arena - 1] = new UserParty { seq = (int)PartyType.Arena }.Copy();

        Assert.Throws<RefusalException>(() => game.Ask<JsonRpc.QuestStartRes>("quest/start", StartOf(FirstStage)));
        Assert.Throws<RefusalException>(() => game.Ask<JsonRpc.ArenaStartRes>(
            "arena/start", $$"""{"arena_id":{{ArenaSeason.At(Stamps.Parse("2026-04-06 12:00:00"))}}}"""));
        // Both kinds of points are compared after both refusals, so the check for fighters must
        // come before any payment.
        Assert.Equal(points, (player.user.action_point, player.user.battle_point));
    }

    [Fact]
    public async Task ADefeatWhosePaymentMayBeUnheardIsNotPaidForTwice()
    {
        await using var game = await ClockedServer.Start(_server, "2026-04-06 12:00:00");
        var user = game.Player.user;
        var code = game.Ask<JsonRpc.QuestStartRes>("quest/start", StartOf(FirstStage)).quest_code;
        game.Ask<JsonRpc.QuestSavestate_activateRes>("quest/savestate_activate", $$"""{"quest_code":{{code}},"save_hash":"hash"}""");
        // Going on costs 50: two times within one login bring 200 down to 100.
        user.vel = 200;
        GoOn();
        GoOn();
        Assert.Equal(100, user.vel);

        // The answer may get lost again.
        foreach (var login in new[] { "2026-04-06 12:05:00", "2026-04-06 12:10:00" })
        {
            // A new login is a sign that the client may have missed the last answer. The first
            // time after it is therefore free, and this holds again for the next login.
            user.logged_in_at = login;
            GoOn();
            Assert.Equal(100, user.vel);
        }

        // No login came in between, so this is a new defeat and is paid for.
        GoOn();
        Assert.Equal(50, user.vel);

        // Each request is the same, with the same code and hash, so the server cannot tell a
        // repetition from the request alone.
        void GoOn() => game.Ask<JsonRpc.QuestContinueRes>("quest/continue", $$"""{"quest_code":{{code}},"save_hash":"hash"}""");
    }

    (int Level, int Exp) Companion(RawSession session)
    {
        var companion = _server.Read(session.Account.Aid).support_chars[0];
        return (companion.level, companion.exp);
    }

    static async Task<JsonElement> Play(RawSession session, int stage)
    {
        // The code from the start goes into the finish, which reports a win. The run is finished
        // without being activated first.
        var start = await session.Ask("quest/start", StartOf(stage));
        return await session.Ask("quest/finish",
            $$"""{"option":[],"cleared":1,"quest_code":"{{start.GetProperty("quest_code")}}","enemy_ids":[],"units":[{"id":1}],"battle_report":null,"tutorial":null}""");
    }

    /// <summary>
    /// Asks for a start with units 1, 2 and 3 from party 1 and without a helper. The stage is named
    /// by its record, StageRecords plus the id.
    /// </summary>
    static string StartOf(int stage) =>
        $$"""{"difficulty":0,"stage_id":{{QuestMap.StageRecords + stage}},"unit_ids":[1,2,3,0,0,0],"support_data":null,"party_number":1}""";
}
