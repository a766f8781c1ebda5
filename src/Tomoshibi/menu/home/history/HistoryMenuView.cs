/*
 * Lists the worlds with stories to read again. On start the page uses the cached histories if they
 * were downloaded before, and otherwise asks the server for the cleared stages. Keep turns the
 * answer into worlds, sections and stages through GetQuestHistoryList and caches them, and
 * OnRefresh shows what the cache holds. The rows and the detail page work from the same cache.
 */
namespace Tomoshibi;

/// <summary>The worlds whose story the player has seen, to read it again.</summary>
public sealed class HistoryMenuView : SubPageContent
{
    static readonly int[] s_worldTypes = [(int)WorldType.Normal, (int)WorldType.QuietTalk, (int)WorldType.SPEvent];

    public ScrollListManager _ScrollLimited = null!;

    /// <summary>Shown as long as there is nothing to read.</summary>
    public Node _Empty = null!;

    static MenuGameData Cache => MenuGameData.Instance!;

    /// <summary>The cleared stages that tell a story, by section and world.</summary>
    public static List<QuestHistory> GetQuestHistoryList(int[] stageIds)
    {
        // Ids without a stage, stages without a scenario and stages of an unknown section drop out
        // here. Sections are sorted by id, while the stages within one keep the order of the ids
        // passed in.
        var sections =
            from id in stageIds
            let stage = MstStage.instance.Search(id)
            where stage is not null && stage.prologueScenario + stage.epilogueScenario > 0
            group stage by stage.mstSectionId into stages
            orderby stages.Key
            let section = MstSection.instance.Search(stages.Key)
            where section is not null
            select new QuestHistoryDetail(section, [.. stages]);
        // Grouping keeps the order in which worlds first turn up, so each stands where its lowest
        // section puts it. If sections 1 and 3 belong to world 7 and section 2 to world 3, world 7
        // comes first, with both its sections.
        return
        [
            .. from detail in sections
               group detail by detail.mst_section_param.worldId into details
               let world = MstWorld.instance.Search(details.Key)
               where world is not null
               select new QuestHistory(world, [.. details]),
        ];
    }

    /// <summary>As if the player had cleared all stages.</summary>
    public static void Debug_UpdateData() =>
        (Cache.QuestHistories, Cache.IsQuestHistoryListDownloaded) = (GetQuestHistoryList([.. MstStage.instance.list.Select(static stage => stage.id)]), true);

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        SoundManager.PlayBGM((int)BGM.HOME);
        // Drops the choice of an earlier visit; a tap on a world sets it anew.
        Cache.SelectHistoryStages.Clear();
        Cache.SelectQuestHistory = new();
    }

    public override void OnRefresh()
    {
        _ScrollLimited._LimitedController.RefreshAll(Cache.QuestHistories.Count);
        _Empty.Active = Cache.QuestHistories.Count == 0;
    }

    protected override void OnStarted()
    {
        // Hidden until the list is known, or the notice would show while the answer is still on
        // its way.
        _Empty.Active = false;
        if (Cache.IsQuestHistoryListDownloaded)
        {
            OnRefresh();
            return;
        }

        MenuNetworkManager.Post_QuestHistory(s_worldTypes, Keep, _ => Refresh());
    }

    // An empty answer isn't kept: the next visit asks again.
    void Keep(JsonRpc.QuestHistoryRes answer)
    {
        if (answer.mst_stage_ids is { Length: > 0 } stages && MenuGameData.Instance is { } cache)
            (cache.QuestHistories, cache.IsQuestHistoryListDownloaded) = (GetQuestHistoryList(stages), true);
        Refresh();
    }

    void Refresh()
    {
        // The answer may arrive after the player has left and the page is destroyed. Nothing is
        // drawn then, but Keep has already cached the worlds for the next visit.
        if (this.Alive()) OnRefresh();
    }

    [Template(MenuPage.Folder + nameof(MenuPage.History))]
    static Node Build()
    {
        var empty = Theme.Caption("クエストで見た物語が、ここに残ります。").Sized(800, 60).At(Point.Center);
        var page = new HistoryMenuView { _Empty = empty.Node, _ScrollLimited = HistoryListItem.List() };
        return PageTemplate.Page(page, "PlaceLibrary", page._ScrollLimited, empty);
    }
}
