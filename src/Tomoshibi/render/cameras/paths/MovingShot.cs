namespace Tomoshibi;

/// <summary>
/// A shot with a move of its own. It runs by itself, or by the time of a skill's timeline, and is mirrored for the enemy's
/// side.
/// </summary>
public abstract class MovingShot : CameraShot
{
    // Metres for which a shot has room, and how many times as much it gets at most for somebody taller.
    const float Room = 1.5f, MostRoom = 2.6f;
    const float RoomAfar = 2, MostRoomAfar = 2.2f;

    public bool m_FlipTheEnemySideAxisLeftAndRight = true;

    /// <summary>Ends with its move; otherwise the last view stays until the shot is killed.</summary>
    public bool m_DestroyAtLast;

    /// <summary>The time is set from outside, and the camera follows at once.</summary>
    public bool m_TimelineMode;

    float _opening = 1;

    /// <summary>Seconds since it began.</summary>
    private protected float m_T { get; private set; }

    /// <summary>Of the whole move.</summary>
    private protected abstract float Seconds { get; }

    /// <summary>In the world.</summary>
    private protected abstract CameraView ViewAt(float seconds);

    /// <summary>Sets the time as a part of the whole.</summary>
    public void SetTimelineModeT(float t) => m_T = t * Seconds;

    /// <summary>Films somebody tall from further away, so that all of them is seen.</summary>
    public void MakeRoomFor(float height) => Node.LocalScale = Vector3.Max(Node.LocalScale, new(Math.Min(height / Room, MostRoom)));

    /// <summary>The same for a camera that is far away already, where things may stand behind it: it stays, and its view gets wider.</summary>
    public void OpenFor(float height) => _opening = Math.Clamp(height / RoomAfar, 1, MostRoomAfar);

    public override void ForcusUnit(UnitControllerBase focusUnit, UnitControllerBase traceUnit)
    {
    }

    public override void LinkUpCamera() => m_T = 0;

    public override void ResetCamera() => CameraController.instance?.ResetCameraPos(Sided(Opened(ViewAt(0))));

    public override bool CameraUpdate()
    {
        if (!m_TimelineMode) m_T += GameTime.deltaTime;
        CameraController.instance?.SetCameraPos(Sided(Opened(ViewAt(m_T))));
        return m_Alive && (!m_DestroyAtLast || m_T <= Seconds);
    }

    public override bool TimeEnd() => m_T >= Seconds;

    public override bool GetDirectMode() => m_TimelineMode;

    public override void DirectCamera(in Matrix4x4 mtr, Node cp, Camera cm, bool fPlayerSide, float t)
    {
        var view = ViewAt(t * Seconds);
        Place(cp, cm, fPlayerSide || !m_FlipTheEnemySideAxisLeftAndRight ? view : view.Mirrored, mtr);
    }

    // Somebody tall reaches up, so the camera looks higher, too.
    CameraView Opened(in CameraView view) => _opening == 1 ? view : view with
    {
        Focus = view.Focus + new Vector3(0, _opening - 1, 0),
        Fov = 2 * MathF.Atan(MathF.Tan(view.Fov * MathF.PI / 360) * _opening) * 180 / MathF.PI,
    };

    // Mirrors an enemy's shot left to right, as seen from the unit that it belongs to.
    CameraView Sided(in CameraView view)
    {
        if (playerSide || !m_FlipTheEnemySideAxisLeftAndRight || !Matrix4x4.Invert(Node.WorldMatrix, out var toLocal)) return view;

        return view.Transform(toLocal).Mirrored.Transform(Node.WorldMatrix);
    }
}
