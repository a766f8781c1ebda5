namespace Tomoshibi.Content.Art;

/// <summary>灯 in her cape. Among others, she has the sword on her back: nobody sits at a fire with a bare blade.</summary>
abstract class AkariPortrait(Joints left, Joints right) : PersonPortrait(Cast.Akari, new(0xff, 0xb0, 0x68),
    new(438, 318, -3, 0.95f), new(455, 505, -3, 1.04f), left, right)
{
    public override Face Face { get; } = new(Mouth.Smile, 0.98f, -0.05f);

    protected override void Behind(LayeredPicture picture)
    {
        Cape(picture, Looks.Trim, Looks.Cloth);
        picture.Add(canvas => canvas.At(650, 540, 196, 0.9f, sword => Weapons.Sword(sword, Cast.Akari.InBattle.Light)), 0.8f);
    }
}
