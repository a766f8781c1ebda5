/*
 * Lends MovingShot the length and views of a PathCamera.
 */
namespace Tomoshibi;

/// <summary>Flies along a path.</summary>
public class CFPathCamera : MovingShot
{
    public PathCamera m_CameraPath = null!;

    private protected override float Seconds => m_CameraPath.GetTotalDuration();

    private protected override CameraView ViewAt(float seconds)
    {
        // Markers may have moved since the last view; curves with unchanged points are not solved
        // again.
        m_CameraPath.SetCurve();
        m_CameraPath.SumCameraPath(seconds, out var view);
        return view;
    }
}
