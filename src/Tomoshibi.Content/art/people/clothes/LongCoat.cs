/*
 * Paints an open coat from the inside out: cloth and folds, then the opening with shirt, waistcoat
 * and belt, then the lapels over its upper edges. Inside runs within the clip of the trunk, while
 * Lapels runs after it and may reach past the outline. The back is one shape with a slit, and its
 * collar is a separate, later step. The waistcoat's tone also fills the slit behind.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>An open coat with broad lapels over a shirt and a waistcoat.</summary>
sealed class LongCoat(Tone cloth, Tone trim, Tone waistcoat, float waist) : Costume(cloth, trim, waist)
{
    public override void PaintTrunk(SKCanvas canvas)
    {
        using var trunk = Body.Trunk(Waist);
        canvas.Form(trunk, Cloth, 20);
        canvas.Within(trunk, _ =>
        {
            foreach (var fold in (string[])["M-108 80 C-112 170 -98 240 -92 320", "M126 80 C134 170 112 240 108 320", "M-104 360 C-116 480 -128 600 -132 760", "M122 360 C140 480 150 600 152 760"])
                canvas.Fold(fold, 19, Cloth, 0.7f);
            Inside(canvas);
        });
        // Not clipped, since the lapels start at -36 and stand out over the shoulders.
        Lapels(canvas);
    }

    public override void PaintBack(SKCanvas canvas)
    {
        using var back = Back(canvas, Cloth, 690, 24);
        canvas.Within(back, _ =>
        {
            canvas.Stroke("M0 40 V400 L-10 700", 3.4f, Cloth.Line);
            // The wedge opens from a point at 420 to 52 wide at 720 and covers the seam below that
            // point.
            canvas.Form("M0 420 L-26 720 H26 Z", waistcoat, 6, 5);
            // The band breaks off between -26 and 26 to leave the slit open.
            canvas.Stroke("M-220 676 C-100 664 -30 672 -26 676 M26 676 C60 668 140 664 220 676", 18, Trim.Color);
        });
        canvas.Form("M-56 316 H56 V344 H-56 Z", Cloth, 6, 5);
        canvas.Ball(-44, 330, 9, Tone.Brass);
        canvas.Ball(44, 330, 9, Tone.Brass);
    }

    public override void PaintOverBack(SKCanvas canvas) =>
        canvas.Form("M-60 -34 C-40 -22 40 -22 60 -34 C84 -8 100 20 108 46 C60 70 30 56 0 74 C-30 56 -60 70 -108 46 C-100 20 -84 -8 -60 -34 Z", Trim, 12);

    void Inside(SKCanvas canvas)
    {
        // Narrowest at 196, where it is 34 wide, from -24 to 10. The lapels end close to there and
        // hide the edges above.
        using var open = Brush.Path("M-56 -10 C-60 80 -40 150 -24 196 C-46 300 -72 460 -102 780 H100 C84 460 52 300 10 196 C30 140 60 80 60 -10 Z");
        canvas.Form(open, waistcoat, 16);
        canvas.Within(open, _ =>
        {
            // The shirt ends in a point at 128, so the first button at 168 sits on the waistcoat.
            canvas.Form("M-60 -20 L-10 128 L60 -20 Z", s_linen, 8, 5);
            canvas.Fold("M-30 350 C-40 480 -48 600 -52 780", 14, waistcoat);
            canvas.Fold("M30 350 C44 480 52 600 56 780", 14, waistcoat);
            Buttons(canvas, 168, 212, 256);
            Belt(canvas);
        });
        // These repeat the lower sides of the opening and have to change with it. They are stroked
        // outside its clip, which would cut off half their width.
        foreach (var edge in (string[])["M-24 196 C-46 300 -72 460 -102 780", "M10 196 C52 300 84 460 100 780"])
        {
            canvas.Stroke(edge, 9, Trim.Line);
            canvas.Stroke(edge, 5, Trim.Color);
        }
    }

    void Lapels(SKCanvas canvas)
    {
        canvas.Form("M-56 -36 C-78 0 -96 26 -104 48 L-70 66 L-84 84 L-10 200 C-20 110 -34 40 -36 -6 Z", Trim, 9);
        // Painted second, so this lapel lies over the other where they cross.
        canvas.Form("M62 -36 C84 0 112 22 122 44 L84 64 L100 84 L-6 202 C10 110 32 40 36 -6 Z", Trim, 12);
        canvas.Stroke("M-59 -14 C-72 8 -82 26 -88 44 M66 -14 C82 8 96 24 104 42", 3, SKColors.White.WithAlpha(110));
    }
}
