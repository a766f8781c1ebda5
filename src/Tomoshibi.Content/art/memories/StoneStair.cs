using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The stair to 雲嶺, seen from its foot. Everything on it stands on a step, which says where it is and how large: so it all
/// shrinks by one rule, and the lanterns go on until they are stars.
/// </summary>
static class StoneStair
{
    const int Steps = 100;
    const int Nearest = -5;

    static readonly SKColor s_edge = new(0x10, 0x0e, 0x28);
    static readonly SKColor s_mist = new(0x8c, 0x94, 0xe0);
    static readonly SKColor s_moss = new(0x58, 0x8c, 0x64);

    public static Action<SKCanvas> Empty { get; } = Once(static canvas => Paint(canvas, isClimbed: false));

    /// <summary>灯 lights the lanterns one after another, and 綴 counts them.</summary>
    public static Action<SKCanvas> Climbed { get; } = Once(static canvas => Paint(canvas, isClimbed: true));

    static void Paint(SKCanvas canvas, bool isClimbed)
    {
        Sky(canvas, new(0x08, 0x0a, 0x2a), new(0x1c, 0x24, 0x64), new(0x60, 0x50, 0x9c), new(0xc8, 0x84, 0x9c), new(0xc8, 0x84, 0x9c));
        Stars(canvas, 21, -10);
        Moon(canvas, 140, -146, 24);
        Mountain.Summit(canvas);
        Valley(canvas);

        var random = new Random(7);
        Slope(canvas);
        for (var step = Steps; step >= Nearest; step--)
        {
            if (step % 12 == 4) Wood(canvas, random, step);
            Step(canvas, random, step);
            foreach (var side in new[] { -1, 1 })
            {
                if (step % 2 == 0) Foliage.Fern(canvas, step + side, At(step, side * (1.5f + random.NextSingle() * 0.3f)));
                if (step < 40 && (side < 0 || step % 3 == 0))
                {
                    var (x, y, size) = At(step, side * 1.4f + random.NextSingle() * (side < 0 ? -5 : 0.9f));
                    Wayside.Firefly(canvas, x, y - random.Next(10, 150) * size, 0.5f + size * 1.5f);
                }

                if (side < 0 && step % 3 == 0) Foliage.Fern(canvas, step, At(step, -2 - random.NextSingle() * 4));
                // Far up they would hide each other.
                if (step % (step > 50 ? 16 : 8) == 2) Wayside.StoneLantern(canvas, At(step, side * 1.26f), random);
            }

            if (step == 66) Walker.Draw(canvas, At(step, -0.4f).X, At(step).Y, At(step).Size * 1.8f, lantern: true, staff: true);
            // Between the flights.
            if (step is 98 or 66 or 34) FlatGlow(canvas, At(step).X - 60, At(step).Y, 330, 0.11f, s_mist, 0.62f);
            if (!isClimbed) continue;

            if (step == 9)
            {
                Climber(canvas, Cast.Akari, At(step, 0.5f));
                var (x, y, size) = At(step, 1.26f);
                canvas.Glow(x, y - 100 * size, 60, Palette.FlameHeart, 0.7f);
            }

            if (step == -1) Climber(canvas, Cast.Tsuzuri, At(step, -0.42f));
        }

        Foliage.Fern(canvas, 1, (-186, 262, 2.4f));
        Foliage.Fern(canvas, 1, (178, 272, 2.6f));
        DarkEdges(canvas, s_edge);
    }

    /// <param name="aside">From the middle of the stair: its edges are at −1 and 1.</param>
    public static (float X, float Y, float Size) At(float step, float aside = 0)
    {
        var size = 1 / (1 + step * 0.042f);
        return (-22 + 58 * MathF.Sin(step * 0.1f) * MathF.Sqrt(size) + aside * 112 * size, -214 + 424 * size, size);
    }

    /// <summary>The town that they come from, far below.</summary>
    static void Valley(SKCanvas canvas)
    {
        Ground(canvas, -22, 20, 8, new(0x5c, 0x58, 0xa4), new(0x8c, 0x68, 0xa0));
        Ground(canvas, 4, 12, 3, new(0x40, 0x44, 0x88), new(0x5c, 0x4c, 0x88));
        FlatGlow(canvas, 210, 44, 260, 0.24f, Palette.Flame, 0.7f);
        var random = new Random(12);
        for (var (away, row) = (4.6f, 0); away > 2; away *= 0.91f, row++)
        {
            // Round, as towns grow: the nearest and the farthest rows are shorter.
            var half = 60 + 110 * MathF.Sin((0.9f - (away - 2) * 0.25f) * MathF.PI);
            HouseRow.Paint(canvas, random, 214 - half + random.Next(24), 214 + half - random.Next(40), -16 + 176 / away, away);
            if (row == 3) canvas.At(166, 38, 0.36f, LanternTown.Pagoda);
        }

        FlatGlow(canvas, 204, 50, 190, 0.3f, Palette.Flame, 0.3f);
        // Its last houses stand among trees.
        Foliage.Firs(canvas, random, 70, 79, 0.1f, new(0x50, 0x4c, 0x90), 60, 420);
        Foliage.Firs(canvas, random, 60, 88, 0.13f, new(0x54, 0x50, 0x94), 60, 520);
        FlatGlow(canvas, 260, 92, 330, 0.13f, s_mist, 0.7f);
        // The wood goes on downhill.
        for (var row = 0; row < 4; row++)
            Foliage.Firs(canvas, random, 22 - row * 3, 190 + row * 60, 0.42f + row * 0.14f, Palette.Mix(new(0x48, 0x4c, 0x8c), new(0x10, 0x18, 0x38), row / 3f), 60, 640);
    }

    /// <summary>The mountain at the left, and the bank that keeps the stair from the valley.</summary>
    static void Slope(SKCanvas canvas)
    {
        using var bank = new SKPathBuilder();
        bank.MoveTo(-640, 320);
        bank.LineTo(-640, -140);
        bank.LineTo(At(Steps).X - 60, At(Steps).Y - 16);
        for (var step = Steps; step >= Nearest; step -= 5) bank.LineTo(At(step, 1.7f).X + step * 3 % 7, At(step).Y - 4);
        bank.LineTo(240, 320);
        bank.Close();
        using var ground = bank.Detach();
        canvas.Fill(ground, Brush.Down(new(0, -200, 0, 260), new(0x4c, 0x50, 0x94), new(0x2c, 0x3c, 0x60), new(0x14, 0x1c, 0x38)));
    }

    static void Step(SKCanvas canvas, Random random, int step)
    {
        var ((left, y, size), (right, _, _), (_, low, _)) = (At(step, -1), At(step, 1), At(step - 1));
        using var riser = Brush.Box(new(left, y, right, low + 1), 0);
        // The lanterns at both ends light it.
        canvas.Fill(riser, Brush.Across(new(left, 0, right, 0), new(0xc0, 0x88, 0x70), new(0x68, 0x60, 0x98), new(0x58, 0x54, 0x90), new(0x68, 0x60, 0x98), new(0xc0, 0x88, 0x70)));
        using var shade = Brush.Box(new(left, y + (low - y) * 0.4f, right, low + 1), 0);
        canvas.Fill(shade, Brush.Down(shade.Bounds, s_edge.WithAlpha(60), s_edge.WithAlpha(190)));
        Line(canvas, $"M{left} {y} H{right}", MathF.Max(0.5f, 3.4f * size), new SKColor(0xe4, 0xcc, 0xd8).WithAlpha(210));
        if (size < 0.24f) return;

        for (var x = left; x < right; x += (20 + random.Next(26)) * size)
        {
            Line(canvas, $"M{x} {y + size} V{low}", 1.4f * size, s_edge.WithAlpha(150));
            // Moss grows where nobody treads.
            var outside = MathF.Abs((x - left) / (right - left) * 2 - 1);
            if (random.NextSingle() < outside * outside) Foliage.Moss(canvas, random, x, y, size);
        }
    }

    /// <summary>Cedars as thick as houses, in rows up the mountain.</summary>
    static void Wood(SKCanvas canvas, Random random, int step)
    {
        for (var i = step > 60 ? 3 : 5; i >= 0; i--)
        {
            var (x, y, size) = At(step, -2.3f - i * 1.5f - random.NextSingle() * 0.6f);
            if (x < -640) continue;

            Cedar(canvas, new(step * 8 + i), x, y - i * 9 * size, size);
            foreach (var side in new[] { -50, -10, 44 }) Foliage.Fern(canvas, step + side, (x + side * size, y + (6 - i * 9) * size, size * 1.1f));
        }
    }

    static void Cedar(SKCanvas canvas, Random random, float x, float y, float size)
    {
        var (half, far) = (44 * size, 1 - MathF.Min(1, size * 1.3f));
        SKColor Far(SKColor color) => Palette.Mix(color, new(0x50, 0x50, 0x98), far * 0.8f);
        var top = y - 900 * size;
        if (canvas.QuickReject(new SKRect(x - 260 * size, top, x + 260 * size, y + 20 * size))) return;

        using var trunk = Brush.Path($"M{x - half * 1.4f} {y + 8 * size} C{x - half} {y - 20 * size} {x - half} {y - 60 * size} {x - half * 0.9f} {y - 140 * size} L{x - half * 0.3f} {top} H{x + half * 0.3f} L{x + half * 0.9f} {y - 140 * size} C{x + half} {y - 60 * size} {x + half} {y - 20 * size} {x + half * 1.4f} {y + 8 * size} Z");
        canvas.Fill(trunk, Brush.Across(new(x - half, 0, x + half, 0), Far(new(0x20, 0x1c, 0x40)), Far(new(0x44, 0x30, 0x50)), Far(new(0xa0, 0x60, 0x58))));
        var bark = "";
        for (var i = -3; i < 4; i++) bark += $"M{x + i * half * 0.3f} {y - random.Next(30) * size} L{x + i * half * 0.24f} {y - (160 + random.Next(200)) * size} ";
        Line(canvas, bark, 2 * size, Far(s_edge).WithAlpha(150));
        canvas.Save();
        canvas.ClipRect(new(x - half * 2, y - 110 * size, x + half * 2, y + 10 * size));
        canvas.Fill(trunk, Brush.Down(new(0, y - 110 * size, 0, y), s_moss.WithAlpha(0), s_moss.Darker(0.6f).WithAlpha(230)));
        canvas.Restore();
        // From below, so that each hangs over the next.
        for (var i = 56; i >= 0; i -= size > 0.4f ? 1 : 4)
        {
            var (tier, aside) = (top + i * 9 * size, random.NextSingle() * 2 - 1);
            if (tier > -330) Foliage.Spray(canvas, random.Next(5), x + aside * (16 + i * 2.4f) * size, tier, size * (size > 0.4f ? 0.9f : 1.6f) * (1 + i * 0.01f), Palette.Mix(Far(new(0x1c, 0x30, 0x54)), Far(new(0x60, 0x8c, 0x98)), random.NextSingle() * (0.5f + aside * 0.5f)), Far(new(0x0e, 0x18, 0x38)));
        }
    }

    /// <summary>One of the company, who looks at the lantern that burns next. It shines on their face; their back belongs to the night.</summary>
    static void Climber(SKCanvas canvas, Character who, (float X, float Y, float Size) place) =>
        Standing.Draw(canvas, who, place.X, place.Y, place.Size * 1.24f, (new(0xff, 0xf0, 0xd8), new(0x94, 0x88, 0xd0)), looksRight: true);
}
