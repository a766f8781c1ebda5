namespace Tomoshibi.Game.Scene;

/// <summary>A toggle with one look for on and one for off; a controller lets only one of a group be on.</summary>
public class SwitchToggle : Component
{
    public Node? onTarget;
    public Node? offTarget;
    public SwitchToggleController? switchToggleController;
    public bool isON;

    public bool IsOn => isON;

    public void Switch() => SetToggle(!isON);

    public void SetToggle(bool enabled)
    {
        if (enabled == isON) return;

        if (switchToggleController.Alive()) switchToggleController.OnSwitchToggleGroup(this, enabled);
        else SetGroupToggle(enabled);
    }

    /// <summary>Sets the state without asking the group.</summary>
    public void SetGroupToggle(bool enabled)
    {
        if (enabled == isON) return;

        isON = enabled;
        SetView();
    }

    public void SetView()
    {
        if (onTarget.Alive()) onTarget.Active = isON;
        if (offTarget.Alive()) offTarget.Active = !isON;
    }

    protected override void OnCreated()
    {
        if (switchToggleController.Alive()) switchToggleController.AddChildToggle(this, SetGroupToggle);
        SetView();
    }
}
