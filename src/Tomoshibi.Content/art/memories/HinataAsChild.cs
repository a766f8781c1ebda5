/*
 * Paints a small girl with one hand in golden paint, as a portrait built in layers round a body
 * that the base class poses from the joints in the constructor. Behind adds the shoes, and Before
 * adds frill, left hand, smear, pot, right arm and shoulders in that order. Feet, Hem and Pot draw
 * single layers, and one tone of paint joins the hands to the pot.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ひなた when she was small, on tiptoe, and up to the wrists in golden paint.</summary>
sealed class HinataAsChild() : PersonPortrait(Cast.Hinata, new(0xff, 0xe6, 0xa8),
    new(470, 400, 9, 1, 0.92f), new(488, 562, 1, 0.56f),
    new(new(424, 606), new(340, 574), new(300, 470)), new(new(569, 606), new(626, 708), new(528, 724)))
{
    static readonly Tone s_paint = Tone.Warm(new(0xff, 0xc4, 0x40));
    static readonly Tone s_lace = Tone.Warm(new(0xfa, 0xf4, 0xec));

    public override Face Face { get; } = new(Mouth.Joy, 1.14f, -0.3f) { Gaze = (8, -6), Up = 8, Blush = 1.3f };

    // Her hair is shorter.
    protected override Looks Looks { get; } = Cast.Hinata.Looks with
    {
        Style = Hairstyle.Waves with { Hanging = [.. Hairstyle.Waves.Hanging.Select(static one => one with { Tip = new(one.Root.X + (one.Tip.X - one.Root.X) * 0.8f, one.Root.Y + (one.Tip.Y - one.Root.Y) * 0.58f) })] },
    };

    protected override void Behind(LayeredPicture picture) => picture.Add(Feet);

    protected override void Before(LayeredPicture picture)
    {
        picture.Add(Hem);
        // The hand and the smear after it share s_paint, so that they read as one wet surface; a
        // change to the place or turn of the hand has to move the smear too, whose outline is
        // fixed.
        Add(picture, Left, canvas => Open(canvas, 291, 440, -18, 0.8f, isLeft: true, s_paint));
        picture.Add(static canvas => canvas.Form("M288 466 C296 460 312 460 318 466 C322 480 318 490 320 506 C320 514 312 514 311 506 C310 496 306 494 304 506 C304 530 302 544 298 544 C292 544 294 520 292 500 C290 488 286 478 288 466 Z", s_paint, 3, 4));
        picture.Add(Pot);
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.2f, 0.62f, glove: s_paint));
        Shoulders(picture);
    }

    /// <summary>Her shoes, which she can't tie yet.</summary>
    static void Feet(SKCanvas canvas)
    {
        Tone shoe = new SKColor(0xd0, 0x54, 0x50);
        foreach (var (x, turn) in ((float, float)[])[(448, -22), (534, -16)])
        {
            canvas.Save();
            canvas.Place(x, 1030, turn);
            canvas.Form("M-24 -70 H26 V20 H-24 Z", s_lace, 8);
            canvas.Form("M-62 42 C-66 14 -34 6 -20 -8 C-6 2 16 2 30 -10 C40 8 40 30 34 42 Z", shoe, 8);
            canvas.Stroke("M-30 6 L-8 22 M-16 -4 L-26 22", 4.4f, s_lace.Color);
            canvas.Restore();
            // The loose laces come after Restore, so they hang straight down however far the shoe
            // is turned.
            canvas.Stroke($"M{x - 22} 1054 c-26 14 -36 34 -22 62 M{x - 14} 1054 c10 22 -4 40 8 70", 4.4f, s_lace.Color);
        }
    }

    static void Hem(SKCanvas canvas)
    {
        using var frill = new SKPathBuilder();
        frill.MoveTo(352, 972);
        // Eight scallops of 35 fill the 280 from 352 to 632. A step that doesn't divide 280 would
        // run past the corner where the upper edge begins.
        for (var x = 352; x < 632; x += 35) frill.CubicTo(x - 6, 1016, x + 41, 1016, x + 35, 976);
        frill.LineTo(632, 966);
        frill.CubicTo(560, 980, 420, 980, 352, 972);
        frill.Close();
        using var lace = frill.Detach();
        canvas.Form(lace, s_lace, 8);
    }

    static void Pot(SKCanvas canvas)
    {
        canvas.Place(510, 736, -8, 0.84f);
        canvas.Form("M-54 -46 C-60 20 -44 52 -30 60 H32 C48 50 62 20 56 -46 Z", new SKColor(0x58, 0x48, 0x84), 14);
        // Starts at the rim and runs down over the pot, so it has to come after it.
        canvas.Form("M-56 -46 C-44 -64 44 -64 58 -46 C56 -34 50 -28 46 -10 C42 6 34 4 32 -12 C30 -26 22 -30 14 -30 C4 -30 4 20 -8 20 C-20 20 -14 -30 -26 -30 C-40 -30 -52 -34 -56 -46 Z", s_paint, 6, 5);
    }
}
