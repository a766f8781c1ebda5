/*
 * Models a straw figure on a wooden cross. Body passes Build to the creature's body together with
 * Habits, and Build adds the parts one after another to the sculpture of the clay it receives:
 * pole and crossbar, stones, straw mat, sleeves and at last the head. Parts name the bone they
 * follow where it matters, such as "root" for the stones and "head" for all that belongs to the
 * head. The crossbar, the sleeves and the Hand in Body share the height 680, so they must be
 * changed together.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class StrawFigure
{
    public override CreatureBody Body => new(1.12f, Build, Habits) { Hand = new(170, 680, 0), Base = 100 };

    static void Build(Clay clay)
    {
        var (sculpture, straw, red) = (clay.Sculpture, clay.Painted(clay.Of(0xf0cc7c), 200, 96, Hides.Straw), clay.Of(0xd04030));
        // The pole stands from the ground to 420, where the mat, which reaches down to 330,
        // already hides its top.
        sculpture.Wrap(8, 2, clay.Of(0x80543c, bone: "body"), [new(420, 42), new(0, 48)]);
        // The bar is built upright, then turned a quarter to lie along x and lifted to 680. It
        // reaches 430 to each side, past the sleeves' 380.
        sculpture.Within(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 680, 0), () =>
            sculpture.Wrap(8, 3, clay.Of(0x80543c), [new(430, 0), new(426, 34), new(-426, 34), new(-430, 0)]));
        foreach (var (x, z) in new[] { (-90f, 40f), (80, 70), (20, -90) }) sculpture.Ball(8, 6, clay.Of(0x8c88a4, bone: "root"), new(x, 24, z), new(64, 40, 54));

        // A mat with ridges, tied three times, that ends in loose straw.
        sculpture.Sheet(Spline.Even(40), Spline.Even(10), (u, v) =>
        {
            var angle = u * 360;
            var point = Section.At([new(800, 110), new(740, 160, 120, 120), new(620, 150, 116, 116), new(500, 165, 130, 130), new(400, 150, 124, 124), new(330, 200, 170, 170)], v).Edge(angle);
            // Gives 0 and 1 in turn round the mat. At u = 1 it is 40 % 2 = 0, the same as at u =
            // 0, so the seam closes.
            var ridge = (int)(u * 40) % 2;
            // Only the last row gets here. Each ridge drops 70 lower there, from 330 to 260, which
            // makes the ragged hem.
            if (v > 0.99f) point.Y -= 70 * ridge;
            // Ridges stand out by 5 percent, but the height is left alone. The last value is 1.04
            // on a ridge and 0.86 in a furrow.
            return new(point * new Vector3(1 + 0.05f * ridge, 1, 1 + 0.05f * ridge), 0.86f + 0.18f * ridge);
        }, straw);
        // Each tie is 28 high and bulges by 10 in the middle: for the top one, 166, 176, 166.
        foreach (var (y, size) in new[] { (720f, 162f), (560, 160), (420, 156) }) sculpture.Wrap(16, 2, red, [new(y + 14, size + 4, size - 24, size - 24), new(y, size + 14, size - 14, size - 14), new(y - 14, size + 4, size - 24, size - 24)]);
        sculpture.OnBothSides(() =>
            sculpture.Within(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 680, 0), () =>
            {
                // After the quarter turn, -120 to -380 becomes 120 to 380 on one side, and
                // OnBothSides gives the other. Each second strip of 30 degrees swells by up to 12
                // percent towards the end, so the straw frays. The last section turns back inwards
                // to close the cuff.
                sculpture.Wrap(12, 4, straw, [new(-120, 84), new(-250, 78), new(-300, 96), new(-380, 122), new(-352, 30)], swell: (angle, v) => (int)(angle / 30) % 2 * 0.12f * v);
                sculpture.Wrap(12, 2, red, [new(-262, 82), new(-274, 90), new(-286, 82)]);
            }));

        // Its head leans, as if it listened.
        sculpture.Within(Clay.ToViewer * Matrix4x4.CreateRotationZ(0.16f) * Matrix4x4.CreateTranslation(0, 800, 0), () =>
        {
            // Heights in this block count from the neck, which lies at 800. Each part made here
            // names the bone "head"; one without it would not be bound to the head like the rest.
            var sack = clay.Painted(clay.Of(0xecd4a4, bone: "head"), 160, 96, Hides.Sack);
            sculpture.Wrap(18, 10, sack, [new(350, 30), new(330, 70), new(290, 164), new(200, 214), new(100, 208), new(20, 134), new(-10, 80)]);
            // A band with the sun on it, knotted at the back.
            var band = clay.Of(0xe8e4f4, bone: "head");
            sculpture.Wrap(18, 2, band, [new(292, 178), new(262, 206), new(226, 220)]);
            sculpture.Ball(9, 4, clay.Of(0xe03030, bone: "head") with { Outline = 0 }, new(0, 258, 206), new(36, 30, 12));
            // Both ends of the band leave the same knot and then part, one finishing at 280 and
            // the other at 160.
            foreach (var way in new[] { -1f, 1 })
                sculpture.Tube(5, 5, band, [new(-196, 256, -30), new(-290, 270 + 40 * way, -40), new(-350, 220 + 60 * way, -20)], [14, 34, 26], 0.2f);
            // Nine straws fan out from one point, from x -64 to 64. The middle one rises to 420
            // and the outer ones to 380, and their depth goes through -14, 0 and 14 in turn.
            for (var i = 0; i < 9; i++) sculpture.Tube(4, 2, clay.Of(0xe0b860, bone: "head"), [new(0, 330, 0), new((i - 4) * 16, 420 - MathF.Abs(i - 4) * 10, i % 3 * 14 - 14)], [9, 2]);
            var thread = clay.Of(0x5c2c30, bone: "head") with { Outline = 0 };
            sculpture.OnBothSides(() =>
            {
                // Two threads cross at (80, 160), one rising from 124 to 196 and the other
                // falling, so each eye is a stitched X.
                foreach (var slant in new[] { -1f, 1 }) sculpture.Tube(4, 2, thread, [new(42, 160 - 36 * slant, 216), new(80, 160, 206), new(116, 160 + 36 * slant, 182)], [13, 13, 13]);
            });
            sculpture.Tube(4, 8, thread, [new(-92, 92, 186), new(-44, 60, 202), new(20, 54, 204), new(96, 96, 186)], [8, 10, 10, 8]);
            // Seven stitches, each 40 high, across the mouth. The squares bend the row along with
            // it: the middle stitch starts at 84, the outer ones at 111 and 18 further back, as
            // the sack curves away.
            for (var i = -3; i <= 3; i++) sculpture.Tube(3, 1, thread, [new(i * 26, 84 + i * i * 3, 206 - i * i * 2), new(i * 26, 44 + i * i * 3, 200 - i * i * 2)], [6, 6]);
            // A patch on its cheek.
            sculpture.Within(Matrix4x4.CreateRotationZ(0.12f) * Matrix4x4.CreateRotationY(-0.58f) * Matrix4x4.CreateTranslation(-114, 100, 184), () =>
                sculpture.Plate(clay.Painted(clay.Of(0x6898d8, bone: "head"), 40, 40, Hides.Sack), [new(-40, -38), new(-38, 38), new(40, 36), new(38, -40)], 10, 0.1f));
        });
    }
}
