/*
 * Models an oven with a face. Build takes its materials from the Clay and adds shapes to
 * clay.Sculpture: base, dome, chimney and arch stones first, then the glow, flames, logs and lamp
 * in the mouth, and last the face with its ring and paper strips. The dome leaves a gap towards
 * +Z, and the arch and the fire are placed to fit it by their own numbers, so a change to the gap
 * means moving them too.
 */
namespace Tomoshibi.Content.Models;

/// <summary>An old oven that has left its village because nobody baked any more.</summary>
static class Kiln
{
    public static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var bricks = clay.Of(0x8a7c98);
        sculpture.Wrap(24, 4, clay.Of(0x6c6484, bone: "body"), [new(90, 470), new(80, 520), new(20, 530), new(0, 510)]);
        sculpture.Sheet(Spline.Even(40), Spline.Even(14), (u, v) =>
        {
            var y = 900 - 820 * v;
            // In front the mouth stays open.
            var way = (y - 200) / 270;
            // The gap is widest at height 200, 0.62 radians to either side of +Z, and closes at
            // height 470. The test also keeps a negative number from the root.
            var open = MathF.Abs(way) < 1 ? 0.62f * MathF.Sqrt(1 - way * way) : 0;
            var angle = open + (MathF.Tau - open * 2) * u;
            // Grows from 8 at the top to 478 at the foot. Max keeps a negative base from Pow,
            // which would give NaN.
            var radius = 470 * MathF.Pow(Math.Max(0, MathF.Sin(MathF.PI / 2 * MathF.Pow(v, 0.62f))), 0.9f) + 8;
            // Odd courses shift by half a brick. At v 0.5 and u 0.25 the course is 7 and the
            // column (int)10.5 = 10, so (7 + 50) % 4 = 1 and the shade is 0.95.
            var brick = ((int)(v * 14) + (int)(u * 40 + (int)(v * 14) % 2 * 0.5f) * 5) % 4;
            return new(new(MathF.Sin(angle) * radius, y, MathF.Cos(angle) * radius), 0.88f + brick * 0.07f);
        }, bricks, new(0, 300, 0));
        sculpture.Wrap(14, 4, bricks, [new(1180, 70), new(1170, 104), new(1120, 104), new(1110, 84), new(840, 92)]);
        for (var i = 0; i < 11; i++)
        {
            var angle = (i - 5) * 0.32f;
            // Tilted first, then moved: stone 5 stands upright at (0, 455, 410), and the others
            // lean and step back from it.
            sculpture.Within(Matrix4x4.CreateRotationZ(-angle) * Matrix4x4.CreateTranslation(MathF.Sin(angle) * 275, 190 + MathF.Cos(angle) * 265, 410 - 24 * MathF.Abs(i - 5) * 0.7f), () =>
                sculpture.Wrap(8, 2, clay.Of(i % 2 == 0 ? 0xa89088u : 0x9c8490u, bone: "body"), [new(46, 38, 50, 50, 7), new(-46, 34, 50, 50, 7)]));
        }

        var glow = clay.Of(0xffffff, Sphere.Light, "body") with { Outline = 0 };
        sculpture.Sheet(Spline.Even(12, -1, 1), Spline.Even(6), (u, v) =>
            new(new(u * 290, 60 + v * 400, 190 + 130 * u * u), Vector3.Lerp(Clay.Rgb(0xffb848), Clay.Rgb(0x702418), v)), glow, new(0, 200, -600));
        for (var i = 0; i < 5; i++)
        {
            var x = (i - 2) * 76f;
            // The outermost flames are 134 high, still above the next section at 130, so the
            // profile keeps falling.
            sculpture.Within(Matrix4x4.CreateTranslation(x, 130, 300), () =>
                sculpture.Wrap(8, 7, clay.Of(i % 2 == 0 ? 0xffb840u : 0xff8430u, Sphere.Fire, "body") with { Outline = 0 }, [new(210 - MathF.Abs(x) * 0.5f, 0), new(130, 22), new(60, 48), new(10, 40), new(-10, 0)]));
        }

        foreach (var (x, z, turn) in new[] { (-60f, 350f, 0.3f), (70, 340, -0.25f), (0, 380, 0) })
            sculpture.Within(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(x, 122, z), () =>
                sculpture.Wrap(8, 3, clay.Of(0x70443c, bone: "body"), [new(140, 0), new(138, 32), new(-138, 32), new(-140, 0)]));
        clay.Lamp(new(0, 230, 380), 380, "body");
        sculpture.OnBothSides(() =>
        {
            clay.Eye(new(160, 620, 408), 66, 0xffd848, 0.38f, 0.25f);
            sculpture.Tube(6, 4, clay.Of(0x50445c, bone: "head"), [new(70, 716, 410), new(170, 752, 384), new(270, 720, 330)], [20, 27, 16], 0.7f);
        });
        sculpture.Wrap(28, 2, clay.Of(0xe8d090, bone: "head"), [new(560, 458), new(535, 478), new(510, 466)]);
        foreach (var angle in new[] { -62f, 62 })
        {
            var place = new Section(500, 482).Edge(angle);
            // Every second quarter of the strip shifts 16 sideways, which makes the zigzag of
            // folded paper.
            sculpture.Sheet([-1, 1], Spline.Even(4), (u, v) => place + new Vector3(u * 26 * MathF.Cos(angle * MathF.PI / 180) + (int)(v * 4) % 2 * 16, -v * 130, -u * 26 * MathF.Sin(angle * MathF.PI / 180)) * 1, clay.Of(0xf8f8ff, bone: "body"), Vector3.Zero);
        }
    }
}
