/*
 * Paints a library hall from a model in metres: points given as across, up and away go through one
 * perspective, which returns their place on the canvas and the size of a metre there. Paint fills
 * a layer with walls, books, galleries, floor and furniture, from far to near, and then multiplies
 * that layer with coloured light. Hanging lamps and the shining book follow once the layer is
 * closed, so the tint does not dull them. Fixed seeds keep the shelves and the dust the same in
 * every painting.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>綴's library above the clouds. All its books are about the night but one, and that one can't be overlooked.</summary>
static class NightLibrary
{
    // In metres.
    const float Side = 4.4f, Back = 11, Nearest = 2.6f, Top = 9;
    /// <summary>
    /// From one shelf to the next. Books are less than 0.5 high and the board above takes 0.07, so
    /// at least 0.05 stays free; a smaller step would push books into the next board.
    /// </summary>
    const float Shelf = 0.62f;
    /// <summary>
    /// Radius of the round window and height of its middle, so it reaches from 1.2 to 6.2.
    /// </summary>
    const float Window = 2.5f, WindowUp = 3.7f;

    static readonly Perspective s_view = new(1.7f, -16, 400);
    static readonly SKColor s_edge = new(0x14, 0x0a, 0x20);
    static readonly SKColor s_wood = new(0xa8, 0x70, 0x58);
    static readonly SKColor s_gold = new(0xff, 0xd0, 0x70);
    /// <summary>
    /// Books sorts its volumes by an index into this array and pairs them with the colours again at
    /// the end.
    /// </summary>
    static readonly SKColor[] s_covers = [new(0x50, 0x60, 0xb0), new(0x70, 0x54, 0xa0), new(0x40, 0x70, 0xa0), new(0x88, 0x50, 0x88), new(0x60, 0x78, 0xc0), new(0x90, 0x80, 0xb0)];

    /// <summary>
    /// Stands on a shelf of the back wall: 0.2 + 6 × 0.62 = 3.92. At 3.3 across it is clear of the
    /// window, which ends at 2.5. It has to follow if the spacing of the shelves changes.
    /// </summary>
    static readonly (float X, float Up, float Away) s_morning = (3.3f, 3.92f, Back);

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        // The layer confines the multiplying in Light to the room, so that whatever was on the
        // canvas before keeps its colours.
        canvas.SaveLayer();
        BackWall(canvas);
        foreach (var side in new[] { -1, 1 })
        {
            SideWall(canvas, side);
            Gallery(canvas, side);
        }

        Floor(canvas);
        Furniture(canvas);
        Light(canvas);
        canvas.Restore();
        // In pairs from far to near, so that nearer lanterns cover farther ones.
        foreach (var (x, up, away) in new[] { (-2.5f, 6.2f, 9.4f), (2.5f, 6.2f, 9.4f), (-2.9f, 5.2f, 6.4f), (2.9f, 5.2f, 6.4f), (-3, 4.2f, 4.2f), (3, 4.2f, 4.2f) }) Lamp(canvas, x, up, away);
        Morning(canvas);
        DarkEdges(canvas, s_edge, 460);
    });

    static void BackWall(SKCanvas canvas)
    {
        Shape(canvas, s_view.Way((-Side, Top, Back), (Side, Top, Back), (Side, 0, Back), (-Side, 0, Back)) + "Z", s_wood.Darker(0.6f), s_wood.Darker(0.5f), 0);
        // The shelves run across the whole wall, and the window is then painted over them; no book
        // needs to know about the window.
        Books(canvas, new(4), -Side, Side, static (along, up) => s_view.Point(along, up, Back), 36);
        var eye = s_view.At(0, WindowUp, Back);
        using var window = Brush.Circle(eye.X, eye.Y, Window * eye.Size);
        canvas.Within(window, Night);
        // Three strokes on one circle, each narrower than the last: 2 of dark edge stay on either
        // side of the wood, with a highlight along its middle. They also cover the rim of the view
        // outside.
        canvas.Stroke(window, 13, s_edge);
        canvas.Stroke(window, 9, s_wood.Lighter(0.1f));
        canvas.Stroke(window, 2, s_wood.Lighter(0.5f));
        // The cat sleeps on cushions in the window.
        canvas.Save();
        // Moves the origin to the lowest point of the window, so that the cushions lie in its
        // curve.
        canvas.Translate(eye.X, eye.Y + Window * eye.Size);
        Shape(canvas, "M-60 -4 C-40 -14 40 -14 60 -4 L54 4 C30 10 -30 10 -54 4 Z", new(0xd8, 0x60, 0x60), new(0x90, 0x30, 0x48), 2);
        canvas.At(18, -8, 0.42f, InkCat.Asleep);
        canvas.Restore();
    }

    /// <summary>Nothing but clouds down there.</summary>
    static void Night(SKCanvas canvas)
    {
        Sky(canvas, new(0x08, 0x0c, 0x30), new(0x20, 0x2c, 0x7c), new(0x90, 0x78, 0xc0), new(0xf0, 0xb0, 0xb0));
        Stars(canvas, 47, -50);
        Stars(canvas, 48, -50);
        canvas.At(-10, -36, 0.34f, static peaks => Mountain.Peaks(peaks, 9));
        // The remainder scatters the five banks without a generator: x is −80, −33, 14, 61 and
        // −52, and each lies 7 lower than the one before.
        for (var i = 0; i < 5; i++) FlatGlow(canvas, i * 47 % 160 - 80, -26 + i * 7, 90, 0.14f, new(0xe0, 0xc0, 0xe0), 0.7f);
    }

    static void SideWall(SKCanvas canvas, int side)
    {
        Shape(canvas, s_view.Way((side * Side, Top, Back), (side * Side, Top, Nearest), (side * Side, 0, Nearest), (side * Side, 0, Back)) + "Z", s_wood.Darker(0.6f), s_wood.Darker(0.5f), 0);
        // Here "along" is the distance from us, not the place across. The seeds are 5 and 7, so
        // the two walls hold different books.
        Books(canvas, new(side + 6), Nearest, Back, (along, up) => s_view.Point(side * Side, up, along), 60);
        // Uprights every 2.1 metres, painted after the books to cover those they stand before, and
        // from far to near.
        for (var away = Back; away > Nearest; away -= 2.1f)
            Shape(canvas, s_view.Way((side * Side, Top, away), (side * Side, Top, away - 0.16f), (side * Side, 0, away - 0.16f), (side * Side, 0, away)) + "Z", s_wood, s_wood.Darker(0.2f), 1.6f);
    }

    /// <summary>For the upper shelves.</summary>
    static void Gallery(SKCanvas canvas, int side)
    {
        const float Up = 3.3f, Rail = 4.1f;
        // The walkway reaches 0.9 from the wall into the room; the sign of the side mirrors it.
        var edge = side * (Side - 0.9f);
        Shape(canvas, s_view.Way((side * Side, Up, Back), (edge, Up, Back), (edge, Up, Nearest), (side * Side, Up, Nearest)) + "Z", s_wood.Darker(0.4f), s_wood.Darker(0.3f), 1.6f);
        Shape(canvas, s_view.Way((edge, Up + 0.14f, Back), (edge, Up - 0.04f, Back), (edge, Up - 0.04f, Nearest), (edge, Up + 0.14f, Nearest)) + "Z", s_wood.Lighter(0.2f), s_wood, 1.8f);
        // The posts get thinner with distance, as 5 centimetres are measured at the foot of each.
        // The handrail comes after them and hides their upper ends.
        for (var away = Back; away > Nearest; away -= 0.42f)
        {
            var (foot, top) = (s_view.At(edge, Up, away), s_view.At(edge, Rail, away));
            Rod(canvas, $"M{foot.X} {foot.Y} L{top.X} {top.Y}", foot.Size * 0.05f, s_wood.Lighter(0.1f), s_edge);
        }

        Shape(canvas, s_view.Way((edge, Rail + 0.08f, Back), (edge, Rail - 0.04f, Back), (edge, Rail - 0.04f, Nearest), (edge, Rail + 0.08f, Nearest)) + "Z", s_wood.Lighter(0.3f), s_wood.Lighter(0.1f), 1.8f);
    }

    /// <param name="wall">Where something is that stands so far along it, and so high.</param>
    static void Books(SKCanvas canvas, Random random, float from, float to, Func<float, float, SKPoint> wall, float metre)
    {
        // One path for each colour, so that hundreds of books need only a few fills.
        var covers = s_covers.Select(static _ => new SKPathBuilder()).ToArray();
        using SKPathBuilder all = new(), titles = new(), boards = new();
        for (var up = 0.2f; up < Top; up += Shelf)
        {
            // The board hangs below the height of the shelf, so books stand on its upper edge.
            boards.AddPoly([wall(from, up), wall(to, up), wall(to, up - 0.07f), wall(from, up - 0.07f)], true);
            // A book is less than 0.16 wide and starts more than 0.2 before the end, so the last
            // one can't stick out of the wall.
            for (var along = from; along < to - 0.2f;)
            {
                var (width, high) = (0.08f + random.NextSingle() * 0.08f, 0.32f + random.NextSingle() * 0.18f);
                // Each corner goes through the perspective by itself, which makes books on the
                // side walls narrower and lower with distance.
                SKPoint[] book = [wall(along, up), wall(along, up + high), wall(along + width, up + high), wall(along + width, up)];
                covers[random.Next(covers.Length)].AddPoly(book, true);
                all.AddPoly(book, true);
                titles.AddPoly([wall(along, up + high * 0.8f), wall(along + width, up + high * 0.8f)], false);
                // After one book in about fourteen, a gap of 0.2 is left.
                along += width + (random.Next(14) == 0 ? 0.2f : 0);
            }
        }

        // Fills come first, then outlines, titles and boards, as each has to lie on top of the
        // last. The builders in the array are disposed of here, when their colour is done.
        foreach (var (builder, color) in covers.Zip(s_covers))
            using (builder)
            using (var books = builder.Detach())
                canvas.Fill(books, color);
        // Line widths follow the given size of a metre, one for the whole wall: 36 at the back
        // gives about 0.5, and 60 at the sides 0.84.
        using (var edges = all.Detach()) canvas.Edge(edges, metre * 0.014f, s_edge.WithAlpha(200));
        using (var marks = titles.Detach()) canvas.Edge(marks, metre * 0.03f, Palette.BrassLight.WithAlpha(150));
        using var shelves = boards.Detach();
        canvas.Fill(shelves, s_wood.Lighter(0.1f));
        canvas.Edge(shelves, 1, s_edge);
    }

    static void Floor(SKCanvas canvas)
    {
        // Goes on to 1 metre from us, nearer than the walls, which stop at 2.6.
        Shape(canvas, s_view.Way((-Side, 0, Back), (Side, 0, Back), (Side, 0, 1), (-Side, 0, 1)) + "Z", s_wood.Lighter(0.1f), s_wood.Darker(0.2f), 2);
        var seams = "";
        for (var x = -Side; x < Side; x += 0.4f) seams += s_view.Way((x, 0, Back), (x, 0, 1));
        Line(canvas, seams, 1.2f, s_edge.WithAlpha(110));
        SKColor red = new(0xb0, 0x48, 0x58);
        Shape(canvas, s_view.Way((-1.1f, 0, Back), (1.1f, 0, Back), (1.1f, 0, 1), (-1.1f, 0, 1)) + "Z", red, red.Darker(0.3f), 2);
        Line(canvas, s_view.Way((-0.95f, 0, Back), (-0.95f, 0, 1)) + s_view.Way((0.95f, 0, Back), (0.95f, 0, 1)), 2.4f, Palette.BrassLight.WithAlpha(200));
        var pattern = "";
        // Lozenges 0.8 long at a step of 0.9, so that 0.1 of carpet shows between them.
        for (var away = 10.6f; away > 2.4f; away -= 0.9f) pattern += s_view.Way((0, 0, away), (0.5f, 0, away - 0.4f), (0, 0, away - 0.8f), (-0.5f, 0, away - 0.4f)) + "Z";
        Line(canvas, pattern, 1.8f, red.Lighter(0.3f));
        // The cat's prints lead away from the desk.
        InkCat.Prints(canvas, "M150 150 C110 170 60 170 40 130 C30 100 20 70 14 48", 13, 0.9f);
    }

    static void Furniture(SKCanvas canvas)
    {
        // The foot stands 2.2 metres before the back wall and the top leans near it. The things
        // that follow come ever nearer, from 7.4 to 5 metres, and may cover what is behind them.
        Ladder(canvas, s_view.At(2.2f, 0, Back - 2.2f), s_view.At(2.66f, 5, Back - 0.1f));
        s_view.Put(canvas, 2.9f, 0, 7.4f, Globe);
        s_view.Put(canvas, 2.5f, 0, 5.4f, Desk);
        s_view.Put(canvas, -2.2f, 0, 5, Reader);
    }

    static void Ladder(SKCanvas canvas, (float X, float Y, float Size) low, (float X, float Y, float Size) high)
    {
        const float Half = 0.26f;
        for (var i = 1; i < 14; i++)
        {
            // Rungs are spread evenly between the two projected ends, and their length follows the
            // size there. The divisor must be a float, as whole numbers would give 0 for every
            // rung. The rails come last and cover the ends of the rungs.
            var t = i / 14f;
            var (x, y, size) = (low.X + (high.X - low.X) * t, low.Y + (high.Y - low.Y) * t, low.Size + (high.Size - low.Size) * t);
            Rod(canvas, $"M{x - Half * size} {y} H{x + Half * size}", 2, s_wood.Lighter(0.4f), s_edge);
        }

        foreach (var side in new[] { -Half, Half }) Rod(canvas, $"M{low.X + side * low.Size} {low.Y} L{high.X + side * high.Size} {high.Y}", 3, s_wood.Lighter(0.3f), s_edge);
    }

    /// <summary>A globe of the stars.</summary>
    static void Globe(SKCanvas canvas)
    {
        Shade(canvas, 0, 0, 70, s_edge);
        Shape(canvas, "M-8 -60 H8 L14 -8 L50 0 V8 H-50 V0 L-14 -8 Z", s_wood, s_wood.Darker(0.5f), 5);
        using var ball = Brush.Circle(0, -120, 62);
        canvas.Fill(ball, SKShader.CreateRadialGradient(new(-20, -144), 96, [new(0x70, 0x90, 0xf0), new(0x30, 0x40, 0xa0), new(0x14, 0x18, 0x50)], SKShaderTileMode.Clamp));
        Line(canvas, "M-34 -140 L-12 -152 L8 -136 L34 -146 M-12 -152 L-4 -168 M8 -136 L4 -108 L-22 -96 M4 -108 L30 -100", 2.4f, new(0xc0, 0xd0, 0xff));
        // The same eight points as in the lines above; a star that moves has to move in both.
        foreach (var (x, y) in new[] { (-34, -140), (-12, -152), (8, -136), (34, -146), (-4, -168), (4, -108), (-22, -96), (30, -100) }) canvas.Ball(x, y, 4, new SKColor(0xff, 0xf4, 0xc0), 0);
        canvas.Stroke(ball, 5, s_edge);
        Rod(canvas, "M-52 -60 A78 78 0 1 1 44 -58", 7, Palette.Brass, s_edge);
    }

    static void Desk(SKCanvas canvas)
    {
        Shade(canvas, 0, 4, 130, s_edge);
        Shape(canvas, "M-96 0 V-70 H-82 V0 Z M82 0 V-70 H96 V0 Z M-90 -66 H90 V-44 H-90 Z", s_wood.Darker(0.1f), s_wood.Darker(0.5f), 4);
        Shape(canvas, "M-98 -92 H98 L112 -72 V-64 H-112 V-72 Z", s_wood.Lighter(0.3f), s_wood, 4);
        Shape(canvas, "M-30 -88 H34 L38 -70 C40 -40 30 -30 36 -6 H-28 C-34 -30 -28 -44 -34 -70 Z", Palette.Paper, Palette.PaperShade, 3);
        Line(canvas, "M24 -82 V-20 M12 -82 V-20 M0 -82 V-26 M-12 -82 V-50", 3, s_edge.WithAlpha(190));
        canvas.At(-74, -80, 0.5f, static books => Stationery.Books(books, 4, 1));
        canvas.At(70, -78, 0.46f, Stationery.Lamp);
    }

    /// <summary>A creature of ink that has run out of a book, and reads.</summary>
    static void Reader(SKCanvas canvas)
    {
        Shade(canvas, 0, 0, 120, s_edge);
        Shape(canvas, "M-80 -6 C-70 -26 70 -26 80 -6 C70 12 -70 12 -80 -6 Z", new(0x60, 0x90, 0xa0), new(0x30, 0x50, 0x70), 4);
        canvas.At(0, -66, 0.4f, Cast.InkGhost.Paint);
        canvas.At(-110, 2, 0.6f, static books => Stationery.Books(books, 5, 3));
        canvas.At(-108, -68, 2, static candle => Wayside.Bowl(candle, 0, 0, 1));
    }

    static void Lamp(SKCanvas canvas, float x, float up, float away)
    {
        var place = s_view.At(x, up, away);
        // The cord runs up to the edge of the area that Light covers, and the lantern then hides
        // its lower end.
        Line(canvas, $"M{place.X} {place.Y} V-620", 1.6f, s_edge);
        canvas.At(place.X, place.Y, place.Size / 60, static lamp => Wayside.Lantern(lamp, 0, 0, 1));
    }

    /// <summary>Cool from the window, and warm where people read.</summary>
    static void Light(SKCanvas canvas)
    {
        // Multiplying can only darken: near the middle colours stay almost as they are, while from
        // 470 outwards red falls to about 0.44, green to 0.35 and blue to 0.53. Has to come after
        // the furniture and before the layer is closed.
        using var light = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateRadialGradient(new(0, -60), 470, [new(0xf0, 0xf0, 0xff), new(0xff, 0xe8, 0xd8), new(0xe0, 0xa8, 0x98), new(0x70, 0x58, 0x88)], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(-620, -620, 1240, 1240, light);
    }

    /// <summary>The only book about the morning.</summary>
    static void Morning(SKCanvas canvas)
    {
        var (x, y, size) = s_view.At(s_morning.X, s_morning.Up, s_morning.Away);
        canvas.Glow(x, y - 10, 130, s_gold, 1);
        Rays(canvas, x, y);
        // Divided by 36, the size that the back wall's books use for a metre. The book is 34 units
        // high, so about 0.94 metres, nearly twice as much as the tallest of the others.
        canvas.At(x, y, size / 36, static book =>
        {
            book.RotateDegrees(-5);
            Shape(book, "M4 1 L12 -3 V-32 L4 -30 Z", SKColors.White, Palette.PaperShade, 1.6f);
            Shape(book, "M-10 3 V-31 H5 V3 Z", Palette.FlameHeart, s_gold, 1.8f);
            Line(book, "M-10 -26 H5 M-10 -3 H5 M7 -2 V-30 M9.6 -3 V-31", 1.2f, Palette.FlameEdge);
            using var sun = Brush.Star(-2.5f, -14, 6.2f, 3.4f, 10);
            book.Fill(sun, new SKColor(0xf0, 0x58, 0x38));
        });
    }

    /// <summary>Its light, and the dust that dances there.</summary>
    static void Rays(SKCanvas canvas, float x, float y)
    {
        using var beams = new SKPathBuilder();
        // Each beam leaves the book as a narrow slit and widens to twice its second number at y =
        // 300. As they share one path, they don't brighten each other where they overlap near the
        // book.
        foreach (var (to, wide) in new[] { (-330f, 44f), (-214, 46), (-104, 34), (-10, 38), (80, 24) }) beams.AddPoly([new(x - 3, y - 16), new(x + 3, y - 2), new(to + wide, 300), new(to - wide, 300)], true);
        using var rays = beams.Detach();
        // Screen only lightens what is there. The gradient reaches zero at 290, before the beams
        // end at 300, so no lower edge shows.
        using var light = new SKPaint
        {
            IsAntialias = true, BlendMode = SKBlendMode.Screen, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4),
            Shader = Brush.Down(new(0, y, 0, 290), s_gold.WithAlpha(150), s_gold.WithAlpha(70), s_gold.WithAlpha(0)),
        };
        canvas.DrawPath(rays, light);
        var random = new Random(8);
        for (var i = 0; i < 70; i++)
        {
            // The root moves the dust away from the book, to where the beams are wider: a draw of
            // 0.25 becomes half the way. Without it the motes would crowd at the book. Those
            // farther along may also be larger.
            var (way, to) = (MathF.Sqrt(random.NextSingle()), random.Next(-330, 70));
            using var mote = Brush.Circle(x + (to - x) * way, y + (240 - y) * way, 0.4f + random.NextSingle() * way);
            canvas.Fill(mote, Palette.FlameHeart.WithAlpha((byte)random.Next(90, 230)));
        }
    }
}
