/*
 * Builds snow, ice, frost and falling flakes as random outlines and paints each with a few strokes
 * and fills. A method gathers its shapes in one SKPathBuilder for each layer, detaches the path
 * and draws it once, so a gradient spans the whole group instead of a single piece. Lie turns a
 * straight line into the edge function that LieAlong follows. Most of the randomness comes from
 * the caller's Random; Fall makes its own from a seed. Loops advance by random multiples of a
 * thickness, size or width, which therefore has to be above 0.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Snow and ice as they lie and hang in the high places of the world.</summary>
static class Winter
{
    /// <summary>
    /// These three colours are shared: Wayside uses them, too, for its snowy and frozen lanterns.
    /// </summary>
    public static readonly SKColor Snow = new(0xec, 0xf6, 0xff);
    public static readonly SKColor Shade = new(0x6c, 0x8c, 0xcc);
    public static readonly SKColor Ice = new(0xa0, 0xdc, 0xf8);

    /// <summary>Snow that lies on an edge, as thick as it can get without falling.</summary>
    public static void Lie(SKCanvas canvas, Random random, SKPoint from, SKPoint to, float thickness) =>
        LieAlong(canvas, random, part => new(from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part), (to - from).Length, thickness);

    /// <param name="edge">From 0 to 1.</param>
    public static void LieAlong(SKCanvas canvas, Random random, Func<float, SKPoint> edge, float length, float thickness)
    {
        // One closed outline: forward along the top from 0 to 1, then back along the underside to
        // 0. The edge function is asked for many places in both directions, so it has to give the
        // same point for the same part.
        using var outline = new SKPathBuilder();
        var place = edge(0);
        outline.MoveTo(place);
        for (var part = 0f; part < 1;)
        {
            var isFirst = part == 0;
            // Steps of 2 to 7 thicknesses, as a share of the length: with thickness 10 and length
            // 200, between 0.1 and 0.35. Min makes the last one exactly 1, on which the comparison
            // below relies.
            part = MathF.Min(1, part + thickness * (2 + random.NextSingle() * 5) / length);
            var isLast = part == 1;
            // The top rises 0.6 to 1.4 thicknesses above the edge, but comes down onto it at the
            // end.
            var next = At(part, isLast ? 0 : -0.6f - random.NextSingle() * 0.8f);
            // Steep where it ends, smooth where it goes on.
            var wide = next.X - place.X;
            // Control points close to the ends in x make the snow rise and drop almost upright
            // there; 0.4 of the width gives soft waves between. If one step covers everything,
            // both ends are steep.
            outline.CubicTo(place.X + wide * (isFirst ? 0.04f : 0.4f), place.Y - thickness * 0.5f, next.X - wide * (isLast ? 0.02f : 0.4f), next.Y - (isLast ? thickness : 0), next.X, next.Y);
            place = next;
        }

        // It hangs over in lobes of all sizes.
        for (var part = 1f; part > 0;)
        {
            var next = MathF.Max(0, part - thickness * (0.8f + random.NextSingle() * 4) / length);
            // Lobes sag by up to 0.9 of the thickness at their control point, but meet close to
            // the edge. The last has no fall at all and so ends exactly where the outline began.
            outline.QuadTo(At((part + next) / 2, random.NextSingle() * 0.9f), At(next, next == 0 ? 0 : random.NextSingle() * 0.2f));
            part = next;
        }

        using var snow = outline.Detach();
        // Stroked before the fill, which hides the inner half of the line and leaves a thin dark
        // rim.
        canvas.Stroke(snow, thickness * 0.24f, Shade.Darker(0.5f).WithAlpha(150));
        canvas.Fill(snow, Brush.Down(snow.Bounds, Snow, Snow, Palette.Mix(Snow, Shade, 0.8f)));

        SKPoint At(float part, float fall) => edge(part) + new SKPoint(0, fall * thickness);
    }

    /// <summary>From below one sees no tread, only the snow that has rounded its edge, and some of the stone under it.</summary>
    /// <param name="nextLeft">Where the step below begins.</param>
    public static void Step(SKCanvas canvas, Random random, SKPoint left, SKPoint right, SKPoint nextLeft, SKPoint nextRight, float size)
    {
        // One point for every 6 units of width, within limits: width 100 gives 16, width 30 gives
        // 8 and width 300 gives 40. The height assumes that the next step lies lower, with a
        // greater y.
        var (high, phase, parts) = (nextLeft.Y - left.Y, random.NextSingle() * 6, Math.Clamp((int)(right.X - left.X) / 6, 8, 40));
        using var outline = new SKPathBuilder();
        // Reaches 0.3 of the height below the next edge. The waves stray by 0.2 at most, so a step
        // of the same height that is drawn afterwards leaves no gap.
        outline.MoveTo(nextRight.X, nextRight.Y + high * 0.3f);
        outline.LineTo(nextLeft.X, nextLeft.Y + high * 0.3f);
        for (var i = 0; i <= parts; i++)
        {
            var way = 2f * i / parts - 1;
            // Two sines of different lengths keep the edge from looking regular, and the random
            // phase sets the steps apart. The whole row follows left.Y; the height of the right
            // end is not used.
            outline.LineTo(left.X + (right.X - left.X) * i / parts, left.Y + high * (0.12f * MathF.Sin(way * 9 + phase) + 0.08f * MathF.Sin(way * 23 + phase * 2)));
        }

        outline.Close();
        using var roll = outline.Detach();
        canvas.Fill(roll, Brush.Down(new(0, left.Y - high * 0.1f, 0, nextLeft.Y + high * 0.1f), new(0xe4, 0xf0, 0xff), new(0xac, 0xc4, 0xf4), new(0x5c, 0x74, 0xbc), new(0x3c, 0x4c, 0x94)));
        using var stones = new SKPathBuilder();
        // Bare stone starts 4 % in from the left, and no patch begins in the last 15 %, though one
        // may reach into it. Gaps are counted from start to start, so patches can overlap.
        for (var x = left.X * 0.96f + right.X * 0.04f; x < right.X - (right.X - left.X) * 0.15f; x += random.Next(70, 190) * size)
        {
            var (length, thick, low) = (random.Next(50, 110) * size, high * (0.1f + random.NextSingle() * 0.1f), nextLeft.Y);
            stones.MoveTo(x, low);
            stones.CubicTo(x + length * 0.2f, low - thick * 2.4f, x + length * 0.5f, low - thick * 1.4f, x + length * 0.6f, low - thick * 2);
            stones.CubicTo(x + length * 0.7f, low - thick * 2.6f, x + length * 0.9f, low - thick, x + length, low);
            stones.QuadTo(x + length / 2, low + thick, x, low);
        }

        using var bare = stones.Detach();
        canvas.Fill(bare, new SKColor(0x24, 0x30, 0x68));
    }

    /// <summary>No two are as long, and the long ones stand together.</summary>
    public static void Icicles(SKCanvas canvas, Random random, SKPoint from, SKPoint to, float longest, float width)
    {
        var way = to - from;
        var phase = random.NextSingle() * 6;
        using var bodies = new SKPathBuilder();
        using var gleams = new SKPathBuilder();
        // Spaced 0.7 to 1.9 widths apart. If both ends are the same point, the loop does not run
        // and nothing hangs there.
        for (var along = width * random.NextSingle(); along < way.Length; along += width * (0.7f + random.NextSingle() * 1.2f))
        {
            // A slow wave from 0 to 1 that repeats about every 15 widths; it gathers the long
            // ones.
            var group = 0.5f + 0.5f * MathF.Sin(phase + along / width * 0.42f);
            // At least 12 % of the longest. With longest 18, that is 2.16 in the trough of the
            // wave and up to 18 on its crest; the power favours short ones.
            var length = longest * (0.12f + 0.88f * group * MathF.Pow(random.NextSingle(), 1.4f));
            var (x, y) = (from.X + way.X * along / way.Length, from.Y + way.Y * along / way.Length);
            // Longer ones are thicker, too: half the width runs from about 0.28 to 0.54 of the
            // given one.
            var half = width * (0.24f + 0.3f * length / longest);
            // Rooted 1 above the edge, so that no gap shows there.
            bodies.MoveTo(x - half, y - 1);
            bodies.QuadTo(x - half * 0.5f, y + length * 0.4f, x, y + length);
            bodies.QuadTo(x + half * 0.5f, y + length * 0.4f, x + half, y - 1);
            bodies.Close();
            gleams.MoveTo(x - half * 0.3f, y + length * 0.06f);
            gleams.LineTo(x - half * 0.08f, y + length * 0.66f);
        }

        using var ice = bodies.Detach();
        using var light = gleams.Detach();
        canvas.Stroke(ice, width * 0.16f, new(0x20, 0x3c, 0x70, 0xc0));
        // The gradient runs over the bounds of all icicles together, so short ones keep the pale
        // upper colours and only long ones reach the blue.
        canvas.Fill(ice, Brush.Down(ice.Bounds, Snow.WithAlpha(245), Ice.WithAlpha(225), new(0x58, 0x94, 0xd0, 0xb0)));
        canvas.Stroke(light, width * 0.1f, SKColors.White);
    }

    /// <summary>Small and many far away; near ones drift past out of focus.</summary>
    public static void Fall(SKCanvas canvas, int seed, int count, float wind = -0.4f)
    {
        // The same seed, count and wind give the same flakes at each call.
        var random = new Random(seed);
        // From far to near, so that near flakes lie on top. A count of 100 makes 70, 24 and 4
        // flakes; only the nearest are blurred.
        foreach (var (share, size, blur, alpha) in new[] { (0.7f, 0.7f, 0f, 150), (0.24f, 1.3f, 0, 210), (0.04f, 2.6f, 1.2f, 170) })
        {
            using var flakes = new SKPathBuilder();
            for (var i = 0; i < count * share; i++)
            {
                // Spread over 1000 by 620 around the origin, which therefore has to be the middle
                // of the picture.
                var (x, y, radius) = ((random.NextSingle() - 0.5f) * 1000, (random.NextSingle() - 0.5f) * 620, size * (0.6f + random.NextSingle() * 0.8f));
                flakes.MoveTo(x, y);
                // Each flake is a short line, slanted by the wind; a negative wind drives it to
                // the left as it falls. The thick stroke below gives it its body.
                flakes.LineTo(x + wind * radius * 1.6f, y + radius * 1.2f);
            }

            using var path = flakes.Detach();
            canvas.Stroke(path, size * 1.7f, Snow.WithAlpha((byte)alpha), blur);
        }
    }

    /// <summary>Feathers of ice that grow on wood and glass, each from a place and in a direction in degrees.</summary>
    public static void Ferns(SKCanvas canvas, Random random, IEnumerable<(SKPoint Root, float Direction, float Length)> ferns, SKColor color)
    {
        using var lines = new SKPathBuilder();
        foreach (var (root, direction, length) in ferns)
        {
            // A barb pair for every 2.4 units, but at least four: length 24 gives 10, length 5
            // still 4. The bend of -4 to 4 degrees is drawn once for each fern, so its stem curves
            // evenly one way.
            var (place, heading, bend, barbs) = (root, direction, random.Next(-4, 5), Math.Max(4, (int)(length / 2.4f)));
            for (var i = 0; i < barbs; i++)
            {
                foreach (var side in new[] { -1, 1 })
                {
                    lines.MoveTo(place);
                    // Barbs stand 52 degrees off the stem and get shorter towards its tip. For
                    // length 24 the first are about 4.9 to 9.8 long.
                    lines.LineTo(Along(place, heading + side * 52, length * 0.34f * (1 - (float)i / barbs) * (0.6f + random.NextSingle() * 0.6f)));
                }

                lines.MoveTo(place);
                // The heading turns before the step, after this joint's barbs have used the old
                // one. The pieces add up to the given length.
                place = Along(place, heading += bend, length / barbs);
                lines.LineTo(place);
            }
        }

        using var frost = lines.Detach();
        // One stroke for all ferns, so a translucent colour does not grow denser where lines
        // cross.
        canvas.Stroke(frost, 0.8f, color);
    }

    static SKPoint Along(SKPoint from, float degrees, float length)
    {
        // 0 degrees points right and 90 points down, because y grows downwards.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(from.X + cos * length, from.Y + sin * length);
    }

    /// <summary>The last stroke of a scene in the snow.</summary>
    public static void Night(SKCanvas canvas, float x, float y, float width, float height) =>
        Scenery.Nightfall(canvas, new(x, y), new(width, height), new(0xe0, 0xec, 0xff), new(0x88, 0xa4, 0xd4), new(0x38, 0x54, 0x90));
}
