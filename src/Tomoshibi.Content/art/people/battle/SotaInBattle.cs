/*
 * Turns the shared battle figure into an archer. Beside adds the bent arm; InFront adds a layer
 * with forearm, string and bow, then one with the arrow and the hand that draws, so that these lie
 * over the string.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>颯太 has drawn his bow and grins along the arrow.</summary>
sealed class SotaInBattle() : PersonInBattle(100300, new(0x8c, 0xf0, 0x8c), new(0x2c, 0x9c, 0x54), new(904, 214, -2, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Grin, 1, 0.45f);

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
        new Arm(new(new(1050, 430), new(1186, 408), new(1050, 388)), Sleeve.Cloth, 1).Paint(canvas, Looks.Cloth, Looks.Trim));

    protected override void InFront(LayeredPicture picture)
    {
        picture.Add(canvas =>
        {
            Forearm(canvas, new(796, 560), new(780, 428), 28, Looks.Cloth, Looks.Trim);
            // The string bends at (1000, 378). The arrow's origin and the second fist lie within
            // 13 units of that point, so move the three together.
            canvas.Stroke("M711 100 L1000 378 L902 634", 3, SKColors.White.WithAlpha(200));
            Fist(canvas, new(756, 384, -20, 92), Skin, held => Weapons.Bow(held, Light));
        });
        picture.Add(canvas =>
        {
            Arrow(canvas);
            Fist(canvas, new(1012, 374, 84, 80), Skin, _ => { });
        });
    }

    void Arrow(SKCanvas canvas)
    {
        canvas.Save();
        // The arrow points left from here: tilted by −2°, its shaft passes x = 756 at about y =
        // 381, close to the bow fist at (756, 384).
        canvas.Place(1010, 372, -2);
        canvas.Form("M40 -26 L96 -34 L76 0 L96 30 L40 24 Z", Light.Darker(0.2f), 7, 5);
        canvas.Stroke("M-330 0 L70 0", 13, new(0x44, 0x28, 0x28));
        canvas.Stroke("M-330 0 L70 0", 7, new(0xe8, 0xc0, 0x80));
        canvas.Form("M-400 0 L-322 -28 L-336 0 L-322 28 Z", new SKColor(0xe8, 0xf0, 0xff), 7, 5);
        canvas.Restore();
    }
}
