using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Server.Tests;

public sealed class SummonsTests
{
    public SummonsTests() => MasterDecoder.SetupMaster(SampleTables.Read());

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
            Assert.Equal([3, 3, 4], people.Select(person => Goods.RarityOf(person.Type, person.Id)));
            Assert.Equal(people.Distinct(), people);
            Assert.DoesNotContain(people, person => Goods.HasCharacter(player, person.Id));
        }
    }

    [Theory, InlineData(1), InlineData(3), InlineData(4), InlineData(5)]
    public void AllChancesTogetherAreWhole(int group)
    {
        var summons = Enumerable.Range(1, 11).Select(Summons.Find).First(found => found?.Group.group_id == group)!.Value.Group;
        Assert.Equal(1, Summons.ChancesOf(summons).Sum(thing => thing.Chance), 0.001f);
    }
}
