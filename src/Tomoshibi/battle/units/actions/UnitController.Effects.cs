using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi;

public abstract partial class UnitController
{
    /// <summary>Plays effects at their frames.</summary>
    /// <param name="effects">By ascending frame.</param>
    /// <param name="target_center_vpos">Where those go that are meant for the middle of the targets.</param>
    /// <returns>Null when there are none.</returns>
    public Routine? FireEffect(AttackEffect[] effects, Vector3 target_center_vpos)
    {
        if (effects.Length == 0) return null;

        var tbulu = LineUp();
        tbulu.attackPosture.targetCenter = target_center_vpos;
        return StartRoutine(PlayEffects(effects, ae =>
        {
            if (ae.effect.Alive()) EffectPlacement.Copy(ae.effect, ae.type, ae.id, tbulu);
        }));
    }

    /// <summary>An effect that stays with the unit: at one of its anchors, or on the ground below it.</summary>
    public Node CreateRemoraEffect(Node effectTemplate, int tagId, bool fGroundEffect)
    {
        var anchor = fGroundEffect ? null : EffectPositionTag.On(this, tagId).FirstOrDefault();
        if (!fGroundEffect && anchor is null)
            Log.Error($"EffectPositionTag Not Found: modelId({entryUnit.modelId}) tagId({tagId})");

        var type = anchor is null ? UnitRemora.TRACETYPE.Bone : UnitRemora.TRACETYPE.PTag;
        var start = UnitRemora.SumRemoraPos(type, this, boneRoot, anchor);
        var effect = Util.RootEffectInstantiateAtPos(effectTemplate, cachedTransform, start, !entryUnit.isPlayerSide);
        var remora = effect.Add<UnitRemora>();
        (remora.m_Type, remora.m_Unit, remora.m_Bone, remora.m_PTag) = (type, this, boneRoot, anchor);
        remora.m_GroundEffect = anchor is null;
        return effect;
    }

    /// <summary>Stands as its buffs and ailments want it to; the last one counts.</summary>
    public override void UpdateIdleMotion(bool reset)
    {
        var clip = motionSet?.normal?.idle;
        foreach (var buff in m_CurrentBuff)
            clip = Array.Find(motionSet?.buff?.buffMotions ?? [], motion => motion.function == buff.buffFuntion)?.clip ?? clip;

        if (reset) XCrossFade(clip, 0.2f);
        else CrossFade(clip, 0.2f);
    }

    /// <summary>What a hit looks like on a target of the current attack.</summary>
    /// <param name="playDamageEffect">The target shows its own effects, too: always the same, and one of a group.</param>
    void HitEffect(int targetIndex, bool playDamageEffect, int damageEffectGroupId)
    {
        var target = m_CurrentAttack!.targets[targetIndex].unit;
        if (TargetHitEffect(targetIndex) is { } effect) Util.RootEffectInstantiate(effect, target.cachedTransform, reverse: false);
        if (!playDamageEffect || target.motionSet?.normal is not { } motions) return;

        target.FireEffect(InOrder(motions.damageHitEffect), target.virtualPosition);
        var group = Array.FindAll(motions.randomDamageHitEffect, random => random.groupID == damageEffectGroupId);
        if (group.Length > 0) target.FireEffect(InOrder(group[Runtime.Random.Next(group.Length)].effect), target.virtualPosition);
    }

    Node? TargetHitEffect(int targetIndex)
    {
        var data = m_CurrentAttack!.attackData!;
        return m_CurrentAttack.targets[targetIndex].subTarget && data.involvedHitEffect.Alive()
            ? data.involvedHitEffect
            : data.hitEffect.OrNull();
    }
}
