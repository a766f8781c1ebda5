using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>
/// Puts a figure into a pose by telling where its hands and feet are; arms and legs bend as they must. Begin with the trunk:
/// limbs hang on it. Places are millimetres from where the resting figure stands.
/// </summary>
sealed class Posing(Skeleton skeleton)
{
    readonly Dictionary<string, Node> _nodes = skeleton.ToNodes();
    readonly HashSet<string> _moved = [];

    /// <param name="turn">Forward, about the vertical and aside, in radians.</param>
    public void Turn(string bone, Vector3 turn) => _nodes[bone].LocalRotation = Rotation(turn);

    public void Move(string bone, Vector3 by)
    {
        _moved.Add(bone);
        _nodes[bone].LocalPosition += by / 1000;
    }

    /// <summary>Brings a hand somewhere. The elbow points back and out, unless told otherwise.</summary>
    /// <param name="side">"L_" or "R_".</param>
    public void Reach(string side, Vector3 target, Vector3? elbow = null)
    {
        var out_ = side == "L_" ? -1 : 1;
        Bend(side + "arm", side + "forearm", side + "hand", target, elbow ?? new(out_ * 0.55f, -0.5f, -0.7f), -Vector3.UnitZ);
        _nodes[side + "hand"].Rotation = _nodes[side + "forearm"].Rotation;
    }

    /// <summary>
    /// Turns a hand so that what it holds points along an axis, and the fingers go on along the forearm as far as the two agree.
    /// </summary>
    public void Hold(string side, Vector3 axis)
    {
        var (forearm, hand) = (_nodes[side + "forearm"], _nodes[side + "hand"]);
        var rest = skeleton[side + "hand"].Position - skeleton[side + "forearm"].Position;
        var fingers = hand.Position - forearm.Position;
        hand.Rotation = Turned(Vector3.UnitZ, rest, axis, fingers);
    }

    /// <summary>Turns what a hand holds by itself, as the wrist does: a blade's right edge towards a side.</summary>
    public void Roll(string side, Vector3 axis, Vector3 edge)
    {
        var across = edge - axis * (Vector3.Dot(edge, axis) / axis.LengthSquared());
        _nodes[side + "item"].Rotation = Turned(Vector3.UnitY, Vector3.UnitX, axis, across);
    }

    /// <summary>
    /// Of two equal weapons the game mirrors the left one, upside down. Turned about its right side it becomes the mirror image of
    /// the other hand's.
    /// </summary>
    public void HoldSecond() =>
        _nodes["L_item"].LocalRotation = skeleton["L_item"].Turn * Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI);

    /// <summary>Puts an ankle somewhere; the sole stays level.</summary>
    /// <param name="toesOut">In radians.</param>
    public void Step(string side, Vector3 target, float toesOut = 0, float heelUp = 0)
    {
        var out_ = side == "L_" ? -1 : 1;
        Bend(side + "leg", side + "shin", side + "foot", target, new(out_ * MathF.Sin(toesOut), 0, 1), Vector3.UnitZ);
        _nodes[side + "foot"].Rotation = Quaternion.CreateFromYawPitchRoll(out_ * toesOut, heelUp, 0);
    }

    /// <summary>The pose as a motion that holds it.</summary>
    public Clip ToClip(string name) => new()
    {
        Name = name,
        Wrap = ClipWrap.Loop,
        Length = 1,
        Tracks = [.. _nodes.Values.Select(TrackOf).OfType<ClipTrack>()],
    };

    /// <summary>Takes the resting figure into the pose.</summary>
    public Matrix4x4 this[string bone] => Matrix4x4.CreateTranslation(-skeleton[bone].Position / 1000) * _nodes[bone].WorldMatrix;

    static Quaternion Rotation(Vector3 turn) => Quaternion.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z);

    /// <summary>Only what the pose changes: other figures have their joints elsewhere.</summary>
    ClipTrack? TrackOf(Node node)
    {
        var joint = skeleton[node.Name];
        var isTurned = node.LocalRotation != joint.Turn;
        var isMoved = _moved.Contains(node.Name);
        if (!isTurned && !isMoved) return null;

        return new()
        {
            Node = node.Name,
            Positions = isMoved ? [node.LocalPosition] : null,
            Rotations = isTurned ? [node.LocalRotation] : null,
        };
    }

    /// <summary>Two bones reach for a target, and bend towards a side.</summary>
    /// <param name="restSide">Where the resting joint would bend to.</param>
    void Bend(string upper, string lower, string end, Vector3 target, Vector3 towards, Vector3 restSide)
    {
        var (first, second) = (_nodes[upper], _nodes[lower]);
        var restUpper = skeleton[lower].Position - skeleton[upper].Position;
        var restLower = skeleton[end].Position - skeleton[lower].Position;
        var (a, b) = (restUpper.Length() / 1000, restLower.Length() / 1000);
        var way = target / 1000 - first.Position;
        var distance = Math.Clamp(way.Length(), MathF.Abs(a - b) + 0.001f, (a + b) * 0.999f);
        var along = Vector3.Normalize(way);
        var aside = towards - along * Vector3.Dot(towards, along);
        aside = aside.LengthSquared() < 1e-6f ? restSide : Vector3.Normalize(aside);

        // How far along the way the joint lies, and how far off it.
        var near = (a * a - b * b + distance * distance) / (2 * distance);
        var joint = first.Position + along * near + aside * MathF.Sqrt(Math.Max(a * a - near * near, 0));
        first.Rotation = Turned(restUpper, restSide, joint - first.Position, aside);
        second.Rotation = Turned(restLower, restSide, first.Position + along * distance - joint, aside);
    }

    /// <summary>The rotation that takes one direction onto another, and a second one as near as it can.</summary>
    static Quaternion Turned(Vector3 from, Vector3 fromSide, Vector3 to, Vector3 toSide) =>
        Maths.LookRotation(to, toSide, Quaternion.Identity) * Quaternion.Inverse(Maths.LookRotation(from, fromSide, Quaternion.Identity));
}
