/*
 * Checks how a camera turns world points into pixels and back, and in what order cameras draw. The
 * geometry tests use the camera that the constructor makes anew for each test. The drawing test
 * starts the runtime with a device that draws nothing, puts a model into Camera.Drawables, and
 * reads from a list which cameras called its Draw during a step.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class CameraTests : EngineTest
{
    readonly Camera _camera;

    public CameraTests() => _camera = new Node("Camera").Add<Camera>();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PointsGoToTheScreenAndBack(bool orthographic)
    {
        _camera.Orthographic = orthographic;
        _camera.Viewport = new Rect(0.5f, 0, 0.5f, 1);
        _camera.Node.Position = new Vector3(3, 2, -10);
        _camera.Node.EulerAngles = new Vector3(10, 20, 0);
        var point = new Vector3(4, 1, 5);

        var pixel = _camera.WorldToScreen(point);

        Assert.InRange(Vector3.Distance(point, _camera.ScreenToWorld(pixel)), 0, 0.001f);
        var (origin, direction) = _camera.ScreenToRay(new Vector2(pixel.X, pixel.Y));
        // The cross product with the ray's direction vanishes when the point lies on the ray,
        // however far along.
        Assert.InRange(Vector3.Cross(point - origin, direction).Length(), 0, 0.001f);
    }

    [Fact]
    public void RightAndUpOnTheScreenAreRightAndUpInTheWorld()
    {
        // The middle of a 1280 by 720 screen; Z carries the distance of 10, which ScreenToWorld
        // needs for the way back.
        Assert.Equal(new Vector3(640, 360, 10), _camera.WorldToScreen(new Vector3(0, 0, 10)));
        var pixel = _camera.WorldToScreen(new Vector3(1, 2, 10));
        Assert.True(pixel is { X: > 640, Y: > 360 });
    }

    [Fact]
    public void AspectFollowsThePixelsUnlessSet()
    {
        _camera.Viewport = new Rect(0, 0, 0.5f, 1);
        Assert.Equal(640 / 720f, _camera.Aspect);
        _camera.Aspect = 2;
        Assert.Equal(2, _camera.Aspect);
    }

    [Fact]
    public void CamerasDrawByDepthAndOnlyTheirLayers()
    {
        var drawn = new List<string>();
        Runtime.Start(new RuntimeOptions { Graphics = new NotingDevice() });
        Camera.Drawables.Add(new Model(new Node("hero") { Layer = 3 }, drawn));
        new Node("front").Add<Camera>().Depth = 2;
        // All bits but the third, which is the hero's layer, so this camera must not draw it.
        new Node("blind").Add<Camera>().LayerMask = ~(1 << 3);
        var back = new Node("back").Add<Camera>();

        Runtime.Step(0.05);
        Assert.Equal(["hero by back", "hero by front"], drawn);

        back.Enabled = false;
        Runtime.Step(0.05);
        // The first two entries stem from the step before, as the list is not emptied.
        Assert.Equal("hero by front", Assert.Single(drawn.Skip(2)));
    }

    sealed class Model(Node node, List<string> drawn) : IDrawable
    {
        public Node Node => node;

        public bool IsShown => true;

        public void Draw(DrawList list, Camera camera) => drawn.Add($"{node.Name} by {camera.Node.Name}");
    }
}
