namespace Tomoshibi;

/// <summary>A way to look at something.</summary>
/// <param name="Anchor">Where the camera is.</param>
/// <param name="Focus">What it looks at.</param>
/// <param name="Fov">Height of the view in degrees.</param>
public readonly record struct CameraView(Vector3 Anchor, Vector3 Focus, Vector3 Up, float Fov)
{
    public Vector3 Direction => Focus - Anchor;

    public Quaternion Rotation => Maths.LookRotation(Direction, Up, Quaternion.Identity);

    /// <summary>Left and right change places.</summary>
    public CameraView Mirrored => new(Flip(Anchor), Flip(Focus), Flip(Up), Fov);

    /// <summary>The same, as seen from another place: from the world into a unit's space, or back.</summary>
    public CameraView Transform(in Matrix4x4 matrix) =>
        new(Vector3.Transform(Anchor, matrix), Vector3.Transform(Focus, matrix), Vector3.TransformNormal(Up, matrix), Fov);

    static Vector3 Flip(Vector3 vector) => vector with { X = -vector.X };
}
