/*
 * Paints a snowy mountain stair by night: Quiet and Fireworks share Paint, and Sleeper adds kegs
 * and a sleeping figure on top of Fireworks. Paint lays the layers from far to near. At turns a
 * step number and a distance aside into a place and a scale, which keeps ridge, steps, brook,
 * trees and lanterns in line. Clouds, Steps, Beside and Ice draw in that order from one seeded
 * Random, so the layout repeats, and a change in how much one draws alters those after it.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The stone stair above the clouds, from the landing on which the company sleeps. The cold has got into the lanterns, and the
/// trees under their rime look like others who climb.
/// </summary>
static class FrozenStair
{
    /// <summary>
    /// The stair is drawn from step 100, far up, down to 13. Landing - 1 serves as its lower edge,
    /// where the last front ends and the ice begins.
    /// </summary>
    const int Top = 100, Landing = 13;

    static readonly SKColor s_edge = new(0x0a, 0x10, 0x2c);
    static readonly SKColor s_cloud = new(0xc0, 0xdc, 0xf8);

    /// <summary>The lanterns that the company has carried up: one for each of ten who climb, and one more.</summary>
    static readonly (float X, float Y)[] s_carried =
        [(-160, 86), (-64, 80), (112, 80), (208, 84), (304, 90), (-196, 124), (-112, 138), (-16, 146), (70, 148), (162, 142), (256, 134)];

    public static Action<SKCanvas> Quiet { get; } = Once(static canvas => Paint(canvas, hasFireworks: false));

    /// <summary>With the fireworks that were small when seen from the valley.</summary>
    public static Action<SKCanvas> Fireworks { get; } = Once(static canvas => Paint(canvas, hasFireworks: true));

    /// <summary>On 鈴's powder, 星歌 sleeps through them. She fits between two speakers.</summary>
    public static Action<SKCanvas> Sleeper { get; } = Once(static canvas =>
    {
        const float Size = 0.15f;
        SKColor wood = new(0xb0, 0x74, 0x60);
        Fireworks(canvas);
        // Moves only what follows, not the finished picture below it: the kegs' feet at 160 stand
        // at 124 there.
        canvas.Translate(0, -36);
        FlatGlow(canvas, 0, 188, 150, 0.16f, s_edge, 0.8f);
        foreach (var x in new[] { -40, 40 })
        {
            canvas.At(x, 0, 1, keg =>
            {
                Shape(keg, "M-36 160 C-44 136 -44 96 -36 72 H36 C44 96 44 136 36 160 Z", wood, wood.Darker(0.5f), 2.4f);
                Line(keg, "M-20 160 C-24 136 -24 96 -20 72 M0 160 V72 M20 160 C24 136 24 96 20 72", 1.2f, wood.Darker(0.6f));
                Shape(keg, "M-38.5 83 C-14 90 14 90 38.5 83 L40 88 C14 95 -14 95 -40 88 Z", new(0x70, 0x78, 0xa0), new(0x50, 0x58, 0x80), 1);
                Shape(keg, "M-36 72 C-20 62 20 62 36 72 C20 82 -20 82 -36 72 Z", wood.Lighter(0.3f), wood, 2);
                Writing.Write(keg, "火", 0, 112, 30, new(0xd8, 0x40, 0x38), SKColors.White);
            });
        }

        // A heap of snow keeps them from rolling, and hides the feet of two lanterns.
        Shape(canvas, "M-94 194 C-116 192 -106 168 -80 156 C-66 146 -54 154 -42 150 C-26 144 -12 154 4 150 C22 142 40 152 56 148 C76 144 86 156 96 164 C116 174 124 192 102 194 C60 199 -50 199 -94 194 Z", Winter.Snow, new(0x78, 0xa8, 0xdc), 1.2f);

        // Her star lies on one keg, she on the other.
        foreach (var (x, half) in new[] { (-32f, 26f), (40, 34) }) Shade(canvas, x, 73, half, s_edge);
        canvas.RotateDegrees(-9, 60, 78);
        // Disposed here after drawing, so the image has to be one that nobody else still uses.
        using var sleeper = SeikaAsleep.Paint();
        // Centred on 0 with its lower edge at 84, as reckoned before the tilt of 9 degrees about
        // (60, 78). The image shrinks to 0.15 of its size, and without mipmaps its fine lines
        // would break up.
        canvas.DrawImage(sleeper, SKRect.Create(-SeikaAsleep.Width / 2 * Size, 84 - SeikaAsleep.Height * Size, SeikaAsleep.Width * Size, SeikaAsleep.Height * Size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
    });

    static void Paint(SKCanvas canvas, bool hasFireworks)
    {
        // Neither branch on hasFireworks draws from this, so both versions agree in clouds, trees
        // and snow.
        var random = new Random(7);
        Sky(canvas, new(0x04, 0x08, 0x24), new(0x0c, 0x20, 0x54), new(0x24, 0x58, 0x90), new(0x8c, 0xc8, 0xd8), new(0x8c, 0xc8, 0xd8));
        Stars(canvas, 61, 0);
        Moon(canvas);
        // Before Mountain and Clouds, so that these can cover what hangs low.
        if (hasFireworks)
            foreach (var (x, y, radius, color) in new[] { (-300f, -150f, 62f, new SKColor(0xff, 0x70, 0x78)), (-232, -44, 40, new(0x88, 0xe0, 0xff)), (-84, -130, 108, Palette.Flame) }) Festival.Firework(canvas, x, y, radius, color);
        Mountain(canvas);
        Clouds(canvas, random);
        Ridge(canvas);
        Steps(canvas, random);
        Brook(canvas);
        // From the top down, so that nearer trees and lanterns cover farther ones.
        for (var step = Top; step >= Landing; step--) Beside(canvas, random, step);
        Ice(canvas, random);
        Winter.Fall(canvas, 61, 300, -0.8f);
        Winter.Night(canvas, -60, -10, 540, 420);
        // After Winter.Night, so that the flames lie over the darkness and not under it.
        Lights(canvas);
        // The clouds and the ice catch the fireworks' light.
        if (hasFireworks) foreach (var (x, y) in new[] { (-250f, 20f), (-90, 110), (-20, 150) }) FlatGlow(canvas, x, y, 260, 0.3f, new(0xff, 0xa8, 0x60), 0.4f);
    }

    /// <summary>After the landing it turns the other way than below.</summary>
    static (float X, float Y, float Size) At(float step, float aside = 0)
    {
        // Mirrors StoneStair by turning the sign of x. The sign of aside is turned beforehand, so
        // for callers -1 is still the left edge of a step and 1 the right.
        var (x, y, size) = StoneStair.At(step, -aside);
        return (-x, y, size);
    }

    /// <summary>In such cold it has a ring, and two more moons on it.</summary>
    static void Moon(SKCanvas canvas)
    {
        const float X = -186, Y = -112;
        foreach (var (radius, width, alpha) in new[] { (66f, 7f, 40), (64, 1.6f, 130), (104, 1.2f, 40) })
        {
            using var ring = Brush.Circle(X, Y, radius);
            canvas.Stroke(ring, width, s_cloud.WithAlpha((byte)alpha), width / 3);
        }

        // The side moons sit at 64, on the sharp ring of that radius, and their streaks point away
        // from the middle.
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Glow(X + side * 64, Y, 30, SKColors.White, 0.7f);
            Line(canvas, $"M{X + side * 58} {Y} h{side * 60}", 2, s_cloud.WithAlpha(110), 1.4f);
        }

        // Named in full, because this class's own Moon hides the imported one.
        Scenery.Moon(canvas, X, Y, 20);
        using var pale = Brush.Circle(X, Y, 20);
        canvas.Fill(pale, new SKColor(0xe0, 0xf0, 0xff, 0x80));
    }

    /// <summary>In its pass one sees the roofs of the checkpoint.</summary>
    static void Mountain(SKCanvas canvas)
    {
        SKColor mist = new(0x80, 0xb8, 0xd8);
        Shape(canvas, "M-6 -206 L-24 -186 L-34 -160 L-62 -136 L-130 20 H640 V-60 L330 -110 L240 -170 L206 -184 L176 -240 L150 -262 L128 -236 L112 -196 L84 -170 L70 -154 H34 L18 -172 Z", new(0x30, 0x5c, 0xa4), mist, 0);
        Shape(canvas, "M-6 -206 L18 -172 L34 -154 L20 -60 L4 -150 L-10 -168 L-2 -186 Z M150 -262 L176 -240 L206 -184 L240 -170 L330 -110 L640 -60 V20 H260 L190 -120 L164 -140 L170 -190 L148 -210 L156 -240 Z", new(0xc0, 0xdc, 0xfc), mist, 0);
        // The pass is the flat stretch of the first outline, from 34 to 70 at -154; the gate
        // stands in its middle and has to move with it.
        canvas.At(52, -153, 1.1f, static gate =>
        {
            gate.Glow(0, -8, 44, Palette.Flame, 0.9f);
            Shape(gate, "M-10 0 V-10 H10 V0 Z M-7 -14 V-18 H7 V-14 Z", new(0x9c, 0x44, 0x48), s_edge, 0.8f);
            Shape(gate, "M-16 -9 L-10 -15 H10 L16 -9 Z M-12 -17 L-7 -23 H7 L12 -17 Z", Winter.Snow, new(0x88, 0xa8, 0xe0), 0.8f);
            Line(gate, "M0 0 V-8", 1.4f, Palette.FlameHeart);
        });
    }

    /// <summary>They have closed over the valley; where the town lies they glow.</summary>
    static void Clouds(SKCanvas canvas, Random random)
    {
        for (var row = 0; row < 7; row++)
        {
            // The banks lie farther apart towards the viewer, at -34, -25, -8, 15, 44, 81 and 124,
            // while their billows grow from 9 to 45.
            var (y, size) = (-34 + row * row * 3.4f + row * 6, 9 + row * 6f);
            using var billows = new SKPathBuilder();
            for (var x = -640f; x < 40; x += size * (0.7f + random.NextSingle() * 0.6f)) billows.AddCircle(x, y + size * random.NextSingle() * 0.7f, size * (0.7f + random.NextSingle() * 0.7f));
            // Fills the bank below its billows. The last one goes down to 330, as no other comes
            // after it to cover the rest.
            billows.AddRect(new(-640, y + size * 0.3f, 60, row == 6 ? 330 : y + size * 2 + 20));
            using var bank = billows.Detach();
            canvas.Fill(bank, Brush.Down(new(0, y - size, 0, y + size * 2.4f), s_cloud.Lighter(0.3f), Palette.Mix(s_cloud, new(0x50, 0x88, 0xc8), 0.6f), new(0x38, 0x64, 0xb0)));
            // The peaks stand on the first bank, and the second closes over their feet.
            if (row == 0) Shape(canvas, "M-330 -22 L-318 -46 L-310 -52 L-296 -34 L-284 -40 L-266 -20 Z M-96 -24 L-84 -44 L-76 -36 L-66 -22 Z", new(0x3c, 0x68, 0xa8), new(0x8c, 0xb8, 0xe0), 0);
            // Between the fourth bank and the fifth, so that later ones can billow over the near
            // edge of the hole.
            if (row == 3) Town(canvas, random);
        }
    }

    /// <summary>The clouds have one hole, and in it lies the town.</summary>
    static void Town(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M-340 24 C-322 14 -262 10 -222 14 C-186 16 -176 26 -200 32 C-240 40 -320 38 -340 24 Z", new(0x10, 0x20, 0x50), new(0x20, 0x38, 0x78), 0);
        FlatGlow(canvas, -262, 26, 90, 0.24f, Palette.Flame, 0.8f);
        for (var i = 0; i < 46; i++)
        {
            // Two draws less 1 lie between -1 and 1 but mostly near 0, so the lights crowd in the
            // middle. The lower ones, with a greater down, are also drawn longer.
            var (aside, down) = (random.NextSingle() + random.NextSingle() - 1, random.NextSingle());
            Line(canvas, $"M{-260 + aside * 56} {19 + down * 13} h{0.6f + down}", 1.1f, Palette.FlameHeart);
        }
    }

    static void Ridge(SKCanvas canvas)
    {
        var foot = At(Landing - 1).Y + 4;
        using var outline = new SKPathBuilder();
        outline.MoveTo(640, foot);
        outline.LineTo(640, -96);
        outline.LineTo(At(Top).X + 90, At(Top).Y - 8);
        outline.LineTo(At(Top).X, At(Top).Y - 10);
        // Down the left side in strides of 3, which end exactly on 13. The remainder pushes the
        // edge out by 6, 4, 2, 0, 5 and so on, ragged without a random number.
        for (var step = Top; step >= Landing; step -= 3) outline.LineTo(At(step, -1.7f).X - step * 3 % 7, At(step).Y - 2);
        outline.LineTo(-200, foot);
        outline.Close();
        using var ridge = outline.Detach();
        canvas.Fill(ridge, Brush.Down(new(0, -140, 0, 120), new(0xd8, 0xe8, 0xff), new(0x94, 0xb4, 0xec), new(0x60, 0x84, 0xc8)));
        canvas.Stroke(ridge, 1.2f, Winter.Snow);
        // The wind has combed it.
        var random = new Random(3);
        using var ripples = new SKPathBuilder();
        for (var i = 0; i < 150; i++)
        {
            // From 1.8 aside, so the ripples keep off the steps, which end at 1. They have a
            // generator of their own, so their number can change without moving anything else.
            var (x, y, size) = At(random.Next(Landing, 70), 1.8f + random.NextSingle() * 8);
            ripples.MoveTo(x, y);
            ripples.QuadTo(x + 20 * size, y - 9 * size, x + (40 + random.Next(50)) * size, y - 2 * size);
        }

        using var lines = ripples.Detach();
        canvas.Stroke(lines, 1.6f, new(0x48, 0x68, 0xb8, 0x90));
    }

    /// <summary>From below one sees the front of each, and the snow on its edge. Far up they fade into the mist.</summary>
    static void Steps(SKCanvas canvas, Random random)
    {
        for (float step = Top, next; step > Landing; step = next)
        {
            // Takes more steps together the farther away they are: at a Size of 0.9 it goes down
            // by 1, at 0.1 by 9. Size has to be above zero. The limit lets the last front end at
            // step 12, which also ends the loop.
            next = MathF.Max(Landing - 1, step - 0.9f / At(step).Size);
            var ((left, y, size), (right, _, _), (nextLeft, low, _), (nextRight, _, _)) = (At(step, -1), At(step, 1), At(next, -1), At(next, 1));
            // high is the height of the front in the picture. mist is 0 up to step 16, 0.34 at
            // step 50 and stays at 0.7 from step 86 upwards.
            var (high, mist) = (low - y, Math.Clamp((step - 16) / 100, 0, 0.7f));
            SKColor stone = Palette.Mix(new(0x50, 0x60, 0xa8), Winter.Snow, mist), dark = Palette.Mix(new(0x28, 0x34, 0x74), Winter.Snow, mist);
            Shape(canvas, $"M{left} {y} H{right} L{nextRight} {low} H{nextLeft} Z", stone, dark, 0);
            var joints = "";
            // A random start for each row keeps the joints of neighbouring steps from lining up.
            for (var x = left + random.Next(10, 40) * size; x < right; x += random.Next(30, 64) * size) joints += $"M{x} {y} V{y + high * 0.7f} ";
            Line(canvas, joints, 1.6f * size, dark.Darker(0.3f));
            Winter.Lie(canvas, random, new(left, y + high * 0.16f), new(right, y + high * 0.16f), high * 0.3f);
        }
    }

    static void Beside(SKCanvas canvas, Random random, int step)
    {
        // Hits steps 93, 82, 71 and so on down to 16. i counts down, so the tree farthest from the
        // stair is painted first and the nearer ones overlap it.
        if (step % 11 == 5)
            for (var i = 3; i >= 0; i--)
            {
                var (x, foot, tall) = At(step, 2.2f + step * 0.02f + i * 2.1f + random.NextSingle() * 1.6f);
                Climber(canvas, random, x, foot - i * 9 * tall, tall * (0.7f + random.NextSingle() * 0.6f));
            }

        // Pairs at steps 98, 82 and 66, then from 50 down to 18 at every eighth: fewer where
        // distance crowds the steps. 1.26 puts them just outside the edge.
        foreach (var side in new[] { -1, 1 })
            if (step % (step > 50 ? 16 : 8) == 2) Wayside.StoneLantern(canvas, At(step, side * 1.26f), snow: random, isFrozen: true);
        if (step == 74) Walker.Draw(canvas, At(step).X, At(step).Y, At(step).Size * 1.5f, lantern: true, staff: true);
    }

    /// <summary>A fir under so much snow that it stands there like somebody in a hood. It leans the way that all go.</summary>
    static void Climber(SKCanvas canvas, Random random, float x, float y, float size)
    {
        // Too far right to be seen. Such a tree draws no numbers for its pads, so this limit also
        // changes the trees after it.
        if (x > 560) return;

        canvas.At(x, y, size, tree =>
        {
            // The tree's shadow is long, as the moon stands low.
            Shape(tree, "M-40 -8 C0 -20 120 -6 250 30 C150 40 20 30 -40 -8 Z", new(0x38, 0x58, 0xa8, 0x90), new(0x38, 0x58, 0xa8, 0x90), 0);
            // ToArray is needed: tiers is gone through twice, and a lazy second pass would roll
            // new pads that don't fit the dark outline.
            var tiers = Enumerable.Range(0, 7).Select(tier => Pads(random, tier)).ToArray();
            // Every oval 2.4 wider in one dark shape, which shows as a rim round the snow painted
            // over it.
            using (var whole = Ovals(tiers.SelectMany(static pads => pads), 2.4f)) tree.Fill(whole, new SKColor(0x1c, 0x34, 0x6c));
            foreach (var pads in tiers)
            {
                using var snow = Ovals(pads);
                // Far away no branch is seen.
                if (size > 0.24f) tree.At(2, 9, 1, branch => branch.Fill(snow, new SKColor(0x1c, 0x3c, 0x64)));
                tree.Fill(snow, Brush.Across(snow.Bounds, SKColors.White, new(0xc0, 0xd8, 0xfc), new(0x60, 0x80, 0xd0)));
            }
        });
    }

    /// <summary>The snow on its branches: the farther out, the lower it hangs.</summary>
    static SKRect[] Pads(Random random, int tier)
    {
        // Tier 0 is the lowest. Up to tier 6 the middle moves 32 to the left, the height goes from
        // -16 to -178 and the width from 52 to under 14, which makes the tree taper and lean.
        var (middle, high, wide) = (-tier * tier * 0.9f + random.Next(-4, 5), -16 - tier * 27f, 52 - tier * 6.4f);
        return [.. Enumerable.Range(-2, 5).Select(pad =>
        {
            var (aside, half) = (middle + pad * wide * 0.4f, wide * (0.3f + random.NextSingle() * 0.16f));
            // The square lowers both outer sides alike: the pads at -2 and 2 begin 20 below the
            // middle one.
            return new SKRect(aside - half, high - 20 + pad * pad * 5, aside + half, high + 12 + pad * pad * 6 + random.Next(8));
        })];
    }

    /// <summary>
    /// The path belongs to the caller, who has to dispose of it.
    /// </summary>
    static SKPath Ovals(IEnumerable<SKRect> areas, float wider = 0)
    {
        using var ovals = new SKPathBuilder();
        foreach (var area in areas) ovals.AddOval(SKRect.Inflate(area, wider, wider));
        return ovals.Detach();
    }

    /// <summary>A brook came down the steps once.</summary>
    static void Brook(SKCanvas canvas)
    {
        static (float X, float Y) Bank(int step, float aside)
        {
            // Winds round -0.5. With 0.26 to either bank and a swing of 0.16 the ice keeps between
            // -0.92 and -0.08, on the left half of the steps.
            var (x, y, _) = At(step, aside - 0.5f + 0.16f * MathF.Sin(step * 0.3f));
            return (x, y);
        }

        string Way(float aside, IEnumerable<int> steps) => string.Join(" L", steps.Select(step => Bank(step, aside)).Select(place => $"{place.X} {place.Y}"));
        // Steps 71 to 12, and the same back. The outline goes down one bank and up the other; with
        // both in one direction its sides would cross.
        var (down, up) = (Enumerable.Range(Landing - 1, 60).Reverse(), Enumerable.Range(Landing - 1, 60));
        using var ice = Brush.Path($"M{Way(-0.26f, down)} L{Way(0.26f, up)} Z");
        canvas.Fill(ice, Brush.Down(ice.Bounds, Winter.Snow.WithAlpha(200), Winter.Ice.WithAlpha(220), new(0x50, 0xa4, 0xe0, 0xe0)));
        foreach (var (aside, width) in new[] { (-0.26f, 1.6f), (-0.05f, 1), (0.26f, 1.2f) }) Line(canvas, "M" + Way(aside, down), width, SKColors.White.WithAlpha(190));
        // It still falls from step to step.
        Line(canvas, string.Concat(up.Select(step => $"M{Bank(step, -0.24f).X} {At(step).Y} q{30 * At(step).Size} {5 * At(step).Size} {54 * At(step).Size} 0 ")), 0.8f, SKColors.White.WithAlpha(90));
    }

    /// <summary>All that ran down here froze on the landing. Round it stand the lanterns that the company has carried up: eleven.</summary>
    static void Ice(SKCanvas canvas, Random random)
    {
        var y = At(Landing - 1).Y;
        Shape(canvas, $"M-196 {y} L-206 {y + 12} L-396 330 H-300 Z", new(0x70, 0x80, 0xb8), new(0x28, 0x34, 0x70), 1.6f);
        using (var sheet = Brush.Path($"M-196 {y} H640 V330 H-352 Z")) canvas.Fill(sheet, Brush.Down(new(0, y, 0, 240), new(0x88, 0xc8, 0xe8), new(0x38, 0x80, 0xc4), new(0x18, 0x40, 0x88)));
        canvas.Save();
        // A crack starts at 60 and can run up to 343, as far as -283, so it's cut off at the
        // landing's left end.
        canvas.ClipRect(new(-210, 0, 640, 330));
        Cracks(canvas, random);
        canvas.Restore();
        // The snow at the back lies in two pieces, which leaves the foot of the stair free between
        // -1.1 and 1.1.
        Winter.Lie(canvas, random, new(-200, y + 2), new(At(Landing, -1.1f).X, y + 2), 9);
        Winter.Lie(canvas, random, new(At(Landing, 1.1f).X, y + 2), new(640, y + 2), 11);
        foreach (var (x, foot) in s_carried)
        {
            // 0.44 for a foot at 80, 0.57 at 148. s_carried names the back row first, so the
            // nearer lanterns come out on top.
            var size = 0.3f + foot * 0.0018f;
            // Its light in the ice.
            canvas.Save();
            canvas.Translate(x, foot + 50 * size);
            // Squeezes the round glow to three tenths of its width, into the upright streak of a
            // reflection.
            canvas.Scale(0.3f, 1);
            canvas.Glow(0, 0, 100 * size, Palette.Flame);
            canvas.Restore();
            Wayside.StoneLantern(canvas, (x, foot, size), snow: random);
        }
    }

    static void Cracks(SKCanvas canvas, Random random)
    {
        using var lines = new SKPathBuilder();
        for (var i = 0; i < 17; i++)
        {
            // 17 headings 0.37 apart reach 5.92, just short of a full turn, so the cracks spread
            // to all sides from (60, 118).
            var (x, y, heading) = (60f, 118f, i * 0.37f + random.NextSingle() * 0.2f);
            lines.MoveTo(x, y);
            for (var part = 0; part < 7; part++)
            {
                heading += (random.NextSingle() - 0.5f) * 0.8f;
                (x, y) = (x + MathF.Cos(heading) * (22 + part * 9), y + MathF.Sin(heading) * (7 + part * 3));
                // Ends a crack before it climbs past 74, towards the back of the landing; the
                // point beyond is not drawn.
                if (y < 74) break;

                lines.LineTo(x, y);
            }
        }

        using var cracks = lines.Detach();
        canvas.Stroke(cracks, 3, new(0x18, 0x48, 0x90, 0x80));
        canvas.Stroke(cracks, 1, SKColors.White.WithAlpha(200));
    }

    static void Lights(SKCanvas canvas)
    {
        FlatGlow(canvas, 44, 108, 340, 0.28f, new(0xff, 0x90, 0x40), 0.34f);
        // Reads the same list as Ice, so the flames stay with their lanterns: 45 above a foot at
        // 80 and about 52 above one at 148, as the nearer ones are larger.
        foreach (var (x, y) in s_carried) canvas.Glow(x, y - 37 - y * 0.1f, 34, Palette.Flame, 0.6f);
    }
}
