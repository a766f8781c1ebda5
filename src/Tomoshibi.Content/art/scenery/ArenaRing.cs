/*
 * Paints the arena in two stages: Empty draws the whole place, and Paint calls it and sets two
 * fighters and darkened edges on top. Empty works from back to front, from the sky over the
 * stands, curtains and drum to the sand, so that each later shape hides the unfinished lower end
 * of what stands behind it. At gives the curve on which both the steps and the people of the
 * stands lie. One generator with a fixed seed runs through Stand and then Sand, so the order of
 * those calls decides how the crowd and the grains fall.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Everybody has come to watch: the ring of sand, the drum that begins each bout, and full stands in the colours of both parties.</summary>
static class ArenaRing
{
    /// <summary>
    /// Row 1 is the lowest. At also gets row 0, as the front edge of that first step.
    /// </summary>
    const int Rows = 5;

    static readonly SKColor s_edge = new(0x14, 0x0e, 0x2c);
    static readonly SKColor s_red = Palette.Classes[1];
    static readonly SKColor s_blue = Palette.Classes[3];
    static readonly SKColor s_sand = new(0xf0, 0xb8, 0x88);
    static readonly Face s_curious = new(Mouth.Smile);
    static readonly Face s_excited = new(Mouth.Laughing) { Near = Lid.Arch, Far = Lid.Arch, Up = 7 };

    /// <summary>Before the bout, as whoever fights next sees it.</summary>
    public static Action<SKCanvas> Empty { get; } = Once(static canvas =>
    {
        var random = new Random(3);
        Sky(canvas, new(0x0a, 0x0c, 0x30), new(0x24, 0x20, 0x60), new(0x70, 0x44, 0x80), new(0xd0, 0x80, 0x78), new(0x70, 0x44, 0x80));
        Stars(canvas, 5, -60);
        Moon(canvas, -150, -128, 17);
        canvas.Glow(0, -40, 330, new(0xff, 0x98, 0x60), 0.5f);
        // The stands get a layer of their own because the dusk below multiplies whatever it
        // covers. Drawn straight on the canvas it would darken sky and moon too, while transparent
        // parts of the layer stay transparent.
        canvas.SaveLayer();
        // The highest row comes first, so that each lower one covers its feet.
        for (var row = Rows; row > 0; row--) Stand(canvas, random, row);
        // Most of the light belongs to those who fight.
        using (var dusk = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = Brush.Down(new(0, -110, 0, 40), new(0xb8, 0xa0, 0xd0), new(0xec, 0xcc, 0xd4), new(0xff, 0xe8, 0xd8)) }) canvas.DrawPaint(dusk);
        canvas.Restore();
        foreach (var side in new[] { -1, 1 }) Curtain(canvas, side);
        Drum(canvas);
        Sand(canvas, random);
        foreach (var side in new[] { -1, 1 })
        {
            var color = side < 0 ? s_red : s_blue;
            for (var pole = 0; pole < 3; pole++)
            {
                // The three poles stand at 92, 154 and 216 from the middle, at heights -70, -56
                // and -14, and grow from 0.28 to 0.40. Lifting by 480 * size puts the point 480
                // below the banner's origin on y, whatever the size.
                var (x, y, size) = (side * (92 + pole * 62f), -70 + pole * pole * 14f, 0.28f + pole * 0.06f);
                canvas.At(x, y - 480 * size, size, banner => TrainingYard.Banner(banner, -27, color));
            }

            canvas.At(side * 184, 46, 0.4f, static fire => TrainingYard.Brazier(fire, 0, 0));
        }
    });

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        Empty(canvas);
        Fighter(canvas, Cast.Akari, -62, looksRight: true);
        Fighter(canvas, Cast.Jin, 62, looksRight: false);
        DarkEdges(canvas, s_edge);
    });

    /// <summary>A place in the stands: the higher the row, the farther out.</summary>
    /// <param name="way">From the left end (−1) over the back to the right one (1), and on out of the picture.</param>
    static SKPoint At(float row, float way)
    {
        // Between -1 and 1 the way is an angle from -90 to 90 degrees; what exceeds that runs
        // straight outwards, 400 for each unit. In row 1, way 0 gives (0, -27.5), way 1 gives
        // (252, 22.5) and way 1.5 gives (452, 22.5).
        var (sin, cos) = MathF.SinCos(Math.Clamp(way, -1, 1) * MathF.PI * 0.5f);
        return new((way - Math.Clamp(way, -1, 1)) * 400 + sin * (222 + row * 30), 38 - cos * (48 + row * 2) - row * 15.5f);
    }

    static void Stand(SKCanvas canvas, Random random, int row)
    {
        // These are 81 ways from -2 to 2 in steps of 0.05, enough for the bend and a straight
        // piece of 400 at both ends.
        var ways = Enumerable.Range(-20, 81).Select(static i => i / 20f - 1).ToArray();
        // The outline follows the upper edge one way and the lower edge back. Without Reverse it
        // would cross itself.
        using (var step = Brush.Polygon([.. ways.Select(way => At(row, way)), .. ways.Reverse().Select(way => At(row - 1, way))]))
        {
            canvas.Fill(step, Brush.Down(step.Bounds, new(0x58, 0x34, 0x50), new(0x34, 0x24, 0x48)));
            canvas.Edge(step, 1, s_edge);
        }

        // Higher up, one sees only that they are many, and their lanterns.
        var dusk = new SKColor(0x50, 0x34, 0x68).WithAlpha((byte)(Ink.Rise(0.6f, 3.4f, row) * 220));
        // SrcATop tints only what the layer already holds, so the haze lies on the people and
        // leaves the step between them as it is.
        using var haze = SKColorFilter.CreateBlendMode(dusk, SKBlendMode.SrcATop);
        using var distance = new SKPaint { ColorFilter = haze };
        // Lanterns are gathered here and drawn after the layer is restored; inside it the haze
        // would dull them.
        var lights = new List<(SKPoint Place, SKColor Color)>();
        canvas.SaveLayer(distance);
        // Whoever is for the red ones sits at the left.
        foreach (var (side, party) in new[] { (-1, s_red), (1, s_blue) })
        {
            // Numbers go up by 5, which shares no factor with 3, so the test for a lantern below
            // holds for every third person drawn on a side. In row 2 at the left they are 11, 16,
            // 21, and 21 is the first with a light.
            var number = row * 3 + side + 1;
            // Places lie at least 0.026 apart near the middle and, once the capped term reaches
            // 0.018, at least 0.044 towards the ends, where people are drawn larger.
            for (var way = 0.02f; way < 1.8f; way += 0.026f + MathF.Min(way * way, 0.6f) * 0.03f + random.NextSingle() * 0.012f)
            {
                // The rows are so close together there that people would overlap.
                if (way is > 0.9f and < 1.04f) continue;

                // Less than half a row back from the upper edge, so the place falls on the step
                // and not on its border.
                var place = At(row - 0.4f, way * side);
                number += 5;
                // Size grows from 1.1 at the back to 1.7 at the ends; way 0.5 gives 1.25. About
                // one in five is excited.
                var (size, isExcited) = (1.1f + MathF.Min(way * way, 1) * 0.6f, random.Next(5) == 0);
                canvas.At(place.X, place.Y + (24 - 0.29f * FestivalGuests.Bench(number)) * size, 0.29f * size, person =>
                    FestivalGuests.DrawFacing(person, number, isExcited ? s_excited : s_curious, isExcited, PlaceLight.Lanterns, looksRight: side < 0, isExcited ? party.Lighter(0.12f) : party.Darker(0.12f)));
                if (row > 1 && number % 3 == 0) lights.Add((new(place.X + 5 * size, place.Y - 2 * size), party));
            }
        }

        canvas.Restore();
        foreach (var (place, color) in lights)
        {
            canvas.Glow(place.X, place.Y, 15, color.Lighter(0.2f), 1);
            using var light = Brush.Circle(place.X, place.Y, 2.2f);
            canvas.Fill(light, color.Lighter(0.7f));
        }
    }

    /// <summary>Before the lowest row hangs the colour of its party.</summary>
    static void Curtain(SKCanvas canvas, int side)
    {
        const string Rail = "M0 -20 C104 -20 197 -17 224 17 H640";
        var color = (side < 0 ? s_red : s_blue).Darker(0.3f);
        canvas.Save();
        // The path is written for the right side only. Scaling by -1 mirrors it, and both halves
        // meet at x = 0.
        canvas.Scale(side, 1);
        Shape(canvas, "M0 -7 C100 -7 190 -1 214 35 H640 V17 H224 C197 -17 104 -20 0 -20 Z", color, color.Darker(0.5f), 1.2f);
        var folds = "";
        for (var i = 1; i < 30; i++)
        {
            // Both calls take the control points of the curtain's upper and lower edge at the same
            // fraction, so a fold runs from edge to edge. Whoever changes the curtain's path must
            // change these points and Rail with it.
            var (top, foot) = (Ribbon.At(new(0, -20), new(104, -20), new(197, -17), new(224, 17), i / 29f), Ribbon.At(new(0, -7), new(100, -7), new(190, -1), new(214, 35), i / 29f));
            folds += $"M{top.X} {top.Y} L{foot.X} {foot.Y} ";
        }

        // Past the bend the edges are level at 17 and 35, so plain upright folds do.
        for (var x = 236; x < 640; x += 12) folds += $"M{x} 17 V35 ";
        Line(canvas, folds, 1, s_edge.WithAlpha(110));
        Line(canvas, Rail, 3.4f, s_edge);
        Line(canvas, Rail, 2, new(0xd0, 0x90, 0x68));
        canvas.Restore();
    }

    static void Drum(SKCanvas canvas)
    {
        SKColor wood = new(0xb0, 0x60, 0x50), tile = new(0x48, 0x50, 0x90);
        canvas.Glow(0, -54, 90, Palette.Flame, 0.7f);
        Shape(canvas, "M-50 -18 H50 V2 H-50 Z", wood, wood.Darker(0.5f), 1.4f);
        Shape(canvas, "M-42 -76 H-36 V-18 H-42 Z M36 -76 H42 V-18 H36 Z", wood, wood.Darker(0.4f), 1.2f);
        using (var drum = Brush.Circle(0, -42, 20))
        {
            canvas.Fill(drum, Brush.Down(drum.Bounds, new(0xff, 0xf4, 0xe0), new(0xe0, 0xb8, 0xa0)));
            canvas.Stroke(drum, 5, wood.Darker(0.3f));
        }

        using (var flame = Symbols.Flame(new(-9, -53, 9, -31))) canvas.Fill(flame, s_red);
        Shape(canvas, "M0 -104 C18 -90 44 -82 62 -78 L56 -70 H-56 L-62 -78 C-44 -82 -18 -90 0 -104 Z", tile.Lighter(0.1f), tile.Darker(0.4f), 1.4f);
        foreach (var side in new[] { -1, 1 })
        {
            Line(canvas, $"M{side * 58} -78 Q{side * 130} -62 {side * 250} -104", 1.2f, s_edge);
            for (var i = 1; i < 6; i++)
            {
                // The height follows the rope's own curve: its control point, 16 lower, gives 32 *
                // t * (1 - t), and its end, 26 higher, gives -26 * t * t. Dividing by 5.6 stops
                // the last lantern at 0.89, short of the end.
                var t = i / 5.6f;
                Wayside.Lantern(canvas, side * (58 + 192 * t), -78 + 32 * t * (1 - t) - 26 * t * t, 0.34f);
            }
        }
    }

    static void Sand(SKCanvas canvas, Random random)
    {
        // The upper edge runs one unit above the foot of the curtains, so no gap shows between
        // them.
        Shape(canvas, "M-640 34 H-214 C-190 -2 -100 -8 0 -8 C100 -8 190 -2 214 34 H640 V300 H-640 Z", s_sand, new(0x58, 0x38, 0x50), 2);
        FlatGlow(canvas, 0, 44, 240, 0.3f, new(0xff, 0xe0, 0xa8), 0.6f);
        // It has been raked, round the ring and before it.
        var lines = "";
        // With i = 0 this would be the ring's own outline. Each further one is 10 wider at both
        // sides and bulges more below than above, since the near side looks wider.
        for (var i = 1; i < 7; i++) lines += $"M{-150 - i * 10} 46 C{-150 - i * 10} {10 - i * 2} {150 + i * 10} {10 - i * 2} {150 + i * 10} 46 C{150 + i * 10} {88 + i * 5} {-150 - i * 10} {88 + i * 5} {-150 - i * 10} 46 Z ";
        // The square spreads the furrows towards the viewer: at the picture's sides they start at
        // 70, 79, 90 and end at 279.
        for (var i = 0; i < 12; i++) lines += $"M-640 {70 + i * 8 + i * i} Q0 {152 + i * 8 + i * i} 640 {70 + i * 8 + i * i} ";
        Line(canvas, lines, 1.2f, new(0x90, 0x58, 0x58, 0x50));
        using (var ring = Brush.Path("M-150 46 C-150 10 150 10 150 46 C150 88 -150 88 -150 46 Z"))
        {
            canvas.Stroke(ring, 7, new(0x70, 0x44, 0x48));
            canvas.Stroke(ring, 4.4f, new(0xff, 0xe4, 0xa8));
        }

        // All grains go into one path and one fill, so translucent grains that overlap do not
        // darken each other.
        using var builder = new SKPathBuilder();
        for (var i = 0; i < 160; i++)
        {
            var (x, y) = ((random.NextSingle() - 0.5f) * 500, 6 + random.NextSingle() * 120);
            builder.AddOval(new(x - 2, y - 0.6f, x + 2, y + 0.6f));
        }

        using var grains = builder.Detach();
        canvas.Fill(grains, new SKColor(0xa0, 0x64, 0x58, 0x90));
    }

    static void Fighter(SKCanvas canvas, Character who, float x, bool looksRight) =>
        Standing.Draw(canvas, who, x, 76, 0.74f, (new(0xff, 0xf8, 0xe8), new(0xf0, 0xc8, 0xd0)), looksRight, Expression.Angry, Pose.Fighting);
}
