namespace Tomoshibi;

public abstract partial class UnitController
{
    /// <summary>A buff or debuff that lies on a unit.</summary>
    public sealed class BuffData
    {
        public int uniqueId;
        public DoubleLinkedList<BuffData> node; // in the ring of the passive skill behind it
        public UnitController? parent; // who gave it
        public UnitController? owner; // who bears it
        public PassiveSkillData? psSource;
        public int buffId;
        public BuffFuntion buffFuntion;
        public int param1; // strength, or chance of an ailment
        public int param2; // strength of an ailment
        public CycleType cycleType;
        public int cycle; // how many of cycleType are left
        public BuffType buffType;
        public int effectId;
        public bool deleteOnLeaveWave;
        public bool separateBuffId;

        public BuffData() => node = new() { value = this };
    }

    /// <summary>A rule of a unit: a buff that it casts by itself when something happens.</summary>
    public sealed class PassiveSkillData
    {
        public int uniqueId;
        public MstPassiveSkill.Param? skill;
        public MstBuff.Param? buff;
        public int priority;
        public bool alive; // has fired, and waits to be reset
        public bool cast; // its buffs are in force
        public DoubleLinkedList<BuffData> list = new(); // head of the ring of its buffs, on whomever they lie
    }

    /// <summary>What a unit did and suffered, for the conditions of passive skills.</summary>
    public sealed class UnitScoreBoard
    {
        public int TurnNo; // in this wave
        public int KillCount; // with this attack
        public int RecvAttackDamage; // from this attack
    }
}
