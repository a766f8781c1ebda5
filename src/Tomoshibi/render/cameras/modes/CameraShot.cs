namespace Tomoshibi;

/// <summary>A shot with settings of its own for how the camera gets to it.</summary>
public abstract class CameraShot : CameraFunction
{
    public bool m_PositionReset;
    public bool m_KillPositionReset;

    // Seconds.
    public float m_PositionSmoothTime = 0.2f;
    public float m_RotateSmoothTime = 0.25f;

    private protected bool m_Alive { get; private set; } = true;

    public override void ResetCamera()
    {
    }

    public override void LinkUpCamera()
    {
    }

    public override void KillCamera() => m_Alive = false;

    public override bool GetPositionResetFlag() => m_PositionReset;

    public override bool GetKillPositionResetFlag() => m_KillPositionReset;

    public override float GetPositionSmooth() => m_PositionSmoothTime;

    public override float GetRotateSmooth() => m_RotateSmoothTime;

    public override bool GetDirectMode() => false;

    public override void DirectCamera(in Matrix4x4 mtr, Node cp, Camera cm, bool fPlayerSide, float t)
    {
    }

    /// <summary>Places a camera without the rig.</summary>
    /// <param name="view">In the space that the matrix takes into the world.</param>
    private protected static void Place(Node pivot, Camera camera, in CameraView view, in Matrix4x4 matrix)
    {
        Matrix4x4.Decompose(matrix, out _, out var rotation, out _);
        pivot.LocalPosition = Vector3.Transform(view.Anchor, matrix);
        pivot.LocalRotation = rotation * view.Rotation;
        camera.FieldOfView = view.Fov;
    }
}
