namespace Tomoshibi;

/// <summary>The figure's clips. Each is known by its key: two clips of one name stay apart.</summary>
public abstract partial class UnitControllerBase
{
    private protected string m_IdleClipName = "";
    private protected string m_IdleRelaxClipName = "";
    private protected bool m_IdleMotionOverrideEnable;
    private protected float m_IdleMotionOverrideBlend;
    private protected bool m_LookAtCameraEnable;
    private protected float m_LookAtCameraBlend;

    // Game time at which the last cross-fade is complete.
    double _compFadeTime;
    string _prevClipName = "";
    string _nextClipName = "";

    /// <summary>The name of the clip that counts most: during a cross-fade the old one.</summary>
    public string activeClipName => Time.Now >= _compFadeTime ? _nextClipName : _prevClipName;

    public bool IsIdle => activeClipName.StartsWith("idle", StringComparison.Ordinal);

    /// <summary>Makes a clip known under a key, or under its own.</summary>
    public void AddClip(Clip? clip, string? clipName = null)
    {
        if (!clip.Alive() || anim is null) return;

        var key = clipName ?? Util.ClipName(clip);
        var clipState = anim.Add(clip, key);
        // What doesn't go round holds its last pose.
        if (clipState.Wrap != ClipWrap.Loop) clipState.Wrap = ClipWrap.Hold;
        animState[key] = clipState;
    }

    public void CrossFade(Clip? clip, float fade)
    {
        if (!clip.Alive() || anim is null) return;

        anim.CrossFade(Util.ClipName(clip), fade);
        Remember(clip, fade);
    }

    /// <summary>Starts the clip at once, in place of what plays.</summary>
    public void PlayQueued(Clip? clip)
    {
        if (!clip.Alive() || anim is null) return;

        anim.PlayNow(Util.ClipName(clip));
        Remember(clip, 0);
    }

    /// <summary>Mixes the relaxed idle into the idle.</summary>
    public void IdleMotionOverride(bool fOverride, float blend) =>
        (m_IdleMotionOverrideEnable, m_IdleMotionOverrideBlend) = (fOverride, blend);

    public void LookAtCamera(bool fOverride, float blend) =>
        (m_LookAtCameraEnable, m_LookAtCameraBlend) = (fOverride, blend);

    /// <summary>Takes the pose of a timeline's motions at once.</summary>
    /// <param name="inputCount">The array may hold more, which don't count.</param>
    public virtual void SetDirectMotionsBegin(SkillAnimationMixerBehaviour.AnimationData[] ad, int inputCount)
    {
    }

    public virtual void SetDirectMotionsEnd(SkillAnimationMixerBehaviour.AnimationData[] ad, int inputCount)
    {
    }

    void Remember(Clip clip, float fade) =>
        (_compFadeTime, _prevClipName, _nextClipName) = (Time.Now + fade, _nextClipName, clip.Name);
}
