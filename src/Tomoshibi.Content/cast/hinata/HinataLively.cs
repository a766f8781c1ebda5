namespace Tomoshibi.Content.Art;

/// <summary>ひなた lifts her fan, and the other hand with it: all the palace shall see.</summary>
sealed class HinataLively() : HinataPortrait(new(new(338, 596), new(234, 716), new(228, 586)), new(new(598, 596), new(706, 706), new(740, 578)))
{
    public override Face Face { get; } = new(Mouth.Joy, 0.96f, -0.1f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Open(canvas, 748, 544, 12, 0.8f, isLeft: false));
        Add(picture, Left, canvas => Hold(canvas, 222, 548, 22, 84, isLeft: true, Props.Fan, heldSize: 0.76f));
        Shoulders(picture);
        Strands(picture);
    }
}
