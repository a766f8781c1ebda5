using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>拳 with the beads of his temple. Whatever he does with his hands, he does it with fists.</summary>
abstract class KenPortrait(Joints left, Joints right) : PersonPortrait(Cast.Ken, new(0xff, 0xcc, 0x80),
    new(448, 344, 5, 0.97f, 0.97f), new(458, 528, 3, 1), left, right)
{
    public override Face Face { get; } = new(Mouth.Grin, 0.95f, 0.1f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => InBody(canvas, Props.BeadsBehind));

    protected override void Before(LayeredPicture picture) => picture.Add(canvas => InBody(canvas, Props.Beads));

    /// <summary>An arm with the bandage in which he rings the temple's bell.</summary>
    protected void AddBandaged(LayeredPicture picture, Arm arm, Action<SKCanvas> hand) => Add(picture, arm, canvas =>
    {
        arm.Cuff(canvas, Costume.Trim, 46, 0.7f);
        hand(canvas);
    });
}
