using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>綴 raises a finger, the book under her arm: that has to be corrected.</summary>
sealed class TsuzuriLively() : PersonPortrait(Cast.Tsuzuri, new(0xff, 0xd0, 0x88),
    new(438, 318, -4, 0.94f, 1.02f), new(455, 502, -1.5f, 1.04f),
    new(new(336, 586), new(284, 784), new(226, 676)), new(new(610, 588), new(692, 806), new(540, 772)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.9f);

    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => canvas.At(56, -16, 0, 1, Props.Book));
        Add(picture, Right, canvas => Rest(canvas, Right));
        Add(picture, Left, canvas => canvas.At(212, 622, 76, 0.82f, hand => Hands.Pointing(hand, Skin)));
        picture.Add(canvas => Braid.Paint(canvas, "M530 366 C626 440 552 590 576 706", Looks.Hair, new SKColor(0xc8, 0x44, 0x44)), 0.8f);
    }
}
