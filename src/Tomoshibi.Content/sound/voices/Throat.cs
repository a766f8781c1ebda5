namespace Tomoshibi.Content.Sounds;

/// <summary>How something is said: pitch at the start, in the middle and at the end over the speaker's own, and pace.</summary>
readonly record struct Mood(double Start, double Middle, double End, double Pace = 1)
{
    public static Mood Plain { get; } = new(1.05, 1, 0.85);
    public static Mood Glad { get; } = new(1.05, 1.25, 1.2, 1.1);
    public static Mood Shout { get; } = new(1.3, 1.5, 1.2, 1.2);
    public static Mood Hurt { get; } = new(1.5, 1.2, 0.8, 1.3);
    public static Mood Sad { get; } = new(0.95, 0.9, 0.7, 0.75);
    public static Mood Asking { get; } = new(1, 0.95, 1.3);
}

/// <summary>
/// The voice of a character: a buzz and a breath, shaped by the resonances of a mouth. It speaks like a small instrument that has
/// learned words, and everybody has their own.
/// </summary>
/// <param name="pitch">Hz at rest.</param>
/// <param name="size">The mouth, smaller for children: 0.85 to 1.2.</param>
/// <param name="breath">0 to 1.</param>
sealed class Throat(double pitch, double size, double breath)
{
    const int Slow = 48;

    /// <summary>How quickly they speak.</summary>
    public double Pace { get; init; } = 1;

    /// <summary>How far the voice rises and falls: 0 on one tone, 2 sings.</summary>
    public double Lilt { get; init; } = 1;

    // LUFS of the loudest tenth of a second: over the music of a fight, whoever speaks.
    const double Loudness = -14;

    public Sound Say(string words, Mood mood)
    {
        mood = mood with { Pace = mood.Pace * Pace };
        var phones = Phone.Read(words);
        var seconds = phones.Sum(phone => phone.Seconds) / mood.Pace;
        var voice = new float[(int)((seconds + 0.12) * Sound.Rate)];
        Speak(voice, phones, seconds, mood);

        var sound = new Sound(seconds + 0.12);
        voice.CopyTo(sound.Left, 0);
        voice.CopyTo(sound.Right, 0);
        return sound.ToMoment(Loudness);
    }

    void Speak(float[] samples, List<Phone> phones, double seconds, Mood mood)
    {
        var random = new Random(1);
        Resonance[] mouth = [new(90), new(120), new(180), new(260), new(400)];
        double[] levels = [1, -0.85, 0.65, -0.45, 0.35];
        var hiss = new Resonance(1500);
        var (shape, phase, cycle, soft) = (phones[0] with { Voice = 0, Hiss = 0 }, 0.0, 1.0, 0.0);
        var (spoken, syllables, push, height) = (-1, 0, 0.0, 1.0);
        for (var i = 0; i < samples.Length; i += Slow)
        {
            var time = (double)i / Sound.Rate;
            var at = IndexAt(phones, time * mood.Pace);
            if (at != spoken && at < phones.Count && phones[at].IsVowel) (push, syllables) = (1, syllables + 1);
            spoken = at;
            push *= Math.Exp(-Slow / (0.13 * Sound.Rate));
            // Words step up after their first syllable, and down again.
            height += ((syllables is 2 or 3 ? 1.15 : 1) - height) * 0.03;
            var fading = (1 - 0.35 * Math.Min(time / seconds, 1)) * Math.Clamp((seconds + 0.08 - time) / 0.16, 0, 1) * Math.Min(time / 0.005, 1);
            var strength = (0.55 + 0.45 * push) * fading;

            shape = Glide(shape, at < phones.Count ? phones[at] : phones[^1] with { Voice = 0, Hiss = 0 });
            Tune(mouth, shape);
            hiss.Tune(Math.Max(shape.HissPitch, 500));
            var step = pitch * height * (1 + 0.05 * push) * Math.Pow(PitchOf(mood, time / seconds), Lilt)
                * (1 + 0.012 * Math.Sin(time * 34) + 0.006 * random.NextDouble()) / Sound.Rate;
            for (var n = i; n < Math.Min(i + Slow, samples.Length); n++)
            {
                phase += step;
                // No two openings of the throat are alike.
                if (phase >= 1) (phase, cycle) = (phase - 1, 0.97 + 0.06 * random.NextDouble());
                var noise = random.NextDouble() * 2 - 1;
                soft += ((2 * phase - 1 - Bowed.Edge(phase, step)) * cycle - soft) * 0.3;
                // Breath comes through while it is open.
                var buzz = (soft + noise * breath * (phase < 0.6 ? 0.3 : 0.06)) * shape.Voice;
                var value = hiss.Next(noise) * shape.Hiss;
                for (var tone = 0; tone < mouth.Length; tone++) value += levels[tone] * mouth[tone].Next(buzz);
                samples[n] = (float)(value * strength);
            }
        }
    }

    void Tune(Resonance[] mouth, Phone shape)
    {
        mouth[0].Tune(shape.Low / size);
        mouth[1].Tune(shape.Middle / size);
        mouth[2].Tune(shape.High / size);
        mouth[3].Tune(3900 / size);
        mouth[4].Tune(5200 / size);
    }

    // Past the end when all has been said.
    static int IndexAt(List<Phone> phones, double time)
    {
        for (var i = 0; i < phones.Count; i++)
        {
            if (time < phones[i].Seconds) return i;

            time -= phones[i].Seconds;
        }

        return phones.Count;
    }

    // The mouth takes some hundredths of a second to move.
    static Phone Glide(Phone from, Phone to)
    {
        const double part = 0.07;
        return to with
        {
            Low = from.Low + (to.Low - from.Low) * part,
            Middle = from.Middle + (to.Middle - from.Middle) * part,
            High = from.High + (to.High - from.High) * part,
            Voice = from.Voice + (to.Voice - from.Voice) * part * 1.6,
            Hiss = from.Hiss + (to.Hiss - from.Hiss) * part * 3,
        };
    }

    static double PitchOf(Mood mood, double part) => part < 0.5
        ? mood.Start + (mood.Middle - mood.Start) * part * 2
        : mood.Middle + (mood.End - mood.Middle) * Math.Min(part * 2 - 1, 1);

    /// <summary>One resonance of the mouth, as wide as told in Hz.</summary>
    sealed class Resonance(double width)
    {
        double _openness;
        double _damping;
        double _low;
        double _band;

        public void Tune(double frequency)
        {
            _openness = 2 * Math.Sin(Math.PI * Math.Min(frequency, 7800) / Sound.Rate);
            _damping = width / frequency;
        }

        public double Next(double sample)
        {
            _low += _openness * _band;
            _band += _openness * (sample - _low - _damping * _band);
            // As loud at its peak whatever its width.
            return _band * _damping;
        }
    }
}
