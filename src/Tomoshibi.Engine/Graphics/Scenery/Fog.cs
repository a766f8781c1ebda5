namespace Tomoshibi.Engine;

public enum FogMode
{
    /// <summary>From nothing at the start to all at the end.</summary>
    Linear = 1,

    Exponential = 2,

    ExponentialSquared = 3,
}

/// <summary>What distance does to colours.</summary>
public record struct Fog(bool Enabled, Color Color, FogMode Mode, float Density, float Start, float End)
{
    /// <summary>Its colour against the sky; the same unless set.</summary>
    public Color? HighColor { get; set; }

    /// <summary>Metres above the ground in which it thins out to a third; 0 is as thick everywhere.</summary>
    public float Height { get; set; }

    /// <summary>How much of the farthest things can still be seen, from 0 to 1.</summary>
    public float Clearness { get; set; }
}
