using System.Numerics.Tensors;

namespace Tomoshibi.Content.Sounds;

/// <summary>One tone of a chime: its pitch over the note's, how loud it starts, seconds until it is a thousandth.</summary>
readonly record struct Partial(double Ratio, double Level, double Decay);

/// <summary>
/// Struck metal, glass or wood: a handful of tones that fade, each at its own pace. Music box, bells and felt piano differ
/// only in these.
/// </summary>
sealed class Chime(params Partial[] partials) : Instrument
{
    /// <summary>Seconds after which a released note is gone; null lets it ring.</summary>
    public double? Damping { get; init; }

    /// <summary>How much the high tones lose when struck softly.</summary>
    public double Softness { get; init; } = 1;

    /// <summary>High notes fade sooner.</summary>
    public double DecayPerOctave { get; init; } = 0.7;

    public double Attack { get; init; } = 0.001;

    /// <summary>A music box comb: bars held at one end, with their short high ping.</summary>
    public static Chime MusicBox { get; } = new(
        new(1, 1, 3.2), new(2.002, 0.16, 1.6), new(3.01, 0.05, 1), new(6.27, 0.2, 0.25), new(11.2, 0.05, 0.08))
    {
        Level = 0.42,
    };

    /// <summary>A small temple bell, soft and long.</summary>
    public static Chime Bell { get; } = new(
        new(0.5, 0.25, 6), new(1, 1, 5), new(1.003, 0.5, 4.5), new(2.01, 0.45, 3), new(2.74, 0.22, 2.2),
        new(3.76, 0.14, 1.4), new(5.4, 0.1, 0.8))
    {
        Attack = 0.003,
        DecayPerOctave = 0.8,
        Level = 0.28,
    };

    /// <summary>Glass: nearly one clean tone.</summary>
    public static Chime Glass { get; } = new(new(1, 1, 1.6), new(2.76, 0.12, 0.5), new(5.4, 0.06, 0.2)) { Level = 0.6, Attack = 0.002 };

    /// <summary>A piano with felt between hammer and strings.</summary>
    public static Chime FeltPiano { get; } = new(Piano()) { Level = 0.43, Damping = 0.35, Softness = 1.6, Attack = 0.004 };

    /// <summary>Iron that is struck, not cast to sing.</summary>
    public static Chime Iron { get; } = new(new(1, 1, 0.5), new(2.31, 0.8, 0.35), new(3.87, 0.6, 0.25), new(6.13, 0.4, 0.12)) { Level = 0.4 };

    public static Chime WoodBlock { get; } = new(new(1, 1, 0.09), new(2.4, 0.5, 0.05), new(4.1, 0.2, 0.03));

    public override void Play(Channel output, int frame, Note note, double pan, Random random)
    {
        var decayScale = Math.Pow(DecayPerOctave, (note.Pitch - 72) / 12);
        foreach (var partial in partials)
        {
            var frequency = note.Frequency * partial.Ratio * (1 + (random.NextDouble() - 0.5) * 0.0006);
            if (frequency > 16000) continue;

            var level = partial.Level * note.Strength * Math.Pow(note.Strength, Softness * Math.Log2(Math.Max(partial.Ratio, 1)) * 0.5);
            // The tones stand a little apart, as around a real body.
            Ring(output, frame, note, frequency, level, partial.Decay * decayScale, pan + (random.NextDouble() - 0.5) * 0.3);
        }
    }

    void Ring(Channel output, int frame, Note note, double frequency, double level, double decay, double pan)
    {
        var (left, right) = Place(pan);
        var (sin, cos) = Math.SinCos(Math.Tau * frequency / Sound.Rate);
        var fade = Math.Pow(0.001, 1 / (decay * Sound.Rate));
        var attack = Math.Max(Frames(Attack), 1);
        var release = Damping is null ? int.MaxValue : Frames(note.Seconds);
        var releaseFade = Damping is { } damping ? Math.Pow(0.001, 1 / (damping * Sound.Rate)) : 1;
        var samples = Paper(WholeSteps(Frames(decay * 2)));
        // The rotation of (x, y) within a slow step. It is the same for all steps until the note is released.
        Span<float> cosines = stackalloc float[Slow], sines = stackalloc float[Slow];
        var (isHeld, turn) = (true, Turn(cosines, sines, cos * fade, sin * fade));
        var (x, y, i) = (level, 0.0, 0);
        for (; i < samples.Length && x * x + y * y > 1e-8; i += Slow)
        {
            if (isHeld && i >= release) (isHeld, turn) = (false, Turn(cosines, sines, cos * fade * releaseFade, sin * fade * releaseFade));
            var step = samples.Slice(i, Slow);
            TensorPrimitives.Multiply(cosines, (float)y, step);
            TensorPrimitives.MultiplyAdd(sines, (float)x, step, step);
            (x, y) = (x * turn.Cos - y * turn.Sin, x * turn.Sin + y * turn.Cos);
        }

        for (var n = 0; n < Math.Min(attack, i); n++) samples[n] *= (float)n / attack;
        output.Add(frame, samples[..i], left, right);
    }

    static (double Cos, double Sin) Turn(Span<float> cosines, Span<float> sines, double nextCos, double nextSin)
    {
        var (cos, sin) = (1.0, 0.0);
        for (var i = 0; i < Slow; i++)
        {
            (cosines[i], sines[i]) = ((float)cos, (float)sin);
            (cos, sin) = (cos * nextCos - sin * nextSin, cos * nextSin + sin * nextCos);
        }

        return (cos, sin);
    }

    static Partial[] Piano()
    {
        var partials = new List<Partial>();
        for (var n = 1; n <= 12; n++)
        {
            // Stiff strings: the overtones are a little high. Two strings a hair apart give the slow beating.
            var ratio = n * Math.Sqrt(1 + 0.0004 * n * n);
            var (level, decay) = (0.9 / Math.Pow(n, 1.5), 4.5 / Math.Pow(n, 0.7));
            partials.Add(new(ratio, level * 0.6, decay));
            partials.Add(new(ratio * 1.0007, level * 0.4, decay * 1.6));
        }

        return [.. partials];
    }
}
