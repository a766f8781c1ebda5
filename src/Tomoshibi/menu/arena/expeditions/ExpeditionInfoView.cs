namespace Tomoshibi;

/// <summary>A destination: what it looks like, how long the way is, and what it brings.</summary>
public sealed class ExpeditionInfoView : Component
{
    static readonly Color s_training = Color.FromHex("#2f62b0");
    static readonly Color s_search = Color.FromHex("#1d7f68");

    public UISA.Icon ExpeditionIcon = null!;
    public Graphic ExpeditionType = null!;
    public Text ExpeditionTypeText = null!;
    public Text ExpeditionTitle = null!;
    public Text? ExpeditionTime;
    public Text ExpeditionExp = null!;
    public RewardIcon[] RewardIcons = [];

    /// <summary>Hidden while no destination is chosen.</summary>
    public Node Detail = null!;

    /// <summary>Shown instead.</summary>
    public Node? Empty;

    public void SetItemData(int mstId)
    {
        var row = MstExpedition.instance.Search(mstId);
        Detail.Active = row is not null;
        if (Empty.Alive()) Empty.Active = row is null;
        if (row is not null) UpdateUI(row);
        else UpdateUI_Clear();
    }

    /// <summary>
    /// An event's row is labelled as an event whatever its type, because eventId is tested first;
    /// of the rest, Item reads as a search and every other type as training.
    /// </summary>
    public void UpdateUI(MstExpedition.Param row)
    {
        IconManager.LoadIcon(ExpeditionIcon, ResourceNames.ExpeditionIcon(row.id), OnLoadIcon);
        ExpeditionTitle.Value = row.name;
        (ExpeditionTypeText.Value, ExpeditionType.Color) = row switch
        {
            { eventId: > 0 } => ("イベント", Theme.Closing),
            { type: Tomoshibi.ExpeditionType.Item } => ("探索", s_search),
            _ => ("訓練", s_training),
        };
        // The time comes from one constant, not from the row, so it is the same for every
        // destination.
        if (ExpeditionTime.Alive()) ExpeditionTime.Value = DurationText(MstConstant.Int(MstConstantType.EXPEDITION_TIME_MAX));
        ExpeditionExp.Value = $"{row.unitExpBaseline}";
        var rewards = RewardUtil.FromColumns(
            (row.exhibitType1, row.exhibitId1, row.exhibitRewardnum1), (row.exhibitType2, row.exhibitId2, row.exhibitRewardnum2),
            (row.exhibitType3, row.exhibitId3, row.exhibitRewardnum3), (row.exhibitType4, row.exhibitId4, row.exhibitRewardnum4)).ToArray();
        RewardIcons.ShowEach(rewards, static (icon, reward) => icon.LoadRewardIcon(reward));
    }

    /// <summary>
    /// Without this, a picture that is still loading could call back into a view that is gone.
    /// </summary>
    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadIcon);

    /// <summary>
    /// From 60 minutes up only whole hours are told, as the division drops the rest: 59 gives 59分,
    /// 60 gives 1時間 and 150 gives 2時間.
    /// </summary>
    static string DurationText(int minutes) => minutes < 60 ? $"{minutes}分" : $"{minutes / 60}時間";

    void UpdateUI_Clear()
    {
        // Until an expedition is chosen, the first one's picture fills the frame.
        if (MstExpedition.instance.list.FirstOrDefault() is { } first)
            IconManager.LoadIcon(ExpeditionIcon, ResourceNames.ExpeditionIcon(first.id), OnLoadIcon);
        // Type, experience and rewards keep the values of the last row.
        ExpeditionTitle.Value = "遠征先を選択";
    }

    void OnLoadIcon(IconDataRef? icondata) => ExpeditionIcon.IconDataRef = icondata;
}
