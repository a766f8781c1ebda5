namespace Tomoshibi.Content.Sounds;

/// <summary>A hall: eight echoes that feed one another until they blur, the treble dying first.</summary>
sealed class Reverb(double seconds = 2.4, double damping = 0.35)
{
    static readonly int[] s_lengths = [1423, 1733, 2063, 2393, 2741, 3109, 3491, 3907];

    readonly float[][] _lines = [.. s_lengths.Select(length => new float[length])];
    readonly float[] _loss = [.. s_lengths.Select(length => (float)Math.Pow(0.001, length / (seconds * Sound.Rate)))];
    readonly float[] _dull = new float[s_lengths.Length];
    readonly int[] _at = new int[s_lengths.Length];

    /// <summary>Adds the hall's answer to a sound to another of the same length.</summary>
    public void Answer(Sound dry, Sound output)
    {
        // A loop is heard in a hall that still rings from its last time round.
        var before = dry.IsLoop ? Math.Min(dry.Length, (int)(seconds * 1.5 * Sound.Rate)) : 0;
        for (var i = -before; i < dry.Length; i++)
        {
            var from = i < 0 ? i + dry.Length : i;
            var (left, right) = Step(dry.Left[from], dry.Right[from]);
            if (i >= 0) output.Add(i, left, right);
        }
    }

    (float Left, float Right) Step(float left, float right)
    {
        Span<float> values = stackalloc float[8];
        var sum = 0f;
        for (var n = 0; n < values.Length; n++)
        {
            var value = _lines[n][_at[n]];
            _dull[n] += (value - _dull[n]) * (float)(1 - damping);
            values[n] = _dull[n] * _loss[n];
            sum += values[n];
        }

        // Every echo goes into every line: a reflection about the mean keeps the energy.
        var share = sum / 4;
        for (var n = 0; n < values.Length; n++)
        {
            _lines[n][_at[n]] = values[n] - share + (n % 2 == 0 ? left : right) * 0.35f;
            if (++_at[n] == _lines[n].Length) _at[n] = 0;
        }

        return (values[0] + values[2] - values[4] + values[6], values[1] + values[3] - values[5] + values[7]);
    }
}
