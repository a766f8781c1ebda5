namespace Tomoshibi.Content.Art;

/// <summary>厳 has a hand on his heart.</summary>
sealed class GenLow() : GenPortrait(new(new(296, 566), new(214, 784), new(412, 712)))
{
    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        Add(picture, Left, canvas => RestInGlove(canvas, Left, -8, 0.1f));
        Shoulders(picture);
    }
}
