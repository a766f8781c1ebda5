/*
 * Models the wolf: Body names its anchor points and loose strands, and Build shapes it out of
 * clay. Build makes trunk, tail, legs, head, collar and bell, and afterwards goes over all the
 * vertices to tint them. Tail, ears and paws are hung on the strands declared here, so their
 * shapes in Build and the points of the strands have to stay in step. Parts with two sides are
 * written once, with positive x, and built on both.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class ShadowWolf
{
    public override int? Shadow => 3000290;

    /// <summary>
    /// Strands lists all those that Build hangs something on; a new one has to be added here as
    /// well.
    /// </summary>
    public override CreatureBody Body => new(1.5f, Build, Habits)
    {
        Top = new(0, 400, 240), Hand = new(70, 320, 180), Foot = new(80, 310, -190), Trunk = (new(0, 400, 60), new(240, 190, 420)),
        Strands = [s_tail, .. s_ears, .. s_paws, .. s_hindPaws],
    };

    /// <summary>
    /// These points keep close to the way of the tail's tube in Build, from the rump up to the tip
    /// near 700.
    /// </summary>
    static readonly Strand s_tail =
        Strand.Along("tail", "body", new(0, 380, -270), new(0, 470, -390), new(0, 570, -445), new(0, 690, -430)) with { Pace = 2, Hold = 0.9f };

    /// <summary>
    /// The points are where the ears end up, not where Build writes them. There a tip lies 232 up
    /// inside the head; tilted by 0.3, scaled by 1.46 and raised by 570, it comes to about 894,
    /// near the 880 here.
    /// </summary>
    static readonly Strand[] s_ears =
        Array.ConvertAll(Strand.Pair("R_ear", "head", new(90, 690, 330), new(150, 880, 300)), ear => ear with { Pace = 4, Hold = 1 });

    /// <summary>
    /// Starts and ends on the last bend and the foot of the foreleg in Build, so the leg swings
    /// from there down.
    /// </summary>
    static readonly Strand[] s_paws =
        Array.ConvertAll(Strand.Pair("R_paw", "R_arm", new(66, 175, 150), new(64, 20, 180)), paw => paw with { Pace = 5, Hold = 1 });

    /// <summary>
    /// Does the same for the hind leg, from the hock at about 190 to the ground.
    /// </summary>
    static readonly Strand[] s_hindPaws =
        Array.ConvertAll(Strand.Pair("R_hock", "R_foot", new(85, 190, -152), new(80, 20, -215)), paw => paw with { Pace = 5, Hold = 1 });

    static void Build(Clay clay)
    {
        var (sculpture, hide) = (clay.Sculpture, clay.Of(0x4c58a4, bone: "body"));
        // Fur on body and head lies along this direction, backwards and a little down. The tail
        // has its own, since it rises.
        var (silver, back) = (new Vector3(2.1f, 2, 1.7f), new Vector3(0, -0.45f, -1));
        // Longest where a wolf bristles: on its neck and its back.
        clay.Cover(new Pelt(hide, 230, 165, back) { Tip = silver, Lift = 0.34f, Size = place => (0.75f + 0.7f * Spline.Smooth(0, 190, place.Z)) * (0.5f + 0.5f * Spline.Smooth(290, 400, place.Y)) }, () =>
        {
            // Rings from rump to neck: the place along z, three sizes, then the height. Zero sizes
            // close the rump to a point. The neck stops at z 330 at a size of 50 to 60, where the
            // head, set at z 350, hides its end.
            clay.Loft(12, 10, hide, (-312, 0, 0, 0, 350), (-300, 60, 55, 60, 350), (-240, 100, 85, 95, 345), (-120, 96, 84, 76, 350), (0, 108, 90, 96, 345),
                (120, 130, 100, 130, 345), (210, 126, 110, 126, 365), (280, 95, 95, 95, 420), (330, 50, 60, 60, 460));
            // Fills out the chest, and stands inside Cover so that it gets the same fur.
            sculpture.Ball(12, 7, hide, new(0, 440, 225), new(150, 172, 150));
        });
        var brush = clay.Hanging(hide, s_tail);
        // The fur keeps its full length up to a height of 600 and is down to half at 700, so the
        // tail ends in a point.
        clay.Cover(new Pelt(brush, 55, 200, new(0, 0.85f, -0.45f)) { Tip = silver, Size = place => 1 - 0.5f * Spline.Smooth(600, 700, place.Y) }, () =>
            sculpture.Tube(7, 5, brush, [new(0, 370, -260), new(0, 440, -380), new(0, 560, -450), new(0, 700, -440)], [24, 62, 66, 6]));
        sculpture.OnBothSides(() =>
        {
            // Points and radii go in pairs: 10 at the hip, hidden in the body, 74 at the thigh, 46
            // at the hock, then 25, and 30 for the paw.
            Leg(clay.Hanging(clay.OfSide(0x3c4484, "foot"), s_hindPaws), [new(50, 410, -200), new(80, 330, -190), new(85, 195, -150), new(80, 125, -250), new(80, 20, -215)], [10, 74, 46, 25, 30]);
            Leg(clay.Hanging(clay.OfSide(0x3c4484, "arm"), s_paws), [new(40, 420, 190), new(68, 320, 180), new(66, 175, 150), new(64, 90, 168), new(64, 20, 180)], [10, 64, 36, 26, 32]);
        });

        // Kept in a variable because the tinting at the end looks for this very look; a part made
        // with another one gets no blaze.
        var head = clay.Of(0x5460a8, bone: "head");
        // It looks a little towards whoever watches.
        sculpture.Within(Matrix4x4.CreateScale(1.46f) * Matrix4x4.CreateRotationY(0.3f) * Matrix4x4.CreateTranslation(0, 570, 350), () =>
        {
            // Its cheeks are longer than its brow, and its nose is bare.
            clay.Cover(new Pelt(head, 120, 110, back) { Tip = silver, Lift = 0.36f, Size = place => place.Z > 55 ? 0 : 0.6f + 0.7f * Spline.Smooth(45, 120, MathF.Abs(place.X)) }, () =>
                clay.Loft(12, 11, head, (-130, 0, 0, 0, 0), (-115, 75, 70, 60, 0), (-50, 120, 104, 95, 0), (20, 120, 100, 98, 0), (72, 96, 76, 92, -4), (105, 68, 54, 74, -16),
                    (150, 54, 44, 58, -24), (196, 44, 35, 46, -28), (212, 16, 14, 18, -28)));
            // Sits on the end of the muzzle, whose last ring is at z 212, and covers it.
            sculpture.Ball(8, 6, clay.Of(0x1c1c34, Sphere.Wet, "head"), new(0, -8, 204), new(31, 24, 24));
            sculpture.OnBothSides(() =>
            {
                sculpture.Within(Matrix4x4.CreateRotationZ(-0.3f) * Matrix4x4.CreateTranslation(66, 0, -24), () =>
                {
                    sculpture.Wrap(6, 4, clay.Hanging(head, s_ears), [new(232, 0), new(190, 24, 14, 14), new(120, 50, 26, 26), new(60, 56, 30, 30)]);
                    // The inside of the ear. At v 0 all three columns meet in a point at 205; at v
                    // 1 they are 34 out to either side at 85. The middle column lies 8 further
                    // back, which makes it hollow.
                    sculpture.Sheet([-1, 0, 1], [0, 0.5f, 1], (u, v) => new Vector3(u * 34 * v, 205 - 120 * v, 14 + 14 * v - (u == 0 ? 8 : 0)), clay.Hanging(clay.Of(0x9c6c98, Sphere.Skin, "head"), s_ears) with { Outline = 0 }, new(0, 120, -300));
                });
                clay.Eye(new(56, 32, 92), 37, 0x78dcff, 0.6f, 0.35f, lids: Lids.Angry, lid: 0x343c78);
                sculpture.Tube(3, 4, clay.Of(0x141430, bone: "head") with { Outline = 0 }, [new(62, -56, 100), new(52, -62, 152), new(18, -62, 204)], [2, 5, 4]);
                // Silver brows, and teeth.
                sculpture.Tube(5, 3, clay.Of(0xc0ccf8, bone: "head"), [new(22, 54, 104), new(58, 84, 84), new(112, 92, 40)], [7, 13, 3], 0.7f);
                // The radius runs from 9 to 0, so the tube becomes a fang that points down.
                sculpture.Tube(4, 1, clay.Of(0xfffcf0, bone: "head"), [new(26, -66, 186), new(25, -106, 190)], [9, 0]);
            });
        });

        // Thirteen points for twelve steps: the last falls on the first and closes the collar.
        sculpture.Tube(8, 16, clay.Of(0xc83c30, bone: "body"), [.. Enumerable.Range(0, 13).Select(i => Ring(i * MathF.Tau / 12))], [25, 25]);
        // Hangs just before and below the lowest point of the collar, which is at 316 high and 376
        // forward.
        sculpture.Ball(10, 8, clay.Of(0xffc048, Sphere.Metal, "body"), new(0, 292, 398), new(52));
        // The bell's dark slot. The bell reaches to z 450, so a centre at 442 lets it show on the
        // front.
        sculpture.Ball(6, 4, clay.Of(0x38243c, bone: "body"), new(0, 272, 442), new(11, 17, 9));

        // A pale blaze runs down its nose, and towards the ground it is only night.
        foreach (ref var vertex in sculpture.Vertices)
        {
            // Takes the growth out again, so that the limits below are in the same units as the
            // shapes above.
            var place = vertex.Position / clay.Growth;
            // Three ramps are multiplied, so the blaze needs all of them: near the middle, full
            // within 10 and gone at 70; far enough forward, from 430 to 500; and high enough, from
            // 500 to 560. The first has its limits reversed because it must fall as x grows.
            if (vertex.Look == head) vertex.Tint *= Vector3.Lerp(Vector3.One, new(1.8f, 1.75f, 1.45f), Spline.Smooth(70, 10, MathF.Abs(place.X)) * Spline.Smooth(430, 500, place.Z) * Spline.Smooth(500, 560, place.Y));
            // Above 210 nothing changes; at 30 and below red and green drop to about a third and
            // blue to about half, which leaves the paws a dark blue.
            vertex.Tint *= Vector3.Lerp(Vector3.One, new(0.36f, 0.34f, 0.52f), Spline.Smooth(210, 30, place.Y));
        }

        void Leg(Look look, Vector3[] way, float[] radii) => sculpture.Tube(8, 8, look, way, radii);

        // A tilted oval about the neck: angle 0 is the throat, at 316 high and 376 forward, and
        // half a turn on is the nape, at 564 and 176.
        static Vector3 Ring(float angle) => new(176 * MathF.Sin(angle), 440 - 124 * MathF.Cos(angle), 276 + 100 * MathF.Cos(angle));
    }
}
