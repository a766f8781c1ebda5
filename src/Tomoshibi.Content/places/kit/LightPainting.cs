/*
 * Paints with Skia the small pictures for light and for what drifts in the air or on water. Each
 * picture comes from a drawing handed to Painting.Of, and no state is shared, so the order of
 * calls doesn't matter. Glow, ring and feather are white with their shape in alpha; flame, moon
 * and lantern light bring their own colours.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>What shines in the air: glows, flames, the moon.</summary>
static class LightPainting
{
    /// <summary>
    /// Alpha reaches 0 at radius 64, where the nearest edges lie, and Clamp carries that on into
    /// the corners: so no border of the square shows.
    /// </summary>
    public static Texture Glow() => Painting.Of(128, 128, canvas =>
    {
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(64, 64), 64,
                [Alpha(0.9f), Alpha(0.42f), Alpha(0.16f), Alpha(0.04f), Alpha(0)], [0, 0.17f, 0.48f, 0.8f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(paint);
    });

    public static Texture Flame() => Painting.Of(96, 144, canvas =>
    {
        // Largest first, since each smaller, paler flame covers the middle of the one before.
        foreach (var (scale, color) in new[] { (1f, new SKColor(0xe8, 0x5a, 0x1c)), (0.72f, new SKColor(0xff, 0xa0, 0x38)), (0.44f, new SKColor(0xff, 0xf0, 0xb0)) })
        {
            canvas.Save();
            // Scales about the foot at 48, 140, which stays put: at 0.44 a point at y = 20 lands
            // at 140 - 0.44 * 120 = 87.2.
            canvas.Translate(48, 140);
            canvas.Scale(scale);
            canvas.Translate(-48, -140);
            using var shape = Brush.Flame();
            using var paint = new SKPaint { Color = color, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.5f) };
            canvas.DrawPath(shape, paint);
            canvas.Restore();
        }
    });

    /// <summary>What paper lanterns throw on the ground: warm spots, with the shade of their ribs. It repeats, and grey leaves the ground as it is.</summary>
    /// <param name="strength">0 leaves everything as it is.</param>
    public static Texture LanternLight(float strength)
    {
        const int Size = 256;

        var picture = Painting.Of(Size, Size, canvas =>
        {
            canvas.Clear(new(0x68, 0x6a, 0x78));
            // Nine copies a picture's size apart let what one edge cuts off come in at the
            // opposite one: the spot at x = 60 with radius 64 ends at -4, and its copy at 316
            // begins at 252.
            foreach (var (x, y, radius) in new[] { (60, 50, 64f), (190, 90, 52), (100, 170, 58), (224, 210, 48) })
                foreach (var right in new[] { -Size, 0, Size })
                    foreach (var down in new[] { -Size, 0, Size }) Spot(canvas, new(x + right, y + down), radius);
            // Strength 0 gives alpha 255 and hides the spots under neutral grey, 0.5 gives 127, 1
            // gives 0. It has to stay within 0 and 1, as the cast to byte doesn't clamp.
            canvas.DrawColor(new(0x80, 0x80, 0x80, (byte)(255 * (1 - strength))), SKBlendMode.SrcOver);
        });
        picture.Wrap = TextureWrap.Repeat;
        return picture;

        static void Spot(SKCanvas canvas, SKPoint middle, float radius)
        {
            using var light = new SKPaint
            {
                Shader = SKShader.CreateRadialGradient(middle, radius,
                    [new(0xd0, 0xb4, 0x88, 0xff), new(0xc4, 0xa8, 0x82, 0xe0), new(0xb0, 0x98, 0x80, 0x90), new(0x98, 0x8a, 0x80, 0)], [0, 0.4f, 0.7f, 1], SKShaderTileMode.Clamp),
            };
            canvas.DrawCircle(middle, radius, light);
            using var rib = new SKPaint
            {
                Color = new(0x6c, 0x68, 0x70, 0x38), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.2f),
            };
            foreach (var part in new[] { 0.3f, 0.5f, 0.7f }) canvas.DrawCircle(middle, radius * part, rib);
        }
    }

    /// <summary>A ring on water, with the next one inside it.</summary>
    public static Texture Ring() => Painting.Of(128, 128, canvas =>
    {
        // The outer line ends at 56 + 1.75 = 57.75, which leaves its blur about 6 pixels before
        // the edge.
        foreach (var (radius, width, alpha) in new[] { (56f, 3.5f, 1f), (40, 2.5f, 0.45f) })
        {
            using var paint = new SKPaint
            {
                Color = Alpha(alpha), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.2f),
            };
            canvas.DrawCircle(64, 64, radius, paint);
        }
    });

    /// <summary>A feather on its way down.</summary>
    public static Texture Feather() => Painting.Of(64, 64, canvas =>
    {
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.Translate(32, 32);
        // Turns about the middle, where the origin now is. The quill ends 31 below it, so the
        // feather fits at any angle.
        canvas.RotateDegrees(38);
        using var vane = Art.Brush.Path("M0 -29 C13 -14 12 8 3 21 L0 20 L-4 22 C-10 6 -9 -14 0 -29 Z");
        canvas.DrawPath(vane, paint);
        canvas.DrawRect(-1, 18, 2, 13, paint);
    });

    /// <summary>A disc with its seas, and the light round it.</summary>
    public static Texture Moon() => Painting.Of(256, 256, canvas =>
    {
        // The first stop lies at 0.4 * 128 = 51.2, just inside the disc of 52 painted over it, so
        // the halo is strongest at the rim.
        using var halo = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(128, 128), 128,
                [new(0xd8, 0xe0, 0xff, 130), new(0xb8, 0xc8, 0xff, 48), new(0xa0, 0xb4, 0xff, 12), new(0xa0, 0xb4, 0xff, 0)], [0.4f, 0.5f, 0.75f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(halo);
        using var disc = new SKPaint { Color = new(0xff, 0xf8, 0xe0), IsAntialias = true };
        canvas.DrawCircle(128, 128, 52, disc);
        using var sea = new SKPaint { Color = new(0xd8, 0xcc, 0xb4, 90), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2) };
        foreach (var (x, y, radius) in new[] { (112, 110, 13), (140, 122, 9), (124, 144, 15), (150, 148, 7), (100, 136, 7), (146, 98, 6) })
            canvas.DrawCircle(x, y, radius, sea);
    });

    static SKColor Alpha(float alpha) => new(255, 255, 255, (byte)(alpha * 255));
}
