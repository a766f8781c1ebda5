using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>綴 holds a closed book to her chest with both arms, her braid over the shoulder.</summary>
sealed class TsuzuriAtRest() : PersonPortrait(Cast.Tsuzuri, new(0xff, 0xd0, 0x88),
    new(438, 318, -4, 0.94f, 1.02f), new(455, 502, -1.5f, 1.04f),
    new(new(336, 586), new(262, 800), new(352, 880)), new(new(610, 588), new(692, 806), new(556, 766)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.8f, -0.1f);

    protected override void Before(LayeredPicture picture)
    {
        picture.Add(Props.Book);
        Add(picture, Left, canvas => Rest(canvas, Left, -50));
        Add(picture, Right, canvas => Rest(canvas, Right));
        picture.Add(canvas => Braid.Paint(canvas, "M530 366 C626 440 552 590 576 706", Looks.Hair, new SKColor(0xc8, 0x44, 0x44)), 0.8f);
    }
}
