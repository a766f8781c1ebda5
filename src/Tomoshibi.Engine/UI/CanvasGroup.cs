namespace Tomoshibi.Engine;

/// <summary>Fades everything below its node together, and can switch it off for taps.</summary>
public sealed class CanvasGroup : Component
{
    [Saved] bool _interactable = true;

    public float Alpha = 1;

    /// <summary>Off: the controls below show their disabled state and ignore taps.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (Change(ref _interactable, value) && IsShown) TellControls();
        }
    }

    /// <summary>Off: taps pass through to what lies behind.</summary>
    public bool BlocksRaycasts = true;

    /// <summary>The groups above have no say here.</summary>
    public bool IgnoreParentGroups;

    /// <summary>Whether the groups on this node and above it let its controls answer.</summary>
    internal static bool IsInteractable(Node node)
    {
        for (var place = node; place is not null; place = place.Parent)
        {
            foreach (var component in place.Components)
            {
                if (component is not CanvasGroup { IsShown: true } group) continue;
                if (!group._interactable) return false;
                if (group.IgnoreParentGroups) return true;
            }
        }

        return true;
    }

    protected override void OnShown()
    {
        Canvases.MarkAllChanged();
        if (!_interactable) TellControls();
    }

    protected override void OnHidden()
    {
        if (!_interactable) TellControls();
    }

    void TellControls()
    {
        foreach (var control in Node.GetAllInChildren<Selectable>()) control.OnCanvasGroupChanged();
    }
}
