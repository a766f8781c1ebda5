/*
 * Draws two flowers for the hair and offers them by number through Headwear, whose entries are the
 * drawing methods themselves, so nothing is painted until one is called with a canvas. Both build
 * up from back to front, with glints last. LastingFlower gets its two rings of petals from Petals;
 * WaterFlower lays out its own.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

partial class Mio
{
    public override Dictionary<int, Action<SKCanvas>> Headwear => new() { [100410] = WaterFlower, [100430] = LastingFlower };

    /// <summary>It opens on water.</summary>
    static void WaterFlower(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(0, 92);
        // Flattens the circles into ripples lying on the water: a radius of 176 becomes about 56
        // in height.
        canvas.Scale(1, 0.32f);
        foreach (var (radius, alpha) in new[] { (176f, 90), (138, 150), (98, 220) })
        {
            using var ripple = Brush.Circle(0, 0, radius);
            canvas.Stroke(ripple, 9, new SKColor(0xa0, 0xe4, 0xff).WithAlpha((byte)alpha));
        }

        canvas.Restore();
        canvas.Glow(0, 10, 170, new(0x70, 0xc8, 0xff), 0.8f);
        var color = new SKColor(0x78, 0xc0, 0xf8);
        // The order is from back to front and the tone rises with it, so the inner petals are
        // lighter and overlap the outer. All turn about their foot at (0, 88).
        foreach (var (turn, size, tone) in new[] { (-74f, 0.92f, 0.1f), (74, 0.92f, 0.1f), (-44, 1.12f, 0.25f), (44, 1.12f, 0.25f), (0, 1.3f, 0.45f), (-22, 0.98f, 0.6f), (22, 0.98f, 0.6f), (0, 0.72f, 0.8f) })
        {
            canvas.Save();
            canvas.Translate(0, 88);
            canvas.RotateDegrees(turn);
            canvas.Scale(size);
            canvas.Solid("M0 10 C-50 -20 -46 -100 0 -150 C46 -100 50 -20 0 10 Z", color.Lighter(tone), 5);
            Line(canvas, "M0 -10 V-110", 3, color.Shaded(0.2f).WithAlpha(120));
            canvas.Restore();
        }

        canvas.Glow(0, 26, 60, Palette.FlameHeart, 0.9f);
        canvas.Glint(-66, -40, 30);
        canvas.Glint(40, -96, 22);
    }

    static void LastingFlower(SKCanvas canvas)
    {
        canvas.Solid("M10 10 C50 40 60 100 120 160 L76 176 C40 130 20 80 -10 30 Z M-10 20 C-10 70 -50 110 -60 170 L-100 148 C-80 100 -50 60 -36 14 Z", new(0x50, 0xa8, 0xec), 6);
        // The ribbons are already drawn and stay where they are; the blossom that follows is
        // centred 30 higher.
        canvas.Translate(0, -30);
        canvas.Glow(0, 0, 150, new(0xd0, 0xe8, 0xff), 0.8f);
        Petals(canvas, 5, 112, new(0xf4, 0xf0, 0xff));
        Petals(canvas, 5, 66, new(0xff, 0xe4, 0xf0));
        using var heart = Brush.Circle(0, 0, 26);
        canvas.Metal(heart, Matter.Gold);
        foreach (var (x, y) in new[] { (-62f, -50f), (70, 20), (-20, 74) })
        {
            using var pearl = Brush.Circle(x, y, 9);
            canvas.Solid(pearl, new(0xb0, 0xe0, 0xff), 3);
        }

        canvas.Glint(-50, -88, 34);
    }

    static void Petals(SKCanvas canvas, int count, float length, SKColor color)
    {
        for (var i = 0; i < count; i++)
        {
            canvas.Save();
            // A ring shorter than 90 is turned by half a step. With five petals 72 degrees apart,
            // the ring of 66 turns by 36 and shows in the gaps of the ring of 112.
            canvas.RotateDegrees(i * 360f / count + (length < 90 ? 180f / count : 0));
            canvas.Scale(length / 100);
            canvas.Solid("M0 0 C-58 -24 -56 -94 -12 -102 L0 -90 L12 -102 C56 -94 58 -24 0 0 Z", color, 5);
            Line(canvas, "M0 -14 V-74 M-8 -20 L-24 -72 M8 -20 L24 -72", 3, color.Shaded(0.3f).WithAlpha(140));
            canvas.Restore();
        }
    }
}
