namespace Tomoshibi;

/// <summary>Missions.</summary>
public sealed class MstMission : MasterTable<MstMission, MstMission.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string name = "";
        public int order; // place in the list, or cell of a panel
        public MissionCategory missionCategory;
        public int hiddenFlag; // above 0: shown only when achieved
        public int eventId;
        public int groupId; // the panel
        public MissionType missionType;
        public int requireId; // the mission to finish before
        public int nextId;
        public int param1, param2, param3, param4, param5;
        public int defaultThreshold;
        public int threshold;
        public string startAt = "";
        public string endAt = "";
        public string timeStartAt = "";
        public string timeEndAt = "";
        public int week;
        public int mstRewardId;
        public int receiptLimit; // days to fetch the reward after the end
    }
}

public enum MissionCategory { None, Normal, Loop, Day, Week, PanelParent, PanelChild, EventPanel, EventPanelStep }

/// <summary>What the server counts for a mission or an unlock.</summary>
public enum MissionType
{
    None = 0, ArenaPlay, ArenaWinningStreak, ArenaWins, ExchangeZec, ExchangeMedal, ExchangeVel,
    ExpeditionPlay = 7, FriendApply, FriendNumber, FriendRespect, GachaPlay, IllustrationMemorial,
    IllustrationPerson = 13, IllustrationUnit, ItemGet, ItemSell, LoginContinuous, LoginTime, LoginTotal,
    MemoriaEvolve = 20, MemoriaEvolveMax, MemoriaLevel, MemoriaNumberOfAnyRarity, MemoriaStrength,
    MissionClear = 25, MissionPanelComplete, QuestBattleScore, QuestExercisePlay, QuestNormalClear,
    SupportUnitLevel = 30, SupportUnitSummon, TeamSupportChange, UnitAwak, UnitContribution, UnitEvolve,
    UnitJobChange = 36, UnitLevel, UnitNumberOfAnyContribution, UnitNumberOfAnyRarity, UnitSkillLvelUp,
    UnitSkillRelease = 41, UnitStrength, UserComment, UserIconChange, UserLevel, UserMyFavorite, UserTakeOver,
    RewardReceive = 48,
}

/// <summary>Explanations of panel missions.</summary>
public sealed class MstMissionNote : MasterTable<MstMissionNote, MstMissionNote.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int mstMissionId;
        public int imageId;
        public string note = "";
    }
}

/// <summary>Locks on features that open as the player goes on.</summary>
public sealed class MstUnlock : MasterTable<MstUnlock, MstUnlock.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string text = "";
        public ViewType viewType;
        public MissionType unlockType;
        public int param1, param2, param3, param4, param5; // shown for "#{Count}" in the text
        public int threshold;
        public string dateStartAt = "";
        public string timeStartAt = "";
        public string dateEndAt = "";
        public string timeEndAt = "";
    }
}

/// <summary>Stamps.</summary>
public sealed class MstStamp : MasterTable<MstStamp, MstStamp.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string code = "";
        public string imgId = "";
        public string disp = "";
    }
}
