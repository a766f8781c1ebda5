namespace Tomoshibi.Content.Art;

/// <summary>ひなた holds her fan before her with both hands. A hammer isn't brought to a talk.</summary>
sealed class HinataInStories() : HinataPortrait(new(new(338, 596), new(258, 772), new(384, 730)), new(new(598, 596), new(672, 776), new(524, 738)))
{
    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        Strands(picture);
        AddHand(picture, Right, canvas => Rest(canvas, Right, 6, 0.2f));
        AddHand(picture, Left, canvas => Hold(canvas, 420, 712, 26, 80, isLeft: true, Props.Fan, heldSize: 0.72f));
    }
}
