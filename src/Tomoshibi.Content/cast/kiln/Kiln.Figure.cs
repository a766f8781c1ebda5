/*
 * Builds the creature as a solid body: a dome of bricks with an open mouth, a chimney, an arch of
 * stones, the fire within, and then face, jars and ivy. Body hands Build over as a function, and
 * Build adds the pieces one after the other. Dome is the measure for the wall: the bricks, eyes
 * and brows all ask it for their place, so they move together if its curve changes. The arch, the
 * fire and the ivy have fixed numbers and would have to be moved by hand.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Kiln
{
    public override CreatureBody Body => new(1.69f, Build, Habits) { Base = 480, Aside = 46 };

    static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var bricks = clay.Painted(clay.Of(0xa08ca4), 336, 168, (canvas, area) => Hides.Bricks(canvas, area, 14, 10));
        sculpture.Wrap(24, 4, clay.Painted(clay.Of(0x8078a0, bone: "body"), 128, 60, Hides.Stone), [new(90, 470), new(80, 520), new(20, 530), new(0, 510)]);
        sculpture.Sheet(Spline.Even(32), Spline.Even(12), (u, v) =>
        {
            // v runs from the top, 900, down to 80.
            var y = 900 - 820 * v;
            // In front the mouth stays open.
            var way = (y - 200) / 270;
            // Half the opening, as an angle. It is widest, 0.62, at y = 200 and closes at 470;
            // above that the wall goes all the way round. The test also keeps the root from a
            // negative number.
            var open = MathF.Abs(way) < 1 ? 0.62f * MathF.Sqrt(1 - way * way) : 0;
            // Angle 0 is the front, so the sheet starts at one side of the mouth and goes round
            // the back to the other.
            var angle = open + (MathF.Tau - open * 2) * u;
            // The picture is laid by the angle and not by u, so the bricks keep their width where
            // the mouth narrows the sheet.
            return new(Dome(angle, y), 1, new Vector2(angle / MathF.Tau, v));
        }, bricks, new(0, 300, 0));
        var chimney = clay.Painted(clay.Of(0xa08ca4), 100, 72, (canvas, area) => Hides.Bricks(canvas, area, 5, 4));
        // The chimney reaches down to 850, where the dome is about 154 wide and the chimney 116,
        // so its foot is hidden in the bricks.
        sculpture.Wrap(8, 2, chimney, [new(1050, 104, 104, 104, 5), new(850, 116, 116, 116, 5)]);
        sculpture.Wrap(8, 3, clay.Of(0x8c80a4), [new(1100, 90, 90, 90, 5), new(1096, 140, 140, 140, 5), new(1040, 140, 140, 140, 5), new(1034, 110, 110, 110, 5)]);
        for (var i = 0; i < 11; i++)
        {
            // Eleven stones from -1.6 to 1.6, about half a circle, with the sixth at the top.
            var angle = (i - 5) * 0.32f;
            // The stone is first turned to point outwards and then moved to its place. The top one
            // stands at z = 410 and the outermost at 326, as the wall curves away from the front.
            sculpture.Within(Matrix4x4.CreateRotationZ(-angle) * Matrix4x4.CreateTranslation(MathF.Sin(angle) * 275, 190 + MathF.Cos(angle) * 265, 410 - 24 * MathF.Abs(i - 5) * 0.7f), () =>
                sculpture.Wrap(8, 2, clay.Of(i % 2 == 0 ? 0xd0b0a4u : 0xb89498u, bone: "body"), [new(46, 38, 50, 50, 7), new(-46, 34, 50, 50, 7)]));
        }

        // The stones are open towards the fire: one sheet closes them all.
        sculpture.Sheet(Spline.Even(12, -1.7f, 1.7f), [0, 1], (angle, v) => new(new(MathF.Sin(angle) * 230, 190 + MathF.Cos(angle) * 222, 452 - 200 * v), 1 - 0.4f * v), clay.Of(0xc49c98, bone: "body"), new(0, 2000, 380));
        // The posts stand at 276, under the lowest stones of the arch at about 275.
        sculpture.OnBothSides(() => sculpture.Within(Matrix4x4.CreateTranslation(276, 112, 386), () =>
            sculpture.Wrap(8, 2, clay.Of(0xb89498, bone: "body"), [new(56, 0), new(56, 50, 52, 52, 7), new(-40, 52, 54, 54, 7)])));

        var glow = clay.Of(0xffffff, Sphere.Light, "body") with { Outline = 0 };
        // The wall of light behind the fire: bright at the foot, dark at the top, and bent forward
        // from z = 190 in the middle to 320 at the sides.
        sculpture.Sheet(Spline.Even(12, -1, 1), Spline.Even(6), (u, v) =>
            new(new(u * 290, 60 + v * 400, 190 + 130 * u * u), Vector3.Lerp(Clay.Rgb(0xffb848), Clay.Rgb(0x702418), v)), glow, new(0, 200, -600));
        // Size is applied before the move, so every flame keeps its foot near y = 130. The tallest
        // reaches 130 + 236 * 1.3, about 437, and stays below the top of the mouth at 470.
        foreach (var (x, z, size, color) in new[] { (-110f, 270f, 0.8f, 0xff8430u), (95, 260, 0.95f, 0xff8430u), (0, 290, 1.3f, 0xff9c38u), (6, 320, 0.8f, 0xffe07cu) })
            sculpture.Within(Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(x, 130, z), () =>
                sculpture.Wrap(9, 7, clay.Of(color, Sphere.Fire, "body") with { Outline = 0 }, [new(236, 0), new(160, 20), new(90, 58), new(26, 64), new(-10, 0)]));

        // Each log is made upright, laid on its side, turned a little and only then moved; another
        // order would swing it away from the fire.
        foreach (var (x, z, turn) in new[] { (-60f, 350f, 0.3f), (70, 340, -0.25f), (0, 380, 0) })
            sculpture.Within(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(x, 122, z), () =>
                sculpture.Wrap(8, 3, clay.Of(0x70443c, bone: "body"), [new(140, 0), new(138, 32), new(-138, 32), new(-140, 0)]));
        clay.Lamp(new(0, 230, 380), 380, "body");
        sculpture.OnBothSides(() =>
        {
            // The third number lifts eyes and brows off the wall, or the bricks would swallow
            // them.
            clay.Eye(Dome(0.46f, 620, 14), 78, 0xf8b838, 0.46f, 0.42f, lids: Lids.Sleepy, lid: 0x84708c);
            sculpture.Tube(6, 4, clay.Of(0x50445c, bone: "head"), [Dome(0.16f, 716, 12), Dome(0.5f, 740, 20), Dome(0.84f, 700, 12)], [14, 25, 12], 0.7f);
            // Jars that nobody has fetched.
            sculpture.Within(Matrix4x4.CreateTranslation(390, 84, 330), () =>
            {
                sculpture.Wrap(8, 6, clay.Of(0x4c88c0, Sphere.Wet, "body"), [new(126, 30), new(112, 24), new(96, 48), new(56, 62), new(12, 44), new(0, 36)]);
                sculpture.Wrap(8, 2, clay.Of(0xe8dcc0, bone: "body"), [new(134, 0), new(130, 36), new(116, 34)]);
            });
        });
        // Ivy holds it together.
        var ivy = clay.Of(0x4c9448);
        clay.Cover(new Pelt(ivy, 75, 84, new(0, -1, 0)) { Width = 0.9f, Lift = 0.5f, Tip = new(1.7f, 1.6f, 1.1f) }, () =>
        {
            // The first ball lies about 420 from the middle, where the wall is at about 388, so it
            // sits half in the bricks.
            foreach (var (x, y, z, size) in new[] { (-330f, 560f, 260f, 92f), (290, 690, 190, 76), (60, 868, 110, 60) })
                sculpture.Ball(7, 4, ivy, new(x, y, z), new(size, size * 0.9f, size * 0.7f));
        });

        // A point of the bricks, or before them.
        static Vector3 Dome(float angle, float y, float before = 0)
        {
            // The radius grows from 8 at y = 900 to 478 at y = 80, fast at first; at 620 it is
            // about 359. y must not go above 900, as a fractional power of a negative number is
            // NaN. Math.Max keeps a rounding error of the sine from doing the same.
            var radius = 470 * MathF.Pow(Math.Max(0, MathF.Sin(MathF.PI / 2 * MathF.Pow((900 - y) / 820, 0.62f))), 0.9f) + 8 + before;
            return new(MathF.Sin(angle) * radius, y, MathF.Cos(angle) * radius);
        }
    }
}
