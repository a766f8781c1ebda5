/*
 * Paints the flat picture of the creature from back to front. Ears come first, so that the ball of
 * fur hides their roots, then the lamps stuck in the fur and the mouth. The town is drawn clipped
 * to the mouth, while teeth, nose, eyes and paws are laid over its edge or around it without that
 * clip. One fur, lit from inside the mouth, also lends its shades to lips, eyelids and paws.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>It has a town in its mouth, and there the lights are still on.</summary>
sealed partial class LightEater() : Monster(3001000, "灯喰い")
{
    public override void Paint(SKCanvas canvas)
    {
        var fur = LightEaterFur.Of(new(0, 86, 250, new(0xff, 0x94, 0x4c), 90));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            // Only the right ear has coordinates; a scale of -1 mirrors it. Restore must undo this
            // before the fur is drawn.
            canvas.Scale(side, 1);
            LightEaterFur.Ear(canvas, "M74 -104 C106 -124 140 -160 176 -194 C188 -140 172 -88 134 -50 Z", "M98 -98 C122 -116 146 -142 168 -170 C172 -132 158 -94 130 -66 Z");
            canvas.Restore();
        }

        fur.OnBall(canvas, 0, 14, 148, 138, 60, 24, new(0, -0.25f), 0.3f, 7);
        // What it walked through got stuck in its fur.
        foreach (var (x, y, lean) in new[] { (-58f, -122f, -14f), (46, -126, 16) })
        {
            canvas.Save();
            canvas.Place(x, y, lean);
            Rod(canvas, "M0 24 V-34", 5, new(0x6c, 0x5c, 0x80), new(0x18, 0x10, 0x28));
            canvas.Body("M-11 -58 H11 L8 -34 H-8 Z", Palette.FlameHeart, Palette.Flame, 2.4f, 0, 0);
            canvas.Body("M-15 -56 L0 -70 L15 -56 Z", new(0x6c, 0x5c, 0x80), new(0x30, 0x24, 0x48), 2.4f, 0, 0);
            canvas.Glow(0, -46, 56, Palette.Flame, 0.8f);
            canvas.Restore();
        }

        const string Mouth = "M-138 -14 C-110 4 -60 16 0 16 C60 16 110 4 138 -14 C148 70 96 158 0 160 C-96 158 -148 70 -138 -14 Z";
        using var mouth = Brush.Path(Mouth);
        // Three layers on one outline: the fill hides the inner half of both strokes, so 4 of red
        // and then 3.5 of dark remain outside it.
        canvas.Stroke(mouth, 15, fur.Dark.Darker(0.5f));
        canvas.Stroke(mouth, 8, new(0xa0, 0x3c, 0x50));
        canvas.Fill(mouth, SKShader.CreateRadialGradient(new(0, 92), 150, [new(0xff, 0xe0, 0x90), new(0xf8, 0x90, 0x44), new(0x90, 0x30, 0x3c), new(0x34, 0x0c, 0x28)], [0, 0.35f, 0.72f, 1], SKShaderTileMode.Clamp));
        canvas.Within(mouth, _ =>
        {
            // The fixed seed keeps the town the same at each painting. All rows share this
            // generator, so a change in one row also alters the later ones.
            var random = new Random(9);
            // From the far street to the near one, with fewer and larger houses. The ends of a row
            // rise as in a bowl: in the first, the outermost stand at x = 91.2 to either side and
            // 14.4 higher than the middle.
            foreach (var (count, y, size) in new[] { (9, 92f, 1.2f), (8, 112, 1.55f), (6, 136, 2f) })
                for (var i = 0; i < count; i++)
                    FarTown.House(canvas, random, (i - (count - 1) / 2f) * 19 * size, y + MathF.Pow(i - (count - 1) / 2f, 2) * -0.9f, size);
            // The tongue on which the last street stands.
            canvas.Body("M-90 152 C-50 128 50 128 90 152 V190 H-90 Z", new(0xe0, 0x6c, 0x60), new(0x80, 0x28, 0x44), 3, 0, 0);
            canvas.Glow(0, 90, 120, Palette.Flame, 0.45f);
        });

        for (var i = 0; i < 11; i++)
        {
            var (x, aside) = (-118 + i * 23.6f, MathF.Abs(i - 5) / 5f);
            // Roots follow the curve of the upper lip, from 14 in the middle to -10 at the
            // corners. Long and short teeth alternate, and all shrink by up to 0.3 outwards, so
            // the corner ones are 28 long.
            var (root, length) = (14 - 24 * aside * aside, (i % 2 == 0 ? 40 : 28) * (1 - 0.3f * aside));
            canvas.Body($"M{x - 12} {root - 4} C{x - 9} {root + length * 0.5f} {x - 3} {root + length * 0.8f} {x + 1} {root + length} C{x + 5} {root + length * 0.7f} {x + 11} {root + length * 0.5f} {x + 12} {root - 4} Z", new(0xff, 0xfa, 0xee), new(0xe8, 0xb0, 0x80), 2.4f, 0, 0);
        }

        foreach (var (x, y, turn) in new[] { (-104f, 92f, 42f), (-76, 126, 24), (76, 126, -24), (104, 92, -42) })
        {
            canvas.At(x, y, turn, 1, _ => canvas.Body("M-11 8 C-8 -8 -3 -20 0 -28 C3 -20 8 -8 11 8 Z", new(0xff, 0xf0, 0xd8), new(0xd8, 0x90, 0x68), 2.4f, 0, 0));
        }

        canvas.Body("M-27 -24 C-20 -38 20 -38 27 -24 C26 -8 10 0 0 3 C-10 0 -26 -8 -27 -24 Z", new(0x50, 0x38, 0x68), new(0x14, 0x0a, 0x20), 3.4f, 6, 0);
        canvas.Gleam("M-14 -28 C-6 -33 6 -33 15 -28", 6, new(0xe4, 0xd8, 0xff, 0xd0));
        Line(canvas, "M-16 -46 C-8 -52 8 -52 16 -46 M-11 -58 C-4 -63 4 -63 11 -58", 4, fur.Dark);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Look(side * 62, -56, 31, new(0xff, 0xd0, 0x40), new(side * -0.14f, 0.2f), (0.2f, fur.Dark), side * -16, 0.55f, 0.7f);
            fur.Along(canvas, $"M{side * 30} -78 C{side * 46} -92 {side * 70} -96 {side * 92} -88", new(side * 22, -26), new(side * 42, -20), 6, 22, 11);
            // Claws on the lower lip, so that nobody gets out.
            for (var i = 0; i < 3; i++)
            {
                canvas.Save();
                // The paws go inwards and down along the lip, at x = 132, 108 and 84, and turn
                // less each time.
                canvas.Place(side * (132 - i * 24), 148 + i * 12, side * (30 - i * 8));
                canvas.Body("M-13 28 C-18 4 -12 -12 0 -14 C12 -12 18 4 13 28 C10 40 -10 40 -13 28 Z", fur.Middle.Lighter(0.1f), fur.Dark, 3, 7, 2);
                canvas.Body("M-7 -8 C-6 -24 -2 -32 2 -36 C8 -26 8 -16 7 -8 Z", new(0xf4, 0xec, 0xf4), new(0xb0, 0x98, 0xb8), 2, 0, 0);
                canvas.Restore();
            }
        }
    }
}
