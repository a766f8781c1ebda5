using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Trees that one sees from near: with bark, a shaded side and an edge that catches the light.</summary>
static class OldTree
{
    static readonly SKColor s_edge = new(0x10, 0x0a, 0x22);

    /// <summary>A whole one, up to where nobody sees it any more, on roots that one has to climb over.</summary>
    /// <param name="side">Where the light comes from: −1 is left, 1 is right.</param>
    public static void Stand(SKCanvas canvas, Random random, (float X, float Foot, float Half) place, SKColor[] bark, SKColor light, float side)
    {
        var (x, foot, half) = place;
        var lean = random.Next(-12, 12);
        var boughs = new List<Bough> { new(new(x, foot), new(x - lean, foot - 130), new(x + lean, -190), new(x - lean, -400), half * 2.1f, half * 1.5f) };
        for (var root = -3; root < 4; root++)
        {
            var (from, reach) = (x + root * half * 0.22f, half * (0.6f + random.NextSingle() * 0.4f));
            boughs.Add(new(new(from, foot - half * 1.4f), new(from + root * half * 0.14f, foot - half * 0.2f), new(from + root * reach * 0.3f, foot + half * 0.05f), new(from + root * reach, foot + half * (0.5f - MathF.Abs(root) * 0.1f)), half * 0.56f, 1.4f));
        }

        Paint(canvas, random, boughs, bark, light, side, 1 + half * 0.03f);
    }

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

    /// <summary>It breaks into plates, but not where it is young, nor on roots that feet have worn.</summary>
    static void Bark(SKCanvas canvas, Random random, IReadOnlyList<Bough> boughs)
    {
        const float Plate = 0.06f;
        using var builder = new SKPathBuilder();
        foreach (var bough in boughs.Where(static bough => bough.Thin > 4))
        {
            var (lanes, from) = (2 + (int)(bough.Thick / 20), bough == boughs[0] ? 0 : 0.2f);
            for (var lane = 1; lane < lanes; lane++)
            {
                builder.MoveTo(On(from, lane));
                for (var t = from + Plate; t < 1; t += Plate) builder.LineTo(On(t, lane));
                for (var t = from; t < 1; t += Plate * (1 + random.Next(3)))
                {
                    builder.MoveTo(On(t, lane));
                    builder.LineTo(On(t + 0.02f, lane - 1));
                }
            }

            SKPoint On(float t, int lane) => bough.At(t, (lane + 0.24f * MathF.Sin(t * 50 + lane * 2)) / lanes * 2 - 1);
        }

        using var cracks = builder.Detach();
        canvas.Stroke(cracks, 1.6f, s_edge.WithAlpha(150));
    }
}
