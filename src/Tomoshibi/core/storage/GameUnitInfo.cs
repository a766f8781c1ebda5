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

    public static GameUnitInfo SnapShot(
        int waveIndex, float gameTimer, float supporterSwapCooldown, int servantCost, List<UnitController> players,
        UnitController? supporter, UnitController? servant, List<List<UnitController>> waveEnemies) => new()
        {
            waveIndex = waveIndex,
            gameTimer = gameTimer,
            supporterSwapCooldown = supporterSwapCooldown,
            servantCost = servantCost,
            players = SnapShot(players),
            supporter = supporter is null ? null : Unit.SnapShot(supporter),
            servant = servant is null ? null : Unit.SnapShot(servant),
            enemies = [.. waveEnemies.Select(SnapShot)],
        };

    static Unit[] SnapShot(List<UnitController> units) => [.. units.Select(Unit.SnapShot)];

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

        public static Unit SnapShot(UnitController uc) => new()
        {
            uniqueId = uc.entryUnit.uniqueId,
            posIdx = uc.entryUnit.posIdx,
            posX = uc.entryUnit.posX,
            posZ = uc.entryUnit.posZ,
            position = uc.Node.Position,
            rotation = uc.Node.Rotation,
            hp = uc.hp,
            skill1CoolDown = uc.skill1CoolDown,
            skill2CoolDown = uc.skill2CoolDown,
            turnAgility = uc.turnAgility,
            vitality = uc.vitality,
            random = uc.random,
            buffs = [.. uc.GetCurrentBuff().Select(Buff.SnapShot)],
            passiveSkills = [.. uc.passiveSkills.Select(PassiveSkill.SnapShot)],
        };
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

        public static Buff SnapShot(UnitController.BuffData bd) => new()
        {
            uniqueId = bd.uniqueId,
            parentId = bd.parent?.entryUnit.uniqueId ?? 0,
            ownerId = bd.owner?.entryUnit.uniqueId ?? 0,
            psSourceId = bd.psSource?.uniqueId ?? 0,
            buffId = bd.buffId,
            buffFuntion = bd.buffFuntion,
            param1 = bd.param1,
            param2 = bd.param2,
            cycleType = bd.cycleType,
            cycle = bd.cycle,
            buffType = bd.buffType,
            effectId = bd.effectId,
            deleteOnLeaveWave = bd.deleteOnLeaveWave,
            separateBuffId = bd.separateBuffId,
        };
    }

    public sealed class PassiveSkill
    {
        public int uniqueId;
        public int skillId;
        public int buffId;
        public int priority;
        public bool alive;
        public bool cast;

        public static PassiveSkill SnapShot(UnitController.PassiveSkillData psd) => new()
        {
            uniqueId = psd.uniqueId,
            skillId = psd.skill?.id ?? 0,
            buffId = psd.buff?.id ?? 0,
            priority = psd.priority,
            alive = psd.alive,
            cast = psd.cast,
        };
    }
}
