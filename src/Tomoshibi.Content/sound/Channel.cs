namespace Tomoshibi.Content.Sounds;

/// <summary>One player's way to the listener: straight, and by way of the hall.</summary>
sealed class Channel(Sound straight, Sound hall, double volume, double hallShare)
{
    /// <summary>Adds samples from a frame on, at a volume for each side.</summary>
    public void Add(int frame, ReadOnlySpan<float> samples, double left, double right)
    {
        while (samples.Length > 0)
        {
            if (frame >= straight.Length)
            {
                if (!straight.IsLoop) return;

                frame %= straight.Length;
            }

            var count = Math.Min(samples.Length, straight.Length - frame);
            var part = samples[..count];
            Sound.Blend(straight.Left.AsSpan(frame, count), part, left * volume);
            Sound.Blend(straight.Right.AsSpan(frame, count), part, right * volume);
            Sound.Blend(hall.Left.AsSpan(frame, count), part, left * volume * hallShare);
            Sound.Blend(hall.Right.AsSpan(frame, count), part, right * volume * hallShare);
            samples = samples[count..];
            frame += count;
        }
    }
}
