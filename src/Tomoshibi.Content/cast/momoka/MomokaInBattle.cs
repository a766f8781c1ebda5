/*
 * Paints Momoka in battle, with a tail behind her, a knife hand beside her, and a forearm with a
 * second knife in front. The overrides add callbacks to the layered picture, and both knives go
 * through Knife, so grip and blade colour stay alike.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ももか crouches like a cat before the leap, one knife low and one high.</summary>
sealed class MomokaInBattle() : PersonInBattle(Cast.Momoka, new(0xff, 0x7c, 0xc8), new(0xc8, 0x3c, 0x94), new(900, 226, -17, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Grin, 1.05f, 0.35f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas =>
    {
        using var tail = Ribbon.Tail("M1060 560 C1240 620 1150 390 1284 374", 34, 24);
        canvas.Form(tail, Looks.Hair, 9);
    });

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
    {
        PaintArm(canvas, new(new(1060, 430), new(1150, 440), new(1136, 366)));
        Knife(canvas, new(1128, 318, 36, 76), 0.8f);
    });

    protected override void Before(LayeredPicture picture) => picture.Add(canvas => InBody(canvas, Props.Bell));

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        // The forearm is painted before the fist, so the fist covers its end.
        Forearm(canvas, new(828, 580), new(796, 486), 24, Skin, Looks.Cloth);
        Knife(canvas, new(762, 450, -58, 92), 0.92f);
    });

    /// <summary>
    /// Only the knife is scaled, within the fist's own canvas; the fist's size comes from the
    /// placement.
    /// </summary>
    void Knife(SKCanvas canvas, Placement hand, float size) => Fist(canvas, hand, Skin, held =>
    {
        held.Scale(size);
        Weapons.Knife(held, Light);
    });
}
