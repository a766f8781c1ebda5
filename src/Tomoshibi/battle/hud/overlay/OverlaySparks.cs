namespace Tomoshibi;

/// <summary>Sparks over the controls and signs of a battle. Lengths are units of the canvas.</summary>
static class OverlaySparks
{
    /// <summary>Fly off something that begins to shine.</summary>
    /// <param name="size">Of what they fly off.</param>
    public static Node Burst(float size, int count, float delay = 0) => Build(new()
    {
        Delay = delay, Burst = count, Life = (0.3f, 0.6f), Fan = 360, Ahead = size * 0.4f, Speed = (size * 2, size * 5), Drag = 4, Weight = size * 2,
        Size = (size * 0.25f, size * 0.5f), Growth = (1, 0.3f),
    });

    /// <summary>Rise from below the picture for as long as they are shown.</summary>
    public static Node Embers()
    {
        var embers = Build(new()
        {
            Loop = true, Rate = 30, Life = (1.2f, 2.4f), Area = new(Canvas.DesignWidth, 40, 0), Speed = (180, 460), Fan = 30, Size = (16, 42), Growth = (1, 0.3f),
        });
        embers.LocalPosition = new(0, -Canvas.DesignHeight / 2, 0);
        return embers;
    }

    static Node Build(ParticleLook look) =>
        new("Sparks") { Layer = LayerSettings.UI, Components = { GlowParticles.Build(look), new StageUIEffectEnabler() } };
}
