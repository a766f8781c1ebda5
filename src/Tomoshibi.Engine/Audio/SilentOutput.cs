namespace Tomoshibi.Engine;

/// <summary>
/// Plays to nobody, at the pace of the frames: for machines without a sound card, and for tests, in which a sound of one
/// second ends after frames of one second. Tests can listen to what would have been heard.
/// </summary>
public sealed class SilentOutput : IAudioOutput
{
    readonly float[] _buffer = new float[Mixer.SampleRate / 10 * 2];
    Mixer? _mixer;
    double _frames;

    public Action<ReadOnlySpan<float>>? Heard { get; init; }

    public void Start(Mixer mixer) => _mixer = mixer;

    public void Advance(double seconds)
    {
        if (_mixer is null) return;

        _frames += seconds * Mixer.SampleRate;
        // After many additions, a whole number of frames may lie a little below it.
        while ((int)(_frames + 1e-3) is > 0 and var frames)
        {
            var part = _buffer.AsSpan(0, Math.Min(frames * 2, _buffer.Length));
            _mixer.Mix(part);
            Heard?.Invoke(part);
            _frames -= part.Length / 2;
        }
    }

    public void Dispose() => _mixer = null;
}
