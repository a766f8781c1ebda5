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
        Place("PlaceCamp", 1.6f, 0.16f, Views.Moved(CampScenery.Paint, 100, 240)),
        Place("PlaceTent", 2.2f, 0.24f, CompanyTent.Paint, foot: 0.5f),
        Place("PlaceLibrary", 2.6f, 0.44f, Views.Moved(NightLibrary.Paint, 800, 560, 2)),
        Place("PlaceRiver", 3, 0.3f, Views.Moved(SendingFires.Paint, 545, 684, 1.9f)),
        Place("PlaceKiln", 2, 0.1f, Views.Moved(SleepingKiln.Asleep, 288, 540, 2.2f)),
        Place("PlaceMarket", 2.2f, 0.24f, NightMarket.Paint),
        Place("PlaceRoad", 3, 0.42f, Views.Moved(StoneStair.Empty, 800, 590, 2.3f)),
        Place("PlaceArena", 3, 0.36f, Views.Moved(ArenaRing.Empty, 900, 700, 2.9f)),
        Place("PlaceStars", 1.4f, 0.1f, StarTerrace.Paint, foot: 0.6f),
        Place("PlaceRest", 0.8f, 0.08f, Rest, foot: 0.5f),
        SummonsSkies.Page,
        TrainingYard.Page,
    ];

    /// <param name="blur">More for pages with much to read on them.</param>
    /// <param name="night">How much darkness lies over the whole place.</param>
    /// <param name="foot">How dark it becomes down to the lower edge.</param>
    public static Picture Place(string name, float blur, float night, Action<SKCanvas> paint, float foot = 0.86f) => new(name, Width, Height, 0, (canvas, _) =>
    {
        using (var filter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp))
        using (var layer = new SKPaint { ImageFilter = filter })
        {
            canvas.SaveLayer(layer);
            paint(canvas);
            canvas.Restore();
        }

        canvas.Ground();
        canvas.DrawColor(Palette.NightTop.WithAlpha((byte)(255 * night)), SKBlendMode.SrcOver);
        // The bars lie on these bands.
        Band(canvas, Height - 740, Height - 520, from: 0.62f, to: 0);
        Band(canvas, Height - 300, Height, from: 0, to: foot);
    }) { Scale = 0.75f };

    /// <summary>The whole company, beside the list.</summary>
    static void Rest(SKCanvas canvas)
    {
        const float X = 1004, Y = 618, Size = 1.2f, Edge = -597;
        // Behind the list the wood goes on as its own mirror image.
        canvas.At(X + 2 * Edge * Size, Y, Size, static wood =>
        {
            wood.Scale(-1, 1);
            FirstEvening.Camp(wood);
        });
        canvas.Save();
        canvas.ClipRect(new(X + Edge * Size, 0, Width, Height));
        canvas.At(X, Y, Size, FirstEvening.Paint);
        canvas.Restore();
        // One that stands before the seam.
        using var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(new(0x90, 0x88, 0xd0), SKColors.Black) };
        canvas.SaveLayer(dusk);
        // The ground hides its foot, as it does with the others.
        canvas.ClipRect(new(0, 0, Width, 646));
        Foliage.Fir(canvas, new(5), X + Edge * Size + 6, 682, 392);
        canvas.Restore();
    }

    /// <summary>Darkness that grows or fades from one height to another, and goes on to the edge.</summary>
    public static void Band(SKCanvas canvas, float top, float low, float from, float to)
    {
        using var shade = new SKPaint { Shader = Brush.Down(new(0, top, Width, low), Tint(from), Tint(to)), IsDither = true };
        canvas.DrawRect(0, from > to ? 0 : top, Width, low - (from > to ? 0 : top), shade);

        static SKColor Tint(float amount) => Palette.NightTop.WithAlpha((byte)(255 * amount));
    }
}
