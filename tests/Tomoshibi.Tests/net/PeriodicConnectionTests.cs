/*
 * Checks when PeriodicConnectionManager asks the server for news, and how NewsMessage shows what
 * comes back. The constructor registers two empty scenes, enters the main menu and sets up an
 * online player and MenuGameData, after which Place adds the manager with a given interval. The
 * tests then run frames and read SentTypes, the types of all requests so far as one string, or
 * watch the message on show. The player and the scenes are static state, so the main menu is
 * entered anew for every test.
 */
using Tomoshibi.Engine;
using static Tomoshibi.QuestSequenceData;

namespace Tomoshibi.Tests;

public sealed class PeriodicConnectionTests : IDisposable
{
    readonly GameServerDouble _server = new();

    public PeriodicConnectionTests()
    {
        Scenes.Register(MainMenuController.SceneName, static () => []);
        Scenes.Register(QuestSequenceController.SceneName, static () => []);
        Go(MainMenuController.SceneName);
        Player.DebugClear();
        Player.Debug_OnlineSetup();
        new Node().Add<MenuGameData>();
        _server.Answer = _ => _server.Session("""{"last_activity":1}""");
    }

    public void Dispose()
    {
        Player.DebugClear();
        _server.Dispose();
    }

    static PeriodicConnectionManager Place(string interval)
    {
        // The interval has to be in the master data before the manager is added, since the first
        // request goes out at once.
        new MstConstant().list = [new MstConstant.Param { id = (int)MstConstantType.PERIODIC_CONNECTION_INTERVAL, value = interval }];
        return new Node().Add<PeriodicConnectionManager>();
    }

    static void Go(string scene)
    {
        Scenes.Load(scene);
        Frames.Until(() => Scenes.Active.Name == scene);
    }

    /// <summary>
    /// Takes the single character behind the opening of each body: one that begins with {"type":2
    /// gives "2". The string "20" thus means a request of type 2 followed by one of type 0.
    /// </summary>
    string SentTypes => string.Concat(_server.Requests.Select(request => request.Body["{\"type\":".Length]));

    [Fact]
    public void ItConnectsAtOnceAndThenAfterEachIntervalSpentInTheMenus()
    {
        Place("1");
        Assert.Equal("2", SentTypes);

        Frames.Run(40);
        MenuGameData.Instance!.QuestData.Sequence = QuestSequence.Battle;
        Frames.Run(100);
        Assert.Equal("2", SentTypes);

        MenuGameData.Instance.QuestData.Sequence = QuestSequence.Result;
        // The 40 frames before the battle and these 19 make 59, still too few for an interval of
        // 1. The 100 frames in battle don't count, but they don't reset the time already gathered
        // either.
        Frames.Run(19);
        Assert.Equal("2", SentTypes);
        Frames.Until(() => SentTypes == "20");
        Frames.Run(40);
        Assert.Equal("20", SentTypes);
    }

    /// <summary>Whoever has lost their company to another device would be thrown back to the splash again and again, also while they take one over.</summary>
    [Fact]
    public void AtTheTitleNothingIsAskedInTheNameOfTheLastSessionAndTheNextOneHearsTheNewsAgain()
    {
        Place("1");
        SplashController.EndSession();
        new Node().Add<MenuGameData>();
        Player.Debug_OnlineSetup(); // as before a login, which may fail
        // These frames would be more than enough for a timed request if the manager of the ended
        // session were still running.
        Frames.Run(100);
        Assert.Equal("2", SentTypes);

        Place("1");
        Frames.Run(40);
        // The new manager sends type 2 again at once and starts its interval from zero, so 40
        // frames bring no timed request yet.
        Assert.Equal("22", SentTypes);
        Frames.Until(() => SentTypes == "220");
    }

    /// <summary>
    /// Text that is no number prevents even the first request, while zero allows that one and only
    /// stops the timer.
    /// </summary>
    [Theory]
    [InlineData("soon", "")]
    [InlineData("0", "2")]
    public void AnUnusableIntervalMeansNoTimedConnection(string interval, string sent)
    {
        Place(interval);
        Frames.Run(200);
        Assert.Equal(sent, SentTypes);
    }

    [Fact]
    public void NewerNewsReplacesWhatWasNotReadYet()
    {
        string[] news = ["""["一","二"]""", """["三"]"""];
        var next = 0;
        // The parts are filled in from left to right, so next is already raised when last_activity
        // is written: the first answer carries 1, the second 2.
        _server.Answer = _ => _server.Session($$"""{"news_messages":{{news[next++]}},"last_activity":{{next}}}""");

        var manager = Place("1");
        Frames.Until(() => NewsMessage.Instance?._MessageText.Value == "一");
        manager.SyncServer(PeriodicConnectType.News);
        Frames.Until(() => NewsMessage.Instance?._MessageText.Value == "三");
        // After the new message none may follow. If the unread one had stayed in the queue, it
        // would come up here.
        Frames.Until(() => NewsMessage.Instance is null);
        Frames.Run(1);
        Assert.Null(NewsMessage.Instance);
    }

    [Fact]
    public void WhoSetsOutBeforeAllNewsWereReadFindsTheRestInTheMenus()
    {
        _server.Answer = _ => _server.Session("""{"news_messages":["一","二"],"last_activity":1}""");
        Place("1");
        Frames.Until(() => NewsMessage.Instance?._MessageText.Value == "一");

        Go(QuestSequenceController.SceneName);
        Frames.Run(1);
        // Leaving the menus takes the message off the screen, but the unread rest must survive the
        // change of scene.
        Assert.Null(NewsMessage.Instance);

        Go(MainMenuController.SceneName);
        Frames.Until(() => NewsMessage.Instance?._MessageText.Value == "二");
    }
}
