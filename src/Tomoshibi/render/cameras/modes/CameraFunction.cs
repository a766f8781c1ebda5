namespace Tomoshibi;

/// <summary>A way to film a battle. The camera rig holds copies of these on its layers, and lets the highest one film.</summary>
public abstract class CameraFunction : Component
{
    [Saved] bool _PlayerSide = true;

    /// <summary>Shots for the enemy's side are mirrored.</summary>
    public bool playerSide
    {
        get => _PlayerSide;
        set => _PlayerSide = value;
    }

    /// <param name="traceUnit">Decides by what it does how long the shot lasts.</param>
    public abstract void ForcusUnit(UnitControllerBase focusUnit, UnitControllerBase traceUnit);

    /// <summary>Places the camera at once, where the shot can say so.</summary>
    public abstract void ResetCamera();

    /// <summary>The shot has been put on a layer.</summary>
    public abstract void LinkUpCamera();

    /// <summary>Says where the camera should be in this frame.</summary>
    /// <returns>False when the shot is over.</returns>
    public abstract bool CameraUpdate();

    public abstract bool TimeEnd();

    /// <summary>Asks the shot to end.</summary>
    public abstract void KillCamera();

    /// <summary>Ends a shot that may be over already, and forgets it.</summary>
    public static void End(ref CameraFunction? shot)
    {
        if (shot.Alive()) shot.KillCamera();
        shot = null;
    }

    /// <summary>Whether the camera jumps there when the shot begins, and to the next one when it ends.</summary>
    public abstract bool GetPositionResetFlag();

    public abstract bool GetKillPositionResetFlag();

    public abstract float GetPositionSmooth();

    public abstract float GetRotateSmooth();

    /// <summary>Whether the camera aims at once instead of easing.</summary>
    public abstract bool GetDirectMode();

    /// <summary>Places a camera without the rig, as previews do.</summary>
    public abstract void DirectCamera(in Matrix4x4 mtr, Node cp, Camera cm, bool fPlayerSide, float t);
}
