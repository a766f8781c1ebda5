namespace Tomoshibi.Content.Art;

/// <summary>ひなた has shut her fan and points with it, the other hand on her hip.</summary>
sealed class HinataAngry() : HinataPortrait(new(new(338, 596), new(248, 744), new(216, 650)), new(new(598, 596), new(716, 744), new(604, 822)))
{
    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right, 14, 0.14f, 1, hasThumb: false));
        Add(picture, Left, canvas => Hold(canvas, 202, 618, -56, 84, isLeft: true, Props.ShutFan, heldSize: 0.88f));
        Shoulders(picture);
        Strands(picture);
    }
}
