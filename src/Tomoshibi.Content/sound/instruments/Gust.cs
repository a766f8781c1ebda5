namespace Tomoshibi.Content.Sounds;

/// <summary>Moving air: a band of noise that wanders from pitch to pitch (Hz). Wind, cloth, flames. The note's pitch is not used.</summary>
sealed class Gust(params double[] pitches) : Instrument
{
    /// <summary>How wide the band is: a tenth whistles, one rustles.</summary>
    public double Width { get; init; } = 0.6;

    /// <summary>When it is strongest, from 0 (at once) to 1 (at its end).</summary>
    public double Peak { get; init; } = 0.4;

    /// <summary>How often a second it is cut up; 0 is never.</summary>
    public double Flickers { get; init; }

    public override void Play(Channel output, int frame, Note note, double pan, Random random)
    {
        var samples = Paper(Frames(note.Seconds));
        var (low, band, flicker) = (0.0, 0.0, 1.0);
        for (var i = 0; i < samples.Length;)
        {
            var part = (double)i / samples.Length;
            var place = part * (pitches.Length - 1);
            var (from, to) = (pitches[(int)place], pitches[(int)place + 1]);
            var openness = 2 * Math.Sin(Math.PI * from * Math.Pow(to / from, place % 1) / Sound.Rate);
            var strength = part < Peak ? part / Peak : (1 - part) / (1 - Peak);
            var target = Flickers > 0 ? 0.25 + 0.75 * Math.Pow(Math.Sin(Math.PI * Flickers * i / Sound.Rate), 2) : 1;
            for (var end = Math.Min(i + Slow, samples.Length); i < end; i++)
            {
                flicker += (target - flicker) * 0.01;
                low += openness * band;
                band += openness * (random.NextDouble() * 2 - 1 - low - Width * band);
                samples[i] = (float)(band * Width * strength * strength * flicker * note.Strength);
            }
        }

        var (left, right) = Place(pan);
        output.Add(frame, samples, left, right);
    }
}
