using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>紫乃, who makes herself small.</summary>
abstract class ShinoPortrait(Joints left, Joints right) : PersonPortrait(Cast.Shino, new(0xff, 0xd0, 0x90),
    new(447, 346, -7, 0.96f, 0.96f), new(462, 530, -2, 0.98f), left, right)
{
    /// <summary>In the hand at the left of the picture.</summary>
    protected void HoldStaff(SKCanvas canvas, float x = 334, float y = 722, float turn = -11.4f) =>
        Hold(canvas, x, y, turn, 78, isLeft: true, staff => Weapons.MoonStaff(staff, Looks.Trim), 0.87f);
}
