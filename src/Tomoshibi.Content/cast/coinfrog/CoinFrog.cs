/*
 * Paints the frog as a flat picture, from back to front, so that each shape covers part of the
 * ones before it. Paint starts with the loose coins and the legs, goes on to trunk, belly, warts
 * and eyes, and ends with the mouth, the coin in it, the hands and a glint. Shapes that come in
 * pairs are drawn once and mirrored, or placed by a signed x. The local function Coin draws both
 * the coins on the ground and the one in the mouth.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>It has eaten so much money that it is half asleep. The last coin didn't fit in any more.</summary>
sealed partial class CoinFrog() : Monster(3000900, "福蛙")
{
    public override void Paint(SKCanvas canvas)
    {
        SKColor skin = new(0x9c, 0xd8, 0x5c), shade = new(0x24, 0x68, 0x50), belly = new(0xff, 0xf4, 0xc8), bellyShade = new(0xd0, 0xa8, 0x68);
        // These lie almost flat, at 0.36 of their height, and come first so that the legs and
        // trunk cover them where they meet.
        foreach (var (x, y) in new[] { (-160f, 168f), (-136, 176), (150, 166), (168, 176) }) Coin(x, y, 24, 0.36f);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            // A scale of -1 flips the drawing to the other side. Save and Restore keep the flip
            // from reaching the next turn of the loop or the trunk.
            canvas.Scale(side, 1);
            // Thigh, and a foot with round toes.
            canvas.Body("M84 60 C140 40 176 84 170 128 C166 160 140 176 112 176 C84 160 72 100 84 60 Z", skin, shade, 4, 16, 4);
            canvas.Gleam("M146 74 C160 90 164 110 160 130", 8, SKColors.White.WithAlpha(150), 1);
            canvas.Body("M96 166 C120 152 150 160 170 172 C180 170 188 180 178 186 C168 190 156 186 150 184 C146 194 130 194 126 186 C118 194 102 192 100 184 C90 182 88 172 96 166 Z", skin, shade, 3, 6, 3);
            canvas.Restore();
        }

        // One outline serves twice, for the body and for the warm light on it, so the two can't
        // drift apart.
        const string Trunk = "M0 -66 C92 -66 142 -10 138 70 C134 150 72 184 0 184 C-72 184 -134 150 -138 70 C-142 -10 -92 -66 0 -66 Z";
        canvas.Body(Trunk, skin.Lighter(0.12f), shade, 4, 26, 5);
        canvas.Warm(Trunk, 0, 200, 150, Palette.Flame, 0.35f);
        const string Belly = "M-96 66 C-60 84 60 84 96 66 C104 130 52 176 0 176 C-52 176 -104 130 -96 66 Z";
        canvas.Body(Belly, belly, bellyShade, 0, 14, 0);
        Line(canvas, "M-78 112 C-40 126 40 126 78 112 M-62 140 C-30 152 30 152 62 140", 2.6f, bellyShade.WithAlpha(200));
        // What it has eaten shows.
        foreach (var (x, y) in new[] { (-38f, 140f), (34, 146), (0, 128) })
        {
            using var coin = Brush.Circle(x, y, 17);
            // Drawn with an alpha of 0x70, so the belly shows through and the coins seem to lie
            // beneath the skin.
            canvas.Stroke(coin, 3, new(0xe0, 0xa0, 0x48, 0x70));
            canvas.Glow(x, y, 26, Palette.Flame, 0.35f);
        }

        foreach (var (x, y, size) in new[] { (-112f, 14f, 9f), (-122, 38, 6), (-98, -10, 6), (112, 16, 8), (124, 40, 6), (96, -12, 5), (-18, -48, 6), (12, -52, 8), (32, -44, 5) })
        {
            using var wart = Brush.Circle(x, y, size);
            canvas.Fill(wart, shade.Lighter(0.2f).WithAlpha(150));
            // The light sits up and to the right of each wart and grows with it: a wart of 9 has
            // its light 2.7 across and 3.6 up.
            canvas.Glow(x + size * 0.3f, y - size * 0.4f, size * 0.8f, SKColors.White, 0.6f);
        }

        foreach (var x in new[] { -66f, 66 })
        {
            using var lid = Brush.Circle(x, -76, 45);
            canvas.Body(lid, skin.Lighter(0.25f), skin.Darker(0.3f), 4, 5, 4);
            // The signs of x turn both pupils towards the middle. The two eyes also get different
            // values, 0.3 and 0.44, so the face isn't quite even.
            canvas.Look(x, -78, 31, new(0xff, 0xc0, 0x38), new(x > 0 ? -0.1f : 0.1f, 0.3f), (x > 0 ? 0.3f : 0.44f, skin.Darker(0.06f)), x > 0 ? 4 : -4, 1.15f, 0.25f);
            canvas.Gleam($"M{x - 30} -100 C{x - 20} -116 {x} -118 {x + 14} -112", 8, SKColors.White.WithAlpha(190), 0.8f);
        }

        foreach (var side in new[] { -1, 1 }) canvas.Glow(side * 92, 0, 28, new(0xff, 0x90, 0x70), 0.45f);
        // Its smile is as wide as it is.
        canvas.Gleam("M-116 -10 C-72 72 72 72 116 -10", 12, shade.Darker(0.6f));
        Line(canvas, "M-119 -14 C-112 -14 -106 -10 -104 -2 M119 -14 C112 -14 106 -10 104 -2", 4, shade.Darker(0.5f));
        // Wet, always.
        canvas.Gleam("M-118 36 C-122 70 -110 110 -84 138", 9, SKColors.White.WithAlpha(130), 1.5f);
        canvas.Gleam("M-84 -34 C-98 -24 -106 -16 -112 -2", 10, SKColors.White.WithAlpha(170), 1);
        canvas.Dot(-117, 12, 4, 5, SKColors.White.WithAlpha(180));
        canvas.Gleam("M-40 -46 C-20 -54 10 -56 44 -48", 9, SKColors.White.WithAlpha(150), 1.5f);
        Line(canvas, "M-10 -20 l4 5 M10 -20 l-4 5", 4, shade.Darker(0.4f));
        // Its lip holds it.
        using var below = Brush.Path("M-116 -10 C-72 72 72 72 116 -10 V200 H-116 Z");
        // The path is the smile's own curve closed far below the body, so what is drawn here shows
        // only under the mouth. At the middle the curve lies near y 52, while the coin reaches up
        // to 18; that upper part is cut away.
        canvas.Within(below, _ =>
        {
            // The dark disc is 5 wider than the coin and leaves a shadow around it.
            using (var gap = Brush.Circle(0, 62, 49)) canvas.Fill(gap, shade.Darker(0.6f));
            Coin(0, 62, 44, 1);
        });

        // Both lip lines come after the coin, as they have to run across it.
        canvas.Gleam("M-58 34 C-30 55 30 55 58 34", 9, shade.Darker(0.6f));
        canvas.Gleam("M-50 26 C-26 42 26 42 50 26", 5, skin.Lighter(0.5f).WithAlpha(170));
        // The hands follow the belly and the coin, so that they lie on top.
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            canvas.Body("M112 64 C132 84 120 124 92 138 C86 150 66 148 68 138 C54 142 48 128 60 124 C48 120 52 108 64 110 C84 108 92 92 90 74 Z", skin.Lighter(0.05f), shade, 3.4f, 9, 3);
            canvas.Restore();
        }

        canvas.Glow(-26, 66, 26, SKColors.White, 0.9f);
        using (var star = Brush.Star(-26, 66, 17, 3.4f, 4)) canvas.Fill(star, SKColors.White);

        // Draws in a space where the coin's radius is 36 and lets the canvas scale it, so line
        // widths shrink and grow too. The value flat squeezes only the height: size 24 with flat
        // 0.36 gives a half width of 24 and a half height of about 8.6.
        void Coin(float x, float y, float size, float flat)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(size / 36, size / 36 * flat);
            using var coin = Brush.Circle(0, 0, 36);
            // A coin seen at a slant also shows the sides of its edge. They go first, so that the
            // face covers their upper ends.
            if (flat < 1) canvas.Stroke("M-36 0 V18 M36 0 V18", 3, Palette.BrassDark);
            canvas.Shadow(coin, 5, flat < 1 ? 20 : 4, 190);
            canvas.Fill(coin, Brush.Across(coin.Bounds, Palette.BrassLight, Palette.Brass, Palette.BrassDark));
            canvas.BrassEdge(coin, 6);
            canvas.Body("M-10 -10 H10 V10 H-10 Z", new(0x5c, 0x30, 0x18), new(0x30, 0x18, 0x14), 2, 0, 0);
            canvas.Stroke("M-10 -10 H10 V10 H-10 Z", 2.4f, Palette.BrassLight);
            // Only a coin seen from the front carries signs. They stand above and below the hole,
            // which reaches 10 each way.
            if (flat >= 1)
            {
                Writing.Write(canvas, "福", 0, -20, 14, new(0x60, 0x38, 0x18), SKColors.Transparent);
                Writing.Write(canvas, "来", 0, 21, 14, new(0x60, 0x38, 0x18), SKColors.Transparent);
            }

            canvas.Restore();
        }
    }
}
