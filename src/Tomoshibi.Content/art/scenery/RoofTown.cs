/*
 * Paints a town seen from a roof, with a street that leads away from the viewer and turns to the
 * right. Sky and mountains come first, then the far rows of houses and the light on the ground.
 * After that, houses, garlands, guests, greeters and the pagoda are gathered as pairs of a
 * distance and a painter, and painted from the farthest to the nearest, so that near things cover
 * far ones. All of these pairs place themselves through s_view, in metres. The roof in front and
 * its cats are drawn last, straight in picture units, before the edges are darkened.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>宵の都 over its roofs, at the hour when everybody greets everybody else with a lantern. Even the cats do.</summary>
static class RoofTown
{
    const float StreetHalf = 2.8f;
    const float PagodaAway = 110;

    /// <summary>Farther away there are only rows of them.</summary>
    const float LastHouse = 76;

    /// <summary>
    /// From 13 metres up, a place on the ground lies 13 * 430 / away below the horizon at −62: at
    /// 76 metres that is 73.6, so the last houses stand at about 12. Whatever is higher than 13
    /// metres rises above the horizon.
    /// </summary>
    static readonly Perspective s_view = new(13, -62, 430);
    static readonly SKColor s_edge = new(0x0c, 0x0a, 0x24);
    static readonly SKColor s_tile = new(0x50, 0x5c, 0xa0);

    // On their platforms, above the eaves.
    static readonly (float X, float Up, float Away)[] s_greeters = [(6.4f, 7.2f, 13.4f), (-13, 8, 24), (13.6f, 8.4f, 31), (-9, 8, 38), (-32, 8, 44), (27, 8, 50), (-19, 8.4f, 60), (8, 8, 64), (44, 8, 68), (-48, 8, 70)];

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        canvas.Save();
        // The clip ends at −57 and FarTown's ground begins at −60, so the mountains cannot hang
        // down into the town and no gap is left between them.
        canvas.ClipRect(new(-620, -620, 620, s_view.Horizon + 5));
        Sky(canvas, new(0x06, 0x08, 0x24), new(0x18, 0x1c, 0x58), new(0x68, 0x50, 0x94), new(0xe8, 0x98, 0x98), new(0x50, 0x40, 0x80));
        Stars(canvas, 17, -60);
        Stars(canvas, 18, -60);
        Moon(canvas, -142, -138, 32);
        foreach (var (x, seed) in new[] { (-270, 6), (290, 4) }) canvas.At(x, -74, 0.26f, peaks => Mountain.Peaks(peaks, seed));
        canvas.At(-14, -72, 0.5f, Mountain.Summit);
        canvas.Restore();
        FarTown(canvas);
        Ground(canvas);
        var random = new Random(6);
        // One Random serves houses and Life. Sorting has to read the whole sequence first, so Life
        // has drawn its guests before anything is painted; only then do the houses get the same
        // Random, the farthest first. A new item in Life that draws from it, or another order of
        // painting, can therefore change how the houses look.
        var houses = TownHouse.Street(random, s_view, StreetHalf, 9, LastHouse, Bend, static _ => 0.7f)
            .Select(house => (Away: house.Near, Paint: (Action<SKCanvas>)(town => house.Paint(town, s_view, random))));
        foreach (var (_, paint) in houses.Concat(Life(random)).OrderByDescending(static thing => thing.Away)) paint(canvas);
        OwnRoof(canvas);
        DarkEdges(canvas, s_edge);
    });

    /// <summary>How far the street has turned to the right, so far away.</summary>
    static float Bend(float away) => 0.0021f * away * away;

    static void FarTown(SKCanvas canvas)
    {
        FlatGlow(canvas, 0, -64, 620, 0.07f, new(0xf0, 0xa0, 0xb0), 0.9f);
        Shape(canvas, "M-620 -60 H620 V30 H-620 Z", new(0x98, 0x70, 0xa0), new(0xe0, 0x90, 0x80), 0);
        var random = new Random(3);
        // Each row lies 1.22 times as far below the horizon as the one before, from 5 to about
        // 44.6, and its houses grow in proportion. By s_view's measure this is ground from some
        // 1118 down to 125 metres away, beyond the last single house.
        for (var down = 5f; down < 50; down *= 1.22f)
        {
            var row = new HouseRow(random, s_view.Horizon + down, 46 / down);
            for (var x = -460f; x < 460; x += random.Next(4))
            {
                var width = (17 + random.Next(13)) * down / 46;
                row.Add(x, width, isDark: false);
                x += width;
            }

            row.Paint(canvas);
        }
    }

    /// <summary>What one sees of it are the alleys, and they are full of light.</summary>
    static void Ground(SKCanvas canvas)
    {
        using var ground = Brush.Path("M-620 14 H620 V620 H-620 Z");
        canvas.Fill(ground, Brush.Down(new(0, 10, 0, 220), new(0xe0, 0x90, 0x80), new(0xff, 0xb0, 0x68), new(0xd0, 0x70, 0x48), new(0x90, 0x40, 0x40)));
    }

    static IEnumerable<(float Away, Action<SKCanvas> Paint)> Life(Random random)
    {
        // Everything on the street adds Bend to its x, or it would stand beside the street. At 110
        // metres Bend gives 25.4 metres, which is about 99 units to the right in the picture.
        yield return (PagodaAway, static canvas => s_view.Put(canvas, Bend(PagodaAway), 0, PagodaAway, static tower => tower.At(0, 0, 27, LanternTown.Pagoda)));
        foreach (var away in new[] { 23f, 31, 42, 56, 74 }) yield return (away, canvas => Garland(canvas, away));
        for (var i = 0; i < 40; i++)
        {
            // The power draws the crowd nearer: a random 0.5 gives 54 metres and not 65. The
            // number is copied from i because the painters run after the loop, when a captured i
            // would be 40 for all of them. Guests keep within 2.2 metres of the middle, and those
            // who show their faces look towards it.
            var (away, aside, number) = (20 + 90 * MathF.Pow(random.NextSingle(), 1.4f), (random.NextSingle() * 2 - 1) * (StreetHalf - 0.6f), i);
            yield return (away, canvas => s_view.Put(canvas, Bend(away) + aside, 0, away, guest =>
            {
                if (number % 3 == 0) Festival.GuestFacing(guest, 0, 0, 1.4f, number * 5, Festival.Glad, PlaceLight.Lanterns, looksRight: aside < 0);
                else Festival.Guest(guest, 0, 0, 1.4f, number * 5);
            }));
        }

        // Sorted 5 metres nearer than they are, to be painted after the house on which they stand.
        for (var i = 0; i < s_greeters.Length; i++)
        {
            // X counts from the middle of the street, so the bend is added below. The first
            // greeter, 13.4 metres away, is painted at about 217, 124 but sorted as if at 8.4
            // metres.
            var ((x, up, away), number) = (s_greeters[i], i);
            yield return (away - 5, canvas => s_view.Put(canvas, x + Bend(away), up, away, platform => Greeter(platform, number)));
        }
    }

    /// <summary>Where the washing waits for the sun, somebody holds up a lantern.</summary>
    static void Greeter(SKCanvas canvas, int number)
    {
        SKColor wood = new(0xb0, 0x80, 0x70);
        Line(canvas, "M-150 0 V90 M150 0 V90 M-60 0 V60 M60 0 V60", 12, wood.Darker(0.5f));
        Shape(canvas, "M-170 -8 H170 V12 H-170 Z", wood, wood.Darker(0.4f), 4);
        canvas.Glow(44, -190, 260, Palette.Flame, 0.8f);
        Festival.Guest(canvas, 0, -6, 1.4f, number, dances: true);
        Wayside.Lantern(canvas, 62, -172, 1.5f);
        // The railing comes last so that it passes in front of the guest's legs.
        Line(canvas, "M-170 -70 H170 M-160 0 V-80 M160 0 V-80 M-100 0 V-70 M100 0 V-70", 9, wood);
    }

    /// <summary>Lanterns from house to house, over the street.</summary>
    static void Garland(SKCanvas canvas, float away)
    {
        const float Sag = 1.4f;
        var (from, to) = (Bend(away) - StreetHalf, Bend(away) + StreetHalf);
        // A quadratic curve goes only half way to its control point, so that point hangs two sags
        // below the ends, at 1.8 metres, for the rope to dip to 3.2. The lanterns below follow the
        // same curve, with 4 * Sag * way * (1 - way) as their drop; change both together.
        var (left, right, middle) = (s_view.At(from, 4.6f, away), s_view.At(to, 4.6f, away), s_view.At(Bend(away), 4.6f - Sag * 2, away));
        Line(canvas, $"M{left.X} {left.Y} Q{middle.X} {middle.Y} {right.X} {right.Y}", MathF.Max(0.6f, left.Size * 0.04f), s_edge);
        for (var i = 0; i < 6; i++)
        {
            var way = (i + 0.5f) / 6;
            s_view.Put(canvas, from + (to - from) * way, 4.6f - Sag * 4 * way * (1 - way), away, static lantern => Wayside.Lantern(lantern, 0, 0, 1.5f));
        }
    }

    /// <summary>The ridge on which we stand, with cats on it.</summary>
    static void OwnRoof(SKCanvas canvas)
    {
        Shape(canvas, "M-620 60 L-128 196 L-90 300 L-620 620 Z", s_tile.Lighter(0.1f), s_tile.Darker(0.5f), 3);
        var rows = string.Concat(Enumerable.Range(0, 24).Select(static i => $"M{-620 + i * 22} {62 + i * 6} q-2 60 -40 260 ")) + string.Concat(Enumerable.Range(1, 6).Select(static i => $"M-620 {60 + i * 27} L{-128 + i * 7} {196 + i * 24} "));
        Line(canvas, rows, 2.4f, s_edge.WithAlpha(150));
        Rod(canvas, "M-620 60 L-128 196", 17, s_tile, s_edge);
        Line(canvas, "M-620 54 L-130 189", 3, s_tile.Lighter(0.6f));
        using (var end = Brush.Circle(-124, 196, 21))
        {
            canvas.Fill(end, Brush.Down(end.Bounds, s_tile.Lighter(0.3f), s_tile.Darker(0.3f)));
            canvas.Stroke(end, 3, s_edge);
        }

        using (var crest = Symbols.Flame(new(-136, 180, -112, 210))) canvas.Fill(crest, s_tile.Lighter(0.6f));
        // The factor 0.277 is the slope of the ridge, 136 down over 492 across, so each cat's feet
        // stay about four units above the rod's middle line, wherever x puts it.
        foreach (var (x, size, fur) in new[] { (-322, 0.94f, new SKColor(0x50, 0x48, 0x70)), (-254, 0.7f, new(0xf0, 0xa8, 0x70)), (-176, 1.06f, new(0xf4, 0xec, 0xf4)) })
            canvas.At(x, 192 + (x + 128) * 0.277f, size, cat => Cat(cat, fur));
    }

    /// <summary>Cats greet with their tails.</summary>
    static void Cat(SKCanvas canvas, SKColor fur)
    {
        Tone tone = fur;
        // Tail and lantern are painted before the body, which hides the root of the tail. The
        // lantern hangs at the tail's tip, 40, −82, and must follow if the curve changes.
        using (var tail = Ribbon.Along("M14 -6 C52 -6 20 -54 40 -82", static t => 11 - 4 * t)) canvas.Form(tail, tone, 3, 3);
        Wayside.Lantern(canvas, 40, -88, 0.62f);
        canvas.Form("M-23 3 C-33 -12 -26 -36 -13 -52 H13 C26 -36 33 -12 23 3 C12 7 -12 7 -23 3 Z", tone, 8, 3);
        canvas.Form("M-20 -53 L-26 -52 L-21 -58 C-23 -66 -21 -74 -18 -83 Q-11 -79 -7 -73 Q0 -75 7 -73 Q11 -79 18 -83 C21 -74 23 -66 21 -58 L26 -52 L20 -53 C12 -44 -12 -44 -20 -53 Z", tone, 6, 3);
        // Stripes get thin towards the belly, and haunches lie before the tail.
        foreach (var stripe in new[] { "M0 -73 C-1 -69 -1 -65 0 -61", "M-6 -71 C-8 -68 -8 -66 -7 -62", "M6 -71 C8 -68 8 -66 7 -62", "M-26 -28 C-18 -27 -13 -24 -8 -20", "M-29 -15 C-21 -15 -15 -12 -10 -8", "M26 -28 C18 -27 13 -24 8 -20", "M29 -15 C21 -15 15 -12 10 -8" })
            canvas.Gleam(stripe, 4.4f, tone.Shade);
        Line(canvas, "M-8 4 C-20 2 -24 -8 -18 -16 M8 4 C20 2 24 -8 18 -16", 1.2f, tone.Line.WithAlpha(130));
        canvas.Gleam("M18 -80 C22 -70 23 -62 20 -54", 3, new(0xff, 0xd0, 0x90));
        canvas.Gleam("M15 -47 C26 -34 31 -16 24 -1", 3.4f, new(0xff, 0xd0, 0x90));
    }
}
