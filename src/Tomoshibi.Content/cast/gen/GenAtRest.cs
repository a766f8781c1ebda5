using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>厳 has both hands on the pommel of the great sword before him.</summary>
sealed class GenAtRest() : PersonPortrait(Cast.Gen, new(0xb8, 0xd0, 0xff),
    new(448, 278, 0, 0.92f, 1.04f), new(466, 470, 0, 1.1f),
    new(new(296, 566), new(222, 778), new(360, 836)), new(new(660, 566), new(740, 786), new(510, 826)))
{
    static readonly Tone s_glove = new SKColor(0x7a, 0x58, 0x44);

    public override Face Face { get; } = new(Mouth.Calm, 0.62f, 0.4f);

    protected override void Behind(LayeredPicture picture) => Cape(picture, Looks.Trim.Darker(0.2f), Looks.Trim);

    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => canvas.At(432, 986, 180, 0.98f, sword => Weapons.GreatSword(sword, Light)));
        Add(picture, Right, canvas => Rest(canvas, Right, 4, 0.3f, 1.12f, glove: s_glove));
        Add(picture, Left, canvas => Rest(canvas, Left, -14, 0.3f, 1.12f, glove: s_glove));
        Shoulders(picture);
    }
}
