/*
 * Paints the crow as a still picture around the origin, in one pass from back to front: cloak,
 * feathers, hood, collar, dark opening, mask, beak, and at last the lanterns. What is drawn later
 * covers what is there already, so the order of the calls makes the depth. An outline that is both
 * filled and warmed is held in a constant, so that the light keeps to its shape.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>The night's errand boy. He holds up the lights that he was given to keep, as he takes them for jewels.</summary>
sealed partial class HoodedCrow() : Monster(3000700, "鴉面")
{
    public override void Paint(SKCanvas canvas)
    {
        SKColor cloth = new(0x58, 0x4c, 0x88), dark = new(0x16, 0x10, 0x2c), bone = new(0xff, 0xf4, 0xe0), boneShade = new(0xa4, 0x88, 0x8c), red = new(0xd8, 0x44, 0x50);
        var fire = new Firelight(0, 150, 190, new(0xff, 0xa8, 0x58), 60);
        var plumage = new Fur(new(0x1c, 0x16, 0x36), new(0x40, 0x36, 0x6c), new(0x80, 0x78, 0xc4), fire) { AreFeathers = true };
        canvas.Body("M-118 20 C-160 80 -180 150 -190 250 H190 C180 150 160 80 118 20 Z", cloth.Darker(0.5f), dark, 4, 10, 0);
        // Counts down, so that the lowest row comes first and the row above it overlaps the roots
        // of its feathers, like tiles. Row 5 lies at y 205 and reaches 179 to each side, row 0 at
        // y 40 and 104.
        for (var row = 5; row >= 0; row--)
        {
            var (y, wide) = (40 + row * 33f, 104 + row * 15f);
            // The left half and the right half below both run from the outer edge to the same
            // point, 0 and y - 8, so that they meet without a gap. A change to one needs its
            // mirror in the other.
            plumage.Along(canvas, $"M{-wide} {y + 4} C{-wide * 0.6f} {y - 24} {-wide * 0.2f} {y - 20} 0 {y - 8}", new(-20, 46), new(-2, 46), 7, 32, row + 20);
            plumage.Along(canvas, $"M{wide} {y + 10} C{wide * 0.6f} {y - 24} {wide * 0.2f} {y - 20} 0 {y - 8}", new(20, 46), new(2, 46), 7, 32, row + 40);
        }

        const string Hood = "M0 -184 C88 -180 136 -96 130 0 C130 50 84 98 0 100 C-84 98 -130 50 -130 0 C-136 -96 -88 -180 0 -184 Z";
        canvas.Body(Hood, cloth.Lighter(0.1f), dark, 4, 24, 5);
        foreach (var fold in new[] { "M-20 -176 C-70 -150 -104 -90 -106 -10", "M30 -176 C80 -150 108 -90 110 -10", "M-50 -160 C-96 -120 -122 -50 -116 20" }) canvas.Fold(fold, 12, cloth.Darker(0.35f), 0.7f);
        // A collar of down, and a hem that he has sewn himself.
        plumage.Along(canvas, "M-122 30 C-100 100 -50 104 0 104", new(-30, 20), new(-4, 34), 9, 24, 61);
        plumage.Along(canvas, "M122 30 C100 100 50 104 0 104", new(30, 20), new(4, 34), 9, 24, 62);
        const string Inside = "M0 -136 C64 -134 96 -74 92 -4 C88 44 50 76 0 78 C-50 76 -88 44 -92 -4 C-96 -74 -64 -134 0 -136 Z";
        canvas.Body(Inside, new(0x0c, 0x08, 0x18), new(0x2c, 0x18, 0x30), 3, 0, 0);
        canvas.Warm(Inside, 0, 100, 90, new(0xff, 0x98, 0x50), 0.5f);
        // The seam runs 8 units outside the opening: its 78 at the bottom becomes 86 here, its 92
        // at the side 100. If Inside changes, this path has to follow. The round caps add 1.7 to
        // both ends of a dash, so 9 on and 9 off show as 12.4 and 5.6.
        using (var hem = Brush.Path("M0 -144 C70 -142 104 -78 100 -4 C96 50 56 84 0 86 C-56 84 -96 50 -100 -4 C-104 -78 -70 -142 0 -144 Z"))
        using (var stitches = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3.4f, StrokeCap = SKStrokeCap.Round, Color = new(0xe8, 0xb8, 0x68), PathEffect = SKPathEffect.CreateDash([9, 9], 0) })
            canvas.DrawPath(hem, stitches);

        // The mask: two cheeks and a beak, tied on.
        const string Beak = "M-34 -14 C-20 -34 20 -34 34 -14 C36 30 22 84 -16 138 C-26 112 -38 40 -34 -14 Z";
        const string Mask = "M0 -104 C40 -104 72 -84 74 -50 C76 -16 52 14 30 24 C12 30 -12 30 -30 24 C-52 14 -76 -16 -74 -50 C-72 -84 -40 -104 0 -104 Z";
        canvas.Body(Mask, bone, boneShade, 4, 14, 3);
        canvas.Warm(Mask, 0, 60, 90, new(0xff, 0xa0, 0x60), 0.6f);
        // One pass for each half of the mask; side turns the sign of x, so all of this stays
        // symmetrical.
        foreach (var side in new[] { -1, 1 })
        {
            Line(canvas, $"M{side * 72} -52 L{side * 94} -62", 5, red.Darker(0.2f));
            // Painted on, to look grim.
            canvas.Gleam($"M{side * 66} -72 C{side * 52} -90 {side * 30} -88 {side * 10} -62", 12, red);
            canvas.Gleam($"M{side * 58} -12 C{side * 52} 0 {side * 44} 8 {side * 34} 12", 8, red);
            // The hole is 5 wider than the eye that goes into it, which leaves a dark rim. The
            // eye's own offset has no x, so it needs no side.
            using var hole = Brush.Circle(side * 38, -44, 26);
            canvas.Fill(hole, new SKColor(0x28, 0x10, 0x24));
            canvas.Look(side * 38, -44, 21, new(0xff, 0x60, 0x58), new(0, 0.22f), glow: 0.45f);
        }

        // After the eyes, as its root lies over the mask between them.
        canvas.Body(Beak, bone, boneShade.Darker(0.15f), 4, 12, 3);
        canvas.Warm(Beak, 6, 130, 90, new(0xff, 0x98, 0x50), 0.9f);
        Line(canvas, "M-30 6 C-22 50 -20 90 -16 132", 3, new(0x60, 0x44, 0x54));
        canvas.Gleam("M8 -18 C14 20 6 60 -8 98", 9, SKColors.White.WithAlpha(170), 1);
        Line(canvas, "M-14 -6 l5 -7 M15 -4 l5 -6", 4, new(0x60, 0x44, 0x54));

        // Both ropes end at y 122, just above where the lanterns are placed, so the lanterns have
        // to come after them and move with them.
        Rope(canvas, "M-104 92 C-80 150 -70 140 -58 122 M104 92 C86 150 76 140 62 122", 6, Palette.BrassDark, Palette.BrassLight);
        Wayside.Lantern(canvas, -58, 124, 1.15f);
        Wayside.Lantern(canvas, 62, 124, 1.15f);
        foreach (var x in new[] { -58f, 62 }) canvas.Glow(x, 156, 90, Palette.Flame, 0.45f);
    }
}
