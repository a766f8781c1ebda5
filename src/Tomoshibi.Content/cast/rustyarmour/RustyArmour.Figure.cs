/*
 * Models the armour: a core of fire with laced plates around it, then limbs, helmet and sword.
 * Build works from the body outwards on one sculpture, and the materials made at its start are
 * shared by the later pieces and by its local function Head. Each piece is tied to a bone, by name
 * or by side, so that it moves with that limb. PaintMask paints the picture that Head bends around
 * the lower face.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class RustyArmour
{
    /// <summary>
    /// Hand is the point where the arm tube begins in Build, so the two belong together.
    /// </summary>
    public override CreatureBody Body => new(1, Build, Habits)
    {
        Top = new(0, 480, 0), Hand = new(230, 720, 0), Foot = new(90, 60, 0), Trunk = (new(0, 620, 0), new(260, 600, 185)),
    };

    static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var (red, gold) = (clay.Of(0xb04030), clay.Of(0xf0b848, Sphere.Metal));
        // Rust and plates are painted once here. Other pieces take over their Cell to show the
        // same picture in another colour or on another bone.
        var rust = clay.Painted(clay.Of(0xa890a0, Sphere.Metal), 160, 96, Hides.Rust);
        var plates = clay.Painted(clay.Of(0xa08c98, Sphere.Metal), 256, 40, Hides.Laced);
        // The fire is narrower than the armour, 150 at height 700 where the plates have 168 and
        // more, so it stays inside. It has no outline.
        sculpture.Wrap(12, 4, clay.Of(0xff8030, Sphere.Fire) with { Outline = 0 }, [new(790, 70), new(700, 150, 110, 110), new(460, 130, 100, 100), new(390, 120, 100, 100)]);

        // Rows of laced plates, each over the next.
        for (var row = 0; row < 4; row++)
        {
            // Rows start 66 apart but reach down 74, so each overlaps the next by 8. The foot of
            // the first is 186 wide and the top of the second 164, which lets the upper row lie
            // outside.
            var y = 740 - row * 66;
            sculpture.Wrap(13, 2, plates, [new(y, 168 - row * 4, 126, 122), new(y - 60, 184 - row * 5, 138, 132), new(y - 74, 186 - row * 5, 140, 134)]);
            sculpture.Wrap(13, 1, red, [new(y - 74, 188 - row * 5, 142, 136), new(y - 84, 184 - row * 5, 138, 132)]);
        }

        for (var side = 0; side < 6; side++)
        {
            // One of them is lost.
            if (side == 4) continue;
            // Half a step puts the panels at 30, 90, 150 degrees and so on. The lost one would be
            // at 270, on the side away from the sword.
            sculpture.Within(Matrix4x4.CreateRotationY((side + 0.5f) * MathF.Tau / 6), () =>
            {
                for (var row = 0; row < 3; row++)
                {
                    // Each row starts 62 lower and 18 farther out. A row hangs 70 down and swings
                    // out by 24, so the foot of the first, at 166, lies outside the top of the
                    // second, at 160.
                    var (y, z) = (450 - row * 62, 142 + row * 18);
                    // The u * u term bends the sides back around the hips. Of the three steps in
                    // v, just the last is above .9, so the red stays at the lower edge.
                    sculpture.Sheet(Spline.Even(3, -1, 1), [0, 0.85f, 1], (u, v) => new(new(u * (78 + row * 8), y - v * 70, z + v * 24 - u * u * 18), v > 0.9f ? new Vector3(0.9f, 0.4f, 0.35f) : Vector3.One), plates with { Follow = Follows.Bone("body") }, new(0, y, 0));
                }
            });
        }

        sculpture.OnBothSides(() =>
        {
            var (arm, leg) = (clay.OfSide(0x4c4254, "arm"), clay.Leg(0x4c4254, 390, 130));
            // The turn comes before the move, so each plate tilts about its own middle. The steps
            // are about 56 long and the plates 64, which leaves an overlap.
            for (var row = 0; row < 4; row++)
                sculpture.Within(Matrix4x4.CreateRotationZ(0.5f) * Matrix4x4.CreateTranslation(262 + row * 22, 735 - row * 52, 0), () =>
                    sculpture.Wrap(8, 2, clay.OfSide(0xa08c98, "arm", Sphere.Metal) with { Cell = plates.Cell }, [new(30, 40, 60, 60), new(-12, 66, 96, 92), new(-34, 70, 100, 96)]));
            sculpture.Tube(8, 6, arm, [new(230, 720, 0), new(330, 600, 10), new(350, 480, 90)], [52, 50, 42]);
            sculpture.Ball(8, 6, clay.OfSide(0x241c30, "arm"), new(352, 452, 120), new(48, 50, 50));
            sculpture.Tube(8, 5, leg, [new(90, 400, 0), new(96, 230, 10), new(100, 70, 0)], [66, 56, 52]);
            // Splints on its shins.
            sculpture.Within(Matrix4x4.CreateTranslation(98, 0, 6), () =>
                sculpture.Wrap(8, 2, clay.OfSide(0xa08c98, "foot", Sphere.Metal) with { Cell = rust.Cell }, [new(236, 60, 70, 56), new(150, 70, 78, 62), new(76, 64, 66, 58)]));
            sculpture.Ball(9, 5, clay.OfSide(0xa88c60, "foot"), new(102, 36, 40), new(64, 40, 104));
        });

        // Moving down by 780, scaling and moving back makes the head grow from the neck: height
        // 780 stays, and the top of the helmet goes from 1130 to 1186.
        sculpture.Within(Clay.ToViewer * Matrix4x4.CreateTranslation(0, -780, 0) * Matrix4x4.CreateScale(1.16f) * Matrix4x4.CreateTranslation(0, 780, 0), Head);

        // Something has grown on its shoulder.
        var leaf = clay.OfSide(0x6cb048, "arm") with { Outline = 0.5f };
        // Three leaves start from one point, rise by 60 and then spread level to twice their
        // offset. The first passes through x 292 and ends at 258.
        foreach (var (x, z) in new[] { (-34f, 20f), (30, 34), (4, -30) })
            sculpture.Tube(4, 3, leaf, [new(326, 740, 30), new(326 + x, 800, 30 + z), new(326 + x * 2, 800, 30 + z * 2)], [5, 24, 2], 0.3f);
        sculpture.Ball(6, 4, clay.OfSide(0xfff0f8, "arm"), new(332, 836, 34), new(24, 18, 24));

        // The blade hangs from the right hand.
        sculpture.Tube(6, 2, clay.Of(0x6c3430, bone: "R_arm"), [new(350, 470, 60), new(356, 440, 190)], [15, 15]);
        sculpture.Ball(10, 4, gold with { Follow = Follows.Bone("R_arm") }, new(356, 438, 196), new(38, 38, 10));
        sculpture.Tube(4, 8, clay.Of(0xd8d8e8, Sphere.Metal, "R_arm"), [new(356, 436, 200), new(366, 380, 420), new(376, 340, 640), new(384, 330, 760)], [24, 26, 24, 2], 0.25f);

        // It is larger than a person's.
        void Head()
        {
            // In the helmet the fire has a face, and a mask for a mouth.
            sculpture.Ball(14, 9, clay.Of(0xff6418, Sphere.Fire, "head") with { Outline = 0 }, new(0, 915, 10), new(158, 160, 150));
            sculpture.OnBothSides(() =>
            {
                clay.Eye(new(62, 915, 150), 52, 0xfff0b8, 0.3f, lids: Lids.Angry, lid: 0xa02c14);
                // The helmet's ears, of iron.
                sculpture.Within(Matrix4x4.CreateRotationY(0.9f) * Matrix4x4.CreateTranslation(188, 915, 92), () =>
                    sculpture.Plate(rust with { Follow = Follows.Bone("head") }, [new(-30, -66), new(-40, 50), new(40, 66), new(66, 10), new(40, -60)], 12, 0.25f));
            });
            // The bone is given here, before painting, so the mask moves with the head.
            var mask = clay.Painted(clay.Of(0xffffff, bone: "head"), 128, 72, PaintMask);
            sculpture.Sheet(Spline.Even(10, -1, 1), Spline.Even(5), (u, v) =>
            {
                // u from -1 to 1 becomes about 83 degrees to either side, so the mask wraps around
                // the face almost from ear to ear.
                var (sin, cos) = MathF.SinCos(u * 1.45f);
                var wide = Spline.At([176, 178, 156, 96], v);
                // The cosine lowers the upper edge in the middle, from about 872 at the sides to
                // 846, which leaves the eyes free. The factor 1 - v fades this out, so the lower
                // edge is level at 732.
                return new(new(sin * wide, 872 - 140 * v - 26 * (1 - v) * cos * cos, cos * wide * 0.98f + 14), 1, new Vector2(0.5f - u * 0.5f, v));
            }, mask, new(0, 830, -100));
            sculpture.Wrap(18, 6, rust with { Follow = Follows.Bone("head") }, [new(1130, 0), new(1120, 70), new(1070, 156), new(985, 196), new(966, 244, 258, 244), new(952, 248, 264, 248)]);
            // Five studs along the front of the brim, from -60 to 60 in steps of 30.
            for (var i = -2; i <= 2; i++)
                sculpture.Ball(5, 3, gold with { Follow = Follows.Bone("head") }, new Section(972, 238, 250, 238).Edge(i * 30), new(12));
            // The neck guard overlaps like the body: rows 44 apart and 52 tall, with the foot at
            // 220 outside the next top at 214.
            for (var row = 0; row < 4; row++)
                sculpture.Wrap(14, 1, plates with { Follow = Follows.Bone("head") }, [new(960 - row * 44, 196 + row * 18, 160, 190 + row * 18), new(908 - row * 44, 220 + row * 18, 180, 212 + row * 18)], 66);
            // One horn of the crest is broken.
            foreach (var (side, length) in new[] { (1f, 1f), (-1, 0.5f) })
                sculpture.Tube(6, 8, gold with { Follow = Follows.Bone("head") },
                    [new(0, 1010, 236), new(side * 90 * length, 1050, 240), new(side * 170 * length, 1010 + 170 * length, 226), new(side * 150 * length, 1010 + 300 * length, 210)], [22, 24, 18, 3], 0.4f);
        }
    }

    /// <summary>Red lacquer that grins.</summary>
    static void PaintMask(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, new(0xd0, 0x44, 0x38), new(0x98, 0x28, 0x2c), new(0x5c, 0x18, 0x24));
        canvas.Save();
        // From here on, 0, 0 is the middle of the area, and the shapes below are drawn around it.
        canvas.Translate(area.MidX, area.MidY);
        using (var grin = Brush.Path("M-27 -10 C-10 0 10 0 27 -10 C24 14 12 18 0 18 C-12 18 -24 14 -27 -10 Z"))
        {
            canvas.Fill(grin, new SKColor(0xff, 0xb0, 0x50));
            canvas.Save();
            // The clip keeps the gaps between the teeth inside the grin. It has to end before the
            // grin is outlined, or the outer half of that stroke would be cut away.
            canvas.ClipPath(grin, antialias: true);
            using var gap = new SKPaint { Color = new(0x48, 0x10, 0x1c), StrokeWidth = 2.5f };
            // Seven upright lines, 8 apart from -24 to 24. The level one after them parts the
            // teeth into two rows.
            for (var x = -24f; x < 26; x += 8) canvas.DrawLine(x, -14, x, 20, gap);
            canvas.DrawLine(-30, 5, 30, 5, gap);
            canvas.Restore();
            canvas.Stroke(grin, 4, new(0x48, 0x10, 0x1c));
        }

        foreach (var side in new[] { -1, 1 })
        {
            using var fold = Brush.Path($"M{side * 20} -30 C{side * 38} -20 {side * 40} 0 {side * 34} 20");
            canvas.Stroke(fold, 4, new(0xf0, 0x80, 0x60));
        }

        canvas.Restore();
    }
}
