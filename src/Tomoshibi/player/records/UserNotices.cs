namespace Tomoshibi;

/// <summary>A badge counter of the menus, known by its id and type together.</summary>
public sealed class UserNotices : WireRecord
{
    public long id;
    public int is_active;
    public int amount;
    public NoticeType type;
}

public enum NoticeType { Present, MissionClear, PanelClear, ArenaReward, FriendApply, SPQuestOpen, EventPanelClear, FreeGacha }
