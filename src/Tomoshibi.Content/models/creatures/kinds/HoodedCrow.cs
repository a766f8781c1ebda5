/*
 * Sculpts the crow from the inside outwards: a plain body, six rows of feathers laid on the
 * surface that Mantle describes, then limbs, lanterns, hood and beak. Two strands tie in what
 * hangs: the feathers go with Hem, the cords and lanterns with Lights. Hood, mask and beak follow
 * the head bone instead.
 */
namespace Tomoshibi.Content.Models;

/// <summary>A cloak of feathers, a mask with a beak, and two lanterns that belonged to others.</summary>
static class HoodedCrow
{
    /// <summary>
    /// Build names this strand again, as text, when it adds the lamps, so both names have to change
    /// together.
    /// </summary>
    public static readonly Strand Lights = Strand.Along("lights", "body", new(0, 700, 150), new(0, 530, 205)) with { Pace = 1.7f, Hold = 0 };

    public static readonly Strand Hem = Strand.Along("hem", "body", new(0, 480, 0), new(0, 320, 0), new(0, 150, 0)) with { Pace = 1.5f, Hold = 0.5f };

    public static void Build(Clay clay)
    {
        var (sculpture, cloak) = (clay.Sculpture, clay.Hanging(clay.Of(0x62568c), Hem));
        // Slightly narrower than Mantle, so it stays beneath the feathers and shows dark between
        // them.
        sculpture.Wrap(16, 8, clay.Of(0x40385c), [new(800, 100), new(700, 160, 130, 130), new(500, 190, 160, 160), new(300, 230, 200, 200), new(190, 240, 210, 210)]);
        // The rows begin at 0.02 and go down in steps of 0.155 to 0.795 of Mantle, and the fifth
        // argument grows from 11 to 21 as the cloak widens.
        for (var row = 0; row < 6; row++)
            clay.Row(cloak, Mantle, 0.02f + row * 0.155f, 0.27f, 11 + row * 2, 34);
        sculpture.OnBothSides(() =>
        {
            sculpture.Tube(8, 6, clay.OfSide(0x544a78, "arm"), [new(150, 730, 0), new(250, 620, 60), new(250, 530, 200)], [56, 66, 60]);
            sculpture.Ball(8, 6, clay.OfSide(0x2c2840, "arm"), new(246, 520, 236), new(38, 40, 40));
            sculpture.Tube(6, 3, clay.OfSide(0xa8a0b8, "foot"), [new(70, 210, 10), new(72, 30, 20)], [17, 15]);
            foreach (var toe in new[] { -0.5f, 0, 0.5f })
                sculpture.Tube(5, 2, clay.OfSide(0xa8a0b8, "foot"), [new(72, 22, 20), new(72 + 80 * toe, 12, 110)], [15, 4]);
            clay.Eye(new(52, 960, 148), 32, 0xe04050, 0.25f, isAngry: true);
            sculpture.Tube(4, 3, clay.Hanging(clay.Of(0xe8b850, Sphere.Metal, "body"), Lights), [new(110, 770, 90), new(80, 640, 170), new(44, 600, 190)], [8, 8, 8]);
        });
        // The two are not quite mirror images, so they stand outside the mirrored part. The height
        // of 555 puts the lid between 587 and 609, where the cords, which end at 600, run into it.
        foreach (var x in new[] { -48f, 46 })
            sculpture.Within(Matrix4x4.CreateTranslation(x, 555, 205), () =>
            {
                sculpture.Wrap(8, 4, clay.Hanging(clay.Of(0xffc860, Sphere.Light, "body"), Lights), [new(34, 22, 22, 22, 5), new(-34, 24, 24, 24, 5)]);
                sculpture.Wrap(8, 2, clay.Hanging(clay.Of(0xb88838, Sphere.Metal, "body"), Lights), [new(54, 0), new(46, 30, 30, 30, 5), new(32, 30, 30, 30, 5)]);
                clay.Lamp(default, 130, "lights");
            });

        var hood = clay.Of(0x6c5e98, bone: "head");
        sculpture.Ball(12, 8, clay.Of(0x181424, bone: "head"), new(0, 950, 10), new(150, 160, 110));
        sculpture.Wrap(18, 9, hood, [new(1190, 0), new(1170, 70, 40, 90), new(1090, 160, 120, 170), new(980, 200, 168, 200), new(880, 194, 160, 190), new(790, 150, 110, 150)], (0, 44));
        // A darker band over the hood: at height 980 it measures 208 against the hood's 200, so it
        // lies outside it.
        sculpture.Wrap(18, 9, hood with { Color = hood.Color * 0.8f }, [new(1060, 176, 150, 150), new(980, 208, 176, 176), new(880, 202, 168, 168), new(800, 164, 120, 130)], (26, 46));
        // Mask and beak in one piece: the width drops from 84 to 32 where the beak begins, and the
        // last number sinks from 930 to 770, which bends the tip down.
        clay.Loft(12, 9, clay.Of(0xe8e0d0, bone: "head"), (100, 96, 96, 100, 930), (140, 84, 84, 92, 926), (165, 50, 46, 60, 905), (230, 32, 28, 36, 880), (300, 20, 17, 20, 838), (350, 3, 3, 3, 770));

        // Takes the angle in radians, which Edge wants in degrees, and the way down from 0 at the
        // shoulders to 1 at the hem. The direction it returns points away from the axis and a
        // little up; the fixed 60 counts for less as the cloak widens, from 0.51 at a distance of
        // 100 to 0.26 at 226.
        static (Vector3, Vector3) Mantle(float around, float away)
        {
            var section = Section.At([new(800, 110, 100, 100), new(720, 180, 140, 140), new(540, 204, 172, 172), new(330, 236, 206, 206), new(160, 256, 226, 226)], away);
            var point = section.Edge(around * 180 / MathF.PI);
            return (point, Vector3.Normalize(point with { Y = 60 }));
        }
    }
}
