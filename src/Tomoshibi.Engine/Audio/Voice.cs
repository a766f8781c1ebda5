namespace Tomoshibi.Engine;

/// <summary>
/// One sound being played. The game's thread says how it should sound, the mixer's thread plays it; each value between
/// them is written by one side only.
/// </summary>
sealed class Voice(AudioClip clip, bool loop, float volume, float left, float right)
{
    const float Unit = 1f / short.MaxValue;

    readonly double _step = (double)clip.SampleRate / Mixer.SampleRate;
    double _position;
    float _currentLeft = left * volume;
    float _currentRight = right * volume;
    volatile float _left = left * volume;
    volatile float _right = right * volume;
    volatile bool _loop = loop;
    volatile bool _isStopped;
    volatile bool _isOver;

    public AudioClip Clip { get; } = clip;

    public bool IsPlaying => !_isStopped && !_isOver;

    public bool IsOver => _isOver;

    public void SetLoop(bool loop) => _loop = loop;

    /// <summary>The new volumes are reached within one block.</summary>
    public void SetGain(float left, float right) => (_left, _right) = (left * volume, right * volume);

    /// <summary>Fades out within one block.</summary>
    public void Stop() => _isStopped = true;

    /// <summary>The mixer's side: adds the next block, the volumes sliding from where they were to where they should be.</summary>
    public void MixInto(Span<float> block)
    {
        var isLast = _isStopped || Clip.IsDestroyed;
        var (left, right) = isLast ? (0, 0) : (_left, _right);
        var frames = block.Length / 2;
        var (leftStep, rightStep) = ((left - _currentLeft) / frames, (right - _currentRight) / frames);
        var pcm = Clip.Decoded;
        var second = Clip.Channels - 1;
        for (var i = 0; i < frames; i++)
        {
            if (IsAtEnd) break;

            _currentLeft += leftStep;
            _currentRight += rightStep;
            block[2 * i] += _currentLeft * SampleAt(pcm, 0);
            block[2 * i + 1] += _currentRight * SampleAt(pcm, second);
            _position += _step;
            if (_loop && _position >= Clip.FrameCount) _position -= Clip.FrameCount;
        }

        (_currentLeft, _currentRight) = (left, right);
        if (isLast || IsAtEnd) _isOver = true;
    }

    bool IsAtEnd => _position >= Clip.FrameCount;

    // A smooth curve through four samples where the clip's rate is not the mixer's.
    float SampleAt(Pcm pcm, int channel)
    {
        var frame = (int)_position;
        var t = (float)(_position - frame);
        var b = Read(pcm, frame, channel);
        if (t == 0) return b;

        var (a, c, d) = (Read(pcm, frame - 1, channel), Read(pcm, frame + 1, channel), Read(pcm, frame + 2, channel));
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }

    // A loop's neighbours lie at its other end; outside of a single sound, and where decoding has not come yet, is silence.
    float Read(Pcm pcm, int frame, int channel)
    {
        if (_loop) frame = (frame + Clip.FrameCount) % Clip.FrameCount;
        return (uint)frame < (uint)pcm.FrameCount ? pcm[frame, channel] * Unit : 0;
    }
}
