namespace Tomoshibi.Content.Art;

/// <summary>澪 in the light of the moon.</summary>
abstract class MioPortrait(Joints left, Joints right) : PersonPortrait(Cast.Mio, new(0xc8, 0xdc, 0xff),
    new(432, 317, -2, 0.95f, 1.02f), new(450, 505, 1.5f, 1.02f), left, right)
{
    public override Face Face { get; } = new(Mouth.Calm, 0.84f, -0.1f);

    /// <summary>Upright, in the hand at the right of the picture.</summary>
    protected void AddStaff(LayeredPicture picture) =>
        Add(picture, Right, canvas => Hold(canvas, 698, 684, 5, 76, isLeft: false, staff => Weapons.Staff(staff, Cast.Mio.InBattle.Light), 0.87f));
}
