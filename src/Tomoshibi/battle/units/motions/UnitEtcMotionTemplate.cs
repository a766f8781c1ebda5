namespace Tomoshibi;

/// <summary>How a model celebrates and mourns.</summary>
public sealed class UnitEtcMotionTemplate : UnitMotionTemplate
{
    public Clip? celebration;
    public Clip? celebrationLoop;
    public AttackEffect[] celebrationEffect = [];

    // Take the place of the plain ones in battle.
    public Clip? specialCelebration;
    public Clip? specialCelebrationLoop;

    public Clip? mourning;
    public Clip? mourningLoop;
    public AttackEffect[] mourningEffect = [];

    /// <summary>Announces the wave in which this enemy appears.</summary>
    public Node? bossRoundSignPrefab;
}
