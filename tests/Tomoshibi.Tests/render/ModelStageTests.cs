/*
 * Plays through the stage that shows figures: loading and replacing them, dressing them, and
 * moving the camera by finger, wheel and slider. The constructor publishes test content to a local
 * content server and builds the stage, and the tests then ask _stage for units and let frames run
 * until loading ends. Model 11 is the one called "Ghost", which tells it from model 10 in the
 * checks. Input goes through the same pointer calls for drags and taps, with frames between them
 * so that the stage sees the steps one after another.
 */
using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class ModelStageTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly ContentServer _server = new();
    readonly UnitModelManager _stage;
    readonly ModelOrbitController _camera;

    /// <summary>
    /// The order matters: the runtime needs the server as its Http, content must be published
    /// before a figure can load, and the event system and factory stand ready before the stage is
    /// built.
    /// </summary>
    public ModelStageTests()
    {
        Runtime.Start(new() { Http = _server });
        TestFigures.AddContent();
        TestContent.Publish();
        new Node("Events").Add<EventSystem>();
        new Node("Factory").Add(UnitTemplates.CreateFactory());
        var root = ModelStageTemplate.Build(new(0, 0, 1, 1));
        _stage = root.Get<UnitModelManager>()!;
        _camera = root.GetInChildren<ModelOrbitController>()!;
    }

    /// <summary>
    /// The runtime stops first, so nothing in it still runs when the folders go.
    /// </summary>
    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    static UnitModelData Unit(int modelId, int size = 100) => new() { nUnit = new() { modelId = modelId, size = size } };

    /// <summary>
    /// Watches only _stage; a test with a second stage needs its own condition.
    /// </summary>
    void Wait() => Frames.Until(() => !_stage.IsModelLoading);

    /// <summary>
    /// Press, move and release fall into separate frames. Without the frames between them, the way
    /// from one place to the other could not be seen as a movement.
    /// </summary>
    static void Drag(Vector2 from, Vector2 way)
    {
        Input.PointerDown(from);
        Frames.Run(0.05);
        Input.PointerMove(from + way);
        Frames.Run(0.05);
        Input.PointerUp(from + way);
        Frames.Run(0.05);
    }

    [Fact]
    public void ANewFigureTakesThePlaceOfTheOldOneWhenItIsThere()
    {
        _stage.CreateOnlyUnit(Unit(10, size: 120), UnitMotionType.Idle, autoIdle: true);
        Wait();
        var first = _stage.UnitList.Single();
        // Size is a percentage: 120 gives a scale of 1.2.
        Assert.Equal((new Vector3(1.2f), "idle"), (first.Node.LocalScale, first.activeClipName));

        _stage.CreateOnlyUnit(Unit(11), UnitMotionType.Idle, autoIdle: true);
        // The old figure must outlive the request, so that the stage isn't empty while the new one
        // loads.
        Assert.True(first.Alive());
        Wait();
        Assert.False(first.Alive());
        Assert.Equal("Ghost", _stage.UnitList.Single().model!.Name);

        // Unlike CreateOnlyUnit, this adds a figure beside those already there, hence two.
        _stage.CreateUnitModel(Unit(10), UnitMotionType.Idle, autoIdle: true);
        Wait();
        Assert.Equal(2, _stage.UnitList.Count);
    }

    [Fact]
    public void NobodyStandsLongUnderTheNameOfAnother()
    {
        _stage.CreateOnlyUnit(Unit(10), UnitMotionType.Idle, autoIdle: true);
        Wait();
        var first = _stage.UnitList.Single();
        // From here on the figure's content is answered with status 503, so the load can't finish
        // until Trouble is cleared.
        _server.Trouble["ghost"] = () => ContentServer.Status(503);
        Assert.True(TestContent.LoadCatalogue(ContentServer.Address));

        // The player goes on choosing meanwhile.
        for (var i = 0; i < 4; i++)
        {
            // Asked at 0, 0.3, 0.6 and 0.9 seconds, and the old figure is still shown each time.
            // It must be gone by 1.2, only 0.3 after the latest request, so repeated requests must
            // not start the waiting time anew.
            _stage.CreateOnlyUnit(Unit(11), UnitMotionType.Idle, autoIdle: true);
            Assert.True(first.IsShown);
            Frames.Run(0.3);
        }

        Assert.False(first.IsShown);
        // A tap while no figure is shown must do no harm.
        _stage.OnTap();
        _server.Trouble.Clear();
        Wait();
        Frames.Run(2);
        Assert.Equal("Ghost", Assert.Single(_stage.UnitList, static unit => unit.IsShown).model!.Name);
    }

    [Fact]
    public void AtItsNearestTheCameraLooksAtTheFaceOfWhoeverCrouches()
    {
        _stage.CreateOnlyUnit(Unit(10), UnitMotionType.Idle, autoIdle: true);
        Wait();
        // The face is set 0.2 above the camera's target, and that difference is what the pan
        // offset must become.
        _stage.UnitList[0].faceType = new Node { Position = _camera.target!.Position + new Vector3(0, 0.2f, 0) };
        var zoom = ModelZoomSlider.Build(420);
        (zoom._ModelController, zoom._Figures) = (_camera, _stage);

        zoom.OnSliderValueChanged(10);
        Frames.Run(0.1);

        Assert.Equal(0.2f, _camera.IdealPanOffset.Y, 0.001f);
    }

    [Fact]
    public void StagesThatLoadAtOnceEachGetTheirFigure()
    {
        var other = ModelStageTemplate.Build(new(0, 0, 1, 1)).Get<UnitModelManager>()!;
        _stage.CreateOnlyUnit(Unit(10), UnitMotionType.Idle, autoIdle: true);
        other.CreateOnlyUnit(Unit(11), UnitMotionType.Idle, autoIdle: true);
        // Counts both lists together, as either stage may finish first. The names must then
        // differ, or one stage has received the other's figure.
        Frames.Until(() => _stage.UnitList.Count + other.UnitList.Count == 2);
        Assert.NotEqual(_stage.UnitList.Single().model!.Name, other.UnitList.Single().model!.Name);
    }

    [Fact]
    public void WhatWasGivenUpHasNoPlaceThere()
    {
        var shown = new List<string>();
        _stage.CreateUnitModel(Unit(10), UnitMotionType.Idle, autoIdle: true, onComplete: unit => shown.Add(unit.model!.Name));
        // Release comes while the first load is still under way. Loading must count as over at
        // once, and the callback of that load must stay silent.
        _stage.Release();
        Assert.False(_stage.IsModelLoading);
        _stage.CreateUnitModel(Unit(11), UnitMotionType.Idle, autoIdle: true, onComplete: unit => shown.Add(unit.model!.Name));
        Wait();
        // Gives the abandoned load time to turn up late. The search below covers the whole scene,
        // so a stray figure outside UnitList would be found too.
        Frames.Run(1);
        Assert.Equal(["Ghost"], shown);
        Assert.Single(Node.FindComponents<UnitControllerPose>());
    }

    [Fact]
    public void WhoeverComesToAHiddenStageStandsIdle()
    {
        _stage.CreateOnlyUnit(Unit(10), UnitMotionType.EmoCelebration, autoIdle: true);
        // The stage is hidden after the request but before the figure arrives, so the celebration
        // asked for gives way to "idle".
        _stage.Node.Active = false;
        Wait();
        Assert.Equal("idle", _stage.UnitList.Single().activeClipName);
    }

    [Fact]
    public void ThePiecesOfAnOutfitGoWhereTheirKindBelongs()
    {
        var model = Unit(10);
        model.nAvatar =
        [
            new() { avatarType = AvatarType.Upper, avatarId = 120 },
            new() { avatarType = AvatarType.Head, avatarId2 = 3 },
            new() { avatarType = AvatarType.Buckler, avatarId = 8, avatarId2 = 9 },
        ];
        _stage.CreateOnlyUnit(model, UnitMotionType.Idle, autoIdle: true);
        Wait();
        var unit = _stage.UnitList.Single();
        // The head piece must hang on the bone "head_item", not merely exist somewhere in the
        // figure.
        Assert.Equal("head_item", Util.FindInChildren(unit.Node, "Crown thing")!.Parent!.Name);
        Assert.NotNull(Util.FindInChildren(unit.Node, "Shield thing"));
        Assert.NotNull(unit.model!.Get<SkinnedMeshRenderer>());
    }

    [Fact]
    public void FingersTurnTheViewAndBringItNearer()
    {
        Frames.Run(0.1);
        // Drags are measured against the screen's height, so the expected angle holds at any
        // resolution: one such length sideways gives a yaw of 45.
        var centimetre = Screen.Height / 6.5f;
        Drag(new(640, 360), new(centimetre, centimetre * 3));
        // No lower than to the floor that the figure stands on.
        Assert.Equal((45, 0), ((int)MathF.Round(_camera.IdealYaw), _camera.IdealPitch));
        Frames.Run(1);
        Assert.Equal(45, _camera.Yaw, 0.5f);
        // The camera orbits: from its place, going forward by Distance must lead to the target.
        Assert.Equal(_camera.target!.Position, _camera.Node.Position + _camera.Node.Forward * _camera.Distance, Near);

        // A turn this large runs into the nearest distance, which is 2.
        Input.TurnWheel(new(0, 100));
        Frames.Run(1);
        Assert.Equal(2, _camera.Distance, 0.01f);

        // The finger that stays behind after a pinch turns nothing.
        Input.TurnWheel(new(0, -1));
        Drag(new(640, 360), new(centimetre, 0));
        Assert.Equal(45, _camera.IdealYaw, 0.5f);
    }

    [Fact]
    public void ATapReachesTheFigureAndControlsKeepTheirs()
    {
        var bell = new Node("Bell").Add<Bell>();
        // Taps arrive as a message to this node, where Bell's handler counts them.
        _camera.messageReceiver = bell.Node;
        Frames.Run(0.1);
        Tap(new(60, 60));
        Assert.Equal(0, bell.Rings);
        Tap(new(640, 360));
        Assert.Equal(1, bell.Rings);

        // Twice brings the view back.
        _camera.IdealYaw = 30;
        Frames.Run(1);
        Tap(new(640, 360));
        Tap(new(640, 360));
        // The pair rings twice on top of the earlier ring, so a double tap resets the yaw without
        // swallowing its taps.
        Assert.Equal((3, 0), (bell.Rings, _camera.IdealYaw));

        var button = new UINode("Button") { Size = new(300), Components = { new Image(), new Button() } };
        // The canvas gets frames to lay out the button before the pointer is used. Drag and tap
        // then start on the button and must reach neither the camera nor the bell.
        _ = new UINode("Canvas") { Components = { new Canvas() }, Children = { button } };
        Frames.Run(0.1);
        Drag(new(640, 360), new(200, 0));
        Tap(new(640, 360));
        Assert.Equal((3, 0), (bell.Rings, _camera.IdealYaw));
        // Beside the button, which is still the chosen one, all is as before.
        Drag(new(60, 360), new(200, 0));
        Assert.NotEqual(0, _camera.IdealYaw);

        static void Tap(Vector2 place)
        {
            Input.PointerDown(place);
            Frames.Run(0.05);
            Input.PointerUp(place);
            Frames.Run(0.05);
        }
    }

    /// <summary>
    /// The private method is found through its Handler attribute, so it needs no caller in the
    /// code.
    /// </summary>
    sealed class Bell : Component
    {
        public int Rings { get; private set; }

        [Handler]
        void OnTap() => Rings++;
    }

    static bool Near(Vector3 left, Vector3 right) => Vector3.Distance(left, right) < 0.001f;
}
