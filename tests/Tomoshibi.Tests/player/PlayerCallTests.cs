/*
 * Checks the path of a player request from the call on Player, through the server double, into the
 * player store and on to the caller's callback. The constructor builds a small known state: 100
 * zec, unit 7 at level 1 and five of item 102. Call then plays one answer to its end, and the
 * tests read the store through Player's own lookups. Because the store is static, it is cleared
 * before each setup and again in Dispose.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class PlayerCallTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly GameServerDouble _server = new();
    readonly List<int> _errors = [];

    /// <summary>
    /// The empty tables must exist before Debug_OnlineSetup, which fills a new store from them;
    /// with unit rows present, the player could start with more than unit 7.
    /// </summary>
    public PlayerCallTests()
    {
        (_, _) = (new MstUnit(), new MstEquipment());
        Player.DebugClear();
        Player.Debug_OnlineSetup();
        Merge("""{"update_data":{"users":{"id":1,"name":"灯","zec":100},"units":[{"id":7,"level":1}],"items":[{"id":3,"mst_item_id":102,"amount":5}]}}""");
    }

    public void Dispose()
    {
        Player.DebugClear();
        _server.Dispose();
        _folders.Dispose();
    }

    /// <summary>
    /// Feeds a delta straight into the store without a request, to prepare state for a test.
    /// </summary>
    static void Merge(string json) => Player.ReceivePlayerCommon(JsonMapper.FromJson<PlayerCommon>(json));

    /// <summary>Runs a call to its end against a server that answers with the text.</summary>
    void Call(string answer, Func<JsonRpcPacket?> send)
    {
        _server.Answer = _ => _server.Session(answer);
        // Call needs a session: without one the request returns null and there is no packet to
        // wait for.
        var packet = send();
        Frames.Until(() => packet!.isDone);
    }

    [Fact]
    public void TheStateIsCurrentWhenTheCallerHearsOfTheAnswer()
    {
        // The value is taken inside the callback, so 1 proves that the delta was merged before the
        // caller was told.
        var seen = 0;

        Call("""{"res":0,"playercommon":{"update_data":{"units":[{"id":7,"protect":1}]}}}""",
            () => Player.UnitLock(7, true, _ => seen = Player.SearchUnit(7)!.protect, _errors.Add));

        Assert.Equal(1, seen);
        Assert.Empty(_errors);
    }

    /// <summary>
    /// Each case that has a body begins with a valid change of unit 7 to level 9 and goes wrong
    /// elsewhere: a refusal code, a text or an object where a list belongs, or a cut-off end. Level
    /// 1 afterwards shows that nothing is merged piece by piece. A refusal passes on its own code,
    /// 12, and unreadable text becomes 10000.
    /// </summary>
    [Theory]
    [InlineData("""{"res":12,"playercommon":{"update_data":{"units":[{"id":7,"level":9}]}}}""", 12)]
    [InlineData("""{"res":0,"playercommon":{"update_data":{"units":[{"id":7,"level":9}],"items":"many"}}}""", 10000)]
    [InlineData("""{"res":0,"playercommon":{"update_data":{"units":[{"id":7,"level":9}],"team_data":{"seq":1}}}}""", 10000)]
    [InlineData("""{"res":0,"playercommon":{"update_data":{"units":[{"id":7,"level":9}],"users":{"id":1,"lev""", 10000)]
    [InlineData("", 10000)]
    public void ARefusedOrDamagedAnswerChangesNothing(string answer, int code)
    {
        Call(answer, () => Player.ExchangeshopSell_item([], _ => Assert.Fail("It did not succeed."), _errors.Add));

        Assert.Equal([code], _errors);
        Assert.Equal((1, 100, 5), (Player.SearchUnit(7)!.level, Player.GetUser()!.zec, Player.GetItemData(102)!.amount));
    }

    /// <summary>
    /// A full load starts the store afresh, so lists that the answer does not bring become null
    /// instead of keeping old records. The friend list is the exception and survives with its one
    /// entry. The name-change flag comes from the answer and is cleared by a successful rename.
    /// </summary>
    [Fact]
    public void LoadingThePlayerForgetsWhatTheAnswerLacks()
    {
        Merge("""{"update_data":{"friend_list":[{"user":{"id":9}}]}}""");

        Call("""{"res":0,"playercommon":{"update_data":{"users":{"id":1,"name":"燈"},"memorias":[{"id":2}]}},"change_name_flag":true,"limited_shop_remaining_time":"2026-02-01 00:00:00"}""",
            () => Player.User(_ => { }, _errors.Add));

        Assert.Equal("燈", Player.GetUser()!.name);
        Assert.Null(Player.units);
        Assert.Null(Player.equipments);
        Assert.Null(Player.GetUserNotices(NoticeType.Present));
        Assert.NotNull(Player.SearchMemoria(2));
        Assert.Single(Player.FriendList!);
        Assert.Equal((true, "2026-02-01 00:00:00"), (Player.IsUserNameChangeFirst, Player.LimitedShopRemainingTime));

        Call("""{"res":0}""", () => Player.Change_textUser_name("燈火", _ => { }, _errors.Add));
        Assert.False(Player.IsUserNameChangeFirst);
    }

    [Fact]
    public void SavedPartiesKeepAllSixUnits()
    {
        // The parties arrive from seq 7 down to 1, and the store must order them by seq, because
        // the assertions below read TeamData by position.
        Call("""{"res":0,"team_list":[{"seq":7,"support_index":7},{"seq":6},{"seq":5},{"seq":4},{"seq":3},{"seq":2},{"seq":1}]}""",
            () => Player.TeamInfo(_ => { }, _errors.Add));
        var edited = Enumerable.Range(1, 6)
            .Select(seq => new UserParty { seq = seq, slot6 = new() { unit_id = seq * 10, memoria_id2 = 5 } }).ToArray();

        Call("""{"res":0}""",
            () => Player.TeamEntry(edited[0], edited[1], edited[2], edited[3], edited[4], edited[5], _ => { }, _errors.Add));
        // Changes the caller's object after the save; the expected 10 in first place shows that
        // the store holds a copy. Party 7 is not part of TeamEntry and keeps its support_index.
        edited[0].slot6!.unit_id = 99;

        Assert.Equal([10, 20, 30, 40, 50, 60, 0], Player.TeamData!.Select(party => party.slot6?.unit_id ?? 0));
        Assert.Equal((7, 7), (Player.TeamData![6].seq, Player.TeamData[6].support_index));
    }

    /// <summary>
    /// Gains are added first and the delta then sets final values. Zec goes from 100 to 150, since
    /// the delta has no users. Item 102 goes from 5 to 15 and is then set to 25, while item 103
    /// stays at the 2 it gained.
    /// </summary>
    [Fact]
    public void ASaleAddsItsGainsBeforeTheFinalValuesArrive()
    {
        Call("""
            {"res":0,"reward_list":{"gold":50,"items":[{"id":3,"mst_item_id":102,"amount":10},null,{"id":4,"mst_item_id":103,"amount":2}],
              "units":[{"id":7,"level":5},{"id":8,"level":5},{"id":5,"level":6}],"equipments":{"weapons":[{"id":8589934592}]}},
             "playercommon":{"update_data":{"items":[{"id":3,"mst_item_id":102,"amount":25}]}}}
            """, () => Player.ExchangeshopSell_item([], _ => { }, _errors.Add));

        Assert.Equal(150, Player.GetUser()!.zec);
        Assert.Equal((25, 2), (Player.GetItemData(102)!.amount, Player.GetItemData(103)!.amount));
        // Unit 7 is already held, so the reward's level 5 does not replace its level 1. Units 8
        // and 5 are appended in the order of the reward, and the lookup of 5 must work although
        // the ids are not sorted.
        Assert.Equal([1, 5, 6], Player.units!.Select(unit => unit.level));
        Assert.Equal(6, Player.SearchUnit(5)!.level);
        Assert.NotNull(Player.SearchWeapon(8589934592));
    }

    /// <summary>
    /// The user block of the answer counts when no delta comes with it. In the second case a delta
    /// is present but has no users, and zec still stays at 100: the presence of the delta decides,
    /// not what it contains.
    /// </summary>
    [Theory]
    [InlineData("""{"res":0,"user":{"zec":1}}""", 1)]
    [InlineData("""{"res":0,"user":{"zec":1},"playercommon":{"update_data":{"items":[]}}}""", 100)]
    [InlineData("""{"res":0,"user":{"zec":1},"playercommon":{"update_data":{"users":{"zec":2}}}}""", 2)]
    public void ARecoveryTellsTheProfileOnlyWhereTheDeltaIsSilent(string answer, int zec)
    {
        Call(answer, () => Player.UserRecovery(UserRecoveryType.AP, 1, 11, 1, _ => { }, _errors.Add));

        Assert.Equal(zec, Player.GetUser()!.zec);
    }

    /// <summary>
    /// A redraw is a proposal, so the delta in its answer, which would set zec to 1, is not merged.
    /// </summary>
    [Fact]
    public void AProposedSummonsChangesNothing()
    {
        Call("""{"res":0,"hash":"h","playercommon":{"update_data":{"users":{"zec":1}}}}""", () => Player.GachaRedraw(1, 10, _ => { }, _errors.Add));

        Assert.Equal(100, Player.GetUser()!.zec);
    }

    [Fact]
    public void ALockReachesTheHeldEquipment()
    {
        // The cloth is put straight into the store, because the answer carries no delta, just an
        // id and a protect value that must find their way to the held record.
        Player.equipments!.cloths = [new Cloth { id = 5 }];

        Call("""{"res":0,"id":5,"protect":1}""", () => Player.EquipmentProtect(5, 1, _ => { }, _errors.Add));

        Assert.Equal(1, Player.SearchCloth(5)!.protect);
    }

    [Fact]
    public void TheTutorialHearsOfTheAnswersItWaitsFor()
    {
        var tutorial = TestTutorial.Begin();
        Player.SetServerTutorialProgress(12);

        // The tutorial flag is set after the caller's callback has run: it is still false inside
        // the callback and true once Call returns.
        Call("""{"res":0}""", () => Player.Change_textUser_name("灯", _ => Assert.False(tutorial.PostFinished_UserName), _errors.Add));
        Assert.Equal("""{"name":"灯","tutorial":{"is_finish":0,"progress":12},"last_activity":1}""", _server.Requests[^1].Body);
        Assert.True(tutorial.PostFinished_UserName);

        // This answer itself ends the tutorial, so its own flag is not set any more.
        Call("""{"res":0,"playercommon":{"update_data":{"users":{"is_tutorial_end":1}}}}""", () => Player.Mission(_ => { }, _errors.Add));
        Assert.False(tutorial.PostFinished_MissionList);

        // The callback lowers the flag left over from the first rename; if the call still reported
        // to the tutorial, the flag would be true again afterwards.
        Call("""{"res":0}""", () => Player.Change_textUser_name("灯", _ => tutorial.PostFinished_UserName = false, _errors.Add));
        Assert.False(tutorial.PostFinished_UserName);
    }

    [Fact]
    public void WithoutAServerEveryCallAnswersAtOnceWithNothing()
    {
        Player.Debug_OfflineSetupForBattleTest();
        // Starts as an object so that null below proves that the callback ran, and ran before
        // GachaDraw returned, as no frames are run here.
        JsonRpc.GachaDrawRes? answer = new();

        Assert.Null(Player.GachaDraw(5, 1, response => answer = response, _errors.Add));

        Assert.Null(answer);
        Assert.Empty(_server.Requests);
    }
}
