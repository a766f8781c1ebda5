/*
 * Paints bark, straw, trees and undergrowth. Bark, moss and thatch start from a full ground; the
 * others clear the canvas to transparent first, so whatever they leave unpainted stays open around
 * the plant. Both firs go through PaintFir, which builds its tiers with Needles, as the bough
 * does; the bush goes through PaintLeaves. Chance comes from generators with fixed seeds, so a
 * picture comes out the same again, but one more draw in the middle shifts everything that is
 * drawn from that generator afterwards.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Places;

/// <summary>Bark and leaves.</summary>
static class Woods
{
    /// <summary>
    /// Three tones from dark to light, one for each pass in Needles, which indexes them 0 to 2.
    /// Static fields are filled from top to bottom, so these stand before the pictures whose
    /// painters read them.
    /// </summary>
    static readonly uint[] s_green = [0x16282e, 0x2c4c46, 0x54806a], s_snowy = [0x2a4258, 0x50708c, 0x7c9cb4];

    public static readonly Surface Bark = new(116, 116, (canvas, area) =>
    {
        // The same colour twice gives an even ground, with no change of tone between its ends.
        canvas.Ground(area, 0x84685a, 0x84685a);
        canvas.Marks(area, 0x7c6054, 70, 0.4f, new(9, 60), 130);
        canvas.Marks(area, 0x4c3438, 34, 0.25f, new(3.4f, 66), 190);
        canvas.Marks(area, 0xac8870, 30, 0.2f, new(2, 34), 140);
    });

    public static readonly Surface Fir = new(116, 244, (canvas, area) => PaintFir(canvas, area, s_green, isSnowy: false));

    /// <summary>The same under snow: pads of it on each tier.</summary>
    public static readonly Surface SnowyFir = new(116, 244, (canvas, area) => PaintFir(canvas, area, s_snowy, isSnowy: true));

    public static readonly Surface Moss = new(52, 52, (canvas, area) =>
    {
        canvas.Ground(area, 0x6c8c74, 0x6c8c74);
        canvas.Marks(area, 0x608068, 70, 0.3f, new(9, 6), 120);
    });

    public static readonly Surface Bush = new(116, 52, (canvas, area) => PaintLeaves(canvas, area, [0x1c3434, 0x385c4c, 0x6c9470]));

    public static readonly Surface Grass = new(116, 52, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        var random = new Random(6);
        // Tall dark blades first, short light ones last, so that the light ones stand in front and
        // the dark ones show above them.
        foreach (var (color, count, height) in new[] { (0x28443cu, 60, 40f), (0x4c7058u, 46, 32f), (0x88a878u, 26, 24f) })
        {
            for (var i = 0; i < count; i++)
            {
                var x = area.Left + 4 + random.NextSingle() * (area.Width - 8);
                // 1 in the middle and 0 at the sides. As x keeps 4 away from the sides, the lowest
                // value is about 0.07, whose root is 0.26: blades there reach about a quarter of
                // their height, and the root never meets a negative number.
                var edge = 1 - MathF.Abs((x - area.MidX) / area.Width * 2);
                canvas.Line(x, area.Bottom + 4, x + random.Next(-9, 10), area.Bottom - height * (0.35f + 0.65f * random.NextSingle()) * MathF.Sqrt(edge), 2.2f, Strokes.Rgb(color));
            }
        }
    });

    /// <summary>Straw on roofs, in layers.</summary>
    public static readonly Surface Thatch = new(116, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0xe4b078, 0xc08c58);
        canvas.Marks(area, 0xcc9c64, 260, 0.4f, new(2.2f, 34), 130);
        // Four layers, 29 apart on a height of 116. The shadow lies above each layer's line and
        // the straws are drawn over it, so the upper layer seems to hang over the lower one.
        for (var row = 0; row < 4; row++)
        {
            var y = area.Top + row * area.Height / 4;
            canvas.Block(area.Left - 6, y - 4, area.Width + 12, 4, new(0x48, 0x2c, 0x28, 120));
            // Forty straws at 2.9 fill 116 exactly. The remainders stand in for chance: the foot
            // leans -1, 0 or 1, and ends 2 to 8 below the line. Straw 1 leans 0 and ends at 2 + 5
            // = 7. Each third straw is light and leans -1.
            for (var i = 0; i < 40; i++) canvas.Line(area.Left + i * 2.9f, y - 5, area.Left + i * 2.9f + i * 7 % 3 - 1, y + 2 + i * 5 % 7, 1.8f, Strokes.Rgb(i % 3 == 0 ? 0xf8cc90u : 0xc48c58u));
        }
    });

    /// <summary>Trunks before a light that is as large as a town. It fades on all sides.</summary>
    public static readonly Surface Gold = new(244, 150, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        canvas.Save();
        // The light is drawn round its own origin and squeezed, which makes an ellipse of 118 to
        // the sides and about 97 upwards. It fades out within the 122 to each side and the 102
        // above. Below, 48 is only about half the way out, so there the light still is strong at
        // the edge.
        canvas.Translate(area.MidX, area.Bottom - 48);
        canvas.Scale(1, 0.82f);
        using (var light = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(default, 118,
                [Strokes.Rgb(0xfff2b8), Strokes.Rgb(0xffc858), new(0xf0, 0x94, 0x40, 0xf0), new(0xb0, 0x54, 0x50, 0x90), new(0x50, 0x30, 0x70, 0)], [0, 0.3f, 0.56f, 0.8f, 1], SKShaderTileMode.Clamp),
        }) canvas.DrawPaint(light);
        // The trunks are placed in the area's own measures, so the shift and the squeeze have to
        // end here.
        canvas.Restore();
        // The middle of each trunk and half its width. The widest gap, 92 to 146, leaves the
        // brightest part near 122 open.
        foreach (var (x, half) in new[] { (44f, 5f), (70, 8), (92, 3), (146, 4), (168, 9), (196, 5) })
        {
            // Their upper ends are lost in the dark.
            using var outline = new SKPathBuilder();
            outline.MoveTo(area.Left + x - half, area.Top - 6);
            outline.LineTo(area.Left + x + half, area.Top - 6);
            outline.LineTo(area.Left + x + half, area.Bottom - 34);
            // From 34 above the lower edge the sides curve outwards to 1.9 times the half width,
            // so a trunk with 9 ends in roots 17.1 to each side.
            outline.QuadTo(area.Left + x + half, area.Bottom - 16, area.Left + x + half * 1.9f, area.Bottom - 10);
            outline.LineTo(area.Left + x - half * 1.9f, area.Bottom - 10);
            outline.QuadTo(area.Left + x - half, area.Bottom - 16, area.Left + x - half, area.Bottom - 34);
            using var trunk = outline.Detach();
            // The gradient starts with no opacity at the top and is full at the foot, so the trunk
            // melts away upwards.
            canvas.Fill(trunk, Brush.Down(area, new(0x1c, 0x1c, 0x44, 0), new(0x38, 0x20, 0x40, 0xd0), new(0x6c, 0x34, 0x34, 0xff)));
        }
    }) { Shines = true };

    /// <summary>Pale green caps with a light of their own.</summary>
    public static readonly Surface Mushrooms = new(52, 52, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        foreach (var (x, y, size) in new[] { (14f, 26f, 9f), (37, 32, 7), (26, 14, 11) })
        {
            // The stem starts in the middle of the cap and is drawn first, so the cap hides its
            // upper end.
            canvas.Line(area.Left + x, area.Top + y, area.Left + x - 1, area.Bottom + 4, size * 0.4f, Strokes.Rgb(0x98c8b8));
            canvas.Dot(area.Left + x, area.Top + y, size, size * 0.62f, Strokes.Rgb(0x58b8a8));
            canvas.Dot(area.Left + x - size * 0.1f, area.Top + y - size * 0.16f, size * 0.74f, size * 0.36f, Strokes.Rgb(0xa8f4dc));
        }
    }) { Shines = true };

    /// <summary>Red spider lilies.</summary>
    public static readonly Surface Lilies = new(116, 52, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        for (var i = 0; i < 6; i++)
        {
            // Flowers stand 18 apart, with 13 free at both sides: 13 + 5 * 18 = 103. The remainder
            // scatters their heights without chance: 0, 7, 3, 10, 6 and 2 below the highest.
            var (x, y) = (area.Left + 13 + i * 18, area.Top + 15 + i * 7 % 11);
            canvas.Line(x + 2, area.Bottom + 4, x, y, 2, Strokes.Rgb(0x4c7058));
            for (var petal = 0; petal < 9; petal++)
            {
                // The angle runs from half a turn to a whole one, where the sine is zero or
                // negative, which is upwards on the canvas. With the 3 added below, petal 4 ends 7
                // above the heart, while petals 0 and 8 end 3 below it and droop.
                var (sin, cos) = MathF.SinCos((petal / 8f + 1) * MathF.PI);
                canvas.Line(x, y, x + cos * 10, y + sin * 10 + 3, 2, Strokes.Rgb(petal % 2 == 0 ? 0xe8403cu : 0xff7058u));
            }
        }
    });

    /// <summary>The forest behind the single trees.</summary>
    public static readonly Surface Treeline = new(244, 116, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        // A closed strip behind the feet of the trees. It spans 8 more than the picture on either
        // side.
        canvas.Block(area.Left - 8, area.Top + 78, 260, 50, Strokes.Rgb(0x2c4854));
        var random = new Random(2);
        for (var i = 0; i < 26; i++)
        {
            // Trees stand about 9.4 apart and are 14 to 22 wide at the foot, so neighbours
            // overlap. Their tips lie 4 to 47 below the top. The order of the two draws matters:
            // the tip takes the first, the width the second.
            var (x, top, half) = (area.Left + (i + 0.5f) * area.Width / 26, area.Top + 4 + random.Next(44), 7f + random.Next(5));
            using var tree = Brush.Polygon(new(x, top), new(x + half, area.Bottom), new(x - half, area.Bottom));
            canvas.Fill(tree, Strokes.Rgb(i % 2 == 0 ? 0x34545eu : 0x284450u));
        }
    });

    /// <summary>A bough that hangs from a trunk, its root at the left.</summary>
    public static readonly Surface Bough = new(116, 52, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        canvas.Line(area.Left - 4, area.Top + 10, area.Right - 12, area.Top + 24, 3, Strokes.Rgb(0x3a2c30));
        // The needles start where the wood does and sink by 15 along 108, close to the line above,
        // which sinks by 14. Over three passes they are 150, 100 and 50.
        Needles(canvas, new(4), s_green, area.Left, area.Top + 10, area.Width - 8, 15, 30, 150);
    });

    static void PaintFir(SKCanvas canvas, SKRect area, uint[] colors, bool isSnowy)
    {
        const int Tiers = 14;

        canvas.Clear(SKColors.Transparent);
        canvas.Line(area.MidX, area.Top + 12, area.MidX, area.Bottom + 6, 6, Strokes.Rgb(0x2c2430));
        // From the lowest tier to the highest, as later strokes cover earlier ones.
        for (var tier = Tiers - 1; tier >= 0; tier--)
        {
            // Each tier hangs over the one below.
            var part = (tier + 0.4f) / Tiers;
            // The half width grows from about 7.5 at the tip to 54 at the lowest tier, of the 58
            // there are. The 40 taken off the height leaves room for the droop and the needles of
            // that tier.
            var (y, reach) = (area.Top + 4 + part * (area.Height - 40), 5 + MathF.Pow(part, 0.85f) * (area.Width / 2 - 7));
            // A generator for each tier keeps a change in one from altering the others. Snow draws
            // from it only after the needles, so both firs have the same needles in different
            // colours.
            var random = new Random(tier);
            foreach (var side in new[] { -1, 1 })
                Needles(canvas, random, colors, area.MidX, y, side * reach * (0.86f + 0.14f * random.NextSingle()), 4 + reach * 0.26f, 12 + part * 15, 14 + (int)(reach * 1.1f));
            if (!isSnowy) continue;

            // Four pads on the top tier, ten on the lowest. They sink with their distance from the
            // trunk, as the boughs do, and the next tier's needles then hang over them.
            for (var i = 0; i < 4 + tier / 2; i++)
            {
                var aside = (random.NextSingle() * 2 - 1) * reach * 0.84f;
                var (x, top) = (area.MidX + aside, y + 1 + MathF.Abs(aside) * 0.3f + random.NextSingle() * 5);
                var (width, height) = (3 + random.NextSingle() * (3 + part * 6), 2.4f + part * 3);
                // The bluish pad lies 1.6 lower than the white one, which is smaller, and so
                // remains as a shaded rim beneath it.
                canvas.Dot(x, top + 1.6f, width, height, Strokes.Rgb(0xa8bcdc));
                canvas.Dot(x, top, width * 0.9f, height * 0.8f, Strokes.Rgb(0xf4f8ff));
            }
        }
    }

    // Long dark ones first, short light ones last.
    static void Needles(SKCanvas canvas, Random random, uint[] colors, float x, float y, float reach, float droop, float length, int count)
    {
        for (var pass = 0; pass < 3; pass++)
        {
            // The passes draw all, two thirds and one third of the count, in whole numbers: 22
            // gives 22, 14 and 7. The dark ground stays visible between the few light needles.
            for (var i = 0; i < count * (3 - pass) / 3; i++)
            {
                // The root moves needles outwards: half of them start beyond 0.71 of the reach,
                // where the tip would else look bare.
                var along = MathF.Sqrt(random.NextSingle());
                var (fromX, fromY) = (x + reach * along, y + droop * MathF.Pow(along, 1.5f) - pass * 1.2f);
                // Later passes are shorter, by factors of 1, 0.7 and 0.4, and needles at the tip
                // keep 0.55 of the length they would have at the trunk.
                var hang = length * (1 - 0.3f * pass) * (0.5f + 0.5f * random.NextSingle()) * (1 - 0.45f * along);
                // A negative reach builds the left side; its sign makes the needles lean outwards
                // there too.
                canvas.Line(fromX, fromY, fromX + MathF.Sign(reach) * random.NextSingle() * 5, fromY + hang, 2.3f, Strokes.Rgb(colors[pass]));
            }
        }
    }

    static void PaintLeaves(SKCanvas canvas, SKRect area, uint[] colors)
    {
        canvas.Clear(SKColors.Transparent);
        var random = new Random(12);
        // Index of the colour, number, lower limit as a share of the height, and size. The limit
        // rises with each pass, so dark leaves go down to the foot and light ones stay near the
        // crown.
        foreach (var (color, count, low, size) in new[] { (0, 110, 1f, 7f), (1, 84, 0.8f, 5.6f), (2, 46, 0.55f, 4.4f) })
        {
            for (var i = 0; i < count; i++)
            {
                var across = random.NextSingle() * 2 - 1;
                // The outline of the crown, as a share of the height from the top: 0.12 in the
                // middle, more to the sides, with a wave on it.
                var top = 0.12f + 0.5f * across * across + 0.14f * MathF.Sin(across * 9);
                var y = top + (low - top) * random.NextSingle();
                // Where the outline lies below this pass's limit, the range turns round and y
                // falls above the crown. At across = 1 the outline is about 0.68, so the last
                // pass, with 0.55, leaves nothing there.
                if (y < top) continue;

                canvas.Save();
                canvas.Translate(area.MidX + across * (area.Width / 2 - 8), area.Top + y * area.Height);
                // Chance turns a leaf by up to 50 degrees, and its place adds up to 40, so leaves
                // at the two sides lean opposite ways. Save and Restore keep these turns from
                // adding up.
                canvas.RotateDegrees(random.Next(-50, 50) + across * 40);
                canvas.Dot(0, 0, size * 0.55f, size, Strokes.Rgb(colors[color]));
                canvas.Restore();
            }
        }
    }
}
