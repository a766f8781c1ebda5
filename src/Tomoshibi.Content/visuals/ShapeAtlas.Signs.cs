/*
 * Paints the cells for the signs of single skills, from a stroke of ink to a brook, each within
 * the size that s_shapes gives it. Paint calls each method once, with the canvas moved and clipped
 * to the cell, and each leaves the canvas as it found it. Simple solids go through Shaped, while
 * those that are see-through, flat or in parts set their own fills and strokes with Hot. Where
 * something must be cut out or faded, the method opens a layer, draws, erases and restores, in
 * that order. Round shapes are built from small local functions that turn an angle or a step into
 * a point.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Visuals;

/// <summary>What only single skills show: each tells at one glance whose it is.</summary>
static partial class ShapeAtlas
{
    /// <summary>A line of ink as broad as the brush, with hard edges: it covers what is written there.</summary>
    static void Stroke(SKCanvas canvas)
    {
        using var body = Brush.Path("M6 14 L34 6 L126 9 L222 4 L250 9 L242 18 L253 27 L238 37 L249 46 L156 48 L64 52 L12 47 L20 36 L4 27 Z");
        // Without a layer the erasing below would reach beyond the ink to whatever the canvas held
        // there before.
        canvas.SaveLayer();
        canvas.Stroke(body, 3, Hot(0.3f));
        canvas.Fill(body, Hot(0.05f));
        for (var i = 0; i < 5; i++)
        {
            // Five hairs cut into the right end, each starting 9 further right and 8 lower than
            // the last, so that the brush runs dry in steps while the left end stays whole.
            using var hair = Brush.Path($"M{196 + i * 9} {12 + i * 8} L256 {10 + i * 8}");
            using var eraser = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 1.6f, BlendMode = SKBlendMode.DstOut, IsAntialias = true };
            canvas.DrawPath(hair, eraser);
        }

        canvas.Restore();
    }

    /// <summary>The shadow of somebody who has a lantern before them. The feet are below.</summary>
    static void Shadow(SKCanvas canvas)
    {
        using var body = Brush.Path("M42 252 L54 252 L56 214 L58 252 L70 252 L78 160 C96 146 98 112 84 94 L70 86 C94 78 98 26 82 14 L74 30 C62 24 50 24 38 30 L30 14 C14 26 18 78 42 86 L28 94 C14 112 16 146 34 160 Z");
        // The fill goes first, so that the edge keeps its full width, half of it inside the body.
        canvas.Fill(body, Hot(0.02f));
        canvas.Stroke(body, 3, Hot(0.5f));
    }

    /// <summary>Steamed, with a fold where it was closed.</summary>
    static void Bun(SKCanvas canvas)
    {
        using var body = Brush.Path("M4 44 C4 20 22 9 36 7 C50 9 68 20 68 44 C68 57 56 60 36 60 C16 60 4 57 4 44 Z");
        Shaped(canvas, body, null, 3);
        foreach (var x in new[] { 20, 29, 43, 52 })
        {
            // All folds start at the closing point (36, 9) and fan out to y 30, mirrored about x
            // 36. The end lies 1.4 times as far out as the bend: x 20 ends at 13.6 and x 52 at
            // 58.4.
            using var fold = Brush.Path($"M36 9 Q{x} 16 {36 + (x - 36) * 1.4f} 30");
            canvas.Stroke(fold, 2.2f, Hot(0.55f));
        }

        using var light = Brush.Path("M14 40 C16 28 24 22 30 20");
        canvas.Stroke(light, 4, Hot(0.9f, 0.8f));
    }

    /// <summary>Filled to the brim, and hot.</summary>
    static void Bowl(SKCanvas canvas)
    {
        using var body = Brush.Path("M6 62 H90 C88 88 72 98 62 100 L64 108 H32 L34 100 C24 98 8 88 6 62 Z");
        using var soup = Brush.Path("M8 62 C20 52 76 52 88 62 C76 72 20 72 8 62 Z");
        Shaped(canvas, body, null, 3);
        // Comes after Shaped, whose solid fill would otherwise cover the half of the soup that
        // lies within the bowl.
        canvas.Fill(soup, Hot(0.95f));
        using var band = Brush.Path("M14 78 C34 88 62 88 82 78");
        canvas.Stroke(band, 3, Hot(0.6f));
        foreach (var x in new[] { 30, 48, 66 })
        {
            using var steam = Brush.Path($"M{x} 46 C{x - 9} 36 {x + 9} 28 {x} 18 C{x - 5} 12 {x + 3} 8 {x + 2} 4");
            // A wide, pale and blurred pass under a narrow, clearer one makes the steam soft but
            // still readable.
            canvas.Stroke(steam, 6, Hot(0.5f, 0.35f), 3);
            canvas.Stroke(steam, 2.6f, Hot(0.7f, 0.8f));
        }
    }

    /// <summary>A square of boards in the floor, with ash and embers.</summary>
    static void Hearth(SKCanvas canvas)
    {
        using var outside = Brush.Path("M6 6 H186 V186 H6 Z");
        using var inside = Brush.Path("M34 34 H158 V158 H34 Z");
        canvas.Stroke(outside, 8, Hot(0.1f, 0.5f), 4);
        canvas.Fill(outside, Hot(0.12f));
        // The pit is filled over the boards, which leaves a frame 28 wide; both outlines follow,
        // so that no fill covers them.
        canvas.Fill(inside, Hot(0.02f));
        canvas.Stroke(outside, 5, Hot(0.6f));
        canvas.Stroke(inside, 4, Hot(0.75f));
        foreach (var corner in new[] { "M6 6 L34 34", "M186 6 L158 34", "M186 186 L158 158", "M6 186 L34 158" })
        {
            // The joints run from the outer corners to the inner ones, as where four boards meet
            // at a slant.
            using var joint = Brush.Path(corner);
            canvas.Stroke(joint, 2.5f, Hot(0.5f));
        }

        var random = new Random(4);
        using var glow = Brush.Circle(96, 96, 34);
        // A stroke of 30 on radius 34 glows from 19 to 49, so the light lies under most of the
        // embers and not only in the middle.
        canvas.Stroke(glow, 30, Hot(0.4f, 0.5f), 12);
        for (var i = 0; i < 16; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, with a distance that grows by the root of
            // i spread the embers evenly, as seeds in a sunflower. The last lies 10 * √15 = 38.7
            // from the middle, and with a radius of at most 10 it stays within the pit, which
            // reaches 62.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            using var ember = Brush.Circle(96 + sin * 10 * MathF.Sqrt(i), 96 + cos * 10 * MathF.Sqrt(i), 5 + random.NextSingle() * 5);
            // Heat runs from 0.6 to just under 1, within what Hot can take.
            canvas.Fill(ember, Hot(0.6f + random.NextSingle() * 0.4f));
        }
    }

    /// <summary>One sees through it who stands inside; glaze runs down from its shoulders.</summary>
    static void Jar(SKCanvas canvas)
    {
        using var body = Brush.Path("M44 8 H84 L92 20 L84 32 C116 46 125 84 117 112 C111 138 98 153 84 155 H44 C30 153 17 138 11 112 C3 84 12 46 44 32 L36 20 Z");
        using var glaze = Brush.Path("M44 32 H84 C108 42 119 66 119 88 C112 96 108 82 100 90 C92 100 90 116 82 108 C76 98 70 84 62 92 C56 102 52 98 46 90 C38 80 34 104 26 98 C18 92 16 90 9 88 C9 66 20 42 44 32 Z");
        using var rim = Brush.Path("M38 20 H90");
        using var light = Brush.Path("M28 108 C22 86 26 62 42 48");
        // Shaped will not do here, as its fill is solid. An alpha of 0.28 lets the one inside show
        // through; where the glaze lies over it the two add up to 0.28 + 0.38 * 0.72, about 0.55.
        canvas.Fill(body, Hot(0.1f, 0.28f));
        canvas.Fill(glaze, Hot(0.35f, 0.38f));
        canvas.Stroke(body, 9, Hot(0.2f, 0.4f), 4);
        canvas.Stroke(body, 4.5f, Hot(0.7f));
        canvas.Stroke(rim, 3, Hot(0.7f));
        canvas.Stroke(light, 5, Hot(1, 0.8f));
    }

    /// <summary>With a face that looks down.</summary>
    static void Star(SKCanvas canvas)
    {
        // Ten points 36 degrees apart, by turns at radius 56 and 31, beginning with a tip straight
        // up at (64, 10).
        using var body = Brush.Polygon([.. Enumerable.Range(0, 10).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
            var radius = i % 2 == 0 ? 56 : 31;
            return new SKPoint(64 + sin * radius, 66 - cos * radius);
        })]);
        canvas.SaveLayer();
        canvas.Stroke(body, 12, Hot(0.3f, 0.5f), 5);
        // The fill that follows covers the inner half of this stroke, so a darker rim 4 wide
        // remains outside, and the corners look fuller.
        canvas.Stroke(body, 8, Hot(0.45f));
        canvas.Fill(body, Hot(0.65f));
        // Eyes and mouth are holes, not paint: DstOut clears the star there, and the layer keeps
        // it from clearing anything else.
        using var eraser = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true };
        canvas.DrawOval(54, 62, 3.6f, 6, eraser);
        canvas.DrawOval(74, 62, 3.6f, 6, eraser);
        canvas.DrawOval(64, 78, 4, 4, eraser);
        canvas.Restore();
    }

    /// <summary>The constellation of a bow: stars, and the lines between them.</summary>
    static void Bow(SKCanvas canvas)
    {
        SKPoint[] stars = [new(30, 14), new(66, 46), new(90, 86), new(96, 112), new(90, 138), new(66, 178), new(30, 210)];
        using (var builder = new SKPathBuilder())
        {
            // Closing the polygon joins the last star to the first, both at x 30, and that
            // straight line is the bow's string.
            builder.AddPoly(stars, close: true);
            using var lines = builder.Detach();
            canvas.Stroke(lines, 7, Hot(0.2f, 0.35f), 3);
            canvas.Stroke(lines, 2.2f, Hot(0.7f, 0.9f));
        }

        foreach (var star in stars)
        {
            // Four tips, 13 from the middle, joined by curves whose control points lie only 1.5
            // from it, so the sides bend inwards. The outermost stars reach y 1 and y 223 and just
            // fit the cell's 224.
            using var light = Brush.Path(
                $"M{star.X} {star.Y - 13} Q{star.X + 1.5f} {star.Y - 1.5f} {star.X + 13} {star.Y} Q{star.X + 1.5f} {star.Y + 1.5f} {star.X} {star.Y + 13} Q{star.X - 1.5f} {star.Y + 1.5f} {star.X - 13} {star.Y} Q{star.X - 1.5f} {star.Y - 1.5f} {star.X} {star.Y - 13} Z");
            canvas.Stroke(light, 5, Hot(0.3f, 0.5f), 3);
            canvas.Fill(light, Hot(1));
        }
    }

    /// <summary>A ring with teeth, as in a clock, and the way of a planet.</summary>
    static void Dial(SKCanvas canvas)
    {
        const int Teeth = 12;

        // Four points to a tooth, 7.5 degrees apart: two at radius 122, then two at 108. The first
        // tooth is flat from 0 to 7.5 degrees, slopes down until 15 and stays low until 22.5.
        using var ring = Brush.Polygon([.. Enumerable.Range(0, Teeth * 4).Select(i => At(i * 360f / (Teeth * 4), i % 4 < 2 ? 122 : 108))]);
        using var inside = Brush.Circle(128, 128, 92);
        using var way = Brush.Circle(128, 128, 56);
        canvas.Stroke(ring, 8, Hot(0.15f, 0.4f), 4);
        // Only the filled ring is in the layer. The hole cut from it leaves the middle clear,
        // while the glow drawn before is not cut.
        canvas.SaveLayer();
        canvas.Fill(ring, Hot(0.2f, 0.85f));
        using (var eraser = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true }) canvas.DrawPath(inside, eraser);
        canvas.Restore();
        canvas.Stroke(ring, 2.5f, Hot(0.8f));
        canvas.Stroke(inside, 2.5f, Hot(0.8f));
        canvas.Stroke(way, 1.6f, Hot(0.5f, 0.8f));
        for (var i = 0; i < Teeth; i++)
        {
            // The 30 is 360 / Teeth and has to change with it. Each third mark, at the quarters,
            // is longer and thicker.
            var (from, to) = (At(i * 30, 90), At(i * 30, i % 3 == 0 ? 70 : 82));
            using var mark = Brush.Path($"M{from.X} {from.Y} L{to.X} {to.Y}");
            canvas.Stroke(mark, i % 3 == 0 ? 4 : 2, Hot(0.8f));
        }

        // One hand, and what it pushes round.
        var end = At(30, 56);
        using var hand = Brush.Path($"M128 128 L{end.X} {end.Y}");
        using var planet = Brush.Circle(end.X, end.Y, 13);
        canvas.Stroke(hand, 4, Hot(0.6f));
        canvas.Fill(planet, Hot(0.9f));

        static SKPoint At(float degrees, float radius)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return new(128 + sin * radius, 128 - cos * radius);
        }
    }

    /// <summary>As children draw it: a disc, and broad rays all round.</summary>
    static void Sun(SKCanvas canvas)
    {
        const int Rays = 16;

        for (var i = 0; i < Rays; i++)
        {
            // Angles count in rays, so i ± 0.26 makes a ray 0.52 of a step broad: 11.7 of 22.5
            // degrees, with a gap of 10.8 to the next.
            var (left, right) = (At(i - 0.26f, 126), At(i + 0.26f, 126));
            using var ray = Brush.Polygon(new(128, 128), left, right);
            // The colour holds until 0.4 * 126 = 50.4, which the disc of radius 58 covers, and
            // from there it fades to nothing at the tips.
            canvas.Fill(ray, SKShader.CreateRadialGradient(new(128, 128), 126, [Hot(0.5f, 0.95f), Hot(0.3f, 0.75f), Hot(0.1f, 0)], [0.4f, 0.75f, 1], SKShaderTileMode.Clamp));
        }

        using var disc = Brush.Circle(128, 128, 58);
        canvas.Stroke(disc, 14, Hot(0.3f, 0.5f), 7);
        canvas.Fill(disc, Hot(0.5f));
        canvas.Stroke(disc, 5, Hot(0.9f));

        static SKPoint At(float ray, float radius)
        {
            var (sin, cos) = MathF.SinCos(ray * MathF.Tau / Rays);
            return new(128 + sin * radius, 128 - cos * radius);
        }
    }

    /// <summary>A brook from above: two banks that it has washed out, and the ripples between them.</summary>
    static void Brook(SKCanvas canvas)
    {
        const int Steps = 48;

        // Goes down the left bank and back up the right one, hence Steps - i; if both ran
        // downwards the outline would cross itself.
        using var water = Brush.Polygon([.. Enumerable.Range(0, Steps + 1).Select(i => At(i, -29)), .. Enumerable.Range(0, Steps + 1).Select(i => At(Steps - i, 29))]);
        canvas.SaveLayer();
        canvas.Fill(water, Hot(0.08f, 0.8f));
        foreach (var (side, heat, width) in new[] { (-29f, 0.85f, 4f), (29, 0.85f, 4), (-14, 0.4f, 2), (2, 0.55f, 2.6f), (16, 0.4f, 2) })
        {
            using var builder = new SKPathBuilder();
            // The side also serves as the phase of the ripple, so that the lines do not sway
            // together. At the outside 29 + 14 + 3 and half a width of 2 make 48, exactly half of
            // the cell.
            builder.AddPoly([.. Enumerable.Range(0, Steps + 1).Select(i => At(i, side + 3 * MathF.Sin(i * 0.9f + side)))], close: false);
            using var line = builder.Detach();
            canvas.Stroke(line, width, Hot(heat, 0.9f));
        }

        // It comes out of the grass, and goes back there.
        using var ends = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(
                new(0, 0), new(0, 256), [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.12f, 0.88f, 1], SKShaderTileMode.Clamp),
        };
        // Fades the first and last 12% of the height, about 31 pixels, and needs the layer to
        // spare what lies outside the brook.
        canvas.DrawPaint(ends);
        canvas.Restore();

        // The bed winds one and a half times from top to bottom. At step 8 that is a quarter of a
        // turn: x is 48 + 14 = 62 with no offset, and y is 8 * 256 / 48 = 42.7.
        static SKPoint At(int step, float aside) => new(48 + aside + 14 * MathF.Sin(step * MathF.Tau * 1.5f / Steps), step * 256f / Steps);
    }
}
