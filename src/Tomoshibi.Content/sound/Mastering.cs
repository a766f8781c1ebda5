using System.Runtime.Intrinsics;

namespace Tomoshibi.Content.Sounds;

/// <summary>Brings a sound to its place among the others: how loud it seems, and never over the top.</summary>
static class Mastering
{
    const double Ceiling = 0.89;

    public static Sound ToLoudness(this Sound sound, double loudness)
    {
        sound.Scale((float)Math.Pow(10, (loudness - Loudness(sound)) / 20));
        Limit(sound);
        return sound;
    }

    /// <summary>
    /// Makes a short sound as loud as told, by the loudest tenth of a second: a click and a chord of the same height are not equally
    /// loud.
    /// </summary>
    public static Sound ToMoment(this Sound sound, double loudness)
    {
        // Limit turns peaks down and so makes the sound quieter again, which takes a few rounds to even out.
        for (var pass = 0; pass < 6; pass++)
        {
            var missing = loudness - LoudestMoment(sound);
            if (Math.Abs(missing) < 0.1) break;

            sound.Scale((float)Math.Pow(10, missing / 20));
            Limit(sound);
        }

        return sound;
    }

    public static Sound ToPeak(this Sound sound, double peak)
    {
        sound.Scale((float)(peak / Math.Max(Peak(sound), 1e-6)));
        return sound;
    }

    public static double Peak(Sound sound)
    {
        var peak = 0f;
        for (var i = 0; i < sound.Length; i++) peak = Math.Max(peak, Math.Max(Math.Abs(sound.Left[i]), Math.Abs(sound.Right[i])));
        return peak;
    }

    /// <summary>Loudness as broadcasters measure it (ITU-R BS.1770): weighted like the ear, quiet stretches left out.</summary>
    public static double Loudness(Sound sound)
    {
        const int Hop = Sound.Rate / 10;
        var hops = Powers(sound, Hop)[..(sound.Length / Hop)];

        // Stretches of 0.4 seconds that overlap.
        var stretches = Enumerable.Range(0, Math.Max(hops.Length - 3, 0)).Select(hop => hops[hop..(hop + 4)].Sum() / (4 * Hop)).ToList();
        var heard = stretches.Where(power => ToUnits(power) > -70).ToList();
        if (heard.Count == 0) return -70;

        var gate = ToUnits(heard.Average()) - 10;
        return ToUnits(heard.Where(power => ToUnits(power) > gate).Average());
    }

    /// <summary>How loud the loudest tenth of a second is.</summary>
    public static double LoudestMoment(Sound sound)
    {
        const int Step = Sound.Rate / 100;
        double[] steps = [.. Powers(sound, Step), .. new double[9]];
        return ToUnits(Enumerable.Range(0, steps.Length - 9).Max(step => steps[step..(step + 10)].Sum()) / (10 * Step));
    }

    /// <summary>The last touch: air on top, and the deepest tones the same on both sides, where nobody hears a side.</summary>
    public static Sound Polish(this Sound sound)
    {
        const double Air = 0.585; // 4 dB
        var (treble, bass) = (Share(3000), Share(120));
        var (left, right, deep, deeper) = (0.0, 0.0, 0.0, 0.0);
        // The filters first run over a loop's end, so that its beginning fits.
        for (var i = sound.IsLoop ? -Math.Min(sound.Length, Sound.Rate / 10) : 0; i < sound.Length; i++)
        {
            var at = i < 0 ? i + sound.Length : i;
            var (fromLeft, fromRight) = ((double)sound.Left[at], (double)sound.Right[at]);
            left += (fromLeft - left) * treble;
            right += (fromRight - right) * treble;
            var side = (fromLeft - fromRight) / 2;
            deep += (side - deep) * bass;
            deeper += (deep - deeper) * bass;
            if (i < 0) continue;

            sound.Left[at] = (float)(fromLeft + Air * (fromLeft - left) - deeper);
            sound.Right[at] = (float)(fromRight + Air * (fromRight - right) + deeper);
        }

        return sound;

        static double Share(double pitch) => 1 - Math.Exp(-Math.Tau * pitch / Sound.Rate);
    }

    /// <summary>The power of each step of so many frames as the ear weighs it: treble lifted by the head, the deepest bass left out.</summary>
    static double[] Powers(Sound sound, int step)
    {
        var powers = new double[sound.Length / step + 1];
        // Two filters, one after the other, each for both sides at once.
        var (head1, head2, bass1, bass2) = (Vector128<double>.Zero, Vector128<double>.Zero, Vector128<double>.Zero, Vector128<double>.Zero);
        for (var (i, n) = (0, 0); i < sound.Length; n++)
        {
            var power = Vector128<double>.Zero;
            for (var end = Math.Min(i + step, sound.Length); i < end; i++)
            {
                var sample = Vector128.Create(sound.Left[i], sound.Right[i]);
                var lifted = 1.53512485958697 * sample + head1;
                head1 = head2 - 2.69169618940638 * sample + 1.69065929318241 * lifted;
                head2 = 1.19839281085285 * sample - 0.73248077421585 * lifted;
                var heard = lifted + bass1;
                bass1 = bass2 - 2 * lifted + 1.99004745483398 * heard;
                bass2 = lifted - 0.99007225036621 * heard;
                power += heard * heard;
            }

            powers[n] = Vector128.Sum(power);
        }

        return powers;
    }

    static double ToUnits(double power) => -0.691 + 10 * Math.Log10(Math.Max(power, 1e-12));

    // Turns the volume down around each peak, smoothly on both sides. A loop's end is the neighbour of its beginning.
    static void Limit(Sound sound)
    {
        const int Window = Sound.Rate / 100;
        var count = sound.Length / Window + 1;
        var gains = new double[count];
        for (var n = 0; n < count; n++)
        {
            var peak = 0f;
            for (var i = n * Window; i < Math.Min((n + 1) * Window, sound.Length); i++)
                peak = Math.Max(peak, Math.Max(Math.Abs(sound.Left[i]), Math.Abs(sound.Right[i])));
            gains[n] = Math.Min(1, Ceiling / Math.Max(peak, 1e-6));
        }

        // Each corner between two windows is as low as the lowest of those around it, so no point between is too loud.
        const int Reach = 3;
        var corners = new double[count + 1];
        for (var n = 0; n <= count; n++)
        {
            corners[n] = 1;
            for (var near = n - Reach; near < n + Reach; near++)
                corners[n] = Math.Min(corners[n], gains[sound.IsLoop ? (near + count) % count : Math.Clamp(near, 0, count - 1)]);
        }

        for (var i = 0; i < sound.Length; i++)
        {
            var (corner, part) = (i / Window, (float)(i % Window) / Window);
            var gain = (float)(corners[corner] + (corners[corner + 1] - corners[corner]) * part);
            sound.Left[i] *= gain;
            sound.Right[i] *= gain;
        }
    }
}
