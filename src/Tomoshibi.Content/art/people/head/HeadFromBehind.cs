/*
 * Draws the back of a head from a person's Looks, from the lowest layer to the highest. A hood
 * replaces everything else. Without one, ears, horns and standing hair go down first, the cap of
 * hair covers their roots, and the back locks, the bows and the other headgear follow. Paired
 * shapes are written once, for the right side, and go through BothSides. All coordinates are the
 * head's own, so the canvas must already be set to them.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A head whose face one doesn't see: how the hair falls or is gathered, and what is worn on it. In the head's units, turned to neither side.</summary>
static class HeadFromBehind
{
    const string Cap = "M0 -158 C78 -158 132 -106 130 -20 C128 40 100 84 62 104 C20 112 -20 112 -62 104 C-100 84 -128 40 -130 -20 C-132 -106 -78 -158 0 -158 Z";

    public static void Paint(SKCanvas canvas, Looks looks)
    {
        if (Has(Headgear.Hood))
        {
            Hood(canvas, looks);
            return;
        }

        Tone hair = looks.Hair;
        // The root lies inside Cap, whose top is at -158, so the later fill hides where the ear
        // begins.
        if (Has(Headgear.Ears)) BothSides(canvas, side => side.Form("M24 -126 C44 -190 84 -226 114 -230 C128 -190 126 -130 106 -88 Z", hair, 10));
        if (Has(Headgear.Horns)) BothSides(canvas, side => side.Form("M34 -128 C74 -140 98 -170 94 -226 C124 -200 132 -140 88 -100 Z", HeadgearPainter.Cream, 11));
        foreach (var one in looks.Style.Standing) Hair.Paint(canvas, one, hair);
        using (var cap = Brush.Path(Cap))
        {
            // The line goes first: the fill then covers its inner half and leaves only the outer
            // half round the hair.
            canvas.Stroke(cap, Ink.Line, hair.Line);
            canvas.Fill(cap, Hair.Fall(hair));
        }

        foreach (var one in looks.Style.Back)
        {
            Hair.Paint(canvas, one, hair);
            Hair.PaintShine(canvas, one, looks.Hair.Lighter(0.5f));
        }

        if (looks.Style.Ties.Length > 0)
        {
            // The parting. Without it, the folds between the bows look like a frown.
            canvas.Stroke("M0 -154 C8 -100 -6 -20 0 106", 5, hair.Shade);
            // Bow gets a positive X in both passes and so turns by 58; the mirror alone tilts the
            // left one the other way.
            BothSides(canvas, side => Ornaments.Bow(side, new(112, -66), looks.Cloth));
        }

        if (Has(Headgear.Headband)) Headband(canvas);
        if (Has(Headgear.Crown)) Ornaments.Crown(canvas);
        if (Has(Headgear.Flower)) Ornaments.Flower(canvas, looks.Trim);
        if (Has(Headgear.Cap)) Ornaments.Cap(canvas, looks.Cloth.Lighter(0.06f), looks.Trim);
        if (Has(Headgear.HairTie)) canvas.Ball(0, -78, 20, looks.Trim, Ink.Line);
        if (Has(Headgear.Hairpin)) Ornaments.Bun(canvas, 0, -150, hair);

        // HasFlag is true of None for anyone, so ask only for real pieces.
        bool Has(Headgear piece) => looks.Wears.HasFlag(piece);
    }

    static void BothSides(SKCanvas canvas, Action<SKCanvas> paint)
    {
        foreach (var side in (float[])[-1, 1])
        {
            canvas.Save();
            // At -1 a point such as (112, -66) lands at (-112, -66). Without Restore the second
            // pass would still be mirrored.
            canvas.Scale(side, 1);
            paint(canvas);
            canvas.Restore();
        }
    }

    /// <summary>With its knot and long ends.</summary>
    static void Headband(SKCanvas canvas)
    {
        foreach (var end in (string[])["M6 -26 C30 40 -4 120 30 220", "M-6 -26 C-40 30 -10 120 -46 190"])
        {
            // The width grows from 24 at the knot to 36 at the end.
            using var ribbon = Ribbon.Along(end, t => 24 + 12 * t);
            canvas.Form(ribbon, HeadgearPainter.Cream, 9);
        }

        canvas.Form("M-132 -52 C-60 -30 60 -30 132 -52 L132 -22 C60 0 -60 0 -132 -22 Z", HeadgearPainter.Cream, 8);
        // The knot comes last, over the band and the places where both ends begin.
        canvas.Form("M-20 -46 H20 V-4 H-20 Z", HeadgearPainter.Cream, 7);
    }

    static void Hood(SKCanvas canvas, Looks looks)
    {
        Tone cloth = looks.Cloth.Lighter(0.1f);
        using var hood = Brush.Path("M0 -176 C96 -178 156 -110 152 -10 C150 70 134 130 112 176 C40 204 -40 204 -112 176 C-134 130 -150 70 -152 -10 C-156 -110 -96 -178 0 -176 Z");
        canvas.Form(hood, cloth, 20);
        canvas.Within(hood, _ =>
        {
            canvas.Stroke("M0 -180 C10 -90 4 20 0 80", 4, cloth.Line);
            foreach (var fold in (string[])["M-96 -60 C-110 20 -90 100 -60 190", "M96 -60 C110 20 90 100 60 190", "M-40 60 C-30 110 -20 150 -22 200"]) canvas.Fold(fold, 22, cloth);
        });
        // The tip hangs down to 250, below the hood's own edge, so it is painted outside of
        // Within.
        canvas.Form("M-52 60 C-30 96 -20 150 6 250 C30 150 40 96 52 60 C20 80 -20 80 -52 60 Z", cloth, 12);
    }
}
