/*
 * Plays one attack from start to end as nested coroutine steps. DoAttack and DoServantSkill
 * prepare the fighters, call AttackStart, wait for the unit's own routine and then for AttackEnd,
 * which fires the closing passive skills and removes the fallen; a counter goes through the same
 * pair. Kill counts and the fighters' state are shared, so each routine must run to its end before
 * the next attack begins.
 */
namespace Tomoshibi;

// One attack, with the counter that it may draw, and the removal of those who fell.
public sealed partial class NormalGameWave
{
    /// <summary>Lets a unit attack. At most one of those hit strikes back, though never after a first skill, and not at who has fallen.</summary>
    IEnumerator DoAttack(UnitController.AttackMode amode, UnitController atkUnit)
    {
        TellTutorial(amode, atkUnit);
        foreach (var unit in Fighters) unit.StartDirectAttack();
        AttackStart(atkUnit);
        switch (amode)
        {
            case UnitController.AttackMode.Normal:
                yield return EndOf(atkUnit.PreAttack());
                yield return EndOf(atkUnit.NormalAttack(noPreAttack: false));
                break;
            case UnitController.AttackMode.Double:
                yield return EndOf(atkUnit.DoubleAttack());
                break;
            case UnitController.AttackMode.Skill1:
                yield return UseSkill1(atkUnit);
                break;
            case UnitController.AttackMode.Skill2:
                yield return EndOf(atkUnit.Skill2Attack());
                break;
        }

        yield return AttackEnd(atkUnit);
        StartTeamCooldown(amode, atkUnit);
        // Asked only after AttackEnd, so an attacker who died in the attack draws no counter.
        // Counter does not come back here, so one counter can't draw another.
        if (amode != UnitController.AttackMode.Skill1 && !atkUnit.isDead && NextToCounter() is { } counterer) yield return Counter(counterer);
    }

    /// <summary>The support character comes, strikes and goes.</summary>
    /// <param name="level">Which of its skills: 1 to 3.</param>
    IEnumerator DoServantSkill(int level)
    {
        var servant = Field.GetServant()!;
        foreach (var unit in Fighters) unit.StartDirectAttack();
        servant.VisibleOverride(1);
        AttackStart(servant);
        // The levels are shifted against the method names: level 1 plays the normal attack, 2 the
        // first skill and 3 the second.
        yield return EndOf(level switch
        {
            1 => servant.NormalAttack(noPreAttack: true),
            2 => servant.Skill1Attack(),
            _ => servant.Skill2Attack(),
        });
        servant.VisibleOverride(0);
        yield return AttackEnd(servant);
    }

    IEnumerator Counter(UnitController counterer)
    {
        foreach (var unit in Fighters) unit.StartCounterAttack();
        AttackStart(counterer);
        yield return EndOf(counterer.CounterAttack());
        yield return AttackEnd(counterer);
    }

    static IEnumerator UseSkill1(UnitController unit)
    {
        // First skills don't recover while one of them is seen.
        CooldownLock.SkillALock();
        // The finally block gives the lock back when the attack throws as well; otherwise first
        // skills would stay locked.
        try
        {
            yield return EndOf(unit.Skill1Attack());
        }
        finally
        {
            CooldownLock.SkillAUnlock();
        }
    }

    /// <summary>The routine to wait for, or a finished task if the unit has started none.</summary>
    static object EndOf(Routine? routine) => (object?)routine ?? Task.CompletedTask;

    void AttackStart(UnitController uc)
    {
        Field.scoreBoard.Player.KillCount = Field.scoreBoard.Enemy.KillCount = 0;
        Field.SendTriggerPassiveSkill(Enemies, PassiveSkillTrigger.AttackStart);
        SendTriggerPassiveSkill(uc, PassiveSkillTrigger.MyAttackStart);
    }

    /// <summary>
    /// Not an iterator itself: the layer reset and the triggers run at the call, before the fallen
    /// are removed, and only that removal is left to the returned routine.
    /// </summary>
    IEnumerator AttackEnd(UnitController uc)
    {
        ResetLayer();
        Field.SendTriggerPassiveSkill(Enemies, PassiveSkillTrigger.AttackEnd, PassiveSkillTrigger.WaveStartAndAttackEnd);
        SendTriggerPassiveSkill(uc, PassiveSkillTrigger.MyAttackEnd);
        return RetireUnit();
    }

    /// <summary>
    /// The highest counter rate wins, then luck, then the random value. With rates 30, 50 and 50,
    /// the luckier of the last two strikes. Null when nobody can counter.
    /// </summary>
    UnitController? NextToCounter() => Fighters
        .Where(static unit => unit is { _IsFreeze: false, isCounterAttack: true })
        .Order(Comparer<UnitController>.Create(static (one, other) =>
            one._CounterRate != other._CounterRate ? other._CounterRate.CompareTo(one._CounterRate) : CompareChance(one, other)))
        .FirstOrDefault();

    /// <summary>Those who have fallen leave the field.</summary>
    IEnumerator RetireUnit()
    {
        var risings = Fighters.Where(static unit => unit.EnterSkillKnockdown).Select(static unit => unit.SkillPickOneselfUp()).ToArray();
        foreach (var rising in risings) yield return rising;

        // DeadRetire leaves out those removed after an earlier attack. The array fixes who is
        // handled, since both loops below wait in between and must treat the same units.
        var fallen = Fighters.Where(static unit => unit is { isDead: true, DeadRetire: false }).ToArray();
        if (fallen.Length == 0) yield break;

        // The first of the fallen sets the pause for all: 0.1 seconds if it vanishes where it
        // lies, else 1.
        yield return Wait.Seconds(VanishesWhereItLies(fallen[0]) ? 0.1f : 1);
        foreach (var unit in fallen)
        {
            if (VanishesWhereItLies(unit))
            {
                yield return unit._DeadUnit1();
                continue;
            }

            yield return EndOf(unit.nowDeadEffectCoroutine);
            yield return unit._EscapeUnit();
        }

        // A second pass, so that all units that vanish where they lie have had _DeadUnit1 before
        // the first of them is waited for and hidden.
        foreach (var unit in fallen)
        {
            unit.DeadRetire = true;
            if (VanishesWhereItLies(unit))
            {
                yield return EndOf(unit.nowDeadEffectCoroutine);
                yield return unit._DeadUnit2();
            }

            unit.VisibleOverride(0);
        }
    }

    static bool VanishesWhereItLies(UnitController unit) => unit.motionSet?.normal?.hideOnDead == true;

    /// <summary>
    /// Sets a flag for first and second skills only; normal and double attacks match no case.
    /// </summary>
    static void TellTutorial(UnitController.AttackMode amode, UnitController atkUnit)
    {
        if (!Player.IsTutorial() || BattleTutorialController.Instance is not { } tutorial) return;

        switch (amode, atkUnit.entryUnit.isPlayerSide)
        {
            case (UnitController.AttackMode.Skill1, true): tutorial.Done_OnPartyUseSkillA = true; break;
            case (UnitController.AttackMode.Skill2, true): tutorial.Done_OnPartyUseSkillB = true; break;
            case (UnitController.AttackMode.Skill1, false): tutorial.Done_OnEnemyUseSkillA = true; break;
            case (UnitController.AttackMode.Skill2, false): tutorial.Done_OnEnemyUseSkillB = true; break;
        }
    }
}
