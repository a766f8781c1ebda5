using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The places that the menu pages stand in. Each is painted for tall and for wide windows, with all that matters in the
/// lower middle, 1280 by 720; blur and darkness are part of the picture, as every further layer would cost time.
/// </summary>
static class MenuPlaces
{
    const float Width = 1600;
    const float Height = 960;

    public static IEnumerable<Picture> All =>
    [
        Place("PlaceCamp", 1.6f, 0.16f, canvas => At(canvas, 100, 240, CampScenery.Paint)),
        Place("PlaceTent", 3, 0.3f, canvas => At(canvas, 800, 620, 2.6f, Tent)),
        Place("PlaceLibrary", 2.6f, 0.44f, canvas => At(canvas, 800, 560, 2, Places.Library)),
        Place("PlaceRiver", 3, 0.3f, canvas => At(canvas, 545, 684, 1.9f, Festival.Farewell)),
        Place("PlaceMarket", 4, 0.4f, canvas => At(canvas, 800, 560, 1.36f, Market.Paint)),
        Place("PlaceRoad", 3, 0.42f, canvas => At(canvas, 800, 590, 2.3f, MemoriaPictures.StoneLanterns)),
        Place("PlaceStars", 1, 0.1f, StarChart),
        SummonsSkies.Page,
        TrainingYard.Page,
    ];

    /// <param name="blur">More for pages with much to read on them.</param>
    /// <param name="night">How much darkness lies over the whole place.</param>
    public static Picture Place(string name, float blur, float night, Action<SKCanvas> paint) => new(name, Width, Height, 0, (canvas, _) =>
    {
        using (var filter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp))
        using (var layer = new SKPaint { ImageFilter = filter })
        {
            canvas.SaveLayer(layer);
            paint(canvas);
            canvas.Restore();
        }

        canvas.DrawColor(Palette.NightTop.WithAlpha((byte)(255 * night)), SKBlendMode.SrcOver);
        // The bars lie on these bands.
        Band(canvas, Height - 740, Height - 520, from: 0.62f, to: 0);
        Band(canvas, Height - 300, Height, from: 0, to: 0.86f);
    }) { Scale = 0.75f };

    /// <summary>Darkness that grows or fades from one height to another, and goes on to the edge.</summary>
    public static void Band(SKCanvas canvas, float top, float low, float from, float to)
    {
        using var shade = new SKPaint { Shader = Brush.Down(new(0, top, Width, low), Tint(from), Tint(to)), IsDither = true };
        canvas.DrawRect(0, from > to ? 0 : top, Width, low - (from > to ? 0 : top), shade);

        static SKColor Tint(float amount) => Palette.NightTop.WithAlpha((byte)(255 * amount));
    }

    static void At(SKCanvas canvas, float x, float y, Action<SKCanvas> paint) => At(canvas, x, y, 1, paint);

    public static void At(SKCanvas canvas, float x, float y, float scale, Action<SKCanvas> paint)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        paint(canvas);
        canvas.Restore();
    }

    /// <summary>Inside, with a lamp over the bedding and the night in the doorway.</summary>
    static void Tent(SKCanvas canvas)
    {
        Scenery.Sky(canvas, new(0x5c, 0x34, 0x3c), new(0x8a, 0x50, 0x40), new(0x4c, 0x2c, 0x38));
        foreach (var x in new[] { -230f, -120, 120, 230 })
            Scenery.Line(canvas, FormattableString.Invariant($"M0 -260 C{x * 0.4f} -120 {x * 0.9f} 20 {x * 1.5f} 200"), 3, new(0x3c, 0x20, 0x2c, 0x90));
        Scenery.Shape(canvas, "M0 -150 C14 -60 44 40 78 122 H-78 C-44 40 -14 -60 0 -150 Z", new(0x12, 0x1a, 0x48), new(0x2c, 0x38, 0x74), 4);
        canvas.Save();
        canvas.Scale(0.3f);
        CampScenery.Fire(canvas, 30, 380);
        canvas.Restore();
        Scenery.Ground(canvas, 120, 2, 3, new(0x6c, 0x40, 0x3c), new(0x2c, 0x1a, 0x28));
        Scenery.Shape(canvas, "M-300 118 C-260 96 -160 96 -130 122 V150 H-300 Z", new(0xd8, 0x9c, 0x5c), new(0x8a, 0x4c, 0x3c), 2);
        Scenery.Shape(canvas, "M130 128 H250 V160 H130 Z M140 104 H214 V128 H140 Z", new(0x9c, 0x62, 0x3c), new(0x52, 0x30, 0x2c), 2);
        CampScenery.Lantern(canvas, 178, 52, 0.9f);
        CampScenery.Lantern(canvas, -96, -150, 1.2f);
    }

    /// <summary>The sky as the star readers draw it: its rings, and the constellations on them.</summary>
    static void StarChart(SKCanvas canvas)
    {
        canvas.DrawRect(0, 0, Width, Height, new SKPaint { Shader = Brush.Down(new(0, 0, Width, Height), new(0x12, 0x18, 0x48), new(0x1c, 0x26, 0x64), new(0x14, 0x16, 0x3c)), IsDither = true });
        At(canvas, 800, 560, 2.2f, sky => Scenery.Stars(sky, 31, 190));
        canvas.Glow(958, 585, 560, new(0x58, 0x70, 0xd8), 0.34f);
        canvas.Glow(420, 300, 420, new(0x9c, 0x60, 0xc8), 0.16f);
        foreach (var radius in new[] { 150f, 250, 262, 380, 500, 506, 640 })
        {
            using var ring = Brush.Circle(958, 585, radius);
            canvas.Stroke(ring, 1.6f, new(0x9c, 0xb0, 0xff, 0x48));
        }

        for (var i = 0; i < 72; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 72);
            var length = i % 6 == 0 ? 22 : 9;
            Scenery.Line(canvas, FormattableString.Invariant($"M{958 + cos * 380} {585 + sin * 380} L{958 + cos * (380 + length)} {585 + sin * (380 + length)}"), 1.4f, new(0x9c, 0xb0, 0xff, 0x50));
        }
    }
}
