/*
 * Layers a portrait with both sleeves first, then the shoulders, then the hands, so that the hands
 * stay in view before the chest.
 */
namespace Tomoshibi.Content.Art;

/// <summary>紫乃 holds on to her staff, the other hand before her chest.</summary>
sealed class ShinoLow() : ShinoPortrait(new(new(350, 606), new(272, 800), new(326, 740)), new(new(600, 606), new(668, 790), new(556, 676)))
{
    public override Face Face { get; } = new(Mouth.Shy, 0.7f, -0.8f) { Blush = 1.2f };

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        AddHand(picture, Left, canvas => HoldStaff(canvas));
        // This hand holds nothing, so it is drawn directly.
        AddHand(picture, Right, canvas => canvas.At(526, 634, -38, 0.9f, hand => RestingHand.Paw(hand, Skin)));
    }
}
