namespace Tomoshibi.Content.Art;

/// <summary>ももか has one hand raised as a cat's paw, the other on her hip.</summary>
sealed class MomokaAtRest() : MomokaPortrait(new(new(346, 604), new(250, 772), new(236, 668)), new(new(598, 604), new(714, 752), new(630, 838)))
{
    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => canvas.At(230, 620, -6, 0.94f, paw => RestingHand.Paw(paw, Skin)));
        Add(picture, Right, canvas => Rest(canvas, Right, 22, 0.14f, hasThumb: false));
        base.Before(picture);
    }
}
