namespace Tomoshibi.Content.Art;

/// <summary>ひなた in the light of the painted sun.</summary>
abstract class HinataPortrait(Joints left, Joints right) : PersonPortrait(Cast.Hinata, new(0xff, 0xdc, 0x90),
    new(440, 338, 2, 0.95f, 0.98f), new(454, 520, 3, 1), left, right)
{
    public override Face Face { get; } = new(Mouth.Smile, 0.96f, -0.1f);
}
