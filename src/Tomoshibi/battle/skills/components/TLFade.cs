namespace Tomoshibi;

/// <summary>Fades something out at the start of its clip, and in again at its end.</summary>
public abstract class TLFade : Component, ITLEffect
{
    // Seconds at the start and at the end of the clip.
    public float fadeOutTime;
    public float fadeInTime;

    EffectClock _clock;

    public void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime) =>
        _clock.Restart(runInStoppedTime);

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        Show(tbulu, FadeAt(_clock.Advance(clip), (float)clip.Duration));

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) => Show(tbulu, 1);

    /// <param name="fade">1 is fully shown.</param>
    protected abstract void Show(TimelineBaseUnitLineUp tbulu, float fade);

    float FadeAt(float t, float duration)
    {
        if (t < fadeOutTime) return 1 - t / fadeOutTime;

        // In a stopped battle the effect runs on past the end of its clip.
        var left = duration - t;
        return left < fadeInTime ? Math.Clamp(1 - left / fadeInTime, 0, 1) : 0;
    }
}
