/*
 * Checks what UserManager works out for the player: points that return with time, amounts shown in
 * headers, the player's level, constants and the leader. The tests run against a clock that starts
 * at noon and moves on when a test passes time. Set puts one user, one unit and small master
 * tables in place, and the static getters of UserManager then read from them. Dispose stops the
 * runtime after each case.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class UserRuleTests : IDisposable
{
    readonly TestClock _clock = TestClock.Start("2026-04-01 12:00:00");

    public void Dispose() => Runtime.Stop();

    /// <summary>
    /// The first level row leaves exp at 0, so the levels begin at 0, 30 and 100. The constant "x"
    /// is not a number, so reading it as one cannot succeed.
    /// </summary>
    static void Set(User user) => TestRules.Set(new()
    {
        mst_constants =
        [
            new() { id = 1, value = "100" },
            new() { id = 33, value = "1.5" },
            new() { id = 35, value = "0.25" },
            new() { id = 42, value = "x" },
        ],
        mst_user_level_exps = [new() { id = 1, level = 1 }, new() { id = 2, level = 2, exp = 30 }, new() { id = 3, level = 3, exp = 100 }],
    }, new() { users = user, units = [new() { id = 8, mst_id = 80 }] });

    /// <summary>
    /// Regained points are whole intervals since the counted time: 899 seconds hold two of 300, 900
    /// hold three. A time ahead of the clock takes points away, also in whole intervals, and stops
    /// at 0. An unreadable time or an interval of 0 leaves the stored points. The case of year 1
    /// has more elapsed seconds than an int can hold.
    /// </summary>
    [Theory]
    [InlineData(10, 50, 300, "2026-04-01 11:45:01", 12)] // 899 seconds
    [InlineData(10, 50, 300, "2026-04-01 11:45:00", 13)]
    [InlineData(10, 50, 300, "2026-04-01 08:40:00", 50)]
    [InlineData(10, 50, 1, "0001-01-02 00:00:00", 50)]
    [InlineData(10, 50, 300, "2026-04-01 12:04:59", 10)] // the player's clock is behind
    [InlineData(10, 50, 300, "2026-04-01 12:05:00", 9)]
    [InlineData(10, 50, 300, "2026-04-09 12:00:00", 0)]
    [InlineData(10, 50, 300, "0000-00-00 00:00:00", 10)]
    [InlineData(10, 50, 0, "2026-04-01 08:00:00", 10)]
    public void PointsComeBackWithTime(int points, int max, int interval, string countedAt, int expected)
    {
        Set(new()
        {
            action_point = points, max_action_point = max, action_point_recover_interval = interval, last_action_point_at = countedAt,
            battle_point = points, max_battle_point = max, battle_point_recover_interval = interval, last_battle_point_at = countedAt,
        });

        Assert.Equal((expected, expected), (UserManager.ActionPoint, UserManager.BattlePoint));
    }

    [Fact]
    public void OnlyActionPointsGoAboveTheMaximum()
    {
        Set(new() { action_point = 60, max_action_point = 50, battle_point = 6, max_battle_point = 5 });

        Assert.Equal((60, 5), (UserManager.ActionPoint, UserManager.BattlePoint));
    }

    [Fact]
    public void ANewTimeOfTheServerCounts()
    {
        // No stored points are given, so the getter shows just the regained ones. The test keeps
        // this object in order to change it after Set.
        var user = new User { max_action_point = 50, action_point_recover_interval = 60, last_action_point_at = "2026-04-01 11:59:00" };
        Set(user);
        Assert.Equal(1, UserManager.ActionPoint);

        _clock.Pass(120);
        Assert.Equal(3, UserManager.ActionPoint);
        // The counted time now equals the clock, so nothing has been regained, and the 3 from
        // before must not linger.
        user.last_action_point_at = "2026-04-01 12:02:00";
        Assert.Equal(0, UserManager.ActionPoint);
    }

    /// <summary>
    /// The free stones are the difference of the full amounts, capped afterwards: 3,000,000 -
    /// 1,000,000 is shown as 999,999. Subtracting the capped values would give 0.
    /// </summary>
    [Theory]
    [InlineData(10, 4, 7, 10, 4, 6, 7)]
    [InlineData(3_000_000, 1_000_000, 100_000_000, 999_999, 999_999, 999_999, 99_999_999)]
    public void HeadersShowAsMuchAsFits(int stones, int paid, int zec, int shownStones, int shownPaid, int shownFree, int shownZec)
    {
        Set(new() { vel = stones, valuablevel = paid, zec = zec });

        Assert.Equal((shownStones, shownPaid, shownFree, shownZec),
            (UserManager.Format_AllStone, UserManager.Format_ChargeStone, UserManager.Format_FreeStone, UserManager.Format_Zec));
    }

    [Theory]
    [InlineData(0, 1, 0, 30)]
    [InlineData(29, 1, 29, 1)]
    [InlineData(30, 2, 0, 70)]
    [InlineData(100, 3, 0, 0)]
    [InlineData(5000, 3, 0, 0)]
    public void ThePlayersLevelFollowsFromExperience(int exp, int level, int gained, int missing)
    {
        // The user is left empty because the level is derived from the argument.
        Set(new());

        var stand = UserManager.GetLevelAndNextExp(exp);

        Assert.Equal((level, 3, gained, missing), (stand.Level, stand.MaxLevel, stand.RestExp, stand.NextExp));
    }

    [Fact]
    public void ConstantsPartiesAndTheLeaderAreFoundOrNeutral()
    {
        Set(new() { additional_equipment = 15, leader_unit_id = 8 });

        // The constant "100" and the user's 15 additional places make 115, for memoria and
        // equipment alike.
        Assert.Equal((115, 115, 0),
            (UserManager.GetMaxMemoriaPossession(), UserManager.GetMaxEquipmentPossession(), UserManager.GetLimitMemoriaPossession()));
        Assert.Equal((0.25f, 0f, 0), (UserManager.GetBattleCooldownAttackPerAttack(),
            UserManager.GetBattleCooldownAttackPerHit(), UserManager.GetBattleArenaTimelimit()));
        Assert.Equal(80, UserManager.GetFavoriteUnit()!.mst_id);
        // Set names no parties, yet a real type must yield an entry with its number, while None
        // yields null.
        Assert.Equal(7, UserManager.GetPartyData(PartyType.Expedition)!.seq);
        Assert.Null(UserManager.GetPartyData(PartyType.None));
        Assert.Equal((70, 0), (UserManager.GetNextTableExp(2), UserManager.GetNextTableExp(3)));

        Set(new());
        Assert.Null(UserManager.GetFavoriteUnit());
    }

    [Fact]
    public void SupportIsToldTheNumberOfTheLastLogin()
    {
        using var folders = new TestFolders();
        Assert.Equal("", UserManager.GetInfomationId());

        // The number lies below the range of an int, so it has to be kept as a long and written
        // out with its sign.
        UserManager.SetInfomationId(-9_000_000_000);
        // The number is read after the restart, so it must come from what was stored, not from
        // memory.
        TestFolders.Restart();

        Assert.Equal("-9000000000", UserManager.GetInfomationId());
    }
}
