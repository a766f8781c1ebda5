using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>Everybody trains on it. It smiles all the same.</summary>
sealed partial class StrawFigure() : Monster(9000000, "木人")
{
    public override void Paint(SKCanvas canvas)
    {
        SKColor wood = new(0xb0, 0x78, 0x50), woodShade = new(0x50, 0x2c, 0x30), red = new(0xd0, 0x4c, 0x40), thread = new(0x50, 0x30, 0x34);
        var straw = new Fur(new(0xa0, 0x70, 0x48), new(0xe4, 0xb4, 0x64), new(0xff, 0xec, 0xa8), new(150, -60, 120, Palette.Flame, 60));
        canvas.Body("M-20 60 L-24 250 H24 L20 60 Z", wood, woodShade, 4, 8, 4);
        canvas.Body("M-176 36 C-60 32 60 32 176 36 V68 C60 72 -60 72 -176 68 Z", wood, woodShade, 4, 8, 4);
        Line(canvas, "M-170 48 C-130 52 -110 46 -90 50 M90 48 C120 54 146 48 170 52 M-6 170 V230 M8 180 V220", 2, woodShade.WithAlpha(170));
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var (from, to, seed) in new[] { (14f, 92f, 1), (18, 88, 2) })
                straw.Along(canvas, $"M{side * 120} {from} C{side * 124} 34 {side * 124} 66 {side * 120} {to}", new(side * 62, -12), new(side * 62, 12), 9, 13, seed);
            straw.Along(canvas, $"M{side * 78} 18 C{side * 80} 36 {side * 80} 66 {side * 78} 86", new(side * 52, -2), new(side * 52, 2), 8, 13, 3);
            Tie($"M{side * 124} 12 C{side * 130} 36 {side * 130} 68 {side * 124} 94", 9);
        }

        // The mat is tied three times, and loose below.
        foreach (var (x, y, length, seed) in new[] { (66f, 60f, 106f, 5), (70, 22, 128, 4), (72, 14, 132, 6) })
            straw.Along(canvas, $"M{-x} {y} C-30 {y + 8} 30 {y + 8} {x} {y}", new(-9, length), new(9, length), 15, 17, seed);
        Tie("M-76 44 C-40 54 40 54 76 44", 11);
        Tie("M-76 86 C-40 96 40 96 76 86", 11);
        Tie("M-76 128 C-40 138 40 138 76 128", 11);
        // Many have hit it here.
        Line(canvas, "M26 62 L44 80 M44 60 L28 82", 5, straw.Dark.Darker(0.4f));

        straw.Along(canvas, "M-46 14 C-20 4 20 4 46 14", new(-30, 16), new(30, 16), 11, 14, 12);
        canvas.Save();
        canvas.Place(0, -58, 5);
        straw.Along(canvas, "M-14 -82 C-6 -86 6 -86 14 -82", new(-26, -34), new(28, -32), 7, 9, 9);
        const string Sack = "M0 -88 C56 -90 86 -48 84 -2 C82 44 48 76 0 76 C-48 76 -82 44 -84 -2 C-86 -48 -56 -90 0 -88 Z";
        canvas.Body(Sack, new(0xff, 0xf0, 0xc8), new(0xd8, 0xa8, 0x74), 4, 13, 4);
        using var sack = Brush.Path(Sack);
        canvas.Within(sack, _ =>
        {
            for (var i = -9; i <= 9; i++)
                Line(canvas, $"M{i * 10} -90 C{i * 12} -30 {i * 12} 20 {i * 9} 80 M-90 {i * 10} C-30 {i * 10 + 8} 30 {i * 10 + 8} 90 {i * 10}", 1.3f, new(0x94, 0x68, 0x48, 0x58));
        });

        canvas.Body("M24 34 L58 26 L64 56 L32 62 Z", new(0x94, 0xb0, 0xd0), new(0x50, 0x64, 0x98), 2, 4, 0);
        Line(canvas, "M28 30 l-3 8 M42 26 l0 8 M54 24 l3 8 M36 66 l-2 -9 M50 62 l0 -8", 2.6f, thread);
        foreach (var x in new[] { -32f, 32 })
        {
            Line(canvas, $"M{x - 13} -18 l26 26 M{x + 13} -18 l-26 26", 9, thread);
            Line(canvas, $"M{x - 11} -17 l22 22 M{x + 11} -17 l-22 22", 2.4f, new(0xa0, 0x70, 0x64));
            canvas.Glow(x * 1.75f, 20, 20, new(0xff, 0x70, 0x60), 0.6f);
        }

        Line(canvas, "M-26 28 C-12 44 12 44 26 28", 6, thread);
        foreach (var (x, y) in new[] { (-20f, 33f), (-8, 39), (6, 40), (18, 34) }) Line(canvas, $"M{x} {y - 6} l1 12", 3, thread);
        canvas.Body("M-85 -36 C-44 -60 44 -60 85 -36 L84 -14 C44 -38 -44 -38 -84 -14 Z", SKColors.White, new(0xc8, 0xc4, 0xe4), 3, 6, 0);
        canvas.Body("M84 -34 C104 -48 124 -44 132 -30 C116 -28 108 -20 86 -18 Z M86 -24 C104 -18 118 -4 118 12 C104 4 94 -6 84 -12 Z", SKColors.White, new(0xb4, 0xb0, 0xd8), 3, 4, 0);
        using (var sun = Brush.Circle(0, -45, 10)) canvas.Fill(sun, red);
        canvas.Restore();

        void Tie(string way, float width)
        {
            Line(canvas, way, width + 4, red.Darker(0.7f));
            Rope(canvas, way, width, red.Darker(0.4f), red.Lighter(0.12f));
        }
    }
}
