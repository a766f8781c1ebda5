/*
 * Checks what the summons hand out, using the shipped tables. Summons.Find turns a button into its
 * group and Summons.Draw draws from that group; since draws are random, the tests repeat them and
 * check either a rule that holds each time or how often things come. One test instead follows a
 * new player through three weeks of login bonuses.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

public sealed class SummonsTests
{
    public SummonsTests() => MasterDecoder.SetupMaster(ShippedTables.Read());

    [Theory, InlineData(2), InlineData(5), InlineData(11)]
    public void TheLastOfTenIsAlwaysRare(int button)
    {
        for (var i = 0; i < 100; i++)
        {
            var (type, id) = Summons.Draw(Summons.Find(button)!.Value.Group, 10)[^1];
            Assert.InRange(Goods.RarityOf(type, id), 4, 5);
        }
    }

    [Fact]
    public void TheFirstTenBringThreeNewPeople()
    {
        var player = NewPlayer.Make(1, "トモ", DateTime.Now);
        for (var i = 0; i < 100; i++)
        {
            var people = Summons.Draw(Summons.Find(Summons.TutorialDraw)!.Value.Group, 10).Where(thing => thing.Type == RewardType.Unit).ToArray();
            // The order counts too: the people must come as 3, 3 and 4 within the ten.
            Assert.Equal([3, 3, 4], people.Select(person => Goods.RarityOf(person.Type, person.Id)));
            Assert.Equal(people.Distinct(), people);
            // Nothing drawn is given to the player, so each round compares with the people a new
            // player starts with.
            Assert.DoesNotContain(people, person => Goods.HasCharacter(player, person.Id));
        }
    }

    [Fact]
    public void TheFirstTenBringSevenPicturesAsOftenAsTheirPageSays()
    {
        const int Draws = 1000;
        var summons = Summons.Find(Summons.TutorialDraw)!.Value.Group;
        var times = new Dictionary<(RewardType, int), int>();
        for (var i = 0; i < Draws; i++)
        {
            var things = Summons.Draw(summons, 10);
            // Cards are told apart by series, so two cards of one series would count once and miss
            // the seven.
            Assert.Equal(7, things.Where(thing => thing.Type == RewardType.Memoria).DistinctBy(card => MstEquipment.instance.Search(card.Id)!.equipmentSeriesId).Count());
            foreach (var thing in things) times[thing] = times.GetValueOrDefault(thing) + 1;
        }

        // Out of 10,000 things, one with a chance of 0.05 may come 400 to 600 times. One that
        // never came has no entry in times, and the lookup throws.
        Assert.All(Summons.ChancesOf(summons), thing => Assert.Equal(thing.Chance, times[(thing.Type, thing.Id)] / (10f * Draws), 0.01f));
    }

    [Fact]
    public void WhomTheSummonsDontBringJoinsWithinThreeWeeks()
    {
        var today = DateTime.Now;
        var player = NewPlayer.Make(1, "トモ", today);
        for (var day = 0; day < 21; day++)
        {
            GameDay.Turn(player, today.AddDays(day));
            LoginBonuses.Take(player, today.AddDays(day));
        }
        // People may still lie among the presents, so all are handed over before the check. The
        // loop runs over a copy, as giving could change the list.
        foreach (var present in player.present_list.ToArray()) Goods.Give(player, (RewardType)present.type, present.mst_id, present.amount, today);

        Assert.All(MstUnit.instance.list.Where(unit => unit.id <= NewPlayer.LastPlayerUnit), unit => Assert.True(Goods.HasCharacter(player, unit.id), unit.name));
    }

    [Theory, InlineData(1), InlineData(3), InlineData(4), InlineData(5)]
    public void AllChancesTogetherAreWhole(int group)
    {
        // Groups are reached only through buttons, so 1 to 11 are tried until one leads to the
        // group; numbers without a summons give null and are passed over.
        var summons = Enumerable.Range(1, 11).Select(Summons.Find).First(found => found?.Group.group_id == group)!.Value.Group;
        Assert.Equal(1, Summons.ChancesOf(summons).Sum(thing => thing.Chance), 0.001f);
    }
}
