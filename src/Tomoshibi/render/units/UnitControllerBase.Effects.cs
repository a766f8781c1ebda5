using System.Globalization;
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
    private protected List<Node> PlaceEffect(AttackEffect ae)
    {
        var placed = new List<Node>();
        if (!ae.effect.Alive()) return placed;

        switch (ae.type)
        {
            case EffectType.Zero:
                placed.Add(Util.RootEffectInstantiate(ae.effect, Node, m_Reverse));
                break;
            case EffectType.Weapon:
                if (rightWeapon.Alive()) placed.Add(Util.Instantiate(ae.effect, rightWeapon, reverse: false));
                if (leftWeapon.Alive()) placed.Add(Util.Instantiate(ae.effect, leftWeapon, reverse: false));
                break;
            case EffectType.OnPositionTag:
                foreach (var anchor in Anchors(ae.id))
                {
                    var effect = Util.Instantiate(ae.effect, anchor.Node, reverse: false);
                    effect.LocalPosition += anchor.m_Pos;
                    placed.Add(effect);
                }

                break;
            case EffectType.AtPositionTag:
                foreach (var anchor in Anchors(ae.id))
                {
                    var effect = Util.RootEffectInstantiate(ae.effect, anchor.Node, reverse: false);
                    effect.Position += Vector3.TransformNormal(anchor.m_Pos, anchor.Node.WorldMatrix);
                    placed.Add(effect);
                }

                break;
            case EffectType.BoneName when ae.id.Length > 0 && ItemBone(Node, ae.id) is { } bone:
                placed.Add(Util.Instantiate(ae.effect, bone, reverse: false));
                break;
        }

        return placed;
    }

    private protected List<EffectPositionTag> Anchors(int number) =>
        model?.GetAllInChildren<EffectPositionTag>().FindAll(anchor => anchor.m_Id == number) ?? [];

    List<EffectPositionTag> Anchors(string id)
    {
        _ = int.TryParse(id, CultureInfo.InvariantCulture, out var number);
        return Anchors(number);
    }
}
