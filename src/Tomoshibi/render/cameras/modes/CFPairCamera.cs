/*
 * Asks the first shot for the view until its CameraUpdate returns false, then the second for good.
 * Focusing, linking and killing reach both at once, so the second is ready before its turn.
 */
namespace Tomoshibi;

/// <summary>Films with one shot, then with another.</summary>
public sealed class CFPairCamera : CameraFunction
{
    public CameraFunction? m_Camera1;
    public CameraFunction? m_Camera2;

    bool _isSecond;

    /// <summary>
    /// Without a first shot the second is current from the start, and HasNext is false.
    /// </summary>
    CameraFunction? Current => _isSecond ? m_Camera2 : m_Camera1 ?? m_Camera2;

    bool HasNext => Current == m_Camera1 && m_Camera2 is not null;

    public override void ForcusUnit(UnitControllerBase focusUnit, UnitControllerBase traceUnit)
    {
        m_Camera1?.ForcusUnit(focusUnit, traceUnit);
        m_Camera2?.ForcusUnit(focusUnit, traceUnit);
    }

    public override void ResetCamera() => Current?.ResetCamera();

    public override void LinkUpCamera()
    {
        foreach (var shot in (ReadOnlySpan<CameraFunction?>)[m_Camera1, m_Camera2])
        {
            // CameraController sets the side on the pair alone, so it is handed on before linking.
            shot?.playerSide = playerSide;
            shot?.LinkUpCamera();
        }
    }

    public override bool CameraUpdate()
    {
        if (Current is null) return false;
        if (Current.CameraUpdate()) return true;
        if (!HasNext) return false;

        // The second films in this same frame; returning false here would make CameraController
        // destroy the pair.
        _isSecond = true;
        return Current.CameraUpdate();
    }

    /// <summary>
    /// A first shot that has run out doesn't end the pair while a second waits.
    /// </summary>
    public override bool TimeEnd() => Current is null || Current.TimeEnd() && !HasNext;

    public override void KillCamera()
    {
        m_Camera1?.KillCamera();
        m_Camera2?.KillCamera();
    }

    public override bool GetPositionResetFlag() => Current is not null && Current.GetPositionResetFlag();

    public override bool GetKillPositionResetFlag() => Current is not null && Current.GetKillPositionResetFlag();

    public override float GetPositionSmooth() => Current?.GetPositionSmooth() ?? 0;

    public override float GetRotateSmooth() => Current?.GetRotateSmooth() ?? 0;

    public override bool GetDirectMode() => false;

    public override void DirectCamera(in Matrix4x4 mtr, Node cp, Camera cm, bool fPlayerSide, float t)
    {
    }
}
