namespace Tomoshibi.UISA;

/// <summary>The game's drop-down, for the screens of testers.</summary>
public class DropdownSA : Dropdown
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
