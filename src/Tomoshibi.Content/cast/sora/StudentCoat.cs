/*
 * Paints the flat version of the coat, on top of what the base coat paints. PaintShoulders adds
 * the scarf in two pieces, both through Knit, and PaintChest adds chain, pencils and pocket.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The coat of somebody who counts days: too large, with a scarf, a watch chain and pencils in its pocket.</summary>
sealed partial class StudentCoat(Tone cloth, Tone trim, Tone waistcoat, float waist) : Coat(cloth, trim, waistcoat, waist)
{
    static readonly Tone s_scarf = new SKColor(0x50, 0x94, 0x90);

    protected override string Motif => Needlework.Crescent;

    public override void PaintShoulders(SKCanvas canvas)
    {
        base.PaintShoulders(canvas);
        // The hanging end widens from 40 to 50 and is painted first, so that the wrap covers its
        // top.
        using (var end = Ribbon.Along("M-50 34 C-92 90 -84 150 -96 232", static t => 40 + 10 * t)) Knit(canvas, end, "M-50 34 C-92 90 -84 150 -96 232");
        using var scarf = Brush.Path("M-66 -34 C-92 0 -76 44 -16 54 C54 54 94 26 80 -30 C50 -8 -34 -6 -66 -34 Z");
        Knit(canvas, scarf, "M-84 0 C-50 40 40 48 92 -4");
    }

    /// <summary>
    /// Fills the shape, then draws stitches and folds along the second path, clipped to the wool so
    /// that none spill over its edge.
    /// </summary>
    void Knit(SKCanvas canvas, SKPath wool, string along)
    {
        canvas.Form(wool, s_scarf, 12);
        canvas.Within(wool, _ =>
        {
            canvas.Sew(along, "M-1.5 -44 H1.5 V44 H-1.5 Z", 11, 1, s_scarf.Shade.WithAlpha(120));
            canvas.Fold(along, 15, s_scarf, 0.7f);
        });
    }

    protected override void PaintChest(SKCanvas canvas)
    {
        canvas.Stroke("M-12 246 C10 276 40 276 62 252", 5, Tone.Brass.Line);
        canvas.Stroke("M-12 246 C10 276 40 276 62 252", 2.6f, Tone.Brass.Color);
        // Pencils stand 13 apart, each 5 taller than the last, the middle one red. They reach down
        // to 200, and the pocket, painted next from 186, hides their ends.
        for (var i = 0; i < 3; i++) canvas.Form($"M{74 + i * 13} {158 - i * 5} H{82 + i * 13} V200 H{74 + i * 13} Z", i == 1 ? new SKColor(0xd8, 0x54, 0x48) : new SKColor(0xf0, 0xc8, 0x60), 3, 3.4f);
        canvas.Form("M64 186 H122 V232 C108 242 78 242 64 232 Z", Cloth, 8, 4);
        canvas.Stitch("M70 194 H116", Cloth.Lit, 2);
    }
}
