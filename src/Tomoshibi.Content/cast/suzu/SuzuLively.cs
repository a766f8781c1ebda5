namespace Tomoshibi.Content.Art;

/// <summary>鈴 points at whoever it is about, a hand on her hip.</summary>
sealed class SuzuLively() : SuzuPortrait(new(new(336, 588), new(244, 730), new(204, 618)))
{
    public override Face Face { get; } = new(Mouth.Grin, 0.9f, 0.2f);

    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        AddHand(picture, Left, canvas => canvas.At(164, 590, 10, 0.86f, hand => Hands.Pointing(hand, Skin)));
    }
}
