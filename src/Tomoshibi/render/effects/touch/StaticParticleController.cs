namespace Tomoshibi;

/// <summary>An effect that is there once, and is shown again and again: where it is wanted, for a while.</summary>
public sealed class StaticParticleController : Component
{
    public enum State
    {
        None,
        Play,
        Stop,
    }

    /// <summary>Seconds, whether the game stands still or not.</summary>
    public float _LifeTimeSec = 1;

    /// <summary>The first one below unless set.</summary>
    public ParticleSystem? _ParticleSystem;

    double _StartTimeSec;
    State _State;
    Action? _CallBack;

    public bool Loop
    {
        get => GetParticleSystem()?.Loop ?? false;
        set
        {
            if (GetParticleSystem() is { } particles) particles.Loop = value;
        }
    }

    public ParticleSystem? GetParticleSystem() => _ParticleSystem ??= Node.GetInChildren<ParticleSystem>(includeInactive: true);

    public void Spawn(Vector3 localPosition, Action? callback)
    {
        Node.LocalPosition = localPosition;
        Show(callback);
    }

    /// <param name="callback">Called when the effect hides again.</param>
    public void SpawnPosition(Vector3 position, Action? callback)
    {
        SetPosition(position);
        Show(callback);
    }

    public void SetPosition(Vector3 position) => Node.Position = position;

    protected override void OnFrame()
    {
        if (_State != State.Play || Time.RealNow - _StartTimeSec < _LifeTimeSec) return;

        _State = State.Stop;
        // A looping effect, such as a trail, is seen until its last particles are gone.
        if (Loop)
        {
            Loop = false;
            return;
        }

        Node.Active = false;
        _CallBack?.Invoke();
    }

    void Show(Action? callback)
    {
        (_StartTimeSec, _State, _CallBack) = (Time.RealNow, State.Play, callback);
        Node.Active = true;
    }
}
