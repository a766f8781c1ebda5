using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>How a scene is shown in pictures of other shapes than its own, so that each has in its middle what its words speak of.</summary>
static class Views
{
    public static Action<SKCanvas> Moved(Action<SKCanvas> scene, float x, float y, float size = 1) => canvas => canvas.At(x, y, size, scene);

    /// <summary>What lies at that point of the scene, in the middle of the part of a tip that its words leave free.</summary>
    public static Action<SKCanvas> Closer(Action<SKCanvas> scene, float x, float y, float size = 1.4f) => Moved(scene, -x * size, -44 - y * size, size);

    /// <summary>With what stands at the edges of a wide scene, in a picture that is nearly square.</summary>
    public static Action<SKCanvas> Whole(Action<SKCanvas> scene) => Moved(scene, 0, 0, 0.81f);

    /// <summary>On a page, its corners as round as those of the frame around it.</summary>
    public static void Framed(SKCanvas canvas, SKRect area, Action<SKCanvas> scene)
    {
        using var window = Brush.Box(area, 5);
        canvas.ClipPath(window, antialias: true);
        Scenery.Paint(canvas, area, scene);
    }

    /// <summary>Somebody at the right, who looks into a place.</summary>
    /// <param name="aside">How far the place moves to the left, as what matters lies in the middle of most.</param>
    /// <param name="right">How far they stand to the right of their usual place, where they would hide something.</param>
    public static Action<SKCanvas> Before(Action<SKCanvas> place, Character who, float aside = 120, float right = 0) => canvas =>
    {
        canvas.At(-aside, 0, 1, place);
        Visitor.Draw(canvas, new(right - 280, -200, right + 520, 200), who, Crop.Tip, Palette.Flame);
    };
}
