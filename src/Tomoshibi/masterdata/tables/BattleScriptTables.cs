namespace Tomoshibi;

/// <summary>Chat bubbles of a stage.</summary>
public sealed class MstBattleStageChat : MasterTable<MstBattleStageChat, MstBattleStageChat.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int stageId;
        public int wave;
        public float beginTime; // seconds after the wave began
        public int actionId;
        public int iconId;
        public string name = "";
        public string text = "";
    }
}

/// <summary>Look and motion of a chat bubble.</summary>
public sealed class MstBattleChatAction : MasterTable<MstBattleChatAction, MstBattleChatAction.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public bool playerSide;
        public int posX;
        public int posY;
        public float fadeIn;
        public float duration;
        public float fadeOut;
        public float speed; // units a second
        public ChatMotionType motionType;
    }
}

public enum ChatMotionType { Default }

/// <summary>Steps of the battle tutorials, chained by the step before.</summary>
public sealed class MstBattleTutorial : MasterTable<MstBattleTutorial, MstBattleTutorial.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int prev; // the step before
        public int stageId;
        public BattleTutorialFireTiming fireTiming;
        public BattleTutorialCommandType command;
        public string arg = "";
    }
}

/// <summary>What a step of the battle tutorial waits for.</summary>
public enum BattleTutorialFireTiming
{
    None = 0, OnStartWave, OnPartyUseSkillA, OnPartyUseSkillB, OnSkillAGaugeFull, OnEnemyUseSkillA,
    OnEnemyUseSkillB = 6,
}

public enum BattleTutorialCommandType
{
    None = 0, Wait, StartMessage, AddMessageImage, AddMessageText, WaitMessageFinish, RestrictInput,
    WaitButton = 7, IgnoreButton, ActiveButton,
}
