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

    readonly List<(SKRectI Place, Action<SKCanvas, SKRect> Paint)> _cells = [];

    /// <summary>Each cell takes the uppermost place that is still free, whatever came before it.</summary>
    /// <param name="paint">Gets the cell's area, and should paint a little beyond it.</param>
    public Cell Add(int width, int height, Action<SKCanvas, SKRect> paint)
    {
        var free =
            from top in _cells.Select(static cell => cell.Place.Bottom).Prepend(0).Order()
            from left in _cells.Select(static cell => cell.Place.Right).Prepend(0).Order()
            let place = SKRectI.Create(left, top, width + Gap * 2, height + Gap * 2)
            where place.Right <= size && place.Bottom <= size && !_cells.Exists(cell => cell.Place.IntersectsWith(place))
            select place;
        _cells.Add((free.Cast<SKRectI?>().FirstOrDefault() ?? throw new InvalidOperationException("The model's picture is full."), paint));
        var area = AreaOf(_cells[^1].Place);
        return new(area.Left / size, area.Top / size, area.Width / size, area.Height / size);
    }

    public Texture Paint() => Painting.Of(size, size, canvas =>
    {
        canvas.Clear(ground ?? SKColors.White);
        foreach (var (place, paint) in _cells)
        {
            canvas.Save();
            canvas.ClipRect(place);
            paint(canvas, AreaOf(place));
            canvas.Restore();
        }
    });

    static SKRect AreaOf(SKRectI place) => SKRect.Inflate(place, -Gap, -Gap);
}
