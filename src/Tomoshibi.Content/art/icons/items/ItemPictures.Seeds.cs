/*
 * Draws four kinds of seed in three stages of growth. Seeds looks up a colour and a painter in
 * s_seeds by kind, lights the background, and then paints the growth and the seed in one shared
 * frame, so that both move and scale together. Leaves or flower come first, which lets the seed
 * cover their foot. The painters know nothing of the stage: they draw round (0, 0) in the colour
 * handed to them.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Seeds of power, skill, guard and life: each of a plant of its own.</summary>
static partial class ItemPictures
{
    /// <summary>
    /// The position is the kind, so the order is a rule: Motif passes the tens digit of the item's
    /// id less one. An id that ends in 31 gives 3 - 1 = 2, the Acorn.
    /// </summary>
    static readonly (SKColor Color, Action<SKCanvas, SKColor> Seed)[] s_seeds =
    [
        (new(0xe0, 0x54, 0x3c), Ember), (new(0x44, 0xa8, 0xd8), Feather), (new(0x54, 0xb0, 0x5c), Acorn), (new(0xf0, 0x8c, 0xa8), Heart),
    ];

    /// <summary>Asleep, with its first leaves, or in flower.</summary>
    /// <param name="kind">Power, skill, guard or life.</param>
    public static void Seeds(SKCanvas canvas, int kind, int size)
    {
        var (color, paint) = s_seeds[kind];
        // Sizes 1, 2 and 3 give radii of 152, 174 and 196 and strengths of 0.65, 0.8 and 0.95.
        // Glow multiplies the strength by 255 to get an alpha byte, so it must not pass 1.
        canvas.Glow(0, 20, 130 + size * 22, color, 0.5f + size * 0.15f);
        // The later stages set the seed lower, at 44 or 56 instead of 16, which makes room above
        // it for the leaves or the flower.
        var (scale, y) = size switch { 1 => (1.1f, 16f), 2 => (1.06f, 44), _ => (1.1f, 56) };
        canvas.At(0, y, scale, seed =>
        {
            if (size == 2) seed.At(0, -90, 0.9f, static sprout => sprout.Leaves(Matter.Leaf));
            if (size == 3) seed.At(0, -94, 1, flower => Blossom(flower, color));
            paint(seed, color);
        });
        if (size == 3) canvas.Glint(-92, -30, 32);
    }

    static void Blossom(SKCanvas canvas, SKColor color)
    {
        canvas.Solid("M-6 10 C-60 20 -118 0 -130 -34 C-84 -50 -34 -30 -6 10 Z M6 10 C60 20 118 0 130 -34 C84 -50 34 -30 6 10 Z", Matter.Leaf);
        for (var i = 0; i < 5; i++)
        {
            // Each petal starts again from the saved matrix, or the shifts and turns would add up.
            // Moving before turning makes (0, -36) the pivot, and five steps of 72 degrees close
            // the circle.
            canvas.Save();
            canvas.Translate(0, -36);
            canvas.RotateDegrees(i * 72);
            canvas.Solid("M0 0 C-40 -18 -36 -64 -8 -66 L0 -56 L8 -66 C36 -64 40 -18 0 0 Z", color.Lighter(0.55f), 4);
            canvas.Restore();
        }

        canvas.Glow(0, -36, 44, Palette.FlameHeart);
        using var heart = Brush.Circle(0, -36, 14);
        canvas.Solid(heart, Matter.Gold, 3.5f);
    }

    /// <summary>Of power: it glows through the cracks of its shell.</summary>
    static void Ember(SKCanvas canvas, SKColor color)
    {
        using var shell = Brush.Path("M8 -112 C20 -70 92 -40 88 30 C84 84 44 108 0 108 C-44 108 -84 84 -88 30 C-90 -14 -50 -28 -46 -66 C-28 -54 -20 -44 -16 -30 C-4 -54 8 -76 8 -112 Z");
        canvas.Solid(shell, color, 6);
        const string Cracks = "M6 -56 C-18 -10 20 34 0 92 M-36 -4 C-60 26 -40 64 -22 86 M42 -16 C66 22 44 64 24 84";
        // The same cracks twice: the narrow bright line must come second to lie within the wide
        // one.
        Line(canvas, Cracks, 16, Palette.FlameEdge, 4);
        Line(canvas, Cracks, 7, Palette.FlameHeart);
        Line(canvas, "M-66 2 C-60 -12 -48 -20 -42 -32", 10, SKColors.White.WithAlpha(170), 1);
    }

    /// <summary>Of skill: it flies on a wing of its own.</summary>
    static void Feather(SKCanvas canvas, SKColor color)
    {
        // The wing goes first, so that the body painted below hides its root.
        canvas.Solid("M-20 40 C-30 -30 10 -100 104 -120 C120 -50 80 30 10 62 Z", color.Lighter(0.4f), 6);
        Line(canvas, "M-4 40 C10 -20 50 -80 96 -108 M12 34 C34 0 70 -40 98 -66 M-10 14 C-6 -20 20 -64 56 -92 M20 48 C44 30 74 0 88 -24", 4, color.Shaded(0.35f).WithAlpha(190));
        canvas.Solid("M-28 108 C-78 108 -100 66 -84 34 C-66 2 -14 0 14 30 C36 60 20 106 -28 108 Z", color, 6);
        Line(canvas, "M-30 50 C-52 48 -58 76 -36 80 C-8 82 -2 44 -34 32 C-58 28 -76 46 -74 66", 6, color.Lighter(0.75f));
    }

    /// <summary>Of guard: in scales under a strong cap.</summary>
    static void Acorn(SKCanvas canvas, SKColor color)
    {
        canvas.Solid("M-80 -20 H80 C84 50 40 100 0 118 C-40 100 -84 50 -80 -20 Z", color, 6);
        Line(canvas, "M-54 4 C-52 40 -34 66 -16 82", 12, SKColors.White.WithAlpha(150), 2);
        canvas.Solid("M-98 -14 C-104 -74 -50 -106 0 -106 C50 -106 104 -74 98 -14 C60 4 -60 4 -98 -14 Z", new(0x8c, 0x64, 0x3c), 6);
        for (var row = 0; row < 3; row++)
            for (var i = -3; i <= 3; i++)
            {
                // Odd rows shift by half a scale, and each row is narrower than the one below. The
                // limit then drops what would hang over the cap: row 0 keeps all 7 (87 < 88), row
                // 1 keeps 6 (88.3 is over 74), row 2 keeps 5 (64.4 is over 60).
                var (x, y) = ((i + row % 2 * 0.5f) * 29 * (1 - row * 0.13f), -16 - row * 27f);
                if (MathF.Abs(x) < 88 - row * 14) canvas.Solid($"M{x - 14} {y - 17} C{x - 14} {y + 6} {x - 5} {y + 10} {x} {y + 13} C{x + 5} {y + 10} {x + 14} {y + 6} {x + 14} {y - 17} Z", new(0xbc, 0x8c, 0x50), 3);
            }
    }

    /// <summary>Of life: a heart that beats slowly.</summary>
    static void Heart(SKCanvas canvas, SKColor color)
    {
        canvas.Solid("M0 -74 C22 -112 104 -104 102 -28 C100 36 40 78 0 112 C-40 78 -100 36 -102 -28 C-104 -104 -22 -112 0 -74 Z", color, 6);
        // Glow blends by Screen, which only lightens, so it has to follow the solid heart that it
        // warms.
        canvas.Glow(4, 6, 76, new(0xff, 0xf0, 0xd0), 0.9f);
        Line(canvas, "M0 -70 C-12 -20 -12 40 0 100 M-8 -10 C-30 -14 -46 -30 -52 -48 M-8 30 C-30 26 -52 12 -64 -8 M-4 6 C22 0 44 -20 52 -44 M-4 48 C22 42 50 22 64 0", 5, color.Lighter(0.75f).WithAlpha(220));
        Line(canvas, "M-80 -34 C-80 -62 -62 -78 -42 -80", 12, SKColors.White.WithAlpha(210), 1);
    }
}
