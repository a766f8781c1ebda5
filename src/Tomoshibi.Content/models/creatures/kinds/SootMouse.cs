/*
 * Models a round, shaggy mouse that holds a burning candle. Build starts with a smooth ball,
 * covers it with rows of fur set on a slightly larger egg round the same middle, then adds the
 * face, ears, feet, hands and tail. The candle and its lamp come last, in one tilted space that is
 * bound to R_arm.
 */
namespace Tomoshibi.Content.Models;

/// <summary>A thief and a child at once: it has just bitten off the end of a candle.</summary>
static class SootMouse
{
    /// <summary>
    /// Has to stand above Tail: static fields are initialised in the order they are written, and
    /// Tail would otherwise read null. Build draws the tail along the same points, with one radius
    /// for each of the five.
    /// </summary>
    static readonly Vector3[] s_tail = [new(0, 130, -300), new(-180, 70, -440), new(-380, 90, -380), new(-460, 210, -260), new(-420, 330, -230)];

    public static readonly Strand[] Tail = Array.ConvertAll(Strand.Pair("L_tail", "body", s_tail), tail => tail with { Pace = 2.4f, Hold = 1 });

    public static readonly Strand[] Ears =
        Array.ConvertAll(Strand.Pair("R_ear", "head", new(190, 760, -20), new(330, 1010, -20)), ear => ear with { Pace = 4, Hold = 1 });

    public static void Build(Clay clay)
    {
        var (sculpture, fur) = (clay.Sculpture, clay.Of(0x5a5274));
        var middle = new Vector3(0, 490, 0);
        sculpture.Ball(16, 10, fur, middle, new(385, 375, 340));
        (float, float, int, float)[] rows = [(0.66f, 0.36f, 15, 50), (0.83f, 0.36f, 15, 75), (0.98f, 0.62f, 15, 115), (1.28f, 0.62f, 17, 115), (1.62f, 0.62f, 16, 115), (2.0f, 0.62f, 13, 115), (2.42f, 0.62f, 8, 115)];
        // The first two rows are shorter (0.36 against 0.62) and lifted less, and the last has
        // just 8 locks.
        foreach (var (from, length, locks, lift) in rows)
            clay.Row(fur, (around, away) => Clay.Egg(middle, new(410, 400, 360), around, away), from, length, locks, lift);

        sculpture.Ball(12, 8, clay.Of(0x787094, bone: "head"), new(0, 405, 300), new(150, 105, 110));
        sculpture.Ball(8, 6, clay.Of(0xf09090, Sphere.Wet, "head"), new(0, 450, 408), new(34, 26, 24));
        sculpture.OnBothSides(() =>
        {
            // The tilt brings the top of the ear, 170 above its centre, to about (331, 1019, -20),
            // where the Ears strand ends.
            sculpture.Within(Matrix4x4.CreateRotationZ(-0.5f) * Matrix4x4.CreateTranslation(250, 870, -20), () =>
            {
                sculpture.Ball(12, 8, clay.Hanging(clay.Of(0x645c80, bone: "head"), Ears), default, new(165, 170, 45));
                // Reaches z 58 against the outer ear's 45, so the pink shows in front.
                sculpture.Ball(12, 8, clay.Hanging(clay.Of(0xd88088, Sphere.Skin, "head"), Ears), new(0, -8, 18), new(122, 126, 40));
            });
            clay.Eye(new(128, 555, 318), 104, 0xff8c3c, 0.34f, 0.1f);
            sculpture.Wrap(4, 2, clay.Of(0xf8f4f0, bone: "head"), [new(352, 13, 10, 6, 5), new(310, 16, 8, 6, 5)]);
            sculpture.Ball(10, 6, clay.OfSide(0xe88c94, "foot", Sphere.Skin), new(170, 38, 190), new(92, 44, 120));
            foreach (var x in new[] { -52f, 0, 52 }) sculpture.Ball(6, 5, clay.OfSide(0xe88c94, "foot", Sphere.Skin), new(170 + x, 32, 292), new(30, 32, 40));
            sculpture.Ball(8, 6, clay.OfSide(0xe88c94, "arm", Sphere.Skin), new(205, 300, 375), new(48, 42, 42));
        });
        sculpture.Tube(8, 10, clay.Hanging(clay.Of(0xd07c88, Sphere.Skin, "body"), Tail[0]), s_tail, [34, 30, 25, 19, 5]);

        // In its hand, so that it lights a cheek.
        sculpture.Within(Matrix4x4.CreateRotationZ(-0.15f) * Matrix4x4.CreateTranslation(250, 290, 410), () =>
        {
            sculpture.Wrap(10, 4, clay.Of(0xfff0d4, bone: "R_arm"), [new(130, 0), new(126, 36), new(110, 42), new(-90, 44), new(-92, 0)]);
            // Begins at 134, just above the wax, which ends at 130; the lamp at 190 sits within
            // the flame.
            sculpture.Wrap(8, 6, clay.Of(0xffb040, Sphere.Fire, "R_arm") with { Outline = 0 }, [new(270, 0), new(220, 16), new(175, 34), new(145, 24), new(134, 0)]);
            clay.Lamp(new(0, 190, 0), 240, "R_arm");
        });
    }
}
