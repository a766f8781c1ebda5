using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A part of a tree: trunk, bough or root, along one curve.</summary>
readonly record struct Bough(SKPoint From, SKPoint Leaving, SKPoint Arriving, SKPoint To, float Thick, float Thin)
{
    public float Width(float t) => Thick + (Thin - Thick) * t;

    public SKPath Outline() => Ribbon.Along(From, Leaving, Arriving, To, Width);

    /// <param name="aside">From one edge (−1) to the other (1).</param>
    public SKPoint At(float t, float aside)
    {
        var middle = Ribbon.At(From, Leaving, Arriving, To, t);
        var ahead = Ribbon.At(From, Leaving, Arriving, To, t + 0.01f) - middle;
        var away = aside * Width(t) / 2 / ahead.Length;
        return middle + new SKPoint(-ahead.Y * away, ahead.X * away);
    }
}

/// <summary>Trees that one sees from near: with bark, a shaded side and an edge that catches the light.</summary>
static class OldTree
{
    static readonly SKColor s_edge = new(0x10, 0x0a, 0x22);

    /// <param name="bark">From the top of the picture down.</param>
    /// <param name="side">Where the light comes from: −1 is left, 1 is right.</param>
    /// <param name="rim">How broad the lit edge is.</param>
    public static void Paint(SKCanvas canvas, Random random, IReadOnlyList<Bough> boughs, SKColor[] bark, SKColor light, float side, float rim)
    {
        using var tree = Brush.Joined(boughs.Select(static bough => bough.Outline()));
        canvas.Stroke(tree, 5, s_edge);
        canvas.Fill(tree, Brush.Down(new(0, -220, 0, 170), bark));
        canvas.FillBeyond(tree, new(side * rim * 4, -rim), s_edge.WithAlpha(130));
        canvas.Within(tree, trunk => Bark(trunk, random, boughs));
        canvas.FillBeyond(tree, new(-side * rim, rim * 0.5f), light);
    }

    /// <summary>It breaks into plates.</summary>
    static void Bark(SKCanvas canvas, Random random, IReadOnlyList<Bough> boughs)
    {
        using var builder = new SKPathBuilder();
        foreach (var bough in boughs)
        {
            var lanes = (int)(bough.Thick / 11);
            for (var lane = 0; lane <= lanes; lane++)
                for (var t = 0f; t < 1; t += 0.05f)
                {
                    builder.MoveTo(On(t, lane));
                    builder.LineTo(On(t + 0.05f, lane));
                    if (random.Next(3) == 0) builder.LineTo(On(t + 0.07f, lane + 1));
                }

            SKPoint On(float t, int lane) => bough.At(t, (lane + 0.2f * MathF.Sin(t * 60 + lane * 2)) / lanes * 2 - 1);
        }

        using var cracks = builder.Detach();
        canvas.Stroke(cracks, 1.6f, s_edge.WithAlpha(150));
    }
}
