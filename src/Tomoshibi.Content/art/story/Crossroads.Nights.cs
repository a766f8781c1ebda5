/*
 * Paints the distance, from the sky down to the fog where the meadow begins. Nights is the first
 * step of Paint and lays its scenes over one another: Mountains fills the sky, Wood clouds over
 * its left side, Coast adds sea and town on the right, and Foothills closes the lower edge with
 * hills, ways and mist. Way builds its roads with the same Ground and Size as the meadow, so both
 * share one perspective. A single Random runs through it all, so the order of calls also settles
 * which numbers each scene gets.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What one sees of the lands that the ways lead to.</summary>
static partial class Crossroads
{
    /// <summary>
    /// Mountains has to come first, since its sky would cover the rest. Foothills comes last, so
    /// that its hills and fog hide the lower edges of the other three.
    /// </summary>
    static void Nights(SKCanvas canvas, Random random)
    {
        Mountains(canvas, random);
        Wood(canvas, random);
        Coast(canvas, random);
        Foothills(canvas, random);
    }

    /// <summary>Under a sky full of stars.</summary>
    static void Mountains(SKCanvas canvas, Random random)
    {
        Sky(canvas, new(0x05, 0x08, 0x24), new(0x12, 0x1c, 0x58), new(0x40, 0x44, 0x98), new(0xc8, 0x88, 0xa8), new(0x40, 0x40, 0x80), new(0x18, 0x1c, 0x40));
        MilkyWay(canvas, random);
        Stars(canvas, 37, -20);
        Moon(canvas, 152, -42, 28);
        // Each round takes three numbers from random; the glows lie between x 120 and 539, over
        // the sea side only.
        for (var i = 0; i < 12; i++) FlatGlow(canvas, 120 + random.Next(420), -70 + random.Next(64), 70 + random.Next(120), 0.06f, new(0xff, 0xc8, 0xc0), 0.5f);
        // Lower peaks stand round the one that all lanterns go to.
        foreach (var (x, y, half) in new[] { (-150, -34, 70), (-104, -56, 66), (24, -44, 74) })
        {
            // The slope is relative and ends at y 24 whatever the height: (-150, -34, 70) goes
            // down 58 and left 70 to (-220, 24), then 140 across to (-80, 24).
            Shape(canvas, $"M{x} {y} l{-half} {24 - y} h{half * 2} Z", new(0x4c, 0x4c, 0x98), new(0xa0, 0x7c, 0xb0), 0);
            // The side towards the moon, laid over the right half of the same triangle. Its inner
            // edge is jagged: for the first peak it runs from (-122, 24) over (-143, -5.6) and
            // (-133.2, -14.4) back to the top.
            Shape(canvas, $"M{x} {y} L{x + half} 24 H{x + half * 0.4f} L{x + half * 0.1f} {y * 0.4f + 8} L{x + half * 0.24f} {y * 0.6f + 6} Z", new(0xa4, 0x9c, 0xe0), new(0xa8, 0x84, 0xb8), 0);
        }

        canvas.At(-55, 0, 0.56f, Mountain.Summit);
    }

    /// <summary>It rises behind the mountain.</summary>
    static void MilkyWay(SKCanvas canvas, Random random)
    {
        canvas.Save();
        canvas.Place(-30, -120, -52);
        FlatGlow(canvas, 60, 0, 330, 0.34f, new(0x78, 0x80, 0xe8), 0.6f);
        using var builder = new SKPathBuilder();
        for (var i = 0; i < 420; i++)
        {
            // Three draws added up crowd the dust round the middle of the band: 0.5 each gives 0,
            // while 0.9, 0.8 and 0.7 give 63. The limit is 105 to either side.
            var aside = (random.NextSingle() + random.NextSingle() + random.NextSingle() - 1.5f) * 70;
            builder.AddCircle(random.Next(-200, 420), aside, 0.3f + random.NextSingle() * 0.6f);
        }

        using var dust = builder.Detach();
        // One fill for all specks, so that overlapping ones don't add up to brighter spots.
        canvas.Fill(dust, new SKColor(0xe4, 0xe0, 0xff, 0xc0));
        canvas.Restore();
    }

    /// <summary>There it rains, and no star is to be seen.</summary>
    static void Wood(SKCanvas canvas, Random random)
    {
        // Nearly opaque on the left, to put out the stars already painted there. The gradient has
        // run out before x -60 at any height of the rectangle, so its right edge doesn't show.
        using (var cloud = new SKPaint { Shader = SKShader.CreateLinearGradient(new(-420, 0), new(-100, -20), [new(0x10, 0x2c, 0x44, 250), new(0x1c, 0x3c, 0x5c, 220), new(0x1c, 0x3c, 0x5c, 0)], SKShaderTileMode.Clamp) })
            canvas.DrawRect(-620, -600, 560, 1200, cloud);
        Shape(canvas, "M-640 -10 C-420 -16 -260 2 -120 36 V90 H-640 Z", new(0x28, 0x50, 0x6c), new(0x18, 0x2c, 0x4c), 0);
        // From far to near: each row stands 13 lower, with a larger size and a darker tone, and
        // covers the one behind. The glow after each row also veils what it reaches of the rows
        // before. The 3f keeps the division from being a whole-number one, which would give 0 for
        // the first three rows.
        for (var row = 0; row < 4; row++)
        {
            var tone = Palette.Mix(new(0x34, 0x5c, 0x78), new(0x10, 0x24, 0x3c), row / 3f);
            Foliage.Firs(canvas, random, 30 - row * 5, 16 + row * 13, 0.15f + row * 0.1f, tone, -480, -130 - row * 22);
            FlatGlow(canvas, -330, 12 + row * 14, 300, 0.07f, new(0x68, 0xa8, 0xb4), 0.5f);
        }

        using var drops = new SKPathBuilder();
        for (var i = 0; i < 260; i++)
        {
            var (x, y, length) = (-130 - random.NextSingle() * 320, random.NextSingle() * 260 - 210, 8 + random.Next(18));
            drops.MoveTo(x, y);
            // Falls to the left by a fifth of its length, 4 for a drop of 20, the same way as the
            // grass leans.
            drops.LineTo(x - length * 0.2f, y + length);
        }

        using var rain = drops.Detach();
        canvas.Stroke(rain, 0.7f, new(0xb0, 0xe0, 0xf0, 0x60));
    }

    /// <summary>A quiet town under the moon. Its lighthouse is dark.</summary>
    static void Coast(SKCanvas canvas, Random random)
    {
        using (var sea = Brush.Box(new(60, Horizon, 620, 80), 0)) canvas.Fill(sea, Brush.Down(new(0, Horizon, 0, 60), new(0xb0, 0x90, 0xc0), new(0x40, 0x4c, 0x94)));
        var path = "";
        for (var i = 0; i < 110; i++)
        {
            // The moon's track on the water: 152 is the moon's x in Mountains, and both have to
            // move together. It widens and its dashes grow towards the viewer: near 0.5 and aside
            // 0.5 give a dash 7.5 long at (174, 29).
            var (near, aside) = (random.NextSingle(), random.NextSingle() + random.NextSingle() - 1);
            path += $"M{152 + aside * (24 + near * 40)} {Horizon + 1 + near * 40} h{3 + near * 9} ";
        }

        Line(canvas, path, 0.9f, Palette.FlameHeart.WithAlpha(200));
        Shape(canvas, "M210 14 C222 6 250 4 280 12 L300 30 H214 Z", new(0x3c, 0x38, 0x70), new(0x28, 0x28, 0x58), 0);
        // Multiplies each colour, then adds to it: white becomes (0xa0, 0x8c, 0xe0) and black
        // (0x18, 0x14, 0x30). It works on the finished layer, when Restore lays that on the
        // picture.
        using (var dark = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(new(0x88, 0x78, 0xb0), new(0x18, 0x14, 0x30)) })
        {
            canvas.SaveLayer(new SKRect(210, -60, 270, 20), dark);
            TitleHarbour.Lighthouse(canvas, 240, -30, 0.2f, isLit: false);
            canvas.Restore();
        }

        Shape(canvas, "M640 -60 C520 -52 420 -30 330 0 C290 12 240 20 170 44 L140 90 H640 Z", new(0x60, 0x50, 0x8c), new(0x2c, 0x2c, 0x5c), 0);
        canvas.Glow(340, 14, 110, Palette.Flame, 0.5f);
        // The houses climb with the hill, one up for every five to the right: in the first row y
        // is 20 at x 250 and 0 at x 350. Later rows stand lower and larger, and so cover the feet
        // of those behind.
        for (var row = 0; row < 5; row++)
            for (var x = 250f - row * 4; x < 450; x += 11 + random.Next(6)) FarTown.House(canvas, random, x, 20 - (x - 250) * 0.2f + row * 7, 0.36f + row * 0.06f);
    }

    static void Foothills(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M-190 50 C-130 6 -90 -8 -30 4 C30 18 70 8 110 18 C140 26 160 40 190 60 V90 H-190 Z", new(0x80, 0x70, 0xb4), new(0x5c, 0x58, 0x98), 0);
        Foliage.Firs(canvas, random, 26, 22, 0.07f, new(0x5c, 0x58, 0x98), -120, 130);
        Shape(canvas, "M-230 60 C-170 30 -120 8 -70 10 C-30 12 0 22 40 30 C90 38 120 40 160 60 V90 H-230 Z", new(0x68, 0x60, 0xa8), new(0x34, 0x3c, 0x74), 0);
        for (var field = 0; field < 5; field++) Line(canvas, $"M{-150 + field * 14} {36 + field * 4} Q{-70 + field * 10} {14 + field * 7} {30 + field * 20} {32 + field * 5}", 0.8f, new(0x98, 0x90, 0xd0, 0x80));
        // These three take up the ways of the meadow: the middle one starts at (-14, 62), where
        // its curve in s_ways ends at (-12, 50). Whoever moves one end should move the other; the
        // fog below softens the join.
        Way(canvas, new(-14, 62), new(64, 44), new(-70, 34), new(-34, 11));
        Way(canvas, new(-180, 62), new(-270, 54), new(-170, 44), new(-264, 34));
        Way(canvas, new(178, 62), new(270, 48), new(200, 38), new(290, 22));
        Foliage.Firs(canvas, random, 9, 40, 0.12f, new(0x38, 0x40, 0x7c), -150, -60);
        Foliage.Firs(canvas, random, 9, 50, 0.16f, new(0x30, 0x38, 0x70), 50, 140);
        // Drawn round its own foot at (0, 0), so that the size alone sets the distance: 16 high at
        // 1, 8 high at 0.5.
        foreach (var (x, y, size) in new[] { (102f, 52f, 1f), (-52, 24, 0.5f), (-160, 54, 0.9f) })
            canvas.At(x, y, size, static post => Shape(post, "M-1 0 V-16 H1 V0 Z M-8 -16 H5 L8 -13 L5 -10 H-8 Z", SKColors.White, new(0xc4, 0xbc, 0xdc), 0.8f));
        // The hollow in between is full of fog.
        using (var fog = new SKPaint { Shader = Brush.Down(new(0, 40, 0, 68), s_mist.WithAlpha(0), s_mist.WithAlpha(210)) }) canvas.DrawRect(-620, 40, 1240, 40, fog);
        foreach (var (x, y, width) in new[] { (-70, 52, 150), (120, 50, 130), (-250, 50, 170), (330, 52, 170) }) FlatGlow(canvas, x, y, width, 0.09f, s_mist, 0.7f);
    }

    /// <summary>Goes on beyond the hollow, with the lanterns of those who went before.</summary>
    static void Way(SKCanvas canvas, SKPoint from, SKPoint leaving, SKPoint arriving, SKPoint to)
    {
        // 34 is the width where Size is 1: at y 62 the road is about 18 wide, at y 11 only 1.
        // Points have to stay below the Horizon, or the width turns negative.
        using var way = Ground([from, leaving, arriving, to], 34);
        canvas.Fill(way, s_earth.Lighter(0.1f));
        // Counts down, so that the far lanterns, up to 0.975 of the way, are painted before the
        // near ones, from 0.1. Only the two nearest get a figure, the second one 5 to the side.
        for (var i = 7; i >= 0; i--)
        {
            var place = Ribbon.At(from, leaving, arriving, to, i * 0.125f + 0.1f);
            if (i < 2) Walker.Draw(canvas, place.X + i * 5, place.Y, Size(place.Y) * 0.56f, lantern: true, staff: i == 0);
            canvas.Glow(place.X, place.Y - 4, 9, Palette.Flame, 0.9f);
            canvas.Glow(place.X, place.Y - 4, 2.6f, Palette.FlameHeart);
        }
    }
}
