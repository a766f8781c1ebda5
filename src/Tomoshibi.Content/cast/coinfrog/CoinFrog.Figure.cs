/*
 * Shapes the frog as a solid figure and paints the two pictures that cover its skin and its coin.
 * Body hands over Build as a delegate, together with the Habits that drive its moves, so the shape
 * is made only when Build is called with a Clay. Build lays the skin sheet first, then the eyes
 * and limbs on both sides, then the smile and the coin. PaintSkin and PaintCoin are passed on in
 * the same way, and the sheets reach into their pictures through the texture coordinates they
 * return.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class CoinFrog
{
    public override CreatureBody Body => new(0.78f, Build, Habits)
    {
        Hand = new(290, 380, 190), Foot = new(370, 60, -60), Aside = -28, Trunk = (new(0, 450, 0), new(440, 420, 450)),
    };

    static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var skin = clay.Painted(clay.Of(0x70c050, Sphere.Wet), 200, 160, PaintSkin);
        Section[] body = [new(870, 0), new(855, 150, 150, 110), new(790, 300, 300, 210), new(680, 378, 360, 270), new(560, 400, 390, 320), new(515, 380, 366, 335), new(480, 410, 400, 360), new(330, 440, 420, 430), new(160, 400, 370, 450), new(70, 270, 250, 340), new(50, 0)];
        sculpture.Sheet(Spline.Even(24), Spline.Even(16), (u, v) =>
        {
            var angle = u * 360;
            var point = Section.At(body, v).Edge(angle);
            // The crease of the mouth rises to the sides: that is its smile.
            var side = MathF.Abs(MathF.Sin(angle * MathF.PI / 180));
            // Between 380 and 620 the skin is lifted by up to 50: nothing at 0 and 180 degrees,
            // the full amount at 90 and 270.
            if (point.Y is > 380 and < 620) point.Y += 50 * side;
            var belly = Spline.Smooth(0.35f, 0.75f, MathF.Cos(angle * MathF.PI / 180)) * Spline.Smooth(500, 400, point.Y);
            // The colour goes from plain white to a brighter tint over the belly. The sine folds
            // the picture around the body: 0 and 180 degrees both read its middle, 90 its left
            // edge and 270 its right. Front and back share it, and 0 meets 360 without a seam.
            return new(point, Vector3.Lerp(Vector3.One, new(2, 1.2f, 1.9f), belly), new Vector2(0.5f - 0.5f * MathF.Sin(angle * MathF.PI / 180), v));
        }, skin);
        sculpture.OnBothSides(() =>
        {
            sculpture.Ball(12, 8, skin with { Follow = Follows.Bone("head") }, new(190, 890, 90), new(138, 140, 130));
            clay.Eye(new(226, 905, 180), 108, 0xf8c830, 0.52f, 0.05f, lids: Lids.Sleepy, lid: 0x5ca840);
            var (leg, arm) = (clay.OfSide(0x5cac48, "foot", Sphere.Wet), clay.OfSide(0x5cac48, "arm", Sphere.Wet));
            // A round thigh that lies on the foot.
            sculpture.Within(Matrix4x4.CreateRotationX(-0.5f) * Matrix4x4.CreateTranslation(410, 190, -20), () => sculpture.Ball(12, 8, leg, default, new(122, 150, 220)));
            sculpture.Ball(12, 5, leg, new(462, 36, 100), new(92, 36, 170));
            sculpture.Tube(10, 7, arm, [new(300, 430, 190), new(395, 290, 285), new(372, 130, 330), new(335, 40, 345)], [92, 76, 56, 46]);
            sculpture.Ball(10, 5, arm, new(330, 28, 360), new(80, 28, 62));
            foreach (var toe in new[] { -1f, 0, 1 })
            {
                // The middle toe reaches furthest forward: the toes stand at x 396, 468 and 540,
                // with z 236, 262 and 236.
                sculpture.Ball(6, 5, clay.OfSide(0xf0b858, "foot", Sphere.Wet), new(468 + 72 * toe, 24, 262 - 26 * MathF.Abs(toe)), new(34, 24, 34));
                sculpture.Ball(6, 5, clay.OfSide(0xf0b858, "arm", Sphere.Wet), new(330 + 62 * toe, 24, 392), new(26, 22, 28));
            }
        });
        // The smile runs from one side to the other.
        sculpture.Tube(4, 18, clay.Of(0x183c28, bone: "body") with { Outline = 0 }, [.. Spline.Even(18, -1, 1).Select(place =>
        {
            // This section is slightly larger than the body's own at 515, so the line lies on the
            // skin and doesn't sink into it. It runs from -94 to 94 degrees.
            var point = new Section(518, 384, 372, 350).Edge(place * 94);
            // The rise of 50 must match the crease in the skin sheet above, or the line leaves the
            // mouth. The last term lifts only the corners, by up to 14.
            return point + new Vector3(0, 50 * MathF.Abs(MathF.Sin(place * 94 * MathF.PI / 180)) + 14 * place * place, 0);
        })], [3, 10, 10, 10, 3]);

        // The coin says that luck comes.
        var brass = clay.Painted(clay.Of(0xffc048, Sphere.Metal, "body"), 128, 128, PaintCoin);
        sculpture.Within(Matrix4x4.CreateRotationY(0.42f) * Matrix4x4.CreateRotationZ(0.12f) * Matrix4x4.CreateTranslation(50, 470, 432), () =>
        {
            // Four equal quarters make the ring, as each one joins a straight side of the square
            // hole to a quarter of the round rim.
            for (var i = 0; i < 4; i++)
            {
                var turn = Matrix4x4.CreateRotationZ(i * MathF.PI / 2);
                sculpture.Sheet(Spline.Even(5), [0, 0.1f, 0.92f, 1], (u, v) =>
                {
                    var angle = (u - 0.5f) * MathF.PI / 2;
                    // The tangent keeps this edge straight: at -45 and 45 degrees x is -42 and 42,
                    // just where the next quarter begins.
                    var inner = new Vector2(MathF.Tan(angle) * 42, 42);
                    var outer = new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * 150;
                    // The first and last rows stay at depth 0 and the two between rise to 22,
                    // which slopes both edges. The test needs exactly 0 and 1 in the list of rows.
                    var point = Vector3.Transform(new Vector3(Vector2.Lerp(inner, outer, v), v is 0 or 1 ? 0 : 22), turn);
                    // Taken from the turned point, so that one picture spans all four quarters.
                    // The coin is 300 wide, hence the division.
                    return new(point, 1, new Vector2(0.5f - point.X / 300, 0.5f - point.Y / 300));
                }, brass, new(0, 0, -300));
            }

            // A dark plate closes the hole. At 46 it is a little wider than the hole's 42, so its
            // edges hide under the slope of the ring.
            sculpture.Sheet([-1, 1], [-1, 1], (u, v) => new Vector3(u * 46, v * 46, 2), clay.Of(0x241420, bone: "body") with { Outline = 0 }, new(0, 0, -300));
        });
    }

    static void PaintSkin(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, SKColors.White, new(0xe0, 0xf0, 0xd8), new(0xd8, 0xe4, 0xd0));
        // The fixed seed puts the warts in the same places each time.
        var chance = new Random(8);
        for (var i = 0; i < 26; i++)
        {
            // Warts on its back and brow; the belly is smooth.
            var (x, y, size) = (area.Left + area.Width * chance.NextSingle(), area.Top + area.Height * (0.06f + 0.34f * chance.NextSingle()), 2 + 5 * chance.NextSingle());
            using var dark = Brush.Circle(x, y, size);
            canvas.Fill(dark, new SKColor(0x30, 0x78, 0x40, 0x80));
            using var light = Brush.Circle(x - size * 0.2f, y - size * 0.3f, size * 0.5f);
            canvas.Fill(light, new SKColor(0xff, 0xff, 0xe0, 0xa0));
        }

        using var scale = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 2, Color = new(0xa0, 0x70, 0x30, 0x70), IsAntialias = true };
        for (var row = 0; row < 4; row++)
        {
            // Each arc is the lower half of an oval, 16 wide. Odd rows move by half a scale, 8, so
            // that they sit between those above.
            for (var i = -3; i <= 3; i++) canvas.DrawArc(SKRect.Create(area.MidX + (i + row % 2 * 0.5f) * 16 - 8, area.Top + area.Height * 0.6f + row * 11, 16, 11), 0, 180, false, scale);
        }
    }

    /// <summary>
    /// At 128 pixels the hole reaches 18 from the middle and the rim line lies at about 59. The
    /// signs, 34 high and 41 or 42 away, just fit between them.
    /// </summary>
    static void PaintCoin(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, new(0xff, 0xf0, 0xb0), new(0xf0, 0xc0, 0x70));
        using var rim = Brush.Circle(area.MidX, area.MidY, area.Width * 0.46f);
        canvas.Stroke(rim, 5, new(0x90, 0x50, 0x20));
        // Both signs read the same when it is mirrored, as enemies are.
        foreach (var (sign, y) in new[] { ("吉", -41f), ("来", 42) }) Writing.Write(canvas, sign, area.MidX, area.MidY + y, 34, new(0x78, 0x38, 0x18), SKColors.Transparent);
    }
}
