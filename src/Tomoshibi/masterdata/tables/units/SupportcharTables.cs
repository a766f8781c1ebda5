/*
 * Describes the support characters as three tables of plain rows that hold data and no logic. A
 * character row leads through expTypeId to its level rows, which give the cost pool of a battle,
 * and through three skill ids to the skill rows. A skill row in turn points to the hits and buffs
 * that it sets off.
 */
namespace Tomoshibi;

/// <summary>Support characters, who stand behind the party and lend it three skills.</summary>
public sealed class MstSupportchar : MasterTable<MstSupportchar, MstSupportchar.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int charImageId;
        public int charUnitId; // the unit that it fights as
        public string charName = "";
        public string charRuby = "";
        public int expTypeId; // type in MstSupportcharLevelExp
        public int levelCap;
        /// <summary>
        /// Strength is given at levels 1 and 50, while the other paired columns here stop at level
        /// 10, so the two spans must not be mixed.
        /// </summary>
        public int strengthLv1, strengthLv50;
        public int maxCostLv1, maxCostLv10;
        public int skill1Cost; // taken from the pool that its level gives
        public int skill2Cost;
        public int skill3Cost;
        public int charSkillId1, charSkillId2, charSkillId3;
        public int sukillGaugeMax;
        public int timeConditions;
        public int appliedDamageConditions;
        public int takenDamageConditions;
        public string charFlavor = "";
        public string charText = "";
        public string charVoice = "";
        /// <summary>
        /// The number pairs a text with its voice and is no skill slot: it runs to 11, while a
        /// character has three skills.
        /// </summary>
        public string textSkill1 = "";
        public string voiceSkill1 = "";
        public string textSkill2 = "";
        public string voiceSkill2 = "";
        public string textSkill3 = "";
        public string voiceSkill3 = "";
        public string textSkill4 = "";
        public string voiceSkill4 = "";
        public string textSkill5 = "";
        public string voiceSkill5 = "";
        public string textSkill6 = "";
        public string voiceSkill6 = "";
        public string textSkill7 = "";
        public string voiceSkill7 = "";
        public string textSkill8 = "";
        public string voiceSkill8 = "";
        public string textSkill9 = "";
        public string voiceSkill9 = "";
        public string textSkill10 = "";
        public string voiceSkill10 = "";
        public string textSkill11 = "";
        public string voiceSkill11 = "";
        public string textLevelUp = "";
        public string voiceLevelUp = "";
        public string actorName = "";
    }
}

/// <summary>Levels of the support characters; the id is type + level.</summary>
public sealed class MstSupportcharLevelExp : MasterTable<MstSupportcharLevelExp, MstSupportcharLevelExp.Param>
{
    public sealed class Param : LevelRow<Param>
    {
        /// <summary>
        /// Part of the row's id: with type 100, level 5 has id 105. Types must lie further apart
        /// than their highest level, or two rows would claim one id.
        /// </summary>
        public int type;
        public int maxCost; // the pool that a battle starts with
    }
}

/// <summary>Names, icons and texts of the support skills.</summary>
public sealed class MstSupportcharSkill : MasterTable<MstSupportcharSkill, MstSupportcharSkill.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int skillAnimationId;
        public int iconId;
        public AttackTarget target;
        public int targetNumLv1, targetNumLv10;
        public UnitTag limitedTarget;
        public AttackTargetExtent targetExtent;
        /// <summary>
        /// Per cent of the damage that neighbours take, as in MstUnitAttack.
        /// </summary>
        public int targetExtentRange;
        public AttackTarget subTarget;
        public int subTargetNumLv1, subTargetNumLv10;
        public UnitTag limitedSubTarget;
        public AttackTargetExtent subTargetExtent;
        public int subTargetExtentRange;
        /// <summary>
        /// First hit and a count, so a skill's hits need consecutive ids. Unlike MstUnitAttack,
        /// there is a single stage without a probability.
        /// </summary>
        public int attackId1;
        public int attackIdNum1;
        public int buffId1;
        public int buffIdNum1;
        public int subBuffId1;
        public int subBuffIdNum1;
        public int gaugeLevel;
        public string skillName = "";
        public string skillDescription = "";
        public string skillVoice = "";
    }
}
