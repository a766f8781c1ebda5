using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A messenger's coat, with the badge of the post, a row of pockets and a cape against the rain.</summary>
sealed class CourierCoat(Tone cloth, Tone trim, Tone waistcoat, float waist) : Coat(cloth, trim, waistcoat, waist)
{
    protected override Tone Lining => new SKColor(0xd0, 0x6c, 0x3c);

    public override void PaintOverBack(SKCanvas canvas)
    {
        // The strap of his bag, and the bag at the hip.
        using (var strap = Ribbon.Along("M104 24 C40 130 -40 240 -128 344", static _ => 28)) canvas.Form(strap, Tone.Leather, 8);
        canvas.Stitch("M96 20 C32 126 -48 236 -134 338 M112 30 C48 136 -32 246 -122 350", Tone.Leather.Lit, 2);
        base.PaintOverBack(canvas);
        canvas.Form("M-190 340 C-188 328 -180 322 -168 322 L-86 328 C-74 330 -68 338 -68 350 L-70 450 C-72 462 -80 468 -92 468 L-178 460 C-190 458 -196 450 -194 438 Z", Tone.Leather, 14);
        canvas.Stitch("M-182 344 L-184 440 C-184 448 -178 450 -172 450 L-94 458 C-84 458 -80 454 -80 446 L-78 348", Needlework.LeatherThread);
    }

    protected override void PaintChest(SKCanvas canvas)
    {
        foreach (var x in (float[])[-88, 62])
        {
            canvas.Form($"M{x} 236 H{x + 42} V280 C{x + 34} 290 {x + 8} 290 {x} 280 Z", Cloth, 8, 4);
            canvas.Form($"M{x - 3} 228 H{x + 45} V246 L{x + 21} 258 L{x - 3} 246 Z", Cloth.Lit, 6, 4);
            canvas.Ball(x + 21, 248, 5, Tone.Brass, 2.4f);
        }

        // A sealed letter in brass.
        canvas.Form("M78 142 H120 V172 H78 Z", Tone.Brass, 5, 4);
        canvas.Stroke("M79 144 L99 160 L119 144", 2.6f, Tone.Brass.Line);
    }
}
