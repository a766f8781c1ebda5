namespace Tomoshibi.Content.Art;

/// <summary>ひなた has opened her fan and laid a hand on her heart; the hammer is behind her.</summary>
sealed class HinataAtRest() : HinataPortrait(new(new(338, 596), new(250, 776), new(254, 706)), new(new(598, 596), new(674, 778), new(526, 708)))
{
    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => canvas.At(638, 684, 20, 0.68f, hammer => Weapons.Hammer(hammer, Light)), 0.8f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.1f));
        Add(picture, Left, canvas => Hold(canvas, 250, 664, 20, 84, isLeft: true, Props.Fan, heldSize: 0.76f));
        Shoulders(picture);
        Strands(picture);
    }
}
