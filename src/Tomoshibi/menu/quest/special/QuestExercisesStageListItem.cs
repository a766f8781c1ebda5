/*
 * Fills one row of the stages of the chosen place, which the view holds in Stages. CallUpdate
 * picks the stage, keeps it in Quest and sets its texts, details, reward and button; OnFrame keeps
 * the countdown going. A tap on the row goes to the view's OnButton_SelectStage, which reads
 * Quest, while the round button opens the stage's details.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A stage of a place of training; the hardest comes first.</summary>
public sealed class QuestExercisesStageListItem : ScrollItem
{
    public Text _QuestName = null!;
    public ButtonSA _Button = null!;
    public ChapterDetail _ChapterDetail = null!;
    public Text _ConsumeAP = null!;
    public CommonIcon _FirstReward = null!;
    public Text m_Timelimit = null!;

    DateTime m_EndTime;

    public SPQuestParam? Quest { get; private set; }

    public override void CallUpdate(int index)
    {
        if (QuestExercisesView.Instance is not { } page) return;

        // Turns the order round: with 3 stages, row 0 shows Stages[2] and row 2 shows Stages[0].
        // Row 3 would give -1, for which ElementAtOrDefault answers null, and the row is hidden.
        m_Index = page.Stages.Count - 1 - index;
        Quest = index < 0 ? null : page.Stages.ElementAtOrDefault(m_Index);
        Node.Active = Quest is not null;
        if (Quest is null || MstStage.instance.Search(Quest.m_Stage.mst_id) is not { } row) return;

        // The list's time also decides whether the button works. A stage opened by key ignores its
        // own dates; any other must have reached startAt and not passed endAt, both bounds
        // included.
        var now = page.QuestList.NowTime;
        _QuestName.Value = Quest.m_Title;
        _ConsumeAP.Value = $"{row.cost}";
        _ChapterDetail.Init(row, waveProgress: 0, difficulty: 0);
        QuestExercisesSectionListItem.ShowReward(_FirstReward, Quest.m_Stage);
        m_EndTime = Quest.GetCurrentEndTime(now);
        UpdateTimeLimit();
        // Stages without an end of their own last as long as their section.
        _Button.Interactable = Quest.IsForceOpen(now)
            || (QuestEventView.Parse(row.startAt) <= now && (row.endAt.Length == 0 || now <= QuestEventView.Parse(row.endAt)));
    }

    public void OnTap() => QuestExercisesView.Instance?.OnButton_SelectStage(this);

    /// <summary>
    /// Shows the stage without choosing it: a fresh SelectStageElement is filled, so
    /// Cache.SelectStage, which OnButton_SelectStage sets, stays as it was.
    /// </summary>
    public void OnButton_OpenStageInfo()
    {
        if (Quest is null) return;

        var chosen = new SelectStageElement();
        chosen.SelectItem(Quest.m_Stage, difficulty: 0, m_Index);
        StageDetailDialog.Open(chosen, null, "");
    }

    protected override void OnFrame() => UpdateTimeLimit();

    void UpdateTimeLimit() => m_Timelimit.Value = SPQuestCommon.GetTimelimitMessage(Time.LocalNow, m_EndTime);

    public static UINode Build()
    {
        var row = new QuestExercisesStageListItem
        {
            _QuestName = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(460, 38).At(Point.TopLeft, 24, -14),
            _ChapterDetail = ChapterDetail.Build().At(Point.BottomLeft, 130, 14),
            _ConsumeAP = Theme.Caption("", alignment: Alignment.Left).Sized(60, 28).At(Point.BottomLeft, 68, 14),
            _FirstReward = QuestExercisesSectionListItem.BuildReward(64).At(Point.Right, -84, -13),
            m_Timelimit = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Right).Sized(260, 28).At(Point.BottomRight, -170, 14),
        };
        row._QuestName.Bold = true;
        var info = Theme.RoundButton("Sort", row.OnButton_OpenStageInfo).Sized(44, 44).At(Point.Right, -16);
        var glass = Theme.Frame("Glass").Filling().With(
            row._QuestName, Theme.Caption("霊気", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(44, 28).At(Point.BottomLeft, 24, 14),
            row._ConsumeAP, row._ChapterDetail, row.m_Timelimit, row._FirstReward,
            Theme.Caption("本日の初回報酬", Theme.SmallText, Theme.Gold).Sized(150, 24).At(Point.TopRight, -41, -5));
        // The tap area doubles as _Button, so CallUpdate can block taps on the row through
        // Interactable; the info button has a handler of its own.
        row._Button = Theme.TapArea(row.OnTap, glass.UINode).Sized(900, 104).At(Point.Left, 4).With(glass, info);
        return new UINode("Stage").Add(row).Sized(908, 114).With(row._Button).UINode;
    }
}
