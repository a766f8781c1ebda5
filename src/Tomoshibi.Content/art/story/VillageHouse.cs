using SkiaSharp;
using static Tomoshibi.Content.Art.Household;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>A house of 灯守の里 under its roof of reed, on its origin and 116 wide. Its windows are painted later, when the night has fallen on it.</summary>
static class VillageHouse
{
    public static void Paint(SKCanvas canvas)
    {
        Line(canvas, "M-60 2 H64", 8, Edge.WithAlpha(150), 4);
        Shape(canvas, "M-58 0 V-56 H58 V0 Z", Paper.Darker(0.1f), Paper.Darker(0.35f), 1.6f);
        Shape(canvas, "M-58 -2 H58 V-16 H-58 Z", Wood, Wood.Darker(0.4f), 1.2f);
        foreach (var post in new[] { -58, -22, 14, 52 }) Shape(canvas, $"M{post} 0 V-56 h6 V0 Z", Wood, Wood.Darker(0.4f), 1.2f);
        Roof(canvas, -46, 84, 44, 50, 15);
    }

    /// <param name="windows">Where those that one sees begin.</param>
    public static void Light(SKCanvas canvas, int[] windows)
    {
        foreach (var left in windows)
        {
            canvas.Glow(left + 14, -28, 70, Palette.Flame, 0.5f);
            Shape(canvas, $"M{left} -18 V-40 h28 V-18 Z", Palette.FlameHeart, Palette.Flame, 1.2f);
            var bars = $"M{left} -29 h28";
            for (var bar = left + 4; bar < left + 28; bar += 4) bars += $"M{bar} -18 V-40";
            Line(canvas, bars, 1, Wood.Darker(0.6f));
            FlatGlow(canvas, left + 14, 8, 60, 0.2f, Palette.Flame, 0.5f);
        }
    }

    /// <summary>Its layers show where they are cut.</summary>
    /// <param name="low">Where the eaves end.</param>
    /// <param name="half">From the middle to the end of the eaves.</param>
    /// <param name="ridge">From the middle to the end of the ridge.</param>
    public static void Roof(SKCanvas canvas, float low, float half, float ridge, float high, float thick)
    {
        // From −1 at the left to 1 at the right, and from the ridge down to the eaves.
        SKPoint On(float aside, float down) => new(
            aside * (ridge + (half - ridge) * (0.66f * down + 0.34f * down * down)),
            low - thick - high * (1 - down) + high * 0.1f * aside * aside * down);
        var random = new Random(3);
        var eaves = Enumerable.Range(-12, 25).Select(i => On(i / 12f, 1)).ToArray();
        for (var layer = 4; layer >= 0; layer--)
        {
            var (depth, tone) = (thick * (layer + 1) / 5, Straw.Darker(0.16f + layer * 0.06f + layer % 2 * 0.16f));
            using var cut = Brush.Polygon([.. eaves, .. eaves.Reverse().Select(point => new SKPoint(point.X * (1 - layer * 0.01f), point.Y + depth))]);
            canvas.Fill(cut, tone);
            canvas.Stroke(cut, 1, tone.Darker(0.4f));
        }

        var ends = "";
        for (var i = 0; i < half * 0.9f; i++)
        {
            var end = On(random.NextSingle() * 1.96f - 0.98f, 1);
            ends += $"M{end.X} {end.Y + random.NextSingle() * thick * 0.7f} v{thick * 0.16f}";
        }

        Line(canvas, ends, 1, Straw.Darker(0.65f).WithAlpha(170));
        using var slope = Brush.Polygon([On(-1, 0), On(1, 0), On(1, 0.25f), On(1, 0.5f), On(1, 0.75f), .. eaves.Reverse(), On(-1, 0.75f), On(-1, 0.5f), On(-1, 0.25f)]);
        canvas.Fill(slope, Brush.Down(slope.Bounds, Straw.Darker(0.3f), Straw.Darker(0.1f)));
        var reeds = new[] { "", "", "" };
        for (var i = 0; i < half * 3; i++)
        {
            var (aside, down) = (random.NextSingle() * 2 - 1, random.NextSingle() * 0.86f);
            var (from, to) = (On(aside, down), On(aside, down + 0.14f));
            reeds[i % 13 == 0 ? 2 : i % 3 / 2] += $"M{from.X} {from.Y} L{to.X} {to.Y}";
        }

        Line(canvas, reeds[0], 1, Straw.Darker(0.6f).WithAlpha(150));
        Line(canvas, reeds[1], 1, Straw.Lighter(0.3f).WithAlpha(170));
        Line(canvas, reeds[2], 2.6f, Moss.WithAlpha(170));
        canvas.Stroke(slope, 1.6f, Edge);
        using var bark = Brush.Polygon(On(-1.04f, 0.1f), On(-1.02f, -0.1f), On(1.02f, -0.1f), On(1.04f, 0.1f));
        canvas.Fill(bark, Wood.Darker(0.5f));
        canvas.Stroke(bark, 1.6f, Edge);
        for (var i = -3; i < 4; i++)
        {
            var (top, foot, lean) = (On(i / 3.2f, -0.2f), On(i / 3.2f, 0.2f), high * 0.06f);
            Rod(canvas, $"M{top.X - lean} {top.Y} L{foot.X + lean} {foot.Y} M{top.X + lean} {top.Y} L{foot.X - lean} {foot.Y}", high * 0.035f, Straw.Darker(0.1f), Edge);
        }
    }
}
