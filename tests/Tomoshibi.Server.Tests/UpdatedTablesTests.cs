/*
 * Plants ids that no table knows in a stored player and then calls a running server, to see that
 * requests still succeed and nothing blocks the player. The server is shared through the class
 * fixture; _server.Change and _server.Read reach the stored player directly, while RawSession
 * sends the requests.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

/// <summary>Players keep what they have met while updates of the game take rows of its tables away.</summary>
public sealed class UpdatedTablesTests : IClassFixture<RunningServer>
{
    /// <summary>
    /// The test rests on no table having a row with this id.
    /// </summary>
    const int Gone = 987654;

    readonly RunningServer _server;

    public UpdatedTablesTests(RunningServer server)
    {
        _server = server;
        MasterDecoder.SetupMaster(ShippedTables.Read());
    }

    [Fact]
    public async Task WhatIsNoLongerInTheTablesHoldsNobodyUp()
    {
        using var session = await RawSession.Open(_server.Process);
        var aid = session.Account.Aid;
        _server.Change(aid, static player =>
        {
            player.expedition_data = new() { mst_expedition_id = Gone, started_at = "2026-01-01 00:00:00", limited_at = "2026-01-01 01:00:00", received_at = Stamps.Unset };
            player.known_units[Gone] = player.seen_cards[Gone] = "2026-01-01 00:00:00";
            player.support_chars.Add(new() { id = player.NextId(), mst_id = Gone, level = 1 });
            // The code has to match the quest_code sent below. last_id is read right after NextId
            // made the support character's id, so the companion is the one whose row is gone.
            player.quest = new() { code = 77, stage = MstStage.instance.list[0].id, companion = player.last_id };
            // One present that cannot be given and one that can, to show that the first does not
            // hold up the second.
            foreach (var item in new[] { Gone, MstItem.instance.list[^1].id }) Presents.Add(player, RewardType.Item, item, 1, "", DateTime.Now);
        });

        Assert.Equal(0, await session.Call("quest/finish", """{"cleared":1,"quest_code":"77","units":[],"tutorial":null}"""));
        Assert.Equal(0, await session.Call("expedition/finish", """{"_":0}"""));
        Assert.False(Expeditions.IsUnderWay(_server.Read(aid).expedition_data));
        Assert.Equal(0, await session.Call("collection/unit", """{"_":0}"""));
        Assert.Equal(0, await session.Call("collection/memoria", """{"_":0}"""));

        // Read only after the calls above, so that presents they may have added are asked for too.
        var gifts = _server.Read(aid).present_list;
        Assert.Equal(0, await session.Call("present/receive", $$"""{"present_id_list":[{{string.Join(',', gifts.Select(static gift => gift.id))}}]}"""));
        // The unknown item stays in the list instead of being lost, and all the others have been
        // taken.
        Assert.Equal([Gone], _server.Read(aid).present_list.Select(static gift => gift.mst_id));
    }
}
