namespace Tomoshibi;

/// <summary>What the lines of a skill's band are: the streaks that rush by, its edges, and the light that cuts it open and closes it.</summary>
static class BandLight
{
    const int Streaks = 64;
    const int Splinters = 12;

    static readonly Color s_cream = Color.FromHex("#fff6dc");
    static readonly Color s_dark = Color.FromHex("#1c0c28");

    /// <summary>They run along the wedge, and shorter ones beside its edges.</summary>
    public static void AddStreaks(this BandLines lines, SkillBandLook look, float frame, Slant upper, Slant lower)
    {
        var bright = Color.Lerp(look.Light, Color.White, 0.8f);
        for (var i = 0; i < Streaks; i++)
        {
            var length = 260 + 620 * Golden(i, 0.382f);
            var color = i % 3 == 2 ? s_dark.WithAlpha(0.3f) : bright.WithAlpha(0.28f + 0.5f * Golden(i, 0.27f));
            lines.AddStreak(
                Slant.Between(upper, lower, Golden(i, 0.618f)), Passing(i, frame, length, 130 + 90 * Golden(i, 0.17f)),
                length, 1 + 6 * MathF.Pow(Golden(i, 0.755f), 3), color);
        }

        for (var i = 0; i < Splinters; i++)
        {
            var (length, beside) = (60 + 120 * Golden(i, 0.382f), Golden(i, 0.27f));
            // Fewer above the band, and close to it: there stands what the person says.
            lines.AddStreak(
                Slant.Between(upper, lower, i % 3 == 0 ? -0.02f - 0.02f * beside : 1.06f + 0.07f * beside), Passing(i, frame, length, 170),
                length, 3 + 3 * Golden(i, 0.755f), i % 3 == 0 ? look.Light : s_cream);
        }
    }

    /// <param name="outside">-1 above the band, 1 below it.</param>
    public static void AddEdge(this BandLines lines, SkillBandLook look, Slant edge, int outside)
    {
        lines.AddThrough(edge, 0, 9, 21, s_dark);
        lines.AddThrough(edge, 0, 4, 11, s_cream);
        lines.AddThrough(edge with { Fall = edge.Fall + outside * 0.006f }, outside * 11, 2, 5, look.Light);
    }

    /// <summary>The first light, from the right to the left.</summary>
    /// <param name="way">How far it has come.</param>
    public static void AddCut(this BandLines lines, SkillBandLook look, float way, float width)
    {
        var middle = BandShape.Between(0.5f);
        var (right, left) = (Point(BandShape.Right), Point(float.Lerp(BandShape.Right, BandShape.Left, way)));
        lines.Add(left, right, 4, 22 * width, look.Light);
        lines.Add(left, right, 0, 11 * width, Color.White);

        Vector2 Point(float x) => new(x, middle.At(x));
    }

    /// <summary>Closes over everything like a shutter.</summary>
    public static void AddFire(this BandLines lines, SkillBandLook look, Slant line)
    {
        lines.AddThrough(line, 0, 26, 34, look.Light.WithAlpha(0.5f));
        lines.AddThrough(line, 0, 8, 13, Color.Lerp(look.Light, Color.White, 0.85f));
    }

    static void AddThrough(this BandLines lines, Slant line, float below, float width, float endWidth, Color color) =>
        lines.Add(new(BandShape.Left, line.At(BandShape.Left) + below), new(BandShape.Right, line.At(BandShape.Right) + below), width, endWidth, color);

    /// <summary>Where something is that comes from the right again and again.</summary>
    static float Passing(int index, float frame, float length, float speed)
    {
        var way = BandShape.Right - BandShape.Left + length;
        return BandShape.Left - length + Maths.Repeat(Golden(index, 0.618f * 3) * way - frame * speed, way);
    }

    static float Golden(int index, float step) => index * step % 1;
}
