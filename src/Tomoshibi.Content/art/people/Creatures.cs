/*
 * Paints the night creatures and the companions who are not people as vector pictures. Draw finds
 * the painter of a series in All, then sets clip, place and scale, so that a painter only needs to
 * know a field with (0, 0) in its middle and y growing downwards. Painters work from back to
 * front: the order of their calls decides what covers what. They hand SVG outlines to Shape, which
 * passes them to Paint for outline, gradient and light, while Eye and Fuzz serve what recurs.
 * Nothing is remembered between calls, and a painter that changes the transform puts it back
 * itself.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The things of the night, and companions who are no people. Each fills a field of 400 by 400 round its middle.</summary>
static class Creatures
{
    static readonly SKColor s_soot = new(0x2c, 0x28, 0x3c);
    static readonly SKColor s_ember = new(0xff, 0x8c, 0x3c);
    /// <summary>
    /// Shared by the wolf, the moth and the stone lantern, so a change here recolours all three.
    /// </summary>
    static readonly SKColor s_cold = new(0x8c, 0xd8, 0xff);
    /// <summary>
    /// Half of the rim light that Paint mixes, whatever the colour of the part, which makes the
    /// creatures look lit by the same night.
    /// </summary>
    static readonly SKColor s_moon = new(0xb4, 0xc8, 0xff);

    /// <summary>
    /// Side of the square that the painters draw in, from -200 to 200 both ways. Draw divides by
    /// it, so another value would resize the creatures without moving their outlines.
    /// </summary>
    const float Field = 400;

    /// <summary>By the series of the unit.</summary>
    public static IReadOnlyDictionary<int, Action<SKCanvas>> All { get; } = new Dictionary<int, Action<SKCanvas>>
    {
        [3000100] = SootMouse,
        [3000200] = ShadowWolf,
        [3000300] = NightMoth,
        [3000400] = InkGhost,
        [3000500] = RustyArmour,
        [3000600] = StoneLantern,
        [3000700] = HoodedCrow,
        [3000800] = LostFlame,
        [3000900] = CoinFrog,
        [3001000] = LightEater,
        [3001100] = GateCrow,
        [3010400] = Kiln,
        [9000000] = StrawFigure,
    };

    /// <summary>In tall pictures from the lower edge up, so that nothing is cut off in the air.</summary>
    public static void Draw(SKCanvas canvas, SKRect area, int series)
    {
        // A square counts as not tall: 200 by 200 gives scale 0.5 with the creature centred. An
        // area of 420 by 560 is tall and gives 420 / 400 * 1.12 = 1.176.
        var isTall = area.Height > area.Width;
        var scale = Math.Min(area.Width, area.Height) / Field * (isTall ? 1.12f : 1);
        canvas.Save();
        // The clip must come before the transform, because area is given in the coordinates of the
        // caller. Painters rely on it, since some outlines and glows reach beyond their field.
        canvas.ClipRect(area);
        // For 420 by 560 the middle lands at y 560 - 210 - 23.5 = 326.5. The lower edge of the
        // field, 200 * 1.176 further down, comes to 561.7, just past the picture, so no gap opens
        // under the creature. About 25 units of the field's width are cut off on each side in
        // return.
        canvas.Translate(area.MidX, isTall ? area.Bottom - area.Width / 2 - 20 * scale : area.MidY);
        canvas.Scale(scale);
        // A series without an entry in All throws KeyNotFoundException here, so a new creature
        // needs its entry before anything asks for it.
        All[series](canvas);
        canvas.Restore();
    }

    /// <summary>A part of a creature: as with people, its far side lies in one hard shade and its upper right edge catches light.</summary>
    static void Shape(SKCanvas canvas, string outline, SKColor top, SKColor low, float edge = 2)
    {
        using var part = Brush.Path(outline);
        Paint(canvas, part, top, low, edge);
    }

    /// <summary>
    /// The path stays with the caller, who disposes it. The gradient runs over the bounds of the
    /// whole path, so a pair of ears in one outline shares one run of colour.
    /// </summary>
    static void Paint(SKCanvas canvas, SKPath part, SKColor top, SKColor low, float edge)
    {
        // The stroke is centred on the outline and the fill afterwards covers its inner half: edge
        // 4 strokes 7.2 wide and leaves 3.6 to be seen. Edge 0 gives no outline, as light and
        // inner markings need it.
        if (edge > 0) canvas.Stroke(part, edge * 1.8f, ((Tone)low).Line);
        canvas.Fill(part, Brush.Down(part.Bounds, top, low));
        // Small things have no room for more.
        if (edge < 3) return;
        // Reached from edge 3 upwards. A part with 2.4, such as the mouse's candle, keeps only
        // outline and gradient.
        canvas.Shade(part, ((Tone)low).Shade.WithAlpha(150), 13);
        // The offset points left and down, which leaves the rim of light on the opposite side, at
        // the upper right.
        canvas.FillBeyond(part, canvas.OnPicture(-5, 3.5f), Palette.Mix(top.Lighter(0.45f), s_moon, 0.5f).WithAlpha(225));
    }

    /// <summary>
    /// Each measure is a share of size, so the same eye works from 8 on the moth's head to 27 on
    /// the ghost. With size 25 the glow reaches 65, the pupil 11.25, and the white spot sits 7.5
    /// left of and above the middle. The glow spills over what was painted before, which is why
    /// brows are drawn after the eyes.
    /// </summary>
    static void Eye(SKCanvas canvas, float x, float y, float size, SKColor iris)
    {
        canvas.Glow(x, y, size * 2.6f, iris, 0.7f);
        using var ball = Brush.Circle(x, y, size);
        canvas.Fill(ball, Brush.Down(ball.Bounds, SKColors.White, iris));
        canvas.Stroke(ball, size * 0.16f, iris.Darker(0.75f));
        using var pupil = Brush.Circle(x, y + size * 0.08f, size * 0.45f);
        canvas.Fill(pupil, iris.Darker(0.85f));
        using var light = Brush.Circle(x - size * 0.3f, y - size * 0.3f, size * 0.22f);
        canvas.Fill(light, SKColors.White);
    }

    static void SootMouse(SKCanvas canvas)
    {
        // Ears come before the fur, whose round body then hides their lower ends.
        Shape(canvas, "M-128 -60 C-170 -150 -70 -170 -50 -90 Z M128 -60 C170 -150 70 -170 50 -90 Z", s_soot.Lighter(0.25f), s_soot, 4);
        Shape(canvas, "M-116 -76 C-140 -130 -80 -140 -66 -92 Z M116 -76 C140 -130 80 -140 66 -92 Z", new(0xc0, 0x74, 0x7c), new(0x6c, 0x3c, 0x54), 0);
        Fuzz(canvas, 0, 30, 130, s_soot);
        Shape(canvas, "M-62 60 C-50 20 50 20 62 60 C60 112 -60 112 -62 60 Z", s_soot.Lighter(0.3f), s_soot.Lighter(0.12f), 0);
        Eye(canvas, -56, 0, 25, s_ember);
        Eye(canvas, 56, 0, 25, s_ember);
        Shape(canvas, "M-13 44 C-8 36 8 36 13 44 C8 56 -8 56 -13 44 Z", new(0xf0, 0x90, 0x90), new(0xb0, 0x50, 0x60), 2);
        Shape(canvas, "M-15 66 H-1 V92 H-13 Z M1 66 H15 L13 92 H1 Z", SKColors.White, Palette.PaperShade, 2);
        Line(canvas, "M-70 54 L-128 42 M-70 64 L-130 68 M70 54 L128 42 M70 64 L130 68", 3, s_soot.Lighter(0.5f));
        // It has just bitten off the end of a candle.
        Shape(canvas, "M78 96 L118 76 L134 108 L96 128 Z", Palette.Paper, Palette.PaperShade, 2.4f);
        // The glow follows the candle so that it lights the bitten end, and the flame follows the
        // glow so that it stays sharp.
        canvas.Glow(130, 74, 44, Palette.Flame, 0.9f);
        Shape(canvas, "M124 78 C118 62 130 56 130 42 C140 56 144 70 134 80 Z", Palette.FlameHeart, Palette.Flame, 0);
    }

    /// <summary>
    /// The second radius is nine tenths of the first, 117 for the mouse's 130, which keeps the
    /// spikes short like fur. Edge 3 is the least that still gets shade and rim light from Paint.
    /// </summary>
    static void Fuzz(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var body = Brush.Star(x, y, radius, radius * 0.9f, 34);
        Paint(canvas, body, color.Lighter(0.22f), color.Darker(0.35f), 3);
    }

    static void ShadowWolf(SKCanvas canvas)
    {
        canvas.Glow(0, 20, 190, new(0x5c, 0x70, 0xe0), 0.6f);
        Shape(canvas, "M0 -96 C40 -104 62 -120 104 -176 C122 -120 122 -70 112 -34 C150 -10 164 40 150 84 L122 70 L118 116 L84 96 L66 142 C40 172 16 184 0 186 C-16 184 -40 172 -66 142 L-84 96 L-118 116 L-122 70 L-150 84 C-164 40 -150 -10 -112 -34 C-122 -70 -122 -120 -104 -176 C-62 -120 -40 -104 0 -96 Z",
            new(0x3c, 0x44, 0x84), new(0x0e, 0x10, 0x2c), 4);
        Shape(canvas, "M100 -136 C104 -100 100 -72 90 -54 L64 -84 Z M-100 -136 C-104 -100 -100 -72 -90 -54 L-64 -84 Z", new(0x78, 0x84, 0xd0), new(0x30, 0x38, 0x70), 0);
        Shape(canvas, "M0 -30 C30 0 40 60 38 96 C30 130 14 140 0 142 C-14 140 -30 130 -38 96 C-40 60 -30 0 0 -30 Z", new(0x54, 0x60, 0xa8), new(0x20, 0x26, 0x54), 0);
        Shape(canvas, "M-24 86 C-14 76 14 76 24 86 C18 106 -18 106 -24 86 Z", new(0x18, 0x1a, 0x34), new(0x08, 0x08, 0x18), 2);
        // The eyes are slits and so do not use Eye. Multiplying each x by side mirrors the outline
        // without touching the canvas.
        foreach (var side in new[] { -1f, 1 })
        {
            canvas.Glow(side * 58, 12, 46, s_cold, 0.9f);
            Shape(canvas, $"M{side * 28} 26 C{side * 44} -2 {side * 74} -12 {side * 94} -12 C{side * 88} 20 {side * 54} 34 {side * 28} 26 Z", SKColors.White, s_cold, 0);
        }

        Line(canvas, "M0 106 V124 M0 124 C-16 136 -34 134 -44 124 M0 124 C16 136 34 134 44 124", 4, new(0x08, 0x08, 0x18));
        // The collar is all that is left of its master.
        Line(canvas, "M-76 150 C-30 190 30 190 76 150", 13, new(0x8c, 0x3c, 0x34));
        // The collar's curve is lowest at y 180 in the middle, so a bell centred at 184 hangs on
        // it.
        using var bell = Brush.Circle(0, 184, 12);
        canvas.Fill(bell, Brush.Down(bell.Bounds, Palette.BrassLight, Palette.BrassDark));
    }

    static void NightMoth(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 190, new(0x6c, 0x9c, 0xff), 0.5f);
        foreach (var side in new[] { 1f, -1 })
        {
            canvas.Save();
            // Mirrors about x 0, the middle of the body, so one set of numbers serves both wings.
            // Save and Restore keep the second turn from building on the first. The white spots of
            // the eyes are mirrored too and sit on the side of the body in both wings.
            canvas.Scale(side, 1);
            Shape(canvas, "M8 -20 C40 -120 130 -170 186 -136 C190 -60 130 6 14 26 Z", new(0x54, 0x6c, 0xc8), new(0x1c, 0x20, 0x54), 4);
            Shape(canvas, "M12 20 C70 20 140 50 138 110 C120 160 60 150 10 60 Z", new(0x48, 0x50, 0xa0), new(0x18, 0x18, 0x40), 4);
            Eye(canvas, 116, -74, 25, s_cold);
            Eye(canvas, 84, 88, 16, new(0xc0, 0x9c, 0xff));
            Line(canvas, "M14 -12 C60 -40 110 -110 160 -128 M14 8 C70 0 130 -30 160 -66", 2.4f, s_cold.WithAlpha(120));
            Line(canvas, "M6 -60 C16 -100 40 -120 62 -124 M18 -86 l14 2 M28 -102 l14 4", 4, new(0xb0, 0xc8, 0xf0));
            canvas.Restore();
        }

        // Painted after both wings to cover their roots, which begin 8 to 14 from the middle, and
        // the lower ends of the feelers.
        Shape(canvas, "M0 -74 C24 -70 26 -40 18 -24 C26 20 16 90 0 116 C-16 90 -26 20 -18 -24 C-26 -40 -24 -70 0 -74 Z", new(0xe0, 0xe8, 0xff), new(0x74, 0x80, 0xb8), 3);
        Line(canvas, "M-17 4 H17 M-17 30 H17 M-14 56 H14 M-9 80 H9", 3, new(0x54, 0x60, 0x94));
        Eye(canvas, -10, -50, 8, new(0x40, 0x40, 0x80));
        Eye(canvas, 10, -50, 8, new(0x40, 0x40, 0x80));
    }

    static void InkGhost(SKCanvas canvas)
    {
        Shape(canvas, "M-168 70 L-60 40 L-52 130 L-160 160 Z M160 30 L56 60 L66 150 L172 118 Z", Palette.Paper, Palette.PaperShade, 3);
        // The rows of writing slope like their sheet: on the left one the edge rises 30 over 108
        // and a row 20 over 72, both about 0.28. The body comes next and hides the inner ends of
        // the sheets.
        Line(canvas, "M-148 84 L-76 64 M-146 102 L-74 82 M-144 120 L-96 106 M78 78 L148 56 M80 96 L150 74 M82 114 L120 102", 4, new(0x40, 0x3c, 0x50, 0xb0));
        Shape(canvas, "M0 -160 C70 -160 112 -100 110 -30 C112 30 128 60 124 110 C118 150 92 128 84 160 C70 186 44 150 24 172 C4 192 -24 152 -46 170 C-70 186 -84 140 -104 148 C-128 150 -118 90 -112 50 C-108 20 -112 0 -110 -30 C-112 -100 -70 -160 0 -160 Z",
            new(0x40, 0x3c, 0x64), new(0x0c, 0x0a, 0x18), 3);
        Line(canvas, "M-78 -92 C-62 -124 -36 -140 -8 -142", 9, new(0xb0, 0xa8, 0xe0, 0x90), 1.5f);
        Eye(canvas, -36, -34, 27, new(0xf0, 0xd0, 0x60));
        Eye(canvas, 36, -34, 27, new(0xf0, 0xd0, 0x60));
        // The inner ends lie lower, at -62 against -78 outside, and that slant makes the look
        // angry.
        Line(canvas, "M-66 -78 L-16 -62 M66 -78 L16 -62", 9, new(0x08, 0x06, 0x12));
        Shape(canvas, "M-30 36 C-14 24 14 24 30 36 C24 54 -24 54 -30 36 Z", new(0x90, 0x40, 0x50), new(0x50, 0x18, 0x28), 2);
    }

    static void RustyArmour(SKCanvas canvas)
    {
        // The outline runs down to 240, past the field's edge at 200, so that the shoulders are
        // cut by the picture and do not end in the air.
        Shape(canvas, "M-176 190 C-170 120 -120 92 -66 84 H66 C120 92 170 120 176 190 V240 H-176 Z", new(0x5c, 0x54, 0x5c), new(0x24, 0x20, 0x2c), 4);
        Line(canvas, "M-150 130 H150 M-168 164 H168", 6, new(0x94, 0x44, 0x34));
        // The glow lies over the shoulders but under the helmet, so the fire seems to shine out
        // from inside it.
        canvas.Glow(0, 16, 150, s_ember, 0.8f);
        GuardHelmet(canvas, isInhabited: true, isWhole: false);
    }

    /// <summary>What the guards of the checkpoint wear, 290 high round its face.</summary>
    public static void GuardHelmet(SKCanvas canvas, bool isInhabited, bool isWhole)
    {
        // The dark hollow comes first, then the fire, then the metal round it. Chin guard and bowl
        // leave an opening from about y -30 to 58 in the middle, while the flame reaches from -40
        // to 86, so both of its ends vanish behind metal. Painted later, it would lie on top of
        // the helmet.
        Shape(canvas, "M-70 -40 H70 C76 30 50 90 0 104 C-50 90 -76 30 -70 -40 Z", new(0x14, 0x0c, 0x18), new(0x30, 0x14, 0x14), 4);
        if (isInhabited)
        {
            Shape(canvas, "M-6 86 C-46 70 -44 24 -24 2 C-20 16 -14 18 -10 20 C-14 -10 2 -30 12 -40 C14 -16 42 6 38 44 C36 70 18 84 -6 86 Z", Palette.FlameHeart, Palette.FlameEdge, 0);
            Eye(canvas, -28, 6, 13, Palette.Flame);
            Eye(canvas, 28, 6, 13, Palette.Flame);
        }

        Shape(canvas, "M-70 40 C-40 64 40 64 70 40 C68 92 36 122 0 126 C-36 122 -68 92 -70 40 Z M-30 70 H30 V78 H-30 Z", new(0x80, 0x34, 0x30), new(0x3c, 0x14, 0x1c), 3);
        Shape(canvas, "M-132 -12 C-140 -110 -70 -156 0 -156 C70 -156 140 -110 132 -12 C80 -36 -80 -36 -132 -12 Z", new(0x84, 0x84, 0x90), new(0x34, 0x34, 0x44), 4);
        Shape(canvas, "M-132 -16 C-170 0 -178 40 -170 70 C-140 62 -112 40 -96 -22 Z M132 -16 C170 0 178 40 170 70 C140 62 112 40 96 -22 Z", new(0x70, 0x3c, 0x38), new(0x30, 0x18, 0x20), 3);
        // One horn of the crest breaks off easily.
        var left = isWhole ? "M-14 -96 C-60 -110 -100 -150 -104 -196 C-76 -170 -40 -150 -6 -134 Z" : "M-14 -96 C-34 -102 -50 -112 -60 -124 L-44 -136 L-6 -134 Z";
        // Both horns form one path, so they share a gradient that the unbroken right horn
        // stretches up to -196. The stump, which ends at -136, therefore keeps the darker tones of
        // a horn's lower part.
        Shape(canvas, "M14 -96 C60 -110 100 -150 104 -196 C76 -170 40 -150 6 -134 Z " + left, Palette.BrassLight, Palette.BrassDark, 3);
        Line(canvas, "M-64 -130 C-70 -90 -72 -60 -76 -38 M64 -130 C70 -90 72 -60 76 -38", 3, new(0x28, 0x28, 0x38, 0xb0));
        if (!isWhole) Line(canvas, "M30 -60 L44 -84 L36 -96 L52 -120", 4, new(0x18, 0x14, 0x20));
    }

    static void StoneLantern(SKCanvas canvas)
    {
        canvas.Glow(0, -10, 190, s_cold, 0.8f);
        SKColor stone = new(0xa8, 0xb8, 0xcc), shade = new(0x44, 0x54, 0x74);
        Shape(canvas, "M-30 84 H30 L40 160 H70 V190 H-70 V160 H-40 Z", stone, shade, 4);
        Shape(canvas, "M-84 66 H84 L70 92 H-70 Z", stone, shade, 4);
        // Slightly darker than the other stone, which sets the housing back between roof and tray.
        Shape(canvas, "M-62 -44 H62 V66 H-62 Z", stone.Darker(0.1f), shade, 4);
        Shape(canvas, "M-44 -30 H44 V54 H-44 Z", new(0x10, 0x24, 0x4c), new(0x1c, 0x4c, 0x8c), 3);
        Shape(canvas, "M0 -24 C12 0 36 8 32 30 C30 50 14 52 0 52 C-14 52 -30 50 -32 30 C-34 14 -16 8 -14 -6 C-8 2 -6 4 -4 8 C-6 -8 -4 -16 0 -24 Z", SKColors.White, s_cold, 0);
        Eye(canvas, -18, 22, 9, new(0x30, 0x70, 0xc0));
        Eye(canvas, 18, 22, 9, new(0x30, 0x70, 0xc0));
        Shape(canvas, "M0 -176 C8 -160 16 -150 20 -138 C60 -116 110 -92 132 -56 C110 -46 -110 -46 -132 -56 C-110 -92 -60 -116 -20 -138 C-16 -150 -8 -160 0 -176 Z", stone.Lighter(0.2f), shade, 4);
        // The icicles start at the two edges they hang from, the roof's near y -50 and the tray's
        // at 92. If either edge moves, their upper ends must move with it.
        Shape(canvas, "M-120 -52 L-112 6 L-100 -50 Z M-92 -48 L-84 -10 L-74 -48 Z M84 -48 L94 16 L104 -50 Z M108 -52 L116 -18 L124 -54 Z M-70 92 L-64 122 L-56 92 Z M50 92 L58 132 L68 92 Z", SKColors.White, s_cold, 1.6f);
        Shape(canvas, "M-126 -62 C-84 -104 -40 -120 0 -132 C40 -120 84 -104 126 -62 C90 -78 60 -66 40 -80 C16 -66 -20 -84 -44 -70 C-70 -84 -96 -66 -126 -62 Z", SKColors.White, new(0xd0, 0xe8, 0xff), 0);
    }

    static void HoodedCrow(SKCanvas canvas)
    {
        Shape(canvas, "M0 -180 C90 -176 134 -90 128 10 C150 80 170 150 186 240 H-186 C-170 150 -150 80 -128 10 C-134 -90 -90 -176 0 -180 Z", new(0x3c, 0x34, 0x5c), new(0x12, 0x0e, 0x20), 4);
        Shape(canvas, "M0 -132 C60 -130 92 -70 88 0 C84 40 50 70 0 74 C-50 70 -84 40 -88 0 C-92 -70 -60 -130 0 -132 Z", new(0x10, 0x0c, 0x1c), new(0x1c, 0x14, 0x28), 0);
        // The pale mask lies on the dark hollow of the hood and narrows into a beak down to y 150.
        // Chain and lanterns follow it and so hang in front.
        Shape(canvas, "M-66 -80 C-30 -110 30 -110 66 -80 C74 -30 50 0 30 16 C24 60 16 110 -6 150 C-20 110 -26 60 -30 16 C-50 0 -74 -30 -66 -80 Z", new(0xf0, 0xe8, 0xd8), new(0x94, 0x84, 0x80), 4);
        Line(canvas, "M-30 16 C-10 28 10 28 30 16 M-4 34 L-7 120", 3, new(0x5c, 0x4c, 0x50));
        Eye(canvas, -30, -42, 18, new(0xd0, 0x30, 0x40));
        Eye(canvas, 30, -42, 18, new(0xd0, 0x30, 0x40));
        Line(canvas, "M-58 -66 L-14 -54 M58 -66 L14 -54", 7, new(0x70, 0x24, 0x30));
        Line(canvas, "M-96 120 C-60 176 60 176 96 120", 5, Palette.Brass);
        Wayside.Lantern(canvas, -52, 142, 0.9f);
        Wayside.Lantern(canvas, 46, 144, 0.9f);
    }

    static void LostFlame(SKCanvas canvas)
    {
        canvas.Glow(0, 30, 200, Palette.Flame, 0.9f);
        // Both flames have edge 0, because an outline would make fire look solid. The tear has
        // edge 1 to stand out from the bright inner flame.
        Shape(canvas, "M6 -180 C30 -120 110 -80 112 20 C112 110 60 156 0 158 C-60 156 -112 110 -112 30 C-112 -20 -78 -50 -64 -90 C-48 -72 -40 -56 -34 -36 C-40 -90 -20 -150 6 -180 Z", new(0xff, 0xb0, 0x60), new(0xe0, 0x50, 0x28), 0);
        Shape(canvas, "M2 -90 C24 -50 72 -30 72 36 C72 98 40 134 0 136 C-40 134 -72 98 -72 40 C-72 10 -52 -10 -42 -34 C-32 -22 -26 -14 -22 0 C-24 -36 -14 -70 2 -90 Z", Palette.FlameHeart, Palette.Flame, 0);
        Eye(canvas, -28, 44, 15, new(0x60, 0x50, 0x70));
        Eye(canvas, 28, 44, 15, new(0x60, 0x50, 0x70));
        Line(canvas, "M-11 86 C-4 78 4 78 11 86", 5, new(0x80, 0x38, 0x28));
        Shape(canvas, "M46 66 C58 82 54 96 46 96 C38 96 34 82 46 66 Z", SKColors.White, new(0x90, 0xd0, 0xff), 1);
        foreach (var (x, y, size) in new[] { (-140f, -40f, 8f), (134, -80, 10), (150, 50, 6), (-128, 90, 6) }) canvas.Glow(x, y, size * 3, Palette.Flame, 1);
    }

    static void CoinFrog(SKCanvas canvas)
    {
        SKColor skin = new(0x7c, 0xc0, 0x54), shade = new(0x2c, 0x70, 0x44);
        Shape(canvas, "M-150 160 C-190 110 -150 40 -90 60 Z M150 160 C190 110 150 40 90 60 Z", skin, shade, 4);
        Shape(canvas, "M0 -70 C90 -70 140 -10 138 70 C136 150 70 180 0 180 C-70 180 -136 150 -138 70 C-140 -10 -90 -70 0 -70 Z", skin.Lighter(0.15f), shade, 4);
        Shape(canvas, "M-84 80 C-60 60 60 60 84 80 C88 140 44 172 0 172 C-44 172 -88 140 -84 80 Z", new(0xfc, 0xf0, 0xc0), new(0xd8, 0xc0, 0x80), 0);
        // The lids rise above the body and so are painted over it. Each eye sits 4 above the
        // middle of its lid, which leaves more lid below it than above.
        foreach (var x in new[] { -66f, 66 })
        {
            using var lid = Brush.Circle(x, -74, 42);
            canvas.Fill(lid, Brush.Down(lid.Bounds, skin.Lighter(0.2f), skin));
            canvas.Stroke(lid, 4, shade.Darker(0.4f));
            Eye(canvas, x, -78, 25, new(0xe0, 0xa0, 0x30));
        }

        Line(canvas, "M-104 -4 C-60 46 60 46 104 -4", 7, shade.Darker(0.3f));
        // The mouth's line is lowest at about y 33 and the coin covers -6 to 66, so the coin hides
        // its middle and seems to be held in the mouth. The square hole lies evenly round the
        // coin's centre at (0, 30).
        using var coin = Brush.Circle(0, 30, 36);
        canvas.Shadow(coin, 6, 4);
        canvas.Fill(coin, Brush.Across(coin.Bounds, Palette.BrassLight, Palette.Brass, Palette.BrassDark));
        canvas.BrassEdge(coin, 6);
        Shape(canvas, "M-10 20 H10 V40 H-10 Z", new(0x6c, 0x3c, 0x18), new(0x3c, 0x20, 0x10), 1);
        Line(canvas, "M-96 -140 l8 16 M0 -150 v18 M96 -140 l-8 16", 5, Palette.BrassLight);
    }

    static void LightEater(SKCanvas canvas)
    {
        SKColor hide = new(0x34, 0x28, 0x50), dark = new(0x0e, 0x0a, 0x1c);
        Shape(canvas, "M-96 -110 C-130 -180 -170 -180 -178 -190 C-176 -140 -160 -96 -128 -70 Z M96 -110 C130 -180 170 -180 178 -190 C176 -140 160 -96 128 -70 Z", new(0x8c, 0x74, 0x84), new(0x40, 0x2c, 0x44), 4);
        Fuzz(canvas, 0, 20, 176, hide);
        canvas.Glow(0, 80, 160, Palette.Flame, 0.8f);
        Shape(canvas, "M-116 30 C-60 8 60 8 116 30 C120 130 60 176 0 178 C-60 176 -120 130 -116 30 Z", new(0xe8, 0x84, 0x40), new(0x70, 0x28, 0x38), 0);
        // The swallowed town still shines inside.
        var random = new Random(9);
        // The fixed seed makes the random numbers the same in each painting. The houses stand 13
        // apart from x -92 to 64, in three rows at y 118, 134 and 150, because i % 3 is taken
        // before the multiplication.
        for (var i = 0; i < 13; i++) FarTown.House(canvas, random, -92 + i * 13, 118 + i % 3 * 16, 1.1f);
        Shape(canvas, "M-136 -8 C-70 26 70 26 136 -8 C130 30 70 58 0 58 C-70 58 -130 30 -136 -8 Z", new(0x5c, 0x14, 0x28), new(0x28, 0x08, 0x14), 4);
        for (var i = 0; i < 9; i++)
        {
            // Nine teeth from x -104 to 104, each 24 wide with a gap of 2. Those further out sit
            // higher, to follow the lip: the middle one goes from y 26 to 54, the outermost from
            // 10 to 38, all 28 long.
            var x = -104 + i * 26f;
            Shape(canvas, $"M{x - 12} {6 + (20 - MathF.Abs(i - 4) * 4)} L{x} {40 + (14 - MathF.Abs(i - 4) * 4)} L{x + 12} {6 + (20 - MathF.Abs(i - 4) * 4)} Z", SKColors.White, Palette.PaperShade, 1.6f);
        }

        Eye(canvas, -66, -62, 26, new(0xff, 0xd0, 0x40));
        Eye(canvas, 66, -62, 26, new(0xff, 0xd0, 0x40));
        Line(canvas, "M-104 -100 L-34 -80 M104 -100 L34 -80", 11, dark);
    }

    static void GateCrow(SKCanvas canvas)
    {
        SKColor feather = new(0x2c, 0x34, 0x70), dark = new(0x08, 0x0a, 0x20);
        canvas.Glow(0, -20, 200, new(0x80, 0x70, 0xe0), 0.5f);
        foreach (var side in new[] { 1f, -1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            for (var i = 0; i < 7; i++)
            {
                // Seven feathers fan out from -1.05 to 0.87 radians, where negative is upwards.
                // The first tip lies near (100, -165), the fourth near (199, -17), the last near
                // (129, 145). They are painted from the top down, so each lower one overlaps the
                // one above.
                var (sin, cos) = MathF.SinCos(-1.05f + i * 0.32f);
                Shape(canvas, $"M20 {-10 + i * 6} C{80 * cos} {70 * sin - 30} {150 * cos} {130 * sin - 30} {200 * cos} {190 * sin} C{160 * cos + 10} {160 * sin + 30} {70 * cos} {80 * sin + 40} 20 {20 + i * 6} Z", feather, dark, 3);
            }

            canvas.Restore();
        }

        // After the wings and before the body, so that the stars show on the feathers while the
        // breast covers those behind it.
        Stars(canvas, 44, 190);
        Shape(canvas, "M0 -130 C50 -130 64 -80 56 -40 C80 20 60 130 0 190 C-60 130 -80 20 -56 -40 C-64 -80 -50 -130 0 -130 Z", feather.Lighter(0.1f), dark, 4);
        Shape(canvas, "M-20 -66 C-8 -76 8 -76 20 -66 C16 -30 8 0 0 18 C-8 0 -16 -30 -20 -66 Z", new(0xe8, 0xc0, 0x60), new(0x8c, 0x54, 0x20), 3);
        Eye(canvas, -30, -82, 14, new(0xff, 0x50, 0x50));
        Eye(canvas, 30, -82, 14, new(0xff, 0x50, 0x50));
        // Spare needles in its beak.
        foreach (var (left, right) in new[] { (-24f, -44f), (-34, -22), (-12, -30) }) Line(canvas, $"M-74 {left} L66 {right}", 3.4f, dark);
        // The light strokes lie on dark ones 3.4 wide, which leaves 0.7 of outline on each side.
        // Two loops are needed because the needles cross: in a single loop the dark of one would
        // cut through the light of another.
        foreach (var (left, right) in new[] { (-24f, -44f), (-34, -22), (-12, -30) }) Line(canvas, $"M-74 {left} L66 {right}", 2, new(0xe0, 0xe8, 0xf8));
        // Painted over the needles, so that they pass behind this front part of the beak and seem
        // to be gripped.
        Shape(canvas, "M-16 -64 C-7 -73 7 -73 16 -64 C15 -50 12 -40 9 -34 H-9 C-12 -40 -15 -50 -16 -64 Z", new(0xe8, 0xc0, 0x60), new(0xb8, 0x84, 0x40), 0);
        // A needle, and the thread with which it sewed the night to the gate.
        Line(canvas, "M-70 60 L90 130", 5, new(0xe0, 0xe8, 0xf8));
        Line(canvas, "M-70 60 C-120 90 -60 140 -110 180 M90 130 C120 120 130 150 160 140", 2.4f, new(0xc0, 0xa0, 0xff));
    }

    static void Kiln(SKCanvas canvas)
    {
        SKColor clay = new(0x5c, 0x50, 0x5c), dark = new(0x1c, 0x16, 0x22);
        canvas.Glow(0, 60, 210, s_ember, 0.8f);
        Shape(canvas, "M-26 -134 H26 V-184 H-26 Z M-36 -196 H36 V-178 H-36 Z", clay, dark, 4);
        // The dome begins at -146 and so covers the foot of the chimney, which ends at -134.
        Shape(canvas, "M0 -146 C100 -146 156 -70 160 60 L170 170 H-170 L-160 60 C-156 -70 -100 -146 0 -146 Z", clay.Lighter(0.14f), dark, 4);
        Line(canvas, "M-146 -10 C-60 -30 60 -30 146 -10 M-120 -74 C-50 -92 50 -92 120 -74 M-60 -140 L-76 -84 M40 -142 L50 -90 M-100 -70 L-112 -18 M96 -72 L104 -18", 4, dark.WithAlpha(190));
        Shape(canvas, "M-86 170 V70 C-86 10 86 10 86 70 V170 Z", new(0x30, 0x10, 0x14), new(0x60, 0x1c, 0x14), 6);
        Camping.Fire(canvas, 0, 152);
        Eye(canvas, -62, -44, 18, Palette.Flame);
        Eye(canvas, 62, -44, 18, Palette.Flame);
        // The slab comes after the fire and hides the lower edge of the opening at 170.
        Shape(canvas, "M-188 168 H188 V200 H-188 Z", clay, dark, 4);
        // The smoke rises above the field's edge at -200. A tall picture of 420 by 560 has room up
        // to about -278, while a square one cuts off most of it.
        foreach (var (x, y) in new[] { (-10f, -214f), (14, -236), (-4, -260) }) canvas.Glow(x, y, 34, new(0xa0, 0x98, 0xb0), 0.5f);
    }

    static void StrawFigure(SKCanvas canvas)
    {
        SKColor wood = new(0xc0, 0x8c, 0x5c), dark = new(0x6c, 0x40, 0x2c);
        Shape(canvas, "M-22 60 H22 V240 H-22 Z M-170 36 H170 V70 H-170 Z", wood, dark, 4);
        Shape(canvas, "M-74 20 C-74 0 74 0 74 20 L66 156 H-66 Z", new(0xe0, 0xc8, 0x8c), new(0x9c, 0x78, 0x48), 4);
        Line(canvas, "M-70 52 H70 M-70 92 H70 M-68 130 H68", 7, new(0x8c, 0x3c, 0x30));
        Shape(canvas, "M0 -150 C60 -150 84 -104 80 -60 C76 -16 44 10 0 10 C-44 10 -76 -16 -80 -60 C-84 -104 -60 -150 0 -150 Z", new(0xe8, 0xd0, 0x98), new(0xb0, 0x88, 0x54), 4);
        // Small letters are relative moves: from (-44, -86) a stroke goes to (-22, -64), the pen
        // lifts 22 up and a second stroke comes back, which makes a crossed eye.
        Line(canvas, "M-44 -86 l22 22 m0 -22 l-22 22 M22 -86 l22 22 m0 -22 l-22 22 M-26 -30 C-10 -18 10 -18 26 -30", 8, new(0x54, 0x34, 0x2c));
        Line(canvas, "M-78 -112 C-40 -134 40 -134 78 -112", 13, new(0xf4, 0xf0, 0xe8));
    }
}
