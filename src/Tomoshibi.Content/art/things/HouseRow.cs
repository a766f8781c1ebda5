/*
 * Gathers a row of houses into one path builder per colour, then paints them in a few fills. Add
 * and AddLamp only collect shapes and take their chances from the random numbers handed in.
 * Nothing reaches the canvas before the instance's Paint, which detaches the builders and so has
 * to come after the last Add. The static Paint does all of this for an unbroken stretch of houses;
 * a caller that must leave gaps fills an instance itself.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The houses of a town that are equally far away. They are too many to paint one by one, so all that has the same colour
/// becomes one path.
/// </summary>
/// <param name="y">Of their feet.</param>
/// <param name="away">How many times as far as the nearest ones.</param>
sealed class HouseRow(Random random, float y, float away, TownHour hour)
{
    readonly float _size = 1 / away;
    /// <summary>
    /// The share of haze in the colours: none up to 1.5 times the nearest distance, 0.33 at 3
    /// times, and 0.7 from about 4.7 times on.
    /// </summary>
    readonly float _far = Math.Clamp((away - 1.5f) / 4.6f, 0, 0.7f);
    readonly SKPathBuilder[] _walls = [.. hour.Walls.Select(static _ => new SKPathBuilder())];
    readonly SKPathBuilder[] _roofs = [.. hour.Roofs.Select(static _ => new SKPathBuilder())];
    readonly SKPathBuilder _tiles = new();
    readonly SKPathBuilder _trees = new();
    readonly SKPathBuilder _lights = new();
    readonly SKPathBuilder _shine = new();

    /// <summary>In the evening, when most of them are lit.</summary>
    public HouseRow(Random random, float y, float away) : this(random, y, away, TownHour.Evening) { }

    /// <summary>
    /// The last colour is kept for dark houses: random.Next(Dark) stops before it. Roofs use the
    /// same index, so an hour needs as many roof colours as wall colours.
    /// </summary>
    int Dark => hour.Walls.Length - 1;

    /// <summary>One house beside the other.</summary>
    /// <param name="lit">How many of them are, from 0 to 1.</param>
    public static void Paint(SKCanvas canvas, Random random, float from, float to, float y, float away, float lit = 1, TownHour? hour = null)
    {
        var row = new HouseRow(random, y, away, hour ?? TownHour.Evening);
        for (var x = from; x < to;)
        {
            var width = (17 + random.Next(13)) / away;
            // NextSingle stays below 1, so with lit = 1 no house is dark.
            row.Add(x, width, isDark: random.NextSingle() > lit);
            x += width + random.Next(4) / away;
        }

        row.Paint(canvas);
    }

    public void AddLamp(float x)
    {
        _shine.AddCircle(x, y - 4 * _size, 4.4f * _size);
        _lights.AddCircle(x, y - 4 * _size, 1.5f * _size);
    }

    /// <summary>A house, now and then a tower or some trees.</summary>
    public void Add(float left, float width, bool isDark)
    {
        var low = y + random.Next(3) * _size;
        if (random.Next(10) == 0)
        {
            // The four crowns stand 5, 10, 8 and 6 units high, whatever the width. Dark ones join
            // the dark roofs, so that they get the colour of darkness and not that of leaves.
            for (var i = 0; i < 4; i++) (isDark ? _roofs[Dark] : _trees).AddCircle(left + (4 + i * 4) * _size, low - (5 + i * 5 % 7) * _size, 5.4f * _size);
            return;
        }

        var floors = random.Next(9) == 0 ? 2 : 1;
        // A tower has two floors on half the width. The walls reach 3 units below the feet.
        var area = new SKRect(left, low - (floors * 10 + random.Next(5)) * _size, left + width / floors, low + 3 * _size);
        _walls[isDark ? Dark : random.Next(Dark)].AddRect(area);
        AddRoof(_roofs[isDark ? Dark : random.Next(Dark)], area, (7 + random.Next(4)) * _size);
        // A window is lit in 32 of 40 cases, in a dark house in 1 of 40. They stop 4 units before
        // the right wall, as one is 3.2 wide.
        for (var floor = 0; floor < floors; floor++)
            for (var x = left + 2.4f * _size; x < area.Right - 4 * _size; x += 5 * _size)
                if (random.Next(40) > (isDark ? 38 : 7)) AddWindow(SKRect.Create(x, low - (8 + floor * 9) * _size, 3.2f * _size, 4.4f * _size));
    }

    void AddWindow(SKRect window)
    {
        _lights.AddRect(window);
        _shine.AddRect(SKRect.Inflate(window, 1.6f * _size, 1.6f * _size));
    }

    void AddRoof(SKPathBuilder roof, SKRect house, float high)
    {
        var (eave, top) = (3.4f * _size, house.Top - high);
        roof.AddPoly(
        [
            new(house.Left - eave, house.Top + _size), new(house.Left + 2 * _size, house.Top - high * 0.5f), new(house.Left + 4 * _size, top),
            new(house.Right - 4 * _size, top), new(house.Right - 2 * _size, house.Top - high * 0.5f), new(house.Right + eave, house.Top + _size),
        ], true);
        // The lines spread towards the eaves: one that starts 10 units right of the middle ends 12
        // units right of it.
        for (var x = house.Left + 6 * _size; x < house.Right - 4 * _size; x += 3.4f * _size)
        {
            _tiles.MoveTo(x, top);
            _tiles.LineTo(x + (x - house.MidX) * 0.2f, house.Top);
        }
    }

    public void Paint(SKCanvas canvas)
    {
        // Trees come first and lie behind the houses; the lights come last, over their own shine.
        using (var trees = _trees.Detach()) canvas.Fill(trees, Brush.Down(trees.Bounds, [.. hour.Trees.Select(color => Palette.Mix(color, hour.Haze, _far))]));
        Fill(canvas, _walls, hour.Walls, 0, 0.4f);
        Fill(canvas, _roofs, hour.Roofs, 0.14f, 0.3f);
        using (var tiles = _tiles.Detach())
            if (away < 2.6f) canvas.Edge(tiles, 0.7f * _size, hour.Edge.WithAlpha(150));
        using (var shine = _shine.Detach()) canvas.Fill(shine, hour.Shine);
        using (var lights = _lights.Detach()) canvas.Fill(lights, Brush.Down(lights.Bounds, hour.Window));
    }

    void Fill(SKCanvas canvas, SKPathBuilder[] parts, SKColor[] colors, float lighter, float darker)
    {
        using var outlines = new SKPathBuilder();
        for (var i = 0; i < parts.Length; i++)
        {
            using var path = parts[i].Detach();
            // Dark houses take a fifth less haze, so they still stand out as dark far away.
            var color = Palette.Mix(colors[i], hour.Haze, i == Dark ? _far * 0.8f : _far);
            canvas.Fill(path, Brush.Down(path.Bounds, color.Lighter(lighter), color.Darker(darker)));
            outlines.AddPath(path);
        }

        using var edges = outlines.Detach();
        // Drawn after the last fill, so that no colour covers the edges of another. Farther rows
        // go without.
        if (away < 3.6f) canvas.Edge(edges, _size, hour.Edge.WithAlpha(200));
    }
}
