/*
 * Models a mouse with a candle in its hand. Body joins size, build, habits, limb positions and
 * strands; Build shapes the parts and ties them to named bones. The tail and ears are also hung on
 * the strands listed in Body, so shape and strand must describe the same place. What stands inside
 * OnBothSides is made for either side, while the tail and the candle are made once.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class SootMouse
{
    public override CreatureBody Body => new(0.71f, Build, Habits)
    {
        Hand = new(150, 300, 330), Foot = new(170, 40, 130), Aside = -24, Trunk = (new(0, 470, 20), new(420, 400, 430)),
        Strands = [.. s_tail, .. s_ears],
    };

    /// <summary>
    /// Must stay above s_tail: static fields are initialised in the order of the text, and s_tail
    /// reads this one.
    /// </summary>
    static readonly Vector3[] s_tailWay = [new(0, 130, -300), new(180, 70, -440), new(380, 90, -380), new(460, 210, -260), new(420, 330, -230)];

    static readonly Strand[] s_tail = Array.ConvertAll(Strand.Pair("R_tail", "body", s_tailWay), tail => tail with { Pace = 2.4f, Hold = 1 });

    static readonly Strand[] s_ears =
        Array.ConvertAll(Strand.Pair("R_ear", "head", new(190, 760, -20), new(330, 1010, -20)), ear => ear with { Pace = 4, Hold = 1 });

    /// <summary>
    /// The pelt's Size multiplies two factors that go from a half to one, so the hair low in the
    /// face is down to a quarter of its full length.
    /// </summary>
    static void Build(Clay clay)
    {
        var (sculpture, fur) = (clay.Sculpture, clay.Of(0x6a607c));
        // Short in its face, and shaggy behind.
        clay.Cover(new Pelt(fur, 430, 250, new(0, -0.4f, -1)) { Tip = new(2, 1.85f, 1.7f), Size = place => (0.5f + 0.5f * Spline.Smooth(330, 60, place.Z)) * (0.5f + 0.5f * Spline.Smooth(100, 300, place.Y)) }, () =>
            sculpture.Ball(16, 10, fur, new(0, 490, 0), new(385, 375, 340)));
        sculpture.Ball(8, 6, clay.Of(0xf08890, Sphere.Wet, "head"), new(0, 452, 432), new(40, 30, 26));
        sculpture.OnBothSides(() =>
        {
            // The rotation stands first, so the ear tilts about its own centre and is then moved
            // into place. Swapped, the move itself would be swung round the origin.
            sculpture.Within(Matrix4x4.CreateRotationZ(-0.5f) * Matrix4x4.CreateTranslation(250, 870, -20), () =>
            {
                sculpture.Ball(12, 8, clay.Hanging(clay.Of(0x6c6284, bone: "head"), s_ears), default, new(175, 180, 45));
                // The inner ear shows in front because 18 + 40 reaches 58, past the outer ear's
                // depth of 45. Both hang on the same strands and so swing together.
                sculpture.Ball(12, 8, clay.Hanging(clay.Of(0xd07880, Sphere.Skin, "head"), s_ears), new(0, -8, 18), new(130, 134, 40));
            });
            clay.Eye(new(146, 568, 324), 112, 0xf88c2c, 0.52f, 0.1f);
            sculpture.Ball(10, 7, clay.Of(0xa498b0, bone: "head"), new(52, 398, 345), new(84, 66, 80));
            // Two front teeth, and whiskers.
            sculpture.Within(Matrix4x4.CreateTranslation(20, 0, 392), () => sculpture.Wrap(4, 2, clay.Of(0xfffaf0, bone: "head"), [new(366, 21, 16, 10, 5), new(290, 18, 12, 8, 5)]));
            // Three whiskers fan out: their roots are 16 apart in height, their tips 76.
            for (var i = -1; i <= 1; i++)
                sculpture.Tube(3, 2, clay.Of(0xe8e0f0, bone: "head") with { Outline = 0 }, [new(96, 400 + i * 16, 400), new(230, 410 + i * 46, 420), new(330, 384 + i * 76, 380)], [5, 4, 1]);
            sculpture.Ball(10, 6, clay.OfSide(0xe88c94, "foot", Sphere.Skin), new(170, 38, 190), new(92, 44, 120));
            foreach (var x in new[] { -52f, 0, 52 }) sculpture.Ball(6, 5, clay.OfSide(0xe88c94, "foot", Sphere.Skin), new(170 + x, 32, 292), new(30, 32, 40));
            sculpture.Tube(6, 3, clay.OfSide(0x6a607c, "arm"), [new(190, 290, 250), new(212, 262, 370), new(210, 250, 430)], [64, 52, 38]);
            sculpture.Ball(8, 6, clay.OfSide(0xe88c94, "arm", Sphere.Skin), new(210, 246, 446), new(54, 46, 46));
        });
        // Starts inside the body so that no gap shows at the root. With the five points of
        // s_tailWay that makes six, to match the six radii.
        sculpture.Tube(8, 10, clay.Hanging(clay.Of(0xd07c88, Sphere.Skin, "body"), s_tail[0]), [new(0, 240, -150), .. s_tailWay], [38, 36, 32, 26, 19, 5]);

        // In its hand, so that it lights a cheek.
        sculpture.Within(Matrix4x4.CreateRotationZ(-0.12f) * Matrix4x4.CreateTranslation(262, 270, 425), () =>
        {
            sculpture.Sheet(Spline.Even(14), [0, 0.12f, 0.2f, 0.42f, 0.6f, 0.92f, 1], (u, v) =>
            {
                // One turn of u goes once round the candle, while v runs from its top to its foot.
                var (sin, cos) = MathF.SinCos(u * MathF.Tau);
                // Its teeth were here.
                var bite = Spline.Smooth(0.1f, 0.75f, 0.6f * cos - 0.8f * sin) * Spline.Smooth(0.62f, 0.2f, v);
                // Radius 0 at either end closes the candle. Where the bite is full, 56 shrinks to
                // 22.
                var radius = v is 0 or 1 ? 0 : 56 - 34 * bite;
                return new(new(sin * radius, 142 - 250 * v - 62 * bite, cos * radius), v < 0.15f ? new Vector3(1.1f, 0.9f, 0.6f) : Vector3.One);
            }, clay.Of(0xfff0d4, bone: "R_arm"), new(0, 20, 0));
            sculpture.Tube(3, 1, clay.Of(0x40282c, bone: "R_arm"), [new(8, 120, 0), new(10, 172, 0)], [5, 5]);
            sculpture.Wrap(8, 6, clay.Of(0xffa838, Sphere.Fire, "R_arm") with { Outline = 0 }, [new(300, 0), new(248, 18), new(202, 40), new(170, 30), new(152, 0)]);
            // Lies within the flame, which spans 152 to 300, and on the same bone, so the light
            // follows the hand.
            clay.Lamp(new(0, 215, 0), 260, "R_arm");
        });
    }
}
