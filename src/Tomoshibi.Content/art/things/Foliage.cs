/*
 * Draws firs, a cherry, clouds of leaves, hanging sprays, ferns and moss as filled paths and
 * strokes. Fir is built out of Spray, and Cherry grows its wood by recursion and then gives the
 * tips of its twigs to Cloud. Depth comes from the order of painting: dark and low parts first,
 * lighter and higher ones over them. Some methods draw on the caller's random numbers, so that an
 * added or dropped call changes what is painted afterwards; Cherry, Cloud and Fern make their own.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Trees, and what grows on and below them.</summary>
static class Foliage
{
    static readonly SKColor s_moss = new(0x58, 0x8c, 0x64);
    static readonly SKColor s_trunk = new(0x0c, 0x0c, 0x26);

    /// <summary>A row of them against the sky. Each bough throws its shade on the one below.</summary>
    public static void Firs(SKCanvas canvas, Random random, int count, float baseline, float size, SKColor color, float from = 0, float to = 1400)
    {
        const int Tiers = 6, Twigs = 14;
        for (var i = 0; i < count; i++)
        {
            // Each tree keeps to its own share of the width: with 4 trees from 0 to 1400 the first
            // stands somewhere from 0 to 350. This prevents large gaps and heaps.
            var x = from + (to - from) * (i + random.NextSingle()) / count;
            var height = (150 + random.Next(130)) * size;
            // From the lowest bough to the top, so that each covers the upper edge of the one
            // below.
            for (var tier = Tiers; tier > 0; tier--)
            {
                var (low, half) = (baseline - height + height * tier / Tiers, (9 + tier * 8) * size);
                using var builder = new SKPathBuilder();
                // A bough reaches up under its neighbour by 1.9 tiers. For the topmost that would
                // pass the tip of the tree, hence the limit.
                builder.MoveTo(x, MathF.Max(low - height / Tiers * 1.9f, baseline - height));
                for (var twig = 0; twig <= Twigs; twig++)
                {
                    var aside = 1 - 2f * twig / Twigs;
                    // Runs from right to left. Even twigs hang 5 lower, odd ones vary from −2 to 0
                    // with the tier, and the last term lets the middle sag by 0.14 of the half
                    // width but leaves the ends where they are.
                    builder.LineTo(x + half * aside, low + (twig % 2 == 0 ? 5 : (twig + tier) % 3 - 2) * size + half * 0.14f * (1 - aside * aside));
                }

                builder.Close();
                using var bough = builder.Detach();
                var tone = color.Lighter(0.12f - 0.08f * tier / Tiers);
                canvas.Fill(bough, Brush.Down(bough.Bounds, tone.Darker(0.2f), tone));
            }
        }
    }

    /// <summary>One that stands near. It is painted from below, so that each bough hangs over the next.</summary>
    public static void Fir(SKCanvas canvas, Random random, float x, float foot, float tall)
    {
        Shape(canvas, $"M{x - tall * 0.02f} {foot + 10} L{x} {foot - tall} L{x + tall * 0.02f} {foot + 10} Z", s_trunk, s_trunk, 0);
        for (var tier = 13; tier > 0; tier--)
        {
            // Tier 13 hangs at 0.184 of the height above the foot, tier 1 at the tip.
            var (half, top) = (tall * 0.022f * (tier + random.NextSingle()), foot - tall + tall * 0.068f * (tier - 1));
            for (var i = -4; i < 5; i++)
            {
                // Goes from 0 at the left to almost 1 at the right. It is squared below, which
                // keeps most of the tree dark and only its right side pale.
                var light = (i + 4 + random.NextSingle()) / 9;
                Spray(canvas, random.Next(5), x + i / 4f * half, top + i * i * half * 0.024f, tall * (0.0007f + tier * 0.00009f), Palette.Mix(new(0x1c, 0x26, 0x54), new(0x64, 0x68, 0xa0), light * light), new(0x0c, 0x12, 0x30));
            }
        }
    }

    /// <summary>An old cherry, 200 wide: in blossom, or dead and under snow.</summary>
    public static void Cherry(SKCanvas canvas, bool isInBlossom)
    {
        // A fixed seed, and Grow draws the same numbers in either case, so the blossoming and the
        // dead tree have the same boughs.
        var random = new Random(12);
        var tips = new List<SKPoint>();
        var wood = isInBlossom ? new SKColor(0x70, 0x48, 0x50) : new SKColor(0x30, 0x30, 0x50);
        // Starts a little left of upright, which would be −1.57.
        Grow(new(0, 6), -1.75f, 54, 17);
        if (isInBlossom) Cloud(canvas, tips, 13, new(0xff, 0xa4, 0xbc), new(0xff, 0xe8, 0xf0));

        // Each bough is 0.64 as wide as its parent, and growth ends at a width of 2 or less: 17,
        // 10.9, 7, 4.5, 2.9, 1.8. The trunk parts in three, the rest in two, which makes 48 last
        // twigs.
        void Grow(SKPoint from, float way, float length, float width)
        {
            var (sin, cos) = MathF.SinCos(way);
            var to = new SKPoint(from.X + cos * length, from.Y + sin * length);
            var bend = (random.NextSingle() - 0.5f) * length * 0.5f;
            var twig = $"M{from.X} {from.Y} Q{(from.X + to.X) / 2 - sin * bend} {(from.Y + to.Y) / 2 + cos * bend} {to.X} {to.Y}";
            Line(canvas, twig, width + 2, wood.Darker(0.7f));
            if (width < 9) tips.Add(to);
            if (width > 2)
                for (var i = 0; i < (width > 12 ? 3 : 2); i++) Grow(to, way + (i - (width > 12 ? 1 : 0.5f)) * (0.8f + random.NextSingle() * 0.3f) + 0.1f, length * (0.66f + random.NextSingle() * 0.22f), width * 0.64f);
            // Painted after the children, so that the trunk's or bough's own wood covers their
            // dark outlines where they join it.
            Line(canvas, twig, width, wood);
            if (!isInBlossom) Line(canvas, $"M{from.X - width * 0.3f} {from.Y - width * 0.3f} L{to.X - width * 0.2f} {to.Y - width * 0.3f}", width * 0.24f, new(0xd8, 0xe4, 0xf8, 0xc0));
        }
    }

    /// <summary>Leaves, petals or moss: one cloud round all these places.</summary>
    /// <param name="light">Of the uppermost: the young leaves, or flowers.</param>
    public static void Cloud(SKCanvas canvas, IReadOnlyList<SKPoint> places, float size, SKColor color, SKColor light)
    {
        // Five layers, from wide and dark to small and light. The second number lifts the lighter
        // ones towards the top of each clump.
        foreach (var (radius, high, tone) in new[] { (1f, 0f, color.Darker(0.7f)), (0.88f, 0, color.Darker(0.42f)), (0.62f, -0.23f, color.Darker(0.1f)), (0.38f, -0.46f, color.Lighter(0.25f)), (0.17f, -0.62f, light) })
        {
            using var cloud = new SKPathBuilder();
            // The seeds come out as 9, 7, 5, 3 and 1: each layer has its own scatter, the same at
            // every call.
            var random = new Random((int)(radius * 9));
            foreach (var place in places)
                for (var i = 0; i < 5; i++)
                    cloud.AddCircle(place.X + (random.NextSingle() * 2 - 1) * size, place.Y + (random.NextSingle() * 1.7f - 0.85f + high) * size, size * radius * (0.7f + random.NextSingle() * 0.4f));
            using var leaves = cloud.Detach();
            canvas.Fill(leaves, tone);
        }
    }

    /// <summary>Twigs that hang from one place.</summary>
    public static void Spray(SKCanvas canvas, int kind, float x, float y, float size, SKColor top, SKColor low)
    {
        // The box has to hold the longest twigs: they reach 52.8 aside and at most 64.4 down at
        // size 1 for the kinds that Fir asks for. Widen it if they grow.
        if (canvas.QuickReject(new SKRect(x - 60 * size, y - 6 * size, x + 60 * size, y + 70 * size))) return;

        using var twigs = new SKPathBuilder();
        // Small sprays get five twigs instead of nine.
        for (var i = -4; i < 5; i += size > 0.5f ? 1 : 2)
        {
            // The kind varies the lengths through the remainder by 7. Kind 4 makes the factor 7,
            // so nothing is added and the spray is even.
            var (reach, fall) = (i * 12 * size, (50 - i * i * 1.6f + (i + 4) * (kind + 3) % 7 * 2.4f) * size);
            twigs.MoveTo(x, y - 6 * size);
            twigs.QuadTo(x + reach * 0.9f, y, x + reach * 1.1f, y + fall);
            twigs.QuadTo(x + reach * 0.5f, y + fall * 0.5f, x - 3 * size, y + 4 * size);
        }

        using var spray = twigs.Detach();
        canvas.Fill(spray, Brush.Down(spray.Bounds, top, low));
    }

    public static void Fern(SKCanvas canvas, int seed, (float X, float Y, float Size) place)
    {
        var (x, y, size) = place;
        // Leaving early disturbs no other fern, since each has its own seed.
        if (size < 0.2f || canvas.QuickReject(new SKRect(x - 50 * size, y - 50 * size, x + 50 * size, y + 10 * size))) return;

        var random = new Random(seed);
        using var blades = new SKPathBuilder();
        for (var i = -3; i < 4; i++)
        {
            // The middle blade rises 34 to 43, the outermost 16 to 25.
            var (reach, rise) = ((i * 9 + random.Next(-4, 4)) * size, (34 - i * i * 2 + random.Next(10)) * size);
            blades.MoveTo(x - 2 * size, y + 6 * size);
            blades.QuadTo(x + reach * 0.3f, y - rise, x + reach * 1.3f, y - rise * 0.7f);
            blades.QuadTo(x + reach * 0.6f, y - rise * 0.6f, x + 2 * size, y + 6 * size);
        }

        using var fern = blades.Detach();
        canvas.Fill(fern, Brush.Down(fern.Bounds, s_moss.Darker(random.NextSingle() * 0.4f), new(0x18, 0x2c, 0x40)));
    }

    public static void Moss(SKCanvas canvas, Random random, float x, float y, float size)
    {
        // From the lowest and darkest stroke to the highest and lightest. Each takes four random
        // numbers, 16 in all.
        for (var i = 0; i < 4; i++)
            Line(canvas, $"M{x + random.Next(-6, 10) * size} {y + (4 - i) * size} q{random.Next(2, 6) * size} {-size} {random.Next(4, 12) * size} {size}", (2 + random.Next(3)) * size, s_moss.Darker(0.6f - i * 0.16f));
    }
}
