/*
 * Builds the solid figure of a crab that lives in a paper lantern. Build makes shell, eyes, mouth
 * and bubbles, then the soft waist that joins the crab to its lantern, and leaves the rest to
 * Legs, Claw and House, which ends with Curtain. The strands form a chain: the lantern sways on
 * the body and the curtain on the lantern, while each pincer moves on its arm. The looks name
 * these strands as bones, so the names must agree. The Paint methods make the pictures laid on
 * shell, paper and cloth.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class LodgerCrab
{
    // It goes sideways, so in battles one sees its face. Its eyes are its head: they fold up into the lantern.
    public override CreatureBody Body => new(0.9f, Build, Habits)
    {
        Top = new(0, 430, 10), Hand = new(330, 270, 110), Foot = new(200, 40, 0), Aside = -58, Trunk = (new(0, 560, 0), new(370, 540, 300)),
        Strands = [s_house, s_curtain, .. s_pincers],
    };

    /// <summary>
    /// The name is used again as a bone by the lantern's parts and by the waist, and s_curtain
    /// hangs from it.
    /// </summary>
    static readonly Strand s_house = Strand.Along("house", "body", new(0, 470, -50), new(0, 900, -70)) with { Pace = 2.4f, Hold = 1 };

    static readonly Strand s_curtain = Strand.Along("curtain", "house", new(0, 570, 250), new(0, 420, 290)) with { Pace = 2, Hold = 0.7f };

    // Quick moves let its claws snap.
    static readonly Strand[] s_pincers =
        Array.ConvertAll(Strand.Pair("R_pincer", "R_arm", new(365, 484, 320), new(372, 680, 328)), pincer => pincer with { Pace = 4, Hold = 1 });

    static void Build(Clay clay)
    {
        // Its eyes leave the shell that they hide at rest.
        var (sculpture, shell) = (clay.Sculpture, clay.Painted(clay.Of(0xffffff, Sphere.Wet, "body") with { IsWhole = true }, 160, 100, PaintShell));
        sculpture.Sheet(Spline.Even(18), Spline.Even(9), (u, v) =>
        {
            // The first and last section have no width, which closes the shell at both ends.
            var point = Section.At([new(470, 0), new(456, 170, 130, 130), new(390, 330, 226, 230), new(300, 384, 270, 260), new(220, 330, 250, 230), new(140, 190, 160, 150), new(124, 0)], v).Edge(u * 360);
            // Only the lower front is belly: the tint is full near u = 0 at a height of 230 or
            // less and gone from 290 up. Its green and blue go above 1 to make the painted red
            // paler.
            var belly = Spline.Smooth(0.5f, 0.9f, MathF.Cos(u * MathF.Tau)) * Spline.Smooth(290, 230, point.Y);
            return new(point, Vector3.Lerp(Vector3.One, new(1.1f, 2, 2), belly));
        }, shell);
        sculpture.OnBothSides(() =>
        {
            sculpture.Tube(7, 4, clay.Of(0xe85c40, Sphere.Wet, "head") with { IsWhole = true }, [new(84, 330, 170), new(90, 350, 180), new(104, 400, 206), new(116, 440, 216)], [3, 46, 52, 60]);
            sculpture.Ball(12, 8, clay.Of(0xf47850, Sphere.Wet, "head"), new(120, 430, 216), new(112, 112, 96));
            clay.Eye(new(134, 432, 284), 100, 0x48d8b0, 0.22f, 0.04f, lid: 0xd85038);
        });
        // The corners lie 18 lower than the middle, so the mouth turns down.
        sculpture.Tube(5, 6, clay.Of(0x601828, bone: "body") with { Outline = 0 }, [new(-60, 258, 268), new(-24, 276, 284), new(24, 276, 284), new(60, 258, 268)], [4, 11, 11, 4]);
        // It has nothing to say.
        foreach (var (x, y, size) in new[] { (78f, 246f, 26f), (118, 256, 17), (104, 286, 12) })
            sculpture.Ball(7, 5, clay.Of(0x98c8e8, Sphere.Light, "body"), new(x, y, 282 - (x - 84) * 0.3f), new(size));
        // Its soft half is in the lantern, and holds it.
        Pull[] body = [new("body", 1)], house = [new("house", 1)];
        // Up to a height of 440 the waist follows the body, from 560 on the lantern, and in
        // between a mix of both. Its ends at 400 and 570 thus stay with their neighbours when the
        // lantern sways.
        var waist = clay.Of(0xd8704c, Sphere.Wet) with { IsWhole = true, Follow = point => Follows.Mix(body, house, Spline.Smooth(440, 560, point.Y / clay.Growth)) };
        sculpture.Tube(12, 4, waist, [new(6, 400, -30), new(16, 480, -48), new(36, 570, -66)], [190, 172, 160]);
        Legs(clay);
        // Claw builds on the right only, so the full-sized left one is mirrored.
        sculpture.Within(Matrix4x4.CreateScale(-1, 1, 1), () => Claw(clay, shell.Cell, 1));
        Claw(clay, shell.Cell, 0.66f);
        House(clay);
    }

    /// <summary>Three of its legs step at a time, and no two neighbours.</summary>
    static void Legs(Clay clay)
    {
        for (var i = 0; i < 6; i++)
        {
            var (side, place) = (i < 3 ? 1 : -1, i % 3 - 1);
            // One foot moves legs 0, 2 and 4, the other 1, 3 and 5: two outer legs of one side
            // with the middle leg of the other. Opposite legs, such as 0 and 3, also differ.
            Pull[] foot = [new(i % 2 == 0 ? "R_foot" : "L_foot", 1)], body = [new("body", 1)];
            var leg = clay.Of(0xc8483c, Sphere.Wet) with { Follow = point => Follows.Mix(foot, body, Spline.Smooth(120, 300, point.Y / clay.Growth)) };
            clay.Sculpture.Tube(6, 6, leg,
                [new(side * 250, 250, place * 110 - 30), new(side * 380, 330, place * 170 - 40), new(side * 470, 240, place * 215 - 45), new(side * 510, 2, place * 250 - 50)], [52, 46, 38, 5]);
        }
    }

    /// <summary>The right one.</summary>
    static void Claw(Clay clay, Cell spots, float size)
    {
        // The same point as Hand in Body. It is not scaled by size, so both claws turn at the same
        // place on the shell.
        var (sculpture, joint) = (clay.Sculpture, new Vector3(330, 270, 110));
        var arm = clay.OfSide(0xd85040, "arm", Sphere.Wet);
        sculpture.Tube(7, 4, arm, [joint, joint + new Vector3(90, 20, 90) * size, joint + new Vector3(110, 60, 190) * size], [54 * size, 60 * size, 56 * size]);
        // Points are scaled first, then turned, then moved to the wrist, so the shapes inside keep
        // full-size numbers for either claw.
        sculpture.Within(Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationZ(0.1f) * Matrix4x4.CreateTranslation(joint + new Vector3(110, 70, 200) * size), () =>
        {
            var hand = clay.OfSide(0xf06c48, "arm", Sphere.Wet);
            sculpture.Ball(12, 8, clay.OfSide(0xffffff, "arm", Sphere.Wet) with { Cell = spots }, new(10, 90, 10), new(128, 140, 88));
            sculpture.Tube(8, 6, hand, [new(70, 130, 10), new(124, 220, 14), new(110, 310, 16), new(40, 366, 18)], [84, 74, 46, 3], 0.8f);
            // At size 1 the first point ends up at about (365, 483, 320) and the last at (372,
            // 679, 328), which is where s_pincers runs. Move this finger and the strand has to
            // move with it.
            sculpture.Tube(8, 6, clay.OfSide(0xe05c44, "pincer", Sphere.Wet), [new(-60, 150, 10), new(-104, 230, 14), new(-92, 300, 16), new(-34, 344, 18)], [60, 54, 36, 3], 0.8f);
        });
    }

    static void House(Clay clay)
    {
        const int Hoops = 8;
        var (sculpture, lacquer) = (clay.Sculpture, clay.Of(0x54384c, Sphere.Wet, "house"));
        var paper = clay.Painted(clay.Of(0xffffff, Sphere.Light, "house"), 200, 200, PaintPaper);
        sculpture.Within(Clay.ToViewer * Matrix4x4.CreateRotationX(-0.07f) * Matrix4x4.CreateRotationZ(-0.07f) * Matrix4x4.CreateTranslation(0, 0, -30), () =>
        {
            sculpture.Sheet(Spline.Even(18), Spline.Even(Hoops * 2), (u, v) =>
            {
                // Between the hoops, the paper bulges.
                var (far, isHoop) = (v * 2 - 1, (int)MathF.Round(v * Hoops * 2) % 2 == 0);
                // Steps with an even number are hoops and lie 16 further in. The radius is 310 in
                // the middle; at both ends the root is 0.6, which gives 186 and, less the hoop,
                // 170, the width at which the lacquer rims close it.
                var radius = 310 * MathF.Sqrt(1 - 0.56f * MathF.Pow(far, 4) - 0.08f * far * far) - (isHoop ? 16 : 0);
                var (sin, cos) = MathF.SinCos(u * MathF.Tau);
                // Only the sine picks the place in the picture, so its centre faces the front and
                // the same picture returns, mirrored, on the back.
                return new(new(sin * radius, 1080 - v * 520, cos * radius), isHoop ? new Vector3(0.78f, 0.62f, 0.56f) : Vector3.One, new Vector2(0.5f - 0.5f * sin, v));
            }, paper);
            sculpture.Wrap(14, 3, lacquer, [new(1112, 0), new(1110, 168), new(1064, 180), new(1060, 150)]);
            sculpture.Wrap(16, 3, lacquer, [new(580, 170), new(576, 216), new(530, 216), new(526, 150)]);
            sculpture.Tube(5, 8, clay.Of(0x9c88a0, Sphere.Metal, "house"), [new(-130, 1090, 0), new(-100, 1180, 0), new(0, 1216, 0), new(100, 1180, 0), new(130, 1090, 0)], [11, 11]);
            clay.Lamp(new(0, 800, 0), 560, "house");
        });
        // Outside the transform above, so the curtain is built without the lantern's tilt, though
        // it follows the same bone.
        Curtain(clay);
    }

    /// <summary>As inns hang it before their doors: five pieces of cloth on a rod. It looks out from below.</summary>
    static void Curtain(Clay clay)
    {
        var (sculpture, cloth) = (clay.Sculpture, clay.Painted(clay.Hanging(clay.Of(0xffffff, bone: "house"), s_curtain), 64, 96, PaintCloth));
        sculpture.Tube(6, 8, clay.Of(0xd09858, bone: "house"), [.. Spline.Even(8, -1, 1).Select(place => Around(place * 82, 596, 8))], [18, 18]);
        // Angles in degrees and the height of the hem at each edge, with gaps of 2 degrees between
        // the pieces. The second and fourth end higher than the middle one, as the eyes look out
        // there, at about 25 degrees. The cloth stands further out towards the hem and bulges by 8
        // between its edges.
        foreach (var (from, to, left, right) in new[] { (-80f, -50f, 380f, 400f), (-48, -12, 492, 500), (-10, 10, 400, 400), (12, 48, 456, 440), (50, 80, 404, 380) })
            sculpture.Sheet(Spline.Even(3), Spline.Even(3), (u, v) => Around(float.Lerp(from, to, u), 596 - v * (596 - float.Lerp(left, right, u)), 14 + 40 * v + (u is 0 or 1 ? 0 : 8)), cloth, new(0, 500, 0));

        static Vector3 Around(float angle, float y, float out_)
        {
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            // Angle 0 is the front and 90 the side of positive x, on an oval slightly wider than
            // deep.
            return new(sin * (300 + out_), y, cos * (292 + out_) + 10);
        }
    }

    static void PaintPaper(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, new(0xe0, 0x68, 0x30), new(0xff, 0xb0, 0x50), new(0xff, 0xdc, 0x80), new(0xff, 0xf4, 0xc0), new(0xff, 0xe0, 0x88));
        // Who calls that empty?
        canvas.At(area.Left + area.Width * 0.68f, area.Top + area.Height * 0.79f, 0, 0.72f, Kettle);
        // Written after the kettle, so the sign lies over it, and centred, which puts it on the
        // front of the lantern.
        Writing.Write(canvas, "空", area.MidX, area.Top + area.Height * 0.4f, 96, new(0x38, 0x10, 0x1c), SKColors.Transparent);
    }

    static void PaintShell(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, new(0xf8, 0x78, 0x4c), new(0xec, 0x5c, 0x40), new(0xc8, 0x44, 0x3c));
        var chance = new Random(6);
        for (var i = 0; i < 26; i++)
        {
            // Dots keep to between 0.15 and 0.75 of the height, away from the ends, where the
            // shell runs to a point and would squeeze them. The claws show the same dots, as they
            // share this picture.
            using var dot = Brush.Circle(area.Left + area.Width * chance.NextSingle(), area.Top + area.Height * (0.15f + 0.6f * chance.NextSingle()), 1.5f + 3 * chance.NextSingle());
            canvas.Fill(dot, new SKColor(0xff, 0xd8, 0xa0, 0xe0));
        }
    }

    static void PaintCloth(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, new(0x58, 0x88, 0xe0), new(0x34, 0x50, 0xb0));
        using var wave = new SKPaint { Color = new(0xf0, 0xf4, 0xff), StrokeWidth = 6, Style = SKPaintStyle.Stroke, IsAntialias = true };
        // Half circles from left over the top to right, one inside the other.
        foreach (var size in new[] { 20f, 10 }) canvas.DrawArc(SKRect.Create(area.MidX - size, area.MidY - size, size * 2, size * 2), 180, 180, false, wave);
    }
}
