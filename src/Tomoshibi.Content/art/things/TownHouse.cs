using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A house of the lantern town, seen from over the roofs: in metres, and with every tile that one can make out.</summary>
/// <param name="Wall">How high the eaves are.</param>
/// <param name="IsAcross">Its ridge runs from left to right, not away from us.</param>
/// <param name="Light">How many of its windows are lit, up to 1.</param>
sealed record TownHouse(float Left, float Right, float Near, float Far, float Wall, float Ridge, bool IsAcross, SKColor Tiles, SKColor Plaster, float Light)
{
    const float Eaves = 0.6f;
    const float Storey = 2.7f;

    /// <summary>How far from the picture's middle a house can be and still be seen.</summary>
    const float Edge = 450;

    static readonly SKColor s_edge = new(0x0c, 0x0a, 0x24);
    static readonly SKColor s_haze = new(0x88, 0x68, 0xa4);
    static readonly SKColor s_alley = new(0xff, 0xa8, 0x60);
    static readonly SKColor s_gloom = new(0x40, 0x40, 0x88);
    static readonly SKColor[] s_tiles = [new(0x58, 0x68, 0xb8), new(0x40, 0x78, 0xa0), new(0x78, 0x5c, 0xa8), new(0x50, 0x5c, 0xa0), new(0xa8, 0x60, 0x78)];
    static readonly SKColor[] s_walls = [new(0x98, 0x70, 0x74), new(0xb8, 0x98, 0x90), new(0x80, 0x58, 0x60)];

    // Where a roof is measured: down a slope, and along its eaves.
    static readonly float[] s_downs = [0, 0.25f, 0.5f, 0.75f, 1];
    static readonly float[] s_ends = [-1, -0.8f, -0.4f, 0.4f, 0.8f, 1];

    float Middle => IsAcross ? (Near + Far) / 2 : (Left + Right) / 2;

    /// <summary>Where the street is, to which it opens.</summary>
    float Front => Left + Right < 0 ? Right : Left;

    /// <summary>What shines on it from below.</summary>
    SKColor Alley => Light > 0 ? s_alley : s_gloom;

    /// <summary>All houses on both sides of a street and behind them, as far as one sees them. The farthest comes first.</summary>
    /// <param name="half">Of the street's width.</param>
    /// <param name="bend">How far it has turned to the right, so far away.</param>
    /// <param name="light">How many of a house's windows are lit, by where its left side is.</param>
    public static IEnumerable<TownHouse> Street(Random random, Perspective view, float half, float first, float last, Func<float, float> bend, Func<float, float> light)
    {
        var houses = new List<TownHouse>();
        for (var column = 0; column < 14; column++)
            foreach (var side in new[] { -1, 1 })
                for (var near = first + random.NextSingle() * 2; near < last; near = houses[^1].Far + (random.Next(3) == 0 ? 2.6f : 1))
                {
                    var (inner, width) = (half + 0.3f + column * 10.4f + random.NextSingle() * 0.8f, 7 + random.NextSingle() * 2.6f);
                    var left = bend(near) + (side < 0 ? -inner - width : inner);
                    // Those right before us are low, so that one sees the others.
                    houses.Add(Build(random, left, left + width, near, isLow: near < first + 3, light(left)));
                }

        return houses.Where(house => MathF.Abs(house.Left + house.Right) / 2 * view.Focus / house.Far < Edge)
            .OrderByDescending(static house => house.Near).ThenByDescending(static house => MathF.Abs(house.Left + house.Right));
    }

    static TownHouse Build(Random random, float left, float right, float near, bool isLow, float light)
    {
        var wall = isLow ? 3.6f : 4.2f + random.Next(3) * 1.2f;
        return new(left, right, near, near + 6 + random.NextSingle() * 5, wall, wall + 2.2f + random.NextSingle() * 0.8f,
            isLow || random.Next(5) < 3, s_tiles[random.Next(s_tiles.Length)], s_walls[random.Next(s_walls.Length)], light);
    }

    public void Paint(SKCanvas canvas, Perspective view, Random random)
    {
        var (far, metre) = (Math.Clamp((Near - 24) / 120, 0, 0.66f), view.Focus / Near);
        Walls(canvas, view, random, far, metre);
        if (IsAcross)
        {
            Slope(canvas, view, 0, far, metre);
            return;
        }

        // The slope that looks away from us comes first, if one sees it at all.
        var side = Left + Right < 0 ? -1 : 1;
        Slope(canvas, view, side, far, metre);
        Slope(canvas, view, -side, far, metre);
    }

    /// <summary>From the ridge (0) to the eaves (1), and along them from −1 to 1. Near the eaves it is flatter, and its corners rise.</summary>
    SKPoint OnRoof(Perspective view, int side, float along, float down)
    {
        var up = Ridge - (Ridge - Wall + 0.2f) * (1.3f * down - 0.3f * down * down) + 0.3f * MathF.Pow(MathF.Abs(along), 5) * down;
        return side == 0
            ? view.Point(Between(Left - Eaves, Right + Eaves), up, Middle + (Near - Eaves - Middle) * down)
            : view.Point(Middle + ((side < 0 ? Left - Eaves : Right + Eaves) - Middle) * down, up, Between(Near - Eaves, Far + Eaves));

        float Between(float from, float to) => from + (to - from) * (along + 1) / 2;
    }

    void Slope(SKCanvas canvas, Perspective view, int side, float far, float metre)
    {
        using var slope = Brush.Polygon([
            .. s_downs.Select(down => OnRoof(view, side, -1, down)), .. s_ends.Select(along => OnRoof(view, side, along, 1)),
            .. s_downs.Reverse().Select(down => OnRoof(view, side, 1, down)),
        ]);
        var tone = Palette.Mix(Tiles.Darker(side > 0 ? 0.34f : 0), s_haze, far);
        canvas.Fill(slope, Brush.Down(slope.Bounds, tone.Lighter(0.24f), tone, tone.Darker(0.36f)));
        if (metre > 7) Rows(canvas, view, side, metre, tone);
        if (metre > 5) canvas.Edge(slope, MathF.Max(0.7f, metre * 0.05f), s_edge.WithAlpha((byte)(240 - far * 200)));
        // The alleys shine on the eaves.
        using (var eaves = Line([.. s_ends.Select(along => OnRoof(view, side, along, 1))])) canvas.Stroke(eaves, MathF.Max(0.8f, metre * 0.12f), Palette.Mix(Alley, tone, 0.35f));
        using (var gable = Line([.. s_downs.Select(down => OnRoof(view, side, side == 0 && Left + Right < 0 ? 1 : -1, down))]))
            if (metre > 7) canvas.Stroke(gable, metre * 0.14f, Palette.Mix(new(0xd0, 0x98, 0x80), tone, 0.3f));
        using var ridge = Line([OnRoof(view, side, -1, 0), OnRoof(view, side, 1, 0)]);
        canvas.Stroke(ridge, metre * 0.42f, s_edge.WithAlpha((byte)(255 - far * 200)));
        canvas.Stroke(ridge, metre * 0.28f, tone.Lighter(0.12f));
        if (metre > 9) canvas.Stroke(ridge, metre * 0.07f, tone.Lighter(0.55f));
    }

    /// <summary>Of tiles, with round ends.</summary>
    void Rows(SKCanvas canvas, Perspective view, int side, float metre, SKColor tone)
    {
        var length = side == 0 ? Right - Left : Far - Near;
        using SKPathBuilder lines = new(), ends = new();
        for (var at = 0.4f; at < length; at += MathF.Max(0.5f, 5 / metre))
        {
            var along = at / length * 2 - 1;
            lines.AddPoly([OnRoof(view, side, along, 0), OnRoof(view, side, along, 0.5f), OnRoof(view, side, along, 1)], false);
            var end = OnRoof(view, side, along, 1);
            ends.AddCircle(end.X, end.Y, metre * 0.12f);
        }

        if (metre > 16)
            for (var down = 0.17f; down < 1; down += 0.17f) lines.AddPoly([.. s_ends.Select(along => OnRoof(view, side, along, down))], false);
        using var columns = lines.Detach();
        canvas.Edge(columns, MathF.Max(0.6f, metre * 0.05f), tone.Darker(0.6f).WithAlpha(170));
        if (metre < 12) return;

        using var tiles = ends.Detach();
        canvas.Edge(tiles, metre * 0.1f, s_edge);
        canvas.Fill(tiles, Palette.Mix(tone, Alley, 0.3f));
    }

    static SKPath Line(SKPoint[] points)
    {
        using var line = new SKPathBuilder();
        line.AddPoly(points, false);
        return line.Detach();
    }

    void Walls(SKCanvas canvas, Perspective view, Random random, float far, float metre)
    {
        var tone = Palette.Mix(Plaster, s_haze, far);
        Face(tone.Lighter(0.1f), [(Front, 0, Near), (Front, Wall, Near), .. IsAcross ? new[] { (Front, Ridge - 0.3f, Middle) } : [], (Front, Wall, Far), (Front, 0, Far)]);
        Face(tone, [(Left, 0, Near), (Left, Wall, Near), .. IsAcross ? [] : new[] { (Middle, Ridge - 0.3f, Near) }, (Right, Wall, Near), (Right, 0, Near)]);
        Windows(canvas, view, random, metre);

        void Face(SKColor color, (float X, float Up, float Away)[] corners)
        {
            using var wall = Brush.Polygon([.. corners.Select(corner => view.Point(corner.X, corner.Up, corner.Away))]);
            canvas.Fill(wall, Brush.Down(wall.Bounds, color.Darker(0.5f), color.Darker(0.1f), Palette.Mix(color, Alley, 0.6f)));
        }
    }

    void Windows(SKCanvas canvas, Perspective view, Random random, float metre)
    {
        const float Width = 1.4f, Pitch = 1.8f;
        using SKPathBuilder panes = new(), bars = new();
        // Other houses hide the lower ones, unless they are near.
        for (var up = metre > 16 || Wall < Storey + 1.7f ? 0.9f : 0.9f + Storey; up < Wall - 0.8f; up += Storey)
        {
            for (var x = Left + 0.4f; x < Right - 1.2f; x += Pitch) Window(at => (x + at, Near), up);
            for (var away = Near + 0.4f; away < Far - 1.2f; away += Pitch) Window(at => (Front, away + at), up);
        }

        if (!IsAcross) Window(at => (Middle - Width / 2 + at, Near), Wall + 0.2f, 0.9f);
        using var lights = panes.Detach();
        canvas.Edge(lights, metre * 0.3f, Palette.Flame.WithAlpha(80));
        canvas.Fill(lights, Brush.Down(lights.Bounds, Palette.FlameHeart, Palette.Flame));
        using var grille = bars.Detach();
        if (metre > 8) canvas.Edge(grille, metre * 0.06f, s_edge.WithAlpha(200));

        // The wall says where something is that lies so far along the window.
        void Window(Func<float, (float X, float Away)> wall, float up, float high = 1.5f)
        {
            if (random.NextSingle() > Light) return;

            SKPoint On(float at, float rise) => view.Point(wall(at).X, up + rise, wall(at).Away);
            SKPoint[] frame = [On(0, 0), On(0, high), On(Width, high), On(Width, 0)];
            panes.AddPoly(frame, true);
            bars.AddPoly(frame, true);
            foreach (var at in new[] { 0.25f, 0.5f, 0.75f }) bars.AddPoly([On(Width * at, 0), On(Width * at, high)], false);
            bars.AddPoly([On(0, high / 2), On(Width, high / 2)], false);
        }
    }
}
