namespace Tomoshibi.Content.Art;

/// <summary>鈴 points at whoever it is about, a hand on her hip.</summary>
sealed class SuzuLively() : SuzuPortrait(new(new(336, 588), new(244, 730), new(204, 618)), new(new(608, 590), new(684, 756), new(540, 848)))
{
    public override Face Face { get; } = new(Mouth.Grin, 0.9f, 0.2f);

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Right);
        AddSleeve(picture, Left);
        Shoulders(picture);
        AddHand(picture, Right, canvas => Rest(canvas, Right, 14, 0.14f, hasThumb: false));
        AddHand(picture, Left, canvas => canvas.At(164, 590, 10, 0.86f, hand => Hands.Pointing(hand, Skin)));
    }
}
