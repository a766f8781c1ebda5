namespace Tomoshibi.UISA;

/// <summary>The game's button. Scripted tutorials can make it deaf to taps.</summary>
public class ButtonSA : Button
{
    [Saved] bool _ClickIgnore;
    [Saved] StateSprites m_SpriteStateAAA;

    /// <summary>The alpha sprites of the states; the normal state shows the image's own.</summary>
    public StateSprites spriteStateAAA
    {
        get => m_SpriteStateAAA;
        set
        {
            if (SetPropertyUtilitySA.SetStruct(ref m_SpriteStateAAA, value)) OnPropertiesChanged();
        }
    }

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

    protected override void ClearState()
    {
        base.ClearState();
        this.ClearAlphaState();
    }

    protected override void ShowState(SelectableState state, bool instant)
    {
        base.ShowState(state, instant);
        this.ShowAlphaState(m_SpriteStateAAA, state);
    }
}
