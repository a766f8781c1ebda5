using SkiaSharp;
using static System.FormattableString;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// お壱's kitchen, where the story begins. All lanterns of the house are dark; the one small fire lights them, and the
/// cushion that is laid out for a guest.
/// </summary>
static class Hearth
{
    // In metres: how high one's eyes are above the floor, and how far away the walls.
    const float Eye = 1.5f, Back = 6.4f, Side = 3.2f;
    const float Horizon = -92;
    const float FireY = 52;

    static readonly SKColor s_edge = new(0x20, 0x10, 0x1c);
    static readonly SKColor s_wood = new(0xc0, 0x94, 0x74);
    static readonly SKColor s_paper = new(0xf8, 0xe8, 0xc8);
    static readonly SKColor s_straw = new(0xe8, 0xc0, 0x80);

    // Its ears are seen twice: its shadow sits behind it on the wall.
    const string CatOutline = "M-17 0 C-25 -12 -18 -30 -12 -36 C-17 -44 -17 -52 -15 -62 L-7 -56 Q0 -58 7 -56 L15 -62 C17 -52 17 -44 12 -36 C18 -30 25 -12 17 0 Z";

    public static void Paint(SKCanvas canvas)
    {
        Night(canvas);
        canvas.SaveLayer();
        Floor(canvas);
        Wall(canvas);
        Openings(canvas);
        Kitchen(canvas);
        Workshop(canvas);
        Luggage(canvas);
        Fireplace(canvas);
        Bench(canvas);
        Seats(canvas);
        Beam(canvas);
        Near(canvas);
        Firelight(canvas);
        canvas.Restore();
        Persimmons(canvas);
        Fire(canvas);
        DarkEdges(canvas, new(0x10, 0x08, 0x18), 480);
    }

    /// <summary>A place in the room, and how long a metre is there.</summary>
    static (float X, float Y, float Size) At(float x, float up, float away)
    {
        var size = 378 / away;
        return (x * size, Horizon + (Eye - up) * size, size);
    }

    /// <summary>A flat piece of the room between its corners.</summary>
    static string Piece(params ReadOnlySpan<(float X, float Up, float Away)> corners)
    {
        var outline = "";
        foreach (var (x, up, away) in corners)
        {
            var place = At(x, up, away);
            outline += Invariant($"{(outline == "" ? 'M' : 'L')}{place.X} {place.Y} ");
        }

        return outline + "Z";
    }

    /// <summary>Paints a thing whose drawing has a hundred units to the metre.</summary>
    static void Put(SKCanvas canvas, float x, float up, float away, Action<SKCanvas> thing)
    {
        var place = At(x, up, away);
        MenuPlaces.At(canvas, place.X, place.Y, place.Size / 100, thing);
    }

    /// <summary>What is near the fire is warm, and the corners belong to the night.</summary>
    static void Firelight(SKCanvas canvas)
    {
        using var light = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateRadialGradient(
                new(0, 0), 1, [new(0xff, 0xf8, 0xe0), new(0xff, 0xdc, 0xa8), new(0xf8, 0xb4, 0x80), new(0xc0, 0x80, 0x6c), new(0x74, 0x54, 0x70), new(0x34, 0x2c, 0x58)], [0, 0.16f, 0.36f, 0.6f, 0.84f, 1.06f], SKShaderTileMode.Clamp,
                SKMatrix.CreateScale(450, 310).PostConcat(SKMatrix.CreateTranslation(0, FireY - 20))),
        };
        canvas.DrawRect(-600, -600, 1200, 1200, light);
    }

    /// <summary>The valley, and the bell that has cracked.</summary>
    static void Night(SKCanvas canvas)
    {
        using (var sky = Brush.Box(new(-600, -330, 0, 100), 0)) canvas.Fill(sky, Brush.Down(new(0, -210, 0, -70), new(0x0c, 0x12, 0x3c), new(0x28, 0x34, 0x80), new(0x68, 0x60, 0xa8), new(0xa8, 0x88, 0xb8)));
        for (var i = 0; i < 3; i++) Stars(canvas, 14 + i, -110);
        Shape(canvas, "M-600 -112 L-420 -130 L-372 -150 L-340 -134 L-300 -118 L-250 -124 L-196 -142 L-168 -128 L-120 -112 L-40 -104 V0 H-600 Z", new(0x50, 0x58, 0xa0), new(0x88, 0x80, 0xb8), 0);
        var random = new Random(4);
        Shape(canvas, "M-600 -84 C-420 -92 -330 -112 -250 -112 C-216 -112 -210 -94 -170 -90 C-140 -88 -100 -96 -40 -92 V100 H-600 Z", new(0x38, 0x44, 0x84), new(0x24, 0x2c, 0x5c), 0);
        CampScenery.Trees(canvas, random, 30, -84, 0.09f, new(0x28, 0x34, 0x70), -420, -40);
        for (var row = 0; row < 5; row++)
            for (var x = -440f + row * 8; x < -60; x += 25 + row * 5 + random.Next(12))
                TitleScenery.House(canvas, random, x, -74 + row * 14 + random.Next(5), 0.6f + row * 0.14f);
        FlatGlow(canvas, -230, -30, 260, 0.3f, Palette.Flame, 0.3f);
        FlatGlow(canvas, -240, -88, 240, 0.1f, new(0xb8, 0xb0, 0xf0), 0.5f);
        MenuPlaces.At(canvas, -252, -108, 1.1f, static tower =>
        {
            Shape(tower, "M-17 0 L-13 -32 H-10 L-12 0 Z M17 0 L13 -32 H10 L12 0 Z M-20 0 H20 V4 H-20 Z", new(0x38, 0x34, 0x68), new(0x20, 0x20, 0x48), 0.8f);
            Shape(tower, "M-5 -27 H5 C7 -20 7 -14 8 -9 H-8 C-7 -14 -7 -20 -5 -27 Z M-1 -32 H1 V-27 H-1 Z", new(0x98, 0xac, 0xb8), new(0x34, 0x40, 0x68), 0.8f);
            Line(tower, "M1 -27 L-2 -22 L2 -18 L-1 -13 L1 -9", 0.8f, new(0x18, 0x18, 0x38));
            Shape(tower, "M-24 -29 C-14 -33 -6 -40 -4 -46 H4 C6 -40 14 -33 24 -29 L21 -26 H-21 Z", new(0x58, 0x5c, 0xa0), new(0x28, 0x2c, 0x60), 0.8f);
        });
    }

    static void Floor(SKCanvas canvas)
    {
        var random = new Random(8);
        // Outside it goes on as a veranda.
        Shape(canvas, Piece((-4.2f, 0, 7.3f), (-1, 0, 7.3f), (-1, 0, Back), (-Side, 0, Back), (-Side, 0, 1.6f), (-4.2f, 0, 1.6f)), new(0x78, 0x88, 0xc0), new(0x60, 0x68, 0xa8), 1.4f);
        for (var i = 1; i < 4; i++) Line(canvas, Piece((-Side - i * 0.25f, 0, Back + i * 0.22f), (-Side - i * 0.25f, 0, 1.6f))[..^1], 1, s_edge.WithAlpha(150));
        Shape(canvas, Piece((-Side, 0, Back), (Side, 0, Back), (Side, 0, 1.6f), (-Side, 0, 1.6f)), s_wood.Darker(0.4f), s_wood.Darker(0.4f), 0);
        var grain = "";
        for (var x = -Side; x < Side - 0.1f; x += 0.32f)
        {
            for (var far = Back; far > 1.6f;)
            {
                var near = MathF.Max(far - 1.4f - random.NextSingle() * 2, 1.5f);
                var tone = s_wood.Darker(random.NextSingle() * 0.26f);
                Shape(canvas, Piece((x + 0.01f, 0, far), (x + 0.31f, 0, far), (x + 0.31f, 0, near), (x + 0.01f, 0, near)), tone, tone.Lighter(0.08f), 0.9f);
                for (var i = 0; i < 3; i++)
                {
                    var (line, from) = (x + 0.05f + random.NextSingle() * 0.2f, near + (far - near) * random.NextSingle());
                    grain += Piece((line, 0, from), (line + 0.02f, 0, near + (from - near) * 0.3f))[..^1];
                }

                far = near;
            }
        }

        Line(canvas, grain, 0.9f, s_edge.WithAlpha(90));
    }

    static void Wall(SKCanvas canvas)
    {
        var random = new Random(3);
        for (var x = -1f; x < Side; x += 0.3f)
        {
            var tone = s_wood.Darker(0.14f + random.NextSingle() * 0.16f);
            Shape(canvas, Piece((x, 3.6f, Back), (x + 0.3f, 3.6f, Back), (x + 0.3f, 0, Back), (x, 0, Back)), tone.Darker(0.3f), tone, 1);
        }

        Shape(canvas, Piece((Side, 3.8f, Back), (Side, 0, Back), (Side, 0, 1.6f), (Side, 3.8f, 1.6f)), s_wood.Darker(0.36f), s_wood.Darker(0.26f), 1.6f);
        foreach (var up in new[] { 0.06f, 1.5f }) Shape(canvas, Piece((-1, up + 0.08f, Back), (Side, up + 0.08f, Back), (Side, up - 0.06f, Back), (-1, up - 0.06f, Back)), s_wood, s_wood.Darker(0.4f), 1);
    }

    /// <summary>The corner towards the valley stands open, and its paper has been mended with flowers.</summary>
    static void Openings(SKCanvas canvas)
    {
        Shape(canvas, Piece((-Side, 3.8f, Back), (-1, 3.8f, Back), (-1, 2.5f, Back), (-Side, 2.5f, Back)), s_wood.Darker(0.4f), s_wood.Darker(0.2f), 1.4f);
        Shape(canvas, Piece((-Side, 3.8f, Back), (-Side, 2.5f, Back), (-Side, 2.5f, 1.6f), (-Side, 3.8f, 1.6f)), s_wood.Darker(0.5f), s_wood.Darker(0.3f), 1.4f);
        Shape(canvas, Piece((-2.2f, 2.5f, Back), (-0.98f, 2.5f, Back), (-0.98f, 0, Back), (-2.2f, 0, Back)), s_paper, s_paper.Darker(0.06f), 2);
        var bars = "";
        for (var i = 1; i < 6; i++) bars += Piece((-2.2f + i * 0.2f, 2.5f, Back), (-2.2f + i * 0.2f, 0.5f, Back))[..^1];
        for (var i = 0; i < 8; i++) bars += Piece((-2.2f, 0.5f + i * 0.26f, Back), (-1, 0.5f + i * 0.26f, Back))[..^1];
        Line(canvas, bars, 1.3f, s_wood.Darker(0.5f));
        Shape(canvas, Piece((-2.2f, 0.5f, Back), (-1, 0.5f, Back), (-1, 0, Back), (-2.2f, 0, Back)), s_wood, s_wood.Darker(0.3f), 1.4f);
        foreach (var (x, up) in new[] { (-2f, 2.14f), (-1.3f, 2.1f), (-1.42f, 1.94f) })
        {
            var place = At(x, up, Back);
            using var flower = Brush.Star(place.X, place.Y, 5.4f, 3.4f);
            canvas.Fill(flower, SKColors.White);
            canvas.Stroke(flower, 0.8f, s_paper.Darker(0.3f));
        }

        // Small cats are large by firelight.
        var wall = At(-1.6f, 0.02f, Back);
        MenuPlaces.At(canvas, wall.X, wall.Y, 1.5f, static cat => Shape(cat, CatOutline, new(0x70, 0x34, 0x3c, 0xd8), new(0x80, 0x48, 0x40, 0xb0), 0));
        foreach (var (x, away) in new[] { (-1f, Back), (-Side, Back), (Side, Back), (-Side, 3.6f) }) Post(canvas, x, away);
    }

    static void Post(SKCanvas canvas, float x, float away)
    {
        const float Half = 0.14f;
        using var post = SKPath.ParseSvgPathData(Piece((x - Half, 3.8f, away), (x + Half, 3.8f, away), (x + Half, 0, away), (x - Half, 0, away)));
        var (lit, dark) = x < 0 ? (post.Bounds.Right, post.Bounds.Left) : (post.Bounds.Left, post.Bounds.Right);
        canvas.Fill(post, Brush.Across(new(lit, -1, dark, 0), s_wood.Lighter(0.5f), s_wood.Lighter(0.1f), s_wood.Darker(0.35f), s_wood.Darker(0.5f)));
        var grain = "";
        for (var i = 0; i < 5; i++)
            grain += Piece((x - 0.1f + i * 0.05f, 2.6f - i * 7 % 5 * 0.3f, away), (x - 0.09f + i * 0.05f, 1.9f - i * 7 % 5 * 0.3f, away))[..^1] + Piece((x - 0.09f + i * 0.045f, 1.2f - i * 3 % 5 * 0.2f, away), (x - 0.1f + i * 0.05f, 0.1f, away))[..^1];
        Line(canvas, grain, 1, s_edge.WithAlpha(110));
        canvas.Stroke(post, 1.8f, s_edge);
    }

    /// <summary>What stands along the back wall: the chest with the bowls, and the washing that waits for a morning.</summary>
    static void Kitchen(SKCanvas canvas)
    {
        Put(canvas, 0.98f, 0, Back - 0.1f, static chest =>
        {
            foreach (var (left, right, high) in new[] { (-58, 0, 66), (0, 58, 108) })
            {
                Shape(chest, Invariant($"M{left} 0 V{-high} H{right} V0 Z"), s_wood.Darker(0.2f), s_wood.Darker(0.45f), 3);
                for (var top = -high + 7; top < -6; top += 33)
                {
                    Shape(chest, Invariant($"M{left + 6} {top} H{right - 6} V{top + 26} H{left + 6} Z"), new(0xe0, 0x98, 0x64), new(0xa0, 0x60, 0x48), 2);
                    Line(chest, Invariant($"M{(left + right) / 2 - 7} {top + 10} q7 9 14 0"), 3, s_edge);
                }
            }

            // A bowl for everybody, and one more.
            foreach (var (x, y, count) in new[] { (-38, -66, 3), (-14, -66, 2), (22, -108, 1), (42, -108, 1) })
                for (var i = 0; i < count; i++)
                    Shape(chest, Invariant($"M{x - 10} {y - 9 - i * 6} H{x + 10} C{x + 9} {y - 2 - i * 6} {x + 5} {y - i * 6} {x} {y - i * 6} C{x - 5} {y - i * 6} {x - 9} {y - 2 - i * 6} {x - 10} {y - 9 - i * 6} Z"), new(0xd0, 0x54, 0x44), new(0x78, 0x28, 0x30), 1.6f);
        });
        Washing(canvas);
    }

    static void Washing(SKCanvas canvas) => Put(canvas, 0, 0, Back - 0.4f, static line =>
    {
        Line(line, "M-80 -250 Q110 -214 310 -262", 2, s_edge);
        foreach (var (x, y, wide, high, color) in new[] { (40, -234, 46, 62, new SKColor(0x60, 0x78, 0xd0)), (104, -231, 34, 40, s_paper) })
        {
            Shape(line, Invariant($"M{x} {y} h{wide} q4 {high / 2} -2 {high} q{-wide / 2} 7 {-wide} -1 q4 {-high / 2} 2 {-high} Z"), color, color.Darker(0.25f), 2.4f);
            Line(line, Invariant($"M{x + 1} {y + high - 12} q{wide / 2} 8 {wide - 2} 1"), 4, s_paper.WithAlpha(200));
        }

        foreach (var x in new[] { 150, 174 }) Shape(line, Invariant($"M{x} -236 h13 v24 q9 3 9 10 h-18 q-5 -6 -4 -14 Z"), new(0xf0, 0xb0, 0x50), new(0xb8, 0x70, 0x40), 2.2f);
    });

    /// <summary>All that シフ will have to carry.</summary>
    static void Luggage(SKCanvas canvas) => Put(canvas, 2.3f, 0, Back - 0.7f, static pile =>
    {
        pile.Scale(1.12f);
        Line(pile, "M-70 2 H90", 12, s_edge.WithAlpha(150), 6);
        SKColor[] cloths = [new(0x68, 0x9c, 0x88), new(0xd8, 0x78, 0x60), new(0x70, 0x80, 0xc8), new(0xe0, 0xb0, 0x60), new(0xa0, 0x70, 0xb0)];
        Shape(pile, "M-74 0 V-50 H4 V0 Z M-66 -50 V-84 H-8 V-50 Z", s_straw, s_straw.Darker(0.45f), 3);
        for (var x = -66; x < 0; x += 11) Line(pile, Invariant($"M{x} -2 V-48 M{x + 6} -52 V-82"), 1.4f, s_edge.WithAlpha(120));
        for (var i = 0; i < 7; i++)
        {
            var (x, y, half) = (new[] { 38, -34, 24, 66, -20, 20, 2 }[i], new[] { 0, -84, -56, -30, -116, -108, -152 }[i], new[] { 36, 28, 34, 26, 26, 24, 24 }[i]);
            var cloth = cloths[i % cloths.Length];
            Shape(pile, Invariant($"M{x - half} {y - 6} C{x - half} {y - half * 1.2f} {x - 8} {y - half * 1.3f} {x} {y - half * 1.5f} C{x + 8} {y - half * 1.3f} {x + half} {y - half * 1.2f} {x + half} {y - 6} C{x + half} {y + 3} {x - half} {y + 3} {x - half} {y - 6} Z"), cloth, cloth.Darker(0.45f), 3);
            foreach (var end in new[] { -1, 1 })
                Shape(pile, Invariant($"M{x} {y - half * 1.42f} q{end * 12} -12 {end * 24} -2 q{end * 2} 8 {end * -3} 10 q{end * -10} -8 {end * -21} -3 Z"), cloth.Lighter(0.25f), cloth, 2);
            Shape(pile, Invariant($"M{x - 5} {y - half * 1.42f + 3} a5 5 0 1 1 10 0 a5 5 0 1 1 -10 0 Z"), cloth.Lighter(0.3f), cloth.Darker(0.2f), 2);
        }

        Shape(pile, "M-40 -186 H44 C54 -186 54 -212 44 -212 H-40 C-50 -212 -50 -186 -40 -186 Z", s_paper, new(0x90, 0xa0, 0xd0), 3);
        Line(pile, "M-20 -212 C-14 -204 -14 -194 -20 -186 M24 -212 C30 -204 30 -194 24 -186", 5, new(0xc0, 0x58, 0x48));
    });

    /// <summary>Lanterns that wait for a new skin, from the far corner up to the edge of the picture.</summary>
    static void Workshop(SKCanvas canvas)
    {
        var random = new Random(11);
        foreach (var up in new[] { 0.5f, 1.15f, 1.8f, 2.5f })
        {
            Shape(canvas, Piece((Side, up, Back), (2.72f, up, Back), (2.72f, up, 2), (Side, up, 2)), s_wood.Lighter(0.1f), s_wood, 1.2f);
            for (var away = 6.1f; away > 2.6f; away -= 0.42f + random.NextSingle() * 0.2f)
                Put(canvas, 2.96f, up, away, shelf => Lantern(shelf, random, -1, stands: true));
            Shape(canvas, Piece((2.72f, up + 0.03f, Back), (2.72f, up - 0.05f, Back), (2.72f, up - 0.05f, 2), (2.72f, up + 0.03f, 2)), s_wood.Lighter(0.2f), s_wood, 1.4f);
        }

        Put(canvas, 2.2f, 0, 3.9f, static bench =>
        {
            Shape(bench, "M-56 0 V-26 H-48 V0 Z M48 0 V-26 H56 V0 Z", s_wood, s_wood.Darker(0.4f), 2);
            Shape(bench, "M-66 -26 L-52 -40 H60 L70 -26 V-19 H-66 Z", s_wood.Lighter(0.25f), s_wood.Darker(0.1f), 2.4f);
            // Bare ribs.
            for (var i = -2; i < 3; i++) Line(bench, Invariant($"M-18 -34 C{-18 + i * 17} -42 {-18 + i * 17} -80 -18 -90"), 2, s_straw);
            for (var i = 0; i < 6; i++) Line(bench, Invariant($"M{-34 + MathF.Abs(i - 2.5f) * 3} {-42 - i * 8} h{32 - MathF.Abs(i - 2.5f) * 6}"), 1.6f, s_straw.Darker(0.2f));
            Shape(bench, "M-28 -32 H-8 V-37 H-28 Z M-26 -88 H-10 V-93 H-26 Z", s_edge.Lighter(0.2f), s_edge, 1);
            Shape(bench, "M22 -32 V-46 H42 V-32 Q32 -27 22 -32 Z", new(0x98, 0xb0, 0xc8), new(0x50, 0x64, 0x90), 2);
            Line(bench, "M34 -44 L48 -66", 3, s_straw);
            Shape(bench, "M8 -29 L18 -36 L56 -33 L48 -26 Z", s_paper, s_paper.Darker(0.1f), 1.2f);
        });
    }

    /// <summary>Not one of them burns. Each is bright where it is turned to the fire.</summary>
    /// <param name="side">Where the fire is: −1 or 1.</param>
    static void Lantern(SKCanvas canvas, Random random, int side, bool stands = false)
    {
        // Every fifth is folded.
        var (half, high) = (13 + random.Next(8), random.Next(5) == 0 ? 13 : 32 + random.Next(14));
        var bulge = half * (1.1f + random.NextSingle() * 0.5f);
        var tone = random.Next(5) == 0 ? new(0xf0, 0x80, 0x68) : s_paper.Darker(random.NextSingle() * 0.12f);
        canvas.Save();
        if (stands) canvas.Translate(0, -high - 4);
        using var paper = SKPath.ParseSvgPathData(Invariant($"M{-half * 0.7f} 3 H{half * 0.7f} C{bulge} 8 {bulge} {high - 5} {half * 0.7f} {high} H{-half * 0.7f} C{-bulge} {high - 5} {-bulge} 8 {-half * 0.7f} 3 Z"));
        canvas.Fill(paper, SKColors.White);
        canvas.Save();
        canvas.ClipPath(paper, antialias: true);
        canvas.Translate(side * -2.6f, -2);
        canvas.Fill(paper, SKShader.CreateLinearGradient(new(side * half, high), new(side * -half, 0), [tone, tone.Darker(0.24f), tone.Darker(0.62f)], SKShaderTileMode.Clamp));
        if (high > 36 && half > 15)
        {
            using var crest = Symbols.Flame(SKRect.Create(-8, high * 0.5f - 10, 16, 20));
            canvas.Fill(crest, new SKColor(0x90, 0x38, 0x30, 0xb0));
        }

        canvas.Restore();
        var ribs = "";
        for (var y = 7; y < high - 2; y += high < 20 ? 3 : 6) ribs += Invariant($"M{-half} {y} Q0 {y + 3} {half} {y}");
        Line(canvas, ribs, 0.9f, tone.Darker(0.6f).WithAlpha(150));
        canvas.Stroke(paper, 1.8f, s_edge);
        Shape(canvas, Invariant($"M{-half * 0.7f} 0 H{half * 0.7f} V5 H{-half * 0.7f} Z M{-half * 0.7f} {high - 1} H{half * 0.7f} V{high + 4} H{-half * 0.7f} Z"), s_edge.Lighter(0.3f), s_edge, 1);
        canvas.Restore();
    }

    /// <summary>Somebody is in the middle of a new one: its ribs are still bare.</summary>
    static void Bench(SKCanvas canvas) => Put(canvas, 2.1f, 0, 3.9f, static bench =>
    {
        Line(bench, "M-50 2 H60", 10, s_edge.WithAlpha(150), 5);
        Shape(bench, "M-56 0 V-26 H-48 V0 Z M48 0 V-26 H56 V0 Z", s_wood, s_wood.Darker(0.4f), 2);
        Shape(bench, "M-66 -26 L-52 -40 H60 L70 -26 V-19 H-66 Z", s_wood.Lighter(0.25f), s_wood.Darker(0.1f), 2.4f);
        for (var i = -2; i < 3; i++) Line(bench, Invariant($"M-18 -34 C{-18 + i * 17} -42 {-18 + i * 17} -80 -18 -90"), 2, s_straw);
        for (var i = 0; i < 6; i++) Line(bench, Invariant($"M{-34 + MathF.Abs(i - 2.5f) * 3} {-42 - i * 8} h{32 - MathF.Abs(i - 2.5f) * 6}"), 1.6f, s_straw.Darker(0.2f));
        Shape(bench, "M-28 -32 H-8 V-37 H-28 Z M-26 -88 H-10 V-93 H-26 Z", s_edge.Lighter(0.2f), s_edge, 1);
        Shape(bench, "M22 -32 V-46 H42 V-32 Q32 -27 22 -32 Z", new(0x98, 0xb0, 0xc8), new(0x50, 0x64, 0x90), 2);
        Line(bench, "M34 -44 L48 -66", 3, s_straw);
        Shape(bench, "M8 -29 L18 -36 L56 -33 L48 -26 Z", s_paper, s_paper.Darker(0.1f), 1.2f);
    });

    static void Fireplace(SKCanvas canvas)
    {
        Shape(canvas, Piece((-1, 0.04f, 4.95f), (1, 0.04f, 4.95f), (1, 0.04f, 3.34f), (-1, 0.04f, 3.34f)), s_wood.Lighter(0.16f), s_wood.Lighter(0.06f), 2.4f);
        Line(canvas, Piece((-1, 0.04f, 4.95f), (-0.84f, 0.04f, 4.78f))[..^1] + Piece((1, 0.04f, 4.95f), (0.84f, 0.04f, 4.78f))[..^1] + Piece((-1, 0.04f, 3.34f), (-0.84f, 0.04f, 3.48f))[..^1] + Piece((1, 0.04f, 3.34f), (0.84f, 0.04f, 3.48f))[..^1], 1.4f, s_edge);
        Shape(canvas, Piece((-0.84f, 0.04f, 4.78f), (0.84f, 0.04f, 4.78f), (0.84f, 0.04f, 3.48f), (-0.84f, 0.04f, 3.48f)), new(0x70, 0x58, 0x58), new(0xd8, 0xc8, 0xc0), 2);
        // Somebody rakes the ashes every evening.
        var waves = "";
        for (var away = 4.6f; away > 3.5f; away -= 0.13f)
        {
            var (x, y, size) = At(-0.78f, 0, away);
            waves += Invariant($"M{x} {y} ");
            for (var i = 0; i < 8; i++) waves += Invariant($"q{size * 0.05f} {-size * 0.04f} {size * 0.098f} 0 t{size * 0.098f} 0 ");
        }

        Line(canvas, waves, 1, new(0x88, 0x70, 0x70, 0xc0));
    }

    /// <summary>Who lives here has risen from the table. One bowl has just been filled, before a cushion on which nobody sits.</summary>
    static void Seats(SKCanvas canvas)
    {
        foreach (var (x, away, wide) in new[] { (-1.62f, 4.2f, 34f), (1.6f, 4.5f, 34), (0.62f, 5.4f, 20), (0, 2.7f, 80), (2.3f, 3.9f, 40), (-1.7f, 2.1f, 90) })
        {
            // Away from the fire.
            var far = new Vector2(x, away - 4.1f);
            var end = new Vector2(x, away) + far / far.Length() * 0.8f;
            Line(canvas, Piece((x, 0, away), (end.X, 0, end.Y))[..^1], wide, s_edge.WithAlpha(130), 7);
        }

        foreach (var (x, away, half, color) in new[]
                 {
                     (0.62f, 5.55f, 36, new SKColor(0xb0, 0x80, 0xc0)), (-1.62f, 4.2f, 38, new(0x60, 0x80, 0xd8)), (1.6f, 4.5f, 44, new(0x80, 0xa0, 0x80)), (0, 2.62f, 42, new(0xd8, 0x60, 0x50)),
                 })
            Put(canvas, x, 0, away, cushion => Cushion(cushion, half, color));
        foreach (var (x, away) in new[] { (-0.92f, 4.1f), (0.92f, 4.3f), (0.5f, 4.87f), (0.46f, 3.28f) })
            Put(canvas, x, 0.04f, away, static bowl =>
            {
                Shape(bowl, "M-14 -13 C-13 -2 -8 0 0 0 C8 0 13 -2 14 -13 Z", new(0xe0, 0x58, 0x48), new(0x80, 0x28, 0x30), 1.6f);
                Shape(bowl, "M-14 -13 C-10 -18 10 -18 14 -13 C10 -9 -10 -9 -14 -13 Z", s_paper, s_straw, 1.4f);
            });
        Put(canvas, -0.84f, 0, 5.3f, static cat =>
        {
            var fur = new SKColor(0xf8, 0xb0, 0x68);
            Line(cat, "M-16 2 H18", 8, s_edge.WithAlpha(150), 4);
            Line(cat, "M14 -4 C40 -4 38 10 6 6", 9, s_edge);
            Shape(cat, CatOutline, fur, fur.Darker(0.2f), 2.4f);
            Line(cat, "M14 -4 C40 -4 38 10 6 6", 5.6f, fur);
            Shape(cat, "M-7 -33 Q0 -38 7 -33 C9 -20 8 -8 5 -1 H-5 C-8 -8 -9 -20 -7 -33 Z", s_paper, s_paper, 0);
            Line(cat, "M-9 -46 q3 3 6 0 M3 -46 q3 3 6 0 M-2 -41 L0 -39 L2 -41", 1.8f, s_edge);
            Line(cat, "M-3 -57 V-52 M3 -57 V-52 M-17 -20 h6 M17 -20 h-6", 2.4f, fur.Darker(0.4f));
        });
    }

    static void Cushion(SKCanvas canvas, int half, SKColor color)
    {
        Line(canvas, Invariant($"M{-half} 5 H{half}"), 12, s_edge.WithAlpha(170), 5);
        using var cloth = SKPath.ParseSvgPathData(Invariant($"M{-half - 3} 0 C{-half} -8 {-half * 0.84f} -18 {-half * 0.74f} -24 C{-half * 0.4f} -28 {half * 0.4f} -28 {half * 0.74f} -24 C{half * 0.84f} -18 {half} -8 {half + 3} 0 C{half * 0.6f} 8 {-half * 0.6f} 8 {-half - 3} 0 Z"));
        canvas.Fill(cloth, Brush.Down(cloth.Bounds, color.Lighter(0.2f), color, color.Darker(0.4f)));
        canvas.Save();
        canvas.ClipPath(cloth, antialias: true);
        var pattern = "";
        for (var i = -5; i < 6; i++) pattern += Invariant($"M{i * half * 0.16f} -30 L{i * half * 0.24f} 8");
        Line(canvas, pattern + Invariant($"M{-half} -19 H{half} M{-half} -11 Q0 -9 {half} -11"), 1.5f, s_paper.WithAlpha(110));
        canvas.Restore();
        canvas.Stroke(cloth, 2.2f, s_edge);
        Line(canvas, "M-3 -16 L3 -11 M3 -16 L-3 -11", 2, s_paper);
        Line(canvas, Invariant($"M{-half - 2} 0 l-5 5 M{half + 2} 0 l5 5"), 3, s_straw);
    }

    /// <summary>The beam that carries the rack, the pot, the winter's food and more lanterns.</summary>
    static void Beam(SKCanvas canvas)
    {
        var random = new Random(6);
        foreach (var (x, drop, size) in new[] { (-130, 34f, 0.9f), (-178, 12, 1.1f), (246, 26, 1.3f), (326, 8, 1.6f) })
        {
            Line(canvas, Invariant($"M{x} -190 V{-176 + drop}"), 1.6f, s_edge);
            MenuPlaces.At(canvas, x, -176 + drop, size, lantern => Lantern(lantern, random, -MathF.Sign(x)));
        }

        Rack(canvas);
        Shape(canvas, "M-600 -218 C-300 -204 -100 -208 40 -204 C240 -198 400 -206 600 -214 V-186 C400 -176 240 -172 40 -177 C-100 -182 -300 -174 -600 -186 Z", s_wood.Darker(0.5f), s_wood.Darker(0.3f), 2.4f);
        Line(canvas, "M-600 -189 C-300 -177 -100 -185 40 -180 C240 -175 400 -179 600 -189", 2.6f, s_wood.Lighter(0.4f));
        Line(canvas, "M-400 -196 C-300 -190 -200 -194 -120 -194 M-60 -192 C40 -186 120 -184 200 -186 M240 -190 C300 -186 380 -190 460 -194 M-20 -198 H90", 1.4f, s_edge.WithAlpha(150));
        foreach (var x in new[] { -80, 0, 80 })
            for (var turn = -1; turn < 2; turn++)
            {
                Line(canvas, Invariant($"M{x + turn * 4 - 1} -206 L{x + turn * 4 + 1} -179"), 4.4f, s_edge);
                Line(canvas, Invariant($"M{x + turn * 4 - 1} -206 L{x + turn * 4 + 1} -179"), 2.6f, s_straw.Darker(0.1f));
            }

        Pot(canvas);
    }

    static void Rack(SKCanvas canvas)
    {
        Line(canvas, "M-80 -190 V-140 M80 -190 V-140", 2.4f, s_straw.Darker(0.3f));
        for (var i = -4; i < 5; i++)
            if (i != 0)
                MenuPlaces.At(canvas, i * 18, -136, 0.44f, static fish => FirstEvening.Fish(fish, 0, 62, 180, isBurnt: false));
        for (var i = -5; i < 6; i++) Shape(canvas, Invariant($"M{i * 16 - 4} -147 h8 l{i * -1.4f} 8 h-8 Z"), s_wood.Lighter(0.2f), s_wood, 1);
        Shape(canvas, "M-94 -150 H94 V-144 H-94 Z M-86 -141 H86 V-137 H-86 Z", s_wood.Lighter(0.1f), s_wood.Darker(0.2f), 1.4f);
    }

    static void Pot(SKCanvas canvas)
    {
        Line(canvas, "M0 -178 V-66", 3, s_edge);
        Shape(canvas, "M-4 -128 H4 V-72 H-4 Z", s_wood.Lighter(0.2f), s_wood, 1.4f);
        Shape(canvas, "M-34 -88 C-20 -100 8 -98 20 -88 L35 -97 C31 -88 31 -84 35 -75 L20 -84 C8 -73 -20 -73 -34 -83 L-28 -86 Z", s_wood.Lighter(0.35f), s_wood.Darker(0.1f), 1.8f);
        Line(canvas, "M-24 -90 h1 M-14 -94 q5 8 0 17 M-4 -91 q4 5 0 10 M4 -90 q4 4 0 8 M12 -88 q3 3 0 5", 1.5f, s_edge);
        Line(canvas, "M-33 -44 C-30 -76 30 -76 33 -44", 2.8f, s_edge);
        using var iron = SKPath.ParseSvgPathData("M-37 -46 H37 C45 -28 33 -8 17 -6 H-17 C-33 -8 -45 -28 -37 -46 Z");
        canvas.Fill(iron, Brush.Down(iron.Bounds, new(0x34, 0x2a, 0x40), new(0x44, 0x34, 0x48), new(0xc0, 0x68, 0x40)));
        canvas.Stroke(iron, 2.4f, s_edge);
        Line(canvas, "M-32 -18 C-26 -10 -20 -9 -14 -9 H14 C20 -9 26 -10 32 -18", 2.4f, new(0xff, 0xc0, 0x78));
        Line(canvas, "M-36 -36 Q0 -28 36 -36", 1.4f, new(0x88, 0x70, 0x80));
        Shape(canvas, "M-40 -46 C-26 -57 26 -57 40 -46 C26 -40 -26 -40 -40 -46 Z M-6 -55 V-60 H6 V-55 Z", s_wood.Lighter(0.2f), s_wood.Darker(0.2f), 2);
    }

    /// <summary>What hangs and stands so near that the picture's edges cut it off.</summary>
    static void Near(SKCanvas canvas)
    {
        // 灯 has grown.
        foreach (var up in new[] { 0.7f, 0.82f, 0.96f, 1.06f, 1.2f, 1.27f }) Line(canvas, Piece((-Side - 0.06f, up, 3.6f), (-Side + 0.06f, up + 0.01f, 3.6f))[..^1], 1.6f, s_edge);
        Put(canvas, -1.7f, 0, 2.02f, Firewood);
        Umbrella(canvas);
    }

    static void Firewood(SKCanvas canvas)
    {
        Line(canvas, "M-46 2 H48", 14, s_edge.WithAlpha(170), 6);
        foreach (var (x, y, lean) in new[] { (-24, -46, -14), (4, -58, -2), (28, -48, 9), (-12, -40, -6), (16, -40, 5) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(lean);
            Shape(canvas, "M-13 40 L-11 -16 L3 -8 L12 -18 L13 40 Z", s_straw, s_wood.Darker(0.2f), 2);
            Shape(canvas, "M3 -8 L12 -18 L13 40 H4 Z", s_wood.Darker(0.3f), s_wood.Darker(0.5f), 1.4f);
            Shape(canvas, "M-11 -16 C-6 -24 6 -26 12 -18 L3 -8 Z", s_straw.Lighter(0.5f), s_straw.Lighter(0.2f), 1.6f);
            Line(canvas, "M-5 -17 Q2 -20 7 -16 M-1 -14 L4 -14 M-6 2 V24 M-1 8 V32", 1, s_wood.Darker(0.4f));
            canvas.Restore();
        }

        Shape(canvas, "M-46 -40 C-20 -34 20 -34 46 -40 L38 0 C16 6 -16 6 -38 0 Z", s_straw, s_straw.Darker(0.45f), 2.2f);
        for (var row = 0; row < 5; row++)
            for (var i = -6; i < 6; i++)
            {
                var (slope, tone) = (7.4f - row * 0.32f, (i + row) % 2 == 0 ? s_straw.Lighter(0.24f) : s_straw.Darker(0.3f));
                Shape(canvas, Invariant($"M{i * slope} {-34 + row * 7 - i * i * 0.08f} h{slope} v6 h{-slope} Z"), tone, tone.Darker(0.2f), 0.8f);
            }

        Line(canvas, "M-46 -40 C-20 -34 20 -34 46 -40", 5, s_wood.Darker(0.5f));
        Line(canvas, "M-46 -40 C-20 -34 20 -34 46 -40", 2.6f, s_straw.Lighter(0.2f));
    }

    /// <summary>It dries, as it was raining somewhere.</summary>
    static void Umbrella(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(330, 186);
        canvas.RotateDegrees(-24);
        canvas.Scale(1, 0.8f);
        Line(canvas, "M-80 60 Q0 110 90 60", 26, s_edge.WithAlpha(170), 10);
        const int Ribs = 22;
        for (var i = 0; i < Ribs; i++)
        {
            var ((sin, cos), (sin2, cos2)) = (MathF.SinCos(MathF.Tau * i / Ribs), MathF.SinCos(MathF.Tau * (i + 1) / Ribs));
            foreach (var (radius, color) in new[] { (104f, new SKColor(0xd0, 0x50, 0x48)), (74, s_paper), (56, new(0xd0, 0x50, 0x48)) })
            {
                using var cloth = Brush.Polygon(new(0, 0), new(cos * radius, sin * radius), new(cos2 * radius, sin2 * radius));
                canvas.Fill(cloth, color.Darker(0.18f + cos * 0.18f + i % 2 * 0.08f));
            }

            Line(canvas, Invariant($"M0 0 L{cos * 104} {sin * 104} L{cos2 * 104} {sin2 * 104}"), 1.6f, s_edge);
        }

        Shape(canvas, "M-11 0 a11 11 0 1 1 22 0 a11 11 0 1 1 -22 0 Z M-4 -2 a4 4 0 1 1 8 0 a4 4 0 1 1 -8 0 Z", s_straw, s_wood.Darker(0.5f), 2);
        canvas.Restore();
    }

    static void Persimmons(SKCanvas canvas)
    {
        foreach (var (x, count) in new[] { (-314, 6), (-298, 8) })
        {
            Line(canvas, Invariant($"M{x} -182 v{count * 13 + 6}"), 1.4f, s_straw);
            for (var i = 0; i < count; i++)
            {
                var y = -166 + i * 13;
                Shape(canvas, Invariant($"M{x} {y - 6} C{x + 9} {y - 6} {x + 8} {y + 5} {x} {y + 7} C{x - 8} {y + 5} {x - 9} {y - 6} {x} {y - 6} Z"), new(0xf0, 0x98, 0x48), new(0xa8, 0x44, 0x34), 1.4f);
                Line(canvas, Invariant($"M{x + 3} {y - 3} q3 3 0 6"), 1.6f, new(0xff, 0xd8, 0x90));
                Line(canvas, Invariant($"M{x - 4} {y - 6} h8"), 2, new(0x60, 0x70, 0x50));
            }
        }
    }

    static void Fire(SKCanvas canvas)
    {
        FlatGlow(canvas, 0, FireY, 300, 0.4f, new(0xff, 0x90, 0x40), 0.7f);
        FlatGlow(canvas, 0, FireY, 110, 0.3f, Palette.Flame, 0.8f);
        canvas.Glow(0, 20, 330, new(0xff, 0x78, 0x38), 0.2f);
        MenuPlaces.At(canvas, 0, FireY, 0.6f, static fire => CampScenery.Fire(fire, 0, 0));
        MenuPlaces.At(canvas, 53, 62, 0.6f, static bowl => FirstEvening.Steam(bowl, 0, 0));
        MenuPlaces.At(canvas, 0, -58, 1, static pot => FirstEvening.Steam(pot, 24, 0));
        var random = new Random(2);
        for (var i = 0; i < 26; i++)
        {
            var rise = random.NextSingle();
            // They go round the pot.
            var (x, y) = ((random.Next(2) * 2 - 1) * (14 + 44 * MathF.Sin(rise * 2.6f) * (0.7f + random.NextSingle())), 14 - rise * 180);
            canvas.Glow(x, y, 7 - rise * 3, Palette.Flame, 0.8f);
            using var spark = Brush.Circle(x, y, 1.3f - rise * 0.7f);
            canvas.Fill(spark, Palette.FlameHeart);
        }
    }
}
