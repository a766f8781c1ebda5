using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// Lets hair, a cape or a lantern swing after the body that it hangs on: a chain of weights, each drawn to where it would hang,
/// and kept out of the body and off the ground. It is worked out here, so that the game only has to play it.
/// </summary>
sealed class Swinging(Strand strand)
{
    // Between two poses.
    const int Steps = 4;
    const float Step = 1f / Engine.Clip.Rate / Steps;
    const float Damping = 0.45f;

    // In radians, and in millimetres.
    const float MostBent = 0.75f, Thickness = 25;

    // How many steps it takes to come to rest.
    const int Patience = 240;

    readonly Vector3[] _ends = new Vector3[strand.Bones.Length], _before = new Vector3[strand.Bones.Length];
    readonly Vector3[] _rest = [.. strand.Bones.Select((bone, i) => (i + 1 < strand.Bones.Length ? strand.Bones[i + 1].Position : strand.End) - bone.Position)];
    readonly Vector3 _side = Vector3.Normalize((strand.Bones[0].Position - Anatomy.Head) with { Y = 0 });
    readonly Quaternion[] _turns = new Quaternion[strand.Bones.Length];
    Vector3 _root;
    Quaternion _carrier;
    bool _hasBegun;

    /// <summary>Goes on to the body's next pose.</summary>
    public void Follow(Posing body, Vector3 wind)
    {
        var first = strand.Bones[0];
        var (root, carrier) = (body.PlaceOf(first.Name), body.Facing(first.Parent!));
        if (!_hasBegun)
        {
            (_hasBegun, _root, _carrier) = (true, root, carrier);
            Hang();
            for (var i = 0; i < Patience; i++) Move(root, carrier, body, default);
        }

        for (var i = 1; i <= Steps; i++)
            Move(Vector3.Lerp(_root, root, i / (float)Steps), Quaternion.Slerp(_carrier, carrier, i / (float)Steps), body, wind);
        (_root, _carrier) = (root, carrier);
        for (var i = 0; i < _turns.Length; i++) body.Face(strand.Bones[i].Name, _turns[i]);
    }

    void Hang()
    {
        var place = _root;
        for (var i = 0; i < _ends.Length; i++) _ends[i] = _before[i] = place += Vector3.Transform(_rest[i], _carrier);
    }

    void Move(Vector3 root, Quaternion carrier, Posing body, Vector3 wind)
    {
        var (place, turn, upright) = (root, carrier, Upright(carrier));
        var omega = MathF.Tau * strand.Pace;
        for (var i = 0; i < _ends.Length; i++)
        {
            var length = _rest[i].Length();
            // Where it grows to, and where its weight draws it.
            var goal = Vector3.Normalize(Vector3.Lerp(Vector3.Transform(_rest[i], upright), Vector3.Transform(_rest[i], turn), strand.Hold)) * length;
            var speed = (_ends[i] - _before[i]) * (1 - 2 * Damping * omega * Step);
            _before[i] = _ends[i];
            _ends[i] += speed + (place + goal - _ends[i]) * (omega * omega * Step * Step) + wind * (1000 * 2 * Damping * omega * Step * Step);
            var straight = Vector3.Normalize(Vector3.Transform(_rest[i], turn));
            var way = Bent(straight, Vector3.Normalize(Outside(_ends[i], body) - place));
            way = Above((Thickness - place.Y) / length, way);
            _ends[i] = place + way * length;
            turn = Posing.Between(straight, way) * turn;
            (_turns[i], place) = (turn, _ends[i]);
        }
    }

    /// <summary>Nothing hangs into the ground: what would, lies more level.</summary>
    static Vector3 Above(float lowest, Vector3 way)
    {
        if (way.Y >= lowest) return way;

        lowest = Math.Min(lowest, 0.99f);
        var level = new Vector2(way.X, way.Z);
        level *= MathF.Sqrt(1 - lowest * lowest) / Math.Max(level.Length(), 1e-3f);
        return Vector3.Normalize(new(level.X, lowest, level.Y));
    }

    /// <summary>No part bends more than hair and cloth do.</summary>
    static Vector3 Bent(Vector3 straight, Vector3 way)
    {
        var along = Vector3.Dot(straight, way);
        if (along >= MathF.Cos(MostBent)) return way;

        var aside = way - straight * along;
        return aside.LengthSquared() < 1e-6f ? straight : straight * MathF.Cos(MostBent) + Vector3.Normalize(aside) * MathF.Sin(MostBent);
    }

    Vector3 Outside(Vector3 point, Posing body)
    {
        if (strand.IsBroad)
        {
            var back = Vector3.Transform(-Vector3.UnitZ, body.Facing("body"));
            foreach (var (from, to, radius) in s_parts)
            {
                var (start, way) = (body.PlaceOf(from), body.PlaceOf(to) - body.PlaceOf(from));
                var along = Vector3.Dot(point - start, way) / way.LengthSquared();
                if (along is < 0 or > 1) continue;

                var missing = radius - Vector3.Dot(point - start - way * along, back);
                if (missing > 0) point += back * missing;
            }

            return point;
        }

        if (strand.Clear == 0) return point;

        var head = body.PlaceOf("head_item");
        var away = point - head;
        if (away.Length() < strand.Clear) away = Vector3.Normalize(away) * strand.Clear;
        // And on the side where it grows: once it fell over the face, the head would hold it there.
        var side = Vector3.Transform(_side, body.Facing("head"));
        return head + away + side * Math.Max(strand.Clear * 0.9f - Vector3.Dot(away, side), 0);
    }

    static readonly (string From, string To, float Radius)[] s_parts =
    [
        ("body", "head", 135), ("hips", "body", 125), ("R_leg", "R_shin", 95), ("L_leg", "L_shin", 95), ("R_shin", "R_foot", 80), ("L_shin", "L_foot", 80),
    ];

    /// <summary>Looks the same way, but stands straight.</summary>
    static Quaternion Upright(Quaternion turn)
    {
        var ahead = Vector3.Transform(Vector3.UnitZ, turn);
        // Who looks up or down keeps the way that the crown or chin points.
        if (MathF.Abs(ahead.Y) > 0.9f) ahead = Vector3.Transform(Vector3.UnitY, turn) * -MathF.Sign(ahead.Y);
        return Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(ahead.X, ahead.Z));
    }
}
