/*
 * Keeps the player's friendships with the regulars in three collections on the player:
 * friend_offers for requests sent, friend_applicants for requests received and friend_list for
 * friends. Offer only notes an id, and the next call of Friends turns the noted offers into
 * friends; Accept takes in an applicant at once. Both go through Befriend, which also clears the
 * application. Offers and applicants are stored as ids, and People looks them up for each answer.
 */
namespace Tomoshibi.Server;

/// <summary>Friends among the company's regulars. They ask the player first, and accept whoever asks them.</summary>
static class FriendMethods
{
    const int MostFriends = 50;

    [Method("friend/friend_list")]
    static Response Friends(Call call)
    {
        // The regulars accept every request by the next call.
        foreach (var id in call.Player.friend_offers) Befriend(call, id);
        // Every offer has gone through Befriend by now, so the next call doesn't work through it
        // again.
        call.Player.friend_offers.Clear();
        // Made anew, since their last login goes by the time, and their units' levels by the player's.
        call.Player.friend_list = [.. call.Player.friend_list.Select(friend =>
        {
            // The greeting mark is carried over from the old entry. Without it, SendPoints could
            // pay a second time for the same friend.
            var today = Neighbours.Find(call.Player, friend.user!.id, call.Now);
            today.is_gift_friend_point = friend.is_gift_friend_point;
            return today;
        })];
        return new JsonRpc.FriendFriend_listRes { list = [.. call.Player.friend_list] };
    }

    [Method("friend/apply_list")]
    static Response Applicants(Call call) => new JsonRpc.FriendApply_listRes { list = People(call, call.Player.friend_applicants) };

    [Method("friend/offer_list")]
    static Response Offers(Call call) => new JsonRpc.FriendOffer_listRes { list = People(call, call.Player.friend_offers) };

    [Method("friend/search")]
    static Response Search(Call call)
    {
        var byId = call.Int("search_type") == 1;
        var text = call.Text("inputarea", 100).Trim();
        var found = Friendships.Strangers(call.Player, call.Now);
        // An id has to match as a whole, so "12" doesn't find 123, while a name matches on any
        // part of it. Empty text leaves all strangers in the list.
        if (text != "") found = found.Where(person => byId ? $"{person.user!.id}" == text : person.user!.name!.Contains(text));
        return new JsonRpc.FriendSearchRes { list = [.. found] };
    }

    [Method("friend/offer")]
    static Response Offer(Call call)
    {
        var id = Neighbours.Find(call.Player, call.Long("offer_user_id"), call.Now).user!.id;
        Call.Require(!Friendships.IsFriend(call.Player, id), "すでにフレンドです。");
        Call.Require(call.Player.friend_list.Count < MostFriends, "フレンドがいっぱいです。");
        // Asking again while an offer is pending leaves a single entry.
        if (!call.Player.friend_offers.Contains(id)) call.Player.friend_offers.Add(id);
        // Add is true only for an id that isn't in the set yet, so asking, cancelling and asking
        // again counts once for the mission.
        if (call.Player.people_asked.Add(id)) Deeds.Add(call.Player, MissionType.FriendApply);
        return new JsonRpc.FriendOfferRes();
    }

    [Method("friend/cancel")]
    static Response Cancel(Call call)
    {
        // An id without a pending offer changes nothing, and the answer is simply the current
        // list.
        call.Player.friend_offers.Remove(call.Long("cancel_user_id"));
        return new JsonRpc.FriendCancelRes { list = People(call, call.Player.friend_offers) };
    }

    [Method("friend/accept")]
    static Response Accept(Call call)
    {
        var id = call.Long("accept_user_id");
        // Only somebody who has applied can be accepted; other ids have to go through Offer.
        Call.Require(call.Player.friend_applicants.Contains(id), "この申請はもうありません。");
        Befriend(call, id);
        // The player may have asked the same person too. That offer is settled now, so it goes as
        // well.
        call.Player.friend_offers.Remove(id);
        return new JsonRpc.FriendAcceptRes { list = People(call, call.Player.friend_applicants) };
    }

    [Method("friend/reject")]
    static Response Reject(Call call)
    {
        Friendships.ForgetApplication(call.Player, call.Long("reject_user_id"));
        return new JsonRpc.FriendRejectRes { list = People(call, call.Player.friend_applicants) };
    }

    [Method("friend/discord")]
    static Response EndFriendship(Call call)
    {
        var id = call.Long("discord_user_id");
        call.Player.friend_list.RemoveAll(friend => friend.user!.id == id);
        return new JsonRpc.FriendDiscordRes { list = [.. call.Player.friend_list] };
    }

    [Method("friend/gift_friend_ponint")]
    static Response SendPoints(Call call)
    {
        var ids = call.Longs("friend_id_list");
        // Ids of strangers and of friends already greeted drop out here. The array is needed: the
        // loop below sets the very mark that this filter tests, so a lazy query would be empty by
        // the time the friends are counted.
        var friends = call.Player.friend_list.Where(friend => ids.Contains(friend.user!.id) && friend.is_gift_friend_point == 0).ToArray();
        foreach (var friend in friends)
        {
            friend.is_gift_friend_point = 1;
            // Remembered apart from the friend entry, which is lost when the friendship ends.
            call.Player.greeted_today.Add(friend.user!.id);
        }

        // Only the friends greeted in this call count: of five ids sent, with two greeted before,
        // three are paid for.
        var points = friends.Length * MstConstant.Int(MstConstantType.GET_FRIEND_POINT_FOR_GREETING_TO_ME);
        // friend_point only counts what was given. What can be spent is the same amount of gold.
        call.Player.user.friend_point += points;
        Goods.Give(call.Player, RewardType.Item, Goods.GoldItem, points, call.Now);
        Deeds.Add(call.Player, MissionType.FriendRespect, friends.Length);
        return new JsonRpc.FriendGift_friend_ponintRes
        {
            list = [.. call.Player.friend_list],
            user = call.Player.user,
            get_friend_point = points,
        };
    }

    static void Befriend(Call call, long id)
    {
        // Somebody who is a friend already isn't added twice, but the application is still cleared
        // below.
        if (!Friendships.IsFriend(call.Player, id))
        {
            var friend = Neighbours.Find(call.Player, id, call.Now);
            // Restores the mark from greeted_today, so ending a friendship and making it again
            // doesn't allow another paid greeting while the id is kept there.
            friend.is_gift_friend_point = call.Player.greeted_today.Contains(id) ? 1 : 0;
            call.Player.friend_list.Add(friend);
        }

        Friendships.ForgetApplication(call.Player, id);
    }

    static Friend[] People(Call call, IEnumerable<long> ids) => [.. ids.Select(id => Neighbours.Find(call.Player, id, call.Now))];
}
