namespace Tomoshibi.Content.Art;

/// <summary>灯 throws up her lantern, and the other hand as well.</summary>
sealed class AkariLively() : AkariPortrait(new(new(342, 584), new(212, 700), new(238, 568)), new(new(610, 590), new(698, 642), new(696, 476)))
{
    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => Open(canvas, 238, 530, -4, 0.9f, isLeft: true));
        Add(picture, Right, canvas =>
        {
            canvas.At(757, 508, -28, 1.35f, Props.Lantern);
            Hold(canvas, 710, 430, -66, 84, isLeft: false);
        });
        Shoulders(picture);
    }

    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(757, 508, 140, Palette.Flame, 0.4f);
}
