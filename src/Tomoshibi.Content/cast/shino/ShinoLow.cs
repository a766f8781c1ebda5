namespace Tomoshibi.Content.Art;

/// <summary>紫乃 draws her hood together with both hands, the staff in the crook of her arm.</summary>
sealed class ShinoLow() : ShinoPortrait(new(new(350, 606), new(270, 736), new(330, 580)), new(new(600, 606), new(676, 736), new(584, 580)))
{
    public override Face Face { get; } = new(Mouth.Shy, 0.7f, -0.8f) { Blush = 1.2f };

    protected override void Before(LayeredPicture picture)
    {
        Shoulders(picture);
        picture.Add(canvas => canvas.At(334, 722, -11.4f, 0.87f, staff => Weapons.MoonStaff(staff, Looks.Trim)));
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
    }

    // Her hood lies over all that isn't before the face.
    protected override void Over(LayeredPicture picture)
    {
        AddHand(picture, Left, canvas => Hold(canvas, 336, 548, 20, 74, isLeft: true));
        AddHand(picture, Right, canvas => Hold(canvas, 570, 548, -20, 74, isLeft: false));
    }
}
