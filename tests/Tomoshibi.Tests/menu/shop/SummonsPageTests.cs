/*
 * Plays through the summons page: its list of draws, the question before a draw, the results and
 * the way back. The server builds its list from _groups at every request, so a test changes that
 * string to let draws run out or end meanwhile. Open sets the player's stones, loads the menu and
 * waits for the panels; Press then taps a draw by its label. Some tests work on UnansweredPayment
 * directly, which remembers a draw whose answer never came and tells the player of it later.
 */
using System.Text.Json.Nodes;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>From the summons page through a draw to its results, and back.</summary>
public sealed class SummonsPageTests : IDisposable
{
    /// <summary>
    /// One draw costs 300 stones of any kind, the ten draws 100 that were paid for. A remain of -1
    /// means no limit and adds nothing to the label, while 3 adds the rest in brackets.
    /// </summary>
    const string People = """{"group_id":1,"gacha_type":1,"name":"灯火召喚","list":[{"id":1,"use_type":1,"use_count":300,"number_of_times":1,"is_draw":true,"btn_type":1,"btn_text":"1回召喚","remain":-1},{"id":2,"use_type":4,"use_count":100,"number_of_times":10,"is_draw":true,"btn_type":2,"btn_text":"10回召喚","remain":3}]}""";
    const string Cards = """{"group_id":3,"gacha_type":3,"name":"翠環録召喚","list":[{"id":4,"use_type":3,"use_count":2000,"number_of_times":1,"is_draw":false,"btn_type":1,"btn_text":"1回召喚","remain":0}]}""";
    const string First = """{"group_id":4,"gacha_type":4,"name":"はじまりの召喚","list":[{"id":9,"number_of_times":10,"is_draw":true,"btn_type":2,"btn_text":"召喚する","remain":-1}]}""";

    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();
    string _groups = $"{People},{Cards}";

    public SummonsPageTests()
    {
        // The prefix is cut off by its length, so a path without it would give a wrong key or
        // throw. The hash counts the redraws asked for so far, which makes it h1 for the first and
        // h2 for the second.
        _server.Answer = request => _server.Session(request.Path["/index.php/".Length..] switch
        {
            "gacha" => $$"""{"res":0,"gacha_list":[{{_groups}}]}""",
            "gacha/draw" => $$"""{"res":0,"gacha_list":[{{_groups}}],"rewards":[{"id":71,"mst_id":10,"reward_type":2,"amount":1,"is_new":1},{"id":0,"mst_id":20,"reward_type":7,"amount":1}],"playercommon":{"update_data":{"users":{"id":7,"vel":0,"zec":100} } } }""",
            "gacha/redraw" => $$"""{"res":0,"temporary_rewards":[{"id":0,"mst_id":10,"reward_type":2,"amount":1,"is_new":1}],"hash":"h{{Asked("gacha/redraw").Length}}"}""",
            "gacha/redraw_confirm" => """{"res":0}""",
            "unlock/info" => """{"res":0,"mst_unlock_ids":[]}""",
            _ => """{"res":0}""",
        });
    }

    static SummonsMenuView Page => Node.FindComponent<SummonsMenuView>()!;

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void WhatWasDrawnIsShownEvenWhenItsPresentationIsMissing()
    {
        Open(stones: 300);
        Press("1回召喚");
        var dialog = Node.FindComponent<SummonsConfDialog>()!;
        Assert.Equal(("1回、召喚しますか？", "300", "300"), (dialog._Comment.Value, dialog._HavingValue.Value, dialog._RequireValue.Value));
        // The answer to the draw brings this list along, so the page can show the new rest without
        // asking again.
        _groups = _groups.Replace("\"remain\":3", "\"remain\":2");
        dialog.OnButton_OK();
        // Pressed twice on purpose: Single further on fails if that sends two draws.
        dialog.OnButton_OK();
        Frames.Until(static () => Node.FindComponents<SummonsResultListItem>().Count == 2);
        Assert.Equal([false, true], Node.FindComponents<SummonsResultListItem>().Select(static item => item._Present.Active)); // no room for the second
        Assert.Equal((1, 1), ((int)Asked("gacha/draw").Single()["gacha_id"]!, (int)Asked("gacha/draw").Single()["count"]!));
        Assert.False(Node.FindComponent<SummonsScrollList>().Alive());

        // The way back is tried only after the fade, when the results have fully appeared.
        Frames.Until(static () => Page._ScreenFilter.State == ScreenFilter.Fade.None);
        MainMenuController.Instance!.OnBackMenu();
        Frames.Until(static () => Node.FindComponent<SummonsScrollList>() is { Panels.Count: 2 });
        Frames.Until(static () => Node.FindComponents<SummonsButton>().Exists(static button => button._SummonCount.Value == "10回召喚(残り2回)"));
        // One request from opening the page; the list seen after the way back came with the draw.
        Assert.Single(Asked("gacha"));
    }

    /// <summary>
    /// Paid stones are part of the total and not added to it: 299 of which 299 are paid don't reach
    /// 300. For the ten draws the paid ones alone count, so 500 with 99 paid are too few and 100
    /// are enough.
    /// </summary>
    [Theory]
    [InlineData("1回召喚", 299, 299, false)]
    [InlineData("1回召喚", 300, 0, true)]
    [InlineData("10回召喚(残り3回)", 500, 99, false)]
    [InlineData("10回召喚(残り3回)", 500, 100, true)]
    public void WhoLacksStonesIsLedToTheStore(string draw, int stones, int paidStones, bool isEnough)
    {
        Open(stones, paidStones);
        Press(draw);
        Assert.Equal(isEnough, Node.FindComponent<SummonsConfDialog>().Alive());
        Assert.Equal(!isEnough, ConfirmDialog.Registered?._DialogTitle?.Value == "仙桃石が足りません");
    }

    [Fact]
    public void TheOpenPageFollowsWhatIsBoughtAndDrawnMeanwhile()
    {
        Open(stones: 20);
        _groups = _groups.Replace("\"remain\":3", "\"remain\":2");
        Player.GetUser()!.vel = 320;
        // Stones are shown at once from the player's data, the remaining draws after the server
        // has answered.
        MainMenuController.Instance!.RefreshView();
        var people = Node.FindComponent<SummonsScrollList>()!.Panels[0];
        Assert.Equal("320", people._FreeStone!.Value);
        Frames.Until(() => people._Buttons.Any(static button => button._SummonCount.Value == "10回召喚(残り2回)"));

        _groups = Cards; // the other summons is over
        MainMenuController.Instance.RefreshView();
        // The panel stays, but whatever it still shows can't be pressed.
        Frames.Until(() => people._Buttons.All(static button => !button.Node.Active || !button.Node.Get<Button>()!.Interactable));
    }

    [Fact]
    public void TheFirstSummonsIsRepeatedUntilThePlayerAgrees()
    {
        _groups = First;
        // This draw names no price, so it can be had without a stone.
        Open(stones: 0);
        Press("召喚する");
        Node.FindComponent<SummonsConfDialog>()!.OnButton_OK();
        // Whoever taps their way there hasn't seen yet what they would keep or give up.
        Frames.Until(static () => Page._ResultView._ResetButtons.ActiveInHierarchy);
        Assert.NotNull(Page._ResultView.Node.GetInChildren<TapShield>());
        Frames.Until(static () => CanPress(Page._ResultView._ResetButtons));
        // Draws again in place of the first result, with a second request and thus a second hash.
        Page.OnButton_GachaRedraw();
        Frames.Until(static () => CanPress(Page._ResultView._ResetButtons));
        Frames.Run(0.2);
        // One card, so the former result was cleared away and not added to.
        Assert.Single(Node.FindComponents<SummonsResultListItem>());

        _groups = People;
        Page.OnButton_GachaRedrawCommit();
        Frames.Until(static () => Node.FindComponent<SummonsScrollList>() is { Panels: [{ SummonsListItem.Title: "灯火召喚" }] });
        // The player keeps what was shown last; h1 would bring them the result they gave up.
        Assert.Equal("h2", (string)Asked("gacha/redraw_confirm").Single()["hash"]!);
        // Asked once on opening and once after agreeing, since the first summons has then made way
        // for the others.
        Assert.Equal(2, Asked("gacha").Length);
    }

    [Fact]
    public void EachSummonsHasItsTabUnlessItsKindHasNone()
    {
        // Index 1 is of a kind without a tab, and index 3 repeats index 0. Panels remain for 0 and
        // 2, which keep their index in the server's list.
        _groups = $$"""{{People}},{"group_id":6,"gacha_type":7,"name":"段"},{{Cards}},{{People}}""";
        Open(stones: 0);
        var list = Node.FindComponent<SummonsScrollList>()!;
        Assert.Equal([0, 2], list.Panels.Select(static panel => panel.m_Index));
        Assert.Equal(["灯火召喚", "翠環録召喚"], list._TabButtons.Where(static tab => tab.Node.Active).Select(static tab => tab._TitleOn.Value));

        list._TabButtons[2].OnTapItem();
        Frames.Run(0.2);
        // A tap on a tab swaps the panels, so two are never seen at once.
        Assert.Equal([false, true], list.Panels.Select(static panel => panel.Node.Active));
        // Used up: it is seen, but can't be pressed.
        var draw = list.Panels[1]._Buttons.Single(static button => button.Node.Active);
        Assert.Equal(("1回召喚(残り0回)", false), (draw._SummonCount.Value, draw.Node.Get<Button>()!.Interactable));
    }

    [Fact]
    public void EveryFeaturedPersonComesInALight()
    {
        // The same person twice: the light has to come for the change of place, even if the
        // picture stays the same.
        _groups = People.Replace("\"name\"", """
            "pickup_list":[{"type":2,"mst_id":10},{"type":2,"mst_id":10}],"name"
            """);
        Open(stones: 0);
        var panel = Node.FindComponent<SummonsScrollList>()!.Panels[0];
        var light = panel._UnitChangeEffect!.Tweens[0];
        // It must have run to its end first, or a progress below 1 would prove nothing about a new
        // start.
        Frames.Until(() => light.Progress == 1);

        panel._PageScroll!.OnMoveNext();
        Frames.Until(() => light.Progress < 1);
    }

    [Fact]
    public void AfterACrashInTheMiddleOfADrawThePlayerHearsOnceWhatBecameOfIt()
    {
        Set(stones: 300);
        // Notes a draw as begun but yields no request for it, as after a crash, when none is left
        // to wait for.
        UnansweredPayment.Make<JsonRpc.GachaDrawRes>("召喚", static (_, _) => null, static _ => { });
        TestFolders.Restart();
        Open(stones: 300);
        Assert.Contains("召喚は、\n行われませんでした", ConfirmDialog.Registered!._DialogText!.Value);

        // Emptied, so that a second telling would leave its text here.
        ConfirmDialog.Registered.SetDialogData("", "");
        UnansweredPayment.Tell();
        Assert.Equal("", ConfirmDialog.Registered._DialogText.Value);

        UnansweredPayment.Make<JsonRpc.GachaDrawRes>("召喚", static (_, _) => null, static _ => { });
        // The note belongs to the player who made it, so somebody else mustn't hear of it.
        Player.GetUser()!.id++; // another company on the same device
        UnansweredPayment.Tell();
        Assert.Equal("", ConfirmDialog.Registered._DialogText.Value);
    }

    [Fact]
    public void APaymentThatIsStillOnItsWayIsNotCalledLost()
    {
        Set(stones: 300);
        // Never finished until the test says so by isDone. While a request is under way its
        // outcome is open, and telling the player that the draw failed would be too early.
        var request = new MethodPacket<JsonRpc.GachaDrawRes>("", auth: true, static _ => { }, null);
        UnansweredPayment.Make<JsonRpc.GachaDrawRes>("召喚", (_, _) => request, static _ => { });
        UnansweredPayment.Tell();
        Assert.Null(ConfirmDialog.Registered);

        request.isDone = true;
        UnansweredPayment.Tell();
        Assert.NotNull(ConfirmDialog.Registered);
    }

    [Fact]
    public void WhoHasLeftIsNotSentHomeWhenTheDrawsFailToCome()
    {
        Open(stones: 0);
        var menu = MainMenuController.Instance!;
        menu.ChangeMenu_OtherMain();
        Frames.Run(1);

        // Holds the list back until the player has gone on to the options.
        var silence = new TaskCompletionSource();
        _server.Delay = silence.Task;
        menu.ChangeMenu_SummonsMain();
        Frames.Run(1);
        menu.ChangeMenu_OptionMain();
        Frames.Run(1);
        // From now on the server answers with an error, which reaches a page the player has
        // already left.
        _server.Answer = _ => _server.Session("""{"res":5}""");
        silence.SetResult();
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        // Leaves time for a wrong change of page to show.
        Frames.Run(1);
        Assert.True(menu.IsMenuMonikerMatchAddress(MenuPage.Option.Main.Address));
    }

    [Fact]
    public void ThePlaceIsSeenOnlyWithItsList()
    {
        Open(stones: 0);
        MainMenuController.Instance!.ChangeMenu_OtherMain();
        Frames.Run(1);
        MainMenuController.Instance.ChangeMenu_SummonsMain();
        Frames.Until(static () => Node.FindComponent<SummonsMenuView>() is not null);
        // The page exists before its draws have arrived, and its background must wait for them
        // behind the filter.
        Assert.False(Page._BG.Active);
        Frames.Until(static () => !Page._ScreenFilter.Node.Active);
        Assert.True(Page._BG.Active);
    }

    /// <summary>
    /// Compares the whole path, so gacha doesn't count the draws under gacha/draw. The bodies come
    /// parsed, in the order they were sent.
    /// </summary>
    JsonNode[] Asked(string method) =>
        [.. _server.Requests.Where(request => request.Path == "/index.php/" + method).Select(static request => JsonNode.Parse(request.Body)!)];

    // Requests keep the player's hands off for a second.
    static bool CanPress(Node buttons) => buttons.ActiveInHierarchy && !InputLock.IsLock && Page._ScreenFilter.State == ScreenFilter.Fade.None;

    /// <summary>
    /// The label must match entirely, with the rest in brackets where there is one, or nothing is
    /// found to tap.
    /// </summary>
    static void Press(string draw)
    {
        Node.FindComponents<SummonsButton>().Find(button => button._SummonCount.Value == draw)!.OnTap();
        Frames.Run(0.5);
    }

    /// <summary>
    /// vel takes all stones and valuablevel the paid ones among them. Unit 10 is both owned and
    /// drawn, so the results find its master data.
    /// </summary>
    static void Set(int stones, int paidStones = 0) => TestRules.Set(
        new()
        {
            mst_units = [new() { id = 10, unitSeriesId = 9, name = "灯" }],
            mst_messages =
            [
                new() { id = 10001, message = "#{Count}回、召喚しますか？" }, new() { id = 10003, message = "#{Count}回、召喚します。" },
                new() { id = 10004, title = "仙桃石が足りません", message = "ストアで求めますか？" },
            ],
        },
        new()
        {
            users = new() { id = 7, name = "ルカ", level = 1, is_tutorial_end = 1, vel = stones, valuablevel = paidStones },
            units = [new() { id = 70, mst_id = 10 }],
        });

    /// <summary>
    /// Rules and player come before the scene, which reads them as it loads. The last second lets
    /// the page finish fading in, so that a tap is taken.
    /// </summary>
    void Open(int stones, int paidStones = 0)
    {
        Set(stones, paidStones);
        Scenes.Load(MainMenuController.SceneName);
        Frames.Until(static () => ScreenMask.instance is { Node.Active: false });
        Frames.Run(0.5);
        MainMenuController.Instance!.ChangeMenu_SummonsMain();
        Frames.Until(static () => Node.FindComponent<SummonsScrollList>() is { Panels.Count: > 0 });
        Frames.Run(1);
    }
}
