namespace Tomoshibi;

public abstract partial class UnitController
{
    /// <summary>The attack that a unit carries out, or its last one.</summary>
    public sealed class CurrentAttack
    {
        public MstUnitAttack.Param? mstUnitAttack; // null when the unit has no such attack
        public AttackData? attackData;
        public int targetCount; // how many were asked for
        public int subTargetCount;
        public bool fCritical; // holds for the first target; the others are drawn by themselves
        public bool isFinishing;
        public List<TargetUnit> targets = [];
        public List<AttackMaster> attack = [];
        public List<MstBuff.Param> buff = [];

        // For each target.
        public List<int> damages = [];
        public List<int[]> damagess = []; // by hit
        public List<HitFlags> flags = [];

        public List<TargetUnit> subTargets = []; // take only subBuff
        public List<MstBuff.Param> subBuff = [];
    }

    /// <summary>The target of the current attack falls by it. Known as soon as its damage is.</summary>
    public bool IsFinishing => m_CurrentAttack is { isFinishing: true };

    /// <param name="subTarget">Caught by the area around the main target.</param>
    /// <param name="gain">Per cent of the damage.</param>
    public readonly record struct TargetUnit(UnitController unit, bool subTarget, int gain);

    [Flags]
    public enum HitFlags
    {
        None = 0,
        Critical = 1,
        Weak = 2,
        Guard = 4,
        GuardBreak = 8,
        Shield = 16,
        ShieldBreak = 32,
        Resist = 64,
        TagAttack = 128,
    }

    public enum AttackMode { Normal, Double, Counter, Skill1, Skill2 }
}
