/*
 * Sends the request for the cell in _SelectedCell and, when the answer comes, plays the awakening
 * as a coroutine. SphereBoardOpen first redraws the page with the selected unit, then starts the
 * lights and the voice, and moves on through timed pauses to the reward window. _isSkipped ties
 * the tap to the waiting: OnSkip sets it, a new run clears it, and Pause looks at it on each turn
 * of its loop.
 */
namespace Tomoshibi;

// Takes a step, from the request to the last reward. A tap shortens what is shown.
public sealed partial class UnitAwakeView
{
    const int MemoriaSlotMessage = 11001;

    /// <summary>Lies over the page while the unit awakens, and takes all taps.</summary>
    public Node _InputLock = null!;

    public SimpleSoundPlayer _Voice = null!;

    /// <summary>Lights behind and before the unit.</summary>
    public Node _EffectLvUp = null!;

    public Node _EffectLvUpFront = null!;
    public Node _EffectLvUpMax = null!;

    /// <summary>Stays with a unit that has taken every step.</summary>
    public Node _EffectMaxLoop = null!;

    bool _isSkipped;

    public void OnSkip() => _isSkipped = true;

    /// <summary>The player agrees to the price.</summary>
    [Handler]
    public void OpenSphereBoardAPICall(int _)
    {
        // Without a chosen cell that has a row, no request goes out.
        if (_SelectedCell?.Board is not { } board) return;

        Log.Info("Post_UnitOpen_sphereboard");
        InputLock.Lock(MenuNetworkManager.Post_UnitOpen_sphereboard(_WorkUnit.id, board.id, _Page, answer =>
        {
            MainMenuController.Instance?.RefreshHeader();
            // The page may be gone by the time the answer comes. The header is refreshed even
            // then, but the routine needs a living view.
            if (this.Alive()) StartRoutine(SphereBoardOpen(_SelectedCell, board, answer));
        }));
    }

    IEnumerator SphereBoardOpen(AwakeCell cell, MstSphereBoard.Param board, JsonRpc.UnitOpen_sphereboardRes answer)
    {
        (_InputLock.Active, _isSkipped) = (true, false);
        // Kept before Refresh puts another reference into _WorkUnit, because the animation of the
        // values is given the earlier one.
        var before = _WorkUnit;
        Refresh(MenuGameData.Instance!.GetSelectedUnit());
        _Figure.Celebrate(autoRelax: true);
        // Read after Refresh, so the level is the one just reached: the step that brings it to
        // UnitMaxLvAwake already picks AwakeMax.
        var kind = _WorkUnit.awake_level < UnitManager.UnitMaxLvAwake ? UnitVoiceCategoryType.Awake : UnitVoiceCategoryType.AwakeMax;
        UnitVoiceManager.PlayVoiceRandom(_Voice, _WorkUnit.mst_id, kind, null);
        // Has to come after Refresh, which turns both of these lights off.
        _EffectLvUp.Active = _EffectLvUpFront.Active = true;
        _UnitParam.PlayParamUpAnimation(before, board, 2);
        cell.OnOpen();
        yield return Pause(0.5f);

        PrefabController.OpenResoucesPrefab("PrefabAwakeOpen", PrefabController.DirType.SphereBoard, true);
        yield return Pause(1);

        if (board.addAccessorySlot != 0) CreateAwakeMemoriaUnlockDialog();
        yield return Pause(2);

        if (answer.rewards_panel is { } rewards)
        {
            var window = UnitRewardWindow.Open("覚醒MAX", "覚醒MAX報酬", rewards, _WorkUnit);
            while (window.Alive()) yield return null;
        }

        // Refresh lit _EffectLvUpMax if the last step was taken. It goes out here with the others,
        // while _EffectMaxLoop stays on.
        _InputLock.Active = _EffectLvUp.Active = _EffectLvUpFront.Active = _EffectLvUpMax.Active = false;
    }

    IEnumerator Pause(float seconds)
    {
        // The flag stays set until the next run, so one tap ends this pause and lets the later
        // ones pass without a frame. The wait for the reward window does not look at it.
        for (var end = Time.Now + seconds; Time.Now < end && !_isSkipped;) yield return null;
    }

    void CreateAwakeMemoriaUnlockDialog()
    {
        // If a row, a text, the job or the message is not found, the dialog is left out and the
        // sequence goes on.
        if (MstUnit.instance.Search(_WorkUnit.mst_id) is not { } row || MstUnitText.instance.Search(row.unitSeriesId) is not { } texts) return;
        if (MstJob.instance.Search(row.jobId1) is not { } job || MessageManager.GetParam(MemoriaSlotMessage) is not { } message) return;

        ConfirmDialog.Open("", $"{job.name}{texts.name}\n{message.message}", null);
    }
}
