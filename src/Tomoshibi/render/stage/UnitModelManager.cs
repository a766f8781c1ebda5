namespace Tomoshibi;

/// <summary>The stage on which menus show figures.</summary>
public sealed class UnitModelManager : Component
{
    static UnitModelManager? s_instance;

    readonly List<UnitControllerPose> _CreateUnitList = [];

    [Saved] Node? _ModelRoot;

    /// <summary>The first stage that came up.</summary>
    public static UnitModelManager? Instance => s_instance.OrNull();

    public IReadOnlyList<UnitControllerPose> UnitList => _CreateUnitList;

    /// <summary>Where models go for which nobody says it.</summary>
    public Node? ModelRoot
    {
        get => _ModelRoot;
        set => _ModelRoot = value;
    }

    /// <summary>A model has been asked for and isn't there yet.</summary>
    public bool IsModelLoading { get; set; }

    /// <summary>Puts a model in the place of all others, which stay until it is there.</summary>
    public void CreateOnlyUnit(
        UnitModelData model, UnitMotionType firstMotion, bool autoIdle, Node? modelParent = null,
        Action<UnitControllerPose>? onComplete = null, bool singleMotion = false) => throw new NotImplementedException();

    /// <summary>Puts a model beside the others.</summary>
    public void CreateUnitModel(
        UnitModelData model, UnitMotionType firstMotion, bool autoIdle, Node? modelParent = null,
        Action<UnitControllerPose>? onComplete = null) => throw new NotImplementedException();

    /// <summary>A routine that loads what a model needs, and shows nothing.</summary>
    public IEnumerator PreloadLocalUnit(UnitModelData model) => throw new NotImplementedException();

    /// <summary>Ends the loading, and clears the stage.</summary>
    public void Release() => throw new NotImplementedException();

    public void StopLoadModel() => throw new NotImplementedException();

    public void ReleaseModels() => throw new NotImplementedException();

    public void PlayMotion(string motionName, int index, bool autoRelax, float fade) => throw new NotImplementedException();

    public void OnFaceChange(float value) => throw new NotImplementedException();

    protected override void OnCreated()
    {
        if (!s_instance.Alive()) s_instance = this;
    }
}
