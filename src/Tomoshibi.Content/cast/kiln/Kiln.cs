/*
 * Draws a brick oven with a fire in its mouth, in layers from back to front, so that later shapes
 * cover earlier ones. After a first glow, Paint lays down chimney and dome, then clips to the dome
 * and hands the canvas to Bricks, which climbs row by row and calls Brick for the cells wide
 * enough to draw. Mouth, fire, eyes, moss, base, pots and smoke follow on top. The random numbers
 * in Bricks start from a fixed seed, so the bricks look the same at each painting.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>An old oven that has left its village because nobody baked any more. It speaks only while a fire burns in it, and is about to fall asleep.</summary>
sealed partial class Kiln() : Monster(3010400, "黒窯")
{
    static readonly SKColor s_clay = new(0x90, 0x78, 0x8c);
    static readonly SKColor s_dark = new(0x2c, 0x20, 0x38);

    public override OwnPlace Home => new(Hill.Evening);

    public override bool IsPartOfPlaces => true;

    public override void Paint(SKCanvas canvas)
    {
        canvas.Glow(0, 60, 215, Firelight.Ember, 0.75f);
        canvas.Body("M-28 -130 L-24 -184 H24 L28 -130 Z", s_clay.Darker(0.2f), s_dark, 4, 9, 4);
        canvas.Body("M-38 -198 C-20 -202 20 -202 38 -198 L36 -178 C18 -174 -18 -174 -36 -178 Z", s_clay, s_dark, 4, 6, 3);
        const string Dome = "M0 -146 C100 -146 156 -70 160 60 L170 170 H-170 L-160 60 C-156 -70 -100 -146 0 -146 Z";
        canvas.Body(Dome, s_clay, s_dark, 4, 0, 0);
        using (var dome = Brush.Path(Dome))
        {
            // The rows of bricks reach out to 176 while the dome is at most 170 wide to each side,
            // so they must be clipped to it. Shadow and moonlight come after, or the bricks would
            // cover them.
            canvas.Within(dome, Bricks);
            canvas.InnerShadow(dome, 22, s_dark.Darker(0.3f).WithAlpha(170));
            canvas.FillBeyond(dome, canvas.OnPicture(-3.4f, 2.4f), Hide.Moon.WithAlpha(190));
        }

        const string Mouth = "M-84 170 V76 C-84 14 84 14 84 76 V170 Z";
        canvas.Body("M-104 170 V76 C-104 -12 104 -12 104 76 V170 Z", s_clay.Lighter(0.1f), s_dark.Lighter(0.1f), 4, 9, 0);
        canvas.Warm("M-104 170 V76 C-104 -12 104 -12 104 76 V170 Z", 0, 120, 130, Firelight.Ember, 0.9f);
        for (var i = 0; i < 9; i++)
        {
            // The added half turn puts the joints on the upper half of the arch, as y grows
            // downwards. For i = 4 the angle is 270 degrees, so that joint runs from (0, 22) to
            // (0, 6).
            var (sin, cos) = MathF.SinCos(MathF.PI * (i + 0.5f) / 9 + MathF.PI);
            Line(canvas, $"M{86 * cos} {76 + 54 * sin} L{103 * cos} {76 + 70 * sin}", 3, s_dark);
        }

        canvas.Body(Mouth, new(0x34, 0x0c, 0x18), new(0x90, 0x2c, 0x1c), 5, 0, 0);
        canvas.Warm(Mouth, 0, 150, 130, new(0xff, 0x80, 0x30), 1);
        canvas.At(0, 156, 1.35f, static fire => Camping.Fire(fire, 0, 0));
        canvas.Glow(0, 120, 110, Palette.Flame, 0.5f);

        foreach (var side in new[] { -1, 1 })
        {
            using var hole = Brush.Circle(side * 62, -50, 31);
            canvas.Stroke(hole, 9, s_dark.Darker(0.3f));
            canvas.Fill(hole, new SKColor(0x40, 0x18, 0x20));
            canvas.Look(side * 62, -50, 25, new(0xff, 0xa0, 0x40), new(0, 0.3f), (side > 0 ? 0.34f : 0.42f, s_clay.Darker(0.2f)), side * 5, 1, 0.55f);
            Line(canvas, $"M{side * 92} -84 C{side * 76} -96 {side * 50} -96 {side * 34} -86", 7, s_clay.Lighter(0.2f));
        }

        // Snow has long melted off it, but moss likes the warmth.
        var moss = new Fur(new(0x30, 0x50, 0x44), new(0x60, 0x90, 0x50), new(0xb0, 0xd0, 0x70), new(0, 110, 200, Firelight.Ember, 40));
        foreach (var (x, y, size) in new[] { (-128f, -44f, 1f), (-112, -68, 0.8f), (112, -78, 0.9f), (34, -132, 0.7f) }) moss.OnBall(canvas, x, y, 17 * size, 13 * size, 11 * size, 7, new(0.2f, -0.9f), 0.7f, (int)x + 200);
        canvas.Body("M-190 170 C-100 162 100 162 190 170 L186 202 H-186 Z", s_clay.Darker(0.1f), s_dark, 4, 9, 3);
        canvas.Warm("M-190 170 C-100 162 100 162 190 170 L186 202 H-186 Z", 0, 166, 130, Palette.Flame, 0.8f);
        // Two pots that are done.
        foreach (var (x, size) in new[] { (-132f, 1f), (136, 0.8f) })
        {
            canvas.Save();
            canvas.Place(x, 172, 0, size);
            canvas.Body("M-14 -46 H14 L12 -38 C30 -30 28 -4 16 0 H-16 C-28 -4 -30 -30 -12 -38 Z", new(0x88, 0xb0, 0xc8), new(0x34, 0x48, 0x74), 3.4f, 8, 3);
            canvas.Gleam("M-14 -28 C-16 -20 -16 -14 -13 -8", 5, SKColors.White.WithAlpha(190));
            canvas.Restore();
        }

        foreach (var (x, y, size) in new[] { (-8f, -214f, 26f), (12, -238, 34), (-4, -266, 40) }) canvas.Glow(x, y, size, new(0xb0, 0xa8, 0xc8), 0.55f);
    }

    /// <summary>Rows are rings round the dome, so bricks get narrower to the sides.</summary>
    static void Bricks(SKCanvas canvas)
    {
        var random = new Random(3);
        for (var row = 0; row < 11; row++)
        {
            var (low, high) = (176 - row * 30f, 176 - (row + 1) * 30f);
            // Half the width of a ring. Rows whose low edge is at y = 60 or further down keep the
            // full 176; higher up it shrinks like an ellipse 215 high. The top row, with low =
            // -124, gets about 91.
            var wide = 176 * MathF.Sqrt(Math.Max(0.04f, 1 - MathF.Pow(Math.Max(0, 60 - low) / 215, 2)));
            for (var i = -4; i <= 4; i++)
            {
                var (left, right) = (Aside(i - 0.5f + row % 2 * 0.5f) * wide, Aside(i + 0.5f + row % 2 * 0.5f) * wide);
                // Brick draws 2 in from each side, so anything narrower than 4 would turn its
                // outline over. Skipped bricks take no random number, so another limit here also
                // shifts the shades of the bricks that follow.
                if (right - left >= 4) Brick(canvas, new(left, high, right, low), random.NextSingle());
            }
        }

        // Soot of many years.
        using var soot = Brush.Path("M-84 60 C-90 0 -40 -30 0 -30 C40 -30 90 0 84 60 Z");
        canvas.Stroke(soot, 30, new(0x14, 0x0c, 0x1c, 0xa0), 12);

        // Without the clamp the sine would turn back past a quarter turn, and the outermost bricks
        // would end before they begin.
        static float Aside(float place) => MathF.Sin(Math.Clamp(place * 0.36f, -MathF.PI / 2, MathF.PI / 2));
    }

    static void Brick(SKCanvas canvas, SKRect area, float chance)
    {
        var fire = new Firelight(0, 110, 210, new(0xff, 0x8c, 0x48), 60);
        var (left, high, right, low) = (area.Left, area.Top, area.Right, area.Bottom);
        var middle = new SKPoint((left + right) / 2, (low + high) / 2);
        var (across, down) = (middle.X / 200, Math.Min(0.1f, (middle.Y - 60) / 260));
        // Lighter to the right and higher up, as on a round dome, with up to 0.3 of chance. In the
        // middle column, the bottom brick gets -0.07 before chance and the top one about 0.54.
        var light = 0.5f * across - 0.7f * down + 0.3f * chance;
        var color = Palette.Mix(Palette.Mix(s_clay.Darker(0.45f), s_clay.Lighter(0.2f), Math.Clamp(light + 0.2f, 0, 1)), fire.Color, fire.On(middle, across, down) * 0.9f);
        var bow = 9 * (1 - MathF.Abs(across));
        using var brick = Brush.Path($"M{left + 2} {high + 2 - bow * 0.4f} Q{middle.X} {high - bow * 0.5f} {right - 2} {high + 2 - bow * 0.4f} L{right - 2} {low - 2 - bow * 0.4f} Q{middle.X} {low - bow * 0.5f - 1} {left + 2} {low - 2 - bow * 0.4f} Z");
        // Stroked before the fill, which covers the inner half of the line and leaves the outer
        // half as mortar.
        canvas.Stroke(brick, 5, s_dark.Darker(0.3f));
        canvas.Fill(brick, Brush.Down(brick.Bounds, color.Lighter(0.1f), color.Darker(0.18f)));
        Line(canvas, $"M{left + 5} {high + 5 - bow * 0.4f} H{right - 5}", 1.6f, color.Lighter(0.35f).WithAlpha(120));
    }
}
