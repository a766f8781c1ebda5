using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What people wear below their hems, for the scenes that show them from head to foot.</summary>
static class Legwear
{
    public static (Tone Legs, Tone Shoes) Of(Character? who) => who is Human human ? (human.Legs, human.Looks.Leather) : (Looks.BrownLeather, Looks.BrownLeather);

    /// <param name="top">The edge of its shaft.</param>
    /// <param name="crease">Above the ankle.</param>
    public static void Boot(SKCanvas canvas, Tone leather, string outline, string top, string crease, string sole)
    {
        using var boot = Brush.Path(outline);
        canvas.Form(boot, leather, 12);
        canvas.Within(boot, _ =>
        {
            canvas.Stroke(top, 8, leather.Lit);
            canvas.Fold(crease, 13, leather);
            canvas.Stroke(sole, 15, leather.Line);
        });
    }
}
