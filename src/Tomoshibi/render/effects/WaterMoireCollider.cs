namespace Tomoshibi;

/// <summary>Water that draws rings around whoever wades through it, and now and then around those who stand.</summary>
public sealed class WaterMoireCollider : Component, ITriggerEnter, ITriggerStay
{
    // Half a metre, squared.
    const float Step = 0.25f;

    readonly Dictionary<Collider, TriggerData> m_Targets = [];

    /// <summary>The height of the water.</summary>
    public float m_WaveHeights;

    /// <summary>Seconds from one look at a unit to the next.</summary>
    public float m_PositionCheckInterval = 0.2f;

    // Seconds between the rings of those who stand.
    public float m_IntervalMin = 10;
    public float m_IntervalMax = 10;

    public Node? m_WavePrefab;

    public void OnTriggerEnter(Collider other) => m_Targets[other] = new() { basePos = OnFloor(other) };

    public void OnTriggerStay(Collider other)
    {
        if (!m_Targets.TryGetValue(other, out var target)) return;

        var now = Time.Now;
        var isDue = now > target.nextInterval;
        if (now > target.nextPositionInterval)
        {
            target.nextPositionInterval = now + m_PositionCheckInterval;
            isDue |= Vector3.DistanceSquared(target.basePos, OnFloor(other)) > Step;
        }

        if (!isDue) return;

        target.basePos = OnFloor(other);
        target.nextPositionInterval = now + m_PositionCheckInterval;
        target.nextInterval = now + m_IntervalMin + (m_IntervalMax - m_IntervalMin) * Runtime.Random.NextSingle();
        if (m_WavePrefab.Alive()) Util.Instantiate(m_WavePrefab, null, reverse: false).Position = target.basePos with { Y = m_WaveHeights };
    }

    static Vector3 OnFloor(Collider unit) => unit.Node.Position with { Y = 0 };

    sealed class TriggerData
    {
        /// <summary>Where the last ring was, on the floor.</summary>
        public Vector3 basePos;

        public double nextPositionInterval;
        public double nextInterval;
    }
}
