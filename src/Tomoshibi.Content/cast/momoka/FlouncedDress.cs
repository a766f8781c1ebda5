/*
 * Paints the dress flat, from the front and from behind, as four overlapping tiers, the lowest of
 * them linen. Both views call Flounce from the lowest tier to the highest, so that a tier's
 * scallops fall over the top of the next one down. Flounce builds the outline, then draws lace and
 * folds inside it.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A short dress of three flounces, each with a scalloped hem of lace.</summary>
sealed partial class FlouncedDress(Tone cloth, Tone trim, float waist) : Dress(cloth, trim, waist)
{
    public override bool IsShort => true;

    protected override void PaintSkirt(SKCanvas canvas)
    {
        Flounce(canvas, s_linen, 540, 700, 140, 212, 9);
        Flounce(canvas, Cloth.Color.Darker(0.1f), 450, 636, 120, 204, 8);
        Flounce(canvas, Trim, 370, 542, 90, 180, 7);
        Flounce(canvas, Cloth, 316, 446, 100 * Waist, 150, 6);
    }

    protected override void PaintSkirtBack(SKCanvas canvas)
    {
        canvas.Save();
        // Flounce centres its shape on x = 10, and this shift brings the back view to 0.
        canvas.Translate(-10, 0);
        Flounce(canvas, s_linen, 480, 606, 130, 214, 9);
        Flounce(canvas, Cloth.Color.Darker(0.1f), 440, 570, 130, 216, 8);
        Flounce(canvas, Trim, 370, 490, 100, 188, 7);
        Flounce(canvas, Cloth, 316, 410, 100 * Waist, 150, 6);
        canvas.Restore();
    }

    /// <param name="half">Half of its width above, and at its hem.</param>
    void Flounce(SKCanvas canvas, Tone tone, float top, float foot, float half, float hem, int scallops)
    {
        // The arithmetic below divides by scallops and by hem, so neither may be zero.
        const float Middle = 10;
        using var outline = new SKPathBuilder();
        outline.MoveTo(Middle - half, top);
        outline.QuadTo(Middle - half - 10, (top + foot) / 2, Middle - hem, foot);
        var step = 2 * hem / scallops;
        // With hem 150 and 6 scallops a step is 50 wide. At is 0 lower at both sides and 30 lower
        // in the middle, so the row starts and ends at foot and joins the sides. The control point
        // is 44 lower, which makes a scallop bulge by about 22.
        for (var i = 0; i < scallops; i++) outline.QuadTo(Middle - hem + (i + 0.5f) * step, At(i + 0.5f) + 44, Middle - hem + (i + 1) * step, At(i + 1));
        outline.QuadTo(Middle + half + 10, (top + foot) / 2, Middle + half, top);
        outline.Close();
        using var flounce = outline.Detach();
        canvas.Overhang(flounce, tone, 16);
        canvas.Within(flounce, _ =>
        {
            // Lace: the hem's own line, moved up.
            canvas.Save();
            canvas.Translate(0, -11);
            canvas.Stroke(flounce, 5, s_linen.Color.WithAlpha(220));
            canvas.Translate(0, -9);
            canvas.Stroke(flounce, 2, s_linen.Color.WithAlpha(170));
            canvas.Restore();
            for (var i = 0; i <= scallops; i++)
            {
                // Scales the place at the hem down to the top edge: with half 88 and hem 150, a
                // fold at -150 from the middle starts at -88.
                var (x, from) = (Middle - hem + i * step, Middle + (-hem + i * step) * half / hem);
                canvas.Fold(new(from, top), new(from, top + 30), new(x, foot - 60), new(x, At(i) + 14), static t => 4 + 22 * t, tone, 0.8f);
            }
        });

        // As one looks from a little above, it hangs lowest in the middle.
        float At(float i) => foot + 30 * MathF.Sin(MathF.PI * i / scallops);
    }
}
