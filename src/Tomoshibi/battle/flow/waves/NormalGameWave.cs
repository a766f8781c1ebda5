namespace Tomoshibi;

/// <summary>
/// The fighting of quests and of the arena: units act when their gauge is full, and skills and the substitute come in
/// between.
/// </summary>
public sealed partial class NormalGameWave : GameWaveBase
{
    /// <summary>Seconds that a side waits between two skills.</summary>
    public const float TEAMCOOLTIME = 3;

    /// <summary>The substitute comes in by itself.</summary>
    public bool RequestSummonFriend { get; set; }

    /// <summary>Whose place the substitute takes next.</summary>
    public SkillButtonFrame? RequestSummonSupporterUnit { get; set; }

    // The support character's skills asked for: 0 for none, else a number that tells the order.
    public int RequestFireServantSkill1 { get; set; }
    public int RequestFireServantSkill2 { get; set; }
    public int RequestFireServantSkill3 { get; set; }

    // Seconds until each side may use its next skill.
    public float PlayersCoolDown { get; private set; }
    public float EnemiesCoolDown { get; private set; }

    public override void WaveStart(int wave)
    {
    }

    public override void WaveContinue(int wave, Action? continuePoint)
    {
    }

    /// <summary>Reserves a unit's skill, or takes the reservation back.</summary>
    /// <param name="id">0 for the first skill, else the second.</param>
    public void SkillRsvrSet(UnitController uc, int id)
    {
    }

    /// <summary>The place in the queue, from 0; -1 when the skill is not reserved.</summary>
    public int SkillRsvrIndex(UnitController? uc, int id) => -1;
}
