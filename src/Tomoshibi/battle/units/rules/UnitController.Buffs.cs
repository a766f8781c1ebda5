namespace Tomoshibi;

// How a buff comes to lie on a unit, and how it goes.
public abstract partial class UnitController
{
    readonly List<BuffData> m_CurrentBuff = [];

    /// <summary>Offers a buff to a unit, which may resist it.</summary>
    /// <param name="psSource">The passive skill behind it, which can take it back.</param>
    public void FireBuff(UnitController target, int level, MstBuff.Param mstBuff, PassiveSkillData? psSource)
    {
        var bd = new BuffData
        {
            uniqueId = GameStateSave.GenUniqueId(),
            parent = this,
            owner = target,
            psSource = psSource,
            buffId = mstBuff.id,
            buffFuntion = mstBuff.buffFuntion,
            param1 = AtLevel(mstBuff.param1Lv1, mstBuff.param1Lv10, level),
            param2 = AtLevel(mstBuff.param2Lv1, mstBuff.param2Lv10, level),
            cycleType = mstBuff.cycleType,
            cycle = mstBuff.cycleType == CycleType.None ? 1 : AtLevel(mstBuff.cycleLv1, mstBuff.cycleLv10, level),
            buffType = mstBuff.buffType,
            effectId = mstBuff.effectId,
            deleteOnLeaveWave = mstBuff.deleteOnLeaveWave,
            separateBuffId = mstBuff.separateBuffId,
        };
        if (target.OfferBuff(bd, this)) psSource?.list.LinkNext(bd.node);
    }

    /// <summary>Takes everything off the unit, for instance when the battle is decided. The sums of the values stay.</summary>
    public void RemoveAllBuff()
    {
        for (var i = m_CurrentBuff.Count - 1; i >= 0; i--) RemoveBuff(i);
        m_BuffPopupStack.Clear();
    }

    /// <summary>Adds up the unit's buffs. Whoever changes them by hand must call it afterwards.</summary>
    public void SumBuffEffect()
    {
        Array.Clear(m_BuffValues);
        foreach (var buff in m_CurrentBuff)
        {
            var feed = BuffFeed.Of(buff.buffFuntion);
            foreach (var kind in feed.Kinds)
            {
                ref var value = ref m_BuffValues[(int)kind];
                value = feed.Source switch
                {
                    BuffFeed.Amount.Param1 => value + buff.param1,
                    BuffFeed.Amount.Param2 => value + buff.param2,
                    _ => 1,
                };
            }
        }
    }

    /// <summary>Heals, and shows how much was meant.</summary>
    public void Recovery(int addHp)
    {
        hp = (int)Math.Min((long)hp + addHp, maxHP);
        if (addHp > 0) StageInterfaceController.instance?.ShowRecoveryPopup(this, addHp);
    }

    /// <summary>Puts back what lay on the unit when the battle was interrupted.</summary>
    /// <param name="ucs">All units of the battle.</param>
    public void SideloadBuff(List<UnitController> ucs, GameUnitInfo.Buff?[]? buffs)
    {
        foreach (var saved in buffs ?? [])
        {
            if (saved is null) continue;

            var source = ucs.SelectMany(static unit => unit.passiveSkills).FirstOrDefault(passive => passive.uniqueId == saved.psSourceId);
            var bd = new BuffData
            {
                uniqueId = saved.uniqueId,
                parent = ucs.Find(unit => unit.entryUnit.uniqueId == saved.parentId),
                owner = ucs.Find(unit => unit.entryUnit.uniqueId == saved.ownerId),
                psSource = source,
                buffId = saved.buffId,
                buffFuntion = saved.buffFuntion,
                param1 = saved.param1,
                param2 = saved.param2,
                cycleType = saved.cycleType,
                cycle = saved.cycle,
                buffType = saved.buffType,
                effectId = saved.effectId,
                deleteOnLeaveWave = saved.deleteOnLeaveWave,
                separateBuffId = saved.separateBuffId,
            };
            AddBuff(bd);
            source?.list.LinkNext(bd.node);
        }

        SumBuffEffect();
    }

    void AddBuff(BuffData bd)
    {
        TellState(bd.buffFuntion);
        if (bd.separateBuffId && m_CurrentBuff.Find(buff => buff.separateBuffId && buff.buffId == bd.buffId) is { } same)
        {
            same.cycle += bd.cycle;
            return;
        }

        m_CurrentBuff.Add(bd);
        IncBuffEffect(bd.effectId);
    }

    void TellState(BuffFuntion function)
    {
        // The popup would float over somebody who is not on the field.
        if (entryUnit is { isSupportUnit: false, isSupporter: false }) m_BuffPopupStack.Add(function);
    }

    /// <returns>False for a buff that doesn't lie on this unit.</returns>
    bool RemoveBuff(BuffData bd)
    {
        var index = m_CurrentBuff.IndexOf(bd);
        if (index >= 0) RemoveBuff(index);
        return index >= 0;
    }

    void RemoveBuff(int index)
    {
        var buff = m_CurrentBuff[index];
        DecBuffEffect(buff.effectId);
        buff.node.Unlink();
        buff.node.Crash();
        m_CurrentBuff.RemoveAt(index);
    }

    /// <returns>Whether there was any; the values are not added up again.</returns>
    bool RemoveBuffs(Predicate<BuffData> isMeant)
    {
        var count = m_CurrentBuff.Count;
        for (var i = count - 1; i >= 0; i--)
            if (isMeant(m_CurrentBuff[i])) RemoveBuff(i);
        return m_CurrentBuff.Count < count;
    }
}
