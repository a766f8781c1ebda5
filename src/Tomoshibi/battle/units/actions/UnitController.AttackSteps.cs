/*
 * Holds the steps that both ways of attacking share: finding whom the attack is about, giving out
 * buffs, settling the damage, restarting the cooldown, and suffering poison and bleeding. They
 * work on m_CurrentAttack, which must be set before buffs are fired or damage is committed. An
 * attack takes its posture before the unit moves, fires hits and buffs, and calls CommitAttack
 * after the last hit. RestartCooldown follows inside the battlefield's attack transaction, and
 * SufferAfterAttack comes once that transaction has ended.
 */
namespace Tomoshibi;

// What plain attacks and those with a timeline have in common.
public abstract partial class UnitController
{
    /// <summary>
    /// Null without a battlefield or map, and also when waveIndex lies outside the list; the
    /// posture then falls back to the unit's own position.
    /// </summary>
    static WaveSetup? CurrentWaveSetup => Battlefield.instance is { } battlefield
        ? battlefield.GetMap()?.m_WaveSetups.ElementAtOrDefault(battlefield.waveIndex)
        : null;

    /// <summary>Whom the current attack strikes, or helps if it strikes nobody.</summary>
    public List<TargetUnit> AimedAt => m_CurrentAttack is { targets.Count: 0 } attack ? attack.subTargets : m_CurrentAttack?.targets ?? [];

    /// <summary>Null for an attack that finds nobody.</summary>
    public UnitController? MainTarget => AimedAt is [var first, ..] ? first.unit : null;

    /// <summary>Whom the current attack is about, for effects and timelines.</summary>
    TimelineBaseUnitLineUp LineUp()
    {
        var battlefield = Battlefield.instance;
        var targets = m_CurrentAttack?.targets ?? [];
        var subTargets = m_CurrentAttack?.subTargets ?? [];
        // Target lists run in parallel: entry i of targetUnits and entry i of involvedTargetUnits
        // come from the same target, and likewise for the sub-targets.
        return new()
        {
            playerSide = entryUnit.isPlayerSide,
            ownerUnit = this,
            unit = this,
            playerUnits = battlefield?.GetPlayers().ToArray() ?? [],
            enemyUnits = battlefield?.GetEnemies(battlefield.waveIndex).ToArray() ?? [],
            targetUnits = [.. targets.Select(static target => target.unit)],
            involvedTargetUnits = [.. targets.Select(static target => target.subTarget)],
            subTargetUnits = [.. subTargets.Select(static target => target.unit)],
            involvedSubTargetUnits = [.. subTargets.Select(static target => target.subTarget)],
            waveSetup = CurrentWaveSetup,
            mapClosestPoint = MapClosestPoint,
            mapVisible = MapVisible,
            attackPosture = SumAttackPosture(),
        };
    }

    /// <summary>
    /// Records positions and rotations as they are now, so an attacker that has moved since can
    /// still be put back at basePosition.
    /// </summary>
    AttackPosture SumAttackPosture()
    {
        // The extremes start inverted so that the first target replaces both. The centre is the
        // middle of the box around the targets, not their average: targets at x 0, 1 and 8 give 4,
        // not 3.
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var target in AimedAt)
        {
            min = Vector3.Min(min, target.unit.virtualPosition);
            max = Vector3.Max(max, target.unit.virtualPosition);
        }

        // Without anybody aimed at, the unit stands in as its own main target, so the fields below
        // still get values.
        var mainTarget = MainTarget ?? this;
        var wave = CurrentWaveSetup;
        return new()
        {
            targetCenter = (min + max) / 2,
            mainTargetPosition = mainTarget.virtualPosition,
            mainTargetForward = mainTarget.cachedTransform.Forward,
            mainTargetRotation = mainTarget.cachedTransform.Rotation,
            mainTargetModelSize = mainTarget.modelSize,
            playerCenterStagePosition = wave?.m_PlayerCenterStage.Node.Position ?? virtualPosition,
            enemyCenterStagePosition = wave?.m_EnemyCenterStage.Node.Position ?? virtualPosition,
            basePosition = virtualPosition,
            baseForward = cachedTransform.Forward,
            baseRotation = cachedTransform.Rotation,
            baseModelSize = modelSize,
        };
    }

    void FireBuffs(int targetIndex, int level)
    {
        foreach (var buff in m_CurrentAttack!.buff) FireBuff(m_CurrentAttack.targets[targetIndex].unit, level, buff, null);
    }

    void FireSubBuffs(int level)
    {
        foreach (var target in m_CurrentAttack!.subTargets)
            foreach (var buff in m_CurrentAttack.subBuff) FireBuff(target.unit, level, buff, null);
    }

    /// <summary>The last hit has landed: who has no hit points left falls.</summary>
    void CommitAttack()
    {
        var attack = m_CurrentAttack!;
        foreach (var target in attack.targets) Commit(target.unit);
        // A unit can be a target and a sub-target at once; settling it in both loops would run its
        // buff countdown twice.
        foreach (var target in attack.subTargets)
            if (!Contains(attack.targets, target.unit)) Commit(target.unit);
        Battlefield.instance?.BattleObservation();

        void Commit(UnitController unit)
        {
            // False from CommitDamage means a kill, which is credited to the attacker and its
            // side, not to the unit that fell.
            if (!unit.CommitDamage()) CountKill();
            unit.BuffCountDownBuffDamage();
        }
    }

    void CountKill()
    {
        unitScoreBoard.KillCount++;
        if (Battlefield.instance is { } battle) battle.scoreBoard.Of(entryUnit.isPlayerSide).KillCount++;
    }

    /// <summary>
    /// Modes other than the two skills leave both cooldowns as they are.
    /// </summary>
    void RestartCooldown(AttackMode attackMode)
    {
        if (attackMode == AttackMode.Skill1)
            skill1CoolDown = FullCooldown(baseSkill1CoolDown, BuffKind.BuffBaseCoolTimeA, BuffKind.DebuffBaseCoolTimeA);
        if (attackMode == AttackMode.Skill2)
            skill2CoolDown = FullCooldown(baseSkill2CoolDown, BuffKind.BuffBaseCoolTimeB, BuffKind.DebuffBaseCoolTimeB);

        int FullCooldown(int seconds, BuffKind shorter, BuffKind longer)
        {
            // The chance is drawn only if a lengthening debuff is present; without one the unit
            // counts as spared.
            var isSpared = !Has(longer) || RandomChk100(ValueOf(BuffKind.BuffAntiDebuffCoolTime));
            if (isSpared) Use(BuffKind.BuffAntiDebuffCoolTime);
            // With a base of 10, a shortening of 4 and a lengthening of 1, a spared unit gets 6
            // and another one 7. The result stays between 0 and the base.
            return Math.Clamp(seconds - Use(shorter) + (isSpared ? 0 : Use(longer)), 0, seconds);
        }
    }

    /// <summary>Poison and bleeding strike at the end of the unit's own attack.</summary>
    IEnumerator SufferAfterAttack()
    {
        var poison = PerCent(maxHP, Use(BuffKind.DebuffPoison));
        if (poison > 0) yield return Suffer(BuffFuntion.AddPoison, poison);
        // Taken from maxHP like the poison, so the poison suffered just before does not make the
        // bleeding smaller.
        var bleed = PerCent(maxHP, Use(BuffKind.DebuffBleed));
        if (bleed > 0) yield return Suffer(BuffFuntion.AddBleed, bleed);

        // Settles poison and bleeding together, and runs even if neither struck.
        CommitDamage();
        if (poison > 0 || bleed > 0)
        {
            GameController.instance?.DebugOut($"OTH{DebugName} -> {poison + bleed}");
            Battlefield.instance?.BattleObservation();
        }

        BuffCountDownBuffDamage();
    }

    IEnumerator Suffer(BuffFuntion ailment, int damage)
    {
        ReFireBuff(ailment);
        // Ends the older motion before the damage, so that the wait below is not held up by it.
        StopAnimCoroutine();
        StageInterfaceController.instance?.ShowDamagePopup(this, damage);
        Damage(damage, noFlinch: false, skillKnockdown: false);
        while (m_animCoroutine is { IsDone: false }) yield return null;
    }
}
