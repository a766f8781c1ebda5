using System.Collections.Concurrent;

namespace Tomoshibi.Engine;

/// <summary>Adds up all voices. One thread mixes; any may add voices.</summary>
public sealed class Mixer
{
    public const int SampleRate = 48000;

    /// <summary>Frames mixed at once: 5 ms, in which volumes slide to their new values.</summary>
    public const int BlockFrames = 240;

    readonly ConcurrentQueue<Voice> _arrivals = new();
    readonly List<Voice> _voices = new(capacity: 256); // more than ever play at once: the mixing thread never waits for memory
    volatile bool _isPaused;
    bool _wasPaused;

    /// <summary>Everything stands still, to go on later from the same place.</summary>
    public bool IsPaused
    {
        get => _isPaused;
        set => _isPaused = value;
    }

    internal void Add(Voice voice) => _arrivals.Enqueue(voice);

    /// <summary>Writes the next stretch of sound: left and right in turn, not limited to the range of -1 to 1.</summary>
    public void Mix(Span<float> output)
    {
        while (output.Length > 0)
        {
            var block = output[..Math.Min(output.Length, BlockFrames * 2)];
            MixBlock(block);
            output = output[block.Length..];
        }
    }

    void MixBlock(Span<float> block)
    {
        block.Clear();
        var (wasPaused, isPaused) = (_wasPaused, _isPaused);
        _wasPaused = isPaused;
        if (wasPaused && isPaused) return;

        while (_arrivals.TryDequeue(out var voice)) _voices.Add(voice);
        var kept = 0;
        for (var i = 0; i < _voices.Count; i++)
        {
            var voice = _voices[i];
            voice.MixInto(block);
            if (!voice.IsOver) _voices[kept++] = voice;
        }

        _voices.RemoveRange(kept, _voices.Count - kept);
        if (wasPaused != isPaused) Fade(block, isPaused ? 1 : 0, isPaused ? 0 : 1);
    }

    static void Fade(Span<float> block, float from, float to)
    {
        for (var i = 0; i < block.Length; i++) block[i] *= from + (to - from) * i / block.Length;
    }
}
