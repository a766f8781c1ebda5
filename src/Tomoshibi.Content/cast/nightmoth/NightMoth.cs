/*
 * Paints the moth from back to front on one canvas: a glow, the wings, the feelers, the body with
 * its fur, the enlarged head, then the wick and the dust. Wings and feelers are described for one
 * side and mirrored by scaling x with 1 and -1. The local functions Wing and Spot draw on the same
 * canvas with the three blues named at the top of Paint. What is drawn later covers what came
 * before, so the order of the steps is part of the picture.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>A moth. Fire that its dust touches turns blue and goes out; the eyes on its wings look for the next.</summary>
sealed partial class NightMoth() : Monster(3000300, "夜蛾")
{
    public override void Paint(SKCanvas canvas)
    {
        SKColor dark = new(0x18, 0x1c, 0x58), blue = new(0x48, 0x68, 0xd8), pale = new(0xa8, 0xc8, 0xff);
        canvas.Glow(0, 0, 200, new(0x6c, 0x9c, 0xff), 0.5f);
        foreach (var side in new[] { 1f, -1 })
        {
            // Save and Restore keep the mirroring to this pass. Without them the second side would
            // be scaled on top of the first.
            canvas.Save();
            canvas.Scale(side, 1);
            // The lower wing with its spot comes first, so that the upper wing overlaps it.
            Wing("M10 14 C60 12 132 34 146 84 C152 104 146 116 138 122 C140 136 126 146 116 142 C108 156 90 158 82 148 C50 144 20 104 10 60 Z", new(14, 30), 170,
                "M14 30 C60 40 100 60 140 92 M14 36 C50 60 80 90 112 138 M14 44 C34 80 56 116 80 146");
            Spot(88, 92, 21, new(0xb4, 0x94, 0xff));
            Wing("M8 -20 C36 -110 116 -170 184 -144 C196 -138 192 -124 184 -118 C192 -106 186 -92 176 -88 C180 -74 170 -60 158 -58 C158 -44 146 -34 132 -34 C120 -14 60 18 12 24 Z", new(12, 0), 220,
                "M12 -10 C50 -70 110 -124 184 -136 M12 -6 C60 -50 120 -84 180 -100 M12 0 C60 -26 110 -50 162 -64 M12 8 C50 0 90 -16 136 -36");
            Spot(114, -86, 31, Firelight.Cold);
            canvas.Restore();
        }

        foreach (var side in new[] { 1f, -1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            // Like two small ferns.
            for (var i = 0; i < 12; i++)
            {
                // t runs from .16 to .93, so the look ahead by .04 stays within the curve, at .97
                // at most.
                var t = 0.16f + i * 0.07f;
                var (at, next) = (Feeler(t), Feeler(t + 0.04f));
                // A sine makes the barbs longest near the middle: about 12 at the first, up to 17
                // near t = .48, about 7 at the last.
                var (way, length) = (next - at, 17 * MathF.Sin(MathF.PI * (0.12f + 0.8f * t)));
                var (x, y) = (way.X / way.Length * length, way.Y / way.Length * length);
                // (y, -x) and (-y, x) are the step turned a quarter to either side. Adding .6 of
                // the step itself makes both barbs lean towards the tip.
                Rod(canvas, $"M{at.X} {at.Y} l{x * 0.6f + y} {y * 0.6f - x} M{at.X} {at.Y} l{x * 0.6f - y} {y * 0.6f + x}", 2.6f, new(0xa8, 0xbc, 0xf8), dark);
            }

            // The stem follows the same four points as Feeler and covers the roots of the barbs.
            // If one curve changes, so must the other.
            Rod(canvas, "M12 -84 C20 -130 46 -150 84 -150", 3.4f, new(0xf4, 0xf4, 0xff), dark);
            canvas.Restore();
        }

        canvas.Body("M0 10 C22 10 28 36 24 62 C20 92 10 112 0 126 C-10 112 -20 92 -24 62 C-28 36 -22 10 0 10 Z", new(0xc8, 0xc4, 0xf0), new(0x58, 0x54, 0x98), 3, 9, 3);
        Line(canvas, "M-23 50 C-10 58 10 58 23 50 M-21 68 C-10 76 10 76 21 68 M-17 86 C-8 92 8 92 17 86 M-11 102 C-5 106 5 106 11 102", 3.4f, new(0x48, 0x44, 0x88));
        var fluff = new Fur(new(0x7c, 0x7c, 0xc0), new(0xc8, 0xcc, 0xf4), new(0xff, 0xff, 0xff), new(0, 120, 150, Firelight.Cold, 40));
        fluff.OnBall(canvas, 0, 0, 42, 33, 26, 12, new(0, -1), 0.5f, 2);
        // A large head, so that small pictures show its face, too.
        canvas.Save();
        // Scaling about (0, -26), near the chin, keeps the head on its neck: the top rises from
        // -94 to about -110, while the chin moves by less than 2.
        canvas.Scale(1.24f, 1.24f, 0, -26);
        canvas.Body("M0 -94 C30 -94 47 -76 47 -54 C47 -32 26 -20 0 -20 C-26 -20 -47 -32 -47 -54 C-47 -76 -30 -94 0 -94 Z", SKColors.White, new(0xb4, 0xb8, 0xec), 3.4f, 10, 3);
        canvas.Look(-21, -52, 16.5f, new(0x74, 0x68, 0xe0), new(0.05f, 0.12f), glow: 0);
        canvas.Look(21, -52, 16.5f, new(0x74, 0x68, 0xe0), new(-0.05f, 0.12f), glow: 0);
        foreach (var side in new[] { -1, 1 }) canvas.Glow(side * 36, -33, 12, new(0xff, 0x90, 0xc0), 0.35f);
        Line(canvas, "M-5 -31 C-2 -28 2 -28 5 -31", 2.6f, new(0x50, 0x48, 0x90));
        canvas.Restore();
        canvas.Wick(0, 182, 0.55f, Firelight.Cold);
        // A fixed seed gives the same dust at every painting. Each grain takes three numbers in
        // turn, x, y and size, so one more draw in between would move all that follow.
        var dust = new Random(5);
        for (var i = 0; i < 34; i++)
        {
            var (x, y) = ((dust.NextSingle() - 0.5f) * 250, 96 + dust.NextSingle() * 92);
            canvas.Glow(x, y, 3 + dust.NextSingle() * 8, i % 3 == 0 ? SKColors.White : Firelight.Cold, 0.9f);
        }

        static SKPoint Feeler(float t) => Ribbon.At(new(12, -84), new(20, -130), new(46, -150), new(84, -150), t);

        // The root is the middle of the colour rings and also the point towards which the row of
        // dots shrinks.
        void Wing(string outline, SKPoint root, float reach, string veins)
        {
            using var wing = Brush.Path(outline);
            canvas.Contour(wing, 7, dark.Darker(0.5f));
            // The stops are shares of reach: with 220, the pale ring lies at about 180. Clamp
            // keeps whatever is farther out dark.
            canvas.Fill(wing, SKShader.CreateRadialGradient(root, reach, [dark, blue.Darker(0.15f), blue, pale, dark.Lighter(0.1f), dark], [0, 0.3f, 0.62f, 0.82f, 0.88f, 1], SKShaderTileMode.Clamp));
            canvas.Within(wing, _ =>
            {
                Line(canvas, veins, 6, dark.WithAlpha(90), 2);
                Line(canvas, veins, 2, pale.WithAlpha(170));
                canvas.Stroke(wing, 9, dark);
                // Dashes of .1 with round caps of width 5 come out as dots, about 15 apart.
                using (var dots = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round, Color = pale, PathEffect = SKPathEffect.CreateDash([0.1f, 15], 0) })
                {
                    canvas.Save();
                    // Moving by .06 of the root and then scaling by .94 leaves the root where it
                    // is and draws the outline in from the edge.
                    canvas.Translate(root.X * 0.06f, root.Y * 0.06f);
                    canvas.Scale(0.94f);
                    canvas.DrawPath(wing, dots);
                    canvas.Restore();
                }
            });
            canvas.FillBeyond(wing, canvas.OnPicture(-4, 3), Hide.Moon.WithAlpha(220));
        }

        void Spot(float x, float y, float size, SKColor color)
        {
            // The dark ring is 1.42 times the size of the eye, so for 31 it reaches to 44 and
            // leaves a rim around it.
            using var ring = Brush.Circle(x, y, size * 1.42f);
            canvas.Fill(ring, dark);
            canvas.Stroke(ring, 2.4f, pale);
            canvas.Look(x, y, size, color, glow: 0.6f);
        }
    }
}
