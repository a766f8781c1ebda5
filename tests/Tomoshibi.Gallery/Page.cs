/*
 * Provides the gallery's colours, its page of cells in a grid, and pictures drawn in code. A scene
 * makes its contents with Inside, gives them a name with Cell and passes the cells to Of, which
 * returns the canvas to show. Lantern and Frame draw a new sprite at each call, so a caller that
 * wants to share one has to keep it. Swing is a component that feeds a moving value to a callback,
 * frame by frame.
 */
using SkiaSharp;

namespace Tomoshibi.Gallery;

/// <summary>What the scenes of the gallery share: a page of labelled cells, and something to show in them.</summary>
static class Page
{
    public static readonly Color Ink = Color.FromHex("#4a3728");
    public static readonly Color Paper = Color.FromHex("#f6ecd9");
    public static readonly Color Lamp = Color.FromHex("#e88a2e");
    public static readonly Color Dusk = Color.FromHex("#31456b");

    /// <summary>A scene of cells, row by row.</summary>
    public static IEnumerable<Node> Of(Vector2 cellSize, params IEnumerable<UINode> cells)
    {
        // Anchored to all four corners with no extra size, so the page fills the canvas.
        var grid = new UINode("Cells")
        {
            AnchorMin = Vector2.Zero,
            AnchorMax = Vector2.One,
            SizeDelta = Vector2.Zero,
            Components =
            {
                new Image { Color = Paper },
                new GridLayout { CellSize = cellSize, Spacing = new(12), Padding = new(20), ChildAlignment = Alignment.Top },
            },
        };
        foreach (var cell in cells) grid.Children.Add(cell);
        return [new UINode("Canvas") { Components = { new Canvas() }, Children = { grid } }];
    }

    /// <summary>Something to look at, with its name below.</summary>
    public static UINode Cell(string label, UINode content) => new(label)
    {
        Components = { new Image { Color = Color.White } },
        Children =
        {
            content,
            new UINode("Label")
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.UnitX,
                Pivot = new(0.5f, 0),
                SizeDelta = new(0, 26),
                Components = { new Text { Value = label, FontSize = 15, Color = Ink, Alignment = Alignment.Center } },
            },
        },
    };

    /// <summary>Fills the cell but for its label.</summary>
    public static UINode Inside(params IEnumerable<Component> components)
    {
        // The 30 at the bottom clears the label of 26 by 4; the other sides keep a margin of 12.
        var node = new UINode("Content")
        {
            AnchorMin = Vector2.Zero,
            AnchorMax = Vector2.One,
            OffsetMin = new(12, 30),
            OffsetMax = new(-12, -12),
        };
        foreach (var component in components) node.Add(component);
        return node;
    }

    /// <summary>A paper lantern, drawn here so that the gallery needs no files.</summary>
    public static Sprite Lantern()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(128, 160, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true, Color = new SKColor(0x4a, 0x37, 0x28) };
        canvas.DrawRoundRect(40, 4, 48, 16, 5, 5, paint);
        canvas.DrawRoundRect(40, 140, 48, 16, 5, 5, paint);
        // The gradient is centred a little below the middle of the oval drawn with it, and beyond
        // its radius of 80 the last colour goes on.
        paint.Shader = SKShader.CreateRadialGradient(
            new(64, 84), 80, [new(0xff, 0xe9, 0xa8), new(0xe8, 0x8a, 0x2e), new(0xc0, 0x50, 0x20)], SKShaderTileMode.Clamp);
        canvas.DrawOval(64, 80, 56, 62, paint);
        // The shader has to go first, as it would take the place of the plain colour set for the
        // ribs.
        paint.Shader = null;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 2;
        paint.Color = new SKColor(0x8a, 0x3c, 0x18, 0x90);
        // Five ribs, 22 apart and narrower away from the middle: half as wide as 112 at i = 0, and
        // 40 to each side at i = 2.
        for (var i = -2; i <= 2; i++) canvas.DrawOval(64, 80 + i * 22, 56 - Math.Abs(i) * 8, 5, paint);
        return new Sprite(Texture.FromBitmap(bitmap));
    }

    /// <summary>A frame with round corners that keep their size.</summary>
    public static Sprite Frame()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(48, 48, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true, Color = new SKColor(0x4a, 0x37, 0x28) };
        // Three filled shapes, one on the other, leave two rings of 3 pixels. The radius shrinks
        // by the same 3 each time, so the rings keep their width round the corners.
        canvas.DrawRoundRect(0, 0, 48, 48, 16, 16, paint);
        paint.Color = new SKColor(0xf0, 0xb0, 0x50);
        canvas.DrawRoundRect(3, 3, 42, 42, 13, 13, paint);
        paint.Color = new SKColor(0xff, 0xf8, 0xe8);
        canvas.DrawRoundRect(6, 6, 36, 36, 10, 10, paint);
        // A border of 18 takes in the whole corner radius of 16, so only the straight middle of 12
        // pixels is stretched.
        return new Sprite(Texture.FromBitmap(bitmap)) { Border = new(18) };
    }
}

/// <summary>Moves a value up and down between 0 and 1, four seconds there and back.</summary>
sealed class Swing(Action<float> change) : Component
{
    /// <summary>
    /// The time wraps every four seconds: it gives 1 at 0 s, 0 at 2 s, 0.5 at 3 s and 1 again at 4
    /// s.
    /// </summary>
    protected override void OnFrame() => change(MathF.Abs(Maths.Repeat((float)Time.Now / 2, 2) - 1));
}
