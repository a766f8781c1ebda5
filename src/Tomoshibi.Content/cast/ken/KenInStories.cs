namespace Tomoshibi.Content.Art;

/// <summary>拳 has a fist on his chest: whatever it is, he will do it.</summary>
sealed class KenInStories() : KenPortrait(new(new(338, 604), new(212, 752), new(314, 836)), new(new(606, 604), new(716, 754), new(558, 698)))
{
    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        AddBandaged(picture, Left, canvas => Rest(canvas, Left, 0, 1.75f, 1.35f, hasThumb: false));
        AddBandaged(picture, Right, canvas => Rest(canvas, Right, 0, 1.75f, 1.35f, hasThumb: false));
    }
}
