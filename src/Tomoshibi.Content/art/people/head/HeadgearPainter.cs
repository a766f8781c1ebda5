/*
 * Paints headgear in three passes, so that the caller can put face and hair between them:
 * PaintBehind for what lies behind the head, PaintOnFace for beard and glasses, PaintOnHair for
 * the rest. A piece may appear in two passes, as hood and headband do. Ears and horns share Tufts,
 * which lays hair over their roots and lets it fade into the hair below. The outlines and their
 * tufts are matched by their place in the arrays.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What people wear on their heads, in the head's units: each piece in the layer that it belongs to.</summary>
static class HeadgearPainter
{
    /// <summary>Headbands, horns, and the fur in ears.</summary>
    public static readonly Tone Cream = Tone.Warm(new(0xff, 0xf4, 0xe2));

    /// <summary>
    /// Each outline starts at the left end of its root and has its last point at the right end.
    /// Tufts reads the root from these two points, so a new outline must run the same way.
    /// </summary>
    static readonly string[] s_ears =
    [
        "M20 -130 C40 -190 80 -226 112 -232 C124 -190 122 -140 104 -96 Z",
        "M-96 -90 C-112 -140 -112 -190 -96 -222 C-66 -206 -40 -176 -30 -134 Z",
    ];

    static readonly string[] s_horns =
    [
        "M30 -128 C70 -140 96 -170 92 -226 C120 -200 130 -140 84 -104 Z",
        "M-86 -100 C-116 -130 -124 -176 -100 -222 C-96 -180 -76 -150 -44 -130 Z",
    ];

    // Hair over the roots of ears and horns, which grow out of it: upper edge, and back below it.
    static readonly (string Edge, string Back)[] s_tufts =
    [
        ("M10 -118 L26 -142 L40 -128 L58 -142 L66 -122 L88 -126 L92 -106 L112 -98", "L104 -74 C76 -100 40 -110 10 -106 Z"),
        ("M-106 -72 L-100 -102 L-84 -100 L-76 -120 L-60 -116 L-48 -136 L-34 -130 L-22 -142", "L-14 -116 C-48 -112 -78 -92 -98 -66 Z"),
    ];

    /// <summary>
    /// Smooth hair for the horns, in the order of s_horns. Edge is left open because it is also
    /// stroked alone; Back goes on from its end and closes the area.
    /// </summary>
    static readonly (string Edge, string Back)[] s_smooth =
    [
        ("M8 -120 C26 -146 44 -146 62 -134 C84 -124 100 -112 114 -96", "L104 -74 C76 -100 40 -110 10 -106 Z"),
        ("M-108 -70 C-100 -96 -84 -112 -68 -120 C-52 -130 -36 -142 -20 -142", "L-14 -116 C-48 -112 -78 -92 -98 -66 Z"),
    ];

    /// <summary>
    /// Seven numbers for each lock, so Cut stays 0 and each runs out in a point. The first goes
    /// from (70, 70) to (48, 176). They are painted from right to left, each over the one before.
    /// </summary>
    static readonly Lock[] s_beard = Lock.Parse("70 70 48 176 -16 44 -10 / 44 100 24 204 -12 44 -8 / 16 108 2 222 -8 44 -6 / -10 110 -20 246 -4 44 -4 / -36 112 -44 216 2 40 2 / -62 110 -66 190 6 38 6 / -88 100 -88 160 8 32 8");

    public static void PaintBehind(SKCanvas canvas, Looks looks, bool isBlown)
    {
        if (Has(looks, Headgear.Hood))
            canvas.Form("M-60 -150 C40 -214 150 -150 200 -90 C230 -60 250 -60 286 -64 C256 -30 240 -20 214 0 C210 60 190 120 150 176 L-80 176 C-150 60 -140 -100 -60 -150 Z", looks.Cloth, 20);
        if (Has(looks, Headgear.Headband))
        {
            // Blown ends stream out sideways, as far as x = 400; hanging ones fall to y = 250.
            string[] ends = isBlown
                ? ["M112 -44 C190 -70 250 20 400 -30", "M112 -36 C180 -10 250 90 390 60"]
                : ["M116 -40 C170 20 150 120 176 220", "M110 -36 C140 40 110 140 130 250"];
            foreach (var end in ends)
            {
                using var ribbon = Ribbon.Along(end, t => 26 + 14 * t);
                canvas.Form(ribbon, Cream, 9);
            }
        }

        if (Has(looks, Headgear.Hairpin)) Ornaments.Bun(canvas, 84, -176, looks.Hair);
    }

    /// <summary>On the skin, below the hair.</summary>
    public static void PaintOnFace(SKCanvas canvas, Looks looks, Mouth mouth)
    {
        if (Has(looks, Headgear.Beard)) Beard(canvas, looks.Hair, mouth);
        if (Has(looks, Headgear.Glasses)) Glasses.Paint(canvas, looks.Features);
    }

    public static void PaintOnHair(SKCanvas canvas, Looks looks)
    {
        if (Has(looks, Headgear.Headband))
        {
            canvas.Form("M-121 -46 C-70 -26 50 -28 133 -56 L135 -26 C54 -2 -70 0 -121 -18 Z", Cream, 8);
            canvas.Stitch("M-116 -40 C-66 -20 50 -22 130 -49", Cream.Shade, 2);
            canvas.Stitch("M-116 -24 C-66 -6 50 -8 130 -32", Cream.Shade, 2);
            // These locks fall over the band, so they must follow it, and are painted here only if
            // a band is worn.
            foreach (var one in looks.Style.OverBand) Hair.Paint(canvas, one, looks.Hair);
        }

        if (Has(looks, Headgear.Ears)) Ears(canvas, looks);
        if (Has(looks, Headgear.Horns))
        {
            // Horns, then their rings, then the tufts: hair has to cover the roots of all that was
            // painted before.
            foreach (var horn in s_horns) canvas.Form(horn, Cream, 11);
            canvas.Stroke("M52 -140 C64 -136 78 -126 88 -116 M68 -152 C80 -150 92 -142 102 -132 M82 -168 C90 -167 100 -162 108 -154 M-98 -122 C-88 -130 -74 -138 -62 -142 M-110 -148 C-102 -154 -90 -160 -80 -162 M-112 -174 C-106 -179 -98 -182 -92 -182", 3, Cream.Shade);
            Tufts(canvas, looks, s_horns, s_smooth);
        }

        if (Has(looks, Headgear.Crown)) Ornaments.Crown(canvas);
        if (Has(looks, Headgear.Flower)) Ornaments.Flower(canvas, looks.Trim);
        // The same shades as in HeadFromBehind, so that the cap keeps its colours when the person
        // turns round. Change both together.
        if (Has(looks, Headgear.Cap)) Ornaments.Cap(canvas, looks.Cloth.Lighter(0.06f), looks.Trim);
        if (Has(looks, Headgear.HairTie)) canvas.Ball(104, -108, 19, looks.Trim, Ink.Line);
        if (Has(looks, Headgear.Hood))
        {
            // A single outline that runs along the outer edge and back along the inner one, which
            // leaves the face free. It comes last and covers the headgear under its rim.
            canvas.Form("M-104 150 C-136 110 -150 50 -146 -20 C-140 -110 -100 -150 -40 -164 C70 -196 156 -120 164 -20 C168 60 150 130 112 180 C100 194 78 188 86 170 C116 114 136 40 128 -20 C116 -104 50 -150 -28 -136 C-104 -118 -126 0 -88 136 C-82 152 -94 160 -104 150 Z", looks.Cloth.Lighter(0.1f), 9);
            canvas.Stitch("M-100 132 C-138 20 -124 -130 -34 -150 C64 -178 142 -108 147 -20 C150 50 132 120 100 172", looks.Trim);
        }
    }

    static void Ears(SKCanvas canvas, Looks looks)
    {
        foreach (var ear in s_ears) canvas.Form(ear, looks.Hair, 10);
        var inside = Tone.Warm(new(0xff, 0xd8, 0xd4));
        canvas.Form("M44 -134 C60 -176 82 -202 102 -210 C108 -178 106 -146 94 -114 Z", inside, 6, 3);
        canvas.Form("M-84 -104 C-96 -140 -96 -176 -88 -200 C-68 -186 -52 -164 -46 -138 Z", inside, 6, 3);
        // Soft hair grows over their openings.
        foreach (var fur in (string[])[
            "M48 -132 C54 -152 62 -170 74 -182 C72 -168 73 -158 76 -150 C80 -162 88 -174 98 -180 C96 -160 98 -140 96 -116 Z",
            "M-82 -106 C-88 -130 -90 -152 -86 -168 C-80 -160 -76 -152 -74 -142 C-72 -152 -70 -158 -66 -162 C-60 -150 -54 -142 -50 -134 Z"]) canvas.Form(fur, Cream, 5, 0);
        // Last, since the tufts must also cover the roots of the pink inside and the fur.
        Tufts(canvas, looks, s_ears, s_tufts);
    }

    static void Tufts(SKCanvas canvas, Looks looks, string[] grown, (string Edge, string Back)[] hair)
    {
        // Zip stops at the shorter array: an outline without a partner would get no tufts, and no
        // error.
        foreach (var ((edge, back), outline) in hair.Zip(grown))
        {
            using var tufts = Brush.Path(edge + back);
            using var piece = Brush.Path(outline);
            // They cover the root, and melt into the hair below it.
            var (from, to) = (piece.Points[0], piece.LastPoint);
            // The middle of the root, and a step at right angles to it, 0.3 of its length. For the
            // first ear, (20, -130) to (104, -96) gives (62, -113) and (-10.2, 25.2), which points
            // down into the hair. A root that ran from right to left would point up.
            var (middle, side) = (new SKPoint((from.X + to.X) / 2, (from.Y + to.Y) / 2), new SKPoint((from.Y - to.Y) * 0.3f, (to.X - from.X) * 0.3f));
            using var fading = SKShader.CreateLinearGradient(middle, middle + side, [SKColors.Black, SKColors.Transparent], SKShaderTileMode.Clamp);
            // DstIn keeps the colours of the hair and takes only the alpha of the gradient, so its
            // black is never seen. Clamp keeps the tufts opaque above the root.
            canvas.Fill(tufts, SKShader.CreateCompose(Hair.Fall(looks.Hair), fading, SKBlendMode.DstIn));
            // The edge is drawn only where hair crosses the ear or horn; elsewhere it would cut a
            // line through the hair.
            canvas.Within(piece, _ => canvas.Stroke(edge, 3, ((Tone)looks.Hair).Line));
        }
    }

    static void Beard(SKCanvas canvas, SKColor hair, Mouth mouth)
    {
        using (var beard = Brush.Path("M-107 106 C-92 108 -70 106 -52 104 C-30 104 0 106 30 98 C60 88 78 56 84 6 L104 4 C106 80 74 140 40 170 C20 200 0 214 -20 238 C-34 216 -54 206 -70 182 C-90 152 -107 126 -107 106 Z"))
        {
            canvas.Form(beard, hair, 0);
            // Locks begin inside of it and leave it only below.
            using var low = Brush.Box(new(-96, 136, 62, 300), 0);
            // Above 136 the locks are held to the beard's outline. Below, the box lets their tips
            // out, such as the one at (-20, 246), past the beard's own end at 238.
            using var room = beard.Op(low, SKPathOp.Union);
            canvas.Within(room, _ => Array.ForEach(s_beard, one => Hair.Paint(canvas, one, hair)));
        }

        // Of the mouth one sees only whether it is open, smiles or shows its teeth.
        var isOpen = mouth is Mouth.Joy or Mouth.Laughing or Mouth.Shout or Mouth.Roar or Mouth.Speaking or Mouth.Oh or Mouth.Clenched;
        // Clenched teeth fill the opening with a pale colour; any other open mouth is dark
        // throughout.
        SKColor ink = new(0x44, 0x14, 0x24), inside = mouth == Mouth.Clenched ? new(0xe8, 0xe4, 0xec) : ink;
        if (isOpen) canvas.Form("M-62 118 C-54 112 -30 112 -22 118 C-24 131 -34 135 -42 135 C-52 135 -62 131 -62 118 Z", new Tone(inside, ink), 0, 4);
        if (mouth == Mouth.Clenched) canvas.Stroke("M-61 124 C-50 121 -34 121 -23 124 M-50 112 L-50 135 M-36 112 L-36 135", 2.4f, ink);
        // Both halves of the moustache come after the opening and overlap its upper edge.
        canvas.Form("M-48 92 C-30 76 20 78 48 112 C20 120 -20 122 -48 104 Z", hair, 6, 4);
        canvas.Form("M-50 92 C-68 78 -92 82 -108 110 C-88 118 -64 116 -48 104 Z", hair, 5, 4);
        // The line of a shut mouth comes after the moustache, which would otherwise cover part of
        // it.
        if (!isOpen) canvas.Stroke(mouth is Mouth.Smile or Mouth.Grin or Mouth.Smirk ? "M-62 120 C-52 131 -34 131 -22 119" : "M-58 124 C-50 119 -36 119 -26 124", 3.4f, ((Tone)hair).Line);
    }

    static bool Has(Looks looks, Headgear piece) => looks.Wears.HasFlag(piece);
}
