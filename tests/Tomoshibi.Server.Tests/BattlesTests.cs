/*
 * Sends random parties through random open stages and checks after each battle that the client's
 * results and the server's answer agree. The test signs up one player and calls Quest in a loop;
 * Quest starts the stage, plays it with TrialBattle, posts the outcome and has ReadResults press
 * through the result pages. Wins are noted in a PlayerState of the test's own, which decides what
 * is open next.
 */
using Tomoshibi.Content.Trials;
using Tomoshibi.Engine;
using Tomoshibi.Tests;

namespace Tomoshibi.Server.Tests;

public sealed class BattlesTests(RunningServer server) : IClassFixture<RunningServer>, IDisposable
{
    // TOMOSHIBI_BATTLES=200 takes a minute.
    static readonly int s_battles = int.TryParse(Environment.GetEnvironmentVariable("TOMOSHIBI_BATTLES"), out var battles) ? battles : 20;

    readonly GameClient _game = new(server.Process, server.ClientFolder());
    /// <summary>
    /// Stage, difficulty and party are all drawn from this one sequence, so an added or moved draw
    /// changes every quest after it.
    /// </summary>
    readonly Random _random = new(1);
    readonly List<string> _errors = [];
    /// <summary>
    /// Log.Write is static and outlives the test, so the old one is kept here for Dispose to put
    /// back.
    /// </summary>
    readonly Action<LogLevel, string> _log = Log.Write;

    public void Dispose()
    {
        Log.Write = _log;
        // The server is shared by the class, so the switch made by the test is undone.
        server.Process.Command("goods off");
        _game.Dispose();
    }

    /// <summary>Whoever sets out with any party to any stage that is open comes back, and the server believes what they tell.</summary>
    [Fact]
    public void EveryQuestComesToItsEnd()
    {
        Log.Write = (level, text) =>
        {
            // Messages may come from several threads, hence the lock. Quest fails as soon as one
            // has been kept.
            if (level >= LogLevel.Error) lock (_errors) _errors.Add(text);
        };
        _game.SignUp("トモ");
        _game.LogIn();
        server.Process.Command("goods on");
        _game.Do(done => _game.Rpc.DebugPrepare_user_for_debug(1, _ => done(), null, JsonRpcPacket.RetryType.Default));
        var progress = new PlayerState();
        for (var i = 0; i < s_battles; i++)
        {
            var stage = Pick([.. MstStage.instance.list.Where(stage => IsOpen(progress, stage))]);
            // Quest stands first, so it is played even if the stage was cleared before. Only a win
            // is noted, and each stage once.
            if (Quest(stage, difficulty: _random.Next(3)) && !progress.cleared_stages.Contains(stage.id)) progress.cleared_stages.Add(stage.id);
        }
    }

    // Some worlds can be entered only so often.
    static bool IsOpen(PlayerState progress, MstStage.Param stage) =>
        QuestMap.WorldOf(stage).intervalGroupId == 0 && QuestMap.IsOpen(progress, stage, DateTime.Now);

    bool Quest(MstStage.Param stage, int difficulty)
    {
        // One recovery may not cover the cost, so the points are read anew each round.
        while (Player.GetUser()!.action_point < QuestRewards.CostOf(stage, difficulty))
            _game.Call<JsonRpc.UserRecoveryRes>((success, error) => Player.UserRecovery(UserRecoveryType.AP, 2, 0, 0, success.Invoke, error));

        var units = Player.units!.Select(static unit => unit.id).ToArray();
        _random.Shuffle(units);
        // The upper bound is exclusive: six or more units give a party of 1 to 5, four give 1 to
        // 3. Five is also the number of slots in PartyOf.
        units = units[.._random.Next(1, Math.Min(units.Length, 6))];
        var start = _game.Call<JsonRpc.QuestStartRes>((success, error) =>
            Player.QuestStart(difficulty, QuestMap.StageRecords + stage.id, units, null, 1, success.Invoke, error));

        // There is nothing to fight in such a stage: it is finished at once with an empty report
        // and counts as won.
        if (MstMap.instance.Search(stage.mapId)?.mapType == MapType.Movie)
        {
            _game.Call<JsonRpc.QuestFinishRes>((success, error) =>
                Player.QuestFinish([], 1, $"{start.quest_code}", [], [], new BattleReport(), success.Invoke, error));
            return true;
        }

        // Has to come before the battle is made, which reads StageLoader.gameInfo.
        BattleStartManager.InitGameStart(new() { mst_id = stage.id }, PartyOf(units), null, start.quest_code, difficulty);
        using var battle = new TrialBattle(StageLoader.gameInfo!, seed: null);
        while (battle.Advance()) { }

        var (isWon, before) = (battle.IsWon, Player.GetUser());
        // Taken before the result is posted, to compare with afterwards; the places match those in
        // units.
        int[] bonds = [.. units.Select(static id => Player.SearchUnit(id)!.favorite_level)];
        var (result, hasFailed) = (new StageResultData(), new Value<bool>(false));
        var request = GameController.PostFinish(isWon, result, hasFailed)!;
        // result and hasFailed may only be read once the request is done.
        Frames.Until(() => request.isDone);

        Assert.False(hasFailed.val);
        // A win lists exactly the units that set out, a defeat none.
        Assert.Equal(isWon ? units.Order() : [], result.Units.Select(static unit => unit.id).Order());
        if (isWon) ReadResults(result, before);
        // Rewards must name just the units whose level rose: if two go from 2 and 3 to 3 and 3,
        // only the first may be listed.
        Assert.Equal(
            units.Where((id, place) => Player.SearchUnit(id)!.favorite_level > bonds[place]).Order(),
            (result.FriendshipRewards ?? []).Select(static reward => reward.unit_id).Order());
        Assert.Empty(_errors);
        return isWon;
    }

    /// <summary>Presses what there is to be pressed until the last page has closed.</summary>
    static void ReadResults(StageResultData result, User? before)
    {
        var battle = new Node("Battle").Add<Owner>();
        StageResultWindow.Open(result, StageLoader.gameInfo!, battle.Node, nameof(Owner.OnClosed), before);
        var window = StageResultWindow.Instance!;
        // Each round closes whatever dialogs lie over the window before pressing on, until the
        // window calls OnClosed on the owner by its name.
        Frames.Until(() =>
        {
            foreach (var dialog in Node.FindComponents<DialogBase>())
                if (dialog != window) dialog.OnButton_Close();
            window.OnButton_OpenLevelUpDialogs();
            window.OnButton_Next();
            return battle.HasClosed;
        });
        window.Node.Destroy();
        battle.Node.Destroy();
    }

    /// <summary>
    /// Needs at least one unit; slots without one stay null.
    /// </summary>
    static UserParty PartyOf(long[] units)
    {
        var slots = Array.ConvertAll(units, static id => new TeamUnitSlot { unit_id = id });
        return new()
        {
            slot1 = slots[0],
            slot2 = slots.ElementAtOrDefault(1),
            slot3 = slots.ElementAtOrDefault(2),
            slot4 = slots.ElementAtOrDefault(3),
            slot5 = slots.ElementAtOrDefault(4),
        };
    }

    /// <summary>
    /// An empty array throws here, so at least one stage has to be open.
    /// </summary>
    T Pick<T>(T[] choices) => choices[_random.Next(choices.Length)];

    sealed class Owner : Component
    {
        public bool HasClosed { get; private set; }

        [Handler]
        public void OnClosed() => HasClosed = true;
    }
}
