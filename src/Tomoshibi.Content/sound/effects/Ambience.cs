namespace Tomoshibi.Content.Sounds;

/// <summary>What a place sounds like when nobody speaks. Each is a ring that can be heard for as long as one reads.</summary>
static class Ambience
{
    const double Seconds = 16;

    /// <summary>The sounds by the words that scenes have for them.</summary>
    public static IReadOnlyDictionary<string, string> Names { get; } = new Dictionary<string, string>
    {
        ["焚き火"] = "SE_ENV_Fire01",
        ["海"] = "SE_ENV_Sea01",
        ["風"] = "SE_ENV_Wind01",
        ["雨"] = "SE_ENV_Rain01",
        ["寝息"] = "SE_ENV_Breath01",
    };

    public static IEnumerable<(string Name, Func<Sound> Make)> All =>
    [
        (Names["焚き火"], Fire),
        (Names["海"], () => Noise(0.22, [(420, 1)], (time, side) => 0.25 + 0.75 * Wave(time, 2, side * 0.4))),
        (Names["風"], () => Noise(0.16, [(520, 1), (1400, 0.25)], (time, side) => 0.2 + 0.5 * Wave(time, 3, side) + 0.3 * Wave(time, 7, side * 2))),
        (Names["雨"], Rain),
        (Names["寝息"], () => Noise(0.2, [(150, 1), (1100, 0.8)], (time, _) => Math.Pow(Wave(time, 4, 0), 2))),
    ];

    // A whole number of swells fits into the ring.
    static double Wave(double time, int count, double shift) => 0.5 - 0.5 * Math.Cos(Math.Tau * count * time / Seconds + shift);

    static Sound Fire()
    {
        var fire = Noise(0.14, [(180, 1), (1500, 0.9)], (time, side) => 0.7 + 0.3 * Wave(time, 11, side));
        Sprinkle(fire, count: 90, loudest: 0.22, decay: 0.004, seed: 3);
        return fire.ToPeak(0.3f);
    }

    static Sound Rain()
    {
        var rain = Noise(0.07, [(2600, 1), (700, 0.5)], (_, _) => 1);
        Sprinkle(rain, count: 700, loudest: 0.05, decay: 0.006, seed: 5);
        return rain.ToPeak(0.22f);
    }

    // Noise below some pitches, as loud at each moment as told.
    static Sound Noise(double peak, (double Pitch, double Level)[] bands, Func<double, int, double> loudness)
    {
        var sound = new Sound(Seconds, isLoop: true);
        var random = new Random(7);
        for (var side = 0; side < 2; side++)
        {
            var channel = side == 0 ? sound.Left : sound.Right;
            var raw = new double[channel.Length];
            for (var i = 0; i < raw.Length; i++) raw[i] = random.NextDouble() * 2 - 1;
            foreach (var (pitch, level) in bands)
            {
                var (pull, first, second) = (1 - Math.Exp(-Math.Tau * pitch / Sound.Rate), 0.0, 0.0);
                // The first round only brings the filter to where the ring's end leaves it.
                for (var i = 0; i < raw.Length * 2; i++)
                {
                    first += (raw[i % raw.Length] - first) * pull;
                    second += (first - second) * pull;
                    if (i >= raw.Length) channel[i - raw.Length] += (float)(second * level / Math.Sqrt(pull));
                }
            }

            for (var i = 0; i < channel.Length; i++) channel[i] *= (float)loudness((double)i / Sound.Rate, side);
        }

        return sound.ToPeak((float)peak);
    }

    // Small cracks and drops, each on its own side.
    static void Sprinkle(Sound sound, int count, double loudest, double decay, int seed)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var (start, strength, pan) = (random.Next(sound.Length), loudest * Math.Pow(random.NextDouble(), 3), random.NextDouble());
            for (var frame = 0; frame < decay * 8 * Sound.Rate; frame++)
            {
                var value = (random.NextDouble() * 2 - 1) * strength * Math.Exp(-frame / (decay * Sound.Rate));
                sound.Add(start + frame, (float)(value * (1 - pan)), (float)(value * pan));
            }
        }
    }
}
