using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>厳 in his cape, a hand on the pommel of the great sword before him. He doesn't take off his gloves for anybody.</summary>
abstract class GenPortrait(Joints left) : PersonPortrait(Cast.Gen, new(0xb8, 0xd0, 0xff),
    new(448, 278, 0, 0.92f, 1.04f), new(466, 470, 0, 1.1f), left, new(new(660, 566), new(740, 786), new(510, 826)))
{
    static readonly Tone s_glove = new SKColor(0x7a, 0x58, 0x44);

    public override Face Face { get; } = new(Mouth.Calm, 0.62f, 0.4f);

    protected override void Behind(LayeredPicture picture) => Cape(picture, Looks.Trim.Darker(0.2f), Looks.Trim);

    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => canvas.At(432, 986, 180, 0.98f, sword => Weapons.GreatSword(sword, Light)));
        Add(picture, Right, canvas => RestInGlove(canvas, Right, 4, 0.3f));
    }

    /// <summary>At the left of the picture.</summary>
    protected static void Fist(SKCanvas canvas, float x, float y, float turn) => canvas.At(x, y, turn, 1, hand =>
    {
        hand.Scale(-1, 1);
        Hands.Fist(hand, s_glove, 108);
    });

    protected void RestInGlove(SKCanvas canvas, Arm arm, float turn, float curl) => Rest(canvas, arm, turn, curl, 1.12f, glove: s_glove);
}
