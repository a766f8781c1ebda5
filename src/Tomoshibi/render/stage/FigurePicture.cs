namespace Tomoshibi;

/// <summary>
/// A figure as part of a page, with things before and behind it: it stands on a little stage far from everything else, and its
/// camera draws into this picture. It needs a <see cref="UnitFactory"/> in the scene.
/// </summary>
public sealed class FigurePicture : Component
{
    const float PixelsPerUnit = 1.5f;

    // A figure is 1.2 high; the rest is room for hats, weapons and steps.
    const float ViewHeight = 1.5f;
    const float ViewWithStand = 1.6f;
    const float ViewFromAbove = 12;
    const float Apart = 50;
    const float LongestLoad = 10;

    static int s_stages;

    public RawImage _Picture = null!;

    /// <summary>Degrees to the figure's left from which it is seen.</summary>
    public float _Turn;

    /// <summary>It stands on the pedestal of its rarity, and is seen a little from above.</summary>
    public bool _HasStand;

    Node? _stage;

    /// <summary>Gives the stage its figure.</summary>
    public UnitModelManager Manager => Stage.Get<UnitModelManager>()!;

    Node Stage => _stage.Alive() ? _stage : _stage = Build();

    /// <summary>Shows one of the player's units at rest.</summary>
    public void Show(Unit unit)
    {
        Manager.CreateOnlyUnit(AvatarChangeMenuView.GetUnitModelData(unit), UnitMotionType.IdleRelax, autoIdle: false, onComplete: _ =>
        {
            if (Stage.GetInChildren<UnitModelStand>() is not { } stand) return;

            stand.Clear();
            stand.SetRarity(UnitManager.GetRarity(unit.mst_id));
        });
    }

    /// <summary>For a routine: until the figure is there, or too long in coming.</summary>
    public IEnumerator WaitForFigure()
    {
        for (var end = Time.RealNow + LongestLoad; Manager.IsModelLoading && Time.RealNow < end;) yield return null;
    }

    /// <summary>The figure is glad, if there is one.</summary>
    /// <param name="autoRelax">Afterwards it rests by itself.</param>
    public void Celebrate(bool autoRelax = false) => Manager.PlayMotion("celebration", 0, autoRelax, fade: 0.2f);

    /// <summary>Leaves the stage empty.</summary>
    public void Clear()
    {
        if (_stage.Alive()) Manager.Release();
    }

    protected override void OnShown() => Stage.Active = true;

    protected override void OnHidden()
    {
        if (_stage.Alive()) _stage.Active = false;
    }

    protected override void OnRectChanged()
    {
        if (_stage.Alive()) Fit(_stage.GetInChildren<Camera>(includeInactive: true)!);
    }

    protected override void OnDestroyed()
    {
        _stage.Destroy();
        _Picture.Texture.Destroy();
    }

    void Fit(Camera camera)
    {
        var (width, height) = ((int)(UINode.Size.X * PixelsPerUnit), (int)(UINode.Size.Y * PixelsPerUnit));
        if (camera.Target is { } picture && picture.Width == width && picture.Height == height) return;

        _Picture.Texture.Destroy();
        _Picture.Texture = camera.Target = new RenderTexture(width, height) { Name = "Figure" };
    }

    Node Build()
    {
        var figure = new Node("Figure") { LocalEulerAngles = new(0, 180 - _Turn, 0) };
        var camera = new Camera
        {
            Background = Color.Clear, LayerMask = LayerSettings.Unit_Mask,
            Orthographic = true, OrthographicSize = ViewHeight / 2, Near = 0.1f, Far = 10, Depth = -10,
        };
        Fit(camera);
        var view = new Node("Camera") { LocalPosition = new(0, ViewHeight / 2 - 0.06f, -4), Components = { camera } };
        var stage = new Node("FigureStage")
        {
            // Each is alone.
            LocalPosition = new(1000 + s_stages++ % 16 * Apart, 0, 0),
            Components = { new UnitModelManager { ModelRoot = figure, TapUnitAction = false } },
            Children = { figure, view },
        };
        if (!_HasStand) return stage;

        camera.OrthographicSize = ViewWithStand / 2;
        (view.LocalPosition, view.LocalEulerAngles) = (new(0, 1.43f, -4), new(ViewFromAbove, 0, 0));
        stage.Children.Add(Pedestal.MakeStand());
        return stage;
    }
}
