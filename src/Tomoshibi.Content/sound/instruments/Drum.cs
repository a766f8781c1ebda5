using System.Numerics.Tensors;

namespace Tomoshibi.Content.Sounds;

/// <summary>Struck skins and shaken things: a tone that drops, and noise through a filter. The note's pitch is not used.</summary>
sealed class Drum : Instrument
{
    /// <summary>Hz at the stroke and after it; 0 for noise alone.</summary>
    public double ToneStart { get; init; }

    public double ToneEnd { get; init; }

    public double ToneDecay { get; init; } = 0.3;

    /// <summary>Whether it rings like a skin, whose other tones are no overtones.</summary>
    public bool IsSkin { get; init; }

    public double Noise { get; init; }

    public double NoiseDecay { get; init; } = 0.05;

    /// <summary>Seconds in which the noise swells.</summary>
    public double NoiseAttack { get; init; } = 0.0005;

    /// <summary>The middle of the noise in Hz.</summary>
    public double NoisePitch { get; init; } = 1000;

    /// <summary>How loud the stick is on the skin: all that a small speaker plays of a deep drum.</summary>
    public double Stick { get; init; }

    public static Drum Taiko { get; } = new()
    {
        ToneStart = 115, ToneEnd = 62, ToneDecay = 0.75, IsSkin = true, Noise = 0.5, NoiseDecay = 0.06, NoisePitch = 320, Stick = 5,
    };

    public static Drum SmallTaiko { get; } = new()
    {
        ToneStart = 260, ToneEnd = 185, ToneDecay = 0.28, IsSkin = true, Noise = 0.5, NoiseDecay = 0.04, NoisePitch = 900,
    };

    public static Drum Heartbeat { get; } = new()
    {
        ToneStart = 85, ToneEnd = 48, ToneDecay = 0.35, Noise = 0.08, NoiseDecay = 0.02, NoisePitch = 400,
    };

    public static Drum Brush { get; } = new() { Noise = 0.5, NoiseDecay = 0.16, NoiseAttack = 0.02, NoisePitch = 2600 };

    /// <summary>Many hands.</summary>
    public static Drum Clap { get; } = new() { Noise = 1.4, NoiseDecay = 0.12, NoiseAttack = 0.012, NoisePitch = 1500 };

    public static Drum Shaker { get; } = new() { Noise = 0.45, NoiseDecay = 0.05, NoiseAttack = 0.012, NoisePitch = 6500 };

    public static Drum Cymbal { get; } = new() { Noise = 0.35, NoiseDecay = 1.8, NoiseAttack = 0.004, NoisePitch = 7000 };

    /// <summary>A cymbal rolled from nothing, towards a new section.</summary>
    public static Drum Swell { get; } = new() { Noise = 0.35, NoiseDecay = 0.7, NoiseAttack = 1.8, NoisePitch = 5000 };

    public override void Play(Channel output, int frame, Note note, double pan, Random random)
    {
        var (left, right) = Place(pan);
        if (ToneStart > 0)
        {
            var tone = Tone(note.Strength);
            output.Add(frame, tone, left, right);
        }

        if (Stick > 0) output.Add(frame, Rustle(Stick * note.Strength, 0, 0.1, 750, random), left, right);
        if (Noise <= 0) return;

        // Noise of its own on each side is as wide as the room.
        output.Add(frame, Rustle(Noise * note.Strength, NoiseAttack, NoiseDecay, NoisePitch, random), left, right * 0.4);
        output.Add(frame, Rustle(Noise * note.Strength, NoiseAttack, NoiseDecay, NoisePitch, random), 0, right * 0.9);
    }

    Span<float> Tone(double strength)
    {
        var samples = Paper(WholeSteps(Frames(ToneDecay * 1.1)));
        var fade = Math.Pow(0.001, 1 / (ToneDecay * Sound.Rate));
        var (phase, volume) = (0.0, strength);
        Span<double> phases = stackalloc double[Slow], tones = stackalloc double[Slow], others = stackalloc double[Slow];
        for (var i = 0; i < samples.Length; i += Slow)
        {
            var turn = Math.Tau * (ToneEnd + (ToneStart - ToneEnd) * Math.Exp(-i / (0.035 * Sound.Rate))) / Sound.Rate;
            foreach (ref var next in phases) next = phase += turn;
            TensorPrimitives.Sin(phases, tones);
            if (IsSkin) Others(phases, others);
            for (var n = 0; n < Slow; n++)
            {
                volume *= fade;
                // The other tones fade twice as fast.
                samples[i + n] = (float)((tones[n] + others[n] * volume / strength) * volume);
            }
        }

        for (var i = 0; i < Slow; i++) samples[i] *= (float)i / Slow;
        return samples;
    }

    // A skin's other tones.
    static void Others(Span<double> phases, Span<double> tones)
    {
        Span<double> second = stackalloc double[Slow];
        TensorPrimitives.Multiply(phases, 2.14, second);
        TensorPrimitives.Sin(second, second);
        TensorPrimitives.Multiply(phases, 1.59, tones);
        TensorPrimitives.Sin(tones, tones);
        for (var i = 0; i < Slow; i++) tones[i] = 0.4 * tones[i] + 0.28 * second[i];
    }

    static Span<float> Rustle(double volume, double rise, double decay, double pitch, Random random)
    {
        var samples = Paper(Frames(rise + decay * 1.2));
        var (attack, fade) = (Math.Max(Frames(rise), 1), Math.Pow(0.001, 1 / (decay * Sound.Rate)));
        var openness = 2 * Math.Sin(Math.PI * pitch / Sound.Rate);
        var (low, band) = (0.0, 0.0);
        for (var i = 0; i < samples.Length; i++)
        {
            low += openness * band;
            band += openness * (random.NextDouble() * 2 - 1 - low - 0.9 * band);
            if (i >= attack) volume *= fade;
            samples[i] = (float)(band * volume * (i < attack ? (double)i / attack * i / attack : 1));
        }

        return samples;
    }
}
