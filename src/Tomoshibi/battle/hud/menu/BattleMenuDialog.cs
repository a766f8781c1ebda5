/*
 * Runs the menu of a paused battle. Open creates the dialog, fills it through Initialize and then
 * registers the owner's callback for the closing. Two windows share the room, and ShowTab switches
 * both of them and their tabs together. The retreat asks first and gets its answer in
 * OnCallbackRetire, which leaves through OnButton_Close like the other ways out, so the options
 * are saved there too.
 */
namespace Tomoshibi;

/// <summary>What the player sees while the battle is paused: the stage, the options, and the way out.</summary>
public sealed class BattleMenuDialog : DialogBase
{
    const string PrefabName = "PrefabBattleMenuDialog";
    const int RetireMessage = 10701;

    public Text _StageTitle = null!;
    public ChapterDetail _ChapterDetail = null!;
    public EnemyIcon _EnemyItemPrototype = null!;
    public DropIcon _DropItemPrototype = null!;
    public BattleMenuTeamDetail _TeamWindow = null!;
    public Button _ButtonRetire = null!;

    /// <summary>Leads to the two windows.</summary>
    public Node _Tab = null!;

    public SwitchUI _TeamTab = null!;
    public SwitchUI _OptionTab = null!;

    // The contents of the tabs.
    public Node _FightWindow = null!;
    public Node _OptionWindow = null!;

    /// <summary>
    /// Set by what opening the help returned and cleared by OnTutorialMessageFinish. While it is
    /// true, another press of the help button does nothing.
    /// </summary>
    bool _IsViewTutorial;

    /// <param name="ucs">The party's front and its substitute.</param>
    /// <param name="waveProgress">The wave's number, from 1.</param>
    /// <param name="methodCloseCB">Called on the owner when the menu closes.</param>
    public static void Open(IEnumerable<UnitController> ucs, SelectStageElement stage, int waveProgress, Node owner, string methodCloseCB)
    {
        if (Open<BattleMenuDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog)
        {
            // Without a menu to close, the battle would stay paused.
            owner.Call(methodCloseCB);
            return;
        }

        dialog.Initialize(ucs, stage, waveProgress);
        dialog.SetCallBack(owner, "", methodCloseCB);
    }

    public override void OnButton_Close()
    {
        // A second press while the menu is closing must not save and close again.
        if (IsClosing) return;

        GameOptionManager.instance.SaveData();
        SimpleGuideDialog.Close();
        base.OnButton_Close();
    }

    /// <summary>Bound to the button of the retreat.</summary>
    public void OnButtonWithdrawal()
    {
        // Asked anew, because the button's state was fixed when the menu was filled. Without a row
        // for the question, nothing opens and the battle goes on.
        if (!CanRetire || MstMessage.instance.Search(RetireMessage) is not { } question) return;

        Log.Info("OnButtonWithdrawal");
        ConfirmDialog.OpenReply(question.title, question.message, OnCallbackRetire);
    }

    public void OnButton_ChangeDetailTab() => ShowTab(isFight: true);

    public void OnButton_ChangeOptionTab() => ShowTab(isFight: false);

    /// <summary>Bound to the button of the help.</summary>
    public void OnButton_BattleTips()
    {
        if (_IsViewTutorial) return;

        // The rows of this stage are split by command into two arrays, each in the table's order:
        // image a, text b, image c become [a, c] and [b]. Rows with another command drop out.
        var pages = MstBattleTutorial.instance.list.FindAll(static row => row.stageId == UserManager.GetBattleTutorialStandardMessageID());
        _IsViewTutorial = TutorialMessageDialog.Open(
            "バトルヘルプ", Arguments(BattleTutorialCommandType.AddMessageImage),
            Arguments(BattleTutorialCommandType.AddMessageText), OnTutorialMessageFinish, isClosable: true);

        string[] Arguments(BattleTutorialCommandType command) => [.. pages.Where(row => row.command == command).Select(static row => row.arg)];
    }

    public void OnTutorialMessageFinish() => _IsViewTutorial = false;

    protected override void OnAppPaused(bool paused)
    {
        // Saves on the way into the pause, since the app may not come back from it. The return
        // needs nothing.
        if (paused) GameOptionManager.instance.SaveData();
    }

    /// <summary>
    /// Without a battlefield the comparison is null == false, which is false, so the retreat is
    /// closed then as well.
    /// </summary>
    static bool CanRetire => !Player.IsTutorial() && Battlefield.instance?.AtCeaseFire() == false;

    void Initialize(IEnumerable<UnitController> ucs, SelectStageElement stage, int waveProgress)
    {
        _StageTitle.Value = StageManager.GetMstSection(stage.SectionID)?.name ?? "ひと休み";
        _ChapterDetail.Init(MstStage.instance.Search(stage.mst_id), waveProgress, stage.Difficulty);
        _ButtonRetire.Interactable = CanRetire;
        // The prototypes serve for copying and stay hidden, so an empty list leaves its shelf
        // empty.
        _EnemyItemPrototype.Node.Active = _DropItemPrototype.Node.Active = false;
        foreach (var (i, enemy) in stage.EnemyList.Index()) NextTo(_EnemyItemPrototype).SetItemData(enemy, i);
        foreach (var (i, drop) in stage.DropItemList.Index()) NextTo(_DropItemPrototype).SetItemData(drop, i);
        _TeamWindow.SetIconUnitList(ucs);

        // In the arena there is nothing to look up.
        var isArena = StageLoader.gameInfo?.gameType == GameInfo.GAMETYPE.ARENA;
        _Tab.Active = !isArena;
        ShowTab(isFight: !isArena);
    }

    /// <summary>
    /// The copy goes under the prototype's own parent, so the same grid lays it out. It has to be
    /// activated because the prototype is already hidden.
    /// </summary>
    static T NextTo<T>(T prototype) where T : Component
    {
        var copy = prototype.Node.Copy(prototype.Node.Parent);
        copy.Active = true;
        return copy.Get<T>()!;
    }

    /// <summary>
    /// The first tab and its window always take the opposite state of the second ones.
    /// </summary>
    void ShowTab(bool isFight)
    {
        (_FightWindow.Active, _OptionWindow.Active) = (isFight, !isFight);
        _TeamTab.SetSwitchOn(isFight);
        _OptionTab.SetSwitchOn(!isFight);
    }

    void OnCallbackRetire(bool isYes)
    {
        // The answer can come after the menu or the battle has gone; then there is nothing left to
        // retire from.
        if (!isYes || IsDestroyed || GameController.instance is not { } battle) return;

        battle.GameRetire();
        OnButton_Close();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build() => BattleMenuTemplate.Build(PrefabName);
}
