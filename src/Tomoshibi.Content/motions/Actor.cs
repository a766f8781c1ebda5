using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>Plays moments on a figure's bones, pose after pose, and keeps them as a clip.</summary>
sealed class Actor(Skeleton skeleton, WeaponType weapon)
{
    /// <summary>Millimetres.</summary>
    public const float Leg = 335;

    const float ArmLength = Anatomy.UpperArm + Anatomy.Forearm;

    static readonly string[] s_bones =
    [
        "hips", "body", "head",
        .. new[] { "arm", "forearm", "hand", "item", "leg", "shin", "foot" }.SelectMany(bone => new[] { "R_" + bone, "L_" + bone }),
    ];

    // The ball of the foot and its heel, from the ankle.
    static readonly Vector3 s_ball = new(0, -45, 80), s_heel = new(0, -45, -35);
    static readonly Vector3 s_headSize = new(225, 220, 225);

    readonly Posing _posing = new(skeleton);
    readonly Swinging[] _strands = [.. skeleton.Strands.Select(strand => new Swinging(strand))];
    readonly List<Vector3> _hips = [], _ways = [];
    readonly List<Quaternion> _spins = [];
    readonly Dictionary<string, List<Quaternion>> _turns =
        s_bones.Concat(skeleton.Strands.SelectMany(strand => strand.Bones).Select(bone => bone.Name)).ToDictionary(bone => bone, _ => new List<Quaternion>());
    readonly List<Vector3> _faces = [];
    readonly Dictionary<string, List<Vector3>> _hands = new() { ["R_fist"] = [], ["R_open"] = [], ["L_fist"] = [], ["L_open"] = [] };
    readonly Dictionary<string, Vector3> _elbows = [], _edges = [];

    /// <param name="wind">What blows through hair and clothes, in metres a second.</param>
    public void Play(Moment moment, Moment face, Vector3 wind)
    {
        var whole = AboutX(moment[Word.Tip]) * AboutZ(-moment[Word.Roll]);
        Trunk(moment, whole);
        Legs(moment);
        RaiseHead(moment);

        var right = Hand("R_", moment, Word.RightX, whole);
        var blade = Clear(right, Vector3.Transform(moment.Vector(Word.BladeX), whole));
        var grip = moment[Word.Grip];
        var left = Vector3.Lerp(Hand("L_", moment, Word.LeftX, whole), right + blade * 100 * MathF.Sign(grip), MathF.Abs(grip));
        Reach("R_", right, moment, Word.RightElbow, whole);
        Reach("L_", left, moment, Word.LeftElbow, whole);
        var off = moment.Vector(Word.OffX);
        Hold(blade, Vector3.Transform(off with { X = -off.X }, whole));
        Open("R_", moment, Word.RightX, Word.RightOpen, whole);
        Open("L_", moment, Word.LeftX, Word.LeftOpen, whole);
        foreach (var strand in _strands) strand.Follow(_posing, wind);
        Keep(moment, face);
    }

    /// <summary>Begins the clip anew. The body goes on from where it is.</summary>
    public void Forget()
    {
        _hips.Clear();
        _ways.Clear();
        _spins.Clear();
        _faces.Clear();
        foreach (var sizes in _hands.Values) sizes.Clear();
        foreach (var turns in _turns.Values) turns.Clear();
    }

    public Clip ToClip(string name, ClipWrap wrap) => new()
    {
        Name = name,
        Wrap = wrap,
        Length = (_hips.Count - 1f) / Clip.Rate,
        Tracks =
        [
            new ClipTrack { Node = "root", Positions = Short(_ways), Rotations = Short(_spins) },
            .. _turns.Select(bone => new ClipTrack
            {
                Node = bone.Key,
                Positions = bone.Key == "hips" ? [.. _hips] : null,
                Rotations = Short(bone.Value),
            }),
            .. _hands.Select(hand => new ClipTrack { Node = hand.Key, Scales = Short(hand.Value) }),
            new ClipTrack { Node = "face_type", Scales = [.. _faces] },
        ],
    };

    void Trunk(Moment moment, Quaternion whole)
    {
        var (turn, twist, lean, bend) = (moment[Word.Turn], moment[Word.Twist], moment[Word.Lean], moment[Word.Bend]);
        var place = new Vector3(moment[Word.HipX], moment[Word.HipY], moment[Word.HipZ] + moment[Word.At]);
        _posing.Put("hips", skeleton["hips"].Position + place * Leg);
        _posing.Face("hips", whole * AboutX(0.4f * lean) * AboutZ(-0.35f * bend) * AboutY(turn));
        _posing.Face("body", whole * AboutX(lean) * AboutZ(-bend) * AboutY(turn + twist));
        _posing.Face("head", whole * AboutX(0.3f * lean + moment[Word.Nod]) * AboutZ(-0.2f * bend - moment[Word.Tilt])
            * AboutY(moment[Word.Look] + 0.15f * (turn + twist)));
        // Who lies, lies on the ground and not in it.
        var missing = 95 - _posing.PlaceOf("body", new(0, 80, 0)).Y;
        if (missing > 0) _posing.Put("hips", skeleton["hips"].Position + place * Leg + new Vector3(0, missing, 0));
    }

    void RaiseHead(Moment moment)
    {
        const float steps = 4;
        var away = moment[Word.Tip] < 0 ? steps : -steps;
        for (var i = 0; i < 15 && HeadPlace.Y < 195; i++) _posing.Face("head", AboutX(away) * _posing.Facing("head"));
    }

    Vector3 HeadPlace => _posing.PlaceOf("head", Anatomy.Head - skeleton["head"].Position);

    /// <summary>Legs reach for the planted feet: first the heel rises, then the hips sink by what is missing.</summary>
    void Legs(Moment moment)
    {
        var (right, rightHeel) = Ankle("R_", moment, Word.RightFootX, moment[Word.RightToes]);
        var (left, leftHeel) = Ankle("L_", moment, Word.LeftFootX, moment[Word.LeftToes]);
        var missing = Math.Max(moment[Word.RightFootY] > 0.05f ? 0 : Missing("R_", right), moment[Word.LeftFootY] > 0.05f ? 0 : Missing("L_", left));
        if (missing > 0) _posing.Put("hips", _posing.PlaceOf("hips") - new Vector3(0, missing, 0));
        // Who lies on the back has the knees above, and who lies on the face below.
        var fallen = -float.DegreesToRadians(moment[Word.Tip]);
        _posing.Step("R_", right, float.DegreesToRadians(moment[Word.RightToes]), rightHeel, fallen);
        _posing.Step("L_", left, float.DegreesToRadians(moment[Word.LeftToes]), leftHeel, fallen);
    }

    (Vector3 Place, float Heel) Ankle(string side, Moment moment, Word foot, float toes)
    {
        var outward = side == "L_" ? -1 : 1;
        var place = new Vector3(outward * moment[foot], moment[foot + 2], moment[foot + 1] + moment[Word.At]) * Leg;
        var heel = moment[foot + 3];
        var ankle = At(heel);
        while (heel is >= 0 and < 56 && Missing(side, ankle) > 0) ankle = At(heel += 4);
        return (ankle, float.DegreesToRadians(heel));

        Vector3 At(float heel)
        {
            var pivot = heel < 0 ? s_heel : s_ball;
            var raised = pivot - Vector3.Transform(pivot, AboutX(heel));
            return place + new Vector3(0, Anatomy.Ankle.Y, 0) + Vector3.Transform(raised, AboutY(outward * toes));
        }
    }

    /// <summary>How far the hips are too high for an ankle to be reached.</summary>
    float Missing(string side, Vector3 ankle)
    {
        const float longest = 0.995f * 325;
        var way = _posing.PlaceOf(side + "leg") - ankle;
        var across = way.X * way.X + way.Z * way.Z;
        return way.Length() <= longest ? 0 : way.Y - MathF.Sqrt(Math.Max(0, longest * longest - across));
    }

    Vector3 Hand(string side, Moment moment, Word word, Quaternion whole)
    {
        var reach = moment.Vector(word);
        if (side == "L_") reach.X = -reach.X;
        if (reach.Length() > 1) reach = Vector3.Normalize(reach);
        var way = Vector3.Transform(reach, whole);
        var hand = _posing.PlaceOf(side + "arm") + way * ArmLength;
        // On the ground a hand lies flat, but a fist stands on its knuckles.
        hand.Y = Math.Max(hand.Y, 30 + 55 * Math.Max(0, -way.Y));

        // The head is large: hands go round it.
        var facing = _posing.Facing("head");
        var inHead = Vector3.Transform(hand - HeadPlace, Quaternion.Inverse(facing)) / s_headSize;
        return inHead.Length() is > 0 and < 1 ? HeadPlace + Vector3.Transform(Vector3.Normalize(inHead) * s_headSize, facing) : hand;
    }

    /// <summary>Turns a weapon so that it passes neither the head nor the ground.</summary>
    Vector3 Clear(Vector3 hand, Vector3 blade)
    {
        var length = LengthOf(weapon);
        if (length == 0) return blade;

        for (var i = 0; i < 3; i++)
        {
            var along = Math.Clamp(Vector3.Dot(HeadPlace - hand, blade), 1, length);
            var away = hand + blade * along - HeadPlace;
            if (away.Length() < 235 && along > 60) blade = Vector3.Normalize(blade + Vector3.Normalize(away) * ((235 - away.Length()) / along));
        }

        // A hammer's head is thick.
        var lowest = ((weapon is WeaponType.Club ? 120 : 20) - hand.Y) / length;
        if (blade.Y >= lowest) return blade;

        var level = new Vector2(blade.X, blade.Z);
        level *= MathF.Sqrt(Math.Max(0, 1 - lowest * lowest)) / Math.Max(level.Length(), 1e-3f);
        return new(level.X, lowest, level.Y);
    }

    static float LengthOf(WeaponType weapon) => weapon switch
    {
        WeaponType.Sword => 520,
        WeaponType.BigSword => 760,
        WeaponType.Club or WeaponType.Wand => 610,
        WeaponType.Spear => 890,
        WeaponType.Knife => 260,
        WeaponType.Gun or WeaponType.Crossbow => 380,
        WeaponType.Monster => 560,
        _ => 0,
    };

    void Reach(string side, Vector3 hand, Moment moment, Word elbow, Quaternion whole)
    {
        var outward = side == "L_" ? -1 : 1;
        var raised = Math.Clamp((hand.Y - _posing.PlaceOf(side + "arm").Y) / ArmLength, 0, 1);
        var aside = moment[elbow] / 45;
        var towards = Vector3.Transform(
            new((0.55f + 0.5f * raised + aside) * outward, -0.75f + 0.7f * raised + 0.5f * aside, -0.5f),
            whole * AboutY(0.6f * (moment[Word.Turn] + moment[Word.Twist])));
        towards = Vector3.Normalize(towards);
        // Keeps a part of the last frame's direction, or elbows would snap from one side to the other.
        if (_elbows.TryGetValue(side, out var before)) towards = Vector3.Normalize(towards * 0.55f + before * 0.45f);
        _elbows[side] = towards;
        _posing.Reach(side, hand, towards);
    }

    void Hold(Vector3 blade, Vector3 off)
    {
        if (weapon is WeaponType.HandUnit) _posing.HoldSecond();
        if (weapon is WeaponType.HandUnit or WeaponType.None) return;

        if (weapon is WeaponType.Bow)
        {
            // Its back towards the target, upright as far as that goes.
            var upright = Vector3.Normalize(new Vector3(0.1f, 1, 0) - off * off.Y);
            _posing.Hold("L_", upright, off);
            _posing.Roll("L_", upright, off);
            return;
        }

        if (weapon is not WeaponType.Magic) Hold("R_", blade);
        if (weapon is WeaponType.Magic or WeaponType.Knife) Hold("L_", off);
        if (weapon is WeaponType.Knife) _posing.HoldSecond();
    }

    /// <summary>Turns a blade so that its edge leads on in the forearm's direction. A blade that itself points there keeps its edge where it was.</summary>
    void Hold(string side, Vector3 axis)
    {
        var fingers = Vector3.Normalize(_posing.PlaceOf(side + "hand") - _posing.PlaceOf(side + "forearm"));
        var edge = fingers - axis * Vector3.Dot(fingers, axis);
        if (_edges.TryGetValue(side, out var before)) edge += 0.5f * (before - axis * Vector3.Dot(before, axis));
        if (edge.LengthSquared() < 1e-4f) edge = -Vector3.UnitY;
        _edges[side] = Vector3.Normalize(edge);
        _posing.Hold(side, axis, edge);
    }

    /// <summary>
    /// Opens a hand and shows its palm: forward when it is raised, down when it is stretched out below, otherwise to the other hand.
    /// One that holds something stays a fist.
    /// </summary>
    void Open(string side, Moment moment, Word hand, Word open, Quaternion whole)
    {
        var free = Holds(side) ? 0 : side == "L_" ? 1 - MathF.Abs(moment[Word.Grip]) : 1;
        var share = Math.Clamp(moment[open] * free, 0, 1);
        // The fingers change within a few frames, in the middle of the hand's way.
        var size = Spline.Smooth(0.25f, 0.75f, share);
        _hands[side + "fist"].Add(new(1 - size));
        _hands[side + "open"].Add(new(size));
        if (share == 0) return;

        var (reach, outward) = (moment.Vector(hand), side == "L_" ? -1 : 1);
        var raised = Spline.Smooth(-0.2f, 0.3f, reach.Y);
        var stretched = Spline.Smooth(0.25f, 0.6f, reach.Z);
        var low = Vector3.Lerp(new(-outward, 0, 0), -Vector3.UnitY, stretched);
        var palm = Vector3.Lerp(low, Vector3.UnitZ, raised);
        var fingers = Vector3.Normalize(_posing.PlaceOf(side + "hand") - _posing.PlaceOf(side + "forearm")) + 0.5f * raised * Vector3.UnitY;
        _posing.Show(side, Vector3.Normalize(Vector3.Transform(palm, whole)), fingers, share);
    }

    bool Holds(string side) => weapon switch
    {
        WeaponType.None or WeaponType.Monster => false,
        WeaponType.Bow or WeaponType.Magic => side == "L_",
        WeaponType.Knife or WeaponType.HandUnit => true,
        _ => side == "R_",
    };

    /// <summary>The root carries the whole figure along the ground, and what lies round its feet with it.</summary>
    void Keep(Moment moment, Moment face)
    {
        var way = new Vector3(0, 0, moment[Word.At] * Leg / 1000);
        _ways.Add(way);
        _spins.Add(AboutY(moment[Word.Spin]));
        _hips.Add(_posing.LocalPlace("hips") - way);
        foreach (var (bone, turns) in _turns) turns.Add(_posing.LocalTurn(bone));
        _faces.Add(new(1 + (int)TileOf(face), 1, 1));
    }

    /// <summary>A single value for what never changes.</summary>
    static T[] Short<T>(List<T> values) where T : IEquatable<T> => values.TrueForAll(value => value.Equals(values[0])) ? [values[0]] : [.. values];

    /// <summary>A wide mouth shouts. One that is only half open sings, blows or whispers.</summary>
    static FaceTile TileOf(Moment face) => (face[Word.Eyes], face[Word.Mouth]) switch
    {
        (< 0, _) or (0, > 0 and < 1) => FaceTile.Laughing,
        (0, > 0) => FaceTile.Hurt,
        (0, _) => FaceTile.Shut,
        (_, > 0 and < 1) => FaceTile.Astonished,
        (_, > 0) => FaceTile.Angry,
        _ => FaceTile.Open,
    };

    static Quaternion AboutX(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(degrees));

    static Quaternion AboutY(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));

    static Quaternion AboutZ(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(degrees));
}
