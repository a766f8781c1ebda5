namespace Tomoshibi.Content.Art;

/// <summary>鈴, her firework gun on her back, and mostly a hand on her hip.</summary>
abstract class SuzuPortrait(Joints left, Joints? right = null) : PersonPortrait(Cast.Suzu, new(0xff, 0xbc, 0x70),
    new(448, 325, 3, 0.95f), new(458, 505, 3, 1.02f), left, right ?? new(new(608, 590), new(684, 756), new(540, 848)))
{
    public override Face Face { get; } = new(Mouth.Smirk, 0.86f, 0.1f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => canvas.At(647, 687, 20, 0.92f, gun => Weapons.Gun(gun, Light)), 0.8f);

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Right);
        AddSleeve(picture, Left);
        Shoulders(picture);
        AddHand(picture, Right, canvas => Rest(canvas, Right, 14, 0.14f, hasThumb: false));
    }
}
