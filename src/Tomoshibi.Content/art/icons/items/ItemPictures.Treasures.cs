/*
 * Paints peaches, wooden tallies, coins, a metal bust, a paper ticket and a key, each round (0, 0)
 * and from back to front. The two peaches share an outline, a colour and the Cleft, and differ in
 * their gold. Figurine draws an ordinary portrait into a layer and lets the colour filter from
 * Metallic turn it into metal when the layer closes. Where a method tilts the canvas, things
 * painted after the restore are placed in upright coordinates, so their positions have to be
 * matched to the tilted ones by hand.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What is paid with.</summary>
static partial class ItemPictures
{
    /// <summary>
    /// Shared by Peach and PaidPeach. The Cleft, the leaves at y -96 and the gold band are placed
    /// by its numbers, so a change here moves none of them along.
    /// </summary>
    const string PeachOutline = "M0 -96 C40 -134 128 -104 130 -4 C128 76 56 128 4 152 C-52 130 -128 78 -130 -4 C-128 -104 -40 -134 0 -96 Z";

    static readonly SKColor s_peach = new(0xff, 0x6c, 0x94);

    public static void Peach(SKCanvas canvas)
    {
        canvas.Glow(0, 10, 190, s_peach, 0.7f);
        using var stone = Brush.Path(PeachOutline);
        canvas.CutStone(stone, s_peach, 10, 0.54f, 6);
        Cleft(canvas);
        canvas.Glow(8, 34, 82, Palette.FlameHeart, 0.9f);
        canvas.At(0, -96, 1, static stalk => stalk.Leaves(Matter.Leaf));
        canvas.Glint(-62, -52, 40);
    }

    static void Cleft(SKCanvas canvas)
    {
        // A groove made of two lines: a wide dark one, and a thin white one about 6 to its right,
        // as if light caught the far edge.
        Line(canvas, "M0 -90 C-40 -44 -46 40 2 146", 9, s_peach.Shaded(0.35f).WithAlpha(150), 3);
        Line(canvas, "M6 -88 C-32 -42 -38 40 6 142", 4, SKColors.White.WithAlpha(150), 1);
    }

    /// <summary>One that was paid for: bound in gold.</summary>
    static void PaidPeach(SKCanvas canvas)
    {
        canvas.Glow(0, 10, 196, Matter.Gold, 0.8f);
        using var stone = Brush.Path(PeachOutline);
        canvas.CutStone(stone, s_peach, 10, 0.54f, 6);
        Cleft(canvas);
        canvas.Glow(8, 20, 80, Palette.FlameHeart, 0.9f);
        // The band ends at 126 on either side, just within the peach, whose outline reaches 130.
        // It follows the Cleft and the glow so that it lies over both.
        canvas.Metal("M-126 34 C-60 66 60 66 126 34 C122 50 116 62 108 74 C52 98 -52 98 -108 74 C-116 62 -122 50 -126 34 Z", Matter.Gold);
        canvas.Metal("M0 34 L40 70 L0 112 L-40 70 Z", Matter.Gold);
        // Blue in spite of its name.
        using (var ruby = Brush.Path("M0 50 L22 70 L0 94 L-22 70 Z")) canvas.CutStone(ruby, new(0x50, 0xa8, 0xf0), 4, 0.5f, 3);
        canvas.At(0, -96, 1, static stalk => stalk.Leaves(Matter.Gold));
        canvas.Glint(-62, -52, 40);
        canvas.Glint(96, 54, 26);
    }

    static void Tally(SKCanvas canvas)
    {
        canvas.Glow(0, 10, 180, Palette.Flame, 0.4f);
        // From back to front, each tally with its turn, its shift and how much it is darkened. The
        // last has a tone of 0 and is the one that gets the writing.
        foreach (var (turn, x, tone) in new[] { (-19f, -52f, 0.3f), (15, 56, 0.18f), (-2, 2, 0) })
        {
            canvas.Save();
            canvas.Translate(x, 10);
            canvas.RotateDegrees(turn);
            using var wood = Brush.Path("M-30 -126 H30 L50 -100 V112 C50 122 44 128 34 128 H-34 C-44 128 -50 122 -50 112 V-100 Z");
            canvas.Wood(wood, new SKColor(0xe0, 0xa4, 0x60).Shaded(tone), 6);
            canvas.Metal("M-30 -126 H30 L50 -100 V-84 H-50 V-100 Z", Matter.Gold, 4);
            using var hole = Brush.Circle(0, -100, 9);
            canvas.Fill(hole, new SKColor(0x30, 0x1c, 0x18));
            canvas.Restore();
        }

        canvas.Save();
        // Must repeat the shift and turn of the last tally, (2, 10) and -2 degrees, or the writing
        // would slide off the wood.
        canvas.Translate(2, 10);
        canvas.RotateDegrees(-2);
        Writing.Write(canvas, "雲", 0, 12, 82, new(0x9c, 0x20, 0x1c), new(0xf8, 0xd8, 0x9c));
        Line(canvas, "M-28 76 C-10 64 0 88 14 76 C22 68 30 76 32 82", 7, new(0x9c, 0x20, 0x1c));
        canvas.Restore();
        // Drawn without the tilt, so its start is worked out: the front tally's hole, at (0, -100)
        // on the wood, comes to about (-1.5, -90), and (4, -92) is within its radius of 9. The far
        // end meets the tassel.
        canvas.Silk("M4 -92 C-34 -156 -70 -150 -60 -118 M4 -92 C20 -150 76 -170 84 -134 C88 -112 100 -104 112 -96", 10, new(0xe0, 0x38, 0x38));
        canvas.Tassel(114, -100, 76, new(0xe0, 0x38, 0x38));
    }

    /// <summary>Money of another world: coins and no charm.</summary>
    static void Yen(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 170, Matter.Silver, 0.5f);
        // The coin behind comes first; the second covers most of it.
        foreach (var (x, y) in new[] { (34f, 40f), (-8, -12) })
        {
            canvas.At(x, y, 1, static coin =>
            {
                using var rim = Brush.Circle(0, 0, 116);
                coin.Metal(rim, Matter.Silver, 6);
                using var teeth = Brush.Circle(0, 0, 108);
                // Has a paint of its own because Stroke sets round caps: at a width of 7 they
                // would add 3.5 to both ends of each dash and close the gaps of 7. The notches run
                // from 104.5 to 111.5, between the field at 94 and the rim at 116.
                using var notches = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 7, Color = Matter.Silver.Shaded(0.6f), PathEffect = SKPathEffect.CreateDash([4, 7], 0) };
                coin.DrawPath(teeth, notches);
                using var field = Brush.Circle(0, 0, 94);
                coin.Fill(field, Brush.Across(field.Bounds, Matter.Silver.Shaded(0.35f), Matter.Silver, Matter.Silver.Lighter(0.6f)));
                coin.Stroke(field, 4, Matter.Silver.Shaded(0.7f));
                const string Sign = "M-44 -60 L0 0 L44 -60 M0 0 V64 M-40 8 H40 M-40 36 H40";
                // The same sign in white, moved by (3, 4) and painted first, looks like a lit edge
                // below the dark one.
                coin.At(3, 4, 1, static low => Line(low, Sign, 19, SKColors.White.WithAlpha(190)));
                Line(coin, Sign, 17, new(0x34, 0x3c, 0x64));
            });
        }

        canvas.Glint(-70, -76, 36);
    }

    /// <summary>The little helper, cast in metal.</summary>
    public static void Figurine(SKCanvas canvas, SKColor metal) => Figurine(canvas, metal, 0);

    /// <param name="rarity">The dearer, the finer is what it stands on.</param>
    static void Figurine(SKCanvas canvas, SKColor metal, int rarity)
    {
        // Rarity 3 alone has the strong glow and a second glint, while the stands are split
        // differently: wood below 2, dark at 2, lacquer for the rest.
        canvas.Glow(0, -10, 180, metal, rarity == 3 ? 0.9f : 0.5f);
        using var tone = Metallic(metal);
        canvas.Save();
        // A bust has no arms, which the picture's edge would cut off, and no pack.
        using var bust = Brush.Path("M-200 -200 H200 V-24 H90 C92 20 86 60 78 82 C86 94 92 108 94 122 H-66 C-68 74 -102 58 -200 56 Z");
        canvas.ClipPath(bust, antialias: true);
        // All that follows is painted into a layer, and the filter works on the finished portrait
        // when the layer is restored.
        canvas.SaveLayer(new(-200, -200, 200, 122), tone);
        // Moves the portrait's frame, -230 to 184 in height, to about -197 to 118, so that its
        // lower end falls behind the stand.
        canvas.Translate(8, -22);
        canvas.Scale(0.76f);
        Portraits.Draw(canvas, new(-200, -230, 200, 184), Cast.Shifu, Crop.Card, pose: Pose.InStories);
        // Closes the layer, which applies the metal and drops the shift and scale; the next one
        // drops the clip. Both are needed before the stand, which reaches below the clip's end at
        // y 122.
        canvas.Restore();
        canvas.Restore();
        if (rarity < 2)
        {
            canvas.Wood("M-108 114 H108 L124 158 H-124 Z", new(0x94, 0x5c, 0x3c));
            return;
        }

        canvas.Solid("M-112 112 H112 L132 166 H-132 Z", rarity == 2 ? new(0x40, 0x3c, 0x60) : Matter.Lacquer);
        canvas.Metal("M-118 106 H118 V122 H-118 Z", metal, 4);
        Line(canvas, "M-96 144 C-80 128 -64 160 -48 144 C-32 128 -16 160 0 144 C16 128 32 160 48 144 C64 128 80 160 96 144", 5, metal.Lighter(0.35f));
        canvas.Glint(-46, -130, rarity * 11);
        if (rarity == 3) canvas.Glint(104, 112, 30);
    }

    /// <summary>Turns light and shade into a metal's: it is brightest beside its darkest parts.</summary>
    static SKPaint Metallic(SKColor metal)
    {
        (float At, SKColor Tone)[] tones =
        [
            (0, metal.Shaded(0.9f)), (0.2f, metal.Shaded(0.66f)), (0.36f, metal.Shaded(0.36f)), (0.48f, metal.Lighter(0.06f)),
            (0.58f, metal.Lighter(0.24f)), (0.68f, metal.Shaded(0.08f)), (0.82f, metal.Lighter(0.1f)), (0.92f, metal.Lighter(0.4f)), (1, metal.Lighter(0.9f)),
        ];
        // One table for each channel, indexed by brightness. The one for alpha maps each value to
        // itself, so soft edges stay soft.
        var (clear, red, green, blue) = (new byte[256], new byte[256], new byte[256], new byte[256]);
        for (var i = 0; i < 256; i++)
        {
            // Finds the first tone at or above this brightness. The last tone must stay at 1:
            // otherwise the brightest values would find none, and the index of -1 would throw.
            var next = Array.FindIndex(tones, tone => tone.At >= i / 255f);
            var (from, to) = (tones[Math.Max(next - 1, 0)], tones[next]);
            // For i = 128 the brightness is 0.502, between the tones at 0.48 and 0.58, so the
            // share is 0.22. At i = 0 both ends are the same tone, and the check avoids dividing
            // by zero.
            var color = Palette.Mix(from.Tone, to.Tone, to.At > from.At ? (i / 255f - from.At) / (to.At - from.At) : 0);
            (clear[i], red[i], green[i], blue[i]) = ((byte)i, color.Red, color.Green, color.Blue);
        }

        // The weights add up to 1, so white stays white. All three channels get the same grey,
        // which makes the tables pick one tone for all of them.
        using var grey = SKColorFilter.CreateColorMatrix([0.34f, 0.56f, 0.1f, 0, 0, 0.34f, 0.56f, 0.1f, 0, 0, 0.34f, 0.56f, 0.1f, 0, 0, 0, 0, 0, 1, 0]);
        using var colors = SKColorFilter.CreateTable(clear, red, green, blue);
        // Compose runs its second filter first: grey, then the tables. The other way round, each
        // channel would look up a tone by itself and bring in stray hues. The caller disposes the
        // paint.
        return new() { ColorFilter = SKColorFilter.CreateCompose(colors, grey) };
    }

    public static void Ticket(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 190, Palette.Flame, 0.7f);
        canvas.Save();
        canvas.RotateDegrees(-10);
        canvas.Translate(-4, 14);
        using var slip = Brush.Ticket(new(-82, -138, 82, 146), 22);
        canvas.Shadow(slip, 9, 8);
        canvas.Fill(slip, Brush.Across(slip.Bounds, new(0xff, 0xf8, 0xe4), Palette.Paper, new(0xe0, 0xb8, 0x80)));
        canvas.Save();
        canvas.ClipPath(slip, antialias: true);
        // Fibres in the paper, and the corner that has begun to burn.
        var random = new Random(5);
        for (var i = 0; i < 46; i++) Line(canvas, $"M{random.Next(-80, 70)} {random.Next(-136, 140)} q8 {random.Next(-7, 8)} {random.Next(10, 26)} 2", 1.6f, new(0xb0, 0x80, 0x50, 0x60));
        canvas.Glow(76, -132, 96, Palette.FlameEdge, 1);
        // The circle's centre lies just outside the slip's corner, so the clip leaves only a part
        // of it, and the last colour has no alpha, which lets the burn fade into the paper.
        using (var burnt = Brush.Circle(84, -142, 46)) canvas.Fill(burnt, SKShader.CreateRadialGradient(new(84, -142), 46, [new(0x28, 0x10, 0x14), new(0x68, 0x24, 0x18), new(0xc0, 0x58, 0x20, 0x00)], [0, 0.7f, 1], SKShaderTileMode.Clamp));
        canvas.Restore();
        // Waits for the clip to be gone, as half of the edge lies outside the slip.
        canvas.BrassEdge(slip, 9);
        using var seal = Brush.Circle(0, -56, 46);
        canvas.Stroke(seal, 5, new(0xb0, 0x28, 0x24));
        using var flame = Symbols.Flame(new(-32, -98, 32, -20));
        canvas.Fill(flame, Brush.Down(flame.Bounds, new(0xf0, 0x70, 0x30), new(0xb0, 0x20, 0x24)));
        Writing.Write(canvas, "召喚", 0, 36, 66, new(0x90, 0x1c, 0x1c), Palette.Paper);
        Line(canvas, "M-46 88 H46 M-34 108 H34", 6, new(0x90, 0x1c, 0x1c, 0xb0));
        canvas.Restore();
        // Upright again after the restore. The slip's upper right corner, (82, -138) on the paper,
        // is now at about (55, -136), and the flame is placed to burn there.
        canvas.Fire(56, -96, 92, new(0xff, 0x90, 0x30));
        foreach (var (x, y) in new[] { (106f, -130f), (92, -160), (28, -178), (120, -92) }) canvas.Glow(x, y, 13, Palette.FlameHeart);
    }

    public static void Key(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 170, Matter.Gold, 0.45f);
        // Painted before the key and the tag, which cover its two ends. It stops at (112, 22),
        // where the tag hangs from (110, 20).
        canvas.Silk("M66 -40 C60 10 100 -20 112 22", 9, new(0xe0, 0x38, 0x38));
        canvas.Save();
        canvas.RotateDegrees(38);
        // The second outline, the hole in the bow, runs against the direction of the first. With
        // the default winding fill that is what keeps it open.
        using var key = Brush.Path("M0 -170 C54 -170 78 -132 78 -98 C78 -64 52 -40 20 -32 V152 H-20 V136 H-66 V104 H-46 V92 H-20 V72 H-54 V42 H-20 V-32 C-52 -40 -78 -64 -78 -98 C-78 -132 -54 -170 0 -170 Z M0 -134 C-24 -134 -40 -118 -40 -98 C-40 -78 -24 -64 0 -64 C24 -64 40 -78 40 -98 C40 -118 24 -134 0 -134 Z");
        canvas.Metal(key, Matter.Gold, 6);
        canvas.Metal("M-28 -34 H28 V-16 H-28 Z M-26 4 H26 V20 H-26 Z", Matter.Gold, 4);
        Line(canvas, "M-60 -98 C-60 -140 -30 -152 0 -152", 6, SKColors.White.WithAlpha(190), 1);
        Line(canvas, "M-8 32 V140", 5, SKColors.White.WithAlpha(170), 1);
        using (var ruby = Brush.Circle(0, -164, 17)) canvas.CutStone(ruby, new(0xe0, 0x38, 0x40), 6, 0.5f, 4);
        canvas.Restore();
        canvas.Save();
        canvas.Translate(110, 20);
        canvas.RotateDegrees(-9);
        // The tag tells which yard it opens.
        canvas.Wood("M-24 0 L-42 18 V100 H42 V18 L24 0 Z", new(0xdc, 0xa0, 0x60));
        Writing.Write(canvas, "修", 0, 58, 60, new(0x50, 0x20, 0x20), new(0xf8, 0xd8, 0x9c));
        canvas.Restore();
        canvas.Glint(28, -124, 34);
    }
}
