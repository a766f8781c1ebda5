namespace Tomoshibi;

/// <summary>Plays the particles of its object, and ends it with the last of them.</summary>
public sealed class ParticleGrapher : Component
{
    ParticleSystem? _Particle;

    protected override void OnStarted()
    {
        _Particle = Node.GetInChildren<ParticleSystem>();
        _Particle?.Play();
    }

    protected override void OnFrame()
    {
        if (_Particle is { IsAlive: false }) Node.Destroy();
    }
}
