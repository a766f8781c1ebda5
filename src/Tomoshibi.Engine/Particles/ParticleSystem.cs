namespace Tomoshibi.Engine;

/// <summary>
/// Sparks, smoke, leaves. No particle is kept: where each one is follows from its number and the time, so the time can
/// be set at will. For now nothing is drawn.
/// </summary>
public sealed class ParticleSystem : Renderer
{
    public ParticleLook Look = new();

    /// <summary>The same seed gives the same particles; 0 is drawn anew each time.</summary>
    public int Seed;

    public bool PlaysWhenCreated = true;

    public bool UsesRealTime;

    bool _isRunning;
    float _bornUntil = float.PositiveInfinity;

    /// <summary>Seconds since it began to play.</summary>
    public float Time { get; private set; }

    /// <summary>Whether there are particles, or will be.</summary>
    public bool IsAlive => Time < Math.Min(Loop ? float.PositiveInfinity : Look.Duration, _bornUntil) + Look.Life.Max;

    /// <summary>Switched off, the present round is the last.</summary>
    public bool Loop
    {
        get => Look.Loop;
        set => Look.Loop = value;
    }

    public void Play()
    {
        _isRunning = true;
        _bornUntil = float.PositiveInfinity;
        Time = 0;
    }

    /// <summary>No new ones come; the others live out their lives.</summary>
    public void Stop() => _bornUntil = Math.Min(_bornUntil, Time);

    /// <summary>Goes on by that time, which may be negative. From then on it no longer runs by itself.</summary>
    /// <param name="restart">Counts from the start instead.</param>
    public void Simulate(float seconds, bool restart = false)
    {
        _isRunning = false;
        Time = Math.Max((restart ? 0 : Time) + seconds, 0);
    }

    protected override void OnCreated()
    {
        if (PlaysWhenCreated) Play();
    }

    protected override void OnLateFrame()
    {
        if (_isRunning) Time += UsesRealTime ? Engine.Time.UnscaledDelta : Engine.Time.Delta;
    }

    internal override void Draw(DrawList list, Camera? camera)
    {
    }
}
