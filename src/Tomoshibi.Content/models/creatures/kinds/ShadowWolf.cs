/*
 * Forms a wolf from lofts, tubes and tufts of hair. Build makes the body, mane, tail and legs in
 * the coordinates of the whole animal, then the head round its own origin inside one scaled
 * transform, and finally the collar and bell. The static strands are passed to clay.Hanging for
 * tail, legs and ears; they are written in whole-animal coordinates, even for the ears, whose
 * shapes are local to the head.
 */
namespace Tomoshibi.Content.Models;

/// <summary>It has no paws, as it rises out of the night below it, and wears a bell.</summary>
static class ShadowWolf
{
    public static readonly Strand Tail =
        Strand.Along("tail", "body", new(0, 380, -270), new(0, 470, -390), new(0, 570, -445), new(0, 690, -430)) with { Pace = 2, Hold = 0.9f };

    public static readonly Strand[] Ears =
        Array.ConvertAll(Strand.Pair("R_ear", "head", new(82, 660, 330), new(140, 900, 300)), ear => ear with { Pace = 4, Hold = 1 });

    public static readonly Strand[] Paws =
        Array.ConvertAll(Strand.Pair("R_paw", "R_arm", new(66, 175, 150), new(64, 20, 180)), paw => paw with { Pace = 5, Hold = 1 });

    public static readonly Strand[] HindPaws =
        Array.ConvertAll(Strand.Pair("R_hock", "R_foot", new(85, 190, -152), new(80, 20, -215)), paw => paw with { Pace = 5, Hold = 1 });

    public static void Build(Clay clay)
    {
        var (sculpture, coat) = (clay.Sculpture, clay.Of(0x4a5498, bone: "body"));
        // Each tuple starts with its place along Z and ends with the height of its centre. The
        // zero sizes in the first close the rump.
        clay.Loft(12, 10, coat, (-312, 0, 0, 0, 350), (-300, 60, 55, 60, 350), (-240, 95, 85, 95, 345), (-120, 90, 80, 72, 350), (0, 100, 85, 90, 345),
            (120, 122, 95, 125, 345), (210, 115, 105, 120, 365), (280, 85, 90, 90, 420), (330, 50, 60, 60, 460));
        var mane = clay.Of(0x8490dc, bone: "body");
        // The rows have 13, 14 and 13 locks, so the locks of neighbouring rows don't line up.
        foreach (var (from, locks) in new[] { (0.75f, 13), (1.15f, 14), (1.6f, 13) })
            clay.Row(mane, (around, away) => Clay.Egg(new(0, 400, 200), new(130, 140, 200), around, away), from, 0.75f, locks, 46);
        sculpture.Tube(8, 8, clay.Hanging(clay.Of(0x6470b8, bone: "body"), Tail), [new(0, 380, -270), new(0, 450, -390), new(0, 560, -450), new(0, 690, -430)], [30, 72, 78, 4]);
        sculpture.OnBothSides(() =>
        {
            // HindPaws starts near the second point of this leg and ends at its last, so a new
            // stance needs both changed.
            Leg(clay.Hanging(clay.OfSide(0x3c4484, "foot"), HindPaws), [new(78, 340, -190), new(85, 195, -150), new(80, 125, -250), new(80, 20, -215)], [74, 46, 25, 30]);
            Leg(clay.Hanging(clay.OfSide(0x3c4484, "arm"), Paws), [new(66, 330, 180), new(66, 175, 150), new(64, 90, 168), new(64, 20, 180)], [62, 36, 26, 32]);
        });

        // Scaled first, then moved, so the offset itself isn't scaled: the nose at (0, -18, 222)
        // lands at about (0, 523, 631).
        sculpture.Within(Matrix4x4.CreateScale(1.22f) * Matrix4x4.CreateTranslation(0, 545, 360), () =>
        {
            var head = clay.Of(0x5460a8, bone: "head");
            clay.Loft(12, 11, head, (-130, 0, 0, 0, 0), (-115, 75, 70, 60, 0), (-50, 125, 108, 95, 0), (20, 128, 104, 98, 0), (72, 98, 72, 85, -4), (105, 60, 44, 64, -20),
                (160, 46, 34, 48, -30), (212, 36, 27, 34, -32), (228, 12, 10, 12, -32));
            clay.Row(clay.Of(0x7480cc, bone: "head"), (around, away) => Clay.Egg(new(0, 0, -20), new(126, 106, 120), around, away), 1.25f, 0.8f, 12, 52);
            sculpture.Ball(8, 6, clay.Of(0x1c1c34, Sphere.Wet, "head"), new(0, -18, 222), new(22, 17, 16));
            sculpture.OnBothSides(() =>
            {
                // After both transforms the tip at 290 comes to about (160, 889, 331), close to
                // the end of the ear strand at (140, 900, 300).
                sculpture.Within(Matrix4x4.CreateRotationZ(-0.24f) * Matrix4x4.CreateTranslation(62, 0, -24), () =>
                    sculpture.Wrap(6, 4, clay.Hanging(head, Ears), [new(290, 0), new(230, 22, 14, 14), new(130, 50, 26, 26), new(60, 56, 30, 30)]));
                sculpture.Within(Matrix4x4.CreateRotationZ(0.6f) * Matrix4x4.CreateRotationY(0.55f) * Matrix4x4.CreateTranslation(64, 26, 100), () =>
                    sculpture.Ball(8, 5, new Look(Sphere.Light, new(0.75f, 0.95f, 1), Follows.Bone("head")) { Cell = head.Cell, Outline = 0 }, default, new(42, 13, 12)));
            });
        });

        // Thirteen points for twelve steps: the last repeats the first and closes the collar.
        sculpture.Tube(10, 16, clay.Of(0xa83c34, bone: "body"), [.. Enumerable.Range(0, 13).Select(i => Ring(i * MathF.Tau / 12))], [16, 16]);
        sculpture.Ball(10, 8, clay.Of(0xf0b848, Sphere.Metal, "body"), new(0, 318, 352), new(36));

        void Leg(Look look, Vector3[] way, float[] radii) => sculpture.Tube(8, 8, look, way, radii);

        // Height and depth share one cosine, so the ring lies in a tilted plane: lowest in front
        // at (0, 344, 334), just above the bell, and highest behind at (0, 536, 202).
        static Vector3 Ring(float angle) => new(118 * MathF.Sin(angle), 440 - 96 * MathF.Cos(angle), 268 + 66 * MathF.Cos(angle));
    }
}
