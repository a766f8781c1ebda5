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
        Place("PlaceLibrary", 5, 0.5f, canvas => At(canvas, 800, 560, 2, Places.Library)),
        Place("PlaceRiver", 2, 0.2f, canvas => At(canvas, 700, 560, 2.4f, HomePictures.RiverOfLanterns)),
        Place("PlaceMarket", 4, 0.4f, canvas => At(canvas, 800, 560, 1.36f, Market.Paint)),
        Place("PlaceRoad", 3, 0.42f, canvas => At(canvas, 800, 590, 2.3f, MemoriaPictures.StoneLanterns)),
        SummonsSkies.Page,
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

    static void Band(SKCanvas canvas, float top, float low, float from, float to)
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
}
