/*
 * Checks how a canvas fits itself to the screen or to a camera, when it rebuilds and draws its
 * graphics, and which of them a tap hits. The constructor makes the canvas; Add hangs a node with
 * one component below it, and Step lets the canvas take up the changes. The tests then read
 * DrawCount, the mesh or the list from Hits. Nodes made by Add lie in the middle of the screen,
 * 100 units wide and high, unless a test moves them.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class CanvasTests : EngineTest
{
    readonly Canvas _canvas;

    public CanvasTests() => _canvas = new UINode("Canvas").Add<Canvas>();

    public override void Dispose()
    {
        // The screen is shared by the tests, so a size set here would carry over into the next
        // one.
        Screen.SetSize(1280, 720);
        base.Dispose();
    }

    [Theory]
    [InlineData(1280, 720, 1280, 720)]
    [InlineData(1920, 1080, 1280, 720)]
    [InlineData(1080, 540, 1440, 720)]
    [InlineData(960, 720, 1280, 960)]
    public void ACanvasHasRoomForAPageOnEveryScreen(int width, int height, float unitsWide, float unitsHigh)
    {
        // The smaller of width / 1280 and height / 720 becomes the scale, so a page of 1280 by 720
        // fits and the other direction gets more units. For 1080 by 540 that is 0.75, which gives
        // 1440 by 720.
        Screen.SetSize(width, height);
        Step();

        Assert.Equal(new Vector2(unitsWide, unitsHigh), _canvas.UINode.Size);
        Assert.Equal(height / unitsHigh, _canvas.ScaleFactor);
        // Local 0, 0 is the middle of the canvas, so half its size is the upper right corner,
        // which must land on the last pixel both ways.
        AssertNear(new Vector2(width, height), _canvas.WorldToScreen(_canvas.Node.ToWorld(new(unitsWide / 2, unitsHigh / 2, 0))));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ACanvasFillsItsCamerasView(bool orthographic)
    {
        var camera = new Node("Camera") { Position = new(5, 6, 7), EulerAngles = new(0, 90, 0) }.Add<Camera>();
        camera.Orthographic = orthographic;
        _canvas.Camera = camera;
        // The parent's place and scale must make no difference: the canvas still has to fill the
        // camera's view.
        _canvas.Node.SetParent(new Node("Something large") { Position = new(1, 2, 3), LocalScale = new(1.9f) });
        var corner = new UINode("Corner")
        {
            Anchor = Vector2.One,
            Size = new(40, 40),
            LocalScale = new(2),
            LocalEulerAngles = new(0, 0, 90),
        };
        corner.SetParent(_canvas.Node);
        Step();

        AssertNear(new(1280, 720), _canvas.WorldToScreen(corner.Position));
        // The point is 20 and 10 pixels from the middle of the box. Halved by its scale that is
        // 10, 5, and turned back by 90 degrees it becomes 5, -10.
        AssertNear(new(5, -10), _canvas.ScreenToLocal(corner, new(1300, 730))!.Value);
        // With scale 2 the box reaches 40 pixels to each side of 1280, 720, so its left edge is at
        // 1240: 1245 is inside and 1235 is not.
        Assert.True(_canvas.Covers(corner, new(1245, 685)));
        Assert.False(_canvas.Covers(corner, new(1235, 685)));
    }

    [Fact]
    public void APixelPerfectCanvasPutsCornersOnWholePixels()
    {
        Screen.SetSize(1920, 1080);
        _canvas.PixelPerfect = true;
        var image = Add<Image>("image");
        image.UINode.AnchoredPosition = new(10.3f, 20.7f);
        Step(2);

        var corner = _canvas.WorldToScreen(image.Node.ToWorld(image.CanvasRenderer.Vertices[0].Position));
        AssertNear(new(MathF.Round(corner.X), MathF.Round(corner.Y)), corner);
        // At 1.5 pixels a unit the lower left corner would lie at 900.45, 496.05. Rounding may
        // move it by half a pixel at most, hence the tolerance.
        AssertNear(new(960 + (10.3f - 50) * 1.5f, 540 + (20.7f - 50) * 1.5f), corner, 0.51f);
    }

    [Fact]
    public void OnlyChangedGraphicsAreBuiltAgain()
    {
        var still = Add<CountingGraphic>("still");
        var moving = Add<CountingGraphic>("moving");
        Step();
        Assert.Equal((1, 1), (still.Built, moving.Built));

        moving.UINode.AnchoredPosition += Vector2.One;
        // Moving and tinting act on the finished mesh, so neither may lead to a new FillMesh.
        moving.CanvasRenderer.Tint = Color.Black;
        Step();
        Assert.Equal((1, 1), (still.Built, moving.Built));

        // A graphic's own color is part of its mesh, unlike the tint, so this one is built again.
        // The other is built again because it was hidden and shown.
        moving.Color = Color.Black;
        still.Node.Active = false;
        Step();
        still.Node.Active = true;
        Step();
        Assert.Equal((2, 2), (still.Built, moving.Built));
    }

    [Fact]
    public void AStillCanvasAllocatesNothing()
    {
        for (var i = 0; i < 100; i++) Add<Image>("image").Node.Add(new Text { Value = "確認" });
        // The first frames build meshes and fill buffers; only a frame after that can be free of
        // allocations.
        Step(3);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Step();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void GraphicsOfOneLookAreDrawnTogether()
    {
        for (var i = 0; i < 5; i++) Add<Image>($"image {i}").UINode.AnchoredPosition = new(i * 200 - 400, 0);
        Step();
        Assert.Equal(1, _canvas.DrawCount);

        var picture = Add<RawImage>("picture");
        // A texture of its own can't share a draw with the plain images, so a second draw is
        // needed until the picture is gone.
        picture.Texture = new Texture(4, 4);
        Step();
        Assert.Equal(2, _canvas.DrawCount);

        picture.Destroy();
        Step();
        Assert.Equal(1, _canvas.DrawCount);
    }

    [Fact]
    public void TapsHitWhatLiesOnTop()
    {
        var back = Add<Image>("back");
        var front = Add<Image>("front");
        Assert.Equal([front, back], Hits(640, 360));

        // Siblings further back in the order lie on top. Hits sees the new order at once, without
        // a Step.
        back.Node.SiblingIndex = 1;
        Assert.Equal([back, front], Hits(640, 360));

        // A canvas of its own with a higher order lifts front above back again, whatever their
        // places among the siblings. It also takes front out of the outer canvas, so each canvas
        // has one draw.
        front.Node.Add<Canvas>().OverrideSorting = true;
        front.Node.Get<Canvas>()!.SortingOrder = 1;
        Step();
        Assert.Equal([front, back], Hits(640, 360));

        Assert.Equal(1, _canvas.DrawCount);
        Assert.Equal(1, front.Canvas!.DrawCount);

        // Two ways to let taps through: a group does it for front, and the graphic's own switch
        // does it for back.
        front.Node.Add<CanvasGroup>().BlocksRaycasts = false;
        back.RaycastTarget = false;
        Assert.Empty(Hits(640, 360));
    }

    [Fact]
    public void AMaskCutsPicturesAndTaps()
    {
        var window = Add<Image>("window");
        // The margin widens the mask by 4 to the left and right, so it reaches 54 units from the
        // middle while the window itself ends at 50.
        window.Node.Add(new RectMask { Margin = new(4, 0) });
        var row = Add<Image>("row", window.Node);
        row.UINode.AnchoredPosition = new(80, 0);
        Step();

        // The row covers 30 to 130. At 40 both are hit, at 52 only the row, since the window has
        // ended, and at 60 the mask cuts off the row too.
        Assert.Equal([row, window], Hits(640 + 40, 360));
        Assert.Equal([row], Hits(640 + 52, 360));
        Assert.Empty(Hits(640 + 60, 360));
        Assert.Equal(2, _canvas.DrawCount);

        // Now the row begins at 60, wholly outside the mask, and its draw is dropped.
        row.UINode.AnchoredPosition = new(110, 0);
        Step();
        Assert.Equal(1, _canvas.DrawCount);
    }

    [Fact]
    public void AGroupFadesAllBelowItAndHidesThemAtZero()
    {
        var group = new UINode("Group").Add<CanvasGroup>();
        group.Node.SetParent(_canvas.Node);
        var image = Add<Image>("image", group.Node);
        Step();
        Assert.Equal(1, _canvas.DrawCount);

        group.Alpha = 0;
        Step();
        Assert.Equal(0, _canvas.DrawCount);

        // Out from under the group, the image is drawn again although the group's alpha is still
        // 0.
        image.Node.SetParent(_canvas.Node);
        Step();
        Assert.Equal(1, _canvas.DrawCount);
    }

    [Fact]
    public void GraphicsFollowACanvasThatComesAndGoesAboveThem()
    {
        var panel = new UINode("Panel");
        panel.SetParent(_canvas.Node);
        var image = Add<Image>("image", panel);
        Step();
        // The image isn't touched; it must find out by itself that a nearer canvas now draws it,
        // and return to the outer one when that canvas is destroyed.
        var inner = panel.Add(new Canvas { OverrideSorting = true });
        Step();
        Assert.Equal((0, 1), (_canvas.DrawCount, inner.DrawCount));

        image.CanvasRenderer.Tint = Color.Clear;
        Step();
        Assert.Equal((0, 0), (_canvas.DrawCount, inner.DrawCount));

        image.CanvasRenderer.Tint = Color.White;
        inner.Destroy();
        Step(2);
        Assert.Equal(1, _canvas.DrawCount);
    }

    List<Graphic> Hits(float x, float y)
    {
        var hits = new List<Graphic>();
        Canvases.Hit(new(x, y), hits);
        return hits;
    }

    T Add<T>(string name, Node? parent = null) where T : Component, new()
    {
        var node = new UINode(name);
        // The parent is set before the component is added, so the component finds its canvas from
        // the start.
        node.SetParent(parent ?? _canvas.Node);
        return node.Add<T>();
    }

    static void AssertNear(Vector2 expected, Vector2 actual, float tolerance = 0.02f)
    {
        Assert.Equal(expected.X, actual.X, tolerance);
        Assert.Equal(expected.Y, actual.Y, tolerance);
    }

    sealed class CountingGraphic : Graphic
    {
        public int Built { get; private set; }

        public override void FillMesh(MeshBuilder mesh)
        {
            Built++;
            // Keeps the usual mesh, so that counting doesn't change what is drawn.
            base.FillMesh(mesh);
        }
    }
}
