/*
 * Checks which banners the home page shows, in what order, and how they turn. Receive writes a
 * picture for each banner into a temporary folder, which stands in for the asset server, and hands
 * the banners to the player. Open then builds a fresh canvas with the list and its view. The tests
 * run frames and read the result through Shown, which joins the names of the visible banners in
 * order.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class BannerTests : IDisposable
{
    // One white pixel.
    const string Png = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVQI12P4//8/AAX+Av7czFnnAAAAAElFTkSuQmCC";

    readonly TestFolders _folders = new();
    /// <summary>
    /// Time moves on by Pass, so terms can begin and end without waiting.
    /// </summary>
    readonly TestClock _clock = TestClock.Start("2026-05-01 12:00:00");
    readonly string _pictures = Directory.CreateTempSubdirectory("tomoshibi-").FullName;

    public BannerTests()
    {
        GameParts.Register();
        TestRules.Set(new(), new() { users = new() { id = 7, name = "灯" } });
        new Node("Cache").Add<MenuGameData>();
        // A static address, so Dispose has to clear it again before the folder is deleted.
        ServerAddress.AssetServerAddress = _pictures + "/";
    }

    static string Shown => string.Concat(BannerList.Instance!.BannerItems.Select(static item => item.banner.name));

    public void Dispose()
    {
        ServerAddress.AssetServerAddress = "";
        Directory.Delete(_pictures, recursive: true);
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void APageShowsItsOwnBannersInTheirTermAndOrder()
    {
        Receive(
            Banner("a", sort: 1), Banner("b", sort: 5), Banner("x", page: ViewType.QuestMain), Banner("y", isActive: false),
            Banner("c", sort: 9, start: "2026-05-01 12:10:00"), Banner("d", sort: 3, end: "2026-05-01 12:20:00"));
        Open();
        // Higher sort numbers come first: b 5, d 3, a 1. Of the others, x belongs to another page,
        // y is inactive and c has not begun.
        Frames.Until(() => Shown == "bda");
        // Two seconds past 12:10, when c begins. With sort 9 it goes to the front.
        _clock.Pass(602);
        Frames.Run(0.2);
        Assert.Equal("cbda", Shown);
        // Now 1202 seconds after noon, just past the end of d at 12:20.
        _clock.Pass(600);
        Frames.Run(0.2);
        Assert.Equal("cba", Shown);
    }

    [Fact]
    public void PicturesAreFetchedOnceAndOnlyThoseThatAreNew()
    {
        Receive(Banner("a"), Banner("b"));
        // Receive has just written this picture. Without it b cannot be loaded, and a banner
        // without a picture is not shown.
        File.Delete(PathOf("b"));
        Open();
        Frames.Until(static () => Shown == "a");

        Receive(Banner("a"), Banner("b"), Banner("c"));
        // The picture of a is gone, so a can appear only if the one fetched before is used again.
        // That of b was missing the first time and must be fetched now.
        File.Delete(PathOf("a"));
        Open();
        Frames.Until(static () => Shown == "abc");
    }

    [Fact]
    public void TheGuidesBannerComesAndGoesWithThePlayersWish()
    {
        Receive(Banner("a", target: ViewType.BeginnersGuideDialog));
        Open();
        Frames.Until(() => Shown == "a");
        Wish(false);
        Assert.Equal("", Shown);
        Wish(true);
        Assert.Equal("a", Shown);

        static void Wish(bool isShown)
        {
            MenuGameData.Instance!.IsDisplayBeginnersGuideIcon = isShown;
            // The wish alone is not enough here: the view is told by this flag to build its list
            // again.
            MenuGameData.Instance.IsNeedBannerUpdate = true;
            Frames.Run(0.1);
        }
    }

    [Fact]
    public void LeftAloneTheyTurnAndBeginAgainAndATouchedLightTurnsToItsPage()
    {
        Receive(Banner("a", sort: 2), Banner("b", sort: 1));
        Open();
        Frames.Until(() => Shown == "ab");
        Frames.Run(1);
        // At 1 second the first page still stands, at 6 the second is shown, and at 11.5 it has
        // come round to the first.
        Assert.Equal(0, Page());
        Frames.Run(5);
        Assert.Equal(1, Page());
        Frames.Run(5.5);
        Assert.Equal(0, Page());
        // The light's own button is pressed. The 4 seconds that follow are for the turn, and the
        // second page must then be lit.
        BannerList.Instance!.PagePointers[1].Node.Get<Button>()!.Clicked.Invoke();
        Frames.Run(4);
        Assert.Equal(1, Page());

        static int Page() => Array.FindIndex(BannerList.Instance!.PagePointers, static light => light.IsON);
    }

    string PathOf(string banner) => Path.Combine(_pictures, banner);

    /// <summary>
    /// Writes the pictures before the banners are announced. A test that wants one missing must
    /// delete it after this call and before Open.
    /// </summary>
    void Receive(params Banner[] banners)
    {
        foreach (var banner in banners) File.WriteAllBytes(PathOf(banner.img_url!), Convert.FromBase64String(Png));
        Player.ReceivePlayerCommon(new() { update_data = new() { banners = banners } });
    }

    /// <summary>
    /// The id is the code of the name's first letter, 97 for "a", so names within a test must
    /// differ there. The name is also the picture's file name.
    /// </summary>
    static Banner Banner(
        string name, int sort = 0, ViewType page = ViewType.HomeMain, ViewType target = ViewType.SummonsMain,
        bool isActive = true, string start = "2026-05-01 11:00:00", string end = "") => new()
        {
            id = name[0], name = name, sort_id = sort, img_url = name, display_view = page, open_view = target, is_active = isActive, start_at = start, end_at = end,
        };

    /// <summary>
    /// Removes the canvas of an earlier call first, so that a second Open acts like a new visit to
    /// the page.
    /// </summary>
    static void Open()
    {
        Node.Find("Canvas")?.Destroy();
        new UINode("Canvas") { Components = { new Canvas() } }.Children.Add(Templates.Build(() =>
        {
            var list = BannerList.Build(400, 120);
            list.Node.Add(new BannerView { _RootViewType = ViewType.HomeMain, _BannerList = list });
            return list.Node;
        }));
    }
}
