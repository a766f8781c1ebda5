/*
 * Paints the robe flat, from the front, the back and along the arms. PaintTrunk and PaintBack are
 * sealed and fix the order of layers: skirt, then the upper cloth with its pattern and folds, then
 * the sash over the place where the two meet. Derived robes change the look through the virtual
 * steps those two call, such as PaintSkirt, PaintSash, Weave and Motif. PaintOverBack and PaintArm
 * can be replaced whole. A turned robe is a copy whose flag swaps the order of the collars.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A robe that is crossed on the chest, with a sash and a pleated skirt below it. Richer robes are made of the same parts.</summary>
partial class Robe(Tone cloth, Tone trim, Tone skirt, float waist, bool hasShortSleeves = false) : Costume(cloth, trim, waist)
{
    protected static readonly Tone s_cord = Tone.Warm(new(0xff, 0xf0, 0xd4));

    // The wearer's left one lies over the other.
    static readonly (string Shirt, string Collar)[] s_collars =
    [
        ("M-36 -18 C-32 36 8 120 66 236", "M-46 -14 C-44 40 0 130 62 250"),
        ("M39 -18 C38 46 -22 136 -98 236", "M49 -14 C50 50 -14 146 -92 250"),
    ];

    /// <summary>
    /// Set on the copy that Turned makes, and read by PaintTrunk when it orders the collars.
    /// </summary>
    bool _isTurned;

    public sealed override Costume Turned
    {
        get
        {
            // A memberwise clone keeps the derived type and its fields, so a SummerRobe stays one,
            // and the robe it was called on is left as it was. The flag is set, not flipped:
            // turning a turned robe gives another turned one.
            var turned = (Robe)MemberwiseClone();
            turned._isTurned = true;
            return turned;
        }
    }

    public override Sleeve Sleeve => hasShortSleeves ? Sleeve.Short : Sleeve.Wide;

    public override Tone? Cuffs => null;

    protected Tone Skirt => skirt;

    /// <summary>What is sewn on the sash.</summary>
    protected virtual string Motif => Needlework.Diamond;

    public sealed override void PaintTrunk(SKCanvas canvas)
    {
        PaintSkirt(canvas);
        using var trunk = Body.Trunk(Waist);
        // The upper cloth is cut at 290, inside the sash's band from 240 to 332, so the cut edge
        // is hidden. A PaintSash that leaves 290 bare would show it.
        using var upper = Above(trunk, 290);
        canvas.Form(upper, Cloth, 20);
        canvas.Within(upper, _ =>
        {
            Weave(canvas);
            foreach (var fold in (string[])["M-116 70 C-104 140 -84 190 -58 264", "M130 70 C122 140 100 190 78 264", "M98 60 C86 120 70 180 40 252", "M-92 60 C-86 110 -72 160 -50 200"]) canvas.Fold(fold, 19, Cloth, 0.75f);
            // Below it a shirt, and a second collar below the first.
            canvas.Form("M-60 -30 L70 -30 L2 112 Z", s_linen, 8, 0);
            // What is painted later lies on top. As listed, the band that starts at x = 39 covers
            // the one from -36; a turned robe takes the pairs in reverse, so the other side ends
            // up above.
            foreach (var (shirt, collar) in _isTurned ? [s_collars[1], s_collars[0]] : s_collars)
            {
                // The shirt's ribbon goes down before the collar of the same side, so a strip of
                // linen shows beside it. Both belong in one pass of the loop: two separate loops
                // would put both collars over both shirts.
                using (var under = Ribbon.Along(shirt, _ => 34)) canvas.Form(under, s_linen, 7);
                Collar(canvas, collar);
            }
        });
        PaintSash(canvas);
    }

    /// <summary>From the sash down.</summary>
    protected virtual void PaintSkirt(SKCanvas canvas)
    {
        using var whole = Body.Trunk(Waist, 20);
        canvas.Form(whole, skirt, 20);
        canvas.Within(whole, _ =>
        {
            canvas.Hem("M-240 600 C-100 628 120 626 300 588", 20, Trim, Trim.Lit);
            Pleats(canvas, skirt, 1.9f, 7);
        });
    }

    protected virtual void PaintSash(SKCanvas canvas)
    {
        Band(canvas, Trim, 240, 332, 6);
        // The ends follow the waist while the inner control points stay fixed: at a Waist of 1 the
        // row runs from -104 to 130, at 1.1 from about -114 to 143.
        canvas.Sew($"M{-104 * Waist} 262 C-40 280 60 278 {130 * Waist} 254", Motif, 26, 0.85f, Trim.Shade);
        canvas.Sew($"M{-104 * Waist} 314 C-40 332 60 330 {130 * Waist} 306", Motif, 26, 0.85f, Trim.Shade);
        canvas.Cord($"M{-106 * Waist} 288 C-40 306 60 304 {132 * Waist} 280", 9, s_cord);
    }

    /// <summary>The pattern of the cloth on the chest.</summary>
    protected virtual void Weave(SKCanvas canvas) { }

    /// <summary>The pattern of the sleeves, in the picture's units.</summary>
    protected virtual void WeaveSleeve(SKCanvas canvas, Arm arm) { }

    public sealed override void PaintBack(SKCanvas canvas)
    {
        // Same order as the front: the skirt lies beneath, the upper cloth is cut at 290, and the
        // band from 240 to 336 covers that cut.
        PaintSkirtBack(canvas);
        using var back = Body.Back(Waist, 500, 0);
        using var upper = Above(back, 290);
        canvas.Form(upper, Cloth, 20);
        canvas.Within(upper, _ =>
        {
            Weave(canvas);
            canvas.Stroke("M0 40 V250", 3, Cloth.Line.WithAlpha(150));
            foreach (var fold in (string[])["M-114 70 C-104 140 -84 190 -58 254", "M114 70 C104 140 84 190 58 254", "M-50 70 C-44 130 -36 190 -26 250", "M50 70 C44 130 36 190 26 250"]) canvas.Fold(fold, 17, Cloth, 0.7f);
        });
        BackBand(canvas, Trim, 240, 336);
        canvas.Sew("M-112 258 C-40 246 40 246 112 258", Motif, 26, 0.85f, Trim.Shade);
        canvas.Sew("M-112 318 C-40 306 40 306 112 318", Motif, 26, 0.85f, Trim.Shade);
        canvas.Cord("M-110 290 C-40 278 40 278 110 290", 9, s_cord);
    }

    protected virtual void PaintSkirtBack(SKCanvas canvas)
    {
        // The hem is drawn by the callback; the returned shape is held only so that it is
        // disposed.
        using var whole = Back(canvas, skirt, 760, 30, foot => canvas.Hem(foot, 22, Trim, Trim.Lit));
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        BackBow(canvas, 286, 0.9f, Trim);
        // The collar stands off from the neck.
        canvas.Form("M-64 -26 C-52 30 52 30 64 -26 L84 -12 C70 58 -70 58 -84 -12 Z", Trim, 8);
        canvas.Stitch("M-74 -4 C-58 44 58 44 74 -4", Trim.Lit, 2.4f);
    }

    public override void PaintArm(SKCanvas canvas, Arm arm, Tone skin)
    {
        // With short sleeves the bare arm is painted first, in the skin's tone, and the sleeve is
        // laid over it below. WeaveSleeve is called for long sleeves only.
        if (hasShortSleeves) arm.Paint(canvas, skin, Trim);
        else arm.Paint(canvas, Cloth, Trim, _ => WeaveSleeve(canvas, arm));
        if (hasShortSleeves) arm.ShortSleeve(canvas, Cloth, Trim);
    }

    void Collar(SKCanvas canvas, string curve)
    {
        using var band = Ribbon.Along(curve, _ => 29);
        canvas.Overhang(band, Trim, 8);
        canvas.Stitch(curve, Trim.Lit, 2.2f);
    }
}
