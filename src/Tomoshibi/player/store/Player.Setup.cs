namespace Tomoshibi;

// What the store holds until the server has told the player's real state. The test tools play with it as it is.
public static partial class Player
{
    const string PrimedAt = "2020-01-01 00:00:00";

    // Ids of made-up things lie above all that a 32-bit id can name.
    const long FirstPrimedId = 1L << 32;

    // Units, weapons and costumes above this master id are the set that new stores and test tools begin with.
    const int LastRegularId = 8999999;

    const int LastPlayerUnitId = 2999999;

    public static void Debug_OnlineSetup()
    {
        if (!initialized) Debug_Setup(false, ReserveUnits);
    }

    public static void Debug_OfflineSetup()
    {
        if (!initialized) Debug_Setup(true, ReserveUnits);
    }

    public static void Debug_OfflineSetupForBattleTest() => Debug_Setup(true, UnitsForBattleTest);

    /// <summary>Back at the start-up screens: the next login sets the store up again, until then no call is sent.</summary>
    public static void DebugClear() => initialized = false;

    /// <summary>For test tools and before a login: the server gives players no equipment.</summary>
    public static void Debug_OwnAllEquipment() =>
        equipments = new Equipment
        {
            weapons = Prime(MstWeapon.instance?.list, row => row.id > LastRegularId,
                (row, i) => new Weapon { id = FirstPrimedId + i, mst_id = row.id, level = 1, created_at = PrimedAt }),
            cloths = Prime(MstAvatar.instance?.list, row => row.id > LastRegularId,
                (row, i) => new Cloth { id = FirstPrimedId + i, mst_id = row.id, level = 1, created_at = PrimedAt }),
        };

    /// <summary>Lends the player equipment that the server doesn't know of: until it is given back, no call is sent.</summary>
    /// <returns>Gives it back.</returns>
    public static Action Debug_Lend(Equipment bag)
    {
        var (own, wasOffline) = (equipments, offline);
        (equipments, offline) = (bag, true);
        return () => (equipments, offline) = (own, wasOffline);
    }

    /// <summary>The same with memoria cards, and the only party that wears some of them.</summary>
    /// <returns>Gives them back.</returns>
    public static Action Debug_Lend(Memorial[] cards, UserParty party)
    {
        var (own, parties, wasOffline) = (memorias, TeamData, offline);
        (memorias, TeamData, offline) = (cards, [party], true);
        return () => (memorias, TeamData, offline) = (own, parties, wasOffline);
    }

    static void Debug_Setup(bool offline, Func<IEnumerable<int>> unitRows)
    {
        Player.offline = offline;
        initialized = true;

        Notices = Array.ConvertAll(
            [NoticeType.Present, NoticeType.ArenaReward, NoticeType.FriendApply, NoticeType.MissionClear],
            type => new UserNotices { type = type, is_active = 1 });
        s_user = new User { usericon_list = [1, 2, 3, 4, 5, 6, 7, 8, 9], selected_usericon = 2, battle_change_cool_time = 100 };
        FriendList = [];
        // What a login doesn't answer with would stay from the last player.
        (MissionList, PresentList, SupportUnit, ExpeditionData) = (null, null, null, null);
        MissionManager.Forget();
        Debug_OwnAllEquipment();
        Items = Prime(MstItem.instance?.list, row => row.id >= 0,
            (row, i) => new UserItem { id = FirstPrimedId + i, mst_item_id = row.id, amount = 10, max = 999 });
        memorias = Prime(MstEquipment.instance?.list, _ => true,
            (row, i) => new Memorial { id = i, mst_id = row.id, level = 1, created_at = PrimedAt });
        SupportChars = Prime(MstSupportchar.instance?.list, _ => true,
            (row, i) => new SupportChar { id = i + 1, mst_id = row.id, level = 1, created_at = PrimedAt });
        units = [.. unitRows().Select(PrimeUnit)];
        TeamData = [.. Enumerable.Range(1, 7).Select(seq => new UserParty { seq = seq }.Copy())];
        Banners = [.. Enumerable.Range(0, 8).Select(i => new Banner
        {
            id = i + 1,
            open_view = (ViewType)i,
            open_url = "",
            img_url = "",
            is_active = true,
            start_at = "2018-06-12 10:00:00",
            end_at = "2018-06-22 18:00:00",
        })];
    }

    // A login answers with everything that the player has; a list that it leaves out is empty.
    static void Clear()
    {
        (s_user, Arena, SupportUnit, units, equipments) = (null, null, null, null, null);
        (Items, memorias, SupportChars, Notices) = (null, null, null, null);
    }

    static TRecord[] Prime<TRow, TRecord>(List<TRow>? rows, Func<TRow, bool> belongs, Func<TRow, int, TRecord> make) =>
        [.. (rows ?? []).Select((row, i) => (row, i)).Where(at => belongs(at.row)).Select(at => make(at.row, at.i))];

    static IEnumerable<int> ReserveUnits() => UnitRows(row => row.id > LastRegularId);

    // The first form of every character, and every unit that players don't own.
    static IEnumerable<int> UnitsForBattleTest()
    {
        var seen = new HashSet<int>();
        return UnitRows(row => row.id > LastPlayerUnitId || seen.Add(row.unitSeriesId));
    }

    static IEnumerable<int> UnitRows(Func<MstUnit.Param, bool> belongs) =>
        Enumerable.Range(0, MstUnit.instance?.list.Count ?? 0).Where(i => belongs(MstUnit.instance!.list[i]));

    static Unit PrimeUnit(int index)
    {
        var row = MstUnit.instance.list[index];
        return new Unit
        {
            id = FirstPrimedId + index,
            mst_id = row.id,
            level = 50,
            created_at = PrimedAt,
            sphere_panels = [],
            weapon = WeaponOf(row),
            cloths = ClothsOf(row),
        };
    }

    static long WeaponOf(MstUnit.Param row)
    {
        if (MstJob.instance?.Search(row.jobId1) is not { } job) return 0;

        var weapon = job.weaponType == row.weaponType1 ? row.weaponId1
            : job.weaponType == row.weaponType2 ? row.weaponId2
            : job.weaponType == row.weaponType3 ? row.weaponId3
            : 0;
        return Array.Find(equipments!.weapons!, held => held.mst_id == weapon)?.id ?? 0;
    }

    static long[]? ClothsOf(MstUnit.Param row)
    {
        if (MstDefaultAvatar.instance?.Search(row.id) is not { } outfit) return null;

        int[] parts = [outfit.head, outfit.upper, outfit.downer, outfit.accessory1, outfit.accessory2];
        return [.. equipments!.cloths!.Where(cloth => parts.Contains(cloth.mst_id)).Select(cloth => cloth.id)];
    }
}
