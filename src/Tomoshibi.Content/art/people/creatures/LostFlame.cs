/*
 * Paints a small flame with a face, holding a tag. Three nested flame shapes grow paler towards
 * the middle; the face, the tears, the tag and the hands are then laid over them in that order,
 * and sparks are scattered around at the end. Nearly everything is drawn in the field's own
 * coordinates; only Tear moves the canvas, and it restores it afterwards.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

static partial class Creatures
{
    /// <summary>A light that has forgotten where it lives. The name on its tag has burnt away.</summary>
    static void LostFlame(SKCanvas canvas)
    {
        canvas.Glow(0, 30, 215, Palette.Flame, 0.85f);
        canvas.Glow(0, 60, 130, new(0xff, 0x70, 0x40), 0.5f);
        // Kept as one string because it is used twice: for the body, and for the path that bounds
        // the inner shadow and the light edge.
        const string Outer = "M10 -186 C28 -134 60 -112 84 -70 C92 -84 92 -98 88 -112 C118 -74 124 -20 118 34 C112 116 60 162 0 164 C-60 162 -114 116 -116 34 C-118 -8 -92 -44 -88 -92 C-72 -80 -58 -62 -52 -40 C-54 -96 -30 -150 10 -186 Z";
        canvas.Body(Outer, new(0xff, 0xc0, 0x68), new(0xd8, 0x3c, 0x30), 0, 0, 0);
        using (var outer = Brush.Path(Outer))
        {
            canvas.InnerShadow(outer, 16, new(0xc8, 0x28, 0x28, 0xa0));
            canvas.FillBeyond(outer, canvas.OnPicture(-5, 3.5f), new(0xff, 0xf0, 0xc0, 0xe0));
        }

        // Each inner flame must follow the one around it. Their tips lie at y -186, -130 and -56
        // and their feet at 164, 140 and 132, so a rim of the outer colour stays visible all
        // round.
        canvas.Body("M8 -130 C20 -86 66 -60 84 -10 C100 50 76 136 0 140 C-76 136 -98 60 -78 0 C-70 8 -62 18 -58 30 C-64 -30 -24 -80 8 -130 Z", new(0xff, 0xe4, 0x90), new(0xff, 0x98, 0x3c), 0, 0, 0);
        canvas.Body("M0 -56 C18 -20 66 0 68 58 C68 104 40 130 0 132 C-40 130 -68 104 -68 58 C-66 20 -34 6 -30 -22 C-20 -14 -16 -6 -12 4 C-14 -20 -8 -40 0 -56 Z", new(0xff, 0xfa, 0xdc), new(0xff, 0xc8, 0x58), 0, 0, 0);
        canvas.Gleam("M60 -84 C84 -40 96 0 92 50", 12, new(0xff, 0xd0, 0x78, 0x90), 3);
        canvas.Gleam("M-14 -132 C-34 -100 -40 -70 -34 -44", 12, new(0xff, 0xd0, 0x78, 0x90), 3);
        canvas.Gleam("M-96 60 C-104 20 -88 -10 -82 -40", 9, new(0xff, 0xe0, 0x90, 0xb0), 2);

        SKColor eye = new(0xa0, 0x50, 0x48);
        canvas.Look(-32, 34, 22, eye, new(0.1f, -0.12f), (0.12f, new(0xff, 0xe0, 0x98)), -16, glow: 0);
        canvas.Look(32, 34, 22, eye, new(0.1f, -0.12f), (0.12f, new(0xff, 0xe0, 0x98)), 16, glow: 0);
        // side is a whole number, so the products put no decimal sign into the path text.
        foreach (var side in new[] { -1, 1 })
        {
            // The brow rises towards the middle, from y = -2 at x = 52 to y = -14 at x = 18, which
            // gives the worried look.
            Line(canvas, $"M{side * 52} -2 C{side * 42} -10 {side * 30} -12 {side * 18} -14", 5, new(0xa0, 0x44, 0x30));
            canvas.Glow(side * 54, 62, 22, new(0xff, 0x60, 0x50), 0.6f);
            Tear(side * 46, 58, 0.62f);
        }

        // The full-sized tear falls on one side only and is painted after the small pair, which
        // are drawn at 0.62.
        Tear(62, 82, 1);
        Line(canvas, "M-10 74 C-6 66 -2 70 1 67 C5 64 8 68 10 74", 4, new(0x90, 0x30, 0x2c));

        // It clings to the tag with both hands.
        canvas.Body("M-27 112 L0 98 L27 112 L26 158 C20 166 14 156 6 164 C0 170 -6 158 -12 164 C-20 168 -24 158 -26 154 Z", new(0xff, 0xe0, 0xa8), new(0xb0, 0x70, 0x48), 3.4f, 5, 0);
        using (var hole = Brush.Circle(0, 108, 3.6f)) canvas.Fill(hole, new SKColor(0x70, 0x30, 0x28));
        Writing.Write(canvas, "迷", 0, 127, 21, new(0x70, 0x34, 0x30), SKColors.Transparent);
        // The charred part repeats the tag's ragged lower edge point for point, from (26, 158) to
        // (-26, 154). Change one and the other must follow, or the burn no longer ends with the
        // paper. It comes after the writing, so it covers any part of it that reaches so low.
        canvas.Body("M-26 148 C-18 142 -12 152 -4 146 C4 140 12 150 26 142 L26 158 C20 166 14 156 6 164 C0 170 -6 158 -12 164 C-20 168 -24 158 -26 154 Z", new(0x58, 0x2c, 0x30), new(0x28, 0x14, 0x1c), 0, 0, 0);
        // The ember line is the upper edge of the charred part again, drawn where paper meets
        // burn.
        Line(canvas, "M-26 148 C-18 142 -12 152 -4 146 C4 140 12 150 26 142", 3, new(0xff, 0xa8, 0x50));
        // The hands come after the tag so that they close over its sides: they begin at x = 20,
        // while the paper reaches 27.
        foreach (var side in new[] { -1, 1 }) canvas.Body($"M{side * 56} 124 C{side * 48} 110 {side * 28} 114 {side * 22} 126 C{side * 20} 138 {side * 30} 143 {side * 38} 141 C{side * 48} 141 {side * 58} 134 {side * 56} 124 Z", new(0xff, 0xe8, 0xa0), new(0xf8, 0x98, 0x44), 1.6f, 0, 0);
        // Size drives both parts of a spark: 9 gives a glow of 27 and a four-pointed star of 5.4
        // and 2.25.
        foreach (var (x, y, size) in new[] { (-146f, -44f, 9f), (136, -92, 11), (156, 46, 7), (-132, 94, 7), (-60, -140, 6), (70, -160, 8) })
        {
            canvas.Glow(x, y, size * 3, Palette.Flame, 1);
            using var spark = Brush.Star(x, y, size * 0.6f, size * 0.25f, 4);
            canvas.Fill(spark, Palette.FlameHeart);
        }

        void Tear(float x, float y, float size)
        {
            canvas.Save();
            // The drop is drawn round its own origin, from y = -16 to 15, so x and y place its
            // middle and size scales it there. At 0.62 it is about 19 high.
            canvas.Place(x, y, 0, size);
            canvas.Body("M0 -16 C12 0 12 14 0 15 C-12 14 -12 0 0 -16 Z", SKColors.White, new(0x70, 0xc0, 0xff), 2, 0, 0);
            canvas.Restore();
        }
    }
}
