namespace Tomoshibi.Content.Models;

/// <summary>
/// The bones of everything that is no person: a body that stands on the ground, its upper half, two hands, wings or forelegs, two
/// feet, and a jaw. Whatever a creature lacks moves nothing.
/// </summary>
static class CreatureSkeleton
{
    /// <param name="top">Where the upper half bends.</param>
    /// <param name="hand">The right one's joint.</param>
    public static Skeleton Of(Vector3 top, Vector3 hand, Vector3 foot, Vector3 jaw, float growth)
    {
        var mirror = new Vector3(-1, 1, 1);
        return new(new Joint[]
        {
            new("root", null, default),
            new("body", "root", default),
            new("head", "body", top),
            new("head_item", "head", top + new Vector3(0, 250, 0)),
            new("face_type", "head", top),
            new("R_arm", "body", hand),
            new("L_arm", "body", hand * mirror),
            new("R_item", "R_arm", hand),
            new("L_item", "L_arm", hand * mirror),
            new("R_foot", "root", foot),
            new("L_foot", "root", foot * mirror),
            new("jaw", "body", jaw),
            new("Camera01", "root", new(0, 700, 1500)),
            new("Camera02", "root", new(0, 600, 2500)),
        }.Select(joint => joint with { Position = joint.Position * growth }));
    }

    public static IEnumerable<(Anchor Anchor, string Bone, Vector3 Place)> AnchorsOf(Skeleton skeleton)
    {
        var top = skeleton["head"].Position.Y;
        return
        [
            (Anchor.Ground, "root", default),
            (Anchor.Chest, "body", new(0, top * 0.8f, 100)),
            (Anchor.Head, "head", new(0, top * 0.5f, 0)),
            (Anchor.AboveHead, "head", new(0, top * 1.2f, 0)),
            (Anchor.RightHand, "R_item", default),
            (Anchor.LeftHand, "L_item", default),
            (Anchor.Lantern, "body", default),
        ];
    }
}
