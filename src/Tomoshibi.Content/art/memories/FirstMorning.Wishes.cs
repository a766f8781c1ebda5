/*
 * Paints the small things around the company. Wishes runs only for the picture with people, after
 * Land and before Company, so the figures stand in front of the firework, washing and wagon.
 * MorningGlory and Petals are called from Near instead, and so appear in the empty picture too,
 * over what was painted before. Nothing here draws from the landscape's Random, so changes leave
 * land and sky as they are.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

static partial class FirstMorning
{
    /// <summary>What each of the company has wanted to do in the morning.</summary>
    static void Wishes(SKCanvas canvas)
    {
        DayFirework(canvas, -144, -120);
        Washing(canvas);
        canvas.At(-352, 112, 0.62f, static wagon => Camping.Wagon(wagon, 0, 0));
    }

    /// <summary>A firework of coloured smoke, which needs no night. 鈴 has always wanted to make one.</summary>
    static void DayFirework(SKCanvas canvas, float x, float y)
    {
        SKColor[] smoke = [new(0xff, 0x70, 0x90), new(0xff, 0xc8, 0x48), new(0x48, 0xc0, 0xa0), new(0x60, 0xa0, 0xf8), new(0xb8, 0x78, 0xf0)];
        // Only the end of this line follows y. Its foot at 22 and the bends at -40 and -70 are
        // fixed, so a burst at another height needs them changed as well.
        Line(canvas, $"M{x - 42} 22 C{x - 40} -40 {x - 16} -70 {x} {y}", 3, new(0xff, 0xf4, 0xec, 0x90), 1);
        for (var i = 0; i < 15; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 15 + 0.3f);
            // The remainder gives 15 different lengths between 24 and 40, in no visible order.
            // Colours go 0, 2, 4, 1, 3 and round again, three trails each; an even number of
            // colours would leave half of them out.
            var (reach, color) = (24f + i * 7 % 17, smoke[i * 2 % smoke.Length]);
            using var builder = new SKPathBuilder();
            // The puffs of smoke grow as they fall, and drift in the wind.
            for (var t = 0.1f; t < 1.3f; t += 0.05f)
                builder.AddCircle(x + cos * reach * t + t * t * 9 + MathF.Sin(i + t * 20), y + sin * reach * t * 0.9f + t * t * 9, 0.9f + t * t * 4);
            using var trail = builder.Detach();
            // Centred on the burst, so a trail changes from white through its colour to a paler,
            // thinner one as it moves outwards.
            canvas.Fill(trail, SKShader.CreateRadialGradient(new(x, y), reach * 1.5f, [SKColors.White, color.Lighter(0.3f).WithAlpha(230), color.Lighter(0.1f).WithAlpha(200), color.Lighter(0.5f).WithAlpha(120)], SKShaderTileMode.Clamp));
        }
    }

    /// <summary>灯 has hung it up between the tree and 迅's spear.</summary>
    static void Washing(SKCanvas canvas)
    {
        // The same four points draw the line and place the clothes, which therefore stay on it
        // when it is moved.
        SKPoint from = new(175, 0), leaving = new(230, 34), arriving = new(290, 36), to = new(348, 12);
        Line(canvas, $"M{from.X} {from.Y} C{leaving.X} {leaving.Y} {arriving.X} {arriving.Y} {to.X} {to.Y}", 1.2f, s_ink);
        (string Outline, SKColor Color)[] clothes =
        [
            ("M-5 0 H5 V14 C5 18 12 18 12 23 C10 27 -3 27 -5 20 Z", new(0xf4, 0x90, 0xa0)),
            ("M-16 0 H16 L18 26 C8 29 -8 23 -17 28 Z", new(0xfc, 0xf4, 0xec)),
            ("M-9 0 H9 L21 8 L16 17 L11 13 L12 33 C4 35 -4 31 -12 34 L-11 13 L-16 17 L-21 8 Z", new(0x70, 0xa0, 0xe0)),
            ("M-5 0 H5 V14 C5 18 12 18 12 23 C10 27 -3 27 -5 20 Z", new(0xf8, 0xd0, 0x70)),
            ("M-9 0 H9 L21 8 L16 17 L11 13 L12 33 C4 35 -4 31 -12 34 L-11 13 L-16 17 L-21 8 Z", new(0xf0, 0xa0, 0x60)),
        ];
        for (var i = 0; i < clothes.Length; i++)
        {
            // Five pieces hang at 0.1, 0.29, 0.48, 0.67 and 0.86 of the curve. A sixth would come
            // to 1.05, past its end, so more clothes need a smaller step.
            var place = Ribbon.At(from, leaving, arriving, to, 0.1f + i * 0.19f);
            // Outlines have their top at y 0 and their middle at x 0, the point they hang from.
            var (outline, color) = clothes[i];
            // The sun shines through, and the wind comes from the sea.
            canvas.At(place.X, place.Y, 0.9f, item => Shape(item, outline, color.Lighter(0.4f), color, 1.2f));
        }
    }

    /// <summary>Open for the first time after a thousand and two nights.</summary>
    static void MorningGlory(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        // The turn comes from the place, so plants differ without a Random. The remainder keeps
        // the sign of x: 186 gives 8, -176 gives -14.
        canvas.Place(x, y, x % 17 - 8, size);
        foreach (var (leafX, leafY, turn) in new[] { (-24f, 4f, -50f), (22, 8, 40), (4, 18, 170) })
        {
            canvas.Save();
            canvas.Place(leafX, leafY, turn);
            Shape(canvas, "M0 12 C-16 8 -18 -8 -8 -10 C-4 -10 -1 -7 0 -4 C1 -7 4 -10 8 -10 C18 -8 16 8 0 12 Z", new(0x88, 0xb8, 0x80), new(0x30, 0x60, 0x68), 1.2f);
            canvas.Restore();
        }

        // Flowers come after the leaves and cover their stems.
        foreach (var (flowerX, flowerY, half, color) in new[] { (-15f, -4f, 12f, new SKColor(0x50, 0x70, 0xe8)), (13, -12, 14, new(0xe0, 0x60, 0xa8)), (2, 9, 11, new(0x88, 0x60, 0xe0)) })
            Bloom(canvas, flowerX, flowerY, half, color);
        canvas.Restore();
    }

    static void Bloom(SKCanvas canvas, float x, float y, float half, SKColor color)
    {
        canvas.Save();
        // Scaling by half makes the flower's radius about 1, and the lengths below are fractions
        // of it: the rim's 0.1 is 1.2 wide for a half of 12. The turn also comes from half, so
        // flowers of different size face different ways.
        canvas.Place(x, y, half * 37, half);
        canvas.Scale(1, 0.86f);
        using var rim = Brush.Polygon([.. Enumerable.Range(0, 40).Select(static i =>
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 40);
            // The wave repeats after 8 of the 40 points, which makes five lobes, between 0.87 and
            // 1.01 from the middle.
            var reach = 0.94f + 0.07f * MathF.Cos(MathF.Tau * i / 8);
            return new SKPoint(cos * reach, sin * reach);
        })]);
        canvas.Fill(rim, SKShader.CreateRadialGradient(default, 1, [new(0xff, 0xf4, 0xa0), SKColors.White, color.Lighter(0.5f), color, color.Darker(0.1f)], [0.06f, 0.2f, 0.4f, 0.6f, 1], SKShaderTileMode.Clamp));
        using var star = Brush.Star(0, 0, 0.92f, 0.14f);
        canvas.Fill(star, SKColors.White.WithAlpha(200));
        canvas.Stroke(rim, 0.1f, color.Darker(0.55f));
        canvas.Restore();
    }

    /// <summary>From the cherry, over everybody's heads.</summary>
    static void Petals(SKCanvas canvas)
    {
        var random = new Random(3);
        using var builder = new SKPathBuilder();
        for (var i = 0; i < 90; i++)
        {
            // The powers shape the spread. From 420 down to -340, petals get denser to the left,
            // and half lie beyond about -16. Most stay small: a draw of 0.5 gives a size of 1.4,
            // while the largest come near 4.6.
            var (x, y, size) = (420 - MathF.Pow(random.NextSingle(), 0.8f) * 760, -150 + random.NextSingle() * 400, 1.2f + MathF.Pow(random.NextSingle(), 4) * 3.4f);
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            builder.MoveTo(x - cos * size, y - sin * size);
            // Out along one side and back along the other, which bulges only 0.6 as far, so the
            // petal is lopsided.
            builder.QuadTo(x + sin * size, y - cos * size, x + cos * size, y + sin * size);
            builder.QuadTo(x - sin * size * 0.6f, y + cos * size * 0.6f, x - cos * size, y - sin * size);
        }

        using var petals = builder.Detach();
        // Edge before fill, so that only the outer part of the line remains around each petal.
        canvas.Edge(petals, 0.5f, new(0xc0, 0x58, 0x88));
        canvas.Fill(petals, new SKColor(0xff, 0xd4, 0xe4));
    }
}
