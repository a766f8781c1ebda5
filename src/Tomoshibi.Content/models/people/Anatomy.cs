using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>The body that all people share: its bones, and which of them move a point.</summary>
static class Anatomy
{
    static readonly Strand s_cape =
        Strand.Along("cape", "body", new(0, 690, -95), new(0, 530, -140), new(0, 370, -175), new(0, 215, -205)) with { Pace = 1.5f, Hold = 0.25f, IsBroad = true };

    /// <summary>The long end of a scarf, outside the cape.</summary>
    public static readonly Strand Scarf =
        Strand.Along("scarf", "body", new(0, 742, -96), new(0, 620, -182), new(0, 480, -216), new(0, 350, -246)) with { Pace = 1.5f, Hold = 0.25f, IsBroad = true };

    static readonly Strand[] s_lantern = Array.ConvertAll(
        Strand.Pair("L_lantern", "hips", new(-140, 500, 30), new(-150, 400, 34)),
        strand => strand with { Bones = [strand.Bones[0] with { IsOutside = true }], Pace = 2, Hold = 0 });

    /// <summary>The middle of the head.</summary>
    public static readonly Vector3 Head = new(0, 972, 4);

    public static readonly Vector3 Shoulder = new(104, 690, 0);

    // What is held stands upright by itself. In a hand that hangs it points forward, and its right side down, as the fingers do.
    static readonly Quaternion s_grip = Quaternion.CreateFromRotationMatrix(new(
        0, -1, 0, 0,
        0, 0, 1, 0,
        -1, 0, 0, 0,
        0, 0, 0, 1));

    static readonly Vector3 s_knuckles = new(40, 0, 0);

    /// <summary>Where the arms point at rest.</summary>
    public static readonly Vector3 Arm = Vector3.Normalize(new(0.42f, -0.907f, 0));

    public const float UpperArm = 128, Forearm = 118;

    public static readonly Vector3 Elbow = Shoulder + Arm * UpperArm;
    public static readonly Vector3 Wrist = Elbow + Arm * Forearm;

    /// <summary>Where a fist holds things.</summary>
    public static readonly Vector3 Palm = OnHand(new(48, 11, 0));

    public static readonly Vector3 Hip = new(54, 385, 0), Knee = new(54, 215, 0), Ankle = new(54, 60, 0);

    public static Skeleton Skeleton { get; } = new Skeleton(
    [
        new("root", null, default),
        new("hips", "root", new(0, 410, 0)),
        new("waist", "hips", new(0, 410, 0)) { IsBroad = true },
        new("body", "hips", new(0, 520, 0)),
        new("chest", "body", new(0, 520, 0)) { IsBroad = true },
        new("head", "body", new(0, 758, 0)) { Sunk = 28 },
        new("head_item", "head", Head),
        new("face_type", "head", Head),
        .. OfSide("L_", new(-1, 1, 1)),
        .. OfSide("R_", Vector3.One),
        new("Camera01", "root", new(0, 900, 1500)),
        new("Camera02", "root", new(0, 700, 2500)),
    ]).With([s_cape, Scarf, .. s_lantern]);

    public static IEnumerable<(Anchor Anchor, string Bone, Vector3 Place)> Anchors =>
    [
        (Anchor.Ground, "root", default),
        (Anchor.Chest, "body", new(0, 100, 60)),
        (Anchor.Head, "head", Head - new Vector3(0, 758, 0)),
        (Anchor.AboveHead, "head", new(0, 560, 0)),
        (Anchor.RightHand, "R_item", default),
        (Anchor.LeftHand, "L_item", default),
        (Anchor.Lantern, "L_lantern", default),
    ];

    /// <summary>Trunk and head: what hangs on neither arms nor legs.</summary>
    public static Pull[] Trunk(Vector3 point) =>
        point.Y > 700
            ? Follows.Mix([new("chest", 1)], [new("head", 1)], Smooth(745, 800, point.Y))
            : Follows.Mix([new("waist", 1)], [new("chest", 1)], Smooth(430, 560, point.Y));

    /// <summary>A braid hangs on the head; what reaches below the shoulders lies on the chest.</summary>
    public static Pull[] Braid(Vector3 point) =>
        Follows.Mix([new("head", 1)], [new("chest", 1)], 0.75f * (1 - Smooth(560, 760, point.Y)));

    /// <summary>Clothes on the trunk; the shoulders go a part of the way with the arms.</summary>
    public static Pull[] Torso(Vector3 point)
    {
        var near = Smooth(60, 118, MathF.Abs(point.X)) * Smooth(590, 660, point.Y);
        return Follows.Mix(Trunk(point), [new(point.X < 0 ? "L_arm" : "R_arm", 1)], 0.45f * near);
    }

    /// <summary>Arms, sleeves and hands.</summary>
    public static Pull[] Limb(Vector3 point)
    {
        var side = point.X < 0 ? "L_" : "R_";
        var along = Vector3.Dot(point with { X = MathF.Abs(point.X) } - Shoulder, Arm);
        var upper = Follows.Mix(Trunk(point), [new(side + "arm", 1)], Smooth(-35, 35, along));
        var lower = Follows.Mix([new(side + "forearm", 1)], [new(side + "hand", 1)], Smooth(-12, 12, along - UpperArm - Forearm));
        return Follows.Mix(upper, lower, Smooth(-35, 35, along - UpperArm));
    }

    /// <summary>The fingers of a closed hand.</summary>
    public static Pull[] Fist(Vector3 point) => [new(point.X < 0 ? "L_fist" : "R_fist", 1)];

    /// <summary>The fingers of an open hand.</summary>
    public static Pull[] Open(Vector3 point) => [new(point.X < 0 ? "L_open" : "R_open", 1)];

    /// <summary>Sleeves that end above the elbow.</summary>
    public static Pull[] UpperSleeve(Vector3 point)
    {
        var along = Vector3.Dot(point with { X = MathF.Abs(point.X) } - Shoulder, Arm);
        return Follows.Mix(Trunk(point), [new(point.X < 0 ? "L_arm" : "R_arm", 1)], Smooth(-35, 35, along));
    }

    public static Pull[] Leg(Vector3 point)
    {
        var side = point.X < 0 ? "L_" : "R_";
        return Follows.Mix([new(side + "foot", 1)], Leg(point, side), Smooth(60, 100, point.Y));
    }

    /// <summary>Thigh and shin.</summary>
    /// <param name="low">Below it nothing goes with the waist any more.</param>
    static Pull[] Leg(Vector3 point, string side, float low = 360)
    {
        var upper = Follows.Mix([new(side + "leg", 1)], [new("waist", 1)], Smooth(low, 410, point.Y));
        return Follows.Mix([new(side + "shin", 1)], upper, Smooth(180, 250, point.Y));
    }

    /// <summary>Skirts and coats go with the legs as trousers do, else knees would come through; in the middle they belong to both.</summary>
    public static Pull[] Skirt(Vector3 point)
    {
        // They begin to bend lower than trousers do: folds of cloth would come through one another. And a long hem holds together.
        var half = 45 + 45 * (1 - Smooth(60, 300, point.Y));
        var legs = Follows.Mix(Leg(point, "L_", 310), Leg(point, "R_", 310), Smooth(-half, half, point.X));
        // Wide ones hang on the hips. The front lies on the knees, but its hem is pushed forward more than it is lifted.
        var away = new Vector2(MathF.Max(MathF.Abs(point.X) - Hip.X, 0), MathF.Min(point.Z, 0)).Length();
        var hem = Smooth(10, 90, point.Z) * (1 - Smooth(240, 380, point.Y));
        return Follows.Mix(legs, Trunk(point), MathF.Max(0.4f * Smooth(100, 190, away), 0.2f * hem));
    }

    /// <summary>What ends above the knees lies on the thighs, however far the legs are apart.</summary>
    public static Pull[] ShortSkirt(Vector3 point) => Follows.Mix(Leg(point, "L_"), Leg(point, "R_"), Smooth(-45, 45, point.X));

    /// <summary>Mantles lie on the chest, and rise a little with the arms.</summary>
    public static Pull[] Mantle(Vector3 point)
    {
        var arm = new Pull(point.X < 0 ? "L_arm" : "R_arm", 1);
        return Follows.Mix(Trunk(point), [arm], 0.35f * Smooth(60, 150, MathF.Abs(point.X)));
    }

    /// <summary>Capes swing by themselves; a leg that steps back pushes them a little.</summary>
    public static Pull[] Cape(Vector3 point)
    {
        var swinging = Follows.Mix(s_swingingCape(point), Trunk(point), Smooth(640, 720, point.Y));
        return Follows.Mix(swinging, [new(point.X < 0 ? "L_leg" : "R_leg", 1)], 0.3f * (1 - Smooth(200, 400, point.Y)));
    }

    static readonly Follow s_swingingCape = Follows.Chain(s_cape.Bones);

    /// <summary>A place on the right hand: along it from the wrist, from its back to its palm, and towards the thumb.</summary>
    public static Vector3 OnHand(Vector3 place) =>
        Wrist + Arm * place.X + new Vector3(Arm.Y, -Arm.X, 0) * place.Y + Vector3.UnitZ * place.Z;

    static Joint[] OfSide(string side, Vector3 mirror) =>
    [
        new(side + "arm", "body", Shoulder * mirror) { IsOutside = true },
        new(side + "forearm", side + "arm", Elbow * mirror),
        new(side + "hand", side + "forearm", Wrist * mirror),
        new(side + "item", side + "hand", Palm * mirror) { Turn = s_grip },
        new(side + "fist", side + "hand", OnHand(s_knuckles) * mirror),
        new(side + "open", side + "hand", OnHand(s_knuckles) * mirror) { IsHidden = true },
        new(side + "leg", "hips", Hip * mirror) { IsOutside = true },
        new(side + "shin", side + "leg", Knee * mirror),
        new(side + "foot", side + "shin", Ankle * mirror),
    ];
}
