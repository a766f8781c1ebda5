/*
 * Paints 灯 ready to fight, with both arms added before the shoulders, so that the cape falls over
 * them.
 */
namespace Tomoshibi.Content.Art;

/// <summary>灯 holds her sword before her, the other hand a fist.</summary>
sealed class AkariFights() : AkariPortrait(new(new(342, 584), new(240, 742), new(218, 690)), new(new(610, 590), new(716, 742), new(640, 800)))
{
    /// <summary>
    /// Leaves out the base's version on purpose of the pose: that one also paints the sword on her
    /// back, and here it is in her hand.
    /// </summary>
    protected override void Behind(LayeredPicture picture) => Cape(picture, Looks.Trim, Looks.Cloth);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Hold(canvas, 612, 816, 20, 88, isLeft: false));
        Add(picture, Left, canvas => Hold(canvas, 206, 646, -20, 92, isLeft: true, sword => Weapons.Sword(sword, Cast.Akari.InBattle.Light)));
        Shoulders(picture);
    }
}
