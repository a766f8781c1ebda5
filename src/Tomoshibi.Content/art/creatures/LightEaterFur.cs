using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The light-eater's fur and paws, as large as a place needs them.</summary>
static class LightEaterFur
{
    /// <param name="meal">The lights that it has eaten shine on it from inside.</param>
    public static Fur Of(Firelight meal) => new(new(0x1e, 0x16, 0x3c), new(0x4a, 0x3a, 0x78), new(0x8c, 0x7c, 0xc8), meal);

    /// <param name="inside">Its bare part.</param>
    public static void Ear(SKCanvas canvas, string outline, string inside, float line = 4)
    {
        canvas.Body(outline, new(0x8c, 0x78, 0xc0), new(0x30, 0x24, 0x54), line, line * 3.4f, line * 0.9f);
        canvas.Body(inside, new(0xd0, 0x80, 0x94), new(0x5c, 0x30, 0x58), 0, line * 2.8f, 0);
    }

    /// <summary>An arm or a tail: locks in three lanes, from its root to its end.</summary>
    /// <param name="way">One cubic curve.</param>
    public static void Limb(SKCanvas canvas, Fur fur, string way, float width)
    {
        using (var inside = Ribbon.Along(way, t => width * (1 - 0.3f * t))) canvas.Form(inside, fur.Dark, 0);
        using var path = Brush.Path(way);
        var (first, last) = (path.Points[1] - path.Points[0], path.Points[3] - path.Points[2]);
        foreach (var lane in (float[])[-0.36f, 0.36f, 0])
        {
            canvas.Save();
            canvas.Translate(-first.Y / first.Length * lane * width, first.X / first.Length * lane * width);
            fur.Along(canvas, way, Reach(first), Reach(last), (int)(path.Bounds.Width + path.Bounds.Height) / 14, width * 0.42f, 3 + (int)(lane * 9));
            canvas.Restore();
        }

        SKPoint Reach(SKPoint tangent) => new(tangent.X / tangent.Length * width * 0.7f, tangent.Y / tangent.Length * width * 0.7f);
    }

    /// <summary>Three, with their claws.</summary>
    public static void Toes(SKCanvas canvas)
    {
        foreach (var x in new[] { -19, 19, 0 })
        {
            canvas.Body($"M{x - 12} 0 C{x - 13} -18 {x + 13} -18 {x + 13} 0 C{x + 13} 12 {x - 11} 12 {x - 12} 0 Z", new(0x6c, 0x58, 0xa0), new(0x2c, 0x20, 0x50), 2, 4, 1.4f);
            canvas.Body($"M{x - 5} 4 C{x - 5} 12 {x - 3} 17 {x} 21 C{x + 4} 16 {x + 6} 11 {x + 6} 4 C{x + 3} 1 {x - 2} 1 {x - 5} 4 Z", new(0xff, 0xf4, 0xe8), new(0xb0, 0x98, 0xb8), 1.4f, 0, 0);
        }
    }
}
