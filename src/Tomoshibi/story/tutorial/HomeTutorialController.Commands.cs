/*
 * Turns each row of the tutorial's script into a routine that the script's loop can run and wait
 * for. Run picks the routine by the row's command: some steps act once and end, others look again
 * and again for a menu, a raised flag or the server's answer. The loop locks the input before each
 * step and after each one it waited for, so Freely opens the lock for steps during which the
 * player may act. Two predicates tell the loop which steps it need not wait for and which need the
 * screen faded in. Requests go through Ask, which holds the script until the answer is there.
 */
namespace Tomoshibi;

// The steps that a script can take. Each is a routine, and the script goes on when it ends.
public sealed partial class HomeTutorialController
{
    const string HomeAddress = "Main/Top/Home";

    /// <summary>The battle under way has a tutorial of its own.</summary>
    public static bool IsBattleTutorial { get; private set; }

    // In a battle there are no menus to lead through.
    static MainMenuController? Menu => Scenes.Active.Name == MainMenuController.SceneName ? MainMenuController.Instance : null;

    /// <summary>
    /// The loop starts these and goes straight on to the next row, without the rest that follows
    /// other steps. A step that has to come after another one's end must not be listed here.
    /// </summary>
    static bool RunsBesideTheScript(TutorialCommandType command) =>
        command is TutorialCommandType.ActiveButtonInteractive or TutorialCommandType.DisactiveButtonInteractive;

    /// <summary>Steps that show something, or have something pressed.</summary>
    static bool NeedsTheScreen(TutorialCommandType command) => command
        is TutorialCommandType.WaitMessageFinish or TutorialCommandType.DispUserNameWindow or TutorialCommandType.RestrictInput
        or TutorialCommandType.ViewCursor or TutorialCommandType.WaitButtonFreeInput or TutorialCommandType.WaitQuestFinish
        or TutorialCommandType.EndTutorial;

    /// <summary>
    /// Called once for each row. The flags that the Await arms look at are cleared by the second
    /// delegate, so that a later step of the same kind waits for a new answer. A command without an
    /// arm becomes an empty step, and the script passes over it. A new command that shows something
    /// or wants a press also has to be added to NeedsTheScreen, or it may run behind a dark screen.
    /// </summary>
    IEnumerator Run(MstHomeTutorial.Param row) => row.command switch
    {
        TutorialCommandType.QuestWorld => Do(() => ChooseWorld(Number(row))),
        TutorialCommandType.QuestStart => QuestStart(Number(row)),
        TutorialCommandType.WaitQuestFinish => WaitQuestFinish(),
        TutorialCommandType.StartBattleTutorial => Do(static () => IsBattleTutorial = true),
        TutorialCommandType.ForceWorldProgress => Do(static () => StageSelectView.ForceProgressWorld = true),
        TutorialCommandType.ForceSectionProgress => Do(static () => StageSelectView.ForceProgressSection = true),
        TutorialCommandType.ForceStageProgress => Do(static () => StageSelectView.ForceProgressStage = true),

        TutorialCommandType.ForceChangeMenu => ForceChangeMenu(row.arg),
        TutorialCommandType.WaitChangeMenu => WaitChangeMenu(row.arg),

        TutorialCommandType.RestrictInput => Do(() => RestrictInput(Number(row))),
        TutorialCommandType.WaitButton => Freely(AwaitPress()),
        TutorialCommandType.WaitButtonFreeInput => Freely(WaitButtonFreeInput(Number(row))),
        TutorialCommandType.ViewCursor => Do(() => ViewCursor(Number(row))),
        TutorialCommandType.EndViewCursor => Do(HideMarks),
        TutorialCommandType.ActiveButtonInteractive => Do(() => SetInteractable(Number(row), true)),
        TutorialCommandType.DisactiveButtonInteractive => Do(() => SetInteractable(Number(row), false)),
        TutorialCommandType.WaitObjectActive => WaitObjectActive(Number(row)),
        TutorialCommandType.WaitObjectActiveFreeInput => Freely(WaitObjectActive(Number(row))),

        TutorialCommandType.StartMessage => Do(() => StartMessage(row.arg)),
        TutorialCommandType.AddMessageImage => Do(() => _MessageImages.Add(row.arg)),
        TutorialCommandType.AddMessageText => Do(() => _MessageTexts.Add(row.arg)),
        TutorialCommandType.WaitMessageFinish => Freely(ShowMessage()),

        TutorialCommandType.ClosePanelMission => Do(static () => PanelMissionListDialog.Instance?.OnButton_Close()),

        TutorialCommandType.WaitGachaResult => Await(() => PostFinished_GachaReDraw, () => PostFinished_GachaReDraw = false),
        TutorialCommandType.WaitGachaConfirm => Await(() => PostFinished_GachaConfirm, () => PostFinished_GachaConfirm = false),
        TutorialCommandType.WaitFormationFinish => Await(() => PostFinished_TeamEntry, () => PostFinished_TeamEntry = false),
        TutorialCommandType.WaitWorldList => Await(() => PostFinished_WorldList, () => PostFinished_WorldList = false),
        TutorialCommandType.WaitSectionList => Await(() => PostFinished_SectionList, () => PostFinished_SectionList = false),
        TutorialCommandType.DispUserNameWindow => Do(static () => AskForName()),
        TutorialCommandType.WaitUserNameFinish => Freely(Await(() => PostFinished_UserName, () => PostFinished_UserName = false)),

        TutorialCommandType.Wait => Rest(Number(row)),
        TutorialCommandType.SetProgress => Do(() => Player.SetServerTutorialProgress(Math.Max(0, Number(row)))),
        TutorialCommandType.SendProgress => SendProgress(isEnd: false),
        TutorialCommandType.EndTutorial => EndTutorial(),
        _ => Do(static () => { }),
    };

    static IEnumerator Rest(int milliseconds)
    {
        // The row counts in milliseconds: 1500 rests for 1.5 seconds of real time, and the loop's
        // AutoWait comes on top.
        yield return Wait.RealSeconds(milliseconds / 1000f);
    }

    static int Number(MstHomeTutorial.Param row) => Number(row.id, row.arg);

    /// <summary>The player may do something meanwhile.</summary>
    IEnumerator Freely(IEnumerator step)
    {
        // Nothing locks again here, because the loop does so as soon as the step has ended.
        SetLock(false);
        yield return step;
    }

    // Menus

    IEnumerator ForceChangeMenu(string address)
    {
        // The wait may last through a battle, where the player needs the input.
        SetLock(false);
        while (Menu is null) yield return null;

        // Locked again before the page changes, since the wait above had opened the input. If the
        // right page is open already, the step ends without changing anything.
        SetLock(true);
        if (Menu.IsMenuMonikerMatchAddress(address)) yield break;

        Menu.ChangeMenu_FromAddress(address);
        yield return null;
    }

    /// <summary>
    /// Compares the address anew in every frame. Menu is null outside the main menu's scene, so a
    /// battle in between only makes the wait longer.
    /// </summary>
    static IEnumerator WaitChangeMenu(string address)
    {
        while (Menu is not { } menu || !menu.IsMenuMonikerMatchAddress(address)) yield return null;
        if (address != HomeAddress) MainMenuButton.Instance?.ClearAllMenu();
    }

    /// <summary>Asks until the server has taken a name.</summary>
    static void AskForName(string? typed = null) => TutorialPlayerNameDialog.Open(name =>
        InputLock.Lock(MenuNetworkManager.Post_Change_textUser_name(name, static _ => { }, _ => AskForName(name))), typed);

    // Progress

    static IEnumerator SendProgress(bool isEnd) => Ask(done => MenuNetworkManager.Post_TutorialProgress(isEnd, _ => done()));

    static IEnumerator EndTutorial()
    {
        yield return SendProgress(isEnd: true);
        // Comes after the wait, so the event is not sent before the server has answered the
        // request that ends the tutorial.
        TelemetryCall.Event("tutorial", "tutorial_clear");
    }

    /// <summary>Sends a request and waits for its answer. After an error the way back to the title ends the wait.</summary>
    static IEnumerator Ask(Func<Action, JsonRpcPacket?> send)
    {
        // Shared with the callback below: the answer's handler sets it, and the loop looks at it
        // once in every frame. A null request ends the loop at once, since the flag might then
        // never be set.
        var isAnswered = false;
        var request = send(() => isAnswered = true);
        InputLock.Lock(request);
        while (!isAnswered && request is not null) yield return null;
    }
}
