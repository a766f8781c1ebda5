/*
 * Paints the small pictures that Camping and Gates lay on their shapes through scenery.Of and
 * scenery.OfCard. A picture is a width, a height and a function that gets a canvas and the area to
 * fill. The functions work from back to front: a ground or a light first, then grain, then joints,
 * figures and rims, so a changed order buries detail. Places are counted from the area's own
 * edges, and many strokes run a few units past them, which keeps their ends out of sight. Shines
 * and Softness are set beside the painter, not by it.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Places;

/// <summary>Wood, tiles, paper: what houses are made of.</summary>
static class Timber
{
    public static readonly Surface Beam = new(52, 52, (canvas, area) =>
    {
        canvas.Ground(area, 0x7a5540, 0x5c3e32);
        canvas.Marks(area, 0x6a4a3a, 40, 0.35f, new(34, 2.2f), 130);
        canvas.Chamfer(area, 3.5f);
    });

    public static readonly Surface Planks = new(116, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0x8c6850, 0x6c4c40);
        canvas.Marks(area, 0x7c5a48, 90, 0.3f, new(2.2f, 44), 110);
        // Six seams bound five boards: on a width of 116 they lie 23.2 apart, from 0 to 116. As
        // both the left and the right edge carry one, copies laid side by side meet at a joint.
        for (var i = 0; i <= 5; i++)
        {
            var x = area.Left + area.Width * i / 5;
            canvas.Line(x, area.Top - 6, x, area.Bottom + 6, 2.4f, new(0x34, 0x20, 0x20, 210));
            // Shifted by the dark seam's own width, this pale line lies beside it and reads as the
            // lit edge of the next board.
            canvas.Line(x + 2.4f, area.Top - 6, x + 2.4f, area.Bottom + 6, 1.2f, new(0xc8, 0x9c, 0x78, 120));
        }
    });

    /// <summary>Plaster between posts, with worn corners.</summary>
    public static readonly Surface Plaster = new(116, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0xd0b89c, 0xa08878);
        canvas.Marks(area, 0xb8a08c, 70, 0.22f, new(26, 12), 70);
        canvas.Marks(area, 0x8c7468, 14, 0.1f, new(14, 6), 60);
        // Two posts, then three beams, as x, y, width and height on a picture of 116 by 116. The
        // beams come later and so cross over the posts. The last of each kind starts at 107, since
        // 107 + 9 = 116.
        foreach (var (x, y, width, height) in new[] { (0f, 0f, 9f, 116f), (107f, 0f, 9f, 116f), (0f, 0f, 116f, 9f), (0f, 52f, 116f, 7f), (0f, 107f, 116f, 9f) })
        {
            canvas.Block(area.Left + x - 1, area.Top + y, width + 2, height, Strokes.Rgb(0x5a3c30));
            canvas.Block(area.Left + x, area.Top + y, width, 1.6f, Strokes.Rgb(0x8a6450));
            // The shadow starts where the piece ends. For the beam at 52 that is 59, on the
            // plaster; for pieces that reach 116 it falls below the picture.
            canvas.Block(area.Left + x, area.Top + y + height, width, 2.4f, new(0x40, 0x28, 0x30, 90));
        }
    });

    public static readonly Surface Chalk = new(116, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0xf0e8dc, 0xd0c4bc);
        canvas.Marks(area, 0xdcd0c8, 50, 0.16f, new(28, 16), 60);
        canvas.Marks(area, 0xa89c98, 12, 0.1f, new(3, 26), 50);
        canvas.Chamfer(area, 3, 60);
    });

    /// <summary>Rows of round tiles. It repeats both ways.</summary>
    public static readonly Surface Tiles = new(116, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0x5c6078, 0x54586e);
        const int Columns = 6, Rows = 5;
        var (width, height) = (area.Width / Columns, area.Height / Rows);
        // One row and one column more on every side fill the strip around the area with whole
        // tiles, so that the neighbour's colour continues across the edge.
        for (var row = -1; row <= Rows; row++)
        {
            for (var column = -1; column <= Columns; column++)
            {
                var (x, y) = (area.Left + column * width, area.Top + row * height);
                // Tones run from 0 to 8/9 in ninths. Adding 6 and 5 before the remainder keeps it
                // from going negative and gives an outer tile the tone of its twin on the opposite
                // side: in row 0, columns -1 and 5 both give 35 % 9 = 8. Without that the repeat
                // would show.
                var tone = ((column + 6) % Columns * 7 + (row + 5) % Rows * 13) % 9 / 9f;
                var color = Palette.Mix(Strokes.Rgb(0x4c5068), Strokes.Rgb(0x747a94), tone);
                canvas.Block(x + 1, y, width - 2, height - 2, color);
                canvas.Line(x + width * 0.36f, y + 2, x + width * 0.36f, y + height - 5, 3, color.Lighter(0.22f));
                canvas.Line(x, y, x, y + height, 2.2f, new(0x20, 0x1e, 0x38, 190));
            }

            // Drawn after the row's tiles, so the dark joint lies over their upper ends.
            canvas.Line(area.Left - 8, area.Top + row * height, area.Right + 8, area.Top + row * height, 2.6f, new(0x1c, 0x1a, 0x34, 210));
        }
    });

    /// <summary>The village's sign: a flame on dark wood.</summary>
    public static readonly Surface Crest = new(52, 52, (canvas, area) =>
    {
        canvas.Ground(area, 0x54384c, 0x382438);
        canvas.Chamfer(area, 5);
        // Half of 24 and half of 34 are taken off the middle, which centres the flame.
        using var flame = Symbols.Flame(SKRect.Create(area.MidX - 12, area.MidY - 17, 24, 34));
        canvas.Fill(flame, Strokes.Rgb(0xffb060));
    });

    /// <summary>Light behind paper, and somebody who sits there.</summary>
    public static readonly Surface Window = new(116, 116, (canvas, area) =>
    {
        using (var light = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(area.MidX, area.Top + area.Height * 0.42f), area.Width * 0.8f,
                [Strokes.Rgb(0xffefbc), Strokes.Rgb(0xffcc74), Strokes.Rgb(0xe08c3c)], [0, 0.5f, 1], SKShaderTileMode.Clamp),
        }) canvas.DrawPaint(light);
        // The figure is painted after the light and before the bars, so it appears to sit between
        // them. The middle of the body lies 4 below the edge, and only its upper part is seen.
        var shade = new SKColor(0xb8, 0x64, 0x30, 120);
        canvas.Dot(area.Left + area.Width * 0.32f, area.Bottom - 24, 11, 12, shade);
        canvas.Dot(area.Left + area.Width * 0.32f, area.Bottom + 4, 21, 22, shade);
        var wood = Strokes.Rgb(0x5c3826);
        // Five bars make four panes. i % 4 is 0 only for the first and the last, which become the
        // thick frame at the edges.
        for (var i = 0; i <= 4; i++) canvas.Line(area.Left + area.Width * i / 4, area.Top - 6, area.Left + area.Width * i / 4, area.Bottom + 6, i % 4 == 0 ? 9 : 3, wood);
        for (var i = 0; i <= 4; i++) canvas.Line(area.Left - 6, area.Top + area.Height * i / 4, area.Right + 6, area.Top + area.Height * i / 4, i % 4 == 0 ? 9 : 3, wood);
    }) { Shines = true };

    /// <summary>Short curtains over a shop's door.</summary>
    public static readonly Surface Curtain = new(116, 52, (canvas, area) =>
    {
        canvas.Ground(area, 0xb04038, 0x8c2c30);
        canvas.Marks(area, 0xa03834, 30, 0.25f, new(3, 30), 90);
        // Slits at 29, 58 and 87 of 116 part the cloth into four. They begin 12 below the top,
        // where it stays in one piece, and the ring drawn later crosses the middle one.
        for (var i = 1; i < 4; i++) canvas.Line(area.Left + area.Width * i / 4, area.Top + 12, area.Left + area.Width * i / 4, area.Bottom + 6, 2.4f, new(0x48, 0x10, 0x20, 220));
        using var ring = new SKPaint { Color = Strokes.Rgb(0xf4e4cc), Style = SKPaintStyle.Stroke, StrokeWidth = 5, IsAntialias = true };
        canvas.DrawCircle(area.MidX, area.MidY + 3, 13, ring);
    }) { Softness = 0.6f };

    /// <summary>A lantern's paper over its ribs.</summary>
    public static readonly Surface Lantern = new(52, 52, (canvas, area) =>
    {
        canvas.Ground(area, 0xffe6a8, 0xffd488);
        using (var foot = new SKPaint { Shader = Brush.Down(area, Strokes.Rgb(0xdc5c1c), Strokes.Rgb(0xffa848), Strokes.Rgb(0xffc868), Strokes.Rgb(0xffa848), Strokes.Rgb(0xdc5c1c)) }) canvas.DrawPaint(foot);
        // Six ribs, 7.4 apart, from 7.4 to 44.4: they divide the height of 52 into seven nearly
        // equal parts.
        for (var i = 1; i < 7; i++) canvas.Line(area.Left - 6, area.Top + i * 7.4f, area.Right + 6, area.Top + i * 7.4f, 1.6f, new(0xc0, 0x70, 0x30, 120));
        // The rims cover the paper last. Each is 66 wide, 52 and 6 more on both sides, and shows 5
        // of its 11 inside the picture.
        canvas.Block(area.Left - 6, area.Top - 6, 66, 11, Strokes.Rgb(0x3c2430));
        canvas.Block(area.Left - 6, area.Bottom - 5, 66, 11, Strokes.Rgb(0x3c2430));
    }) { Shines = true };

    public static readonly Surface Stone = new(52, 52, (canvas, area) =>
    {
        canvas.Ground(area, 0xb4aca4, 0x948c8c);
        canvas.Marks(area, 0xa49c98, 60, 0.22f, new(9, 6), 110);
        canvas.Chamfer(area, 3, 90);
    });

    public static readonly Surface Banner = new(52, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0x2c3c78, 0x24305c);
        canvas.Marks(area, 0x2c3a70, 40, 0.25f, new(3, 30), 90);
        using var ring = new SKPaint { Color = Strokes.Rgb(0xf0dcb8), Style = SKPaintStyle.Stroke, StrokeWidth = 5, IsAntialias = true };
        // Rings at 24, 58 and 92 leave the same 24 above the first and below the last on a height
        // of 116.
        for (var i = 0; i < 3; i++) canvas.DrawCircle(area.MidX, area.Top + 24 + i * 34, 11, ring);
        canvas.Line(area.Left, area.Top - 4, area.Left, area.Bottom + 4, 4, Strokes.Rgb(0xd8b070));
        canvas.Line(area.Right, area.Top - 4, area.Right, area.Bottom + 4, 4, Strokes.Rgb(0xd8b070));
    }) { Softness = 0.6f };
}
