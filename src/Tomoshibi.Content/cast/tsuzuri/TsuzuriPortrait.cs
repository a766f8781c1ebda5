/*
 * Holds what the character's portraits share: the arguments for the base class, a face that a pose
 * can override, and a braid whose path it can replace.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>綴, her braid over the shoulder.</summary>
abstract class TsuzuriPortrait(Joints left, Joints right) : PersonPortrait(Cast.Tsuzuri, new(0xff, 0xd0, 0x88),
    new(438, 318, -4, 0.94f, 1.02f), new(455, 502, -1.5f, 1.04f), left, right)
{
    public override Face Face { get; } = new(Mouth.Calm, 0.8f, -0.1f);

    protected void AddBraid(LayeredPicture picture, string way = "M530 366 C626 440 552 590 576 706") =>
        picture.Add(canvas => Braid.Paint(canvas, way, Looks.Hair, new SKColor(0xc8, 0x44, 0x44)), 0.8f);
}
