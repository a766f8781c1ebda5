/*
 * Builds a calf with antlers, a pack on its back and a small lantern at its neck. Build makes the
 * body, legs and tail, loads the blanket, roll and box onto the back, then shapes the head in its
 * own scaled space, and ends with the collar and lantern. Moving parts get their look through
 * clay.Hanging with one of the strands above. Those strands repeat positions used in Build, in
 * whole-animal coordinates, so shape and strand have to be changed together.
 */
namespace Tomoshibi.Content.Models;

/// <summary>A calf with a stag's antlers that knows all ways, and carries the company's kettle.</summary>
static class Shifu
{
    public static readonly Strand Tail = Strand.Along("tail", "body", new(0, 390, -290), new(0, 320, -372), new(0, 160, -380)) with { Pace = 1.9f, Hold = 0.6f };

    /// <summary>
    /// The lamp in Build names this strand, "light", as its bone, so the name has to stay the same
    /// in both places.
    /// </summary>
    public static readonly Strand Light = Strand.Along("light", "body", new(0, 380, 320), new(0, 270, 330)) with { Pace = 2, Hold = 0 };

    public static readonly Strand[] Ears =
        Array.ConvertAll(Strand.Pair("R_ear", "head", new(150, 650, 272), new(360, 690, 272)), ear => ear with { Pace = 3, Hold = 0.9f });

    public static readonly Strand[] Hooves =
        Array.ConvertAll(Strand.Pair("R_hoof", "R_arm", new(84, 190, 158), new(84, 10, 150)), hoof => hoof with { Pace = 5, Hold = 1 });

    public static readonly Strand[] HindHooves =
        Array.ConvertAll(Strand.Pair("R_hock", "R_foot", new(84, 190, -182), new(84, 10, -190)), hoof => hoof with { Pace = 5, Hold = 1 });

    public static void Build(Clay clay)
    {
        var (sculpture, coat) = (clay.Sculpture, clay.Of(0xfdf2dc, Sphere.Hair, "body"));
        clay.Loft(14, 10, coat, (-312, 0, 0, 0, 350), (-300, 60, 60, 70, 350), (-240, 115, 95, 110, 350), (-110, 122, 96, 112, 345), (20, 122, 96, 112, 345), (130, 118, 100, 112, 355), (210, 92, 100, 96, 400), (270, 64, 80, 70, 460));
        sculpture.OnBothSides(() =>
        {
            // One pass for the hind legs and one for the front. The knee at z + 8 gives -182 and
            // 158, which is where HindHooves and Hooves begin.
            foreach (var (limb, z, hooves) in new[] { ("foot", -190f, HindHooves), ("arm", 150, Hooves) })
            {
                sculpture.Tube(9, 6, clay.Hanging(clay.OfSide(0xfdf2dc, limb, Sphere.Hair), hooves), [new(82, 330, z), new(84, 190, z + 8), new(84, 60, z)], [66, 42, 38]);
                // The hoof reaches up to 74 while the leg ends at 60 and is thinner, so the open
                // end of the leg is hidden inside.
                sculpture.Within(Matrix4x4.CreateTranslation(84, 0, z + 4), () => sculpture.Wrap(9, 3, clay.Hanging(clay.OfSide(0x8c6048, limb), hooves), [new(74, 42), new(10, 48), new(0, 44)]));
            }
        });
        sculpture.Tube(6, 6, clay.Hanging(clay.Of(0xfdf2dc, Sphere.Hair, "body"), Tail), [new(0, 390, -290), new(30, 330, -370), new(40, 250, -380)], [16, 13, 12]);
        // The tuft spans heights 159 to 271 and so covers the end of the tail at 250.
        sculpture.Ball(8, 6, clay.Hanging(clay.Of(0xb87840, Sphere.Hair, "body"), Tail), new(42, 215, -380), new(30, 56, 30));

        // Its blanket, a box and what one sleeps in.
        sculpture.Sheet(Spline.Even(12, -1, 1), Spline.Even(3), (u, v) =>
        {
            // 1.9 radians to either side is a little more than a quarter turn, so the blanket runs
            // from 453 on the back down to about 310 on the flanks. Its half width of 132 clears
            // the body's 122.
            var (sin, cos) = MathF.SinCos(u * 1.9f);
            return new(new(sin * 132, 345 + cos * 108, -130 + v * 190), MathF.Abs(u) > 0.85f ? new Vector3(1.9f, 1.6f, 0.9f) : Vector3.One);
        }, clay.Of(0x4c74c0, bone: "body"), new(0, 345, -30));
        // The quarter turn lays the roll across the back. Its underside is at 500 - 50 = 450, just
        // within the top of the blanket.
        sculpture.Within(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 500, -100), () => sculpture.Wrap(12, 3, clay.Of(0xd05838, bone: "body"), [new(150, 0), new(148, 50), new(-148, 50), new(-150, 0)]));
        sculpture.Within(Matrix4x4.CreateTranslation(0, 450, 0), () => sculpture.Wrap(12, 3, clay.Of(0xb08050, bone: "body"), [new(110, 0), new(108, 78, 50, 50, 7), new(0, 80, 52, 52, 7)]));

        // Everything inside is in head coordinates, scaled by 1.2 and then moved. The ear's centre
        // (205, 50, -40) becomes (246, 670, 272), between the two ends of the Ears strand.
        sculpture.Within(Matrix4x4.CreateScale(1.2f) * Matrix4x4.CreateTranslation(0, 610, 320), () =>
        {
            var head = clay.Of(0xfdf2dc, Sphere.Hair, "head");
            clay.Loft(16, 11, head, (-152, 0, 0, 0, 0), (-135, 85, 80, 75, 0), (-70, 148, 138, 120, 0), (15, 155, 142, 128, 0), (85, 128, 105, 118, -12), (135, 100, 62, 88, -40), (185, 94, 56, 70, -52), (215, 70, 42, 50, -54), (222, 0, 0, 0, -54));
            sculpture.Ball(12, 7, clay.Of(0xe8a898, Sphere.Skin, "head"), new(0, -66, 178), new(98, 58, 62));
            sculpture.OnBothSides(() =>
            {
                clay.Eye(new(92, 30, 118), 44, 0x3c9c5c, 0.55f);
                sculpture.Ball(5, 4, clay.Of(0x60302c, bone: "head"), new(34, -50, 236), new(11, 9, 8));
                sculpture.Within(Matrix4x4.CreateRotationZ(0.25f) * Matrix4x4.CreateTranslation(205, 50, -40), () =>
                {
                    sculpture.Ball(10, 6, clay.Hanging(head, Ears), default, new(96, 46, 28));
                    // Set 14 forward, the pink ball reaches 36 against the outer ear's 28, so it
                    // shows in front and stays hidden behind.
                    sculpture.Ball(10, 6, clay.Hanging(clay.Of(0xf0b0a8, Sphere.Skin, "head"), Ears), new(4, -6, 14), new(66, 28, 22));
                });
                var antler = clay.Of(0xa87850, bone: "head");
                sculpture.Tube(7, 7, antler, [new(70, 120, -30), new(110, 230, -50), new(170, 310, -50), new(160, 420, -30)], [23, 19, 16, 5]);
                // Both branches start close to a bend of the main beam and are thinner than it
                // there, so their open ends sink into it.
                sculpture.Tube(6, 4, antler, [new(112, 236, -50), new(80, 310, -20), new(90, 370, 0)], [15, 12, 4]);
                sculpture.Tube(6, 4, antler, [new(166, 300, -50), new(230, 350, -40), new(250, 410, -30)], [14, 12, 4]);
            });
            // Five locks fall over the brow; the outer ones end their third point at 98 instead of
            // 110, following the curve of the head.
            for (var i = -2; i <= 2; i++)
                sculpture.Tube(6, 5, clay.Of(0xe8a048, Sphere.Hair, "head"), [new(i * 22, 138, -30), new(i * 34, 158, 50), new(i * 36, 110 - MathF.Abs(i) * 6, 128), new(i * 30, 62, 142)], [30, 34, 24, 2], 0.5f);
        });
        // The thirteenth point repeats the first to close the collar, which hangs lowest in front,
        // at height 356, above the lantern.
        sculpture.Tube(8, 12, clay.Of(0x4c74c0, bone: "body"), [.. Enumerable.Range(0, 13).Select(i => new Vector3(96 * MathF.Sin(i * MathF.Tau / 12), 440 - 84 * MathF.Cos(i * MathF.Tau / 12), 244 + 60 * MathF.Cos(i * MathF.Tau / 12)))], [22, 22]);
        sculpture.Within(Matrix4x4.CreateTranslation(0, 318, 330), () =>
        {
            sculpture.Wrap(8, 3, clay.Hanging(clay.Of(0xffd070, Sphere.Light, "body"), Light), [new(28, 22), new(0, 32), new(-28, 22)]);
            sculpture.Wrap(8, 2, clay.Hanging(clay.Of(0xb88838, Sphere.Metal, "body"), Light), [new(46, 6), new(38, 28), new(26, 26)]);
            // Placed at the lantern's own centre, so light and lantern swing as one.
            clay.Lamp(default, 150, "light");
        });
    }
}
