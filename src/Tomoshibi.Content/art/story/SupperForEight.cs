/*
 * Paints a supper seen from above one side of the fire, once with full bowls and once with empty
 * ones. Both pictures take the same path and differ only in the flag that reaches each bowl.
 * Things are drawn from back to front, with the night laid over them at the end.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Seven sit round the fire, and eight bowls stand there.</summary>
static class SupperForEight
{
    /// <summary>
    /// One for each of the seats 0 to 6. Seat 7 has none, and the check in Place keeps it from
    /// reading past the end.
    /// </summary>
    static readonly SKColor[] s_cushions =
        [new(0x50, 0x6c, 0xa8), new(0xb8, 0x54, 0x50), new(0xe0, 0xb8, 0x84), new(0x60, 0x94, 0x80), new(0xd8, 0x88, 0x54), new(0x88, 0x68, 0xa8), new(0x60, 0x94, 0x80)];

    static readonly SKColor s_earth = new(0x8c, 0x64, 0x60);

    public static Action<SKCanvas> Served { get; } = Once(static canvas => Paint(canvas, isEmpty: false));

    public static Action<SKCanvas> Eaten { get; } = Once(static canvas => Paint(canvas, isEmpty: true));

    static void Paint(SKCanvas canvas, bool isEmpty)
    {
        // The fixed seed gives both pictures the same earth, so only the bowls change between
        // them.
        var random = new Random(41);
        Sky(canvas, s_earth.Darker(0.6f), s_earth, s_earth.Darker(0.2f));
        for (var i = 0; i < 220; i++)
        {
            var (x, y, half) = (random.Next(-480, 480), random.Next(-210, 220), 4 + random.Next(20));
            Line(canvas, $"M{x - half} {y} Q{x} {y - 3} {x + half} {y + random.Next(-2, 3)}", 1 + random.NextSingle() * 2, (random.Next(3) == 0 ? s_earth.Lighter(0.25f) : s_earth.Darker(0.35f)).WithAlpha(110));
        }

        FlatGlow(canvas, 0, -30, 380, 0.45f, Palette.Flame, 0.9f);
        // Those behind the fire first.
        foreach (var i in new[] { 0, 7, 1, 6 }) Place(canvas, i, isEmpty);
        // Between the two halves of the ring, so it covers what is behind it and is covered by
        // what is in front.
        canvas.At(0, -14, 1.05f, RainyCamp.Fireplace);
        foreach (var i in new[] { 2, 5, 3, 4 }) Place(canvas, i, isEmpty);
        Nightfall(canvas, new(0, -30), new(520, 300), new(0xff, 0xf0, 0xdc), new(0xc0, 0xa0, 0xc4), new(0x50, 0x50, 0x98));
    }

    /// <summary>Clockwise round the fire, from behind it at the right.</summary>
    static void Place(SKCanvas canvas, int number, bool isEmpty)
    {
        // Half a step keeps seats off the axis. Seat 0 is at 22.5 degrees, which gives x 90 and y
        // -138, behind the fire at the right.
        var (sin, cos) = MathF.SinCos(MathF.Tau * (number + 0.5f) / 8);
        var (x, y) = (sin * 236, -44 - cos * 102);
        // Nobody knows whose the last one is.
        if (number < 7) canvas.At(x * 1.2f + MathF.Sign(x) * 16, y + (cos > 0 ? -4 : 30), 1 + y * 0.003f, cushion => Household.Cushion(cushion, s_cushions[number]));
        // Lower means nearer and larger: the scale is about 0.79 at y -138 and 1.35 at y 50.
        canvas.At(x * (cos > 0 ? 0.78f : 0.88f), y + (cos > 0 ? 6 : -12), 1.2f + y * 0.003f, bowl => Household.Soup(bowl, isEmpty));
    }
}
