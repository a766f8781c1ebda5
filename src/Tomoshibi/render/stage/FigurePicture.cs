namespace Tomoshibi;

/// <summary>A figure as part of a page.</summary>
public sealed class FigurePicture : ModelPicture
{
    // A figure is 1.2 high; the rest is room for hats, flames, weapons and steps.
    const float ViewHeight = 1.7f;
    // Figures on a stand celebrate: they jump, with the weapon raised.
    const float ViewWithStand = 2;
    const float ViewFromAbove = 12;
    const float LongestLoad = 10;

    /// <summary>Degrees to the figure's left from which it is seen.</summary>
    public float _Turn;

    /// <summary>It stands on the pedestal of its rarity, and is seen a little from above.</summary>
    public bool _HasStand;

    /// <summary>Gives the stage its figure.</summary>
    public UnitModelManager Manager => Stage.Get<UnitModelManager>()!;

    UnitModelStand? Stand => Stage.GetInChildren<UnitModelStand>(includeInactive: true);

    /// <summary>Shows one of the player's units, at rest if nothing else is said.</summary>
    public void Show(Unit unit, UnitMotionType motion = UnitMotionType.IdleRelax, bool autoIdle = false)
    {
        var rarity = UnitManager.GetRarity(unit.mst_id);
        if (Manager.UnitList.Count == 0) Stand?.Show(rarity);
        Manager.CreateOnlyUnit(AvatarChangeMenuView.GetUnitModelData(unit), motion, autoIdle, onComplete: _ => Stand?.Show(rarity));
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
        if (!HasStage) return;

        Manager.Release();
        Stand?.Clear();
    }

    protected override Node BuildStage(Camera camera)
    {
        var figure = new Node("Figure") { LocalEulerAngles = new(0, 180 - _Turn, 0) };
        camera.OrthographicSize = ViewHeight / 2;
        var view = new Node("Camera") { LocalPosition = new(0, ViewHeight / 2 - 0.06f, -4), Components = { camera } };
        var stage = new Node("FigureStage")
        {
            Components = { new UnitModelManager { ModelRoot = figure, TapUnitAction = false } },
            Children = { figure, view },
        };
        if (!_HasStand) return stage;

        camera.OrthographicSize = ViewWithStand / 2;
        (view.LocalPosition, view.LocalEulerAngles) = (new(0, 1.635f, -4), new(ViewFromAbove, 0, 0));
        stage.Children.Add(Pedestal.MakeStand());
        return stage;
    }
}
