namespace Tomoshibi.Content.Art;

/// <summary>厳 has a hand on the pommel. The other takes hold of his beard.</summary>
sealed class GenLively() : GenPortrait(new(new(296, 566), new(236, 800), new(414, 618)))
{
    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        AddSleeve(picture, Left);
        Shoulders(picture);
    }

    // Over his beard.
    protected override void Over(LayeredPicture picture) => AddHand(picture, Left, canvas => Fist(canvas, 432, 556, 20));
}
