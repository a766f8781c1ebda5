/*
 * Models the lantern in the round for battles. Body hands Build to the creature's body inside a
 * turn of 0.8 radians, and Build stacks the parts from the foot to the snow on top. Roof is called
 * twice, for the stone and for the snow on it. A last pass tints the Cloth vertices above 500 by
 * their distance from the flame's middle at 640, so a part added after it would stay unlit.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class StoneLantern
{
    // Battles show it from the side, and there its flame looks out between two posts.
    public override CreatureBody Body => new(0.95f, clay => clay.Sculpture.Within(Matrix4x4.CreateRotationY(0.8f), () => Build(clay)), Habits) { Base = 300 };

    static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var (stone, snow, ice) = (clay.Painted(clay.Of(0xa0a0c4), 128, 128, Hides.Stone), clay.Of(0xe4ecff), clay.Of(0xb8e4ff, Sphere.Wet));
        sculpture.Wrap(20, 5, stone, [new(110, 260, 260, 260, 7), new(100, 300, 300, 300, 7), new(10, 320, 320, 320, 7), new(0, 316, 316, 316, 7), new(0, 0)]);
        sculpture.Wrap(20, 2, stone, [new(172, 0), new(170, 180, 180, 180, 6), new(110, 230, 230, 230, 6)]);
        sculpture.Wrap(14, 8, stone, [new(430, 130), new(400, 100), new(300, 92), new(285, 112), new(265, 112), new(250, 94), new(180, 110)]);
        sculpture.Wrap(20, 5, stone, [new(520, 250, 250, 250, 7), new(512, 280, 280, 280, 7), new(460, 270, 270, 270, 7), new(420, 150, 150, 150, 6)]);
        // One post at (190, 190) becomes four, mirrored to both sides and repeated with z
        // reversed. It runs from 510 to 790, so its ends sink into the slab below and the plate
        // above.
        sculpture.Twice(new(1, 1, -1), () => sculpture.OnBothSides(() =>
            sculpture.Within(Matrix4x4.CreateTranslation(190, 0, 190), () => sculpture.Wrap(8, 1, stone, [new(790, 34, 34, 34, 7), new(510, 38, 38, 38, 7)]))));
        sculpture.Wrap(20, 2, stone, [new(800, 240, 240, 240, 7), new(760, 232, 232, 232, 7)]);

        Roof(stone, 0, 0);
        // The snow lies 66 higher at the top and 33 at the eaves, and reaches 22 further out.
        Roof(snow, 66, 22);
        // It has snowed on every ledge.
        sculpture.Wrap(20, 3, snow, [new(540, 200, 200, 200, 6), new(548, 270, 270, 270, 6), new(508, 286, 286, 286, 6)], swell: (angle, v) => 0.02f * MathF.Sin(angle * 0.21f) * v);
        sculpture.Wrap(20, 3, snow, [new(112, 216, 216, 216, 6), new(136, 250, 250, 250, 6), new(130, 300, 300, 300, 6), new(88, 324, 324, 324, 6)], swell: (angle, v) => 0.03f * MathF.Sin(angle * 0.16f) * v);
        sculpture.Wrap(12, 7, snow, [new(1200, 0), new(1180, 40), new(1140, 62), new(1100, 50), new(1070, 84), new(1050, 90)]);
        // A fixed seed gives the same icicles at each build.
        var chance = new Random(7);
        for (var i = 0; i < 20; i++)
        {
            // Twenty icicles stand 18 degrees apart, from 6 to 348 degrees.
            var edge = new Section(0, 400, 400, 400, 5).Edge(i * 18 + 6);
            // From 60 to just under 190 long, tapering to a point.
            var length = 60 + 130 * chance.NextSingle();
            sculpture.Tube(5, 2, ice, [edge + new Vector3(0, 850, 0), edge + new Vector3(0, 850 - length, 0)], [19, 0]);
        }

        sculpture.Wrap(14, 10, clay.Of(0x58b4ff, Sphere.Fire) with { Outline = 0 }, [new(800, 0), new(750, 30), new(690, 92), new(620, 142), new(570, 128), new(550, 0)]);
        // It looks out between two posts.
        sculpture.OnBothSides(() => clay.Eye(new(54, 636, 138), 42, 0x3468c0, 0.2f, lids: Lids.Sad, lid: 0x78c8ff));
        sculpture.Tube(4, 4, clay.Of(0x2c4c98) with { Outline = 0 }, [new(-20, 590, 146), new(0, 598, 150), new(20, 590, 146)], [4, 6, 4]);

        // Its cold light lies on the stone round it.
        foreach (ref var vertex in sculpture.Vertices)
            if (vertex.Look.Sphere is Sphere.Cloth && vertex.Position.Y > 500 * clay.Growth)
                vertex.Tint *= Vector3.Lerp(Vector3.One, new(0.8f, 1.5f, 1.9f), MathF.Exp(-(vertex.Position / clay.Growth - new Vector3(0, 640, 0)).LengthSquared() / (230 * 230)));

        // Sweeps a sheet round the axis: u is the way round, v runs from the top at 0 to the eaves
        // at 1. For the stone, the radius grows from 70 to 430 while the height falls from 1075 to
        // 860, before the corners are lifted.
        void Roof(Look look, float higher, float wider) => sculpture.Sheet(Spline.Even(32), Spline.Even(7), (u, v) =>
        {
            var angle = u * 360;
            var radius = (70 + 360 * MathF.Pow(v, 0.86f)) + (v > 0 ? wider : 0);
            var point = new Section(0, radius, radius, radius, 2.6f + 2.4f * v).Edge(angle);
            // Lifts the eaves by up to 65 at 45, 135, 225 and 315 degrees. The cube of v keeps the
            // lift near the rim: halfway down it is only about 8.
            var corner = 65 * MathF.Pow(MathF.Abs(MathF.Sin(2 * angle * MathF.PI / 180)), 3) * v * v * v;
            return new Vector3(point.X, 1075 + higher * (1 - 0.5f * v) - 215 * MathF.Pow(v, 0.72f) + corner, point.Z);
        }, look, new(0, 500, 0));
    }
}
