/*
 * Exercises a SceneController through its list of scenes: loading by index, waiting for leave to
 * come up, refusing overlaps and unloading. The constructor registers two scenes of one node each
 * and puts the controller on a node of its own. A scene is known to be up when its node, Tent or
 * Milestone, can be found. Loading advances as frames run, so the tests let some pass before they
 * look.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class SceneControllerTests : IDisposable
{
    readonly SceneController _controller;

    public SceneControllerTests()
    {
        Runtime.Start();
        // The flag is static and would carry a value over from an earlier test.
        SceneController.IsLoading = false;
        Scenes.Register("Camp", () => [new Node("Tent")]);
        Scenes.Register("Road", () => [new Node("Milestone")]);
        _controller = new Node("Scenes").Add<SceneController>();
        // Index 2 lies within the list but is out of use, while 3 is the first index past its end.
        _controller._SceneData = [new() { SceneName = "Camp" }, new() { SceneName = "Road" }, new() { SceneName = "Road", IsUse = false }];
        Frames.Run(0.1);
    }

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void AControlBringsASceneUpOnceItIsLoaded()
    {
        var user = new Node("Button").Add(new SceneControllerUser { _TargetIndex = 1 });
        user.AddSceneLoad();
        Frames.Run(0.2);
        Assert.Equal((true, false), (Node.Find("Milestone").Alive(), SceneController.IsLoading));
        // Road is up already, so the overlap check gives null in place of a second load.
        Assert.Null(_controller.SceneLoad(1, isAddScene: true, isOverlapCheck: true));

        _controller.SceneUnLoad(1);
        Frames.Run(0.1);
        Assert.Null(Node.Find("Milestone"));

        user._TargetIndex = 0;
        user.UseSceneLoad();
        Frames.Run(0.2);
        // The controller has gone with the old scene, which shows that UseSceneLoad replaces where
        // AddSceneLoad added.
        Assert.Equal((true, false), (Node.Find("Tent").Alive(), _controller.Alive()));
    }

    [Fact]
    public void ASceneWaitsUntilItMayComeUp()
    {
        var loading = _controller.SceneLoad(0, isAddScene: true, isOverlapCheck: true)!;
        // The first load has not come up yet, but it already counts as an overlap.
        Assert.Null(_controller.SceneLoad(0, isAddScene: true, isOverlapCheck: true));
        Frames.Run(0.2);
        Assert.Null(Node.Find("Tent"));

        loading.AllowActivation = true;
        Frames.Run(0.1);
        Assert.NotNull(Node.Find("Tent"));
    }

    [Fact]
    public void WhatTheButtonsLoadWaitsToBeLetInAndComesOnlyOnce()
    {
        _controller.Button_AddScene();
        Frames.Run(0.2);
        Assert.Null(Node.Find("Tent"));
        _controller.LetIn();
        Frames.Run(0.2);
        Assert.Equal((true, true), (Node.Find("Tent").Alive(), Node.Find("Milestone").Alive()));

        _controller.Button_AddSceneSingle();
        _controller.LetIn();
        _controller.Button_AddSceneSingleOverlap();
        _controller.LetIn();
        Frames.Run(0.2);
        // One Camp was there before, so just one of the two further requests has added another.
        Assert.Equal(2, Scenes.All.Count(static scene => scene.Name == "Camp"));

        _controller.Button_NewScene(); // already there
        _controller.Button_UnloadScene();
        Frames.Run(0.2);
        Assert.DoesNotContain("Road", Scenes.All.Select(static scene => scene.Name));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(2)]
    [InlineData(3)]
    public void WhatIsOutOfUseOrOfTheListIsNotLoaded(int index)
    {
        Assert.Null(_controller.SceneLoad(index, isAddScene: false, isOverlapCheck: false));
        Assert.False(SceneController.IsLoading);
    }
}
