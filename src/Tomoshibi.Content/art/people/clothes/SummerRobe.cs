/*
 * Varies Robe into a garment of one cloth by passing it as both body and skirt, with the sash as
 * the trim. The layer order still comes from Robe's sealed PaintTrunk and PaintBack, which call
 * the Weave, PaintSkirt and PaintSkirtBack given here. Those steps, and the arms, fill a rectangle
 * through Print, so motif, spacing and colour are the same all over.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The thin robe of summer nights: one cloth from the neck to the ankles, all over with a motif, and a sash that is the pride of it.</summary>
/// <param name="hasBow">Else the sash is narrow, and tied flat.</param>
sealed class SummerRobe(Tone cloth, Tone sash, string motif, bool hasBow, float waist) : Robe(cloth, sash, cloth, waist)
{
    /// <summary>
    /// Half cloth, half contrast. A sum of the three channels above 480 counts as light and is
    /// mixed with blue, the rest with white: (255, 240, 212) gives 707 and so blue, while exactly
    /// 480 still gets white.
    /// </summary>
    readonly SKColor _print = Palette.Mix(cloth.Color, cloth.Color.Red + cloth.Color.Green + cloth.Color.Blue > 480 ? new(0x48, 0x58, 0xa0) : SKColors.White, 0.5f);

    public override Sleeve Sleeve { get; } = new(46, 42, 34, 118);

    protected override string Motif => Needlework.Spark;

    /// <summary>
    /// The printed area moves with the wrist, 260 to either side and above, 360 below. The edge is
    /// a darker cloth, since Trim here is the sash's tone.
    /// </summary>
    public override void PaintArm(SKCanvas canvas, Arm arm, Tone skin) => arm.Paint(canvas, Cloth, Cloth.Color.Darker(0.25f), _ => Print(canvas, new(arm.Wrist.X - 260, arm.Wrist.Y - 260, arm.Wrist.X + 260, arm.Wrist.Y + 360)));

    public override void PaintOverBack(SKCanvas canvas)
    {
        if (hasBow) BackBow(canvas, 278, 1.24f, Trim);
        else canvas.Form("M-44 250 L46 236 L58 330 L-34 344 Z M-30 256 L-62 222 L-22 214 L10 250 Z", Trim, 8);
        // The collar stands off from the neck.
        canvas.Form("M-60 -30 C-50 34 50 34 60 -30 L84 -14 C72 64 -72 64 -84 -14 Z", Cloth, 8);
        canvas.Stroke("M-62 -24 C-50 34 50 34 62 -24", 9, s_linen.Color);
    }

    /// <summary>
    /// Runs inside the clip of the upper cloth, on the front and on the back, so the rectangle may
    /// reach past the body.
    /// </summary>
    protected override void Weave(SKCanvas canvas) => Print(canvas, new(-200, -20, 200, 300));

    protected override void PaintSkirt(SKCanvas canvas)
    {
        using var whole = Body.Trunk(Waist, -6);
        canvas.Form(whole, Cloth, 20);
        canvas.Within(whole, _ =>
        {
            // The print must precede the folds, or the motif would lie flat over their shading.
            // The clip trims whatever leaves the outline.
            Print(canvas, new(-200, 340, 240, 800));
            canvas.Fold("M-60 340 C-30 480 -20 640 -40 800", 30, Cloth);
            canvas.Fold("M90 340 C116 480 124 640 120 800", 24, Cloth);
        });
    }

    protected override void PaintSkirtBack(SKCanvas canvas)
    {
        using var whole = Body.Back(Waist, 792, -6);
        canvas.Form(whole, Cloth, 20);
        canvas.Within(whole, _ =>
        {
            Print(canvas, new(-200, 340, 200, 820));
            foreach (var (fold, width) in ((string, float)[])[("M-80 350 C-104 480 -96 640 -92 810", 26), ("M-22 350 C-30 500 -40 640 -30 810", 20), ("M40 350 C34 500 30 640 44 810", 24), ("M88 350 C108 480 104 640 96 810", 22)])
                canvas.Fold(fold, width, Cloth);
        });
    }

    public void Print(SKCanvas canvas, SKRect area) => canvas.Pattern(area, motif, 70, 2.1f, _print);
}
