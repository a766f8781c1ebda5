namespace Tomoshibi;

/// <summary>Jobs: a unit's motions, stat bonuses, attack set and passive skills.</summary>
public sealed class MstJob : MasterTable<MstJob, MstJob.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string name = "";
        public JobMotionType jobMotionType;
        public JobCategory jobCategory;
        public int levelCap;
        public int levelTableId;
        public int evolveJobId;
        public WeaponType weaponType;
        public UnitTag weakPoint; // a second tag that all attacks strike as a weak point
        public int equipableShield;
        public int equipableLightArmor;
        public int equipableHeavyArmor;
        public int equipableRobe;
        public int addHp;
        public int addAttack;
        public int addDefense;
        public int addCourage;
        public int addAgility;
        public int addResistance;
        public int addCritical;
        public int addDexterity;
        public int addFortitude;
        public int addCharisma;
        public int addSanity;
        public int addReflexes;
        public int addPotential;
        public int addLuck;
        public int unitAttackId1; // id of MstUnitAttackSet
        public int passiveSkillId1, passiveSkillId1Num; // first skill and how many follow it
        public int supportSkillId; // what a friend's unit gives to its side
        public int supportSkillIdNum;
        public int deSupportSkillId; // and to the enemies
        public int deSupportSkillIdNum;
    }
}

/// <summary>Motion set that a unit's model plays while it has the job.</summary>
public enum JobMotionType
{
    None = 0, Mercenary, Fencer, Samurai, Swordsman, Archer, Witch, Magician, BlackSmith, Merchant, Thief,
    Assassin = 11, Dancer, Agent, Alchemist, Lancer, Paladin, Gunner, Scholar, StrikeFighter, Monster,
}

public enum JobCategory
{
    None = 0, Swordsman, MasterSwordsman, WizardSwordsman, HeavyWarrior, Hunter, Hunter_2, Wizard, Wizard_2,
    Cleric = 9, Cleric_2, Samurai, Samurai_2, Soldier, Mercenary, Mercenary_2, Fencer, Fencer_2, Archer,
    Archer_2 = 19, Miko, Miko_2, Witch, Witch_2, Magician, Magician_2, BlackSmith, BlackSmith_2, Merchant,
    Merchant_2 = 29, Sister, Sister_2, Thief, Thief_2, Assassin, Assassin_2, Dancer, Dancer_2, Agent, Agent_2,
    Alchemist = 40, Alchemist_2, Lancer, Lancer_2, Knight, Knight_2, Paladin, Paladin_2, Bastard, Bastard_2,
    DarkKnight = 50, DarkKnight_2, Priest, Priest_2, Scholar, Scholar_2, Bard, Bard_2, StrikeFighter,
    StrikeFighter_2 = 59, Captain, Captain_2, Brave, Brave_2, Gladiator, Gladiator_2, Valkyrie, Valkyrie_2,
    Berserker = 68, Berserker_2, Engineer, Engineer_2, Warrior, Warrior_2, Gunner, Gunner_2, Gunslinger,
    Gunslinger_2 = 77, Sniper, Sniper_2, Hitman, Hitman_2, Spy, Spy_2, Shaman, Shaman_2, Necromancer,
    Necromancer_2 = 87, Sage, Sage_2, Monster,
}

/// <summary>Texts of the jobs' abilities; the id is the job.</summary>
public sealed class MstJobText : MasterTable<MstJobText, MstJobText.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int jobId;
        public string name = "";
        public string disp = "";
        public string abilityName = "";
        public string abilityDisp = "";
    }
}
