/*
 * Paints the dress in flat layers, front and back, each later shape covering the edges of earlier
 * ones. PaintTrunk and PaintBack are sealed and fix the order: skirt, then bodice clipped to its
 * outline, then the ribbon over the join. Derived dresses change the look through the virtual
 * methods for skirt, bodice and puffs, which those two and Puff call at the right moment. Collar,
 * puffs and bows come in the separate shoulder and over-back steps.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A dress with a laced bodice, a ribbon round the waist, a white collar with a bow, and puffed sleeves. Richer dresses are made of the same parts.</summary>
partial class Dress(Tone cloth, Tone trim, float waist) : Costume(cloth, trim, waist)
{
    public override Sleeve Sleeve => Sleeve.None;

    public override Tone? Cuffs => Cloth;

    public sealed override void PaintTrunk(SKCanvas canvas)
    {
        // The skirt has to come first, because bodice and ribbon cover its upper part.
        PaintSkirt(canvas);
        using var trunk = Body.Trunk(Waist);
        // The cut at 326 lies within the ribbon, which runs from 304 to 340 and so hides the join.
        // Move these numbers together.
        using var bodice = Above(trunk, 326);
        canvas.Form(bodice, Cloth, 20);
        canvas.Within(bodice, _ => PaintBodice(canvas));
        Band(canvas, Trim, 304, 340, 5);
        // Only the ends follow the waist: at 1 they are at -102 and 128, at 0.9 at -91.8 and
        // 115.2. The points between them stay.
        canvas.Stitch($"M{-102 * Waist} 314 C-40 332 60 330 {128 * Waist} 306", Trim.Lit);
        canvas.Stitch($"M{-102 * Waist} 334 C-40 352 60 350 {128 * Waist} 326", Trim.Lit);
    }

    /// <summary>From the ribbon down.</summary>
    protected virtual void PaintSkirt(SKCanvas canvas)
    {
        using var skirt = Body.Trunk(Waist, 76);
        canvas.Form(skirt, Cloth, 20);
        canvas.Within(skirt, _ =>
        {
            // Painted before the pleats, so that they shade the hem as well. A width of 18 gives a
            // thread 12.96 wide with a band of 8.96 over it, which leaves two lines of 2 each.
            canvas.Hem("M-280 600 C-100 636 120 634 330 588", 18, Trim, Trim.Lit);
            Pleats(canvas, Cloth, 2.4f, 7);
        });
    }

    /// <summary>A light panel in front, laced up, and the seams that give the body its form.</summary>
    protected virtual void PaintBodice(SKCanvas canvas)
    {
        canvas.Form("M-46 60 C-44 150 -38 240 -32 340 H14 C20 240 28 150 34 60 Z", s_linen, 9, 5);
        // The rows are 36 apart and each cross is 28 high, so 8 stay free between them. The last
        // one ends at 300, just above the ribbon at 304.
        foreach (var y in (float[])[128, 164, 200, 236, 272])
        {
            // The dark stroke is 3 wider than the coloured one and leaves a rim of 1.5 on both
            // sides. The studs come afterwards to cover the ends of the laces.
            canvas.Stroke($"M-40 {y} L20 {y + 28} M24 {y} L-36 {y + 28}", 7.4f, Trim.Line);
            canvas.Stroke($"M-40 {y} L20 {y + 28} M24 {y} L-36 {y + 28}", 4.4f, Trim.Color);
            canvas.Ball(-42, y, 4.6f, Tone.Brass, 2);
            canvas.Ball(26, y, 4.6f, Tone.Brass, 2);
        }

        canvas.Stroke("M-84 60 C-92 150 -80 230 -68 330 M94 60 C102 150 88 230 78 330", 2.8f, Cloth.Line.WithAlpha(170));
        // The same curves as the seams above, moved 7 towards the middle; change both lines
        // together.
        canvas.Stitch("M-77 60 C-85 150 -73 230 -61 330 M87 60 C95 150 81 230 71 330", Cloth.Lit, 2);
        canvas.Fold("M110 150 C106 190 90 214 56 232", 15, Cloth, 0.7f);
        canvas.Fold("M-106 150 C-100 190 -84 214 -56 230", 13, Cloth, 0.7f);
        canvas.Fold("M106 300 C90 290 74 284 50 282", 12, Cloth, 0.6f);
    }

    public override void PaintArm(SKCanvas canvas, Arm arm, Tone skin) => arm.Paint(canvas, skin, Trim);

    public override void PaintShoulders(SKCanvas canvas)
    {
        using (var collar = Brush.Path("M-60 -10 C-92 12 -104 40 -96 62 C-70 74 -40 66 -14 44 C20 70 74 74 108 56 C112 30 92 6 64 -10 C40 20 -30 22 -60 -10 Z")) canvas.Overhang(collar, s_linen, 9);
        canvas.Stitch("M-88 50 C-66 60 -40 54 -14 32 C20 58 74 62 100 46", Trim.Color, 2.8f);
        Puff(canvas, 136, 66, 1);
        // The negative width mirrors the puff for the other shoulder. The two places differ
        // because the body is not symmetrical from the front.
        Puff(canvas, -112, 76, -0.96f);
        Bow(canvas);
    }

    protected void Bow(SKCanvas canvas)
    {
        canvas.Form("M-22 60 L-48 130 L-30 120 L-20 132 L-10 62 Z M-8 60 L2 130 L12 118 L28 124 L0 60 Z", Trim, 6, 5);
        canvas.Form("M-14 46 C-50 20 -74 34 -72 60 C-68 84 -40 76 -14 56 Z M-14 46 C20 18 50 30 50 56 C48 82 14 76 -14 56 Z", Trim, 8, 5);
        canvas.Stroke("M-28 51 C-42 46 -52 46 -60 50 M0 51 C14 44 26 42 36 46", 2.6f, Trim.Line.WithAlpha(150));
        // The knot comes last: it is centred on x = -14, where the loops meet, and hides their
        // joint and the tops of the tails.
        canvas.Form("M-25 40 H-3 V66 H-25 Z", Trim, 5, 5);
    }

    public sealed override void PaintBack(SKCanvas canvas)
    {
        PaintSkirtBack(canvas);
        using var back = Body.Back(Waist, 500, 0);
        // As in front, the cut has to stay under the ribbon that is painted last.
        using var bodice = Above(back, 326);
        canvas.Form(bodice, Cloth, 20);
        canvas.Within(bodice, _ => PaintBodiceBack(canvas));
        BackBand(canvas, Trim, 304, 340);
    }

    protected virtual void PaintSkirtBack(SKCanvas canvas)
    {
        // Back paints the skirt and hands its lower edge to the callback, so the hem follows that
        // shape. The returned path is kept only to be disposed.
        using var skirt = Back(canvas, Cloth, 600, 96, foot => canvas.Hem(foot, 18, Trim, Trim.Lit));
    }

    /// <summary>It is laced up there, too.</summary>
    protected virtual void PaintBodiceBack(SKCanvas canvas)
    {
        canvas.Stroke("M-70 60 C-78 150 -66 230 -60 320 M70 60 C78 150 66 230 60 320", 2.8f, Cloth.Line.WithAlpha(160));
        // A dark gap 15 wide, which the laces span from -18 to 18. It runs on to 310 so that its
        // end disappears under the ribbon.
        canvas.Stroke("M0 70 V310", 15, Cloth.Line);
        foreach (var y in (float[])[120, 156, 192, 228, 264]) canvas.Stroke($"M-18 {y} L18 {y + 24} M18 {y} L-18 {y + 24}", 4.4f, Trim.Color);
        canvas.Fold("M-112 130 C-108 190 -90 220 -56 244", 14, Cloth, 0.7f);
        canvas.Fold("M112 130 C108 190 90 220 56 244", 14, Cloth, 0.7f);
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        canvas.Form("M-62 -14 C-92 6 -108 30 -104 54 C-96 92 -60 98 0 98 C60 98 96 92 104 54 C108 30 92 6 62 -14 C30 16 -30 16 -62 -14 Z", s_linen, 9);
        canvas.Stitch("M-94 56 C-86 82 -56 86 0 86 C56 86 86 82 94 56", Trim.Color, 2.8f);
        Puff(canvas, 128, 70, 1);
        Puff(canvas, -128, 70, -1);
        // Last of all, over the ribbon that PaintBack has painted.
        BackBow(canvas, 318, 1, Trim);
    }

    protected void Puff(SKCanvas canvas, float x, float y, float width)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Scaling after the move keeps x and y in body units. With x = -112 and width -0.96, a
        // point at 40 lands at -150.4. Restore takes back both, so each puff starts from the
        // caller's units.
        canvas.Scale(width, 1);
        // The linen frill goes under the puff, whose lower edge covers its top.
        canvas.Form("M-34 46 L-26 74 L-12 66 L2 82 L16 70 L32 80 L42 66 L60 70 L58 44 C30 70 0 70 -34 46 Z", s_linen, 6, 5);
        using var puff = Brush.Path("M-50 -10 C-50 -50 20 -60 50 -30 C80 0 70 50 40 64 C10 72 -36 50 -50 -10 Z");
        canvas.Form(puff, Cloth, 14);
        canvas.Within(puff, _ => PaintPuff(canvas));
        canvas.Restore();
    }

    /// <summary>The gathers of a sleeve, in units of its own.</summary>
    protected virtual void PaintPuff(SKCanvas canvas)
    {
        foreach (var gather in (string[])["M-26 -44 C-22 0 -8 40 14 68", "M2 -50 C14 -10 22 30 32 66", "M30 -46 C48 -14 54 20 52 52"]) canvas.Fold(gather, 15, Cloth, 0.8f);
        // Over the gathers, or they would run across the band.
        canvas.Stroke("M-44 20 C-20 56 24 70 58 44", 8, Trim.Color);
    }
}
