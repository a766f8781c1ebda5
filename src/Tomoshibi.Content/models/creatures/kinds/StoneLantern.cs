/*
 * Builds a snowy stone lantern with a blue flame and eyes inside. Build stacks wrapped sections
 * from the base to the lid of the fire chamber, then calls the local Roof twice, for stone and for
 * the snow on it, and adds icicles, flame and eyes. Heights are absolute, so raising one layer
 * means moving those above it.
 */
namespace Tomoshibi.Content.Models;

/// <summary>The stone is asleep; what looks out of it is a cold little flame.</summary>
static class StoneLantern
{
    public static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var (stone, snow, ice) = (clay.Of(0x9494b4), clay.Of(0xf0f4ff), clay.Of(0xb0dcff, Sphere.Wet));
        sculpture.Wrap(24, 5, stone, [new(110, 260, 260, 260, 7), new(100, 300, 300, 300, 7), new(10, 320, 320, 320, 7), new(0, 316, 316, 316, 7)]);
        sculpture.Wrap(20, 3, stone, [new(170, 180, 180, 180, 6), new(110, 230, 230, 230, 6)]);
        sculpture.Wrap(14, 8, stone, [new(430, 130), new(400, 100), new(300, 92), new(285, 112), new(265, 112), new(250, 94), new(180, 110)]);
        sculpture.Wrap(24, 5, stone, [new(520, 250, 250, 250, 7), new(512, 280, 280, 280, 7), new(460, 270, 270, 270, 7), new(420, 150, 150, 150, 6)]);
        // Two mirrorings make four posts of one. They run from 510 to 790 and so sink into the
        // slabs below (top 520) and above (underside 760).
        sculpture.Twice(new(1, 1, -1), () => sculpture.OnBothSides(() =>
            sculpture.Within(Matrix4x4.CreateTranslation(190, 0, 190), () => sculpture.Wrap(8, 1, stone, [new(790, 34, 34, 34, 7), new(510, 38, 38, 38, 7)]))));
        sculpture.Wrap(24, 2, stone, [new(800, 240, 240, 240, 7), new(760, 232, 232, 232, 7)]);

        Roof(stone, 0, 0);
        Roof(snow, 36, 14);
        sculpture.Wrap(12, 7, snow, [new(1200, 0), new(1180, 40), new(1140, 62), new(1100, 50), new(1070, 84), new(1050, 90)]);
        // The fixed seed gives the same icicles, between 40 and 130 long, at each build.
        var chance = new Random(7);
        for (var i = 0; i < 18; i++)
        {
            var edge = new Section(0, 400, 400, 400, 5).Edge(i * 20 + 6);
            var length = 40 + 90 * chance.NextSingle();
            sculpture.Tube(5, 2, ice, [edge + new Vector3(0, 850, 0), edge + new Vector3(0, 850 - length, 0)], [13, 0]);
        }

        sculpture.Wrap(12, 9, clay.Of(0x60b8ff, Sphere.Fire) with { Outline = 0 }, [new(755, 0), new(720, 26), new(660, 70), new(590, 100), new(540, 84), new(522, 0)]);
        sculpture.OnBothSides(() => clay.Eye(new(40, 606, 96), 30, 0x2c50a0, 0.2f));

        void Roof(Look look, float higher, float wider) => sculpture.Sheet(Spline.Even(32), Spline.Even(7), (u, v) =>
        {
            var angle = u * 360;
            // From 70 at the top to 430 at the eaves; snow adds 14 everywhere but at v 0.
            var radius = (70 + 360 * MathF.Pow(v, 0.86f)) + (v > 0 ? wider : 0);
            var point = new Section(0, radius, radius, radius, 2.6f + 2.4f * v).Edge(angle);
            // Lifts the corners: at 45 degrees by 65 at the eaves, but by only about 8 halfway
            // down. At 0 or 90 degrees it is nearly nothing.
            var corner = 65 * MathF.Pow(MathF.Abs(MathF.Sin(2 * angle * MathF.PI / 180)), 3) * v * v * v;
            return new Vector3(point.X, 1075 + higher * (1 - 0.5f * v) - 215 * MathF.Pow(v, 0.72f) + corner, point.Z);
        }, look, new(0, 500, 0));
    }
}
