/*
 * Paints 灯 for the opening of a skill, the cape behind her, and in front the forearm and the fist
 * with the sword.
 */
namespace Tomoshibi.Content.Art;

/// <summary>灯 leans into her shout, the sword with the ember before her.</summary>
sealed class AkariInBattle() : PersonInBattle(Cast.Akari, new(0xff, 0xa2, 0x3c), new(0xe8, 0x56, 0x1c), new(900, 218, -9, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Shout, 1, 0.6f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => Cape(canvas, Looks.Cloth, Looks.Trim));

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        Forearm(canvas, new(806, 570), new(793, 490), 29, Looks.Cloth, Looks.Trim);
        // After the forearm, so that the fist covers its end. The sword is painted on the canvas
        // that Fist hands over, and so moves and turns with the hand.
        Fist(canvas, new(772, 446, -20, 92), Skin, held =>
        {
            held.Scale(0.92f);
            Weapons.Sword(held, Light);
        });
    });
}
