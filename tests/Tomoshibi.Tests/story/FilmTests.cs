/*
 * Plays the films of one stage from loading to the change of scenes, by stepping the engine 1/30 s
 * at a time. The constructor decodes the master tables first, because they name the map whose
 * bundle is written to the test folder beside the films, and then publishes the folder. Open
 * starts the film scene for a stage; PlayUntil steps on until a condition holds, and
 * PlayUntilItEnds adds an action that runs before each step. Logged errors are gathered in a list,
 * since several tests judge a film by them or by its length.
 */
using System.Numerics;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Places;
using Tomoshibi.Content.Stories;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The real films on the real maps, without a window.</summary>
public sealed class FilmTests : IDisposable
{
    const int Harbour = 10200;

    readonly TestFolders _folders = new();
    readonly List<string> _errors = [];
    /// <summary>
    /// Log.Write is static. Field initializers run before the constructor's body, so this keeps the
    /// writer that was there before the test put in its own.
    /// </summary>
    readonly Action<LogLevel, string> _log = Log.Write;

    public FilmTests()
    {
        Runtime.Start();
        GameParts.Register();
        Log.Write = (level, text) =>
        {
            if (level >= LogLevel.Error) _errors.Add(text);
        };
        MasterDecoder.SetupMaster(ShippedTables.Read());
        var place = ResourceNames.MapScene(MstMap.instance.Search(Harbour)!.mapModel);
        foreach (var (name, make) in MapBundles.All.Where(map => map.Name == place).Concat(Films.All)) File.WriteAllBytes(PathOf(name), make());
        TestContent.Publish();
        Player.DebugClear();
        Player.Debug_OfflineSetup();
    }

    public void Dispose()
    {
        // The old writer comes back first, so messages from the clean-up no longer reach the
        // test's list.
        Log.Write = _log;
        StageLoader.Clear();
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void TheQuestGoesOnBehindItsFilm()
    {
        Open(Harbour);
        var darkFrames = 0;
        // The count falls back to 0 at each frame that isn't fully dark, so what is left at the
        // end is the length of the last dark stretch alone. 10 to 25 frames are about 0.3 to 0.8
        // s.
        var seconds = PlayUntilItEnds(() => darkFrames = MovieController.instance is { m_Loading.m_BackMask.Color.A: 1 } ? darkFrames + 1 : 0);

        Assert.InRange(seconds, 14, 60);
        // It ends in the dark, and only the change of scenes follows.
        Assert.InRange(darkFrames, 10, 25);
        // Open set this same value, so the film must have left the quest's step untouched.
        Assert.Equal(QuestSequenceData.QuestSequence.ScenarioAfter, MenuGameData.Instance!.QuestData!.Sequence);
        // The test's folder has no models: the log says so, and the film goes on.
        Assert.DoesNotContain(_errors, static error => !error.Contains("odel"));
    }

    [Fact]
    public void AFilmCanBeSkipped()
    {
        Open(Harbour);
        var seconds = PlayUntilItEnds(static () =>
        {
            // The question comes first, so that OnSkip isn't called again while it waits for its
            // answer.
            if (Node.FindComponent<ConfirmDialog>() is { } question) question.OnButton_Yes();
            else if (MovieController.instance is { m_UITalk.Node.Active: true } film) film.OnSkip();
        });

        // The limit of 14 s is where the range for a whole film begins. Skipping starts only once
        // the talk window is active, so some seconds remain.
        Assert.InRange(seconds, 5, 14);
    }

    [Fact]
    public void PassersByKeepBehindTheSpeakers()
    {
        const int First = 3, Count = 3;

        Open(Harbour);
        var places = Enumerable.Range(First, Count).Select(_ => new List<Vector3>()).ToArray();
        PlayUntilItEnds(() =>
        {
            if (MovieController.instance is not { m_UITalkPlace.Value.Length: > 0 } film) return;

            for (var i = 0; i < Count; i++)
                if (film.Find(MovieEvent.VisibleTarget.Enemy, First + i) is { } walker) places[i].Add(walker.Node.Position);
        });

        Assert.All(places, way =>
        {
            // The first recorded place doesn't count, neither as a step nor in the check of
            // places: from five places come four distances, and three are kept.
            var steps = way.Zip(way.Skip(1), Vector3.Distance).Skip(1).ToList();
            // Somebody who was never found fails here, as an empty way adds up to 0.
            Assert.InRange(steps.Sum(), 4, 60);
            // 0.1 in a frame of 1/30 s is a speed of 3 units a second.
            Assert.True(steps.Max() < 0.1f, "Somebody jumps.");
            Assert.All(way.Skip(1), place => Assert.True(place is { Y: 0, Z: > 4 }, $"{place}"));
        });
    }

    [Fact]
    public void WhoWalksTakesANewGoalOnTheWay()
    {
        Vector3 first = new(-6, 0, 5), second = new(3, 0, 5);

        Open(Harbour);
        PlayUntil(static () => MovieController.instance is { m_UITalkPlace.Value.Length: > 0 });
        var walker = MovieController.instance!.Find(MovieEvent.VisibleTarget.Enemy, 3)!;
        // From x = 9 both goals lie in the same direction, and after 0.1 s the walker is still
        // under way.
        walker.SetPosition(new(9, 0, 5), Quaternion.Identity);
        var walk = walker.SetDestination(first, Quaternion.Identity);
        Runtime.Step(0.1);
        Assert.Same(walk, walker.SetDestination(second, Quaternion.Identity));

        PlayUntil(() => walk.IsDone);
        Assert.Equal(second, walker.Node.Position);
    }

    /// <summary>The content program makes several films at once, which must not touch the one live scene.</summary>
    [Fact]
    public void FilmsAreMadeOutsideTheLiveScene()
    {
        // The films are made and dropped; a root node left in the active scene would raise the
        // count.
        var before = Scenes.Active.Roots.Count;
        foreach (var (_, make) in Films.All) make();

        Assert.Equal(before, Scenes.Active.Roots.Count);
    }

    /// <summary>A bundle that can't be read must not keep the player in the film.</summary>
    [Theory]
    [InlineData("StageMovie000001")]
    [InlineData("Map000002s")]
    public void WhatIsMissingIsPassedOver(string bundle)
    {
        // PathOf gives the same lower-case path as in the constructor, so this replaces the bundle
        // there. Publishing has to be repeated, as it was done with the old bytes.
        File.WriteAllBytes(PathOf(bundle), [1, 2, 3]);
        TestContent.Publish();
        Open(Harbour);
        PlayUntilItEnds(static () => { });

        Assert.NotEmpty(_errors);
    }

    static string PathOf(string bundle) => Path.Combine(TestContent.MainFolder, bundle.ToLowerInvariant());

    static void Open(int stage)
    {
        BattleStartManager.InitGameStart(new() { mst_id = stage }, null, null, 1, 0);
        // The node is persistent because the scene is loaded right after, and the quest data must
        // outlive that.
        new Node("Menus") { Persistent = true }.Add<MenuGameData>().QuestData =
            new() { Sequence = QuestSequenceData.QuestSequence.ScenarioAfter, BattleStageMstId = stage };
        Assert.True(MovieController.HasFilm(stage));
        Scenes.Load(BattleStartManager.MovieScene);
    }

    /// <returns>The film's length.</returns>
    static double PlayUntilItEnds(Action play) => PlayUntil(() =>
    {
        // The end is tested before the action runs, so no action is called in the scene after the
        // film.
        if (Scenes.Active.Name == QuestSequenceController.SceneName) return true;

        play();
        return false;
    });

    /// <returns>How long the film ran until then.</returns>
    static double PlayUntil(Func<bool> hasCome)
    {
        // Only frames with a place name on the talk window count, which keeps loading out of the
        // result: 450 such frames give 15 s, however long the bundles took. The limit of 20000 is
        // for all steps together.
        var frames = 0;
        for (var i = 0; !hasCome(); i++)
        {
            Assert.True(i < 20000, "It never comes.");
            Runtime.Step(1 / 30.0);
            if (MovieController.instance is { m_UITalkPlace.Value.Length: > 0 }) frames++;
            // Loading goes on in real time.
            else Thread.Sleep(1);
        }

        return frames / 30.0;
    }
}
