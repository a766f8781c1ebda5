/*
 * Keeps m_CurrentBuffEffect, a list ordered by effect id with one counted entry for each look.
 * IncBuffEffect raises a count when a buff is added and DecBuffEffect lowers it when one is
 * removed, so the calls must stay paired. ReFireBuff only rebuilds the nodes and leaves the counts
 * alone.
 */
namespace Tomoshibi;

// What is seen of buffs. Several that look alike show one effect.
public abstract partial class UnitController
{
    void IncBuffEffect(int effectId)
    {
        if (effectId < 1) return;

        var index = IndexOfBuffEffect(effectId);
        if (index < 0)
        {
            var row = Array.Find(EffectDatabase.instance?.effect ?? [], effect => effect.id == effectId);
            // Without a living prefab no entry is made, so the later DecBuffEffect finds none and
            // returns.
            if (row is null || !row.effectPrefab.Alive() && !HasSecondEffect(row)) return;

            // A failed search returns the complement of the place that keeps the order: among ids
            // 3 and 8, id 5 gives -2, which turns into 1.
            index = ~index;
            m_CurrentBuffEffect.Insert(index, new() { effectId = effectId, effDB = row });
        }

        m_CurrentBuffEffect[index].count++;
        CreateBuffEffect(m_CurrentBuffEffect[index]);
    }

    void DecBuffEffect(int effectId)
    {
        var index = IndexOfBuffEffect(effectId);
        if (index < 0) return;

        var shown = m_CurrentBuffEffect[index];
        if (--shown.count > 0) return;

        shown.effect.Destroy();
        shown.effect2.Destroy();
        m_CurrentBuffEffect.RemoveAt(index);
    }

    /// <summary>Shows the effects of a kind of buff anew, for instance when a burn hurts.</summary>
    void ReFireBuff(BuffFuntion func)
    {
        // Going through the looks and not the buffs restarts a shared effect once.
        foreach (var shown in m_CurrentBuffEffect)
            if (m_CurrentBuff.Exists(buff => buff.buffFuntion == func && buff.effectId == shown.effectId)) CreateBuffEffect(shown);
    }

    void CreateBuffEffect(BuffEffect be)
    {
        be.effect.Destroy();
        be.effect2.Destroy();
        var row = be.effDB!;
        be.effect = row.effectPrefab.Alive() ? CreateRemoraEffect(row.effectPrefab, 0, fGroundEffect: true) : null;
        be.effect2 = HasSecondEffect(row) ? CreateRemoraEffect(row.effectPrefab2!, row.effectTagId, fGroundEffect: false) : null;
        MatchBuffEffects(be);
    }

    static bool HasSecondEffect(EffectDatabase.Effect row) =>
        row.type == EffectDatabase.EffectType.Buff && row.effectPrefab2.Alive();

    int IndexOfBuffEffect(int effectId) => m_CurrentBuffEffect.BinarySearch(BuffEffect.SearchThunk(effectId));
}
