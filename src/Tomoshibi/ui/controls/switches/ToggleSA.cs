namespace Tomoshibi.UISA;

/// <summary>The game's toggle.</summary>
public class ToggleSA : Toggle
{
    public override void OnPointerClick(PointerEvent e)
    {
        base.OnPointerClick(e);
        // The second tap of a double tap would take it back.
        TapShield.Raise(Node);
    }
}
