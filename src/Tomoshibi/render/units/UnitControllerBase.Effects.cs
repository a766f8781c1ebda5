using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi;

/// <summary>The effects that come with a figure's motions.</summary>
public abstract partial class UnitControllerBase
{
    /// <summary>Places effects when their frames have come, in the order of the list: at most one in each frame of the game.</summary>
    private protected static IEnumerator PlayEffects(AttackEffect[] effects, Action<AttackEffect> place)
    {
        var t = 0f;
        foreach (var effect in effects)
        {
            while (t < effect.frame / FramesPerSecond)
            {
                yield return null;
                t += GameTime.deltaTime;
            }

            place(effect);
            yield return null;
            t += GameTime.deltaTime;
        }
    }

    /// <summary>Places an effect on the figure itself. Nothing happens for those that belong elsewhere.</summary>
    /// <returns>The new effects: there is one for each weapon or anchor.</returns>
    private protected List<Node> PlaceEffect(AttackEffect ae) =>
        ae.effect.Alive() && ae.type is not (EffectType.TargetCenter or EffectType.TargetFieldCenter)
            ? EffectPlacement.Copy(ae.effect, ae.type, ae.id, new() { unit = this, playerSide = !m_Reverse })
            : [];
}
