namespace Tomoshibi;

/// <summary>A running battle at the start of a wave: what a resumed battle puts back on the field.</summary>
public sealed class GameUnitInfo
{
    public int waveIndex;
    public float gameTimer;
    public float supporterSwapCooldown; // seconds until the support unit can be called in
    public int servantCost;
    public Unit?[]? players;
    public Unit? supporter; // null once it has joined the players
    public Unit? servant;
    public Unit?[]?[]? enemies; // by wave, those not yet reached included

    public sealed class Unit
    {
        public int uniqueId; // finds the unit again
        public int posIdx;
        public int posX;
        public int posZ;
        public Vector3 position;
        public Quaternion rotation;
        public int hp;
        public float skill1CoolDown;
        public float skill2CoolDown;
        public int turnAgility;
        public int vitality;
        public int random; // last tie-break of the action order
        public Buff?[]? buffs;
        public PassiveSkill?[]? passiveSkills;
    }

    public sealed class Buff
    {
        public int uniqueId;
        public int parentId; // unique id of the unit that gave it, 0 for none
        public int ownerId; // unique id of the unit that carries it, 0 for none
        public int psSourceId; // unique id of the passive skill behind it, 0 for none
        public int buffId;
        public BuffFuntion buffFuntion;
        public int param1;
        public int param2;
        public CycleType cycleType;
        public int cycle;
        public BuffType buffType;
        public int effectId;
        public bool deleteOnLeaveWave;
        public bool separateBuffId;
    }

    public sealed class PassiveSkill
    {
        public int uniqueId;
        public int skillId;
        public int buffId;
        public int priority;
        public bool alive;
        public bool cast;
    }
}
