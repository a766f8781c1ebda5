/*
 * Builds one turning village and shows it in several cells, each with its own render texture and
 * one or more cameras. The local function Camera makes a camera's node and collects it in a list;
 * Film points cameras at a texture and wraps that in a picture for the page. The page must be
 * built before the scene's nodes are returned, because building it is what fills the list. Turn
 * moves the village only, so the cameras stand still.
 */
namespace Tomoshibi.Gallery;

/// <summary>One small village of blocks, seen by cameras that each draw into a texture.</summary>
static class CameraScene
{
    /// <summary>
    /// Layers are numbers here, but a camera's mask takes bits: 1 &lt;&lt; HouseLayer lets only the
    /// houses through, without ground or trees.
    /// </summary>
    const int HouseLayer = 1;
    const int TreeLayer = 2;

    static readonly Color s_sky = new(0.75f, 0.86f, 0.93f);

    [Scene("Cameras")]
    static IEnumerable<Node> Build()
    {
        var village = new Node("Village") { Components = { new Turn() } };
        village.Children.Add(Blocks.Block(Page.Paper, 0, new(0, -0.1f, 0), new(9, 0.2f, 9)));
        for (var i = 0; i < 5; i++)
        {
            // Five places 72 degrees apart. The trees use (cos, -sin), a quarter turn further,
            // which puts them 18 degrees from the nearest house instead of behind it.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            village.Children.Add(Blocks.Block(Page.Lamp, HouseLayer, new(sin * 2.6f, 0.6f, cos * 2.6f), new(1.2f)));
            // The walls reach up to 0.6 + 0.6 = 1.2, which is where the roof begins: 1.35 - 0.15.
            village.Children.Add(Blocks.Block(Page.Dusk, HouseLayer, new(sin * 2.6f, 1.35f, cos * 2.6f), new(1.5f, 0.3f, 1.5f)));
            village.Children.Add(
                Blocks.Block(new Color(0.45f, 0.62f, 0.36f), TreeLayer, new(cos * 3.9f, 0.8f, -sin * 3.9f), new(0.5f, 1.6f, 0.5f)));
        }

        var cameras = new List<Node>();
        var page = Page.Of(new(300, 330),
        [
            Show("With perspective", Camera()),
            Show("Without perspective", Camera(new() { Orthographic = true, OrthographicSize = 4.4f, Background = s_sky })),
            Show("Only the layer of the houses", Camera(new() { LayerMask = 1 << HouseLayer, Background = s_sky })),
            Show("Blurred", Camera(pass: new Soften { Reach = 0.012f })),
            Show("Softened and tinted", Camera(pass: new Soften { Reach = 0.004f, Over = Page.Dusk.WithAlpha(0.6f) })),
            Show("A second view in the corner", Camera(), Camera(new()
            {
                Depth = 1,
                Viewport = new(0.66f, 0.62f, 0.3f, 0.34f),
                Background = Page.Dusk,
                FieldOfView = 20,
            })),
            Square(),
            Show("In the middle of the three others", Middle()),
        ]);
        return [village, .. cameras, .. page];

        // The target is twice as wide as its place on the page.
        UINode Square()
        {
            // The texture is 1104 by 552 but is shown at 276 by 276, so the picture is squeezed to
            // half its width.
            var camera = Camera();
            camera.Node.Add(new OverScreenCamera { m_DstCamera = camera });
            var picture = Film(new(1104, 552), camera);
            return Page.Cell("Square, whatever it draws into", new UINode("Square") { AnchoredPosition = new(0, 10), Size = new(276, 276), Components = { picture } });
        }

        // The others stand in its corner.
        Camera[] Middle()
        {
            Vector3[] places = [new(-7, 3, -4), new(0, 9, -3), new(7, 3, -4)];
            var others = places.Select((place, i) =>
            {
                // The three views start at 0.02, 0.35 and 0.68 and are 0.3 wide, so they do not
                // touch. Depth 1 puts them over the large view, which shares their texture.
                var camera = Camera(new() { Depth = 1, Viewport = new(0.02f + i * 0.33f, 0.74f, 0.3f, 0.24f), Background = Page.Dusk });
                camera.Node.Position = place;
                // Needs the position set first, since the direction is worked out from it.
                camera.Node.LookAt(Vector3.Zero);
                return camera;
            }).ToArray();
            var middle = Camera(new() { FieldOfView = 80, Background = s_sky });
            // The mean of the three places: (0, 5, -3.67). The rotations are blended with equal
            // weights, so the others must have been turned by now.
            middle.Node.Position = places.Aggregate(Vector3.Add) / places.Length;
            middle.Node.Rotation = QuaternionUtil.ExpMap([.. others.Select(static other => other.Node.Rotation)], [1, 1, 1], useInverseCosTheta: true);
            return [middle, .. others];
        }

        Camera Camera(Camera? camera = null, ImagePass? pass = null)
        {
            camera ??= new() { Background = s_sky };
            // From a height of 6, looking 38 degrees down meets the ground about 7.7 ahead, close
            // to the village's middle at z = 0. Middle overwrites this pose.
            var node = new Node("Camera") { LocalPosition = new(0, 6, -7.5f), LocalEulerAngles = new(38, 0, 0), Components = { camera } };
            if (pass is not null) node.Components.Add(pass);
            cameras.Add(node);
            return camera;
        }
    }

    static UINode Show(string label, params Camera[] cameras) => Page.Cell(label, Page.Inside(Film(new(552, 576), cameras)));

    static RawImage Film(RenderTexture picture, params Camera[] cameras)
    {
        // Cameras of one cell share the texture, and their Depth and Viewport decide how they
        // share it.
        foreach (var camera in cameras) camera.Target = picture;
        return new() { Texture = picture };
    }

    sealed class Turn : Component
    {
        /// <summary>
        /// Taken from the clock and not added up, so the speed does not depend on the frame rate:
        /// 20 degrees a second, a full turn in 18.
        /// </summary>
        protected override void OnFrame() => Node.LocalEulerAngles = new(0, (float)Time.Now * 20, 0);
    }

    /// <summary>Blurs across, then up, and lays a colour over the picture.</summary>
    sealed class Soften : ImagePass
    {
        /// <summary>
        /// One for each pass, so that two blurred cells do not overwrite each other's reach.
        /// </summary>
        readonly Material _material = new("Image/Blur");

        /// <summary>As a part of the picture's width.</summary>
        public float Reach;

        public Color Over = Color.Clear;

        protected override void Apply(RenderTexture source, RenderTexture target)
        {
            // The step between works at half size, and the borrowed texture is given back once the
            // second blur has read it.
            var half = RenderTexture.Borrow(source.Width / 2, source.Height / 2);
            Blur(source, half, new Vector4(Reach, 0, 0, 0), Color.Clear);
            // Reach is a part of the width, but this offset is a part of the height. At 552 by
            // 576, 0.012 becomes 0.0115, about 6.6 pixels either way. The colour comes only here,
            // otherwise it would be laid on twice.
            Blur(half, target, new Vector4(0, Reach * source.Width / source.Height, 0, 0), Over);
            RenderTexture.GiveBack(half);
        }

        void Blur(Texture source, RenderTexture target, Vector4 reach, Color over)
        {
            // Both blurs use the same material, so both values are set anew before each copy.
            _material.SetVector("_Offset", reach);
            _material.SetColor("_OverColor", over);
            Graphics.Copy(source, target, _material);
        }
    }
}
