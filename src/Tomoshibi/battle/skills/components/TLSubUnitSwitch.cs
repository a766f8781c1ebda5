namespace Tomoshibi;

/// <summary>Hides the attacker, or shows one of its further bodies, for as long as the clip plays.</summary>
public sealed class TLSubUnitSwitch : Component, ITLEffect
{
    public enum SwitchType
    {
        MainUnitHide,
        SubUnitShow,
    }

    public SwitchType m_SwitchType;

    /// <summary>Which of the further bodies.</summary>
    public int subUnitCH;

    // Seconds of the change at the start of the clip, and of the one back at its end.
    public float fadeOutTime;
    public float fadeInTime;

    EffectClock _clock;

    public void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime) =>
        _clock.Restart(runInStoppedTime);

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        Show(tbulu, EffectFade.At(_clock.Advance(clip), clip, fadeOutTime, fadeInTime));

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) => Show(tbulu, 1);

    void Show(TimelineBaseUnitLineUp tbulu, float fade)
    {
        if (m_SwitchType == SwitchType.MainUnitHide) tbulu.unit.OrNull()?.VisibleOverride(fade);
        else tbulu.SubUnit(subUnitCH)?.VisibleOverride(1 - fade);
    }
}
