using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>厳 has a hand on his heart.</summary>
sealed class GenLow() : PersonPortrait(Cast.Gen, new(0xb8, 0xd0, 0xff),
    new(448, 278, 0, 0.92f, 1.04f), new(466, 470, 0, 1.1f),
    new(new(296, 566), new(214, 784), new(412, 712)), new(new(660, 566), new(740, 786), new(510, 826)))
{
    static readonly Tone s_glove = new SKColor(0x7a, 0x58, 0x44);

    public override Face Face { get; } = new(Mouth.Calm, 0.62f, 0.4f);

    protected override void Behind(LayeredPicture picture) => Cape(picture, Looks.Trim.Darker(0.2f), Looks.Trim);

    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => canvas.At(432, 986, 180, 0.98f, sword => Weapons.GreatSword(sword, Light)));
        Add(picture, Right, canvas => Rest(canvas, Right, 4, 0.3f, 1.12f, glove: s_glove));
        Add(picture, Left, canvas => Rest(canvas, Left, -8, 0.1f, 1.12f, glove: s_glove));
        Shoulders(picture);
    }
}
