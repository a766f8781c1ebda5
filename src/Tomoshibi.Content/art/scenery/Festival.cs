/*
 * Paints the river festival and supplies stalls, guests and fireworks to other festival scenes. In
 * River, nearly everything on the ground gets its place from Along, which turns a distance and a
 * sideways position into a point and a size; bank, kerb, water, stalls and lanterns fit together
 * only because they share it. River paints from the sky forwards, and the lanterns in two groups
 * so that the boat lies between them. Its one seeded Random serves the houses first and the guests
 * after them. The public painters take plain coordinates and know nothing of the river.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The night of the lanterns: the river, and the stalls, guests and fireworks of all festivals.</summary>
static class Festival
{
    static readonly SKColor s_edge = new(0x1c, 0x10, 0x2c);
    static readonly SKColor s_stone = new(0xa8, 0x80, 0x98);

    /// <summary>As nearly everybody looks on this night.</summary>
    public static Face Glad { get; } = new(Mouth.Laughing) { Near = Lid.Arch, Far = Lid.Arch, Up = 6, Blush = 1 };

    /// <summary>
    /// Used twice: River paints them in the sky and Water paints their reflections, so a change
    /// here moves both.
    /// </summary>
    static readonly (float X, float Y, float Radius, SKColor Color)[] s_fireworks =
    [
        (-224, -136, 46, new(0xc8, 0x90, 0xff)), (-66, -84, 46, Palette.Flame), (34, -136, 40, new(0x74, 0xc4, 0xff)), (150, -98, 62, new(0xff, 0x6c, 0x80)),
    ];

    /// <summary>Lanterns come down the river, between all that can be bought.</summary>
    public static Action<SKCanvas> River { get; } = Once(static canvas =>
    {
        Sky(canvas, new(0x08, 0x08, 0x2a), new(0x20, 0x1a, 0x5c), new(0x74, 0x3c, 0x80), new(0xf0, 0x90, 0x70));
        Stars(canvas, 9, 0);
        canvas.At(-330, 4, 0.5f, static peaks => Mountain.Peaks(peaks, 17));
        canvas.At(330, 4, 0.5f, static peaks => Mountain.Peaks(peaks, 5));
        foreach (var (x, y, radius, color) in s_fireworks) Firework(canvas, x, y, radius, color);
        // Shared by the house rows and by Stalls. Another row of houses would therefore also
        // change which guests face us.
        var random = new Random(4);
        for (var row = 0; row < 5; row++)
        {
            HouseRow.Paint(canvas, random, -600, 600, -4 + row * 5, 2.3f - row * 0.24f);
            // Between the rows, so that the two that follow cover the foot of the pagoda.
            if (row == 2) canvas.At(-112, 8, 0.62f, LanternTown.Pagoda);
        }

        Banks(canvas);
        // The town comes down to the stalls.
        for (var row = 0; row < 4; row++)
        {
            // Each nearer row ends 12 units farther from the middle on both sides, which leaves
            // the widening river free.
            HouseRow.Paint(canvas, random, -620, -52 - row * 12, 24 + row * 11, 1.2f - row * 0.16f);
            HouseRow.Paint(canvas, random, 66 + row * 12, 620, 24 + row * 11, 1.2f - row * 0.16f);
        }

        Water(canvas);
        Bridge(canvas);
        for (var i = 0; i < 6; i++)
            foreach (var side in new[] { -1, 1 })
            {
                // A second line of stalls farther out. The two farthest steps go without it.
                if (i > 1) Stand(canvas, Along(0.3f + i * 0.12f, side * 4.2f), i + side + 4);
                Stalls(canvas, random, i, side);
            }

        Afloat(canvas, 0, 14);
        // A distance of 0.52 lies between lantern 13 (0.506) and lantern 14 (0.529), where the two
        // calls of Afloat divide them. A boat moved along the river needs another division.
        var boat = Along(0.52f, -0.12f);
        canvas.At(boat.X, boat.Y, boat.Size * 0.72f, Boat);
        Afloat(canvas, 14, 34);
    });

    /// <summary>A stall, and who stands before it or has just turned away.</summary>
    static void Stalls(SKCanvas canvas, Random random, int row, int side)
    {
        // The 2 keeps the number above zero, as side is −1 on the left: the first stall there gets
        // 1. Only one stall, the third on the left, is named.
        Stand(canvas, Along(0.32f + row * 0.12f, side * 1.9f), row + side + 2, isNamed: row == 2 && side < 0);
        for (var i = 0; i < 4; i++)
        {
            // The four stand at most 0.086 nearer than their stall, before the next one at 0.12,
            // so the stalls can be painted one after another. Sideways they lie between 1.24 and
            // 2.14, clear of the kerb that ends at 1.12.
            var (guestX, guestY, guestSize) = Along(0.34f + row * 0.12f + i * 0.022f, side * (1.24f + (i * 0.382f + row * 0.27f) % 1 * 0.9f));
            var number = row * 7 + i * 5 + side + 1;
            // About three guests in five turn their backs. One number is drawn for each guest,
            // whichever way he looks.
            if (random.Next(5) < 3) Guest(canvas, guestX, guestY, guestSize, number, light: PlaceLight.Stall, isLitFromRight: side > 0);
            else GuestFacing(canvas, guestX, guestY, guestSize, number, Glad, PlaceLight.Stall, looksRight: side > 0);
        }
    }

    /// <summary>A place on the river, whose edges are −1 and 1, or on the banks beyond them; and how large things are there.</summary>
    static (float X, float Y, float Size) Along(float near, float side)
    {
        // The square makes equal steps grow towards us. At 0.5 things lie at y = 75.5 with a size
        // of 0.22, and at 1 at y = 248 with 0.77. The sine below bends the whole river, banks
        // included, by up to 22.
        var down = 4 + near * near * 230;
        return (side * (5 + down * 0.86f) + 22 * MathF.Sin(near * 5), 14 + down, 0.02f + down * 0.0032f);
    }

    /// <summary>Between two lines along the river.</summary>
    static SKPath Strip(float from, float to)
    {
        // Goes on to 24/18, or 1.33, so that the strip runs past the nearest lanterns at about 1.
        var ways = Enumerable.Range(0, 25).Select(static i => i / 18f).ToArray();
        // Down one edge and back up the other; without the reversal the outline would cross
        // itself.
        return Brush.Polygon([.. ways.Select(near => Point(near, from)), .. ways.Reverse().Select(near => Point(near, to))]);
    }

    static SKPoint Point(float near, float side)
    {
        var (x, y, _) = Along(near, side);
        return new(x, y);
    }

    /// <summary>Paved, and warm before the stalls.</summary>
    static void Banks(SKCanvas canvas)
    {
        Shape(canvas, "M-620 16 H620 V620 H-620 Z", new(0x94, 0x5c, 0x78), new(0x54, 0x34, 0x5c), 0);
        using (var joints = new SKPathBuilder())
        {
            foreach (var side in new[] { -1, 1 })
            {
                for (var lane = 0; lane < 12; lane++)
                    for (var row = 0; row < 40; row++)
                    {
                        // Every other lane is shifted by 0.015, half the length of a stone, so the
                        // joints don't run through.
                        var near = 0.1f + row * 0.03f + lane % 2 * 0.015f;
                        // An open line of three points: the edge towards the river and the near
                        // end. The neighbours supply the other two sides, so no joint is drawn
                        // twice. The first lane starts at 1.12, where the kerb ends.
                        joints.AddPoly([Point(near, side * (1.12f + lane * 0.26f)), Point(near + 0.03f, side * (1.12f + lane * 0.26f)), Point(near + 0.03f, side * (1.38f + lane * 0.26f))], false);
                    }
            }

            using var stones = joints.Detach();
            canvas.Edge(stones, 0.9f, s_edge.WithAlpha(90));
        }

        for (var i = 0; i < 6; i++)
            foreach (var side in new[] { -1, 1 })
            {
                // A little nearer than the stall of the same step (0.32) and closer to the water
                // (1.6 against 1.9), which is the ground in front of it.
                var (x, y, size) = Along(0.36f + i * 0.12f, side * 1.6f);
                FlatGlow(canvas, x, y, 230 * size, 0.34f, new(0xff, 0xb0, 0x60), 0.7f);
            }
    }

    static void Water(SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // For the left bank both numbers are negative, so the same call works on either side.
            using var kerb = Strip(side, side * 1.12f);
            canvas.Fill(kerb, Brush.Down(new(0, 14, 0, 220), s_stone, s_stone.Darker(0.3f)));
            canvas.Edge(kerb, 1.2f, s_edge.WithAlpha(190));
        }

        using var water = Strip(-1, 1);
        canvas.Fill(water, Brush.Down(new(0, 14, 0, 220), new(0xe8, 0x90, 0x88), new(0x5c, 0x48, 0x98), new(0x18, 0x20, 0x60)));
        canvas.Within(water, static river =>
        {
            // The fireworks bloom once more.
            foreach (var (x, y, radius, color) in s_fireworks) FlatGlow(river, x * 0.5f, 100 - y * 0.4f, radius * 1.9f, 0.6f, color, 0.4f);
            // Has its own sequence, so the number of glints can change without touching houses or
            // guests.
            var random = new Random(16);
            for (var i = 0; i < 420; i++)
            {
                // Stays 0.05 short of the edges. The farther a glint lies from the middle, the
                // more it takes the colour of flame, and from about 0.83 it has nothing else.
                var side = random.NextSingle() * 1.9f - 0.95f;
                var (x, y, size) = Along(0.1f + random.NextSingle() * 0.95f, side);
                // The stalls' light reaches far out from both banks.
                Line(river, $"M{x} {y} h{size * (10 + random.Next(46))}", 0.4f + size * 2,
                    Palette.Mix(new(0x98, 0xa8, 0xf0), Palette.Flame, MathF.Min(MathF.Abs(side) * 1.2f, 1)).WithAlpha((byte)random.Next(50, 160)));
            }
        });
        // The wall below the kerb.
        foreach (var side in new[] { -1, 1 })
        {
            // Comes after the water, since glints run to the right from where they start and may
            // pass 0.95; the wall covers those ends.
            using var wall = Strip(side, side * 0.95f);
            canvas.Fill(wall, new SKColor(0x38, 0x24, 0x4c, 0xd8));
        }
    }

    /// <summary>Lanterns, of which number 0 is the farthest and 34 would lie at our feet.</summary>
    static void Afloat(SKCanvas canvas, int from, int to)
    {
        // Counts up from the farthest, so nearer lanterns cover those behind. The upper bound is
        // left out, and two calls that meet at 14 paint that lantern once.
        for (var i = from; i < to; i++)
        {
            // None is near the one before it.
            var (x, y, size) = Along(0.2f + 0.8f * i / 34, (i * 0.618f % 1 - 0.5f) * 1.6f);
            FloatingLantern.Paint(canvas, x, y, size * 1.1f, i);
        }
    }

    /// <summary>On it, one eats what was caught before it.</summary>
    static void Boat(SKCanvas canvas)
    {
        SKColor wood = new(0xb0, 0x68, 0x4c), tile = new(0x50, 0x50, 0x98);
        FlatGlow(canvas, 0, 22, 260, 0.3f, Palette.Flame, 0.8f);
        Shape(canvas, "M-150 -70 H150 V0 H-150 Z", new(0xff, 0xd8, 0x90), new(0xe0, 0x90, 0x58), 0);
        // Painted before posts and hull, which cover the lower part of the guests. The left three
        // look right and the others left, towards the middle of the table; numbers 1 and 4 raise
        // their arms.
        foreach (var (i, x) in new[] { -116, -70, -24, 24, 70, 116 }.Index())
            canvas.At(x, 46, 0.84f, guest => FestivalGuests.DrawFacing(guest, i * 5 + 3, Glad, areArmsUp: i % 3 == 1, PlaceLight.Lanterns, looksRight: i < 3));
        foreach (var x in new[] { -152, -96, -50, -2, 44, 90, 146 }) Shape(canvas, $"M{x} -74 h6 V4 h-6 Z", wood, wood.Darker(0.4f), 1.4f);
        Shape(canvas, "M-206 -14 C-190 30 -120 40 0 40 C120 40 190 30 214 -22 L176 -6 H-172 Z", wood, wood.Darker(0.6f), 2.4f);
        Line(canvas, "M-196 0 C-150 10 150 10 204 -6", 4, wood.Lighter(0.3f));
        Shape(canvas, "M-176 -72 C-150 -84 -140 -98 -132 -108 H132 C140 -98 150 -84 176 -72 L168 -64 H-168 Z", tile.Lighter(0.14f), tile.Darker(0.4f), 2.4f);
        Line(canvas, string.Concat(Enumerable.Range(-10, 21).Select(static i => $"M{i * 12.6f} -107 L{i * 16.4f} -68 ")), 1.4f, s_edge.WithAlpha(150));
        // Eight lanterns 44 apart, evenly from −154 to 154.
        for (var i = 0; i < 8; i++) Wayside.Lantern(canvas, -154 + i * 44, -66, 0.52f);
    }

    static void Bridge(SKCanvas canvas)
    {
        var (red, deep) = (new SKColor(0xd8, 0x50, 0x40), new SKColor(0x60, 0x20, 0x34));
        Shape(canvas, "M-46 34 C-24 14 38 14 60 34 L54 36 C34 22 -20 22 -40 36 Z", red, deep, 0.6f);
        // The sine lifts the guests along the arch: the first stands at about 27, the fourth at
        // 19. They come between the deck and the rail, which passes in front of them.
        for (var i = 0; i < 7; i++) Guest(canvas, -30 + i * 12.4f, 32 - 13 * MathF.Sin(MathF.PI * (i + 0.9f) / 7.6f), 0.11f, i * 5);
        Line(canvas, "M-46 27 C-24 7 38 7 60 27", 1.4f, red);
        for (var i = 0; i < 7; i++)
        {
            var x = -42 + i * 16.4f;
            // The same arch for the lamp posts, highest for the fourth one at 17, where the sine
            // is exactly at its top.
            var y = 32 - 15 * MathF.Sin(MathF.PI * (i + 0.3f) / 6.6f);
            Line(canvas, $"M{x} {y} v-9", 1.6f, red);
            canvas.Glow(x, y - 11, 10, Palette.Flame);
            canvas.Glow(x, y - 11, 3, Palette.FlameHeart);
        }
    }

    static void Stand(SKCanvas canvas, (float X, float Y, float Size) place, int number, bool isNamed = false) => Stand(canvas, place.X, place.Y, place.Size, number, isNamed);

    /// <summary>A stall with lanterns under the edge of its roof.</summary>
    public static void Stand(SKCanvas canvas, float x, float y, float size, int number, bool isNamed = false) => canvas.At(x, y, size, stand =>
    {
        stand.Glow(0, 0, 160, Palette.Flame, 0.4f);
        // Lifts the stall and its lanterns by 132, while the glow painted before stays round the
        // given point. The lanterns thus hang 176 above it, times the size.
        stand.Translate(0, -132);
        Market.Stall(stand, number, isNamed);
        foreach (var lantern in new[] { -118f, 0, 118 }) Wayside.Lantern(stand, lantern, -44, 0.8f);
    });

    /// <summary>Somebody in a summer robe, seen from behind.</summary>
    /// <param name="light">If not that of lanterns ahead.</param>
    public static void Guest(SKCanvas canvas, float x, float y, float size, int number, bool dances = false, PlaceLight? light = null, bool isLitFromRight = false)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        // Before the turn, so that the shadow stays level while the dancer leans.
        Shade(canvas, 0, -1, 30, new(0x14, 0x0c, 0x24));
        // Odd numbers lean 6 degrees to the right and even ones 6 to the left. Numbers should not
        // be negative: −1 would give −18 degrees.
        if (dances) canvas.RotateDegrees(number % 2 * 12 - 6);
        FestivalGuests.Draw(canvas, number, dances, light ?? PlaceLight.Lanterns, isLitFromRight);
        canvas.Restore();
    }

    /// <summary>Somebody who looks at us.</summary>
    public static void GuestFacing(SKCanvas canvas, float x, float y, float size, int number, Face face, PlaceLight light, bool looksRight, bool areArmsUp = false)
    {
        // The same shadow as in Guest, but painted before the canvas is scaled, which is why the
        // offset of 1 and the radius of 30 are multiplied here.
        Shade(canvas, x, y - size, 30 * size, new(0x14, 0x0c, 0x24));
        canvas.At(x, y, size, guest => FestivalGuests.DrawFacing(guest, number, face, areArmsUp, light, looksRight));
    }

    /// <summary>Its sparks begin to fall, and are whiter the younger they are.</summary>
    public static void Firework(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        // The radius must not be 0, since the fall of the sparks is divided by it.
        canvas.Glow(x, y, radius * 2.2f, color, 0.45f);
        using var trails = new SKPathBuilder();
        using var sparks = new SKPathBuilder();
        for (var i = 0; i < 90; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, spread the sparks all round without rows
            // or spokes.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The root spaces them evenly over the disc, and the 12 keeps its middle empty: the
            // first spark reaches 0.34 of the radius and the last nearly all of it.
            var reach = radius * MathF.Sqrt((i + 12) / 102f);
            // The fall grows with the square of the reach, so the outermost sparks sink by almost
            // 0.14 of the radius and the innermost by less than 0.02.
            var (endX, endY) = (x + cos * reach, y + sin * reach + reach * reach / radius * 0.14f);
            trails.MoveTo(x + cos * reach * 0.45f, y + sin * reach * 0.45f);
            // The control point ignores the fall, so a trail leaves the middle straight and bends
            // down only towards its end.
            trails.QuadTo(x + cos * reach * 0.8f, y + sin * reach * 0.8f, endX, endY);
            sparks.AddCircle(endX, endY, radius * (0.012f + i % 3 * 0.006f));
        }

        using var rays = trails.Detach();
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = radius * 0.018f, StrokeCap = SKStrokeCap.Round,
            Shader = SKShader.CreateRadialGradient(new(x, y), radius * 1.1f, [color.WithAlpha(0), color.WithAlpha(150), color.Lighter(0.4f)], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(rays, paint);
        using var heads = sparks.Detach();
        canvas.Fill(heads, color.Lighter(0.75f));
    }
}
