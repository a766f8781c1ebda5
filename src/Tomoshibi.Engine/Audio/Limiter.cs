namespace Tomoshibi.Engine;

/// <summary>
/// Turns the sound down for a moment where it would be too loud for the loudspeakers, so that it is never cut off. It
/// looks one block ahead: the sound comes out one block later.
/// </summary>
sealed class Limiter
{
    const float Ceiling = 0.98f;

    // Back to full volume in a fifth of a second.
    const float Recovery = 5f * Mixer.BlockFrames / Mixer.SampleRate;

    readonly float[] _waiting = new float[Mixer.BlockFrames * 2];
    float _waitingGain = 1;
    float _gain = 1;

    /// <summary>Takes a block and puts the one before it in its place.</summary>
    public void Process(Span<float> block)
    {
        var gain = GainFor(block);
        var end = Math.Min(Math.Min(gain, _waitingGain), _gain + Recovery);
        for (var i = 0; i < block.Length; i++)
        {
            var sample = _waiting[i] * (_gain + (end - _gain) * i / block.Length);
            _waiting[i] = block[i];
            block[i] = sample;
        }

        (_gain, _waitingGain) = (end, gain);
    }

    static float GainFor(ReadOnlySpan<float> block)
    {
        var peak = 0f;
        foreach (var sample in block) peak = Math.Max(peak, Math.Abs(sample));
        return peak > Ceiling ? Ceiling / peak : 1;
    }
}
