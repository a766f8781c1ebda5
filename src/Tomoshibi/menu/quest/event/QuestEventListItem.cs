/*
 * Shows one event stage as a row of the scroll list and passes on its taps. CallUpdate picks the
 * stage from the cached list that QuestEventView fills, then ShowTerm and ShowFirstReward complete
 * the row. A tap on the row goes to the page, which stores the choice, while the info button opens
 * a dialog and leaves that choice alone. Build lays out the node tree and hands its parts to the
 * fields that the updates write to.
 */
using System.Globalization;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A stage of the event: what it takes, what it brings, and when it opens.</summary>
public sealed class QuestEventListItem : ScrollItem
{
    /// <summary>
    /// QuestEventView multiplies this by its number of rows to size both the board and the list, so
    /// a change here resizes them too. The tap area is 100 high, which leaves 12 between rows.
    /// </summary>
    public const float Height = 112;

    public Text _QuestName = null!;
    public ButtonSA _Button = null!;
    public Node _StageOpenTextRoot = null!;
    public Text _StageOpenText = null!;
    public Node _StageInfoButton = null!;
    public ChapterDetail _ChapterDetail = null!;
    public Node _ChapterStory = null!;
    public Node _ChapterBattle = null!;
    public Node _NewIcon = null!;
    public Node _ClearIcon = null!;
    public Text _ConsumeAP = null!;
    public CommonIcon _FirstReward = null!;

    public UserStage? Stage { get; private set; }

    static MenuGameData Cache => MenuGameData.Instance!;

    /// <summary>The newest stage comes first.</summary>
    public override void CallUpdate(int index)
    {
        // Turns the list round: with 5 stages, row 0 shows index 4 and row 4 shows index 0. Row 5
        // would get -1, for which ElementAtOrDefault gives null, and the row hides.
        m_Index = Cache.EventStageList.Count - 1 - index;
        Stage = index < 0 ? null : Cache.EventStageList.ElementAtOrDefault(m_Index);
        Node.Active = Stage is not null;
        if (Stage is null || MstStage.instance.Search(Stage.mst_id) is not { } row) return;

        (_NewIcon.Active, _ClearIcon.Active) = (!Stage.cleared, Stage.cleared);
        _QuestName.Value = row.title;
        _ConsumeAP.Value = $"{row.cost}";
        _ChapterDetail.Init(row, waveProgress: 0, difficulty: 0);
        var isStory = MstMap.instance.Search(row.mapId) is null or { mapModel: 0 };
        (_ChapterStory.Active, _ChapterBattle.Active, _StageInfoButton.Active) = (isStory, !isStory, !isStory);
        // Has to come after the story and battle marks are set, since it switches both off again
        // for a stage that is still ahead.
        ShowTerm(row);
        ShowFirstReward(Stage);
    }

    public void OnTap() => QuestEventView.Instance?.OnButton_SelectStage(this);

    public void OnButton_OpenStageInfo()
    {
        if (Stage is null) return;

        // A separate element, so that looking at the details doesn't change the stage held in the
        // cache for play.
        var chosen = new SelectStageElement();
        chosen.SelectItem(Stage, difficulty: 0, m_Index);
        StageDetailDialog.Open(chosen, null, "");
    }

    void ShowTerm(MstStage.Param row)
    {
        var now = QuestEventView.Instance?.NowTime ?? Time.LocalNow;
        // A start that is missing or unreadable parses to the default time, which lies before any
        // real date, so such a stage is never ahead. With a start at 10:00, the row is locked at
        // 9:59 and can be tapped from 10:00 on; the end moment itself still counts as open.
        var (start, end) = (QuestEventView.Parse(row.startAt), QuestEventView.Parse(row.endAt));
        var isAhead = now < start;
        // Stages without an end of their own last as long as the event.
        _Button.Interactable = !isAhead && (end == default || now <= end);
        _StageOpenTextRoot.Active = isAhead;
        // The date takes the place of what awaits there.
        if (isAhead) (_ChapterStory.Active, _ChapterBattle.Active) = (false, false);
        _StageOpenText.Value = start.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture) + "にオープン";
    }

    void ShowFirstReward(UserStage stage)
    {
        // Only the first entry is shown; without one the icon is hidden, as the row may still show
        // another stage's reward.
        var reward = stage.firstreward_data?.FirstOrDefault();
        _FirstReward.Node.Active = reward is not null;
        if (reward is null) return;

        _FirstReward.LoadItemIcon(reward.mst_id);
        _FirstReward.Icon.Color = stage.cleared ? Color.White : new(0.5f, 0.5f, 0.5f);
    }

    public static UINode Build()
    {
        var row = new QuestEventListItem
        {
            _QuestName = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(360, 38).At(Point.TopLeft, 24, -14),
            _ChapterDetail = ChapterDetail.Build().At(Point.Left),
            _ConsumeAP = Theme.Caption("", alignment: Alignment.Left).Sized(60, 28).At(Point.BottomLeft, 68, 14),
            _FirstReward = IconTemplate.Common(64).At(Point.Right, -76, -12),
            _StageOpenText = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(320, 28).At(Point.BottomLeft, 118, 12),
        };
        row._QuestName.Bold = true;
        var battle = new UINode("Battle").Add(new CanvasGroup()).Sized(280, 28).At(Point.BottomLeft, 120, 14).With(row._ChapterDetail);
        // Shares its place with the battle node, so no more than one of the two may be active.
        var story = Theme.Caption("物語", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(120, 28).At(Point.BottomLeft, 120, 14);
        var isNew = Theme.Picture("BadgeNew").At(Point.TopRight, 4, 6);
        var stamp = Theme.Picture("Stamp").Sized(64, 64).At(Point.Right, -164);
        // Covers the whole row while the stage is ahead. It takes no raycasts, so it doesn't catch
        // taps meant for what lies beneath.
        var term = Theme.Frame("PlatePlain").Filling(2, 2, 2, 2).With(row._StageOpenText);
        (term.Color, term.RaycastTarget) = (Theme.Night.WithAlpha(0.72f), false);
        var info = Theme.RoundButton("Sort", row.OnButton_OpenStageInfo).Sized(44, 44).At(Point.Right, -14);
        (row._ChapterBattle, row._ChapterStory, row._NewIcon, row._ClearIcon, row._StageOpenTextRoot, row._StageInfoButton) =
            (battle.Node, story.Node, isNew.Node, stamp.Node, term.Node, info.Node);

        var glass = Theme.Frame("Glass").Filling().With(
            row._QuestName, Theme.Caption("霊気", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(44, 28).At(Point.BottomLeft, 24, 14),
            row._ConsumeAP, battle, story, stamp, row._FirstReward,
            Theme.Caption("初回報酬", Theme.SmallText, Theme.Gold).Sized(100, 24).At(Point.TopRight, -58, -4), term, isNew);
        row._Button = Theme.TapArea(row.OnTap, glass.UINode).Sized(684, 100).At(Point.Left, 4).With(glass, info);
        return new UINode("Stage").Add(row).Sized(692, Height).With(row._Button).UINode;
    }
}
