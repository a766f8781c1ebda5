using System.Numerics.Tensors;

namespace Tomoshibi.Content.Sounds;

/// <summary>
/// Plucked strings: a burst of noise that runs round a loop as long as the string and loses its edge on the way.
/// </summary>
sealed class Pluck : Instrument
{
    /// <summary>0 to 2: how sharp the pluck is.</summary>
    public double Brightness { get; init; } = 0.5;

    /// <summary>Seconds that the middle C rings.</summary>
    public double Decay { get; init; } = 3;

    /// <summary>Where on the string it is plucked: near the end (small) sounds thin and clear.</summary>
    public double Spot { get; init; } = 0.2;

    /// <summary>Semitones by which the pull sharpens the string at first.</summary>
    public double Pull { get; init; }

    /// <summary>Seconds after which a released note is gone.</summary>
    public double Damping { get; init; } = 0.6;

    /// <summary>Seconds until it is all there: a soft finger.</summary>
    public double Attack { get; init; } = 0.0006;

    public static Pluck Koto { get; } = new() { Level = 1.5, Brightness = 1.2, Decay = 3.2, Spot = 0.12, Pull = 0.25, Damping = 1.5 };

    /// <summary>For calm tunes: bare fingertips.</summary>
    public static Pluck SoftKoto { get; } = new() { Level = 1.4, Brightness = 0.6, Decay = 2.6, Spot = 0.2, Damping = 0.5, Attack = 0.004 };

    public static Pluck Harp { get; } = new() { Level = 1.1, Brightness = 0.6, Decay = 3.5, Spot = 0.4, Damping = 1.5 };

    public static Pluck Bass { get; } = new() { Level = 1.9, Brightness = 0.16, Decay = 2.2, Spot = 0.3, Damping = 0.15 };

    /// <summary>Skin and plectrum: short and sharp.</summary>
    public static Pluck Shamisen { get; } = new() { Level = 2, Brightness = 1.6, Decay = 0.9, Spot = 0.08, Pull = 0.4, Damping = 0.2 };

    public override void Play(Channel output, int frame, Note note, double pan, Random random)
    {
        var period = Sound.Rate / note.Frequency;
        var pluck = Excite((int)Math.Ceiling(period) + 4, period, note, random);
        var seconds = Decay * Math.Pow(0.62, (note.Pitch - 60) / 12);
        // What one trip round the loop costs, and how much of it in the treble.
        var loss = Math.Pow(0.001, period / (seconds * Sound.Rate));
        var releaseLoss = loss * Math.Pow(0.001, period / (Damping * Sound.Rate));
        var dullness = (float)Math.Max(0.5 - 0.42 * Brightness, 0.04);
        // High strings ring shorter and would be lost.
        var level = Math.Pow(2, (note.Pitch - 60) / 26);
        var release = Frames(note.Seconds);
        var length = Frames(Math.Min(seconds * 1.1, note.Seconds + Damping));
        // A Karplus-Strong delay line, unrolled: "line" holds the pluck and each round after it, "heard" what is read back, after one frame of silence.
        var paper = Paper(pluck.Length + length + 1 + length);
        var line = paper[..(pluck.Length + length)];
        var heard = paper[line.Length..];
        pluck.CopyTo(line);
        heard[0] = 0;
        var delay = 0.0;
        for (int i = 0, count; i < length; i += count)
        {
            if (i % Slow == 0)
            {
                var bend = Pull * note.Strength * Math.Exp(-i / (0.05 * Sound.Rate)) / 12;
                // The low-pass filter below delays by "dullness" frames itself.
                delay = period * Math.Pow(2, -bend) - dullness;
            }

            var place = pluck.Length + i - delay;
            var from = (int)place;
            // As many frames at once as only read from frames that are written already.
            count = Math.Min(Math.Min(Slow - i % Slow, pluck.Length + i - from - 1), length - i);
            var now = heard.Slice(i + 1, count);
            TensorPrimitives.Lerp(line.Slice(from, count), line.Slice(from + 1, count), (float)(place - from), now);
            var next = line.Slice(pluck.Length + i, count);
            TensorPrimitives.Lerp(now, heard.Slice(i, count), dullness, next);
            TensorPrimitives.Multiply(next, (float)(i < release ? loss : releaseLoss), next);
        }

        var samples = heard[1..];
        var body = 0.0;
        foreach (ref var sample in samples)
        {
            // The wood answers below the string.
            body = body * 0.94 + sample * 0.06;
            sample = (float)(level * (sample * 0.8 + body * 0.6));
        }

        var attack = Math.Min(Frames(Attack), samples.Length);
        for (var i = 0; i < attack; i++) samples[i] *= (float)i / attack;
        var (left, right) = Place(pan);
        output.Add(frame, samples, left, right);
    }

    float[] Excite(int length, double period, Note note, Random random)
    {
        var line = new double[length];
        // A soft finger wakes only the first overtones.
        var edge = note.Frequency * (1 + 30 * Brightness * (0.35 + 0.65 * note.Strength));
        var share = 1 - Math.Exp(-Math.Tau * Math.Min(edge, 14000) / Sound.Rate);
        var (once, twice) = (0.0, 0.0);
        for (var i = -length; i < length; i++)
        {
            once += (random.NextDouble() * 2 - 1 - once) * share;
            twice += (once - twice) * share;
            if (i >= 0) line[i] = twice;
        }

        var apart = Math.Max(1, (int)(period * Spot));
        var plucked = new double[length];
        for (var i = 0; i < length; i++) plucked[i] = line[i] - line[(i - apart + length) % length];

        var mean = plucked.Average();
        var power = Math.Sqrt(plucked.Sum(value => (value - mean) * (value - mean)) / length) + 1e-9;
        return Array.ConvertAll(plucked, value => (float)((value - mean) / power * 0.35 * note.Strength));
    }
}
