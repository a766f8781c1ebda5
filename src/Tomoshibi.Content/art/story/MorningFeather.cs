using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>A feather of the great crow from near, over the lake that is far behind it.</summary>
static class MorningFeather
{
    static readonly SKColor s_edge = new(0x0c, 0x0a, 0x20);

    /// <summary>Its quill has a notch, as couriers cut it into the cards that they leave at an empty house.</summary>
    public static Action<SKCanvas> Notched { get; } = Once(static canvas =>
    {
        Lake(canvas);
        canvas.At(0, -52, 1, static card =>
        {
            card.RotateDegrees(-5);
            using var paper = Brush.Box(new(-212, -96, 212, 96), 4);
            card.Shadow(paper, 12, 8, 190);
            card.Fill(paper, Brush.Across(paper.Bounds, Palette.Paper.Lighter(0.4f), Palette.Paper, Palette.PaperShade));
            card.Stroke(paper, 2.4f, s_edge);
            Line(card, "M-212 -96 L-10 34 Q0 40 10 34 L212 -96", 1.6f, Palette.BrassDark.WithAlpha(120));
        });
        Quill(canvas, -178, -6, -17, 1.5f, isNotched: true);
        DarkEdges(canvas, s_edge);
    });

    /// <summary>In the hand of whoever looks at the picture.</summary>
    public static Action<SKCanvas> Held { get; } = Once(static canvas =>
    {
        Lake(canvas);
        canvas.Save();
        canvas.Place(36, -20, -20, 1.47f);
        Hands.Open(canvas, CloseUp.OwnSkin);
        canvas.Restore();
        canvas.At(-14, -50, 1, CloseUp.OwnSleeve);
        Quill(canvas, 112, 4, -160, 0.9f, isNotched: false);
        DarkEdges(canvas, s_edge);
    });

    /// <summary>Blurred, as in an eye that looks at something near.</summary>
    static void Lake(SKCanvas canvas)
    {
        SKRect seen = new(-420, -240, 420, 240);
        using var surface = SKSurface.Create(new SKImageInfo((int)seen.Width / 3, (int)seen.Height / 3));
        surface.Canvas.Scale(1 / 3f);
        surface.Canvas.Translate(-seen.Left, -seen.Top);
        WaterMirror.Paint(surface.Canvas);
        surface.Canvas.DrawColor(s_edge.WithAlpha(90), SKBlendMode.SrcOver);
        using var image = surface.Snapshot();
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(4, 4) };
        canvas.DrawImage(image, seen, new SKSamplingOptions(SKFilterMode.Linear), soft);
    }

    /// <summary>250 long, from (x, y).</summary>
    static void Quill(SKCanvas canvas, float x, float y, float turn, float size, bool isNotched)
    {
        canvas.Save();
        canvas.Place(x, y, turn, size);
        using var vane = Brush.Path("M54 -4 C80 -26 130 -36 180 -31 L184 -22 L192 -30 C222 -26 240 -14 250 2 C236 12 222 17 206 19 L196 8 L198 20 C170 27 130 28 104 22 L96 10 L94 20 C76 17 62 10 54 4 Z");
        canvas.Shadow(vane, 5, 6, 130);
        canvas.Stroke(vane, 4, s_edge);
        canvas.Fill(vane, Brush.Down(vane.Bounds, new(0x40, 0x4c, 0x90), new(0x1c, 0x1c, 0x44), new(0x0c, 0x0a, 0x20)));
        canvas.Within(vane, static barbs =>
        {
            for (var root = 40; root < 250; root += 4)
                Line(barbs, $"M{root} 0 Q{root + 14} -12 {root + 34} -38 M{root} 0 Q{root + 12} 10 {root + 30} 32", 0.9f, (root % 12 == 0 ? new SKColor(0x78, 0x88, 0xd0) : s_edge).WithAlpha(120));
        });
        using var shaft = Brush.Path("M-2 -4 C40 -6 120 -4 238 1 C120 5 40 6 -2 4 Z");
        canvas.Fill(shaft, Brush.Down(shaft.Bounds, new(0xe4, 0xe8, 0xff), new(0x80, 0x88, 0xbc)));
        canvas.Stroke(shaft, 1.2f, s_edge);
        // Cut three times, and all of it on one side.
        if (isNotched) Shape(canvas, "M10 -6 L14 1 L18 -6 Z M22 -7 L26 1 L30 -7 Z M34 -7 L38 1 L42 -7 Z", s_edge, s_edge, 1);
        canvas.Restore();
    }
}
