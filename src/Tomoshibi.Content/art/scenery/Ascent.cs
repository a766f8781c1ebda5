using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The company climbs between the lanterns of a thousand wishes. Whoever is fastest waves, whoever is loudest calls.</summary>
static class Ascent
{
    static readonly Light s_lanterns = Light.Ahead(Palette.FlameHeart);

    // From far to near.
    static readonly (int Series, int Step, float Aside, Reach Left, Reach Right)[] s_company =
    [
        (100300, 22, 0.2f, Reach.Hip, Reach.Up),
        (100500, 14, -0.2f, Reach.Mouth, Reach.Mouth),
        (100400, 9, 0.6f, Reach.Down, Reach.Staff),
        (100200, 6, -0.5f, Reach.Down, Reach.Down),
        (100100, 1, 0.06f, Reach.Out, Reach.Up),
    ];

    public static Action<SKCanvas> Paint { get; } = Scenery.Once(static canvas =>
    {
        StoneStair.Empty(canvas);
        Scenery.Still(canvas, new(-160, -160, 160, 240), static company =>
        {
            foreach (var (series, step, aside, left, right) in s_company)
            {
                var (x, y, size) = StoneStair.At(step, aside);
                Scenery.Shade(company, x, y, 50 * size, new(0x10, 0x0e, 0x28));
                FromBehind.Draw(company, series, x, y, size * 0.86f, s_lanterns, left, right);
            }
        });
    });
}
