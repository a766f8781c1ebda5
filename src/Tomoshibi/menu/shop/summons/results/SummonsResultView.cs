namespace Tomoshibi;

/// <summary>Everything that was drawn, one icon after the other, and the ways on.</summary>
public sealed class SummonsResultView : Component
{
    const int ResultMessage = 10010;
    const int FirstResultMessage = 10011;

    // An icon comes in every second frame.
    const int FramesBetween = 2;

    /// <summary>How large a result stands that is the only one.</summary>
    const float SingleSize = 1.8f;

    public Node _ItemRoot = null!;
    public GridLayout _Places = null!;
    public Text _InfoText = null!;

    /// <summary>Names a result that is the only one.</summary>
    public Text _NameText = null!;

    public Node _NormalButtons = null!;

    /// <summary>For results that can be drawn again.</summary>
    public Node _ResetButtons = null!;

    /// <summary>Celebrates draws for points, which have no presentation.</summary>
    public Node _FriendEffectRoot = null!;

    /// <summary>The icon to copy.</summary>
    public SummonsResultListItem _DummyItem = null!;

    readonly List<SummonsResultListItem> _ResultItems = [];
    List<SummonsReward> _ResultList = [];
    GachaType _GachaType;
    int _InstanceIndex = -1;
    int _Count;

    /// <summary>Some icons are still to come.</summary>
    public bool IsFilling => _InstanceIndex < _ResultList.Count;

    public void Open(List<RewardData> rewards, GachaType type)
    {
        Close();
        _DummyItem.Node.Active = _FriendEffectRoot.Active = false;
        (_GachaType, _ResultList, _InstanceIndex, _Count) = (type, SummonsReward.ToRewardList([.. rewards]), 0, 0);
        var isFirst = type == GachaType.Tutorial;
        // What there was no room for has no id yet: it waits in the gift box.
        foreach (var reward in _ResultList) reward.present_flag = !isFirst && reward.id == 0;
        (isFirst ? _ResetButtons : _NormalButtons).Active = true;
        _InfoText.Value = MessageManager.GetMessage(isFirst ? FirstResultMessage : ResultMessage);
        var single = _ResultList is [var only] ? only : null;
        _NameText.Value = single?.GetName() ?? "";
        _ItemRoot.LocalScale = new(single is null ? 1 : SingleSize);
        // As large as all icons together, so that none moves aside for the next.
        var cells = new Vector2(Math.Min(_ResultList.Count, _Places.Columns), (_ResultList.Count + _Places.Columns - 1) / _Places.Columns);
        _Places.UINode.SizeDelta = cells * (_Places.CellSize + _Places.Spacing) - _Places.Spacing;
        Node.Active = true;
    }

    public void Close()
    {
        foreach (var item in _ResultItems) item.Node.Destroy();
        _ResultItems.Clear();
        _NormalButtons.Active = _ResetButtons.Active = false;
    }

    protected override void OnFrame()
    {
        if (_InstanceIndex < 0 || _InstanceIndex >= _ResultList.Count || _Count++ < FramesBetween) return;

        _Count = 1;
        InstantiateItem();
    }

    void InstantiateItem()
    {
        var item = _DummyItem.Node.Copy(_ItemRoot).Get<SummonsResultListItem>()!;
        item.Node.Active = true;
        item.SetItemData(_ResultList[_InstanceIndex++]);
        _ResultItems.Add(item);
        if (_GachaType == GachaType.Respect) _FriendEffectRoot.Active = true;
    }
}
