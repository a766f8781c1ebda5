/*
 * Plays small scenario chapters from a content server double and checks pages, figures, sounds,
 * skipping, reading again and errors. The constructor starts the engine with that server and a
 * silent sound output, then writes a common settings file, the chapter "story" and its two
 * pictures, and a catalogue of them; a test that adds or replaces files writes the catalogue again
 * before it opens a scene. Open loads a chapter by name, and most tests wait for the turn mark
 * before they act. Window and Controller are looked up afresh at each use, because each loaded
 * scene brings its own.
 */
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class ScenarioTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly ContentServer _server = new();
    /// <summary>
    /// The highest sample heard since the engine started. It never falls, so a test can compare it
    /// only with sounds that grow louder.
    /// </summary>
    float _loudest;

    public ScenarioTests()
    {
        Runtime.Start(new() { Http = _server, Sound = new SilentOutput { Heard = part => _loudest = Math.Max(_loudest, part.ToArray().Max()) } });
        GameParts.Register();
        AddFile("scenario_common.chapter.asset", new ScenarioSettings());
        // Three steps but two pages: the place is shown without a tap, then 灯 speaks, then comes a
        // page without a speaker that ends in a deed.
        AddFile("story.chapter.asset", new ScenarioChapter
        {
            Name = "story",
            Steps =
            [
                new() { Command = ScenarioCommand.Place, Picture = "place" },
                new() { Speaker = "灯", Picture = "figure", Text = "……鳴らないね、鐘。" },
                new() { Text = "火が、ふっと身をかがめた。", Deed = "手をかざす" },
            ],
        });
        // Each picture has its own width, by which the tests recognise it: 8 is the place, 4 the
        // figure.
        AddFile("place", new Texture(8, 4));
        AddFile("figure", new Texture(4, 8));
        // Written after the files, so that it covers them.
        TestContent.WriteCatalogue();
        ServerAddress.ScenarioAssetServerAddress = ContentServer.Address;
    }

    static ScenarioController Controller => Node.FindComponent<ScenarioController>()!;

    static ScenarioWindow Window => Node.FindComponent<ScenarioWindow>()!;

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void ASceneIsReadPageByPageAndLeadsOnToTheQuest()
    {
        Open("story");
        Frames.Until(() => Window._TurnMark.Active);
        Assert.Equal(("灯", "……鳴らないね、鐘。"), (Window._Name.Value, Window._Page.Value));
        Assert.Equal(8, Node.FindComponent<ScenarioStage>()!._Place.Texture!.Width);

        Window.OnTap();
        Frames.Until(() => Window._Deed.Active);
        Assert.Equal("手をかざす", Window._DeedText.Value);
        Assert.False(Window._NamePlate.Active);
        // Ten seconds without a tap: a deed waits for the player, however long it takes.
        Frames.Run(10);
        Assert.False(IsOver());

        Window.OnTap();
        // After the last page the fade begins first, and the stage is taken away only behind it.
        Frames.Until(() => ScreenFade.Instance!.IsWorking);
        // The place fades out with the page.
        Assert.NotNull(Node.FindComponent<ScenarioStage>()!._Place.Texture);
        Frames.Until(IsOver);
    }

    [Fact]
    public void APlaceAndWhoSpeaksAreHeardAsLoudAsTheSceneWants()
    {
        foreach (var name in (string[])["Sea", "Hello", "Bell"]) TestSounds.Ship(name, 2);
        TestContent.Publish();
        // This has the name of the constructor's chapter and so replaces it.
        AddFile("story.chapter.asset", new ScenarioChapter
        {
            Name = "story",
            Steps =
            [
                new() { Command = ScenarioCommand.Sound, Sound = "Bell", Volume = 0.25f },
                new() { Speaker = "灯", Text = "鐘だ。" },
                new() { Speaker = "灯", Text = "聞こえる？", Sound = "Hello", Volume = 0.5f },
                new() { Command = ScenarioCommand.Ambience, Sound = "Sea", Volume = 0.4f },
                new() { Speaker = "灯", Text = "ね。" },
            ],
        });
        TestContent.WriteCatalogue();
        // Persistent, because Open loads another scene right after.
        SoundManager.Build().Persistent = true;
        Open("story");
        var sounds = Node.FindComponent<ScenarioSounds>()!;
        var full = GameOptionManager.FloatVolumeSE;
        Frames.Until(() => sounds._Events.IsPlaying);
        Frames.Run(3);
        // The expected loudness is the step's volume times the player's volume for effects; the
        // bell's 0.25 is the first sound of all.
        Assert.Equal(0.25f * full, _loudest, 0.02f);

        TurnPage();
        Frames.Until(() => sounds._Voices.IsPlaying);
        Frames.Run(0.2);
        // The voice at 0.5 is louder than the bell at 0.25, so it shows in the running peak.
        Assert.Equal(0.5f * full, _loudest, 0.02f);

        TurnPage();
        Frames.Until(() => sounds._Ambience.IsPlaying);
        Frames.Run(0.1);
        Assert.False(sounds._Voices.IsPlaying);
        // The sea's 0.4 could not be seen in _loudest, which already holds the voice's 0.5, so the
        // source's own volume is read instead.
        Assert.Equal(0.4f * full, sounds._Ambience.Volume);

        static void TurnPage()
        {
            Frames.Until(() => Window._TurnMark.Active);
            Window.OnTap();
        }
    }

    [Fact]
    public void PeopleLookAtEachOther()
    {
        Open("story");
        Frames.Until(() => Window._TurnMark.Active);
        var stage = Node.FindComponent<ScenarioStage>()!;
        // 灯 has been there since the first page; showing him again must not add a second figure.
        // The first to come looks right, those after him look left.
        Assert.Equal([("灯", true)], Present("灯"));
        Assert.Equal([("灯", true), ("澪", false)], Present("灯", "澪"));
        Assert.Equal([("灯", true), ("澪", false), ("厳", false)], Present("灯", "澪", "厳"));

        stage.Leave("澪");
        // Whoever leaves stays among the children until the fade is over, so the count has to be
        // waited for.
        Frames.Until(() => stage._People.Children.Count < 3);
        Assert.DoesNotContain(stage._People.Children, static person => person.Name == "澪");

        stage.Leave();
        Frames.Until(() => stage._People.Children.Count == 0);

        // The last name is the one who arrives, the others are there already. Single fails if
        // somebody is missing or stands there twice.
        IEnumerable<(string, bool LooksRight)> Present(params string[] names)
        {
            stage.ShowSpeaker(names[^1], new Texture(4, 8));
            Frames.Run(1);
            return names.Select(name => (name, stage._People.Children.Single(person => person.Name == name).Get<ScenarioFigure>()!.LooksRight));
        }
    }

    [Fact]
    public void NobodyHidesASpeakerWhoIsPartOfThePlace()
    {
        Open("story");
        Frames.Until(() => Window._TurnMark.Active);
        var stage = Node.FindComponent<ScenarioStage>()!;
        stage.ShowSpeaker("澪", new Texture(4, 8));
        // A narrator sends nobody away.
        stage.ShowSpeaker("", null);
        Frames.Run(2);
        Assert.Equal(2, stage._People.Children.Count);

        // A speaker with a name but no picture differs from the narrator with an empty name: now
        // somebody has to go, and only one figure that looks right is left.
        stage.ShowSpeaker("大鴉", null);
        Frames.Run(2);
        Assert.True(Assert.Single(stage._People.Children).Get<ScenarioFigure>()!.LooksRight);
    }

    [Fact]
    public void RobesHaveAPictureForEachSide()
    {
        Open("story");
        Frames.Until(() => Window._TurnMark.Active);
        var stage = Node.FindComponent<ScenarioStage>()!;
        // These pictures are twice as wide as high and hold two views side by side. 灯, whose
        // picture has only one, leaves, so that just the two robes remain.
        foreach (var name in (string[])["澪", "綴"]) stage.ShowSpeaker(name, new Texture(8, 4));
        stage.Leave("灯");
        Frames.Until(() => stage._People.Children.Count == 2);
        Frames.Run(1);
        var fromTheLeft = stage._People.Children.OrderBy(static person => ((UINode)person).AnchoredPosition.X);
        // The left figure shows the right half of its picture, from 0.5 to 1, and the right figure
        // the left half, from 0 to 0.5.
        Assert.Equal([(0.5f, 1), (0, 0.5f)], fromTheLeft.Select(static person => ShownPart(person.Get<ScenarioFigure>()!)));

        static (float Left, float Right) ShownPart(ScenarioFigure figure)
        {
            var mesh = new MeshBuilder();
            figure.FillMesh(mesh);
            // The mesh begins at the picture's left edge and ends at its right one, so the first
            // and the last vertex tell which part is drawn.
            return (mesh.Vertices[0].Uv0.X, mesh.Vertices[^1].Uv0.X);
        }
    }

    [Fact]
    public void WhoListensLetsTheirHandsSink()
    {
        AddFile("resting", new Texture(6, 8));
        AddFile("story.chapter.asset", new ScenarioChapter
        {
            Name = "story",
            Steps =
            [
                new() { Speaker = "灯", Picture = "figure", Listening = "resting", Text = "火が！" },
                new() { Text = "消えた。" },
                new() { Speaker = "灯", Picture = "figure", Listening = "resting", Text = "また！" },
            ],
        });
        TestContent.WriteCatalogue();
        Open("story");
        // Width 4 is the speaking picture and 6 the listening one: 灯 speaks, listens to the
        // narrator, then speaks again. Waiting for each width is the check itself.
        foreach (var width in (int[])[4, 6, 4])
        {
            Frames.Until(() => Window._TurnMark.Active && Figure("灯").MainTexture?.Width == width);
            Window.OnTap();
        }
    }

    [Fact]
    public void AFaceThatChangesDuringAFadeWaitsForItsEnd()
    {
        Open("story");
        Frames.Until(() => Window._TurnMark.Active);
        var (stage, figure) = (Node.FindComponent<ScenarioStage>()!, Figure("灯"));
        Texture[] faces = [new(4, 8), new(4, 8), new(4, 8)];
        foreach (var face in faces)
        {
            stage.ShowSpeaker("灯", face);
            Frames.Run(Frames.Length);
            // The three faces have the same size, so they are told apart as objects. The calls are
            // one frame apart, all within the fade to the first face.
            Assert.Same(faces[0], figure.MainTexture);
        }

        // By now the first fade is over and the one to the last face is running; the face asked
        // for in between has not held it up.
        Frames.Run(0.2);
        Assert.Same(faces[2], figure.MainTexture);
        Assert.True(figure.IsTurning);
        Frames.Run(0.3);
        Assert.False(figure.IsTurning);
    }

    [Fact]
    public void WhoComesBackWhileTheyFadeOutIsNotThereTwice()
    {
        Open("story");
        Frames.Until(() => Window._TurnMark.Active);
        var stage = Node.FindComponent<ScenarioStage>()!;
        stage.ShowSpeaker("澪", new Texture(4, 8));
        Frames.Run(1);
        var first = Figure("灯");
        // A new place sends the people away. 灯 is called back 0.1 s later, in the middle of his
        // fade, and must go on as the same figure.
        stage.ShowPlace(new Texture(8, 4));
        Frames.Run(0.1);
        stage.ShowSpeaker("灯", new Texture(4, 8));
        Frames.Run(2);
        // 澪 was sent away too and nobody called her back, so one figure remains, at full strength
        // again.
        Assert.Same(first, Assert.Single(stage._People.Children).Get<ScenarioFigure>());
        Assert.Equal(1, first.Color.A, 0.01f);

        // At the other side of the stage, it is another picture.
        stage.ShowSpeaker("澪", new Texture(4, 8));
        Frames.Run(1);
        stage.ShowPlace(new Texture(8, 4));
        Frames.Run(0.1);
        stage.ShowSpeaker("澪", new Texture(4, 8));
        Frames.Run(0.1);
        Assert.Equal(2, stage._People.Children.Count(static person => person.Name == "澪"));
        Frames.Run(2);
        // Figure takes a single match, so this also fails if the old figure is still there.
        Assert.True(Figure("澪").LooksRight);
    }

    [Fact]
    public void PeopleWhoMoveAndFadeCostNoMemory()
    {
        Open("story");
        Frames.Until(() => Window._TurnMark.Active);
        var stage = Node.FindComponent<ScenarioStage>()!;
        Texture[] faces = [new(4, 8), new(4, 8)];
        // Each face is shown once before anything is measured, so that what a first fade sets up
        // isn't counted.
        foreach (var face in faces)
        {
            stage.ShowSpeaker("灯", face);
            Frames.Run(0.5);
        }

        // A quiet half second serves as the measure instead of zero, so whatever the frames cost
        // anyway cancels out. ShowSpeaker is called outside Spent, so only the fade is compared.
        var idle = Spent();
        stage.ShowSpeaker("灯", faces[0]);
        Assert.Equal(idle, Spent());

        static long Spent()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frames.Run(0.5);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void PagesTurnByThemselvesOnceThePlayerWantsItAndNotWhileTheLogIsOpen()
    {
        Open("story");
        Frames.Until(() => Window._TurnMark.Active);
        var backLog = Node.FindComponent<ScenarioBackLog>()!;
        backLog.OnButton_Open();
        Controller.OnAutoChange(true);
        // Ten seconds are enough for a page to turn by itself; the same mark must still be there
        // while the log is open.
        Frames.Run(10);
        Assert.True(Window._TurnMark.Active);

        BackLogBackReceiver.OnTapBack();
        Assert.False(backLog.IsOpen);
        Frames.Until(IsOver);

        // The next scene too.
        Open("story");
        // The choice lasts beyond the scene: nobody taps here or asks for automatic pages again.
        Frames.Until(() => Window._TurnMark.Active);
        Frames.Until(IsOver);
    }

    [Fact]
    public void OnlyAYesSkips()
    {
        Open("story");
        Frames.Until(() => Window._TurnMark.Active);
        Controller.OnAutoChange(true);
        Controller.OnButtonSkip();
        // Pages would turn by themselves now, but the open question has to hold them.
        Frames.Run(10);
        Assert.True(Window._TurnMark.Active);
        // Switched off before the no, or the scene could run to its end by itself and look as if
        // it had been skipped.
        Controller.OnAutoChange(false);
        Answer(yes: false);
        Frames.Run(2);
        Assert.False(IsOver());

        Controller.OnButtonSkip();
        Answer(yes: true);
        Frames.Until(IsOver);
    }

    [Fact]
    public void AStageIsReadAgainFromItsFirstSceneToItsLast()
    {
        // The middle chapter doesn't exist and must be passed over, which is why the loop below
        // reads two scenes and not three.
        ScenarioReadbackController.ScenarioNames = ["story", "missing", "story"];
        Scenes.Load(ScenarioReadbackController.SceneName);
        for (var scene = 0; scene < 2; scene++)
        {
            // Between two scenes there may be no window at all, so the lookup has to bear null.
            Frames.Until(static () => Node.FindComponent<ScenarioWindow>()?._TurnMark.Active == true);
            Window.OnTap();
            Frames.Until(() => Window._Deed.Active);
            Window.OnTap();
        }

        // The list is cleared when the last scene has been read.
        Frames.Until(static () => ScenarioReadbackController.ScenarioNames is null);
    }

    [Fact]
    public void WhoSkipsAStageThatIsReadAgainSeesNothingOfItsNextScene()
    {
        // This chapter's place is 16 wide, so a glimpse of it can be told from the first scene's
        // 8.
        AddFile("later.chapter.asset", new ScenarioChapter { Name = "later", Steps = [new() { Command = ScenarioCommand.Place, Picture = "elsewhere" }, new() { Text = "朝。" }] });
        AddFile("elsewhere", new Texture(16, 4));
        TestContent.WriteCatalogue();
        ScenarioReadbackController.ScenarioNames = ["story", "later"];
        Scenes.Load(ScenarioReadbackController.SceneName);
        Frames.Until(static () => Node.FindComponent<ScenarioWindow>()?._TurnMark.Active == true);
        // The opening fade has to be over, or the wait after the answer would take it for the fade
        // that ends the scene.
        Frames.Until(static () => !ScreenFade.Instance!.IsWorking);

        Controller.OnButtonSkip();
        Answer(yes: true);
        Frames.Until(static () => ScreenFade.Instance!.IsWorking);
        Assert.Equal(8, Node.FindComponent<ScenarioStage>()!._Place.Texture!.Width);
    }

    [Fact]
    public void EachSceneOfAStageThatIsReadAgainBeginsInSilence()
    {
        TestSounds.Ship("Sea", 2);
        TestContent.Publish();
        AddFile("loud.chapter.asset", new ScenarioChapter
        {
            Name = "loud",
            Steps = [new() { Command = ScenarioCommand.Music, Music = 15 }, new() { Command = ScenarioCommand.Ambience, Sound = "Sea" }, new() { Text = "門が鳴る。" }],
        });
        TestContent.WriteCatalogue();
        SoundManager.Build().Persistent = true;
        ScenarioReadbackController.ScenarioNames = ["loud", "story"];
        Scenes.Load(ScenarioReadbackController.SceneName);
        // All three must have begun, or the silence afterwards would prove nothing.
        Frames.Until(static () => SoundManager.GetInstance()!.CurrentBGM == 15 && Node.FindComponent<ScenarioSounds>()!._Ambience.IsPlaying && Window._TurnMark.Active);

        Window.OnTap();
        // The name tells that the second chapter is on, as the first has no speaker. The music may
        // need some more frames until it is gone.
        Frames.Until(static () => Window._Name.Value == "灯");
        Frames.Until(static () => SoundManager.GetInstance()!.CurrentBGM == BGM.NULL);
        Assert.False(Node.FindComponent<ScenarioSounds>()!._Ambience.IsPlaying);
    }

    /// <summary>
    /// A name that leads to another folder gets the same answer as one that is unknown.
    /// </summary>
    [Theory]
    [InlineData("missing")]
    [InlineData("../Android/story")]
    public void ASceneThatIsNotThereLeadsHome(string name)
    {
        Open(name);
        Frames.Until(() => ShownError.Message is not null);
        Assert.Equal("サーバーにシナリオが存在しません。\nホームへ戻ります。", ShownError.Message);
    }

    [Fact]
    public void AServerThatRefusesAtOnceIsAskedAgainAndNobodyIsSentHome()
    {
        _server.Trouble["Android"] = () => ContentServer.Status(503);
        Open("story");
        Frames.Until(() => ShownError.Message is not null);
        // A request that fails as well asks in the same dialog.
        ErrorDialog.OpenReply("", "通信に失敗しました。", static _ => { });
        ShownError.Answer(yes: true);
        // With the other message answered, the scene's own question must come back; neither an
        // empty dialog nor the other text counts.
        Frames.Until(() => ShownError.Message is not (null or "通信に失敗しました。"));
        // The server recovers before the yes, so the next attempt brings the chapter.
        _server.Trouble.Clear();
        ShownError.Answer(yes: true);
        Frames.Until(() => Window._TurnMark.Active);
    }

    [Fact]
    public void APictureThatDoesNotComeIsAskedForAgain()
    {
        _server.Trouble["figure"] = () => ContentServer.Status(503);
        Open("story");
        Frames.Until(IsAsked);
        Answer(yes: true);
        // The old question has to be gone first, or the next wait would find it and not the one
        // that follows the second failure.
        Frames.Until(static () => !IsAsked());

        Frames.Until(IsAsked);
        Answer(yes: false);
        // Cleared between the two answers, so that a request which follows from the last one can
        // succeed.
        _server.Trouble.Clear();
        Answer(yes: false); // not to the title either
        Frames.Until(() => Window._TurnMark.Active);
    }

    static bool IsAsked() => Node.FindComponent<ConfirmDialog>() is not null;

    /// <summary>
    /// Fails if two figures bear the name, as happens while an old one fades out.
    /// </summary>
    static ScenarioFigure Figure(string name) =>
        Node.FindComponent<ScenarioStage>()!._People.Children.Single(person => person.Name == name).Get<ScenarioFigure>()!;

    static void Answer(bool yes)
    {
        // It has to be open before it can be answered.
        Frames.Run(1);
        var dialog = Node.FindComponent<ConfirmDialog>()!;
        if (yes) dialog.OnButton_Yes();
        else dialog.OnButton_No();
    }

    /// <summary>
    /// Also true before any scenario has been loaded, so it means the end only after Open or a wait
    /// for the window.
    /// </summary>
    static bool IsOver() => Node.FindComponent<ScenarioStage>() is null;

    /// <summary>
    /// Writes a bundle that holds one asset under the file's own name. An existing file is
    /// overwritten; the catalogue is left to the caller.
    /// </summary>
    static void AddFile(string name, object asset)
    {
        ContentTypes.RegisterFrom(typeof(ScenarioChapter).Assembly);
        var bundle = new BundleWriter();
        bundle.Add(name, asset);
        File.WriteAllBytes(Path.Combine(TestContent.ScenarioFolder, name), bundle.ToArray());
    }

    static void Open(string name)
    {
        // The scene is given its chapter through MenuGameData, so the name has to stand there
        // before the load.
        new Node(nameof(MenuGameData)).Add<MenuGameData>();
        MenuGameData.Instance!.ScenarioName = name;
        Scenes.Load(ScenarioController.SceneName);
        // The scene doesn't count as open until it is the active one; without this wait IsOver
        // could answer for the scene before.
        Frames.Until(static () => Scenes.Active.Name == ScenarioController.SceneName);
    }
}
