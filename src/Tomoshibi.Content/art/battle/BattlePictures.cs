/*
 * Defines the small pictures of the battle interface as vector drawings. All pairs names, sizes
 * and borders with drawing methods; nothing is painted until Picture.Render calls one with a
 * canvas already scaled to units and an area two units inside the picture. Many methods use fixed
 * coordinates rather than the area, so a size in All and the numbers in its method must change
 * together. Lit and dark variants share one method and differ by what their lambdas pass.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What only battles show: lanterns that carry letters, the bands of signs, and the night behind the controls.</summary>
static class BattlePictures
{
    const string Body = "M-40 -66 H40 C74 -44 78 44 40 66 H-40 C-78 44 -74 -44 -40 -66 Z";

    // Frames of life bars by the rank of the person's board.
    static readonly SKColor[] s_ranks =
        [new(0x14, 0x1a, 0x3c), new(0xe0, 0x94, 0x64), new(0xd4, 0xe0, 0xf4), new(0xff, 0xd2, 0x5c), new(0xff, 0x8c, 0x50), new(0xff, 0xc4, 0xf0)];

    static readonly SKColor s_nightBehind = new(0x0c, 0x10, 0x2a);

    /// <summary>
    /// Each reading builds new Picture objects. LifeFrame0 to LifeFrame5 take their number from the
    /// position in s_ranks, so reordering the colours changes which rank gets which, and another
    /// colour adds a frame.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        new("SignLantern", 180, 240, 0, (canvas, area) => Lantern(canvas, area, lit: true)),
        new("SignLanternDark", 180, 240, 0, (canvas, area) => Lantern(canvas, area, lit: false)),
        new("NightBehind", 8, 172, 0, NightBehind) { Scale = 1 },
        new("FaceFrame", 48, 48, 14, FaceFrame),
        new("SkillReady", 85, 85, 0, SkillReady),
        new("FlameDisc", 28, 28, 0, FlameDisc),
        .. s_ranks.Select((color, rank) => new Picture($"LifeFrame{rank}", 40, 20, 9, (canvas, area) => LifeFrame(canvas, area, rank, color))),
        new("LifeGloss", 8, 8, 0, LifeGloss),
        new("StateTile", 28, 28, 0, StateTile),
        new("TipUp", 16, 16, 0, (canvas, _) => Tip(canvas, new(0xff, 0xd2, 0x3c), new(8, 2.5f), new(14, 13), new(2, 13))),
        new("TipDown", 16, 16, 0, (canvas, _) => Tip(canvas, new(0x8c, 0xd8, 0xff), new(2, 3), new(14, 3), new(8, 13.5f))),
        new("WaveMark", 24, 24, 0, (canvas, area) => WaveMark(canvas, area, lit: false)),
        new("WaveMarkLit", 24, 24, 0, (canvas, area) => WaveMark(canvas, area, lit: true)),
        new("BossBand", 256, 16, 0, (canvas, area) => Band(canvas, area, new(0x12, 0x08, 0x1c), new(0x4a, 0x12, 0x28), new(0x7c, 0x1c, 0x2c))) { Scale = 1 },
        Drift("Flame", "M26 2 C26 16 42 22 42 34 C42 42 34 46 25 46 C14 46 7 40 7 31 C7 20 22 16 26 2 Z"),
        Drift("Chip", "M4 22 L22 6 L44 16 L36 40 L14 42 Z"),
        Drift("Leaf", "M3 42 C4 18 20 4 45 4 C46 26 32 42 10 38 Z"),
        Drift("Drop", "M6 6 C26 8 44 18 43 33 C42 42 33 46 25 43 C12 38 8 22 6 6 Z"),
        Drift("Glint", "M24 1 C26 18 30 22 47 24 C30 26 26 30 24 47 C22 30 18 26 1 24 C18 22 22 18 24 1 Z"),
        Drift("Heart", "M24 44 C6 30 2 22 4 14 C7 5 19 5 24 14 C29 5 41 5 44 14 C46 22 42 30 24 44 Z"),
        Drift("Page", "M6 10 L34 3 L43 37 L15 45 Z"),
        new("BandTag", 48, 34, 14, BandTag),
        new("Ribbon", 96, 40, 32, Ribbon) { VerticalBorder = 0 },
        new("HitBurst", 220, 124, 0, HitBurst),
        new("IconPause", 48, 48, 0, (canvas, _) => Sign(canvas, "M5 4 H10 V20 H5 Z M14 4 H19 V20 H14 Z")),
        new("IconSwap", 48, 48, 0, (canvas, _) => Sign(canvas, "M3 8 H15 V4.5 L21.5 9.5 L15 14 V11 H3 Z M21 16 H9 V13 L2.5 17.5 L9 22 V19 H21 Z")),
    ];

    /// <summary>Hangs from its upper edge's middle; the letter is written on it in the game.</summary>
    static void Lantern(SKCanvas canvas, SKRect area, bool lit)
    {
        // Puts 0, 0 at the middle of the body. The thread's top at -104 then falls on y = 2, the
        // upper edge of the area.
        canvas.Translate(area.MidX, 106);
        if (lit) canvas.Glow(0, 0, 88, new(0xff, 0xa0, 0x40), 0.55f);
        using var body = Brush.Path(Body);
        using var light = SKShader.CreateRadialGradient(new(0, 4), 82,
            lit ? [new(0xff, 0xf4, 0xcc), new(0xff, 0xd2, 0x7c), new(0xf0, 0x8a, 0x3c)] : [new(0x6a, 0x6a, 0x8c), new(0x4c, 0x4c, 0x70), new(0x34, 0x34, 0x5a)],
            [0, 0.55f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(body, light);
        var rib = lit ? new SKColor(0x9c, 0x4a, 0x1c, 0x70) : new SKColor(0x20, 0x20, 0x40, 0x80);
        // The ribs run out to 76 on either side, past the body, and the clip cuts them at its
        // outline. It is lifted again for the outline, caps and tassel, which reach beyond the
        // body.
        canvas.Save();
        canvas.ClipPath(body, antialias: true);
        // Seven ribs, 17 apart, from -51 to 51; their ends lie higher than their middles, so they
        // sag.
        for (var i = -3; i <= 3; i++)
        {
            using var line = Brush.Path($"M-76 {i * 17 - 3} C-40 {i * 17 + 3} 40 {i * 17 + 3} 76 {i * 17 - 3}");
            canvas.Stroke(line, 1.6f, rib);
        }

        canvas.Restore();
        canvas.Stroke(body, 2.4f, lit ? new(0x7a, 0x38, 0x18) : new(0x1c, 0x1c, 0x38));
        using var thread = Brush.Path("M0 -104 V-78 M0 80 V90");
        canvas.Stroke(thread, 2.4f, new(0x24, 0x1c, 0x30));
        foreach (var top in new[] { -80f, 62f })
        {
            using var cap = Brush.Box(new(-46, top, 46, top + 18), 4);
            canvas.Fill(cap, Brush.Down(cap.Bounds, new(0x3a, 0x2c, 0x40), new(0x16, 0x12, 0x26)));
            canvas.BrassEdge(cap, 2);
        }

        using var tassel = Brush.Path("M-6 88 H6 L10 122 H-10 Z");
        canvas.Fill(tassel, lit ? Brush.Down(tassel.Bounds, new(0xf0, 0x50, 0x34), new(0xa0, 0x20, 0x20)) : Brush.Down(tassel.Bounds, new(0x5c, 0x3c, 0x50), new(0x34, 0x24, 0x3c)));
    }

    /// <summary>Drifts by somebody who fires a skill, in the colour of their light.</summary>
    static Picture Drift(string name, string outline) => new("Drift" + name, 48, 48, 0, (canvas, area) =>
    {
        using var shape = Brush.Path(outline);
        canvas.Fill(shape, Brush.Down(area, SKColors.White, new(0xd8, 0xd8, 0xd8)));
        canvas.Stroke(shape, 3, new(0x60, 0x58, 0x60));
    });

    /// <summary>
    /// Only alpha changes from top to bottom, from 0 to 150 halfway and 205 at the end, so every
    /// column is alike and 8 units of width are enough to stretch sideways. DrawPaint also fills
    /// the margin, which would otherwise leave a clear edge.
    /// </summary>
    static void NightBehind(SKCanvas canvas, SKRect area)
    {
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new(0, 0), new(0, 172), [s_nightBehind.WithAlpha(0), s_nightBehind.WithAlpha(150), s_nightBehind.WithAlpha(205)], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(paint);
    }

    static void FaceFrame(SKCanvas canvas, SKRect area)
    {
        using var frame = Brush.Box(SKRect.Inflate(area, -0.6f, -0.6f), 9);
        canvas.BrassEdge(frame, 2);
    }

    /// <summary>Lies on a skill's picture: a rim of light, and a glow that reaches out of it.</summary>
    static void SkillReady(SKCanvas canvas, SKRect area)
    {
        using var rim = Brush.Box(new(13.4f, 13.4f, 71.6f, 71.6f), 9);
        canvas.Save();
        // Cuts out the picture's 55 unit square, so that the wide glow falls only outside it. The
        // clip is gone again for the bright rim, whose inner edge at 13.4 + 1.3 = 14.7 just stays
        // clear of the picture at 15.
        using (var picture = Brush.Box(new(15, 15, 70, 70), 8)) canvas.ClipPath(picture, SKClipOperation.Difference, antialias: true);
        canvas.Stroke(rim, 13, new(0xff, 0xa0, 0x3c, 0xb4), 4.5f);
        canvas.Restore();
        canvas.Stroke(rim, 2.6f, new(0xff, 0xf2, 0xd0));
    }

    /// <summary>Carries a price or a place in a queue.</summary>
    static void FlameDisc(SKCanvas canvas, SKRect area)
    {
        using var disc = Brush.Circle(area.MidX, area.MidY, 11.4f);
        canvas.Fill(disc, Brush.Down(area, new(0xf0, 0x84, 0x34), new(0xb0, 0x3c, 0x18)));
        canvas.BrassEdge(disc, 1.6f);
    }

    /// <summary>
    /// The colour lies on a wider dark line and leaves (3.4 - 1.8) / 2 = 0.8 units of it on each
    /// side. Rank 0 keeps the dark line alone.
    /// </summary>
    static void LifeFrame(SKCanvas canvas, SKRect area, int rank, SKColor color)
    {
        using var frame = Brush.Box(SKRect.Inflate(area, -1, -1), 5);
        canvas.Stroke(frame, 3.4f, new(0x08, 0x0a, 0x20));
        if (rank > 0) canvas.Stroke(frame, 1.8f, color);
    }

    /// <summary>Laid over life bars: it softens their pure green and red.</summary>
    static void LifeGloss(SKCanvas canvas, SKRect area)
    {
        // Two stops at 0.5 make a hard edge at y = 4: light above, dark blue below, with no blend
        // between.
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new(0, 0), new(0, 8), [new(0xff, 0xff, 0xff, 170), new(0xff, 0xf0, 0xc8, 60), new(0x18, 0x1c, 0x50, 90), new(0x18, 0x1c, 0x50, 140)], [0, 0.5f, 0.5f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(paint);
    }

    /// <summary>Under the symbol of a condition; white, as each has its colour.</summary>
    static void StateTile(SKCanvas canvas, SKRect area)
    {
        using var disc = Brush.Circle(area.MidX, area.MidY, area.Width / 2 - 1);
        canvas.Fill(disc, Brush.Down(area, SKColors.White, new(0xd0, 0xd0, 0xd0)));
        canvas.Stroke(disc, 2.4f, new(0x30, 0x30, 0x38));
    }

    static void Tip(SKCanvas canvas, SKColor color, params ReadOnlySpan<SKPoint> corners)
    {
        using var tip = Brush.Polygon(corners);
        // The outline goes first: the fill covers its inner half and leaves 1.8 units round the
        // tip.
        canvas.Stroke(tip, 3.6f, new(0x14, 0x18, 0x38));
        canvas.Fill(tip, color);
    }

    static void WaveMark(SKCanvas canvas, SKRect area, bool lit)
    {
        if (lit) canvas.Glow(area.MidX, area.MidY, 12, new(0xff, 0xb0, 0x40), 0.8f);
        using var mark = Brush.Polygon(new(area.MidX, 3), new(21, area.MidY), new(area.MidX, 21), new(3, area.MidY));
        canvas.Fill(mark, lit ? Brush.Down(area, new(0xff, 0xf4, 0xcc), new(0xff, 0xb8, 0x48)) : Brush.Down(area, new(0x24, 0x2a, 0x56), new(0x10, 0x14, 0x30)));
        canvas.BrassEdge(mark, 2);
    }

    static void Band(SKCanvas canvas, SKRect area, params SKColor[] colors)
    {
        // The gradient's 256 units match the width of BossBand; its three colours fall at 0, 128
        // and 256.
        using var paint = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(256, 0), colors, SKShaderTileMode.Clamp) };
        canvas.DrawPaint(paint);
    }

    /// <summary>Behind the number of a critical blow.</summary>
    static void HitBurst(SKCanvas canvas, SKRect area)
    {
        // A fixed seed gives the same burst with each rendering.
        var random = new Random(4);
        // Even points are spikes of 0.72 to 0.98, odd ones notches of 0.42 to 0.5. The lengths are
        // stored once, so that the three layers are one star at three sizes; drawn anew for each,
        // their spikes wouldn't line up.
        float[] reach = [.. Enumerable.Range(0, 26).Select(i => i % 2 == 0 ? 0.72f + random.NextSingle() * 0.26f : 0.42f + random.NextSingle() * 0.08f)];
        foreach (var (scale, color) in new[] { (1f, new SKColor(0x5c, 0x10, 0x14)), (0.93f, new SKColor(0xc4, 0x2a, 0x18)), (0.7f, new SKColor(0xf0, 0x6a, 0x24)) })
        {
            using var star = Brush.Polygon([.. reach.Select((length, i) =>
            {
                // Sine for x and minus cosine for y start at the top and go clockwise. With an
                // area 120 high, a first spike of 0.9 at scale 1 ends 54 units above the middle.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / reach.Length);
                return new SKPoint(area.MidX + sin * length * scale * area.Width / 2, area.MidY - cos * length * scale * area.Height / 2);
            })]);
            canvas.Fill(star, color.WithAlpha(225));
        }
    }

    /// <summary>Carries the name of somebody who fires a skill, in the colour of their light.</summary>
    static void BandTag(SKCanvas canvas, SKRect area)
    {
        // Both slanted ends, 9 units wide, lie within the 14 unit border, so stretching sideways
        // keeps their angle.
        using var plate = Brush.Polygon(new(11, 2), new(46, 2), new(37, 32), new(2, 32));
        canvas.Fill(plate, Brush.Down(area, SKColors.White, new(0xe4, 0xe4, 0xe4)));
        canvas.Stroke(plate, 2.4f, new(0x38, 0x30, 0x3c));
    }

    /// <summary>Carries the name of a skill; white, as each side has its colour.</summary>
    static void Ribbon(SKCanvas canvas, SKRect area)
    {
        // Starts at x = 0, past the margin, so the left end runs to the picture's edge. The slant
        // from 70 to 94 lies within the right border, which begins at 64; without a vertical
        // border it scales in height as one piece.
        using var band = Brush.Polygon(new(0, 1), new(94, 1), new(70, 39), new(0, 39));
        canvas.Fill(band, SKColors.White);
    }

    static void Sign(SKCanvas canvas, string outline)
    {
        // The outlines are drawn on a grid of 24, which this doubles to fill the 48 units of the
        // picture.
        canvas.Scale(2);
        using var shape = Brush.Path(outline);
        canvas.Fill(shape, SKColors.White);
    }
}
