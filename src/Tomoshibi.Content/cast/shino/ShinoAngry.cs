namespace Tomoshibi.Content.Art;

/// <summary>紫乃 has stamped her staff on the ground, the other hand a fist.</summary>
sealed class ShinoAngry() : ShinoPortrait(new(new(350, 606), new(262, 790), new(246, 704)), new(new(600, 606), new(686, 782), new(590, 716)))
{
    public override Face Face { get; } = new(Mouth.Shy, 0.9f, -0.4f) { Blush = 1.2f };

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        AddHand(picture, Left, canvas => HoldStaff(canvas, 246, 668, -4));
        AddHand(picture, Right, canvas => Hold(canvas, 560, 688, -8, 76, isLeft: false));
    }
}
