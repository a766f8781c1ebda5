namespace Tomoshibi;

/// <summary>What the player sees while the battle is paused: the stage, the options, and the way out.</summary>
public sealed class BattleMenuDialog : DialogBase
{
    const string PrefabName = "PrefabBattleMenuDialog";
    const int RetireMessage = 10701;

    public Text _StageTitle = null!;
    public ChapterDetail _ChapterDetail = null!;
    public Button _ButtonRetire = null!;

    /// <param name="waveProgress">The wave's number, from 1.</param>
    /// <param name="methodCloseCB">Called on the owner when the menu closes.</param>
    public static void Open(SelectStageElement stage, int waveProgress, Node owner, string methodCloseCB)
    {
        if (Open<BattleMenuDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog)
        {
            // Nobody else would let the battle go on.
            owner.Call(methodCloseCB);
            return;
        }

        dialog.Initialize(stage, waveProgress);
        dialog.SetCallBack(owner, "", methodCloseCB);
    }

    public override void OnButton_Close()
    {
        if (IsClosing) return;

        GameOptionManager.instance.SaveData();
        base.OnButton_Close();
    }

    /// <summary>Bound to the button of the retreat.</summary>
    public void OnButtonWithdrawal()
    {
        if (!CanRetire || MstMessage.instance.Search(RetireMessage) is not { } question) return;

        Log.Info("OnButtonWithdrawal");
        ConfirmDialog.OpenReply(question.title, question.message, OnCallbackRetire);
    }

    protected override void OnAppPaused(bool paused)
    {
        if (paused) GameOptionManager.instance.SaveData();
    }

    static bool CanRetire => !Player.IsTutorial() && Battlefield.instance is { IsEnding: false };

    void Initialize(SelectStageElement stage, int waveProgress)
    {
        _StageTitle.Value = StageManager.GetMstSection(stage.SectionID)?.name ?? "ひと休み";
        _ChapterDetail.Init(MstStage.instance.Search(stage.mst_id), waveProgress, stage.Difficulty);
        _ButtonRetire.Interactable = CanRetire;
    }

    void OnCallbackRetire(bool isYes)
    {
        if (!isYes || IsDestroyed || GameController.instance is not { } battle) return;

        battle.GameRetire();
        OnButton_Close();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new BattleMenuDialog { _StageTitle = DialogTemplate.Title(out var plate), _ChapterDetail = ChapterDetail.Build(onPaper: true) };
        dialog._ButtonRetire = Theme.Button("撤退する", dialog.OnButtonWithdrawal, ButtonLook.Night).At(Point.Bottom, -140, 24);
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            690, 640, plate, dialog._ChapterDetail.At(Point.Top, 0, -44),
            OptionPanel.Sounds().At(Point.Top, 0, -80),
            OptionPanel.Build("戦い", OptionPanel.FrameRate(isInBattle: true), OptionPanel.Vibration()).At(Point.Top, 0, -350),
            dialog._ButtonRetire, Theme.Button("戦いに戻る", dialog.OnButton_Close).At(Point.Bottom, 140, 24).OnBackKey()));
    }
}
