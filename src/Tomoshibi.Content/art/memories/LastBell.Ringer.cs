/*
 * Adds the two figures that only the rung picture has. Ringer draws the rope and then sets the
 * portrait of KenRinging over it, scaled so that the hands meet the rope. Lit first renders that
 * portrait into an image of its own, with a glowing edge and coloured light. Rooster is drawn
 * straight onto the canvas, from the legs up to the nightcap, and Paint in the other part calls it
 * before Ringer.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>拳 and a rooster: both should have woken everybody on that morning, and overslept.</summary>
static partial class LastBell
{
    static void Ringer(SKCanvas canvas)
    {
        // Puts the portrait's point 470, 400, the middle of the head, at 112, -8. The hands at
        // about 206 then land at 112 - (470 - 206) * 0.326, about 26, where the rope hangs; their
        // heights 330 and 668 become about -31 and 79, within its length.
        const float Size = 0.326f;
        const string Way = "M28 -82 C24 -60 26 -40 26 -20 C26 40 27 90 24 128";
        // A wider dark line under the rope serves as its outline, 1.3 on each side. The rope
        // starts at the lower edge of the beam, near its striking end.
        Line(canvas, Way, 9.6f, s_edge);
        Rope(canvas, Way, 7, new(0xe0, 0x58, 0x50), new(0xff, 0xf0, 0xd8));
        Shape(canvas, "M19 130 L12 160 L16 157 L18 163 L22 158 L25 164 L28 158 L32 162 L37 158 L30 130 Z", new(0xf8, 0x78, 0x60), new(0xb0, 0x38, 0x48), 2);
        Shape(canvas, "M17 122 H32 V132 H17 Z", new(0xff, 0xe0, 0x90), new(0xc8, 0x80, 0x48), 2);
        // Lit hands over a new image, which is disposed of here once it is drawn.
        using var ringer = Lit(new KenRinging());
        canvas.DrawImage(ringer, SKRect.Create(112 - 470 * Size, -8 - 400 * Size, Portrait.Width * Size, Portrait.Height * Size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
    }

    /// <summary>In the light that comes out of the bell, and not larger than any picture shows him.</summary>
    static SKImage Lit(Portrait person)
    {
        // The picture shows him at 0.326, so this keeps about twice the needed detail without
        // rendering the full size.
        const float Scale = 0.7f;
        using var bitmap = new SKBitmap((int)(Portrait.Width * Scale), (int)(Portrait.Height * Scale));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Scale);
        SKRect area = new(0, 0, Portrait.Width, Portrait.Height);
        // All that follows gathers in a layer, and the edge is worked out from the finished figure
        // on Restore. The paint may go before that, as SaveLayer keeps its own copy of the
        // settings.
        using (var edge = BurningEdge(new(0xff, 0xd0, 0x80), (8, 2))) canvas.SaveLayer(area, edge);
        using (var portrait = person.Paint(person.Face)) canvas.DrawImage(portrait, area, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        // Modulate multiplies, so the empty surroundings stay empty although the whole area is
        // covered. The light is warm round 40, 300, on the side of the rope, and turns to violet
        // at a distance of 1000.
        using (var night = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateRadialGradient(new(40, 300), 1000, [new(0xff, 0xf8, 0xdc), new(0xff, 0xec, 0xdc), new(0xa0, 0x90, 0xcc)], [0, 0.45f, 1], SKShaderTileMode.Clamp),
        })
            canvas.DrawRect(area, night);
        // Writes the layer into the bitmap, so it must come before the image is taken.
        canvas.Restore();
        return SKImage.FromBitmap(bitmap);
    }

    static void Rooster(SKCanvas canvas) => canvas.At(-124, 195, 1, static rooster =>
    {
        // The feet end at 0, which At puts at 195: just on top of the rail that Tower draws from
        // 194.
        Line(rooster, "M0 -10 V0 M-5 0 H5 M10 -10 V0 M5 0 H15", 2.6f, new(0xf0, 0xa0, 0x48));
        rooster.Body("M-14 -20 C-36 -26 -48 -44 -42 -60 C-36 -52 -30 -46 -22 -42 C-34 -54 -34 -72 -22 -78 C-20 -64 -14 -52 -4 -40 Z", new(0x60, 0xa0, 0xa8), new(0x28, 0x40, 0x70), 2, 5, 1.4f);
        rooster.Body("M-20 -24 C-18 -40 -2 -42 8 -46 C8 -58 12 -68 22 -68 C33 -68 35 -56 33 -48 C34 -30 26 -10 6 -8 C-10 -6 -20 -14 -20 -24 Z", SKColors.White, new(0xd0, 0xa8, 0xb8), 2, 5, 1.4f);
        rooster.Body("M6 -44 C8 -56 12 -66 22 -67 C33 -68 35 -56 33 -48 C33 -42 32 -36 30 -31 L25 -37 L20 -31 L15 -38 L10 -34 Z", new(0xff, 0xd0, 0x88), new(0xd8, 0x90, 0x58), 1.6f, 5, 1.4f);
        rooster.Body("M-8 -20 C-24 -34 -28 -52 -22 -64 C-16 -58 -12 -56 -8 -58 C-8 -50 -4 -48 0 -50 C0 -42 6 -40 10 -40 C10 -30 4 -20 -8 -20 Z", SKColors.White, new(0xe0, 0xb8, 0xb8), 2, 5, 1.4f);
        rooster.Body("M33 -62 L45 -66 L36 -56 Z M34 -54 L43 -47 L32 -50 Z", new(0xff, 0xc8, 0x58), new(0xe0, 0x88, 0x38), 1.6f, 5, 1.4f);
        Shape(rooster, "M28 -50 C34 -48 34 -38 30 -36 C26 -38 25 -46 28 -50 Z", new(0xf0, 0x58, 0x50), new(0xb0, 0x30, 0x40), 1.4f);
        using (var eye = Brush.Circle(26, -59, 5.2f))
        {
            rooster.Fill(eye, SKColors.White);
            // Stroked after the fill, so the full width shows; the ball of the cap is filled last
            // and keeps only the outer half of its line.
            rooster.Stroke(eye, 1.5f, s_edge);
        }

        using (var pupil = Brush.Circle(27, -60, 1.3f)) rooster.Fill(pupil, s_edge);
        Shape(rooster, "M26 -66 C24 -76 31 -78 32 -72 C37 -77 41 -70 36 -66 C39 -62 34 -60 30 -62 Z", new(0xf0, 0x58, 0x50), new(0xb0, 0x30, 0x40), 1.4f);
        Shape(rooster, "M12 -62 C8 -72 -4 -76 -10 -68 C-14 -62 -12 -54 -8 -50 C-8 -60 -2 -64 4 -62 C8 -60 10 -60 12 -60 Z", new(0x78, 0xa0, 0xe0), new(0x48, 0x60, 0xb0), 1.8f);
        Shape(rooster, "M10 -60 C8 -80 26 -82 30 -68 L28 -63 C24 -68 18 -66 12 -58 Z", new(0x78, 0xa0, 0xe0), new(0x48, 0x60, 0xb0), 1.8f);
        Line(rooster, "M18 -73 L22 -63 M27 -74 L29 -64 M0 -74 L1 -64 M-9 -68 L-3 -61", 2.6f, SKColors.White);
        foreach (var (x, y, turn) in new[] { (-54f, -84f, 20f), (-2, -92, -50), (52, -30, 70), (-62, -30, -20) })
        {
            rooster.Save();
            rooster.Place(x, y, turn);
            Shape(rooster, "M0 -9 C5 -5 5 4 0 9 C-5 4 -5 -5 0 -9 Z M0 6 V13", SKColors.White, new(0xe0, 0xb8, 0xb8), 1.3f);
            rooster.Restore();
        }

        // Covers the tip of the cap, which ends at about -8, -50.
        using var ball = Brush.Circle(-8, -48, 4.6f);
        rooster.Stroke(ball, 2, s_edge);
        rooster.Fill(ball, SKColors.White);
    });
}
