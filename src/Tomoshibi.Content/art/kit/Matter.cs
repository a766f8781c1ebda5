/*
 * Paints bodies of different stuff onto a canvas from back to front: most of them lay a shadow,
 * then a fill, then bright and blue edges, and last a dark outline that covers the seams.
 * Overloads that take an outline as text parse it and hand the path to their twin. Larger things
 * are put together from the simpler ones, so a change to the smooth body also reaches wood,
 * tassels and leaves. The only shared state is a set of fixed colours, and clips or moves of the
 * canvas are undone before a method returns.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// What things are made of. The light is a lantern above on the left; the night shines back from below on the right. All sizes
/// are for fields of 400 by 400.
/// </summary>
static class Matter
{
    public static readonly SKColor Copper = new(0xc4, 0x70, 0x48);
    public static readonly SKColor Silver = new(0xb0, 0xc0, 0xdc);
    public static readonly SKColor Gold = new(0xee, 0xb0, 0x3c);
    public static readonly SKColor Oak = new(0xb4, 0x7c, 0x4c);
    public static readonly SKColor Lacquer = new(0xb8, 0x28, 0x2c);
    public static readonly SKColor Leaf = new(0x5c, 0xb4, 0x58);

    /// <summary>
    /// Outlines and dark gradient stops are all mixed towards this colour, so changing it shifts
    /// the shadows of every material here.
    /// </summary>
    static readonly SKColor s_dusk = new(0x1a, 0x0e, 0x3a);
    static readonly SKColor s_moon = new(0x98, 0xb8, 0xff);

    /// <summary>Into the shadow, which is the night's violet and no black.</summary>
    public static SKColor Shaded(this SKColor color, float amount) => Palette.Mix(color, s_dusk, amount).WithAlpha(color.Alpha);

    /// <summary>
    /// The path made from the text lives for this call only. The overload that takes a path leaves
    /// it to the caller, who can go on to clip or paint with it.
    /// </summary>
    public static void Solid(this SKCanvas canvas, string outline, SKColor color, float edge = 5)
    {
        using var shape = Brush.Path(outline);
        canvas.Solid(shape, color, edge);
    }

    /// <summary>A smooth body: clay, cloth, lacquer, fruit.</summary>
    public static void Solid(this SKCanvas canvas, SKPath shape, SKColor color, float edge = 5)
    {
        // Bounds enclose the control points of curves too, so a strongly curved shape can sit off
        // centre in its gradient.
        var area = shape.Bounds;
        canvas.Shadow(shape, 7, 7, 120);
        // On a shape of 100 by 100 the centre lies at (30, 20) and the radius is 100. The middle
        // is 36 away and so has nearly the plain colour, while the far corner, 106 away, keeps the
        // last one through the clamp.
        canvas.Fill(shape, SKShader.CreateRadialGradient(
            new(area.Left + area.Width * 0.3f, area.Top + area.Height * 0.2f), Math.Max(area.Width, area.Height),
            [color.Lighter(0.5f), color.Lighter(0.08f), color.Shaded(0.32f), color.Shaded(0.6f)], [0, 0.34f, 0.72f, 1], SKShaderTileMode.Clamp));
        // Must come before the outline, whose inner half covers part of it: with an edge of 5, a
        // strip of 6.5 along a level top shows about 4.
        canvas.LitEdges(shape, edge * 1.3f);
        canvas.Stroke(shape, edge, color.Shaded(0.82f));
    }

    public static void Metal(this SKCanvas canvas, string outline, SKColor color, float edge = 5)
    {
        using var shape = Brush.Path(outline);
        canvas.Metal(shape, color, edge);
    }

    /// <summary>Polished, so that it mirrors light and dark in turn.</summary>
    public static void Metal(this SKCanvas canvas, SKPath shape, SKColor color, float edge = 5)
    {
        var area = shape.Bounds;
        canvas.Shadow(shape, 7, 7, 120);
        // Bands lie across the diagonal of the bounds, with the sharp gleam at 0.57 between two
        // darker ones. Colours and positions are paired by index, so a new band needs an entry in
        // both lists.
        canvas.Fill(shape, SKShader.CreateLinearGradient(
            new(area.Left, area.Top), new(area.Right, area.Bottom),
            [color.Lighter(0.75f), color.Lighter(0.1f), color.Shaded(0.45f), color, color.Lighter(0.8f), color, color.Shaded(0.5f), color.Shaded(0.2f)],
            [0, 0.2f, 0.4f, 0.5f, 0.57f, 0.7f, 0.9f, 1], SKShaderTileMode.Clamp));
        canvas.LitEdges(shape, edge * 1.1f);
        canvas.Stroke(shape, edge, color.Shaded(0.84f));
    }

    public static void Wood(this SKCanvas canvas, string outline, SKColor color, float edge = 5)
    {
        using var shape = Brush.Path(outline);
        canvas.Wood(shape, color, edge);
    }

    /// <summary>With its grain from top to bottom.</summary>
    public static void Wood(this SKCanvas canvas, SKPath shape, SKColor color, float edge = 5)
    {
        // The grain goes over the finished body, its outline included, and needs the clip because
        // bent lines can leave the shape.
        canvas.Solid(shape, color, edge);
        var area = shape.Bounds;
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // A fixed seed gives the same grain at each painting. Bend, thickness and step are drawn
        // in turn, so one more draw in the loop changes all lines after it.
        var random = new Random(7);
        // Steps are 9 to 18 wide, so a shape 100 wide gets 6 to 11 lines, and one no wider than 6
        // gets none.
        for (var x = area.Left + 6; x < area.Right; x += 9 + random.NextSingle() * 9)
        {
            // Up to 12 to either side. The curve only leans towards its control point, so its
            // middle moves by 0.55 of the bend, at most 6.6.
            var bend = (random.NextSingle() - 0.5f) * 24;
            Line(canvas, $"M{x} {area.Top} Q{x + bend} {area.MidY} {x + bend * 0.2f} {area.Bottom}", 1.5f + random.NextSingle() * 2, color.Shaded(0.6f).WithAlpha(110));
        }

        canvas.Restore();
    }

    /// <summary>Edges that turn to the lantern are bright, and those that turn away from it have the night's blue.</summary>
    public static void LitEdges(this SKCanvas canvas, SKPath shape, float width)
    {
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // The sign of the width picks the side: positive leaves a strip at the upper left,
        // negative one at the lower right.
        Crescent(canvas, shape, width, SKColors.White.WithAlpha(130));
        Crescent(canvas, shape, -width, s_moon.WithAlpha(120));
        canvas.Restore();
    }

    /// <summary>
    /// Cuts the moved shape out of the clip, then moves back and fills the shape, so only the strip
    /// that the moved one misses is coloured. The clip stays where it was set when the canvas moves
    /// back. Edges that run along the diagonal get no strip.
    /// </summary>
    static void Crescent(SKCanvas canvas, SKPath shape, float width, SKColor color)
    {
        canvas.Save();
        canvas.Translate(width, width);
        canvas.ClipPath(shape, SKClipOperation.Difference, antialias: true);
        canvas.Translate(-width, -width);
        canvas.Fill(shape, color);
        canvas.Restore();
    }

    /// <summary>A stone with cut faces and light inside.</summary>
    /// <param name="faces">Round its edge.</param>
    /// <param name="table">The size of its flat front against the whole.</param>
    public static void CutStone(this SKCanvas canvas, SKPath shape, SKColor color, int faces, float table = 0.55f, float edge = 5)
    {
        var area = shape.Bounds;
        canvas.Shadow(shape, 8, 8, 130);
        // Shows between the straight faces and a curved outline: with 8 faces on a circle, the
        // middle of a side reaches only about 0.96 of the radius.
        canvas.Fill(shape, color);
        // Measures the first contour only, so the stone's outline has to come first in the path.
        using var way = new SKPathMeasure(shape);
        // A little to the upper left, which makes the faces on the far side broader.
        var middle = new SKPoint(area.MidX - area.Width * 0.04f, area.MidY - area.Height * 0.04f);
        // Finds a point by its way round the outline, counted in faces, and draws it towards the
        // middle by size. The remainder closes the ring: with 8 faces, 8.5 lands where 0.5 does.
        SKPoint On(float part, float size)
        {
            var point = way.GetPosition(way.Length * (part / faces % 1));
            return new(middle.X + (point.X - middle.X) * size, middle.Y + (point.Y - middle.Y) * size);
        }

        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        for (var i = 0; i < faces; i++)
        {
            // Each step lays two triangles, one with its base on the outline and one with its base
            // on the table. Going out to 1.04 lets the clip, not the triangles, form the rim.
            Face(On(i, 1.04f), On(i + 1, 1.04f), On(i + 0.5f, table));
            Face(On(i + 1, 1.04f), On(i + 0.5f, table), On(i + 1.5f, table));
        }

        // Its corners are the same half steps at which the triangles end, so it fits them without
        // a gap and covers the inner half of their lines.
        using (var front = Brush.Polygon([.. Enumerable.Range(0, faces).Select(i => On(i + 0.5f, table))]))
        {
            canvas.Fill(front, Brush.Across(front.Bounds, color.Lighter(0.72f), color.Lighter(0.2f), color.Shaded(0.14f)));
            canvas.Stroke(front, 2.5f, SKColors.White.WithAlpha(150));
        }

        // Lies away from the lantern, as light gathers where it leaves a stone, and comes after
        // the faces to shine over them all.
        canvas.Glow(area.MidX + area.Width * 0.1f, area.MidY + area.Height * 0.18f, area.Width * 0.42f, color.Lighter(0.5f), 0.6f);
        canvas.Restore();
        canvas.LitEdges(shape, edge);
        canvas.Stroke(shape, edge, color.Shaded(0.75f));

        void Face(params ReadOnlySpan<SKPoint> corners)
        {
            using var face = Brush.Polygon(corners);
            // Brightness follows the direction from the middle to the face, at most 0.6 either
            // way, plus -0.16, 0 or 0.16 by position. A face 50 straight above gets 0.48 + 0.16 =
            // 0.64 and is lightened; one 50 below gets -0.32 and is shaded by 0.26. The 0.01
            // avoids dividing by zero at the middle itself.
            var (x, y) = ((corners[0].X + corners[1].X + corners[2].X) / 3 - middle.X, (corners[0].Y + corners[1].Y + corners[2].Y) / 3 - middle.Y);
            // Each second face is a little off, as in a real stone.
            var light = -(x * 0.6f + y * 0.8f) / (MathF.Sqrt(x * x + y * y) + 0.01f) * 0.6f + (((int)MathF.Abs(x * 3 + y * 7) % 3) - 1) * 0.16f;
            canvas.Fill(face, light > 0 ? color.Lighter(light) : color.Shaded(-light * 0.8f));
            canvas.Stroke(face, 1.2f, SKColors.White.WithAlpha(70));
        }
    }

    /// <summary>A grown crystal. It stands on the origin.</summary>
    public static void Crystal(this SKCanvas canvas, float half, float height, SKColor color)
    {
        // Up is negative. With a height of 100 the left shoulder lies at -74 and the tip at -100.
        var (shoulder, apex) = (-height * 0.74f, -height);
        using var whole = Brush.Polygon(new(-half * 0.9f, 0), new(-half, shoulder), new(-half * 0.12f, apex), new(half, shoulder * 0.94f), new(half * 0.86f, 0));
        canvas.Shadow(whole, 7, 5, 110);
        canvas.Fill(whole, color);
        // Three columns from left to right, then three faces that meet at the tip. Neighbours
        // repeat the same corner factors, so a corner must be changed in each face that has it,
        // and in the whole if it lies on the outline.
        Face(0.62f, 0.05f, new(-half * 0.9f, 0), new(-half, shoulder), new(-half * 0.4f, shoulder * 0.93f), new(-half * 0.36f, 0));
        Face(0.25f, -0.18f, new(-half * 0.36f, 0), new(-half * 0.4f, shoulder * 0.93f), new(half * 0.42f, shoulder * 0.88f), new(half * 0.4f, 0));
        Face(-0.22f, -0.5f, new(half * 0.4f, 0), new(half * 0.42f, shoulder * 0.88f), new(half, shoulder * 0.94f), new(half * 0.86f, 0));
        Face(0.9f, 0.5f, new(-half, shoulder), new(-half * 0.12f, apex), new(-half * 0.4f, shoulder * 0.93f));
        Face(0.6f, 0.3f, new(-half * 0.4f, shoulder * 0.93f), new(-half * 0.12f, apex), new(half * 0.42f, shoulder * 0.88f));
        Face(0.05f, -0.2f, new(half * 0.42f, shoulder * 0.88f), new(-half * 0.12f, apex), new(half, shoulder * 0.94f));
        canvas.Save();
        canvas.ClipPath(whole, antialias: true);
        canvas.Glow(0, -height * 0.12f, half * 2.2f, color.Lighter(0.6f), 0.8f);
        Line(canvas, $"M{-half * 0.2f} {shoulder * 0.3f} L{half * 0.2f} {shoulder * 0.46f} M{-half * 0.1f} {shoulder * 0.62f} L{half * 0.3f} {shoulder * 0.7f}", 3, SKColors.White.WithAlpha(120));
        canvas.Restore();
        canvas.Stroke(whole, 5, color.Shaded(0.78f));
        // Keeps inside the left column by its own numbers, so it needs no clip and can follow the
        // outline.
        Line(canvas, $"M{-half * 0.74f} {shoulder * 0.2f} V{shoulder * 0.86f}", half * 0.14f, SKColors.White.WithAlpha(190), 1);

        // Values above 0 lighten and those below shade, given for the upper and lower end of the
        // face.
        void Face(float top, float low, params ReadOnlySpan<SKPoint> corners)
        {
            using var face = Brush.Polygon(corners);
            canvas.Fill(face, Brush.Down(face.Bounds, Toned(top), Toned(low)));
            canvas.Stroke(face, 1.8f, SKColors.White.WithAlpha(120));
        }

        SKColor Toned(float light) => light > 0 ? color.Lighter(light) : color.Shaded(-light);
    }

    /// <summary>A living flame that stands on a point.</summary>
    public static void Fire(this SKCanvas canvas, float x, float bottom, float height, SKColor color)
    {
        canvas.Glow(x, bottom - height * 0.4f, height * 0.9f, color, 0.7f);
        // From the largest to the smallest, as each tongue covers the middle of the one before.
        foreach (var (size, top, low) in new[] { (1f, color.Lighter(0.1f), color.Shaded(0.12f)), (0.72f, color.Lighter(0.4f), color.Lighter(0.25f)), (0.44f, SKColors.White, color.Lighter(0.8f)) })
        {
            var (half, rise) = (height * 0.36f * size, height * size);
            // Smaller tongues are lifted so that the outer one shows beneath them: at a height of
            // 100 the innermost stands 3.4 above the bottom and ends 45.7 above it.
            using var flame = Symbols.Flame(new(x - half, bottom - rise - height * 0.03f * (1 - size), x + half, bottom - height * 0.06f * (1 - size)));
            canvas.Fill(flame, Brush.Down(flame.Bounds, top, low));
        }
    }

    /// <summary>Where the lantern is mirrored.</summary>
    public static void Glint(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Glow(x, y, size, SKColors.White, 0.6f);
        using var star = Brush.Star(x, y, size, size * 0.13f, 4);
        canvas.Fill(star, SKColors.White);
    }

    /// <summary>A twisted silk cord.</summary>
    public static void Silk(this SKCanvas canvas, string outline, float width, SKColor color)
    {
        // The same line, 5 wider and laid first, leaves a dark rim of 2.5 on each side of the
        // cord.
        Line(canvas, outline, width + 5, color.Shaded(0.8f));
        Rope(canvas, outline, width, color.Shaded(0.35f), color.Lighter(0.3f));
    }

    /// <summary>Hangs down from a point.</summary>
    public static void Tassel(this SKCanvas canvas, float x, float y, float length, SKColor color)
    {
        // Drawn as if 100 long and then scaled, so outlines and threads get thinner along with a
        // short tassel.
        canvas.At(x, y, length / 100, tassel =>
        {
            tassel.Solid("M-13 16 C-22 50 -26 80 -28 100 L-16 94 L-8 102 L0 94 L9 102 L17 94 L28 100 C26 80 22 50 13 16 Z", color, 5);
            Line(tassel, "M-7 30 L-14 90 M0 30 V88 M7 30 L14 90", 3, color.Shaded(0.5f).WithAlpha(170));
            // Comes last to hide the upper end of the threads, and is gold whatever the colour of
            // the silk.
            tassel.Metal("M-15 2 H15 V22 H-15 Z", Gold, 4);
        });
    }

    /// <summary>Two leaves on a stalk, which begins at the origin.</summary>
    public static void Leaves(this SKCanvas canvas, SKColor color)
    {
        // The stalk is laid twice, dark and then narrower, which leaves a rim of 3.5, and before
        // the leaves, so that they cover it where they join.
        Line(canvas, "M0 8 C-2 -10 2 -24 10 -36", 13, color.Shaded(0.82f));
        Line(canvas, "M0 8 C-2 -10 2 -24 10 -36", 6, new(0x9c, 0x70, 0x48));
        canvas.Solid("M6 -6 C22 -62 84 -72 118 -50 C94 -8 50 4 6 -6 Z", color, 4.5f);
        canvas.Solid("M-2 -6 C-20 -44 -58 -50 -84 -34 C-66 -4 -34 6 -2 -6 Z", color.Shaded(0.12f), 4.5f);
        // Veins have to follow both bodies, whose fill would hide them.
        Line(canvas, "M14 -10 C46 -28 76 -42 104 -46 M-10 -8 C-34 -22 -54 -30 -74 -32 M46 -26 L54 -44 M68 -36 L80 -52", 3, color.Lighter(0.55f).WithAlpha(200));
    }
}
