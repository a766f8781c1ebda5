using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>A model's picture. Whoever makes a surface orders a cell for it, and what is painted there.</summary>
/// <param name="ground">Lies between the cells, and shows from afar in the seams of what is finely painted.</param>
sealed class Atlas(int size, SKColor? ground = null)
{
    // Round each cell its painting goes on, so that the neighbours don't shine through from afar.
    const int Gap = 6;

    readonly List<(SKRect Area, Action<SKCanvas, SKRect> Paint)> _cells = [];
    int _x, _y, _row;

    /// <summary>Cells lie in rows, in the order in which they come: those of the same height belong together.</summary>
    /// <param name="paint">Gets the cell's area, and should paint a little beyond it.</param>
    public Cell Add(int width, int height, Action<SKCanvas, SKRect> paint)
    {
        if (_x + width + Gap * 2 > size) (_x, _y, _row) = (0, _y + _row, 0);
        var area = SKRect.Create(_x + Gap, _y + Gap, width, height);
        if (area.Bottom + Gap > size) throw new InvalidOperationException("The model's picture is full.");

        _x += width + Gap * 2;
        _row = Math.Max(_row, height + Gap * 2);
        _cells.Add((area, paint));
        return new(area.Left / size, area.Top / size, (float)width / size, (float)height / size);
    }

    public Texture Paint() => Painting.Of(size, size, canvas =>
    {
        canvas.Clear(ground ?? SKColors.White);
        foreach (var (area, paint) in _cells)
        {
            canvas.Save();
            canvas.ClipRect(SKRect.Inflate(area, Gap, Gap));
            paint(canvas, area);
            canvas.Restore();
        }
    });
}
