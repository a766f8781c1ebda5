namespace Tomoshibi.Content.Art;

/// <summary>厳 has a hand on the pommel. The other is a fist.</summary>
sealed class GenAngry() : GenPortrait(new(new(296, 566), new(200, 764), new(170, 650)))
{
    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        Add(picture, Left, canvas => Fist(canvas, 158, 596, -8));
        Shoulders(picture);
    }
}
