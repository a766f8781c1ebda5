/*
 * Models the flame as a solid figure: Body hands over Build, the habits and the one strand by
 * which the fire sways. Build wraps a painted sheet into a large tongue and two small ones, then
 * sets face, hands, tag and sparks on or around it. PaintFire and PaintTag supply the pictures for
 * the fire and the tag. The face is placed to fit the large tongue's surface, so a change to the
 * radius in Tongue means moving the face too.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class LostFlame
{
    public override CreatureBody Body => new(0.69f, Build, Habits)
    {
        Hand = new(300, 430, 60), Aside = -40, Trunk = (new(0, 480, 0), new(380, 420, 380)),
        Strands = [s_tip],
    };

    /// <summary>
    /// Runs from the middle of the flame almost to its tip: the last point is at 1190, and the
    /// large tongue ends at 1210. Build hangs the fire on this same strand, and Body must list it
    /// under Strands.
    /// </summary>
    static readonly Strand s_tip = Strand.Along("tip", "head", new(0, 620, 0), new(0, 820, 0), new(0, 1000, 0), new(0, 1190, 0)) with { Pace = 2, Hold = 1 };

    static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        // Tongue captures this material, so it has to be assigned before the first call.
        var fire = clay.Painted(clay.Hanging(clay.Of(0xffffff, Sphere.Fire) with { Outline = 0 }, s_tip), 200, 240, PaintFire);
        Tongue(1, 1);
        // Two smaller ones flicker beside it.
        foreach (var (x, lean, wide, high) in new[] { (-205f, 0.16f, 0.40f, 0.66f), (215, -0.2f, 0.34f, 0.56f) })
            sculpture.Within(Matrix4x4.CreateRotationZ(lean) * Matrix4x4.CreateTranslation(x, 170, -70), () => Tongue(wide, high));
        // Written for one side and repeated on the other, so x is given once. The mouth and the
        // tag are not symmetrical and stand outside.
        sculpture.OnBothSides(() =>
        {
            clay.Eye(new(118, 470, 352), 74, 0x80482c, 0.3f, bone: "body", lids: Lids.Sad, lid: 0xffc868);
            sculpture.Tube(4, 3, clay.Of(0x9c4018, bone: "body") with { Outline = 0 }, [new(62, 592, 356), new(116, 584, 350), new(176, 550, 326)], [4, 9, 3], 0.7f);
            // It holds on to what is left of its name.
            sculpture.Ball(8, 6, clay.Of(0xffa848, Sphere.Fire, "body"), new(98, 222, 356), new(50, 42, 42));
            sculpture.Within(Matrix4x4.CreateTranslation(158, 372, 334), () =>
                sculpture.Wrap(7, 4, clay.Of(0x70ccff, Sphere.Wet, "body"), [new(66, 0), new(32, 13), new(0, 29), new(-24, 18), new(-30, 0)]));
        });
        sculpture.Tube(5, 6, clay.Of(0x8c3c20, bone: "body") with { Outline = 0 }, [new(-36, 354, 362), new(-12, 376, 370), new(14, 364, 370), new(38, 352, 362)], [4, 8, 8, 4]);
        // The turns come before the shift in the product, so the tag tilts about its own middle
        // and is then moved in front of the body.
        sculpture.Within(Matrix4x4.CreateRotationX(0.12f) * Matrix4x4.CreateRotationZ(-0.07f) * Matrix4x4.CreateTranslation(0, 222, 372), () =>
            sculpture.Plate(clay.Painted(clay.Of(0xffffff, bone: "body"), 96, 100, PaintTag), [new(-84, -70), new(-84, 50), new(0, 96), new(84, 50), new(84, -62), new(50, -84), new(20, -60), new(-16, -90), new(-46, -66)], 16, 0.08f));
        foreach (var (x, y, z) in new[] { (-430f, 760f, 0f), (420, 860, 60), (330, 1090, -80) })
            sculpture.Within(Matrix4x4.CreateTranslation(x, y, z), () =>
                sculpture.Wrap(5, 3, clay.Of(0xffc050, Sphere.Fire, "head") with { Outline = 0 }, [new(50, 0), new(20, 12), new(-10, 18), new(-26, 0)]));
        clay.Lamp(new(0, 480, 0), 620);

        // Makes a closed sheet, u going round and v going down. The small tongues get 8 divisions
        // downwards in place of 13. Their height is scaled but not the 60 at the foot: a high of
        // 0.66 ends at 60 + 759 = 819 before it is leaned and placed.
        void Tongue(float wide, float high) => sculpture.Sheet(Spline.Even(16), Spline.Even(wide < 1 ? 8 : 13), (u, v) =>
        {
            // From its tip to the ground.
            var t = 1 - v;
            // The power inside the sine pulls the widest place down to t 0.35, at a height of
            // about 462 and a radius of 385, where the face is. At t = 1 the float sine of pi is
            // slightly negative, and a fractional power of that would be NaN, hence the Max with
            // 0.
            var radius = 385 * MathF.Pow(Math.Max(0, MathF.Sin(MathF.PI * MathF.Pow(t, 0.66f))), 0.72f) * (1 - 0.5f * Spline.Smooth(0.45f, 1, t)) * wide;
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // The sideways sway sets in above t 0.4, so the foot stays round while the tip of the
            // large tongue bends to about -133. Where cos is negative, at the back, v is halved,
            // so the back shows the upper half of the picture and not the bright face part.
            return new(new(sin * radius + 150 * MathF.Sin(t * 5.2f) * Spline.Smooth(0.4f, 1, t) * wide, 60 + t * 1150 * high, cos * radius), 1, new Vector2(0.5f - 0.5f * sin, cos < 0 ? v * 0.5f : v));
        }, fire);
    }

    /// <summary>Yellow where its face is, red at the tips, and tongues that lick upwards in between.</summary>
    static void PaintFire(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, new(0xe8, 0x40, 0x20), new(0xf8, 0x78, 0x28), new(0xff, 0xa0, 0x38), new(0xff, 0x90, 0x30));
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        foreach (var (grow, color) in new[] { (1f, new SKColor(0xff, 0xb0, 0x40)), (0.8f, new(0xff, 0xcc, 0x58)), (0.6f, new(0xff, 0xe4, 0x88)) })
        {
            canvas.Save();
            canvas.Translate(100, 200);
            // Scaling about (100, 200) keeps the three tongues on one base while they shrink: the
            // tips lie at 10, 48 and 86. The numbers are made for the 200 by 240 that Build asks
            // for.
            canvas.Scale(grow);
            using var tongues = Brush.Path("M0 -190 C10 -150 34 -134 30 -96 C44 -104 50 -124 48 -142 C74 -112 84 -70 84 -30 C84 20 50 40 0 40 C-50 40 -84 20 -84 -30 C-84 -64 -74 -90 -56 -112 C-54 -96 -48 -88 -38 -84 C-40 -120 -16 -150 0 -190 Z");
            canvas.Fill(tongues, color);
            canvas.Restore();
        }

        canvas.Restore();
    }

    static void PaintTag(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, new(0xf8, 0xdc, 0xa8), new(0xf0, 0xc8, 0x90), new(0xe0, 0xa8, 0x70), new(0xa0, 0x60, 0x40), new(0x20, 0x10, 0x14));
        // Of its name only the fire is left, which reads the same when enemies are mirrored.
        Writing.Write(canvas, "火", area.MidX, area.MidY, 50, new(0x50, 0x20, 0x1c), SKColors.Transparent);
        using var hole = Brush.Circle(area.MidX, area.Top + 18, 6);
        canvas.Fill(hole, new SKColor(0x50, 0x28, 0x20));
    }
}
