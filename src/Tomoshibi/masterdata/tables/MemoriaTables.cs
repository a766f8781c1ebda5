namespace Tomoshibi;

/// <summary>Memoria cards, a row for each evolution stage.</summary>
public sealed class MstEquipment : MasterTable<MstEquipment, MstEquipment.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int equipmentSeriesId;
        public string name = "";
        public string ruby = "";
        public int rarity;
        public int grade;
        public EquipmentType equipmentType;
        public int sellingPriceId; // id of MstSell
        public int protection;
        public int evolveAvatarsId; // the next stage; 0: none
        public int levelCap;
        public int hpLv1, hpLv40;
        public int attackLv1, attackLv40;
        public int baseAttackRange;
        public int defenseLv1, defenseLv40;
        public int baseDefenseRange;
        public int passiveSkillId1, passiveSkillId1Num; // first skill and how many follow it
        public int passiveSkillId2, passiveSkillId2Num;
        public int passiveSkillId3, passiveSkillId3Num;
        public string disp1 = ""; // description
        public string disp2 = ""; // effect
        public int releaseFlag;
        public int dictionaryId;
        public string limitText = "";
    }
}

/// <summary>Class of a memoria card. The last two serve only as material.</summary>
public enum EquipmentType { None, Attacker, Defender, Supporter, StrengthOnly, EvolveOnly }

/// <summary>Experience that a card yields as material; the id is the rarity.</summary>
public sealed class MstEquipmentLevel : MasterTable<MstEquipmentLevel, MstEquipmentLevel.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int rarity;
        public int maxLevel;
        public int baseExp;
        public int coefficient; // per cent of the card's own experience, given on top
    }
}

/// <summary>Experience of card, weapon and costume levels; the id is the level.</summary>
public sealed class MstEquipmentLevelExp : MasterTable<MstEquipmentLevelExp, MstEquipmentLevelExp.Param>
{
    public sealed class Param : LevelRow<Param>;
}

/// <summary>Which units may equip the cards of a series.</summary>
public sealed class MstEquipmentLimits : MasterTable<MstEquipmentLimits, MstEquipmentLimits.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int equipmentSeriesId;
        public int tagsId; // tag that a unit needs
    }
}

/// <summary>Extra experience of the cards that serve only as material.</summary>
public sealed class MstEquipmentSpecialExp : MasterTable<MstEquipmentSpecialExp, MstEquipmentSpecialExp.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int type;
        public int targetId;
        public int exp;
    }
}
