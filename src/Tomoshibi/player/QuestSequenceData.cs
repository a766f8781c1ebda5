namespace Tomoshibi;

/// <summary>The quest under way and its next step; the quest scene moves the step on before it plays it.</summary>
public sealed class QuestSequenceData
{
    public enum QuestSequence { None, ScenarioBefore, Battle, ScenarioAfter, Result }

    public QuestSequence Sequence;
    public int QuestCode;
    public int BattleStageMstId;
    public UserParty? BattleParty;
    public SupportCandidate? BattleSupport;
    public int Difficulty;
}
