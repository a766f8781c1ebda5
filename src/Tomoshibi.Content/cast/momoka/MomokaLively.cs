/*
 * Adds both paws first, then lets the base class lay shoulders and bell over them.
 */
namespace Tomoshibi.Content.Art;

/// <summary>ももか has both paws up.</summary>
sealed class MomokaLively() : MomokaPortrait(new(new(346, 604), new(204, 668), new(196, 540)), new(new(598, 604), new(736, 634), new(762, 510)))
{
    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => canvas.At(192, 492, -10, 0.94f, paw => RestingHand.Paw(paw, Skin)));
        Add(picture, Right, canvas => canvas.At(766, 462, 14, 0.94f, paw =>
        {
            // Paw is drawn for one side only, so the right one is mirrored, inside the canvas
            // already moved to its place.
            paw.Scale(-1, 1);
            RestingHand.Paw(paw, Skin);
        }));
        base.Before(picture);
    }
}
