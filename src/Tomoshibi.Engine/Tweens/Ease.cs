namespace Tomoshibi.Engine;

/// <summary>How a tween gathers and loses speed. "In" starts slowly, "Out" ends slowly.</summary>
public enum Ease
{
    Linear,
    InSine,
    OutSine,
    InOutSine,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,

    /// <summary>Draws back before it goes.</summary>
    InBack,

    /// <summary>Goes a little too far and comes back.</summary>
    OutBack,
    InOutBack,

    /// <summary>Swings around the end like a spring.</summary>
    OutElastic,

    /// <summary>Falls on the end like a ball.</summary>
    OutBounce,
}

/// <summary>The curves behind <see cref="Ease"/>.</summary>
static class Easing
{
    const float Overshoot = 1.70158f;

    /// <summary>The part of the way covered after the part <paramref name="t"/> of the time.</summary>
    public static float At(Ease ease, float t) => ease switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InQuad => t * t,
        Ease.OutQuad => 1 - (1 - t) * (1 - t),
        Ease.InOutQuad => Twice(Ease.InQuad, t),
        Ease.InCubic => t * t * t,
        Ease.OutCubic => 1 - (1 - t) * (1 - t) * (1 - t),
        Ease.InOutCubic => Twice(Ease.InCubic, t),
        Ease.InBack => t * t * ((Overshoot + 1) * t - Overshoot),
        Ease.OutBack => 1 - At(Ease.InBack, 1 - t),
        Ease.InOutBack => Twice(Ease.InBack, t),
        Ease.OutElastic => 1 + MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - 0.75f) * MathF.Tau / 3),
        Ease.OutBounce => Bounce(t),
        _ => t,
    };

    static float Twice(Ease half, float t) => t < 0.5f ? At(half, 2 * t) / 2 : 1 - At(half, 2 - 2 * t) / 2;

    // Four falls, each lower and shorter than the one before.
    static float Bounce(float t)
    {
        const float gravity = 7.5625f;
        return t switch
        {
            < 1 / 2.75f => gravity * t * t,
            < 2 / 2.75f => gravity * (t - 1.5f / 2.75f) * (t - 1.5f / 2.75f) + 0.75f,
            < 2.5f / 2.75f => gravity * (t - 2.25f / 2.75f) * (t - 2.25f / 2.75f) + 0.9375f,
            _ => gravity * (t - 2.625f / 2.75f) * (t - 2.625f / 2.75f) + 0.984375f,
        };
    }
}
