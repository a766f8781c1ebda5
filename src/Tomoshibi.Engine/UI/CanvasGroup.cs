namespace Tomoshibi.Engine;

/// <summary>Fades everything below its node together, and can switch it off for taps.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha = 1;

    /// <summary>Off: the controls below show their disabled state and ignore taps.</summary>
    public bool Interactable = true;

    /// <summary>Off: taps pass through to what lies behind.</summary>
    public bool BlocksRaycasts = true;

    /// <summary>The groups above have no say here.</summary>
    public bool IgnoreParentGroups;

    protected override void OnShown() => Canvases.MarkAllChanged();
}
