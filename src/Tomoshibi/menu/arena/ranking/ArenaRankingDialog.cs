/*
 * Shows the arena ranking of this week or the last one, switched by two tabs. Open stores the
 * ranking in the dialog, OnStarted shows the current week, and the tabs call Show with their week.
 * Show only tells the list how many rows there are; each ArenaRankingListItem fetches its players
 * itself through Instance and Entries.
 */
using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>Who leads the arena this week, and who led it last week.</summary>
public sealed class ArenaRankingDialog : DialogBase
{
    const string PrefabName = "PrefabArenaRankingDialog";

    public Text _PeriodText = null!;
    public Node _Empty = null!;
    public SwitchUI _LastWeekTab = null!;
    public SwitchUI _ThisWeekTab = null!;
    public ItemScrollLimited _ScrollLimited = null!;

    static ArenaRankingDialog? s_instance;

    UserArenaRanking _Ranking = new();

    // 0 is this week, -1 the last one.
    int _WeekCount;

    /// <summary>
    /// Nothing in this class resets s_instance, so read it through here and not directly.
    /// </summary>
    public static ArenaRankingDialog? Instance => s_instance.OrNull();

    public bool IsLastWeek => _WeekCount < 0;

    /// <summary>The players of the week that is shown, best first.</summary>
    public ArenaRankingData[] Entries => (IsLastWeek ? _Ranking.last_week : _Ranking.this_week) ?? [];

    public static void Open(UserArenaRanking ranking)
    {
        // While one ranking is open, a second call changes nothing and its data is dropped.
        if (Instance is not null || Open<ArenaRankingDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        // Relies on OnStarted running after this line: the first Show reads _Ranking, which is an
        // empty default until now.
        dialog._Ranking = ranking;
    }

    public void OnButton_Prev() => Show(-1);

    public void OnButton_Next() => Show(0);

    protected override void OnCreated() => s_instance = this;

    protected override void OnStarted() => Show(0);

    void Show(int week)
    {
        // Has to come first, since IsLastWeek, Entries and the rows that the list refreshes depend
        // on it.
        _WeekCount = week;
        // On Mondays the dates are those of the new season from midnight on, but the old one runs until four.
        var season = Time.LocalNow < TimeUtil.Get_SeasonStartDate(0) ? week - 1 : week;
        // The word follows the tab, the dates follow the season: before the start, 今週 shows the
        // dates of season -1 and 先週 those of -2.
        _PeriodText.Value = $"{(week == 0 ? "今週" : "先週")} ( {TimeUtil.Get_SeasonStartAt(season)} ～ {TimeUtil.Get_SeasonEndAt(season)} ）";
        _LastWeekTab.SetSwitchOn(IsLastWeek);
        _ThisWeekTab.SetSwitchOn(!IsLastWeek);
        _Empty.Active = Entries.Length == 0;
        // A row holds two players, rounded up: 5 entries give 3 rows, 0 give none.
        _ScrollLimited.RefreshAll((Entries.Length + 1) / 2);
        _ScrollLimited.ScrollReset();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new ArenaRankingDialog { _PeriodText = Theme.Label("", color: Theme.FaintInk, alignment: Alignment.Right).Sized(520, 40).At(Point.TopRight, -64, -48) };
        DialogTemplate.Title(out var plate).Value = "闘技場ランキング";
        dialog._ThisWeekTab = TabTemplate.OnPaper("今週", 120, dialog.OnButton_Next);
        dialog._LastWeekTab = TabTemplate.OnPaper("先週", 120, dialog.OnButton_Prev);
        var empty = Theme.Label("この週の記録はありません", color: Theme.FaintInk).Filling(0, 60, 0, 60);
        (dialog._Empty, empty.Node.Active) = (empty.Node, false);
        var list = ListTemplate.Vertical(ArenaRankingListItem.Build(), 944, 440).At(Point.Top, 6, -108);
        dialog._ScrollLimited = list._LimitedController;
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            1020, 600, TabTemplate.Row([dialog._ThisWeekTab, dialog._LastWeekTab], 128).At(Point.TopLeft, 44, -46), dialog._PeriodText, empty, list, plate,
            Theme.RoundButton("Close", dialog.OnButton_Close).Sized(56, 56).At(Point.TopRight, 14, 14).OnBackKey()));
    }
}
