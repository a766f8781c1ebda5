namespace Tomoshibi.Engine;

/// <summary>Where the sound goes. It takes sound from the mixer at the pace at which it plays it.</summary>
public interface IAudioOutput : IDisposable
{
    void Start(Mixer mixer);

    /// <summary>Called once a frame with its real time, for outputs without a clock of their own.</summary>
    void Advance(double seconds);
}
