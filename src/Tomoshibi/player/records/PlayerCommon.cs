namespace Tomoshibi;

/// <summary>What a call changed in the player's state; nearly every answer carries one.</summary>
public sealed class PlayerCommon : WireRecord
{
    public PlayerCommonData? update_data;
    public PlayerCommonRemoveData? remove_data;
    public RewardData[]? results; // for the calling screen, not for the store
}

/// <summary>New and changed records, each whole. What is absent stays as the store holds it.</summary>
public sealed class PlayerCommonData : WireRecord
{
    public User? users;
    public UserArena? arena;
    public UserNotices[]? user_notices;
    public Unit[]? units;
    public Memorial[]? memorias;
    public UserItem[]? items;
    public TeamSupportUnitSlot[]? support_unit;
    public Friend[]? friend_list;
    public MissionList[]? mission_list;
    public UserPresentDefaultData[]? present_list;
    public UserParty[]? team_data;
    public ExpeditionData? expedition_data;
    public SupportChar[]? support_chars;
    public Banner[]? banners;
    public PlayerInfo? player_info;
}

/// <summary>Records that are gone; only their keys count.</summary>
public sealed class PlayerCommonRemoveData : WireRecord
{
    public UserNotices[]? user_notices;
    public Unit[]? units;
    public Memorial[]? memorias;
    public Friend[]? friend_list;
    public MissionList[]? mission_list;
    public UserPresentDefaultData[]? present_list;
}
