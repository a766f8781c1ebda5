namespace Tomoshibi.Content.Art;

/// <summary>厳 has his arms folded. He doesn't need them to be heard.</summary>
sealed class GenLively() : GenPortrait(new(new(296, 566), new(212, 748), new(480, 746)), new(new(660, 566), new(744, 752), new(424, 690)))
{
    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => RestInGlove(canvas, Left, 0, 0.1f));
        Add(picture, Right, canvas => RestInGlove(canvas, Right, -4, 0.1f));
        Shoulders(picture);
    }
}
