using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A messenger's coat, with the badge of the post, a row of pockets and a cape against the rain.</summary>
sealed class CourierCoat(Tone cloth, Tone trim, Tone waistcoat, float waist) : LongCoat(cloth, trim, waistcoat, waist)
{
    protected override Tone Lining => new SKColor(0xd0, 0x6c, 0x3c);

    protected override string Motif => Needlework.Diamond;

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
