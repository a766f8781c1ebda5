namespace Tomoshibi;

/// <summary>
/// A smooth curve through points: point k lies at k. It is solved anew only when a point has changed, as paths are asked
/// in every frame.
/// </summary>
public sealed class SplineCurve
{
    Vector3[] m_Positions = [];

    // How much the curve bends at each point: a sixth of its second derivative. It ends without bending.
    Vector3[] m_Table = [];

    bool m_Dirty;

    /// <summary>Another number makes all points anew.</summary>
    public int Count
    {
        get => m_Positions.Length;
        set
        {
            if (value == Count) return;

            (m_Positions, m_Table, m_Dirty) = (new Vector3[value], new Vector3[value], true);
        }
    }

    public Vector3 this[int index]
    {
        get => m_Positions[index];
        set
        {
            m_Dirty |= m_Positions[index] != value;
            m_Positions[index] = value;
        }
    }

    public Vector3 Value(float t)
    {
        if (m_Dirty) Update();
        if (Count < 2) return Count == 0 ? Vector3.Zero : m_Positions[0];

        var s = Math.Clamp((int)MathF.Ceiling(t) - 1, 0, Count - 2);
        var u = t - s;
        var (from, to, bend, nextBend) = (m_Positions[s], m_Positions[s + 1], m_Table[s], m_Table[s + 1]);
        return (((nextBend - bend) * u + 3 * bend) * u + (to - from) - (2 * bend + nextBend)) * u + from;
    }

    void Update()
    {
        m_Dirty = false;
        // Each bend depends on both neighbours: a tridiagonal system, solved by elimination on the way there and substitution on the way back.
        Span<float> shares = stackalloc float[Math.Min(Count, 64)];
        if (Count > shares.Length) shares = new float[Count];
        for (var i = 1; i < Count - 1; i++)
        {
            shares[i] = 1 / (4 - shares[i - 1]);
            m_Table[i] = (m_Positions[i + 1] - 2 * m_Positions[i] + m_Positions[i - 1] - m_Table[i - 1]) * shares[i];
        }

        for (var i = Count - 3; i >= 1; i--) m_Table[i] -= m_Table[i + 1] * shares[i];
    }
}
