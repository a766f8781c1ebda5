using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>
/// Puts a figure into a pose by telling where its hands and feet are; arms and legs bend as they must. Begin with the trunk:
/// limbs hang on it. Places are millimetres from where the resting figure stands.
/// </summary>
sealed class Posing(Skeleton skeleton)
{
    readonly Dictionary<string, Node> _nodes = skeleton.ToNodes();

    /// <summary>Puts a bone somewhere, with all that hangs on it.</summary>
    public void Put(string bone, Vector3 place) => _nodes[bone].Position = place / 1000;

    /// <summary>Turns a bone away from how it rests, whatever the bones below it do.</summary>
    public void Face(string bone, Quaternion rotation) => _nodes[bone].Rotation = rotation;

    /// <summary>Turns a bone against the one that carries it.</summary>
    public void Turn(string bone, Quaternion rotation) => _nodes[bone].LocalRotation = rotation;

    /// <summary>Makes a bone larger with all that hangs on it.</summary>
    public void Grow(string bone, Vector3 size) => _nodes[bone].LocalScale = size;

    public Quaternion Facing(string bone) => _nodes[bone].Rotation;

    /// <summary>Where a bone is, or a point that goes with it.</summary>
    public Vector3 PlaceOf(string bone, Vector3 point = default) => Vector3.Transform(point / 1000, _nodes[bone].WorldMatrix) * 1000;

    /// <summary>Where a bone lies from the one that carries it, in metres, as clips want it.</summary>
    public Vector3 LocalPlace(string bone) => _nodes[bone].LocalPosition;

    public Quaternion LocalTurn(string bone) => _nodes[bone].LocalRotation;

    /// <summary>Brings a hand somewhere.</summary>
    /// <param name="side">"L_" or "R_".</param>
    /// <param name="elbow">Where it points.</param>
    public void Reach(string side, Vector3 target, Vector3 elbow)
    {
        Bend(side + "arm", side + "forearm", side + "hand", target, elbow, -Vector3.UnitZ);
        _nodes[side + "hand"].Rotation = _nodes[side + "forearm"].Rotation;
    }

    /// <summary>Turns a hand so that what it holds points along an axis, and the fingers point a way as far as the two agree.</summary>
    public void Hold(string side, Vector3 axis, Vector3 fingers)
    {
        var rest = skeleton[side + "hand"].Position - skeleton[side + "forearm"].Position;
        _nodes[side + "hand"].Rotation = Turned(Vector3.UnitZ, rest, axis, fingers);
    }

    /// <summary>Turns a hand so that its palm faces a way, and the fingers point another as far as the two agree.</summary>
    /// <param name="share">How far it does so, from 0 to 1.</param>
    public void Show(string side, Vector3 palm, Vector3 fingers, float share)
    {
        var before = _nodes[side + "hand"].Rotation;
        fingers -= palm * Vector3.Dot(palm, fingers);
        Hold(side, Vector3.Normalize(side == "L_" ? Vector3.Cross(fingers, palm) : Vector3.Cross(palm, fingers)), fingers);
        Face(side + "hand", Quaternion.Slerp(before, Facing(side + "hand"), share));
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
    /// <param name="kneeUp">How far the knee points upwards instead of forward.</param>
    public void Step(string side, Vector3 target, float toesOut = 0, float heelUp = 0, float kneeUp = 0)
    {
        var out_ = side == "L_" ? -1 : 1;
        var (up, forward) = MathF.SinCos(kneeUp);
        Bend(side + "leg", side + "shin", side + "foot", target, new(out_ * MathF.Sin(toesOut), up, forward), Vector3.UnitZ);
        _nodes[side + "foot"].Rotation = Quaternion.CreateFromYawPitchRoll(out_ * toesOut, heelUp, 0);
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

    /// <summary>The shortest turn from one direction to another; both have the length 1.</summary>
    public static Quaternion Between(Vector3 from, Vector3 to) => Quaternion.Normalize(new(Vector3.Cross(from, to), 1.0001f + Vector3.Dot(from, to)));

    /// <summary>The rotation that takes one direction onto another, and a second one as near as it can.</summary>
    static Quaternion Turned(Vector3 from, Vector3 fromSide, Vector3 to, Vector3 toSide) =>
        Maths.LookRotation(to, toSide, Quaternion.Identity) * Quaternion.Inverse(Maths.LookRotation(from, fromSide, Quaternion.Identity));
}
