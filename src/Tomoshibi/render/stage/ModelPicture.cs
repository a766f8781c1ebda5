namespace Tomoshibi;

/// <summary>
/// Models as part of a page, with things before and behind them: they stand on a little stage far from everything else, whose
/// camera draws into this picture. It needs a <see cref="UnitFactory"/> in the scene.
/// </summary>
public abstract class ModelPicture : Component
{
    const float PixelsPerUnit = 1.5f;
    const float Apart = 50;

    static int s_stages;

    public RawImage _Picture = null!;

    Node? _stage;

    protected bool HasStage => _stage.Alive();

    protected Node Stage => _stage.Alive() ? _stage : _stage = Build();

    /// <summary>What stands on the stage, which is seen from the front.</summary>
    protected abstract Node BuildStage(Camera camera);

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
        _Picture.Texture = camera.Target = new RenderTexture(width, height) { Name = Node.Name };
    }

    Node Build()
    {
        var camera = new Camera { Background = Color.Clear, LayerMask = LayerSettings.Unit_Mask, Orthographic = true, Near = 0.1f, Far = 10, Depth = -10 };
        Fit(camera);
        var stage = BuildStage(camera);
        // Far from the other stages, or their cameras would see each other's figures.
        stage.LocalPosition = new(1000 + s_stages++ % 16 * Apart, 0, 0);
        return stage;
    }
}
