/*
 * Paints the sky: gradient, rays, clouds and sun, then the cloth of night with the crow that holds
 * its corner, and the gulls over it. Heaven runs first in Land and sets the order, as each step
 * covers the ones before. Only Cloud draws from the shared Random, once for each of its 11 ovals,
 * so adding or removing a cloud changes the sea, town and hill painted later. Sun, rays and glows
 * are centred on s_sun, which the shadows on the hill also start from.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

static partial class FirstMorning
{
    /// <summary>
    /// Shared with the washing line and the dark edges of the picture, so a new colour here shows
    /// there too.
    /// </summary>
    static readonly SKColor s_ink = new(0x28, 0x18, 0x44);

    static void Heaven(SKCanvas canvas, Random random)
    {
        // The gradient spans y -290 to the horizon. Clamping keeps the first colour above it and
        // the last below, where the sea then covers it.
        using (var sky = new SKPaint
        {
            IsDither = true,
            Shader = SKShader.CreateLinearGradient(new(0, -290), new(0, Horizon),
                [new(0x1c, 0x20, 0x68), new(0x48, 0x48, 0xa8), new(0x9c, 0x78, 0xc4), new(0xf4, 0x9c, 0xb0), new(0xff, 0xc8, 0x98), new(0xff, 0xec, 0xb4)], [0, 0.24f, 0.48f, 0.7f, 0.86f, 1], SKShaderTileMode.Clamp),
        })
            canvas.DrawRect(-620, -620, 1240, 1240, sky);
        Rays(canvas);
        foreach (var (x, y, width) in new[] { (-150f, -206f, 200f), (196, -222, 250), (-340, -156, 260), (330, -150, 220), (112, -164, 130), (-84, -140, 110), (-210, -116, 150), (190, -118, 130), (70, -106, 80), (-64, -98, 70) })
            Cloud(canvas, random, x, y, width);
        canvas.Glow(s_sun.X, s_sun.Y, 300, new(0xff, 0xb8, 0x68), 0.8f);
        // The disc reaches from y -112 to -44, but the sea starts at -62 and hides the lowest 18,
        // so the sun is seen rising.
        using var sun = Brush.Circle(s_sun.X, s_sun.Y, 34);
        canvas.Fill(sun, new SKColor(0xff, 0xfc, 0xec));
        canvas.Glow(s_sun.X, s_sun.Y, 100, SKColors.White, 0.8f);
        Night(canvas);
        foreach (var (x, y, size) in new[] { (92f, -150f, 0.5f), (108, -158, 0.55f), (124, -152, 0.5f), (138, -160, 0.6f), (156, -150, 0.55f), (178, -158, 0.66f), (-40, -176, 0.4f), (-26, -182, 0.4f), (-14, -176, 0.36f) })
            TitleHarbour.Gull(canvas, x, y, size);
    }

    /// <summary>The night itself: the crow carries it home by its hem.</summary>
    static void Night(SKCanvas canvas)
    {
        // Claws and hem repeat points of the outline below: its start, and the joints of its lower
        // edge from right to left. Move them together, or the folds miss the hem and the crow its
        // corner.
        SKPoint claws = new(104, -222);
        SKPoint[] hem = [new(24, -232), new(-64, -214), new(-162, -184), new(-286, -146), new(-470, -100)];
        using var cloth = Brush.Path("M104 -222 C70 -262 50 -300 30 -640 H-640 V-60 C-580 -84 -540 -70 -470 -100 C-400 -126 -350 -102 -286 -146 C-240 -172 -206 -150 -162 -184 C-126 -208 -100 -188 -64 -214 C-36 -232 -14 -212 24 -232 C50 -242 76 -232 104 -222 Z");
        // Three translucent edges of shrinking width add up to a shine that is strongest next to
        // the cloth. The fill after them hides what falls inside.
        foreach (var shine in new[] { 14, 9, 5 }) canvas.Edge(cloth, shine, new(0xff, 0xc8, 0xb0, 0x38));
        canvas.Fill(cloth, Brush.Across(new(-400, -300, 100, -200), new(0x0e, 0x12, 0x3c), new(0x20, 0x24, 0x68), new(0x4c, 0x44, 0x9c)));
        canvas.Within(cloth, night =>
        {
            foreach (var (x, y) in hem.Select(static point => (point.X, point.Y)))
                foreach (var (aside, width, color) in new[] { (0f, 26f, new SKColor(0x06, 0x08, 0x2c, 0x90)), (-20, 9, new(0x90, 0x88, 0xe0, 0x48)) })
                {
                    // Each fold starts with no width and is widest at the hem. It runs 6 past the
                    // hem point, and drawing within the cloth cuts off the rest.
                    using var fold = Ribbon.Along(new(x + 210, y - 130), new(x + 130, y - 90), new(x + 30, y - 50), new(x + aside, y + 6), t => width * t);
                    night.Fill(fold, color);
                }

            Stars(night, 8, -60);
            foreach (var shine in new[] { 16, 10, 5 }) night.Edge(cloth, shine, new(0xf0, 0x98, 0xa8, 0x30));
        });
        canvas.Edge(cloth, 1.4f, new(0xff, 0xe8, 0xc0));
        Crow(canvas, claws);
    }

    /// <summary>The sun shines through the ends of its feathers.</summary>
    static void Crow(SKCanvas canvas, SKPoint claws)
    {
        SKColor[] dawn = [s_ink, new(0x40, 0x34, 0x80), new(0xd0, 0x78, 0x98), new(0xff, 0xd8, 0xa0)];
        canvas.Save();
        // The feet end 62 below the crow's own origin, about 10 at this scale, which brings them
        // to the corner of the cloth.
        canvas.Place(claws.X + 4, claws.Y - 6, -14, 0.17f);
        for (var i = 6; i >= 0; i--) Feather.Paint(canvas, new(-80, 4), new(-230 + i * 8, 70 - i * 16), 14, s_ink, dawn);
        // The far wing first.
        foreach (var (side, shoulder) in new[] { (1, new SKPoint(44, -34)), (-1, new(-30, -30)) })
            for (var i = 11; i >= 0; i--)
            {
                // From 1 at the wing's end to 0 at the shoulder, so inner feathers cover outer
                // ones. At 0 a feather points 50 out and 86 down, at 1 it points 140 out and 84
                // up.
                var t = i / 11f;
                var root = Ribbon.At(shoulder, new(shoulder.X + side * 14, shoulder.Y - 80), new(shoulder.X + side * 60, shoulder.Y - 130), new(shoulder.X + side * 110, shoulder.Y - 150), t);
                Feather.Paint(canvas, root, new(root.X + side * (50 + 90 * t), root.Y + 86 - 170 * t * t), 24, s_ink, dawn);
            }

        // Comes after tail and wings to cover the roots of their feathers.
        canvas.Body("M-110 18 C-70 -50 24 -62 80 -44 C104 -72 150 -72 168 -48 L234 -22 L164 -14 C130 30 -20 52 -110 18 Z", new(0x50, 0x40, 0x8c), new(0x1c, 0x16, 0x48), 5, 14, 0);
        canvas.Stroke("M-10 36 L-22 62 M24 36 L14 62", 9, s_ink);
        canvas.Gleam("M-90 26 C10 50 110 32 160 -10", 12, new(0xff, 0xd0, 0xa0));
        canvas.Dot(140, -48, 8, 8, new(0xff, 0xe8, 0xc0));
        canvas.Restore();
    }

    static void Rays(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        for (var i = 0; i < 15; i++)
        {
            // Angles in steps of a fourteenth of a half circle. The sines shift each edge by at
            // most 0.1 of a step, so rays differ in width but never touch.
            var (from, to) = (MathF.PI * (i + 0.1f * MathF.Sin(i * 5)) / 14, MathF.PI * (i + 0.4f + 0.1f * MathF.Sin(i * 3)) / 14);
            builder.AddPoly([s_sun, On(from), On(to)], true);
        }

        using var rays = builder.Detach();
        // Fades to nothing at 400, well before the far edges at about 700, which therefore don't
        // show.
        canvas.Fill(rays, SKShader.CreateRadialGradient(s_sun, 400, [new(0xff, 0xf4, 0xc8, 0x68), new(0xff, 0xe0, 0xc0, 0x2c), new(0xff, 0xe0, 0xc0, 0)], SKShaderTileMode.Clamp));

        static SKPoint On(float angle) => new(s_sun.X + MathF.Cos(angle) * 700, s_sun.Y - MathF.Sin(angle) * 700);
    }

    /// <summary>Lit from below, and the more the nearer it is to the sun.</summary>
    static void Cloud(SKCanvas canvas, Random random, float x, float y, float width)
    {
        using var builder = new SKPathBuilder();
        for (var i = -5; i <= 5; i++)
        {
            // Ovals shrink from 0.13 of the width in the middle to 0.07 at the ends. Their
            // undersides reach only 0.22 of that down, which keeps the base flat.
            var (middle, half) = (x + i * width * 0.09f, width * (0.13f - MathF.Abs(i) * 0.012f));
            var high = half * (0.3f + random.NextSingle() * 0.5f);
            builder.AddOval(new(middle - half, y - high, middle + half, y + half * 0.22f));
        }

        using var cloud = builder.Detach();
        // 0 for clouds at y -220 or higher, 1 from -100 down, near the sun: one at -156 gets 0.53.
        var far = Math.Clamp((y + 220) / 120, 0, 1);
        canvas.Fill(cloud, new SKColor(0xff, 0xf4, 0xd8, 0xd0));
        // The pale shape is already painted; moving the path up before the second fill leaves a
        // lit rim below, 1.6 deep for a width of 200.
        cloud.Offset(0, -width * 0.008f);
        canvas.Fill(cloud, Brush.Down(cloud.Bounds, Palette.Mix(new(0x68, 0x58, 0xb0), new(0xf0, 0xa8, 0xb4), far), Palette.Mix(new(0xa8, 0x78, 0xc0), new(0xff, 0xc0, 0xa8), far), Palette.Mix(new(0xff, 0xb0, 0xb0), new(0xff, 0xf0, 0xc8), far)));
    }
}
