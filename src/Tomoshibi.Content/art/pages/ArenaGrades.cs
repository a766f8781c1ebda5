/*
 * Turns a table of eight grades into pictures named ArenaGrade1 to ArenaGrade8. For each, Emblem
 * builds the plate from the row's metal and air, with a rim that grows richer with the index, and
 * then calls the row's own method to draw the light on top. These methods share one coordinate
 * system with its origin in the middle of the emblem. Nothing is drawn while All is enumerated:
 * each picture carries a delegate that paints it when called.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The emblems of the arena's grades: each shows the light that it is named after, from a firefly's to the dawn.</summary>
static class ArenaGrades
{
    /// <summary>
    /// The order is the rank. The index gives both the picture's name and the rim in Emblem, so a
    /// row put in the middle renames and reshapes all that follow.
    /// </summary>
    static readonly (SKColor Metal, SKColor Air, Action<SKCanvas> Light)[] s_grades =
    [
        (Matter.Copper, new(0x2c, 0x58, 0x4c), Firefly),
        (Matter.Copper, new(0x50, 0x3c, 0x50), Wick),
        (Matter.Silver, new(0x38, 0x48, 0x80), PaperLamp),
        (Matter.Silver, new(0x48, 0x34, 0x70), Lantern),
        (Matter.Gold, new(0x58, 0x30, 0x40), Torch),
        (Matter.Gold, new(0x70, 0x28, 0x30), Bonfire),
        (Matter.Gold, new(0x44, 0x2c, 0x88), Beacon),
        (Matter.Gold, new(0x88, 0x50, 0x98), Dawn),
    ];

    public static IEnumerable<Picture> All => s_grades.Select(static (grade, index) => new Picture(
        $"ArenaGrade{index + 1}", 96, 96, 0, (canvas, area) => Paint(canvas, area, emblem => Emblem(emblem, index, grade.Metal, grade.Air, grade.Light))));

    /// <summary>
    /// The grade counts from 0, one less than the number in the picture's name. The light comes
    /// last and isn't clipped here, so it may reach over the rim.
    /// </summary>
    static void Emblem(SKCanvas canvas, int grade, SKColor metal, SKColor air, Action<SKCanvas> light)
    {
        // Silver has points, gold more of them.
        if (grade > 1)
        {
            // Grades 2 and 3 have 8 points, and 4 to 7 have 12 to 15. The ring of 156 drawn next
            // covers the valleys at 152, so only the tips show. From 6 on the points are lacquer
            // instead of metal.
            using var points = Brush.Star(0, 0, 190, 152, grade > 3 ? 8 + grade : 8);
            canvas.Metal(points, grade > 5 ? Matter.Lacquer.Lighter(0.1f) : metal.Shaded(0.2f), 6);
        }

        using (var ring = Brush.Circle(0, 0, 156)) canvas.Metal(ring, metal, 6);
        // Leaves 28 of the ring's 156 visible as a metal rim.
        using var field = Brush.Circle(0, 0, 128);
        // The centre sits 20 below the middle, so the farthest point of the field is 148 away and
        // the gradient's 150 just covers it.
        canvas.Fill(field, SKShader.CreateRadialGradient(new(0, 20), 150, [air.Lighter(0.25f), air, air.Shaded(0.7f)], [0, 0.5f, 1], SKShaderTileMode.Clamp));
        canvas.InnerShadow(field, 22, new(0x08, 0x06, 0x20, 0xd0));
        canvas.Stroke(field, 5, metal.Shaded(0.82f));
        light(canvas);
    }

    /// <summary>
    /// The leaf stays level; only the insect is turned. It is drawn along the x axis, and -24
    /// degrees lift its head, on the right, from about 96, -4 to 86, -43.
    /// </summary>
    static void Firefly(SKCanvas canvas)
    {
        canvas.Solid("M-112 92 C-70 10 30 -10 112 34 C70 84 -30 118 -112 92 Z", Matter.Leaf.Shaded(0.2f));
        Line(canvas, "M-96 88 C-40 60 30 40 92 38", 5, Matter.Leaf.Lighter(0.3f));
        canvas.Save();
        canvas.RotateDegrees(-24);
        canvas.Glow(-62, -4, 92, new(0xc8, 0xff, 0x70));
        // Tail, body and head overlap by 20 and 10, and each later part covers the joint with the
        // one before.
        canvas.Solid("M-96 -4 C-96 -40 -40 -44 -16 -34 V26 C-40 36 -96 32 -96 -4 Z", new(0xe4, 0xff, 0x98));
        canvas.Solid("M-36 -36 C10 -58 54 -44 60 -4 C54 36 10 50 -36 28 C-28 6 -28 -14 -36 -36 Z", new(0x40, 0x34, 0x50));
        canvas.Solid("M50 -30 C84 -30 96 -16 96 -4 C96 10 84 24 50 24 C58 6 58 -12 50 -30 Z", new(0xf0, 0x60, 0x50));
        Line(canvas, "M92 -16 C108 -30 112 -44 110 -58 M94 4 C112 0 122 -12 128 -24", 6, new(0x40, 0x34, 0x50));
        canvas.Restore();
    }

    /// <summary>In a dish of oil.</summary>
    static void Wick(SKCanvas canvas)
    {
        canvas.Solid("M-104 34 H104 C96 92 52 108 0 108 C-52 108 -96 92 -104 34 Z", new(0xb8, 0x70, 0x50), 6);
        canvas.Solid("M-104 34 C-80 8 80 8 104 34 C80 60 -80 60 -104 34 Z", new(0xe8, 0xa8, 0x50));
        Line(canvas, "M-56 42 C-20 44 14 40 26 10", 13, new(0xf8, 0xec, 0xd8));
        // Set close to the wick's end at 26, 10 and drawn after it, so the flame hides the tip.
        canvas.Fire(30, 20, 128, Palette.Flame);
    }

    static void PaperLamp(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 170, Palette.Flame, 0.9f);
        canvas.Solid("M-70 -80 H70 L78 84 H-78 Z", new(0xff, 0xd8, 0x90), 6);
        // Between the paper and the bars: the frame crosses in front of the flame, which puts the
        // flame inside the lamp.
        canvas.Fire(0, 70, 84, Palette.Flame);
        foreach (var bar in new[] { "M-6 -80 H6 V84 H-6 Z", "M-76 -6 H76 V6 H-76 Z", "M-88 82 H88 V104 H-88 Z", "M-84 -98 H84 V-78 H-84 Z" }) canvas.Wood(bar, new(0x84, 0x48, 0x40));
        Line(canvas, "M-40 -98 C-40 -136 40 -136 40 -98", 9, Matter.Gold);
    }

    static void Lantern(SKCanvas canvas)
    {
        canvas.Glow(0, 4, 180, new(0xff, 0x80, 0x50), 0.9f);
        canvas.Solid("M-46 -78 H46 C118 -50 118 62 46 90 H-46 C-118 62 -118 -50 -46 -78 Z", new(0xf0, 0x58, 0x40), 6);
        // A second glow, on top of the red body, makes the paper look lit from within; the first
        // one only shows around it. The ribs follow, so they stay dark against it.
        canvas.Glow(0, 10, 80, Palette.FlameHeart, 0.9f);
        Line(canvas, "M-82 -48 Q0 -34 82 -48 M-98 -16 Q0 0 98 -16 M-98 22 Q0 40 98 22 M-80 58 Q0 76 80 58", 5, new(0x90, 0x20, 0x30, 0xb0));
        canvas.Metal("M-52 -98 H52 V-74 H-52 Z M-52 84 H52 V106 H-52 Z", Matter.Gold);
        using var flame = Symbols.Flame(new(-40, -42, 40, 50));
        canvas.Fill(flame, Palette.FlameHeart);
    }

    static void Torch(SKCanvas canvas)
    {
        canvas.Save();
        canvas.RotateDegrees(14);
        canvas.Wood("M-18 -8 H18 L12 122 H-12 Z", Matter.Oak, 6);
        canvas.Solid("M-34 -34 H34 L24 30 H-24 Z", new(0xd8, 0xb0, 0x80), 6);
        Line(canvas, "M-30 -12 L28 -24 M-28 12 L26 0", 6, new(0x70, 0x40, 0x38));
        canvas.Restore();
        // Drawn after Restore, so the flame stands upright while the handle leans. Its x of 8
        // follows from the turn: the head's upper middle, 0, -34, moves to about 8, -33 at 14
        // degrees. Another angle needs another x.
        canvas.Fire(8, -14, 160, new(0xff, 0x90, 0x30));
    }

    /// <summary>In its iron basket.</summary>
    static void Bonfire(SKCanvas canvas)
    {
        // Legs first, then fire, logs and basket, so that the flames rise from behind the wood and
        // the iron.
        Line(canvas, "M-60 60 L-92 122 M60 60 L92 122 M0 70 V124", 15, new(0x20, 0x18, 0x30));
        canvas.Fire(0, 40, 200, new(0xff, 0x70, 0x28));
        canvas.Fire(-56, 36, 104, new(0xff, 0x90, 0x30));
        canvas.Fire(58, 36, 116, new(0xff, 0x90, 0x30));
        canvas.Wood("M-84 2 L-70 -14 L86 34 L72 50 Z M84 2 L70 -14 L-86 34 L-72 50 Z", Matter.Oak);
        // The three windows run against the direction of the outline, so the winding rule leaves
        // them open and the fire shows through.
        canvas.Metal("M-104 14 H104 V32 H94 L70 84 H-70 L-94 32 H-104 Z M-76 32 L-62 68 H-34 L-40 32 Z M-22 32 L-18 68 H18 L22 32 Z M40 32 L34 68 H62 L76 32 Z", new(0x70, 0x6c, 0x90));
    }

    /// <summary>On its tower, to be seen from the next mountain.</summary>
    static void Beacon(SKCanvas canvas)
    {
        canvas.Solid("M-124 70 C-70 40 70 40 124 70 C100 116 50 128 0 128 C-50 128 -100 116 -124 70 Z", new(0x50, 0x48, 0x90));
        // Before the tower, whose battlements then hide the foot of the fire.
        canvas.Fire(0, -4, 180, new(0xc0, 0x68, 0xff));
        foreach (var (x, y) in new[] { (-84f, -60f), (90, -46), (-64, -100), (72, -96) }) canvas.Glow(x, y, 22, new(0xe8, 0xb8, 0xff));
        canvas.Solid("M-44 10 H44 L60 104 H-60 Z", new(0x98, 0x90, 0xb8), 6);
        canvas.Solid("M-62 -12 H-38 V2 H-12 V-12 H12 V2 H38 V-12 H62 V22 H-62 Z", new(0xb0, 0xa8, 0xd0), 6);
        Line(canvas, "M-48 46 H48 M-54 76 H54 M-14 24 V46 M22 46 V76 M-24 46 V76 M4 76 V102", 4, new(0x48, 0x40, 0x70));
    }

    static void Dawn(SKCanvas canvas)
    {
        // Slightly smaller than the field's 128, so that the stroke on its edge stays visible. The
        // clip is needed because hills, rays and mist are drawn wider than the emblem.
        using var window = Brush.Circle(0, 0, 126);
        canvas.Save();
        canvas.ClipPath(window, antialias: true);
        canvas.Fill(window, Brush.Down(window.Bounds, new(0x70, 0x60, 0xd0), new(0xf0, 0x88, 0xa0), new(0xff, 0xd8, 0x80), new(0xff, 0xb8, 0x70)));
        using (var rays = Brush.Star(0, 24, 220, 60, 14)) canvas.Fill(rays, new SKColor(0xff, 0xf4, 0xc0, 0x90));
        canvas.Glow(0, 24, 150, SKColors.White);
        using (var sun = Brush.Circle(0, 24, 56)) canvas.Fill(sun, Palette.FlameHeart);
        // Covers the lower part of the sun, so it has to come after it.
        canvas.Solid("M-150 150 V40 L-92 -8 L-44 46 L-10 28 L30 62 L84 10 L150 60 V150 Z", new(0x68, 0x50, 0xa8));
        Shape(canvas, "M-150 84 H150 V150 H-150 Z", new(0xff, 0xc8, 0x98), new(0x90, 0x70, 0xc0), 0);
        Line(canvas, "M-40 96 H40 M-24 108 H60 M-56 118 H20", 6, Palette.FlameHeart);
        canvas.Restore();
        // Outside the clip, so its rays aren't cut off at the circle.
        canvas.Glint(0, 24, 60);
    }
}
