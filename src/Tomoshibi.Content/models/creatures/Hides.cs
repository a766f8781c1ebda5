/*
 * Paints coverings into a given rectangle of a Skia canvas, one static method for each kind.
 * Ground lays a gradient first and the details go over it, so the order of the drawing calls
 * matters; Bricks clears the canvas instead, and Laced starts from Rust with fewer patches. What
 * looks accidental comes from Random objects with fixed seeds, so an area of the same size gets
 * the same picture again. An added or removed draw from such a Random shifts whatever is drawn
 * after it.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Paints what creatures are covered with. Most are nearly white, and a surface's colour tints them.</summary>
static class Hides
{
    /// <summary>
    /// Used translucent throughout, with an alpha between 30 and 150, so that the ground shows
    /// through.
    /// </summary>
    static readonly SKColor s_dark = new(0x30, 0x22, 0x50);

    /// <summary>A lock or a feather: dark where others lie over it, and a line along its edges, which run together below.</summary>
    public static void Lock(SKCanvas canvas, SKRect area)
    {
        Ground(canvas, area, new(0x90, 0x88, 0xb0), new(0xe0, 0xda, 0xee), SKColors.White);
        var chance = new Random(5);
        // A hair is half as long as the area is high and starts in its upper half, so it ends at
        // the bottom edge at the latest. Its distance from the middle shrinks to 0.3 of what it
        // was: one that starts at the left edge ends at 0.35 of the width, one from the right at
        // 0.65.
        for (var i = 0; i < 30; i++)
        {
            // All hairs run together at the tip.
            var (x, from) = (chance.NextSingle(), chance.NextSingle() * 0.5f);
            using var hair = new SKPaint { Color = i % 3 == 0 ? SKColors.White.WithAlpha(90) : s_dark.WithAlpha(50), StrokeWidth = 1.6f, IsAntialias = true };
            canvas.DrawLine(area.Left + area.Width * x, area.Top + area.Height * from, area.Left + area.Width * (0.5f + (x - 0.5f) * 0.3f), area.Top + area.Height * (from + 0.5f), hair);
        }

        using var edge = new SKPaint { Color = s_dark.WithAlpha(130), StrokeWidth = 6, IsAntialias = true, Style = SKPaintStyle.Stroke };
        // These corners are the texture coordinates that Lay gives a lock in Fur and Pelt: root at
        // the top middle, tip at the bottom middle, sides at 0.45 of the height. Change that 0.45
        // there as well, or the dark line leaves the lock's edges.
        using var sides = Brush.Polygon(new(area.MidX, area.Top), new(area.Right, area.Top + area.Height * 0.45f), new(area.MidX, area.Bottom), new(area.Left, area.Top + area.Height * 0.45f));
        canvas.DrawPath(sides, edge);
    }

    /// <summary>Iron that has stood in the rain: patches with dark edges, and what ran down from them.</summary>
    public static void Rust(SKCanvas canvas, SKRect area) => Rust(canvas, area, 15);

    /// <summary>
    /// Fewer patches leave the first ones where they were, since the seed stays the same: 7 gives
    /// the first seven of the 15.
    /// </summary>
    static void Rust(SKCanvas canvas, SKRect area, int patches)
    {
        Ground(canvas, area, new(0xc4, 0xbc, 0xcc), new(0x9c, 0x94, 0xac));
        var chance = new Random(11);
        // From the darkest and largest to the brightest and smallest. Only the radii shrink, not
        // the places: an oval of radius 14 gets 10.9 and then 4.8 on top of it, which leaves the
        // rims visible.
        foreach (var (color, grow) in new[] { (new SKColor(0x70, 0x30, 0x24), 1f), (new(0xc8, 0x60, 0x30), 0.78f), (new(0xf0, 0x94, 0x48), 0.34f) })
        {
            // Starting again from the same seed puts the three colours on the same patches. It
            // works because a patch takes the same 16 numbers in every pass.
            chance = new Random(11);
            for (var i = 0; i < patches; i++)
            {
                var (x, y, size) = (area.Left + area.Width * chance.NextSingle(), area.Top + area.Height * chance.NextSingle(), area.Height * (0.10f + 0.15f * chance.NextSingle()));
                using var paint = new SKPaint { IsAntialias = true, Color = color.WithAlpha(220) };
                for (var part = 0; part < 4; part++)
                    canvas.DrawOval(x + size * (chance.NextSingle() - 0.5f) * 1.6f, y + size * (chance.NextSingle() - 0.5f), size * grow * (0.5f + 0.4f * chance.NextSingle()), size * grow * (0.4f + 0.5f * chance.NextSingle()), paint);
            }
        }
    }

    /// <summary>A row of small plates: dark gaps, and cords that hold them.</summary>
    public static void Laced(SKCanvas canvas, SKRect area)
    {
        Rust(canvas, area, 7);
        using var gap = new SKPaint { Color = s_dark.WithAlpha(150), StrokeWidth = 2 };
        using var cord = new SKPaint { Color = new(0xf0, 0x58, 0x30), StrokeWidth = 4, IsAntialias = true };
        using var edge = new SKPaint { Color = new(0x50, 0x18, 0x24), StrokeWidth = 7, IsAntialias = true };
        // Goes a little past the right edge, so that a gap falls there too: an area 64 wide has
        // gaps at 0, 16, 32, 48 and 64.
        for (var x = area.Left; x < area.Right + 6; x += 16)
        {
            canvas.DrawLine(x, area.Top, x, area.Bottom, gap);
            // The dark line is 7 wide and the cord over it 4, which leaves 1.5 of outline on
            // either side.
            canvas.DrawLine(x + 5, area.MidY, x + 12, area.Bottom - 5, edge);
            canvas.DrawLine(x + 5, area.MidY, x + 12, area.Bottom - 5, cord);
        }

        using var shine = new SKPaint { Color = SKColors.White.WithAlpha(120), StrokeWidth = 3 };
        canvas.DrawLine(area.Left - 6, area.Top + 5, area.Right + 6, area.Top + 5, shine);
    }

    /// <summary>
    /// Needs at least one brick across, because the tone is picked modulo that number.
    /// </summary>
    public static void Bricks(SKCanvas canvas, SKRect area, int across, int rows)
    {
        // Clear fills the whole clip and not just the area; this colour remains as the joints.
        canvas.Clear(new(0x50, 0x40, 0x58));
        var (chance, width, height) = (new Random(3), area.Width / across, area.Height / rows);
        for (var row = 0; row < rows; row++)
        {
            // Odd rows are moved half a brick to the right, and brick -1 fills the gap on their
            // left. With four across, bricks -1 and 3 both take tone number 3, so the two halves
            // match where the picture's sides meet.
            for (var i = -1; i <= across; i++)
            {
                // Taking 1.5 off each side leaves joints 3 wide.
                var brick = SKRect.Create(area.Left + (i + row % 2 * 0.5f) * width + 1.5f, area.Top + row * height + 1.5f, width - 3, height - 3);
                // The first and the last in a row are halves of one.
                var tone = new Random(row * 100 + (i + across) % across).NextSingle();
                var color = Palette.Mix(new(0xb0, 0x98, 0xa0), new(0xf8, 0xe0, 0xd4), tone);
                using (var paint = new SKPaint { IsAntialias = true, Shader = Brush.Down(brick, color.Lighter(0.25f), color, color.Darker(0.22f)) }) canvas.DrawRoundRect(brick, 3, 3, paint);
                // About four bricks in ten get past this and are given a crack, from the top edge
                // to the middle.
                if (chance.NextSingle() > 0.4f) continue;

                using var crack = new SKPaint { Color = s_dark.WithAlpha(110), StrokeWidth = 1.3f, IsAntialias = true };
                var x = brick.Left + brick.Width * chance.NextSingle();
                canvas.DrawLine(x, brick.Top, x + 5, brick.MidY, crack);
            }
        }
    }

    /// <summary>Grains, and soft dark clouds where the wet stays.</summary>
    public static void Stone(SKCanvas canvas, SKRect area)
    {
        Ground(canvas, area, SKColors.White, new(0xd4, 0xd0, 0xe0));
        var chance = new Random(2);
        for (var i = 0; i < 240; i++)
        {
            using var grain = new SKPaint { IsAntialias = true, Color = i % 3 == 0 ? SKColors.White.WithAlpha(160) : s_dark.WithAlpha((byte)(30 + chance.Next(50))) };
            // Every twentieth grain may have a radius of up to 5.7, the rest stay below 2. Of
            // those twelve, the four whose number divides by 60 are white and the others dark.
            canvas.DrawCircle(area.Left + area.Width * chance.NextSingle(), area.Top + area.Height * chance.NextSingle(), 0.7f + chance.NextSingle() * (i % 20 == 0 ? 5 : 1.3f), grain);
        }
    }

    public static void Straw(SKCanvas canvas, SKRect area)
    {
        Ground(canvas, area, new(0xd0, 0xb8, 0x98), SKColors.White, new(0xe0, 0xcc, 0xb0));
        var chance = new Random(4);
        for (var i = 0; i < 110; i++)
        {
            // Stalks start as far as 0.2 of the height above the area and are 0.4 long, so the top
            // is covered as well: the highest end at 0.2.
            var (x, y) = (area.Left + area.Width * chance.NextSingle(), area.Top + area.Height * (chance.NextSingle() * 1.2f - 0.2f));
            // The fourth number is the alpha.
            using var stalk = new SKPaint { IsAntialias = true, StrokeWidth = 1.8f, Color = i % 2 == 0 ? new(0xff, 0xf8, 0xd8, 0xc0) : new(0x78, 0x48, 0x28, 0x90) };
            canvas.DrawLine(x, y, x + 5 * (chance.NextSingle() - 0.5f), y + area.Height * 0.4f, stalk);
        }
    }

    /// <summary>Coarse cloth.</summary>
    public static void Sack(SKCanvas canvas, SKRect area)
    {
        Ground(canvas, area, SKColors.White, new(0xe8, 0xdc, 0xc8));
        // Translucent, so the cloth is darker where two threads cross.
        using var thread = new SKPaint { Color = new(0x70, 0x48, 0x30, 0x48), StrokeWidth = 1.4f };
        for (var x = area.Left - 6; x < area.Right + 6; x += 6) canvas.DrawLine(x, area.Top - 6, x, area.Bottom + 6, thread);
        for (var y = area.Top - 6; y < area.Bottom + 6; y += 6) canvas.DrawLine(area.Left - 6, y, area.Right + 6, y, thread);
    }

    /// <summary>What lies under a painting, and beyond its edges.</summary>
    public static void Ground(SKCanvas canvas, SKRect area, params SKColor[] colors)
    {
        using var ground = new SKPaint { Shader = Brush.Down(area, colors) };
        // The gradient is measured on the area, but the fill goes 8 beyond it on every side. Lines
        // that Laced and Sack draw 6 past the edges still lie on it.
        canvas.DrawRect(SKRect.Inflate(area, 8, 8), ground);
    }
}
