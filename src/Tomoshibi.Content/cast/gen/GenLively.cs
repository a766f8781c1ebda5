using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>厳 has his arms folded. He doesn't need them to be heard.</summary>
sealed class GenLively() : PersonPortrait(Cast.Gen, new(0xb8, 0xd0, 0xff),
    new(448, 278, 0, 0.92f, 1.04f), new(466, 470, 0, 1.1f),
    new(new(296, 566), new(212, 748), new(480, 746)), new(new(660, 566), new(744, 752), new(424, 690)))
{
    static readonly Tone s_glove = new SKColor(0x7a, 0x58, 0x44);

    public override Face Face { get; } = new(Mouth.Calm, 0.62f, 0.4f);

    protected override void Behind(LayeredPicture picture) => Cape(picture, Looks.Trim.Darker(0.2f), Looks.Trim);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => Rest(canvas, Left, 0, 0.1f, 1.12f, glove: s_glove));
        Add(picture, Right, canvas => Rest(canvas, Right, -4, 0.1f, 1.12f, glove: s_glove));
        Shoulders(picture);
    }
}
