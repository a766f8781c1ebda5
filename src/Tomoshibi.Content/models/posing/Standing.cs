/*
 * Builds a standing pose from the trunk outwards: hips, body and head first, then the feet, then
 * the hands. Limbs are solved from where their upper bone is at that moment, so moving the trunk
 * afterwards would carry feet and hands off their targets. Both arms first get a hanging place,
 * which the weapon's entries then override for the hands they name.
 */
namespace Tomoshibi.Content.Models;

/// <summary>How people stand and wait, each with their weapon: the weight on one leg, never straight.</summary>
static class Standing
{
    /// <param name="isMirrored">Every second person rests on the other leg, else a row of people looks stiff.</param>
    public static Posing Pose(Skeleton skeleton, WeaponType weapon, bool isMirrored = false)
    {
        var pose = new Posing(skeleton);
        // Flips the sideways places and some of the turns; the hands' targets stay as they are, so
        // a weapon never changes hands.
        var side = isMirrored ? -1 : 1;
        pose.Move("hips", new(16 * side, -6, 0));
        pose.Turn("hips", new(0, 0.12f * side, -0.075f * side));
        pose.Turn("body", new(-0.055f, -0.08f * side, 0.07f * side));
        pose.Turn("head", new(0.03f, -0.05f * side, 0.06f * side));
        // The hips shift towards the still foot: unmirrored that is R_ at x = 66, mirrored L_ at x
        // = -66.
        var (free, still) = isMirrored ? ("R_", "L_") : ("L_", "R_");
        pose.Step(still, new(66 * side, 60, -8), 0.24f);
        pose.Step(free, new(-74 * side, 60, 40), 0.38f);

        pose.Reach("L_", new(-212, 462, 34));
        pose.Reach("R_", new(212, 462, 34));
        foreach (var (hand, place, axis) in HoldsOf(weapon))
        {
            pose.Reach(hand, place);
            // Without an axis the hand keeps the line of its forearm, as Reach left it.
            if (axis is not { } direction) continue;

            // Must follow Reach, which overwrites the hand's rotation.
            pose.Hold(hand, direction);
            // Broad things show their side.
            if (weapon is WeaponType.BigSword or WeaponType.Club) pose.Roll(hand, direction, Vector3.UnitX);
        }

        if (weapon is WeaponType.Knife or WeaponType.HandUnit) pose.HoldSecond();

        return pose;
    }

    /// <summary>
    /// Weapons not listed give an empty array, so both arms stay hanging.
    /// </summary>
    static (string Hand, Vector3 Place, Vector3? Axis)[] HoldsOf(WeaponType weapon) => weapon switch
    {
        WeaponType.Sword => [("R_", new(235, 455, 60), new(0.55f, -0.75f, 0.38f))],
        WeaponType.BigSword => [("R_", new(205, 575, 135), new(0.42f, 0.80f, -0.42f))],
        WeaponType.Club => [("R_", new(195, 575, 135), new(0.50f, 0.80f, -0.34f))],
        WeaponType.Spear or WeaponType.Wand => [("R_", new(235, 565, 100), new(0.10f, 1, 0))],
        WeaponType.Bow => [("L_", new(-245, 500, 100), new(-0.16f, 1, 0.10f))],
        WeaponType.Gun or WeaponType.Crossbow => [("R_", new(205, 600, 130), new(0.30f, 0.95f, 0.05f))],
        WeaponType.Knife => [("R_", new(230, 500, 80), new(0.35f, -0.3f, 0.9f)), ("L_", new(-230, 535, 80), new(-0.5f, 0.75f, 0.4f))],
        WeaponType.Magic => [("L_", new(-125, 555, 165), new(-0.1f, 0.9f, 0.35f))],
        WeaponType.HandUnit => [("R_", new(150, 612, 172), null), ("L_", new(-192, 520, 110), null)],
        _ => [],
    };
}
