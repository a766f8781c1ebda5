namespace Tomoshibi;

/// <summary>Hides the attacker, or shows one of its further bodies, for as long as the clip plays.</summary>
public sealed class TLSubUnitSwitch : TLFade
{
    public enum SwitchType
    {
        MainUnitHide,
        SubUnitShow,
    }

    public SwitchType m_SwitchType;

    /// <summary>Which of the further bodies.</summary>
    public int subUnitCH;

    protected override void Show(TimelineBaseUnitLineUp tbulu, float fade)
    {
        if (m_SwitchType == SwitchType.MainUnitHide) tbulu.unit.OrNull()?.VisibleOverride(fade);
        else tbulu.SubUnit(subUnitCH)?.VisibleOverride(1 - fade);
    }
}
