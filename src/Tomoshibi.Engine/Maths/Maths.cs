namespace Tomoshibi.Engine;

/// <summary>What <c>System.Numerics</c> lacks. The space is left-handed: x right, y up, z forward; angles are degrees.</summary>
public static class Maths
{
    const float ToRadians = MathF.PI / 180;

    public static float Lerp(float from, float to, float t) => from + (to - from) * Math.Clamp(t, 0, 1);

    public static float LerpUnclamped(float from, float to, float t) => from + (to - from) * t;

    /// <summary>Where a value lies between two others, from 0 to 1.</summary>
    public static float InverseLerp(float from, float to, float value) =>
        from == to ? 0 : Math.Clamp((value - from) / (to - from), 0, 1);

    /// <summary>Turns the short way round.</summary>
    public static float LerpAngle(float from, float to, float t) => from + DeltaAngle(from, to) * Math.Clamp(t, 0, 1);

    /// <summary>The shortest turn from one angle to another, above -180 up to 180.</summary>
    public static float DeltaAngle(float from, float to)
    {
        var delta = Repeat(to - from, 360);
        return delta > 180 ? delta - 360 : delta;
    }

    public static float Repeat(float value, float length) => value - MathF.Floor(value / length) * length;

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float maxStep)
    {
        var way = to - from;
        var length = way.Length();
        return length <= maxStep || length == 0 ? to : from + way / length * maxStep;
    }

    /// <summary>The point between two others that is nearest to a third.</summary>
    public static Vector3 NearestOnLine(Vector3 point, Vector3 from, Vector3 to)
    {
        var line = to - from;
        return line == Vector3.Zero ? from : from + line * Math.Clamp(Vector3.Dot(point - from, line) / line.LengthSquared(), 0, 1);
    }

    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    /// <summary>Angles about z, then x, then y that give the rotation, each from 0 to 360.</summary>
    public static Vector3 ToEuler(Quaternion rotation)
    {
        var m = Matrix4x4.CreateFromQuaternion(rotation);
        var sinX = Math.Clamp(-m.M32, -1, 1);
        var x = MathF.Asin(sinX);
        // Looking straight up or down, y and z turn about the same axis: all of it counts as y.
        var (y, z) = MathF.Abs(sinX) < 0.99999f
            ? (MathF.Atan2(m.M31, m.M33), MathF.Atan2(m.M12, m.M22))
            : (MathF.Atan2(-m.M13, m.M11), 0);
        return new(ToDegrees(x), ToDegrees(y), ToDegrees(z));
    }

    /// <summary>The rotation that takes forward to a direction; a zero direction keeps the old one.</summary>
    public static Quaternion LookRotation(Vector3 forward, Vector3 up, Quaternion old)
    {
        if (forward.LengthSquared() < 1e-12f) return old;

        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-12f) x = Vector3.Cross(MathF.Abs(z.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, z);
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new(
            x.X, x.Y, x.Z, 0,
            y.X, y.Y, y.Z, 0,
            z.X, z.Y, z.Z, 0,
            0, 0, 0, 1)));
    }

    /// <summary>The angle between two rotations, 0 to 180.</summary>
    public static float Angle(Quaternion from, Quaternion to)
    {
        var dot = MathF.Min(MathF.Abs(Quaternion.Dot(from, to)), 1);
        return dot > 0.999999f ? 0 : MathF.Acos(dot) * 2 / ToRadians;
    }

    public static Quaternion RotateTowards(Quaternion from, Quaternion to, float maxDegrees)
    {
        var angle = Angle(from, to);
        return angle == 0 ? to : SlerpUnclamped(from, to, MathF.Min(1, maxDegrees / angle));
    }

    public static Quaternion Slerp(Quaternion from, Quaternion to, float t) => SlerpUnclamped(from, to, Math.Clamp(t, 0, 1));

    public static Quaternion SlerpUnclamped(Quaternion from, Quaternion to, float t) => Quaternion.Slerp(from, to, t);

    /// <summary>Moves to a target like a critically damped spring that needs about <paramref name="smoothTime"/> seconds.</summary>
    public static float SmoothDamp(float current, float target, ref float velocity, float smoothTime, float delta)
    {
        var (value, speed) = SmoothDamp(new Vector3(current, 0, 0), new(target, 0, 0), new(velocity, 0, 0), smoothTime, delta);
        velocity = speed.X;
        return value.X;
    }

    public static Vector3 SmoothDamp(Vector3 current, Vector3 target, ref Vector3 velocity, float smoothTime, float delta)
    {
        var (value, speed) = SmoothDamp(current, target, velocity, smoothTime, delta);
        velocity = speed;
        return value;
    }

    static (Vector3 Value, Vector3 Velocity) SmoothDamp(
        Vector3 current, Vector3 target, Vector3 velocity, float smoothTime, float delta)
    {
        if (delta <= 0) return (current, velocity);

        var omega = 2 / MathF.Max(smoothTime, 0.0001f);
        var x = omega * delta;
        var decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var change = current - target;
        var push = (velocity + omega * change) * delta;
        var value = target + (change + push) * decay;

        // Past the target: the spring would swing back, so it stops there.
        if (Vector3.Dot(target - current, value - target) > 0) return (target, Vector3.Zero);
        return (value, (velocity - omega * push) * decay);
    }

    static float ToDegrees(float radians) => Repeat(radians / ToRadians, 360);
}
