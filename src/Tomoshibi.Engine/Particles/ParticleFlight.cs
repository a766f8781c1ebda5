/*
 * Computes each particle afresh from its number, the seed and the time. AddTo finds the numbers
 * that are born and may still live; Add gives each its place and axes through Fly and Axes, then
 * its size and colour, and hands a square to the batch. Chance and Even depend on nothing but
 * number, seed and the property asked for, so a particle keeps its traits from frame to frame.
 */
namespace Tomoshibi.Engine;

/// <summary>Where the particles of a system are at a time, and how they look to an eye.</summary>
readonly ref struct ParticleFlight(ParticleLook look, int seed, in Matrix4x4 world, Quaternion eye)
{
    // Steps that fill an interval, a square, a cube evenly, however many there are; by chance there would be holes and lumps.
    const float Golden = 0.61803399f;
    static readonly Vector3 s_even = new(0.8191725f, 0.6710436f, 0.5497005f);

    readonly Matrix4x4 _world = world;
    /// <summary>
    /// Measured along the X axis alone; sizes, weight and Nearer are multiplied by it.
    /// </summary>
    readonly float _scale = new Vector3(world.M11, world.M12, world.M13).Length();
    readonly Vector3 _eyeRight = Vector3.Transform(Vector3.UnitX, eye);
    readonly Vector3 _eyeUp = Vector3.Transform(Vector3.UnitY, eye);
    readonly Vector3 _toEye = Vector3.Transform(-Vector3.UnitZ, eye);

    /// <param name="time">Since the first could be born.</param>
    /// <param name="lastBirth">From then on none is.</param>
    public void AddTo(ParticleBatch batch, float time, float lastBirth, int most)
    {
        var duration = ParticleSystem.RoundOf(look);
        var eachRound = look.Burst + (int)MathF.Ceiling(look.Rate * duration);
        if (eachRound == 0 || time < 0) return;

        // Rounds whose particles have all died are skipped: at time 10, with lives up to 2 and
        // rounds of 1, it begins with round 7, one to spare.
        for (var round = Math.Max((int)((time - look.Life.Max) / duration) - 1, 0); round * duration <= time; round++)
        {
            for (var i = 0; i < eachRound; i++)
            {
                var birth = round * duration + (i < look.Burst ? 0 : (i - look.Burst) / look.Rate);
                // Births never get earlier from here on, so the first that fails ends the whole
                // search. Where there are too many, the earlier born keep their places.
                if (birth > time || birth >= lastBirth || batch.Count >= most) return;

                Add(batch, round * eachRound + i, time - birth);
            }
        }
    }

    void Add(ParticleBatch batch, int number, float age)
    {
        // Each property asks Chance with a number of its own; sharing one would tie them together,
        // such as long life to large size.
        var life = look.Life.At(Chance(number, 0));
        // Also lets a life of 0 out before the division below.
        if (age >= life) return;

        var part = age / life;
        var (center, velocity, ahead) = Fly(number, age);
        var size = look.Size.At(Chance(number, 1)) * look.Growth.At(1 - MathF.Pow(1 - part, 3)) * _scale / 2;
        var (right, up) = Axes(number, age, velocity == default ? ahead : velocity);
        right *= size * look.Width.At(Chance(number, 2));
        up *= size * (1 + look.Stretch * velocity.Length());
        // Up is half the height, so this leaves the lower edge where the middle was.
        if (look.IsRooted) center += up;
        center += _toEye * (look.Nearer * _scale);

        var fading = Part(part, look.FadesFrom, 1);
        var opacity = (1 - fading) * (look.FadesIn > 0 ? Math.Min(part / look.FadesIn, 1) : 1);
        var color = ColorAt(part);
        batch.Add(center, right, up, look.Cell, look.Mirrors && number % 2 == 1, color.WithAlpha(color.A * opacity),
            new(look.Paint.At(fading), look.Heat.At(Part(part, 1 / 3f, 1))));
    }

    (Vector3 Place, Vector3 Velocity, Vector3 Ahead) Fly(int number, float age)
    {
        var even = new Vector3(Even(number, s_even.X), Even(number, s_even.Y), Even(number, s_even.Z));
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(look.FanAxis), look.Fan * Even(number, Golden) * MathF.PI / 180);
        var ahead = Vector3.Transform(Vector3.Normalize(look.Direction), turn);
        var speed = look.Speed.At(Chance(number, 3));
        var left = MathF.Exp(-look.Drag * age);
        // The slowing speed summed over the age: speed 2, drag 4 and age 0.25 leave 0.37 of the
        // speed and a way of 2 * 0.63 / 4 = 0.32.
        var way = look.Drag > 0 ? speed * (1 - left) / look.Drag : speed * age;
        var place = look.Area * even + ahead * (look.Ahead.At(Chance(number, 4)) + way);
        if (look.Circling != 0)
        {
            var circle = Quaternion.CreateFromAxisAngle(Vector3.UnitY, look.Circling * age * MathF.PI / 180);
            (place, ahead) = (Vector3.Transform(place, circle), Vector3.Transform(ahead, circle));
        }

        // Drag doesn't slow the fall, and it goes down in the world however the node is tilted:
        // weight 10 at scale 1 gives speed 5 and a drop of 1.25 after half a second.
        var fall = look.Weight * _scale * age;
        ahead = Vector3.TransformNormal(ahead, _world);
        var center = Vector3.Transform(place, _world) - new Vector3(0, fall * age / 2, 0);
        return (center, ahead * speed * left - new Vector3(0, fall, 0), ahead);
    }

    (Vector3 Right, Vector3 Up) Axes(int number, float age, Vector3 way)
    {
        var (right, up) = look.Facing switch
        {
            ParticleFacing.Eye => (_eyeRight, _eyeUp),
            ParticleFacing.Upright => (_eyeRight, Vector3.UnitY),
            _ => (new Vector3(_world.M11, _world.M12, _world.M13) / _scale, new Vector3(_world.M31, _world.M32, _world.M33) / _scale),
        };
        var (sin, cos) = MathF.SinCos((look.Angle.At(Chance(number, 5)) + look.Spin.At(Chance(number, 6)) * age) * MathF.PI / 180);
        if (look.PointsAhead)
        {
            var seen = new Vector2(Vector3.Dot(way, right), Vector3.Dot(way, up));
            // Replaces angle and spin, unless the way is almost square to the particle's plane and
            // shows no direction in it.
            if (seen.LengthSquared() > 1e-6f) (sin, cos) = (-seen.X / seen.Length(), seen.Y / seen.Length());
        }

        return (right * cos + up * sin, up * cos - right * sin);
    }

    Color ColorAt(float part)
    {
        if (look.Colors.Length < 2) return look.Colors.Length == 0 ? Color.White : look.Colors[0];

        var place = part * (look.Colors.Length - 1);
        // Three colours at part 0.75 give place 1.5, halfway from the second to the third. The
        // limit keeps from + 1 within the array at part 1.
        var from = Math.Min((int)place, look.Colors.Length - 2);
        return Color.Lerp(look.Colors[from], look.Colors[from + 1], place - from);
    }

    static float Part(float value, float from, float to) => to > from ? Math.Clamp((value - from) / (to - from), 0, 1) : 0;

    /// <summary>From -0.5 to 0.5.</summary>
    float Even(int number, float step)
    {
        var value = number * (double)step + (uint)seed * 1e-4 + 0.5;
        return (float)(value - Math.Floor(value)) - 0.5f;
    }

    /// <summary>From 0 to 1, always the same for a number.</summary>
    float Chance(int number, int of)
    {
        var hash = (uint)(seed * 73856093 ^ number * 19349663 ^ of * 83492791);
        hash = (hash ^ hash >> 16) * 0x7feb352d;
        hash = (hash ^ hash >> 15) * 0x846ca68b;
        // The 24 bits that are left fit a float exactly, so the result stays below 1.
        return ((hash ^ hash >> 16) >> 8) / (float)(1 << 24);
    }
}
