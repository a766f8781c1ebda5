namespace Tomoshibi.Content.Sounds;

/// <summary>A short sound put together from single strokes, by the second instead of by the bar.</summary>
sealed class Scenery(double seconds)
{
    /// <summary>The steps of the company's song to its first notes, and when they come.</summary>
    public static readonly (double Time, int Step)[] Hook = [(0, -5), (2, 0), (3, 2), (5, 4)];

    readonly Sound _straight = new(seconds);
    readonly Sound _hall = new(seconds);
    readonly Random _random = new(1);

    public void Play(Instrument instrument, double time, int pitch, double held, double strength, double pan = 0) => instrument.Play(
        new Channel(_straight, _hall, instrument.Level, 0.3), (int)(time * Sound.Rate), new Note(pitch, held, strength), pan, _random);

    /// <summary>The whole with its room, faded out before it ends. Its loudest moment is as loud as told (LUFS).</summary>
    public Sound Finish(double hallSeconds, double loudness)
    {
        new Reverb(hallSeconds).Answer(_hall, _straight);
        var fade = Math.Min(_straight.Length / 3, Sound.Rate / 2);
        for (var i = 0; i < fade; i++)
        {
            var gain = (float)i / fade;
            _straight.Left[^(i + 1)] *= gain;
            _straight.Right[^(i + 1)] *= gain;
        }

        return _straight.ToMoment(loudness);
    }
}
