namespace Tomoshibi.Content.Art;

/// <summary>鈴 holds on to her own arm.</summary>
sealed class SuzuLow() : SuzuPortrait(new(new(336, 588), new(304, 780), new(570, 716)), new(new(608, 590), new(668, 800), new(640, 990)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.7f, -0.3f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.2f, hasThumb: false));
        AddSleeve(picture, Left);
        Shoulders(picture);
        AddHand(picture, Left, canvas => Rest(canvas, Left, 0, 0.24f));
    }
}
