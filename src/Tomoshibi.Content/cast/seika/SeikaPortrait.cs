/*
 * Holds what her portraits share: colour, the set of the head and body, and the crossbow behind
 * her. Those built on it add arms, face and star.
 */
namespace Tomoshibi.Content.Art;

/// <summary>星歌, her crossbow on her back.</summary>
abstract class SeikaPortrait(Joints left, Joints right) : PersonPortrait(Cast.Seika, new(0xb8, 0xec, 0xff),
    new(442, 362, -5, 1, 0.94f), new(458, 550, -2, 0.94f), left, right)
{
    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => canvas.At(641, 690, 35, 0.62f, bow => Weapons.Crossbow(bow, Cast.Seika.InBattle.Light)), 0.8f);
}
