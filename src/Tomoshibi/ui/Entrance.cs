/*
 * Adds a tween to the part's own node and returns the part, so that calls can be chained while a
 * template is built. Each tween has PlaysWhenShown set, and the two public fades differ only in
 * the alphas they hand to Fading.
 */
namespace Tomoshibi;

/// <summary>Lets the parts of templates move whenever they are shown. Each call gives the part back, so that it can stand in a tree.</summary>
public static class Entrance
{
    public static T FadingIn<T>(this T part, float delay, float seconds, float to = 1) where T : Component =>
        part.Fading(0, to, delay, seconds);

    public static T FadingOut<T>(this T part, float delay, float seconds) where T : Component =>
        part.Fading(1, 0, delay, seconds);

    public static T Growing<T>(this T part, float from, float delay, float seconds, Ease ease = Ease.OutCubic, float to = 1) where T : Component
    {
        // One number serves all axes, so the part keeps its proportions.
        part.Node.Add(new TweenScale { From = new(from), To = new(to), Delay = delay, Duration = seconds, Ease = ease, PlaysWhenShown = true });
        return part;
    }

    public static T Turning<T>(this T part, float secondsPerTurn) where T : Component
    {
        // A full turn ends at the angle where the loop starts again, and linear easing keeps the
        // speed even across that seam.
        part.Node.Add(new TweenRotation { To = new(0, 0, 360), Duration = secondsPerTurn, Ease = Ease.Linear, Repeat = TweenRepeat.Loop, PlaysWhenShown = true });
        return part;
    }

    static T Fading<T>(this T part, float from, float to, float delay, float seconds) where T : Component
    {
        part.Node.Add(new TweenAlpha { From = from, To = to, Delay = delay, Duration = seconds, PlaysWhenShown = true });
        return part;
    }
}
