/*
 * Draws a white cat with ink-black feet in several poses, and the prints that it leaves. Each pose
 * puts together shared parts, such as Head, Paw and Tail, and the order of the calls decides what
 * covers what. The poses in a drawer pass their upper parts to Inside, which cuts them off at the
 * edge, and then lay the paws over it. Head places itself and calls Face, which picks the features
 * by the Eyes value. Prints stands apart and only needs a path to follow.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The cat of 綴's study. It has walked through the ink so often that its feet stay black. Each pose stands or lies on the origin;
/// sitting, it is 100 high.
/// </summary>
static class InkCat
{
    enum Eyes { Asleep, Happy, Wide, Cross }

    static readonly SKColor s_ink = new(0x20, 0x1c, 0x3c);
    static readonly SKColor s_rose = new(0xf0, 0x98, 0xa0);
    static readonly Tone s_fur = new(new(0xff, 0xf8, 0xf0), new(0xc0, 0xac, 0xcc));
    static readonly Tone s_foot = new(new(0x48, 0x40, 0x70), new(0x20, 0x1c, 0x3c));

    /// <summary>With its arms round the brush, so that nobody can write on.</summary>
    public static void Asleep(SKCanvas canvas)
    {
        Tail(canvas, "M46 -16 C66 -8 62 20 56 44");
        // Body, thigh and hind foot come before the brush; head and front feet come after it, so
        // that the brush lies in the cat's arms.
        canvas.Form("M-40 0 C-46 -20 -30 -44 4 -46 C40 -46 60 -28 56 -8 C54 4 40 4 0 4 Z", s_fur, 9, 4);
        canvas.Form("M16 4 C10 -14 30 -28 46 -16 C54 -8 50 4 42 4 Z", s_fur, 4, 3);
        canvas.Form("M2 5 C0 -5 22 -6 28 0 C30 5 28 6 24 6 H6 Z", s_foot, 3, 3);
        // Only the brush is turned and shrunk; without Restore the head and front feet would be
        // tilted as well.
        canvas.Save();
        canvas.Place(-20, 6, -14, 0.9f);
        Stationery.Pen(canvas);
        canvas.Restore();
        Head(canvas, -30, -20, -8, 1, Eyes.Asleep);
        canvas.Form("M-50 6 C-54 -4 -34 -8 -26 -2 C-22 3 -24 7 -30 7 H-46 Z", s_foot, 3, 3);
        canvas.Form("M-26 7 C-30 -3 -10 -7 -2 -1 C2 4 0 8 -6 8 H-22 Z", s_foot, 3, 3);
    }

    /// <summary>With closed eyes in the sun.</summary>
    public static void Basking(SKCanvas canvas)
    {
        // The tail comes first because its root has to vanish behind the body.
        Tail(canvas, "M26 -8 C60 -8 66 -30 54 -44");
        Sitting(canvas);
        Head(canvas, 0, -70, -6, 1, Eyes.Happy);
    }

    /// <summary>In a drawer, as the other poses from here on: its edge is the origin. This one reaches for something above it.</summary>
    public static void Reaching(SKCanvas canvas)
    {
        Inside(canvas, static cat =>
        {
            // The raised arm follows the head and so passes in front of it; Caught does it the
            // other way round.
            Head(cat, -8, -30, 10, 1, Eyes.Wide);
            cat.Form("M20 10 C18 -20 20 -50 26 -72 H42 C44 -50 42 -20 42 10 Z", s_fur, 4, 4);
        });
        // At the upper end of the arm, which stops at -72. Both paws are drawn outside Inside, as
        // the one on the edge reaches below 0 and would be cut there.
        Paw(canvas, 33, -76, 1.1f);
        Paw(canvas, -38, 0);
    }

    /// <summary>Caught in the thread that it has played with.</summary>
    public static void Caught(SKCanvas canvas)
    {
        Inside(canvas, static cat =>
        {
            cat.Form("M36 10 C30 -12 38 -30 44 -48 H60 C64 -30 60 -12 62 10 Z", s_fur, 4, 4);
            Head(cat, -4, -30, -14, 1, Eyes.Cross);
        });
        Paw(canvas, 52, -52, 1.1f);
        Paw(canvas, -36, 0);
    }

    /// <summary>With a skein round its paws.</summary>
    public static void Helping(SKCanvas canvas, SKColor thread)
    {
        Inside(canvas, static cat =>
        {
            cat.Form("M-70 -26 C-60 -30 -50 -20 -34 4 H-60 Z M70 -26 C60 -30 50 -20 34 4 H60 Z", s_fur, 4, 4);
            Head(cat, 0, -34, 0, 1, Eyes.Cross);
        });
        Paw(canvas, -68, -26, 1.1f);
        Paw(canvas, 68, -26, 1.1f);
        // The ends move by 2 and the middle by 5 for each thread, so the skein is narrow at the
        // paws and fans out below: the control points go from 22 for the first thread to 52 for
        // the last. It comes after the paws to lie round them.
        for (var i = 0; i < 7; i++) Rod(canvas, $"M-70 {-26 + i * 2} C-50 {22 + i * 5} 50 {22 + i * 5} 70 {-26 + i * 2}", 2.4f, thread, thread.Darker(0.6f));
    }

    /// <summary>With something nice round its neck.</summary>
    public static void Dressed(SKCanvas canvas, Action<SKCanvas> bow)
    {
        Inside(canvas, static cat => Head(cat, 0, -32, -5, 1, Eyes.Happy));
        Paw(canvas, -44, 0);
        Paw(canvas, 44, 0);
        // Last, so that it covers the neck and the lower part of the head.
        canvas.At(0, -1, 0.9f, bow);
    }

    static void Inside(SKCanvas canvas, Action<SKCanvas> cat)
    {
        canvas.Save();
        // Nothing below 0 is seen, so arms and body may run on to 10 or 16 and still end cleanly
        // at the drawer's edge. The clip lasts until Restore.
        canvas.ClipRect(new(-200, -200, 200, 0));
        // The body comes before the callback, so whatever a pose adds lies in front of it.
        canvas.Form("M-36 16 C-40 -16 -22 -30 0 -30 C22 -30 40 -16 36 16 Z", s_fur, 8, 4);
        cat(canvas);
        canvas.Restore();
    }

    static void Paw(SKCanvas canvas, float x, float y, float size = 1) => canvas.At(x, y, size, static paw =>
    {
        paw.Form("M-12 -2 C-14 -14 14 -14 12 -2 C12 8 -12 8 -12 -2 Z", s_foot, 3, 3);
        Line(paw, "M-4 6 V0 M4 6 V0", 1.4f, s_foot.Shade);
    });

    static void Sitting(SKCanvas canvas)
    {
        canvas.Form("M-18 -52 C-34 -34 -36 -8 -30 2 H30 C36 -8 34 -34 18 -52 Z", s_fur, 8, 4);
        canvas.Form("M-32 4 C-36 -8 -18 -12 -14 -2 C-12 4 -14 5 -18 5 H-28 Z M32 4 C36 -8 18 -12 14 -2 C12 4 14 5 18 5 H28 Z", s_foot, 3, 3);
        Line(canvas, "M-12 -32 C-14 -20 -13 -8 -12 -2 M0 -30 V-2 M12 -32 C14 -20 13 -8 12 -2", 2, s_fur.Line);
        // The front feet cover the lower ends of the lines that mark the legs.
        canvas.Form("M-14 5 C-16 -6 0 -8 0 1 C0 5 0 6 -4 6 H-10 Z M14 5 C16 -6 0 -8 0 1 C0 5 0 6 4 6 H10 Z", s_foot, 3, 3);
    }

    static void Tail(SKCanvas canvas, string way)
    {
        using var tail = Ribbon.Along(way, Width);
        canvas.Form(tail, s_fur, 4, 4);
        // The same way with the same width, but nothing before 0.62: the dark tip fits exactly
        // over the white tail.
        using var end = Ribbon.Along(way, static t => t < 0.62f ? 0 : Width(t));
        canvas.Fill(end, s_foot.Shade);

        // Narrows evenly from 13 towards 9, and the root rounds off the last eighth: 9.5 at 0.875,
        // about 8.4 at 0.9, and 0 at 1. Beyond 1 the root would be of a negative number, so t has
        // to stay within 0 and 1.
        static float Width(float t) => (13 - 4 * t) * MathF.Sqrt(MathF.Min(1, (1 - t) * 8));
    }

    static void Head(SKCanvas canvas, float x, float y, float turn, float size, Eyes eyes)
    {
        canvas.Save();
        // From here on the head has its own coordinates, with the face round the origin; ears,
        // spot and face turn and grow along with it.
        canvas.Place(x, y, turn, size);
        canvas.Form("M-27 4 C-31 -10 -29 -24 -25 -38 C-18 -34 -13 -28 -10 -24 Q0 -27 10 -24 C13 -28 18 -34 25 -38 C29 -24 31 -10 27 4 C20 20 -20 20 -27 4 Z", s_fur, 7, 4);
        Shape(canvas, "M-22 -30 C-17 -26 -15 -22 -14 -20 L-23 -13 Z M22 -30 C17 -26 15 -22 14 -20 L23 -13 Z", s_rose, s_rose.Darker(0.2f), 0);
        // The spot of ink on its head, where somebody has dropped a brush.
        Shape(canvas, "M2 -25 C10 -27 16 -20 12 -14 C8 -9 5 -14 1 -12 C-5 -14 -3 -22 2 -25 Z", s_foot.Color, s_foot.Shade, 0);
        Face(canvas, eyes);
        canvas.Restore();
    }

    static void Face(SKCanvas canvas, Eyes eyes)
    {
        // Curves that sag are sleeping lids, and curves that arch are happy ones. Cross gets
        // slanted brows here and its open eyes below.
        Line(canvas, eyes switch
        {
            Eyes.Asleep => "M-18 -4 q5 5 10 0 M8 -4 q5 5 10 0",
            Eyes.Happy => "M-18 -2 q5 -7 10 0 M8 -2 q5 -7 10 0",
            Eyes.Cross => "M-19 -9 L-8 -5 M19 -9 L8 -5",
            _ => "",
        }, 2.6f, s_ink);
        if (eyes is Eyes.Wide or Eyes.Cross)
            foreach (var x in new[] { -13f, 13 })
            {
                using var eye = Brush.Circle(x, -1, eyes == Eyes.Wide ? 6 : 4);
                canvas.Fill(eye, s_ink);
                // The light sits to the upper left in both eyes, not mirrored, as if it came from
                // one side. It keeps its size, so it fills more of the small cross eyes than of
                // the wide ones.
                using var light = Brush.Circle(x - 2, -3, 1.8f);
                canvas.Fill(light, SKColors.White);
            }

        Shape(canvas, "M-3.4 3 H3.4 L0 6.6 Z", s_rose, s_rose.Darker(0.3f), 0.6f);
        Line(canvas, "M-6 9 Q-3 12 0 7 Q3 12 6 9", 1.8f, s_ink);
        Line(canvas, "M-18 5 L-34 2 M-18 8 L-33 11 M18 5 L34 2 M18 8 L33 11", 1.2f, s_ink.WithAlpha(150));
    }

    /// <summary>Where it has walked, away from us and from the ink: over whatever was meant to stay white.</summary>
    public static void Prints(SKCanvas canvas, string way, float gap, float size)
    {
        // One pad and four toes, with the toes towards negative y. The path is built once and
        // reused for each print.
        using var foot = Brush.Path("M0 -1 C4 -1 6 3 5 6 C3 8 -3 8 -5 6 C-6 3 -4 -1 0 -1 Z M-7 -1 a2 2.6 0 1 1 0.1 0 Z M-2.6 -4.6 a2 2.6 0 1 1 0.1 0 Z M2.6 -4.6 a2 2.6 0 1 1 0.1 0 Z M7 -1 a2 2.6 0 1 1 0.1 0 Z");
        using var path = Brush.Path(way);
        // The measure covers the first contour only, so a way should be one unbroken line.
        using var measure = new SKPathMeasure(path);
        // A way without length leaves no prints. The gap must be above 0, or the loop would never
        // reach the end.
        for (var (at, step) = (0f, 0); at < measure.Length; at += gap, step++)
        {
            var done = at / measure.Length;
            measure.GetPositionAndTangent(at, out var place, out var ahead);
            canvas.Save();
            // The toes point up in the foot's own drawing, so a quarter turn is added to make them
            // point ahead. Prints shrink towards 0.7 of their size at the far end.
            canvas.Place(place.X, place.Y, ahead.Direction() + 90, size * (1 - 0.3f * done));
            // Steps alternate between -6 and 6. As this follows Place, the shift runs across the
            // way and shrinks with the print.
            canvas.Translate(step % 2 * 12 - 6, 0);
            // Fades from 240 at the start towards 110 at the end.
            canvas.Fill(foot, s_ink.WithAlpha((byte)(240 - 130 * done)));
            canvas.Restore();
        }
    }
}
