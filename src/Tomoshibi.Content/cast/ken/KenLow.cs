namespace Tomoshibi.Content.Art;

/// <summary>拳 lays his palms together, as he does before each bell that he has cracked.</summary>
sealed class KenLow() : KenPortrait(new(new(338, 604), new(234, 764), new(398, 684)), new(new(606, 604), new(706, 768), new(486, 688)))
{
    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        AddBandaged(picture, Left, static _ => { });
        AddBandaged(picture, Right, canvas => JoinedHands.Paint(canvas, Skin, new(440, 692), 1.1f));
    }
}
