namespace Tomoshibi;

/// <summary>
/// On the camera of a stage: one finger turns the view round the model, two bring it nearer, and a tap reaches the model. Only
/// where nothing of the interface lies: a page's pictures there must let fingers through (<see cref="Graphic.RaycastTarget"/>).
/// </summary>
public sealed class ModelOrbitController : Component
{
    // A pinch ends with one finger first; what that one still does is no turn.
    const float PauseAfterTwoFingers = 0.25f;

    /// <summary>What the camera looks at; taps count on its collider.</summary>
    public Node? target;

    /// <summary>Hears "OnTap" when the model is tapped.</summary>
    public Node? messageReceiver;

    public float initialDistance = 2.5f;
    public float minDistance = 2;
    public float maxDistance = 3;

    // Degrees for a centimetre of the finger's way.
    public float yawSensitivity = 45;
    public float pitchSensitivity = 45;

    public bool clampYawAngle;
    public float minYaw = -75;
    public float maxYaw = 75;
    public bool clampPitchAngle = true;
    public float minPitch = -20;
    public float maxPitch = 40;

    public bool allowPinchZoom = true;
    public float pinchZoomSensitivity = 5;

    // How quickly the view follows the fingers.
    public bool smoothMotion = true;
    public float smoothZoomSpeed = 5;
    public float smoothOrbitSpeed = 10;

    /// <summary>Two fingers move the view sideways; the template adds a gesture for them that calls "OnTwoFingerDrag".</summary>
    public bool allowPanning;

    public bool invertPanningDirections;
    public float panningSensitivity = 1;
    public Node? panningPlane;
    public bool smoothPanning = true;
    public float smoothPanningSpeed = 12;

    /// <summary>What the camera doesn't look through; 0 for nothing.</summary>
    public int collisionLayerMask;

    public bool OnlyRotateWhenDragStartsOnObject;

    float distance = 10;
    float yaw;
    float pitch;
    float idealDistance;
    float idealYaw;
    float idealPitch;
    Vector3 panOffset;
    double nextDragTime;

    public float Distance => distance;

    public float Yaw => yaw;

    public float Pitch => pitch;

    public float IdealDistance
    {
        get => idealDistance;
        set => idealDistance = Math.Clamp(value, minDistance, maxDistance);
    }

    public float IdealYaw
    {
        get => idealYaw;
        set => idealYaw = clampYawAngle ? ClampAngle(value, minYaw, maxYaw) : value;
    }

    public float IdealPitch
    {
        get => idealPitch;
        set => idealPitch = clampPitchAngle ? ClampAngle(value, minPitch, maxPitch) : value;
    }

    public Vector3 IdealPanOffset { get; set; }

    public Vector3 PanOffset => panOffset;

    public static float ClampAngle(float angle, float min, float max)
    {
        if (angle < -360) angle += 360;
        if (angle > 360) angle -= 360;
        return Math.Clamp(angle, min, max);
    }

    /// <summary>Brings the view back to the front.</summary>
    public void Initialize()
    {
        if (EventSystem.Current is not null) (idealDistance, idealYaw, idealPitch) = (initialDistance, 0, 0);
    }

    public void ResetPanning() => IdealPanOffset = Vector3.Zero;

    [Handler]
    void OnDrag(DragGesture drag)
    {
        if (!IsFree(drag.StartPosition) || target is null || Time.Now < nextDragTime) return;
        if (OnlyRotateWhenDragStartsOnObject && !IsOnTarget(drag)) return;

        IdealYaw += drag.DeltaCentimetres.X * yawSensitivity;
        IdealPitch -= drag.DeltaCentimetres.Y * pitchSensitivity;
    }

    [Handler]
    void OnPinch(PinchGesture pinch)
    {
        if (!IsFree(pinch.Position) || !allowPinchZoom) return;

        IdealDistance -= pinch.DeltaCentimetres * pinchZoomSensitivity;
        nextDragTime = Time.Now + PauseAfterTwoFingers;
    }

    [Handler]
    void OnTwoFingerDrag(DragGesture drag)
    {
        if (!IsFree(drag.StartPosition) || !allowPanning) return;

        var plane = panningPlane ?? Node;
        var move = -panningSensitivity * (plane.Right * drag.DeltaCentimetres.X + plane.Up * drag.DeltaCentimetres.Y);
        IdealPanOffset += invertPanningDirections ? -move : move;
        nextDragTime = Time.Now + PauseAfterTwoFingers;
    }

    [Handler]
    void OnTap(TapGesture tap)
    {
        if (IsOnTarget(tap)) messageReceiver?.Call("OnTap");
    }

    [Handler]
    void OnDoubleTap(TapGesture tap)
    {
        if (IsFree(tap.StartPosition)) Initialize();
    }

    protected override void OnStarted()
    {
        InstallGestureRecognizers();
        if (OnlyRotateWhenDragStartsOnObject && target?.Get<Collider>() is null)
        {
            Log.Warning($"{this}: the target has no collider, so that it turns wherever a drag starts.");
            OnlyRotateWhenDragStartsOnObject = false;
        }

        var angles = Node.EulerAngles;
        (pitch, yaw, distance) = (angles.X, angles.Y, initialDistance);
        (IdealPitch, IdealYaw, IdealDistance) = (pitch, yaw, distance);
        Apply();
    }

    protected override void OnLateFrame() => Apply();

    void InstallGestureRecognizers()
    {
        if (Node.Get<PointerCamera>() is null) Node.Add<PointerCamera>();
        Install(new TapGesture());
        Install(new DragGesture());
        Install(new PinchGesture());
        Install(new TapGesture { Taps = 2, Message = "OnDoubleTap" });
    }

    // The template may bring its own.
    void Install(Gesture gesture)
    {
        foreach (var component in Node.Components)
            if (component is Gesture known && known.Message == gesture.Message) return;
        Node.Add(gesture);
    }

    // A dialog over the model, or a list beside it, has its fingers and the wheel for itself.
    static bool IsFree(Vector2 place) => EventSystem.Current is { } events && events.HitAt(place) is not Engine.UINode;

    bool IsOnTarget(Gesture gesture) => target.Alive() && EventSystem.Current?.HitAt(gesture.StartPosition) == target;

    void Apply()
    {
        if (!target.Alive()) return;

        var (zoom, orbit) = smoothMotion ? (Time.Delta * smoothZoomSpeed, Time.Delta * smoothOrbitSpeed) : (1, 1);
        distance = Maths.Lerp(distance, idealDistance, zoom);
        yaw = Maths.Lerp(yaw, idealYaw, orbit);
        pitch = Maths.LerpAngle(pitch, idealPitch, orbit);
        panOffset = Vector3.Lerp(panOffset, IdealPanOffset, smoothPanning ? Math.Min(Time.Delta * smoothPanningSpeed, 1) : 1);

        Node.Rotation = Maths.FromEuler(new Vector3(pitch, yaw, 0));
        var focus = target.Position + panOffset;
        if (collisionLayerMask != 0 && Physics.Cast(focus, -Node.Forward, distance, collisionLayerMask, out var hit))
            distance = hit.Distance - 0.1f;
        Node.Position = focus - Node.Forward * distance;
    }
}
