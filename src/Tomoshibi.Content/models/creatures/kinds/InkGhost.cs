/*
 * Sculpts a ghost from one flowing sheet whose lower edge is drawn out into drops, and gives it
 * eyes, arms, a mouth and two pages. The sheet hangs on Hem and the pages on Pages, a pair of
 * strands that begin at the arms. PaintPage is handed to the clay's picture as a callback and
 * paints the one cell that both pages show.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Spilt ink that wants to be read to: it holds out two pages.</summary>
static class InkGhost
{
    public static readonly Strand Hem = Strand.Along("hem", "body", new(0, 560, 0), new(0, 400, 0), new(0, 260, 0), new(0, 120, 0)) with { Pace = 1.2f, Hold = 0.5f };

    /// <summary>
    /// Gives both strands of the pair the same pace and hold; they begin where the arms end, at x
    /// 430.
    /// </summary>
    public static readonly Strand[] Pages =
        Array.ConvertAll(Strand.Pair("R_page", "R_arm", new(430, 560, 200), new(590, 560, 240)), page => page with { Pace = 2.6f, Hold = 0.9f });

    public static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var ink = clay.Hanging(clay.Of(0x4a4478, Sphere.Wet), Hem);
        sculpture.Sheet(Spline.Even(40), Spline.Even(14), (u, v) =>
        {
            var angle = u * 360;
            // The fourth power keeps the drops low: halfway down a point moves by less than 9. At
            // the hem it sinks by 140 at 0, 72, 144, 216 and 288 degrees, to a height of 60, and
            // rises by 100 in between, to 300. The cosine's size is 1 at both 0 and 360 degrees,
            // so the seam closes.
            var point = Section.At([new(1160, 4), new(1130, 120), new(1050, 235), new(900, 288), new(720, 305), new(480, 320), new(320, 345), new(200, 375)], v).Edge(angle);
            // The hem runs into five drops.
            point.Y += MathF.Pow(v, 4) * (100 - 240 * MathF.Pow(MathF.Abs(MathF.Cos(2.5f * angle * MathF.PI / 180)), 0.8f));
            return new(point, Vector3.Lerp(new(1.2f), new(0.5f, 0.45f, 0.6f), v));
        }, ink);
        foreach (var (x, y, z) in new[] { (-150f, 30f, 90f), (60, -10, 150), (190, 20, -40) })
            sculpture.Wrap(8, 5, ink, [new(y + 90, 0), new(y + 50, 14), new(y + 20, 26), new(y, 16), new(y - 6, 0)], swell: null);
        // White, so that the painted colours are not tinted.
        var page = clay.Hanging(clay.OfSide(0xffffff, "arm") with { Cell = clay.Picture.Add(60, 60, PaintPage) }, Pages);
        sculpture.OnBothSides(() =>
        {
            clay.Eye(new(112, 880, 268), 84, 0xfff08c, 0.36f, 0.08f, isAngry: true);
            sculpture.Tube(8, 6, clay.OfSide(0x3c3668, "arm", Sphere.Wet), [new(240, 640, 40), new(360, 600, 110), new(430, 560, 190)], [70, 46, 34]);
            // Turned and tilted about its own middle first, and only then moved to the hand.
            sculpture.Within(Matrix4x4.CreateRotationY(0.25f) * Matrix4x4.CreateRotationZ(0.1f) * Matrix4x4.CreateTranslation(470, 560, 215), () =>
                sculpture.Plate(page, [new(-120, -140), new(-120, 140), new(120, 150), new(130, -130)], 8, 0.1f));
        });
        // The middle lies just inside the skin, which is about 301 from the axis here, so only the
        // front of the ball shows.
        sculpture.Ball(10, 6, clay.Of(0xe07860, Sphere.Wet, "head"), new(0, 760, 296), new(58, 26, 22));
    }

    static void PaintPage(SKCanvas canvas, SKRect area)
    {
        canvas.Clear(new(0xf8, 0xee, 0xd7));
        using var line = new SKPaint { Color = new(0x38, 0x30, 0x50), StrokeWidth = 3, IsAntialias = true, PathEffect = SKPathEffect.CreateDash([5, 2, 3, 2], 0) };
        // An area 60 wide gets six lines, at 8, 17, 26, 35, 44 and 53. They stop 0, 4, 8, 12, 0
        // and 4 short of the lower margin, so their ends are uneven like those of writing.
        for (var x = 8f; x < area.Width - 4; x += 9) canvas.DrawLine(area.Left + x, area.Top + 7, area.Left + x, area.Bottom - 7 - x % 4 * 4, line);
    }
}
