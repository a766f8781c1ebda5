using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A firework maker's coat: rockets in loops on the chest, sparks along its tails, and a short pleated skirt.</summary>
sealed partial class FireworkCoat(Tone cloth, Tone trim, Tone waistcoat, float waist) : Coat(cloth, trim, waistcoat, waist)
{
    protected override Tone Lining => new SKColor(0xd4, 0x38, 0x3c);

    protected override string Motif => Needlework.Spark;

    protected override void PaintLegs(SKCanvas canvas)
    {
        // Dark stockings below the skirt.
        canvas.Form("M-80 480 C-84 600 -82 700 -80 800 H0 C4 700 4 600 2 480 Z M10 480 C12 600 20 700 24 800 H104 C104 700 100 600 96 480 Z", Cloth.Color.Darker(0.25f), 16);
        using var skirt = Brush.Path("M-86 326 C-104 400 -122 470 -130 536 L-92 552 L-60 540 L-26 560 L8 544 L44 560 L78 542 L112 550 L146 526 C136 460 118 400 100 326 Z");
        canvas.Form(skirt, Waistcoat, 18);
        canvas.Within(skirt, _ =>
        {
            canvas.Hem("M-150 520 C-80 548 80 546 170 512", 9, Trim, Trim.Lit);
            Pleats(canvas, Waistcoat, 2, 7, 340);
        });
    }

    protected override void PaintWaist(SKCanvas canvas)
    {
        Band(canvas, Lining, 292, 344, 5);
        canvas.Sew($"M{-104 * Waist} 318 C-40 336 60 334 {130 * Waist} 310", Needlework.Spark, 30, 0.9f, Trim.Color);
        canvas.Cord($"M{-104 * Waist} 336 C-40 354 60 352 {130 * Waist} 328", 7, Trim);
        canvas.Cord("M48 342 C60 380 54 410 62 436", 7, Trim);
        canvas.Tassel(62, 432, 0.9f, Trim, -4);
        canvas.Ball(48, 342, 11, Tone.Brass, 4);
    }

    protected override void PaintBackWaist(SKCanvas canvas)
    {
        BackBand(canvas, Lining, 296, 346);
        canvas.Sew("M-106 318 C-40 306 40 306 106 318", Needlework.Spark, 30, 0.9f, Trim.Color);
        BackBow(canvas, 314, 0.72f, Trim);
    }

    protected override void PaintChest(SKCanvas canvas)
    {
        // Rockets, ready for use.
        for (var i = 0; i < 3; i++)
        {
            var x = 74 + i * 17f;
            SKColor paper = i switch { 0 => new(0xe8, 0x50, 0x44), 1 => new(0x3c, 0xa8, 0x94), _ => new(0xf0, 0xb8, 0x48) };
            canvas.Form($"M{x - 6} {190 - i * 3} L{x} {176 - i * 3} L{x + 6} {190 - i * 3} V{232 - i * 3} H{x - 6} Z", paper, 4, 4);
        }

        canvas.Form("M62 204 C80 212 104 208 124 196 V210 C104 222 80 226 62 218 Z", Tone.Leather, 5, 4);
        canvas.Sew("M-96 130 C-92 200 -84 260 -76 320", Needlework.Spark, 44, 1, Trim.Color);
    }
}
