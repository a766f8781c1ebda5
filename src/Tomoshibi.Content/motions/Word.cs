namespace Tomoshibi.Content.Motions;

/// <summary>
/// What a motion tells of a moment. x is right, y up, z towards the enemy. Hips and feet count in leg lengths, hands in arm lengths
/// from their shoulders, turns in degrees, all in the figure's own frame: to lean means towards the enemy however the hips stand.
/// </summary>
enum Word
{
    HipX, HipY, HipZ, // away from where they stand
    Turn, Twist, Lean, Bend, // the hips about the vertical, the chest on top of them, forward and to the right
    Tip, Roll, // the whole body about the hips
    Nod, Look, Tilt, // the head: down, to the right, towards the right shoulder
    RightX, RightY, RightZ, RightElbow, // out, up, forward; the elbow outwards
    LeftX, LeftY, LeftZ, LeftElbow,
    BladeX, BladeY, BladeZ, // where the weapon in the right hand points
    OffX, OffY, OffZ, // and the left one's, whose x is outward
    Grip, // the left hand holds the right one's weapon before (1) or behind it (-1)
    RightOpen, LeftOpen, // a fist 0, an open hand 1: texts say "fistR" and "openR"
    RightFootX, RightFootZ, RightFootY, RightHeel,
    LeftFootX, LeftFootZ, LeftFootY, LeftHeel,
    RightToes, LeftToes, // outward
    At, // carries hips and feet along the ground
    Spin, // turns the whole figure on the spot
    Mouth, Eyes, // open 1, shut 0, laughing -1; creatures' hurt 2 and angry 3
    Squash, Size, // of creatures: the body's height, which makes it narrower, and all of it
}
