namespace Tomoshibi;

/// <summary>
/// A switch with one look for on and one for off, each with a button that leads to the other. Switches below one parent
/// can exclude each other.
/// </summary>
public class SwitchUI : Component
{
    public enum UITypeSwitch
    {
        None = 0,
        ON = 1,
        OFF = 2,
    }

    public Node? _OnTarget;
    public Node? _OffTarget;

    /// <summary>Turning this switch on turns all others below the parent off.</summary>
    public bool _ChooseOnlyOne;

    /// <summary>The last switch that is on below the parent stays on.</summary>
    public bool _InvalidAllOff;

    public bool _OnStart;

    UITypeSwitch _NowType = UITypeSwitch.OFF;
    UITypeSwitch _OldType;

    public bool IsON => _NowType == UITypeSwitch.ON;

    public void SetSwitchOn(bool isOn) => _NowType = isOn ? UITypeSwitch.ON : UITypeSwitch.OFF;

    public void SetSwitchOn(UITypeSwitch type) => _NowType = type;

    /// <summary>Turns this switch on, and the others off if they exclude each other.</summary>
    public void SetSynchronizationSwitchOn()
    {
        if (_ChooseOnlyOne)
            foreach (var other in Neighbours()) other._NowType = UITypeSwitch.OFF;
        _NowType = UITypeSwitch.ON;
    }

    /// <summary>Asks for the opposite of what is shown.</summary>
    public void Switch()
    {
        SetSwitchOn(_OldType != UITypeSwitch.ON);
        // The second tap of a double tap would take it back.
        TapShield.Raise(Node);
    }

    public void SetButtonInteractable(bool interactable)
    {
        foreach (var child in Node.Children)
            if (child.Get<Button>() is { } button) button.Interactable = interactable;
    }

    [Handler]
    public void OnSwitchPressed(SwitchUIButton button)
    {
        if (button.Node != _OnTarget)
        {
            SetSynchronizationSwitchOn();
            return;
        }

        if (_InvalidAllOff && Neighbours().Count(static other => other.IsON) < 2) return;

        _NowType = UITypeSwitch.OFF;
    }

    /// <summary>Back to the initial state.</summary>
    public void Reset()
    {
        if (_OnTarget.Alive()) _OnTarget.Active = false;
        if (_OffTarget.Alive()) _OffTarget.Active = false;
        _OldType = UITypeSwitch.None;
        SetSwitchOn(_OnStart);
    }

    protected override void OnCreated() => Reset();

    protected override void OnFrame()
    {
        if (_NowType == _OldType) return;

        _OldType = _NowType;
        if (_NowType == UITypeSwitch.None) return;

        if (_OnTarget.Alive()) _OnTarget.Active = IsON;
        if (_OffTarget.Alive()) _OffTarget.Active = !IsON;
    }

    List<SwitchUI> Neighbours() => (Node.Parent ?? Node).GetAllInChildren<SwitchUI>();
}
