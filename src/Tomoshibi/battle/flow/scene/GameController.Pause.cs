namespace Tomoshibi;

// Who stops the battle, and who lets it go on.
public sealed partial class GameController
{
    float m_PauseTimeScale = 1;
    bool m_IsPause; // the battle menu is open
    bool m_IsForcePause; // the battle's tutorial explains something

    /// <summary>Bound to the pause buttons: opens the battle menu.</summary>
    public void OnButton_Pause()
    {
        // After a defeat, the menu's retreat would leave the battle behind the offer to continue, and stones paid there would be lost.
        if (Field is { nowRoundSign: true } or { IsOver: true }) return;
        if (Overlay is { } overlay && !Array.TrueForAll(overlay.m_PauseButtons, static button => button is { Interactable: true, ClickIgnore: false }))
            return;

        Log.Info("OnButton_Pause");
        Log.Info("画面をポーズしてウインドウを開く");
        m_IsPause = true;
        m_PauseTimeScale = 0;
        var party = (Field?.GetPlayers() ?? []).Append(Field?.GetSupporter()).OfType<UnitController>();
        BattleMenuDialog.Open(party, SelectedStage(), Field?.waveIndex + 1 ?? 0, Node, nameof(OnCloseBattleMenuDialog));
    }

    [Handler]
    public void OnCloseBattleMenuDialog()
    {
        Log.Info("OnCloseBattleMenuDialog");
        m_PauseTimeScale = 1;
        m_IsPause = false;
    }

    public void OnPauseWithoutMenu()
    {
        m_PauseTimeScale = 0;
        m_IsForcePause = true;
    }

    public void OnResumeWithoutMenu()
    {
        m_IsForcePause = false;
        if (!m_IsPause) m_PauseTimeScale = 1;
    }

    /// <summary>Pauses for the tutorial. The end of such a pause doesn't end the menu's, or a forced one.</summary>
    public void TutorialPause(bool paused)
    {
        if (paused) m_PauseTimeScale = 0;
        else if (!m_IsForcePause && !m_IsPause) m_PauseTimeScale = 1;
    }

    /// <summary>Whoever leaves the game's window finds the battle paused when they come back.</summary>
    protected override void OnAppPaused(bool paused)
    {
        if (Player.IsTutorial()) TutorialPause(paused);
        else if (!paused && m_PauseTimeScale != 0 && Field?.GetRowGameTimerActive() == true) OnButton_Pause();
    }

    /// <summary>The stage as the player chose it. A battle resumed at the title had no menu to choose it in, so it is looked up.</summary>
    static SelectStageElement SelectedStage()
    {
        var stageId = StageLoader.gameInfo!.stageId;
        if (MenuGameData.Instance?.SelectStage is { } chosen && chosen.mst_id == stageId) return chosen;

        var stage = new SelectStageElement();
        stage.SelectItem(new() { mst_id = stageId }, difficulty: 0);
        return stage;
    }
}
