using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>澪 has laid both hands on her heart.</summary>
sealed class MioLow() : PersonPortrait(Cast.Mio, new(0xc8, 0xdc, 0xff),
    new(432, 317, -2, 0.95f, 1.02f), new(450, 505, 1.5f, 1.02f),
    new(new(334, 588), new(256, 784), new(384, 710)), new(new(604, 590), new(680, 790), new(522, 724)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.84f, -0.1f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right));
        Add(picture, Left, canvas => Rest(canvas, Left));
        Strands(picture, "112 60 176 392 -26 52 -30 / 100 70 136 330 -18 44 -20 / -96 60 -124 300 20 38 22");
    }
}
