namespace Tomoshibi.Content.Sounds;

/// <summary>
/// Sustained sounds: a group of players slightly apart in pitch and place, their edge taken off by a filter that opens
/// with the strength of the note. Strings, horns.
/// </summary>
sealed class Bowed : Instrument
{
    public int Players { get; init; } = 6;

    /// <summary>How far apart they are, in semitones.</summary>
    public double Spread { get; init; } = 0.08;

    public double Width { get; init; } = 0.8;

    public double Attack { get; init; } = 0.35;

    public double Release { get; init; } = 0.6;

    /// <summary>The filter's edge in Hz for a note of full strength.</summary>
    public double Brightness { get; init; } = 2600;

    /// <summary>Semitones of slow swaying.</summary>
    public double Vibrato { get; init; } = 0.1;

    /// <summary>How far the filter closes again after the attack, 0 to 1: 0 holds, 1 is short and percussive.</summary>
    public double Bite { get; init; }

    public static Bowed Strings { get; } = new() { Level = 1.5 };

    /// <summary>Few and quick to speak, for tunes.</summary>
    public static Bowed Violins { get; } = new()
    {
        Level = 1.5, Players = 5, Spread = 0.07, Width = 0.5, Attack = 0.07, Release = 0.22, Brightness = 4200, Vibrato = 0.22, Bite = 0.15,
    };

    /// <summary>Short strokes for rhythms.</summary>
    public static Bowed Spiccato { get; } = new()
    {
        Level = 3.6, Players = 4, Attack = 0.012, Release = 0.16, Brightness = 3800, Bite = 0.75, Vibrato = 0,
    };

    public static Bowed Horn { get; } = new()
    {
        Level = 2, Players = 3, Spread = 0.05, Width = 0.4, Attack = 0.07, Release = 0.25, Brightness = 1500,
        Bite = 0.3, Vibrato = 0.06,
    };

    public override void Play(Channel output, int frame, Note note, double pan, Random random)
    {
        var length = Frames(note.Seconds + ReleaseOf(note));
        var (left, right) = (new float[length], new float[length]);
        for (var player = 0; player < Players; player++)
        {
            var aside = Players > 1 ? 2.0 * player / (Players - 1) - 1 : 0;
            Saw(left, right, note, aside, Place(pan + aside * Width * (player % 2 == 0 ? 1 : -1)), random);
        }

        Shape(left, note);
        Shape(right, note);
        output.Add(frame, left, 1, 0);
        output.Add(frame, right, 0, 1);
    }

    void Saw(float[] left, float[] right, Note note, double aside, (double Left, double Right) place, Random random)
    {
        var phase = random.NextDouble();
        var (swayPhase, sway) = (random.NextDouble() * Math.Tau, Math.Tau * (4.6 + random.NextDouble()) / Sound.Rate);
        var step = note.Frequency * Math.Pow(2, aside * Spread / 12) / Sound.Rate;
        var level = 0.22 * note.Strength / Math.Sqrt(Players);
        var (toLeft, toRight) = ((float)(level * place.Left), (float)(level * place.Right));
        for (var i = 0; i < left.Length;)
        {
            var current = step * note.GlideAt((double)i / Sound.Rate) * (1 + Vibrato * 0.0578 * Math.Sin(swayPhase + sway * i) * Math.Min(1, i / (0.4 * Sound.Rate)));
            for (var end = Math.Min(i + Slow, left.Length); i < end; i++)
            {
                phase += current;
                if (phase >= 1) phase -= 1;
                var value = (float)(2 * phase - 1 - Edge(phase, current));
                left[i] += value * toLeft;
                right[i] += value * toRight;
            }
        }
    }

    /// <summary>What rounds off a saw's leap, which would fold back as false tones; 0 away from it.</summary>
    public static double Edge(double phase, double step)
    {
        if (phase >= step && phase <= 1 - step) return 0;

        var t = phase < step ? phase / step : (phase - 1) / step;
        return t > 0 ? t + t - t * t - 1 : t * t + t + t + 1;
    }

    double ReleaseOf(Note note) => note.IsHandedOn ? Math.Min(Release, 0.07) : Release;

    void Shape(float[] samples, Note note)
    {
        var (attack, held, release) = (Frames(Attack), Frames(note.Seconds), Frames(ReleaseOf(note)));
        var (low, band, volume) = (0.0, 0.0, 0.0);
        for (var i = 0; i < samples.Length;)
        {
            var end = Math.Min(i + Slow, samples.Length);
            var rise = Math.Min(1, (double)end / attack);
            var fall = end < held ? 1 : 1 - Math.Min(1, (double)(end - held) / release);
            var bite = 1 - Bite * (1 - Math.Exp(-i / (0.12 * Sound.Rate)));
            var edge = Brightness * (0.35 + 0.65 * note.Strength) * (0.4 + 0.6 * rise) * bite + note.Frequency * 0.5;
            var openness = 2 * Math.Sin(Math.PI * Math.Min(edge, 9000) / Sound.Rate);
            var step = (rise * rise * (3 - 2 * rise) * fall * fall * bite - volume) / (end - i);
            for (; i < end; i++)
            {
                volume += step;
                low += openness * band;
                band += openness * (samples[i] - low - 1.3 * band);
                samples[i] = (float)(low * volume);
            }
        }
    }
}
