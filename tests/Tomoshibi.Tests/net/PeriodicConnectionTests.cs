using Tomoshibi.Engine;
using static Tomoshibi.QuestSequenceData;

namespace Tomoshibi.Tests;

public sealed class PeriodicConnectionTests : IDisposable
{
    readonly GameServerDouble server = new();

    public PeriodicConnectionTests()
    {
        Player.DebugClear();
        Player.Debug_OnlineSetup();
        new Node().Add<MenuGameData>();
        server.Answer = _ => server.Session("""{"last_activity":1}""");
    }

    public void Dispose()
    {
        Player.DebugClear();
        server.Dispose();
    }

    static PeriodicConnectionManager Place(string interval)
    {
        new MstConstant().list = [new MstConstant.Param { id = (int)MstConstantType.PERIODIC_CONNECTION_INTERVAL, value = interval }];
        return new Node().Add<PeriodicConnectionManager>();
    }

    string SentTypes => string.Concat(server.Requests.Select(request => request.Body["{\"type\":".Length]));

    [Fact]
    public void ItConnectsAtOnceAndThenAfterEachIntervalSpentInTheMenus()
    {
        Place("1");
        Assert.Equal("2", SentTypes);

        server.Run(40);
        MenuGameData.Instance!.QuestData.Sequence = QuestSequence.Battle;
        server.Run(100);
        Assert.Equal("2", SentTypes);

        MenuGameData.Instance.QuestData.Sequence = QuestSequence.Result;
        server.Run(19);
        Assert.Equal("2", SentTypes);
        server.RunUntil(() => SentTypes == "20");
    }

    [Theory]
    [InlineData("soon", "")]
    [InlineData("0", "2")]
    public void AnUnusableIntervalMeansNoTimedConnection(string interval, string sent)
    {
        Place(interval);
        server.Run(200);
        Assert.Equal(sent, SentTypes);
    }

    [Fact]
    public void NewerNewsReplacesWhatWasNotReadYet()
    {
        string[] news = ["""["一","二"]""", """["三"]"""];
        var next = 0;
        server.Answer = _ => server.Session($$"""{"news_messages":{{news[next++]}},"last_activity":{{next}}}""");

        var manager = Place("1");
        server.RunUntil(() => NewsMessage.Instance?.Text == "一");
        manager.SyncServer(PeriodicConnectType.News);
        server.RunUntil(() => NewsMessage.Instance?.Text == "三");
        server.RunUntil(() => NewsMessage.Instance is null);
        server.Run(1);
        Assert.Null(NewsMessage.Instance);
    }
}
