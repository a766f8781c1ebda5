namespace Tomoshibi.Content.Sounds;

/// <summary>What a listener would notice of a short sound, in numbers.</summary>
/// <param name="Loudness">LUFS of the loudest tenth of a second.</param>
/// <param name="Delay">Seconds until it is heard.</param>
/// <param name="Click">How far it jumps where it begins and ends, or where a loop begins again, as a share of its peak.</param>
/// <param name="Side">How much louder the right is than the left, in dB.</param>
readonly record struct SoundMeasures(double Seconds, double Loudness, double Peak, double Delay, double Click, double Side)
{
    public static SoundMeasures Of(Sound sound)
    {
        var peak = Mastering.Peak(sound);
        var start = Array.FindIndex(sound.Left, sample => Math.Abs(sample) > peak / 30);
        return new(
            sound.Seconds, Mastering.LoudestMoment(sound), peak, (double)Math.Max(start, 0) / Sound.Rate,
            Math.Max(Jump(sound.Left), Jump(sound.Right)) / peak, 10 * Math.Log10(Power(sound.Right) / Power(sound.Left)));

        double Jump(float[] side) => sound.IsLoop ? Math.Abs(side[0] - side[^1]) : Math.Max(Math.Abs(side[0]), Math.Abs(side[^1]));
        static double Power(float[] side) => side.Sum(static sample => (double)sample * sample);
    }
}
