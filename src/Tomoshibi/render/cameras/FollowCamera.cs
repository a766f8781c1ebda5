namespace Tomoshibi;

/// <summary>Turns its node to a point: at once, or easing. Both lie in the space of the node above.</summary>
public sealed class FollowCamera : Component
{
    // Degrees around the upright axis, and up from the ground.
    Vector2 _angles;
    Vector2 _speed;

    /// <summary>Seconds that a turn takes; 0 is at once.</summary>
    public float FollowTime { get; set; }

    /// <summary>Turns at once, and keeps the picture upright along <see cref="Up"/> also while it looks far up or down.</summary>
    public bool DirectMode { get; set; }

    public Vector3 Up { get; set; } = Vector3.UnitY;

    /// <summary>Looks there now.</summary>
    public void Reset(Vector3 target) => Aim(target, isAtOnce: true);

    /// <summary>Turns on towards the point; once a frame.</summary>
    public void Follow(Vector3 target) => Aim(target, DirectMode || FollowTime <= 0);

    void Aim(Vector3 target, bool isAtOnce)
    {
        var upright = FromTo(Vector3.UnitY, Up);
        var way = Vector3.Transform(target - Node.LocalPosition, Quaternion.Conjugate(upright));
        var wanted = new Vector2(Degrees(way.X, way.Z), Degrees(way.Y, MathF.Sqrt(way.X * way.X + way.Z * way.Z)));
        if (isAtOnce) (_angles, _speed) = (wanted, Vector2.Zero);
        else _angles = new(Ease(_angles.X, wanted.X, ref _speed.X), Ease(_angles.Y, wanted.Y, ref _speed.Y));

        Node.LocalRotation = DirectMode && isAtOnce
            ? Maths.LookRotation(target - Node.LocalPosition, Up, Node.LocalRotation)
            : upright * Maths.FromEuler(new(-_angles.Y, _angles.X, 0));
    }

    float Ease(float angle, float wanted, ref float speed) =>
        Maths.SmoothDamp(angle, angle + Maths.DeltaAngle(angle, wanted), ref speed, FollowTime, GameTime.deltaTime);

    static float Degrees(float y, float x) => MathF.Atan2(y, x) * 180 / MathF.PI;

    static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        var axis = Vector3.Cross(from, to);
        return axis.LengthSquared() < 1e-10f
            ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.Atan2(axis.Length(), Vector3.Dot(from, to)));
    }
}
