namespace Tomoshibi;

/// <summary>What is told about a character; the id is the series.</summary>
public sealed class MstUnitText : MasterTable<MstUnitText, MstUnitText.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int modelId;
        public string name = "";
        public string fullname = "";
        public string ruby = "";
        public string flavor = "";
        public string passive = ""; // the unit's own ability
        public string passiveText = "";
        public string supportSkill = ""; // what it does as a guest
        public string supportSkillText = "";
        public string weapon1SkillNameA = ""; // skill 1
        public string weapon1SkillTextA = "";
        public string weapon1SkillNameB = ""; // skill 2
        public string weapon1SkillTextB = "";
        public string homeVoiceText1 = ""; // captions of the talks on the home page
        public string homeVoiceText2 = "";
        public string homeVoiceText3 = "";
        public string homeVoiceText4 = "";
        public string homeVoiceText5 = "";
        public string weapon2SkillNameA = "";
        public string weapon2SkillTextA = "";
        public string weapon2SkillNameB = "";
        public string weapon2SkillTextB = "";
        public string weapon3SkillNameA = "";
        public string weapon3SkillTextA = "";
        public string weapon3SkillNameB = "";
        public string weapon3SkillTextB = "";
        public string sortie = "";
        public string voiceSortie = "";
        public string attack = "";
        public string voiceAttack = "";
        public string skill = "";
        public string voiceSkill = "";
        public string damage = "";
        public string voiceDamage = "";
        public string dead = "";
        public string voiceDead = "";
        public string gachaRareVoice = "";
        public string illustrator = "";
        public string voice = "";
    }
}

/// <summary>Names and numbers of a character's voice files; the id is the series.</summary>
public sealed class MstUnitVoiceList : MasterTable<MstUnitVoiceList, MstUnitVoiceList.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int modelId;
        public string kindIdName = ""; // the two beginnings of the file names
        public string unitIdName = "";
        public int countTitleCall; // number of voices of each kind
        public int countFirstSummon;
        public int countQuestStart;
        public int countAttack;
        public int countSkillA;
        public int countSkillB;
        public int countDamage;
        public int countDead;
        public int countWin;
        public int countLevelUp;
        public int countBondUp1, countBondUp2, countBondUp3, countBondUp4, countBondUp5;
        public int countExpeditionStart;
        public int countExpeditionSearch;
        public int countExpeditionTraining;
        public int countExpeditionReturn;
        public int countConversation;
        public int countBonusBond1, countBonusBond2, countBonusBond3, countBonusBond4, countBonusBond5;
        public int countLike;
        public int countDislike;
        public int countEvolution;
        public int countEvolutionMax;
        public int countAwake;
        public int countAwakeMax;
        public int countSkillC;
    }
}

/// <summary>Entries of the voice page, the same for every character.</summary>
public sealed class MstUnitVoiceText : MasterTable<MstUnitVoiceText, MstUnitVoiceText.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int sortIndex;
        public string voiceCategoryName = "";
        public UnitVoiceCategoryType voiceCategoryType;
        public string voiceItemName = "";
        public UnitVoiceReleaseType releaseType1;
        public int releaseId1; // the level, or the entry, that the condition asks for
        public UnitVoiceReleaseType releaseType2;
        public int releaseId2;
    }
}

public enum UnitVoiceCategoryType
{
    None = 0, TitleCall, FirstSummon, QuestStart, Attack, SkillA, SkillB, Damage, Dead, Win, LevelUp, BondUp1,
    BondUp2 = 12, BondUp3, BondUp4, BondUp5, ExpeditionStart, ExpeditionSearch, ExpeditionTraining,
    ExpeditionReturn = 19, Conversation, CountFirstSummon, BonusBond1, BonusBond2, BonusBond3, BonusBond4,
    BonusBond5 = 26, Like, Dislike, Evolution, EvolutionMax, Awake, AwakeMax, SkillC,
}

/// <summary>Condition that makes a voice available on the voice page.</summary>
public enum UnitVoiceReleaseType { None, Always, PlayVoice, Released, UnitLevel, UnitBond, UnitRarity, UnitAwake }
