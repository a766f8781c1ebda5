/*
 * Puts together an empty suit of armour round a core of fire. Build works outwards and upwards:
 * the fire, the laced chest, the skirt, shoulders and limbs, then a dark ball for the head with
 * eyes, mask and helmet over it, and last the sword. Looks that are shared between parts are made
 * at the top, and a part that must move with one bone takes a copy with its own Follow.
 */
namespace Tomoshibi.Content.Models;

/// <summary>Nobody is inside, only a fire that has forgotten whom it guards.</summary>
static class RustyArmour
{
    public static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var (plates, red, gold) = (clay.Of(0x8c6c64, Sphere.Metal), clay.Of(0x9c3830), clay.Of(0xf0b848, Sphere.Metal));
        var dark = clay.Of(0x241c30);
        sculpture.Wrap(12, 4, clay.Of(0xff8030, Sphere.Fire) with { Outline = 0 }, [new(790, 70), new(700, 150, 110, 110), new(460, 130, 100, 100), new(390, 120, 100, 100)]);

        // Rows of laced plates, each over the next.
        for (var row = 0; row < 4; row++)
        {
            // Rows step down by 66 but their plates are 74 high, so they overlap by 8. Row 0 ends
            // at height 666 with a half width of 186, and row 1 starts inside it at 674 with 164.
            var y = 740 - row * 66;
            sculpture.Wrap(16, 2, plates, [new(y, 168 - row * 4, 126, 122), new(y - 60, 184 - row * 5, 138, 132), new(y - 74, 186 - row * 5, 140, 134)]);
            sculpture.Wrap(16, 1, red, [new(y - 74, 188 - row * 5, 142, 136), new(y - 84, 184 - row * 5, 138, 132)]);
        }

        for (var side = 0; side < 6; side++)
        {
            // One of them is lost.
            if (side == 4) continue;
            // The half step puts a seam, not a panel, at the front. The missing panel would stand
            // at 4.5 * 60 = 270 degrees, on the -X side.
            sculpture.Within(Matrix4x4.CreateRotationY((side + 0.5f) * MathF.Tau / 6), () =>
            {
                for (var row = 0; row < 3; row++)
                {
                    // Each row hangs 70 and the next starts 62 lower. The upper one has swung out
                    // to z 166 at its hem, so the next, starting at 160, tucks in behind it.
                    var (y, z) = (450 - row * 62, 142 + row * 18);
                    // Of the three values of v only 1 gets the red tint; the one at 0.85 keeps the
                    // colour down at the hem.
                    sculpture.Sheet(Spline.Even(3, -1, 1), [0, 0.85f, 1], (u, v) => new(new(u * (78 + row * 8), y - v * 70, z + v * 24 - u * u * 18), v > 0.9f ? new Vector3(0.9f, 0.4f, 0.35f) : Vector3.One), plates with { Follow = Follows.Bone("body") }, new(0, y, 0));
                }
            });
        }

        sculpture.OnBothSides(() =>
        {
            var (arm, leg) = (clay.OfSide(0x4c4254, "arm"), clay.OfSide(0x4c4254, "foot"));
            // The shoulder plates are 64 high and step 52 down and 22 outwards, so that they
            // overlap like the chest.
            for (var row = 0; row < 4; row++)
                sculpture.Within(Matrix4x4.CreateRotationZ(0.5f) * Matrix4x4.CreateTranslation(262 + row * 22, 735 - row * 52, 0), () =>
                    sculpture.Wrap(8, 2, clay.OfSide(0x8c6c64, "arm", Sphere.Metal), [new(30, 40, 60, 60), new(-12, 66, 96, 92), new(-34, 70, 100, 96)]));
            sculpture.Tube(8, 6, arm, [new(230, 720, 0), new(330, 600, 10), new(350, 480, 90)], [52, 50, 42]);
            sculpture.Ball(8, 6, clay.OfSide(0x241c30, "arm"), new(352, 452, 120), new(48, 50, 50));
            sculpture.Tube(8, 5, leg, [new(90, 400, 0), new(96, 230, 10), new(100, 70, 0)], [66, 56, 52]);
            sculpture.Ball(10, 6, clay.OfSide(0xa88c60, "foot"), new(102, 36, 40), new(64, 40, 104));
        });

        // In the helmet is darkness, and two eyes.
        sculpture.Ball(14, 9, dark with { Follow = Follows.Bone("head") }, new(0, 920, 10), new(150, 150, 140));
        sculpture.OnBothSides(() => clay.Eye(new(60, 925, 142), 40, 0xffa040, 0.3f, isAngry: true));
        sculpture.Wrap(14, 4, clay.Of(0x883c34, Sphere.Metal, "head"), [new(880, 156, 152, 100), new(830, 150, 158, 90), new(780, 110, 130, 70), new(760, 80, 100, 50)], (0, 0));
        sculpture.Wrap(18, 6, clay.Of(0x9c8c88, Sphere.Metal, "head"), [new(1120, 0), new(1110, 70), new(1060, 150), new(980, 190), new(962, 236, 250, 236), new(950, 240, 254, 240)]);
        // The neck guard widens by 18 a row and overlaps by 8, with metal and red in turn.
        for (var row = 0; row < 4; row++)
            sculpture.Wrap(14, 1, clay.Of(row % 2 == 0 ? 0x8c6c64u : 0x9c3830u, Sphere.Metal, "head"), [new(960 - row * 44, 196 + row * 18, 160, 190 + row * 18), new(908 - row * 44, 220 + row * 18, 180, 212 + row * 18)], 66);
        // One horn of the crest is broken.
        foreach (var (side, length) in new[] { (1f, 1f), (-1, 0.5f) })
            sculpture.Tube(6, 8, gold with { Follow = Follows.Bone("head") },
                [new(0, 1010, 236), new(side * 90 * length, 1050, 240), new(side * 170 * length, 1010 + 170 * length, 226), new(side * 150 * length, 1010 + 300 * length, 210)], [22, 24, 18, 3], 0.4f);

        // The blade hangs from the right hand.
        sculpture.Tube(6, 2, clay.Of(0x6c3430, bone: "R_arm"), [new(350, 470, 60), new(356, 440, 190)], [15, 15]);
        // Guard, grip and blade all follow R_arm, and stand outside OnBothSides because there is
        // one sword.
        sculpture.Ball(10, 4, gold with { Follow = Follows.Bone("R_arm") }, new(356, 438, 196), new(38, 38, 10));
        sculpture.Tube(4, 8, clay.Of(0xd8d8e8, Sphere.Metal, "R_arm"), [new(356, 436, 200), new(366, 380, 420), new(376, 340, 640), new(384, 330, 760)], [24, 26, 24, 2], 0.25f);
    }
}
