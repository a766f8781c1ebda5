namespace Tomoshibi;

/// <summary>Worlds: story chapters, side stories, events, special and free quests.</summary>
public sealed class MstWorld : MasterTable<MstWorld, MstWorld.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string name = "";
        public WorldType worldType;
        public int backgroundModel;
        public int bgmId;
        public int intervalGroupId;
        public int releaseItem;
        public string startAt = "";
        public string endAt = "";
        public string displayStartAt = ""; // when an event is announced
        public string displayEndAt = "";
        public int version;
        public int priority;
        public int requireWorlds; // the chapter that a free quest belongs to
        public RewardType chapterRewardType1;
        public int chapterRewardId1;
        public int chapterRewardnum1;
        public bool viewBanner;
    }
}

/// <summary>Kind of a quest world: Normal the story, QuietTalk side stories, SP events and special quests.</summary>
public enum WorldType
{
    None = 0, Normal, Arena, QuietTalk, SPEvent, SPEvolution, SPSeed, SPSpecialExp, SPSpecialGold, FreeQuest,
}

/// <summary>Weekly opening times of a group of worlds.</summary>
public sealed class MstWorldInterval : MasterTable<MstWorldInterval, MstWorldInterval.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int groupId;
        public Weekday day;
        public string startTime = "";
        public string endTime = "";
        public int limitNumber;
    }
}

public enum Weekday { None, Sunday, Monday, Tuesday, Wednesday, Thursday, Friday, Saturday }

/// <summary>Sections: the episodes of a world.</summary>
public sealed class MstSection : MasterTable<MstSection, MstSection.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int worldId;
        public int loopStageCount;
        public int boostLv;
        public int fixLoopCount;
        public int requireSections; // the section to clear before
        public string name = "";
        public string description = "";
        public RewardType lapRewardType1;
        public int lapRewardId1;
        public int lapRewardnum1;
        public RewardType lapRewardType2;
        public int lapRewardId2;
        public int lapRewardnum2;
        public string worldCountText = "";
        public string sectionCountText = "";
    }
}

/// <summary>Stages of a section.</summary>
public sealed class MstStage : MasterTable<MstStage, MstStage.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int mstSectionId;
        public int lapGroupId;
        public int dummyDecision; // 1: a filler of its section, neither shown nor played
        public int prologueScenario;
        public string prologueScenarioFileName = "";
        public int epilogueScenario;
        public string epilogueScenarioFileName = "";
        public int mapId;
        public int mapNum;
        public int requireStage;
        public string title = "";
        public string recoText = "";
        public int bgmId;
        public int afterBgmId; // music of the last wave
        public int cost; // action points, by difficulty
        public int hardCost;
        public int veryHardCost;
        public int ultraHardCost;
        public int difficult;
        public int hardDifficult;
        public int veryHardDifficult;
        public int ultraHardDifficult;
        public int levelOffset; // added to the enemies' levels
        public int hardLevelOffset;
        public int veryHardLevelOffset;
        public int ultraHardLevelOffset;
        public int normalLevel; // recommended
        public int hardLevel;
        public int veryHardLevel;
        public int ultraHardLevel;
        public int normalTaskGroupId;
        public int hardTaskGroupId;
        public int veryhardTaskGroupId;
        public int ultrahardTaskGroupId;
        public int requireUnit;
        public int requireItem;
        public int requireItemNum;
        public int supporCharaEnabled;
        public FriendCall friendCall; // Own: without a guest
        public int mstRaidEventId;
        public int mstRaidStageGroupId;
        public int raidRate;
        public int noContinue;
        public int stageSignal;
        public RewardType exhibitType1; // what can be won
        public int exhibitId1;
        public RewardType exhibitType2;
        public int exhibitId2;
        public RewardType exhibitType3;
        public int exhibitId3;
        public RewardType exhibitType4;
        public int exhibitId4;
        public int sortieUnitMin;
        public int sortieUnitMax;
        public int stageLimitsId;
        public int mstNpcIdA;
        public int mstNpcIdB;
        public int mstNpcIdC;
        public int npcOnly;
        public string startAt = "";
        public string endAt = "";
        public string telemetryCategory = ""; // analytics events, paired with telemetrySubCategory
        public string telemetrySubCategory = "";
    }
}

public enum FriendCall { None, Call, Own, Pay }

/// <summary>Which units may enter a stage.</summary>
public sealed class MstStageLimit : MasterTable<MstStageLimit, MstStageLimit.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int mstUnitTagGroupsId; // group in MstUnitTagGroup
        public TagConditionsType tagConditionsType;
        public UnitConditionsType unitConditionsType;
        public LimitType limitType;
        public string limitDescription = "";
    }
}

public enum TagConditionsType { None, AllRequired, OneOrMore }

public enum UnitConditionsType { None, Allunit, AnyUnit }

public enum LimitType { None, Passing, Failing }
