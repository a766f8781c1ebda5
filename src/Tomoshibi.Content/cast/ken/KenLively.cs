/*
 * Adds both arms with raised fists, each hand given its own place and turn.
 */
namespace Tomoshibi.Content.Art;

/// <summary>拳 throws up both fists.</summary>
sealed class KenLively() : KenPortrait(new(new(338, 604), new(220, 716), new(270, 572)), new(new(606, 604), new(730, 586), new(716, 418)))
{
    protected override void Before(LayeredPicture picture)
    {
        // The base adds the beads, and the arms come after them to lie on top.
        base.Before(picture);
        AddBandaged(picture, Left, canvas => Hold(canvas, 280, 526, 10, 96, isLeft: true));
        AddBandaged(picture, Right, canvas => Hold(canvas, 714, 372, -4, 96, isLeft: false));
    }
}
