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

    /// <summary>170 wide; one ear lies on the ground. <see cref="SleepingFace"/> belongs on it.</summary>
    public static void SleepingHead(SKCanvas canvas, Fur fur)
    {
        Ear(canvas, "M-60 -44 C-90 -72 -130 -68 -144 -46 C-118 -46 -94 -28 -60 -20 Z", "M-66 -38 C-90 -58 -116 -60 -132 -50 C-110 -48 -88 -34 -66 -26 Z", 2.4f);
        Ear(canvas, "M20 -72 C30 -114 66 -134 90 -122 C74 -106 70 -82 62 -62 Z", "M30 -76 C40 -104 62 -118 78 -116 C66 -102 62 -84 54 -68 Z", 2.4f);
        fur.OnBall(canvas, 0, 0, 86, 60, 26, 12, new(0, -0.3f), 0.3f, 7);
    }

    public static void SleepingFace(SKCanvas canvas, Fur fur)
    {
        SKColor dark = new(0x14, 0x0c, 0x28);
        const string Lids = "M-48 -36 Q-36 -24 -22 -35 M24 -38 Q38 -26 50 -39";
        Scenery.Line(canvas, Lids, 9, fur.Middle);
        Scenery.Line(canvas, Lids, 4.4f, dark);
        Scenery.Line(canvas, "M-60 -18 C-36 -2 -12 -4 0 -14 C12 -4 40 -2 62 -22", 3.6f, dark);
        canvas.Body("M-33 -9 L-27 3 L-21 -7 Z M21 -8 L28 3 L34 -9 Z", new(0xff, 0xfa, 0xee), new(0xe8, 0xb0, 0x80), 1.4f, 0, 0);
        canvas.Body("M-12 -26 C-8 -32 8 -32 12 -26 C12 -19 4 -15 0 -14 C-4 -15 -12 -19 -12 -26 Z", new(0x50, 0x38, 0x68), new(0x14, 0x0a, 0x20), 1.6f, 2, 0);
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
