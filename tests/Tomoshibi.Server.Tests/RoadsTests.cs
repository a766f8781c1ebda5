/*
 * Checks expeditions and the dictionary of people by calling a ClockedServer in process and then
 * looking at its player's state. xUnit makes a new instance for each test, so InitializeAsync
 * gives each its own _game at the same fixed noon, while the RunningServer is shared. Tests set
 * the player's state directly where playing up to it would take too long or be refused.
 */
namespace Tomoshibi.Server.Tests;

/// <summary>Whom and what the player meets on the way.</summary>
public sealed class RoadsTests(RunningServer server) : IClassFixture<RunningServer>, IAsyncLifetime
{
    const int UsualRoad = 1;
    const int ItsRareSight = 5;

    ClockedServer _game = null!;

    public async Task InitializeAsync() => _game = await ClockedServer.Start(server, "2026-04-06 12:00:00");

    public async Task DisposeAsync() => await _game.DisposeAsync();

    [Fact]
    public void NowAndThenAnExpeditionFindsTheRareSightOfItsRoad()
    {
        var found = new Dictionary<int, int>();
        for (var i = 0; i < 300; i++)
        {
            // Without this reset the player would still be on the road from the round before. The
            // request names road 1 each time; the server decides which road is stored.
            _game.Player.expedition_data = PlayerState.NoExpedition;
            _game.Ask<JsonRpc.ExpeditionStartRes>("expedition/start",
                """{"mst_expedition_id":1,"team_data":{"seq":7,"slot1":{"unit_id":1},"support_index":5,"support_char_id":0}}""");
            var road = _game.Player.expedition_data.mst_expedition_id;
            found[road] = found.GetValueOrDefault(road) + 1;
        }

        Assert.Equal([UsualRoad, ItsRareSight], found.Keys.Order());
        // Integer division: of 300 rounds, 59 rare ones still pass (241 / 4 is 60), but 60 don't
        // (240 / 4 is 60).
        Assert.True(found[ItsRareSight] < found[UsualRoad] / 4);

        // Sets out a day before the game's clock, so the expedition is due. Finishing it leaves
        // the player on the usual road, not on the rare one.
        _game.Player.expedition_data = Expeditions.SetOut(ItsRareSight, Stamps.Parse("2026-04-05 12:00:00"));
        _game.Ask<JsonRpc.ExpeditionFinishRes>("expedition/finish", "{}");
        Assert.Equal(UsualRoad, _game.Player.expedition_data.mst_expedition_id);
    }

    [Fact]
    public async Task AfterAnEventNobodySetsOutForItsRoadButWhoIsThereComesBack()
    {
        var festival = MstExpedition.instance.list.Find(static row => row.eventId > 0)!;
        // Three dollar signs, because the JSON itself ends in two closing braces, which two dollar
        // signs would take for the end of a hole.
        var start = $$$"""{"mst_expedition_id":{{{festival.id}}},"team_data":{"seq":7,"slot1":{"unit_id":1},"support_index":5,"support_char_id":0}}""";
        _game.Ask<JsonRpc.ExpeditionStartRes>("expedition/start", start);

        var end = Stamps.Parse(MstWorld.instance.Search(festival.eventId)!.endAt);
        await using var later = await ClockedServer.Start(server, end.AddDays(1).ToStamp());
        // Put in place by hand, since a start at this time is refused, as the last line shows.
        later.Player.expedition_data = Expeditions.SetOut(festival.id, end);
        later.Ask<JsonRpc.ExpeditionFinishRes>("expedition/finish", "{}");
        Assert.Equal(RefusalCode.ExpeditionOver, Assert.Throws<RefusalException>(() => later.Ask<JsonRpc.ExpeditionStartRes>("expedition/start", start)).Code);
    }

    [Fact]
    public void TheDictionaryTellsWhomThePlayerHasOnlyMet()
    {
        var owned = _game.Player.units.Select(unit => UnitManager.GetSeriesID(unit.mst_id)).ToHashSet();
        _game.Ask<JsonRpc.QuestStartRes>("quest/start",
            """{"difficulty":0,"stage_id":1010100,"unit_ids":[1],"support_data":{"id":1000012,"seq":6,"npc_id":0},"party_number":1}""");
        _game.Player.arena_point = 12_000; // rivals of that grade have people in their parties whom a new player lacks
        // The season is worked out from the same moment as the game's clock in InitializeAsync;
        // the two must be changed together.
        _game.Ask<JsonRpc.ArenaStartRes>("arena/start", $$"""{"arena_id":{{ArenaSeason.At(Stamps.Parse("2026-04-06 12:00:00"))}}}""");

        var people = _game.Ask<JsonRpc.CollectionUnitRes>("collection/unit", "{}").units!;
        // Compared by series, so another form of somebody the player owns doesn't count as a
        // stranger. Category 1 marks those only met, 2 those owned.
        var strangers = people.Where(person => !owned.Contains(UnitManager.GetSeriesID(person.mst_id))).ToArray();
        Assert.NotEmpty(strangers);
        Assert.All(strangers, static person => Assert.Equal(1, person.category));
        Assert.All(_game.Player.units, unit => Assert.Equal(2, people.First(person => person.mst_id == unit.mst_id).category));
    }
}
