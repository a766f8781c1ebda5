/*
 * Shows the chosen place beside its stages. QuestExercisesView calls Show whenever it switches to
 * the stages, with the section, one of its quests and the time of the list; the section supplies
 * run count, key and closing time, the quest supplies hours, run limit, title, enemies and drops.
 * Between those calls OnFrame only renews the countdown from m_EndTime. Build makes the window
 * with its icons and their empty places, which Show then fills.
 */
using System.Text.RegularExpressions;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>All about a place of training: its hours, how long and how often one may still enter, what opens it, and who waits there.</summary>
public sealed class SPQuestDetailWindow : Component
{
    const float Width = 290;
    /// <summary>
    /// Leaves a margin of 16 on both sides: 290 - 32 = 258.
    /// </summary>
    const float Inner = Width - 32;

    public Text m_Detail = null!;
    public Text m_Timelimit = null!;
    public Text m_LimitCount = null!;
    public Node m_LimitFrame = null!;
    public Node m_ReleaseCostFrame = null!;
    public ShopConsumeIcon m_ReleaseCostIcon = null!;
    public Text _StageName = null!;
    public ChapterDetail _ChapterDetail = null!;
    public EnemyIcon[] _EnemyIcons = [];
    public DropIcon[] _DropIcons = [];

    /// <summary>Seen where no icon is.</summary>
    public Node[] _EnemyIconEmptys = [];
    public Node[] _DropIconEmptys = [];

    /// <summary>
    /// Set by Show alone. Once the clock passes it, the countdown turns into the message of a
    /// closed quest without another call of Show.
    /// </summary>
    DateTime m_EndTime;

    /// <param name="quest">The stage whose enemies are shown.</param>
    /// <param name="now">When it was found out what is open.</param>
    public void Show(SPQuestParamSection section, SPQuestParam quest, DateTime now)
    {
        // Open by its hours or by a key; both count alike for the run count and the countdown
        // below.
        var isOpen = section.IsOpen() || section.IsForceOpen(now);
        // There is no room for the hours beside their days.
        m_Detail.Value = Regex.Replace(quest.CreateDetailText().TrimEnd(), @"(?<=[曜日]) (?=\d)", "\n");
        SetCountLimit(section.GetLimitCount(), quest.m_LimitNumber, isOpen);
        // The cost is shown for any place that has a key, even while it is open; the row in the
        // list of places hides it then.
        m_ReleaseCostFrame.Active = section.KeyItem > 0;
        if (section.KeyItem > 0) m_ReleaseCostIcon.SetIcon(ShopPaymentType.Item, section.KeyItem);
        // MaxValue makes GetTimelimitMessage say that the quest isn't open, instead of counting
        // down.
        m_EndTime = isOpen ? section.GetCurrentEndTime(now) : DateTime.MaxValue;
        UpdateTimeLimit();

        // A fresh element works out enemies and drops for this stage, so the player's choice in
        // Cache.SelectStage isn't touched.
        var stage = new SelectStageElement();
        stage.SelectItem(quest.m_Stage, difficulty: 0, quest.m_Index);
        _StageName.Value = quest.m_Title;
        var row = MstStage.instance.Search(quest.m_Stage.mst_id);
        _ChapterDetail.Init(row, waveProgress: 0, stage.Difficulty);
        // The enemy icons also need the stage's row, which the lambda captures; the drop icons do
        // with the item and its position.
        StageDescriptionPanel.Fill(_EnemyIcons, _EnemyIconEmptys, stage.EnemyList, (icon, enemy, index) => icon.SetItemData(enemy, index, row));
        StageDescriptionPanel.Fill(_DropIcons, _DropIconEmptys, stage.DropItemList, static (icon, item, index) => icon.SetItemData(item, index));
    }

    /// <summary>Shows how many runs are left; a 0 only while the quest is closed.</summary>
    /// <param name="max">0 for any number of runs.</param>
    public void SetCountLimit(int current, int max, bool isOpen)
    {
        // With a max of 3 and no run left, an open place hides the frame and a closed one shows
        // "残り0回". With a max of 0 the frame is hidden in both cases.
        m_LimitFrame.Active = max >= 1 && (current > 0 || !isOpen);
        m_LimitCount.Value = $"残り{current}回";
    }

    protected override void OnFrame() => UpdateTimeLimit();

    /// <summary>
    /// Counts against the clock and not against the time given to Show, which stands still between
    /// two calls.
    /// </summary>
    void UpdateTimeLimit() => m_Timelimit.Value = SPQuestCommon.GetTimelimitMessage(Time.LocalNow, m_EndTime);

    /// <summary>
    /// Places are measured from the top left corner, so y falls from -12 for the hours to -344 for
    /// the drops.
    /// </summary>
    public static SPQuestDetailWindow Build()
    {
        var window = new SPQuestDetailWindow
        {
            m_Detail = Theme.Label("", Theme.SmallText, Theme.Cream, Alignment.TopLeft).Sized(Inner, 80).At(Point.TopLeft, 16, -12),
            m_Timelimit = Theme.Caption("", Theme.ButtonText, Theme.Gold, Alignment.Left).Sized(Inner, 28).At(Point.TopLeft, 16, -94),
            m_LimitCount = Theme.Label("", Theme.SmallText, Theme.Cream).Filling(),
            m_ReleaseCostIcon = ShopConsumeIcon.Build(32),
            _StageName = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(Inner, 28).At(Point.TopLeft, 16, -170),
            _ChapterDetail = ChapterDetail.Build().At(Point.TopLeft, 16, -198),
            _EnemyIcons = [.. Enumerable.Range(0, StagePanelTemplate.Places).Select(static _ => EnemyIcon.Build(StagePanelTemplate.IconSize))],
            _DropIcons = [.. Enumerable.Range(0, StagePanelTemplate.Places).Select(static _ => DropIcon.Build(StagePanelTemplate.IconSize))],
        };
        // Shares the line of the countdown at -94, which is aligned left, while this plate stands
        // at the right edge.
        var limit = Theme.Frame("PlatePlain").Sized(100, 28).At(Point.TopRight, -16, -94).With(window.m_LimitCount);
        (limit.Color, limit.RaycastTarget) = (Theme.Closing, false);
        var cost = new UINode("Key").Add(new CanvasGroup()).Sized(Inner, 32).At(Point.TopLeft, 16, -126).With(
            Word("時間外の開放").Filling(), window.m_ReleaseCostIcon.At(Point.Right, -34), Theme.Caption("×1", Theme.SmallText, Theme.Cream, Alignment.Right).Filling());
        var line = new UINode("Line").Add(new Image { Color = Theme.Moonlight.WithAlpha(0.25f), RaycastTarget = false }).Sized(Inner, 1).At(Point.Top, 0, -164);
        // Each row of icons starts 26 below its heading: -228 and -254 for the enemies, -318 and
        // -344 for the drops.
        var (enemies, drops) = (Row(-254), Row(-344));
        (window.m_LimitFrame, window.m_ReleaseCostFrame) = (limit.Node, cost.Node);
        (window._EnemyIconEmptys, window._DropIconEmptys) = (StagePanelTemplate.Fill(enemies, window._EnemyIcons), StagePanelTemplate.Fill(drops, window._DropIcons));
        // The window is added to the node of the finished frame at the end, so that switching its
        // Node on or off takes the whole panel along.
        return Theme.Frame("Glass").Sized(Width, 414).With(
            window.m_Detail, window.m_Timelimit, limit, cost, line, window._StageName, window._ChapterDetail,
            Word("出会う敵").Sized(Inner, 24).At(Point.TopLeft, 16, -228), enemies,
            Word("手に入るもの").Sized(Inner, 24).At(Point.TopLeft, 16, -318), drops).Node.Add(window);
    }

    static Text Word(string text) => Theme.Caption(text, Theme.SmallText, Theme.Gold, Alignment.Left);

    /// <summary>
    /// As high as one icon and as wide as the texts, so that the icons line up with the headings at
    /// 16.
    /// </summary>
    static Component Row(float y) => new UINode("Row").Add(new CanvasGroup()).Sized(Inner, StagePanelTemplate.IconSize).At(Point.TopLeft, 16, y);
}
