/*
 * Runs an attack whose course a timeline sets. _TimeLineAttack opens the battlefield's
 * transaction, builds the damage and hands over to PlayTimeline, which waits until the timeline is
 * over. Meanwhile each call of TimeLineAttackFire lands the next hit on the targets, and the last
 * hit also fires the buffs and commits the damage. The hit index and the skill level are kept in
 * fields, because those calls do not carry them. PlayTimeline lands any hits left over, then
 * restores fog, poses and display before the cooldown restarts.
 */
namespace Tomoshibi;

// An attack that a timeline plays. Its clips call back here, hit by hit.
public abstract partial class UnitController
{
    // Shots that the clips of a timeline open.
    const int FirstTimelineLayer = 2;
    /// <summary>
    /// Inclusive: shots on layers 2 to 7 are closed when the attack ends.
    /// </summary>
    const int LastTimelineLayer = 7;

    int m_TimeLineAttackIndex; // the next hit
    /// <summary>
    /// Set before the timeline starts, for the buffs that the last hit fires.
    /// </summary>
    int m_TimeLineSkillLevel = 1;

    public override void TimeLineAttackFire(bool playDamageEffect, int damageEffectGroupId, bool skillKnockdown)
    {
        // Calls beyond attackCount do nothing, so a timeline with too many clips cannot commit the
        // attack twice.
        if (m_CurrentAttack is not { attackData: { } data } attack || m_TimeLineAttackIndex >= data.attackCount) return;

        var hit = m_TimeLineAttackIndex++;
        // Hits count from 0: with an attackCount of 3, hit 2 is the last.
        var isLast = hit == data.attackCount - 1;
        for (var i = 0; i < attack.targets.Count; i++)
        {
            var damage = FireSkill(i, hit, data.attackCount - 1, skillKnockdown);
            if (damage > 0) HitEffect(i, playDamageEffect, damageEffectGroupId);
            if (isLast) FireBuffs(i, m_TimeLineSkillLevel);
        }

        if (!isLast) return;

        // Buffs go out before the commit, while it is not yet settled who falls.
        FireSubBuffs(m_TimeLineSkillLevel);
        CommitAttack();
    }

    public override void PopupTotalDamage()
    {
        if (m_CurrentAttack is not { } attack) return;

        // Entry i of damages belongs to entry i of targets.
        for (var i = 0; i < attack.targets.Count; i++)
            StageInterfaceController.instance?.ShowTotalDamagePopup(attack.targets[i].unit, attack.damages[i]);
    }

    public override void EnterTimeline(TimelineBaseUnitLineUp tbulu)
    {
        StopAnimCoroutine();
        base.EnterTimeline(tbulu);
    }

    IEnumerator _TimeLineAttack(AttackMode attackMode, int level)
    {
        // Starts the count anew for each attack; a value left from the one before would make its
        // hits return early.
        m_TimeLineAttackIndex = 0;
        if (m_CurrentAttack is not { mstUnitAttack: not null, attackData: { } data })
        {
            ToIdle();
            yield break;
        }

        m_TimeLineSkillLevel = level;
        Battlefield.instance?.BeginAttackTransaction(this);
        // A frozen unit, or one without a target, plays nothing but still restarts its cooldown
        // and closes the transaction.
        if (!isFreeze && MainTarget is not null)
        {
            BuildSkillDamage(attackMode, level);
            yield return PlayTimeline(data, attackMode);
        }

        ToIdle();
        RestartCooldown(attackMode);
        Battlefield.instance?.EndAttackTransaction();
        for (var layer = FirstTimelineLayer; layer <= LastTimelineLayer; layer++)
            if (CameraController.instance?.GetLayer(layer) is { } shot) shot.KillCamera();
        yield return SufferAfterAttack();
    }

    IEnumerator PlayTimeline(AttackData data, AttackMode attackMode)
    {
        // Taken before the timeline moves anything; its base position and rotation bring the unit
        // back afterwards.
        var tbulu = LineUp();
        tbulu.attackMode = attackMode;
        if (entryUnit.isSupportUnit)
        {
            tbulu.supportSkillName = SupportSkillName(attackMode);
            if (GameController.instance?._Voice is { } voice) SupportCharVoiceManager.PlayVoiceSkill(entryUnit.supportchar_mst_id, SupportSkill(attackMode), voice);
        }
        else tbulu.skillName = SkillName(attackMode);
        // Brings the living sub-units to the unit's own pose before the timeline begins.
        foreach (var body in subUnits)
            if (body.Alive()) (body.Node.Position, body.Node.Rotation) = (Node.Position, Node.Rotation);

        // Remembered because the timeline may change the fog; the finally block puts it back.
        var fog = Surroundings.Fog;
        try
        {
            // Mutes one of the skill's voice channels and one of its sound channels, drawn anew each time.
            EventVoiceAudio.s_PlayCHMask = DrawChannel(data.maxVoicePlayCh);
            EventSEAudio.s_PlayCHMask = DrawChannel(data.maxSEPlayCh);
            // Without a GameController the wait ends at once, and the loop for missed hits deals
            // the whole damage.
            GameController.instance?.TimelinePlay(data.timeline!, tbulu);
            while (GameController.instance?.NowTimelinePlaying() ?? false) yield return null;
        }
        finally
        {
            // Also when the battle is left in the middle of the skill.
            (EventVoiceAudio.s_PlayCHMask, EventSEAudio.s_PlayCHMask) = (0, 0);
            Surroundings.Fog = fog;
        }

        // Lands the hits that the timeline did not come to.
        while (m_TimeLineAttackIndex < data.attackCount) TimeLineAttackFire(false, 0, false);
        EffectForceOff(false);
        (virtualPosition, cachedTransform.Rotation) = (tbulu.attackPosture.basePosition, tbulu.attackPosture.baseRotation);
        // Hides the sub-units again now that the timeline is over.
        foreach (var body in subUnits)
            if (body.Alive()) body.VisibleOverride(0);
        // Goes through the lists made at the start, so units of both sides lose the idle and
        // look-at overrides.
        foreach (var unit in tbulu.playerUnits.Concat(tbulu.enemyUnits))
        {
            unit.IdleMotionOverride(false, 0);
            unit.LookAtCamera(false, 0);
        }

        if (StageInterfaceController.instance is { } overlay) overlay.HUDDisable = false;

        // The upper bound of Next is exclusive, hence the 1 added: 3 channels give 1, 2 or 3.
        // Below 1 the mask is 0, the value it also has after the skill.
        static int DrawChannel(int channels) => channels < 1 ? 0 : Runtime.Random.Next(1, channels + 1);
    }

    /// <summary>A support character's skill, with its level as the caption shows it.</summary>
    string SupportSkillName(AttackMode attackMode)
    {
        var id = SupportSkill(attackMode) switch
        {
            2 => mstSupportchar?.charSkillId2,
            3 => mstSupportchar?.charSkillId3,
            _ => mstSupportchar?.charSkillId1,
        };
        // A missing character or skill ends in an empty caption, without a level.
        var name = MstSupportcharSkill.instance.Search(id ?? 0)?.skillName;
        return name is null ? "" : $"{name}　Lv{LevelOf(attackMode)}";
    }

    /// <summary>Which of a support character's three skills it is, from 1.</summary>
    static int SupportSkill(AttackMode attackMode) => attackMode switch
    {
        AttackMode.Skill1 => 2,
        AttackMode.Skill2 => 3,
        _ => 1,
    };
}
