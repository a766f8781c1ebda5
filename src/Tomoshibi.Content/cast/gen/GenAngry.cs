namespace Tomoshibi.Content.Art;

/// <summary>厳 has a hand on the pommel. The other is a fist.</summary>
sealed class GenAngry() : GenPortrait(new(new(296, 566), new(200, 764), new(170, 650)), new(new(660, 566), new(740, 786), new(510, 826)))
{
    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => canvas.At(432, 986, 180, 0.98f, sword => Weapons.GreatSword(sword, Light)));
        Add(picture, Right, canvas => RestInGlove(canvas, Right, 4, 0.3f));
        Add(picture, Left, canvas => Fist(canvas, 158, 596, -8));
        Shoulders(picture);
    }
}
