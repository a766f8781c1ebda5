/*
 * Runs a small state machine that opens the level-up windows after a battle in turn: the player,
 * the queued bonds, the companion. Initialize gathers what has risen and starts it, and OnFrame
 * carries out the present state. A state that opens a window leaves the machine in Wait until that
 * window calls a Callback method by name; a state with nothing to show moves on by itself. The
 * result data is read as the windows open, so it must stay filled until then.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>Shows a window for all that rose in a battle, one after the other: the player, each bond, the companion.</summary>
public sealed class LevelUpDialogController : Component
{
    /// <summary>
    /// OnFrame does nothing in None and Wait: Initialize leads out of the first, a callback out of
    /// the second.
    /// </summary>
    public enum State
    {
        None,
        Start,
        Wait,
        LevelUp_User,
        LevelUp_Bonds,
        LevelUp_SupportChar,
        Finish,
    }

    public SimpleSoundPlayer _Voice = null!;

    /// <summary>
    /// Bonds that rose, in the order of the result's units. ShowBond takes one out at a time.
    /// </summary>
    readonly Queue<(Unit Before, Unit After)> _Bonds = [];
    State _State;
    Node? _FinishCBObj;
    string _FinishCBMethod = "";
    StageResultData _ResData = null!;
    User? _User;
    CompanionGrowth _Companion;

    /// <param name="user">The player as before the battle.</param>
    /// <param name="methodName">Called on the owner at the end; this node is gone then.</param>
    public void Initialize(GameInfo info, StageResultData result, User? user, Node owner, string methodName)
    {
        (_ResData, _User, _FinishCBObj, _FinishCBMethod) = (result, user, owner, methodName);
        // The queue and the companion are filled before the state leaves None, so the first step
        // finds them complete.
        foreach (var after in result.Units) NoteBond(info, after);
        _Companion = CompanionGrowth.Of(info);
        _State = State.Start;
    }

    [Handler]
    public void Callback_FinishUserLevelUpDialog() => _State = State.LevelUp_Bonds;

    /// <summary>
    /// Goes back to the same state because the queue may hold more; ShowBond moves on once it is
    /// empty.
    /// </summary>
    [Handler]
    public void Callback_FinishBondsLevelUpDialog() => _State = State.LevelUp_Bonds;

    [Handler]
    public void Callback_FinishSupportCharLevelUpDialog() => _State = State.Finish;

    /// <summary>The label under which telemetry counts a player's level; null for no level.</summary>
    public static string? GetLevelLabel(int level) => level switch
    {
        < 1 => null,
        <= 20 => level.ToString(CultureInfo.InvariantCulture),
        <= 30 => "21-30",
        <= 40 => "31-40",
        <= 50 => "41-50",
        <= 70 => "51-70",
        <= 100 => "71-100",
        <= 150 => "101-150",
        _ => "150-",
    };

    /// <summary>
    /// Handles one state per call. A battle in which nothing rose still takes five calls: Start,
    /// player, bonds, companion, Finish.
    /// </summary>
    protected override void OnFrame()
    {
        switch (_State)
        {
            case State.Start:
                _State = State.LevelUp_User;
                break;
            case State.LevelUp_User:
                ShowUser();
                break;
            case State.LevelUp_Bonds:
                ShowBond();
                break;
            case State.LevelUp_SupportChar:
                ShowCompanion();
                break;
            case State.Finish:
                // Set before the owner is called, so that a later OnFrame can't call it again.
                _State = State.None;
                if (_FinishCBObj.Alive()) _FinishCBObj.Call(_FinishCBMethod, required: true);
                Node.Destroy();
                break;
        }
    }

    void NoteBond(GameInfo info, UserUnittoDefaultData after)
    {
        // The party as it went into battle; the array may be null or have empty places. A unit
        // without a match gets no window, nor does one that gained bond experience but no level.
        var before = Array.Find(info.frontUnits ?? [], unit => unit is not null && unit.id == after.id);
        if (before is null || after.favorite_level <= before.favorite_level) return;

        // Fresh units with the values the window reads: id finds the reward and the picture,
        // mst_id the name and the voice.
        _Bonds.Enqueue((
            new() { id = before.id, mst_id = before.unit_mst_id, favorite_level = before.favorite_level, favorite_exp = before.favorite_exp },
            new() { id = after.id, mst_id = after.mst_id, favorite_level = after.favorite_level, favorite_exp = after.favorite_exp }));
    }

    void ShowUser()
    {
        Log.Info("OnState_UserLevelUp");
        // Missing user data counts as level 0, so the window is skipped.
        var level = _ResData.user_data?.level ?? 0;
        if (_User is null || level <= _User.level)
        {
            _State = State.LevelUp_Bonds;
            return;
        }

        // A unit's level up on the page before may have just begun the same fanfare.
        SoundManager.StopSE();
        Show(UserLevelUpDialog.Open(_User, _ResData, Node, "", nameof(Callback_FinishUserLevelUpDialog)), State.LevelUp_Bonds);
        // Counted whether or not a window came up, with the level reached: 20 is counted as 20,
        // but 21 as 21-30.
        if (GetLevelLabel(level) is { } label) TelemetryCall.Event("player_level", label);
    }

    void ShowBond()
    {
        if (!_Bonds.TryDequeue(out var bond))
        {
            _State = State.LevelUp_SupportChar;
            return;
        }

        // Rewards are matched by the unit's own id. Without a match the window still opens, with
        // its reward hidden.
        var reward = Array.Find(_ResData.FriendshipRewards ?? [], reward => reward.unit_id == bond.After.id);
        Show(BondsLevelUpDialog.Open(bond.After, reward, _Voice, Node, "", nameof(Callback_FinishBondsLevelUpDialog)), State.LevelUp_Bonds);
    }

    void ShowCompanion()
    {
        // Needs both sides and a higher level. After a battle without a companion both are null,
        // and the machine goes straight on to the end.
        if (_Companion is not { Before: { } before, After: { } after } || after.level <= before.level)
        {
            _State = State.Finish;
            return;
        }

        Show(SupportCharLevelUpDialog.Open(before, after, Node, "", nameof(Callback_FinishSupportCharLevelUpDialog)), State.Finish);
    }

    // Without a window nobody calls back, so the next state begins at once.
    void Show(bool isOpen, State next) => _State = isOpen ? State.Wait : next;
}
