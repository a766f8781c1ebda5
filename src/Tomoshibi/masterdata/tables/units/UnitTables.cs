namespace Tomoshibi;

/// <summary>Unit kinds: each evolution stage of a character, and the enemies.</summary>
public sealed class MstUnit : MasterTable<MstUnit, MstUnit.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int unitSeriesId; // the character; texts, voices and pictures go by it
        public int modelId;
        public string title = "";
        public string name = "";
        public UnitElementType battleType;
        public WeaponType weaponType1;
        public int rarity;
        public int grade;
        public int sellingPriceId;
        public bool hasSoulQuest;
        public int soulDropId;
        public int evolveUnitId;
        public UnitType unitType;
        public GenderType genderType;
        public int size; // per cent
        public float offset;
        public float uiModelSizeOffset; // where the battle gauges float, above the feet
        public int jobId1; // gives the attacks and passive skills
        public int weaponId1; // held when the job asks for weaponType1
        public int unitAttackId1;
        public WeaponType weaponType2;
        public int weaponId2;
        public int unitAttackId2;
        public WeaponType weaponType3;
        public int weaponId3;
        public int unitAttackId3;
        public int passiveSkillId1, passiveSkillId1Num;
        public int supportSkillId;
        public int supportSkillIdNum;
        public int deSupportSkillId;
        public int deSupportSkillIdNum;
        public int expTypeId; // curve in MstUnitLevelExp
        public int friendshipTypeId; // curve in MstUnitFriendshipLevelExp
        public int friendshipRewardTypeId;
        public int levelCap;
        public int hpLv1, hpLv50;
        public int strengthLv1, strengthLv50; // physical attack
        public int intelligenceLv1, intelligenceLv50; // magic attack
        public int defenseLv1, defenseLv50; // physical defence
        public int courageLv1, courageLv50; // magic defence
        public int agilityLv1, agilityLv50; // what the turn gauge gains a step
        public int minInitAgility; // drawn anew and added each turn
        public int maxInitAgility;
        public int resistanceLv1, resistanceLv50;
        public int criticalLv1, criticalLv50;
        public int dexterity; // critical hits
        public int fortitude; // guards
        public int charisma; // makes ailments stick
        public int sanity; // resists ailments
        public int reflexes; // which side fires its skills first
        public int potential;
        public int luck; // double attacks
        public int unitTagId; // group in MstUnitTagGroup
        public UnitTag tag1, tag2, tag3, tag4, tag5; // an attack hits harder when it strikes with one of these
        public SeedSlotType seedslot1Color;
        public SeedSlotType seedslot2Color;
        public SeedSlotType seedslot3Color;
        public SeedSlotType seedslot4Color;
        public SeedSlotType seedslot5Color;
        public int sphereBoardRouteA;
        public int sphereBoardRouteB;
        public int sphereBoardRouteC;
        public int sphereBoardRouteD;
        public int sphereBoardRouteE;
        public int awakeRoute;
        public int sphereBoardGroupId; // group in MstSphereBoardPanel
        public int releaseFlag; // above 0: shown in the dictionary
        public int dictionaryId;
    }
}

/// <summary>
/// Battle class of a unit. Powerful beats Tricky beats Schemer beats Powerful; Negative and Positive beat each other.
/// </summary>
public enum UnitElementType { None, Powerful, Tricky, Schemer, Negative, Positive, Ten }

public enum WeaponType
{
    None = 0, Sword, Bow, Wand, Club, Knife, Spear, BigSword, Crossbow, Gun, Magic, HandUnit, Monster,
    StrengthWeapon = 13, EvolveWeapon,
}

public enum GenderType { None, Female, Male }

public enum UnitType { Unit, EXPMaterial, GoldMaterial, ToolMaterial }

/// <summary>What attacks and entry limits can test on a unit. 17 to 22 are the tags of the six battle classes.</summary>
public enum UnitTag
{
    None = 0, Male, Female, Walk, Fly, Fire, Physical, Magic, Ice, Elec, Wind, Light, Dark, Cut, Stab, Blow,
    Spell = 16, Powerful, Tricky, Schemer, Negative, Positive, Ten,
}

public enum SeedSlotType { None, Pow, Tec, Def, Vit, Spi, All }

/// <summary>Sets of tags: the rows that share a group.</summary>
public sealed class MstUnitTagGroup : MasterTable<MstUnitTagGroup, MstUnitTagGroup.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int groupId;
        public int tagId;
    }
}

/// <summary>The tags that count in battle.</summary>
public sealed class MstTag : MasterTable<MstTag, MstTag.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string tagName = "";
    }
}
