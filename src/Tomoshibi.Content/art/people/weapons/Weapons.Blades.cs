/*
 * Paints weapons with a blade, upright, with the tip towards negative y and the grip around (0,
 * 0). Placing, turning and scaling are left to the caller, who also passes the light that colours
 * stones, ribbons or metal. The methods build up from back to front, and the fitting between
 * handle and blade comes late, because it hides the ends of both.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

static partial class Weapons
{
    public static void Sword(SKCanvas canvas, SKColor light)
    {
        Grip(canvas, -52, 84, 25, new SKColor(0x6c, 0x38, 0x40), light.Lighter(0.2f));
        canvas.Ball(0, 94, 17, light.Darker(0.1f), 5);
        Blade(canvas, "M-25 -78 L-31 -372 L0 -452 L31 -372 L25 -78 Z", "M0 -460 L40 -380 L30 -70 H0 Z");
        canvas.Form("M-9 -86 L-10 -318 L0 -352 L10 -318 L9 -86 Z", light.Darker(0.16f), 0, 3);
        canvas.Form("M-3 -92 L-4 -310 L0 -332 L4 -310 L3 -92 Z", light.Lighter(0.62f), 0, 0);
        // The guard covers a gap: the blade ends at -78 and the grip starts only at -52, while the
        // guard's middle reaches from -92 to -48. Painted earlier, it would lie under the blade's
        // root.
        canvas.Form("M-70 -84 C-40 -72 -24 -92 0 -92 C24 -92 40 -72 70 -84 C76 -72 66 -58 48 -58 C26 -54 18 -50 0 -48 C-18 -50 -26 -54 -48 -58 C-66 -58 -76 -72 -70 -84 Z", Tone.Brass, 7, 5);
        canvas.Ball(0, -70, 12, light);
    }

    public static void GreatSword(SKCanvas canvas, SKColor light)
    {
        Grip(canvas, -46, 130, 32, new SKColor(0x4a, 0x34, 0x34), new(0xc8, 0xa4, 0x6c));
        canvas.Ball(0, 140, 20, Tone.Brass, 5);
        // The right edge has a notch: it steps in from 62 to 50 at -288 and out again to 61.
        Blade(canvas, "M-56 -92 L-66 -420 L-40 -520 L72 -452 L62 -300 L50 -288 L61 -270 L54 -92 Z", "M22 -540 L90 -450 L70 -80 H34 Z", 1.4f);
        canvas.Form("M-30 -90 L-38 -412 L-24 -474 L26 -442 L34 -90 Z", new(new(0x7c, 0x84, 0xa4), new(0x5c, 0x64, 0x88)), 16, 3);
        foreach (var bar in (string[])["M3 -392 L4 -318", "M4 -286 L5 -212", "M5 -180 L5 -130"]) Groove(canvas, bar, 11, new(0xff, 0xa8, 0x48));
        canvas.Form("M-94 -90 H94 L90 -42 H-90 Z", new SKColor(0x7c, 0x6c, 0x64), 9, 5);
        canvas.Form("M-98 -92 L-62 -92 L-64 -40 L-90 -40 Z M62 -92 H98 L90 -40 H64 Z", Tone.Brass, 7, 5);
        // The only part of this sword that takes the light; the grooves keep their own orange,
        // which is mixed in here.
        canvas.Ball(0, -66, 15, Palette.Mix(new(0xff, 0xa8, 0x48), light, 0.2f));
    }

    public static void Knife(SKCanvas canvas, SKColor light)
    {
        Streamers(canvas, light.Lighter(0.15f), 5, "M0 72 C10 92 50 80 66 110");
        canvas.Ball(66, 112, 10, light, 3);
        Grip(canvas, -44, 62, 24, new SKColor(0x50, 0x2c, 0x58), light);
        Blade(canvas, "M-20 -58 C-34 -140 -10 -230 74 -282 C60 -200 54 -130 22 -58 Z", "M84 -290 C30 -220 6 -140 4 -50 H80 Z", 0.8f);
        // Overlaps the blade's end at -58 and the grip's start at -44, so that neither shows.
        canvas.Form("M-38 -70 C-20 -64 20 -64 38 -70 L32 -42 H-32 Z", Tone.Brass, 6, 5);
    }

    public static void Spear(SKCanvas canvas, SKColor light)
    {
        Shaft(canvas, -250, 900, 24, new SKColor(0x44, 0x44, 0x5c));
        foreach (var strand in (string[])["M6 -236 C60 -236 76 -170 120 -166", "M6 -232 C54 -214 66 -150 118 -116", "M6 -226 C40 -190 50 -120 98 -72", "M4 -222 C26 -170 30 -110 62 -50"])
        {
            // The square keeps a strand full for long and thins it late: 24 wide at t = 0, still
            // 18.5 halfway, 2 at the tip.
            using var tassel = Ribbon.Along(strand, t => 22 * (1 - t * t) + 2);
            canvas.Form(tassel, light.Darker(0.14f), 5, 4);
        }

        var wing = (Tone)new SKColor(0x78, 0x80, 0xa0);
        canvas.Form("M26 -290 C70 -300 106 -330 112 -386 C84 -352 60 -346 34 -344 Z M-26 -290 C-70 -300 -106 -330 -112 -386 C-84 -352 -60 -346 -34 -344 Z", wing, 7, 5);
        Blade(canvas, "M0 -600 L58 -420 C52 -360 34 -330 26 -284 H-26 C-34 -330 -52 -360 -58 -420 Z", "M0 -610 L70 -420 L40 -270 H0 Z", isBlack: true);
        Groove(canvas, "M0 -548 L0 -306", 9, light);
        // The socket joins what doesn't touch: the head ends at -284, the shaft begins at -250,
        // and this reaches from -290 to -236.
        canvas.Form("M-30 -290 H30 L22 -236 H-22 Z", new SKColor(0x94, 0x6c, 0x48), 8, 5);
        canvas.Ball(0, -264, 14, light);
    }
}
