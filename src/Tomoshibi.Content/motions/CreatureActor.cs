using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>Plays moments on the bones of a creature, and keeps them as a clip.</summary>
/// <param name="growth">How much larger it is than the box that motions are told for.</param>
sealed class CreatureActor(Skeleton skeleton, float growth)
{
    /// <summary>What lengths count in, in millimetres of the box.</summary>
    public const float Unit = 300;

    readonly Dictionary<string, (List<Vector3> Places, List<Quaternion> Turns)> _bones =
        new[] { "body", "head", "R_arm", "L_arm", "R_foot", "L_foot", "tail" }.ToDictionary(bone => bone, _ => (new List<Vector3>(), new List<Quaternion>()));

    readonly List<Vector3> _sizes = [], _faces = [];

    // Forelegs swing forwards, hands and wings rise to the side.
    readonly bool _hasForelegs = skeleton["R_foot"].Position.Y > 200 * growth;
    float _tip, _forward;

    public void Play(Moment moment, Moment face)
    {
        var hip = moment.Vector(Word.HipX) * Unit * growth / 1000;
        var turn = Turn(Vector3.UnitX, moment[Word.Tip]) * Turn(Vector3.UnitZ, -moment[Word.Roll]);
        var (size, squash) = (moment[Word.Size], Math.Max(0.1f, moment[Word.Squash]));
        var wide = size / MathF.Sqrt(squash);
        _sizes.Add(new(wide, size * squash, wide));
        Keep("body", hip, turn);
        Keep("head", Rest("head", "body"), Turn(Vector3.UnitX, moment[Word.Lean]) * Turn(Vector3.UnitZ, -moment[Word.Bend]));

        // What hangs on a body comes after it.
        var lag = Math.Clamp((moment[Word.Tip] - _tip) * 3 + 22 * (moment[Word.HipZ] - _forward) * 3, -70, 70);
        (_tip, _forward) = (moment[Word.Tip], moment[Word.HipZ]);
        foreach (var (arm, word, side) in new[] { ("R_arm", Word.RightX, 1), ("L_arm", Word.LeftX, -1) })
            Keep(arm, Rest(arm, "body"), _hasForelegs
                ? Turn(Vector3.UnitX, -moment[word])
                : Turn(Vector3.UnitZ, moment[word] * side) * Turn(Vector3.UnitX, -0.3f * lag));
        Keep("tail", Rest("tail", "body"), Turn(Vector3.UnitX, -0.6f * lag));

        // Feet stay on the ground until the body has left it, or lies.
        var lying = Spline.Smooth(20, 60, MathF.Max(MathF.Abs(moment[Word.Tip]), MathF.Abs(moment[Word.Roll])));
        foreach (var (foot, word) in new[] { ("R_foot", Word.RightFootX), ("L_foot", Word.LeftFootX) })
        {
            var rest = skeleton[foot].Position / 1000;
            var away = new Vector3(moment[word], moment[word + 2], moment[word + 1]) * Unit * growth / 1000;
            var carried = hip + Vector3.Transform(rest, turn);
            if (_hasForelegs) Keep(foot, carried, turn * Turn(Vector3.UnitX, -60 * moment[word + 1]));
            else Keep(foot, Vector3.Lerp(rest + away + hip with { Y = 0 }, carried, lying), Quaternion.Slerp(Quaternion.Identity, turn, lying));
        }

        _faces.Add(new(1 + (int)ExpressionOf(face[Word.Eyes]), 1, 1));
    }

    public Clip ToClip(string name, ClipWrap wrap) => new()
    {
        Name = name,
        Wrap = wrap,
        Length = (_faces.Count - 1f) / Clip.Rate,
        Tracks =
        [
            .. _bones.Select(bone => new ClipTrack
            {
                Node = bone.Key, Positions = [.. bone.Value.Places], Rotations = [.. bone.Value.Turns], Scales = bone.Key == "body" ? [.. _sizes] : null,
            }),
            new ClipTrack { Node = "face_type", Scales = [.. _faces] },
        ],
    };

    /// <summary>Begins the clip anew.</summary>
    public void Forget()
    {
        foreach (var (places, turns) in _bones.Values)
        {
            places.Clear();
            turns.Clear();
        }

        _sizes.Clear();
        _faces.Clear();
    }

    void Keep(string bone, Vector3 place, Quaternion turn)
    {
        _bones[bone].Places.Add(place);
        _bones[bone].Turns.Add(turn);
    }

    Vector3 Rest(string bone, string parent) => (skeleton[bone].Position - skeleton[parent].Position) / 1000;

    static Expression ExpressionOf(float eyes) => eyes switch
    {
        0 => Expression.Shut,
        2 => Expression.Hurt,
        3 => Expression.Angry,
        _ => Expression.Open,
    };

    static Quaternion Turn(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees));
}
