namespace Tomoshibi.Content.Art;

/// <summary>綴 holds a closed book to her chest with both arms, her braid over the shoulder.</summary>
sealed class TsuzuriAtRest() : TsuzuriPortrait(new(new(336, 586), new(262, 800), new(352, 880)), new(new(610, 588), new(692, 806), new(556, 766)))
{
    protected override void Before(LayeredPicture picture)
    {
        picture.Add(Props.Book);
        Add(picture, Left, canvas => Rest(canvas, Left, -50));
        Add(picture, Right, canvas => Rest(canvas, Right));
        AddBraid(picture);
    }
}
