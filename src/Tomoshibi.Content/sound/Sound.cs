using System.Numerics.Tensors;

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

    /// <summary>Adds a sound that is as long.</summary>
    public void Add(Sound other, float gain = 1)
    {
        Blend(Left, other.Left, gain);
        Blend(Right, other.Right, gain);
    }

    public void Scale(float gain)
    {
        TensorPrimitives.Multiply(Left, gain, Left);
        TensorPrimitives.Multiply(Right, gain, Right);
    }

    public void Clear()
    {
        Left.AsSpan().Clear();
        Right.AsSpan().Clear();
    }

    public static void Blend(Span<float> target, ReadOnlySpan<float> samples, double gain)
    {
        if (gain != 0) TensorPrimitives.MultiplyAdd(samples, (float)gain, target, target);
    }
}
