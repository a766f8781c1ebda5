/*
 * Paints the lantern from back to front on the canvas it is given. A cold halo comes first, then
 * foot and chamber, the window with the flame in it, the roof, icicles, snow, and bright flecks
 * over everything. Three local functions, Stone, Icicle and Snow, draw the repeated parts and
 * share the canvas and the colours set at the top. Since later strokes cover earlier ones, the
 * order of calls decides what hides what.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>The stone is asleep under its snow; what looks out of it is a cold little flame.</summary>
sealed partial class StoneLantern() : Monster(3000600, "氷灯籠")
{
    public override void Paint(SKCanvas canvas)
    {
        SKColor stone = new(0xa4, 0xac, 0xc8), shade = new(0x40, 0x48, 0x70), ice = new(0xb8, 0xe4, 0xff);
        canvas.Glow(0, 4, 210, Firelight.Cold, 0.75f);
        Stone("M-74 164 H74 L84 196 H-84 Z", 30);
        Stone("M-30 88 C-24 112 -24 136 -42 168 H42 C24 136 24 112 30 88 Z", 34);
        Stone("M-36 120 C-20 126 20 126 36 120 V132 C20 138 -20 138 -36 132 Z", 8);
        Stone("M-92 62 C-60 70 60 70 92 62 L74 94 C40 100 -40 100 -74 94 Z", 30);
        Stone("M-82 -50 H82 L76 68 H-76 Z", 12);
        // One outline for both the dark opening and the light in it, so that the two always match.
        const string Window = "M-62 -30 C-40 -42 40 -42 62 -30 L58 58 H-58 Z";
        canvas.Body(Window, new(0x0c, 0x1c, 0x48), new(0x24, 0x60, 0xa8), 4, 0, 0);
        canvas.Warm(Window, 0, 24, 100, Firelight.Cold, 1);

        // It shivers a little.
        canvas.Save();
        // Shifts and enlarges all that belongs to the flame by 1.34, face included, until Restore.
        // The numbers up to there are in the flame's own space.
        canvas.Place(0, -14, 0, 1.34f);
        canvas.Body("M4 -34 C10 -14 40 2 36 30 C34 50 16 56 0 56 C-16 56 -36 50 -36 28 C-36 12 -22 4 -20 -12 C-12 -6 -10 0 -8 4 C-10 -12 -4 -24 4 -34 Z", new(0xd8, 0xf4, 0xff), new(0x50, 0xa8, 0xf0), 0, 0, 0);
        canvas.Body("M2 -8 C8 4 24 14 22 32 C20 46 12 50 0 50 C-12 50 -22 46 -22 32 C-22 20 -12 14 -10 4 C-4 8 -2 0 2 -8 Z", SKColors.White, new(0xc0, 0xea, 0xff), 0, 0, 0);
        canvas.Look(-15, 24, 11, new(0x38, 0x70, 0xd0), new(0.05f, 0.1f), (0.24f, new(0xd0, 0xf0, 0xff)), -8, glow: 0);
        canvas.Look(15, 24, 11, new(0x38, 0x70, 0xd0), new(-0.05f, 0.1f), (0.24f, new(0xd0, 0xf0, 0xff)), 8, glow: 0);
        foreach (var side in new[] { -1, 1 }) canvas.Glow(side * 25, 36, 10, new(0xc0, 0x90, 0xff), 0.6f);
        Line(canvas, "M-6 42 q3 -4 6 0 q3 4 6 0", 2.6f, new(0x30, 0x60, 0xb0));
        canvas.Restore();
        // The frame is drawn after the flame, so its lines lie over the flame's edges.
        Line(canvas, "M-62 -31 C-40 -42 40 -42 62 -31 M-62 -31 L-58 58 H58 L62 -31", 5, shade.Darker(0.35f));
        Line(canvas, "M-58 -29 L-55 55 H55 L58 -29", 2, new(0xc0, 0xec, 0xff, 0xc0));
        // A second glow, over flame and frame, lets the light spill out onto the stone.
        canvas.Glow(0, 20, 120, Firelight.Cold, 0.45f);

        // Cold runs over the sill like water.
        foreach (var (x, y, wide) in new[] { (0f, 72f, 90f), (-30, 96, 70), (34, 104, 74), (0, 150, 120), (-70, 184, 110), (70, 186, 110) }) FlatGlow(canvas, x, y, wide, 0.2f, new(0x9c, 0xdc, 0xff), 0.5f);

        // The roof's corners turn up, as on a temple.
        Stone("M0 -182 C10 -166 18 -152 20 -140 C50 -110 96 -88 146 -78 C150 -66 144 -54 134 -50 C80 -40 -80 -40 -134 -50 C-144 -54 -150 -66 -146 -78 C-96 -88 -50 -110 -20 -140 C-18 -152 -10 -166 0 -182 Z", 60);
        // Light from below on the underside of the eaves, which needs the roof to be painted
        // already.
        canvas.Warm("M-134 -50 C-80 -40 80 -40 134 -50 L120 -66 H-120 Z", 0, -30, 110, Firelight.Cold, 0.8f);
        // The seed is fixed, so each painting gives the same picture. The flecks at the end draw
        // from the same row of numbers, so another count of icicles would also move the flecks.
        var random = new Random(7);
        for (var i = 0; i < 15; i++)
        {
            // Fifteen icicles from x -126 to 126, longer towards the corners. In the middle the
            // factor is 0.35 and the length 16 to about 31; at the ends it is about 1.13, for up
            // to nearly 66.
            var (x, length) = (-126 + i * 18f, 16 + 44 * random.NextSingle() * (MathF.Abs(i - 7) / 9f + 0.35f));
            // The tops follow the curve of the eaves, from -50 at the ends to -45 in the middle.
            Icicle(x, -50 + 5 * (1 - MathF.Abs(i - 7) / 7f), length);
        }

        // These hang from the lower edge of the slab under the chamber, at 94, with lengths set by
        // hand.
        foreach (var (x, length) in new[] { (-62f, 30f), (-44, 16), (38, 18), (58, 38) }) Icicle(x, 94, length);
        // Comes after the icicles, so that the snow on the roof lies over whatever it meets.
        Snow("M-148 -80 C-96 -90 -52 -112 -22 -142 C-12 -160 -6 -172 0 -186 C6 -172 12 -160 22 -142 C52 -112 96 -90 148 -80 C150 -68 138 -64 128 -70 C118 -58 98 -60 90 -72 C78 -60 58 -64 50 -78 C36 -62 8 -64 0 -80 C-12 -62 -38 -64 -48 -80 C-58 -64 -80 -60 -90 -72 C-100 -58 -120 -58 -128 -70 C-138 -64 -150 -68 -148 -80 Z");
        Snow("M-92 62 C-84 50 -64 54 -56 58 C-44 52 -30 58 -28 66 C-46 72 -84 72 -92 62 Z M52 66 C56 56 74 52 92 62 C84 72 60 74 52 66 Z");
        Snow("M-86 196 C-96 176 -66 168 -52 176 C-36 166 -14 172 -6 182 C10 174 34 170 44 178 C62 168 96 176 86 196 Z");
        // Somebody who climbed up here has left a pebble.
        canvas.Ball(66, 55, 8, new SKColor(0xc0, 0x9c, 0xa8), 2.4f);
        canvas.Ball(67, 45, 5.4f, new SKColor(0xa0, 0x90, 0xb4), 2.4f);
        // Sixteen flecks, spread over x -170 to 170 and y -128 to 192, each 4 to 10 in size.
        for (var i = 0; i < 16; i++) canvas.Glow((random.NextSingle() - 0.5f) * 340, (random.NextSingle() - 0.4f) * 320, 4 + random.NextSingle() * 6, SKColors.White, 0.8f);

        // Paints one block: the body, then stains in a lighter shade, then cold light over both.
        // The number passed in goes to Stains alone.
        void Stone(string outline, int seed)
        {
            canvas.Body(outline, stone, shade, 4, 12, 3.4f);
            canvas.Stains(outline, seed, 24, 0.4f, shade.Lighter(0.12f).WithAlpha(255));
            canvas.Warm(outline, 0, 20, 140, Firelight.Cold, 0.45f);
        }

        // A spike 14 wide at its top that narrows to a point at y + length.
        void Icicle(float x, float y, float length) =>
            canvas.Body($"M{x - 7} {y} C{x - 5} {y + length * 0.4f} {x - 2} {y + length * 0.7f} {x} {y + length} C{x + 2} {y + length * 0.7f} {x + 5} {y + length * 0.4f} {x + 7} {y} Z", SKColors.White, ice.Darker(0.12f), 1.8f, 0, 0);

        // A white body with a bluish shadow along the inside of its edge, then a faint cold light,
        // weaker than on stone: 0.25 against 0.45.
        void Snow(string outline)
        {
            canvas.Body(outline, SKColors.White, new(0xd0, 0xe0, 0xff), 2.6f, 0, 0);
            // The path holds native memory, so it is released as soon as the shadow is drawn.
            using (var drift = Brush.Path(outline)) canvas.InnerShadow(drift, 6, new(0x80, 0x98, 0xe0, 0xa0));
            canvas.Warm(outline, 0, 10, 120, Firelight.Cold, 0.25f);
        }
    }
}
