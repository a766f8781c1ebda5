/*
 * Poses a creature's skeleton one frame at a time and records the result until it is made into a
 * clip. Each call to Play turns the words of a moment into places, turns and sizes of bones, lets
 * the strands follow, and adds one sample to each list, so an index in any list is a frame. ToClip
 * copies the lists into tracks. Forget empties them but leaves the strands and the last tip alone,
 * so the rounds that a loop runs before frame zero still shape its beginning.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>Plays moments on the bones of a creature, and keeps them as a clip.</summary>
sealed class CreatureActor(CreatureBody creature)
{
    /// <summary>What lengths count in, in millimetres of the box.</summary>
    public const float Unit = 300;

    // So far a leg reaches when the body is quicker than its feet.
    const float Stretch = 0.4f * Unit;

    static readonly string[] s_limbs = ["body", "head", "jaw", "R_arm", "L_arm", "R_foot", "L_foot"];

    readonly Posing _posing = new(creature.Skeleton);
    readonly Swinging[] _strands = [.. creature.Skeleton.Strands.Select(strand => new Swinging(strand))];
    readonly Dictionary<string, List<Vector3>> _places = new[] { "body", "R_foot", "L_foot" }.ToDictionary(bone => bone, _ => new List<Vector3>());
    /// <summary>
    /// Bone names must differ, between strands and limbs too: ToDictionary throws on a name that
    /// comes twice.
    /// </summary>
    readonly Dictionary<string, List<Quaternion>> _turns =
        s_limbs.Concat(creature.Strands.SelectMany(strand => strand.Bones).Select(bone => bone.Name)).ToDictionary(bone => bone, _ => new List<Quaternion>());

    readonly List<Vector3> _sizes = [], _footSizes = [], _faces = [];

    // Forelegs swing forwards, hands and wings rise to the side.
    readonly bool _hasForelegs = creature.Foot.Y > 200;
    /// <summary>
    /// Tip and hip of the moment before; their change since then is what makes the arms lag.
    /// </summary>
    float _tip, _forward;

    public void Play(Moment moment, Moment face)
    {
        var yaw = Turn(Vector3.UnitY, moment[Word.Turn] + creature.Aside);
        // Things without legs tip on their edge.
        var (tip, roll) = (float.DegreesToRadians(moment[Word.Tip]), float.DegreesToRadians(moment[Word.Roll]));
        var raised = creature.Base * Math.Max(MathF.Abs(MathF.Sin(tip)), MathF.Abs(MathF.Sin(roll)));
        var hip = (moment.Vector(Word.HipX) * Unit + new Vector3(0, raised, 0)) * creature.Growth;
        // The right-hand factor acts first: yaw, then roll, then tip, about axes that don't turn
        // along. A creature that stands aside still falls straight back.
        var turn = Turn(Vector3.UnitX, moment[Word.Tip]) * Turn(Vector3.UnitZ, -moment[Word.Roll]) * yaw;
        var (size, squash) = (moment[Word.Size], Math.Max(0.1f, moment[Word.Squash]));
        // Keeps the volume: squash .64 makes the body 1.25 wide and deep, and 1.25 * 1.25 * .64 is
        // 1. The floor of 0.1 above keeps the root from zero.
        var wide = size / MathF.Sqrt(squash);
        var scale = new Vector3(wide, size * squash, wide);
        hip.Y = Math.Max(hip.Y, Depth(turn, scale) * creature.Growth);
        _posing.Put("body", hip);
        _posing.Face("body", turn);
        _posing.Grow("body", scale);
        // The trunk is a single bone, so lean and bend go to the head, on top of nod and tilt.
        _posing.Turn("head", Turn(Vector3.UnitX, moment[Word.Lean] + moment[Word.Nod]) * Turn(Vector3.UnitZ, -moment[Word.Bend] - moment[Word.Tilt])
            * Turn(Vector3.UnitY, moment[Word.Look]));
        _posing.Turn("jaw", Turn(Vector3.UnitX, 16 * moment[Word.Mouth]));

        // Arms come after the body.
        var lag = Math.Clamp((moment[Word.Tip] - _tip) * 3 + 22 * (moment[Word.HipZ] - _forward) * 3, -70, 70);
        (_tip, _forward) = (moment[Word.Tip], moment[Word.HipZ]);
        foreach (var (arm, word, side) in new[] { ("R_arm", Word.RightX, 1), ("L_arm", Word.LeftX, -1) })
            _posing.Turn(arm, _hasForelegs
                ? Turn(Vector3.UnitX, -moment[word])
                : Turn(Vector3.UnitX, -moment[word + 1] - 0.3f * lag) * Turn(Vector3.UnitZ, moment[word] * side));

        // Feet stay on the ground until the body has left it, or lies.
        var lying = Spline.Smooth(20, 60, MathF.Max(MathF.Abs(moment[Word.Tip]), MathF.Abs(moment[Word.Roll])));
        foreach (var (foot, word) in new[] { ("R_foot", Word.RightFootX), ("L_foot", Word.LeftFootX) })
        {
            var rest = creature.Foot * new Vector3(foot[0] == 'L' ? -1 : 1, 1, 1) * creature.Growth;
            if (_hasForelegs)
            {
                // Here the feet hang from the body and tip with it. Only the forward word counts,
                // as a swing: .5 gives 30 degrees.
                _posing.Put(foot, hip + Vector3.Transform(rest with { Y = rest.Y * size * squash }, turn));
                _posing.Face(foot, turn * Turn(Vector3.UnitX, -60 * moment[word + 1]));
                continue;
            }

            // The words run x, z, height, so the last two change places.
            var away = new Vector3(moment[word], moment[word + 2], moment[word + 1]) * Unit * creature.Growth;
            var stretch = Stretch * creature.Growth;
            // With a growth of 1, a hip at 150 pulls the feet up to at least 30, as a leg
            // stretches by 120.
            away.Y = Math.Clamp(away.Y, hip.Y - stretch, Math.Max(hip.Y, 0) + stretch);
            // Only yaw, not tip, and no hip height: the feet keep to the ground while the body
            // tilts above them.
            var standing = Vector3.Transform(rest * size, yaw) + away + new Vector3(hip.X, 0, hip.Z);
            _posing.Put(foot, Vector3.Lerp(standing, hip + Vector3.Transform(rest * size, turn), lying));
            _posing.Face(foot, Quaternion.Slerp(yaw * Turn(Vector3.UnitX, moment[word + 3]), turn, lying));
        }

        // Must come after the limbs are posed and before the turns are read below, which include
        // those of the strands.
        foreach (var strand in _strands) strand.Follow(_posing, wind: default);
        _sizes.Add(scale);
        _footSizes.Add(new(size));
        _faces.Add(new(1 + (int)TileOf(face[Word.Eyes]), 1, 1));
        foreach (var (bone, places) in _places) places.Add(_posing.LocalPlace(bone));
        foreach (var (bone, turns) in _turns) turns.Add(_posing.LocalTurn(bone));
    }

    /// <summary>
    /// Needs at least one moment played. The length counts the steps between samples: 31 samples
    /// last 30 frames.
    /// </summary>
    public Clip ToClip(string name, ClipWrap wrap) => new()
    {
        Name = name,
        Wrap = wrap,
        Length = (_faces.Count - 1f) / Clip.Rate,
        Tracks =
        [
            .. _turns.Select(bone => new ClipTrack
            {
                Node = bone.Key,
                Positions = _places.GetValueOrDefault(bone.Key)?.ToArray(),
                Rotations = [.. bone.Value],
                Scales = bone.Key switch { "body" => [.. _sizes], "R_foot" or "L_foot" => [.. _footSizes], _ => null },
            }),
            new ClipTrack { Node = "face_type", Scales = [.. _faces] },
        ],
    };

    /// <summary>Begins the clip anew.</summary>
    public void Forget()
    {
        foreach (var places in _places.Values) places.Clear();
        foreach (var turns in _turns.Values) turns.Clear();
        _sizes.Clear();
        _footSizes.Clear();
        _faces.Clear();
    }

    /// <summary>How far the trunk would reach into the ground if the body stood on it.</summary>
    float Depth(Quaternion turn, Vector3 scale)
    {
        // The world's up as the unscaled body sees it, so the trunk can be measured as an upright
        // ellipsoid.
        var up = Vector3.Transform(Vector3.UnitY, Quaternion.Conjugate(turn)) * scale;
        // The ellipsoid's reach downwards less the height of its middle. Upright, with a radius of
        // 100 and a middle at 120, it is -20, and nothing is lifted.
        return (up * creature.Trunk.Radii).Length() - Vector3.Dot(up, creature.Trunk.Middle);
    }

    /// <summary>
    /// Matches whole numbers exactly, which works because the face comes straight from a key and is
    /// never blended.
    /// </summary>
    static FaceTile TileOf(float eyes) => eyes switch
    {
        < 0 => FaceTile.Laughing,
        0 => FaceTile.Shut,
        2 => FaceTile.Hurt,
        3 => FaceTile.Angry,
        _ => FaceTile.Open,
    };

    static Quaternion Turn(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees));
}
