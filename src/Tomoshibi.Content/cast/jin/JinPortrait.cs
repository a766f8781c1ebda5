/*
 * Holds what his portraits share: a glove tone taken from the cloth, so that it follows the
 * outfit, and the spear, added through Behind.
 */
namespace Tomoshibi.Content.Art;

/// <summary>迅, his spear behind his shoulder.</summary>
abstract class JinPortrait(Joints left, Joints right) : PersonPortrait(Cast.Jin, new(0xff, 0xb0, 0x70),
    new(446, 303, -3, 0.92f, 1.05f), new(462, 480, 2, 1.08f), left, right)
{
    protected Tone Glove => Looks.Cloth.Lighter(0.1f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => canvas.At(718, 685, 6.3f, 0.83f, spear => Weapons.Spear(spear, Cast.Jin.InBattle.Light)), 0.8f);
}
