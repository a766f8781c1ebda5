namespace Tomoshibi;

// The quest map, the quest under way and the story already read.
public sealed partial class MenuGameData
{
    const string StageIndexKey = "SelectedSPQuestStageIndex";
    const string SectionIndexKey = "SelectedSPQuestSectionIndex";

    /// <summary>The quest that the quest scene plays, step by step.</summary>
    public QuestSequenceData QuestData { get; set; } = new();

    public QuestType QuestMode { get; set; }

    // The worlds as last fetched.
    public List<MstWorldToDefaultData> WorldList { get; set; } = [];
    public List<MstWorldToDefaultData> FreeQuestList { get; set; } = [];
    public List<MstWorldToDefaultData> QuietTalkWorldList { get; set; } = [];
    public bool IsWorldListDownloaded { get; set; }
    public bool IsQuietTalkListDownloaded { get; set; }
    public MstWorldToDefaultData SelectWorld { get; set; } = new();

    // Sections of the chosen world: those shown and all of them, and those already fetched, by world.
    public List<UserSection> SectionList { get; set; } = [];
    public List<UserSection> SectionListAll { get; set; } = [];
    public Dictionary<int, List<UserSection>> SectionListBackup { get; set; } = [];
    public Dictionary<int, List<UserSection>> SectionListBackupFree { get; set; } = [];
    public SelectStageElement SelectStage { get; set; } = new();

    public QuestWorld? EventWorld { get; set; }
    public List<UserStage> EventStageList { get; set; } = [];

    // The place in the lists of special quests; the two indices outlast the program.
    public bool IsExistSPQuestOpen { get; set; }
    public int SelectedSPQuestSectionIndex { get; set; } = -1;
    public int SelectedSPQuestStageIndex { get; set; } = -1;
    public int SelectedSPQuestSectionID { get; set; }
    public int SelectedSPQuestStageID { get; set; }
    public float SPQuestScrollSection { get; set; }
    public float SPQuestScrollStage { get; set; }

    /// <summary>Units that others lend for the next quest, by element; null where the server has not been asked.</summary>
    public List<SupportCandidate>?[] CommonSupportLists { get; private set; } = new List<SupportCandidate>?[SupportListMax];

    public List<QuestHistory> QuestHistories { get; set; } = [];
    public QuestHistory SelectQuestHistory { get; set; } = new();
    public List<MstStage.Param> SelectHistoryStages { get; set; } = [];
    public bool IsQuestHistoryListDownloaded { get; set; }

    /// <summary>After a quest that was not chosen on the quest pages, they open at its world all the same.</summary>
    public void SelectWorldOf(int mstStageId)
    {
        if (StageManager.GetWorldFromStage(mstStageId) is not { } world) return;

        SelectWorld = new() { id = world.id, name = world.name, world_type = world.worldType, is_open = true };
        // They still show the chapters as they were before the quest.
        (WorldList, FreeQuestList) = ([], []);
        QuestMode = world.worldType == WorldType.QuietTalk ? QuestType.SubStory : QuestType.Story;
    }

    public void ClearCommonSupportLists() => CommonSupportLists = new List<SupportCandidate>?[SupportListMax];

    /// <summary>A quest changes what the quest pages show: they ask the server anew.</summary>
    public void ForgetQuestLists()
    {
        ClearCommonSupportLists();
        IsWorldListDownloaded = IsQuietTalkListDownloaded = IsQuestHistoryListDownloaded = false;
        SectionList.Clear();
        SectionListAll.Clear();
        SectionListBackup.Clear();
        SectionListBackupFree.Clear();
    }

    public void LoadPlayerPrefs()
    {
        SelectedSPQuestStageIndex = PPlayerPrefs.GetInt(StageIndexKey, -1);
        SelectedSPQuestSectionIndex = PPlayerPrefs.GetInt(SectionIndexKey, -1);
    }

    public void SavePlayerPrefs()
    {
        PPlayerPrefs.SetInt(StageIndexKey, SelectedSPQuestStageIndex);
        PPlayerPrefs.SetInt(SectionIndexKey, SelectedSPQuestSectionIndex);
        PPlayerPrefs.Save();
    }

    public void DeleteAllPlayerPrefs()
    {
        PPlayerPrefs.DeleteKey("SelectedDifficultyIndex");
        PPlayerPrefs.Save();
    }
}

public enum QuestType { None, Story, SubStory, Special, Advent, Event, Arena }
