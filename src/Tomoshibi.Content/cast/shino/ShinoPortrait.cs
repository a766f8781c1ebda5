namespace Tomoshibi.Content.Art;

/// <summary>紫乃, who makes herself small.</summary>
abstract class ShinoPortrait(Joints left, Joints right) : PersonPortrait(Cast.Shino, new(0xff, 0xd0, 0x90),
    new(447, 346, -7, 0.96f, 0.96f), new(462, 530, -2, 0.98f), left, right);
