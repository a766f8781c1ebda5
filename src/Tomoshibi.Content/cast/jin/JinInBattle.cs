/*
 * Paints Jin in battle in two layers, the cape behind him and the spear arm in front.
 */
namespace Tomoshibi.Content.Art;

/// <summary>迅 has levelled his spear; its point comes at the viewer.</summary>
sealed class JinInBattle() : PersonInBattle(Cast.Jin, new(0xff, 0x4a, 0x4a), new(0x98, 0x1c, 0x2c), new(908, 208, -12, 0.87f))
{
    protected override Face Face { get; } = new(Mouth.Stare, 0.74f, 0.9f) { Blush = 0.15f };

    protected override float Size => 1.05f;

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => Cape(canvas, Looks.Cloth.Darker(0.2f), Looks.Trim));

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        // Before the fist, which then covers the wrist.
        Forearm(canvas, new(848, 590), new(830, 522), 30, Looks.Cloth, Looks.Cloth.Lighter(0.15f));
        Fist(canvas, new(806, 478, -33, 96), Looks.Cloth.Lighter(0.04f), held =>
        {
            held.Scale(0.82f);
            // JinFights reads this same Light through Cast.Jin.InBattle, so both spears shine
            // alike.
            Weapons.Spear(held, Light);
        });
    });
}
