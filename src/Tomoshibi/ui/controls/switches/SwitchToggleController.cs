namespace Tomoshibi.Game.Scene;

/// <summary>A group of toggles of which at most one is on.</summary>
public class SwitchToggleController : Component
{
    /// <summary>Whether the one that is on may be turned off.</summary>
    public bool allowSwitchOff;

    readonly List<(SwitchToggle Toggle, Action<bool> Set)> toggleGroup = [];

    public void AddChildToggle(SwitchToggle toggle, Action<bool> callback)
    {
        if (!toggleGroup.Exists(entry => entry.Toggle == toggle)) toggleGroup.Add((toggle, callback));
    }

    public void OnSwitchToggleGroup(SwitchToggle current, bool enabled)
    {
        foreach (var (toggle, set) in toggleGroup)
        {
            if (toggle != current) set(false);
            else if (enabled || allowSwitchOff) set(enabled);
        }
    }

    protected override void OnDestroyed() => toggleGroup.Clear();
}
