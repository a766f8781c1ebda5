namespace Tomoshibi.Content.Art;

/// <summary>澪 holds her staff upright beside her, a palm on her sash.</summary>
sealed class MioAtRest() : MioPortrait(new(new(334, 588), new(264, 776), new(380, 800)), new(new(604, 590), new(668, 806), new(704, 690)))
{
    protected override void Before(LayeredPicture picture)
    {
        AddStaff(picture);
        Add(picture, Left, canvas => Rest(canvas, Left, -6));
        Strands(picture);
    }
}
