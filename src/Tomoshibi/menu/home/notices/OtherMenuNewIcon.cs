namespace Tomoshibi;

/// <summary>The mark on the button of the "Other" page: a friend request waits, or soul pieces can summon a unit.</summary>
public sealed class OtherMenuNewIcon : Component
{
    static OtherMenuNewIcon? _Instance;

    public Node _Notice = null!;

    /// <summary>Brings the mark up to date with the player's notices and items.</summary>
    public static void OnUpdateNotice()
    {
        if (_Instance.Alive()) _Instance._Notice.Active = IsActive(NoticeType.FriendApply) || ItemManager.GetEnableUnitSummonSoulpiece().Count > 0;
    }

    protected override void OnCreated()
    {
        _Instance = this;
        OnUpdateNotice();
    }

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    static bool IsActive(NoticeType type) => Player.GetUserNotices(type)?.Any(static notice => notice.is_active == 1) == true;
}
