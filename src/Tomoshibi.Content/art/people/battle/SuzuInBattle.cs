/*
 * Gives the shared battle figure a smirk with one lid of its own, a bent arm in Beside, and in
 * InFront a forearm followed by the fist that holds the gun.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>鈴 winks over the firework that has just left her barrel.</summary>
sealed class SuzuInBattle() : PersonInBattle(100700, new(0xff, 0x6a, 0x4a), new(0xc8, 0x2c, 0x30), new(908, 214, 5, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Smirk, 0.9f, 0.4f) { Far = Lid.Arch };

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
        new Arm(new(new(1050, 430), new(1170, 560), new(1080, 640)), Sleeve.Cloth, 1).Paint(canvas, Looks.Cloth, Looks.Trim));

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        Forearm(canvas, new(836, 590), new(826, 506), 28, Looks.Cloth, Looks.Trim);
        Fist(canvas, new(806, 462, -26, 92), Skin, held =>
        {
            // Has to stand before the gun: a canvas applies its scale only to what is painted
            // later.
            held.Scale(0.88f);
            Weapons.Gun(held, Light);
        });
    });
}
