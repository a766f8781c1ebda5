using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What people stand before on the cards of their party: night air in the colour of their class.</summary>
static class CardPictures
{
    static readonly Light s_ahead = Light.Ahead(Palette.FlameHeart);

    // One for each class that can be lent, and the last for any class.
    static readonly (Human Who, Reach Left, Reach Right)[] s_waiting =
    [
        (Cast.Gen, Reach.Hip, Reach.Out), (Cast.Sota, Reach.Out, Reach.Up), (Cast.Tsuzuri, Reach.Out, Reach.Before),
        (Cast.Shino, Reach.Out, Reach.Staff), (Cast.Ken, Reach.Out, Reach.Hip), (Cast.Akari, Reach.Out, Reach.Up),
    ];

    public static IEnumerable<Picture> All => IconFrames.ClassSigns.Select(static (_, index) =>
        new Picture($"Card{index + 1}", 182, 386, 0, (canvas, area) => Draw(canvas, area, Palette.Classes[index + 1])) { Scale = 1 });

    /// <summary>Stand on the cards of borrowed units while nobody is chosen. No other page needs them.</summary>
    public static IEnumerable<Picture> Waiting => s_waiting.Select(static (_, index) =>
        new Picture($"CardWaiting{index + 1}", 182, 386, 0, (canvas, area) => Wait(canvas, area, index)) { Scale = 1.5f });

    /// <summary>A dark figure from behind, for a place whose unit isn't chosen yet.</summary>
    static void Wait(SKCanvas canvas, SKRect area, int index)
    {
        const float X = 94, Ground = 262, Size = 1.16f;
        var (who, left, right) = s_waiting[index];
        Draw(canvas, area, Palette.Classes[(index + 1) % s_waiting.Length]);
        canvas.DrawColor(Palette.NightTop.WithAlpha(110), SKBlendMode.SrcOver);
        canvas.Glow(X, 130, 130, Palette.Flame, 0.5f);
        // Dark where the card's words lie.
        using (var dusk = new SKPaint { Shader = Brush.Down(new(0, 280, 0, 350), Palette.NightTop.WithAlpha(0), Palette.NightTop.WithAlpha(190)) }) canvas.DrawRect(0, 280, 182, 106, dusk);
        Scenery.Shade(canvas, X, Ground, 76, Palette.NightTop);
        using (var night = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Palette.Night.WithAlpha(185), SKBlendMode.SrcATop) }) canvas.SaveLayer(night);
        FromBehind.Draw(canvas, who, X, Ground, Size, s_ahead, left, right);
        canvas.Restore();
    }

    static void Draw(SKCanvas canvas, SKRect area, SKColor glow)
    {
        using var shape = Brush.Box(area, 8);
        canvas.ClipPath(shape, antialias: true);
        Backdrop.Night(canvas, area, glow);
    }
}
