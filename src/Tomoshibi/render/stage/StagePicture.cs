namespace Tomoshibi;

/// <summary>
/// A stage as part of a page, with things before and behind it: its camera draws into this picture, which lies where the
/// camera's viewport is on the screen. The figure can be turned, brought nearer and tapped. It needs a <see cref="UnitFactory"/>
/// in the scene.
/// </summary>
public sealed class StagePicture : Component
{
    // Out of sight of other stages.
    static readonly Vector3 s_place = new(-1000, 0, 0);

    public RawImage _Picture = null!;

    /// <summary>The part of the screen's width that the stage has while other things lie beside it.</summary>
    public float _Width = 1;

    /// <summary>Width by height of the least that the stage shows: where it has less room, the figure is smaller.</summary>
    public float _NarrowestView;

    Node? _stage;

    public UnitModelManager Manager => Stage.Get<UnitModelManager>()!;

    public UnitModelStand Stand => Stage.GetInChildren<UnitModelStand>()!;

    public ModelOrbitController Orbit => Stage.GetInChildren<ModelOrbitController>()!;

    public UnitModelAdjustViewport Viewport => Stage.GetInChildren<UnitModelAdjustViewport>()!;

    Node Stage => _stage.Alive() ? _stage : _stage = Build();

    protected override void OnShown() => Stage.Active = true;

    protected override void OnHidden()
    {
        if (_stage.Alive()) _stage.Active = false;
    }

    protected override void OnLateFrame() => Adjust(Stage.GetInChildren<Camera>()!);

    protected override void OnDestroyed()
    {
        _stage.Destroy();
        _Picture.Texture.Destroy();
    }

    Node Build()
    {
        var stage = ModelStageTemplate.Build(new Rect(0, 0, _Width, 1), depth: -10, s_place);
        var camera = stage.GetInChildren<Camera>()!;
        (camera.Clear, camera.Background) = (ClearMode.Color, Color.Clear);
        camera.Node.Add(new PointerCamera { IsTargetOnScreen = true });
        Adjust(camera);
        return stage;
    }

    void Adjust(Camera camera)
    {
        if (camera.Target is not { } target || target.Width != Screen.Width || target.Height != Screen.Height)
        {
            _Picture.Texture.Destroy();
            _Picture.Texture = camera.Target = new RenderTexture(Screen.Width, Screen.Height) { Name = "Stage" };
        }

        var shape = camera.Viewport.Width * Screen.Width / (camera.Viewport.Height * Screen.Height);
        camera.FieldOfView = ModelStageTemplate.FieldOfView * Math.Max(1, _NarrowestView / shape);
        _Picture.UvRect = camera.Viewport;
        (UINode.AnchorMin, UINode.AnchorMax) = (camera.Viewport.Min, camera.Viewport.Max);
    }
}
