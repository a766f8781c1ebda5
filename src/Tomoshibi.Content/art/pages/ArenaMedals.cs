/*
 * Makes four pictures, ArenaMedal1 to ArenaMedal4, from a list of metals whose order is the
 * ranking. Medal draws back to front: ribbons, a pointed rim, the face, then the sign on it. The
 * index alone decides what differs between them besides the metal.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The medals of the arena's ranking: for the first, the second and the third place, and for those who come next.</summary>
static class ArenaMedals
{
    static readonly SKColor[] s_metals = [Matter.Gold, Matter.Silver, Matter.Copper, new(0x84, 0x80, 0x94)];

    public static IEnumerable<Picture> All => s_metals.Select(static (metal, index) =>
        new Picture($"ArenaMedal{index + 1}", 72, 72, 0, (canvas, area) => Paint(canvas, area, medal => Medal(medal, index, metal))));

    static void Medal(SKCanvas canvas, int index, SKColor metal)
    {
        // The ribbons go first, as the rim has to cover their upper ends.
        canvas.Solid("M-104 60 L-24 90 L-62 190 L-88 156 L-136 158 Z M104 60 L24 90 L62 190 L88 156 L136 158 Z", Matter.Lacquer, 7);
        Line(canvas, "M-82 92 L-104 140 M82 92 L104 140", 12, Matter.Gold.Lighter(0.3f));
        // Flames all around for the best.
        using (var rim = Brush.Star(0, -24, index == 0 ? 172 : 158, 136, index < 3 ? 16 : 24)) canvas.Metal(rim, metal, 7);
        // The rim's valleys lie at 136, so at least 26 of metal stays visible around the face.
        using (var face = Brush.Circle(0, -24, 110))
        {
            canvas.Fill(face, Brush.Across(face.Bounds, metal.Shaded(0.5f), metal, metal.Lighter(0.45f)));
            canvas.InnerShadow(face, 14, metal.Shaded(0.75f).WithAlpha(170));
            canvas.Stroke(face, 6, metal.Shaded(0.8f));
        }

        // Indices 0 to 2 show 1 to 3; the last medal stands for several places and gets a flame
        // instead.
        if (index < 3) Writing.Write(canvas, $"{index + 1}", 0, -24, 176, SKColors.White, metal.Shaded(0.85f));
        else
        {
            using var flame = Symbols.Flame(new(-84, -108, 84, 60));
            canvas.Solid(flame, new(0xe8, 0xe4, 0xf4), 9);
        }

        if (index == 0) canvas.Glint(-92, -114, 54);
    }
}
