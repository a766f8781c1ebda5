namespace Tomoshibi.Content.Art;

/// <summary>迅 keeps one arm folded. The other hand says that it is enough.</summary>
sealed class JinLively() : JinPortrait(new(new(316, 574), new(222, 744), new(160, 656)), new(new(642, 574), new(700, 796), new(390, 782)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.8f, 0.35f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.2f, 1, glove: Glove));
        Add(picture, Left, canvas => Open(canvas, 144, 616, -18, 1.14f, isLeft: true, Glove));
        Shoulders(picture);
    }
}
