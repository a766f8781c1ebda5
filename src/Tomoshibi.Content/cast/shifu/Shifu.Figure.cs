/*
 * Models Shifu as a solid figure that can be moved. Body hands out the measures, the habits and
 * Build, which shapes the clay: trunk and legs first, then tail, cape and luggage, and at last the
 * head, the collar and the lantern. The static strands tie the two together, as Build hangs clay
 * on them and Body lists them. Their points are written by hand beside the shapes that they carry,
 * so a shape and its strand must be moved together.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Shifu
{
    /// <summary>
    /// Makes a new body at each read, but with the same static strands that Build uses. A strand
    /// that Build hangs something on has to be listed here as well.
    /// </summary>
    public override CreatureBody Body => new(1.8f, Build, Habits)
    {
        Top = new(0, 440, 210), Hand = new(80, 320, 150), Foot = new(85, 310, -190), Trunk = (new(0, 400, 0), new(150, 200, 330)),
        Strands = [s_tail, s_light, .. s_ears, .. s_hooves, .. s_hindHooves],
    };

    /// <summary>
    /// Begins at the first point of the tail's tube, 0 390 -290, and ends at height 160, about
    /// where the tuft ends: 215 - 56 = 159.
    /// </summary>
    static readonly Strand s_tail = Strand.Along("tail", "body", new(0, 390, -290), new(0, 320, -372), new(0, 160, -380)) with { Pace = 1.9f, Hold = 0.6f };

    /// <summary>
    /// Runs from 380 down to 270 and so spans the lantern, which is built around height 318.
    /// </summary>
    static readonly Strand s_light = Strand.Along("light", "body", new(0, 380, 320), new(0, 270, 330)) with { Pace = 2, Hold = 0 };

    /// <summary>
    /// Measured in the whole figure, not in the head's own space. An ear sits at height 50 in the
    /// head, which comes to 50 * 1.2 + 610 = 670, midway between the 650 and 690 here.
    /// </summary>
    static readonly Strand[] s_ears =
        Array.ConvertAll(Strand.Pair("R_ear", "head", new(150, 650, 272), new(360, 690, 272)), ear => ear with { Pace = 3, Hold = 0.9f });

    /// <summary>
    /// Follows the lower leg that Build makes for z = 150: its tube passes 84 190 158, as z + 8,
    /// and the strand starts there.
    /// </summary>
    static readonly Strand[] s_hooves =
        Array.ConvertAll(Strand.Pair("R_hoof", "R_arm", new(84, 190, 158), new(84, 10, 150)), hoof => hoof with { Pace = 5, Hold = 1 });

    /// <summary>
    /// The same for z = -190, where z + 8 gives the -182 of the first point.
    /// </summary>
    static readonly Strand[] s_hindHooves =
        Array.ConvertAll(Strand.Pair("R_hock", "R_foot", new(84, 190, -182), new(84, 10, -190)), hoof => hoof with { Pace = 5, Hold = 1 });

    static void Build(Clay clay)
    {
        var (sculpture, hide) = (clay.Sculpture, clay.Of(0xfdf2dc, Sphere.Hair, "body"));
        // Rings from the rump at z -312 to the neck at z 270. The first has no width, so the rump
        // closes in a point, and the last number is the height of the ring's middle, which climbs
        // from 350 to 460 for the neck.
        clay.Loft(14, 10, hide, (-312, 0, 0, 0, 350), (-300, 60, 60, 70, 350), (-240, 115, 95, 110, 350), (-110, 122, 96, 112, 345), (20, 122, 96, 112, 345), (130, 118, 100, 112, 355), (210, 92, 100, 96, 400), (270, 64, 80, 70, 460));
        // A warm collar, of his own wool.
        clay.Cover(new Pelt(hide, 110, 100, new(0, -1, -0.2f)) { Lift = 0.2f, Tip = new(1.4f) }, () => sculpture.Ball(12, 6, hide, new(0, 452, 226), new(118, 96, 108)));
        sculpture.OnBothSides(() =>
        {
            foreach (var (limb, z, hooves) in new[] { ("foot", -190f, s_hindHooves), ("arm", 150, s_hooves) })
            {
                // Starts thin, with 10, inside the trunk, so that no joint shows, and swells to 68
                // for the thigh.
                sculpture.Tube(9, 6, clay.Hanging(clay.OfSide(0xfdf2dc, limb, Sphere.Hair), hooves), [new(50, 420, z), new(80, 330, z), new(84, 190, z + 8), new(84, 60, z)], [10, 68, 43, 38]);
                // The hoof reaches up to 74 and the leg's tube ends at 60, so the hoof covers the
                // open end.
                sculpture.Within(Matrix4x4.CreateTranslation(84, 0, z + 4), () => sculpture.Wrap(9, 3, clay.Hanging(clay.OfSide(0x8c6048, limb), hooves), [new(74, 42), new(10, 48), new(0, 44)]));
            }
        });
        sculpture.Tube(6, 6, clay.Hanging(clay.Of(0xfdf2dc, Sphere.Hair, "body"), s_tail), [new(0, 390, -290), new(30, 330, -370), new(40, 250, -380)], [16, 13, 12]);
        sculpture.Ball(8, 6, clay.Hanging(clay.Of(0xb87840, Sphere.Hair, "body"), s_tail), new(42, 215, -380), new(30, 56, 30));

        // His cape, a box and what one sleeps in.
        sculpture.Sheet([-1, -0.9f, -0.89f, -0.6f, -0.3f, 0, 0.3f, 0.6f, 0.89f, 0.9f, 1], [0, 0.05f, 0.06f, 0.5f, 1], (u, v) =>
        {
            // It flares where it ends, behind and at the sides, and has a golden hem there.
            var ((sin, cos), flare) = (MathF.SinCos(u * 2), 1.2f - 0.02f * v);
            // An angle of u * 2 goes from -2 to 2 radians, about 229 degrees, so the cape lies
            // over the back and stays open under the belly. The colour belongs to the points of
            // the grid, which is why the grid has close pairs on both sides of each limit: 0.89 is
            // blue and 0.9 gold, 0.06 is blue and 0.05 gold. Without them the hem would smear into
            // the blue.
            return new(new(sin * 132 * flare, 345 + cos * 110 * flare + 24 * v * v, -170 + v * 370), Clay.Rgb(MathF.Abs(u) > 0.895f || v < 0.055f ? 0xe8b850u : 0x3858b8));
        }, clay.Of(0xffffff, bone: "body"), new(0, 345, 0));
        // The turn comes before the move, so the roll is laid across the back around its own
        // middle. In the other order it would swing around the figure's origin.
        sculpture.Within(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 500, -100), () => sculpture.Wrap(12, 3, clay.Of(0xd05838, bone: "body"), [new(150, 0), new(148, 50), new(-148, 50), new(-150, 0)]));
        sculpture.Within(Matrix4x4.CreateTranslation(0, 450, 0), () => sculpture.Wrap(12, 3, clay.Of(0xb08050, bone: "body"), [new(110, 0), new(108, 78, 50, 50, 7), new(0, 80, 52, 52, 7)]));

        // Inside, all is in the head's own measure: enlarged, turned a little to one side, then
        // put on the neck. The points of s_ears don't follow a change here.
        sculpture.Within(Matrix4x4.CreateScale(1.2f) * Matrix4x4.CreateRotationY(0.3f) * Matrix4x4.CreateTranslation(0, 610, 310), () =>
        {
            var head = clay.Of(0xfdf2dc, Sphere.Hair, "head");
            clay.Loft(16, 13, head, (-152, 0, 0, 0, 0), (-135, 85, 80, 75, 0), (-70, 148, 138, 120, 0), (15, 155, 142, 128, 0), (85, 128, 105, 118, -12), (135, 104, 78, 92, -34), (185, 96, 62, 72, -46), (215, 72, 46, 52, -50), (224, 0, 0, 0, -50));
            sculpture.Ball(12, 7, clay.Of(0xe8a898, Sphere.Skin, "head"), new(0, -66, 178), new(98, 58, 62));
            sculpture.OnBothSides(() =>
            {
                clay.Eye(new(92, 30, 118), 44, 0x3c9c5c, 0.55f);
                sculpture.Ball(5, 4, clay.Of(0x60302c, bone: "head"), new(34, -50, 236), new(11, 9, 8));
                sculpture.Within(Matrix4x4.CreateRotationZ(0.25f) * Matrix4x4.CreateTranslation(205, 50, -40), () =>
                {
                    sculpture.Ball(10, 6, clay.Hanging(head, s_ears), default, new(96, 46, 28));
                    // Pushed 14 forward with a depth of 22, so it reaches 36 where the ear itself
                    // ends at 28. Only the front shows pink.
                    sculpture.Ball(10, 6, clay.Hanging(clay.Of(0xf0b0a8, Sphere.Skin, "head"), s_ears), new(4, -6, 14), new(66, 28, 22));
                });
                var antler = clay.Of(0xa87850, bone: "head");
                sculpture.Tube(7, 7, antler, [new(70, 120, -30), new(110, 230, -50), new(170, 310, -50), new(160, 420, -30)], [23, 19, 16, 5]);
                sculpture.Tube(6, 4, antler, [new(112, 236, -50), new(80, 310, -20), new(90, 370, 0)], [15, 12, 4]);
                sculpture.Tube(6, 4, antler, [new(166, 300, -50), new(230, 350, -40), new(250, 410, -30)], [14, 12, 4]);
            });
            // Five locks that fan out from the crown: the outermost start at 44 from the middle,
            // reach 72 and end at 60.
            for (var i = -2; i <= 2; i++)
                sculpture.Tube(6, 5, clay.Of(0xe8a048, Sphere.Hair, "head"), [new(i * 22, 138, -30), new(i * 34, 158, 50), new(i * 36, 110 - MathF.Abs(i) * 6, 128), new(i * 30, 62, 142)], [30, 34, 24, 2], 0.5f);
        });
        // Thirteen points for twelve steps, as the last falls on the first and closes the ring. It
        // hangs lowest in front, at height 356, and is highest behind, at 524.
        sculpture.Tube(8, 12, clay.Of(0x4c74c0, bone: "body"), [.. Enumerable.Range(0, 13).Select(i => new Vector3(96 * MathF.Sin(i * MathF.Tau / 12), 440 - 84 * MathF.Cos(i * MathF.Tau / 12), 244 + 60 * MathF.Cos(i * MathF.Tau / 12)))], [22, 22]);
        sculpture.Within(Matrix4x4.CreateTranslation(0, 318, 330), () =>
        {
            sculpture.Wrap(8, 3, clay.Hanging(clay.Of(0xffd070, Sphere.Light, "body"), s_light), [new(28, 22), new(0, 32), new(-28, 22)]);
            sculpture.Wrap(8, 2, clay.Hanging(clay.Of(0xb88838, Sphere.Metal, "body"), s_light), [new(46, 6), new(38, 28), new(26, 26)]);
            // Goes by the name that s_light was given, so the two must be renamed together.
            clay.Lamp(default, 150, "light");
        });
    }
}
