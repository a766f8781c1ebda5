namespace Tomoshibi.Engine;

public enum FogMode
{
    /// <summary>From nothing at the start to all at the end.</summary>
    Linear = 1,

    Exponential = 2,

    ExponentialSquared = 3,
}

/// <summary>What distance does to colours.</summary>
public record struct Fog(bool Enabled, Color Color, FogMode Mode, float Density, float Start, float End);
