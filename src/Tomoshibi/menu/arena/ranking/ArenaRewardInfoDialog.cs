/*
 * Lists the rewards that a season can bring, by place or by grade, with a tab for each. Show sets
 * the flag, the tabs and the number of rows; each ArenaRewardInfoListItem then reads
 * IsShowingGrades through Instance and takes its row from the matching master table. Flag and row
 * count must therefore always speak of the same table.
 */
namespace Tomoshibi;

/// <summary>What a season can bring, for the places of the ranking and for the grades.</summary>
public sealed class ArenaRewardInfoDialog : DialogBase
{
    const string PrefabName = "PrefabArenaRewardInfoDialog";

    public SwitchUI _RankingTab = null!;
    public SwitchUI _GradeTab = null!;
    public ItemScrollLimited _List = null!;

    static ArenaRewardInfoDialog? s_instance;

    public static ArenaRewardInfoDialog? Instance => s_instance.OrNull();

    public bool IsShowingGrades { get; private set; }

    public static void Open()
    {
        // A second call leaves the open dialog on the tab it shows.
        if (Instance is null) Open<ArenaRewardInfoDialog>(PrefabName, PrefabController.DirType.Dialog);
    }

    public void OnButton_Rank() => Show(grades: false);

    /// <summary>
    /// Leads to the grades, not the places: Build gives it to the 段位 tab, and OnButton_Rank to 順位.
    /// </summary>
    public void OnButton_Ranking() => Show(grades: true);

    protected override void OnCreated() => s_instance = this;

    protected override void OnStarted() => Show(grades: false);

    void Show(bool grades)
    {
        // Set before RefreshAll, or rows filled by it could still read from the other table.
        IsShowingGrades = grades;
        _RankingTab.SetSwitchOn(!grades);
        _GradeTab.SetSwitchOn(grades);
        _List.RefreshAll(grades ? MstArenaRankList.instance.list.Count : MstArenaRankReward.instance.list.Count);
        // The two tables differ in length, so the scroll position of one means nothing in the
        // other.
        _List.ScrollReset();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new ArenaRewardInfoDialog();
        DialogTemplate.Title(out var plate).Value = "闘技場の報酬";
        dialog._RankingTab = TabTemplate.OnPaper("順位", 150, dialog.OnButton_Rank);
        dialog._GradeTab = TabTemplate.OnPaper("段位", 150, dialog.OnButton_Ranking);
        var list = ListTemplate.Vertical(ArenaRewardInfoListItem.Build(), 824, 452).At(Point.Top, 6, -100);
        dialog._List = list._LimitedController;
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            900, 590, TabTemplate.Row([dialog._RankingTab, dialog._GradeTab], 158).At(Point.TopLeft, 44, -46),
            Theme.Label("シーズンのあと、闘技場で受け取れます。", Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(380, 40).At(Point.TopRight, -60, -48),
            list, plate,
            Theme.RoundButton("Close", dialog.OnButton_Close).Sized(56, 56).At(Point.TopRight, 14, 14).OnBackKey()));
    }
}
