namespace Tomoshibi;

/// <summary>The plate over a unit: its hit points, its gauge and its conditions.</summary>
public sealed class UnitHUD : Component
{
    /// <param name="lookupCamera">Sees the unit.</param>
    /// <param name="uiCamera">Sees the plate.</param>
    /// <param name="rootTransform">Where the plates are.</param>
    public void Init(Camera? lookupCamera, Camera? uiCamera, UINode rootTransform, UnitController unit)
    {
    }
}
