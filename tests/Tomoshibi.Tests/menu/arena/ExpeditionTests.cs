using Tomoshibi.Engine;
using Tomoshibi.Game.Common;

namespace Tomoshibi.Tests;

/// <summary>How an expedition stands goes by what the server knows and the clock, also after the game was closed.</summary>
public sealed class ExpeditionTests : IDisposable
{
    const string Unset = TimeUtil.TIMESTAMP_EMPTY;

    readonly TestFolders folders = new();

    public void Dispose() => folders.Dispose();

    [Theory]
    [InlineData(null, null, false, ExpeditionStatusType.Prepare)]
    [InlineData(-60, 60, false, ExpeditionStatusType.Doing)]
    [InlineData(-120, -60, false, ExpeditionStatusType.Done)]
    [InlineData(-120, -60, true, ExpeditionStatusType.Ready)]
    public void TheStatusFollowsTheClock(int? started, int? back, bool isReceived, ExpeditionStatusType expected)
    {
        var manager = Arrive(started, back, isReceived);
        manager.SelectExpeditionMstId = 2;
        manager.SelectUnitList = [new() { id = 20 }];
        manager.UpdateExpeditionStatus();
        Assert.Equal(expected, manager.ExpdStatus);
        // Whatever was chosen meanwhile: those who are away are who was sent.
        Assert.Equal(manager.IsInExpedition ? (1, 10L) : (2, 20L), (manager.SelectExpeditionMstId, manager.SelectUnitList[0].id));
    }

    static ExpeditionManager Arrive(int? started, int? back, bool isReceived)
    {
        TestRules.Set(new(), new()
        {
            units = [new() { id = 10 }],
            team_data = [.. Enumerable.Range(1, 7).Select(static number => new UserParty { seq = number, slot1 = new() { unit_id = 10 } })],
            expedition_data = new() { mst_expedition_id = 1, started_at = At(started), limited_at = At(back), received_at = isReceived ? At(0) : Unset },
        });
        return new Node("Expeditions").Add<ExpeditionManager>();
    }

    static string At(int? minutes) => minutes is { } some ? Time.LocalNow.AddMinutes(some).ToString(TimeUtil.TIME_FORMAT_HYPHEN) : Unset;
}
