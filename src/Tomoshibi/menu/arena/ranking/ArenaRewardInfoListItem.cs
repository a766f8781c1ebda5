/*
 * Draws one row of the reward list: a range of places or a grade. CallUpdate asks the open
 * ArenaRewardInfoDialog which kind is shown, finds the table row by index and passes it to
 * SetRankRewardItem or SetPointRewardItem. The same nodes serve both kinds, so each of these has
 * to clear what the other may have left.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>A place of the ranking, or a grade, with its rewards.</summary>
public sealed class ArenaRewardInfoListItem : ScrollItem
{
    const float Width = 796;
    const float Height = 96;
    const int Rewards = 4;

    // A range that begins here has a medal too.
    const int LastMedalPlace = 100;

    public ArenaMedal _Medal = null!;
    public ArenaIcon _ArenaIcon = null!;
    public Text _Desc = null!;
    public Text _RequiredPoint = null!;
    public RewardIcon[] _RewardIcons = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // Grades are read from the end of their table: of 10 grades, index 0 takes ^1, the last,
        // and index 9 takes ^10, the first.
        var showsGrades = ArenaRewardInfoDialog.Instance is { IsShowingGrades: true };
        // The highest grade comes first, as the first place does.
        var grade = showsGrades && index >= 0 ? MstArenaRankList.instance.list.ElementAtOrDefault(^(index + 1)) : null;
        var place = showsGrades || index < 0 ? null : MstArenaRankReward.instance.list.ElementAtOrDefault(index);
        // At most one of the two is set. A negative index, or one past the end of the table,
        // leaves both null and hides the row.
        Node.Active = grade is not null || place is not null;
        if (grade is not null) SetPointRewardItem(grade);
        if (place is not null) SetRankRewardItem(place);
    }

    void SetRankRewardItem(MstArenaRankReward.Param row)
    {
        ShowGrade(false);
        // A range that begins at 100 gets the Others medal; any other passes its first place on as
        // it is.
        _Medal.SetIcon(row.minAreneRank == LastMedalPlace ? ArenaMedal.Others : row.minAreneRank);
        _RequiredPoint.Value = "";
        // The order of the cases counts: 1 to 1 gives "1位", 101 to 99999 gives "101位～", 4 to 10
        // gives "4～10位". A single place above 9999 still matches the first case.
        _Desc.Value = (row.minAreneRank == row.maxAreneRank, row.maxAreneRank > 9999) switch
        {
            (true, _) => $"{row.minAreneRank}位",
            (_, true) => $"{row.minAreneRank}位～",
            _ => $"{row.minAreneRank}～{row.maxAreneRank}位",
        };
        ShowRewards(row.Rewards);
    }

    void SetPointRewardItem(MstArenaRankList.Param row)
    {
        ShowGrade(true);
        // Takes away the medal of an earlier place, which would lie in the same spot as the
        // grade's icon.
        _Medal.SetIcon(0);
        _ArenaIcon.SetIcon(row.minRange);
        _Desc.Value = row.rank;
        _RequiredPoint.Value = row.minRange.ToString("N0", CultureInfo.InvariantCulture) + "pt以上";
        ShowRewards(row.Rewards);
    }

    void ShowGrade(bool isGrade)
    {
        _ArenaIcon.Node.Active = isGrade;
        // A grade has its points on a second line, so its name moves up by 12; a place has one
        // line and stays in the middle.
        _Desc.At(Point.Left, 104, isGrade ? 12 : 0);
    }

    void ShowRewards(IEnumerable<RewardData> rewards) => _RewardIcons.ShowEach([.. rewards], static (icon, reward) => icon.LoadRewardIcon(reward));

    public static UINode Build()
    {
        // Steps of 88 leave 16 between icons 72 wide: the offsets are 400, 488, 576 and 664.
        var icons = Enumerable.Range(0, Rewards).Select(static index => RewardIcon.Build(72).At(Point.Left, 400 + index * 88)).ToArray();
        var item = new ArenaRewardInfoListItem
        {
            _Medal = ArenaMedal.Build(72).At(Point.Left, 16),
            _ArenaIcon = ArenaIcon.Build(72).At(Point.Left, 16),
            _Desc = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(250, 40).At(Point.Left, 104, 12),
            _RequiredPoint = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(250, 28).At(Point.Left, 104, -22),
            _RewardIcons = icons,
        };
        item._Desc.Bold = true;
        var paper = Theme.Frame("PanelRow").Sized(Width, Height).At(Point.Center);
        // The 8 beyond the paper's height keep neighbouring rows apart.
        return new UINode("Reward").Add(item).Sized(Width, Height + 8).With(
            paper.With(item._Medal, item._ArenaIcon, item._Desc, item._RequiredPoint).With(icons)).UINode;
    }
}
