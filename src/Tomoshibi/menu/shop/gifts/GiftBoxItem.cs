/*
 * Shows one present as a row of the gift box and lets the player take it. Build makes the row that
 * the list in GiftBoxListDialog repeats. The list calls CallUpdate with an index, which is looked
 * up in the open dialog's PresentListData, and SetItemData then fills the texts and decides
 * between the button and the mask. A tap checks the end date again before ReceiveGift is asked,
 * since time goes on while the row is on screen.
 */
using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>A present in the gift box.</summary>
public sealed class GiftBoxItem : ScrollItem
{
    /// <summary>
    /// The paper's size. The row's node is 10 higher than Height, so that neighbouring papers stay
    /// 10 apart.
    /// </summary>
    const float Width = 896;
    const float Height = 96;

    public RewardIcon _Icon = null!;
    public Text _ItemName = null!;
    public Text _Comment = null!;
    public Text _Expired = null!;
    public Node _GetButton = null!;

    /// <summary>Says in the button's place why the present can't be taken.</summary>
    public Node _LimitMask = null!;
    public Text _LimitText = null!;

    /// <summary>
    /// The present shown last. Both button handlers read it unchecked, so SetItemData must have run
    /// before a tap.
    /// </summary>
    UserPresentDefaultData _PresentItem = null!;

    /// <summary>
    /// A row without a present is hidden: for a negative index, for one past the end of
    /// PresentListData, and when no box is open.
    /// </summary>
    public override void CallUpdate(int index)
    {
        m_Index = index;
        var present = index < 0 ? null : GiftBoxListDialog.Instance?.PresentListData.ElementAtOrDefault(index);
        Node.Active = present is not null;
        if (present is not null) SetItemData(present);
    }

    /// <summary>
    /// Sends a single id, which is why the list keeps its scroll position afterwards. If the
    /// present has run out, UpdateExpiredData has already told the player, and nothing is sent.
    /// </summary>
    public void OnButton_Get()
    {
        if (!UpdateExpiredData()) GiftBoxListDialog.Instance?.ReceiveGift(_PresentItem.id);
    }

    /// <summary>
    /// A tap on the mask has an effect once the present has expired. For one that merely lacks
    /// room, nothing happens.
    /// </summary>
    public void OnButton_Limit() => UpdateExpiredData();

    void SetItemData(UserPresentDefaultData present)
    {
        _PresentItem = present;
        _ItemName.Value = $"{present.title} × {present.amount}";
        _Comment.Value = $"{present.received_at}\n{present.comment}";
        _Expired.Value = TimeUtil.IsNullOrEmpty(present.end_at) ? ""
            : TimeUtil.NormalizeTimeStringFormat(present.end_at!, TimeUtil.TIME_FORMAT_SLASH_SHORT) + "まで";
        // Presents and rewards are numbered alike.
        _Icon.LoadRewardIcon((RewardType)present.type, present.mst_id, present.amount);
        // The text decides the rest: if there is one, the mask replaces the button.
        _LimitText.Value = LimitOf(present);
        _LimitMask.Active = _LimitText.Value.Length > 0;
        _GetButton.Active = !_LimitMask.Active;
    }

    /// <returns>Whether it was too late.</returns>
    bool UpdateExpiredData()
    {
        // Once the present has expired, the player is told and the list is redrawn. UpdateUI then
        // leaves the present out.
        if (!GiftBoxListDialog.IsExpired(_PresentItem)) return false;

        ConfirmDialog.Open("受取期限切れ", "受取期限切れのため、受取箱を更新します", null);
        GiftBoxListDialog.Instance?.UpdateUI();
        return true;
    }

    /// <summary>
    /// Expiry is tested first and so wins over a lack of room. Cards are judged one present at a
    /// time: with 99 held and a limit of 100, two presents of one card each both get a button (99 +
    /// 1 is not above 100), while FindReceivable, which counts them together, admits the first
    /// alone.
    /// </summary>
    static string LimitOf(UserPresentDefaultData present) => present.type switch
    {
        _ when GiftBoxListDialog.IsExpired(present) => "受け取り期限が過ぎています",
        UserPresentType.Memoria when (Player.memorias?.Length ?? 0) + present.amount > MemoriaManager.GetMaxPossession() => "翠環録の所持最大数を超過",
        UserPresentType.Item when ItemManager.IsOverMaxPossession(present.mst_id, present.amount) => "アイテム所持数制限を超過",
        _ => "",
    };

    public static UINode Build()
    {
        var icon = IconTemplate.Icon(72);
        icon.RaycastTarget = false;
        // The item must exist before its buttons, because their handlers are bound to it. Their
        // nodes are put into it afterwards for SetItemData to switch.
        var item = new GiftBoxItem
        {
            _Icon = icon.Node.Add(new RewardIcon { _Icon = icon }),
            _ItemName = Theme.Label("", alignment: Alignment.Left).Sized(420, 30).At(Point.TopLeft, 106, -8),
            _Comment = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.TopLeft).Sized(560, 50).At(Point.TopLeft, 106, -39),
            _Expired = Theme.Label("", Theme.SmallText, Theme.Closing, Alignment.Right).Sized(170, 28).At(Point.TopRight, -200, -9),
            _LimitText = Theme.Caption("", Theme.SmallText).Filling(),
        };
        item._ItemName.Bold = true;
        var shade = Theme.Frame("PlatePlain").Filling().With(item._LimitText);
        shade.Color = Theme.Night.WithAlpha(0.72f);
        var limit = Theme.TapArea(item.OnButton_Limit, shade.UINode).Sized(256, 40).At(Point.BottomRight, -16, 12).With(shade);
        var get = Theme.Button("受け取る", item.OnButton_Get, ButtonLook.Night).Sized(164, 56).At(Point.Right, -20);
        (item._LimitMask, item._GetButton) = (limit.Node, get.Node);
        var paper = Theme.Frame("PanelRow").Sized(Width, Height).At(Point.Center).With(
            icon.At(Point.Left, 18), item._ItemName, item._Comment, item._Expired, get, limit);
        return new UINode("Present").Add(item).Sized(Width, Height + 10).With(paper).UINode;
    }
}
