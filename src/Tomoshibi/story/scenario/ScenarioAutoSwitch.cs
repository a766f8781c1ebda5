namespace Tomoshibi;

/// <summary>Lets the player choose whether pages turn by themselves.</summary>
public sealed class ScenarioAutoSwitch : Component
{
    public SwitchUI _Switch = null!;
    public ScenarioController _Controller = null!;

    public void OnButton_On() => Choose(true);

    public void OnButton_Off() => Choose(false);

    void Choose(bool isAuto)
    {
        _Switch.SetSwitchOn(isAuto);
        _Controller.OnAutoChange(isAuto);
        // The second tap of a double tap would take it back.
        TapShield.Raise(Node);
    }
}
