namespace Tomoshibi.Content.Art;

/// <summary>ももか puts her paws together, as one does before a meal.</summary>
sealed class MomokaThankful() : MomokaPortrait(new(new(346, 604), new(244, 748), new(392, 662)), new(new(598, 604), new(700, 752), new(484, 666)))
{
    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        base.Before(picture);
        AddJoinedHands(picture, 438, 666);
    }
}
