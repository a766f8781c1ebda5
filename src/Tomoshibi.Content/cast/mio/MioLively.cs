namespace Tomoshibi.Content.Art;

/// <summary>澪 raises a finger: there is a rule for this.</summary>
sealed class MioLively() : MioPortrait(new(new(334, 588), new(236, 730), new(222, 598)), new(new(604, 590), new(668, 806), new(704, 690)))
{
    protected override void Before(LayeredPicture picture)
    {
        AddStaff(picture);
        Add(picture, Left, canvas => canvas.At(222, 548, 84, 0.8f, hand => Hands.Pointing(hand, Skin)));
        Strands(picture);
    }
}
