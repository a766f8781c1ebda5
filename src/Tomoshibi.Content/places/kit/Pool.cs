using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>Water that stands on level ground, no deeper than a sole: whoever steps into it draws rings.</summary>
readonly record struct Pool(float X, float Z, float HalfWidth, float HalfDepth)
{
    const float Level = 0.02f;

    /// <summary>How far a place is from the middle: the shore is at 1.</summary>
    public float Reach(float x, float z)
    {
        var (right, away) = ((x - X) / HalfWidth, (z - Z) / HalfDepth);
        // No pool is round.
        var angle = MathF.Atan2(away, right);
        return MathF.Sqrt(right * right + away * away) / (1 + 0.14f * MathF.Sin(3 * angle + X) + 0.09f * MathF.Sin(5 * angle + Z));
    }

    /// <summary>Lets the water answer to feet.</summary>
    public Node Shallows(Node ring) => new("Shallows")
    {
        Layer = LayerSettings.MapField,
        LocalPosition = new(X, 0, Z),
        Components =
        {
            new BoxCollider { IsTrigger = true, Size = new(HalfWidth * 1.7f, 0.4f, HalfDepth * 1.7f) },
            new WaterMoireCollider { m_WavePrefab = ring, m_WaveHeights = Level, m_IntervalMin = 2.5f, m_IntervalMax = 6 },
        },
    };

    /// <summary>A ring that spreads and is gone.</summary>
    public static Node Ring()
    {
        var material = new Material("Effects/Particles") { MainTexture = LightPainting.Ring() };
        var look = new ParticleLook
        {
            Duration = 0.6f,
            Burst = 1,
            Rate = 3,
            Life = 1.5f,
            Facing = ParticleFacing.Ground,
            Size = 1.1f,
            Growth = (0.15f, 1),
            FadesFrom = 0.15f,
            Colors = [new(0.72f, 0.86f, 1, 0.6f)],
            Paint = (0.3f, 0),
        };
        return Templates.Build(() => new Node("Ring")
        {
            Components = { new ParticleGrapher() },
            Children = { new Node("Rings") { Components = { new ParticleSystem { Look = look, Materials = [material] } } } },
        });
    }
}
