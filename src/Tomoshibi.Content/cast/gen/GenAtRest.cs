namespace Tomoshibi.Content.Art;

/// <summary>厳 has both hands on the pommel of the great sword before him.</summary>
sealed class GenAtRest() : GenPortrait(new(new(296, 566), new(222, 778), new(360, 836)))
{
    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        Add(picture, Left, canvas => RestInGlove(canvas, Left, -14, 0.3f));
        Shoulders(picture);
    }
}
