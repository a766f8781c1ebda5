/*
 * Paints the striped robe, apron and shawl for the flat picture, by overriding the steps of Robe.
 * Stripes serves both the upper robe and the skirt, while the sleeves have stripes of their own
 * that follow the wrist. Within each step, cloth is laid down first, then its pattern and folds,
 * then whatever lies over it.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What one wears in a kitchen: a striped robe under an apron with a pocket.</summary>
sealed partial class InnRobe(Tone cloth, Tone trim, Tone skirt, float waist) : Robe(cloth, trim, skirt, waist)
{
    static readonly Tone s_apron = Tone.Warm(new(0xf6, 0xea, 0xd8));

    static readonly Tone s_wool = new SKColor(0xc8, 0x82, 0x4c);

    protected override string Motif => Needlework.Petals;

    /// <summary>
    /// With 0 for wider, the stripes hang straight. They begin at the same x as those of the skirt,
    /// so the two sets meet at 300.
    /// </summary>
    protected override void Weave(SKCanvas canvas) => Stripes(canvas, -20, 300, 0);

    protected override void WeaveSleeve(SKCanvas canvas, Arm arm)
    {
        // Nineteen stripes around the wrist, 25 apart at the top and 22 at the foot, so they draw
        // together slightly. Odd negative numbers leave -1 and not 0, so broad and thin alternate
        // across the middle, too.
        for (var i = -9; i <= 9; i++)
            canvas.Stroke($"M{arm.Wrist.X + i * 25} {arm.Wrist.Y - 260} C{arm.Wrist.X + i * 27} {arm.Wrist.Y - 100} {arm.Wrist.X + i * 25} {arm.Wrist.Y} {arm.Wrist.X + i * 22} {arm.Wrist.Y + 180}", i % 2 == 0 ? 5 : 2.4f, Trim.Color.WithAlpha(i % 2 == 0 ? (byte)90 : (byte)130));
    }

    protected override void PaintSkirt(SKCanvas canvas)
    {
        using var whole = Body.Trunk(Waist, 26);
        canvas.Form(whole, Skirt, 20);
        canvas.Within(whole, _ =>
        {
            Stripes(canvas, 300, 800, 46);
            canvas.Fold("M-84 350 C-120 480 -140 600 -150 790", 26, Skirt);
            canvas.Fold("M104 350 C146 480 168 600 180 790", 26, Skirt);
        });
        // The apron is laid on outside the skirt's Within, since it is a piece of its own with its
        // own edge.
        using var apron = Brush.Path("M-78 318 C-100 420 -118 540 -116 640 C-60 676 70 674 134 632 C130 530 110 420 88 316 Z");
        canvas.Overhang(apron, s_apron, 16);
        canvas.Within(apron, _ =>
        {
            canvas.Hem("M-130 618 C-60 654 70 652 146 610", 14, Trim.Color.Darker(0.2f), s_apron.Color);
            canvas.Sew("M-124 590 C-60 624 70 622 140 582", Needlework.Petals, 40, 1.1f, new(0xd0, 0x78, 0x70));
            // The middle fold stops at 500, where the pocket drawn next covers its end. The outer
            // two run on past the pocket.
            foreach (var fold in (string[])["M-52 340 C-66 440 -76 540 -78 680", "M-14 340 C-16 440 -18 480 -18 500", "M56 340 C72 440 86 540 90 680"]) canvas.Fold(fold, 22, s_apron, 0.8f);
        });
        canvas.Form("M-44 430 H40 L38 498 C20 512 -28 512 -42 498 Z", s_apron, 9, 5);
        canvas.Stitch("M-38 440 H34", new(0xd0, 0x78, 0x70));
    }

    /// <summary>A knitted shawl with a fringe.</summary>
    public override void PaintShoulders(SKCanvas canvas)
    {
        // Two halves, the second of which overlaps the first by a few units in the middle. Each
        // hem repeats the lower edge of its outline, so a change to one needs the same change in
        // the other.
        foreach (var (outline, hem) in ((string, string)[])
        [
            ("M50 -26 C110 0 172 30 200 88 C206 120 202 144 188 160 C130 176 50 174 -12 163 C-14 156 -14 148 -12 140 C10 100 32 44 38 -6 Z", "M200 88 C206 120 202 144 188 160 C130 176 50 174 -12 163"),
            ("M-46 -26 C-100 0 -160 30 -184 92 C-190 122 -186 144 -174 160 C-126 174 -60 173 -6 163 C-2 156 -2 150 -4 146 C-16 100 -32 44 -36 -6 Z", "M-184 92 C-190 122 -186 144 -174 160 C-126 174 -60 173 -6 163"),
        ])
        {
            // The fringe is sewn before the wool, which then hides its upper ends. A wider strand
            // in the line colour under a narrower one leaves a dark edge.
            canvas.Sew(hem, "M-3 -14 L-5 14 L5 14 L3 -14 Z", 12, 1, s_wool.Line);
            canvas.Sew(hem, "M-1.6 -14 L-3 12 L3 12 L1.6 -14 Z", 12, 1, s_wool.Color);
            using var half = Brush.Path(outline);
            canvas.Overhang(half, s_wool, 14);
            canvas.Within(half, _ =>
            {
                canvas.Pattern(half.Bounds, Needlework.Diamond, 26, 0.9f, s_wool.Shade.WithAlpha(120));
                canvas.Stitch(hem, s_wool.Lit, 9);
                // All four folds go to both halves, but two lie at negative x and two at positive,
                // so each half shows its own pair.
                foreach (var fold in (string[])["M-60 0 C-100 50 -120 110 -122 190", "M-48 10 C-60 70 -60 120 -62 180", "M66 0 C112 50 136 110 140 190", "M52 10 C64 70 70 120 72 180"]) canvas.Fold(fold, 20, s_wool, 0.6f);
            });
        }

        // The button sits where the halves overlap, so it comes after both.
        canvas.Ball(-9, 142, 13, new SKColor(0x5c, 0x9c, 0x88), 5);
    }

    void Stripes(SKCanvas canvas, float top, float foot, float wider)
    {
        // Tops run from -132 to 165 in steps of 27. The foot moves away from the middle by (i -
        // 5.5) * wider / 6: with 46, the first goes from -132 to about -174 and the last from 165
        // to about 207. The thin stripes are less see-through than the broad ones.
        for (var i = 0; i < 12; i++)
        {
            var x = -132 + i * 27f;
            canvas.Stroke($"M{x} {top} L{x + (i - 5.5f) * wider / 6} {foot}", i % 2 == 0 ? 5 : 2.4f, Trim.Color.WithAlpha(i % 2 == 0 ? (byte)90 : (byte)130));
        }
    }
}
