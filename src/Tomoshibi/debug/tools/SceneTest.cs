/*
 * Tries out replacing, stacking and unloading scenes through a SceneController. Build hands the
 * controller two small scenes, which are declared further down, and binds its methods to the
 * buttons. LetIn passes the tester's go-ahead on to the controller. The text at the side lists the
 * scenes that are there, and each small scene carries a button that loads this one again.
 */
namespace Tomoshibi;

/// <summary>Loads small scenes beside this one or in its place. What has been loaded waits until it is let in.</summary>
public sealed class SceneTest : Component
{
    public const string SceneName = "test_scenes";

    /// <summary>
    /// Both names are used twice, in the controller's data and in the Scene attributes below; the
    /// constants keep the two equal.
    /// </summary>
    const string Lantern = "test_scene_lantern";
    const string Gate = "test_scene_gate";

    public SceneController _Controller = null!;

    /// <summary>Which scenes are there.</summary>
    public Text _Loaded = null!;

    public void LetIn() => _Controller.LetIn();

    protected override void OnStarted() => ScreenFade.Instance?.FadeIn();

    /// <summary>
    /// Read anew at every frame, so scenes that come or go by any route show up without a notice to
    /// this component.
    /// </summary>
    protected override void OnFrame() => _Loaded.Value = string.Join('\n', Scenes.All.Select(static scene => scene.Name));

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var controller = new SceneController
        {
            _SceneData = [new SceneData { SceneName = Lantern, IsUse = true }, new SceneData { SceneName = Gate, IsUse = true }],
        };
        var test = new SceneTest { _Controller = controller, _Loaded = Theme.Caption("", alignment: Alignment.TopLeft).Sized(400, 300).At(Point.TopLeft, 560, -90) };
        (string Name, Action Press)[] buttons =
        [
            ("この場面と入れかえる", controller.Button_NewScene), ("一つ重ねる", controller.Button_AddSceneSingle), ("もう一つ重ねる", controller.Button_AddSceneSingleOverlap),
            ("すべて重ねる", controller.Button_AddScene), ("重ねたものをはずす", controller.Button_UnloadScene), ("待っているものを入れる", test.LetIn),
        ];
        return
        [
            new Node("Scenes") { Components = { controller } },
            .. ToolTemplate.Around(test, [test._Loaded, .. buttons.Select(static (button, row) =>
                Theme.Button(button.Name, button.Press, ButtonLook.Paper).Sized(480, 58).At(Point.TopLeft, 40, -90 - row * 68))]),
        ];
    }

    [Scene(Lantern)]
    static IEnumerable<Node> BuildLantern() => BuildSmall("IconLantern", "灯り", Point.BottomRight);

    [Scene(Gate)]
    static IEnumerable<Node> BuildGate() => BuildSmall("IconHome", "門", Point.TopRight);

    // A scene that has replaced all others needs a way back of its own.
    static IEnumerable<Node> BuildSmall(string sign, string name, Vector2 corner)
    {
        var way = new WayBack();
        // The offsets point inwards from the corner: a coordinate of 1 gives -40 * (2 - 1) = -40,
        // and 0 gives -40 * (0 - 1) = 40.
        var card = Theme.Panel(260, 200).At(corner, -40 * (corner.X * 2 - 1), -40 * (corner.Y * 2 - 1)).With(
            Theme.Picture(sign, Theme.Flame).Sized(64, 64).At(Point.Top, 0, -24), Theme.Label(name).Sized(200, 30).At(Point.Center, 0, -6),
            Theme.Button("戻る", way.Go, ButtonLook.Night).Sized(160, 48).At(Point.Bottom, 0, 20));
        // Each small scene brings its own canvas, with order 1 to lie above canvases of a lower
        // order. The way back sits on the same node, so it goes when the scene goes.
        return [new UINode(name) { Components = { new Canvas { SortingOrder = 1 }, way }, Children = { card } }];
    }

    sealed class WayBack : Component
    {
        public void Go() => Scenes.Load(SceneName);
    }
}
