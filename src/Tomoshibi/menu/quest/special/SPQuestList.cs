namespace Tomoshibi;

/// <summary>
/// The special quests by kind, and of each kind those that are open, or all. It knows nothing of the screen; the page shows its
/// lists, and the place in them outlasts the page.
/// </summary>
public sealed class SPQuestList
{
    public enum SPQuestListTab { TabSpecial, TabEvolution, TabSphereboard }

    public enum SPQuestOpenTab { Open, All }

    static (SPQuestListTab Tab, SPQuestOpenTab OpenTab)? s_prev;

    List<SPQuestParamSection> _QuestParamRootList = [];
    Dictionary<SPQuestListTab, List<SPQuestParamSection>> _open = [];
    Dictionary<SPQuestListTab, List<SPQuestParamSection>> _all = [];

    public SPQuestListTab Tab { get; set; } = s_prev?.Tab ?? SPQuestListTab.TabSpecial;

    public SPQuestOpenTab TabIndexOpenClose { get; set; } = s_prev?.OpenTab ?? SPQuestOpenTab.All;

    /// <summary>When the quests were last sorted: what is open stays so until then.</summary>
    public DateTime NowTime { get; private set; }

    /// <summary>For the next player.</summary>
    public static void Forget() => s_prev = null;

    public void Set(QuestWorld[]? worlds)
    {
        var isFirst = _QuestParamRootList.Count == 0;
        _QuestParamRootList = [.. (worlds ?? []).Select(SPQuestParamSection.Create).OfType<SPQuestParamSection>()];
        SortLists();
        // Whoever comes for the first time finds a place to train, not a row of locks.
        if (isFirst && s_prev is null) Tab = Enum.GetValues<SPQuestListTab>().FirstOrDefault(tab => _open[tab].Count > 0);
    }

    /// <summary>Open quests come before closed ones, both by their priority. Those whose runs are used up are not shown.</summary>
    public void SortLists()
    {
        NowTime = Time.LocalNow;
        var left = _QuestParamRootList.Where(static quest => !quest.IsQuestTypeLimitCount() || quest.GetLimitCount() > 0)
            .OrderByDescending(IsOpen).ThenBy(static quest => quest.Priority).ToLookup(KindOf);
        foreach (var tab in Enum.GetValues<SPQuestListTab>())
        {
            _all[tab] = [.. left[tab]];
            _open[tab] = [.. left[tab].Where(IsOpen)];
        }

        if (MenuGameData.Instance is { } cache) cache.IsExistSPQuestOpen = _all[SPQuestListTab.TabSpecial].Count > 0;
    }

    public IReadOnlyList<SPQuestParamSection> GetCurrentList() =>
        (TabIndexOpenClose == SPQuestOpenTab.Open ? _open : _all).GetValueOrDefault(Tab) ?? [];

    public SPQuestParamSection? GetSPQuestParamRoot(int position) => GetCurrentList().ElementAtOrDefault(position);

    /// <summary>The stages of a section whose forerunners are won.</summary>
    public static List<SPQuestParam> StagesOf(SPQuestParamSection section) =>
    [
        .. section.QuestList.Where(quest => MstStage.instance.Search(quest.m_Stage.mst_id) is { requireStage: var required }
            && (required == 0 || section.QuestList.Any(other => other.m_IsClear && other.m_Stage.mst_id == required))),
    ];

    public bool IsOpen(SPQuestParamSection quest) => quest.IsOpen() || quest.IsForceOpen(NowTime);

    /// <summary>A place that a key held open has closed between these moments.</summary>
    public bool HasKeyRunOut(DateTime since, DateTime now) =>
        _QuestParamRootList.Exists(quest => quest.QuestList[0].m_DurationForceOpen is { m_EndTime: var end } && since <= end && end < now);

    public void SavePosition() => s_prev = (Tab, TabIndexOpenClose);

    static SPQuestListTab KindOf(SPQuestParamSection section) => section.QuestType switch
    {
        WorldType.SPEvolution => SPQuestListTab.TabEvolution,
        WorldType.SPSeed => SPQuestListTab.TabSphereboard,
        _ => SPQuestListTab.TabSpecial,
    };
}
