namespace Tomoshibi;

/// <summary>The middle of several rotations: a view between those of other cameras.</summary>
public static class QuaternionUtil
{
    // Turns smaller than that have no axis to speak of.
    const float Smallest = 0.0001f;

    /// <summary>The weighted mean, measured from the first rotation.</summary>
    /// <param name="kernel">Their weights.</param>
    /// <param name="useInverseCosTheta">Goes the short way round to each of them.</param>
    public static Quaternion ExpMap(ReadOnlySpan<Quaternion> rots, ReadOnlySpan<float> kernel, bool useInverseCosTheta)
    {
        var (turn, sum) = (Vector3.Zero, kernel[0]);
        for (var i = 1; i < kernel.Length; i++)
        {
            turn += CalcDifferentialExpMap(rots[0], rots[i], useInverseCosTheta) * kernel[i];
            sum += kernel[i];
        }

        return rots[0] * ConvertLnQuatToQuat(turn / sum);
    }

    /// <summary>How one rotation differs from another: the axis, as long as half the angle.</summary>
    public static Vector3 CalcDifferentialExpMap(Quaternion q0, Quaternion q1, bool useInverseCosTheta)
    {
        if (useInverseCosTheta && Quaternion.Dot(q0, q1) < 0) q1 = -q1;
        return ConvertQuatToLnQuat(Reverse(q0) * q1);
    }

    public static Vector3 ConvertQuatToLnQuat(Quaternion qt)
    {
        var angle = Math.Max(MathF.Acos(Math.Clamp(qt.W, -1, 1)), Smallest);
        return new Vector3(qt.X, qt.Y, qt.Z) * (angle / MathF.Sin(angle));
    }

    public static Quaternion ConvertLnQuatToQuat(Vector3 lnqt)
    {
        var angle = Math.Max(lnqt.Length(), Smallest);
        return new(lnqt * (MathF.Sin(angle) / angle), MathF.Cos(angle));
    }

    /// <summary>The rotation back; the identity for a quaternion of zeros.</summary>
    public static Quaternion Reverse(Quaternion q) => q.LengthSquared() > 0 ? Quaternion.Inverse(q) : Quaternion.Identity;
}
