namespace Tomoshibi.Content.Art;

/// <summary>厳 has both hands on the pommel of the great sword before him.</summary>
sealed class GenAtRest() : GenPortrait(new(new(296, 566), new(222, 778), new(360, 836)), new(new(660, 566), new(740, 786), new(510, 826)))
{
    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => canvas.At(432, 986, 180, 0.98f, sword => Weapons.GreatSword(sword, Light)));
        Add(picture, Right, canvas => RestInGlove(canvas, Right, 4, 0.3f));
        Add(picture, Left, canvas => RestInGlove(canvas, Left, -14, 0.3f));
        Shoulders(picture);
    }
}
