/*
 * Draws the empty stair and then five people climbing it, seen from behind. The table holds a step
 * and a sideways offset for each, which StoneStair.At turns into a place and a size.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The company climbs between the lanterns of a thousand wishes. Whoever is fastest waves, whoever is loudest calls.</summary>
static class Ascent
{
    static readonly Light s_lanterns = Light.Ahead(Palette.FlameHeart);

    // From far to near.
    static readonly (Human Who, int Step, float Aside, Reach Left, Reach Right)[] s_company =
    [
        (Cast.Sota, 22, 0.2f, Reach.Hip, Reach.Up),
        (Cast.Ken, 14, -0.2f, Reach.Mouth, Reach.Mouth),
        (Cast.Mio, 9, 0.6f, Reach.Down, Reach.Staff),
        (Cast.Gen, 6, -0.5f, Reach.Down, Reach.Down),
        (Cast.Akari, 1, 0.06f, Reach.Out, Reach.Up),
    ];

    public static Action<SKCanvas> Paint { get; } = Scenery.Once(static canvas =>
    {
        StoneStair.Empty(canvas);
        Scenery.Still(canvas, new(-160, -160, 160, 240), static company =>
        {
            // The table's order is the drawing order: steps fall from 22 to 1, so nearer people
            // cover farther ones. A new entry belongs where its step fits.
            foreach (var (who, step, aside, left, right) in s_company)
            {
                var (x, y, size) = StoneStair.At(step, aside);
                // The shade goes first, to lie beneath the feet, and shrinks with the same size as
                // the figure.
                Scenery.Shade(company, x, y, 50 * size, new(0x10, 0x0e, 0x28));
                FromBehind.Draw(company, who, x, y, size * 0.86f, s_lanterns, left, right);
            }
        });
    });
}
