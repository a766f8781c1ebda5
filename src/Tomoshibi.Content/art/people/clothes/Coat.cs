/*
 * Paints an open coat whose layers show through one another: lining, legs, waistcoat and shirt,
 * then the coat's front, its tails, the belt and the lapels. PaintTrunk is sealed and fixes that
 * order, and subclasses change single layers through the virtual members it calls. Tail, Inside
 * and Lapels draw the parts that stay the same. Arms come between PaintTrunk and PaintShoulders,
 * which is why the lapels are painted in both.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>An open coat with broad lapels over a shirt and a waistcoat. Its tails swing, so that one sees the lining.</summary>
/// <param name="waistcoat">Also the colour of what is worn below the belt.</param>
partial class Coat(Tone cloth, Tone trim, Tone waistcoat, float waist) : Costume(cloth, trim, waist)
{
    protected Tone Waistcoat => waistcoat;

    protected virtual Tone Lining => Trim.Shade;

    /// <summary>What is sewn along the tails.</summary>
    protected virtual string Motif => Needlework.Diamond;

    public sealed override void PaintTrunk(SKCanvas canvas)
    {
        // The far side of the lining, behind the legs.
        canvas.Form("M-90 330 C-130 460 -160 560 -180 640 C-80 668 120 666 214 630 C190 560 170 460 110 330 Z", Tone.Flat(((Tone)Lining.Shade).Shade), 0);
        // The legs must come before the bodice and tails, which cover their tops at 330.
        PaintLegs(canvas);
        using var trunk = Body.Trunk(Waist);
        // The whole trunk would hide the legs, so it is cut off at 334. The tails begin at 318 and
        // the belt spans about 307 to 341, so the cut can't be seen. This is a path of its own, to
        // be disposed of apart from the trunk.
        using var bodice = Above(trunk, 334);
        canvas.Form(bodice, Cloth, 20);
        // The opening and some folds reach to the cut or beyond it, and the clip stops them there.
        // PaintChest runs inside it too, so whatever a subclass sews on can't spill over the coat.
        canvas.Within(bodice, _ =>
        {
            Inside(canvas);
            foreach (var fold in (string[])["M-112 80 C-118 170 -100 240 -92 330", "M130 80 C138 170 114 240 108 330", "M118 130 C112 180 92 214 54 236", "M-108 130 C-104 180 -86 210 -58 230"]) canvas.Fold(fold, 18, Cloth, 0.75f);
            PaintChest(canvas);
        });
        // The upper corner follows the waist and the hem doesn't, so a narrow waist makes the
        // tails flare more.
        Tail(canvas, $"M{-100 * Waist} 318 C-126 420 -166 540 -212 640 C-180 690 -120 706 -82 700 C-66 560 -46 430 -30 318 Z", "M-216 628 C-180 678 -120 692 -76 686", "M-30 318 C-46 430 -66 560 -82 700", ["M-76 340 C-100 450 -132 570 -166 690", "M-52 340 C-70 450 -88 570 -110 710"]);
        // The wind has turned this one over.
        canvas.Form($"M{90 * Waist} 330 C150 420 214 500 300 566 C290 610 262 640 226 652 C190 640 150 600 120 560 Z", Lining, 16);
        // Comes after the turned lining, so that this tail lies over its inner part and leaves the
        // rest showing outside.
        Tail(canvas, $"M18 318 C40 420 70 540 96 676 C140 690 200 670 236 630 C252 600 258 580 262 560 C200 500 156 420 {124 * Waist} 318 Z", "M94 664 C140 678 194 658 228 620 C244 592 250 574 254 552", "M18 318 C40 420 70 540 96 676", ["M56 340 C86 450 116 560 140 690", "M88 340 C126 440 166 530 206 640"]);
        PaintWaist(canvas);
        Lapels(canvas);
    }

    /// <summary>What holds the coat together.</summary>
    protected virtual void PaintWaist(SKCanvas canvas) => Belt(canvas);

    /// <summary>Below the belt: two legs of trousers.</summary>
    protected virtual void PaintLegs(SKCanvas canvas)
    {
        // The second leg overlaps the first between about -6 and 12, so their order decides which
        // one is in front.
        foreach (var (leg, folds) in ((string, string[])[])
        [
            ("M-6 330 C4 440 14 600 22 800 H128 C126 620 116 440 98 330 Z", ["M40 350 C56 460 66 620 70 790", "M14 372 C40 386 66 388 92 380"]),
            ("M-86 330 C-100 440 -108 620 -106 800 H4 C6 620 10 440 12 330 Z", ["M-40 350 C-48 460 -50 620 -48 790", "M-2 372 C-24 388 -50 390 -74 384"]),
        ])
        {
            using var cloth = Brush.Path(leg);
            // The cloth is a little darker than the waistcoat, while the folds take the
            // waistcoat's own tone.
            canvas.Form(cloth, waistcoat.Color.Darker(0.12f), 18);
            canvas.Within(cloth, _ => Array.ForEach(folds, fold => canvas.Fold(fold, 20, waistcoat, 0.75f)));
        }
    }

    /// <summary>What is sewn on the coat's front.</summary>
    protected virtual void PaintChest(SKCanvas canvas) { }

    /// <summary>The lapels once more, as they lie on the sleeves.</summary>
    public override void PaintShoulders(SKCanvas canvas) => Lapels(canvas);

    public override void PaintBack(SKCanvas canvas)
    {
        // With a hem of 690 and a spread of 40, foot is a curve from (-200, 674) to (200, 674).
        // Back runs this callback before its folds, so they shade the trim as well.
        using var back = Back(canvas, Cloth, 690, 40, foot =>
        {
            canvas.Hem(foot, 26, Trim, Trim.Lit);
            canvas.Sew(foot, Motif, 31, 1.4f, Trim.Color, 32);
        });
        canvas.Within(back, _ =>
        {
            // The slit in the back opens from a point at 410, where the middle seam ends, and is
            // about 30 to either side at 690. It runs on to 730 so that the clip, not its own
            // foot, ends it at the hem.
            canvas.Form("M0 410 L-34 730 H34 Z", Lining, 10, 5);
            canvas.Stroke("M0 410 L-34 730 M0 410 L34 730", 9, Trim.Color);
            // The yoke, and the seams that give the back its form.
            canvas.Stroke("M-150 118 C-70 138 70 138 150 118 M0 130 V410", 3.4f, Cloth.Line);
            canvas.Stitch("M-150 110 C-70 130 70 130 150 110 M-78 136 C-60 200 -54 260 -62 320 M78 136 C60 200 54 260 62 320", Trim.Color, 2.6f);
            canvas.Fold("M-118 130 C-112 190 -92 220 -60 246", 16, Cloth, 0.7f);
            canvas.Fold("M118 130 C112 190 92 220 60 246", 16, Cloth, 0.7f);
        });
        PaintBackWaist(canvas);
    }

    /// <summary>What gathers the coat behind: a strap between two buttons.</summary>
    protected virtual void PaintBackWaist(SKCanvas canvas)
    {
        canvas.Form("M-66 312 H66 V344 H-66 Z", Cloth, 6, 5);
        canvas.Ball(-52, 328, 10, Tone.Brass);
        canvas.Ball(52, 328, 10, Tone.Brass);
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        canvas.Form("M-60 -34 C-40 -22 40 -22 60 -34 C84 -8 106 20 118 46 L94 62 L104 80 C60 96 30 88 0 98 C-30 88 -60 96 -104 80 L-94 62 L-118 46 C-106 20 -84 -8 -60 -34 Z", Trim, 12);
        canvas.Stitch("M-92 72 C-56 84 -30 78 0 86 C30 78 56 84 92 72", Trim.Shade, 2.4f);
    }

    /// <summary>
    /// The edge must repeat a side of the outline exactly. The clip then removes the outer half of
    /// both strokes, leaving 5.5 of trim and 2 of dark line beside it. The folds come last, so that
    /// they shade trim and motif along with the cloth.
    /// </summary>
    void Tail(SKCanvas canvas, string outline, string hem, string edge, string[] folds)
    {
        using var tail = Brush.Path(outline);
        canvas.Overhang(tail, Cloth, 18);
        canvas.Within(tail, _ =>
        {
            canvas.Stroke(edge, 15, Trim.Line);
            canvas.Stroke(edge, 11, Trim.Color);
            canvas.Hem(hem, 24, Trim, Trim.Lit);
            canvas.Sew(hem, Motif, 29, 1.1f, Trim.Color, 28);
            foreach (var fold in folds) canvas.Fold(fold, 28, Cloth, 0.85f);
        });
    }

    void Inside(SKCanvas canvas)
    {
        using var open = Brush.Path("M-56 -10 C-60 80 -50 150 -36 196 C-40 250 -44 300 -46 350 H34 C32 300 26 250 20 196 C34 140 60 80 60 -10 Z");
        canvas.Form(open, waistcoat, 14);
        canvas.Within(open, _ =>
        {
            canvas.Form("M-60 -20 L-10 128 L60 -20 Z", s_linen, 8, 5);
            canvas.Stitch("M-26 130 V320 M0 130 V320", waistcoat.Lit, 2);
            // The first button lies below the tip of the shirt at 128, and the others follow 38
            // apart.
            Buttons(canvas, 168, 206, 244, 282);
        });
        // Drawn outside the opening's clip to keep their full width. They start at 196, as the
        // lapels reach down past 200 and cover the edge above.
        foreach (var edge in (string[])["M-36 196 C-40 250 -44 300 -46 350", "M20 196 C26 250 32 300 34 350"])
        {
            canvas.Stroke(edge, 11, Trim.Line);
            canvas.Stroke(edge, 7, Trim.Color);
        }
    }

    /// <summary>
    /// Called once for the trunk and again over the arms. Both calls must draw the same shapes, or
    /// the first set would show beside the second.
    /// </summary>
    void Lapels(SKCanvas canvas)
    {
        foreach (var outline in (string[])["M-56 -36 C-78 0 -96 26 -104 48 L-70 66 L-84 84 L-22 204 C-26 110 -34 40 -36 -6 Z", "M62 -36 C84 0 112 22 122 44 L84 64 L100 84 L8 206 C16 110 32 40 36 -6 Z"])
        {
            using var lapel = Brush.Path(outline);
            canvas.Overhang(lapel, Trim, 12);
        }

        canvas.Stitch("M-52 -22 C-70 8 -84 28 -92 44 L-60 62 L-74 84 L-28 176 M58 -22 C78 8 100 28 110 42 L72 62 L88 84 L18 176", Trim.Shade, 2.4f);
    }
}
