using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>拳 throws up both fists.</summary>
sealed class KenLively() : KenInCompany(new(new(338, 604), new(190, 660), new(168, 496)), new(new(606, 604), new(742, 576), new(746, 404)))
{
    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        AddBandaged(picture, Left, canvas => Hold(canvas, 162, 450, 0, 96, isLeft: true));
        AddBandaged(picture, Right, canvas => Hold(canvas, 748, 358, 0, 96, isLeft: false));
    }
}
