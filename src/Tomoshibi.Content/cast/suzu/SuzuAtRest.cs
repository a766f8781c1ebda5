namespace Tomoshibi.Content.Art;

/// <summary>鈴 watches a sparkler burn down, the other hand on her hip and the firework gun on her back.</summary>
sealed class SuzuAtRest() : SuzuPortrait(new(new(336, 588), new(258, 806), new(240, 712)))
{
    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        AddHand(picture, Left, canvas => Hold(canvas, 228, 660, 0, 86, isLeft: true, Props.Sparkler));
    }

    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(206, 522, 200, Palette.Flame, 0.45f);
}
