namespace Tomoshibi;

/// <summary>Shows developers where fingers touch the screen: a burst, and a trail behind a drag. It outlives scenes.</summary>
public sealed class TouchScreenEffect : Component
{
    static TouchScreenEffect? _Instance;

    public StaticParticleController _TouchEffect = null!;
    public StaticParticleController _TraceEffect = null!;

    /// <summary>Switched on only while there is something to be seen.</summary>
    public Camera? _UICamera;

    bool _IsFingerDown;

    Camera? ScreenCamera => _UICamera = _UICamera.OrNull()
        ?? Node.FindComponents<Camera>().Find(static camera => camera.Node.Tag == "MainUICamera") ?? Camera.Main;

    public static void Create()
    {
#if DEBUG
        if (_Instance.Alive()) return;

        var effect = PrefabController.OpenResoucesPrefab(nameof(TouchScreenEffect), PrefabController.DirType.Effect, true);
        _Instance = effect?.Get<TouchScreenEffect>();
        if (_Instance is not null) _Instance.Node.Persistent = true;
#endif
    }

    protected override void OnCreated()
    {
        if (_Instance.Alive() && _Instance != this)
        {
            Node.Destroy();
            return;
        }

        _Instance = this;
        Rest();
    }

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    [Handler]
    void OnFingerDown(Gesture finger)
    {
        _IsFingerDown = true;
        Rest();
        Spawn(_TouchEffect, finger.Position);
    }

    [Handler]
    void OnFingerDrag(Gesture drag)
    {
        // Dragging a control is seen well enough.
        if (!_IsFingerDown || EventSystem.Current is not { Selected: null }) return;

        _TraceEffect.Loop = true;
        Spawn(_TraceEffect, drag.Position);
    }

    [Handler]
    void OnFingerUp(Gesture finger)
    {
        _IsFingerDown = false;
        _TraceEffect.Loop = false;
    }

    void Rest()
    {
        _TouchEffect.Node.Active = _TraceEffect.Node.Active = false;
        if (_UICamera.Alive()) _UICamera.Enabled = false;
    }

    void Spawn(StaticParticleController effect, Vector2 screen)
    {
        if (ScreenCamera is not { } camera) return;

        camera.Enabled = true;
        var place = camera.ScreenToWorld(new(screen, 0));
        effect.SpawnPosition(place with { Z = 1 }, () => camera.Enabled = false);
    }
}
