/*
 * Fills one row of the list of places and passes a tap on it to QuestExercisesView. CallUpdate
 * looks up the section by its index in the view's QuestList and sets texts, masks, run count, key
 * cost and rewards from it; after that OnFrame only recounts the time left. The picture arrives
 * later through OnLoadBackground, so that callback is unlinked before the next picture is asked
 * for and when the row is destroyed. ShowReward and BuildReward also serve the rows of stages.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A place of training: when it is open, and how often one may still enter.</summary>
public sealed class QuestExercisesSectionListItem : ScrollItem
{
    public UISA.Icon _QuestIcon = null!;
    public Text m_QuestName = null!;
    public Text m_Hours = null!;
    public Text m_Timelimit = null!;
    public Text m_LimitCount = null!;
    public Node m_LimitFrame = null!;
    public Node m_CloseMask = null!;
    public Node m_ForceOpenMask = null!;
    public Node m_ReleaseCostFrame = null!;
    public ShopConsumeIcon m_ReleaseCostIcon = null!;
    public CommonIcon[] _FirstRewards = [];

    /// <summary>
    /// Kept from CallUpdate, so that the countdown needn't look up the section at every frame.
    /// </summary>
    DateTime m_EndTime;

    /// <summary>
    /// A negative index, a missing view or an index for which the list has no section hides the
    /// row. The index is kept in m_Index, because OnButton_SelectSection stores it as the chosen
    /// place.
    /// </summary>
    public override void CallUpdate(int index)
    {
        m_Index = index;
        var list = QuestExercisesView.Instance?.QuestList;
        var section = index < 0 ? null : list?.GetSPQuestParamRoot(index);
        Node.Active = section is not null;
        if (section is null || SPQuestCommon.GetWorldParamFromSectionID(section.SectionID) is not { } world) return;

        // The list's own time decides what a key holds open here, while UpdateTimeLimit counts
        // against the clock.
        var now = list!.NowTime;
        var isForced = section.IsForceOpen(now);
        m_QuestName.Value = StageManager.GetMstSection(section.SectionID)?.name ?? "";
        // The first quest speaks for the whole section. Its heading and the trailing breaks are
        // cut off.
        m_Hours.Value = section.QuestList[0].CreateDetailText().Replace("開放日時\n", "").TrimEnd();
        (m_CloseMask.Active, m_ForceOpenMask.Active) = (!list.IsOpen(section), isForced);
        m_EndTime = section.GetCurrentEndTime(now);
        UpdateTimeLimit();
        SetCountLimit(section.GetLimitCount(), section.QuestList[0].m_LimitNumber, isForced);
        // An open place passes 0, which hides the cost.
        SetReleaseCost(list.IsOpen(section) ? 0 : section.KeyItem);
        for (var i = 0; i < _FirstRewards.Length; i++) ShowReward(_FirstRewards[i], section.GetUserStage(i));

        // Must come before LoadIcon: it unlinks the request for the place shown before, whose
        // picture could otherwise arrive late and replace the new one. It also clears the old
        // picture in the meantime.
        Release();
        IconManager.LoadIcon(WorldImageIcon.NameOf(world.id, 0), OnLoadBackground);
    }

    public void OnTap() => QuestExercisesView.Instance?.OnButton_SelectSection(this);

    protected override void OnFrame() => UpdateTimeLimit();

    protected override void OnDestroyed() => Release();

    /// <summary>The first reward of the day, dark until it has been won.</summary>
    internal static void ShowReward(CommonIcon icon, UserStage? stage)
    {
        // No stage, no reward data and an empty list all give null here and hide the icon; of
        // several rewards only the first is shown.
        var reward = stage?.normal_dayfirstreward_data?.FirstOrDefault();
        icon.Node.Active = reward is not null;
        if (reward is null) return;

        icon.LoadItemIcon(reward.mst_id);
        // The stage can't be null here, since a reward was found in it.
        icon.Icon.Color = stage!.normal_dayfirstreward ? Color.White : new(0.4f, 0.4f, 0.4f);
        icon.SetSelectedMask(stage.normal_dayfirstreward);
    }

    /// <summary>It gets a tick when it has been won.</summary>
    internal static CommonIcon BuildReward(float size)
    {
        var icon = IconTemplate.Common(size);
        var tick = Theme.Picture("CheckMark").Sized(size * 0.5f, size * 0.5f).At(Point.BottomRight, 6, -4);
        (icon._Selected, tick.Node.Active) = (tick.Node, false);
        return icon.With(tick);
    }

    void UpdateTimeLimit() => m_Timelimit.Value = SPQuestCommon.GetTimelimitMessage(Time.LocalNow, m_EndTime);

    void SetCountLimit(int current, int max, bool isForced)
    {
        // A max of 0 hides the frame. With a max of 3 and no run left, "残り0回" is shown, unless a
        // key has opened the place: then the frame is hidden.
        m_LimitFrame.Active = max >= 1 && (current > 0 || !isForced);
        m_LimitCount.Value = $"残り{current}回";
    }

    /// <param name="key">The item that opens a closed place, or 0.</param>
    void SetReleaseCost(int key)
    {
        m_ReleaseCostFrame.Active = key > 0;
        if (key > 0) m_ReleaseCostIcon.SetIcon(ShopPaymentType.Item, key);
    }

    void Release()
    {
        IconManager.DelegateUnlink(OnLoadBackground);
        _QuestIcon.IconDataRef = null;
    }

    void OnLoadBackground(IconDataRef? icon)
    {
        // Without a picture the row stays as Release left it.
        if (icon is not null) _QuestIcon.IconDataRef = icon;
    }

    public static UINode Build()
    {
        var row = new QuestExercisesSectionListItem
        {
            _QuestIcon = IconTemplate.Picture(304, 116),
            m_Hours = Theme.Label("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(420, 56).At(Point.TopLeft, 328, -14),
            m_Timelimit = Theme.Caption("", Theme.ButtonText, Theme.Gold, Alignment.Left).Sized(300, 28).At(Point.BottomLeft, 328, 14),
            m_LimitCount = Theme.Label("", Theme.SmallText, Theme.Cream).Filling(),
            // The picture carries the name.
            m_QuestName = Theme.Label("", Theme.SmallText, Color.Clear).Sized(10, 10),
            m_ReleaseCostIcon = ShopConsumeIcon.Build(36),
            _FirstRewards = [BuildReward(64), BuildReward(64)],
        };
        var limit = Theme.Frame("PlatePlain").Sized(100, 30).At(Point.BottomLeft, 490, 13).With(row.m_LimitCount);
        (limit.Color, limit.RaycastTarget) = (Theme.Closing, false);
        // The dark plate of a closed place takes no raycasts, so a tap still reaches the row and
        // the view can offer to use a key.
        var night = Theme.Frame("PlatePlain").Filling(2, 2, 2, 2).With(Theme.Picture("IconLock", Color.FromHex("#a8aed0")).Sized(36, 36).At(Point.Left, 250));
        (night.Color, night.RaycastTarget) = (Theme.Night.WithAlpha(0.5f), false);
        var key = Theme.Caption("鍵で開放中", Theme.SmallText, Theme.Flame).Sized(120, 28).At(Point.BottomLeft, 620, 14);
        // Lies on nearly the same spot as the key notice above; SetReleaseCost hides it while the
        // list counts the place as open.
        var cost = Theme.Caption("開放", Theme.SmallText, Theme.Cream, Alignment.Left).Sized(124, 36).At(Point.BottomLeft, 612, 12).With(
            row.m_ReleaseCostIcon.At(Point.Left, 48), Theme.Caption("×1", Theme.SmallText, Theme.Cream, Alignment.Left).Sized(32, 36).At(Point.Left, 90));
        (row.m_LimitFrame, row.m_CloseMask, row.m_ForceOpenMask, row.m_ReleaseCostFrame) = (limit.Node, night.Node, key.Node, cost.Node);
        // The run count and the cost follow the dark plate, so they lie above it and stay readable
        // on a closed place.
        var glass = Theme.Frame("Glass").Filling().With(
            row._QuestIcon.At(Point.Left, 6), row.m_QuestName, row.m_Hours, row.m_Timelimit, key,
            Theme.Caption("本日の初回報酬", Theme.SmallText, Theme.Gold, Alignment.Right).Sized(150, 26).At(Point.TopRight, -16, -12),
            row._FirstRewards[0].At(Point.Right, -88, -16), row._FirstRewards[1].At(Point.Right, -16, -16), night, limit, cost);
        // The tap area is 10 lower than the row's 138, which leaves a gap between neighbours.
        var area = Theme.TapArea(row.OnTap, glass.UINode).Sized(900, 128).At(Point.Left, 4).With(glass);
        return new UINode("Section").Add(row).Sized(908, 138).With(area).UINode;
    }
}
