namespace Tomoshibi;

// Folds what a call changed into the store. Updates come before removals, and the screens that show a list hear of it
// right after its step.
public static partial class Player
{
    public static void ReceivePlayerCommon(PlayerCommon? playercommon)
    {
        if (playercommon?.update_data is { } updates) ReceiveUpdateData(updates);
        if (playercommon?.remove_data is { } removals) ReceiveRemoveData(removals);
    }

    static void ReceiveUpdateData(PlayerCommonData data)
    {
        if (data.users is not null)
        {
            s_user = data.users;
            UpdateLocalNotification();
        }
        Banners = data.banners ?? Banners;
        Arena = data.arena ?? Arena;
        Info = data.player_info ?? Info;
        if (data.expedition_data is not null)
        {
            ExpeditionData = data.expedition_data;
            UpdateLocalNotification();
        }
        if (data.user_notices is not null)
        {
            Notices = Merge(Notices, data.user_notices, KeyOf);
            TellNoticeIcons();
        }
        FriendList = Merge(FriendList, data.friend_list, KeyOf);
        if (data.items is not null)
        {
            Items = Merge(Items, data.items, item => item.mst_item_id);
            OtherMenuNewIcon.OnUpdateNotice(); // soul pieces may have made a unit summonable
        }
        memorias = Merge(memorias, data.memorias, KeyOf);
        if (data.mission_list is not null)
        {
            var known = MissionList?.Where(static mission => mission.status == MissionStatus.Achived).Select(KeyOf).ToHashSet() ?? [];
            MissionList = Merge(MissionList, data.mission_list, KeyOf);
            // A renewed session brings all missions: the player has heard of most.
            MissionManager.OpenAchivedMessage([.. WithoutHoles(data.mission_list)!.Where(mission => !known.Contains(KeyOf(mission)))]);
            MissionManager.ReceiveHiddenMissionReward();
        }
        PresentList = Merge(PresentList, data.present_list, KeyOf);
        SupportChars = Merge(SupportChars, data.support_chars, KeyOf);
        SupportUnit = Merge(SupportUnit, data.support_unit, slot => slot.seq);
        TeamData = Merge(TeamData, data.team_data, party => party.seq);
        if (data.units is not null)
        {
            units = Merge(units, data.units, KeyOf);
            OtherMenuNewIcon.OnUpdateNotice(); // soul pieces can't summon those who are here now
        }
    }

    static void ReceiveRemoveData(PlayerCommonRemoveData data)
    {
        if (data.user_notices is not null)
        {
            Notices = Remove(Notices, data.user_notices, KeyOf);
            TellNoticeIcons();
        }
        units = Remove(units, data.units, KeyOf);
        memorias = Remove(memorias, data.memorias, KeyOf);
        if (data.friend_list is not null)
        {
            FriendList = Remove(FriendList, data.friend_list, KeyOf);
            OtherMenuNewIcon.OnUpdateNotice();
        }
        MissionList = Remove(MissionList, data.mission_list, KeyOf);
        PresentList = Remove(PresentList, data.present_list, KeyOf);
    }

    static void TellNoticeIcons()
    {
        UserNoticeIcon.OnUpdateNotice();
        OtherMenuNewIcon.OnUpdateNotice();
    }

    static long KeyOf<T>(T record) where T : IdRecord<T>, new() => record.id;

    static long KeyOf(Friend friend) => friend.user?.id ?? 0;

    static int KeyOf(MissionList mission) => mission.mst_mission_id;

    static (long, NoticeType) KeyOf(UserNotices notice) => (notice.id, notice.type);

    /// <summary>
    /// A sent record takes the place of the held one with its key, whole; new ones go to the end in the order sent. An
    /// empty store takes the list as it is.
    /// </summary>
    static T[]? Merge<T, TKey>(T[]? held, T[]? sent, Func<T, TKey> keyOf) where TKey : notnull
    {
        sent = WithoutHoles(sent);
        if (sent is null || held is not { Length: > 0 }) return sent ?? held;

        var latest = new Dictionary<TKey, T>(sent.Length);
        foreach (var record in sent) latest[keyOf(record)] = record;

        var merged = new List<T>(held.Length + latest.Count);
        foreach (var record in held) merged.Add(latest.Remove(keyOf(record), out var update) ? update : record);
        foreach (var record in sent)
        {
            if (latest.Remove(keyOf(record), out var added)) merged.Add(added);
        }
        return [.. merged];
    }

    static T[]? Remove<T, TKey>(T[]? held, T[]? gone, Func<T, TKey> keyOf)
    {
        if (gone is null) return held;

        var keys = WithoutHoles(gone)!.Select(keyOf).ToHashSet();
        return Without(held, record => keys.Remove(keyOf(record)));
    }

    // A list of the server may have holes; they must not stop the merge halfway.
    static T[]? WithoutHoles<T>(T[]? records) => Without(records, record => record is null);
}
