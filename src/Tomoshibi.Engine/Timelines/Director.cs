namespace Tomoshibi.Engine;

/// <summary>
/// Plays a timeline. It never moves by itself: set <see cref="Time"/> and call <see cref="Evaluate"/>. Hooks may stop it or
/// start others.
/// </summary>
public sealed class Director : Component
{
    readonly Dictionary<string, object> _references = [];
    TimelineRun? _run;

    public Timeline? Asset;

    /// <summary>Where the playhead stands, in seconds. It acts with the next evaluation.</summary>
    public double Time;

    public double Duration => Asset?.Duration ?? 0;

    public bool IsPlaying => _run is not null;

    /// <summary>Makes everything on the timeline, which finds the references there. The first evaluation is the caller's.</summary>
    public void Play()
    {
        Stop();
        if (Asset is null) return;

        var run = new TimelineRun(Asset, this);
        _run = run;
        run.Start();
    }

    /// <summary>Lets everything act for the present time.</summary>
    public void Evaluate() => _run?.Evaluate(Time);

    public void Stop()
    {
        var run = _run;
        _run = null;
        run?.Stop();
    }

    /// <summary>Names an object for the clips; null takes it away.</summary>
    public void SetReference(string name, object? value)
    {
        if (value is null) _references.Remove(name);
        else _references[name] = value;
    }

    public object? GetReference(string name) => _references.GetValueOrDefault(name);

    internal bool Runs(TimelineRun run) => _run == run;

    protected override void OnDestroyed() => Stop();
}
