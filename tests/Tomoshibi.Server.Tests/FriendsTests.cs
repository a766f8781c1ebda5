/*
 * Checks the rules for friends: who can be found and asked, what a friend brings, who applies to
 * the player and which units people lend. Most tests open a session of their own on the server
 * shared by the class and read the raw JSON answers. The one about applicants needs no server and
 * turns the days of a player made in memory.
 */
using System.Text.Json;
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

public sealed class FriendsTests(RunningServer server) : IClassFixture<RunningServer>
{
    /// <summary>
    /// Must be among the people whom both the search and the list of supports show to a new player.
    /// </summary>
    const long Somebody = 1_000_003;

    [Fact]
    public async Task WhoWasAskedIsNotOfferedAgainAndCountsOnceForMissions()
    {
        using var session = await RawSession.Open(server.Process);
        Assert.Contains(Somebody, await Search());
        Assert.True(await CanBeAsked());
        // Two rounds with two offers each make four offers and two withdrawals, yet the mission's
        // count below must be 1, as only one person was asked.
        for (var i = 0; i < 2; i++)
        {
            await session.Ask("friend/offer", $$"""{"offer_user_id":{{Somebody}}}""");
            await session.Ask("friend/offer", $$"""{"offer_user_id":{{Somebody}}}""");
            Assert.DoesNotContain(Somebody, await Search());
            Assert.False(await CanBeAsked());
            await session.Ask("friend/cancel", $$"""{"cancel_user_id":{{Somebody}}}""");
            Assert.Contains(Somebody, await Search());
        }

        Assert.Equal(1, server.Read(session.Account.Aid).deeds[MissionType.FriendApply]);

        async Task<long[]> Search() =>
            [.. (await session.Ask("friend/search", """{"search_type":0,"inputarea":""}""")).GetProperty("list").EnumerateArray().Select(IdOf)];

        // As a support, whom the player may ask after the battle.
        async Task<bool> CanBeAsked() =>
            (await session.Ask("unit/search_support", """{"battle_type":1,"stage_mst_id":1}""")).GetProperty("support_candidate_list").EnumerateArray()
                .Select(candidate => candidate.GetProperty("support_user"))
                .Single(user => user.GetProperty("id").GetInt64() == Somebody).GetProperty("is_offer_denied").GetInt32() == 0;
    }

    [Fact]
    public async Task AFriendBringsAGiftOnceADayEvenAfterAQuarrel()
    {
        using var session = await RawSession.Open(server.Process);
        // The tuple's calls run from left to right: the first friendship brings 50 points, the
        // second, on the same day with the same person, none.
        Assert.Equal((50, 0), (await BefriendAndGreet(), await BefriendAndGreet()));

        async Task<int> BefriendAndGreet()
        {
            // Does nothing of use in the first round, but ends the friendship from it in the
            // second.
            await session.Ask("friend/discord", $$"""{"discord_user_id":{{Somebody}}}""");
            await session.Ask("friend/offer", $$"""{"offer_user_id":{{Somebody}}}""");
            // The answer isn't read. The call stands here because the person asked is a friend
            // once the list has been fetched, and only friends bring a gift.
            await session.Ask("friend/friend_list", """{"_":0}""");
            return (await session.Ask("friend/gift_friend_ponint", $$"""{"friend_id_list":[{{Somebody}}]}""")).GetProperty("get_friend_point").GetInt32();
        }
    }

    [Fact]
    public async Task WhoAskedAndWasAskedIsNoLongerAskedOnceAccepted()
    {
        using var session = await RawSession.Open(server.Process);
        // Relies on a new player having an applicant from the start.
        var applicant = IdOf((await session.Ask("friend/apply_list", """{"_":0}""")).GetProperty("list")[0]);
        await session.Ask("friend/offer", $$"""{"offer_user_id":{{applicant}}}""");
        await session.Ask("friend/accept", $$"""{"accept_user_id":{{applicant}}}""");
        // Accepting must also clear the player's own offer to the same person.
        Assert.Equal(0, (await session.Ask("friend/offer_list", """{"_":0}""")).GetProperty("list").GetArrayLength());
    }

    [Fact]
    public void EveryFewDaysSomebodyElseAsksUntilAllAreFriends()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        var day = Stamps.Parse("2026-04-06 12:00:00");
        var player = NewPlayer.Make(1, "トモ", day);
        Assert.Single(player.friend_applicants);

        GameDay.Turn(player, day = day.AddDays(3));
        // Distinct shows that the second applicant is somebody else.
        Assert.Equal(2, player.friend_applicants.Distinct().Count());
        Assert.Equal(2, player.user_notices.Find(notice => notice.type == NoticeType.FriendApply)!.amount);

        var people = Neighbours.All(player, day).ToArray();
        // Two people have applied already, so with 10 people 8 more turns would be enough, and
        // this makes 12. The spare turns show that nobody applies twice.
        for (var i = 0; i < people.Length + 2; i++) GameDay.Turn(player, day = day.AddDays(3));
        // Only the applicants are sorted, so Neighbours.All must list people by ascending id. A
        // duplicate would make the sequences differ.
        Assert.Equal(people.Select(person => person.user!.id), player.friend_applicants.Order());
    }

    [Fact]
    public async Task PeopleLendWhomTheListShows()
    {
        using var session = await RawSession.Open(server.Process);
        var people = (await session.Ask("friend/search", """{"search_type":0,"inputarea":""}""")).GetProperty("list").EnumerateArray();
        var lent = (await session.Ask("unit/search_support", """{"battle_type":6,"stage_mst_id":1}""")).GetProperty("support_candidate_list").EnumerateArray()
            .ToDictionary(
                candidate => candidate.GetProperty("support_user").GetProperty("id").GetInt64(),
                candidate => Seen(candidate.GetProperty("support_unit")));
        // Battle type 6 matches the slot at index 5, as the slots count from 0. A person missing
        // from the lenders makes the lookup throw.
        Assert.All(people, person => Assert.Equal(lent[IdOf(person)], Seen(person.GetProperty("support_slots")[5])));

        static (int, int) Seen(JsonElement slot) =>
            (slot.GetProperty("unit").GetProperty("mst_id").GetInt32(), slot.GetProperty("unit").GetProperty("level").GetInt32());
    }

    /// <summary>
    /// Fits entries that hold the person under "user", as in the search and the applicants;
    /// supports use "support_user" and are read separately.
    /// </summary>
    static long IdOf(JsonElement person) => person.GetProperty("user").GetProperty("id").GetInt64();
}
