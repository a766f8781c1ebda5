namespace Tomoshibi;

/// <summary>A badge on a button that follows the player's notices of one type.</summary>
public sealed class UserNoticeIcon : Component
{
    const int MostShown = 99;

    static readonly List<UserNoticeIcon> _AllIconList = [];

    public NoticeType _NoticeType;

    /// <summary>Follows one notice; below 0 any of the type.</summary>
    public long id = -1;

    /// <summary>Without one the badge itself is shown or hidden.</summary>
    public SwitchUI? _SwitchUI;

    public Node? _Counter;
    public Text _Count = null!;

    /// <summary>Brings all badges up to date with the player's notices.</summary>
    public static void OnUpdateNotice()
    {
        foreach (var badge in _AllIconList) badge.Apply();
    }

    /// <summary>A red badge on the upper right corner of what it is put on, with the number of what waits there.</summary>
    public static UserNoticeIcon Badge(NoticeType type)
    {
        var dot = Theme.Picture("BadgeDot").Sized(18, 18);
        var counter = Theme.Frame("Badge").Sized(30, 30);
        var badge = new UserNoticeIcon { _NoticeType = type, _Counter = counter.Node, _Count = Theme.Label("", Theme.SmallText, Color.White).Filling(0, 0, 0, -1) };
        badge._Count.Bold = true;
        counter.With(badge._Count);
        return new UINode("Notice").Add(badge).Sized(30, 30).At(Point.TopRight, 8, 8).With(dot, counter);
    }

    protected override void OnCreated()
    {
        _AllIconList.Add(this);
        Apply();
    }

    protected override void OnDestroyed() => _AllIconList.Remove(this);

    void Apply()
    {
        var notice = Player.GetUserNotices(_NoticeType)?.FirstOrDefault(notice => notice.is_active == 1 && (id < 0 || notice.id == id));
        if (_SwitchUI.Alive()) _SwitchUI.SetSwitchOn(notice is not null);
        else Node.Active = notice is not null;
        if (!_Counter.Alive()) return;

        var amount = notice?.amount ?? -1;
        _Counter.Active = amount > 0;
        _Count.Value = amount > MostShown ? $"{MostShown}+" : $"{amount}";
    }
}
