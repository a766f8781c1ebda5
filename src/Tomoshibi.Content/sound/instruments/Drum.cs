namespace Tomoshibi.Content.Sounds;

/// <summary>Struck skins and shaken things: a tone that drops, and noise through a filter. The note's pitch is not used.</summary>
sealed class Drum : Instrument
{
    /// <summary>Hz at the stroke and after it; 0 for noise alone.</summary>
    public double ToneStart { get; init; }

    public double ToneEnd { get; init; }

    public double ToneDecay { get; init; } = 0.3;

    public double Noise { get; init; }

    public double NoiseDecay { get; init; } = 0.05;

    /// <summary>Seconds in which the noise swells.</summary>
    public double NoiseAttack { get; init; } = 0.0005;

    /// <summary>The middle of the noise in Hz.</summary>
    public double NoisePitch { get; init; } = 1000;

    public static Drum Taiko { get; } = new() { ToneStart = 115, ToneEnd = 62, ToneDecay = 0.75, Noise = 0.5, NoiseDecay = 0.06, NoisePitch = 320 };

    public static Drum SmallTaiko { get; } = new() { ToneStart = 260, ToneEnd = 185, ToneDecay = 0.28, Noise = 0.5, NoiseDecay = 0.04, NoisePitch = 900 };

    public static Drum Heartbeat { get; } = new() { ToneStart = 85, ToneEnd = 48, ToneDecay = 0.35, Noise = 0.08, NoiseDecay = 0.02, NoisePitch = 400 };

    public static Drum Brush { get; } = new() { Noise = 0.5, NoiseDecay = 0.16, NoiseAttack = 0.02, NoisePitch = 2600 };

    public static Drum Snare { get; } = new() { ToneStart = 230, ToneEnd = 180, ToneDecay = 0.14, Noise = 0.8, NoiseDecay = 0.2, NoisePitch = 2200 };

    public static Drum Shaker { get; } = new() { Noise = 0.45, NoiseDecay = 0.05, NoiseAttack = 0.012, NoisePitch = 6500 };

    public static Drum Cymbal { get; } = new() { Noise = 0.35, NoiseDecay = 1.8, NoiseAttack = 0.004, NoisePitch = 7000 };

    /// <summary>A cymbal rolled from nothing, towards a new section.</summary>
    public static Drum Swell { get; } = new() { Noise = 0.35, NoiseDecay = 0.7, NoiseAttack = 1.8, NoisePitch = 5000 };

    public override void Play(Channel output, int frame, Note note, float pan, Random random)
    {
        var (left, right) = Place(pan);
        var length = Frames(Math.Max(ToneStart > 0 ? ToneDecay : 0, Noise > 0 ? NoiseAttack + NoiseDecay * 1.2 : 0) * 1.1);
        var openness = 2 * Math.Sin(Math.PI * NoisePitch / Sound.Rate);
        var (phase, low, band, lowOther, bandOther) = (0.0, 0.0, 0.0, 0.0, 0.0);
        for (var i = 0; i < length; i++)
        {
            var time = (double)i / Sound.Rate;
            phase += (ToneEnd + (ToneStart - ToneEnd) * Math.Exp(-time / 0.035)) / Sound.Rate;
            var tone = ToneStart > 0 ? Math.Sin(Math.Tau * phase) * Math.Exp(-6.9 * time / ToneDecay) * Math.Min(1, time / 0.001) : 0;
            var swell = time < NoiseAttack ? Math.Pow(time / NoiseAttack, 2) : Math.Exp(-6.9 * (time - NoiseAttack) / NoiseDecay);
            var noise = Noise * swell;
            // Noise of its own on each side is as wide as the room.
            low += openness * band;
            band += openness * (random.NextDouble() * 2 - 1 - low - 0.9 * band);
            lowOther += openness * bandOther;
            bandOther += openness * (random.NextDouble() * 2 - 1 - lowOther - 0.9 * bandOther);
            output.Add(frame + i,
                (float)((tone + noise * band) * note.Strength) * left,
                (float)((tone + noise * (0.4 * band + 0.9 * bandOther)) * note.Strength) * right);
        }
    }
}
