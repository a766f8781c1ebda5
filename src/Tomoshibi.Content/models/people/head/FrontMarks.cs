using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>
/// What life has left in faces, as the portraits have it, but seen from the front: in millimetres from the middle of the head,
/// y down. Eyes lie 62 aside and 74 below it, the mouth 141.
/// </summary>
static class FrontMarks
{
    /// <summary>Under both eyes, and beside them.</summary>
    public const string Old = "M-92 104 C-80 114 -50 114 -36 102 M92 104 C80 114 50 114 36 102 " +
        "M-108 66 L-126 56 M-110 76 L-130 76 M-107 86 L-124 94 M108 66 L126 56 M110 76 L130 76 M107 86 L124 94 M-70 -24 C-40 -32 40 -32 70 -24 M-58 -8 C-34 -15 34 -15 58 -8 ";

    public static void Lines(SKCanvas canvas, Tone skin, string lines)
    {
        using var path = Brush.Path(lines);
        canvas.Stroke(path, 3, Palette.Mix(skin.Color, new(0xa8, 0x48, 0x50), 0.45f));
    }

    /// <summary>Larger than in pictures, as one sees it from further away.</summary>
    public static void Plaster(SKCanvas canvas, float x, float y, float turn)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1.35f);
        Marks.Plaster(canvas, 0, 0, turn);
        canvas.Restore();
    }

    public static void Freckles(SKCanvas canvas, Tone skin, float middle)
    {
        foreach (var side in (int[])[-1, 1])
        {
            foreach (var (x, y, size) in ((float, float, float)[])[(60, -4, 3.4f), (76, -7, 3.6f), (92, -2, 3.2f), (68, 7, 3.2f), (84, 8, 3.4f)])
            {
                using var dot = Brush.Circle(x * side, middle + y, size);
                canvas.Fill(dot, Palette.Mix(skin.Shade, new(0xa8, 0x50, 0x30), 0.6f).WithAlpha(200));
            }
        }
    }
}
