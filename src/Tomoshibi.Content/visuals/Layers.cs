using Tomoshibi.Engine;

namespace Tomoshibi.Content.Visuals;

/// <summary>
/// The kinds of layers that effects are made of: haze below, drawn shapes with hard edges, thin sparks above. Lengths are for
/// people 1.7 m tall; <see cref="Effect"/> fits them to those of the game.
/// </summary>
static class Layers
{
    /// <summary>The middle of the body above the ground.</summary>
    public const float Middle = 0.85f;

    /// <summary>The direction in which the figure with the effect looks. Whoever is struck looks at the striker, so x leads on in the blow's direction.</summary>
    public static readonly Vector3 Ahead = -Vector3.UnitX;

    const float Smaller = 0.7f;

    // Turns effects so that their fans open in full view of the battle's camera, which sees everybody from the side.
    static readonly Vector3 s_aside = new(0, 90, 0);

    // Just above the ground of all fields.
    const float Ground = 0.03f;

    static readonly Material s_material = MakeMaterial();

    /// <summary>The same for all effects.</summary>
    public static Material Material => s_material;

    /// <summary>A template that ends itself. Layers are drawn in their order; each has its height above the ground.</summary>
    public static Node Effect(string name, params IEnumerable<(float Height, ParticleLook Look)> layers)
    {
        var all = layers.ToArray();
        var seconds = all.Max(layer => layer.Look.Delay + layer.Look.Duration + layer.Look.Life.Max);
        return Templates.Build(() =>
        {
            var body = new Node("Layers") { LocalScale = new(Smaller), LocalEulerAngles = s_aside };
            foreach (var (height, look) in all)
                body.Children.Add(new Node { LocalPosition = new(0, height, 0), Components = { new ParticleSystem { Look = look, Materials = [s_material] } } });
            var root = new Node(name) { Children = { body } };
            if (!all.Any(layer => layer.Look.Loop)) root.Components.Add(new DestroyAtTime { destroyTime = seconds });
            return root;
        });
    }

    /// <summary>An effect that is also heard, from where it is seen.</summary>
    public static Node Heard(string name, params IEnumerable<(float Height, ParticleLook Look)> layers) => Templates.Build(() =>
    {
        var effect = Effect(name, layers);
        effect.Components.Add(new SEAudioClip { m_ClipName = $"SE_HIT_{name}01" });
        effect.Components.Add(new EventSEAudio { useStartSound = true });
        return effect;
    });

    /// <summary>The same for where something flies to: the middle of a body instead of the ground, seen from the other side.</summary>
    public static Node Landed(Node effect)
    {
        var body = effect.Children[0];
        (body.LocalPosition, body.LocalEulerAngles) = (new(0, -Middle * Smaller, 0), -s_aside);
        return effect;
    }

    public static Color[] Colors(params string[] hexes) => Array.ConvertAll(hexes, Color.FromHex);

    /// <summary>A soft light without a heart: on night blue, hot ones turn to fog.</summary>
    public static ParticleLook Haze(float size, float life, Color color, float strength = 0.5f) =>
        Of(Shape.Haze, 1, size, life, [color.WithAlpha(strength)], look =>
        {
            (look.Growth, look.FadesFrom, look.Paint) = ((0.6f, 1.1f), 0.2f, 0.25f);
        });

    /// <summary>A drawn shape: it covers at first, and turns into light as it fades.</summary>
    public static ParticleLook Drawn(Shape shape, int count, Between size, Between life, Color[] colors, Action<ParticleLook>? more = null) =>
        Of(shape, count, size, life, colors, look =>
        {
            (look.Growth, look.Heat) = ((0.5f, 1.1f), (1, 0));
            more?.Invoke(look);
        });

    /// <summary>A ring or seal on the ground that spreads.</summary>
    public static ParticleLook Flat(Shape shape, float from, float to, float life, Color[] colors, Action<ParticleLook>? more = null) =>
        Of(shape, 1, to, life, colors, look =>
        {
            (look.Facing, look.Growth, look.FadesFrom, look.Heat, look.Paint) = (ParticleFacing.Ground, (from / to, 1), 0.3f, (0.8f, 0), 0.2f);
            more?.Invoke(look);
        });

    /// <summary>They point where they fly, and the air stops them soon.</summary>
    public static ParticleLook Sparks(int count, Between size, Between life, Between speed, Color[] colors, Action<ParticleLook>? more = null) =>
        Of(Shape.Spark, count, size, life, colors, look =>
        {
            (look.Speed, look.Fan, look.Drag, look.Stretch, look.PointsAhead) = (speed, 360, 4, 0.1f, true);
            (look.Heat, look.Paint) = ((1, 0.4f), 0);
            more?.Invoke(look);
        });

    public static ParticleLook Late(ParticleLook look, float delay)
    {
        look.Delay += delay;
        return look;
    }

    static Material MakeMaterial()
    {
        var material = new Material("Effects/Particles") { Name = "Particles", MainTexture = ShapeAtlas.Paint() };
        material.SetFloat("_Ground", Ground);
        return material;
    }

    static ParticleLook Of(Shape shape, int count, Between size, Between life, Color[] colors, Action<ParticleLook> more)
    {
        var look = new ParticleLook
        {
            Duration = 0.05f,
            Burst = count,
            Cell = ShapeAtlas.Cell(shape),
            Width = ShapeAtlas.Proportion(shape),
            Size = size,
            Life = life,
            Colors = colors,
            // Clouds roll over the ground, which would cut them off in a straight line.
            Nearer = shape == Shape.Smoke ? 0.8f : 0,
        };
        more(look);
        return look;
    }
}
