namespace Tomoshibi;

/// <summary>
/// The signed-in player's whole state, as the server last told it. Every screen and every rule reads it here. The
/// server's methods are called here too, so that the state is current before the caller hears of the answer.
/// </summary>
/// <remarks>
/// A changed list is a new array: who holds the old one keeps what it was. Lists searched by id are in ascending
/// order, because the server sends them so and gives new records the highest ids.
/// </remarks>
public static partial class Player
{
    static User? s_user;

    /// <summary>No server: every call answers at once, with nothing.</summary>
    public static bool offline { get; private set; }

    /// <summary>A login or a test tool has set the store up.</summary>
    public static bool initialized { get; private set; }

    /// <summary>First login of the game day, until the home page has offered the login bonus.</summary>
    public static bool isFirstLogin { get; set; }

    public static PlayerInfo? Info { get; private set; }
    public static Unit[]? units { get; private set; }
    public static Memorial[]? memorias { get; private set; }
    public static Equipment? equipments { get; private set; }
    public static UserItem[]? Items { get; private set; }
    public static SupportChar[]? SupportChars { get; private set; }
    public static Banner[]? Banners { get; private set; }
    public static UserArena? Arena { get; private set; }

    /// <summary>The player's units that others may borrow.</summary>
    public static TeamSupportUnitSlot[]? SupportUnit { get; private set; }

    public static Friend[]? FriendList { get; private set; }
    public static UserNotices[]? Notices { get; private set; }
    public static MissionList[]? MissionList { get; private set; }
    public static UserPresentDefaultData[]? PresentList { get; private set; }

    /// <summary>The parties by number: quest parties 1 to 5, arena, expedition.</summary>
    public static UserParty[]? TeamData { get; private set; }

    public static ExpeditionData? ExpeditionData { get; private set; }

    /// <summary>The player may still change the name for nothing.</summary>
    public static bool IsUserNameChangeFirst { get; private set; }

    /// <summary>When the limited shop closes.</summary>
    public static string? LimitedShopRemainingTime { get; private set; }

    public static User? GetUser() => s_user;

    public static Unit? SearchUnit(long id) => Search(units, Unit.SearchThunk(id));

    public static Memorial? SearchMemoria(long id) => Search(memorias, Memorial.SearchThunk(id));

    public static SupportChar? SearchSupportChar(long id) => Search(SupportChars, SupportChar.SearchThunk(id));

    public static Weapon? SearchWeapon(long id) => Search(equipments?.weapons, Weapon.SearchThunk(id));

    public static Cloth? SearchCloth(long id) => Search(equipments?.cloths, Cloth.SearchThunk(id));

    /// <summary>The stack of a master item, or null when the player never had one.</summary>
    public static UserItem? GetItemData(int mst_item_id) => Array.Find(Items ?? [], item => item.mst_item_id == mst_item_id);

    /// <summary>The badge counters of one type; null when the player has no notices at all.</summary>
    public static UserNotices[]? GetUserNotices(NoticeType type) =>
        Notices is null ? null : Array.FindAll(Notices, notice => notice.type == type);

    /// <summary>Forgets the missions, so that they are fetched anew.</summary>
    public static void ClearMissionList() => MissionList = null;

    public static bool IsFriend(long userId) => FriendList?.Any(friend => friend.user?.id == userId) == true;

    public static void AddFriend(Friend friend) => FriendList = [.. FriendList ?? [], friend];

    public static void ReleaseFriend(long userId) => FriendList = Without(FriendList, held => held.user?.id == userId);

    /// <summary>Puts a card in the place of the held one with its id.</summary>
    public static void EnhanceMemoria(Memorial memoria) =>
        memorias = Array.ConvertAll(memorias ?? [], held => held.id == memoria.id ? memoria : held);

    public static void ConsumeFusionMemorias(int[] ids) => memorias = Without(memorias, memoria => ids.Contains((int)memoria.id));

    public static void ReceiveEquipments(Weapon weapon)
    {
        equipments ??= new Equipment();
        equipments.weapons = [.. equipments.weapons ?? [], weapon];
    }

    public static void ReceiveEquipments(Cloth cloth)
    {
        equipments ??= new Equipment();
        equipments.cloths = [.. equipments.cloths ?? [], cloth];
    }

    public static void ComsumeFusionEquipments(List<EquipmentCommon> used)
    {
        if (equipments is null) return;

        equipments.weapons = Without(equipments.weapons, weapon => used.Exists(entry => entry.IsWeapon && entry.id == weapon.id));
        equipments.cloths = Without(equipments.cloths, cloth => used.Exists(entry => !entry.IsWeapon && entry.id == cloth.id));
    }

    static T? Search<T>(T[]? records, T probe) where T : IdRecord<T>, new()
    {
        var index = Array.BinarySearch(records ??= [], probe);
        // Records are held in the order in which they came, which is nearly always that of their ids.
        return index >= 0 ? records[index] : Array.Find(records, record => record.id == probe.id);
    }

    static T[]? Without<T>(T[]? records, Predicate<T> gone) => records is null ? null : Array.FindAll(records, record => !gone(record));
}
