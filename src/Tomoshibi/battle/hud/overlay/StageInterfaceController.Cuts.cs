using System.Globalization;

namespace Tomoshibi;

// How a battle begins and ends. The routines are over when the picture is gone or the player has answered.
public sealed partial class StageInterfaceController
{
    const int ContinuePrice = 32;
    const float WinTime = 3;

    // Real seconds until the revived units run in: the sign's lanterns are lit by then, and gone when the fight goes on, also at double speed.
    const float ReturnTime = 1.1f;

    public SimpleSoundPlayer _Sound = null!;

    /// <summary>Takes itself away when it has been seen.</summary>
    public Node? _GameStartDlg;

    /// <summary>To copy: a battle can be lost more than once.</summary>
    public Node? _GameReturnDlg;

    public Node? _GameWinDlg;
    public Node? _GameOverDlg;
    public BattleContinueDialog? _ContinueDlg;

    // The answer to the offer to go on.
    bool m_OnTestContinueDlgSelected;
    bool m_OnTestContinueDlgResult;

    public Routine GameStartCut() => StartRoutine(PlayStart());

    public Routine GameWinCut() => StartRoutine(PlayWin());

    public void GameOverSound() => Play("SE_SYS_BattleResult_Lose01");

    public Routine GameOverCut() => StartRoutine(PlayDefeat());

    /// <summary>Offers to go on for stones.</summary>
    /// <param name="result">Gets whether the battle goes on.</param>
    public Routine TestContinueDlg(Value<bool> result)
    {
        m_OnTestContinueDlgSelected = m_OnTestContinueDlgResult = false;
        return StartRoutine(OfferToContinue(result));
    }

    public void OnTestContinueDlgBuy() => InAppPurchaseDialog.Open();

    public void OnTestContinueDlgOk()
    {
        var quest = StageLoader.gameInfo!.questCode;
        if (!UnansweredContinue.IsPaid(quest, StonesHeld)) UnansweredContinue.Begin(quest, StonesHeld);
        InputLock.Lock(MenuNetworkManager.Post_QuestContinue(
            quest, StageLoader.saveHash,
            response =>
            {
                if (response.res == 0) Answer(true);
                else UnansweredContinue.End();
            },
            error =>
            {
                // After a system_error the answer is only lost, and the next try brings it. Any other error is the server's refusal.
                if (error != Player.system_error) UnansweredContinue.End();
                _ContinueDlg!.SetMayBePaid(error == Player.system_error);
            }));
    }

    public void OnTestContinueDlgNG() => Answer(false);

    void Answer(bool goesOn) => (m_OnTestContinueDlgSelected, m_OnTestContinueDlgResult) = (true, goesOn);

    void Play(string sound) => _Sound.Play(sound, SimpleSoundPlayer.SoundType.SE, null);

    IEnumerator PlayStart()
    {
        if (!_GameStartDlg.Alive()) yield break;

        _GameStartDlg.Active = true;
        Play("SE_SYS_BattleStart01");
        yield return Spectacle.Watch(() => !_GameStartDlg.Alive());
        // A tap has ended the wait before the sign went by itself.
        _GameStartDlg.Destroy();
    }

    IEnumerator PlayWin()
    {
        Play("SE_SYS_BattleEnd01");
        return Show(_GameWinDlg, WinTime);
    }

    IEnumerator PlayDefeat()
    {
        yield return Wait.Seconds(1);
        yield return Show(_GameOverDlg, 2);
    }

    static IEnumerator Show(Node? cut, float seconds)
    {
        if (cut.Alive()) cut.Active = true;
        yield return Spectacle.Watch(seconds);
        if (cut.Alive()) cut.Active = false;
    }

    IEnumerator OfferToContinue(Value<bool> result)
    {
        result.val = false;
        if (_ContinueDlg is null
            || !int.TryParse(MstConstant.instance.Search(ContinuePrice)?.value, NumberStyles.Integer, CultureInfo.InvariantCulture, out var price))
            yield break;

        // What was bought may also come after the dialog that sells stones has been closed.
        for (var shown = -1; !m_OnTestContinueDlgSelected;)
        {
            if (Change(ref shown, StonesHeld))
            {
                var isPaid = UnansweredContinue.IsPaid(StageLoader.gameInfo!.questCode, shown);
                _ContinueDlg.Open(shown, isPaid ? 0 : price);
                _ContinueDlg.SetMayBePaid(isPaid);
            }

            yield return null;
        }

        _ContinueDlg.Close();
        if (m_OnTestContinueDlgResult)
        {
            yield return PlayReturn();
            // Not earlier: until the battle is saved, which comes next, nothing else says that the player has paid.
            UnansweredContinue.End();
        }

        result.val = m_OnTestContinueDlgResult;
    }

    IEnumerator PlayReturn()
    {
        if (_GameReturnDlg?.Copy(m_CutinRoot) is not { } sign) yield break;

        sign.Active = true;
        Play("SE_SYS_BattleStart01");
        yield return Wait.RealSeconds(ReturnTime);
    }

    static int StonesHeld => Player.GetUser()?.vel ?? 0;
}
