namespace Tomoshibi.UISA;

/// <summary>The game's toggle.</summary>
public class ToggleSA : Toggle
{
    public override void OnPointerClick(PointerEvent e)
    {
        base.OnPointerClick(e);
        // Whoever taps everything twice couldn't accept the terms of use: the second tap took the tick away.
        TapShield.Raise(Node);
    }
}
