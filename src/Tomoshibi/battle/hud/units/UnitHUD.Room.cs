namespace Tomoshibi;

/// <summary>Plates that would cover each other hang one above the other: the lower one stays, the upper one gives way.</summary>
public sealed partial class UnitHUD
{
    /// <summary>From the foot of a plate to that of the next one above it.</summary>
    const float Storey = 34;

    /// <summary>Between a plate's middle and its ends.</summary>
    const float HalfWidth = 57;

    const float SignPitch = 22;

    /// <summary>How quickly a plate gives way; at once before it is seen.</summary>
    const float Pace = 10;

    float _lift;

    /// <summary>With the signs, which can reach beyond the bar.</summary>
    float RightEnd => Node.LocalPosition.X + Math.Max(HalfWidth, m_StateIcons.Count * SignPitch);

    void Hang(Vector3 place)
    {
        var lift = FreeHeight(place) - place.Y;
        _lift = m_Root.Active ? float.Lerp(_lift, lift, 1 - MathF.Exp(-Pace * GameTime.unscaledDeltaTime)) : lift;
        Node.LocalPosition = place with { Y = place.Y + _lift };
    }

    float FreeHeight(Vector3 place)
    {
        var (height, top) = (place.Y, Math.Max(place.Y, m_RootTransform.Rect.Max.Y - BossGap));
        var plates = m_RootTransform.Children;
        for (var i = 0; i < plates.Count && height < top; i++)
        {
            if (plates[i].Get<UnitHUD>() is not { visibleDelay: > 0 } other || !other.HangsBelow(this) || !IsBeside(other)) continue;

            var foot = other.Node.LocalPosition.Y;
            if (!(Math.Abs(height - foot) < Storey - 1)) continue;

            // Higher up there may be others, which were free before.
            (height, i) = (foot + Storey, -1);
        }

        return Math.Min(height, top);
    }

    // As they hang now, not as their heads stand: so two heads of one height don't make them change places all the time.
    bool HangsBelow(UnitHUD other)
    {
        var (own, others) = (Node.LocalPosition.Y, other.Node.LocalPosition.Y);
        return own < others || own == others && Node.SiblingIndex < other.Node.SiblingIndex;
    }

    bool IsBeside(UnitHUD other) =>
        Node.LocalPosition.X - HalfWidth < other.RightEnd && other.Node.LocalPosition.X - HalfWidth < RightEnd;
}
