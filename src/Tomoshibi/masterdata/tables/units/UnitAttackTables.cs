namespace Tomoshibi;

/// <summary>The attacks of a unit with the cooldowns of its two skills.</summary>
public sealed class MstUnitAttackSet : MasterTable<MstUnitAttackSet, MstUnitAttackSet.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int normalAtk; // all ids of MstUnitAttack
        public int normalCri; // takes the place of normalAtk on a critical hit
        public int doubleAtk;
        public int doubleCri;
        public int counterAtk;
        public int counterCri;
        public int skill1CoolDownLv1, skill1CoolDownLv10; // seconds
        public int skill1Atk;
        public int skill2CoolDownLv1, skill2CoolDownLv10;
        public int skill2Atk;
    }
}

/// <summary>One attack: its motion, its targets and up to three stages of hits and buffs.</summary>
public sealed class MstUnitAttack : MasterTable<MstUnitAttack, MstUnitAttack.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int skillModelId; // which motion of the unit plays it
        public int iconId;
        public AttackTarget target;
        public int targetNumLv1, targetNumLv10;
        public UnitTag limitedTarget; // only units with this tag
        public AttackTargetExtent targetExtent;
        public int targetExtentRange; // per cent of the damage that neighbours take
        public AttackTarget subTarget; // who gets the sub buffs
        public int subTargetNumLv1, subTargetNumLv10;
        public UnitTag limitedSubTarget;
        public AttackTargetExtent subTargetExtent;
        public int subTargetExtentRange;
        public int attackId1; // first hit and how many follow it
        public int attackIdNum1;
        public int buffId1;
        public int buffIdNum1;
        public int subBuffId1;
        public int subBuffIdNum1;
        public int attackId2;
        public int attackIdNum2;
        public int buffId2;
        public int buffIdNum2;
        public int subBuffId2;
        public int subBuffIdNum2;
        public int attackProbability2; // per cent, after the first stage
        public int attackId3;
        public int attackIdNum3;
        public int buffId3;
        public int buffIdNum3;
        public int subBuffId3;
        public int subBuffIdNum3;
        public int attackProbability3;
        public string description = ""; // caption while the skill plays
        public int critical; // added to the critical chance
    }
}

/// <summary>Who is hit, seen from the attacker's side.</summary>
public enum AttackTarget
{
    None = 0, Myself, Friends, Enemies, Counter, HighPhysicalEnemie, HighMagicEnemie, HighMaxHpEnemie,
    HighRestHpEnemie = 8, HighDefenseEnemie, HighAgilityEnemie, LowPhysicalEnemie, LowMagicEnemie,
    LowMaxHpEnemie = 13, LowRestHpEnemie, LowDefenseEnemie, LowAgilityEnemie, DeceasedFriends,
    DeceasedEnemies = 18, LowRestHpFriends, NegativeBuffFriends, StateBuffFriends, AllFriends,
    HighPhysicalFriends = 23, HighMagicFriends, HighMaxHpFriends, HighRestHpFriends, HighDefenseFriends,
    HighAgilityFriends = 28, LowPhysicalFriends, LowMagicFriends, LowMaxHpFriends, LowDefenseFriends,
    LowAgilityFriends = 33, ElementPowerfulFriends, ElementTrickyFriends, ElementSchemerFriends,
    ElementNegativeFriends = 37, ElementPositiveFriends, ElementTenFriends, ElementPowerfulEnemie,
    ElementTrickyEnemie = 41, ElementSchemerEnemie, ElementNegativeEnemie, ElementPositiveEnemie,
    ElementTenEnemie = 45, AttackTypeCutFriends, AttackTypeStabFriends, AttackTypeBlowFriends,
    AttackTypeSpellFriends = 49, WeakPointCutEnemie, WeakPointStabEnemie, WeakPointBlowEnemie,
    WeakPointSpellEnemie = 53,
}

/// <summary>Area around a main target that is hit as well.</summary>
public enum AttackTargetExtent
{
    None = 0, SideOne, SideAll, VerticalOne, VerticalAll, BackAll, SlantFour, Circle, VerticalAllFromFront,
    CrossFour = 9,
}
