namespace Tomoshibi.Content.Sounds;

/// <summary>A bamboo flute: few overtones, breath, and a sway that comes in late.</summary>
sealed class Flute : Instrument
{
    static readonly double[] s_overtones = [1, 0.32, 0.14, 0.05, 0.02];

    public double Breath { get; init; } = 0.12;

    public static Flute Shinobue { get; } = new() { Level = 0.85 };

    /// <summary>Rounder and closer, for quiet melodies.</summary>
    public static Flute Ocarina { get; } = new() { Level = 0.85, Breath = 0.04 };

    public override void Play(Channel output, int frame, Note note, float pan, Random random)
    {
        const double attack = 0.05;
        const double release = 0.14;
        var (left, right) = Place(pan);
        var length = Frames(note.Seconds + release);
        var (phase, low, band) = (0.0, 0.0, 0.0);
        var openness = 2 * Math.Sin(Math.PI * Math.Min(note.Frequency * 2, 9000) / Sound.Rate);
        for (var i = 0; i < length; i++)
        {
            var time = (double)i / Sound.Rate;
            var level = Math.Min(1, time / attack) * Math.Clamp((note.Seconds + release - time) / release, 0, 1);
            var sway = Math.Clamp((time - 0.25) / 0.5, 0, 1) * Math.Sin(time * Math.Tau * 5.1);
            // Each note is reached from a little below.
            phase += note.Frequency * (1 + 0.007 * sway - 0.018 * Math.Exp(-time / 0.03)) / Sound.Rate;
            var tone = 0.0;
            for (var n = 0; n < s_overtones.Length; n++) tone += s_overtones[n] * Math.Sin(Math.Tau * phase * (n + 1));

            low += openness * band;
            band += openness * ((random.NextDouble() * 2 - 1) - low - 0.3 * band);
            var breath = band * Breath * (0.5 + 1.5 * Math.Exp(-time / 0.05));
            var value = (float)((tone * (0.9 + 0.1 * sway) + breath) * level * 0.3 * note.Strength);
            output.Add(frame + i, value * left, value * right);
        }
    }
}
