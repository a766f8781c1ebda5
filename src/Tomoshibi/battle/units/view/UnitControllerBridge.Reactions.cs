namespace Tomoshibi;

/// <summary>What being hit does to a unit. One reaction runs at a time, and any other motion ends it.</summary>
public partial class UnitControllerBridge
{
    // Seconds. Many hits in a row must not flicker.
    const float BlowLight = 0.2f, NextBlowLight = 0.5f;

    private protected Routine? m_animCoroutine;
    float _sinceBlowLight = NextBlowLight;

    /// <summary>Lies on the ground until it is told to get up.</summary>
    public bool EnterSkillKnockdown { get; set; }

    /// <summary>Ends a reaction to a hit, then fades to the clip.</summary>
    public void XCrossFade(Clip? clip, float fade)
    {
        StopAnimCoroutine();
        CrossFade(clip, fade);
    }

    public void XPlayQueued(Clip? clip)
    {
        StopAnimCoroutine();
        PlayQueued(clip);
    }

    public void StopAnimCoroutine() => m_animCoroutine?.Stop();

    public void PlayFlinch() => React(motionSet?.normal?.flinch, null);

    public void PlayKnockback() => React(motionSet?.normal?.knockback, motionSet?.normal?.knockbackLoop);

    public void PlayKnockback2() => React(motionSet?.normal?.knockback2, motionSet?.normal?.knockbackLoop2);

    public void PlayKnockdown() => React(motionSet?.normal?.knockdown, motionSet?.normal?.knockdownLoop);

    /// <summary>Throws the unit back and down. It stays there until <see cref="SkillPickOneselfUp"/>.</summary>
    public void PlaySkillKnockdown()
    {
        if (motionSet?.normal is not { skillKnockdown: { } fall, skillKnockdownLoop: { } lie }) return;

        BeginReaction();
        EnterSkillKnockdown = true;
        m_animCoroutine = StartRoutine(_SkillKnockdown(fall, lie));
    }

    /// <summary>Lets the unit recover from a knockback.</summary>
    public void PlayKnockbackStop()
    {
        if (state is State.Idle or State.Damage) ToIdle();
    }

    public Routine SkillPickOneselfUp() => StartRoutine(_SkillPickOneselfUp());

    /// <summary>Lights the unit up for a moment: so one sees from afar who was struck.</summary>
    private protected void ShineFromBlow()
    {
        if (_sinceBlowLight < NextBlowLight) return;

        _sinceBlowLight = 0;
        // In this frame already, together with the damage popup.
        FadeBlowLight();
        Show();
    }

    void FadeBlowLight()
    {
        _blowLight = Math.Max(1 - _sinceBlowLight / BlowLight, 0);
        _sinceBlowLight += Time.Delta;
    }

    void React(Clip? motion, Clip? hold)
    {
        if (!motion.Alive()) return;

        BeginReaction();
        m_animCoroutine = StartRoutine(_React(motion, hold));
    }

    void BeginReaction()
    {
        anim?.Stop();
        if (state == State.Idle) state = State.Damage;
        StopAnimCoroutine();
    }

    IEnumerator _React(Clip motion, Clip? hold)
    {
        CrossFade(motion, 0.2f);
        yield return Wait.Seconds(motion.Length);
        if (hold.Alive())
        {
            PlayQueued(hold);
            yield break;
        }

        if (state == State.Damage) state = State.Idle;
        if (state == State.Idle) UpdateIdleMotion(false);
    }

    IEnumerator _SkillKnockdown(Clip fall, Clip lie)
    {
        var start = virtualPosition;
        var back = Vector3.Transform(-Vector3.UnitZ, m_rotGoal);
        var slide = unitParam.skillKnockdownPos;
        CrossFade(fall, 0.2f);
        var t = 0f;
        for (; t < fall.Length; t += Time.Delta)
        {
            Slide(t);
            yield return null;
        }

        PlayQueued(lie);
        for (; t < slide.Duration; t += Time.Delta)
        {
            Slide(t);
            yield return null;
        }

        void Slide(float seconds)
        {
            if (seconds < slide.Duration) virtualPosition = start + back * slide.Evaluate(seconds);
        }
    }

    /// <summary>Gets up and runs back to where the skill hit. Whoever has fallen for good stays down.</summary>
    IEnumerator _SkillPickOneselfUp()
    {
        EnterSkillKnockdown = false;
        if (state == State.Dead) yield break;

        if (motionSet?.normal?.skillPickOneselfUp is { } getUp)
        {
            anim?.Stop();
            XCrossFade(getUp, 0.2f);
            yield return Wait.Seconds(Math.Max(0, getUp.Length - unitParam.quickPickOneselfUp));
        }

        PlayKnockbackStop();
        XCrossFade(motionSet?.normal?.enter, 0.2f);
        var (start, startRotation) = (virtualPosition, Node.Rotation);
        var goal = Ground(m_moveGoal);
        for (var t = 0f; t < 1;)
        {
            t += Time.Delta * 4;
            var way = unitParam.entryPos.Evaluate(t);
            virtualPosition = Vector3.Lerp(start, goal, Math.Clamp(way, 0, 1));
            Node.Rotation = Maths.Slerp(startRotation, m_rotGoal, way);
            yield return null;
        }

        ToIdle();
        yield return Wait.Seconds(0.2f);
        yield return null;
        yield return null;
    }
}
