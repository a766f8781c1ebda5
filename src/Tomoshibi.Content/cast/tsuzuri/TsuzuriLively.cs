namespace Tomoshibi.Content.Art;

/// <summary>綴 raises a finger, the book under her arm: that has to be corrected.</summary>
sealed class TsuzuriLively() : TsuzuriPortrait(new(new(336, 586), new(284, 784), new(226, 676)), new(new(610, 588), new(692, 806), new(540, 772)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.9f);

    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => canvas.At(56, -16, 0, 1, Props.Book));
        Add(picture, Right, canvas => Rest(canvas, Right));
        Add(picture, Left, canvas => canvas.At(212, 622, 76, 0.82f, hand => Hands.Pointing(hand, Skin)));
        AddBraid(picture);
    }
}
