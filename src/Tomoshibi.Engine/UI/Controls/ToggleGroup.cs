namespace Tomoshibi.Engine;

/// <summary>Lets only one of its toggles be on. It can sit on any node; toggles name it as their group.</summary>
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> _toggles = [];

    /// <summary>Whether the last one can be switched off, so that none is on.</summary>
    public bool AllowsNone;

    public Toggle? Active => Toggles.Find(static toggle => toggle.IsOn);

    // The destroyed leave the list only at the end of the frame.
    List<Toggle> Toggles => _toggles.FindAll(static toggle => toggle.IsShown);

    internal void Add(Toggle toggle)
    {
        if (!_toggles.Contains(toggle)) _toggles.Add(toggle);
        if (toggle.IsOn) TurnOthersOff(toggle, tell: true);
    }

    internal void Remove(Toggle toggle) => _toggles.Remove(toggle);

    internal bool MayTurnOff(Toggle toggle) => AllowsNone || Toggles.Exists(other => other != toggle && other.IsOn);

    internal void TurnOthersOff(Toggle chosen, bool tell)
    {
        foreach (var toggle in Toggles)
        {
            if (toggle == chosen || !toggle.IsOn) continue;

            if (tell) toggle.IsOn = false;
            else toggle.SetQuietly(false);
        }
    }

    /// <summary>A group that must have one chooses the first.</summary>
    protected override void OnStarted()
    {
        if (!AllowsNone && Active is null && Toggles is [var first, ..]) first.IsOn = true;
    }
}
