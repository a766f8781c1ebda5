namespace Tomoshibi;

/// <summary>The camera of a battle: shots lie on its layers, and the highest one films. For now nothing does.</summary>
public sealed class CameraController : Component
{
    static CameraController? s_instance;

    public static CameraController? instance => s_instance.OrNull();

    /// <summary>Puts a copy of a shot on a layer, in place of the one that was there.</summary>
    public CameraFunction? SetLayer(int l, CameraFunction function, bool playerSide) => null;

    /// <summary>The same, placed like a node: the unit whose shot it is.</summary>
    public CameraFunction? SetLayer(int l, CameraFunction function, Node tf, bool playerSide) => null;

    public CameraFunction? GetLayer(int l) => null;

    public void ShowMapField()
    {
    }

    /// <param name="flatBase">What is shown instead has a flat floor.</param>
    public void HideMapField(bool flatBase)
    {
    }

    public Camera? CurrentCamera() => null;

    protected override void OnCreated() => s_instance = this;
}
