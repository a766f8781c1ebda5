/*
 * Shapes a flame from two tongues of fire and gives it eyes, hands, a mouth, a tear, loose sparks
 * and a lamp. Build makes the fire look first, because the local Tongue draws with it. Tongue then
 * computes a surface point by point, once for the body and once, smaller, for a second flame
 * beside it.
 */
namespace Tomoshibi.Content.Models;

/// <summary>Somebody's light that can't find its lantern.</summary>
static class LostFlame
{
    /// <summary>
    /// Ends at height 1190, where the large tongue has its tip (60 + 1130), so the two belong
    /// together.
    /// </summary>
    public static readonly Strand Tip = Strand.Along("tip", "head", new(0, 620, 0), new(0, 820, 0), new(0, 1000, 0), new(0, 1190, 0)) with { Pace = 2, Hold = 1 };

    public static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var fire = clay.Hanging(clay.Of(0xffffff, Sphere.Fire) with { Outline = 0 }, Tip);
        Tongue(default, 1, 1);
        sculpture.OnBothSides(() =>
        {
            clay.Eye(new(112, 400, 358), 66, 0x70401c, 0.3f, bone: "body", lid: 0xffb850);
            sculpture.Ball(8, 6, clay.OfSide(0xff9c40, "arm", Sphere.Fire) with { Outline = 0 }, new(330, 360, 120), new(62, 74, 60));
        });
        Tongue(new(230, 400, -60), 0.45f, 0.7f);
        sculpture.Tube(5, 6, clay.Of(0x8c4020, bone: "body") with { Outline = 0 }, [new(-34, 296, 350), new(0, 314, 356), new(34, 296, 350)], [5, 7, 5]);
        sculpture.Within(Matrix4x4.CreateTranslation(196, 300, 300), () =>
            sculpture.Wrap(8, 6, clay.Of(0x90d8ff, Sphere.Wet, "body") with { Outline = 0 }, [new(60, 0), new(30, 12), new(0, 26), new(-22, 16), new(-27, 0)]));
        foreach (var (x, y, z) in new[] { (-400f, 760f, 0f), (390, 860, 60), (-360, 300, 120), (300, 1050, -80) })
            sculpture.Within(Matrix4x4.CreateTranslation(x, y, z), () =>
                sculpture.Wrap(6, 4, clay.Of(0xffc050, Sphere.Fire, "head") with { Outline = 0 }, [new(50, 0), new(20, 12), new(-10, 18), new(-26, 0)]));
        clay.Lamp(new(0, 480, 0), 620);

        void Tongue(Vector3 place, float wide, float high) => sculpture.Sheet(Spline.Even(18), Spline.Even(14), (u, v) =>
        {
            // From its tip to the ground.
            var t = 1 - v;
            // Closed at both ends and widest near t 0.35. At t 1 the sine of the float PI falls
            // just below zero, and without Max Pow would return NaN.
            var radius = 375 * MathF.Pow(Math.Max(0, MathF.Sin(MathF.PI * MathF.Pow(t, 0.66f))), 0.72f) * (1 - 0.42f * Spline.Smooth(0.45f, 1, t)) * wide;
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // The edges run from high to low, so the tint turns redder towards the tip.
            var tint = Vector3.Lerp(Clay.Rgb(0xf05a28), Clay.Rgb(0xffb850), Spline.Smooth(0.95f, 0.3f, t));
            return new(place + new Vector3(sin * radius + 100 * t * t * t * wide, 60 + t * 1130 * high, cos * radius), tint);
        }, fire);
    }
}
