namespace Tomoshibi.Engine;

/// <summary>
/// Sparks, smoke, leaves. No particle is kept: where each one is follows from its number and the time. So the time can be set
/// at will, back as well as forth. They move with their node.
/// </summary>
public sealed class ParticleSystem : Renderer
{
    // More at once would cost more than they show.
    const int Most = 1000;

    public ParticleLook Look = new();

    /// <summary>The same seed gives the same particles; 0 is drawn anew whenever it plays.</summary>
    public int Seed;

    public bool PlaysWhenShown = true;

    /// <summary>Goes on while the game stands still.</summary>
    public bool UsesRealTime;

    readonly ParticleBatch _batch = new();
    int _seed = 1;
    bool _runs;
    float _lastBirth = float.PositiveInfinity;

    public ParticleSystem() => CastsShadows = false;

    /// <summary>Seconds since it began to play.</summary>
    public float Time { get; private set; }

    /// <summary>How many there are now.</summary>
    public int Count => Show(Quaternion.Identity).Count;

    /// <summary>Whether there are particles, or will be.</summary>
    public bool IsAlive => Time < _lastBirth + Look.Life.Max;

    /// <summary>Switched off while it plays, the present round is the last.</summary>
    public bool Loop
    {
        get => Look.Loop;
        set
        {
            if (!Change(ref Look.Loop, value)) return;

            var round = MathF.Floor(Math.Max(Time - Look.Delay, 0) / RoundOf(Look));
            _lastBirth = value ? float.PositiveInfinity : Look.Delay + (round + 1) * RoundOf(Look);
        }
    }

    /// <summary>Begins anew.</summary>
    public void Play()
    {
        Begin();
        _runs = true;
    }

    /// <summary>Goes on by that time, or back by it. From then on it no longer runs by itself.</summary>
    /// <param name="restart">Counts from the start instead.</param>
    public void Simulate(float seconds, bool restart = false)
    {
        _runs = false;
        Time = Math.Max((restart ? 0 : Time) + seconds, 0);
    }

    /// <summary>The particles as an eye sees them that is turned that way.</summary>
    internal ParticleBatch Show(Quaternion eye)
    {
        _batch.Clear();
        new ParticleFlight(Look, _seed, Node.WorldMatrix, eye).AddTo(_batch, Time - Look.Delay, _lastBirth - Look.Delay, Most);
        return _batch;
    }

    internal override void Draw(DrawList list, Camera? camera)
    {
        if (Materials is not [{ } material, ..] || Show((camera?.Node ?? Node).Rotation).Count == 0) return;

        list.Add(new DrawItem
        {
            Geometry = _batch,
            Count = _batch.Indices.Length,
            Material = material,
            World = Matrix4x4.Identity,
            Center = Node.Position,
            Order = Order,
        });
    }

    /// <summary>How long a round takes: never nothing, as the next one would begin at once.</summary>
    internal static float RoundOf(ParticleLook look) => Math.Max(look.Duration, 0.01f);

    protected override void OnCreated() => Begin();

    protected override void OnShown()
    {
        base.OnShown();
        if (PlaysWhenShown) Play();
    }

    protected override void OnLateFrame()
    {
        if (_runs) Time += UsesRealTime ? Math.Min(Engine.Time.UnscaledDelta, Tween.LongestStep) : Engine.Time.Delta;
    }

    void Begin()
    {
        _seed = Seed != 0 ? Seed : Runtime.Random.Next(1, int.MaxValue);
        _lastBirth = Loop ? float.PositiveInfinity : Look.Delay + RoundOf(Look);
        Time = 0;
    }
}
