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
        // Clips that don't loop hold their last pose.
        if (clipState.Wrap != ClipWrap.Loop) clipState.Wrap = ClipWrap.Hold;
        animState[key] = clipState;
    }

    public void CrossFade(Clip? clip, float fade)
    {
        if (!clip.Alive() || anim is null) return;

        anim.CrossFade(Util.ClipName(clip), fade);
        Remember(clip, fade);
    }

    /// <summary>Fades to a clip from its beginning, also when it plays already.</summary>
    public void CrossFadeAnew(Clip? clip, float fade)
    {
        if (anim?.IsPlaying(Util.ClipName(clip)) == true) anim.Stop();
        CrossFade(clip, fade);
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

    /// <summary>Takes over the unit's motions. The model stands already.</summary>
    private protected void BaseInitialize(UnitDatabase.Unit _unit)
    {
        anim = Node.GetInChildren<ClipPlayer>(includeInactive: true);
        animState = anim?.States.ToDictionary(static clip => clip.Key) ?? [];
        unitDB = _unit;
        motionSet = _unit.motionSet.FirstOrDefault();
        m_IdleClipName = Util.ClipName(motionSet?.normal?.idle);
        m_IdleRelaxClipName = Util.ClipName(motionSet?.normal?.idleRelax);
        foreach (var clip in ClipsOf(motionSet)) AddClip(clip);

        boneHead = model is null ? null : Util.FindInChildren(model, "head");
        initBoneHead = boneHead?.Rotation ?? Quaternion.Identity;
    }

    /// <summary>Takes the pose of a timeline's motions at once.</summary>
    /// <param name="inputCount">The array may hold more, which don't count.</param>
    public virtual void SetDirectMotionsBegin(SkillAnimationMixerBehaviour.AnimationData[] ad, int inputCount)
    {
        if (anim is null) return;

        var total = AddInputs(ad, inputCount);
        foreach (var (key, clip) in animState)
        {
            if (FindInput(ad, inputCount, key) is { } input)
            {
                clip.Weight = total * input.weight;
                clip.Enabled = clip.Weight > 0;
                clip.Time = input.t;
            }
            else if (clip.Enabled)
            {
                clip.Weight = 1 - total;
            }
        }

        SampleMotions();
    }

    public virtual void SetDirectMotionsEnd(SkillAnimationMixerBehaviour.AnimationData[] ad, int inputCount)
    {
    }

    /// <summary>Makes the inputs' clips known.</summary>
    /// <returns>The sum of their weights.</returns>
    private protected float AddInputs(SkillAnimationMixerBehaviour.AnimationData[] ad, int inputCount)
    {
        var total = 0f;
        for (var i = 0; i < inputCount; i++)
        {
            if (!animState.ContainsKey(ad[i].name)) AddClip(ad[i].animation, ad[i].name);
            total += ad[i].weight;
        }

        return total;
    }

    private protected static SkillAnimationMixerBehaviour.AnimationData? FindInput(
        SkillAnimationMixerBehaviour.AnimationData[] ad, int inputCount, string key)
    {
        for (var i = 0; i < inputCount; i++)
            if (ad[i].weight > 0 && ad[i].name == key) return ad[i];
        return null;
    }

    /// <summary>Takes the pose of the motions as they are now.</summary>
    private protected void SampleMotions()
    {
        try
        {
            anim?.Sample();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    /// <summary>Mixes the relaxed idle into this frame's pose. The motions themselves go on as if nothing had been.</summary>
    private protected void BlendRelaxedIdle()
    {
        if (!m_IdleMotionOverrideEnable) return;
        if (animState.GetValueOrDefault(m_IdleClipName) is not { } idle) return;
        if (animState.GetValueOrDefault(m_IdleRelaxClipName) is not { } relax) return;

        var (idleWeight, idleFade) = (idle.Weight, idle.FadeSpeed);
        var (relaxEnabled, relaxTime, relaxWeight, relaxFade) = (relax.Enabled, relax.Time, relax.Weight, relax.FadeSpeed);
        (relax.Enabled, relax.Time) = (idle.Enabled, idle.Time);
        relax.Weight = idleWeight * m_IdleMotionOverrideBlend;
        idle.Weight = idleWeight * (1 - m_IdleMotionOverrideBlend);
        SampleMotions();
        (idle.Weight, idle.FadeSpeed) = (idleWeight, idleFade);
        (relax.Enabled, relax.Time, relax.Weight, relax.FadeSpeed) = (relaxEnabled, relaxTime, relaxWeight, relaxFade);
    }

    private protected void TurnHeadToCamera()
    {
        if (!m_LookAtCameraEnable || !boneHead.Alive() || Camera.Main is not { } camera) return;

        var ahead = boneHead.Rotation;
        var look = Maths.LookRotation(camera.Node.Position - boneHead.Position, Vector3.UnitY, Quaternion.Identity);
        boneHead.Rotation = Maths.Slerp(ahead, look * initBoneHead, m_LookAtCameraBlend);
    }

    static Clip?[] ClipsOf(UnitDatabase.MotionSet? set)
    {
        var (normal, etc, emo) = (set?.normal, set?.etc, set?.emo);
        return
        [
            normal?.idle, normal?.idleRelax, normal?.walk, normal?.run, normal?.dead, normal?.flinch,
            normal?.knockback, normal?.knockbackLoop, normal?.knockback2, normal?.knockbackLoop2,
            normal?.knockdown, normal?.knockdownLoop, normal?.skillKnockdown, normal?.skillKnockdownLoop,
            normal?.skillPickOneselfUp, normal?.enter, normal?.cutin, normal?.jump, normal?.withdraw,
            etc?.celebration, etc?.celebrationLoop, etc?.specialCelebration, etc?.specialCelebrationLoop,
            etc?.mourning, etc?.mourningLoop,
            .. (set?.skills ?? []).SelectMany(static skill => (Clip?[])[skill?.skillPose, skill?.dash, skill?.skill, skill?.goHome]),
            .. (set?.buff?.buffMotions ?? []).Select(static buff => buff.clip),
            emo?.emoCelebration, emo?.emoMainStun,
        ];
    }

    void Remember(Clip clip, float fade) =>
        (_compFadeTime, _prevClipName, _nextClipName) = (Time.Now + fade, _nextClipName, clip.Name);
}
