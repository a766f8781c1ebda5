namespace Tomoshibi.UISA;

/// <summary>The game's slider.</summary>
public class SliderSA : Slider
{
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

    /// <summary>The value as a share of the highest one; the lowest plays no part.</summary>
    public float value0to1 => Value / Max;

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
