/*
 * Paints the armour flat, in four passes: trunk, shoulders, back, and what lies over the back.
 * Later strokes cover earlier ones, so each pass goes from the lowest layer to the highest. Lacing
 * draws the rows on the trunk, front and back; Lames builds the hanging plates, both for the skirt
 * and, through Guard, for the shoulders. Many widths are multiplied by Waist, so that plates, band
 * and cord keep to the body.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Black lames laced with red cord: square shoulder guards, skirt plates that part, and a scarf with long ends.</summary>
sealed partial class LacedArmour(Tone steel, Tone trim, Tone skirt, float waist) : Armour(steel, trim, skirt, waist)
{
    static readonly Tone s_lace = new SKColor(0xd0, 0x34, 0x3c);

    public override void PaintTrunk(SKCanvas canvas)
    {
        using var whole = Body.Trunk(Waist, 16);
        canvas.Form(whole, Skirt, 20);
        canvas.Within(whole, _ => Pleats(canvas, Skirt, 1.7f, 6, 430));
        // The outer two come first, so the inner two lie over them where they meet.
        foreach (var (x, turn) in ((float, float)[])[(-128, 15), (122, -14), (-66, 6), (62, -5)])
        {
            // Place moves and turns the canvas for all that follows, so the state is saved and
            // restored around each plate.
            canvas.Save();
            canvas.Place(x * Waist * 0.9f, 340, turn);
            Lames(canvas, 5, 42, 54, 27);
            canvas.Restore();
        }

        using var trunk = Body.Trunk(Waist);
        using var chest = Above(trunk, 326);
        canvas.Form(chest, Cloth, 20);
        // Lacing and the folds run past the outline, from -160 to 190 for the rows, and need this
        // clip.
        canvas.Within(chest, _ =>
        {
            Lacing(canvas);
            canvas.Fold("M-104 70 C-112 170 -96 260 -92 330", 20, Cloth, 0.7f);
            canvas.Fold("M126 70 C134 170 112 260 104 330", 30, Cloth, 0.9f);
        });
        Edge(canvas, "M-112 62 C-50 92 70 92 138 58");
        // From 306 to 336, the band covers the cut at 326 where the chest ends. It has to come
        // after the chest.
        Band(canvas, s_lace, 306, 336, 8);
        canvas.Cord($"M{-108 * Waist} 322 C-40 340 60 338 {132 * Waist} 314", 8, Tone.Brass);
    }

    public override void PaintShoulders(SKCanvas canvas)
    {
        Guard(canvas, 156, -12);
        Guard(canvas, -134, 12);

        // The scarf, and its ends in the wind.
        foreach (var end in (string[])["M70 24 C130 70 190 40 262 96", "M60 30 C110 100 170 90 226 160"])
        {
            // The ribbon is 30 wide at the scarf and widens to 50 at its loose end.
            using var ribbon = Ribbon.Along(end, static t => 30 + 20 * t);
            canvas.Form(ribbon, Trim, 11);
            canvas.Fold(end, 14, Trim, 0.8f);
        }

        using var scarf = Brush.Path("M-70 -30 C-96 10 -70 56 -10 68 C56 66 96 34 82 -28 C50 -4 -36 0 -70 -30 Z");
        canvas.Form(scarf, Trim, 14);
        canvas.Within(scarf, _ =>
        {
            foreach (var fold in (string[])["M-74 0 C-50 34 20 48 84 4", "M-66 24 C-30 54 30 60 70 36", "M-70 -20 C-40 14 20 26 80 -16"]) canvas.Fold(fold, 15, Trim, 0.9f);
        });
    }

    public override void PaintBack(SKCanvas canvas)
    {
        using var skirt = Back(canvas, Skirt, 740, 26);
        // The sides come first, and the middle plate last, on top of both.
        foreach (var (x, turn) in ((float, float)[])[(-118, 13), (118, -13), (0, 0)])
        {
            canvas.Save();
            canvas.Place(x * Waist * 0.9f, 334, turn);
            Lames(canvas, 5, 48, 62, 27);
            canvas.Restore();
        }

        using var back = Body.Back(Waist, 500, 0);
        using var plates = Above(back, 326);
        canvas.Form(plates, Cloth, 20);
        canvas.Within(plates, _ => Lacing(canvas));
        // Hides the cut at 326 here too, as the band does in front.
        BackBand(canvas, s_lace, 304, 338);
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        Guard(canvas, 150, -12);
        Guard(canvas, -150, 12);
        foreach (var end in (string[])["M-20 20 C-60 150 -20 290 -74 430", "M22 20 C64 130 30 250 80 360"])
        {
            using var ribbon = Ribbon.Along(end, static t => 38 + 26 * t);
            canvas.Form(ribbon, Trim, 11);
            canvas.Fold(end, 17, Trim, 0.8f);
        }

        canvas.Form("M-80 -30 C-96 10 -70 44 0 50 C70 44 96 10 80 -30 C40 -10 -40 -10 -80 -30 Z", Trim, 14);
        canvas.Fold("M-78 4 C-40 36 40 36 78 4", 13, Trim, 0.9f);
    }

    /// <summary>Rows of plates, each laced to the one above.</summary>
    void Lacing(SKCanvas canvas)
    {
        for (var y = 96; y < 340; y += 34)
        {
            canvas.Stroke($"M-160 {y + 6} C-60 {y + 34} 80 {y + 32} 190 {y}", 5, Cloth.Line);
            canvas.Stroke($"M-160 {y + 11} C-60 {y + 39} 80 {y + 37} 190 {y + 5}", 2.6f, Cloth.Lit.WithAlpha(190));
            canvas.Sew($"M-140 {y + 21} C-60 {y + 46} 80 {y + 44} 170 {y + 17}", "M-3 -11 H3 V11 H-3 Z", 17, 1, s_lace.Color);
        }
    }

    /// <summary>Over a shoulder, hanging down to the middle of the arm.</summary>
    void Guard(SKCanvas canvas, float x, float turn)
    {
        canvas.Save();
        canvas.Place(x, 44, turn);
        using (var cap = Brush.Path("M-52 -14 C-30 -34 30 -34 52 -14 L56 14 H-56 Z")) canvas.Steel(cap, Cloth, 12);
        Edge(canvas, "M-55 9 H55");
        // The cap hides the top of the first plate, which starts 12 down and is as wide as the
        // cap's foot, 56 to either side.
        canvas.Translate(0, 12);
        Lames(canvas, 4, 56, 64, 30);
        canvas.Restore();
    }

    /// <summary>Plates one above the other, laced together, from (0, 0) down.</summary>
    void Lames(SKCanvas canvas, int count, float half, float foot, float height)
    {
        // From the bottom up, as each plate hangs 7 over the one below it and must be painted
        // after it.
        for (var i = count - 1; i >= 0; i--)
        {
            // The lower width of a plate is the upper width of the next, so the sides run on in
            // one slant. With count 5, half 42, foot 54 and height 27, the last plate starts at y
            // = 108 and widens from 51.6 to 54.
            var (top, upper, lower) = (i * height, half + (foot - half) * i / count, half + (foot - half) * (i + 1) / count);
            canvas.Form($"M{-upper} {top} H{upper} L{lower} {top + height + 7} H{-lower} Z", Cloth, 9, 5);
            canvas.Stroke($"M{-upper + 5} {top + 4} H{upper - 12}", 2.6f, Cloth.Lit.WithAlpha(200));
            // The lowest plate has nothing to be laced to and gets a rim. On the others the
            // stitches sit at 62 % of the height, below the 7 that the plate above will cover.
            if (i == count - 1) Edge(canvas, $"M{-lower + 3} {top + height + 2} H{lower - 3}");
            else canvas.Sew($"M{-upper} {top + height * 0.62f} H{upper}", "M-3 -9 H3 V9 H-3 Z", 14, 1, s_lace.Color);
        }
    }
}
