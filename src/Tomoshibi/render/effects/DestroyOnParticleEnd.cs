namespace Tomoshibi;

/// <summary>Ends its object with its particles, and after half a minute at the latest.</summary>
public sealed class DestroyOnParticleEnd : Component
{
    const float Longest = 30;

    public ParticleSystem? particle;

    double _start;

    protected override void OnStarted()
    {
        particle = particle.OrNull() ?? Node.GetInChildren<ParticleSystem>();
        _start = Time.Now;
        if (particle is null) this.Destroy();
    }

    protected override void OnFrame()
    {
        var isOver = !particle.Alive() || particle.Time >= particle.Look.Duration && !particle.IsAlive;
        if (isOver || Time.Now - _start > Longest) Node.Destroy();
    }
}
