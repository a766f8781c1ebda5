using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A librarian's robe: long and straight, open below over a pleated skirt, with a bunch of keys and bookmarks at the sash.</summary>
sealed partial class ScholarRobe(Tone cloth, Tone trim, Tone skirt, float waist) : Robe(cloth, trim, skirt, waist)
{
    protected override string Motif => Needlework.Leaf;

    protected override void Weave(SKCanvas canvas) => canvas.Pattern(new(-140, 120, 180, 260), Needlework.Leaf, 58, 1.1f, Trim.Color.WithAlpha(90));

    protected override void WeaveSleeve(SKCanvas canvas, Arm arm) =>
        canvas.Pattern(SKRect.Create(arm.Wrist.X - 190, arm.Wrist.Y - 40, 380, 200), Needlework.Leaf, 58, 1.1f, Trim.Color.WithAlpha(90));

    protected override void PaintSkirt(SKCanvas canvas)
    {
        using var whole = Body.Trunk(Waist);
        canvas.Form(whole, Skirt, 20);
        canvas.Within(whole, _ => Pleats(canvas, Skirt, 1.3f, 8));
        foreach (var (outline, edge, folds) in ((string, string, string[])[])
        [
            ($"M{-98 * Waist} 320 C-120 440 -140 600 -150 800 H-66 C-58 620 -44 460 -34 326 Z", "M-66 800 C-58 620 -44 460 -34 326", ["M-74 350 C-90 480 -104 620 -112 790"]),
            ($"M20 326 C40 460 62 620 74 800 H190 C178 600 152 440 {122 * Waist} 320 Z", "M74 800 C62 620 40 460 20 326", ["M74 350 C104 480 124 620 134 790", "M96 350 C136 480 154 620 164 790"]),
        ])
        {
            using var panel = Brush.Path(outline);
            canvas.Overhang(panel, Cloth, 16);
            canvas.Within(panel, _ =>
            {
                canvas.Pattern(new(-200, 400, 240, 700), Needlework.Leaf, 58, 1.1f, Trim.Color.WithAlpha(90));
                canvas.Hem(edge, 26, Trim, Cloth.Color);
                foreach (var fold in folds) canvas.Fold(fold, 24, Cloth, 0.8f);
            });
        }
    }

    protected override void PaintSkirtBack(SKCanvas canvas)
    {
        using var robe = Back(canvas, Cloth, 750, 20, foot =>
        {
            canvas.Pattern(new(-200, 400, 200, 740), Needlework.Leaf, 58, 1.3f, Trim.Color.WithAlpha(110));
            canvas.Hem(foot, 26, Trim, Cloth.Color);
        });
        canvas.Within(robe, _ =>
        {
            canvas.Form("M0 430 L-30 800 H30 Z", Skirt, 10, 5);
            canvas.Stroke("M0 430 L-30 800 M0 430 L30 800", 7, Trim.Color);
        });
    }

    protected override void PaintSash(SKCanvas canvas)
    {
        base.PaintSash(canvas);
        foreach (var (x, length, color) in ((float, float, SKColor)[])[(54, 92, new(0xc8, 0x44, 0x44)), (70, 118, new(0x3c, 0x8c, 0x7c)), (86, 84, new(0xe0, 0xa8, 0x48))])
        {
            using var mark = Brush.Path($"M{x - 6} 322 L{x - 4} {322 + length} L{x + 3} {314 + length} L{x + 10} {322 + length} L{x + 7} 320 Z");
            canvas.Form(mark, color, 5, 4);
        }

        canvas.Ball(70, 322, 12, Tone.Brass, 4);
    }
}
