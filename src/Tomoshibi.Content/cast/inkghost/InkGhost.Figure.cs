/*
 * Builds the ghost as a solid figure. Body hands Build over together with the strands, and Build
 * shapes the robe, the loose drops, the face, and the arms with their pages. The strands are
 * shared: Build hangs its clay on the same s_hem and s_pages that Body lists, so a new strand
 * belongs in both places. PaintInk and PaintPage supply the pictures that lie on the robe and on
 * the pages.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class InkGhost
{
    public override CreatureBody Body => new(0.84f, Build, Habits)
    {
        Top = new(0, 550, 0), Hand = new(260, 600, 40), Trunk = (new(0, 640, 0), new(380, 600, 380)),
        Strands = [s_hem, .. s_pages],
    };

    static readonly Strand s_hem = Strand.Along("hem", "body", new(0, 560, 0), new(0, 400, 0), new(0, 260, 0), new(0, 120, 0)) with { Pace = 1.2f, Hold = 0.5f };

    /// <summary>
    /// Pair makes the strands for both sides from the right one; the copies then all get the same
    /// quicker pace, more than twice that of the hem.
    /// </summary>
    static readonly Strand[] s_pages =
        Array.ConvertAll(Strand.Pair("R_page", "R_arm", new(430, 560, 200), new(590, 560, 240)), page => page with { Pace = 2.6f, Hold = 0.9f });

    static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var ink = clay.Hanging(clay.Of(0x4a4478, Sphere.Wet), s_hem);
        // Here u goes round the robe and v from the top down to the hem. The picture's x is 0.5 at
        // 0 degrees, 0 at 90, 0.5 at 180 and 1 at 270, so front and back share one picture and it
        // meets itself at the seam.
        sculpture.Sheet(Spline.Even(35), Spline.Even(11), (u, v) =>
        {
            var angle = u * 360;
            var point = Section.At([new(1180, 4), new(1150, 130), new(1065, 248), new(910, 300), new(740, 288), new(560, 268), new(380, 296), new(200, 392)], v).Edge(angle);
            // The hem runs into seven drops.
            var drop = MathF.Pow(MathF.Abs(MathF.Cos(3.5f * angle * MathF.PI / 180)), 0.7f);
            // The fourth power keeps the waves near the hem: at v 0.5 they have 1/16 of their
            // strength, at 1 all of it. There a height of 200 becomes 60 where drop is 1, and 330
            // where it is 0. The cosine peaks every 360 / 7 degrees and is as large at 360 as at
            // 0, so the sheet closes.
            point.Y += MathF.Pow(v, 4) * (130 - 270 * drop);
            return new(point, Vector3.Lerp(new(1.5f), new(0.7f, 0.55f, 0.9f), v), new Vector2(0.5f - 0.5f * MathF.Sin(angle * MathF.PI / 180), v));
        }, clay.Painted(ink, 200, 230, PaintInk));
        foreach (var (x, y, z) in new[] { (-150f, 20f, 130f), (70, -10, 190), (200, 20, -40) })
            sculpture.Within(Matrix4x4.CreateTranslation(x, y, z), () => sculpture.Wrap(8, 6, ink, [new(100, 0), new(64, 10), new(30, 27), new(4, 27), new(-10, 0)]));
        var page = clay.Painted(clay.Hanging(clay.OfSide(0xffffff, "arm"), s_pages), 120, 140, PaintPage);
        sculpture.Within(Clay.ToViewer, () =>
        {
            sculpture.OnBothSides(() =>
            {
                clay.Eye(new(108, 890, 276), 92, 0xffdc50, 0.36f, 0.08f, lid: 0x342c5c);
                // Brows that ask for something.
                sculpture.Tube(5, 4, clay.Of(0x140e28, Sphere.Wet, "head") with { Outline = 0 }, [new(46, 1016, 276), new(110, 1020, 262), new(186, 976, 230)], [5, 13, 4], 0.6f);
                sculpture.Ball(7, 4, clay.Of(0xb04c80, Sphere.Light, "head") with { Outline = 0 }, new(176, 782, 230), new(40, 20, 14));
            });
            // The mouth sits on the middle line, so it stays outside the mirrored block, which
            // would make it twice.
            sculpture.Ball(10, 6, clay.Of(0xe05868, Sphere.Wet, "head"), new(0, 772, 292), new(40, 28, 22));
        });
        sculpture.OnBothSides(() =>
        {
            sculpture.Tube(8, 6, clay.OfSide(0x3c3668, "arm", Sphere.Wet), [new(240, 640, 40), new(350, 580, 130), new(400, 540, 240)], [70, 50, 40]);
            sculpture.Ball(8, 6, clay.OfSide(0x4a4480, "arm", Sphere.Wet), new(392, 520, 262), new(58, 50, 40));
            // The product works from left to right: the page turns about its own centre first and
            // is moved to the hand last. With the move in front, the turns would swing it round
            // the figure's origin.
            sculpture.Within(Matrix4x4.CreateRotationY(0.62f) * Matrix4x4.CreateRotationZ(0.1f) * Matrix4x4.CreateTranslation(478, 570, 225), () =>
                sculpture.Plate(page, [new(-130, -150), new(-130, 150), new(130, 162), new(142, -140)], 8, 0.04f));
        });
    }

    /// <summary>Words still swim in it.</summary>
    static void PaintInk(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, new(0x80, 0x80, 0x90), new(0x70, 0x6c, 0x84), new(0x78, 0x68, 0x98), new(0x78, 0x68, 0x98));
        canvas.Glow(area.MidX, area.Top + 160, 62, new(0xc0, 0x90, 0xff), 0.7f);
        // Enemies stand there mirrored: only signs that read the same from both sides will do.
        foreach (var (sign, x, y, size) in new[] { ("昔", -38f, 132f, 26f), ("言", 34, 122, 30), ("火", -12, 156, 24), ("書", 14, 186, 28), ("音", 48, 166, 22), ("文", -44, 174, 24), ("本", 72, 140, 18), ("昔", -74, 150, 20) })
            Writing.Write(canvas, sign, area.MidX + x, area.Top + y, size, new(0xf0, 0xe4, 0xff), SKColors.Transparent);
    }

    static void PaintPage(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, new(0xff, 0xf8, 0xe4), new(0xf0, 0xdc, 0xb8));
        using var edge = new SKPaint { Color = new(0xa8, 0x84, 0x64), StrokeWidth = 3, Style = SKPaintStyle.Stroke, IsAntialias = true };
        canvas.DrawRect(SKRect.Inflate(area, -7, -7), edge);
        using var line = new SKPaint { Color = new(0x30, 0x28, 0x4c), StrokeWidth = 8, IsAntialias = true, PathEffect = SKPathEffect.CreateDash([9, 3, 6, 3], 0) };
        // Columns of uneven length: on a page 120 wide they stand at 20, 36, 52, 68, 84 and 100,
        // and x * 7 % 34 shortens them by 4, 14, 24, 0, 10 and 20. The seal comes last and covers
        // the foot of the first.
        for (var x = 20f; x < area.Width - 12; x += 16) canvas.DrawLine(area.Left + x, area.Top + 16, area.Left + x, area.Bottom - 16 - x * 7 % 34, line);
        using var seal = new SKPaint { Color = new(0xd0, 0x40, 0x38), IsAntialias = true };
        canvas.DrawRoundRect(SKRect.Create(area.Left + 14, area.Bottom - 30, 16, 16), 3, 3, seal);
    }
}
