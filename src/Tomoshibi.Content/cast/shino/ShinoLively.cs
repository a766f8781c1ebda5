namespace Tomoshibi.Content.Art;

/// <summary>紫乃 raises a hand, though no higher than her shoulder, and keeps hold of her staff.</summary>
sealed class ShinoLively() : ShinoPortrait(new(new(350, 606), new(272, 800), new(326, 740)), new(new(600, 606), new(668, 786), new(640, 672)))
{
    public override Face Face { get; } = new(Mouth.Shy, 0.9f, -0.4f) { Blush = 1.2f };

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        AddHand(picture, Left, canvas => HoldStaff(canvas));
        AddHand(picture, Right, canvas => Open(canvas, 634, 638, -6, 0.78f, isLeft: false));
    }
}
