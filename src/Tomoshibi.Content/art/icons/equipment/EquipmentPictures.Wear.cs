/*
 * Paints the round shield and the materials for clothes and jewellery, round the origin of the
 * field that Piece prepares. Brocade and PolishingCloth have fixed colours, while the others take
 * a light that tints them. Patterns are drawn larger than the thing they decorate and then cut to
 * its outline or hidden under a rim, so clips and layers matter as much as the shapes. Where a
 * clip is set by hand, a Restore has to come before whatever reaches outside it.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Shields, and what clothes and jewellery are improved with.</summary>
static partial class EquipmentPictures
{
    /// <summary>One has been practised with; the other guarded a gate.</summary>
    static void RoundShield(SKCanvas canvas, SKColor light, bool isGuards)
    {
        using var disc = Brush.Circle(0, 0, 150);
        canvas.Wood(disc, isGuards ? Matter.Lacquer : new(0xb8, 0x7c, 0x50), 6);
        // The planks end at most 146 from the middle. The rim, drawn later, covers everything from
        // 127 to 161, so neither these ends nor the edge of the disc at 150 can be seen.
        Line(canvas, "M-62 -130 V130 M0 -146 V146 M62 -130 V130", 5, new(0x38, 0x1c, 0x30, 0xb0));
        // The same seams moved 4 to the right and faintly white, which makes each dark line look
        // like a groove with a lit edge.
        Line(canvas, "M-58 -130 V130 M4 -146 V146 M66 -130 V130", 2.5f, SKColors.White.WithAlpha(70));
        if (isGuards)
        {
            canvas.Metal("M-16 -140 H16 V140 H-16 Z M-140 -16 H140 V16 H-140 Z", Matter.Gold);
        }
        else
        {
            // Each dent was a lesson.
            foreach (var (x, y, turn) in new[] { (-84f, -50f, 30f), (40, 82, -40), (88, -66, 10), (-60, 74, 70) })
            {
                // Without Save and Restore the moves and turns would add up, and the second dent
                // would be placed from the first instead of from the middle of the shield.
                canvas.Save();
                canvas.Translate(x, y);
                canvas.RotateDegrees(turn);
                Line(canvas, "M-22 0 L0 5 L24 -2", 9, new(0x40, 0x20, 0x28));
                Line(canvas, "M-20 6 L0 11 L22 4", 3, SKColors.White.WithAlpha(150));
                canvas.Restore();
            }
        }

        var rim = isGuards ? Matter.Gold : Matter.Silver;
        using var edge = Brush.Circle(0, 0, 144);
        // The dark stroke is 34 wide and the metal one over it 24, so 5 units of shadow stay
        // visible on either side.
        canvas.Stroke(edge, 34, rim.Shaded(0.84f));
        using (var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 24,
            Shader = Brush.Across(edge.Bounds, rim.Lighter(0.8f), rim, rim.Shaded(0.5f), rim.Lighter(0.4f), rim.Shaded(0.2f), rim.Shaded(0.55f)),
        }) canvas.DrawPath(edge, paint);
        for (var i = 0; i < 12; i++)
        {
            // Twelve rivets stand 30 degrees apart on the middle line of the rim. SinCos gives the
            // sine first. Rivet 0 is at (144, 0), and rivet 3 at the bottom, about (0, 144), as y
            // grows downwards.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 12);
            Rivet(canvas, cos * 144, sin * 144, 7);
        }

        using var boss = Brush.Circle(0, 0, 50);
        canvas.Metal(boss, rim, 6);
        Gem(canvas, 0, 0, isGuards ? 32 : 24, light);
        canvas.Glint(-98, -104, 34);
    }

    /// <summary>Brocade for clothes, with cranes' clouds on it.</summary>
    static void Brocade(SKCanvas canvas)
    {
        var silk = new SKColor(0xd8, 0x38, 0x48);
        // The folded back of the cloth goes first, so that the front hides its upper part.
        canvas.Solid("M-120 70 L-98 128 L124 100 L150 30 Z", silk.Shaded(0.45f), 6);
        using var cloth = Brush.Path("M-146 -84 C-90 -126 0 -62 70 -104 C100 -120 128 -112 146 -96 L152 66 C100 96 20 46 -50 92 C-84 112 -126 110 -152 90 Z");
        canvas.Solid(cloth, silk, 6);
        canvas.Save();
        // The pattern runs beyond the cloth and is cut here. The Save before it lets Restore lift
        // the clip again, which the fringe needs, as it hangs over the edge.
        canvas.ClipPath(cloth, antialias: true);
        for (var row = -3; row <= 3; row++)
            for (var i = -4; i <= 4; i++)
            {
                // Odd rows are moved by half a step, so the arches interlock like scales. The
                // remainder of a negative row is negative: row -3 moves by -22 and row 1 by 22,
                // but as these differ by a whole step of 44, the rows still line up.
                var (x, y) = (i * 44f + row % 2 * 22, row * 34f);
                // Three arches in one another, from left to right and bulging upwards. The largest
                // is 40 wide, which leaves 4 between neighbours.
                foreach (var radius in (ReadOnlySpan<float>)[20, 12, 5])
                    Line(canvas, $"M{x - radius} {y} A{radius} {radius} 0 0 1 {x + radius} {y}", 3.5f, Matter.Gold.Lighter(0.25f).WithAlpha(200));
            }

        Line(canvas, "M-60 -130 C-90 -40 -40 20 -70 130 M40 -130 C10 -40 70 20 30 120 M110 -130 C90 -50 130 0 106 110", 24, silk.Shaded(0.7f).WithAlpha(110), 9);
        Line(canvas, "M-96 -130 C-126 -40 -76 20 -106 130 M8 -130 C-22 -40 38 20 -2 120", 14, SKColors.White.WithAlpha(90), 7);
        canvas.Restore();
        foreach (var (x, y) in new[] { (-70f, -20f), (56, 0) }) canvas.At(x, y, 1, static flower =>
        {
            for (var i = 0; i < 5; i++)
            {
                // Each petal turns from the flower's own upright, by 0, 72, 144, 216 and 288
                // degrees. Without Restore the angles would pile up.
                flower.Save();
                flower.RotateDegrees(i * 72);
                flower.Solid("M0 0 C-24 -12 -20 -38 -4 -40 L0 -34 L4 -40 C20 -38 24 -12 0 0 Z", new(0xff, 0xe8, 0xf0), 3);
                flower.Restore();
            }

            Rivet(flower, 0, 0, 8);
        });
        // Cut from something larger.
        for (var x = -140; x < 146; x += 14) Line(canvas, $"M{x} {92 - (x > -50 ? (x + 50) * 0.1f : 0)} l{x % 3 * 3} 22", 3.5f, silk.Lighter(0.3f));
    }

    /// <summary>A soft cloth, and on it what it has just polished.</summary>
    static void PolishingCloth(SKCanvas canvas)
    {
        SKColor wool = new(0x60, 0xb8, 0x90), thread = new(0xff, 0xf4, 0xd8);
        using (var cloth = Brush.Path("M-164 -74 C-110 -52 -60 -100 4 -88 C60 -78 100 -116 160 -96 C142 -40 172 10 154 60 C148 90 164 120 158 148 C100 132 60 160 0 146 C-30 140 -56 152 -84 150 L-158 84 C-142 30 -172 -20 -164 -74 Z"))
        {
            canvas.Solid(cloth, wool, 6);
            canvas.Within(cloth, _ =>
            {
                // Woven in squares, which bend with its folds.
                for (var i = -3; i <= 3; i++)
                {
                    // Half-clear stripes go both ways, so the colour is stronger where two cross,
                    // and that makes the squares. For i = 0 the upright one runs from x = -8 to 4.
                    Line(canvas, $"M{i * 50 - 8} -130 C{i * 50 + 12} -50 {i * 50 - 20} 40 {i * 50 + 4} 170", 15, thread.WithAlpha(74));
                    Line(canvas, $"M-180 {i * 50 + 30} C-90 {i * 50 + 6} 60 {i * 50 + 48} 180 {i * 50 + 16}", 15, thread.WithAlpha(74));
                }

                Line(canvas, "M-110 -90 C-70 -20 -100 60 -60 160 M96 -110 C70 -30 120 50 92 160", 16, wool.Shaded(0.5f).WithAlpha(120), 6);
                Line(canvas, "M-92 -90 C-52 -20 -82 60 -42 160 M112 -110 C86 -30 136 50 108 160", 10, wool.Lighter(0.7f).WithAlpha(150), 4);
            });
        }

        // Dashes of 13 with gaps of 9 look like stitches. The seam follows the hem a little way
        // inside it.
        using (var stitches = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5, Color = thread, PathEffect = SKPathEffect.CreateDash([13, 9], 0) })
        using (var seam = Brush.Path("M-64 132 C-40 136 -24 124 4 130 C60 142 96 118 140 130 C146 100 132 90 138 56 C152 10 126 -36 140 -78 C100 -94 60 -62 2 -72 C-60 -82 -100 -40 -148 -54 C-152 -10 -128 30 -140 72"))
            canvas.DrawPath(seam, stitches);
        // One corner is turned over.
        canvas.Solid("M-158 84 C-128 74 -100 70 -74 60 C-80 92 -76 120 -84 150 Z", wool.Lighter(0.45f), 6);
        using (var ring = Brush.Circle(16, 40, 56))
        {
            canvas.Stroke(ring, 34, Matter.Gold.Shaded(0.84f));
            canvas.BrassEdge(ring, 24);
        }

        // Its lowest point, y = -4, lies within the band of the ring, which spans -33 to 1 at the
        // top, so the stone looks set in it.
        using (var stone = Brush.Path("M-28 -62 L0 -96 H34 L62 -62 L17 -4 Z")) canvas.CutStone(stone, new(0x60, 0xb8, 0xff), 7, 0.5f, 5);
        canvas.Glint(70, -84, 52);
        canvas.Glint(-42, 6, 24);
    }

    /// <summary>Spun where the moon could see it.</summary>
    static void Thread(SKCanvas canvas, SKColor light)
    {
        canvas.Glow(0, 0, 170, new(0xc0, 0xd8, 0xff), 0.9f);
        canvas.RotateDegrees(-12);
        using var reel = Brush.Path("M-72 -96 C-56 -40 -56 40 -72 96 H72 C56 40 56 -40 72 -96 Z");
        canvas.Solid(reel, new(0xb8, 0xd0, 0xff), 6);
        canvas.Save();
        // The windings reach x = -80 and 80, past the reel, and are cut to its waisted outline.
        canvas.ClipPath(reel, antialias: true);
        for (var y = -100; y < 100; y += 11)
        {
            // Each winding is a shaded line with a white one 5 below it, and the next pair follows
            // 11 further down.
            Line(canvas, $"M-80 {y} C-30 {y + 16} 30 {y + 16} 80 {y - 4}", 4, light.Shaded(0.2f).WithAlpha(150));
            Line(canvas, $"M-80 {y + 5} C-30 {y + 21} 30 {y + 21} 80 {y + 1}", 3, SKColors.White.WithAlpha(210));
        }

        // The clip must go before the end boards, which are wider than the reel and would be cut
        // off.
        canvas.Restore();
        canvas.Wood("M-96 -134 H96 V-94 H-96 Z M-96 94 H96 V134 H-96 Z", new(0x80, 0x58, 0x78), 6);
        canvas.Metal("M-96 -104 H96 V-94 H-96 Z M-96 94 H96 V104 H-96 Z", Matter.Silver, 3);
        Line(canvas, "M58 60 C120 60 150 100 120 140 C100 170 60 160 70 140", 12, light.Lighter(0.3f).WithAlpha(150), 5);
        Line(canvas, "M58 60 C120 60 150 100 120 140 C100 170 60 160 70 140", 4.5f, SKColors.White);
        canvas.At(-2, 6, 1, static moon => moon.Metal("M14 -44 C-20 -46 -44 -20 -38 12 C-30 44 6 52 32 30 C6 30 -12 16 -12 -8 C-12 -26 0 -38 14 -44 Z", Matter.Gold, 4));
        canvas.Glint(-60, -60, 30);
    }

    /// <summary>Tied to a knot that brings luck.</summary>
    static void Cord(SKCanvas canvas, SKColor light)
    {
        var silk = light.Lighter(0.12f);
        // Both side loops and the gold one start and end at (0, -30), where the bead drawn later
        // hides the joins. The right side mirrors the left.
        canvas.Silk("M0 -30 C-60 -130 -160 -110 -140 -40 C-124 10 -50 -4 0 -30", 17, silk);
        canvas.Silk("M0 -30 C60 -130 160 -110 140 -40 C124 10 50 -4 0 -30", 17, silk);
        canvas.Silk("M0 -30 C-44 -100 -30 -170 0 -170 C30 -170 44 -100 0 -30", 17, Matter.Gold);
        canvas.Silk("M-8 -20 C-30 20 -70 30 -64 74 M8 -20 C30 20 70 30 64 74", 17, silk);
        // Tassels start 2 above the ends of their cords, at y = 72 against 74, so no gap shows.
        canvas.Tassel(-64, 72, 92, silk);
        canvas.Tassel(64, 72, 92, silk);
        using var bead = Brush.Circle(0, -26, 36);
        canvas.Metal(bead, Matter.Gold);
        Gem(canvas, 0, -26, 22, light);
        canvas.Glint(-100, -86, 26);
    }
}
