/*
 * Gives her portraits a common light, grin, tail and bell. Subclasses that override Before add
 * their arms and then call it here, so shoulders and bell come after them; one that shows the tail
 * elsewhere must empty Behind.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>ももか, her tail up and a bell on her bow.</summary>
abstract class MomokaPortrait(Joints left, Joints right) : PersonPortrait(Cast.Momoka, new(0xff, 0xdc, 0xa8),
    new(440, 344, -8, 0.98f, 0.95f), new(458, 532, -4, 0.98f), left, right)
{
    public override Face Face { get; } = new(Mouth.Grin);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas =>
    {
        using var tail = Ribbon.Tail("M620 1000 C800 1010 700 850 768 690", 30, 24);
        canvas.Form(tail, Looks.Hair, 10);
    });

    protected override void Before(LayeredPicture picture)
    {
        Shoulders(picture);
        picture.Add(canvas => InBody(canvas, Props.Bell), 0.5f);
    }
}
