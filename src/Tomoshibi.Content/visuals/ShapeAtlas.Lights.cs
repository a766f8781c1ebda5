/*
 * Paints the cells of light, fire and smoke in the particle picture, each in pixels from the
 * cell's own top left corner. Paint walks the s_shapes list and calls these methods with the
 * canvas already moved to the cell and clipped to it; Wisp and Spark come through Upright, which
 * turns them. Later drawing covers earlier, so a glow is laid as wide, cool, blurred strokes under
 * narrow, hot ones. The methods share no state: those that scatter things seed a Random of their
 * own, so the order in which they run does not change the picture.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Visuals;

/// <summary>Light, fire and air.</summary>
static partial class ShapeAtlas
{
    static void Bolt(SKCanvas canvas)
    {
        // The fixed seed gives the same bolt every time, so one more or one less call to Next
        // changes all the bends after it.
        var random = new Random(8);
        var way = new SKPoint[10];
        // The ends stay in the middle, at x 64, and the points between stray by up to 26 either
        // way, as Next leaves out its upper bound of 27. Steps of 41.8 bring the last point to 4 +
        // 9 * 41.8 = 380.2, just within the cell's height of 384.
        for (var i = 0; i < way.Length; i++) way[i] = new(64 + (i is 0 or 9 ? 0 : random.Next(-26, 27)), 4 + i * 41.8f);
        Line(way, 1);
        for (var branch = 0; branch < 3; branch++)
        {
            // Branches leave from points 2, 4 and 6, to the right, left and right, and each ends
            // 44 aside of its root and 74 below it.
            var from = way[2 + branch * 2];
            var side = branch % 2 == 0 ? 1 : -1;
            Line([from, new(from.X + side * 16, from.Y + 24), new(from.X + side * 24, from.Y + 56), new(from.X + side * 44, from.Y + 74)], 0.45f);
        }

        void Line(SKPoint[] points, float strength)
        {
            using var builder = new SKPathBuilder();
            builder.AddPoly(points, false);
            using var path = builder.Detach();
            // The strength thins the three widths alike but not the heat. The white core has to
            // come last, or the dimmer strokes would cover it.
            canvas.Stroke(path, 14 * strength, Hot(0.15f, 0.4f), 6);
            canvas.Stroke(path, 7 * strength, Hot(0.4f, 0.9f));
            canvas.Stroke(path, 3 * strength, Hot(1));
        }
    }

    static void Burst(SKCanvas canvas)
    {
        var random = new Random(5);
        // Even points reach out by 64 to 122 and odd ones by only 30 to 40, which makes eleven
        // spikes. The lengths are kept in an array because body and heart must have the same ones:
        // at 0.58 each spike of the heart lies within one of the body.
        float[] radii = [.. Enumerable.Range(0, 22).Select(i => i % 2 == 0 ? 64 + random.NextSingle() * 58 : 30 + random.NextSingle() * 10)];
        // Star means the local function below, which hides the method of that name that paints the
        // Star shape.
        using var body = Star(radii, 1);
        using var heart = Star(radii, 0.58f);
        canvas.Stroke(body, 10, Hot(0.2f, 0.5f), 9);
        Shaped(canvas, body, heart, 6);

        static SKPath Star(float[] radii, float scale) => Brush.Polygon([.. radii.Select((radius, i) =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / radii.Length);
            return new SKPoint(128 + sin * radius * scale, 128 + cos * radius * scale);
        })]);
    }

    /// <summary>
    /// The glow is 20 wide about radius 106, so it covers 96 to 116 before it is blurred: the light
    /// falls inwards from the sharp line at 116.
    /// </summary>
    static void Ring(SKCanvas canvas)
    {
        using var line = Brush.Circle(128, 128, 116);
        using var inside = Brush.Circle(128, 128, 106);
        canvas.Stroke(inside, 20, Hot(0.1f, 0.3f), 8);
        canvas.Stroke(line, 5, Hot(0.55f));
        canvas.Stroke(line, 2, Hot(0.9f));
    }

    static void Beam(SKCanvas canvas)
    {
        using var across = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(64, 0),
                [Hot(0, 0), Hot(0.1f, 0.35f), Hot(0.8f, 0.95f), Hot(0.1f, 0.35f), Hot(0, 0)], [0, 0.3f, 0.5f, 0.7f, 1], SKShaderTileMode.Clamp),
        };
        // The layer holds the beam alone, so that the mask below works on nothing but what is
        // drawn here.
        canvas.SaveLayer();
        canvas.DrawPaint(across);
        // DstIn keeps the layer's colours and multiplies their alpha by that of this gradient. At
        // 35% of the height the alpha is 150 / 255, or 0.59, so the core's 0.95 becomes about
        // 0.56. The beam is strongest near its foot, from 75% to 94%, and clear at both ends.
        using var up = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 256),
                [SKColors.Transparent, SKColors.White.WithAlpha(150), SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.35f, 0.75f, 0.94f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(up);
        canvas.Restore();
    }

    static void Flame(SKCanvas canvas)
    {
        using var body = Brush.Flame();
        canvas.SaveLayer();
        Shaped(canvas, body, null, 4);
        foreach (var (scale, heat) in new[] { (0.68f, 0.4f), (0.4f, 0.9f) })
        {
            canvas.Save();
            // Moving there, scaling and moving back shrinks the body about (46, 134), near its
            // foot, which stays in place. At 0.68 a point 100 above it comes to lie 68 above it,
            // so the hot cores sit low in the flame. The larger, cooler one is filled first, else
            // it would hide the other.
            canvas.Translate(46, 134);
            canvas.Scale(scale);
            canvas.Translate(-46, -134);
            canvas.Fill(body, Hot(heat));
            canvas.Restore();
        }

        // It has no foot: else it looks like a bulb.
        using var fade = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(new(0, 84), new(0, 142), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp),
        };
        // The mask is full down to y 84 and clear from 142 on, so at y 134 only 8 / 58, about 14%,
        // is left. It must be drawn before Restore, while the layer still holds the whole flame.
        canvas.DrawPaint(fade);
        canvas.Restore();
    }

    static void Hole(SKCanvas canvas)
    {
        using var rim = Brush.Circle(64, 64, 52);
        // Heat 0 with full alpha is solid black, not a gap: the middle of the hole covers what
        // lies behind it.
        canvas.Fill(rim, Hot(0));
        canvas.Stroke(rim, 14, Hot(0.25f, 0.5f), 6);
        canvas.Stroke(rim, 4, Hot(0.8f));
    }

    /// <summary>A cloud as one would cut it out of paper: round lobes with an edge, lit from above.</summary>
    static void Smoke(SKCanvas canvas)
    {
        (float X, float Y, float Radius)[] lobes = [(64, 84, 30), (33, 80, 21), (95, 80, 21), (44, 52, 25), (80, 48, 27), (104, 60, 14), (24, 60, 13)];
        // All edges are drawn before any lobe is filled. The fills then cover the edges wherever
        // lobes overlap, and only the outline of the whole cloud remains.
        foreach (var (width, heat, alpha, blur) in new[] { (9f, 0.1f, 0.4f, 5f), (5, 0.42f, 1, 0) })
        {
            foreach (var (x, y, radius) in lobes)
            {
                using var edge = Brush.Circle(x, y, radius);
                canvas.Stroke(edge, width, Hot(heat, alpha), blur);
            }
        }

        foreach (var (part, up, heat) in new[] { (1f, 0f, 0.03f), (0.74f, 0.2f, 0.2f) })
        {
            foreach (var (x, y, radius) in lobes)
            {
                // The first pass fills the lobes dark at full size, the second lays a lighter disc
                // of 0.74 in each, moved up and a little left. The lobe at (64, 84) with radius 30
                // gets one at (61, 78) with radius 22.2, which stays within it.
                using var lobe = Brush.Circle(x - radius * up / 2, y - radius * up, radius * part);
                canvas.Fill(lobe, Hot(heat));
            }
        }
    }

    static void Glint(SKCanvas canvas)
    {
        using var body = Brush.Path("M48 2 C50 36 60 46 94 48 C60 50 50 60 48 94 C46 60 36 50 2 48 C36 46 46 36 48 2 Z");
        using var heart = Brush.Path("M48 22 C49 42 54 47 74 48 C54 49 49 54 48 74 C47 54 42 49 22 48 C42 47 47 42 48 22 Z");
        Shaped(canvas, body, heart, 4);
    }

    /// <summary>
    /// Drawn lying, 192 long and 64 high, with its head at the right; the cell is upright, 64 by
    /// 192.
    /// </summary>
    static void Wisp(SKCanvas canvas)
    {
        using var body = Brush.Path("M4 46 C50 54 84 8 132 10 C168 12 190 28 186 42 C182 58 152 58 146 42 C120 34 82 62 4 46 Z");
        using var heart = Brush.Path("M70 40 C96 22 124 16 146 20 C168 24 178 34 172 42 C160 46 152 34 140 30 C118 26 96 40 70 40 Z");
        Shaped(canvas, body, heart, 5);
    }

    /// <summary>
    /// Lies like Wisp. The heart starts only at x 50, so the tail stays cooler than the head.
    /// </summary>
    static void Spark(SKCanvas canvas)
    {
        using var body = Brush.Path("M4 12 C60 6 150 5 188 12 C150 19 60 18 4 12 Z");
        using var heart = Brush.Path("M50 12 C90 9 160 9 184 12 C160 15 90 15 50 12 Z");
        canvas.Stroke(body, 4, Hot(0.2f, 0.4f), 3);
        canvas.Fill(body, Hot(0.3f));
        canvas.Fill(heart, Hot(1));
    }

    static void Slash(SKCanvas canvas)
    {
        using var body = Brush.Path("M10 186 C60 40 250 -20 376 74 C262 36 128 74 10 186 Z");
        using var heart = Brush.Path("M70 122 C130 46 268 18 372 73 C268 40 160 62 70 122 Z");
        // The hairs are cut out with DstOut, which takes away whatever is beneath; the layer
        // limits that to the body and its halo.
        canvas.SaveLayer();
        Shaped(canvas, body, heart, 8);
        // A dry brush: hairs are missing where it set down.
        var random = new Random(2);
        for (var i = 0; i < 11; i++)
        {
            var (lift, reach) = (-30 + i * 7f, 90 + random.Next(130));
            using var hair = Brush.Path($"M0 {196 + lift} C{reach * 0.3f} {130 + lift} {reach * 0.6f} {86 + lift} {reach} {66 + lift * 0.8f}");
            using var eraser = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 1 + random.NextSingle() * 2, BlendMode = SKBlendMode.DstOut, IsAntialias = true };
            canvas.DrawPath(hair, eraser);
        }

        canvas.Restore();
        // The streaks come after Restore, so that they are neither cut by the hairs nor part of
        // the layer.
        for (var i = 0; i < 5; i++)
        {
            using var streak = Brush.Path($"M{80 + i * 22} {150 - i * 7} C{150 + i * 14} {96 - i * 2} {240 + i * 8} {80 + i * 2} {300 + i * 10} {84 + i * 4}");
            canvas.Stroke(streak, 1.4f, Hot(0.4f, 0.5f));
        }
    }

    static void Seal(SKCanvas canvas)
    {
        foreach (var (radius, width) in new[] { (120f, 3f), (108, 1.6f), (62, 2.2f), (54, 1.2f) })
        {
            using var circle = Brush.Circle(128, 128, radius);
            canvas.Stroke(circle, width * 3, Hot(0.1f, 0.3f), 4);
            canvas.Stroke(circle, width, Hot(0.5f));
        }

        // Two squares in turn, and small marks round them.
        for (var square = 0; square < 2; square++)
        {
            // The corners lie on the circle of radius 108, and the second square is turned by 45
            // degrees, which makes a star of eight points.
            using var shape = Brush.Polygon([.. Enumerable.Range(0, 4).Select(i => Around(i * 90 + square * 45, 108))]);
            canvas.Stroke(shape, 1.8f, Hot(0.4f, 0.9f));
        }

        for (var i = 0; i < 24; i++)
        {
            // A diamond from radius 111 to 117, so that it stands free between the circles at 108
            // and 120.
            using var mark = Brush.Polygon(Around(i * 15, 117), Around(i * 15 + 2.5f, 114), Around(i * 15, 111), Around(i * 15 - 2.5f, 114));
            canvas.Fill(mark, Hot(0.8f));
        }

        canvas.Save();
        // Centres the smaller flame: the x of 46, about which Flame shrinks its cores, lands at
        // 100 + 46 * 0.62 = 128.5.
        canvas.Translate(128 - 28, 128 - 46);
        canvas.Scale(0.62f);
        using var flame = Brush.Flame();
        Shaped(canvas, flame, null, 4);
        canvas.Restore();

        static SKPoint Around(float degrees, float radius)
        {
            // Degrees run clockwise from the top; the cosine is subtracted because y grows
            // downwards.
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return new(128 + sin * radius, 128 - cos * radius);
        }
    }
}
