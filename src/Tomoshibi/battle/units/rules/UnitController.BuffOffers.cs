using static Tomoshibi.BuffFuntion;

namespace Tomoshibi;

// What a unit makes of a buff that is offered to it.
public abstract partial class UnitController
{
    // How often each ailment has taken hold on the unit: it gets used to them.
    readonly Dictionary<BuffFuntion, int> m_AilmentCounts = [];

    // Per cent, by how often the ailment has taken hold; the last one serves for all further times.
    int[] antibodyRates = [100];

    bool bRequestResurrection;
    int m_RequestResurrectionHP;

    /// <returns>Whether the buff lies on the unit now.</returns>
    bool OfferBuff(BuffData bd, UnitController buffSource)
    {
        // Who is about to be revived takes the other buffs of the same skill, but no second revival.
        if (bRequestResurrection && bd.buffFuntion == ReviveMaxHp) return false;
        if (isDead && !entryUnit.isSupporter && !bRequestResurrection)
        {
            if (bd.buffFuntion == ReviveMaxHp) RequestResurrection(Math.Min(Healing(maxHP, bd.param1), maxHP));
            return false;
        }

        var resistance = Math.Max(sanity - 1, 0) - Math.Max(buffSource.charisma * 2 - 2, 0);
        if (bd.buffType == BuffType.State && RandomChk100(resistance))
        {
            TellMiss(bd, buffSource);
            return false;
        }

        var isAccepted = IsAilment(bd.buffFuntion) ? CatchAilment(bd) : Accept(bd, buffSource);
        if (!isAccepted && IsAilment(bd.buffFuntion)) TellMiss(bd, buffSource);
        SumBuffEffect();
        if (state == State.Idle) UpdateIdleMotion(true);
        return isAccepted;
    }

    /// <summary>Shows that the buff was resisted if it was all that the attack had: otherwise the attack would seem to do nothing.</summary>
    void TellMiss(BuffData bd, UnitController buffSource)
    {
        if (bd.psSource is null && buffSource.m_CurrentAttack is { attack.Count: 0, buff.Count: 1 }) StageInterfaceController.instance?.ShowMissPopup(this);
    }

    bool Accept(BuffData bd, UnitController buffSource)
    {
        var (ready1, ready2) = (skill1CoolDown, skill2CoolDown);
        switch (bd.buffFuntion)
        {
            case None or ReviveRunaway: break;
            case BuffTurn: ShortenBuffs(bd.param1); break;
            case PositiveBuffRelease: Release(BuffType.Good); break;
            case NegativeBuffRelease: Release(BuffType.Bad); break;
            case StateBuffRelease: Release(BuffType.State); break;
            case RecoveryMaxHp: Heal(maxHP, bd.param1); break;
            case RecoveryMagicPower: Heal(buffSource.attackMagic, bd.param1); break;
            case RecoveryATK: Heal(buffSource.attackPhysical, bd.param1); break;
            case ReviveMaxHp: ReviveSubstitute(bd.param1); break;
            case CoolTimeA: skill1CoolDown -= bd.param1; break;
            case CoolTimeB: skill2CoolDown -= bd.param1; break;
            case RateCoolTimeA: skill1CoolDown -= PerCent(baseSkill1CoolDown, bd.param1); break;
            case RateCoolTimeB: skill2CoolDown -= PerCent(baseSkill2CoolDown, bd.param1); break;
            case DebuffCoolTimeA: DelaySkill1(bd.param1); break;
            case DebuffCoolTimeB: DelaySkill2(bd.param1); break;
            case DebuffRateCoolTimeA: DelaySkill1(PerCent(baseSkill1CoolDown, bd.param1)); break;
            case DebuffRateCoolTimeB: DelaySkill2(PerCent(baseSkill2CoolDown, bd.param1)); break;

            default:
                AddBuff(bd);
                return true;
        }

        // A changed cooldown adds no buff whose sign would show it.
        if (skill1CoolDown != ready1 || skill2CoolDown != ready2) TellState(bd.buffFuntion);
        return false;
    }

    void ShortenBuffs(int turns)
    {
        foreach (var buff in m_CurrentBuff)
            if (buff is { cycleType: CycleType.Turn, buffType: BuffType.Good, psSource: null }) buff.cycle -= turns;
        RemoveBuffs(static buff => buff.cycle < 1);
    }

    /// <summary>Buffs of passive skills stay.</summary>
    void Release(BuffType type) => RemoveBuffs(buff => buff.buffType == type && buff.psSource is null);

    void Heal(int value, int percent)
    {
        if (!AtCeaseFire && hp > 0) Recovery(Healing(value, percent));
    }

    /// <summary>A share of a value, as far as the unit's condition lets it recover.</summary>
    int Healing(int value, int percent) =>
        (int)Math.Clamp((long)percent * value * Math.Max(0, 100 + UseNet(BuffKind.BuffAddRecoveryRate)) / 10000, 0, int.MaxValue);

    /// <summary>The unit gets up when the attack is over.</summary>
    void RequestResurrection(int newHp) => (bRequestResurrection, m_RequestResurrectionHP) = (newHp > 0, newHp);

    /// <summary>The substitute recovers beside the field, and can be called in again.</summary>
    void ReviveSubstitute(int percent)
    {
        if (hp > 0 || AtCeaseFire) return;

        hp = Math.Min(Healing(maxHP, percent), maxHP);
        if (hp > 0) (state, DeadRetire) = (State.Idle, false);
    }

    void DelaySkill1(int seconds)
    {
        if (!ResistsDelay()) skill1CoolDown = Math.Min(Math.Max(0, skill1CoolDown) + seconds, baseSkill1CoolDown);
    }

    void DelaySkill2(int seconds)
    {
        if (!ResistsDelay()) skill2CoolDown = Math.Min(Math.Max(0, skill2CoolDown) + seconds, baseSkill2CoolDown);
    }

    // Resistance is used up only by what it wards off, here and below.
    bool ResistsDelay() => RandomChk100(ValueOf(BuffKind.BuffAntiDebuffCoolTime)) && Uses(BuffKind.BuffAntiDebuffCoolTime);

    static bool IsAilment(BuffFuntion function) => function is (>= AddBurn and <= AddDecay) or AddBleed or AddCharm;

    bool CatchAilment(BuffData bd)
    {
        var resistance = bd.buffFuntion switch
        {
            AddBleed => BuffKind.BuffAntiBleed,
            AddCharm => BuffKind.BuffAntiCharm,
            _ => BuffKind.BuffAntiBurn + (bd.buffFuntion - AddBurn),
        };
        var count = m_AilmentCounts.GetValueOrDefault(bd.buffFuntion);
        if (RandomChk100(bd.param1) && !RandomChk100(ValueOf(resistance)) && !RandomChk100(ValueOf(BuffKind.BuffAntiCondition))
            && RandomChk100(antibodyRates[Math.Min(count, antibodyRates.Length - 1)]))
        {
            AddBuff(bd);
            m_AilmentCounts[bd.buffFuntion] = count + 1;
            return true;
        }

        Use(resistance);
        Use(BuffKind.BuffAntiCondition);
        return false;
    }
}
