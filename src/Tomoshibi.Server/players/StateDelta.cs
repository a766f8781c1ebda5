/*
 * Compares the player's state before and after a call and collects the differences for the client.
 * Updates lists new and changed records, Removals those that are gone, and AddPlayer fills in the
 * state whole instead of comparing. Records are matched by a key for each list and compared by
 * their JSON. The state before must be a separate copy, or changes made in place would show on
 * both sides.
 */
namespace Tomoshibi.Server;

/// <summary>Finds what a call changed in the player's state, so that no method has to say it.</summary>
static class StateDelta
{
    /// <summary>
    /// A null part means that nothing changed there. Records that disappeared don't show here, only
    /// in Removals.
    /// </summary>
    public static PlayerCommonData Updates(PlayerState before, PlayerState after) => new()
    {
        users = Changed(before.user, after.user),
        arena = Changed(before.arena, after.arena),
        player_info = Changed(before.player_info, after.player_info),
        expedition_data = Changed(before.expedition_data, after.expedition_data),
        user_notices = Changed(before.user_notices, after.user_notices, notice => (notice.type, notice.id)),
        units = Changed(before.units, after.units, unit => unit.id),
        memorias = Changed(before.memorias, after.memorias, memoria => memoria.id),
        items = Changed(before.items, after.items, item => item.mst_item_id),
        support_unit = Changed(before.support_unit, after.support_unit, slot => slot.seq),
        friend_list = Changed(before.friend_list, after.friend_list, friend => friend.user!.id),
        mission_list = Changed(before.mission_list, after.mission_list, mission => mission.mst_mission_id),
        present_list = Changed(before.present_list, after.present_list, present => present.id),
        team_data = Changed(before.team_data, after.team_data, party => party.seq),
        support_chars = Changed(before.support_chars, after.support_chars, character => character.id),
    };

    /// <summary>The records that are gone, as they were: the gift box names what it handed out.</summary>
    /// <param name="missed">Those that were gone before, if the client has not heard of it.</param>
    public static PlayerCommonRemoveData Removals(PlayerState before, PlayerState after, PlayerCommonRemoveData? missed) => new()
    {
        user_notices = Gone(before.user_notices, missed?.user_notices, after.user_notices, notice => (notice.type, notice.id)),
        units = Gone(before.units, missed?.units, after.units, unit => unit.id),
        memorias = Gone(before.memorias, missed?.memorias, after.memorias, memoria => memoria.id),
        friend_list = Gone(before.friend_list, missed?.friend_list, after.friend_list, friend => friend.user!.id),
        mission_list = Gone(before.mission_list, missed?.mission_list, after.mission_list, mission => mission.mst_mission_id),
        present_list = Gone(before.present_list, missed?.present_list, after.present_list, present => present.id),
    };

    /// <summary>The player and all belongings, for a client that starts from nothing: empty lists are sent too.</summary>
    public static void AddPlayer(PlayerCommonData updates, PlayerState state)
    {
        // Sets the parts without comparing, over whatever Updates found. Friends, missions and
        // presents aren't touched and stay as they are in the updates.
        updates.users = state.user;
        updates.arena = state.arena;
        updates.player_info = state.player_info;
        updates.user_notices = [.. state.user_notices];
        updates.units = [.. state.units];
        updates.memorias = [.. state.memorias];
        updates.items = [.. state.items];
        updates.support_unit = [.. state.support_unit];
        updates.team_data = [.. state.team_data];
        updates.support_chars = [.. state.support_chars];
        updates.banners = Banners.All;
        updates.expedition_data = state.expedition_data;
    }

    /// <summary>
    /// Only what ServerJson writes counts: a difference that doesn't reach the JSON is no change.
    /// </summary>
    static bool Same(object before, object after) => ServerJson.Write(before) == ServerJson.Write(after);

    static T? Changed<T>(T before, T after) where T : class => Same(before, after) ? null : after;

    static T[]? Changed<T, TKey>(List<T> before, List<T> after, Func<T, TKey> key) where T : class where TKey : notnull
    {
        // Keys must be unique in the old list, since ToDictionary throws on a duplicate.
        var old = before.ToDictionary(key);
        // With units 1 and 2 before, and 2 grown and 3 new after, this gives 2 and 3. A mere
        // change of order gives nothing.
        var changed = after.Where(record => !old.TryGetValue(key(record), out var held) || !Same(held, record)).ToArray();
        return changed.Length == 0 ? null : changed;
    }

    static T[]? Gone<T, TKey>(List<T> before, T[]? missed, List<T> after, Func<T, TKey> key)
    {
        // With 1 and 2 before, 5 missed and only 2 left, this gives 1 and 5. A missed record that
        // has come back isn't listed, as its key is in the new list. ExceptBy also drops repeated
        // keys, so a record that is in both sources comes once, as it was before the call.
        var gone = before.Concat(missed ?? []).ExceptBy(after.Select(key), key).ToArray();
        return gone.Length == 0 ? null : gone;
    }
}
