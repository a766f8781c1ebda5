namespace Tomoshibi.Content.Art;

/// <summary>厳 has a hand on the pommel. The other takes hold of his beard.</summary>
sealed class GenLively() : GenPortrait(new(new(296, 566), new(236, 800), new(414, 618)), new(new(660, 566), new(740, 786), new(510, 826)))
{
    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => canvas.At(432, 986, 180, 0.98f, sword => Weapons.GreatSword(sword, Light)));
        Add(picture, Right, canvas => RestInGlove(canvas, Right, 4, 0.3f));
        AddSleeve(picture, Left);
        Shoulders(picture);
    }

    // Over his beard.
    protected override void Over(LayeredPicture picture) => AddHand(picture, Left, canvas => Fist(canvas, 432, 556, 20));
}
