/*
 * Holds the script of the home tutorial: each row is one command with a text argument, and prev
 * links the rows into a chain.
 */
namespace Tomoshibi;

/// <summary>Steps of the home tutorial, chained by the step before.</summary>
public sealed class MstHomeTutorial : MasterTable<MstHomeTutorial, MstHomeTutorial.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        /// <summary>
        /// The step that follows is the row whose prev is this row's id, so removing a row means
        /// relinking the one after it.
        /// </summary>
        public int prev; // the step before
        public TutorialCommandType command;
        public string arg = "";
    }
}

/// <summary>Steps that the home tutorial can take.</summary>
public enum TutorialCommandType
{
    /// <summary>
    /// Numbered apart from BattleTutorialCommandType, though names recur: 7 is Wait here but
    /// WaitButton there.
    /// </summary>
    None = 0, QuestWorld, QuestStart, ForceChangeMenu, WaitChangeMenu, RestrictInput, WaitButton, Wait,
    StartMessage = 8, AddMessageImage, AddMessageText, WaitMessageFinish, WaitQuestFinish, WaitGachaResult,
    WaitFormationFinish = 14, SetProgress, SendProgress, WaitObjectActive, DispUserNameWindow,
    WaitUserNameFinish = 19, EndTutorial, StartBattleTutorial, ForceStageProgress, ForceSectionProgress,
    ActiveButtonInteractive = 24, DisactiveButtonInteractive, WaitButtonFreeInput, WaitObjectActiveFreeInput,
    ViewCursor = 28, EndViewCursor, ClosePanelMission, WaitWorldList, WaitSectionList, ForceWorldProgress,
    WaitMissionReceive = 34, WaitMissionList, WaitGachaConfirm,
}
