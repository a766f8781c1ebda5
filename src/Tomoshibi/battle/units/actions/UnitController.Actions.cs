namespace Tomoshibi;

// How the battle lets a unit act. Each action answers the routine to wait for, or null when there is nothing to wait for.
public abstract partial class UnitController
{
    const float PreAttackPause = 0.8f;

    /// <summary>Before a normal attack the unit recovers, and its burns hurt.</summary>
    public Routine? PreAttack()
    {
        ResetBuffCount();
        var recovery = Math.Max(0, 100 + UseNet(BuffKind.BuffAddRecoveryRate));
        var regen = (long)Use(BuffKind.BuffRegenHPRate) * maxHP * recovery / 10000
            + (long)Use(BuffKind.BuffRegenHPImmediate) * recovery / 100;
        var burn = PerCent(maxHP, Use(BuffKind.DebuffBurn));
        return regen > 0 || burn > 0 ? StartRoutine(_PreAttack((int)Math.Min(regen, int.MaxValue), burn)) : null;
    }

    /// <summary>A double attack may follow: see <see cref="isDoubleAttack"/>.</summary>
    /// <param name="noPreAttack">There was no <see cref="PreAttack"/>.</param>
    public Routine? NormalAttack(bool noPreAttack) => Attack(AttackMode.Normal, isFirst: noPreAttack);

    public Routine? DoubleAttack() => Attack(AttackMode.Double);

    public Routine? CounterAttack() => Attack(AttackMode.Counter);

    public Routine? Skill1Attack() => Attack(AttackMode.Skill1);

    public Routine? Skill2Attack() => Attack(AttackMode.Skill2);

    public void TurnBegin() => unitScoreBoard.TurnNo++;

    public void TurnEnd() => BuffCountDownTurn();

    /// <summary>The targets of the current attack flinch.</summary>
    public void PlayKnockbackMotion()
    {
        foreach (var target in m_CurrentAttack?.targets ?? []) target.unit.PlayFlinch();
    }

    /// <summary>The player goes on after a defeat: the unit gets up with the next commit.</summary>
    public void ContinueResurrection() => RequestResurrection(maxHP);

    /// <summary>For tests of battles, in which nobody stays dead.</summary>
    public void TestResurrection() => ContinueResurrection();

    /// <summary>For tests of battles that should be over soon.</summary>
    public void TestAddAttack()
    {
        baseAttackPhysical += 500;
        baseAttackMagic += 500;
    }

    /// <param name="isFirst">The buffs' uses are counted from here on.</param>
    Routine? Attack(AttackMode attackMode, bool isFirst = true)
    {
        if (state == State.Dead) return null;

        state = attackMode switch
        {
            AttackMode.Skill1 => State.Skill1,
            AttackMode.Skill2 => State.Skill2,
            _ => State.Attack,
        };
        if (isFirst) ResetBuffCount();
        var level = LevelOf(attackMode);
        BuildAttack(level, attackMode);
        ShowAttackPopup(attackMode);
        ResetTargetBuffCount();
        isDoubleAttack = attackMode == AttackMode.Normal && RollDoubleAttack();
        var hasTimeline = m_CurrentAttack?.attackData?.timeline.Alive() ?? false;
        return StartRoutine(hasTimeline ? _TimeLineAttack(attackMode, level) : _Attack(attackMode, level));
    }

    int LevelOf(AttackMode attackMode) => 1 + attackMode switch
    {
        AttackMode.Skill1 => entryUnit.add_skill_level_a,
        AttackMode.Skill2 => entryUnit.add_skill_level_b,
        _ => entryUnit.add_skill_level_n,
    };

    void ShowAttackPopup(AttackMode attackMode)
    {
        if (StageInterfaceController.instance is not { } overlay) return;

        if (attackMode == AttackMode.Double) overlay.ShowDoubleAttackPopup(this);
        if (attackMode == AttackMode.Counter) overlay.ShowCounterAttackPopup(this);
        var skill = SkillName(attackMode);
        if (skill.Length > 0 && !entryUnit.isSupportUnit) overlay.ShowSkillPopup(skill, entryUnit.isPlayerSide);
    }

    /// <summary>The skill that the unit is using, or an empty text.</summary>
    public string UsedSkillName => state switch
    {
        State.Skill1 => SkillName(AttackMode.Skill1),
        State.Skill2 => SkillName(AttackMode.Skill2),
        _ => "",
    };

    /// <summary>The row of the skill that the unit is using, or else of its normal attack.</summary>
    public MstUnitAttack.Param? UsedAttack => state switch
    {
        State.Skill1 => mstUnitAttackSkill1,
        State.Skill2 => mstUnitAttackSkill2,
        _ => mstUnitAttackNormalAttack,
    };

    string SkillName(AttackMode attackMode) => attackMode switch
    {
        AttackMode.Skill1 => mstUnitText?.weapon1SkillNameA ?? "",
        AttackMode.Skill2 => mstUnitText?.weapon1SkillNameB ?? "",
        _ => "",
    };

    void ResetTargetBuffCount()
    {
        if (m_CurrentAttack is not { } attack) return;

        foreach (var target in attack.targets) target.unit.ResetBuffCount();
        foreach (var target in attack.subTargets) target.unit.ResetBuffCount();
    }

    bool RollDoubleAttack()
    {
        var chance = Math.Max(2 * luck - 2, 0) + entryUnit.add_doubleattack_chance + accessoryAddDoubleAttackRate + 10;
        var follows = RandomChk100(chance + Net(BuffKind.BuffAddDoubleAttackRate)) && doubleAttack is not null;
        Use(follows ? BuffKind.BuffAddDoubleAttackRate : BuffKind.DebuffAddDoubleAttackRate);
        return follows;
    }

    IEnumerator _PreAttack(int selfRegenHP, int selfBurnDamage)
    {
        if (selfRegenHP > 0)
        {
            GameController.instance?.DebugOut($"ABS{DebugName} -> {selfRegenHP}");
            if (!AtCeaseFire) Recovery(selfRegenHP);
            yield return Wait.Seconds(PreAttackPause);
        }

        if (selfBurnDamage <= 0) yield break;

        ReFireBuff(BuffFuntion.AddBurn);
        GameController.instance?.DebugOut($"OTH{DebugName} -> {selfBurnDamage}");
        StageInterfaceController.instance?.ShowDamagePopup(this, selfBurnDamage);
        Damage(selfBurnDamage, noFlinch: false, skillKnockdown: false);
        CommitDamage();
        Battlefield.instance?.BattleObservation();
        yield return Wait.Seconds(PreAttackPause);
    }
}
