/*
 * Models a large moth and paints the pictures on its wings and belly. Body names the build
 * callback and the strands that let belly, wing tips and feelers sway. Build makes the wings, then
 * head and feelers, then belly and fluff, and uses the same strands to hang the looks on them.
 * PaintWing and PaintBelly are callbacks that fill the area given to them, so wing shape and wing
 * picture both come from one outline.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class NightMoth
{
    /// <summary>
    /// A strand that Build hangs a look on belongs in this list too; the static fields serve both
    /// places.
    /// </summary>
    public override CreatureBody Body => new(1, Build, Habits)
    {
        Top = new(0, 700, 0), Hand = new(50, 660, -30), Trunk = (new(0, 640, 0), new(150, 380, 150)),
        Strands = [s_belly, .. s_wingTips, .. s_feelers],
    };

    static readonly Strand s_belly = Strand.Along("belly", "body", new(0, 600, 0), new(0, 440, 0), new(0, 280, 0)) with { Pace = 1.8f, Hold = 0.5f };

    /// <summary>
    /// Pair makes the strands for the two sides from the right one's points, and the conversion
    /// gives both the same pace and hold.
    /// </summary>
    static readonly Strand[] s_wingTips =
        Array.ConvertAll(Strand.Pair("R_wing", "R_arm", new(270, 720, -40), new(580, 820, -60)), wing => wing with { Pace = 4.5f, Hold = 1 });

    static readonly Strand[] s_feelers = Array.ConvertAll(
        Strand.Pair("R_feeler", "head", new(36, 900, 50), new(80, 1030, 58), new(240, 1100, 0)), feeler => feeler with { Pace = 3, Hold = 1 });

    static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var wing = clay.Hanging(clay.OfSide(0xffffff, "arm"), s_wingTips);
        // Wing returns a function that lays the finished wing, so the painting is set up once per
        // shape and not again for the second side.
        var (upper, lower) = (
            Wing([new(20, 20), new(150, 210), new(400, 345), new(575, 350), new(590, 250), new(520, 70), new(380, -50), new(120, -50)], new(330, 170), 180, 58),
            Wing([new(20, 30), new(180, 50), new(350, 10), new(440, -110), new(380, -260), new(230, -300), new(90, -150)], new(245, -120), 130, 42));
        sculpture.OnBothSides(() =>
        {
            // The upper wing sits 80 higher than the lower and 22 nearer the front, which keeps
            // the two plates from lying in one plane.
            upper(690, -40);
            lower(610, -62);
        });
        sculpture.Within(Clay.ToViewer, () =>
        {
            sculpture.Ball(14, 9, clay.Of(0xd8d0f0, bone: "head"), new(0, 830, 20), new(112, 104, 98));
            sculpture.OnBothSides(() =>
            {
                clay.Eye(new(64, 830, 96), 60, 0xa890ff, 0.45f, lid: 0xc8c0e0);
                // Feelers like feathers.
                sculpture.Sheet([-1, 0, 1], Spline.Even(18), (u, v) =>
                {
                    Vector3[] way = [new(36, 900, 60), new(80, 1010, 70), new(160, 1085, 50), new(270, 1110, 10)];
                    // Every second row is a tooth of the comb.
                    var wide = 6 + 46 * MathF.Sin(MathF.PI * MathF.Pow(v, 0.8f)) * (MathF.Round(v * 18) % 2);
                    // Moves a point off the feeler's middle line by u, from -1 to 1. Even rows are
                    // 6 wide and odd ones up to 52, which makes the comb. The 18 in the row's
                    // number must match Spline.Even(18), or the teeth fall out of step with the
                    // rows.
                    return new(Spline.At(way, v) + new Vector3(-0.6f, 0.8f, -0.2f) * (u * wide), 1.3f - 0.4f * MathF.Abs(u));
                }, clay.Hanging(clay.Of(0xd8d0f8, bone: "head"), s_feelers), new(100, 1000, -600));
            });
        });
        // The rings narrow to 0 at height 250, which closes the belly to a point.
        sculpture.Wrap(10, 9, clay.Painted(clay.Hanging(clay.Of(0xc4bce8), s_belly), 32, 96, PaintBelly), [new(700, 90), new(600, 122), new(500, 124), new(400, 104), new(310, 64), new(250, 0)]);
        // It is warm in its fluff, which is whitest at the neck.
        var fluff = clay.Of(0xe4dcf8, bone: "body");
        // Hair and ball share one look, so the ball does not stand out between the tufts.
        clay.Cover(new Pelt(fluff, 170, 130, new(0, -1, -0.1f)) { Width = 0.6f, Tip = new(1.6f), Size = place => 0.55f + 0.5f * Spline.Smooth(760, 660, place.Y) }, () =>
            sculpture.Ball(12, 7, fluff, new(0, 665, 0), new(142, 120, 128)));

        // One picture for both sides; it is laid at a height and a depth.
        Action<float, float> Wing(Vector2[] corners, Vector2 middle, int size, float eye)
        {
            // The first corner is added again at the end so that the curve closes.
            Vector3[] way = [.. corners.Append(corners[0]).Select(corner => new Vector3(corner, 0))];
            // The last sample is dropped, because it would repeat the first point of the outline.
            Vector2[] outline = [.. Spline.Even(15)[..^1].Select(t => Spline.At(way, t)).Select(point => new Vector2(point.X, point.Y))];
            var look = clay.Painted(wing, size, size, (canvas, area) => PaintWing(canvas, area, outline, middle, eye));
            // The turn comes first and the shift second, so height and depth are not turned with
            // the wing.
            return (y, z) => sculpture.Within(Matrix4x4.CreateRotationY(0.5f) * Matrix4x4.CreateTranslation(0, y, z), () => sculpture.Plate(look, outline, 16, 0.05f, middle));
        }
    }

    static void PaintBelly(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, SKColors.White, new(0xd0, 0xc8, 0xf0));
        using var ring = new SKPaint { Color = new(0x48, 0x40, 0x90), StrokeWidth = 4, IsAntialias = true };
        // Starts 14 down and repeats by 15, which gives six rings in an area 96 high. The lines
        // run 6 past both sides so that their ends do not show.
        for (var y = area.Top + 14; y < area.Bottom; y += 15) canvas.DrawLine(area.Left - 6, y, area.Right + 6, y, ring);
    }

    /// <summary>
    /// Outline, middle and eye are in the wing's own measure, and On turns them into places in the
    /// picture.
    /// </summary>
    static void PaintWing(SKCanvas canvas, SKRect area, Vector2[] outline, Vector2 middle, float eye)
    {
        // The bounds come from the sampled curve and not from the corners, since the curve may
        // swing beyond them.
        var low = outline.Aggregate(Vector2.Min);
        var size = outline.Aggregate(Vector2.Max) - low;
        // The wing's 0, 0 is its root, where the gradient and the veins start. It can lie a little
        // outside the area.
        var (heart, root) = (On(middle), On(default));
        // The ground goes from dark at the root to pale at 1.05 of the width, and Clamp keeps the
        // pale blue beyond that.
        using (var ground = SKShader.CreateRadialGradient(root, area.Width * 1.05f, [new(0x28, 0x38, 0x94), new(0x48, 0x70, 0xe0), new(0x84, 0xb4, 0xff)], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = ground }) canvas.DrawRect(SKRect.Inflate(area, 8, 8), paint);
        using var vein = new SKPaint { Color = new(0x1c, 0x24, 0x68, 0xa0), StrokeWidth = 2.5f, IsAntialias = true };
        foreach (var corner in outline) canvas.DrawLine(root, On(corner), vein);
        using var edge = Brush.Polygon([.. outline.Select(On)]);
        // The stroke is centred on the outline, so only half of it falls inside: about 12 in a
        // picture 180 wide.
        canvas.Stroke(edge, area.Width * 0.13f, new(0x18, 0x1c, 0x58));
        // White scales sit in the dark edge.
        for (var i = 0; i < outline.Length * 2; i++)
        {
            // Two scales belong to an outline point: an even i gives the point itself, an odd one
            // the place halfway to the next, and the remainder leads from the last point back to
            // the first. Both are then drawn 7% towards the middle, into the dark edge.
            var place = Vector2.Lerp(Vector2.Lerp(outline[i / 2], outline[(i / 2 + i % 2) % outline.Length], 0.5f), middle, 0.07f);
            // Leaves out places near the root; with a wing 570 wide, those under about 142.
            if (place.X < size.X * 0.25f) continue;
            using var scale = Brush.Circle(On(place).X, On(place).Y, area.Width * 0.017f);
            canvas.Fill(scale, new SKColor(0xe0, 0xf0, 0xff));
        }

        // Turns the eye's size into pixels and doubles it: 58 on a wing 570 wide, in a picture 180
        // wide, becomes a radius of about 37.
        eye *= area.Width / size.X * 2;
        // Discs are painted from the largest to the smallest, so that a ring of the earlier one
        // stays visible. In another order the large ones would cover the small.
        foreach (var (part, color) in new[] { (1.16f, new SKColor(0x14, 0x18, 0x48)), (1, new(0xe4, 0xf8, 0xff)), (0.84f, new(0x5c, 0xc0, 0xf0)), (0.66f, new(0x30, 0x68, 0xc8)), (0.46f, new(0x0c, 0x0c, 0x28)) })
        {
            using var ring = Brush.Circle(heart.X, heart.Y, eye * part);
            canvas.Fill(ring, color);
        }

        // The highlight sits up and to the left, and reaches 0.63 of the eye from its heart, so it
        // stays within the 0.66 disc.
        using var spot = Brush.Circle(heart.X - eye * 0.28f, heart.Y - eye * 0.32f, eye * 0.2f);
        canvas.Fill(spot, SKColors.White);

        // Fits the outline's bounds to the area, width and height separately. The height is turned
        // over, since the wing's y grows upwards and the canvas's downwards. An outline without
        // width or height would divide by zero.
        SKPoint On(Vector2 point) => new(area.Left + (point.X - low.X) / size.X * area.Width, area.Bottom - (point.Y - low.Y) / size.Y * area.Height);
    }
}
