/*
 * Draws through a hidden window's OpenGL device into a picture of 64 by 32 and compares single
 * pixels with expected colors. The constructor starts the runtime and aims a camera at the picture
 * so that one world unit is one pixel. A test puts a drawable into Camera.Drawables, often a
 * canvas filled by AddQuad, then calls Step to draw and AssertPixel to read the result back.
 * Dispose stops the runtime before it closes the window whose graphics the runtime uses.
 */
using SkiaSharp;

namespace Tomoshibi.Engine.Tests;

/// <summary>Draws real pictures, out of sight, and looks at their pixels.</summary>
public sealed class GlDeviceTests : IDisposable
{
    /// <summary>
    /// Two triangles over four corners. With the corners in AddQuad's order both wind clockwise for
    /// the camera.
    /// </summary>
    static readonly int[] s_quad = [0, 1, 2, 2, 3, 0];

    readonly GameWindow _window = new("Test", 64, 32, isHidden: true);
    readonly RenderTexture _picture = new(64, 32);
    readonly Camera _camera;

    public GlDeviceTests()
    {
        Runtime.Start(new RuntimeOptions { Graphics = _window.Graphics, ScreenWidth = 64, ScreenHeight = 32 });
        // From the middle of the picture, a half height of 16 shows y from 0 to 32, and with the
        // 2:1 shape x from 0 to 64.
        _camera = new Node("Camera") { LocalPosition = new(32, 16, -10) }.Add<Camera>();
        _camera.Orthographic = true;
        _camera.OrthographicSize = 16;
        _camera.Target = _picture;
    }

    public void Dispose()
    {
        Runtime.Stop();
        _window.Dispose();
    }

    [Fact]
    public void CanvasGraphicsLieWhereTheyBelongWithStraightAlpha()
    {
        // Red is not multiplied by alpha here; over black, the blending must give 255 * 128 / 255
        // = 128.
        var half = new Color32(255, 0, 0, 128);
        Show(batch => AddQuad(batch, new("UI/Default"), new Rect(0, 0, 32, 16), half));

        Step();

        AssertPixel(2, 2, 128, 0, 0);
        AssertPixel(30, 14, 128, 0, 0);
        AssertPixel(34, 2, 0, 0, 0);
        AssertPixel(2, 18, 0, 0, 0);
    }

    [Fact]
    public void SplitAlphaTakesColorFromOneTextureAndAlphaFromTheOther()
    {
        var color = new Texture(2, 1) { Filter = TextureFilter.Nearest };
        // The left texel is green and the right one blue, both opaque. The alpha texture has an
        // opaque row 0 and an empty row 1, so the quad vanishes from y 16 on. Nearest filtering
        // keeps the texels from mixing at the tested pixels.
        color.Write(0, 0, 2, 1, [0, 200, 0, 255, 0, 0, 200, 255]);
        var alpha = new Texture(1, 2, TextureFormat.Alpha) { Filter = TextureFilter.Nearest };
        alpha.Write(0, 0, 1, 2, [255, 0]);
        Show(batch => AddQuad(batch, new("UI/DefaultSplitAlpha"), new Rect(0, 0, 64, 32), Color.White, color, alpha));

        Step();

        AssertPixel(10, 5, 0, 200, 0);
        AssertPixel(50, 5, 0, 0, 200);
        AssertPixel(10, 25, 0, 0, 0);
    }

    [Fact]
    public void DecodedPicturesAreDrawnAlsoWhenTheirPixelsHaveLeftTheMemory()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(1, 1, SKColorType.Rgba8888));
        bitmap.SetPixel(0, 0, new SKColor(0, 200, 0));
        using var file = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        var texture = Texture.Decode(file.AsSpan());
        Show(batch => AddQuad(batch, new("UI/Default"), new Rect(0, 0, 64, 32), Color.White, texture));

        Step();
        // Draws once more, so that the check below covers a frame after the first use of the
        // texture as well.
        Step();

        AssertPixel(10, 5, 0, 200, 0);
        // Pixels can no longer be read, so the green above must come from the device's own copy.
        Assert.Throws<InvalidOperationException>(() => texture.Pixels.Length);
    }

    [Fact]
    public void EdgesWithinAPixelAreSmooth()
    {
        Show(batch => AddQuad(batch, new("UI/Default"), new Rect(0, 0, 10.5f, 32), Color.White));

        Step();

        AssertPixel(9, 5, 255, 255, 255);
        // Pixel 10 reaches from x 10 to 11 and the quad ends at 10.5, so half of white remains:
        // 127.5, within the tolerance of 128.
        AssertPixel(10, 5, 128, 128, 128);
        AssertPixel(11, 5, 0, 0, 0);
    }

    [Fact]
    public void ClipsCutInTheCanvasSpace()
    {
        // The clip keeps x from 16 to 32 and y from 8 to 16. Pixel (31, 15) is the last one
        // inside; (15, 9) and (17, 17) lie just beyond two of its edges.
        Show(batch => AddQuad(batch, new("UI/Default"), new Rect(0, 0, 64, 32), Color.White, clip: new Rect(16, 8, 16, 8)));

        Step();

        AssertPixel(17, 9, 255, 255, 255);
        AssertPixel(31, 15, 255, 255, 255);
        AssertPixel(15, 9, 0, 0, 0);
        AssertPixel(17, 17, 0, 0, 0);
    }

    [Fact]
    public void OnlyFacesThatWindClockwiseShowAndNearOnesHideFarOnes()
    {
        // The camera looks along z from -10, so the front at z 1 is nearer than the back at z 5.
        // The front covers x up to 32 only, which leaves the green back in sight at x 50.
        var back = new Mesh { Positions = [new(0, 0, 5), new(0, 32, 5), new(64, 32, 5), new(64, 0, 5)], SubMeshes = { s_quad } };
        // The same corners in the opposite sense, so this triangle shows the camera its rear side.
        var turned = new Mesh { Positions = back.Positions, SubMeshes = { new[] { 0, 2, 1 } } };
        var front = new Mesh { Positions = [new(0, 0, 1), new(0, 32, 1), new(32, 32, 1), new(32, 0, 1)], SubMeshes = { s_quad } };
        Show(new Model(
            new DrawItem { Geometry = front, Count = 6, Material = new("Missing") { RenderQueue = 1000 }, World = Matrix4x4.Identity },
            new DrawItem { Geometry = back, Count = 6, Material = new("Test/Green"), World = Matrix4x4.Identity },
            new DrawItem { Geometry = turned, Count = 3, Material = new("Missing"), World = Matrix4x4.CreateTranslation(0, 0, -6) }));

        Step();

        AssertPixel(10, 10, 255, 0, 255);
        AssertPixel(50, 10, 0, 255, 0);
    }

    [Fact]
    public void MirroredThingsShowTheirFrontToo()
    {
        var mesh = new Mesh { Positions = [new(0, 0, 0), new(0, 32, 0), new(20, 32, 0), new(20, 0, 0)], SubMeshes = { s_quad } };
        var (left, right) = (new MeshRenderer { Mesh = mesh }, new SkinnedMeshRenderer { Mesh = mesh });
        left.Materials = right.Materials = [new("Test/Green")];
        _ = new Node { Components = { left } };
        // Scaling x by -1 puts the mesh at x 44 to 64 and reverses the winding of its triangles,
        // which would hide them if the device didn't allow for it. One plain and one skinned
        // renderer take part, so both kinds are covered.
        _ = new Node { LocalPosition = new(64, 0, 0), LocalScale = new(-1, 1, 1), Components = { right } };

        Step();

        AssertPixel(10, 10, 0, 255, 0);
        AssertPixel(30, 10, 0, 0, 0);
        AssertPixel(50, 10, 0, 255, 0);
    }

    [Fact]
    public void PassesChangeTheWholePictureInOrder()
    {
        _camera.Background = new Color(0.2f, 0.4f, 0.6f);
        // Each pass mixes its color in by half. Red first gives (0.6, 0.2, 0.3), then black gives
        // (0.3, 0.1, 0.15), which is 77, 26, 38 in bytes. In the other order red would end at 140.
        _camera.Node.Add<Tint>().Over = new Color(1, 0, 0, 0.5f);
        _camera.Node.Add<Tint>().Over = new Color(0, 0, 0, 0.5f);

        Step();

        AssertPixel(5, 5, 77, 26, 38);
    }

    [Fact]
    public void CamerasThatKeepThePictureDrawOverItAlsoWithPasses()
    {
        _camera.Background = new Color(0, 0, 1);
        var over = new Node("Over") { LocalPosition = new(32, 16, -10) }.Add<Camera>();
        // The greater depth makes this camera draw second, over the blue of the first.
        over.Depth = 1;
        // Clears the depth but keeps the colors, so the right half, outside this camera's
        // viewport, must stay blue even though a pass copies whole pictures.
        over.Clear = ClearMode.Depth;
        over.Target = _picture;
        over.Viewport = new Rect(0, 0, 0.5f, 1);
        over.Node.Add<Tint>().Over = new Color(0, 1, 0, 1);

        Step();

        AssertPixel(10, 10, 0, 255, 0);
        AssertPixel(40, 10, 0, 0, 255);
    }

    [Fact]
    public void GraphicsMemoryIsFreedWhenItsOwnerIsGone()
    {
        var id = DrawWithPassingTexture();
        Assert.True(_window.Graphics.Gl.IsTexture(id));

        // The order matters: the texture must be collected and its finalizer finished before the
        // step, after which GL must no longer know the id.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        Step();

        Assert.False(_window.Graphics.Gl.IsTexture(id));
    }

    [Fact]
    public void ScreenshotsStandUpright()
    {
        // Without a target the camera draws to the screen, which is what SavePicture stores.
        _camera.Target = null;
        // World y points up, so y 16 to 32 is the upper half. Rows of the file count from the top,
        // so red is expected at row 5 and black at row 25.
        Show(batch => AddQuad(batch, new("UI/Default"), new Rect(0, 16, 64, 16), new Color(1, 0, 0)));
        Step();
        var file = Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid()}.png");

        Screen.SavePicture(file);

        using var picture = SkiaSharp.SKBitmap.Decode(file);
        File.Delete(file);
        Assert.Equal((64, 32), (picture.Width, picture.Height));
        Assert.Equal(new SkiaSharp.SKColor(255, 0, 0), picture.GetPixel(5, 5));
        Assert.Equal(new SkiaSharp.SKColor(0, 0, 0), picture.GetPixel(5, 25));
    }

    static void Step() => Runtime.Step(0.05);

    /// <summary>
    /// Uv (0, 0) lies at the area's Min, so row 0 of a texture appears at the smallest y. Without a
    /// main texture the white one leaves the vertex color as it is.
    /// </summary>
    static void AddQuad(
        UIBatch batch, Material material, Rect area, Color32 color, Texture? main = null, Texture? alpha = null, Rect? clip = null)
    {
        ReadOnlySpan<CanvasVertex> corners =
        [
            new() { Position = new(area.Min, 0), Color = color, Uv0 = new(0, 0), Uv1 = new(0, 0) },
            new() { Position = new(area.X, area.Max.Y, 0), Color = color, Uv0 = new(0, 1), Uv1 = new(0, 1) },
            new() { Position = new(area.Max, 0), Color = color, Uv0 = new(1, 1), Uv1 = new(1, 1) },
            new() { Position = new(area.Max.X, area.Y, 0), Color = color, Uv0 = new(1, 0), Uv1 = new(1, 0) },
        ];
        batch.Add(corners, s_quad, area, Matrix4x4.Identity, Color.White, new UILook(material, main ?? Texture.White, alpha, clip));
    }

    static void Show(Action<UIBatch> fill)
    {
        var batch = new UIBatch();
        fill(batch);
        Show(new Canvas(batch));
    }

    static void Show(IDrawable drawable) => Camera.Drawables.Add(drawable);

    // A method of its own, so that nothing on the stack keeps the texture.
    [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
    uint DrawWithPassingTexture()
    {
        var texture = new Texture(8, 8);
        // Using the texture in a copy makes the device create it in GL. It is then bound to unit
        // 0, where GL can be asked for its id.
        _window.Graphics.Copy(texture, _picture, new Rect(0, 0, 64, 32), null);
        _window.Graphics.BindTexture(0, texture);
        var id = (uint)_window.Graphics.Gl.GetInteger(Silk.NET.OpenGL.GetPName.TextureBinding2D);
        return id;
    }

    void AssertPixel(int x, int y, int red, int green, int blue)
    {
        // Four bytes a pixel and 64 pixels a row, with row 0 at world y 0: pixel (10, 5) starts at
        // byte (5 * 64 + 10) * 4 = 1320. Alpha is left out, and a difference of 1 is allowed for
        // rounding.
        var pixel = _window.Graphics.Read(_picture).AsSpan((y * 64 + x) * 4, 3).ToArray();
        Assert.True(
            Math.Abs(pixel[0] - red) <= 1 && Math.Abs(pixel[1] - green) <= 1 && Math.Abs(pixel[2] - blue) <= 1,
            $"Pixel {x}, {y} is {string.Join(", ", pixel)}, not {red}, {green}, {blue}.");
    }

    sealed class Canvas(UIBatch batch) : IDrawable
    {
        public Node Node { get; } = new("Canvas");

        public bool IsShown => true;

        public void Draw(DrawList list, Camera camera) => batch.AddTo(list, Matrix4x4.Identity, 0);
    }

    sealed class Model(params DrawItem[] items) : IDrawable
    {
        public Node Node { get; } = new("Model");

        public bool IsShown => true;

        public void Draw(DrawList list, Camera camera)
        {
            foreach (var item in items) list.Add(item);
        }
    }

    sealed class Tint : ImagePass
    {
        readonly Material _material = new("Image/Blur");

        public Color Over;

        protected override void Apply(RenderTexture source, RenderTexture target)
        {
            // Set on every call, because the tests assign Over only after the pass has been added
            // to the camera.
            _material.SetColor("_OverColor", Over);
            Graphics.Copy(source, target, _material);
        }
    }
}
