/*
 * Renders a blown note in blocks of Slow frames. Sway, glide, breath and loudness are worked out
 * once for each block's end; the inner loop then sums sines through Tone and mixes in filtered
 * noise. Phase, filter state and volume carry over between blocks, so these join without a jump.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>A bamboo flute: few overtones, breath, and a sway that comes in late.</summary>
sealed class Flute : Instrument
{
    static readonly double[] s_overtones = [1, 0.32, 0.14, 0.05, 0.02];

    public double Breath { get; init; } = 0.12;

    public static Flute Shinobue { get; } = new() { Level = 0.85 };

    /// <summary>Rounder and closer, for quiet melodies.</summary>
    public static Flute Ocarina { get; } = new() { Level = 0.85, Breath = 0.04 };

    public override void Play(Channel output, int frame, Note note, double pan, Random random)
    {
        const double attack = 0.05;
        var release = note.IsHandedOn ? 0.035 : 0.14;
        // Only the first note of a breath is blown into being.
        var blow = note.From is null ? 1 : 0;
        var (swayStart, swaySpeed) = (random.NextDouble() * Math.Tau, Math.Tau * (4.8 + 0.6 * random.NextDouble()));
        var swayDepth = Math.Min(1, note.Seconds);
        var samples = Paper(Frames(note.Seconds + release));
        var (phase, low, band, volume) = (0.0, 0.0, 0.0, 0.0);
        var openness = 2 * Math.Sin(Math.PI * Math.Min(note.Frequency * 2, 9000) / Sound.Rate);
        for (var i = 0; i < samples.Length;)
        {
            var end = Math.Min(i + Slow, samples.Length);
            var time = (double)end / Sound.Rate;
            // No sway until 0.25 seconds, all of it from 0.75; at 0.5 the clamp gives half.
            var sway = swayDepth * Math.Clamp((time - 0.25) / 0.5, 0, 1) * Math.Sin(swayStart + time * swaySpeed);
            // It is reached from a little below.
            var turn = Math.Tau * note.Frequency * note.GlideAt(time) * (1 + 0.007 * sway - blow * 0.018 * Math.Exp(-time / 0.03)) / Sound.Rate;
            // A freshly blown note starts near twice Breath and settles at half of it; a joined
            // one has half throughout.
            var breath = Breath * (0.5 + blow * 1.5 * Math.Exp(-time / 0.05));
            var level = Math.Min(1, time / attack) * Math.Clamp((note.Seconds + release - time) / release, 0, 1) * (0.9 + 0.1 * sway);
            // Dividing by the frames in this block, fewer than Slow in a short last one, brings
            // the volume to its target exactly at the block's end.
            var step = (0.3 * note.Strength * level - volume) / (end - i);
            for (; i < end; i++)
            {
                volume += step;
                phase += turn;
                low += openness * band;
                band += openness * (random.NextDouble() * 2 - 1 - low - 0.3 * band);
                samples[i] = (float)((Tone(phase) + band * breath) * volume);
            }
        }

        var (left, right) = Place(pan);
        output.Add(frame, samples, left, right);
    }

    // Each overtone's sine follows from the two before it.
    static double Tone(double phase)
    {
        // Starts from sin 0 and sin x, so the first round yields 2 cos x sin x - 0 = sin 2x, and
        // one SinCos serves all overtones.
        var (sin, cos) = Math.SinCos(phase);
        var (last, current, sum) = (0.0, sin, 0.0);
        foreach (var level in s_overtones)
        {
            sum += level * current;
            (last, current) = (current, 2 * cos * current - last);
        }

        return sum;
    }
}
