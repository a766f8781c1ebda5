using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What people stand before on the cards of their party: night air in the colour of their class.</summary>
static class CardPictures
{
    public static IEnumerable<Picture> All => IconFrames.ClassSigns.Select(static (_, index) =>
        new Picture($"Card{index + 1}", 182, 386, 0, (canvas, area) => Draw(canvas, area, Palette.Classes[index + 1])) { Scale = 1 });

    static void Draw(SKCanvas canvas, SKRect area, SKColor glow)
    {
        using var shape = Brush.Box(area, 8);
        canvas.ClipPath(shape, antialias: true);
        Backdrop.Night(canvas, area, glow);
    }
}
