using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The morning that hasn't come yet. Everybody looks at the first sun after a thousand and two nights, but for one who sleeps, and
/// for 灯: she has promised to see it together with whoever looks at this picture, and waits with her hands over her eyes.
/// </summary>
static partial class FirstMorning
{
    const float Horizon = -62;

    static readonly SKPoint s_sun = new(0, -78);
    static readonly SKColor s_gold = new(0xff, 0xe0, 0x98);
    static readonly SKColor s_shade = new(0x38, 0x2c, 0x70);

    static readonly Light s_against = Light.Ahead(s_gold);

    // From far to near.
    static readonly (Human Who, float X, float Y, Reach Left, Reach Right, float Nod)[] s_company =
    [
        (Cast.Mio, -92, 102, Reach.Down, Reach.Staff, -3),
        (Cast.Hinata, 92, 102, Reach.Up, Reach.Up, 2),
        (Cast.Jin, 154, 104, Reach.Down, Reach.Staff, 4),
        (Cast.Gen, -146, 110, Reach.Mouth, Reach.Mouth, 0),
        (Cast.Momoka, 60, 112, Reach.Down, Reach.Hip, 8),
        (Cast.Tsuzuri, -112, 122, Reach.Before, Reach.Before, -7),
        (Cast.Suzu, -184, 122, Reach.Down, Reach.Brow, -4),
        (Cast.Ken, -62, 122, Reach.Mouth, Reach.Mouth, 0),
        (Cast.Sota, 122, 124, Reach.Hip, Reach.Up, -5),
        (Cast.Shino, 178, 130, Reach.Down, Reach.Staff, 6),
        // 宙 and お壱.
        (Cast.Sora, -232, 112, Reach.Hip, Reach.Brow, 5),
        (Cast.Oichi, -268, 116, Reach.Down, Reach.Out, -4),
    ];

    // The lanterns that they have carried through all those nights.
    static readonly (float X, float Y, float Lean)[] s_lanterns =
    [
        (74, 160, 0), (104, 164, 4), (148, 158, 0), (90, 176, -4), (128, 178, 0), (172, 172, 82), (62, 186, 0), (112, 196, 0), (154, 194, -5), (186, 200, 0), (82, 212, 4), (134, 222, -78), (172, 232, 0),
    ];

    // At the lower corners of tall cards, and of wide pictures.
    static readonly (float X, float Y, float Size)[] s_glories =
        [(-176, 262, 1), (-150, 270, 0.8f), (186, 262, 1), (164, 272, 0.8f), (-286, 160, 1), (-262, 172, 0.8f), (286, 160, 0.9f), (262, 172, 0.7f)];

    /// <summary>The place with nobody in it.</summary>
    public static Action<SKCanvas> Empty { get; } = Once(static canvas =>
    {
        Land(canvas);
        Near(canvas);
    });

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        Land(canvas);
        Wishes(canvas);
        Company(canvas);
        Still(canvas, new(-210, 130, -40, 260), Sleeper);
        Still(canvas, new(-70, 0, 70, 252), Waiting);
        Near(canvas);
    });

    /// <summary>How large things are that stand on the hill at this height of the picture.</summary>
    static float Size(float y) => (y - Horizon) * 0.0037f;

    static void Company(SKCanvas canvas)
    {
        Shadows(canvas, [.. s_company.Select(static person => (person.X, person.Y, Size(person.Y))), (0, 232, 1.2f), (-352, 112, 2)]);
        foreach (var (who, x, y, left, right, nod) in s_company)
        {
            FromBehind.Draw(canvas, who, x, y, Size(y), s_against, left, right, nod);
            // 星歌 sits on 厳's shoulders.
            if (who == Cast.Gen) FromBehind.Draw(canvas, Cast.Seika, x, 58, Size(y), s_against, Reach.Up, Reach.Up, isCarried: true);
            Tuft(canvas, x, y + 2, Size(y) * 1.4f);
        }

        canvas.Glow(s_sun.X, s_sun.Y, 220, s_gold, 0.4f);
    }

    /// <summary>The sun is so low that they are long, and all come towards whoever looks.</summary>
    static void Shadows(SKCanvas canvas, params ReadOnlySpan<(float X, float Y, float Size)> places)
    {
        using var builder = new SKPathBuilder();
        foreach (var (x, y, size) in places) Shadow(builder, x, y, size);
        using var shadows = builder.Detach();
        canvas.Fill(shadows, Brush.Down(new(0, 100, 0, 280), s_shade.WithAlpha(170), s_shade.WithAlpha(60)));
    }

    static void Shadow(SKPathBuilder builder, float x, float y, float size)
    {
        var way = new SKPoint(x - s_sun.X, y - Horizon + 30);
        var length = 200 * size;
        var (down, aside) = (way.Y / way.Length * length, way.X / way.Length * length);
        builder.AddPoly([On(0, -9), On(0.3f, -12), On(0.5f, -12), On(0.8f, -17), On(0.86f, -6), On(0.9f, -14), On(1.06f, -16), On(1.14f, 0), On(1.06f, 16), On(0.9f, 14), On(0.86f, 6), On(0.8f, 17), On(0.5f, 12), On(0.3f, 12), On(0, 9)], true);

        SKPoint On(float t, float side) => new(x + aside * t + side * size * (1 + t * 0.7f), y + down * t);
    }

    /// <summary>What lies before whoever looks.</summary>
    static void Near(SKCanvas canvas)
    {
        Shadows(canvas, [.. s_lanterns.Select(static lantern => (lantern.X, lantern.Y, Size(lantern.Y) * 0.12f))]);
        foreach (var (x, y, lean) in s_lanterns) Lantern(canvas, x, y, lean);
        Ember(canvas);
        Petals(canvas);
        foreach (var (x, y, size) in s_glories) MorningGlory(canvas, x, y, size);
        DarkEdges(canvas, s_ink, 640);
    }

    static void Lantern(SKCanvas canvas, float x, float y, float lean)
    {
        var size = Size(y) * 0.62f;
        canvas.Save();
        canvas.Place(x, y, lean, size);
        Wayside.HandLantern(canvas, new(0xff, 0xdc, 0xb8), new(0xa8, 0x88, 0xb8), new(0xd8, 0x98, 0x58));
        canvas.Restore();
        if (lean < 10) Line(canvas, $"M{x} {y - 46 * size} c-4 -8 5 -12 1 -20 c-4 -8 4 -12 1 -18", 1.6f, new(0xff, 0xf4, 0xec, 0x70));
    }

    /// <summary>The lantern with the company's first fire, which has never gone out.</summary>
    static void Ember(SKCanvas canvas) => canvas.At(42, 242, 0.8f, static lantern =>
    {
        lantern.Glow(0, -16, 90, Palette.Flame, 0.7f);
        Wayside.HandLantern(lantern, Palette.FlameHeart, Palette.Flame, new(0xf0, 0xb0, 0x60));
        lantern.Glow(0, -14, 16, SKColors.White);
    });

    /// <summary>シフ, asleep on the luggage.</summary>
    static void Sleeper(SKCanvas canvas)
    {
        Luggage(canvas);
        canvas.Save();
        canvas.Place(-152, 186, -80, 0.15f);
        canvas.Scale(-1, 1);
        SKRect area = new(-450, -318, 450, 700);
        using (var paint = BurningEdge(s_gold, (9, 2))) canvas.SaveLayer(area, paint);
        Portraits.Draw(canvas, area, Cast.Shifu, new(900, 318, 0), Expression.Closed);
        FirstEvening.Blanket(canvas, new(0xc0, 0x54, 0x3c));
        canvas.Restore();
        canvas.Restore();
    }

    static void Luggage(SKCanvas canvas)
    {
        SKColor leather = new(0xb8, 0x7c, 0x50), wood = new(0x9c, 0x64, 0x50), cloth = new(0x58, 0x70, 0xb0);
        Shade(canvas, -130, 236, 110, s_shade);
        Shape(canvas, "M-112 236 V192 H-48 V236 Z", wood, wood.Darker(0.4f), 1.6f);
        Line(canvas, "M-112 206 H-48 M-112 221 H-48", 1.2f, wood.Darker(0.6f));
        Shape(canvas, "M-214 238 C-222 206 -204 190 -176 190 C-146 190 -132 208 -138 238 Z", leather, leather.Darker(0.45f), 1.6f);
        Shape(canvas, "M-206 204 C-190 192 -160 192 -146 204 L-150 218 C-166 226 -188 226 -204 218 Z", leather.Lighter(0.12f), leather.Darker(0.2f), 1.4f);
        Shape(canvas, "M-150 240 C-158 226 -152 214 -138 214 H-96 C-84 214 -80 230 -90 240 Z", cloth, cloth.Darker(0.4f), 1.6f);
        Line(canvas, "M-128 214 V240 M-106 214 V240", 3, leather.Darker(0.3f));
    }

    /// <summary>灯, with her hands over her eyes until the player comes.</summary>
    static void Waiting(SKCanvas canvas)
    {
        var light = new SKColor(0xe0, 0xc4, 0xd8);
        using var paint = BurningEdge(s_gold, (7, 7), (-7, 7));
        Standing.Draw(canvas, Cast.Akari, 0, 234, 1.14f, (light, light), pose: Pose.Waiting, outline: paint);
    }
}
