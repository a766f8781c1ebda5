/*
 * Packs all particle shapes into one texture and tells where each one lies. The list s_shapes
 * gives size and painter for each shape; Place turns it once into rectangles, which Paint, Cell
 * and Proportion all read, so picture and lookup agree. Paint moves and clips the canvas for each
 * cell and calls its painter. The helpers below are shared by the painters: Hot for colour, Shaped
 * for solid bodies, Soft for round glows and Upright for shapes drawn lying.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Visuals;

/// <summary>
/// All shapes of particles in one picture. Alpha is the shape, and grey is how hot it is: bodies are cold, hearts are hot. Each
/// particle brings its own colour.
/// </summary>
static partial class ShapeAtlas
{
    const int Width = 1024, Height = 1536;
    /// <summary>
    /// Clear pixels round each cell, so that filtering at an edge does not draw in the neighbour.
    /// </summary>
    const int Gap = 4;

    /// <summary>
    /// The order here decides the places. A shape missing from the list makes Cell and Proportion
    /// throw, and one listed twice is painted twice into its last place.
    /// </summary>
    static readonly (Shape Shape, int Width, int Height, Action<SKCanvas> Paint)[] s_shapes =
    [
        (Shape.Bolt, 128, 384, Bolt),
        (Shape.Slash, 384, 256, Slash),
        (Shape.Ring, 256, 256, Ring),
        (Shape.Seal, 256, 256, Seal),
        (Shape.Burst, 256, 256, Burst),
        (Shape.Beam, 64, 256, Beam),
        (Shape.Feather, 72, 256, Feather),
        (Shape.Door, 112, 192, Door),
        (Shape.Shard, 64, 160, Shard),
        (Shape.Flame, 96, 144, Flame),
        (Shape.Haze, 128, 128, canvas => Soft(canvas, 64, 0, (0, 0.9f), (0.2f, 0.6f), (0.45f, 0.24f), (0.75f, 0.06f), (1, 0))),
        (Shape.Glow, 128, 128, canvas => Soft(canvas, 64, 0.9f, (0, 1), (0.12f, 0.8f), (0.3f, 0.3f), (0.6f, 0.08f), (1, 0))),
        (Shape.Hole, 128, 128, Hole),
        (Shape.Smoke, 128, 128, Smoke),
        (Shape.Moon, 128, 128, Moon),
        (Shape.Glint, 96, 96, Glint),
        (Shape.Page, 64, 84, Page),
        (Shape.Arrow, 64, 80, Arrow),
        (Shape.Drop, 64, 64, Drop),
        (Shape.Cross, 64, 64, Cross),
        (Shape.Paw, 64, 64, Paw),
        (Shape.Eyes, 128, 64, Eyes),
        (Shape.Wisp, 64, 192, canvas => Upright(canvas, 192, Wisp)),
        (Shape.Spark, 24, 192, canvas => Upright(canvas, 192, Spark)),
        (Shape.Shaft, 32, 192, Shaft),
        (Shape.Blade, 40, 128, Blade),
        (Shape.Shield, 80, 96, Shield),
        (Shape.Leaf, 96, 48, Leaf),
        (Shape.Dial, 256, 256, Dial),
        (Shape.Shadow, 112, 256, Shadow),
        (Shape.Brook, 96, 256, Brook),
        (Shape.Bow, 112, 224, Bow),
        (Shape.Sun, 256, 256, Sun),
        (Shape.Hearth, 192, 192, Hearth),
        (Shape.Jar, 128, 160, Jar),
        (Shape.Star, 128, 128, Star),
        (Shape.Bowl, 96, 112, Bowl),
        (Shape.Bun, 72, 64, Bun),
        (Shape.Stroke, 256, 56, Stroke),
    ];

    /// <summary>
    /// Must stay below s_shapes: static fields are set in the order they are written, and Place
    /// reads that list.
    /// </summary>
    static readonly Dictionary<Shape, SKRectI> s_places = Place();

    /// <summary>The shape's part of the picture, as textures count: from the bottom left, as fractions.</summary>
    public static Rect Cell(Shape shape)
    {
        var place = s_places[shape];
        // Pixels count from the top, so the lower edge is turned round. Bolt lies at (4, 4) with
        // its bottom at 388, which gives y = 1 - 388 / 1536, about 0.747, and a size of 0.125 by
        // 0.25.
        return new(place.Left / (float)Width, 1 - place.Bottom / (float)Height, place.Width / (float)Width, place.Height / (float)Height);
    }

    /// <summary>Width by height.</summary>
    public static float Proportion(Shape shape) => s_places[shape].Width / (float)s_places[shape].Height;

    public static Texture Paint()
    {
        var texture = Painting.Of(Width, Height, canvas =>
        {
            foreach (var (shape, width, height, paint) in s_shapes)
            {
                canvas.Save();
                canvas.Translate(s_places[shape].Left, s_places[shape].Top);
                // The clip comes after the move and so is in the cell's own pixels. It keeps
                // halos, and painters that fill the whole canvas, out of the other cells.
                canvas.ClipRect(new(0, 0, width, height));
                paint(canvas);
                canvas.Restore();
            }
        });
        texture.Name = "Shapes";
        return texture;
    }

    // In rows, the tallest first, as they stand in the list.
    static Dictionary<Shape, SKRectI> Place()
    {
        var places = new Dictionary<Shape, SKRectI>();
        var (x, y, row) = (Gap, Gap, 0);
        foreach (var (shape, width, height, _) in s_shapes)
        {
            // Starts a new row below the tallest shape of this one. After Bolt, Slash and Ring x
            // is 784, and 784 + 256 + 4 is more than 1024, so Seal goes to (4, 4 + 384 + 4) = (4,
            // 392).
            if (x + width + Gap > Width) (x, y, row) = (Gap, y + row + Gap, 0);
            places[shape] = SKRectI.Create(x, y, width, height);
            x += width + Gap;
            row = Math.Max(row, height);
        }

        // The last row's height is not yet in y. With this list it ends at 1304 + 112 = 1416,
        // within 1536.
        return y + row <= Height ? places : throw new InvalidOperationException("The shapes need a larger picture.");
    }

    static SKColor Hot(float heat, float alpha = 1)
    {
        // Heat and alpha must lie between 0 and 1, as the cast does not limit them; 0.5 becomes
        // 127.
        var part = (byte)(heat * 255);
        return new(part, part, part, (byte)(alpha * 255));
    }

    /// <summary>A soft halo, the body, and a hotter heart inside.</summary>
    static void Shaped(SKCanvas canvas, SKPath body, SKPath? heart = null, float halo = 5)
    {
        canvas.Stroke(body, halo, Hot(0.1f, 0.45f), halo * 0.8f);
        canvas.Fill(body, Hot(0.06f));
        canvas.Save();
        // The clip cuts off the outer half of the next stroke, which leaves a lighter rim inside
        // the body only.
        canvas.ClipPath(body, antialias: true);
        canvas.Stroke(body, halo * 0.7f, Hot(0.35f, 0.8f));
        canvas.Restore();
        if (heart is not null) canvas.Fill(heart, Hot(0.85f));
    }

    /// <summary>Turns what flies to the right, so that its head is above.</summary>
    static void Upright(SKCanvas canvas, float length, Action<SKCanvas> paint)
    {
        // Together they take (x, y) to (y, length - x): the head of Wisp at (186, 42) comes to
        // (42, 6). The caller restores the canvas.
        canvas.Translate(0, length);
        canvas.RotateDegrees(-90);
        paint(canvas);
    }

    static void Soft(SKCanvas canvas, float radius, float heat, params (float At, float Alpha)[] stops)
    {
        // Grey falls with alpha, so Glow cools towards its rim, while Haze, with heat 0, is black
        // throughout. The last stop should be clear, as Clamp carries it on into the corners.
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(radius, radius), radius,
                [.. stops.Select(stop => Hot(heat * stop.Alpha, stop.Alpha))], [.. stops.Select(stop => stop.At)], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(paint);
    }
}
