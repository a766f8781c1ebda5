namespace Tomoshibi.Content.Sounds;

/// <summary>
/// A stretch of stereo sound to write notes into. A loop is a ring: what rings on past its end is heard at its beginning,
/// so that it has no joint.
/// </summary>
sealed class Sound(double seconds, bool isLoop = false)
{
    public const int Rate = 48000;

    public float[] Left { get; } = new float[(int)Math.Round(seconds * Rate)];

    public float[] Right { get; } = new float[(int)Math.Round(seconds * Rate)];

    public bool IsLoop => isLoop;

    public int Length => Left.Length;

    public double Seconds => (double)Length / Rate;

    /// <summary>Adds a frame; past the end it is lost, or wraps around in a loop.</summary>
    public void Add(int frame, float left, float right)
    {
        if (frame >= Length)
        {
            if (!isLoop) return;

            frame %= Length;
        }

        Left[frame] += left;
        Right[frame] += right;
    }

    public void Add(Sound other, float gain = 1)
    {
        for (var i = 0; i < other.Length; i++) Add(i, other.Left[i] * gain, other.Right[i] * gain);
    }

    public void Scale(float gain)
    {
        for (var i = 0; i < Length; i++)
        {
            Left[i] *= gain;
            Right[i] *= gain;
        }
    }
}
