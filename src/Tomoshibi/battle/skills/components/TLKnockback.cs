/*
 * Sends each target into the motion that m_KnockbackType picks when the clip starts, and brings it
 * back to standing when the clip ends. Battle units play the motion through their own methods,
 * while preview figures get theirs cross-faded from their motion set. Nothing is remembered
 * between start and end, so the end checks each target afresh and leaves alone one that has died
 * meanwhile.
 */
namespace Tomoshibi;

/// <summary>Throws the targets back, and lets them stand up when the clip ends.</summary>
public sealed class TLKnockback : Component, ITLEffect
{
    public enum KnockbackType
    {
        Flinch,
        Knockdown,
        Knockback,
        Knockback2,
        SkillKnockdown,
    }

    const float FadeSeconds = 0.2f;

    public KnockbackType m_KnockbackType;

    public void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime)
    {
        foreach (var target in tbulu.targetUnits)
        {
            if (!target.Alive()) continue;

            // Passing Alive() isn't enough for a battle unit: its state must not be Dead either,
            // or a beaten one would be thrown again.
            if (target is UnitControllerPose figure) Pose(figure);
            else if (target is UnitControllerBridge { state: not UnitControllerBase.State.Dead } unit) Strike(unit);
        }
    }

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu)
    {
        // The wave lets these targets get up after the attack.
        if (m_KnockbackType == KnockbackType.SkillKnockdown) return;

        foreach (var target in tbulu.targetUnits)
        {
            if (!target.Alive()) continue;

            if (target is UnitControllerPose figure) figure.NonePlayingCrossFade(figure.motionSet?.normal?.idle, FadeSeconds, null);
            else if (target is UnitControllerBridge { state: not UnitControllerBase.State.Dead } unit) unit.PlayKnockbackStop();
        }
    }

    void Strike(UnitControllerBridge unit)
    {
        switch (m_KnockbackType)
        {
            case KnockbackType.Flinch: unit.PlayFlinch(); break;
            case KnockbackType.Knockdown: unit.PlayKnockdown(); break;
            case KnockbackType.Knockback: unit.PlayKnockback(); break;
            case KnockbackType.Knockback2: unit.PlayKnockback2(); break;
            case KnockbackType.SkillKnockdown: unit.PlaySkillKnockdown(); break;
        }
    }

    // Figures of a preview don't react by themselves.
    void Pose(UnitControllerPose figure)
    {
        // Without a normal motion set the figure just keeps its present motion.
        if (figure.motionSet?.normal is not { } motions) return;

        var (motion, next) = m_KnockbackType switch
        {
            KnockbackType.Flinch => (motions.flinch, null),
            KnockbackType.Knockdown => (motions.knockdown, motions.knockdownLoop),
            KnockbackType.Knockback => (motions.knockback, motions.knockbackLoop),
            KnockbackType.Knockback2 => (motions.knockback2, motions.knockbackLoop2),
            _ => (motions.skillKnockdown, null),
        };
        // Three of the types have a loop to go on into, which holds the figure until
        // OnBehaviourPause. The others, and a set that lacks the loop, go back to idle by
        // themselves.
        figure.NonePlayingCrossFade(motion, FadeSeconds, next ?? motions.idle);
    }
}
