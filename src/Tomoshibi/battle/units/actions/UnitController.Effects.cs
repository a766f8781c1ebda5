using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi;

public abstract partial class UnitController
{
    /// <summary>Plays effects at their frames.</summary>
    /// <param name="effects">By ascending frame.</param>
    /// <param name="target_center_vpos">Where those go that are meant for the middle of the targets.</param>
    /// <returns>Null when there are none.</returns>
    public Routine? FireEffect(AttackEffect[]? effects, Vector3 target_center_vpos) =>
        effects is { Length: > 0 } ? StartRoutine(PlayEffects(effects, effect => PlaceEffect(effect, target_center_vpos))) : null;

    /// <summary>An effect that stays with the unit: at one of its anchors, or on the ground below it.</summary>
    public Node CreateRemoraEffect(Node effectTemplate, int tagId, bool fGroundEffect)
    {
        var anchor = fGroundEffect ? null : Anchors(tagId).FirstOrDefault();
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

    void PlaceEffect(AttackEffect ae, Vector3 targetCenter)
    {
        if (!ae.effect.Alive()) return;

        switch (ae.type)
        {
            case EffectType.TargetCenter: PlaceAt(targetCenter); break;
            case EffectType.TargetFieldCenter: PlaceAt(OtherFieldCenter()); break;
            case EffectType.Targets: PlaceOn(m_CurrentAttack?.targets, involved: false); break;
            case EffectType.InvolvedTargets: PlaceOn(m_CurrentAttack?.targets, involved: true); break;
            case EffectType.SubTargets: PlaceOn(m_CurrentAttack?.subTargets, involved: false); break;
            case EffectType.InvolvedSubTargets: PlaceOn(m_CurrentAttack?.subTargets, involved: true); break;
            default: PlaceEffect(ae); break;
        }

        void PlaceAt(Vector3 point) => Util.RootEffectInstantiateAtPos(ae.effect!, cachedTransform, point, !entryUnit.isPlayerSide);

        void PlaceOn(List<TargetUnit>? targets, bool involved)
        {
            foreach (var target in targets ?? [])
                if (target.subTarget == involved)
                    Util.RootEffectInstantiate(ae.effect!, target.unit.cachedTransform, !entryUnit.isPlayerSide);
        }
    }

    /// <summary>The middle of the other side's first three rows.</summary>
    Vector3 OtherFieldCenter()
    {
        var grid = entryUnit.isPlayerSide ? CurrentWaveSetup?.m_EnemyPosition : CurrentWaveSetup?.m_PlayerPosition;
        if (grid is null) return virtualPosition;

        Node[] markers = [.. grid.m_Line1, .. grid.m_Line2, .. grid.m_Line3];
        return markers.Length == 0
            ? virtualPosition
            : markers.Aggregate(Vector3.Zero, static (sum, marker) => sum + marker.Position) / markers.Length;
    }
}
