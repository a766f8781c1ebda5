/*
 * Paints the bow, the crossbow and the gun, upright round the origin, for Draw to call with a
 * light colour and the make. The finer make changes colours and adds parts such as wings, horns or
 * a shell, while the rest of the shapes are shared. Strings and stocks go down early and gems
 * last, because later shapes cover earlier ones. Weapon has turned the canvas by 40 degrees
 * beforehand, so "up" here points to a corner of the icon.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What shoots.</summary>
static partial class EquipmentPictures
{
    /// <summary>A bow that brings letters, or one that reaches a thousand miles.</summary>
    static void Bow(SKCanvas canvas, SKColor light, bool isFine)
    {
        // A wide dark pass under a narrow white one leaves (6 - 3.5) / 2 = 1.25 units of outline
        // on either side. The string comes first, so that bow and arrow cross in front of it.
        Line(canvas, "M-34 -172 L-58 0 L-34 172", 6, s_darkWood.WithAlpha(150));
        Line(canvas, "M-34 -172 L-58 0 L-34 172", 3.5f, SKColors.White);
        var wood = isFine ? new SKColor(0xf0, 0xe0, 0xd0) : new(0xa8, 0x64, 0x40);
        canvas.Wood("M-52 -184 C-20 -188 -8 -160 16 -140 C80 -96 100 -50 72 0 C100 50 80 96 16 140 C-8 160 -20 188 -52 184 C-30 172 -28 156 -14 132 C30 96 58 54 34 0 C58 -54 30 -96 -14 -132 C-28 -156 -30 -172 -52 -184 Z", wood, 6);
        var fittings = isFine ? Matter.Gold : light.Lighter(0.15f);
        canvas.Metal("M18 -110 L46 -122 L60 -104 L32 -90 Z M18 110 L46 122 L60 104 L32 90 Z", fittings, 4);
        if (isFine) canvas.Metal("M62 -34 C100 -50 126 -84 126 -124 C92 -116 64 -90 54 -58 Z M62 34 C100 50 126 84 126 124 C92 116 64 90 54 58 Z", Matter.Gold);
        canvas.Solid("M26 -32 H78 V32 H26 Z", s_grip.Lighter(0.12f));
        Line(canvas, "M30 -20 L74 -10 M30 -4 L74 6 M30 12 L74 22", 4, Matter.Gold);
        // The arrow lies along y = 0 and follows the grip, so it passes in front of the hand's
        // place on the bow.
        canvas.Wood("M-134 -5 H150 V5 H-134 Z", new(0xe0, 0xb0, 0x78), 4);
        canvas.Solid("M-150 -4 L-124 -30 H-82 L-104 0 L-82 30 H-124 L-150 4 Z", light.Lighter(0.3f), 4);
        Line(canvas, "M-128 -16 L-106 -24 M-128 16 L-106 24", 4, SKColors.White.WithAlpha(170));
        // The second path is the lower half of the first, and must follow it if the arrowhead is
        // reshaped.
        Steel(canvas, "M190 0 L138 -26 L150 0 L138 26 Z", "M190 0 L138 26 L150 0 Z", s_steel);
        if (isFine)
        {
            canvas.Glow(180, 0, 70, light.Lighter(0.3f), 0.9f);
        }
        else
        {
            // The letter that it was made for.
            canvas.Solid("M-50 -20 L2 -26 L10 22 L-42 28 Z", Palette.Paper, 4);
            Line(canvas, "M-50 -20 L-18 6 L2 -26", 4, new(0xa0, 0x70, 0x50));
            // The seal sits at (-18, 6), the point where the two folds of the flap meet.
            Gem(canvas, -18, 6, 7, new(0xd0, 0x38, 0x38));
        }

        Gem(canvas, 52, 0, 13, light);
    }

    /// <summary>It shoots a star, or a whole shooting star.</summary>
    static void Crossbow(SKCanvas canvas, SKColor light, bool isFine)
    {
        canvas.Wood("M-19 -122 H19 L24 60 C26 90 44 110 40 150 C38 176 -14 176 -18 150 L-24 60 Z", new(0x98, 0x58, 0x40), 6);
        Line(canvas, "M-156 -24 L0 40 L156 -24", 6, s_darkWood.WithAlpha(160));
        Line(canvas, "M-156 -24 L0 40 L156 -24", 3.5f, SKColors.White);
        // Covers the ends of the string, which were drawn at x = -156 and 156 just before.
        canvas.Metal("M-168 -18 C-146 -84 -70 -124 0 -118 C70 -124 146 -84 168 -18 L146 -22 C118 -68 60 -88 0 -86 C-60 -88 -118 -68 -146 -22 Z", isFine ? Matter.Gold : new(0x58, 0x74, 0xd0), 6);
        if (isFine) canvas.Solid("M-124 -66 C-146 -100 -150 -130 -140 -160 C-112 -146 -92 -124 -84 -98 Z M124 -66 C146 -100 150 -130 140 -160 C112 -146 92 -124 84 -98 Z", s_steel);
        canvas.Metal("M-28 -108 H28 V-78 H-28 Z M-26 24 H26 V46 H-26 Z", Matter.Gold, 4);
        // The bolt starts at y = 34, close to the string's lowest point at 40, and runs up to the
        // star. Its pale core is drawn over the wider coloured pass.
        Line(canvas, "M0 34 V-130", 20, light, 8);
        Line(canvas, "M0 34 V-130", 8, light.Lighter(0.75f));
        if (isFine) Line(canvas, "M-14 -70 V-130 M14 -50 V-130 M-26 -110 V-140 M26 -120 V-136", 4, light.Lighter(0.6f), 1);
        canvas.Glow(0, -150, 90, light.Lighter(0.2f), 1);
        using var star = Brush.Star(0, -148, 46, 20, 5);
        canvas.CutStone(star, Palette.Mix(light, Palette.FlameHeart, 0.5f), 10, 0.5f, 5);
        Gem(canvas, 0, 90, 13, light);
    }

    /// <summary>A tube for fireworks.</summary>
    static void Gun(SKCanvas canvas, SKColor light, bool isFine)
    {
        // Adds to the 40 degrees from Weapon, so the gun lies at 54 degrees in the icon.
        canvas.RotateDegrees(14);
        // Half the width of the barrel, from which its outline, stripes and collars are worked
        // out. With 44 the barrel narrows from 88 at the muzzle to 76 at the breech; with 32, from
        // 64 to 52.
        var half = isFine ? 44 : 32;
        canvas.Wood("M-24 56 H42 C74 96 88 140 84 184 C70 192 46 190 34 180 C32 134 8 112 -24 108 Z", new(0x9c, 0x58, 0x3c), 6);
        canvas.Metal("M-30 106 C-40 130 -22 150 2 138 L-2 126 C-14 132 -22 122 -18 108 Z", Matter.Gold, 4);
        canvas.Solid($"M{-half} -168 H{half} L{half - 6} 76 H{-half + 6} Z", isFine ? Matter.Lacquer : new(0x48, 0x50, 0x80), 6);
        // Four slanting stripes, at y = -124, -80, -36 and 8, each falling 26. They come before
        // the collars, which cover them where they cross.
        for (var y = -124; y < 50; y += 44) Line(canvas, $"M{-half + 6} {y} L{half - 8} {y + 26}", 10, (isFine ? Matter.Gold : light).Lighter(0.2f).WithAlpha(210));
        canvas.Metal($"M{-half - 10} -178 H{half + 10} V-150 H{-half - 10} Z M{-half - 3} -62 H{half + 3} V-42 H{-half - 3} Z M{-half - 1} 44 H{half + 1} V66 H{-half - 1} Z", Matter.Gold);
        canvas.Glow(0, -180, 110, Palette.Flame, 1);
        if (isFine)
        {
            // The largest shell that there is, just about to leave.
            using var shell = Brush.Circle(0, -176, 36);
            canvas.Solid(shell, new(0xd0, 0xa0, 0x68));
            Line(canvas, "M-30 -188 C-10 -170 14 -170 32 -186 M-8 -210 C-20 -188 -16 -164 -4 -150", 4, new(0x80, 0x50, 0x38));
        }

        // The sparks come after the shell, so they burst in front of it. The inner radius is 0.3
        // of the outer: 40 gives 12.
        foreach (var (x, y, size) in new[] { (0f, -192f, 40f), (-46, -184, 18), (44, -194, 22) })
        {
            using var spark = Brush.Star(x, y, size, size * 0.3f, 8);
            canvas.Fill(spark, Brush.Down(spark.Bounds, SKColors.White, Palette.Flame));
        }

        Gem(canvas, 0, 0, isFine ? 18 : 13, light);
    }
}
