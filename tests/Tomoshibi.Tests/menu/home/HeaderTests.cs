/*
 * Checks the strip at the top of the menu: name, rank, experience, money and the points that come
 * back with time. One test seeds the player, builds the header on a canvas and reads its texts. It
 * then measures that an unchanged strip allocates nothing, moves the clock and reads the points
 * again.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class HeaderTests : IDisposable
{
    readonly TestFolders _folders = new();
    /// <summary>
    /// Field initialisers run before the constructor's body, so folders and clock are in place when
    /// the parts are registered.
    /// </summary>
    readonly TestClock _clock = TestClock.Start("2026-05-01 12:00:00");

    public HeaderTests() => GameParts.Register();

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void TheStripShowsWhoThePlayerIsAndCountsThePointsOn()
    {
        TestRules.Set(
            new()
            {
                mst_user_level_exps =
                [
                    new() { id = 1, level = 1 },
                    new() { id = 2, level = 2, exp = 100 },
                    new() { id = 3, level = 3, exp = 300 },
                ],
            },
            new()
            {
                users = new()
                {
                    id = 7, name = "<b>灯", level = 2, exp = 150, zec = 1234567, vel = 50,
                    action_point = 10, max_action_point = 50, action_point_recover_interval = 180,
                    last_action_point_at = "2026-05-01 11:56:40",
                    battle_point = 2, max_battle_point = 5, battle_point_recover_interval = 1800,
                    last_battle_point_at = "2026-05-01 12:00:00",
                },
            });
        new UINode("Canvas") { Components = { new Canvas() } }.Children.Add(Templates.Build(() => HeaderTemplate.Build().Node));
        Frames.Run(0.2);

        var (who, means) = (Node.FindComponent<MainHeaderParamView>()!, Node.Find("SubParamView")!.Get<SubHeaderParamView>()!);
        // The gauge runs from the start of level 2 to that of level 3: (150 - 100) / (300 - 100) =
        // 0.25. The tag in the name is shown as typed, not taken as markup.
        Assert.Equal(("<b>灯", "2", 0.25f), (who._UserName.Value, who._UserRank.Value, who._ExpGauge.Value));
        // The last point came 200 seconds ago. At 180 seconds a point that makes one more, 11, and
        // leaves 20 towards the next, so 160 remain: 02:40.
        Assert.Equal(("11/50", "02:40", "1,234,567", "50"),
            (means._APNumber.Value, means._APTimer.Value, means._ZecNumber.Value, means._VelNumber.Value));
        Assert.Equal(("2/5", "00:00", 2), (means._BPNumber.Value, means._BPTimer.Value, means._BPGauge.Count(light => light.IsON)));

        // Lets first-time work finish, as its allocations would spoil the count that follows.
        Frames.Run(2);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames.Run(0.5);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        // Action points: 200 + 1801 = 2001 seconds give 11 points with 21 left over, so 159
        // remain. Battle points: 1801 seconds give one point with 1 left over, so 1799 remain.
        _clock.Pass(1801);
        Frames.Run(0.2);
        Assert.Equal(("21/50", "02:39"), (means._APNumber.Value, means._APTimer.Value));
        Assert.Equal(("3/5", "29:59", 3), (means._BPNumber.Value, means._BPTimer.Value, means._BPGauge.Count(light => light.IsON)));
    }
}
