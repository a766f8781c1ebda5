/*
 * Paints the shadow wolf in one pass from back to front, so that each shape hides the roots of
 * those before it: glow, wisps, ears, two balls of fur, muzzle, eyes, nose and mouth, and at last
 * the collar with its bell. The picture is built around x = 0, and what comes in pairs is painted
 * in loops over a side of -1 or 1. Both furs take the same firelight, which sits where the bell is
 * painted at the end.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>A master's shadow that took a wolf's shape. One ear still listens for its name.</summary>
sealed partial class ShadowWolf() : Monster(3000200, "影狼")
{
    public override void Paint(SKCanvas canvas)
    {
        // Belongs to the ball at 0 180 that is painted near the end. Whoever moves the bell must
        // move this light, the glow under it and the warm light on the muzzle too.
        var bell = new Firelight(0, 184, 130, new(0xff, 0xb8, 0x70), 40);
        var fur = new Fur(new(0x1a, 0x1e, 0x50), new(0x40, 0x4c, 0x9c), new(0x94, 0xa8, 0xf4), bell);
        var pale = new Fur(new(0x48, 0x58, 0xa8), new(0x8c, 0xa0, 0xe8), new(0xdc, 0xe8, 0xff), bell);
        canvas.Glow(0, 20, 205, new(0x5c, 0x78, 0xf0), 0.65f);
        // It has no end: below, it is night.
        foreach (var (way, width) in new[] { ("M-96 90 C-150 130 -130 180 -180 190", 54f), ("M96 90 C150 130 130 180 180 190", 54), ("M-60 130 C-80 170 -70 190 -96 214", 60), ("M60 130 C80 170 70 190 96 214", 60) })
        {
            // The width shrinks evenly to a point: 54 at the start, 27 halfway, 0 at the end. The
            // fill below ends in a colour with alpha 0x50, so the lower ends let the night
            // through.
            using var wisp = Ribbon.Along(way, t => width * (1 - t));
            canvas.Fill(wisp, Brush.Down(wisp.Bounds, fur.Dark, new(0x38, 0x44, 0x98, 0x50)));
        }

        // Mirrors first and turns afterwards, around the ear's root at 70 -60, so a positive turn
        // leans an ear outwards on either side. Here the left ear droops by 13 degrees and the
        // right one stands.
        foreach (var (side, turn) in new[] { (-1, 13f), (1, 0) })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            canvas.RotateDegrees(turn, 70, -60);
            canvas.Body("M36 -74 C54 -114 80 -150 108 -182 C130 -130 130 -70 106 -18 Z", fur.Light.Darker(0.12f), fur.Dark, 4, 10, 5);
            canvas.Body("M60 -70 C72 -106 88 -130 103 -148 C112 -112 112 -76 100 -44 Z", new(0xb0, 0x90, 0xe0), new(0x38, 0x30, 0x7c), 0, 10, 0);
            pale.Along(canvas, "M56 -58 C68 -62 88 -50 100 -32", new(12, -50), new(8, -40), 6, 13, 3);
            canvas.Restore();
        }

        fur.OnBall(canvas, 0, 54, 112, 88, 58, 25, new(0, -0.9f), 0.5f, 2);
        // Centred 58 higher than the ball before it and painted later, so the head overlaps the
        // body.
        fur.OnBall(canvas, 0, -4, 88, 86, 40, 17, new(0, 0.4f), 0.15f, 4);
        foreach (var side in new[] { -1, 1 })
        {
            pale.Along(canvas, $"M{side * 50} 26 C{side * 74} 44 {side * 62} 90 {side * 26} 120", new(side * 46, 8), new(side * 10, 38), 9, 22, 6);
            pale.Along(canvas, $"M{side * 20} -34 C{side * 34} -44 {side * 50} -48 {side * 68} -46", new(side * 4, -22), new(side * 20, -18), 5, 14, 7);
        }

        const string Muzzle = "M0 -50 C11 -40 18 0 30 38 C50 62 50 104 28 122 C14 132 -14 132 -28 122 C-50 104 -50 62 -30 38 C-18 0 -11 -40 0 -50 Z";
        // Its bridge has no edge, as it grows out of the brow.
        canvas.Body(Muzzle, new(0x6c, 0x80, 0xdc), new(0x38, 0x44, 0x90), 0, 0, 0);
        canvas.Gleam("M-8 -38 C-16 0 -20 24 -32 50", 12, fur.Dark.WithAlpha(120), 4);
        // Follows only the lower part of Muzzle, from y 22 on one side round to y 22 on the other.
        // If the shape of Muzzle changes, this line has to follow by hand.
        Line(canvas, "M-24 22 C-27 34 -32 38 -36 46 C-50 68 -48 106 -28 122 C-14 132 14 132 28 122 C48 106 50 68 36 46 C32 38 27 34 24 22", 4, fur.Dark);
        canvas.Gleam("M3 -26 C10 0 16 30 14 52", 12, new(0xd0, 0xdc, 0xff, 0xa0), 3);
        canvas.Warm(Muzzle, 0, 160, 80, Palette.Flame, 0.45f);
        foreach (var side in new[] { -1, 1 })
        {
            // Here the side goes into the coordinates instead of a mirrored canvas. The offset of
            // -0.1 0.02 below stays without it, so it is the same for both eyes, while the tilt of
            // 22 does change its sign.
            canvas.Body($"M{side * 18} 22 C{side * 28} -14 {side * 62} -34 {side * 98} -36 C{side * 94} 8 {side * 58} 36 {side * 18} 22 Z", new(0x14, 0x16, 0x40), new(0x0c, 0x0e, 0x2c), 0, 0, 0);
            canvas.Look(side * 56, -5, 28, Firelight.Cold, new(-0.1f, 0.02f), (0.2f, fur.Dark), side * -22, 0.6f, 0.95f);
            foreach (var (x, y) in new[] { (26f, 92f), (34, 82), (36, 98) }) canvas.Dot(side * x, y, 2, 2, fur.Dark);
        }

        canvas.Body("M-27 66 C-18 52 18 52 27 66 C27 82 10 92 0 94 C-10 92 -27 82 -27 66 Z", new(0x38, 0x38, 0x64), new(0x08, 0x08, 0x1a), 3, 5, 0);
        canvas.Gleam("M-13 64 C-4 59 6 59 15 64", 7, new(0xd8, 0xe4, 0xff, 0xe0));
        Line(canvas, "M0 94 V104 M0 104 C-12 117 -28 116 -38 104 M0 104 C12 117 28 116 38 104", 4, new(0x10, 0x10, 0x2c));
        // Both fangs are one path, painted after the mouth so that they lie over its line.
        canvas.Body("M-28 111 L-22 129 L-16 114 Z M28 111 L22 129 L16 114 Z", SKColors.White, new(0xb8, 0xd0, 0xf8), 1.6f, 0, 0);

        // The collar is all that is left of its master.
        using (var collar = Ribbon.Along("M-84 128 C-44 182 44 182 84 128", static t => 20 * MathF.Min(1, 0.35f + 8 * MathF.Min(t, 1 - t)))) canvas.Body(collar, new(0xd8, 0x54, 0x44), new(0x7c, 0x24, 0x34), 3.4f, 5, 3);
        Line(canvas, "M-70 140 C-36 175 36 175 70 140", 1.8f, new(0xff, 0xc8, 0xa0, 0xb0));
        canvas.Glow(0, 180, 74, Palette.Flame, 0.6f);
        // Comes after the glow, which would otherwise lie over the brass.
        canvas.Ball(0, 180, 17, Tone.Brass);
        Line(canvas, "M-9 182 H9 M0 183 V194", 3.4f, new(0x50, 0x30, 0x18));
    }
}
