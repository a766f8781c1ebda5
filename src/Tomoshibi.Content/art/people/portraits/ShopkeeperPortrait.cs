using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Whoever keeps a shop holds up the best piece of the day, the other hand on the counter.</summary>
/// <param name="best">Hangs or stands in a fist.</param>
sealed class ShopkeeperPortrait(Human person, Face face, Action<SKCanvas> best) : PersonPortrait(person, new(0xff, 0xd4, 0x90),
    new(446, 340, 4, 0.97f, 0.98f), new(458, 524, 2, 1),
    new(new(340, 600), new(232, 772), new(214, 640)), new(new(606, 602), new(742, 744), new(596, 700)))
{
    public override Face Face => face;

    protected override float Detail => 0.5f;

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right, 10, 0.15f));
        Add(picture, Left, canvas => Hold(canvas, 208, 606, 0, 88, isLeft: true, best));
        Shoulders(picture);
    }
}
