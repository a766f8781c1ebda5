/*
 * Builds the solid figure of a round, furry creature with a lit town in its wide mouth. Body hands
 * Build to the model together with the Habits that hold its moves; Build makes the face inside a
 * turning transform and then the limbs outside it. Skin and Lip define one shared shape, so fur,
 * throat and teeth meet at the same lip line. Opening wraps the looks used around the mouth, so
 * that their lower front part follows the jaw. PaintStreet paints the houses from the same heights
 * that cut the outline of each street.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class LightEater
{
    /// <summary>
    /// Hand lies at the shoulder, close to the first point of s_arm, and Foot close to the ball of
    /// the foot in Limbs, so shift them together with those shapes.
    /// </summary>
    public override CreatureBody Body => new(1.68f, Build, Habits)
    {
        Hand = new(450, 710, -70), Foot = new(230, 60, 180), Jaw = new(0, 470, 0), Trunk = (new(0, 590, 0), new(570, 520, 560)),
        Strands = s_ears,
    };

    static readonly Vector3[] s_arm = [new(430, 740, -80), new(640, 560, -50), new(680, 300, 60), new(650, 150, 130)];

    /// <summary>
    /// Centre and half axes of the body that Skin describes: at full size it spans 100 to 1100 in
    /// height.
    /// </summary>
    static readonly Vector3 s_middle = new(0, 600, 0), s_size = new(530, 500, 450);
    static readonly Vector3 s_tip = new(1.75f, 1.8f, 1.6f);

    static readonly Strand[] s_ears = Array.ConvertAll(
        Strand.Pair("R_ear", "head", new(310, 1010, 0), new(400, 1150, -20), new(430, 1290, -60)), ear => ear with { Pace = 2.4f, Hold = 1 });

    static void Build(Clay clay)
    {
        clay.Sculpture.Within(Clay.ToViewer, () => Face(clay));
        Limbs(clay);
    }

    static void Face(Clay clay)
    {
        var (sculpture, fur) = (clay.Sculpture, Opening(clay, clay.Of(0x5a4a88)));
        // The skin begins at the edge of the mouth.
        clay.Cover(new Pelt(fur, 640, 400, new(0, 0.1f, -1)) { Tip = s_tip, Size = place => (0.4f + 0.6f * Spline.Smooth(390, 120, place.Z)) * (0.35f + 0.65f * Spline.Smooth(100, 420, place.Y)) }, () =>
            sculpture.Sheet(Spline.Even(32), Spline.Even(10), (u, v) =>
            {
                var around = u * MathF.Tau;
                // At v = 0 this is the lip and at v = 1 the pole at the back, so the mouth stays
                // an open hole. Straight up, where the lip is at about 0.26, v = 0.5 gives about
                // 1.70.
                return Skin(around, Lip(around) + (MathF.PI - Lip(around)) * v, 0.96f);
            }, fur, s_middle));

        // Inside it glows.
        sculpture.Sheet(Spline.Even(24), Spline.Even(6), (u, v) =>
        {
            var around = u * MathF.Tau;
            var point = Skin(around, Lip(around), 0.95f);
            // The throat narrows from the lip to this oval, 310 by 150 in half axes. The glowing
            // sheet made next is wider and taller, and so closes its end.
            var back = new Vector3(0, 480, 60) + new Vector3(MathF.Sin(around) * 310, MathF.Cos(around) * 150, 0);
            return new(Vector3.Lerp(point, back, v), v < 0.1f ? Clay.Rgb(0xc04848) : Vector3.Lerp(Clay.Rgb(0x90302c), Clay.Rgb(0xff9840), v));
        }, Opening(clay, clay.Of(0xffffff, Sphere.Light, "body")) with { Outline = 0 }, new(0, 510, 2000));
        sculpture.Sheet(Spline.Even(6, -1, 1), Spline.Even(3), (u, v) => new(new(u * 370, 480 + 360 * (v - 0.5f), 90 + 60 * u * u), Clay.Rgb(0xffb050)), clay.Of(0xffffff, Sphere.Light, "body") with { Outline = 0 }, new(0, 500, -500));
        // Three streets, one behind the other.
        var chance = new Random(3);
        for (var row = 0; row < 3; row++)
        {
            // Each further row stands higher, deeper and narrower. Heights stay below 0.76, so
            // that with the 0.24 of a ridge the top is still below 1 and inside the painted
            // picture.
            var (houses, low, depth, wide) = (Enumerable.Range(0, 8).Select(_ => 0.42f + 0.34f * chance.NextSingle()).ToArray(), 350f + row * 44, 320f - row * 86, 330f - row * 18);
            var street = clay.Painted(Opening(clay, clay.Of(0xffffff, Sphere.Light, "body")) with { Outline = 0 }, 240, 64, (canvas, area) => PaintStreet(canvas, area, houses));
            // Each house has two eaves and a ridge.
            sculpture.Sheet([.. Enumerable.Range(0, 24).Select(i => (i / 3 + i % 3 * 0.499f) / 8f)], [0, 1], (u, v) =>
            {
                // The points of a house lie at 0, 0.499 and 0.998 of its width, so the last still
                // belongs to it. For i = 4, u * 8 is 1.499: house 1, at its ridge. The small
                // addition keeps rounding from dropping a left eave into the house before.
                var (house, part) = ((int)(u * 8 + 0.0005f), u * 8 % 1);
                var top = houses[house] + (MathF.Abs(part - 0.499f) < 0.1f ? 0.24f : 0);
                var x = (0.5f - u) * 2 * wide;
                // The ends of the street bend back by about 120 at x = 330. The picture is cut at
                // the same height as the sheet, so the painted roofs fit the outline.
                return new(new(x, low + (1 - v) * top * 150, depth - x * x * 0.0011f), 1 - row * 0.06f, new Vector2(u, 1 - (1 - v) * top));
            }, street, new(0, 500, -900));
        }

        // Teeth goes on with the random numbers that the streets used, so another row of houses,
        // or the other order of these two calls, gives every tooth a new length.
        Teeth(11, 0, 120);
        Teeth(6, MathF.PI, 100);
        sculpture.OnBothSides(() =>
        {
            clay.Eye(new(190, 850, 392), 104, 0xffdc30, 0.35f, 0.35f, lids: Lids.Angry, lid: 0x3c2c60);
            sculpture.Tube(5, 4, clay.Of(0x241c38, bone: "head"), [new(90, 910, 420), new(190, 985, 395), new(320, 975, 320)], [14, 26, 10], 0.6f);
            sculpture.Tube(7, 5, clay.Hanging(clay.Of(0x584878, bone: "head"), s_ears), [new(290, 980, 0), new(400, 1150, -20), new(430, 1330, -60)], [130, 84, 3]);
        });
        sculpture.Ball(10, 6, clay.Of(0x1c142c, Sphere.Wet, "head"), new(0, 776, 452), new(54, 36, 34));
        // Street lamps, stuck in its fur.
        foreach (var (x, y, z, lean) in new[] { (-230f, 1040f, 150f, 0.2f), (210, 1040, 150, -0.24f) })
            sculpture.Within(Matrix4x4.CreateScale(1.5f) * Matrix4x4.CreateRotationZ(lean) * Matrix4x4.CreateTranslation(x, y, z), () =>
            {
                sculpture.Wrap(5, 1, clay.Of(0x443858, bone: "head"), [new(120, 8), new(-40, 10)]);
                sculpture.Wrap(4, 1, clay.Of(0xffd870, Sphere.Light, "head"), [new(182, 36), new(120, 22)]);
                sculpture.Wrap(4, 2, clay.Of(0x342848, bone: "head"), [new(220, 0), new(184, 48), new(176, 44)]);
                clay.Lamp(new(0, 155, 0), 120, "head");
            });

        void Teeth(int count, float middleAngle, float length)
        {
            for (var i = 0; i < count; i++)
            {
                // Above, the lip is so flat that even angles would crowd its middle.
                var place = (i - (count - 1) / 2f) / count * 2;
                // Angle 0 marks the upper row. There the teeth next to the middle one stand about
                // 0.52 away from it and the outermost about 1.41; the lower row keeps even steps.
                var around = middleAngle + (middleAngle == 0 ? MathF.CopySign(1.5f * MathF.Pow(MathF.Abs(place), 0.62f), place) : place * 1.25f);
                var root = Skin(around, Lip(around), 0.97f);
                // The aim has the tooth's own depth and a height of 510, so upper teeth point down
                // and lower ones up, with a slight lean to the middle.
                var inward = Vector3.Normalize(new Vector3(root.X * 0.94f, 510, root.Z) - root);
                // Long ones between short ones, and none like another.
                var own = length * (i % 2 == 0 ? 0.95f : 0.6f) * (0.85f + 0.4f * chance.NextSingle());
                sculpture.Tube(5, 3, Opening(clay, clay.Of(0xfff0d0, Sphere.Wet, "body")), [root - inward * 16, root + inward * own * 0.5f, root + inward * own], [32, 22, 1]);
            }
        }
    }

    static void Limbs(Clay clay)
    {
        var (sculpture, arm, claw) = (clay.Sculpture, clay.OfSide(0x5a4a88, "arm"), 0xd8d0e0u);
        clay.Cover(new Pelt(arm, 250, 290, new(0, -1, -0.3f)) { Tip = s_tip, Size = place => 0.4f + 0.6f * Spline.Smooth(150, 420, place.Y) }, () =>
            sculpture.OnBothSides(() => sculpture.Tube(10, 7, arm, s_arm, [150, 140, 120, 96])));
        sculpture.OnBothSides(() =>
        {
            // Tips are spaced by 62 and roots by only 50, so the claws spread.
            foreach (var i in new[] { -1f, 0, 1, 2 })
                sculpture.Tube(6, 4, clay.OfSide(claw, "arm", Sphere.Wet), [new(620 + i * 50, 130, 190), new(630 + i * 62, 60, 270), new(630 + i * 62, 4, 290)], [34, 27, 2]);
            sculpture.Ball(12, 7, clay.OfSide(0x54447c, "foot"), new(235, 80, 230), new(150, 90, 200));
            foreach (var i in new[] { -1f, 0, 1 })
                sculpture.Tube(6, 3, clay.OfSide(claw, "foot", Sphere.Wet), [new(235 + i * 82, 62, 390), new(235 + i * 92, 14, 480)], [36, 3]);
        });
    }

    /// <summary>Roofs as the sheet has them, walls below, and lit windows.</summary>
    static void PaintStreet(SKCanvas canvas, SKRect area, float[] houses)
    {
        canvas.Clear(new(0x2c, 0x24, 0x50));
        // Seeded from the first height, so a street with the same houses gets the same lit windows
        // whenever it is painted.
        var (width, chance) = (area.Width / houses.Length, new Random((int)(houses[0] * 1000)));
        foreach (var (i, height) in houses.Index())
        {
            var (left, eaves) = (area.Left + i * width, area.Bottom - height * area.Height);
            // The ridge share of 0.24 must equal the one in Face, or the painted roofs no longer
            // match the cut of the sheet.
            using var roof = Brush.Polygon(new(left, eaves), new(left + width / 2, eaves - 0.24f * area.Height), new(left + width, eaves), new(left + width, eaves + 5), new(left, eaves + 5));
            canvas.Fill(roof, i % 2 == 0 ? new SKColor(0x50, 0x44, 0x88) : new SKColor(0x44, 0x50, 0x90));
            using var wall = new SKPaint { Color = i % 3 == 0 ? new(0x3c, 0x28, 0x4c) : new(0x30, 0x28, 0x54) };
            canvas.DrawRect(left + 1, eaves + 5, width - 2, area.Height, wall);
            for (var y = eaves + 9; y < area.Bottom - 4; y += 12)
            {
                foreach (var x in new[] { 6f, 17 })
                {
                    using var window = new SKPaint { Color = chance.NextSingle() < 0.75f ? new(0xff, 0xe0, 0x70) : new(0x60, 0x48, 0x70) };
                    canvas.DrawRect(left + x, y, 7, 7, window);
                }
            }
        }
    }

    /// <summary>What lies below the lips in front goes with the lower jaw: the houses stand on it.</summary>
    static Look Opening(Clay clay, Look look)
    {
        Pull[] jaw = [new("jaw", 1)];
        return look with
        {
            Follow = point =>
            {
                var place = point / clay.Growth;
                // Dividing by Growth brings the point back to the units used in this class. At a
                // height of 440 or less and a depth of 260 or more the jaw takes over fully; from
                // 540 up, or at 20 or less in depth, the look's own pull stays. The look must
                // already have a Follow.
                return Follows.Mix(look.Follow!(point), jaw, Spline.Smooth(540, 440, place.Y) * Spline.Smooth(20, 260, place.Z));
            },
        };
    }

    /// <summary>A point of its round body: at an angle round the middle of the face, and away from there.</summary>
    static Vector3 Skin(float around, float away, float grow)
    {
        var ((sin, cos), (across, along)) = (MathF.SinCos(around), MathF.SinCos(away));
        // Around 0 is up, a quarter turn is towards positive x; away 0 is the front and half a
        // turn the back. Growth starts from s_middle, so the centre stays in place.
        return s_middle + new Vector3(across * sin, across * cos, along) * s_size * grow;
    }

    // How far the mouth opens from the middle of the face.
    static float Lip(float around)
    {
        var (sin, cos) = MathF.SinCos(around);
        // An ellipse in polar form, with a flatter upper half: about 0.26 straight up, 0.88
        // straight down. At the sides cos is 0, so both halves meet at 0.96 without a step.
        return 0.96f / MathF.Sqrt(sin * sin + (cos > 0 ? 14 : 1.2f) * cos * cos);
    }
}
