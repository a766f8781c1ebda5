/*
 * Makes a straw training figure on a post. Build sets up the post, crossbar and stones, wraps them
 * in a ridged mat with three ties, adds sleeves on both sides, and finishes with a leaning head
 * whose parts share one transform at the neck. The looks straw and red are used for several parts,
 * while the others are made where they are needed.
 */
namespace Tomoshibi.Content.Models;

/// <summary>The figure on which everybody trains. It smiles.</summary>
static class StrawFigure
{
    public static void Build(Clay clay)
    {
        var (sculpture, straw, red) = (clay.Sculpture, clay.Of(0xe8cc84), clay.Of(0xb83c34));
        sculpture.Wrap(8, 2, clay.Of(0x80543c, bone: "body"), [new(420, 42), new(0, 48)]);
        sculpture.Within(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 680, 0), () =>
            sculpture.Wrap(8, 3, clay.Of(0x80543c), [new(430, 0), new(426, 34), new(-426, 34), new(-430, 0)]));
        foreach (var (x, z) in new[] { (-90f, 40f), (80, 70), (20, -90) }) sculpture.Ball(8, 6, clay.Of(0x8c88a4, bone: "root"), new(x, 24, z), new(64, 40, 54));

        // A mat with ridges, tied three times, that ends in loose straw.
        sculpture.Sheet(Spline.Even(40), Spline.Even(10), (u, v) =>
        {
            var angle = u * 360;
            var point = Section.At([new(800, 110), new(740, 160, 120, 120), new(620, 150, 116, 116), new(500, 165, 130, 130), new(400, 150, 124, 124), new(330, 200, 170, 170)], v).Edge(angle);
            // The 40 here has to match the 40 of the sheet, and be even, so that u 0 and u 1 are
            // both ridge 0 and the seam closes.
            var ridge = (int)(u * 40) % 2;
            // Touches the last ring alone: every second point drops from 330 to 260, which makes
            // the fringe.
            if (v > 0.99f) point.Y -= 70 * ridge;
            // Ridges stand 5 percent further out and are lighter, 1.04 against 0.86; the factor 1
            // keeps their height.
            return new(point * new Vector3(1 + 0.05f * ridge, 1, 1 + 0.05f * ridge), 0.86f + 0.18f * ridge);
        }, straw);
        foreach (var (y, size) in new[] { (720f, 162f), (560, 160), (420, 156) }) sculpture.Wrap(16, 2, red, [new(y + 14, size + 4, size - 24, size - 24), new(y, size + 14, size - 14, size - 14), new(y - 14, size + 4, size - 24, size - 24)]);
        sculpture.OnBothSides(() =>
            sculpture.Within(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 680, 0), () =>
            {
                // The quarter turn sends -Y to +X, so these negative heights reach from x 120 to
                // 380 and leave the bar showing to 430. The swell gives 16 ridges of 22.5 degrees
                // that grow towards the cuff.
                sculpture.Wrap(16, 3, clay.Of(0xe0c078), [new(-120, 84), new(-250, 78), new(-300, 96), new(-380, 122)], swell: (angle, v) => (int)(angle / 22.5f) % 2 * 0.12f * v);
                sculpture.Wrap(12, 2, red, [new(-262, 82), new(-274, 90), new(-286, 82)]);
            }));

        // Its head leans, as if it listened.
        sculpture.Within(Matrix4x4.CreateRotationZ(0.16f) * Matrix4x4.CreateTranslation(0, 800, 0), () =>
        {
            var sack = clay.Of(0xe8d8b0, bone: "head");
            sculpture.Wrap(18, 10, sack, [new(340, 30), new(320, 60), new(290, 150), new(200, 196), new(100, 190), new(20, 120), new(-10, 80)]);
            sculpture.Wrap(18, 2, clay.Of(0xf8f4f4, bone: "head"), [new(268, 182), new(240, 196), new(212, 200)]);
            // Nine straws fan out from the crown, the middle one highest at 420 and the outer ones
            // at 380, at three depths in turn.
            for (var i = 0; i < 9; i++) sculpture.Tube(4, 2, clay.Of(0xe0b860, bone: "head"), [new(0, 330, 0), new((i - 4) * 16, 420 - MathF.Abs(i - 4) * 10, i % 3 * 14 - 14)], [9, 2]);
            var thread = clay.Of(0x50343c, bone: "head") with { Outline = 0 };
            sculpture.OnBothSides(() =>
            {
                // The two slants cross at (72, 140) and make an X for each eye.
                foreach (var slant in new[] { -1f, 1 }) sculpture.Tube(4, 2, thread, [new(46, 140 - 26 * slant, 186), new(98, 140 + 26 * slant, 166)], [8, 8]);
            });
            // The ends lie higher than the middle, 78 and 84 against 52, which makes the smile.
            sculpture.Tube(4, 6, thread, [new(-54, 78, 178), new(-20, 52, 186), new(20, 52, 186), new(60, 84, 176)], [6, 8, 8, 5]);
        });
    }
}
