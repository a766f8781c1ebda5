using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What people wear below their hems, for the scenes that show them from head to foot.</summary>
static class Legwear
{
    static readonly SKColor s_leather = new(0x70, 0x48, 0x44);

    static readonly Dictionary<int, (SKColor Legs, SKColor Shoes)> s_own = new()
    {
        [100300] = (new(0x7a, 0x62, 0x48), s_leather),
        [100600] = (new(0xd8, 0x84, 0xa0), s_leather),
        [101100] = (new(0xfa, 0xf0, 0xee), new(0xd8, 0x6c, 0x64)),
        [101200] = (new(0xc4, 0xd4, 0xf0), new(0x34, 0x48, 0x98)),
    };

    /// <summary>Most wear what is dark like their clothes.</summary>
    public static (Tone Legs, Tone Shoes) Of(int series) =>
        s_own.GetValueOrDefault(series, (PaintedPeople.All.TryGetValue(series, out var looks) ? looks.Cloth.Darker(0.4f) : s_leather, s_leather));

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
