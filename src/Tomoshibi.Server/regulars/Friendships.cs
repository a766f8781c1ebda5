namespace Tomoshibi.Server;

/// <summary>Who is the player's friend among the regulars, and who would like to be.</summary>
static class Friendships
{
    const int DaysBetweenApplicants = 3;

    /// <summary>Every few days somebody else would like to be the player's friend.</summary>
    public static void WelcomeApplicant(PlayerState player, DateOnly last, DateTime now)
    {
        var term = GameDay.Of(now).DayNumber / DaysBetweenApplicants;
        if (term == last.DayNumber / DaysBetweenApplicants) return;

        var people = Strangers(player, now).Select(person => person.user!.id).Except(player.friend_applicants).ToArray();
        if (people.Length == 0) return;

        player.friend_applicants.Add(people[term % people.Length]);
        Notices.Set(player, NoticeType.FriendApply, player.friend_applicants.Count);
    }

    /// <summary>Who is neither a friend nor asked yet.</summary>
    public static IEnumerable<Friend> Strangers(PlayerState player, DateTime now) =>
        Neighbours.All(player, now).Where(person => !IsFriend(player, person.user!.id) && !player.friend_offers.Contains(person.user.id));

    public static bool IsFriend(PlayerState player, long id) => player.friend_list.Any(friend => friend.user!.id == id);

    /// <summary>Somebody has got an answer.</summary>
    public static void ForgetApplication(PlayerState player, long id)
    {
        player.friend_applicants.Remove(id);
        Notices.Set(player, NoticeType.FriendApply, player.friend_applicants.Count);
    }
}
