/*
 * Makes the light effects of the growth scenes from tinted pictures and tweens. Rays, Ring, Sparks
 * and Flash are parts that a scene places itself, while Burst joins a flash with sparks into
 * effects that are opened by their template path and destroy themselves. Nothing is random, so an
 * effect looks the same each time.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The lights about a unit that grows.</summary>
static class GrowthLights
{
    static readonly Color s_gold = Color.FromHex("#ffd27a");
    static readonly Color s_rose = Color.FromHex("#ff9ad0");

    /// <summary>Rays that turn slowly, behind the figure.</summary>
    public static Component Rays(float size, Color color) => Group("Rays").With(
        Picture("Halo", color).Sized(size, size).FadingIn(0, 0.25f, 0.7f),
        Picture("Fan", color).Sized(size * 1.3f, size * 1.3f).FadingIn(0, 0.3f, 0.5f).Turning(40));

    /// <summary>A ring that opens on the ground, as seen from where the player stands.</summary>
    public static Component Ring(float width, Color color)
    {
        var ground = Group("Ground").With(Picture("Ring", color).Sized(width, width).Growing(0.3f, 0, 0.6f).Turning(30));
        // The group is flattened and not the ring, so the ring turns within a still ellipse. A
        // width of 860 gives a height of about 224.
        ground.Node.LocalScale = new(1, 0.26f, 1);
        return ground;
    }

    /// <summary>Sparks that rise once from the ground.</summary>
    public static Component Sparks(int count, float width, float height, Color color)
    {
        var sparks = Group("Sparks");
        for (var i = 0; i < count; i++)
        {
            // Steps of 0.618, cut to their fraction, scatter the sparks without clumps. At width
            // 260, spark 0 stands at (0.21 - 0.5) * 260 = -75 and spark 1 at (0.828 - 0.5) * 260 =
            // 85.
            var x = ((i * 0.618f + 0.21f) % 1 - 0.5f) * width;
            // Sizes run from 14 to 35, waits stay below 0.7 and durations below 1.6. Spark 3 gets
            // 35, 0.39 and 1.1. The last one is thus over before 2.3 seconds, within the 2.5 that
            // Burst lives; longer times here need a longer life there.
            var (size, wait, seconds) = (14 + i * 7 % 22, i * 0.13f % 0.7f, 0.9f + i * 0.3f % 0.7f);
            // Begins fully transparent, so that a spark is not seen while it still waits.
            var spark = Picture("Twinkle", color.WithAlpha(0)).Sized(size, size);
            spark.Node.Add(new TweenPosition { From = new(x, i * 17 % 50, 0), To = new(x * 1.2f, height, 0), Delay = wait, Duration = seconds, PlaysWhenShown = true });
            sparks.With(spark.FadingOut(wait, seconds));
        }

        return sparks;
    }

    /// <summary>A burst that is over at once.</summary>
    public static Component Flash(float size, Color color) =>
        Picture("Halo", color).Sized(size, size).Growing(0.4f, 0, 0.5f).FadingOut(0.05f, 0.45f);

    public static ImageSA Picture(string name, Color color)
    {
        Artwork.Open("Growth");
        return Theme.Picture(name, color);
    }

    // The better the enhancement went, the more there is to see.

    [Template("Prefabs/Effect/UI_Enhancement_01")]
    static Node Success() => Burst("UI_Enhancement_01", 14, Color.White);

    [Template("Prefabs/Effect/UI_Enhancement_02")]
    static Node GreatSuccess() => Burst("UI_Enhancement_02", 24, s_gold);

    [Template("Prefabs/Effect/UI_Enhancement_03")]
    static Node SuperSuccess() => Burst("UI_Enhancement_03", 36, s_rose);

    [Template("Prefabs/Effect/UI_Evolution_icon_01")]
    static Node NewForm() => Burst("UI_Evolution_icon_01", 12, s_gold);

    static Node Burst(string name, int sparks, Color color) => Group(name).With(
        Flash(620, color), Sparks(sparks, 260, 330, color).At(Point.Center, 0, -150)).Node.Add(new DestroyAtTime { destroyTime = 2.5f }).Node;

    /// <summary>
    /// Has no size, so its children spread about a single point, and lets taps through to what lies
    /// below.
    /// </summary>
    static Component Group(string name) => new UINode(name).Add(new CanvasGroup { BlocksRaycasts = false }).Sized(0, 0);
}
