/*
 * Draws roadside things with SkiaSharp from fixed path texts, layer upon layer: a later call
 * covers what came before, so the order of calls within a method matters. Standing things have
 * their foot near y 0 and rise into negative y, apart from Milestone, whose place is part of its
 * path; hanging things start near y 0 and go down. Gifts keeps the hanging ones as delegates that
 * draw at the origin, so the caller has to translate first. Methods that take a Random use up the
 * caller's sequence, which changes whatever is drawn from it afterwards.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The small things that stand, grow and hang beside a road.</summary>
static class Wayside
{
    /// <summary>
    /// Nearly black, for thin details such as faces, cords and cracks. WithAlpha returns a fainter
    /// copy and leaves this value as it is.
    /// </summary>
    static readonly SKColor s_edge = new(0x0c, 0x0c, 0x26);

    /// <summary>What people hang up before they set out, to find it when they come back. Each hangs from the canvas's origin.</summary>
    public static Action<SKCanvas>[] Gifts { get; } = [Doll, Plaque, Bell, Sandals, static canvas => Lantern(canvas, 0, -4, 0.6f), Plaque, Doll];

    /// <summary>Of paper, 66 high. It hangs from (x, y).</summary>
    public static void Lantern(SKCanvas canvas, float x, float y, float size)
    {
        // Moved first and scaled second, so (x, y) stays in the caller's units and only the
        // lantern shrinks. The one in Gifts, at y -4 and size 0.6, therefore ends at -4 + 66 * 0.6
        // = 35.6.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        canvas.Glow(0, 28, 92, Palette.Flame, 0.5f);
        // The gradient's radius fits the paper: its upper corners at (±11, 8) lie about 24.6 from
        // the centre at (0, 30), so they almost reach the edge colour at 26.
        Paper(canvas, SKShader.CreateRadialGradient(new(0, 30), 26, [Palette.FlameHeart, Palette.Flame, Palette.FlameEdge], [0, 0.6f, 1], SKShaderTileMode.Clamp), Palette.FlameEdge, new(0x2a, 0x1a, 0x24));
        canvas.Restore();
    }

    /// <summary>The same without its flame, at night. It hangs from (0, 0).</summary>
    public static void DarkLantern(SKCanvas canvas) =>
        Paper(canvas, Brush.Across(new(-20, 8, 20, 48), new(0x7c, 0x80, 0xa8), new(0x64, 0x68, 0x94), new(0x38, 0x3c, 0x68)), new(0x2c, 0x2c, 0x50), new(0x16, 0x16, 0x30));

    /// <summary>
    /// The shape that both paper lanterns share; whatever tells lit from dark comes in through the
    /// arguments.
    /// </summary>
    static void Paper(SKCanvas canvas, SKShader shine, SKColor ribs, SKColor metal)
    {
        using var paper = Brush.Path("M-11 8 H11 C22 18 22 38 11 48 H-11 C-22 38 -22 18 -11 8 Z");
        canvas.Fill(paper, shine);
        // The ribs follow the bulge of the paper, whose curve is widest at y 28 with about 19.25
        // to each side. Whoever changes the outline has to change these ends, too.
        using var lines = Brush.Path("M-17 18 H17 M-19.5 28 H19.5 M-17 38 H17");
        canvas.Stroke(lines, 1, ribs.WithAlpha(150));
        // Both caps, the hook above and the tassel below in one path. Filled last, they hide the
        // paper's straight edges at y 8 and 48.
        using var caps = Brush.Path("M-10 3 H10 V9 H-10 Z M-10 47 H10 V52 H-10 Z M-1 0 H1 V4 H-1 Z M-1 52 H1 V66 H-1 Z");
        canvas.Fill(caps, metal);
    }

    /// <summary>One to carry, 48 high with its handle. It stands at (0, 0).</summary>
    public static void HandLantern(SKCanvas canvas, SKColor glass, SKColor low, SKColor metal)
    {
        var dark = metal.Darker(0.4f);
        Shape(canvas, "M-11 0 V-34 H11 V0 Z", glass, low, 0);
        // Bars over the glass, but under the metal of the next call, which covers their ends at
        // the top and at the foot.
        Line(canvas, "M-11 0 V-34 M11 0 V-34 M-11 -17 H11 M0 -34 V0", 2, dark);
        Shape(canvas, "M-14 3 V-2 H14 V3 Z M-14 -33 L-9 -40 H9 L14 -33 Z", metal, dark, 1.6f);
        Line(canvas, "M-9 -40 C-14 -56 14 -56 9 -40", 1.6f, s_edge);
    }

    /// <summary>One of stone, 76 high.</summary>
    public static void StoneLamp(SKCanvas canvas, float x, float y, float size) => canvas.At(x, y, size, static lamp =>
    {
        lamp.Glow(0, -50, 46, Palette.Flame, 0.5f);
        // From the ground up: base, post, table, lamp box and roof. Each starts at the height
        // where the one below ends (-8, -34, -40, -62), so a change to one height moves its
        // neighbour, too.
        Shape(lamp, "M-24 0 H24 V-8 H-24 Z M-8 -8 H8 V-34 H-8 Z M-20 -34 H20 V-40 H-20 Z M-15 -40 H15 V-62 H-15 Z M-30 -62 H30 L14 -76 H-14 Z", new(0x9c, 0x98, 0xac), new(0x44, 0x44, 0x62), 2);
        // The lit window lies inside the lamp box, which spans -40 to -62, and has to follow it.
        Shape(lamp, "M-8 -44 H8 V-58 H-8 Z", Palette.FlameHeart, Palette.Flame, 0);
    });

    /// <summary>One of stone, too, but as tall as a man.</summary>
    /// <param name="moss">For those that are older than the wood.</param>
    /// <param name="heat">Fresh from the kiln, the stone itself glows.</param>
    /// <param name="snow">For those above the clouds.</param>
    /// <param name="isFrozen">The cold has got into the flame.</param>
    public static void StoneLantern(SKCanvas canvas, (float X, float Y, float Size) place, Random? moss = null, float heat = 0, Random? snow = null, bool isFrozen = false)
    {
        var (x, y, size) = place;
        // Frost swaps all three colours of the light together, so that window, ground and air
        // agree.
        var (heart, flame, shine) = isFrozen ? (SKColors.White, Winter.Ice, new SKColor(0x38, 0x90, 0xe8)) : (Palette.FlameHeart, Palette.Flame, new(0xff, 0x80, 0x38));
        canvas.Save();
        canvas.Translate(x, y);
        // At size 1 the path's 122 units, from 8 below the origin to 114 above it, become 152.5 of
        // the caller's.
        canvas.Scale(size * 1.25f);
        FlatGlow(canvas, 0, 6, 120, 0.3f, flame, 0.5f);
        // Larger and thus nearer lanterns shine more strongly: 0.36 at size 0.2, but 0.6 at size
        // 1. The radius grows with the scale as well.
        canvas.Glow(0, -62, 120, shine, 0.3f + 0.3f * size);
        var (light, dark) = (Palette.Mix(new(0xb8, 0xa8, 0xb8), new(0xff, 0xb0, 0x70), heat), Palette.Mix(new(0x48, 0x40, 0x68), new(0xe0, 0x50, 0x30), heat));
        Shape(canvas, "M-24 8 V-2 L-18 -10 H18 L24 -2 V8 Z M-9 -10 L-7 -44 H7 L9 -10 Z", light, dark, 1.6f);
        Shape(canvas, "M-20 -44 L-14 -36 H14 L20 -44 V-49 H-20 Z M-15 -49 V-76 H15 V-49 Z", light, dark, 1.6f);
        Shape(canvas, "M-9 -52 V-72 H9 V-52 Z", heart, flame, 0);
        // The roof comes after the window because its eaves hang over the window's uppermost
        // units, from -68 to -72.
        Shape(canvas, "M-34 -72 C-22 -78 -12 -86 -7 -96 H7 C12 -86 22 -78 34 -72 L30 -68 H-30 Z M-5 -96 C-8 -104 -3 -108 0 -114 C3 -108 8 -104 5 -96 Z", light.Lighter(0.1f), dark, 1.6f);
        // Too small to be seen on distant lanterns. Skipping it also leaves the Random untouched,
        // so a size that crosses 0.3 changes what the caller draws from it next.
        if (moss is not null && size > 0.3f)
            foreach (var (mossX, mossY) in new[] { (-24f, -76f), (-13, -84), (12, -75), (-16, -4), (14, 2) }) Foliage.Moss(canvas, moss, mossX, mossY, 0.9f);
        if (snow is not null)
        {
            // Icicles hang along the eaves only on near lanterns, under the same limit as moss;
            // the cap of snow below is drawn at any size.
            if (size > 0.3f) Winter.Icicles(canvas, snow, new(-31, -69), new(31, -69), 18, 6);
            Shape(canvas, "M-36 -69 C-26 -78 -14 -86 -9 -97 C-9 -108 -4 -116 1 -116 C6 -115 9 -108 9 -97 C14 -86 26 -78 36 -69 C30 -70 28 -76 21 -74 C14 -72 8 -80 0 -78 C-8 -74 -14 -80 -20 -75 C-26 -72 -31 -74 -36 -69 Z", Winter.Snow, new(0x94, 0xac, 0xe4), 1.2f);
        }

        // Laid over the finished stone and snow, whereas the wide glow above lies behind them.
        canvas.Glow(0, -62, 30, heart, 0.8f);
        canvas.Restore();
    }

    /// <summary>Watches over travellers, in the cap that somebody knitted for it.</summary>
    public static void Statue(SKCanvas canvas, int i, float x, float y, float size)
    {
        // The index alone decides how a statue looks, so it is the same in each frame. It must not
        // be negative, as i % 3 picks from this array.
        SKColor[] wool = [new(0xe8, 0x50, 0x50), new(0xe0, 0x64, 0x44), new(0xd0, 0x40, 0x58)];
        // Height steps through 1, 1.18, 1.09 for i = 0, 1, 2. It has the same period as the wool,
        // so each colour keeps its own height.
        var (red, tall) = (wool[i % 3], 1 + i * 5 % 3 * 0.09f);
        canvas.Save();
        // i * 7 % 5 - 2 gives -2, 0, 2, -1, 1 for i = 0 to 4. With a period of 5 against the 3 of
        // colour and height, a row repeats only after 15 statues.
        canvas.Place(x, y, i * 7 % 5 - 2, size);
        // Stretches from the foot, which is the origin here, so taller ones still stand on the
        // ground.
        canvas.Scale(1, tall);
        Line(canvas, "M-20 1 H20", 5, s_edge.WithAlpha(120), 2);
        Shape(canvas, "M-15 0 C-17 -20 -14 -30 -8 -33 H8 C14 -30 17 -20 15 0 Z", new(0xb0, 0xa8, 0xc0), new(0x5c, 0x50, 0x74), 1.6f);
        Shape(canvas, "M-11 -40 a11 12 0 1 1 22 0 a11 12 0 1 1 -22 0 Z", new(0xc8, 0xc0, 0xd0), new(0x80, 0x74, 0x94), 1.6f);
        Line(canvas, "M-6 -39 q2 2 4 0 M2 -39 q2 2 4 0 M-2 -33 q2 1.4 4 0", 1, s_edge);
        // Cap and bib follow the head: the cap hides its crown and the bib the place where chin
        // and body meet.
        Shape(canvas, "M-12 -43 C-12 -58 12 -58 12 -43 C6 -46 -6 -46 -12 -43 Z", red, red.Darker(0.4f), 1.4f);
        Shape(canvas, "M-9 -30 H9 L12 -14 C6 -9 -6 -9 -12 -14 Z", red, red.Darker(0.4f), 1.4f);
        canvas.Restore();
    }

    public static void Pinwheel(SKCanvas canvas, float x, float y, float size, float turn)
    {
        canvas.Save();
        canvas.Place(x, y, 4, size);
        Line(canvas, "M0 4 V-62", 1.6f, new(0xc8, 0xa0, 0x90));
        // The origin moves to the tip of the stick first, or the wheel would turn about the foot.
        canvas.Translate(0, -62);
        // In degrees. After 90 the blades stand where others stood, but in other colours; the
        // picture repeats only after 360.
        canvas.RotateDegrees(turn);
        SKColor[] paper = [new(0xff, 0xd0, 0x60), new(0xf8, 0x78, 0x78), new(0x80, 0xc8, 0xf0), SKColors.White];
        foreach (var color in paper)
        {
            Shape(canvas, "M0 0 L0 -14 C8 -14 11 -8 8 -3 Z", color, color.Darker(0.25f), 0.9f);
            // Adds up over the loop: four blades make one full turn.
            canvas.RotateDegrees(90);
        }

        canvas.Restore();
    }

    /// <summary>A little oil, and a flame.</summary>
    public static void Bowl(SKCanvas canvas, float x, float y, float size) => canvas.At(x, y, size, static bowl =>
    {
        bowl.Glow(0, -5, 22, Palette.Flame, 0.8f);
        Shape(bowl, "M-6 -3 H6 C5 3 -5 3 -6 -3 Z", new(0xd8, 0xc8, 0xc8), new(0x70, 0x60, 0x80), 1);
        // The flame's foot is at -3, exactly the height of the bowl's rim.
        Shape(bowl, "M0 -11 C4 -6 3 -3 0 -3 C-3 -3 -4 -6 0 -11 Z", Palette.FlameHeart, Palette.Flame, 0);
    });

    /// <summary>Without letters: even what was cut into the stone has gone.</summary>
    public static void Milestone(SKCanvas canvas)
    {
        // In fixed coordinates, about 304 to 384 across and down to 230. Callers who want it
        // elsewhere have to transform the canvas.
        using var stone = Brush.Path("M304 230 L308 136 C310 112 322 102 340 100 C352 96 372 104 376 122 L384 230 Z");
        canvas.Form(stone, new SKColor(0x90, 0x88, 0xb0), 16, 5);
        canvas.FillBeyond(stone, new(3, 1.4f), new(0xf0, 0xc0, 0xa8));
        // Here the darker colour comes first, the reverse of the raised stones, for a face that is
        // sunk into the stone.
        Shape(canvas, "M324 138 C326 124 356 124 358 138 L362 230 H320 Z", new(0x68, 0x5c, 0x88), new(0x90, 0x84, 0xa8), 2);
        Line(canvas, "M314 150 l6 8 l-4 9 M368 140 l-5 12 l7 10 l-3 12", 1.6f, s_edge.WithAlpha(170));
        Shape(canvas, "M312 122 C318 100 330 98 340 98 C354 94 370 102 375 118 C368 116 366 122 360 117 C354 112 350 120 344 114 C336 110 334 120 328 116 C322 114 318 124 312 122 Z", new(0x78, 0xa8, 0x84), new(0x38, 0x60, 0x68), 1.6f);
    }

    /// <summary>A red spider lily.</summary>
    public static void Lily(SKCanvas canvas, Random random, float x, float y, float size)
    {
        canvas.Save();
        // One number from the Random, from -10 to 1, sets the lean; the flower itself is the same
        // each time.
        canvas.Place(x, y, random.Next(-10, 2), size);
        Line(canvas, "M0 4 C1 -12 -1 -24 0 -36", 1.8f, new(0x4c, 0x80, 0x70));
        var (petals, threads) = ("", "");
        for (var i = 0; i < 13; i++)
        {
            // Thirteen rays, 18 degrees apart, fan out from 162 to 378 degrees. As y grows
            // downwards, ray 6 at 270 points straight up: its petal climbs towards -53 and comes
            // back to -42, while its thread ends at -60.
            var (sin, cos) = MathF.SinCos(MathF.PI * (0.9f + i * 0.1f));
            // They bend back to where they come from.
            petals += $"M0 -36 C{cos * 7} {-36 + sin * 9} {cos * 15} {-38 + sin * 15} {cos * 13} {-34 + sin * 8} ";
            threads += $"M0 -36 Q{cos * 18} {-34 + sin * 12} {cos * 19} {-40 + sin * 20} ";
        }

        Line(canvas, threads, 0.8f, new(0xff, 0x90, 0x80));
        // The same petals twice: what the narrower stroke leaves uncovered is a dark rim of 0.55
        // on each side.
        Line(canvas, petals, 2.6f, new(0x90, 0x1c, 0x3c));
        Line(canvas, petals, 1.5f, new(0xf0, 0x48, 0x50));
        canvas.Restore();
    }

    public static void Firefly(SKCanvas canvas, float x, float y, float size)
    {
        // Nine times the size of the body, and drawn first so that the body stays crisp on it.
        canvas.Glow(x, y, size * 9, new(0xc8, 0xff, 0x70), 0.7f);
        using var fly = Brush.Circle(x, y, size);
        canvas.Fill(fly, new SKColor(0xf4, 0xff, 0xc0));
    }

    static void Doll(SKCanvas canvas)
    {
        Shape(canvas, "M-4 10 C-6 18 -12 24 -11 28 C-6 26 -3 30 0 27 C4 30 7 26 11 28 C12 24 6 18 4 10 Z", SKColors.White, new(0xb8, 0xb0, 0xd8), 1.4f);
        // Overlaps the top of the body; the red band drawn last, at y 11, covers the join.
        Shape(canvas, "M-7 5 a7 7 0 1 1 14 0 a7 7 0 1 1 -14 0 Z", SKColors.White, new(0xe0, 0xd8, 0xec), 1.4f);
        Line(canvas, "M-3 4 v1 M3 4 v1 M-2 8 q2 1.6 4 0", 1.3f, s_edge);
        Line(canvas, "M-5 11 H5", 2, new(0xe0, 0x58, 0x58));
    }

    static void Plaque(SKCanvas canvas)
    {
        Shape(canvas, "M0 -2 L13 5 V21 H-13 V5 Z", new(0xf0, 0xc4, 0x88), new(0xb0, 0x78, 0x58), 1.6f);
        Shape(canvas, "M0 6 C5 11 5 17 0 17 C-5 17 -5 11 0 6 Z", new(0xe8, 0x60, 0x48), new(0xb8, 0x38, 0x40), 0);
    }

    static void Bell(SKCanvas canvas)
    {
        Shape(canvas, "M-9 11 C-10 -3 10 -3 9 11 C5 14 -5 14 -9 11 Z", new(0xd0, 0xf0, 0xff), new(0x70, 0xa0, 0xd8), 1.4f);
        // The cord starts within the bell and ends where the strip of paper begins, at 18.
        Line(canvas, "M0 10 V18", 1, s_edge);
        Shape(canvas, "M-4 18 H4 L6 34 H-2 Z", new(0xff, 0xe0, 0xa0), new(0xe0, 0x90, 0x70), 1.2f);
    }

    static void Sandals(SKCanvas canvas)
    {
        // Both soles in one path, the right one 2 lower than the left, with straps to match in the
        // next call.
        Shape(canvas, "M-10 4 C-10 -2 -1 -2 -1 4 C0 12 0 20 -2 24 C-4 27 -8 27 -9 24 C-11 18 -10 10 -10 4 Z M2 6 C2 0 11 0 11 6 C12 14 11 20 10 25 C8 28 4 28 3 25 C1 20 2 12 2 6 Z", new(0xf0, 0xd0, 0x88), new(0xb0, 0x80, 0x58), 1.5f);
        Line(canvas, "M-9 12 L-5 4 L-2 12 M3 14 L6 6 L10 14", 1.6f, new(0xd0, 0x50, 0x50));
    }
}
