/*
 * Paints the flat picture of the flame from the outside in: glow, red outer flame, three paler
 * soft ones, then face, tag, hands and sparks. Each layer lies over the last, so the order of
 * calls matters. Soft and Tear are local helpers that draw on the same canvas. The tag says 迷
 * here, while the solid figure's tag says 火.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>A light that has forgotten where it lives. The name on its tag has burnt away.</summary>
sealed partial class LostFlame() : Monster(3000800, "迷い火")
{
    public override void Paint(SKCanvas canvas)
    {
        canvas.Glow(0, 30, 215, Palette.Flame, 0.85f);
        canvas.Glow(0, 60, 130, new(0xff, 0x70, 0x40), 0.5f);
        const string Outer = "M10 -186 C28 -134 60 -112 84 -70 C92 -84 92 -98 88 -112 C118 -74 124 -20 118 34 C112 116 60 162 0 164 C-60 162 -114 116 -116 34 C-118 -8 -92 -44 -88 -92 C-72 -80 -58 -62 -52 -40 C-54 -96 -30 -150 10 -186 Z";
        using (var outer = Brush.Path(Outer))
        {
            // Stroked before the fill, so the fill covers the inner half of the line and the
            // outline stays thin.
            canvas.Stroke(outer, 7, new(0x9c, 0x24, 0x2c, 0xb0), 2);
            // The centre lies low, at y 70. The colour is deepest at 0.6 of the radius, 150 away,
            // and lightens again towards the tips; the highest tip is about 256 away, just past
            // the radius, and takes the last colour by clamping.
            canvas.Fill(outer, SKShader.CreateRadialGradient(new(0, 70), 250, [new(0xff, 0xd0, 0x60), new(0xff, 0x98, 0x40), new(0xf0, 0x60, 0x34), new(0xff, 0xa8, 0x58)], [0, 0.36f, 0.6f, 1], SKShaderTileMode.Clamp));
            // The streaks run up to the edge and are wide, so they are clipped to the flame.
            canvas.Within(outer, _ =>
            {
                canvas.InnerShadow(outer, 18, new(0xc0, 0x24, 0x28, 0xb0));
                // It never holds still: everything in it flows up.
                foreach (var (way, width, alpha) in new[]
                {
                    ("M-100 60 C-108 10 -86 -20 -86 -70", 16f, 200), ("M-70 20 C-70 -20 -44 -60 -40 -96", 20, 170), ("M-26 -50 C-32 -100 -8 -140 8 -170", 18, 200), ("M40 -30 C46 -70 30 -110 18 -140", 22, 170),
                    ("M78 20 C86 -20 70 -50 58 -82", 18, 170), ("M100 50 C110 0 100 -50 92 -88", 14, 210), ("M-60 130 C-96 110 -104 80 -102 40", 12, 130), ("M66 128 C98 104 106 76 106 40", 12, 130),
                })
                    canvas.Gleam(way, width, new(0xff, 0xc8, 0x60, (byte)alpha), 4);
            });
            canvas.FillBeyond(outer, canvas.OnPicture(-4, 2.8f), new(0xff, 0xf4, 0xd0, 0xf0));
        }

        // Each of the three is smaller and paler than the one before, which makes the middle look
        // hottest. They have to come before the face, or they would veil it.
        Soft("M8 -126 C20 -86 66 -60 84 -10 C100 50 76 136 0 140 C-76 136 -98 60 -78 0 C-70 8 -62 18 -58 30 C-64 -30 -24 -80 8 -126 Z", 5, new(0xff, 0xc8, 0x60), new(0xff, 0xa0, 0x40));
        Soft("M4 -84 C20 -40 68 -14 72 52 C72 106 40 132 0 134 C-40 132 -72 106 -72 56 C-68 20 -44 6 -38 -24 C-28 -14 -20 -2 -16 8 C-18 -30 -8 -60 4 -84 Z", 3, new(0xff, 0xf0, 0xa8), new(0xff, 0xd0, 0x68));
        Soft("M-2 -26 C14 0 58 16 60 62 C58 104 34 126 0 128 C-34 126 -58 104 -60 64 C-56 34 -16 12 -2 -26 Z", 5, new(0xff, 0xff, 0xf0), new(0xff, 0xe4, 0x98));

        SKColor eye = new(0xa0, 0x50, 0x48);
        canvas.Look(-32, 34, 22, eye, new(0.1f, -0.12f), (0.12f, new(0xff, 0xe0, 0x98)), -16, glow: 0);
        canvas.Look(32, 34, 22, eye, new(0.1f, -0.12f), (0.12f, new(0xff, 0xe0, 0x98)), 16, glow: 0);
        foreach (var side in new[] { -1, 1 })
        {
            // Multiplying x by side mirrors the brow. Its inner end is at y -14 and its outer end
            // at -2, so it rises towards the middle and looks sad.
            Line(canvas, $"M{side * 52} -2 C{side * 42} -10 {side * 30} -12 {side * 18} -14", 5, new(0xa0, 0x44, 0x30));
            canvas.Glow(side * 54, 62, 22, new(0xff, 0x60, 0x50), 0.6f);
            Tear(side * 46, 58, 0.62f);
        }

        // A larger tear on one side alone, further down than the pair under the eyes, so that the
        // face isn't quite even.
        Tear(62, 82, 1);
        Line(canvas, "M-10 74 C-6 66 -2 70 1 67 C5 64 8 68 10 74", 4, new(0x90, 0x30, 0x2c));

        // It clings to the tag with both hands.
        canvas.Body("M-27 112 L0 98 L27 112 L26 158 C20 166 14 156 6 164 C0 170 -6 158 -12 164 C-20 168 -24 158 -26 154 Z", new(0xff, 0xe0, 0xa8), new(0xb0, 0x70, 0x48), 3.4f, 5, 0);
        using (var hole = Brush.Circle(0, 108, 3.6f)) canvas.Fill(hole, new SKColor(0x70, 0x30, 0x28));
        Writing.Write(canvas, "迷", 0, 127, 21, new(0x70, 0x34, 0x30), SKColors.Transparent);
        // The burnt edge repeats the lower outline of the tag, from (26, 158) to (-26, 154), and
        // the glowing line after it repeats the upper edge of the burnt part. Change one of these
        // paths and the others must follow.
        canvas.Body("M-26 148 C-18 142 -12 152 -4 146 C4 140 12 150 26 142 L26 158 C20 166 14 156 6 164 C0 170 -6 158 -12 164 C-20 168 -24 158 -26 154 Z", new(0x58, 0x2c, 0x30), new(0x28, 0x14, 0x1c), 0, 0, 0);
        Line(canvas, "M-26 148 C-18 142 -12 152 -4 146 C4 140 12 150 26 142", 3, new(0xff, 0xa8, 0x50));
        // Painted after the tag, so the hands lie over its sides: they reach in to about x 20, and
        // the tag reaches out to 27.
        foreach (var side in new[] { -1, 1 }) canvas.Body($"M{side * 56} 124 C{side * 48} 110 {side * 28} 114 {side * 22} 126 C{side * 20} 138 {side * 30} 143 {side * 38} 141 C{side * 48} 141 {side * 58} 134 {side * 56} 124 Z", new(0xff, 0xe8, 0xa0), new(0xf8, 0x98, 0x44), 1.6f, 0, 0);
        foreach (var (x, y, size) in new[] { (-146f, -44f, 9f), (136, -92, 11), (156, 46, 7), (-132, 94, 7), (-60, -140, 6), (70, -160, 8) })
        {
            // All parts of a spark follow from its size: 9 gives a glow of 27 and a star with
            // points at 5.4 and notches at 2.25.
            canvas.Glow(x, y, size * 3, Palette.Flame, 1);
            using var spark = Brush.Star(x, y, size * 0.6f, size * 0.25f, 4);
            canvas.Fill(spark, Palette.FlameHeart);
        }

        void Soft(string outline, float blur, SKColor top, SKColor low)
        {
            using var part = Brush.Path(outline);
            // The gradient is fitted to the bounds of each outline, so a flame of any height runs
            // through both its colours. The blur hides the edge between one flame and the next.
            using var paint = new SKPaint { IsAntialias = true, Shader = Brush.Down(part.Bounds, top, low), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
            canvas.DrawPath(part, paint);
        }

        void Tear(float x, float y, float size)
        {
            canvas.At(x, y, 0, size, _ => canvas.Body("M0 -16 C12 0 12 14 0 15 C-12 14 -12 0 0 -16 Z", SKColors.White, new(0x70, 0xc0, 0xff), 2, 0, 0));
        }
    }
}
