using System.Runtime.Intrinsics;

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
        var length = WholeSteps(Frames(note.Seconds + ReleaseOf(note)));
        var paper = Paper(2 * length);
        paper.Clear();
        var left = paper[..length];
        var right = paper[length..];
        for (var player = 0; player < Players; player++)
        {
            var aside = Players > 1 ? 2.0 * player / (Players - 1) - 1 : 0;
            Saw(left, right, note, aside, Place(pan + aside * Width * (player % 2 == 0 ? 1 : -1)), random);
        }

        Shape(left, right, note);
        output.Add(frame, left, 1, 0);
        output.Add(frame, right, 0, 1);
    }

    void Saw(Span<float> left, Span<float> right, Note note, double aside, (double Left, double Right) place, Random random)
    {
        var phase = random.NextDouble();
        var (swayPhase, sway) = (random.NextDouble() * Math.Tau, Math.Tau * (4.6 + random.NextDouble()) / Sound.Rate);
        var step = note.Frequency * Math.Pow(2, aside * Spread / 12) / Sound.Rate;
        var level = 0.22 * note.Strength / Math.Sqrt(Players);
        var (toLeft, toRight) = ((float)(level * place.Left), (float)(level * place.Right));
        for (var i = 0; i < left.Length; i += Slow)
        {
            var current = step * note.GlideAt((double)i / Sound.Rate) * (1 + Vibrato * 0.0578 * Math.Sin(swayPhase + sway * i) * Math.Min(1, i / (0.4 * Sound.Rate)));
            for (var n = 0; n < Slow; n += Vector<float>.Count)
            {
                var value = Saw((float)(phase + n * current), (float)current);
                (new Vector<float>(left[(i + n)..]) + value * toLeft).CopyTo(left[(i + n)..]);
                (new Vector<float>(right[(i + n)..]) + value * toRight).CopyTo(right[(i + n)..]);
            }

            phase = (phase + Slow * current) % 1;
        }
    }

    // The next frames after a phase, side by side.
    static Vector<float> Saw(float start, float step)
    {
        var phase = new Vector<float>(start) + (Vector<float>.Indices + Vector<float>.One) * step;
        phase -= Vector.Floor(phase);
        // Within a step of the leap on either side, as in Edge.
        var (after, before) = (phase / step, (phase - Vector<float>.One) / step);
        var edge = Vector.ConditionalSelect(Vector.LessThan(after, Vector<float>.One), -(after - Vector<float>.One) * (after - Vector<float>.One),
            Vector.ConditionalSelect(Vector.GreaterThan(before, -Vector<float>.One), (before + Vector<float>.One) * (before + Vector<float>.One), Vector<float>.Zero));
        return phase + phase - Vector<float>.One - edge;
    }

    /// <summary>What rounds off a saw's leap, which would fold back as false tones; 0 away from it.</summary>
    public static double Edge(double phase, double step)
    {
        if (phase >= step && phase <= 1 - step) return 0;

        var t = phase < step ? phase / step : (phase - 1) / step;
        return t > 0 ? t + t - t * t - 1 : t * t + t + t + 1;
    }

    double ReleaseOf(Note note) => note.IsHandedOn ? Math.Min(Release, 0.07) : Release;

    void Shape(Span<float> left, Span<float> right, Note note)
    {
        var (attack, held, release) = (Frames(Attack), Frames(note.Seconds), Frames(ReleaseOf(note)));
        // Both sides go through filters of their own.
        var (low, band, volume) = (Vector128<double>.Zero, Vector128<double>.Zero, 0.0);
        for (var i = 0; i < left.Length;)
        {
            var end = i + Slow;
            var rise = Math.Min(1, (double)end / attack);
            var fall = end < held ? 1 : 1 - Math.Min(1, (double)(end - held) / release);
            var bite = 1 - Bite * (1 - Math.Exp(-i / (0.12 * Sound.Rate)));
            var edge = Brightness * (0.35 + 0.65 * note.Strength) * (0.4 + 0.6 * rise) * bite + note.Frequency * 0.5;
            var openness = Vector128.Create(2 * Math.Sin(Math.PI * Math.Min(edge, 9000) / Sound.Rate));
            var kept = Vector128<double>.One - 1.3 * openness;
            var step = (rise * rise * (3 - 2 * rise) * fall * fall * bite - volume) / Slow;
            for (; i < end; i++)
            {
                volume += step;
                var heard = openness * Vector128.Create(left[i], right[i]) + kept * band;
                low += openness * band;
                band = heard - openness * low;
                left[i] = (float)(low[0] * volume);
                right[i] = (float)(low[1] * volume);
            }
        }
    }
}
