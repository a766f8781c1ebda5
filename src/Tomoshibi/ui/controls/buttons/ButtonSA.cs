namespace Tomoshibi.UISA;

/// <summary>The game's button. Scripted tutorials can make it deaf to taps and keys.</summary>
public class ButtonSA : Button
{
    static readonly Color s_pale = Color.FromHex("#9a9cb0");

    [Saved] bool _ClickIgnore;

    /// <summary>What is written on the button. While the button can't be pressed, it pales and loses its edge.</summary>
    public Text? Label;

    /// <summary>The sign on a round button, which pales likewise.</summary>
    public Graphic? Sign;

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

    public override void OnSubmit()
    {
        if (!_ClickIgnore) base.OnSubmit();
    }

    protected override void ShowState(SelectableState state, bool instant)
    {
        base.ShowState(state, instant);
        var isDisabled = state == SelectableState.Disabled;
        var tint = isDisabled ? s_pale : Color.White;
        Label.OrNull()?.FadeTint(tint, seconds: 0);
        if (Label.OrNull()?.Node.Get<Outline>() is { } edge) edge.Enabled = !isDisabled;
        Sign.OrNull()?.FadeTint(tint, seconds: 0);
    }
}
