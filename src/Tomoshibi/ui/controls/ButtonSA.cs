namespace Tomoshibi.UISA;

/// <summary>The game's button. Scripted tutorials can make it deaf to taps.</summary>
public class ButtonSA : Button
{
    [Saved] bool _ClickIgnore;

    /// <summary>While set, taps show the pressed state but do nothing.</summary>
    public bool ClickIgnore
    {
        get => _ClickIgnore;
        set => _ClickIgnore = value;
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (!_ClickIgnore) base.OnPointerClick(e);
    }
}
