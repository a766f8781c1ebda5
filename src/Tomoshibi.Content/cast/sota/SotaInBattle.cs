/*
 * Paints the courier at full draw, in layers from back to front. Behind, Beside, Before and
 * InFront each add their share: half of the bowstring, the upper drawing arm, the strap of the
 * bag, and at last both forearms with bow and arrow. The string is two strokes that meet at (1000,
 * 372), close to where Arrow and the drawing fist are placed, so these points must move together.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>颯太 has drawn his bow and grins along the arrow.</summary>
sealed class SotaInBattle() : PersonInBattle(Cast.Sota, new(0x8c, 0xf0, 0x8c), new(0x2c, 0x9c, 0x54), new(904, 214, -2, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Grin, 1, 0.45f);

    // Half of the string runs behind the head, as nothing may cross the face.
    protected override void Behind(LayeredPicture picture) => picture.Canvas.Stroke("M710 101 L1000 372", 3.4f, Light.Lighter(0.6f));

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas => PaintArm(canvas, new(new(1024, 420), new(1160, 438), new(1046, 400))));

    protected override void Before(LayeredPicture picture) => picture.Add(canvas => InBody(canvas, static upright =>
    {
        using var strap = Ribbon.Along("M116 16 C70 70 10 130 -70 210", _ => 30);
        upright.Form(strap, Tone.Leather, 8);
        upright.Stroke("M106 8 C60 62 0 122 -80 202", 2.4f, new(0xc8, 0x94, 0x64, 150));
    }));

    protected override void InFront(LayeredPicture picture)
    {
        picture.Add(canvas =>
        {
            // The lower half of the string, from the drawing hand to the bow's lower end.
            canvas.Stroke("M1000 372 L903 635", 3.4f, Light.Lighter(0.6f));
            Forearm(canvas, new(800, 560), new(782, 430), 27, Looks.Cloth, Looks.Trim);
            Fist(canvas, new(756, 384, -20, 92), Skin, held => Weapons.Bow(held, Light));
        });
        picture.Add(canvas =>
        {
            // Forearm, arrow, fist: in this order the fingers close over the shaft.
            Forearm(canvas, new(1186, 432), new(1066, 386), 27, Looks.Cloth, Looks.Trim);
            Arrow(canvas);
            Fist(canvas, new(1012, 374, 84, 80), Skin, _ => { });
        });
    }

    /// <summary>
    /// Draws the arrow round its own origin near the drawing hand, with its tip 400 to the left, at
    /// about x 610. Save and Restore keep the shift and tilt from the fist that is painted next on
    /// the same canvas.
    /// </summary>
    void Arrow(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Place(1010, 372, -2);
        canvas.Form("M40 -26 L96 -34 L76 0 L96 30 L40 24 Z", Light.Darker(0.2f), 7, 5);
        // The dark stroke is 13 wide and the light one 7, which leaves a rim of 3 on each side.
        // The head comes last and covers the shaft's end.
        canvas.Stroke("M-330 0 L70 0", 13, new(0x44, 0x28, 0x28));
        canvas.Stroke("M-330 0 L70 0", 7, new(0xe8, 0xc0, 0x80));
        canvas.Form("M-400 0 L-322 -28 L-336 0 L-322 28 Z", new SKColor(0xe8, 0xf0, 0xff), 7, 5);
        canvas.Restore();
    }
}
